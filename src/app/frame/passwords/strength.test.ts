/*
 * Pins one password or more to each score from 0 to 4, including the special rule for digits.
 */
import { expect, test } from "vitest";
import { strength } from "./strength.tsx";

test.each([
  ["", 0, ""],
  ["1234", 1, "Schwach"],
  ["12345678", 2, "Mittel"],
  ["geheim", 1, "Schwach"],
  ["abc", 1, "Schwach"],
  ["Geheim1", 3, "Gut"],
  ["Geheimnis1!", 4, "Stark"],
])("%s scores %i", (password, score, label) => {
  expect(strength(password)).toEqual({ score, label });
});
