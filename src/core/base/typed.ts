// Numbers and dates as people type them. What can mean two things is not read: better asked than off by a factor.

import { daysBetween, type ISODate } from "./dates.ts";

// ---- Numbers ----

const FRACTIONS: Readonly<Record<string, string>> = { "½": " 1/2", "¼": " 1/4", "¾": " 3/4" };

/** What may stand in front: "ca.", "Fr.", "EUR", "€". */
const LEAD = /^(?:(?:\p{L}+[.:]?|[\p{Sc}~≈])\s*)+/u;

/** Up to the last digit: "-1.234,50", "2 1/2". */
const FIGURE = /^([-+]?) ?((?:\d+ )?\d\/\d(?![\d.,/])|[\d.,' ]*\d)(.*)$/;

const WHOLE = /^(?:\d*|\d{1,3}([.,' ])\d{3}(?:\1\d{3})*)$/;

/** Behind the last digit: ",-" and ".--", then a unit or a currency, whose only digits are those of "m2" and "m3". */
const TAIL = /^(?:[.,]-{0,2})?\s*(?:[\p{L}\p{Sc}%/(](?:\D|(?<=m)[23](?!\d))*)?$/iu;

/** With these words behind it, a figure means another number. */
const SCALED =
  /^[.,]?\s*(?:k|t€|[kt]eur|tsd|tausend|mille|mio|million(?:en|s)?|mrd|cts?|cents?|centimes?|rp|rappen|dutzend)(?!\p{L})/iu;

/** "Minus" in words. */
const NEGATIVE = /^(?:minus|moins)/i;

const MOST = 1e12;

/** `decimal` is the sign between whole and decimals in the firm's country. Nothing when it is no number. */
export function readNumber(typed: string, decimal: string): number | undefined {
  const text = typed
    .replace(/[½¼¾]/g, (sign) => FRACTIONS[sign] ?? "")
    .replace(/[\u2212\u2013\u2014]/g, "-")
    .replace(/[’‘`´]/g, "'")
    .replace(/\s+/g, " ")
    .trim();
  if (NEGATIVE.test(text)) return undefined;
  const [, sign, figure = "", tail = ""] = FIGURE.exec(text.replace(LEAD, "")) ?? [];
  if (!figure || !TAIL.test(tail) || SCALED.test(tail)) return undefined;
  // "-.50" on a Swiss price tag is no negative amount.
  if (sign && /^[.,]/.test(figure)) return undefined;
  const value = figure.includes("/")
    ? fraction(figure)
    : plain(figure, decimal, /^[.,]-/.test(tail));
  if (value === undefined || value >= MOST) return undefined;
  return sign === "-" && value !== 0 ? -value : value;
}

/** "2 1/2" */
function fraction(figure: string): number | undefined {
  const [under = 1, over = 0, whole = 0] = figure.split(/[ /]/).map(Number).reverse();
  return over < under ? whole + over / under : undefined;
}

/** "1.000,-" has no cents, so its mark parts thousands in every country. */
function plain(figure: string, decimal: string, hasNoCents: boolean): number | undefined {
  const marks: string[] = figure.match(/[.,]/g) ?? [];
  const last = marks.at(-1);
  // "0.500" is half a unit: nobody writes a thousands group that begins with a lone 0.
  const isThousands =
    (hasNoCents || (last === "." && decimal === ",")) && /^(?!0[.,])\d{1,3}[.,]\d{3}$/.test(figure);
  const isDecimal = last && !isThousands && marks.indexOf(last) === marks.length - 1;
  const end = isDecimal ? figure.lastIndexOf(last) : figure.length;
  const whole = figure.slice(0, end);
  const decimals = figure.slice(end + 1);
  if (!WHOLE.test(whole) || !/^\d*$/.test(decimals)) return undefined;
  return Number(`${whole.replace(/\D/g, "")}.${decimals}0`);
}

// ---- Dates ----

/** The day if there is one: no 31st of April. */
function day(year: number, month: number, date: number): ISODate | undefined {
  const probe = new Date(Date.UTC(2000, month - 1, date));
  probe.setUTCFullYear(year);
  const isReal = probe.getUTCMonth() === month - 1 && probe.getUTCDate() === date;
  return isReal && year >= 1000 && year <= 9999 ? probe.toISOString().slice(0, 10) : undefined;
}

/**
 * Reads "1.3.2026", "1.3.26", "1.3.", "1/3/26", "010326", "01032026" and "2026-03-01". Without a year it is the day
 * nearest to today; two digits mean the century in which the date lies at most 20 years ahead.
 */
export function readDate(text: string, today: ISODate): ISODate | undefined {
  const typed = text.trim();
  const iso = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(typed);
  if (iso) return day(Number(iso[1]), Number(iso[2]), Number(iso[3]));
  const parts =
    /^(\d{2})(\d{2})(\d{2}|\d{4})?$/.exec(typed) ??
    /^(\d{1,2})\s*[./-]\s*(\d{1,2})(?:\s*[./-]\s*(\d{2}|\d{4})?)?$/.exec(typed);
  if (!parts) return undefined;
  const inYear = (year: number) => day(year, Number(parts[2]), Number(parts[1]));
  const thisYear = Number(today.slice(0, 4));
  if (!parts[3]) {
    const distance = (date: ISODate) => Math.abs(daysBetween(today, date));
    return [thisYear, thisYear + 1, thisYear - 1]
      .map(inYear)
      .filter((date) => date !== undefined)
      .sort((a, b) => distance(a) - distance(b))[0];
  }
  let year = Number(parts[3]);
  if (parts[3].length === 2) {
    year += thisYear - (thisYear % 100);
    if (year > thisYear + 20) year -= 100;
  }
  return inYear(year);
}

/** Whether the typed text can't become another date by typing on. */
export function isWholeDate(text: string): boolean {
  return /^\d{8}$|\D\d{4}$|^\d{4}-\d{1,2}-\d{2}$/.test(text.trim());
}
