/*
 * Looks up spellings in several languages; names outside the short list, such as "Spagna", go
 * through the full table built with Intl.
 */
import { expect, test } from "vitest";
import { isoCountry } from "./countries.ts";

// The expected code leads each row; undefined stands for names that belong to no country, and for
// blank or absent input.
test.each([
  ["DE", "Deutschland", " de ", "D", "ALLEMAGNE", "Gjermania"],
  ["CH", "Schweiz", "Suisse", "svizzera", "ch"],
  ["AT", "Österreich", "Oesterreich", "Osterreich", "Austria"],
  ["ES", "Spanien", "Espagne", "Spain", "Spagna"],
  ["PT", "Portugal", "Portogallo"],
  ["TR", "Türkei", "Tuerkei", "Turquie"],
  ["GB", "Großbritannien", "Vereinigtes Königreich", "England", "UK"],
  ["XK", "Kosovo", "Kosova"],
  ["BA", "Bosnien und Herzegowina", "Bosnien-Herzegowina"],
  ["US", "USA", "États-Unis", "Vereinigte Staaten"],
  ["LI", "Liechtenstein", "FL"],
  [undefined, "Atlantis", "ZZ", "XX", "", " ", null, undefined],
])("%s", (code, ...names) => {
  for (const name of names) expect([name, isoCountry(name)]).toEqual([name, code]);
});
