// A vehicle leaves and comes back. Whoever calls this saves.

import { fmtDate, type ISODate, todayISO } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { fmtNum } from "../base/money.ts";
import { byId } from "../base/records.ts";
import { joined } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { empName } from "../staff/employee.ts";
import { type Booking, type Departure, isActive, type Return } from "./booking.ts";
import { newDamage } from "./damage.ts";
import { type Figure, log, meterUnit, readMeter, type Vehicle } from "./vehicle.ts";

/** "89.240 km" */
export function meterText(vehicle: Pick<Vehicle, "kind" | "meter">, value: Figure): string {
  return value === "" ? "" : `${fmtNum(value, 0)} ${meterUnit(vehicle)}`;
}

/** The booking that somebody who takes the vehicle today takes it for. */
export function plannedBooking(
  { bookings }: Pick<Vehicle, "bookings">,
  today: ISODate = todayISO(),
): Booking | undefined {
  return bookings.find((booking) => !booking.out && isActive(booking, today));
}

/** What a return begins with. A receipt may have told a later reading than the departure. */
export function readingAtReturn({ meter }: Pick<Vehicle, "meter">, { out }: Booking): number {
  const left = Number(out?.meter) || 0;
  return left && Math.max(left, Number(meter.value) || 0);
}

export function depart(
  { employees }: Pick<FirmData, "employees">,
  vehicle: Vehicle,
  booking: Booking,
  out: Departure,
  by: string,
): void {
  booking.out = out;
  booking.status = "unterwegs";
  readMeter(vehicle, out.meter, out.date);
  const person = empName(byId(employees, booking.empId));
  log(vehicle, by, "Abfahrt", joined(" · ", fmtDate(out.date), person));
}

/** What is broken or missing is reported as a damage. */
export function giveBack(
  vehicle: Vehicle,
  booking: Booking,
  back: Return,
  { isOutOfService, by }: { isOutOfService: boolean; by: string },
): void {
  const { date, place, meter, damage, missing } = back;
  booking.back = back;
  booking.status = "zurueck";
  readMeter(vehicle, meter, date);
  const text = joined(
    " · ",
    damage,
    missing.length > 0 ? translate("Fehlt: {m}", { m: missing.join(", ") }) : "",
  );
  if (text) {
    vehicle.damages.push({ ...newDamage(by), date, place, text, usable: !isOutOfService });
  }
  if (isOutOfService) vehicle.status = "ausser";
  log(vehicle, by, "Rückgabe", joined(" · ", fmtDate(date), meterText(vehicle, meter), damage));
}
