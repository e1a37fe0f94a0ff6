/*
 * Follows a job from its document to the finished sums: hours and material are estimated, a
 * proposal is made from them, `compute` forms the costs in cents, and the travel share becomes an
 * item of the document. The last test covers the searchable list instead. The documents and
 * settings come from fixtures, so several expected numbers, such as the hourly rate of 30, rest on
 * the fixture settings.
 */
import { expect, test } from "vitest";
import { emptyData } from "../data/index.ts";
import {
  customer,
  invoice,
  item,
  offer,
  firm as settingsOf,
  title,
  work,
} from "../documents/fixtures.ts";
import {
  addTravel,
  compute,
  defaults,
  estimate,
  findJobs,
  jobRows,
  travelPrice,
} from "./costing.ts";

test("the hours and the material of a document", () => {
  const { costs } = settingsOf();
  const doc = offer({
    items: [
      title("Bad"),
      item({ qty: 12, unit: " Stunden" }),
      work(900, { unit: "m²" }),
      work(100, { unit: "m²", optional: true }),
      work(333.33, { type: "material", unit: "Stk" }),
      work(500, { type: "maschine", unit: "Std" }),
    ],
  });
  // The 900 of work by area gives 20 hours at 45 each. The optional line and the machine are left
  // out, the latter although its unit is hours.
  expect(estimate(doc, costs)).toEqual({
    stdHours: 12,
    areaHours: 20,
    hours: 32,
    materialNet: 333.33,
    material: 233.33,
  });
  // A negative rate is truthy, so the fallback of 45 doesn't replace it; the area then counts no
  // hours and only the 12 remain.
  expect(estimate(doc, { ...costs, billingRate: -1 }).hours).toBe(12);
});

test("a proposal goes by the firm's settings", () => {
  const settings = settingsOf();
  const doc = offer({ items: [item({ qty: 30, unit: "Std" })] });
  expect(defaults(doc, settings, { zip: "79102" }, 21.5)).toMatchObject({
    km: 1,
    kmAuto: true,
    trips: 2,
    rate: 21.5,
    jobHours: 30,
    vehicleId: "v1",
  });
  // Without a vehicle and a customer, the usual vehicle's wear and a distance of 0 step in.
  settings.costs.vehicles = [];
  expect(defaults(doc, settings)).toMatchObject({ km: 0, kmAuto: false, rate: 30, wear: 0.15 });
});

test("each amount is rounded where it is formed", () => {
  const job = { ...defaults(offer({ items: [] }), settingsOf()), km: 37, trips: 2 };
  // 49.995 and 0.005 become 5000 and 1 cents. Rounding only their sum of 50.00 would lose that
  // cent.
  const machines = [
    { name: "Bagger", hours: 1.5, rate: 33.33 },
    { name: "Rüttler", hours: 0.1, rate: 0.05 },
  ];
  const extras = [{ name: "Container", amount: 389.005 }];
  // 148 km: 24,42 of fuel, 22,20 of wear, 2,96 h for two people at 30.
  const sum = compute({ ...job, jobHours: 10, machines, extras }, offer({ items: [work(1000)] }));
  expect(sum).toMatchObject({
    kmTotal: 148,
    fuel: 2442,
    wear: 2220,
    travelLabor: 17760,
    travel: 22422,
    perTrip: 11211,
    jobLabor: 30000,
    machines: 5000 + 1,
    extras: 38901,
    total: 96324,
    result: 3676,
  });
  expect(sum.margin).toBeCloseTo(3.676);
  expect(compute({ ...job, speed: 0 })).toMatchObject({ travelLabor: 0, revenue: 0, margin: 0 });
});

test.each([
  [84.37, 2, 42.5],
  [84.37, 3, 28.5],
  [85, 2, 42.5],
  [85, 0, 85],
])("travel of %s in %s trips costs %s each", (travel, trips, price) => {
  // Half a kilometre there and back makes one kilometre per trip, so `wear` is the price of a
  // trip.
  const job = { ...defaults(offer(), settingsOf()), km: 0.5, roundTrip: true, consumption: 0 };
  // All of the travel as wear.
  const wear = trips > 0 ? travel / trips : travel;
  expect(travelPrice({ ...job, trips: Math.max(1, trips), wear, speed: 0 }).price).toBe(price);
});

test("the travel becomes a position in the language of the document", () => {
  const data = emptyData();
  const job = { ...defaults(offer(), settingsOf()), km: 37.25, trips: 2 };
  const german = offer({ items: [] });
  addTravel(data, german, job);
  expect(german.items).toMatchObject([
    { desc: "37 km (Hin- und Rückfahrt) je Einsatz", qty: 2, unit: "Fahrt", vat: 19 },
  ]);
  // A one-way job drops the bracketed words before the sentence is translated.
  const french = addTravel(data, offer({ lang: "fr" }), { ...job, roundTrip: false });
  expect(french.desc).toBe("37 km par intervention");
});

test("documents are found by number, subject and customer; cancelled ones are not there", () => {
  const data = emptyData();
  const cust = customer({ lastName: "Müller", city: "Köln" });
  data.docs = [
    offer({ number: "AN-1", date: "2026-01-01", cust }),
    invoice({ number: "RE-1", date: "2026-02-01" }),
    invoice({ status: "storniert" }),
    invoice({ isStorno: true }),
  ];
  const rows = jobRows(data);
  const found = (type: "alle" | "rechnung", query: string) =>
    findJobs(rows, type, query).map(({ doc }) => doc.number);
  expect(found("alle", "")).toEqual(["RE-1", "AN-1"]);
  // Names and query are both normalised, so "muller" finds Müller. Below, "koln" fits only an
  // offer, which the type excludes.
  expect(found("alle", "muller")).toEqual(["AN-1"]);
  expect(found("rechnung", "koln")).toEqual([]);
});
