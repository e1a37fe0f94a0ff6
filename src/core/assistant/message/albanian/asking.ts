// Whoever asks in whatever way wants what stands behind it: "gruaja insiston me i ly muret" is "dua me i ly muret".

import { isFacade, isVerb } from "../../library/index.ts";
import { words } from "../../words/text.ts";
import { isThing, namesPlace, oftenIn } from "../roles.ts";
import { AMOUNT } from "./figures.ts";
import { FEW, isTask, isTaskNoun } from "./verbs.ts";

/** What follows a verb without an object: "një arrë duhet me u pre" */
const NO_OBJECT = `(?:e?dhe|si|e|pastaj|n[ëe]|tek?|prej|me|se|krejt|\\d+ ?cm|${AMOUNT})(?!\\p{L})`;
/** Up to what is to be done: "me i ly muret", "lyerjen e" */
const LEADING = new RegExp(
  `(?<=^|[.!?;:\\n]\\s*)(\\p{L}[^.!?;:,\\n\\d()]{1,90}? )(?=me (?:[eiu] )?(\\p{L}{2,}) (?!${NO_OBJECT})[\\p{L}\\d]|((?!gjendj|pyetj)\\p{L}+(?:imi?n?|[^aeiouë]j[ae]n?)) (?:[ei] )?[\\p{L}\\d])`,
  "gimu",
);

/** Who asks may be named by his place: "restoranti ynë në Prizren planifikon", "jam te dyqani, du" */
const SOMEBODY_ASKS =
  /^(?:jam|jemi|jom|po flas|flas)(?!\p{L})|(?:(?:planifiko|d[ëe]shiro|k[ëe]rko|insisto)n|ka nevoj\p{L}*) (?:(?:nj[ëe] )?(?:ofert|[çc]mim)\p{L}* )?(?:p[ëe]r )?$/iu;
/** "Burri ka filluar me i ly muret", "faleminderit për montimin e dyerve" */
const OTHERWISE =
  /(?<!\p{L})(?:nuk|mos|s['’]\p{L}+|jo|vet[ëe]?|para se|(?<!kish\p{L}* )pas|kur|n[ëe]se|(?:fillu|mbaru|kry|falem|k[ëe]naq|fatur|garanc|ankes|tjet[ëe]r|firm)\p{L}*|(?<!(?:^| )a )b[ëeo](?:j|jn?[ëe]|n|jm[ëe]))(?= )/iu;

/** "Kërkojmë mjeshtër", "projekti përfshin", "lidhur me" */
const OF_LETTER = /^(?:mjesht|perfshi|lidhur$)/;
const COUNTED = new RegExp(`(?<!\\p{L})${FEW} $`, "iu");

/** Nothing that is done or that it is done to, whatever it says */
function asksOnly(lead: string): boolean {
  const said = words(lead);
  const isWork = (word: string) => isThing(word) || isFacade(word) || isVerb(word);
  return (
    !said.some((word) => isWork(word) && !OF_LETTER.test(word)) &&
    (!said.some(namesPlace) || SOMEBODY_ASKS.test(lead)) &&
    !OTHERWISE.test(lead) &&
    !COUNTED.test(lead) &&
    oftenIn(lead) === ""
  );
}

/** Who he is, and where */
const INTRODUCED = /(?<!\p{L})(?:(?:n[ëe]|nga|prej) \p{Lu}|j[ao]m \p{L}+ \p{L})/u;

const LAST_WORD = /,?(?: (?:e?dhe|po))? (?:ka nevoj\p{L}* p[ëe]r|\p{L}+) $/iu;

export const plainlyAsked = (letter: string) =>
  letter.replace(LEADING, (said, lead: string, verb?: string, noun?: string) => {
    const isWish = (verb ? isTask(verb) : isTaskNoun(noun)) && asksOnly(lead);
    if (!isWish) return said;
    if (INTRODUCED.test(lead)) return `${lead.replace(LAST_WORD, "")}. Dua `;
    return /^\p{Lu}/u.test(lead) ? "Dua " : "dua ";
  });
