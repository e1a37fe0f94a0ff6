// The list of all vehicles: where each is, who has it, what is due, and what a filter and a search find.

import { addDays, type ISODate, todayISO } from "../base/dates.ts";
import { german } from "../base/german.ts";
import { byId } from "../base/records.ts";
import { compare, norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { Site } from "../sites/site.ts";
import { empName } from "../staff/employee.ts";
import {
  type Booking,
  type Current,
  current,
  isActive,
  isAhead,
  isOut,
  isPending,
  overdue,
  STATUS,
} from "./booking.ts";
import { type DeadlineItem, deadlines, dueState } from "./deadline.ts";
import type { Vehicle } from "./vehicle.ts";

/**
 * `vehicles` is optional in the firm's data, so the functions below fall back to an empty list
 * instead of failing.
 */
type Firm = Pick<FirmData, "employees" | "sites" | "vehicles">;

/**
 * Apart from `alle` and `fristen`, the keys must equal the states that `current` returns, because
 * `passes` compares them directly. A key that is no state would find nothing.
 */
export const FILTERS = {
  alle: "Alle",
  verfuegbar: STATUS.verfuegbar.label,
  baustelle: STATUS.baustelle.label,
  ausgeliehen: STATUS.ausgeliehen.label,
  werkstatt: STATUS.werkstatt.label,
  ausser: STATUS.ausser.label,
  fristen: "Bevorstehende Fristen",
} as const;

export type Filter = keyof typeof FILTERS;

export interface FleetRow extends Current {
  vehicle: Vehicle;
  next: DeadlineItem | undefined;
  /** A deadline is due, or a return overdue. */
  isDue: boolean;
  isLate: boolean;
  /** What a search looks through. */
  text: string;
}

/**
 * One `today` goes to every check, so that state, deadlines and lateness of a row agree even
 * around midnight. `map` has made a new array before the sort, so the stored order of the vehicles
 * stays as it is.
 */
export function fleetRows(data: Firm, today: ISODate = todayISO()): FleetRow[] {
  return (data.vehicles ?? [])
    .map((vehicle) => {
      // `next` is simply the first of these, so it depends on the order in which `deadlines`
      // returns them.
      const items = deadlines(vehicle, today);
      // An overdue return also sets `isDue`. The filter `fristen` therefore shows a vehicle that
      // came back late to nobody's desk even when it has no deadline at all.
      const isLate = vehicle.bookings.some((booking) => overdue(booking, today));
      return {
        vehicle,
        ...current(vehicle, today),
        next: items[0],
        isDue: isLate || items.some((item) => dueState(item, today) !== "ok"),
        isLate,
        text: textOf(data, vehicle, today),
      };
    })
    .sort((a, b) => german.compare(a.vehicle.name, b.vehicle.name));
}

/**
 * Builds the text once per row, so that `findVehicles` only has to compare. It must pass through
 * the same `norm` as the query, or matches would be missed.
 */
function textOf(data: Firm, vehicle: Vehicle, today: ISODate): string {
  const { name, plate, internalNo, brand, model, respId, bookings } = vehicle;
  const nameOf = (id: string | undefined) => empName(byId(data.employees, id));
  // A booking that is out counts besides those active today, so that a vehicle can be found by
  // whoever holds it even where its dates alone would not say so.
  const now = bookings.filter((booking) => isOut(booking) || isActive(booking, today));
  const words = now.flatMap(({ empId, driverId, siteId, location, borrower }) => [
    nameOf(empId),
    nameOf(driverId),
    byId(data.sites, siteId)?.name,
    location,
    borrower.name,
  ]);
  // `join` turns undefined into an empty text, so a missing site or location does not put the word
  // "undefined" into the search.
  return norm([name, plate, internalNo, brand, model, nameOf(respId), ...words].join(" "));
}

export function passes({ state, isDue }: FleetRow, filter: Filter): boolean {
  return filter === "alle" || (filter === "fristen" ? isDue : state === filter);
}

/**
 * Filter and query must both hold. The query is sought as one piece: two words match only if they
 * stand next to each other in the row's text, as brand and model do.
 */
export function findVehicles(rows: readonly FleetRow[], filter: Filter, query: string): FleetRow[] {
  const sought = norm(query.trim());
  return rows.filter((row) => passes(row, filter) && row.text.includes(sought));
}

/** Whoever has the vehicle, or else looks after it. */
export function personOf(
  { employees }: Pick<Firm, "employees">,
  { respId }: Pick<Vehicle, "respId">,
  booking: Booking | undefined,
): string {
  // The one who looks after the vehicle is named only without a booking. With one, an unknown
  // employee leads to the borrower and then to an empty text, never back to `respId`.
  if (!booking) return empName(byId(employees, respId));
  return empName(byId(employees, booking.empId)) || (booking.borrower.name ?? "");
}

/** `nameOf` is how the screen names a site. */
export function placeOf(
  { sites }: Pick<Firm, "sites">,
  { home = "" }: Pick<Vehicle, "home">,
  booking: Booking | undefined,
  nameOf: (site: Site) => string,
): string {
  // `home` counts only without a booking. For a booking, a site that is found wins over the free
  // `location`, which also steps in when the site is gone.
  if (!booking) return home;
  const site = byId(sites, booking.siteId);
  return site ? nameOf(site) : (booking.location ?? "");
}

/**
 * Days that `upcoming` looks ahead.
 */
const SOON = 30;

export interface BookedVehicle {
  vehicle: Vehicle;
  booking: Booking;
}

/**
 * Gives one entry per matching booking, so a vehicle with two of them appears twice. The entries
 * hold the stored records themselves, not copies.
 */
function booked(
  { vehicles = [] }: Pick<Firm, "vehicles">,
  isWanted: (booking: Booking) => boolean,
): BookedVehicle[] {
  return vehicles
    .flatMap((vehicle) =>
      vehicle.bookings.filter(isWanted).map((booking) => ({ vehicle, booking })),
    )
    .sort((a, b) => compare(a.booking.from, b.booking.from));
}

/** What begins in the next days, the first one first. */
export function upcoming(
  data: Pick<Firm, "vehicles">,
  today: ISODate = todayISO(),
): BookedVehicle[] {
  // Today is left out and the last day counts: on 2026-05-01 this is 2026-05-31, so a booking from
  // 2026-05-02 to that day is listed, one that begins today is not. ISO dates compare correctly as
  // text.
  const last = addDays(today, SOON);
  return booked(
    data,
    (booking) => isPending(booking) && booking.from > today && booking.from <= last,
  );
}

/** What a site has or will get. */
export function bookedFor(
  data: Pick<Firm, "vehicles">,
  siteId: string,
  today: ISODate = todayISO(),
): BookedVehicle[] {
  return booked(data, (booking) => booking.siteId === siteId && isAhead(booking, today));
}
