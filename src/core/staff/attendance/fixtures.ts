// What phones send, for tests.

import { type ISODate, parseISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { newStamp, type Stamp, type StampStatus } from "./stamp.ts";
import { add, type StampsByMonth } from "./stamps.ts";

/** The moment of a local time, "07:30" or "07:30:45". */
export function at(day: ISODate, time: string): number {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(":").map(Number);
  // Hours past 23 roll over: "24:00" is midnight of the next day, which the tests of the day rely
  // on. The result is in milliseconds, in the time zone of the machine.
  return parseISO(day).setHours(hours, minutes, seconds);
}

type Told = [time: string, st: StampStatus, place?: string, fields?: Partial<Stamp>];

/** One employee's day. */
export function stamped(emp: string, day: ISODate, ...told: Told[]): Stamp[] {
  return told.map(([time, st, place = "", fields]) => {
    const moment = at(day, time);
    const stamp = { emp, at: moment, rx: moment, st, place, by: "Nils Ohm", note: "" };
    // The extra fields come last, so a test can override whatever newStamp has set, such as flags
    // or a refusal. Received equals tapped, so nothing is late.
    return { ...newStamp({ ...stamp, via: "handy" }), ...fields };
  });
}

export function byMonth(...days: Stamp[][]): StampsByMonth {
  const data: Pick<FirmData, "stamps"> = {};
  for (const stamp of days.flat()) add(data, stamp);
  return data.stamps ?? {};
}
