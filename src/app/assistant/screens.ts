// What the program's own screens call something is nobody's name: "Wo ist das Adressbuch?"

import { pattern } from "../../core/assistant/questions/patterns.ts";
import { norm } from "../../core/assistant/words/text.ts";
import { fr, sq } from "../../core/base/i18n.ts";
import type { Answer } from "./answer.ts";
import { helpAnswer, isExplained, ONE } from "./help.ts";
import { placeOf } from "./places/places.ts";
import { placeCalled, screenCalled } from "./places/settings.ts";
import { unknown } from "./unanswered.ts";

const SOUGHT = pattern`
  ^\W*(?:
    zeige?(?: mir)?|montre[- ]moi|trego(?: m[aeë])?|wo (?:ist|sind|(?:finde|sehe) ich|findet man)
    |où (?:est|sont|trouver|voir)|ku (?:[eë]sht[eë]|osht|jan[eë]|(?:[ei] )?(?:gjej|shoh))
  )\s+(?:(?:die|das|de[rn]|les?|la)\s+|l['’])?(.+?)[?!.\s]*$`;

/** A screen whose name is typed alone, or that is looked for. */
export const screenIn = (question: string) => screenCalled(SOUGHT.exec(question)?.[1] ?? question);

/** "Zeig mir die Menge", but "Öffne Klein": short words are names, too. */
const LEAST = 6;
const THING = /(?<!\p{L})(?:die|das|les|la)\s+\p{L}+[?!.\s]*$/iu;

/** A text of the program in all its languages, if it is one. */
export function labelsOf(text: string): string[] {
  const said = norm(text);
  const isIt = (label = "") => norm(label) === said;
  const key =
    [...fr].find((labels) => labels.some(isIt))?.[0] ??
    [...sq].find(([, label]) => isIt(label))?.[0];
  return key ? [key, sq.get(key) ?? "", fr.get(key) ?? ""].filter(Boolean) : [];
}

/** What the program says of a word that no record is called by; nothing when it may be a name. */
export function ofProgram(question: string, name: string): Answer | null {
  const thing = SOUGHT.exec(question)?.[1] ?? name;
  const place = placeCalled(thing);
  if (place || (thing.length < LEAST && !THING.test(question))) return place;
  const article = isExplained(thing) ? helpAnswer(thing, ONE, true) : null;
  return (
    article ?? (labelsOf(thing).length > 0 ? (placeOf(`Wo ist ${thing}?`, {}) ?? unknown()) : null)
  );
}
