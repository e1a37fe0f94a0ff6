/*
 * Checks the post-calculation of a site against figures worked out by hand: labor, trips, other
 * costs, the basis and whether work is left to bill. The helpers at the top build a firm around a
 * single site id, because `result` picks documents and hours by that id alone. The tests then add
 * employees and a time grid where they need them and read the sums. Amounts go in as currency
 * units and come out as cents.
 */
import { expect, test } from "vitest";
import { toCents } from "../base/money.ts";
import { emptyData, newEmployee } from "../data/index.ts";
import type { Doc } from "../documents/doc.ts";
import { customer, invoice, item, offer, work } from "../documents/fixtures.ts";
import type { Employee } from "../staff/employee.ts";
import { hourCost, isUnbilled, result, results } from "./result.ts";
import { newSite, type Site } from "./site.ts";
import type { TimeEntry } from "./time.ts";

const SITE = "site";

function employee(id: string, fields: Partial<Employee>): Employee {
  return { ...newEmployee(null), id, ...fields };
}

function site(fields: Partial<Site> = {}): Site {
  return { ...newSite(), id: SITE, ...fields };
}

function firm(docs: Partial<Doc>[] = []) {
  const data = emptyData("bau");
  data.settings.company.zip = "79102";
  // A document without a type becomes an offer. The site id comes first, so a case could still
  // replace it.
  data.docs = docs.map((doc) =>
    doc.type === "rechnung" ? invoice({ siteId: SITE, ...doc }) : offer({ siteId: SITE, ...doc }),
  );
  return data;
}

/**
 * The default kind applies only when the argument is left out: an empty one is kept, and the
 * calculation files it under "sonstiges".
 */
const cost = (amount: number, kind = "material") => ({
  id: "",
  date: "2026-03-02",
  kind,
  text: "",
  amount,
});

const day = (from: string, to: string, pause = 0): TimeEntry[] => [{ site: SITE, from, to, pause }];

test("a month agrees with its sum by hand", () => {
  const data = firm([{ status: "angenommen", items: [work(2500, { qty: 2, unit: "m²" })] }]);
  data.employees = [
    employee("mini", { kind: "minijob", hourlyRate: 14.5 }),
    employee("pay", { payType: "salary", monthlySalary: 3000 }),
    employee("night", { hourlyRate: 19.35 }),
  ];
  // "gone" is in the grid but not among the employees: the 120 minutes and the day count, the
  // labor costs nothing. The hour without a site is left out, and 7.333 h become 440 minutes.
  data.time = {
    "2026-03": {
      mini: { 2: day("08:00", "12:20") },
      pay: {
        2: day("07:00", "16:00", 30),
        3: [
          { site: SITE, h: 7.333 },
          { site: "", h: 1 },
        ],
      },
      night: { 3: day("22:00", "06:15", 45) },
      gone: { 4: day("07:00", "09:00") },
    },
  };
  const costs = [cost(12.345), cost(0.285), cost(99.999, "fremd"), cost(1, "")];
  const sum = result(site({ costs }), data);

  // 4⅓ h × 14,50 × 1,3267 = 83,3609…; 8½ h and 440 min × 3000 × 12 / 2080 × 1,258 = 185,0711… and 159,6692…;
  // 7½ h × 19,35 × 1,258 = 182,5672…
  expect(sum.labor).toBe(8336 + 18507 + 15967 + 18257);
  // Each cost is rounded before it is added: 12.345 and 0.285 give 1235 + 29 = 1264 cents, while
  // rounding their sum of 12.63 would give 1263.
  expect([...sum.other]).toEqual([
    ["material", 1235 + 29],
    ["fremd", 10000],
    ["sonstiges", 100],
  ]);
  expect(sum).toMatchObject({ min: 260 + 510 + 440 + 450 + 120, days: 3, otherSum: 11364 });
  // 2 × 2500 from the accepted offer, less labor and other costs. Nothing is taken off for
  // driving, as the site has neither a postcode nor a customer.
  expect(sum.result).toBe(500000 - 61067 - 11364);
  // The lazy way for many sites must give the same as the direct one.
  expect(results(data)(site({ costs }))).toEqual(sum);
});

