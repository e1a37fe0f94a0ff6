// What phones tell of vehicles: a receipt, that somebody takes one or brings it back, a damage.

import { fmtDate, type ISODate } from "../../../base/dates.ts";
import { translate } from "../../../base/i18n.ts";
import { fmtMoney, toCents } from "../../../base/money.ts";
import { byId } from "../../../base/records.ts";
import { joined } from "../../../base/text.ts";
import type { FirmData } from "../../../data/firm.ts";
import {
  type Booking,
  isActive,
  isOut,
  LEVELS,
  newBooking,
  type Return,
} from "../../../fleet/booking.ts";
import { type Damage, newDamage } from "../../../fleet/damage.ts";
import { bookExpense, EXP, newExpense } from "../../../fleet/expense.ts";
import { meterText } from "../../../fleet/handover.ts";
import { type Figure, folderOf, readMeter, type Vehicle } from "../../../fleet/vehicle.ts";
import { address } from "../../../sites/site.ts";
import { empName } from "../../../staff/employee.ts";
import type { Outcome, Told } from "../message.ts";
import { keep, type Office, senderOf, still } from "./office.ts";
import { date, day, oneOf, positive, recordId, text } from "./payload.ts";

/**
 * The handlers below check the payload first, then store pictures, then write through change().
 * The vehicle here is the one found when the message was handed over, so change() fetches it
 * again.
 */
type ToldOfVehicle = Told & { vehicle: Vehicle };

const SHORT = 80;
const LONG = 1000;

const pageOf = ({ id }: Vehicle, tab: string) => `#/fuhrpark/${id}?tab=${tab}`;

/** Another computer may have taken the message, and the vehicle come from there. */
function isTaken({ history }: Vehicle, { message }: Told): boolean {
  // The entry that change() adds to the history carries the same id, and that is what marks a
  // message as taken.
  return history.some(({ mid }) => mid === recordId(message));
}

/**
 * Every change of a vehicle passes here, once its pictures are stored. Answers what its history tells: a German word,
 * which screens translate, and more about it.
 */
function change(
  { data }: Office,
  told: ToldOfVehicle,
  run: (vehicle: Vehicle, by: string) => readonly [ev: string, info: string],
): Vehicle {
  // Callers may have awaited the storing of pictures since they got their vehicle, so the one to
  // write to is determined anew from the data.
  const vehicle = still(data.vehicles, told.vehicle);
  // On a repeated message run() isn't called: nothing is booked twice, and warnings that run()
  // would collect stay away. The caller still gets a vehicle to word its outcome with.
  if (isTaken(vehicle, told)) return vehicle;
  const by = senderOf(told.employee);
  const [ev, info] = run(vehicle, by);
  // Two computers that take the same message write the same: nobody has to choose between them.
  const at = told.receivedAt;
  // Comes after run(), so a change that throws leaves no mark and its message doesn't pass for
  // taken.
  vehicle.history.push({ at, by, ev, info, mid: recordId(told.message) });
  // Messages may arrive out of order, and an older one must not set the time back.
  vehicle.updatedAt = Math.max(vehicle.updatedAt ?? 0, at);
  return vehicle;
}

export async function expense(office: Office, told: ToldOfVehicle): Promise<Outcome> {
  const { d, employee, message } = told;
  const amount = positive(d.amount);
  // Refused before keep(), so a receipt without an amount leaves no files behind.
  if (amount === "") return { warn: translate("Ohne Betrag.") };
  const kind = oneOf(EXP, d.kind, "andere");
  const on = day(d.date);
  const label = translate(EXP[kind]);
  const money = fmtMoney(toCents(amount));
  // Stored first, because the function given to change() runs synchronously and needs the finished
  // list. It also means that no other work can come between the check for a repeat and the entry
  // in the history.
  const docs = await keep(office, told, `${folderOf(told.vehicle)}/Belege`, {
    cat: "beleg",
    title: `${label} ${fmtDate(on)}`,
  });
  const vehicle = change(office, told, (vehicle, by) => {
    bookExpense(vehicle, {
      ...newExpense(by),
      id: recordId(message),
      kind,
      date: on,
      amount,
      qty: kind === "andere" ? "" : positive(d.qty),
      meter: positive(d.meter),
      siteId: byId(office.data.sites, text(d.siteId))?.id ?? "",
      empId: employee.id,
      note: text(d.note),
      docs,
      via: "handy",
    });
    // The untranslated word goes into the history, while the outcome below uses the label in the
    // language of the screen.
    return [EXP[kind], money];
  });
  return {
    ref: money,
    text: `${vehicle.name}: ${label} ${money}`,
    href: pageOf(vehicle, "kosten"),
    warn: docs.length > 0 ? "" : translate("Ohne Foto des Belegs."),
  };
}

