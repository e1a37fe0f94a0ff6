// Appointments of the firm's calendar.

import type { ISODate } from "../base/dates.ts";
import type { CalendarEvent } from "../model/sites.ts";

/** Those that a day belongs to, also in the middle of several. */
export function eventsOn(events: readonly CalendarEvent[], day: ISODate): CalendarEvent[] {
  return events.filter(({ date, endDate }) => date <= day && (endDate || date) >= day);
}
