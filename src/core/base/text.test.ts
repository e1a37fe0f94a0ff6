/*
 * Checks filling of templates, file names and search forms.
 */
import { expect, test } from "vitest";
import { fileSafe, fill, norm } from "./text.ts";

test("placeholders take their value literally, once", () => {
  const values = { betrag: "$& {b}", b: "x", none: null };
  // {Betrag} falls back to the lower-case name; null and inherited members count as absent.
  expect(fill("{betrag} {Betrag} {none} {constructor}", values)).toBe(
    "$& {b} $& {b} {none} {constructor}",
  );
});

test("names of files and search forms", () => {
  // Forbidden signs go first, then each run of blanks becomes one underscore.
  expect(fileSafe("Größe: 3/4  Müller\u0007 ")).toBe("Größe_34_Müller_");
  expect(fileSafe("x".repeat(99))).toHaveLength(80);
  expect(norm("Größe Café")).toBe("grosse cafe");
});
