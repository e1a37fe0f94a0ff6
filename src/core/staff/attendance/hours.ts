// Brings finished days into the hours of the staff, and never touches what somebody has typed there.

import { addDays, type ISODate } from "../../base/dates.ts";
import { byId, stableJSON } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { cellOf, setCell } from "../../sites/cells.ts";
import { fmtTime, isList, parseTime, type TimeCell, type TimeEntry } from "../../sites/time.ts";
import { type Day, day, minutesOf, type Segment } from "./day.ts";
import { fmtDist } from "./places.ts";
import { isValid, type Stamp } from "./stamp.ts";
import { range } from "./stamps.ts";
import { DAY, dayOf, hm } from "./times.ts";

/** What a finished day was, ready for the hours; null as long as it can't be told. */
export function entries(today: Day): TimeEntry[] | null {
  const { segs, open } = today;
  if (open || segs.length === 0) return null;

  const runs: { site: string; from: number; to: number; pause: number }[] = [];
  segs.forEach((seg, i) => {
    const run = runs.at(-1);
    if (seg.kind === "pause") {
      // After an end it interrupts nothing, and the time since then was not worked.
      if (run?.to !== seg.from) return;
      run.to = seg.to;
      run.pause += minutesOf(seg);
      return;
    }
    const site = siteOf(segs, i);
    if (run?.site === site && run.to === seg.from) run.to = seg.to;
    else runs.push({ site, from: seg.from, to: seg.to, pause: 0 });
  });

  const note = noteOf(today);
  return runs
    .map(
      ({ site, from, to, pause }): TimeEntry => ({
        site,
        from: hm(from),
        to: endOf(from, to),
        pause,
        note,
        src: "stempel",
      }),
    )
    .filter((entry) => entry.from !== entry.to);
}

/** Firm, material and ways belong to the site that they lead to, at the end of the day to the last one. */
function siteOf(segs: readonly Segment[], i: number): string {
  const isSite = ({ kind }: Segment) => kind === "site";
  return (segs.slice(i).find(isSite) ?? segs.slice(0, i).findLast(isSite))?.site ?? "";
}

/** In the hour that October has twice, an end can read earlier than its start: that would be a whole day. */
function endOf(from: number, to: number): string {
  const [start, end] = [hm(from), hm(to)];
  if (end >= start) return end;
  return fmtTime((parseTime(start) ?? 0) + minutesOf({ from, to }));
}

function noteOf({ stamps }: Day): string {
  const valid = stamps.filter(isValid);
  if (valid.some(({ flags }) => flags.includes("nozone"))) {
    return "Stempeluhr (ohne Zonenprüfung)";
  }
  const wide = valid.filter(({ flags }) => flags.includes("wide"));
  if (wide.length === 0) return "Stempeluhr";
  return `Stempeluhr (Radius ${fmtDist(Math.max(...wide.map(({ rule }) => rule?.radius ?? 0)))})`;
}

// ---- The time grid ----

/** Made by stamps alone. */
export function isStamped(cell: TimeCell | null | undefined): boolean {
  return isList(cell) && cell.length > 0 && cell.every(({ src }) => src === "stempel");
}

function isEmpty(cell: TimeCell | null | undefined): boolean {
  return (cell ?? "") === "" || (isList(cell) && cell.length === 0);
}

/** Hours that somebody has typed stay as they are. */
function isTyped(cell: TimeCell | undefined): boolean {
  return !isEmpty(cell) && !isStamped(cell);
}

export interface Booked {
  done: number;
  /** Days with hours of their own. */
  kept: number;
  /** Days without an end. */
  open: number;
}

/** Books the days that the office has chosen. */
export function toHours({ time }: Pick<FirmData, "time">, days: readonly Day[]): Booked {
  const booked: Booked = { done: 0, kept: 0, open: 0 };
  for (const chosen of days) {
    const { emp, iso, open, empty } = chosen;
    if (empty) continue;
    const made = entries(chosen);
    if (!made) {
      if (open) booked.open++;
    } else if (isTyped(cellOf(time, emp, iso))) {
      booked.kept++;
    } else {
      setCell(time, emp, iso, made);
      booked.done++;
    }
  }
  return booked;
}

/** Brings the last days up to date. Running it again changes nothing; answers how many days it has changed. */
export function autoHours(
  data: Pick<FirmData, "stamps" | "time" | "employees">,
  days = 14,
  now = Date.now(),
): number {
  const [from, to] = [dayOf(now - days * DAY), dayOf(now)];
  let changes = 0;
  for (const [iso, staff] of stampedDays(data, from, to)) {
    for (const employeeId of staff) {
      if (renew(data, day(data, employeeId, iso, now))) changes++;
    }
  }
  return changes;
}

/** The hours follow a changed stamp however old it is, also on the day that it was moved from. */
export function followStamp(
  data: Pick<FirmData, "stamps" | "time" | "employees">,
  { emp, at, edits = [] }: Pick<Stamp, "emp" | "at" | "edits">,
  now = Date.now(),
): void {
  if (!byId(data.employees, emp)) return;
  const before = edits.at(-1)?.old?.at ?? at;
  for (const iso of new Set([before, at].map(dayOf))) renew(data, day(data, emp, iso, now));
}

/** Who has stamped on each day, or has hours from stamps there. Whoever was deleted took his hours with him. */
function stampedDays(
  { stamps, time, employees }: Pick<FirmData, "stamps" | "time" | "employees">,
  from: ISODate,
  to: ISODate,
) {
  const staff = new Map<ISODate, Set<string>>();
  for (let iso = from; iso <= to; iso = addDays(iso, 1)) {
    const row = Object.keys(time[iso.slice(0, 7)] ?? {});
    staff.set(iso, new Set(row.filter((id) => isStamped(cellOf(time, id, iso)))));
  }
  for (const { at, emp } of range({ stamps }, from, to)) {
    if (byId(employees, emp)) staff.get(dayOf(at))?.add(emp);
  }
  return staff;
}

function renew({ time }: Pick<FirmData, "time">, today: Day): boolean {
  const { emp, iso, stamps } = today;
  const cell = cellOf(time, emp, iso);
  const made = stamps.some(isValid) ? entries(today) : [];
  if (!made || isTyped(cell)) return false;
  if (stableJSON(made) === stableJSON(isEmpty(cell) ? [] : cell)) return false;
  setCell(time, emp, iso, made);
  return true;
}
