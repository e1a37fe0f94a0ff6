/*
 * Runs extract on one-line messages in German, French and Albanian that name several places, and
 * checks that each amount is paired with the work and place it was written with.
 */
import { expect, test } from "vitest";
import { extract } from "../message.ts";

test.each([
  [
    "Innen: 50 m² streichen, aussen: 120 m² Fassade streichen",
    ["50 m² Wände streichen, Innen", "120 m² Fassade streichen, aussen"],
  ],
  [
    "Guten Tag. Küche: 10 m² Fliesen, Wohnzimmer: 25 m² Parkett, Bad: 8 m² Fliesen. Danke",
    [
      "10 m² Fliesen verlegen, Küche",
      "25 m² Parkett verlegen, Wohnzimmer",
      "8 m² Fliesen verlegen, Bad",
    ],
  ],
  [
    "Murs : 50 m² à peindre, plafond : 20 m² à peindre",
    ["50 m² Wände streichen, Murs", "20 m² Decke streichen, plafond"],
  ],
  [
    "Dyshemeja: 20 m² pllaka, muri: 15 m² pllaka",
    ["20 m² Bodenfliesen verlegen, Dyshemeja", "15 m² Wandfliesen verlegen, muri"],
  ],
])("on one line, each place keeps its own work: %s", (message, expected) => {
  // The text is cut at its first colon or space, so only its leading word, the place, is compared.
  const found = extract(message).items.map(
    ({ qty, unit, lib, text }) => `${qty} ${unit} ${lib?.de}, ${text.split(/[: ]/)[0]}`,
  );
  expect(found).toEqual(expected);
});