test("the way is driven once for each day, from the postcode of the customer if need be", () => {
  const data = firm();
  data.employees = [employee("a", {})];
  data.time = { "2026-03": { a: { 2: day("07:00", "16:00"), 3: day("07:00", "16:00") } } };
  const owner = customer({ zip: "79110" });
  data.customers = [owner];
  const near = result(site({ customerId: owner.id }), data);
  expect(near.km).toBeGreaterThan(0);
  // There and back, with 0.1 litres per km at 1.65 and 0.15 of wear. The trip is rounded to cents
  // first and then multiplied by the two days.
  expect(near.perTrip).toBe(toCents(near.km * 2 * (0.1 * 1.65 + 0.15)));
  expect(near.vehicle).toBe(near.perTrip * 2);
  expect(result(site({ zip: "99999" }), data)).toMatchObject({ km: 0, vehicle: 0 });
});

const hours = (qty: number) => [item({ qty, unit: "Std", price: 50 })];

// The basis is in currency units, the plan in minutes: 10 h at 50 make 500 and 600. In the last
// case the plan still comes from the offer, though the basis is the invoice; the cancelled 900 and
// its reversal add nothing to the 400.
test.each<[name: string, docs: Partial<Doc>[], basis: number, planMin: number]>([
  ["two open offers both count", [{ items: hours(10) }, { items: hours(20) }], 1500, 1800],
  [
    "an accepted one counts alone",
    [{ items: hours(10), status: "angenommen" }, { items: hours(20) }],
    500,
    600,
  ],
  [
    "drafts and refusals count for nothing",
    [{ status: "entwurf" }, { status: "abgelehnt" }, { type: "rechnung", status: "entwurf" }],
    0,
    0,
  ],
  [
    "an invoice takes the place of the offer",
    [
      { items: hours(10) },
      { type: "rechnung", items: [work(400)] },
      { type: "rechnung", items: [work(900)], status: "storniert" },
      { type: "rechnung", items: [work(-900)], isStorno: true },
    ],
    400,
    600,
  ],
])("%s", (_, docs, basis, planMin) => {
  const sum = result(site(), firm(docs));
  expect([sum.basis, sum.planMin]).toEqual([toCents(basis), planMin]);
  expect(sum.basisIsOffer).toBe(basis > 0 && sum.billed === 0);
});

// The order is worth 10 × 50 = 500 net, and the cost of 5 stands for work done.
test("a site is billed when its down payments or its last invoice cover the work", () => {
  const terms = { kind: "abschlag", mode: "pct", value: 30 } as const;
  const partial = { ...terms, n: 1, offerGross: toCents(595), before: toCents(0) };
  const order: Partial<Doc> = { status: "angenommen", items: hours(10) };
  const down = (net: number): Partial<Doc> => ({ type: "rechnung", items: [work(net)], partial });
  const last: Partial<Doc> = { type: "rechnung", items: [work(300)] };
  const isOpen = (...invoices: Partial<Doc>[]) =>
    isUnbilled(result(site({ costs: [cost(5)] }), firm([order, ...invoices])));
  // 150 of 500 is only a down payment, so the rest is still open.
  expect([isOpen(), isOpen(down(150))]).toEqual([true, true]);
  // 150 + 300 stays below 500, but an invoice that is no down payment closes the site; 150 + 350
  // closes it by reaching the offer.
  expect([isOpen(down(150), last), isOpen(down(150), down(350))]).toEqual([false, false]);
  // Without hours or costs there is nothing to bill, even with an accepted offer.
  expect(isUnbilled(result(site(), firm([order])))).toBe(false);
});

test("an hour costs the firm more than its wage", () => {
  const { payroll } = emptyData().settings;
  // Zero daily hours fall back to 8, so the rate is 3000 × 12 / 2080 = 17.3077, and with 25.8 % of
  // charges 21.7731.
  const salaried = employee("", { payType: "salary", monthlySalary: 3000, dailyHours: 0 });
  expect(hourCost(employee("", { hourlyRate: 15 }), payroll)).toBeCloseTo(18.87);
  expect(hourCost(salaried, payroll)).toBeCloseTo(21.7731);
  expect(hourCost(employee("", { kind: "minijob", hourlyRate: 10 }), payroll)).toBeCloseTo(13.267);
  expect(hourCost(null, payroll)).toBe(0);
});
