/*
 * Puts the fleet's rules to the test on plain objects, from bookings and warnings through handover
 * and deadlines to the lists, the protocol and the accountant's CSV. Small builders supply the
 * records, and a case names just the fields it turns on. Several functions change the vehicle or
 * booking they are given, so the order of steps within a test counts: later checks build on what
 * earlier calls left behind.
 */
import { expect, test } from "vitest";
import * as region from "../base/region.ts";
import { emptyData } from "../data/index.ts";
import { employee, site, vehicle } from "../documents/fixtures.ts";
import type { StoredFile } from "../dossiers/file.ts";
import { type Booking, current, newBooking, overdue } from "./booking.ts";
import { newDamage, storeDamage } from "./damage.ts";
import {
  deadlines,
  dueState,
  newDeadline,
  nextDeadline,
  storeDeadline,
  type VehicleDeadline,
} from "./deadline.ts";
import { addExpense, expensesCsv, newExpense, sumsOf } from "./expense.ts";
import { depart, giveBack, plannedBooking, readingAtReturn } from "./handover.ts";
import { bookedFor, findVehicles, fleetRows, upcoming } from "./list.ts";
import { protocolSheet } from "./protocol.ts";
import { folderOf, noVignette, type Vehicle } from "./vehicle.ts";
import { overlaps, permCheck } from "./warnings.ts";

const TODAY = "2026-05-29";

const booking = (fields: Partial<Booking> = {}): Booking => ({
  ...newBooking("zuteilung"),
  from: TODAY,
  ...fields,
});
const out = (fields: Partial<Booking["out"]> = {}) => ({
  date: "2026-05-20",
  meter: 1000,
  fuel: "voll" as const,
  condition: "",
  material: ["Gurte", "Karte"],
  note: "",
  ...fields,
});
/**
 * The cast lets a few fields stand for a whole StoredFile; a check that reads another one finds
 * undefined, with no type error.
 */
const paper = (fields: Partial<StoredFile>) =>
  ({ id: "p", cat: "licence", title: "Ausweis", old: false, remind: 30, ...fields }) as StoredFile;
const deadline = (fields: Partial<VehicleDeadline> = {}) => ({ ...newDeadline(), ...fields });

// Each row changes the fixture's vehicle and names its state on TODAY. A reservation leaves it
// free even with a departure, while an assignment holds it from its first day without one. The
// loan due back on 2026-05-02 has left and not returned, so it still holds it.
test.each<[what: string, fields: Partial<Vehicle>, state: string]>([
  ["nothing", {}, "verfuegbar"],
  [
    "a reservation, even with a departure",
    { bookings: [booking({ kind: "reservierung", out: out() })] },
    "verfuegbar",
  ],
  ["a site without departure", { bookings: [booking()] }, "baustelle"],
  ["a site that comes later", { bookings: [booking({ from: "2026-05-30" })] }, "verfuegbar"],
  [
    "a site without end, from long ago",
    { bookings: [booking({ from: "2025-01-01" })] },
    "baustelle",
  ],
  [
    "a loan that should have ended",
    { bookings: [booking({ kind: "ausleihe", from: "2026-05-01", to: "2026-05-02", out: out() })] },
    "ausgeliehen",
  ],
  ["the first of two", { bookings: [booking({ kind: "ausleihe" }), booking()] }, "ausgeliehen"],
  ["a cancelled one", { bookings: [booking({ status: "storniert" })] }, "verfuegbar"],
  [
    "the workshop, whoever has it",
    { status: "werkstatt", bookings: [booking({ out: out() })] },
    "werkstatt",
  ],
])("a vehicle's state follows from %s", (_, fields, state) => {
  expect(current(vehicle(fields), TODAY).state).toBe(state);
});

