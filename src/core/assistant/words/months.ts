// Short names of months that are words, too.

import { getLang } from "../../base/i18n.ts";
import { langOf } from "./language.ts";

const VERB =
  /(?<!\p{L})(?:(?<=(?:ku|kush) )jan(?!\p{L})|jan(?= \p{L})(?! (?:dhe|edhe|deri)(?!\p{L})))/giu;

/** Whether "jan" means that they are: "faturat jan hapur", but "faturat jan" and "Rechnungen Jan offen". */
export const saysAre = (text: string) =>
  text.search(VERB) >= 0 && (langOf(text) ?? getLang()) === "sq";
export const withoutAre = (text: string) => (saysAre(text) ? text.replace(VERB, " ") : text);

/** As the program shortens them: "Nën 2025" is November, but "nën 2025 euro" is less. */
const SHORT: readonly (readonly [said: string, month: string])[] = [
  ["n[eë]n", "nëntor"],
  ["tet", "tetor"],
  ["m[aä]r", "mars"],
];
const IN_FULL = SHORT.map(
  ([said, month]) =>
    [
      new RegExp(
        `(?<!\\p{L})${said}\\.?(?= 20[2-4]\\d(?!\\d| ?(?:€|eur|chf|fr|km|or[eë])))|(?<=^\\p{L}+ (?:e )?)${said}$`,
        "giu",
      ),
      month,
    ] as const,
);
export const inFull = (text: string) =>
  IN_FULL.reduce((read, [said, month]) => read.replace(said, month), text);
