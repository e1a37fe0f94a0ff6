// French letters say in many ways that something is wanted, and how much of it there is: here it is put into one.

import { langOf } from "../../words/language.ts";
import { reworded } from "../../words/reworded.ts";
import { SPOKEN_OF_IN_FRENCH } from "../tidied/spokenOf.ts";
import { AMOUNTS, ROUGH } from "./amounts.ts";
import { withOneWork } from "./oneWork.ts";
import { withPlainOpenings } from "./openings.ts";
import { SPOKEN } from "./spoken.ts";
import { TALK } from "./talk.ts";
import { WISHES } from "./wishes.ts";
import { TASK } from "./words.ts";

const PLAIN = [...AMOUNTS, ...WISHES, ...TALK, ...SPOKEN_OF_IN_FRENCH];

const inPlainSentences = (letter: string) =>
  langOf(letter) === "fr" ? withOneWork(withPlainOpenings(letter)) : letter;

export function inPlainFrench(letter: string): string {
  // The sentence begins behind it.
  const opened = inPlainSentences(reworded(letter, ROUGH)).replace(
    OPENING,
    (_, about = "", next: string) => (about ? `Un devis pour ${next}` : next.toUpperCase()),
  );
  const plain = reworded(opened, PLAIN).replace(MOVED, (article) => article.toLowerCase());
  return reworded(plain, SPOKEN);
}

/** "Autre chose : …", "par ailleurs, …", "voici les travaux : …", "avant d'emménager, il faut …" */
const OPENING = new RegExp(
  `(?<=^|[.!?\\n] ?|[-–*•] )(?:${[
    "(?:autre (?:chose|point|question)|petite (?:demande|question)(?: de (?:mon|notre) c[ôo]t[ée])?|(?:voilà|voici) (?:(?:la|ma|notre|les?|mes|nos) )?[^.,:!?\\n\\d]{3,30}) ?[:.,]",
    "(?:par (?:ailleurs|contre)|en (?:outre|revanche|plus)|d['’]ailleurs|de plus|sinon|enfin|pour finir|au passage),",
    "(?:(?:oui|alors|voil[àa]|donc|en fait|bon|ben|euh|du coup|bref),? ?)+(?=(?:on|nous|je|il|j['’]) ?\\p{L})",
    "si (?:vous êtes|vous seriez|tu es) (?:disponible|libre|int[ée]ress[ée]|d['’]accord)e?s?,",
    "avant (?:de |d['’]|notre |l['’])[^,.:!?\\n\\d]{3,30},(?= (?:il |nous |on |je |j['’]))",
  ].join("|")})\\s?((?:ce serait|il s['’]agirait|il s['’]agit) (?:pour|de) )?(\\p{L}|(?=\\d))`,
  "gimu",
);

/** "Refaire Les joints": what stood first */
const MOVED = new RegExp(
  `(?<=(?:${TASK}|dans|fissures de) )(?:(?:Les?|La|Nos|Notre|Mes|M[ao]n|Une?|Des|Du|De la) |L['’])`,
  "gu",
);
