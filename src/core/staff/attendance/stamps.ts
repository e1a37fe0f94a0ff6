// Stores the stamps by the month in which they were made.

import { addDays, type ISODate, parseISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import type { Stamp } from "./stamp.ts";
import { ymOf } from "./times.ts";

/** Month "YYYY-MM" → its stamps. After a correction, or what another computer added, they may be out of order. */
export type StampsByMonth = Record<string, Stamp[]>;

type Stored = Pick<FirmData, "stamps">;

const byTime = (a: Stamp, b: Stamp) => a.at - b.at;

export function add(data: Stored, stamp: Stamp): Stamp {
  data.stamps ??= {};
  const month = ymOf(stamp.at);
  const list = data.stamps[month] ?? [];
  data.stamps[month] = list;
  list.push(stamp);
  list.sort(byTime);
  return stamp;
}

export function find({ stamps = {} }: Stored, id: string): Stamp | null {
  for (const list of Object.values(stamps)) {
    const found = list.find((stamp) => stamp.id === id);
    if (found) return found;
  }
  return null;
}

/** Moves a stamp whose time has changed into the list of its new month. */
export function place(data: Stored, stamp: Stamp): void {
  for (const [month, list] of Object.entries(data.stamps ?? {})) {
    const at = list.indexOf(stamp);
    if (at < 0) continue;
    if (month !== ymOf(stamp.at)) {
      list.splice(at, 1);
      add(data, stamp);
    }
    return;
  }
}

/** All of these days by time, also the deleted and the refused ones. */
export function range({ stamps = {} }: Stored, from: ISODate, to: ISODate): Stamp[] {
  const [first, last] = [from.slice(0, 7), to.slice(0, 7)];
  const [start, end] = [parseISO(from).getTime(), parseISO(addDays(to, 1)).getTime()];
  return Object.entries(stamps)
    .filter(([month]) => month >= first && month <= last)
    .flatMap(([, list]) => list.filter(({ at }) => at >= start && at < end))
    .sort(byTime);
}

export function ofDay(data: Stored, day: ISODate, employeeId?: string): Stamp[] {
  const all = range(data, day, day);
  return employeeId ? all.filter(({ emp }) => emp === employeeId) : all;
}
