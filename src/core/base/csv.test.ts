/*
 * Checks that formula-like text gets an apostrophe while a negative amount stays a number.
 */
import { expect, test } from "vitest";
import { csv } from "./csv.ts";

test("a spreadsheet runs no text, and adds up amounts", () => {
  const rows = [["=1+1", "\n=1+1", "-12,50", "-12 Fenster"]];
  expect(csv([], rows)).toBe(`\ufeff\r\n'=1+1;"'\n=1+1";-12,50;'-12 Fenster`);
});
