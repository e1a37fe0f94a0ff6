// Reads and writes the days of the time grid for those who enter hours.

import type { ISODate } from "../base/dates.ts";
import { clone } from "../base/records.ts";
import { parseCell } from "../staff/payroll.ts";
import { isList, type TimeCell, type TimeEntry, type TimeGrid } from "./time.ts";

const monthOf = (day: ISODate) => day.slice(0, 7);
const dateOf = (day: ISODate) => Number(day.slice(-2));

export function cellOf(time: TimeGrid, employeeId: string, day: ISODate): TimeCell | undefined {
  return time[monthOf(day)]?.[employeeId]?.[dateOf(day)];
}

/** No value and an empty list delete the day. */
export function setCell(
  time: TimeGrid,
  employeeId: string,
  day: ISODate,
  value: TimeCell | undefined,
): void {
  const month = time[monthOf(day)] ?? {};
  const row = month[employeeId] ?? {};
  time[monthOf(day)] = month;
  month[employeeId] = row;
  if (value === undefined || (isList(value) && value.length === 0)) delete row[dateOf(day)];
  else row[dateOf(day)] = value;
}

/** What somebody did on a day, to be edited. */
export function asList(cell: TimeCell | undefined): TimeEntry[] {
  if (isList(cell)) return clone(cell);
  const { h, code } = parseCell(cell);
  return !code && h > 0 ? [{ site: "", from: "", to: "", pause: 0, h, note: "" }] : [];
}

/** The code of a day off, also one that the program doesn't know; empty on a day of work. */
export function absenceOf(cell: TimeCell | undefined): string {
  if (typeof cell !== "string") return "";
  const { code, ok } = parseCell(cell);
  return code || (ok ? "" : cell);
}
