// What speaks against a booking. It is told while somebody plans, and keeps nobody from planning.

import { fmtDate, type ISODate, todayISO } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { byId } from "../base/records.ts";
import { joined } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { empName } from "../staff/employee.ts";
import { BOOK, type Booking, current, STATUS } from "./booking.ts";
import type { Vehicle } from "./vehicle.ts";

type Staff = Pick<FirmData, "employees">;

/** "05.05.2026–10.05.2026 · Nils Ohm" */
export function bookingInfo({ employees }: Staff, { from, to, empId }: Booking): string {
  const days = joined("–", fmtDate(from), fmtDate(to));
  return joined(" · ", days, empName(byId(employees, empId)));
}

/** "Reservation 05.05.2026–10.05.2026 · Nils Ohm" */
export function bookingText(data: Staff, booking: Booking): string {
  return `${translate(BOOK[booking.kind])} ${bookingInfo(data, booking)}`;
}

/** Both ends of a booking count. One without an end counts on its first day. */
export function overlaps(data: Staff, vehicle: Vehicle, booking: Booking): string[] {
  const { id, from, to } = booking;
  const others = vehicle.bookings.filter(
    (other) =>
      other.id !== id &&
      other.status !== "storniert" &&
      !other.back &&
      other.from <= (to || from) &&
      (other.to || other.from) >= from,
  );
  const texts = others.map((other) => bookingText(data, other));
  if (vehicle.status) texts.push(translate(STATUS[current(vehicle).state].label));
  return texts;
}

export type Permission = "drive" | "operate";

/** The employee's papers that a permission rests on. */
export const PAPERS = { drive: "licence", operate: "certs" } as const;

const REFUSALS = {
  drive: "{n} hat keine Fahrberechtigung für dieses Fahrzeug.",
  operate: "{n} hat keine Bedienberechtigung für dieses Gerät.",
} as const;

export function permCheck(
  { employees }: Staff,
  { perms }: Pick<Vehicle, "perms">,
  empId: string | undefined,
  kind: Permission,
  end: ISODate,
  today: ISODate = todayISO(),
): string[] {
  const employee = byId(employees, empId);
  if (!employee) return [];
  const n = empName(employee);
  // Nobody could take a tick away from somebody who was deleted.
  const allowed = (perms[kind] ?? []).filter((id) => byId(employees, id));
  const isRefused = allowed.length > 0 && !allowed.includes(employee.id);
  const texts = isRefused ? [translate(REFUSALS[kind], { n })] : [];
  for (const { cat, old, expires, title: d } of employee.docs ?? []) {
    if (cat !== PAPERS[kind] || old || !expires) continue;
    if (expires < today) {
      texts.push(translate("{n}: „{d}“ ist abgelaufen.", { n, d }));
    } else if (expires < end) {
      const x = fmtDate(expires);
      texts.push(translate("{n}: „{d}“ läuft vor Einsatzende ab ({x}).", { n, d, x }));
    }
  }
  return texts;
}