test("bookings overlap on the days that both have", () => {
  const data = { employees: [employee({ id: "e", firstName: "Nils", lastName: "Ohm" })] };
  const own = (fields: Partial<Booking>) => vehicle({ bookings: [booking(fields)] });
  const five = own({ from: "2026-05-05", to: "2026-05-10", empId: "e" });
  const begins = (from: string) => booking({ from });
  // Both ends belong to a booking: one from 10 May meets the one that ends that day, one from 11
  // May does not.
  expect(overlaps(data, five, begins("2026-05-10"))).toEqual([
    "Zuteilung an Baustelle 05.05.2026–10.05.2026 · Nils Ohm",
  ]);
  expect(overlaps(data, five, begins("2026-05-11"))).toEqual([]);
  expect(overlaps(data, five, five.bookings[0] as Booking)).toEqual([]);
  // Without an end, a booking is compared by its first day alone, even after a departure: 5 May
  // clashes, 6 May does not. The state is judged otherwise, as an assignment without end from 2025
  // still holds the vehicle.
  const endless = own({ from: "2026-05-05", out: out() });
  expect(overlaps(data, endless, begins("2026-05-05"))).toHaveLength(1);
  expect(overlaps(data, endless, begins("2026-05-06"))).toEqual([]);
  expect(overlaps(data, vehicle({ status: "werkstatt" }), begins(TODAY))).toEqual([
    "In der Werkstatt",
  ]);
});

test("who drives without permission or with an old licence is told", () => {
  // The third paper is marked old and the fourth is no licence, so neither is told although both
  // ran out in 2020.
  const docs = [
    paper({ id: "1", expires: "2026-06-10" }),
    paper({ id: "2", title: "Alter Ausweis", expires: "2026-05-28" }),
    paper({ id: "3", expires: "2020-01-01", old: true }),
    paper({ id: "4", cat: "certs", expires: "2020-01-01" }),
  ];
  const nils = employee({ id: "e", firstName: "Nils", lastName: "Ohm", docs });
  const data = { employees: [nils, employee({ id: "left", active: false })] };
  const check = (perms: Vehicle["perms"], end: string, id = "e") =>
    permCheck(data, { perms }, id, "drive", end, TODAY);
  // The list names only someone no longer active, yet it still restricts, so Nils lacks
  // permission. The licence to 10 June covers today but not the end on 13 June; the other ran out
  // yesterday.
  expect(check({ drive: ["left"] }, "2026-06-13")).toEqual([
    "Nils Ohm hat keine Fahrberechtigung für dieses Fahrzeug.",
    "Nils Ohm: „Ausweis“ läuft vor Einsatzende ab (10.06.2026).",
    "Nils Ohm: „Alter Ausweis“ ist abgelaufen.",
  ]);
  // An empty list lets anyone drive, and an id that matches no employee counts the same. A licence
  // that runs out on 10 June still covers a trip ending that day.
  for (const drive of [[], ["deleted"]]) {
    expect(check({ drive }, "2026-06-10")).toEqual(["Nils Ohm: „Alter Ausweis“ ist abgelaufen."]);
  }
  expect(check({ drive: ["e"] }, TODAY, "")).toEqual([]);
});

test("a vehicle leaves and comes back with its reading, its damages and what is missing", () => {
  const planned = booking({ kind: "reservierung", from: "2026-05-28", to: TODAY });
  const car = vehicle({
    meter: { value: 125_000 },
    bookings: [booking({ from: "2026-06-01" }), planned],
  });
  // The booking from 1 June stands first but is not due yet. toBe asks for the same object, since
  // depart changes it in place.
  expect(plannedBooking(car, TODAY)).toBe(planned);
  depart({ employees: [] }, car, planned, out({ date: TODAY, meter: 120_000 }), "Maren");
  expect(planned.status).toBe("unterwegs");
  // A departure sets the meter as typed, even downwards from 125,000 to 120,000; a receipt can
  // only raise it.
  expect(car.meter).toEqual({ value: 120_000, unit: "km", date: TODAY });
  expect(plannedBooking(car, TODAY)).toBeUndefined();

  expect(readingAtReturn(car, planned)).toBe(120_000);
  addExpense(car, { ...newExpense(""), amount: 80, meter: 120_200 });
  expect(readingAtReturn(car, planned)).toBe(120_200);
  // Without a reading at departure the answer is 0, although the vehicle's own meter stands at
  // 120,200.
  expect(readingAtReturn(car, booking({ out: out({ meter: "" }) }))).toBe(0);

  const back = {
    date: TODAY,
    place: "Hof",
    meter: 120_300,
    condition: "",
    damage: "",
    missing: ["Karte"],
  };
  giveBack(car, planned, back, { isOutOfService: false, by: "Maren" });
  expect(planned.status).toBe("zurueck");
  expect(car).toMatchObject({
    status: "",
    meter: { value: 120_300 },
    damages: [{ text: "Fehlt: Karte", place: "Hof", usable: true, status: "gemeldet" }],
    history: [
      { ev: "Abfahrt", info: "29.05.2026" },
      { ev: "Betankung" },
      { ev: "Rückgabe", info: "29.05.2026 · 120.300 km", by: "Maren" },
    ],
  });
  // Returned once more without a reading and with nothing missing: the meter keeps 120,300, and no
  // second damage is added.
  giveBack(car, planned, { ...back, meter: "", missing: [] }, { isOutOfService: true, by: "" });
  expect(car).toMatchObject({
    status: "ausser",
    meter: { value: 120_300 },
    damages: { length: 1 },
  });
});

