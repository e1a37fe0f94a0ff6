// How appointments are named wherever they stand.

import { addDays, fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { upcoming as next } from "../../../core/sites/agenda.ts";
import {
  type CalendarEvent,
  type Clash,
  clashes as clashesOf,
  EVENT_KINDS,
  isWholeDay,
  type Timed,
} from "../../../core/sites/event.ts";
import type { FeedEvent } from "../../../core/sites/feed.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { initials } from "../../ui/index.tsx";
import { weekday } from "../fields.tsx";

export type Shown = CalendarEvent | FeedEvent;

/**
 * Whole days are settled first, so from and to are read for timed events only. Without an end, the
 * start stands alone: "08:00" rather than "08:00–10:00".
 */
export function timeLabel(event: Timed): string {
  if (isWholeDay(event)) return t("ganztägig");
  return event.to ? `${event.from}–${event.to}` : event.from;
}

export function dayLabel(day: ISODate): string {
  const today = todayISO();
  if (day === today) return t("Heute");
  if (day === addDays(today, 1)) return t("Morgen");
  return `${weekday(day)} ${fmtDate(day)}`;
}

/**
 * Own keys only, so that a kind such as "toString" isn't found on the prototype. Kinds that
 * EVENT_KINDS doesn't have are called "Intern"; the cast is just for the type.
 */
export function kindLabel(kind: string): string {
  return t(Object.hasOwn(EVENT_KINDS, kind) ? EVENT_KINDS[kind as "intern"].label : "Intern");
}

export function titleOf({ title }: Pick<Shown, "title">): string {
  return title || t("Termin");
}

/** For a place that already tells the kind: work is titled "Einsatz: " and its site. */
export function withoutKind(event: Shown): string {
  // "Einsatz: Garten: Nord" of a kind labelled "Einsatz" gives "Garten: Nord". With another first
  // part, or nothing after the colon, the title stays whole.
  const [first = "", ...rest] = event.title.split(/\s*:\s*/);
  return (first === kindLabel(event.kind) && rest.join(": ")) || titleOf(event);
}

/** Who comes, by his initials. */
export function Faces({ event }: { event: Pick<Shown, "empIds"> }) {
  // Ids without an employee in the firm fall out here, so there may be fewer people than empIds.
  const people = event.empIds.flatMap((id) => byId(firm().employees, id) ?? []);
  if (people.length === 0) return null;
  return (
    <span class="faces">
      {people.map((person) => (
        <span key={person.id} class="avatar" title={empName(person)}>
          {initials(empName(person))}
        </span>
      ))}
    </span>
  );
}

export function upcoming(keep?: (event: CalendarEvent) => boolean, n?: number): CalendarEvent[] {
  return next(firm().events, todayISO(), keep, n);
}

/** What else an employee does at that time, in words; also on the days that the appointment is repeated on. */
export function clashes(
  event: CalendarEvent,
  employeeId: string,
  days: readonly ISODate[] = [event.date],
): string[] {
  // Each day is tested with a copy of the event moved to it. The Set then drops sentences that
  // read alike.
  const found = days.flatMap((date) => clashesOf({ ...event, date }, employeeId, firm()));
  return [...new Set(found.map((clash) => clashText(clash, event.date)))];
}

function clashText(clash: Clash, day: ISODate): string {
  if ("code" in clash) {
    const d = fmtDate(clash.day);
    return clash.code === "U" ? t("Urlaub am {d}", { d }) : t("krank am {d}", { d });
  }
  const { event } = clash;
  // The date is left out on the appointment's own day; clashes on the days of its repeats carry
  // theirs.
  const date = event.date === day ? "" : `${fmtDate(event.date)} `;
  return `${titleOf(event)} (${date}${timeLabel(event)})`;
}