// ---- Taking ----

const isOf = ({ empId, driverId }: Booking, { id }: { id: string }) =>
  empId === id || driverId === id;

export function take(office: Office, told: ToldOfVehicle): Outcome {
  const { d, employee } = told;
  const { data } = office;
  const name = empName(employee);
  const on = day(d.date);
  const href = pageOf(told.vehicle, "einsaetze");
  // Somebody who has the vehicle already gets no second booking. A repeat of the very message that
  // took it must not end here, hence the check of isTaken: it goes on and gets the same answer as
  // the first time.
  const mine = told.vehicle.bookings.find((booking) => isOut(booking) && isOf(booking, employee));
  if (mine && !isTaken(told.vehicle, told)) {
    return {
      ref: fmtDate(mine.out?.date || on),
      text: translate("{v}: war schon bei {n} ausgetragen", { v: told.vehicle.name, n: name }),
      href,
    };
  }
  const warnings: string[] = [];
  const vehicle = change(office, told, (vehicle, by) => {
    const booking = bookingFor(data, vehicle, told, on);
    // A vehicle that a colleague still has can be taken all the same. It gives a warning only, and
    // the colleague's booking stays open until it is brought back, so two bookings may be out at
    // once.
    const other = vehicle.bookings.find(
      (other) => other !== booking && isOut(other) && !isOf(other, employee),
    );
    if (other) {
      const n = holderOf(data, other) || "—";
      warnings.push(translate("Noch bei {n} ausgetragen.", { n }));
    }
    if (vehicle.status) {
      warnings.push(translate("Das Fahrzeug ist als nicht einsatzbereit markiert."));
    }
    const meter = positive(d.meter);
    // A plan for nobody in particular now belongs to whoever takes the vehicle. One that names
    // somebody keeps the name, as when the employee is only its driver.
    booking.empId ||= employee.id;
    // The equipment is copied into a list of its own, so that adding to or removing from the
    // vehicle's list later doesn't alter what was handed over. A fuel level that LEVELS doesn't
    // have becomes empty.
    booking.out = {
      date: on,
      meter,
      fuel: LEVELS.find((level) => level === d.fuel) ?? "",
      condition: text(d.condition),
      material: [...vehicle.equipment],
      note: text(d.note),
      by,
    };
    booking.status = "unterwegs";
    readOn(vehicle, meter, on);
    return ["Abfahrt", `${fmtDate(on)} · ${name}`];
  });
  return {
    ref: fmtDate(on),
    text: `${vehicle.name}: ${translate("Abfahrt")} · ${name}`,
    href,
    warn: warnings.join(" "),
  };
}

/** What was planned for the employee on this day, or for nobody in particular; else a new one. */
function bookingFor(
  { sites }: FirmData,
  { bookings }: Vehicle,
  { d, employee, message }: Told,
  on: ISODate,
): Booking {
  // The first match wins. Loans are left out, and so is a plan that has had its departure, so a
  // second trip on the same day gets a new booking.
  const planned = bookings.find(
    (booking) =>
      !booking.out &&
      booking.kind !== "ausleihe" &&
      isActive(booking, on) &&
      (!booking.empId || isOf(booking, employee)),
  );
  if (planned) return planned;
  const site = byId(sites, text(d.siteId));
  const booking: Booking = {
    ...newBooking("zuteilung"),
    id: recordId(message),
    from: on,
    to: date(d.to),
    siteId: site?.id ?? "",
    empId: employee.id,
    location: site ? address(site) : "",
  };
  bookings.push(booking);
  return booking;
}

/**
 * Tries the employee, then the driver, then the borrower. Empty if none has a name, for which
 * take() shows a dash.
 */
function holderOf({ employees }: FirmData, { empId, driverId, borrower }: Booking): string {
  return (
    empName(byId(employees, empId)) || empName(byId(employees, driverId)) || borrower.name || ""
  );
}

