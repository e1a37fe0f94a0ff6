// Where the vehicles are.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { isBooked } from "../../../core/assistant/questions/intent/phrases.ts";
import { alike, findName, findPart } from "../../../core/assistant/questions/names.ts";
import { everyWord } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { isKnown } from "../../../core/assistant/questions/spelling.ts";
import { stems, words } from "../../../core/assistant/words/text.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { cents, fmtMoney, fmtNum } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { BOOK, type Booking, current, isPending, STATUS } from "../../../core/fleet/booking.ts";
import { DMG, isOpen } from "../../../core/fleet/damage.ts";
import { type Expense, sumsOf } from "../../../core/fleet/expense.ts";
import { meterText } from "../../../core/fleet/handover.ts";
import { meterUnit, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  opening,
  plabel,
  seenIn,
  siteName,
  thisMonth,
  thisYear,
  within,
} from "./common.ts";

/** Who asks in one language may have named his vehicles in another. */
const ALIKE = [
  "anhanger, remorque, rimorki, rimorkj",
  "transporter, =bus, =busi, =busin, =busit, bulli, =kombi, =kombin, =kombit, fourgon, camionnette, lieferwagen, kastenwagen, furgon",
  "burowagen, bureau, zyre",
  "pritsche, pritschenwagen, plateau, kamionqin",
].map(stems);

/** Several are no single one of that name: "le contrôle technique des camions". */
const SEVERAL = everyWord`
  (?:quelle|une|sa) voiture, camions, fourgons, voitures, remorques, kamion[aë]t, furgon[aë]t,
  rimorkiot, lastwagen, lkws`;

/** The one that a question names. */
export const vehicleIn = (typed: string) => {
  // A plural is replaced by a space rather than by nothing, so the words on either side of it stay
  // apart and cannot run together into a new name.
  const text = typed.replace(SEVERAL, " ");
  // The words as typed go first. Only if they find no vehicle is the text tried again through
  // ALIKE, so a name that matches literally wins over one that matches by translation.
  return called(text) ?? called(alike(text, ALIKE));
};

/** "Kangoo" and "OG-HI 210" can only be vehicles; "bureau" in "Voiture du bureau" is a place, too. */
export const isVehicle = (text: string) =>
  called(
    words(text)
      .filter((word) => !isKnown(word))
      .join(" "),
  ) !== undefined;

/** All by which a question may have meant the one of which an answer tells. */
export function namesOfVehicle(text: string, told: string): string {
  const vehicle = vehicleIn(text);
  // The name must also stand in the answer. If the question named one vehicle and the answer tells
  // of another, or of none, the result is empty and no words are credited to it.
  if (!vehicle || !told.includes(vehicle.name)) return "";
  const { name, plate, brand, model } = vehicle;
  return joined(" ", name, plate, brand, model, alike(name, ALIKE));
}

/**
 * This is the one lookup behind vehicleIn and isVehicle, and through vehicleIn behind
 * namesOfVehicle. What it leaves out, none of them can find.
 */
function called(text: string): Vehicle | undefined {
  // Without the right to see the fleet the list is empty, so no vehicle is recognised in a
  // question at all and its name does not leak through the answer. A firm without a vehicle list
  // is treated the same way.
  const vehicles = canView("fleet") ? (firm().vehicles ?? []) : [];
  const named = vehicles.map(({ id, name, plate, brand, model }) => ({
    ...{ id, names: [name, plate, brand, model] },
  }));
  // A match by findName goes before one by findPart, which is asked only when the first gives
  // nothing. Name, plate, brand and model are equal candidates in both.
  return byId(vehicles, findName(text, named) ?? findPart(text, named));
}

/**
 * The cases run from the most to the least specific and the first that fits returns: a ranking,
 * the vehicles of an employee, the fuel of the whole fleet, and last the rows for one vehicle or
 * for all. Moving a case changes which reading wins when a question fits several.
 */
