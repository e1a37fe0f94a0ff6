// The period that a question asks for: "gestern", "muajin e kaluar", "mars 2024", "am 5.1.".

import { addDays, type ISODate, todayISO } from "../../../base/dates.ts";
import { compare } from "../../../base/text.ts";
import { matchesAny, norm, readings } from "../../words/text.ts";
import { type Asked, days, type Period, read, yearOf } from "./asked.ts";
import { ago, ahead, count } from "./counted.ts";
import { date, dates, daysOfMonth, month, months, monthsIn, weekOf } from "./dates.ts";
import { dayInMonth, isWeekday, table, weekday, weekend } from "./near.ts";
import { christmas, easter, part, season, week } from "./parts.ts";
import { MONTHS, YEARS } from "./tables.ts";

/** "1.-15. Februar", "du 4 au 8", "prej 4 deri 8" */
const SPAN = /(?<=\d\.)\s?[-–]\s?(?=\d)|(?<=\b(?:du|prej|nga) \d{1,2}(?:er)?) (?:au|deri) (?=\d)/gi;

/** "Vor Freitag", but not "vor zwei Wochen" */
const BY_DAY = [
  [
    /(?<!\p{L})vor(?= (?:(?:dem|nächstem|nächsten|kommendem) )?(?:\p{L}+tag|mittwoch|\d{1,2}\.)(?!\p{L}))/giu,
    "bis",
  ],
  [
    /(?<!\p{L})para(?= (?:t[eë] (?:h[eë]n|mart|m[eë]rkur|enjt|premt|shtun|diel)\p{L}*|dat[eë]s))/giu,
    "deri",
  ],
] as const;

/** "Unter 2000 Euro" names no year. */
const SUM =
  /(?<!\p{L})(?:über|unter|mehr als|weniger als|plus de|moins de|mbi|nën|nen|se) 20\d\d(?!\d|\s*(?:und|et|dhe))|(?<!\d)20\d\d ?(?:€|euros?|eur|chf|franken|francs?|km|stunden|heures?)(?!\p{L})/giu;

