/*
 * Runs two tables of typed text through the readers for numbers and dates, one test per row, plus
 * one test for counts. Number rows are read under Germany, France and Switzerland in turn by
 * switching the locale that the readers share, which goes back to German after each test. Date
 * rows bring their own "today", so no result depends on the clock.
 */
import { afterEach, expect, test } from "vitest";
import { parseNum, readCount, readNum, setLocale } from "./money.ts";
import { readDate } from "./typed.ts";

afterEach(() => setLocale("DE"));

const NO = undefined;

/** Where one value stands, it holds in all countries; a second one is Switzerland's. */
const numbers: Record<string, [number | undefined, swiss?: number]> = {
  "12": [12],
  "12,5": [12.5],
  "12.5": [12.5],
  ",5": [0.5],
  "1.234,50 €": [1234.5],
  "1,234.56": [1234.56],
  "1 234,5": [1234.5],
  "1\u202f234\u00a0567,89\u00a0€": [1234567.89],
  "CHF 1'234.50": [1234.5],
  "CHF -50.00": [-50],
  "1’234’567.–": [1234567],
  "1.500": [1500, 1.5],
  "1.500 kg": [1500, 1.5],
  "1,500": [1.5],
  "0.500": [0.5],
  "-0.125": [-0.125],
  "-12.345.678": [-12345678],
  "1,234,567": [1234567],
  "1234.567": [1234.567],
  "389,90 Fr.": [389.9],
  "1234,50 Fr.": [1234.5],
  "Fr. 389.90": [389.9],
  "Fr.389.90": [389.9],
  "EUR 12,50": [12.5],
  "€12,50": [12.5],
  "ca. 50": [50],
  "~ 50": [50],
  "12,50.": [12.5],
  "12.": [12],
  "50,-": [50],
  "50.-- Fr.": [50],
  "1.000,-": [1000],
  "1,500.-": [1500],
  "50,– €": [50],
  "3,5 Stk.": [3.5],
  "25 m2": [25],
  "12,50 €/m²": [12.5],
  "8 Std.": [8],
  "19 %": [19],
  "−7,5": [-7.5],
  "- 3": [-3],
  "+3": [3],
  "2 1/2": [2.5],
  "2½": [2.5],
  "½ Tag": [0.5],
  "3/4": [0.75],
  " 12,50\t": [12.5],
  "": [NO],
  "-": [NO],
  abc: [NO],
  "1,2,3": [NO],
  "1.23,45": [NO],
  "12 50": [NO],
  "1.2.2026": [NO],
  "10-15": [NO],
  "3 x 2,5": [NO],
  "8:30": [NO],
  "8h30": [NO],
  "12,50-": [NO],
  "-.50": [NO],
  "1e3": [NO],
  "5k": [NO],
  "2 Mio. €": [NO],
  "50 Cent": [NO],
  "50 Rp.": [NO],
  "minus 5": [NO],
  "DE89 3704 0044 0532 0130 00": [NO],
  "99999999999999": [NO],
};

for (const [typed, [value, swiss = value]] of Object.entries(numbers)) {
  test(`"${typed}" in a field for numbers`, () => {
    const read = (["DE", "FR", "CH"] as const).map((country) => {
      setLocale(country);
      return readNum(typed);
    });
    expect(read).toEqual([value, value, swiss]);
    // The loop above ends with Switzerland still set, so "1.500" gives 1.5 here. Text that readNum
    // refuses comes out as 0.
    expect(parseNum(typed)).toBe(swiss ?? 0);
  });
}

test("what is counted is whole and never negative", () => {
  // Read under the German locale, so "1.234,5" is 1234.5 and rounds up to 1235.
  expect(["1.234,5", "2,6", "0", "-3", "abc"].map(readCount)).toEqual([1235, 3, 0, NO, NO]);
});

/**
 * Without a year the nearest existing day wins: on 2026-12-31, 15 January 2027 is 15 days off and
 * that of 2026 is 350. 29 February has no match from mid-2026, as 2025 to 2027 hold no leap year.
 * With two digits the limit is 2026 + 20, so 45 stays 2045 and 47 becomes 1947.
 */
const dates: [typed: string, today: string, date: string | undefined][] = [
  ["15.1.", "2026-12-31", "2027-01-15"],
  ["20.12", "2026-01-05", "2025-12-20"],
  ["1.3.", "2026-05-05", "2026-03-01"],
  ["29.2.", "2027-12-31", "2028-02-29"],
  ["29.2.", "2026-06-01", undefined],
  ["31.11.", "2026-11-01", undefined],
  ["010326", "2026-05-05", "2026-03-01"],
  ["1/3/45", "2026-05-05", "2045-03-01"],
  ["1/3/47", "2026-05-05", "1947-03-01"],
  ["2026-3-1", "2026-05-05", "2026-03-01"],
];
for (const [typed, today, date] of dates) {
  test(`"${typed}" on ${today}`, () => expect(readDate(typed, today)).toBe(date));
}
