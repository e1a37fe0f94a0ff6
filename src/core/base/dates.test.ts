/*
 * Checks that day arithmetic counts calendar days, not hours.
 */
import { expect, test } from "vitest";
import { addDays, daysBetween } from "./dates.ts";

test("clock changes neither add nor take one", () => {
  // Where clocks go forward on March 29, these two days last 47 hours: 47 / 24 is 1.96, rounded to
  // 2.
  expect(daysBetween("2026-03-28", "2026-03-30")).toBe(2);
  expect(daysBetween("2026-10-26", "2026-10-24")).toBe(-2);
  expect(addDays("2026-03-28", 1)).toBe("2026-03-29");
  expect(addDays("2026-10-25", 1)).toBe("2026-10-26");
});

test("months and years roll over", () => {
  expect([addDays("2026-01-31", 1), addDays("2026-03-01", -1), addDays("2026-12-31", 1)]).toEqual([
    "2026-02-01",
    "2026-02-28",
    "2027-01-01",
  ]);
});
