import { afterEach, expect, test } from "vitest";
import * as region from "../base/region.ts";
import type { TimeCell } from "../sites/time.ts";
import { dayInfo, daysIn, holidays, parseCell } from "./payroll.ts";

afterEach(() => void region.set("DE"));

test.each([
  [2024, "2024-04-01"],
  [2026, "2026-04-06"],
  [2038, "2038-04-26"],
])("Easter Monday of %i", (year, day) => {
  expect(holidays(year).get(day)).toBe("Ostermontag");
});

test("each country has its own holidays, also when it changes", () => {
  const inCountry = (country: string) => {
    region.set(country);
    return [holidays(2026).size, dayInfo("2026-08", 1).holiday];
  };
  expect(inCountry("DE")).toEqual([10, ""]);
  expect(inCountry("CH")).toEqual([9, "Bundesfeiertag"]);
  expect(inCountry("FR")).toEqual([11, ""]);
});

test("a day of the calendar", () => {
  expect(daysIn("2028-02")).toBe(29);
  expect(dayInfo("2026-10", 3)).toEqual({
    iso: "2026-10-03",
    wd: 6,
    weekend: true,
    holiday: "Tag der Deutschen Einheit",
  });
});

test.each<[TimeCell | undefined, number, string, boolean]>([
  [undefined, 0, "", true],
  [8, 8, "", true],
  [25, 25, "", false],
  ["u", 0, "U", true],
  ["7,5", 7.5, "", true],
  ["7 Std", 7, "", false],
  [[{ from: "07:00", to: "12:00", pause: 30 }], 4.5, "", true],
])("the cell %j", (cell, h, code, ok) => {
  expect(parseCell(cell)).toMatchObject({ h, code, ok });
});