export const vehicle = seenIn(["fleet"], (asked) => {
  const { text, period } = asked;
  const measure = measureIn(text);
  // A superlative wins even over a named vehicle, because ranked compares the whole fleet and does
  // not look at names.
  if (measure) return ranked(measure, asked);
  const named = vehicleIn(text);
  const vehicles = firm().vehicles ?? [];
  const { emp } = asked.found;
  // An employee counts as the subject only while no vehicle is named. With both in the question
  // the vehicle stays the subject and goes to aboutOne.
  if (emp && !named) return ofEmployee(emp, vehicles, asked);
  // This is for the fleet as a whole. Fuel for a named vehicle is answered in aboutOne by way of
  // fuelOf.
  if (!named && has(text, "fuel")) return fuelled(vehicles, asked);
  const rows = named ? aboutOne(named, asked) : aboutAll(vehicles, asked);
  const one = "{n} Fahrzeug, Anhänger oder Maschine";
  const many = "{n} Fahrzeuge, Anhänger und Maschinen";
  const all = asksForAll(text) ? tn(vehicles.length, one, many) : t("Fuhrpark");
  // Used only when no period was asked for: a question about bookings then looks ahead without an
  // end, so its heading says reserved instead of today, in step with the open end that placesOf
  // uses.
  const when = isReserved(asked) ? tWord(BOOK.reservierung) : opening(t("heute"));
  const say = joined(" · ", period ? opening(plabel(period)) : when, named?.name ?? all);
  // Asked about damage with none open, the heading says so outright. Otherwise the rows, which
  // then show places and particulars, would leave the question unanswered.
  const isSound = has(text, "damaged") && !(named ? [named] : vehicles).some(hasDamage);
  return {
    say: isSound ? t("{d}: kein Eintrag „{c}“.", { d: say, c: t("Schaden") }) : say,
    rows,
    more: { label: t("Fuhrpark"), href: named ? linkTo(named) : "#/fuhrpark" },
  };
});

/** "Welches Auto fährt Sven?" */
function ofEmployee(emp: string, vehicles: readonly Vehicle[], asked: Asked): Answer {
  const n = empName(byId(firm().employees, emp));
  // Bookings are cut down to those of this employee before placesOf sees them. A vehicle with none
  // left still yields a row with its status in v, and comparing v with the employee's name throws
  // that row out.
  const taken = vehicles.flatMap((vehicle) => {
    const bookings = vehicle.bookings.filter(({ empId }) => empId === emp);
    return placesOf({ ...vehicle, bookings }, asked).filter(({ v }) => v === n);
  });
  // Being responsible for a vehicle is the fallback: these rows are shown only when no booking of
  // the employee falls in the time asked for.
  const own = vehicles
    .filter(({ respId }) => respId === emp)
    .map((vehicle) => ({ t: vehicle.name, v: t("Verantwortlich"), href: linkTo(vehicle) }));
  const rows = taken.length > 0 ? taken : own;
  const say = joined(" · ", opening(asked.period ? plabel(asked.period) : t("heute")), n);
  return {
    say:
      rows.length > 0
        ? say
        : `${withColon(say)} ${t("Dazu ist bei keinem Fahrzeug etwas eingetragen.")}`,
    rows,
    more: { label: t("Fuhrpark"), href: "#/fuhrpark" },
  };
}

/** "Wie viele Fahrzeuge haben wir?", but not "Wie viele sind frei?" */
const asksForAll = (text: string) =>
  (has(text, "count") || has(text, "list")) && !hasAny(text, ...PART);
/**
 * These concepts ask for one aspect of the fleet, so a question with one of them beside "how many"
 * or "list" does not get the size of the fleet as its heading.
 */
const PART = ["condition", "fuel", "free", "work", "where", "back"] as const satisfies Concept[];