// The expected text joins date, state and what is left on the meter, as in 49,000 − 48,200 = 800;
// undefined means that no deadline is listed. 800 km left is near and 1,000 is not; for a machine,
// 10 hours are near and 30 are not. A deadline near by reading gets today's date unless its own is
// earlier.
test.each<[what: string, Partial<Vehicle>, Partial<VehicleDeadline>, string | undefined]>([
  ["near by reading", { meter: { value: 48_200 } }, { meterAt: 49_000 }, "2026-05-29 warn 800"],
  ["far by reading, without a date", { meter: { value: 48_200 } }, { meterAt: 50_000 }, undefined],
  ["passed by reading", { meter: { value: 49_500 } }, { meterAt: 49_000 }, "2026-05-29 warn -500"],
  [
    "near by hours",
    { kind: "maschine", meter: { value: 1190 } },
    { meterAt: 1200 },
    "2026-05-29 warn 10",
  ],
  ["far by hours", { kind: "maschine", meter: { value: 1170 } }, { meterAt: 1200 }, undefined],
  [
    "late already",
    { meter: { value: 48_900 } },
    { meterAt: 49_000, date: "2026-05-01" },
    "2026-05-01 bad 100",
  ],
  [
    "sooner than its date",
    { meter: { value: 48_900 } },
    { meterAt: 49_000, date: "2026-09-01" },
    "2026-05-29 warn 100",
  ],
  ["only a date", {}, { date: "2026-06-29", remind: 30 }, "2026-06-29 ok undefined"],
  ["done", {}, { date: TODAY, status: "erledigt" }, undefined],
])("a deadline that is %s", (_, fields, own, expected) => {
  const [item] = deadlines(vehicle({ ...fields, deadlines: [deadline(own)] }), TODAY);
  // The case with only a date lies 31 days ahead with a reminder of 30, so it is still ok by one
  // day.
  expect(item && `${item.date} ${dueState(item, TODAY)} ${item.near}`).toBe(expected);
});

test("the motorway sticker and documents run out too, in Switzerland and everywhere", () => {
  const docs = [
    paper({ title: "Police", expires: "2026-06-30", remind: 60 }),
    paper({ expires: "2026-06-01", old: true }),
  ];
  const car = vehicle({ vignette: { has: "ja", year: "2026" }, docs });
  const labels = () => deadlines(car, TODAY).map(({ label, date }) => `${label} ${date}`);
  expect(labels()).toEqual(["Police 2026-06-30"]);
  expect(noVignette(vehicle())).toBe(false);
  region.within("CH", () => {
    expect(labels()).toEqual(["Police 2026-06-30", "Autobahnvignette 2027 2027-01-31"]);
    const item = deadlines(car, TODAY)[1];
    // The warning begins 45 days ahead: after 17 December come 14 more days in that month and 31
    // in January.
    expect(item && [dueState(item, "2026-12-16"), dueState(item, "2026-12-17")]).toEqual([
      "ok",
      "warn",
    ]);
    expect(
      [vehicle({ kind: "anhaenger" }), vehicle({ kind: "maschine" }), car].map(noVignette),
    ).toEqual([true, false, false]);
  });
});

