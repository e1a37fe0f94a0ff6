// In which language somebody writes.

import type { Lang } from "../../base/i18n.ts";
import { SMALL_WORDS } from "./lexicon.ts";
import { stems, words } from "./text.ts";

export function langOf(written: string): Lang | null {
  const message = written.replace(OF_NONE, " ");
  const said = words(message);
  const counts = LANGS.map((lang) => {
    // "Démolition d'une cloison": "une" is Albanian too.
    const bound = lang === "fr" ? (message.match(ELIDED)?.length ?? 0) : 0;
    return said
      .filter((word) => SMALL[lang].has(word))
      .reduce((sum, word) => sum + (SHARED[lang]?.has(word) ? LESS : 1), bound);
  });
  const most = Math.max(...counts);
  return most > 0 ? (LANGS[counts.indexOf(most)] ?? null) : null;
}
/** "Info@velani.de", and what is German too: "je 45 €", "des Hauses", "machst du", and an Albanian door: "3 der t'reja" */
const OF_NONE =
  /\S+@\S+|(?<!\p{L})(?:[Jj]e|[Dd]es) (?=\p{Lu}\p{Ll}|\d|m²|m2|qm|lfm)|(?<=[^aeiou\s]st )du(?!\p{L})|(?<!\p{L})der(?= (?:t['’]|(?:t[ëe]|e|e?dhe) ))/gu;
const ELIDED = /(?<!\p{L})(?:[dlj]|qu)['’](?=[aeiouyhéèêàâî])/giu;
/** "Was kostet ne Tür?", "une porte ne ferme plus", and Albanians want: "du parket ne dhome". */
const SHARED: Partial<Record<Lang, ReadonlySet<string>>> = {
  sq: new Set(["ne", "une"]),
  fr: new Set(["du"]),
};
const LESS = 0.4;
const LANGS = ["sq", "de", "fr"] as const;
const SMALL = {
  sq: new Set(stems(SMALL_WORDS.sq)),
  de: new Set(stems(SMALL_WORDS.de)),
  fr: new Set(stems(SMALL_WORDS.fr)),
};