function aboutAll(vehicles: readonly Vehicle[], asked: Asked): AnswerRow[] {
  const damaged = has(asked.text, "damaged") ? vehicles.flatMap(damagesOf) : [];
  // When damage is asked for and none is open, the code goes on. The meter branch below excludes
  // such questions, so they normally end with the places, under the heading that vehicle builds
  // for this case.
  if (damaged.length > 0) return damaged;
  // "Wie viele Kilometer haben die Autos?"
  if (has(asked.text, "condition") && !has(asked.text, "damaged"))
    return vehicles.map((vehicle) => {
      const { name, plate, meter } = vehicle;
      return {
        t: name,
        v: meterText(vehicle, meter.value ?? ""),
        sub: plate,
        href: linkTo(vehicle),
      };
    });
  // "Kosten Fuhrpark"
  if (hasAny(asked.text, "spent", "expenses", "budget"))
    return vehicles.map((vehicle) => ({ ...costsOf(vehicle, asked), t: vehicle.name }));
  const { site } = asked.found;
  const from = asked.period?.from ?? asked.today;
  const to = asked.period?.to ?? asked.today;
  // Two spans overlap when each starts no later than the other ends. For days 10 to 20, a booking
  // from 5 to 12 counts since 5 <= 20 and 12 >= 10, while one from 5 to 9 does not. A booking
  // without an end counts as still running.
  const isThere = ({ bookings }: Vehicle) =>
    bookings.some(
      (booking) =>
        isPending(booking) &&
        booking.siteId === site &&
        booking.from <= to &&
        (!booking.to || booking.to >= from),
    );
  return vehicles
    .filter((vehicle) => !site || isThere(vehicle))
    .flatMap((vehicle) => placesOf(vehicle, asked));
}

const linkTo = ({ id }: Vehicle) => `#/fuhrpark/${id}`;

/**
 * Questions with one of these want the whereabouts alone, so aboutOne leaves out particulars and
 * damage for them.
 */
const WHERE = ["person", "where", "free", "back"] as const satisfies Concept[];

/**
 * Fuel and costs are answered with a single row and nothing else. The other cases include the
 * places and differ in what stands before or after them, since the first row is what the reader
 * sees first.
 */
function aboutOne(vehicle: Vehicle, asked: Asked): AnswerRow[] {
  if (has(asked.text, "fuel")) return [fuelOf(vehicle, asked)];
  const asksForCosts = hasAny(asked.text, "spent", "expenses", "price", "budget");
  if (asksForCosts) return [costsOf(vehicle, asked)];
  const places = placesOf(vehicle, asked);
  if (has(asked.text, "damaged"))
    return [...damagesOf(vehicle), ...places, ...particulars(vehicle)];
  // The name is empty when nobody is entered as responsible. The question then falls through to
  // the general answer instead of showing a row without a value.
  const responsible = empName(byId(firm().employees, vehicle.respId));
  if (has(asked.text, "responsible") && responsible)
    return [{ t: t("Verantwortlich"), v: responsible, href: linkTo(vehicle) }, ...places];
  const asksWhere = hasAny(asked.text, ...WHERE);
  return asksWhere ? places : [...places, ...particulars(vehicle), ...damagesOf(vehicle)];
}

/** "Wer hat den Anhänger reserviert?" asks for all days to come. */
const isReserved = ({ text, period }: Asked) => period === null && isBooked(text);
/**
 * Dates are compared as text in the form year, month, day, so this one sorts behind any real
 * booking and serves as an open end.
 */
const EVER = "9999-12-31";

/** Who has it in the period that is asked for. */
function placesOf(vehicle: Vehicle, asked: Asked): AnswerRow[] {
  const { period, today } = asked;
  const from = period?.from ?? today;
  // A named period sets the end. Without one the span is today alone, unless bookings are asked
  // for, in which case it runs on to EVER.
  const to = period?.to ?? (isReserved(asked) ? EVER : today);
  const href = linkTo(vehicle);
  // The filters make a new array, so the sort does not disturb the order of the bookings stored
  // with the vehicle. The overlap test is the same as in aboutAll.
  const taken = vehicle.bookings
    .filter((booking) => isPending(booking) && booking.from <= to)
    .filter((booking) => !booking.to || booking.to >= from)
    .sort((a, b) => compare(a.from, b.from));
  const { state, booking } = current(vehicle, from);
  // Who has it now will have brought it back by then.
  const isBack = from > today && booking?.to && booking.to < from;
  // With no booking in the span there is still one row, giving the status. If today is day 10, day
  // 20 is asked for and the current booking ends on day 15, then isBack holds and the vehicle is
  // shown as available rather than as taken.
  return taken.length > 0
    ? taken.map((booking) => ({ ...rowOf(booking, vehicle), href }))
    : [{ t: vehicle.name, v: tWord(STATUS[isBack ? "verfuegbar" : state].label), href }];
}