test("a deadline is done once, and the next one follows a year later", () => {
  const car = vehicle();
  const first = deadline({ date: "2028-02-28", status: "erledigt" });
  // With no earlier state given, the deadline has just become done. The second call passes a copy
  // that was done already, so the history keeps its single entry.
  expect(storeDeadline(car, first, undefined, "Maren")?.isJustDone).toBe(true);
  expect(storeDeadline(car, { ...first, note: "x" }, { ...first }, "Maren")?.isJustDone).toBe(
    false,
  );
  expect(car.history).toMatchObject([{ ev: "Frist erledigt", info: "Fahrzeugprüfung" }]);
  expect(first.doneAt).toBeGreaterThan(0);
  // The next date lies 365 days on. 29 February 2028 falls in between, so it lands on the 27th and
  // not the 28th.
  expect(nextDeadline(first)).toMatchObject({
    kind: "pruefung",
    date: "2029-02-27",
    status: "offen",
  });
  expect(storeDeadline(vehicle(), first, first, "")).toBeUndefined();
});

test("only an open damage takes the vehicle out of service", () => {
  const car = vehicle();
  const damage = { ...newDamage("Nils"), text: "Reifen geplatzt", usable: false };
  storeDamage(car, damage, undefined, "Nils");
  expect(car.status).toBe("ausser");
  // Cleared by hand, so that it would show if storing the finished damage, still marked unusable,
  // set the status again.
  car.status = "";
  const opened = { ...damage };
  storeDamage(car, { ...damage, status: "erledigt", ref: "26-4" }, opened, "Maren");
  expect(car).toMatchObject({ status: "", damages: [{ ref: "26-4", status: "erledigt" }] });
});

test("receipts go to the accountant, and the meter only goes on", () => {
  const data = emptyData("bau");
  data.sites = [site({ id: "s", name: "=Dach; Nord" })];
  data.employees = [employee({ id: "e", firstName: "Nils", lastName: "Ohm" })];
  const car = vehicle({ name: "Bus", plate: "FR-A 1" });
  const spent = { ...newExpense("Maren"), siteId: "s", empId: "e" };
  addExpense(car, { ...spent, id: "1", date: "2026-05-20", amount: 85.5, qty: 42.37, meter: 900 });
  addExpense(car, {
    ...spent,
    id: "2",
    date: "2026-05-02",
    amount: 1234,
    kind: "andere",
    meter: 800,
    note: 'für "alle"',
  });
  addExpense(car, {
    ...spent,
    id: "3",
    date: "2025-12-31",
    amount: -2000.5,
    kind: "laden",
    qty: 30,
    siteId: "gone",
    state: "uebermittelt",
  });
  expect(car.meter).toEqual({ value: 900, unit: "km", date: "2026-05-20" });
  expect(car.history[0]).toMatchObject({ ev: "Betankung", info: "85,50\u00a0€" });
  expect(sumsOf(car.expenses, "2026")).toEqual({ amount: 131_950, litres: 42.37, kWh: 0 });
  const lines = expensesCsv(
    data,
    car.expenses.map((expense) => [car, expense]),
  ).split("\r\n");
  // Sorted by date, not in the order of booking. A leading = gets an apostrophe before it, and
  // quotes inside a text are doubled. The negative amount has no dot for the thousands, and the
  // unknown site leaves an empty cell.
  expect(lines.slice(1)).toEqual([
    "31.12.2025;Bus;FR-A 1;Ladevorgang;;30;kWh;-2000,50;;Nils Ohm;;an Buchhaltung übermittelt",
    `02.05.2026;Bus;FR-A 1;Andere Ausgabe;800;;;1.234,00;"'=Dach; Nord";Nils Ohm;"für ""alle""";zu bearbeiten`,
    `20.05.2026;Bus;FR-A 1;Betankung;900;42,37;l;85,50;"'=Dach; Nord";Nils Ohm;;zu bearbeiten`,
  ]);
});

