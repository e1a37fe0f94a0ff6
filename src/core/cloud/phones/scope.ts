// What is somebody's own: the vehicles that he may take, the sites that he works on.

import { addDays, type ISODate, todayISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { type Booking, isAhead, isOut } from "../../fleet/booking.ts";
import type { Vehicle } from "../../fleet/vehicle.ts";
import { lastDay } from "../../sites/event.ts";
import type { Site } from "../../sites/site.ts";
import { isList } from "../../sites/time.ts";
import { plannedSites } from "../../staff/attendance/plan.ts";
import type { Employee } from "../../staff/employee.ts";
import { shiftMonth } from "../../staff/month.ts";
import { isLead } from "./access.ts";

/**
 * Answers for one employee whether a vehicle is open to him and which sites concern him. Vehicles
 * go by permissions, then bookings. Sites start from the firm's unfinished ones: a lead gets the
 * first of them, anybody else those whose ids turn up in his plan, events, recorded time or
 * vehicle bookings.
 */
type Person = Pick<Employee, "id" | "mobile">;

export const isOf = ({ empId, driverId, operatorId }: Booking, { id }: Pick<Person, "id">) =>
  [empId, driverId, operatorId].includes(id);

export function allowed(
  { perms, respId, bookings }: Vehicle,
  employee: Pick<Person, "id">,
  today: ISODate = todayISO(),
): boolean {
  const { drive = [], operate = [] } = perms;
  if ([...drive, ...operate, respId].includes(employee.id)) return true;
  return bookings.some(
    (booking) => isOf(booking, employee) && (isOut(booking) || isAhead(booking, today)),
  );
}

const AROUND = 30;
const MOST_OF_LEAD = 80;

/** In the order of the firm's list. */
export function sitesOf(
  data: FirmData,
  employee: Person,
  today: ISODate = todayISO(),
): readonly Site[] {
  const running = data.sites.filter(({ status }) => status !== "fertig");
  if (isLead(employee)) return running.slice(0, MOST_OF_LEAD);
  const own = namedSites(data, employee, today);
  // The ids may include finished sites; filtering the running ones drops these and keeps the
  // firm's order.
  return running.filter(({ id }) => own.has(id));
}

function namedSites(data: FirmData, { id }: Person, today: ISODate): Set<string> {
  const [from, to] = [addDays(today, -AROUND), addDays(today, AROUND)];
  const named = plannedSites(data, id, from, to);
  for (const event of data.events) {
    // Overlap is enough: on 2026-05-31 the window is 05-01 to 06-30, so an event from 04-28 to
    // 05-02 counts.
    if (event.empIds.includes(id) && lastDay(event) >= from && event.date <= to) {
      named.add(event.siteId);
    }
  }
  const month = today.slice(0, 7);
  // Early in a month its own sheet is nearly empty, so the month before counts too.
  for (const known of [month, shiftMonth(month, -1)]) {
    const cells = Object.values(data.time[known]?.[id] ?? {});
    for (const { site = "" } of cells.filter(isList).flat()) named.add(site);
  }
  for (const booking of (data.vehicles ?? []).flatMap(({ bookings }) => bookings)) {
    // A booking without an end stays recent, and a future one counts however far off it is.
    const isRecent = booking.status !== "storniert" && (!booking.to || booking.to >= from);
    if (isRecent && isOf(booking, { id })) named.add(booking.siteId);
  }
  return named;
}
