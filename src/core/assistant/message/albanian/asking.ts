// Whoever asks in whatever way wants what stands behind it: "gruaja insiston me i ly muret" is "dua me i ly muret".

import { isFacade, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { norm, oneOf, words } from "../../words/text.ts";
import { isThing, namesPlace, oftenIn } from "../roles.ts";
import { AMOUNT } from "./figures.ts";
import { isTask } from "./verbs.ts";

/** What follows a verb without an object: "një arrë duhet me u pre" */
const NO_OBJECT = `(?:e?dhe|si|e|pastaj|n[ëe]|tek?|prej|me|se|krejt|\\d+ ?cm|${AMOUNT})(?!\\p{L})`;
/** Up to what is to be done: "me i ly muret", "lyerjen e" */
const LEADING = new RegExp(
  `(?<=^|[.!?;:\\n]\\s*)(\\p{L}[^.!?;:,\\n\\d()]{1,90}? )(?=me (?:[eiu] )?(\\p{L}{2,}) (?!${NO_OBJECT})[\\p{L}\\d]|(\\p{L}{2,}(?:imi?n?|j[ae]n?)) (?:[ei] )?\\p{L})`,
  "gimu",
);

/** One of them stands in every way to ask. */
const ASKS = new RegExp(
  `^${oneOf(`du$, dua, don[ai], donim, dojm, desh, dasht, dashur, kerko, planifiko, plani$, nevoj, duhe, lype, lut, mund, muni, gjendje, koh, kusht,
    merr, cmim, ofert, parallogari, preventiv, kalkulim, interes, mendo, ndermend, insisto, qejf, radha, vlen, presim`)}`,
  "u",
);
/** Who asks may be named by his place: "restoranti ynë në Prizren planifikon", "jam te dyqani, du" */
const SOMEBODY_ASKS =
  /^(?:jam|jemi|jom|po flas|flas)(?!\p{L})|(?:(?:planifiko|d[ëe]shiro|k[ëe]rko|insisto)n|ka nevoj\p{L}*) (?:(?:nj[ëe] )?(?:ofert|[çc]mim)\p{L}* )?(?:p[ëe]r )?$/iu;
const DECLINED = /(?<!\p{L})(?:nuk|mos|s['’]\p{L}+|jo|vet[ëe]?|para se|kur|n[ëe]se)(?= )/iu;

function asksOnly(lead: string): boolean {
  const said = words(lead);
  const isObject = (word: string) => (isThing(word) && !says("greeting", word)) || isFacade(word);
  return (
    said.some((word) => ASKS.test(word)) &&
    !said.some((word) => isObject(word) || isVerb(word)) &&
    (!said.some(namesPlace) || SOMEBODY_ASKS.test(lead)) &&
    !DECLINED.test(lead) &&
    oftenIn(lead) === ""
  );
}

/** It tells where the customer is. */
const TOWN = /(?<!\p{L})(?:n[ëe]|nga|prej) \p{Lu}/u;

const LAST_WORD = /,?(?: (?:e?dhe|po))? (?:ka nevoj\p{L}* p[ëe]r|\p{L}+) $/iu;

export const plainlyAsked = (letter: string) =>
  letter.replace(LEADING, (said, lead: string, verb?: string, noun?: string) => {
    const isWish = (verb ? isTask(verb) : isVerb(norm(noun))) && asksOnly(lead);
    if (!isWish) return said;
    if (TOWN.test(lead)) return `${lead.replace(LAST_WORD, "")}. Dua `;
    return /^\p{Lu}/u.test(lead) ? "Dua " : "dua ";
  });
