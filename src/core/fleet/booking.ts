// Who has a vehicle, and when: reservations, work on a site, loans.

import { type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import type { Label } from "../data/tables.ts";
import type { Figure, Vehicle } from "./vehicle.ts";

export const BOOK = {
  reservierung: "Reservation",
  zuteilung: "Zuteilung an Baustelle",
  ausleihe: "Ausleihe",
} as const;

export type BookingKind = keyof typeof BOOK;

/** How full the tank or the battery is; kept and shown as it stands. */
export const LEVELS = ["", "voll", "3/4", "1/2", "1/4", "Reserve"] as const;

export interface Departure {
  date: ISODate;
  meter: Figure;
  fuel: (typeof LEVELS)[number];
  condition: string;
  /** What was handed out of the vehicle's equipment. */
  material: string[];
  note: string;
  /** Told by phones. */
  by?: string;
}

export interface Return {
  date: ISODate;
  place: string;
  meter: Figure;
  condition: string;
  damage: string;
  /** What did not come back of the material. */
  missing: string[];
  by?: string;
}

export interface Booking {
  id: string;
  kind: BookingKind;
  from: ISODate;
  /** Without it the end is open. */
  to: ISODate;
  siteId: string;
  /** Responsible, or whom it is lent to. */
  empId: string;
  driverId?: string;
  operatorId?: string;
  team?: string;
  location?: string;
  /** The vehicle that tows a trailer. */
  towId?: string;
  /** Somebody outside the firm. */
  borrower: { name?: string; company?: string; contact?: string };
  status: "geplant" | "unterwegs" | "zurueck" | "storniert";
  out?: Departure;
  back?: Return;
}

export function newBooking(kind: BookingKind): Booking {
  return {
    id: uid(),
    kind,
    from: todayISO(),
    to: "",
    siteId: "",
    empId: "",
    borrower: {},
    status: "geplant",
  };
}

export function isOut({ out, back, status }: Booking): boolean {
  return Boolean(out) && !back && status !== "storniert";
}

export function overdue(booking: Booking, today: ISODate = todayISO()): boolean {
  return isOut(booking) && booking.to !== "" && booking.to < today;
}

export function isPending({ status }: Booking): boolean {
  return status !== "storniert" && status !== "zurueck";
}

/** It still goes on, or is to come. */
export function isAhead(booking: Booking, today: ISODate = todayISO()): boolean {
  return isPending(booking) && (!booking.to || booking.to >= today);
}

export function isActive(booking: Booking, day: ISODate = todayISO()): boolean {
  return isAhead(booking, day) && booking.from <= day;
}

// ---- The state of a vehicle ----

export const STATUS = {
  verfuegbar: { label: "Verfügbar", tone: "green" },
  baustelle: { label: "Auf der Baustelle", tone: "brand" },
  ausgeliehen: { label: "Ausgeliehen", tone: "blue" },
  werkstatt: { label: "In der Werkstatt", tone: "amber" },
  ausser: { label: "Ausser Betrieb", tone: "red" },
} as const satisfies Record<string, Label>;

export type VehicleState = keyof typeof STATUS;

export interface Current {
  state: VehicleState;
  /** The one that gives the state. */
  booking?: Booking;
}

/** A reservation leaves the vehicle where it is, also with a departure. */
export function current(
  { status, bookings }: Pick<Vehicle, "status" | "bookings">,
  day: ISODate = todayISO(),
): Current {
  if (status) return { state: status };
  const booking = bookings.find(
    (booking) => booking.kind !== "reservierung" && (isOut(booking) || isActive(booking, day)),
  );
  if (!booking) return { state: "verfuegbar" };
  return { state: booking.kind === "ausleihe" ? "ausgeliehen" : "baustelle", booking };
}
