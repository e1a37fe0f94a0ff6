// The numbers of documents, customers, employees, sites and reports.

import { type ISODate, todayISO } from "../base/dates.ts";
import { fill } from "../base/text.ts";
import { Failure } from "../failures.ts";
import type { FirmData } from "./firm.ts";
import type { NumberKind, NumberRange } from "./settings.ts";

export interface NextNumber {
  /** The running number. */
  n: number;
  /** The number as records carry it. */
  num: string;
}

/**
 * Numbers that the server set aside for this computer; nothing means: count here. Taking one also
 * advances the range. Numbers that a record already carries are passed over with `firstFree`.
 */
export type NumberPool = (
  data: FirmData,
  kind: NumberKind,
  date: ISODate,
  take: boolean,
) => NextNumber | null;

let pool: NumberPool = () => null;

export function setNumberPool(source: NumberPool): void {
  pool = source;
}

const MOST_DIGITS = 12;

export function formatNumber(range: NumberRange, n: number, date?: ISODate): string {
  const [year = "", month = ""] = (date || todayISO()).split("-");
  const digits = Math.min(Number(range.digits) || 1, MOST_DIGITS);
  return fill(range.pattern || "{NR}", {
    JJJJ: year,
    JJ: year.slice(-2),
    MM: month,
    NR: String(n).padStart(digits, "0"),
  });
}

/** The number that the next record would get. Changes nothing. */
export function peekNumber(data: FirmData, kind: NumberKind, date?: ISODate): NextNumber {
  const day = date || todayISO();
  return pool(data, kind, day, false) ?? countOn(data, kind, day).next;
}

/** Hands out a number. An invoice without a free one is refused: two may never carry the same. */
export function takeNumber(data: FirmData, kind: NumberKind, date?: ISODate): string {
  const day = date || todayISO();
  const pooled = pool(data, kind, day, true);
  if (pooled) return pooled.num;

  const { next, isFree } = countOn(data, kind, day);
  if (!isFree && kind === "rechnung") throw new Failure("number:none");
  goOnWith(data.settings.numbers[kind], next.n + 1, day);
  return next.num;
}

/**
 * Whether a number was the last one handed out: deleting its record leaves no gap. With numbers from a pool it does, they
 * go on behind it.
 */
export function isLastNumber(
  data: FirmData,
  kind: NumberKind,
  num: string,
  date?: ISODate,
): boolean {
  const range = data.settings.numbers[kind];
  const next = nextRunning(range, date);
  const isLast = next > 1 && formatNumber(range, next - 1, date) === num;
  return isLast && !pool(data, kind, date || todayISO(), false);
}

/** Gives back the number of a deleted record, if it was the last one handed out. */
export function releaseNumber(data: FirmData, kind: NumberKind, num: string, date?: ISODate): void {
  const range = data.settings.numbers[kind];
  if (isLastNumber(data, kind, num, date)) goOnWith(range, nextRunning(range, date) - 1, date);
}

/**
 * `data` take the place of newer ones. What was written since is gone here, but not at the customers and the tax
 * advisor: no number is given out twice.
 */
export function keepCounting(data: FirmData, newer: FirmData): void {
  for (const kind of Object.keys(data.settings.numbers) as NumberKind[]) {
    const range = data.settings.numbers[kind];
    const { earlier, year, next, typed } = newer.settings.numbers[kind];
    if (typed) range.typed = typed;
    for (const [known, count] of Object.entries({ ...earlier, [year]: next })) {
      const date = `${known}-12-31`;
      if (count > nextRunning(range, date)) goOnWith(range, count, date);
    }
  }
}

/** The first of the running numbers whose text, ending with `tail`, no record carries yet. */
export function firstFree(
  data: FirmData,
  kind: NumberKind,
  date: ISODate,
  candidates: Iterable<number>,
  tail = "",
): NextNumber | null {
  const range = data.settings.numbers[kind];
  const records = recordsOf(data, kind);
  // Mostly the first one is free.
  let taken: Set<string> | undefined;
  let tries = 0;
  for (const n of candidates) {
    const num = formatNumber(range, n, date) + tail;
    if (!(taken ? taken.has(num) : records.some(({ number }) => number === num))) return { n, num };
    taken ??= new Set(records.map(({ number }) => number));
    // One try more than there are numbers finds a free one, unless the pattern lacks the running number.
    if (++tries > taken.size) return null;
  }
  return null;
}

function countOn(
  data: FirmData,
  kind: NumberKind,
  date: ISODate,
): { next: NextNumber; isFree: boolean } {
  const range = data.settings.numbers[kind];
  const start = nextRunning(range, date);
  const free = firstFree(data, kind, date, countFrom(start));
  return {
    next: free ?? { n: start, num: formatNumber(range, start, date) },
    isFree: free !== null,
  };
}

/** Where counting goes on: in a new year at 1, for a date of an earlier one where that stopped. */
export function nextRunning(range: NumberRange, date: ISODate = todayISO()): number {
  const year = yearOf(date);
  if (range.yearly && year > range.year) return 1;
  const earlier = range.yearly && year < range.year ? range.earlier?.[year] : undefined;
  return earlier ?? (Number(range.next) || 1);
}

export function goOnWith(range: NumberRange, next: number, date: ISODate = todayISO()): void {
  const year = yearOf(date);
  if (range.yearly && year < range.year) {
    range.earlier = { ...range.earlier, [year]: next };
    return;
  }
  if (range.yearly && year > range.year) {
    range.earlier = { ...range.earlier, [range.year]: range.next };
    range.year = year;
  }
  range.next = next;
}

export function* countFrom(start: number): Generator<number> {
  for (let n = start; ; n++) yield n;
}

function yearOf(date: ISODate): number {
  return Number(date.slice(0, 4));
}

function recordsOf(data: FirmData, kind: NumberKind): readonly { number: string }[] {
  switch (kind) {
    // An offer and an invoice never share a number either.
    case "angebot":
    case "rechnung":
      return data.docs;
    case "kunde":
      return data.customers;
    case "mitarbeiter":
      return data.employees;
    case "baustelle":
      return data.sites;
    case "bericht":
      return data.reports;
  }
}
