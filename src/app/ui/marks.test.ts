/*
 * Checks that initials skips a lone "&", keeps accents and falls back to "?".
 */
import { expect, test } from "vitest";
import { initials } from "./marks.tsx";

test.each([
  ["anna maria schmid", "AM"],
  ["Ebert & Söhne", "ES"],
  ["  élodie", "É"],
  ["", "?"],
  [null, "?"],
])("the initials of %j are %s", (name, signs) => {
  expect(initials(name)).toBe(signs);
});
