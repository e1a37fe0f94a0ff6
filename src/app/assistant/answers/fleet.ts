// Where the vehicles are.

import { alike, findName, findPart } from "../../../core/assistant/names.ts";
import { stems } from "../../../core/assistant/text.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { BOOK, type Booking, current, isPending, STATUS } from "../../../core/fleet/booking.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, tWord } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { AnswerRow } from "../answer.ts";
import { type Asked, opening, plabel, seenIn, siteName } from "./common.ts";

/** Who asks in one language may have named his vehicles in another. */
const ALIKE = [
  "anhanger, remorque, rimorkio",
  "transporter, fourgon, furgon",
  "burowagen, bureau, zyre",
].map(stems);

/** The one that a question names. */
export function vehicleIn(text: string): Vehicle | undefined {
  const vehicles = canView("fleet") ? (firm().vehicles ?? []) : [];
  const named = vehicles.map(({ id, name, plate, model }) => ({ id, names: [name, plate, model] }));
  const id = findName(text, named) ?? findPart(text, named) ?? findPart(alike(text, ALIKE), named);
  return byId(vehicles, id);
}

export const vehicle = seenIn(["fleet"], ({ text, period, today }: Asked) => {
  const named = vehicleIn(text);
  const from = period?.from ?? today;
  const to = period?.to ?? today;
  const shown = named ? [named] : (firm().vehicles ?? []);
  const rows = shown.flatMap((vehicle): AnswerRow[] => {
    const href = `#/fuhrpark/${vehicle.id}`;
    const taken = vehicle.bookings
      .filter((booking) => isPending(booking) && booking.from <= to)
      .filter((booking) => !booking.to || booking.to >= from)
      .sort((a, b) => compare(a.from, b.from));
    const { state } = current(vehicle, from);
    const free = { t: vehicle.name, v: tWord(STATUS[state].label), href };
    return taken.length > 0
      ? taken.map((booking) => ({ ...rowOf(booking, vehicle), href }))
      : [free];
  });
  return {
    say: joined(" · ", opening(period ? plabel(period) : t("heute")), named?.name ?? t("Fuhrpark")),
    rows,
    more: { label: t("Fuhrpark"), href: named ? `#/fuhrpark/${named.id}` : "#/fuhrpark" },
  };
});

/** Who has it, where, and until when. */
function rowOf({ kind, empId, borrower, siteId, from, to }: Booking, { name }: Vehicle): AnswerRow {
  const { employees, sites } = firm();
  const who = empName(byId(employees, empId)) || joined(" ", borrower.name, borrower.company);
  const place = siteId ? siteName(byId(sites, siteId)) : "";
  const days = joined(" – ", fmtDate(from), fmtDate(to));
  return { t: joined(" · ", name, place), v: who, sub: joined(" · ", tWord(BOOK[kind]), days) };
}
