// Whether somebody wants what a part of a message names, or only speaks of it.

import { form, says } from "./lexicon.ts";
import {
  asksForWork,
  isContextOf,
  isMaking,
  isRemoval,
  isToGo,
  isVerb,
  meant,
} from "./library/index.ts";
import type { Part } from "./parts.ts";
import { figuresIn } from "./quantities.ts";
import {
  hasFigure,
  hasVerb,
  isRequest,
  isThing,
  namesOne,
  namesSide,
  naming,
  OFFER,
  removes,
  scoreOf,
  serviceIn,
  THING,
} from "./roles.ts";
import { words } from "./text.ts";

/** A part of a sentence, with those around it */
export interface Said extends Part {
  before: Part | undefined;
  next: Part | undefined;
}

/** "Decken nicht", "keine Türen", "streichen machen wir selbst" */
export const isRefused = (said: Said) =>
  OURS.test(said.next?.text ?? "") ||
  (!isSupplied(said) &&
    (NOT.test(said.text) ||
      says("others", said.text) ||
      THERE.test(said.text) ||
      isDate(said.text)));

/** "La peinture, nous la ferons nous-mêmes" */
const OURS =
  /^\s*(?:(?:nous|je|on) l(?:a|es?) \p{L}+ (?:nous|moi|soi)-m[êe]mes?|(?:das|die|den) \p{Ll}+ (?:wir|ich) selb(?:st|er)|[ei] \p{L}+ vet[ëe]?)[\s.]*$/iu;

/** "Das Laminat (28 m²) haben wir schon gekauft", "Das WC ist da, bitte montieren": the work is still wanted. */
function isSupplied({ text, next }: Said): boolean {
  const service = serviceIn(text);
  const isLaid = service && ["verlegen", "montieren"].some((verb) => isContextOf(verb, service));
  if (!isLaid || NOT.test(text)) return false;
  const said = words(next?.text);
  const isBought = says("bought", text) && (hasFigure(text) || words(text).some(isMaking));
  return isBought || (said.some(isMaking) && !said.some(isThing));
}

/** "Montage im April" */
function isDate(text: string): boolean {
  const [task = "", ...others] = naming(text);
  return WHEN.test(text) && isMaking(task) && others.length === 0;
}
const WHEN = /\s(?:im|ab|bis|en|d[eè]s|n[eë])\s+\p{L}+[\s.]*$/iu;
/** But "wäre schön" and "merrni me vete" (take it with you) are wishes. */
const THERE = new RegExp(`${form("there")}(?<!schön|me vete)[\\s.]*$`, "iu");
const NOT =
  /^\s*(?:wann kommt|wie lange|combien de temps|keine?n?|pas de|aucune?)\s|^(?:\s*\p{L}+){1,2}\s+(?:nicht|pas|jo)[\s.]*$/iu;

/** The most words of a work that nobody knows. What is longer is talk. */
const MOST_UNKNOWN = 4;

/** What is only named may be talk. */
export function isWanted(text: string, said: Said, isNext: boolean, isList: boolean): boolean {
  if (hasFigure(text)) return scoreOf(text) > 0 || removes(text);
  if (asksForWork(text) || isToGo(text)) return true;
  const isKnown = scoreOf(text) >= THING;
  const named = naming(meant(isKnown ? text : text.replace(WHERE, "")));
  const isShort = named.length > 0 && named.length <= MOST_UNKNOWN;
  if (says("fault", meant(text)) && (isKnown || isShort)) return true;
  if (isKnown)
    return (isShort && isRequest(text) && !says("office", text)) || isNamed(text, said, isList);
  const isDone = says("task", text) || named.some((word) => isMaking(word) || isRemoval(word));
  // "Ein Angebot für Spülmaschine anschliessen"
  const wish = isDone ? text.replace(OFFER, "") : text;
  if (!isShort || says("office", wish)) return false;
  if (wish !== text) return true;
  // "Treppe abschleifen"
  if (named.some((word) => isThing(word) || namesSide(word)) && named.some(isVerb)) return true;
  const isIn = said.before !== undefined;
  const isOne = namesOne(text);
  if (isList) return isIn || hasVerb(text);
  if (says("asks", text)) return isDone || isOne || named.some(isThing);
  return isNext && (isDone || (isIn && isRequest(text)) || (isOne && (isIn || MORE.test(text))));
}

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isNamed(text: string, { before, next }: Said, isList: boolean): boolean {
  if (isList || [MORE, WITH_ONE].some((sign) => sign.test(text))) return true;
  if (namesOne(text) || says("new", text) || says("asks", text)) return true;
  if (!before && !next) return OFFER.test(text);
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  const [thing = "", ...others] = naming(text.replace(WHERE, "").replace(WITH, ""));
  return others.length === 0 && isThing(thing);
}
/** "Edhe interneti ne 4 dhoma" */
export const MORE = new RegExp(`^\\s*${form("joint", "also")}\\s`, "iu");
export const WHERE = new RegExp(`\\s${form("where")}\\s.*$`, "iu");
export const WITH_ONE = new RegExp(`^\\s*${form("with")} (?:${form("one")}|einer)\\s`, "iu");
export const WITH = new RegExp(` ${form("with")} .*`, "iu");
