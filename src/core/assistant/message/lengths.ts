// How people write lengths.

import { langOf } from "../words/language.ts";

/** "4,5 m" */
export const LENGTH = "(\\d+(?:[.,]\\d+)?) ?(?:m|meter|m[eè]tres?|metra)";

/** "Trennwand, 4,5 m lang und 2,8 m hoch", "Wand 5 m, 2,5 m hoch" */
export const UPRIGHT = new RegExp(
  `${LENGTH}(?: (?:lang|breit|de (?:long|large)|(?:t?e|i) gj(?:at|er|an)[eë]?))?[;, ]*(?:und|et|sur|par|e?dhe)? ?${LENGTH}? (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)[eë]?)(?!\\p{L})`,
  "iu",
);

/** "Zaun 15 m, h 1,80 m" */
export const withHeights = (letter: string) =>
  letter.replace(SHORT_HEIGHT, () => `${HEIGHT[langOf(letter) ?? "de"]} `);
const SHORT_HEIGHT =
  /(?<=\d ?m(?: lang| de long| [ei] gjat[ëe])?[,;]? (?:und |et |e?dhe )?)h\.? ?[:=]? ?(?=\d[\d.,]* ?c?m(?![\p{L}\d²³]))/giu;
const HEIGHT = { de: "Höhe", fr: "hauteur", sq: "lartësia" };
