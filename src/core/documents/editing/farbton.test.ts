/*
 * Checks how typed shades are brought into one notation, and that text fitting none is kept as
 * typed, apart from spacing and length.
 */
import { expect, test } from "vitest";
import { norm } from "./farbton.ts";

/**
 * `9010-N` passes since 90 + 10 is 100; `9011-Y` reaches 101. Spaces collapse before the cut at 60
 * characters, so the `x` survives.
 */
const cases: [typed: string, code: string, kind: string][] = [
  ["s0502y", "NCS S 0502-Y", "ncs"],
  ["NCS S 0502-Y", "NCS S 0502-Y", "ncs"],
  ["1050 - y 90 r", "NCS S 1050-Y90R", "ncs"],
  ["ncs 1050 g10y", "NCS S 1050-G10Y", "ncs"],
  ["9010-N", "NCS S 9010-N", "ncs"],
  ["9011-Y", "9011-Y", "other"],
  ["NCS S 1050-R90Y", "NCS S 1050-R90Y", "other"],
  ["1050-Y00R", "1050-Y00R", "other"],
  ["ral9010", "RAL 9010", "ral"],
  ["RAL 90101", "RAL 90101", "other"],
  ["RAL Design 210 80 30", "RAL 210 80 30", "ral"],
  ["RAL 9010 reinweiß", "RAL 9010 reinweiß", "other"],
  ["  Sandstein \n hell ", "Sandstein hell", "other"],
  [" \t", "", ""],
  [`ral 9010${" ".repeat(60)}x`, "ral 9010 x", "other"],
  ["x".repeat(61), "x".repeat(60), "other"],
];

test.each(cases)("%j is the shade %j", (typed, code, kind) => {
  expect(norm(typed)).toEqual({ code, kind });
});
