/*
 * Takes the cases of an employee from creation with a checklist through settling and storing to
 * the office that they are reported to. The region is shared module state: tests set it where it
 * matters, and the hook puts DE back after each one. Where a test sets nothing, its expected
 * counts and names are those of DE.
 */
import { afterEach, expect, test } from "vitest";
import { clone } from "../base/records.ts";
import * as region from "../base/region.ts";
import {
  CASE_KINDS,
  type CaseKind,
  type EmployeeCase,
  newCase,
  officeFor,
  settled,
  storeCase,
} from "./cases.ts";
import { newEmployee } from "./employee.ts";
import { newOffice, type TaskStatus } from "./offices.ts";

afterEach(() => void region.set("DE"));

// Counts stand in the order of CASE_KINDS. FR expects the same as DE, because only CH has lists of
// its own.
test.each([
  ["CH", [8, 5, 6, 4, 4]],
  ["DE", [5, 3, 4, 3, 3]],
  ["FR", [5, 3, 4, 3, 3]],
])("each case of a firm in %s begins with its checklist", (land, counts) => {
  region.set(land);
  expect(CASE_KINDS.map((kind) => newCase(kind).checklist.length)).toEqual(counts);
});

const states: [done: number, before: TaskStatus, after: TaskStatus][] = [
  [3, "offen", "bestaetigung"],
  [2, "offen", "offen"],
  [3, "uebermittelt", "uebermittelt"],
  [3, "erledigt", "erledigt"],
];
test.each(states)("with %s of 3 points done, %s becomes %s", (done, status, after) => {
  const entry = newCase("unfall");
  const checklist = entry.checklist.map((point, i) => ({ ...point, done: i < done }));
  expect(settled({ ...entry, status, checklist }).status).toBe(after);
  // Nothing to tick is not the same as all ticked, so the status stays open.
  expect(settled({ ...entry, checklist: [] }).status).toBe("offen");
});

test("the first notice of leaving sets the last day; later changes leave it alone", () => {
  const employee = newEmployee(null);
  const leaving = (date: string): EmployeeCase => ({ ...newCase("austritt"), date });
  const first = leaving("2027-03-31");
  storeCase(employee, first, undefined);
  storeCase(employee, leaving("2027-06-30"), undefined);
  // Same id with a later date: the entry takes the place of the stored one, and the list keeps
  // two.
  storeCase(employee, { ...first, date: "2027-04-30" }, clone(first));
  expect(employee.endDate).toBe("2027-03-31");
  expect(employee.cases?.map(({ date }) => date)).toEqual(["2027-04-30", "2027-06-30"]);
  // Once the opened case is gone from the list, storing it must not bring it back.
  employee.cases = [];
  expect(storeCase(employee, first, first)).toBeUndefined();
});

test("an accident and an illness know their office", () => {
  const offices = [
    newOffice("uvg", "Andere Unfallkasse"),
    newOffice("ktg", "Krankentaggeldkasse"),
    newOffice("bg"),
    newOffice("uvg"),
  ];
  const names = (kinds: CaseKind[]) => kinds.map((kind) => officeFor(kind, offices)?.name);
  expect(names(["unfall", "krankheit", "eintritt"])).toEqual([
    "BG BAU",
    "Krankentaggeldkasse",
    undefined,
  ]);
  region.set("CH");
  expect(names(["unfall", "krankheit"])).toEqual(["Suva", "Krankentaggeldkasse"]);
  // Without the last office there is no Suva, so the first "uvg" is taken.
  expect(officeFor("unfall", offices.slice(0, 3))?.name).toBe("Andere Unfallkasse");
});
