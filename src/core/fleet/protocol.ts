// The paper that goes with a vehicle when it is handed over, and that both sides sign.

import { fmtDate } from "../base/dates.ts";
import { byId } from "../base/records.ts";
import { joined } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { DocLang } from "../data/settings.ts";
import { tr } from "../documents/doclang/index.ts";
import { own, type SheetBlock, type SheetSpec } from "../documents/layout/index.ts";
import { label } from "../sites/site.ts";
import { empName } from "../staff/employee.ts";
import { BOOK, type Booking } from "./booking.ts";
import { meterText } from "./handover.ts";
import { KIND, type Vehicle } from "./vehicle.ts";

/**
 * Shared by departure and return, so that the sheet can be printed before either has happened.
 */
const NOT_YET = "Noch nicht erfasst.";

/**
 * All three blocks are always there, whatever the state of the booking. Those without data show
 * their `empty` text, so the same sheet serves at departure and again after the return.
 */
export function protocolSheet(
  { employees, sites }: Pick<FirmData, "employees" | "sites">,
  vehicle: Vehicle,
  booking: Booking,
  lang: DocLang,
): SheetSpec {
  const { kind, name, plate } = vehicle;
  const { from, to, siteId, location, borrower } = booking;
  // The heading is translated here, before it is joined with the vehicle's name, because the two
  // become one text that goes through `own` as a whole. The kind of vehicle below is handled the
  // same way.
  const title = own(joined(" ", tr("Übergabeprotokoll", lang), name));
  // Takes undefined because a booking need not name a driver or an operator.
  const person = (id: string | undefined) => own(empName(byId(employees, id)));
  return {
    title,
    label: title,
    info: [
      ["Fahrzeug", own(joined(" · ", tr(KIND[kind], lang), name, plate)), true],
      ["Art", BOOK[booking.kind]],
      ["Zeitraum", joined(" – ", fmtDate(from), fmtDate(to))],
      ["Baustelle", own(label(byId(sites, siteId)))],
      ["Standort", own(location)],
      ["Verantwortlich", person(booking.empId)],
      ["Am Steuer", person(booking.driverId)],
      ["Bedienung", person(booking.operatorId)],
      ["Ausgeliehen an", own(joined(" · ", borrower.name, borrower.company, borrower.contact))],
    ],
    blocks: [departureOf(vehicle, booking), materialOf(booking), returnOf(vehicle, booking)],
    sign: ["Datum, Unterschrift Übergabe", "Datum, Unterschrift Übernahme"],
  };
}

/**
 * A booking without a departure gives no row at all, not a row of blanks. The unit of the reading
 * comes from the vehicle through `meterText`, not from the booking, and a reading that nobody
 * entered stays empty.
 */
function departureOf(vehicle: Vehicle, { out }: Booking): SheetBlock {
  return {
    title: "Abfahrt",
    cols: [
      { label: "Datum", w: 1 },
      { label: "Zählerstand", w: 1 },
      { label: "Kraftstoff", w: 1 },
      { label: "Zustand", w: 2 },
    ],
    rows: out
      ? [[fmtDate(out.date), own(meterText(vehicle, out.meter)), out.fuel, own(out.condition)]]
      : [],
    empty: NOT_YET,
  };
}

/**
 * The second column has three states: blank while nothing has come back, then "fehlt" or "ja".
 * With material "Leiter" and "Helm" and "Helm" missing, the rows read "ja" and "fehlt". Things are
 * matched by their exact text, so `missing` must hold the same wording as `material`, and two
 * things of the same name share one answer.
 */
function materialOf({ out, back }: Booking): SheetBlock {
  return {
    title: "Ausgegebenes Material",
    cols: [
      { label: "Material", w: 3 },
      { label: "Zurück", w: 1 },
    ],
    rows: (out?.material ?? []).map((thing) => [
      own(thing),
      back && (back.missing.includes(thing) ? "fehlt" : "ja"),
    ]),
    empty: "—",
  };
}

/**
 * Condition and damage share a cell. What is missing is not repeated here, since `materialOf`
 * marks it thing by thing.
 */
function returnOf(vehicle: Vehicle, { back }: Booking): SheetBlock {
  return {
    title: "Rückgabe",
    cols: [
      { label: "Datum", w: 1 },
      { label: "Ort", w: 1 },
      { label: "Zählerstand", w: 1 },
      { label: "Zustand / Schäden", w: 2 },
    ],
    rows: back
      ? [
          [
            fmtDate(back.date),
            own(back.place),
            own(meterText(vehicle, back.meter)),
            own(joined(" · ", back.condition, back.damage)),
          ],
        ]
      : [],
    empty: NOT_YET,
  };
}
