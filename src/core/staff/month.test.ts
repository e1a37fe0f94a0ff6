/*
 * Fixes the rules for months, staff lists, day filling, stored edits and the payroll table. The
 * filling tests write into a time grid keyed by month, employee id and day, then read it back
 * through cellsOf, so later steps build on earlier ones. May 2026 suits them: its holidays on 1,
 * 14 and 25 are all working days.
 */
import { expect, test } from "vitest";
import { emptyData } from "../data/index.ts";
import { type Employee, newEmployee } from "./employee.ts";
import { listed, removeEmployee, storeEmployee } from "./employees.ts";
import { calc } from "./estimate.ts";
import {
  cellsOf,
  fillHolidays,
  fillWeekdays,
  isMonth,
  payrollCsv,
  shiftMonth,
  staffOf,
} from "./month.ts";

/**
 * The last name doubles as id, which keeps grid keys and expected lists readable; `fields` comes
 * last and may override it.
 */
const named = (lastName: string, fields: Partial<Employee> = {}): Employee => ({
  ...newEmployee(null),
  id: lastName,
  lastName,
  ...fields,
});

test("months go on across the years", () => {
  // Counted in months, 2025 * 12 + 11 + 1 = 24312, which splits into year 2026 and month index 0.
  expect(shiftMonth("2025-12", 1)).toBe("2026-01");
  expect(shiftMonth("2026-01", -1)).toBe("2025-12");
  expect([isMonth("2026-12"), isMonth("2026-13"), isMonth("2026-1"), isMonth(undefined)]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test("whoever has left belongs to the months in which he worked", () => {
  const data = emptyData();
  data.employees.push(named("Zenz"), named("Öztürk"), named("Paul", { active: false }));
  data.time["2026-05"] = { Paul: { 4: 8 } };
  // An empty record is not enough: Paul has a cell in May but none in June, so June leaves him
  // out.
  data.time["2026-06"] = { Paul: {} };
  const names = (month: string) => staffOf(data, month).map(({ id }) => id);
  expect(names("2026-05")).toEqual(["Öztürk", "Paul", "Zenz"]);
  expect(names("2026-06")).toEqual(["Öztürk", "Zenz"]);
  expect(listed(data.employees).map(({ id }) => id)).toEqual(["Öztürk", "Zenz", "Paul"]);

  removeEmployee(data, "Paul");
  expect(data.time).toEqual({ "2026-05": {}, "2026-06": {} });
});

test("only empty working days are filled, only holidays on working days are paid", () => {
  const staff = [named("Anna", { dailyHours: 7.125 }), named("Bert")];
  const time = { "2026-05": { Anna: { 4: "K" } } };
  // Three holidays for two people make 6; the second run finds those cells taken and answers 0.
  expect(fillHolidays(time, staff, "2026-05")).toBe(6);
  expect(fillHolidays(time, staff, "2026-05")).toBe(0);
  const anna = staff[0] as Employee;
  fillWeekdays(time, anna, "2026-05");
  const cells = cellsOf({ time }, "Anna", "2026-05");
  expect([1, 2, 4, 5, 14, 29].map((day) => cells[day])).toEqual([
    "F",
    undefined,
    "K",
    7.125,
    "F",
    7.125,
  ]);
  // The 21 weekdays hold 3 "F", the "K" that was there before and 17 daily targets.
  expect(Object.keys(cells)).toHaveLength(21);
});

test.each<[string, Partial<Employee>, number[], number[]]>([
  ["began", { startDate: "2026-05-14" }, [14, 25], [14, 29]],
  ["left", { endDate: "2026-05-14" }, [1, 14], [1, 14]],
  ["was entered later and never given a first day", {}, [1, 14, 25], [1, 29]],
])("who %s is paid for the days of his employment", (_, fields, holidays, ends) => {
  // Month index 5 is June. Where startDate equals the day of entry, isEmployed does not let it
  // exclude earlier days, so May counts unless a case sets other dates.
  const entered = { createdAt: new Date(2026, 5, 8).getTime(), startDate: "2026-06-08" };
  const anna = named("Anna", { ...entered, ...fields });
  const time = {};
  const days = () => Object.keys(cellsOf({ time }, "Anna", "2026-05")).map(Number);
  expect(fillHolidays(time, [anna], "2026-05")).toBe(holidays.length);
  expect(days()).toEqual(holidays);
  fillWeekdays(time, anna, "2026-05");
  expect([days()[0], days().at(-1)]).toEqual(ends);
});

test("a new employee takes the next number; of a changed one only what was edited is stored", () => {
  const data = emptyData();
  const anna = storeEmployee(data, named("Anna"), undefined);
  expect(anna?.number).toBe("MA-001");
  // The clone keeps the state before the edit. Phone and papers then change on the stored record,
  // and must survive because the edit differs from the clone only in `job`.
  const opened = structuredClone(anna as Employee);
  Object.assign(anna as Employee, { phone: "vom Handy", docs: [] });
  storeEmployee(data, { ...opened, job: "Polierin" }, opened);
  expect(data.employees).toMatchObject([{ job: "Polierin", phone: "vom Handy", docs: [] }]);
});

test("the payroll office's table keeps names from running as formulas, and amounts as numbers", () => {
  const employee = named("=cmd; Co", { number: "MA-001", kind: "minijob", hourlyRate: 15 });
  const cells = { 4: 20.2, 5: 20 };
  const { payroll } = emptyData().settings;
  // 40.2 hours at 15 give 603.00 gross; less 21.71 that leaves 581.29 net, and plus 197.01 it
  // costs 800.01.
  const result = calc(employee, "2026-05", cells, payroll);
  const [head = "", row] = payrollCsv("2026-05", [{ employee, cells, result }]).split("\r\n");
  expect(head.split(";")).toHaveLength(21);
  expect(row).toBe(
    `2026-05;MA-001;"'=cmd; Co";Minijob;I;40,2;0;0;0;40,2;603,00;0,00;0,00;0,00;21,71;0,00;0,00;0,00;581,29;197,01;800,01`,
  );
});
