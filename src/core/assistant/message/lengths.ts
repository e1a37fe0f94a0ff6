// How people write lengths.

/** "4,5 m" */
export const LENGTH = "(\\d+(?:[.,]\\d+)?) ?(?:m|meter|m[eè]tres?|metra)";

/** "Trennwand, 4,5 m lang und 2,8 m hoch", "Wand 5 m, 2,5 m hoch" */
export const UPRIGHT = new RegExp(
  `${LENGTH}(?: (?:lang|breit|de (?:long|large)|(?:t?e|i) gj(?:at|er|an)[eë]?))?[;, ]*(?:und|et|sur|par|e?dhe)? ?${LENGTH}? (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)[eë]?)(?!\\p{L})`,
  "iu",
);
