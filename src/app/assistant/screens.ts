// What the program's own screens call something is nobody's name: "Wo ist das Adressbuch?"

import { pattern } from "../../core/assistant/questions/patterns.ts";
import { norm } from "../../core/assistant/words/text.ts";
import { fr, sq } from "../../core/base/i18n.ts";
import type { Answer } from "./answer.ts";
import { helpAnswer, isExplained, ONE } from "./help.ts";
import { placeOf } from "./places/places.ts";
import { placeCalled, screenCalled, tabCalled } from "./places/settings.ts";
import { unknown } from "./unanswered.ts";

const SOUGHT = pattern`
  ^\W*(?:
    zeige?(?: mir)?|montre[- ]moi|trego(?: m[aeë])?|wo (?:ist|sind|(?:finde|sehe) ich|findet man)
    |où (?:est|sont|trouver|voir)|ku (?:[eë]sht[eë]|osht|jan[eë]|(?:[ei] )?(?:gjej|shoh))
  )\s+(?:(?:die|das|de[rn]|les?|la)\s+|l['’])?(.+?)[?!.\s]*$`;

/** A screen whose name is typed alone, or that is looked for. */
export function screenIn(question: string): Answer | null {
  const sought = SOUGHT.exec(question)?.[1];
  return sought ? screenCalled(sought) : explainedAt(question);
}

/** The same of a tab of the settings: "E-Mail-Versand" reaches nobody. */
export function tabIn(question: string): Answer | null {
  const name = SOUGHT.exec(question)?.[1] ?? question;
  return tabCalled(name) ? explainedAt(name) : null;
}

/** A page or a tab by its name: the article that leads there, or else where it is. */
export function explainedAt(name: string): Answer | null {
  const found = placeCalled(name);
  const article = found && helpAnswer(name, ONE, true);
  return article && linkOf(article) === linkOf(found) ? article : found;
}
const linkOf = ({ more }: Answer) => (more && "href" in more ? more.href : undefined);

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
