/*
 * Checks that an amount is found with its thousands signs typed differently or left out, but not
 * by digits that merely resemble it.
 */
import { afterAll, expect, test } from "vitest";
import { type Cents, fmtMoney, setLocale } from "./money.ts";
import { finder, searchable } from "./search.ts";

afterAll(() => setLocale("DE"));

test.each([
  ["DE", ["1.545,81", "1545,81", "1.545", "1545", "1 545,81"]],
  ["FR", ["1 545,81", "1\u00a0545,81", "1\u202f545,81", "1545,81", "1 545,81 €", "1 54"]],
  ["CH", ["1'545.81", "1’545.81", "1545.81", "1 545", "chf 1'545"]],
])("an amount is found however its thousands are set apart: %s", (country, queries) => {
  setLocale(country);
  const text = searchable(`Müller · 03.04.2026 ${fmtMoney(154581 as Cents)}`);
  // Collects the queries that fail, so a broken one shows up by name. The added blanks must not
  // matter.
  expect(queries.filter((query) => !finder(` ${query} `)(text))).toEqual([]);
  const others = ["154581", "545181", "2026 15", "15 45"];
  expect(others.filter((query) => finder(query)(text))).toEqual([]);
});
