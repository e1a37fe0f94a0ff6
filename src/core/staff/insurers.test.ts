/*
 * Checks the order and reach of search(), the lookup by number and the size of the tables.
 */
import { expect, test } from "vitest";
import { basic, byBag, LIST, search } from "./insurers.ts";

test.each([
  ["sw", "SWICA"],
  ["1384", "SWICA"],
  ["visp", "Visperterminen"],
  ["ökk", "ÖKK"],
  ["okk", "ÖKK"],
  ["oekk", undefined],
  ["hotela", undefined],
])("%s finds %s first", (query, short) => {
  expect(search(query)[0]?.short).toBe(short);
});

test("the list is whole", () => {
  expect([LIST.length, basic.length, search(" ").length]).toEqual([39, 34, 34]);
  // A number given twice would hide its second entry from byBag(), which stops at the first match.
  expect(new Set(LIST.map(({ bag }) => bag)).size).toBe(39);
  expect(search("visp").map(({ short }) => short)).toEqual(["Visperterminen", "sodalis"]);
  expect([byBag(1384)?.short, byBag("1402")?.ktgOnly, byBag("7")]).toEqual(["SWICA", true, null]);
});
