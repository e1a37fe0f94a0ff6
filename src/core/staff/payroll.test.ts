/*
 * Checks the calendar, the reading of cells and typed input, the absence symbols and the monthly
 * totals. Holidays and symbols depend on module-wide settings for country, screen language and
 * open firm, which are reset after each test.
 */
import { afterEach, expect, test } from "vitest";
import { setLang } from "../base/i18n.ts";
import * as region from "../base/region.ts";
import { emptyData } from "../data/index.ts";
import type { TimeCell } from "../sites/time.ts";
import { newEmployee, setOpenFirm } from "./employee.ts";
import {
  absCodes,
  dayInfo,
  daysIn,
  holidays,
  over,
  parseCell,
  parseInput,
  sumMonth,
  sym,
} from "./payroll.ts";

afterEach(() => {
  region.set("DE");
  setLang("de");
  setOpenFirm(() => null);
});

// Easter moves the Monday across months: in 2024 Easter Sunday is 31 March, in 2038 it is 25
// April, the latest date possible.
test.each([
  [2024, "2024-04-01"],
  [2026, "2026-04-06"],
  [2038, "2038-04-26"],
])("Easter Monday of %i", (year, day) => {
  expect(holidays(year).get(day)).toBe("Ostermontag");
});

// The same year is asked for under each country in turn, so holidays remembered by year alone
// would fail here.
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

// A doubtful cell keeps the number that could be read and is marked by `ok`: 25 exceeds a day, "7
// Std" has trailing text. The interval gives 5 hours less a 30 minute pause, so 4.5.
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

/**
 * In Switzerland French screens or French documents are enough for French symbols; in the rows for
 * DE and FR the documents decide and the screens change nothing.
 */
const schemes: [country: string, lang: string, docLang: "de" | "fr", symbols: string][] = [
  ["DE", "de", "de", "U K F"],
  ["DE", "fr", "de", "U K F"],
  ["CH", "de", "de", "F K FT U M"],
  ["CH", "fr", "de", "V M JF A SM"],
  ["CH", "de", "fr", "V M JF A SM"],
  ["FR", "de", "fr", "V M JF A SM"],
  ["FR", "fr", "de", "U K F"],
];
test.each(schemes)("a firm in %s with the screens in %s and documents in %s", (...row) => {
  const [country, lang, docLang, symbols] = row;
  const data = emptyData();
  data.settings.docLang = docLang;
  setOpenFirm(() => data);
  region.set(country);
  setLang(lang);
  expect(absCodes().map(sym).join(" ")).toBe(symbols);
  // Symbols must read back to their code despite a leading space and lower case.
  for (const code of absCodes()) expect(parseInput(` ${sym(code).toLowerCase()}`).code).toBe(code);
  // Internal codes that are no symbol in the current scheme must be refused, such as "A" in the
  // first row.
  const foreign = ["U", "K", "F", "A", "M"].filter((code) => !symbols.split(" ").includes(code));
  for (const code of foreign) expect(parseInput(code)).toEqual({ h: 0, code: "", ok: false });
});

test.each([
  ["", 0, true],
  ["7,5", 7.5, true],
  ["7,125", 7.125, true],
  ["25", 25, false],
  ["-1", -1, false],
  ["8h", 8, false],
  ["7,,5", 0, false],
  ["7.3.0", 0, false],
])("typing %j", (text, h, ok) => {
  expect(parseInput(text)).toMatchObject({ h, code: "", ok });
});

// February 2026 has 28 days, so cell 30 is ignored. A target of 0 counts as 8: three absences give
// 24 hours, and with 17 worked 41 are paid. Day 1 is 2 hours over, and the short day 2 does not
// reduce that.
test("a month counts its own days, and pays absences at the daily target", () => {
  const cells = { 1: 10, 2: 7, 3: "U", 4: "U", 5: "F", 30: 8 };
  expect(sumMonth({ dailyHours: 0 }, cells, "2026-02")).toEqual({
    ...{ U: 2, K: 0, F: 1, A: 0, M: 0 },
    worked: 17,
    days: 2,
    over: 2,
    absenceHours: 24,
    paidHours: 41,
  });
  // 8 - 7.125 = 0.875 is rounded to two decimals.
  expect(over({ ...newEmployee(null), dailyHours: 7.125 }, 8)).toBe(0.88);
});
