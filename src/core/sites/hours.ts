// What the two dialogs for hours write into the time grid.

import type { ISODate } from "../base/dates.ts";
import { byId } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { Employee } from "../staff/employee.ts";
import { absenceOf, asList, cellOf, setCell } from "./cells.ts";
import { minutes, siteEntries, spanOf, type TimeCell, type TimeEntry } from "./time.ts";

type Books = Pick<FirmData, "time" | "sites" | "employees">;

/** Who worked on the newest day of a site. */
export function lastCrew(data: Pick<FirmData, "time">, siteId: string): string[] {
  const booked = siteEntries(data, siteId);
  return [...new Set(booked.filter(({ iso }) => iso === booked[0]?.iso).map(({ emp }) => emp))];
}

/**
 * Adds the same work to the day of several people. Who is absent by now would lose his day off: then nothing is
 * written, and the answer names him.
 */
export function bookCrew(
  data: Books,
  day: ISODate,
  crew: readonly string[],
  entry: TimeEntry,
): Employee[] {
  const { time, employees } = data;
  const absent = crew.filter((id) => absenceOf(cellOf(time, id, day)));
  if (absent.length > 0) return employees.filter(({ id }) => absent.includes(id));
  for (const { id } of employees) {
    if (!crew.includes(id)) continue;
    setCell(time, id, day, [...asList(cellOf(time, id, day)), { ...entry }]);
  }
  begin(data, entry.site);
  return [];
}

/** Work makes a planned site an active one. */
function begin({ sites }: Pick<FirmData, "sites">, siteId: string | undefined): void {
  const site = byId(sites, siteId);
  if (site?.status !== "geplant") return;
  site.status = "aktiv";
  site.updatedAt = Date.now();
}

/** Somebody chose or wrote something in it, but it holds no time. */
function isUnfinished(row: TimeEntry): boolean {
  return minutes(row) <= 0 && Boolean(row.to || row.site || row.note?.trim());
}

/** The rows of the day dialog as the grid stores them; nothing for an empty day, null while a row is unfinished. */
export function dayOf(rows: readonly TimeEntry[]): TimeCell | undefined | null {
  if (rows.some(isUnfinished)) return null;
  const kept = rows.filter((row) => minutes(row) > 0).map(tidy);
  const [first] = kept;
  if (!first) return undefined;
  const isPlain = kept.length === 1 && !first.site && !first.note && !spanOf(first);
  return isPlain ? (first.h ?? 0) : kept;
}

/** Whoever saves a day vouches for it: it no longer counts as stamped. */
function tidy(row: TimeEntry): TimeEntry {
  const { site = "", from = "", to = "", pause = 0, h = 0 } = row;
  const note = (row.note ?? "").trim();
  return spanOf(row)
    ? { site, from, to, pause, note }
    : { site, from: "", to: "", pause: 0, note, h };
}

export function storeDay(
  data: Books,
  employeeId: string,
  day: ISODate,
  cell: TimeCell | undefined,
): void {
  setCell(data.time, employeeId, day, cell);
  if (Array.isArray(cell)) for (const { site } of cell) begin(data, site);
}
