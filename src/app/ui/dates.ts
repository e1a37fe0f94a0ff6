// Dates as people type them.

import type { ISODate } from "../../core/base/dates.ts";

const pad = (value: number, digits: number) => String(value).padStart(digits, "0");

/** The day if there is one: no 31st of April. */
function day(year: number, month: number, date: number): ISODate | undefined {
  const probe = new Date(Date.UTC(2000, month - 1, date));
  probe.setUTCFullYear(year);
  const real = probe.getUTCMonth() === month - 1 && probe.getUTCDate() === date;
  return real && year >= 1000 ? `${pad(year, 4)}-${pad(month, 2)}-${pad(date, 2)}` : undefined;
}

/**
 * Reads "1.3.2026", "1.3.26", "1.3.", "1/3/26", "010326", "01032026" and "2026-03-01". Without a year
 * it is the current one; two digits mean the century in which the date lies at most 20 years ahead.
 */
export function readDate(text: string, today: ISODate): ISODate | undefined {
  const typed = text.trim();
  const iso = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(typed);
  if (iso) return day(Number(iso[1]), Number(iso[2]), Number(iso[3]));
  const parts =
    /^(\d{2})(\d{2})(\d{2}|\d{4})?$/.exec(typed) ??
    /^(\d{1,2})\s*[./-]\s*(\d{1,2})(?:\s*[./-]\s*(\d{2}|\d{4})?)?$/.exec(typed);
  if (!parts) return undefined;
  const thisYear = Number(today.slice(0, 4));
  let year = Number(parts[3] ?? thisYear);
  if (parts[3]?.length === 2) {
    year += thisYear - (thisYear % 100);
    if (year > thisYear + 20) year -= 100;
  }
  return day(year, Number(parts[2]), Number(parts[1]));
}

/** Whether the typed text can't become another date by typing on. */
export function isWholeDate(text: string): boolean {
  return /^\d{8}$|\D\d{4}$|^\d{4}-\d{1,2}-\d{2}$/.test(text.trim());
}
