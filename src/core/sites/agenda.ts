// What the calendar shows of a week, a month or the next two months.

import { addDays, type ISODate, mondayOf, pad } from "../base/dates.ts";
import { compare } from "../base/text.ts";
import { type CalendarEvent, isWholeDay, lastDay, type Span, type Timed } from "./event.ts";

export const VIEWS = ["woche", "monat", "liste"] as const;
export type CalendarView = (typeof VIEWS)[number];

/** Whole days first, then by start and title. */
export function inOrder<E extends Timed & Pick<CalendarEvent, "title">>(events: readonly E[]): E[] {
  const start = (event: E) => (isWholeDay(event) ? "" : event.from);
  return events.toSorted((a, b) => compare(start(a), start(b)) || compare(a.title, b.title));
}

export function weekOf(day: ISODate): ISODate[] {
  const monday = mondayOf(day);
  return Array.from({ length: 7 }, (_, i) => addDays(monday, i));
}

/** Five weeks, and a sixth when the month reaches into it. */
export function monthOf(day: ISODate): ISODate[] {
  const month = day.slice(0, 7);
  const monday = mondayOf(`${month}-01`);
  const weeks = addDays(monday, 35).startsWith(month) ? 6 : 5;
  return Array.from({ length: weeks * 7 }, (_, i) => addDays(monday, i));
}

const LIST_STEP = 30;
const LIST_DAYS = 60;

/** The day that the next or the previous period is shown by. */
export function stepped(view: CalendarView, day: ISODate, step: 1 | -1): ISODate {
  if (view === "woche") return addDays(day, 7 * step);
  if (view === "liste") return addDays(day, LIST_STEP * step);
  const [year = 0, month = 1] = day.split("-").map(Number);
  const months = year * 12 + month - 1 + step;
  return `${String(Math.floor(months / 12)).padStart(4, "0")}-${pad((months % 12) + 1)}-01`;
}

/** The next two months by day; what began earlier stands under the first one. */
export function listed<E extends Span & Timed>(
  events: readonly E[],
  from: ISODate,
): Map<ISODate, E[]> {
  const until = addDays(from, LIST_DAYS);
  const found = events
    .filter((event) => lastDay(event) >= from && event.date <= until)
    .sort((a, b) => compare(a.date, b.date) || compare(a.from, b.from));
  return Map.groupBy(found, ({ date }) => (date < from ? from : date));
}

/** The next appointments of the firm, or of one of its sites. */
export function upcoming(
  events: readonly CalendarEvent[],
  today: ISODate,
  keep: (event: CalendarEvent) => boolean = () => true,
  most = 6,
): CalendarEvent[] {
  return events
    .filter((event) => lastDay(event) >= today && keep(event))
    .sort((a, b) => compare(a.date, b.date) || compare(a.from, b.from))
    .slice(0, most);
}