/** Who has it, where, and until when. */
function rowOf({ kind, empId, borrower, siteId, from, to }: Booking, { name }: Vehicle): AnswerRow {
  const { employees, sites } = firm();
  // An employee's name goes first. Where it is empty, the borrower's name and company stand in, so
  // bookings for outsiders have somebody to show as well.
  const who = empName(byId(employees, empId)) || joined(" ", borrower.name, borrower.company);
  const place = siteId ? siteName(byId(sites, siteId)) : "";
  const days = joined(" – ", fmtDate(from), fmtDate(to));
  return { t: joined(" · ", name, place), v: who, sub: joined(" · ", tWord(BOOK[kind]), days) };
}

function particulars(vehicle: Vehicle): AnswerRow[] {
  const { plate, meter, brand, model } = vehicle;
  const unit = meterUnit(vehicle) === "h" ? t("Betriebsstunden") : t("Kilometerstand");
  const rows = [
    { t: t("Kennzeichen / Nr."), v: plate, sub: joined(" ", brand, model) },
    { t: unit, v: meterText(vehicle, meter.value ?? ""), sub: fmtDate(meter.date) },
  ];
  // A row without a value is dropped whole. A vehicle without a plate therefore shows no brand and
  // model either, as they are only the second line of that row.
  return rows.filter(({ v }) => v);
}

const hasDamage = ({ damages }: Vehicle) => damages.some(isOpen);

/**
 * The title uses the description, else the place of the damage, else the plain word for damage.
 * The row is marked bad only if the vehicle cannot be used, not for open damage as such.
 */
const damagesOf = (vehicle: Vehicle): AnswerRow[] =>
  vehicle.damages.filter(isOpen).map(({ text, place, status, repair, usable }) => ({
    t: joined(" · ", vehicle.name, text || place || t("Schaden")),
    v: tWord(DMG[status].label),
    sub: repair,
    href: linkTo(vehicle),
    bad: !usable,
  }));

/** What it was fuelled or charged for, this month when no other is named. */
function fuelOf(vehicle: Vehicle, { period, today }: Asked): AnswerRow {
  const span = period ?? thisMonth(today);
  return { t: t("Betankung"), v: filled([vehicle], span), sub: plabel(span) };
}

/** "Was haben wir im September getankt?" */
function fuelled(vehicles: readonly Vehicle[], { period, today }: Asked): Answer {
  const span = period ?? thisMonth(today);
  // Only vehicles with a fuel receipt in the span get a row. The total in the heading is the same
  // as for the whole fleet, since the others would add nothing.
  const own = vehicles.filter(({ expenses }) => expenses.some((one) => isFuel(one, span)));
  return {
    say: `${withColon(joined(" · ", opening(plabel(span)), t("Betankung")))} ${filled(own, span)}`,
    rows: own.map((vehicle) => ({
      ...{ t: vehicle.name, v: filled([vehicle], span), sub: vehicle.plate, href: linkTo(vehicle) },
    })),
    note: t("Gezählt werden die Belege, die beim Fahrzeug erfasst sind."),
    more: { label: t("Fuhrpark"), href: "#/fuhrpark" },
  };
}

/** Some firms have their fuel on bills alone. */
export const isFuelled = (span: Period) =>
  canView("fleet") &&
  (firm().vehicles ?? []).some(({ expenses }) => expenses.some((one) => isFuel(one, span)));

/** "246 l · 398,50 €" */
function filled(vehicles: readonly Vehicle[], span: Period): string {
  const own = vehicles.flatMap(({ expenses }) => expenses.filter((one) => isFuel(one, span)));
  // Litres and kWh are kept apart because they cannot be added. A unit with nothing in it is left
  // out, while the amount is shown even when it is zero.
  const { amount, litres, kWh } = sumsOf(own, "");
  const l = litres > 0 ? `${fmtNum(litres, 2)} l` : "";
  const charged = kWh > 0 ? `${fmtNum(kWh, 2)} kWh` : "";
  return joined(" · ", l, charged, fmtMoney(amount));
}

/**
 * Whatever is not "andere" counts as fuel or charging. A new kind of expense would be counted
 * here, and so in the fuel ranking, unless this test is changed with it.
 */
