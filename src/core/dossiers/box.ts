// The documents of a dossier by category: which of them are shown, in which order and of which year.

import type { ISODate } from "../base/dates.ts";
import type { Right } from "../data/meta.ts";
import type { StoredFile } from "./file.ts";

/** What a screen says about one category of its dossier. Label and description are German and shown translated. */
export interface Category {
  id: string;
  label: string;
  desc?: string;
  /** Filing asks how long the document is valid. */
  expiry?: boolean;
  /** Days before its expiry that filing proposes for the reminder. */
  remind?: number;
  /** A newer document may turn the ones before it into earlier versions. */
  versions?: boolean;
  /** Who lacks this right sees that the category exists, and no more. */
  restricted?: Right;
  /** The documents open only after the user has confirmed his password. */
  code?: boolean;
  /** Every document belongs to a year, and one year is shown at a time. */
  years?: boolean;
  /** With `years`: a document may belong to a month of it. */
  months?: boolean;
  /** With `years`: how many years back the documents usually are when they come. */
  yearBack?: number;
}

export const ALL_YEARS = 0;

export interface Listed {
  /** All documents of the category, whatever the year. */
  count: number;
  years: readonly (readonly [year: number, count: number])[];
  /** The shown year, or `ALL_YEARS`. */
  year: number;
  current: readonly StoredFile[];
  earlier: readonly StoredFile[];
}

/** `wanted` is the year that the user picked; without documents of that year the newest is shown. */
export function listed(
  docs: readonly StoredFile[],
  { id, years: hasYears }: Category,
  wanted?: number,
): Listed {
  const own = docs.filter(({ cat }) => cat === id);
  own.sort((a, b) => (hasYears ? byPeriod(a, b) : 0) || b.addedAt - a.addedAt);
  const years = hasYears ? countYears(own) : [];
  const isThere = wanted === ALL_YEARS ? years.length > 1 : years.some(([year]) => year === wanted);
  const year = isThere && wanted !== undefined ? wanted : (years[0]?.[0] ?? ALL_YEARS);
  const shown = year === ALL_YEARS ? own : own.filter((file) => yearOf(file) === year);
  return {
    count: own.length,
    years,
    year,
    current: shown.filter(({ old }) => !old),
    earlier: shown.filter(({ old }) => old),
  };
}

export function yearOf({ year, addedAt }: Pick<StoredFile, "year" | "addedAt">): number {
  return year || new Date(addedAt).getFullYear();
}

function byPeriod(a: StoredFile, b: StoredFile): number {
  return yearOf(b) - yearOf(a) || (b.month ?? 0) - (a.month ?? 0);
}

/** In the order in which they appear: newest first. */
function countYears(docs: readonly StoredFile[]): [year: number, count: number][] {
  const counts = new Map<number, number>();
  for (const file of docs) counts.set(yearOf(file), (counts.get(yearOf(file)) ?? 0) + 1);
  return [...counts];
}

const YEARS_BACK = 10;

/** The years to choose from. One that a document has already stays among them, however old it is. */
export function yearChoices(thisYear: number, own?: number): number[] {
  const years = Array.from({ length: YEARS_BACK + 2 }, (_, i) => thisYear + 1 - i);
  if (own !== undefined && !years.includes(own)) years.push(own);
  return years.sort((a, b) => b - a);
}

/** What a new document most likely belongs to, 0 for none. A payslip comes in the month after its own. */
export function likelyPeriod(
  { years, months, yearBack = 0 }: Category,
  today: ISODate,
  isSingle: boolean,
): { year: number; month: number } {
  if (!years) return { year: 0, month: 0 };
  const year = Number(today.slice(0, 4));
  const month = Number(today.slice(5, 7));
  if (!months || !isSingle) return { year: year - yearBack, month: 0 };
  return month === 1
    ? { year: year - Math.max(1, yearBack), month: 12 }
    : { year: year - yearBack, month: month - 1 };
}

const REMINDERS = [14, 30, 60, 90] as const;
export const USUAL_REMINDER = 30;

export function reminderChoices(own: number): number[] {
  return [...new Set([...REMINDERS, own])].sort((a, b) => a - b);
}
