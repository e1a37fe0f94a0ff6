// In which language somebody writes.

import type { Lang } from "../../base/i18n.ts";
import { SMALL_WORDS } from "./lexicon.ts";
import { stems, words } from "./text.ts";

export function langOf(message: string): Lang | null {
  const said = words(message);
  const counts = LANGS.map((lang) => {
    // "Démolition d'une cloison": "une" is Albanian too.
    const bound = lang === "fr" ? (message.match(ELIDED)?.length ?? 0) : 0;
    return said.filter((word) => SMALL[lang].has(word)).length + bound;
  });
  const most = Math.max(...counts);
  return most > 0 ? (LANGS[counts.indexOf(most)] ?? null) : null;
}
const ELIDED = /(?<!\p{L})(?:[dlj]|qu)['’](?=[aeiouyhéèêàâî])/giu;
const LANGS = ["sq", "de", "fr"] as const;
const SMALL = {
  sq: new Set(stems(SMALL_WORDS.sq)),
  de: new Set(stems(SMALL_WORDS.de)),
  fr: new Set(stems(SMALL_WORDS.fr)),
};
