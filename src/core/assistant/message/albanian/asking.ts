// Whoever asks in whatever way wants what stands behind it: "gruaja insiston me i ly muret" is "dua me i ly muret".

import { isFacade, isVerb } from "../../library/index.ts";
import { words } from "../../words/text.ts";
import { isThing, namesPlace, oftenIn } from "../roles.ts";
import { AMOUNT } from "./figures.ts";
import { FEW, isTask, isTaskNoun } from "./verbs.ts";

/** From the beginning of a sentence on, up to its first figure or pause */
const BEGINNING = /(?<=^|[.!?;:\n]\s*)\p{L}[^.!?;:,\n\d()]*/gmu;
/** "Me i ly muret", "lyerjen e mureve" */
const TASK =
  /(?<!\p{L})(?:me (?:[eiu] )?(\p{L}{2,})(?= )|(\p{L}+(?:imi?n?|[^aeiouë]j[ae]n?))(?= (?:[ei] )?(?:\p{L}|$)))/giu;
/** What follows a verb without an object: "një arrë duhet me u pre" */
const NO_OBJECT = new RegExp(
  `^ (?:e?dhe|si|e|pastaj|n[ëe]|tek?|prej|me|se|krejt|\\d+ ?cm|${AMOUNT}(?! \\p{L}{3}))(?!\\p{L})`,
  "iu",
);

/** "Burri ka filluar me i ly muret", "faleminderit për montimin e dyerve" */
const OTHERWISE =
  /(?<!\p{L})(?:nuk|mos|s['’]\p{L}+|jo|vet[ëe]?|para se|(?<!kish\p{L}* )pas|kur|n[ëe]se|(?:fillu|mbaru|kry|falem|k[ëe]naq|fatur|garanc|ankes|tjet[ëe]r|firm)\p{L}*|(?<!(?:^| )a )b[ëeo](?:j|jn?[ëe]|n|jm[ëe]))(?= )/iu;

/** "Kërkojmë mjeshtër", "projekti përfshin", "lidhur me" */
const OF_LETTER = /^(?:mjesht|perfshi|lidhur$)/;
const COUNTED = new RegExp(`(?<!\\p{L})${FEW} $`, "iu");

/** "Mrezim edhe ngjitje": both are to be done. */
const DONE_TOO = /\p{L}{2}(?:imi?n?|j[ae]n?) (?:e?dhe|e) $/iu;

/** Nothing that is done or that it is done to, whatever it says */
function asksOnly(lead: string): boolean {
  const said = words(lead);
  const isWork = (word: string) => isThing(word) || isFacade(word) || isVerb(word);
  return (
    !said.some((word) => namesPlace(word) || (isWork(word) && !OF_LETTER.test(word))) &&
    !OTHERWISE.test(lead) &&
    !COUNTED.test(lead) &&
    !DONE_TOO.test(lead) &&
    oftenIn(lead) === ""
  );
}

/** Who he is, and where */
const INTRODUCED = /(?<!\p{L})(?:(?:n[ëe]|nga|prej) \p{Lu}|j[ao]m \p{L}+ \p{L})/u;

const LAST_WORD = /,?(?: (?:e?dhe|po))? (?:ka nevoj\p{L}* p[ëe]r|\p{L}+) $/iu;

export const plainlyAsked = (letter: string) =>
  letter.replace(BEGINNING, (said, at: number) => {
    const task = [...said.matchAll(TASK)].find(({ 1: verb, 2: noun }) =>
      verb ? isTask(verb) : isTaskNoun(noun),
    );
    if (!task) return said;
    const lead = said.slice(0, task.index);
    const behind = letter.slice(at + task.index + task[0].length);
    if (!lead || (task[1] && NO_OBJECT.test(behind)) || !asksOnly(lead)) return said;
    const wish = INTRODUCED.test(lead) ? `${lead.replace(LAST_WORD, "")}. Dua ` : "dua ";
    return (/^\p{Lu}/u.test(lead) ? wish.replace(/^d/, "D") : wish) + said.slice(task.index);
  });
