/*
 * Holds `reworded` to what a plain `replace` with the same pattern gives, whether it works line by
 * line or on the whole letter.
 */
import { expect, test } from "vitest";
import { reworded } from "./reworded.ts";

test.each([
  ["a word that ends in the next line", /streichen\s+bitte/giu, "Bad streichen\nbitte. Flur"],
  ["what may go on in the next line", /Wand[^.]*rot/gu, "Wand streichen\nrot.\nWand\nblau"],
  ["the end of the letter", / Danke$/gu, "Bad Danke\nFlur Danke"],
  ["the end of each line", / Danke(?=\s*$)/gmu, "Bad Danke \nFlur Danke"],
  ["the end of a sentence or line", / au(?=\s*(?:[.!\n]|$))/gu, "Bad au \nFlur au. Dach au\n\nau"],
  ["the beginning of a line", /(?<=^|[.!\n] ?)Und /gu, "Und Bad\n Und Flur. Und Dach und Und Tor"],
  ["only the first one", /Bad/u, "Bad\nBad"],
  ["all that was said before", /(?<=Flur[\s\S]*)Tür/gu, "Tür\nFlur\nTür"],
])("a rule finds in a letter of several lines what its pattern says: %s", (_, said, letter) => {
  // Without `g` only the first match may go: "Bad\nBad" has to become "*\nBad", not a star in both
  // lines.
  expect(reworded(letter, [[said, "*"]])).toBe(letter.replace(said, "*"));
});
