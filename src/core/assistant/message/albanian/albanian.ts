// A letter in Albanian as the rules of all languages read it best: "me pastru xhamat, 40 m²".

import { langOf } from "../../words/language.ts";
import { plainlyAsked } from "./asking.ts";
import { withDigits, withFigures } from "./figures.ts";
import { withSizesToldLater } from "./later.ts";
import { withEach } from "./several.ts";
import { withoutTalk } from "./talk.ts";
import { withoutTold } from "./told.ts";
import { withVerbs } from "./verbs.ts";

/** "Dua ta montoni" has none of the small words by which a language is known. */
export const isAlbanian = (letter: string) => {
  const lang = langOf(letter);
  return lang === "sq" || (lang === null && OWN.test(letter));
};
const OWN =
  /(?<!\p{L})(?:dua|duhe[tn]|ta|t['’]i|me [eiu]|t[ëe]) \p{L}{3}|(?<!\p{L})\p{L}{2,}(?:imin?|j[ae]n?) [ei] \p{L}{3}|[ëË]/iu;

/** Each step reads what those before it have written. */
const PLAIN = [
  withDigits,
  withoutTalk,
  withFigures,
  withVerbs,
  withoutTold,
  plainlyAsked,
  withSizesToldLater,
  withEach,
] as const;

export const plainAlbanian = (letter: string) => PLAIN.reduce((text, step) => step(text), letter);
