// Why somebody asks, and for whom: it names nothing that he asks for.

import { asksHow, has } from "../../core/assistant/questions/concepts.ts";
import { isNobody } from "../../core/assistant/questions/intent/intents.ts";
import { anyWord, pattern } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { oneOf } from "../../core/assistant/words/text.ts";
import { HE, TELL_HIM } from "./both/halves.ts";
import { named } from "./both/shared.ts";
import { foundIn, sites } from "./found/records.ts";
import { ASK } from "./heeded.ts";
import { ASKS_DATA } from "./howTo.ts";

/** "Wer ist im Urlaub, ich muss die Einteilung machen": why somebody asks names nothing that he asks for. */
export function withoutReason(typed: string): string {
  const [toHim = ""] = (has(typed, "contact") && TO_HIM.exec(typed)) || [];
  const reason = toHim || (REASON.exec(typed)?.[0] ?? "");
  const asked = typed.slice(0, typed.length - reason.length);
  const isQuestion = ASKS_DATA.test(asked) || QUESTION.test(asked);
  const isNamed = !isNobody(foundIn(reason)) && isNobody(foundIn(asked));
  // "Die Nummer von Faller, ich muss morgen hin": it is the same at any time.
  const isReached = has(asked, "contact") && !isNobody(foundIn(asked)) && !MORE.test(reason);
  const isMore = QUESTION.test(reason) || (period(reason) !== null && !isReached) || isNamed;
  return reason && (isQuestion || isReached) && !isMore ? asked : typed;
}

const QUESTION = new RegExp(ASK, "iu");
const MORE = anyWord`auch, außerdem, aussi, également, edhe, gjithashtu`;
/** "Die Mail von Kiefer, um ihm das Angebot zu schicken" */
const TO_HIM = pattern`
  ,?\s+(?:
    um (?:ihm|ihr|ihnen|ihn|sie)|pour (?:lui|leur|les)(?= \p{L}+[ei]r(?!\p{L}))|pour l['’](?:appeler|avertir|informer|inviter)
    |(?:q[eë] )?(?:me|t[eë])\s?(?:ja|ia|i)\s(?:d[eë]rgu|[çcq]u|thirr)\p{L}*
  )(?!\p{L})[^?.!]*[?.!]*$`;
const BECAUSE = oneOf("weil, damit, parce qu[e'’], sepse, se(?= (?:m[eë] )?duhet)");
const MY_WORK = oneOf(`
  (?:denn )?(?:(?:ich|wir) )?(?:muss|müssen|will|wollen|soll|sollen|möchten?),
  (?:ich|wir) (?:fahren?|gehen?)(?= .*(?:hin|vorbei)),
  (?:je|j['’]|on) ?(?:y )?(?:vais|va|passe)(?!\\p{L}), (?:(?:nes[eë]r|sot) )?(?:po )?shkoj(?:m[eë])?, ich brauch[et]? (?:es|das|die|sie) für,
  (?:car )?(?:je|on) (?:dois|doit|veux|veut), il faut que, c['’]est pour, pour (?:faire|préparer),
  (?:se )?(?:m[eë] )?duhet, (?:se )?(?:po )?du[ae]? (?:me|t[aeëi])`);
const REASON = new RegExp(
  `(?:,?\\s+${BECAUSE}|\\s*[,–.]\\s+${MY_WORK})(?!\\p{L})[^?.!]*[?.!]*$`,
  "iu",
);

/** "Sabine, wann müssen wir die Meldung abgeben?": who is spoken to isn't asked about, unless "Luan, wann kommt er?" */
function withoutCalled(typed: string): string {
  const [called = ""] = CALLED.exec(typed) ?? [];
  const asked = typed.slice(called.length);
  const isCalled = called && OTHERS.test(asked) && !HE.test(asked) && named(called).emp;
  return isCalled ? asked : typed;
}
const CALLED = new RegExp(`^\\W*\\p{L}+,\\s+(?=(?:c['’]est )?${ASK})`, "iu");
const OTHERS = anyWord`
  we[rnm](?! ist das), wir, ich, (?:muss|müssen|soll|sollen|wird|werden|ist|sind|kommt|kommen) (?:die|der|das),
  qui, on, nous, je, (?:est|sont|c['’]est quand) (?:la|les?|l['’]\p{L}+), kush, kemi, kena, kam,
  (?:[eë]sht[eë]|osht) \p{L}{3,}[ai]`;

/** "Ich muss Material für die Treppenhäuser holen, wann fangen wir an?": only the place is asked about. */
export function withoutIntroduction(said: string): string {
  const typed = withoutCalled(said);
  const [before = ""] = INTRODUCTION.exec(typed) ?? [];
  const asked = typed.slice(before.length);
  // "Ich muss die Büroetage abrechnen, wie geht das?"
  const isOther = QUESTION.test(asked) && !asksHow(asked) && isNobody(named(asked));
  if (!before || !isOther || QUESTION.test(before) || period(before)) return typed;
  const { site: id } = named(before);
  const site = sites().find((one) => one.id === id);
  return site ? `${site.names.at(-1)} ${asked}` : typed;
}
const INTRODUCTION = new RegExp(
  `^\\W*(?:\\p{L}+[,.!]?\\s+)?${MY_WORK}(?!\\p{L})[^?.!]*[,.–]\\s+(?=[^,.]+$)`,
  "iu",
);

/** Who has to know it: "Der Steuerberater braucht …", "… was kann ich ihm sagen?" */
const ADVISOR = oneOf(
  "steuerberater\\p{L}*, treuhänder\\p{L}*, fiduciaire, comptable, kontabilist\\p{L}*",
);
const OUR = oneOf("der, die, den, mein(?:en)?, unser(?:en)?, le, la, mon, notre");
const WANTS = oneOf(
  "braucht, will wissen, will, möchte, fragt, a besoin de, veut, demande, i duhen, (?:po )?don, (?:po )?pyet",
);
export const ASKED_FOR = new RegExp(
  [
    `^\\W*(?:${OUR}\\s)?${ADVISOR}\\s${WANTS}(?!\\p{L})`,
    `(?<!\\p{L})(?:für|pour|për)\\s(?:${OUR}\\s)?${ADVISOR}(?!\\p{L})`,
    `[,.]?\\s*${TELL_HIM}[?!. ]*$`,
  ].join("|"),
  "giu",
);
