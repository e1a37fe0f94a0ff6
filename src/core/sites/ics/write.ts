// Writes appointments as one iCalendar file (RFC 5545).

import type { ISODate } from "../../base/dates.ts";
import * as region from "../../base/region.ts";
import { fmtTime, parseTime } from "../time.ts";
import { addDays } from "./days.ts";

export interface IcsEntry {
  uid: string;
  title: string;
  date: ISODate;
  /** The last day of several. */
  endDate?: ISODate | "";
  /** "HH:MM"; without a start the entry takes the whole day. */
  from?: string;
  to?: string;
  allDay?: boolean;
  location?: string;
  description?: string;
  categories?: string;
  updatedAt?: number | undefined;
}

interface Options {
  /** Of the calendar. */
  name?: string;
  stamp?: number;
}

export function build(entries: readonly IcsEntry[], { name, stamp }: Options = {}): string {
  const zone = region.get().tz;
  const now = utc(stamp ?? Date.now());
  const lines = [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//Pelmor//Termine//DE",
    "CALSCALE:GREGORIAN",
    "METHOD:PUBLISH",
    ...text("X-WR-CALNAME", name),
    `X-WR-TIMEZONE:${zone}`,
    ...zoneLines(zone),
    ...entries.flatMap((entry) => eventLines(entry, zone, now)),
    "END:VCALENDAR",
  ];
  return lines.map((line) => `${fold(line)}\r\n`).join("");
}

/** Germany, Switzerland and France change their clocks together. */
function zoneLines(zone: string): string[] {
  return [
    "BEGIN:VTIMEZONE",
    `TZID:${zone}`,
    "BEGIN:DAYLIGHT",
    "TZOFFSETFROM:+0100",
    "TZOFFSETTO:+0200",
    "TZNAME:CEST",
    "DTSTART:19700329T020000",
    "RRULE:FREQ=YEARLY;BYMONTH=3;BYDAY=-1SU",
    "END:DAYLIGHT",
    "BEGIN:STANDARD",
    "TZOFFSETFROM:+0200",
    "TZOFFSETTO:+0100",
    "TZNAME:CET",
    "DTSTART:19701025T030000",
    "RRULE:FREQ=YEARLY;BYMONTH=10;BYDAY=-1SU",
    "END:STANDARD",
    "END:VTIMEZONE",
  ];
}

function eventLines(entry: IcsEntry, zone: string, now: string): string[] {
  const { uid, title, location, description, categories, updatedAt } = entry;
  return [
    "BEGIN:VEVENT",
    `UID:${esc(uid)}`,
    `DTSTAMP:${now}`,
    ...(updatedAt ? [`LAST-MODIFIED:${utc(updatedAt)}`] : []),
    ...timeLines(entry, zone),
    `SUMMARY:${esc(title || "Termin")}`,
    ...text("LOCATION", location),
    ...text("DESCRIPTION", description),
    ...text("CATEGORIES", categories),
    "END:VEVENT",
  ];
}

const HOUR = 60;
const LAST_MINUTE = 23 * 60 + 59;

function timeLines({ date, endDate, from, to, allDay }: IcsEntry, zone: string): string[] {
  const last = endDate && endDate > date ? endDate : date;
  const start = parseTime(from);
  if (allDay || start === undefined) {
    // The end is the first day that is free again.
    return [`DTSTART;VALUE=DATE:${basic(date)}`, `DTEND;VALUE=DATE:${basic(addDays(last, 1))}`];
  }
  const end = parseTime(to) ?? Math.min(start + HOUR, LAST_MINUTE);
  const endsNextDay = end === 0 || (last === date && end <= start);
  const at = (day: ISODate, minute: number) =>
    `;TZID=${zone}:${basic(day)}T${fmtTime(minute).replace(":", "")}00`;
  return [`DTSTART${at(date, start)}`, `DTEND${at(endsNextDay ? addDays(last, 1) : last, end)}`];
}

const basic = (day: ISODate) => day.replaceAll("-", "");

function utc(ms: number): string {
  return `${new Date(ms).toISOString().slice(0, 19).replace(/[-:]/g, "")}Z`;
}

function text(name: string, value: string | undefined): string[] {
  return value ? [`${name}:${esc(value)}`] : [];
}

export function esc(value: string | null | undefined): string {
  return (value ?? "").replace(/[\\;,]/g, "\\$&").replace(/\r?\n/g, "\\n");
}

const LONGEST = 75;

/** Lines are measured in octets of UTF-8, and no character is cut. */
export function fold(line: string): string {
  let folded = "";
  let room = LONGEST;
  for (const sign of line) {
    const size = octets(sign);
    if (size > room) {
      folded += "\r\n ";
      room = LONGEST - 1;
    }
    folded += sign;
    room -= size;
  }
  return folded;
}

function octets(sign: string): number {
  const code = sign.codePointAt(0) ?? 0;
  if (code < 0x80) return 1;
  if (code < 0x800) return 2;
  return code < 0x10000 ? 3 : 4;
}
