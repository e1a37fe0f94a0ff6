// Calendar days as numbers, counted in UTC: no clock change shifts them, and the year 0 stays what it is.

import type { ISODate } from "../../base/dates.ts";

const DAY = 86_400_000;

export function numberOf(day: ISODate): number {
  return Date.parse(`${day}T00:00:00Z`) / DAY;
}

const LAST = numberOf("9999-12-31");

/** No day has five digits in its year: whatever reaches further ends before. */
export function isoOf(number: number): ISODate {
  return new Date(Math.min(number, LAST) * DAY).toISOString().slice(0, 10);
}

/** 0 is Sunday; day 0 was a Thursday. */
export function weekdayOf(number: number): number {
  return (((number + 4) % 7) + 7) % 7;
}

export function addDays(day: ISODate, count: number): ISODate {
  return isoOf(numberOf(day) + count);
}

export function weekday(day: ISODate): number {
  return weekdayOf(numberOf(day));
}
