// The time grid: what everybody did on each day.

import { type ISODate, pad } from "../base/dates.ts";
import type { FirmData } from "../data/firm.ts";

/** One entry of a day in the time grid. */
export interface TimeEntry {
  site?: string;
  from?: string;
  to?: string;
  pause?: number;
  note?: string;
  /** Hours of an entry without times. */
  h?: number;
  /** Made from attendance stamps. */
  src?: "stempel";
}

/** Hours, an absence code or a list of entries. */
export type TimeCell = number | string | TimeEntry[];

/** Month "YYYY-MM" → employee → day. */
export type TimeGrid = Record<string, Record<string, Record<string, TimeCell>>>;

const DAY = 1440;

/** A year of hours holds the same few times over and over. */
const known = new Map<string, number>();

/** "07:30", "7.30", "7h30", "0730" or "7" as minutes after midnight. */
export function parseTime(value: unknown): number | undefined {
  const typed = String(value ?? "");
  const found = known.get(typed);
  if (found !== undefined) return found;
  const time = readTime(typed);
  if (time !== undefined) known.set(typed, time);
  return time;
}

function readTime(typed: string): number | undefined {
  const text = typed.trim().replace(/[.h]/g, ":");
  const match = /^(\d{1,2})(?::?(\d{2}))?$/.exec(text);
  // Three digits could be read both ways.
  if (!match || /^\d{3}$/.test(text)) return undefined;
  const hours = Number(match[1]);
  const minutes = Number(match[2] ?? 0);
  const time = hours * 60 + minutes;
  return minutes < 60 && time <= DAY ? time : undefined;
}

export function fmtTime(time: number | undefined): string {
  return time === undefined ? "" : `${pad(Math.floor(time / 60) % 24)}:${pad(time % 60)}`;
}

export function hasTimes({ from, to }: TimeEntry): boolean {
  return parseTime(from) !== undefined && parseTime(to) !== undefined;
}

/** From start to end with everything between, in minutes; an end that is not after the start lies on the next day. */
export function spanOf({ from, to }: Pick<TimeEntry, "from" | "to">): [number, number] | undefined {
  const start = parseTime(from);
  const end = parseTime(to);
  if (start === undefined || end === undefined) return undefined;
  return [start, end > start ? end : end + DAY];
}

/** Working time. */
export function minutes(entry: TimeEntry): number {
  const span = spanOf(entry);
  if (!span) return Math.max(0, Math.round((Number(entry.h) || 0) * 60));
  return Math.max(0, span[1] - span[0] - (Number(entry.pause) || 0));
}

export function isList(cell: TimeCell | null | undefined): cell is TimeEntry[] {
  return Array.isArray(cell);
}

export function cellMinutes(cell: TimeCell | null | undefined): number {
  return isList(cell) ? cell.reduce((sum, entry) => sum + minutes(entry), 0) : 0;
}

// ---- Entries of the whole grid ----

export interface Booked {
  /** Month. */
  ym: string;
  day: number;
  iso: ISODate;
  /** Employee. */
  emp: string;
  /** Place in its cell. */
  i: number;
  e: TimeEntry;
  min: number;
}

/** Newest day first; on each day by employee, then by start. */
export function entries(
  { time }: Pick<FirmData, "time">,
  accepts: (entry: TimeEntry) => boolean = () => true,
): Booked[] {
  const found: Booked[] = [];
  // In the order of the list already: sorting all of it afterwards would take many times as long.
  for (const ym of Object.keys(time).sort().reverse()) {
    const rows = Object.entries(time[ym] ?? {}).sort(([a], [b]) => (a < b ? -1 : 1));
    for (let day = 31; day > 0; day--) {
      for (const [emp, row] of rows) {
        const cell = row[day];
        if (!isList(cell) || !cell.some(accepts)) continue;
        const iso = `${ym}-${pad(day)}`;
        const own = cell.flatMap((e, i) =>
          accepts(e) ? [{ ym, day, iso, emp, i, e, min: minutes(e) }] : [],
        );
        if (own.length > 1) own.sort((a, b) => startOf(a) - startOf(b));
        found.push(...own);
      }
    }
  }
  return found;
}

function startOf({ e }: Booked): number {
  return parseTime(e.from) ?? 0;
}

export function siteEntries(data: Pick<FirmData, "time">, siteId: string): Booked[] {
  return entries(data, ({ site }) => site === siteId);
}

export function siteMinutes(data: Pick<FirmData, "time">, siteId: string): number {
  return siteEntries(data, siteId).reduce((sum, { min }) => sum + min, 0);
}
