/*
 * Checks the spans that periods() gives for two fixed days, each written as one text of first and
 * last day under its key.
 */
import { expect, test } from "vitest";
import { periods } from "./periods.ts";

const spans = (today: string, wjStart: number) =>
  Object.fromEntries(periods(today, wjStart).map(({ key, from, to }) => [key, `${from} ${to}`]));

test("periods run across the turn of the year, and to their end", () => {
  expect(spans("2026-01-15", 1)).toEqual({
    lastMonth: "2025-12-01 2025-12-31",
    thisMonth: "2026-01-01 2026-01-31",
    lastQuarter: "2025-10-01 2025-12-31",
    thisQuarter: "2026-01-01 2026-03-31",
    thisYear: "2026-01-01 2026-12-31",
    lastYear: "2025-01-01 2025-12-31",
  });
});

test("a fiscal year may begin in any month", () => {
  // With years that begin in July, March 2028 still belongs to the one from 2027.
  expect(spans("2028-03-31", 7)).toMatchObject({
    lastMonth: "2028-02-01 2028-02-29",
    thisYear: "2027-07-01 2028-06-30",
    lastYear: "2026-07-01 2027-06-30",
  });
});