const isFuel = ({ kind, date }: Expense, span: Period) => kind !== "andere" && within(span, date);

/** All that was entered for it, this year when no other time is named. */
function costsOf(vehicle: Vehicle, { period, today }: Asked): AnswerRow {
  const span = period ?? thisYear(today);
  return {
    ...{ t: t("Kosten und Belege"), v: fmtMoney(spentOn(vehicle, span, false)), sub: plabel(span) },
    href: linkTo(vehicle),
  };
}

/**
 * Shared by costsOf and the ranking. With isOnFuel the fuel receipts alone are summed; without it
 * the date is the only test, so fuel is part of the costs.
 */
function spentOn({ expenses }: Vehicle, span: Period, isOnFuel: boolean) {
  const own = expenses.filter((one) => (isOnFuel ? isFuel(one, span) : within(span, one.date)));
  return sumsOf(own, "").amount;
}

// ---- "Welches Fahrzeug hat die meisten Kilometer?" ----

type Measure = "age" | "fuel" | "costs" | "meter";

function measureIn(text: string): Measure | null {
  const says = (...concepts: Concept[]) => hasAny(text, ...concepts);
  // "Welches ist unser neuestes Fahrzeug?"
  if (says("oldest", "recent")) return "age";
  if (has(text, "dearest")) return "costs";
  // A word for price or kilometres is not enough for a ranking. Without a superlative the result
  // is null and vehicle goes on to its other cases.
  if (!says("best", "most", "least")) return null;
  // Fuel is tested before costs, so a question with words for both, such as who spent most on
  // fuel, ranks the fuel receipts and not all expenses.
  if (says("fuel", "consumes")) return "fuel";
  if (says("price", "spent", "expenses", "budget")) return "costs";
  return says("driven") || (says("condition") && !says("damaged")) ? "meter" : null;
}

/** The first one is the answer. */
function ranked(measure: Measure, { text, period, today }: Asked): Answer {
  const span = period ?? thisYear(today);
  const isSum = measure === "fuel" || measure === "costs";
  const measured = (firm().vehicles ?? []).map((vehicle) => {
    const sum = isSum ? spentOn(vehicle, span, measure === "fuel") : cents(0);
    // Operating hours cannot be compared with kilometres, so machines counted in hours get 0 and
    // drop out below. The same 0 replaces a reading that is missing or not a number.
    const km = meterUnit(vehicle) === "km" ? Number(vehicle.meter.value) || 0 : 0;
    // The age is the first registration as a negative number, so that the oldest has the largest
    // value: -20150301 is greater than -20200301 and comes first in the usual descending order. A
    // missing date gives minus zero, which equals 0 and is filtered out below.
    const [n, v] = {
      age: [-Number(vehicle.firstReg?.replaceAll("-", "") ?? 0), fmtDate(vehicle.firstReg)],
      fuel: [sum, fmtMoney(sum)],
      costs: [sum, fmtMoney(sum)],
      meter: [km, meterText(vehicle, vehicle.meter.value ?? "")],
    }[measure] as [number, string];
    return { n, row: { t: vehicle.name, v, sub: vehicle.plate, href: linkTo(vehicle) } };
  });
  // Both cases turn the order round. For age it is the word for newest that does so, since the
  // plain order already puts the oldest first.
  const isLeast = measure === "age" ? has(text, "recent") : has(text, "least");
  // Vehicles with nothing entered are removed before sorting. Of 0, 120 and 300 the least is
  // therefore 120, not the vehicle without an entry.
  const rows = measured
    .filter(({ n }) => n !== 0)
    .sort((a, b) => (isLeast ? a.n - b.n : b.n - a.n))
    .map(({ row }) => row);
  const [first] = rows;
  const when = opening(isSum ? plabel(span) : t("heute"));
  return {
    say: first
      ? joined(" · ", when, `${withColon(first.t)} ${first.v}`)
      : t("Dazu ist bei keinem Fahrzeug etwas eingetragen."),
    rows,
    note: isSum ? t("Gezählt werden die Belege, die beim Fahrzeug erfasst sind.") : undefined,
    more: { label: t("Fuhrpark"), href: "#/fuhrpark" },
  };
}
