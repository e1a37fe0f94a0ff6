// One employee's month as his phone shows it: what he has worked, and what he should have.

import type { ISODate } from "../../base/dates.ts";
import { byId } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { cellOf } from "../../sites/cells.ts";
import { isEmployed } from "../month.ts";
import { dayInfo, daysIn, parseCell, sollOf } from "../payroll.ts";
import { type Day, day, type Warning } from "./day.ts";
import { planOf } from "./plan.ts";
import { ofDay } from "./stamps.ts";
import { dayOf } from "./times.ts";

/** All sums in minutes. */
export interface Month {
  ym: string;
  days: MonthDay[];
  work: number;
  pause: number;
  travel: number;
  material: number;
  /** Days with work. */
  workdays: number;
  soll: number;
  /**
   * Work minus soll, negative when time is missing: 900 minutes worked against two days of 480
   * give -60.
   */
  saldo: number;
}

export interface MonthDay
  extends Pick<Day, "iso" | "work" | "pause" | "travel" | "material" | "open"> {
  start: number | null;
  /** Null while the day is open. */
  end: number | null;
  /**
   * month takes "check" out, so this list can be empty although the Day itself has a warning.
   */
  warn: Warning[];
}

export function month(
  data: FirmData,
  employeeId: string,
  ym: string,
  time = Date.now(),
  swiss = false,
): Month {
  const today = dayOf(time);
  const employee = byId(data.employees, employeeId);
  // An unknown employee is reckoned with 0 daily hours instead of failing.
  const target = Math.round(sollOf(employee ?? { dailyHours: 0 }) * 60);
  const sums = { work: 0, pause: 0, travel: 0, material: 0, workdays: 0, soll: 0 };
  const days: MonthDay[] = [];
  for (let date = 1; date <= daysIn(ym); date++) {
    const { iso, weekend, holiday } = dayInfo(ym, date);
    // ISO dates sort as text. Stopping here keeps coming days out of soll, and a month still ahead
    // stays without days.
    if (iso > today) break;
    const isDue = !weekend && !holiday && (!employee || isEmployed(employee, iso));
    // Must stand before the check for an empty day: a due day without stamps adds to soll though
    // it never appears in days. Today counts with its full target from the start.
    if (isDue && !isAway(data, employeeId, iso)) sums.soll += target;

    const until = iso === today ? (lastTold(data, employeeId, iso) ?? time) : time;
    const stamped = day(data, employeeId, iso, until, swiss);
    if (stamped.empty) continue;
    const { work, pause, travel, material, open, startAt, endAt, warn } = stamped;
    sums.work += work;
    sums.pause += pause;
    sums.travel += travel;
    sums.material += material;
    if (work > 0) sums.workdays++;
    days.push({
      iso,
      start: startAt,
      end: open ? null : endAt,
      work,
      pause,
      travel,
      material,
      open,
      warn: warn.filter((warning) => warning !== "check"),
    });
  }
  return { ym, days, ...sums, saldo: sums.work - sums.soll };
}

/** A running day counts up to its last stamp: the phone itself adds what has passed since. */
function lastTold(data: FirmData, employeeId: string, iso: ISODate): number | undefined {
  // Only del is looked at, so a refused stamp can be the last one too. Without a stamp left, month
  // falls back to the current time.
  return ofDay(data, iso, employeeId).findLast(({ del }) => !del)?.at;
}

/**
 * Absence comes from the plan or from a code in the time grid; a plan for a site or the firm
 * doesn't settle it, so the cell is still read. It takes away only the target: work stamped on
 * such a day still raises the balance.
 */
function isAway(data: FirmData, employeeId: string, iso: ISODate): boolean {
  const planned = planOf(data, employeeId, iso)?.k;
  if (planned === "urlaub" || planned === "krank") return true;
  return parseCell(cellOf(data.time, employeeId, iso)).code !== "";
}
