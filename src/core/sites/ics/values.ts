// Values of an iCalendar line.

import { type ISODate, pad, toISO } from "../../base/dates.ts";
import { isoOf, numberOf } from "./days.ts";

export interface When {
  date: ISODate;
  /** "HH:MM"; empty for a whole day. */
  time: string;
}

const DATE_TIME = /^(\d{4})(\d\d)(\d\d)(?:T(\d\d)(\d\d)(?:\d\d)?(Z)?)?$/;

/** A time with "Z" becomes the computer's own; any other is taken as written. */
export function when(value: string, isDate = false): When | undefined {
  const [, year, month, day, hour, minute, isUtc] = DATE_TIME.exec(value.trim()) ?? [];
  const date = `${year}-${month}-${day}`;
  const number = numberOf(date);
  if (Number.isNaN(number) || isoOf(number) !== date) return undefined;
  if (isDate || hour === undefined) return { date, time: "" };
  if (Number(hour) > 23 || Number(minute) > 59) return undefined;
  const time = `${hour}:${minute}`;
  // The last evening of all stands for "for ever".
  if (!isUtc || year === "9999") return { date, time };
  const local = new Date(`${date}T${time}:00Z`);
  return { date: toISO(local), time: `${pad(local.getHours())}:${pad(local.getMinutes())}` };
}

const DURATION = /^([+-])?P(?:(\d+)W)?(?:(\d+)D)?(?:T(?:(\d+)H)?(?:(\d+)M)?(?:\d+S)?)?$/;

/** In minutes; 0 for what can't be read. */
export function duration(value: string): number {
  const [, sign, weeks = 0, days = 0, hours = 0, minutes = 0] =
    DURATION.exec(value.trim().toUpperCase()) ?? [];
  const length = Number(weeks) * 10080 + Number(days) * 1440 + Number(hours) * 60 + Number(minutes);
  return sign === "-" ? -length : length;
}

export function unesc(value: string): string {
  return value.replace(/\\([\\;,nN])/g, (_, sign: string) => (/n/i.test(sign) ? "\n" : sign));
}
