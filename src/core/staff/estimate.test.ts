/*
 * Runs calc(), age() and hourCost() with the default payroll settings against amounts worked out
 * beforehand. somebody() fills a blank employee with the fields of a case, and paid() sends a
 * monthly salary through calc() for one fixed month. Wages go in as euros and come out as whole
 * cents.
 */
import { expect, test } from "vitest";
import { defaultSettings } from "../data/settings.ts";
import { type Employee, newEmployee } from "./employee.ts";
import { age, calc, hourCost, type PayrollResult } from "./estimate.ts";

const rates = defaultSettings().payroll;
const MONTH = "2026-05";

const somebody = (fields: Partial<Employee>): Employee => ({ ...newEmployee(null), ...fields });

/** Of a monthly salary in euros. */
const paid = (monthlySalary: number, fields: Partial<Employee> = {}) =>
  calc(somebody({ payType: "salary", monthlySalary, ...fields }), MONTH, undefined, rates);

/**
 * Object.values() follows the order in which estimate.ts builds `an` and `ag`, so swapping keys
 * there breaks the expected rows.
 */
const shares = ({ kind, an, ag }: PayrollResult) => [
  kind,
  ...Object.values(an),
  ...Object.values(ag),
];

// The fifth entry is the employee's care insurance: 2.4 % of 3000 € for the childless is 7200, and
// two reductions for three children leave 1.3 %, 3900. At 9000 € pension stops at 8450 €, but the
// last entry is still 1.5 % of the whole wage.
test.each<[name: string, salary: number, fields: Partial<Employee>, expected: (string | number)[]]>(
  [
    [
      "somebody childless",
      3000,
      {},
      ["regular", 27900, 3900, 26250, 7200, 27900, 3900, 26250, 5400, 9450, 4500],
    ],
    [
      "a father of three",
      3000,
      { children: 3 },
      ["regular", 27900, 3900, 26250, 3900, 27900, 3900, 26250, 5400, 9450, 4500],
    ],
    [
      "a midi job",
      1000,
      {},
      ["midijob", 5286, 739, 4973, 1364, 10600, 1482, 9973, 2052, 3150, 1500],
    ],
    [
      "a wage above both ceilings",
      9000,
      {},
      ["regular", 78585, 10985, 50859, 13950, 78585, 10985, 50859, 10463, 26618, 13500],
    ],
    ["a mini job", 603, { kind: "minijob" }, ["minijob", 2171, 7839, 9045, 1206, 706, 905]],
    [
      "a mini job without pension",
      603,
      { kind: "minijob", rvExempt: true },
      ["minijob", 0, 7839, 9045, 1206, 706, 905],
    ],
  ],
)("the contributions of %s", (_name, salary, fields, expected) => {
  expect(shares(paid(salary, fields))).toEqual(expected);
});

test("the transition range begins above the mini-job limit and ends at full contributions", () => {
  expect(paid(603).kind).toBe("regular");
  // One cent above the limit gives a reduced base of about 1.4 cents, and each share of it rounds
  // to 0.
  expect(paid(603.01)).toMatchObject({ kind: "midijob", anTotal: 0 });
  const [last, next] = [paid(2000), paid(2000.01)];
  expect([last.kind, next.kind]).toEqual(["midijob", "regular"]);
  // At the upper limit the reduced base equals the whole wage, so the employee's shares go on
  // without a jump.
  expect(last.an).toEqual(next.an);
});

test("warnings never change what is paid", () => {
  expect(paid(603.01, { kind: "minijob" })).toMatchObject({
    kind: "minijob",
    warn: ["Minijob-Grenze überschritten"],
    tax: 0,
  });
  const hours = { 4: 8 };
  const cheap = calc(somebody({ hourlyRate: 13 }), MONTH, hours, rates);
  expect(cheap).toMatchObject({ gross: 10400, warn: ["Stundenlohn unter dem Mindestlohn"] });
});

test("young people, and the oldest, are treated by their birthday", () => {
  // Age counts on the first of the month: 22 here, 23 in the next case, where the surcharge
  // begins.
  expect(paid(3000, { birthDate: "2003-05-02" }).childless).toBe(false);
  expect(paid(3000, { birthDate: "2003-05-01" }).childless).toBe(true);
  expect(age("2000-05-02", "2026-05-01")).toBe(25);
  const [old, older] = [
    paid(3000, { birthDate: "1962-01-01" }),
    paid(3000, { birthDate: "1961-12-31" }),
  ];
  // Here the year alone decides: 2026 - 1961 is 65 and brings the old-age allowance, 2026 - 1962
  // is 64.
  expect(older.lst).toBeLessThan(old.lst);
});

test("taxes follow the official plan, with the church tax of the firm's rate", () => {
  const parent = { church: true, children: 1, childAllowance: 1 };
  const own = calc(
    somebody({ payType: "salary", monthlySalary: 4000, ...parent }),
    MONTH,
    undefined,
    { ...rates, churchRate: 8 },
  );
  expect([own.lst, own.soli, own.kist]).toEqual([53183, 0, 2365]);
  // A contribution of 0 counts as entered and does not fall back to the average.
  expect(paid(4000, { kvZusatz: 0 }).an.kv).toBe(29200);
});

test("a month with overtime, an illness and holidays, worked out by hand", () => {
  const cells: Record<string, number | string> = { 1: "F", 14: "F", 25: "F", 4: 10, 5: 10, 6: "K" };
  for (const day of [7, 8, 11, 12, 13, 15, 18, 19, 20, 21, 22, 26, 27, 28, 29]) cells[day] = 8;
  const employee = somebody({ hourlyRate: 18.5, children: 1, childAllowance: 0.5, church: true });
  // 140 hours worked and 4 days off of 8 hours make 172 hours of 18.50 €.
  expect(calc(employee, MONTH, cells, rates)).toMatchObject({
    worked: 140,
    over: 4,
    K: 1,
    F: 3,
    paidHours: 172,
    gross: 318200,
    an: { rv: 29593, av: 4137, kv: 27843, pv: 5728 },
    ag: { rv: 29593, av: 4137, kv: 27843, pv: 5728, umlagen: 10023, unfall: 4773 },
    anTotal: 67301,
    agTotal: 82097,
    cost: 400297,
  });
});

test("what an hour costs is the average of those who are paid by the hour", () => {
  const crew = [
    somebody({ hourlyRate: 15 }),
    somebody({ hourlyRate: 18 }),
    somebody({ hourlyRate: 40, active: false }),
    somebody({ payType: "salary", monthlySalary: 5000 }),
  ];
  // Salaried and inactive people drop out: 15 and 18 average 16.50 €, and 25.8 % on top makes
  // 20.757.
  expect(hourCost(crew, rates)).toBe(20.76);
  expect(hourCost(crew.slice(3), rates)).toBeUndefined();
});