/** What comes late tells an older reading. */
function readOn(vehicle: Vehicle, meter: Figure, on: ISODate): void {
  // At 1000 on the vehicle a reading of 990 is ignored and 1000 or 1100 is passed on. An empty
  // reading counts as 0, so it gets through only while the vehicle has none above 0.
  if (Number(meter) >= (Number(vehicle.meter.value) || 0)) readMeter(vehicle, meter, on);
}

// ---- Bringing back ----

export async function giveBack(office: Office, told: ToldOfVehicle): Promise<Outcome> {
  const { d, employee } = told;
  const on = day(d.date);
  const meter = positive(d.meter);
  const damage = text(d.damage, LONG);
  const isOff = Boolean(d.off);
  const word = translate("Rückgabe");
  const docs = await keep(office, told, `${folderOf(told.vehicle)}/Schaeden`, {
    cat: "foto",
    title: `${word} ${fmtDate(on)}`,
  });
  const warnings: string[] = [];
  const vehicle = change(office, told, (vehicle, by) => {
    const back: Return = {
      date: on,
      place: text(d.place),
      meter,
      condition: text(d.condition),
      damage,
      missing: [],
      by,
    };
    const out = vehicle.bookings.filter(isOut);
    // The employee's own trip comes first; otherwise the first open one is closed, since a
    // colleague may bring the vehicle back.
    const booking = out.find((booking) => isOf(booking, employee)) ?? out[0];
    if (!booking) {
      warnings.push(
        translate("Keine offene Abfahrt gefunden – nur Zählerstand und Meldung übernommen."),
      );
    } else {
      // Only warns, and the return is booked regardless. With no reading at departure the
      // comparison is against 0 or NaN and is never true.
      if (meter !== "" && meter < Number(booking.out?.meter)) {
        warnings.push(translate("Der Zählerstand ist kleiner als bei der Abfahrt."));
      }
      booking.back = back;
      booking.status = "zurueck";
    }
    readOn(vehicle, meter, on);
    // Pictures or the mark "off" are enough for a damage record even without words; a standard
    // sentence then takes the place of the text.
    if (damage || docs.length > 0 || isOff) {
      report(vehicle, told, {
        date: on,
        place: back.place,
        text: damage || translate("Bei der Rückgabe gemeldet"),
        usable: !isOff,
        docs,
      });
    }
    // The history gets the first 80 characters; the damage record holds the text as it was read,
    // up to 1000.
    const info = joined(" · ", fmtDate(on), meterText(vehicle, meter), damage.slice(0, SHORT));
    return ["Rückgabe", info];
  });
  return {
    ref: fmtDate(on),
    text: `${vehicle.name}: ${joined(" · ", word, empName(employee), offText(isOff))}`,
    href: pageOf(vehicle, "einsaetze"),
    warn: warnings.join(" "),
  };
}

const offText = (isOff: boolean) => (isOff ? translate("ausser Betrieb") : "");

// ---- A damage ----

type Reported = Pick<Damage, "date" | "place" | "text" | "usable" | "docs">;

function report(vehicle: Vehicle, { employee, message }: Told, reported: Reported): void {
  const id = recordId(message);
  // The id comes after the spreads, so it replaces any that newDamage() has set: the same message
  // gives the same damage on each computer.
  vehicle.damages.push({ ...newDamage(senderOf(employee)), ...reported, id, via: "handy" });
  // Only ever takes the vehicle out of service. A later report of a usable one doesn't put it
  // back.
  if (!reported.usable) vehicle.status = "ausser";
}

export async function damage(office: Office, told: ToldOfVehicle): Promise<Outcome> {
  const { d } = told;
  const what = text(d.text, LONG);
  if (!what) return { warn: translate("Ohne Beschreibung.") };
  const on = day(d.date);
  // Only an explicit false takes the vehicle out of service; a phone that says nothing about it
  // leaves it usable.
  const usable = d.usable !== false;
  const docs = await keep(office, told, `${folderOf(told.vehicle)}/Schaeden`, {
    cat: "foto",
    title: `${translate("Schaden")} ${fmtDate(on)}`,
  });
  const short = what.slice(0, SHORT);
  const vehicle = change(office, told, (vehicle) => {
    report(vehicle, told, { date: on, place: text(d.place), text: what, usable, docs });
    return ["Problem gemeldet", short];
  });
  return {
    ref: fmtDate(on),
    text: `${vehicle.name}: ${joined(" · ", short, offText(!usable))}`,
    href: pageOf(vehicle, "schaeden"),
  };
}