test("vehicles are found by who has them and where they are", () => {
  const data = emptyData("bau");
  data.employees = [employee({ id: "e", firstName: "Zoë", lastName: "Ohm" })];
  data.sites = [site({ id: "s", name: "Kita" })];
  const late = booking({
    kind: "ausleihe",
    from: "2026-05-01",
    to: "2026-05-28",
    out: out(),
    location: "Lange Straße",
    borrower: { name: "Ohlsen" },
  });
  // Bus is stored first but Ähre is listed first, which takes an order that treats Ä like A; by
  // character code it would follow B.
  data.vehicles = [
    vehicle({
      id: "b",
      name: "Bus",
      bookings: [late, booking({ from: "2026-06-28", to: "2026-06-29", siteId: "s" })],
    }),
    vehicle({
      id: "a",
      name: "Ähre",
      respId: "e",
      bookings: [booking({ siteId: "s" }), booking({ from: "2026-06-29" })],
    }),
  ];
  const rows = fleetRows(data, TODAY);
  const found = (filter: Parameters<typeof findVehicles>[1], query = "") =>
    findVehicles(rows, filter, query).map(({ vehicle }) => vehicle.id);
  expect(found("alle")).toEqual(["a", "b"]);
  // The search ignores case and accents and takes ß as ss. Only the present booking counts: the
  // bus goes to the same site in June, yet "kita" does not find it.
  expect([
    found("alle", "strasse"),
    found("alle", "OHLSEN"),
    found("alle", "zoe"),
    found("alle", "kita"),
  ]).toEqual([["b"], ["b"], ["a"], ["a"]]);
  // Neither vehicle is given a deadline here; the overdue loan is what puts the bus under
  // "fristen".
  expect([found("fristen"), found("baustelle"), found("werkstatt")]).toEqual([["b"], ["a"], []]);
  expect(overdue(late, TODAY) && !overdue(late, "2026-05-28")).toBe(true);
  // 28 June is 30 days ahead and still shown; the booking from 29 June is one day too far.
  expect(upcoming(data, TODAY).map(({ booking }) => booking.from)).toEqual(["2026-06-28"]);
  expect(bookedFor(data, "s", TODAY).map(({ booking }) => booking.from)).toEqual([
    TODAY,
    "2026-06-28",
  ]);
  expect(bookedFor(data, "s", "2026-06-30")).toHaveLength(1);
});

test("the protocol tells what was handed over, in the language of the paper", () => {
  const car = vehicle({ name: "Bus", plate: "FR-A 1" });
  const data = { employees: [], sites: [] };
  const planned = protocolSheet(data, car, booking(), "de");
  expect(planned.blocks).toMatchObject([
    { rows: [], empty: "Noch nicht erfasst." },
    { rows: [], empty: "—" },
    { rows: [] },
  ]);
  const back = {
    date: TODAY,
    place: "Hof",
    meter: 1100,
    condition: "sauber",
    damage: "Kratzer",
    missing: ["Karte"],
  };
  // The title is French already, while bare cells such as "voll" and "fehlt" are still German
  // words at this point.
  const done = protocolSheet(data, car, booking({ out: out(), back }), "fr");
  expect(done.title).toEqual({ own: "Procès-verbal de remise Bus" });
  expect(done.blocks).toMatchObject([
    { rows: [["20.05.2026", { own: "1.000 km" }, "voll", ""]] },
    {
      rows: [
        [{ own: "Gurte" }, "ja"],
        [{ own: "Karte" }, "fehlt"],
      ],
    },
    { rows: [["29.05.2026", { own: "Hof" }, { own: "1.100 km" }, { own: "sauber · Kratzer" }]] },
  ]);
});

test("a name never leads out of the fleet's folder", () => {
  // In a path, a slash would open a further folder and .. would lead to the parent. The slash is
  // dropped, the space becomes an underscore, and a name of which nothing is left gives way to the
  // id.
  const names = ["Bus 1/2", "..", "", "Bus."];
  expect(names.map((name) => folderOf({ id: "id", name }))).toEqual([
    "Fuhrpark/Bus_12",
    "Fuhrpark/id",
    "Fuhrpark/id",
    "Fuhrpark/Bus",
  ]);
});
