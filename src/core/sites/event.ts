// Appointments of the firm's calendar.

import { type ISODate, todayISO } from "../base/dates.ts";
import { complete, uid } from "../base/records.ts";
import type { Label } from "../data/tables.ts";

export interface CalendarEvent {
  id: string;
  uid: string;
  title: string;
  kind: "einsatz" | "besichtigung" | "kunde" | "intern";
  date: ISODate;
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

/** Those that a day belongs to, also in the middle of several. */
export function eventsOn(events: readonly CalendarEvent[], day: ISODate): CalendarEvent[] {
  return events.filter(({ date, endDate }) => date <= day && (endDate || date) >= day);
}