/** "Une veste d'hiver", "pneus d'été" and "goma dimri" name no time. */
const SEASONAL =
  /(?<=(?<!\p{L})(?:vestes?|pantalons?|gants|chaussures|vêtements|pneus?|(?:xhaket|jakn|rrob|k[eë]puc|dorez|gom)\p{L}*) )(?:d['’](?:hiver|été)|(?:t[eë] |e )?(?:dimri|dimrit|dim[eë]rore|ver[eë]s|verore))(?!\p{L})/giu;

/** "März 24", "3/24" */
const SHORT_YEAR =
  /(?<=(?<![\d.,/]|[qt])(?:0?[1-9]|1[0-2])\/|(?<!\p{L})(\p{L}{3,})\.?\s['’]?)([2-4]\d)(?=[\s?!.]*$)/iu;
const inFull = (text: string) =>
  text.replace(SHORT_YEAR, (year, month?: string) =>
    !month || MONTHS.some((names) => matchesAny(readings(`im ${month}`), names))
      ? `20${year}`
      : year,
  );

/**
 * `isAhead`: for appointments and plans. "Februar" is then the coming one and "Montag" the next one, where a question
 * for revenue means those that were.
 */
export function period(text: string, today = todayISO(), isAhead = false): Period | null {
  const plain = BY_DAY.reduce((said, [by, until]) => said.replace(by, until), inFull(text));
  const asked = read(
    plain.replace(SEASONAL, " ").replace(SUM, " ").replace(SPAN, " bis zum "),
    today,
    isAhead,
  );
  return (
    dates(asked) ??
    daysOfMonth(asked) ??
    weekOf(asked) ??
    months(asked) ??
    years(asked) ??
    both(asked) ??
    until(asked) ??
    since(asked) ??
    named(asked)
  );
}

/** One day, week, month or year, or as many of them as are counted. */
const named = (asked: Asked) =>
  date(asked) ??
  month(asked) ??
  part(asked) ??
  season(asked) ??
  christmas(asked) ??
  easter(asked) ??
  week(asked) ??
  count(asked) ??
  ago(asked) ??
  ahead(asked) ??
  dayInMonth(asked) ??
  weekend(asked) ??
  weekday(asked) ??
  table(asked);

const UNTIL =
  /(?:^|\s)(?:bis|avant|jusqu\S*|deri)\s+((?:(?:zum|dem|den|ende|en|au|à|la|le|fin|ne|në|me|më|fund|fundi)\s+)*(?:\d{1,2}(?:er|\.)?\s|t[eë]\s)?\S+(?:\s20\d\d)?)/iu;
const SINCE =
  /(?:^|\s)(?:seit|ab|depuis|dès|prej|nga)\s+((?:(?:dem|der|anfang|letzte[mnr]|le|la|début)\s+)*(?:\d{1,2}(?:er|\.)?\s|t[eë]\s)?\S+(?:\s20\d\d)?)/iu;

/** "Prej Velanit sivjet" tells from whom, not since when. */
const isTime = (text: string, { today, isAhead }: Asked) =>
  / (?:anfang|beginn|debut|fillim|fund|fin)/.test(` ${norm(text)}`) ||
  named(read(text, today, isAhead)) !== null;

/** "Bis Ende August" begins with the year, or today when it looks ahead. */
function until(asked: Asked): Period | null {
  const { text, today, isAhead, written } = asked;
  const [said = "", last = ""] = UNTIL.exec(text) ?? [];
  const to = last && isTime(last, asked) ? read(last, today, isAhead, written) : null;
  let end = to && named(to);
  if (!to || !end) return null;
  // Asked on a Friday, "bis Freitag" is a week.
  if (isAhead && end.to === today && isWeekday(to)) end = days(addDays(today, 7));
  const rest = text.replace(said, "");
  // Asked on the 5th, "vom 4. bis 8." has begun.
  const starts = [isAhead, false].flatMap((ahead) => named(read(rest, today, ahead)) ?? []);
  if (starts.length === 0) {
    return days(isAhead ? today : `${end.to.slice(0, 4)}-01-01`, end.to);
  }
  const start = starts.find(({ from }) => from <= end.to);
  return start ? days(start.from, end.to) : end;
}

/** "Umsatz 2025 2026" */
function years({ read }: Asked): Period | null {
  const all = [...(read[0] ?? "").matchAll(/ (20\d\d)(?= |$)/g)].map(([, year]) => Number(year));
  const [first, last] = [Math.min(...all), Math.max(...all)];
  return all.length > 1 && first < last ? days(yearOf(first).from, yearOf(last).to) : null;
}

/** "Heute und morgen" are two days. */
function both({ text, today, isAhead }: Asked): Period | null {
  const [, ...parts] =
    /(\S+(?:\s\S+)?)\s(?:und|et|dhe|edhe|oder|ou|apo|ose)\s(\S+(?:\s\S+)?)/iu.exec(text) ?? [];
  const spans = parts.flatMap((part) => named(read(part, today, isAhead)) ?? []);
  const [one, other] = spans;
  // Asked on a Tuesday, "Montag und Dienstag" are those of next week.
  if (isAhead && one && other && other.to === addDays(one.from, -6))
    return days(one.from, addDays(one.from, 1));
  const [first, last] = spans.sort((a, b) => compare(a.from, b.from));
  return first && last ? days(first.from, last.to) : null;
}

function since(asked: Asked): Period | null {
  const { text, today, isAhead, written } = asked;
  const first = SINCE.exec(text)?.[1];
  const start =
    first && !isAhead && isTime(first, asked) && named(read(first, today, isAhead, written));
  return start && start.from < today ? days(start.from, today) : null;
}

/** Years that stand beside each other, in their order: "2026 im Vergleich zu 2025", but not "von 2025 bis 2026". */
export function yearsIn(typed: string, today: ISODate): Period[] {
  const text = typed.replace(SUM, " ");
  const all = period(text, today);
  const isWhole = all?.from.endsWith("-01-01") && all.to.endsWith("-12-31");
  const [plain = ""] = readings(text);
  const isSpan = / (?:bis|au|jusqu\w*|deri) (?:\w+ )?20\d\d/.test(plain);
  if (!isWhole || isSpan || monthsIn(read(text, today, false)).length > 0) return [];
  const y = Number(today.slice(0, 4));
  // "Vitin e kaluar" holds "vitin", too: what is found is written as its year.
  const inFigures = YEARS.flatMap(([names, away]) => names.map((name) => ({ name, away })))
    .sort((a, b) => b.name.length - a.name.length)
    .reduce(
      (said, { name, away }) => said.replace(` ${name.replace("=", "")} `, ` ${y + away} `),
      `${plain} `,
    );
  const years = new Set((inFigures.match(/(?<= )20\d\d(?= )/g) ?? []).map(Number));
  return years.size > 1 ? [...years].map(yearOf) : [];
}
