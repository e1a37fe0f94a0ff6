// Moments and durations as attendance counts and writes them.

import { type ISODate, pad, toISO } from "../../base/dates.ts";

export { mondayOf as monday } from "../../base/dates.ts";
export { weekOf as week } from "../../sites/agenda.ts";

export const MINUTE = 60_000;
export const DAY = 86_400_000;

/** The local day of a moment. */
export function dayOf(ms: number): ISODate {
  return toISO(new Date(ms));
}

/** The local month, "YYYY-MM". */
export function ymOf(ms: number): string {
  return dayOf(ms).slice(0, 7);
}

/** "07:05" */
export function hm(ms: number): string {
  const date = new Date(ms);
  return `${pad(date.getHours())}:${pad(date.getMinutes())}`;
}

/** "7:05" */
export function fmtMin(minutes: number | null | undefined): string {
  const whole = Math.round(Number(minutes) || 0);
  return `${Math.floor(whole / 60)}:${pad(whole % 60)}`;
}
