// Appointments of the firm's calendar.

import { addDays, type ISODate, todayISO } from "../base/dates.ts";
import { complete, uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { Label } from "../data/tables.ts";
import { isWorkday } from "../staff/payroll.ts";
import { absenceOf, cellOf } from "./cells.ts";
import { parseTime } from "./time.ts";

export interface CalendarEvent {
  id: string;
  /** What another calendar program calls it; empty for the firm's own. */
  uid: string;
  title: string;
  kind: "einsatz" | "besichtigung" | "kunde" | "intern";
  date: ISODate;
  /** The last day of several, else empty. */
  endDate: ISODate;
  allDay: boolean;
  from: string;
  to: string;
  siteId: string;
  customerId: string;
  empIds: string[];
  place: string;
  notes: string;
  createdAt: number;
  updatedAt?: number;
}

export const EVENT_KINDS = {
  einsatz: { label: "Einsatz", tone: "brand" },
  besichtigung: { label: "Besichtigung / Aufmaß", tone: "amber" },
  kunde: { label: "Kundentermin", tone: "blue" },
  intern: { label: "Intern", tone: "gray" },
} as const satisfies Record<CalendarEvent["kind"], Label>;

/** Adds what older appointments lack. */
export function completeEvent(event: CalendarEvent): void {
  complete(event, { empIds: [] });
}

export function newEvent(): CalendarEvent {
  return {
    id: uid(),
    uid: "",
    title: "",
    kind: "einsatz",
    date: todayISO(),
    endDate: "",
    allDay: false,
    from: "07:00",
    to: "16:00",
    siteId: "",
    customerId: "",
    empIds: [],
    place: "",
    notes: "",
    createdAt: Date.now(),
  };
}

// ---- When ----

export type Span = Pick<CalendarEvent, "date" | "endDate">;

export function lastDay({ date, endDate }: Span): ISODate {
  return endDate > date ? endDate : date;
}

/** Those that a day belongs to, also in the middle of several. */
export function eventsOn<E extends Span>(events: readonly E[], day: ISODate): E[] {
  return events.filter((event) => event.date <= day && lastDay(event) >= day);
}

export type Timed = Pick<CalendarEvent, "allDay" | "from" | "to">;

export function isWholeDay({ allDay, from }: Timed): boolean {
  return allDay || !from;
}

const DAY = 1440;
const HOUR = 60;

/** In minutes after midnight. A night counts until midnight, an appointment without an end as one hour. */
function minutesOf(event: Timed): [from: number, to: number] {
  const from = parseTime(event.from);
  if (isWholeDay(event) || from === undefined) return [0, DAY];
  const to = parseTime(event.to);
  if (to === undefined) return [from, from + HOUR];
  return [from, to > from ? to : DAY];
}

const MOST_WORKDAYS = 370;

/** The first day always, then every day that is neither a weekend nor a holiday. */
export function workdays(date: ISODate, until: ISODate): ISODate[] {
  const days = [date];
  for (let i = 1; i < MOST_WORKDAYS; i++) {
    const day = addDays(date, i);
    if (day > until) break;
    if (isWorkday(day)) days.push(day);
  }
  return days;
}

// ---- Who can't be there ----

export type Clash = { event: CalendarEvent } | { day: ISODate; code: "U" | "K" };

const MOST_DAYS = 62;

/** What else an employee does at the time of an appointment. */
export function clashes(
  event: Pick<CalendarEvent, "id"> & Span & Timed,
  employeeId: string,
  { events, time }: Pick<FirmData, "events" | "time">,
): Clash[] {
  const last = lastDay(event);
  const [from, to] = minutesOf(event);
  const others = events.filter((other) => {
    if (other.id === event.id || !other.empIds.includes(employeeId)) return false;
    const otherLast = lastDay(other);
    if (otherLast < event.date || other.date > last) return false;
    if (last > event.date || otherLast > other.date) return true;
    const [otherFrom, otherTo] = minutesOf(other);
    return otherFrom < to && from < otherTo;
  });
  const found: Clash[] = others.map((other) => ({ event: other }));
  for (let i = 0, day = event.date; day <= last && i < MOST_DAYS; i++, day = addDays(day, 1)) {
    const code = absenceOf(cellOf(time, employeeId, day));
    if (code === "U" || code === "K") found.push({ day, code });
  }
  return found;
}
