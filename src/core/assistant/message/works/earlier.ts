// A part that names something, but tells more of a work before or waits for the next one.

import { joined } from "../../../base/text.ts";
import { carries, isCleaning, isContextOf, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import {
  besidesPlaces,
  hasFigure,
  hasMeasure,
  hasVerb,
  isBroken,
  isColour,
  isSameThing,
  isSurface,
  isThing,
  loneFigure,
  namesAppliance,
  namesOne,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  removes,
  scoreOf,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isClose, THEN } from "./joints.ts";
import { AND } from "./taken/quantity.ts";
import type { Reading, Told } from "./taken/reading.ts";
import { isOnSurface } from "./taken/surface.ts";
import { coreOf } from "./told.ts";
import type { Part, Work } from "./types.ts";
import { isStranger, verbIn } from "./verbs.ts";
import { ME_DO, WITH_ONE } from "./wanted.ts";

/** Whether it tells more of a work before, or waits for the next one. */
export function isOfEarlier(reading: Reading, said: Told, text: string, isEnum: boolean): boolean {
  const { works, start, isList } = reading;
  const { last, earlier, next, joint } = said;
  // "Raufaser runter, dann Malervlies an die Wände", "alte Fliesen entfernen, mit neuen Fliesen"
  const isNext = THEN.test(joint) || says("new", text);
  if (last && removes(last.text) && isNext && naming(text).length > 0) return false;
  if (last && isDetail(text, said, last, isList, isEnum)) last.text += `${joint}${text}`;
  else if (last && (isLaidThere(last.text, text) || isDoneWith(last.text, said.text)))
    last.text += ` ${said.text.trim()}`;
  // "Ein Einbauschrank, 3 m breit, mit Schiebetüren"
  // "Isolation des combles, 90 m², laine soufflée"
  else if (
    last &&
    (isPartOfPiece(last.text, text) || isMadeSo(last, text, joint) || isKindOf(last.text, said))
  )
    last.details = joined(", ", last.details, text.trim());
  // "Wände und Decke streichen 60 m²" has one quantity for both.
  else if (next && isSide(reading, said) && !hasFigure(text) && areMeasured(reading, said, next))
    reading.open += (said.behind ? said.text : text) + next.joint;
  else if (last && isItsProblem(last.text, text)) {
    last.text += `${joint}${text}`;
    last.isAsked = true;
  }
  // "Griffe ersetzen, 6 Fenster": nobody wants new windows.
  else if (last && isOnThem(last.text, said.text)) last.text += `, ${said.text.trim()}`;
  else if (covers(works.slice(start), text)) return true;
  else if (earlier && countsIt(earlier.text, text))
    earlier.text += `, ${text.slice(Math.min(...figuresIn(text).map(({ from }) => from)))}`;
  else return false;
  return true;
}

const isOnThem = (work: string, text: string) =>
  says("fitting", work) &&
  !hasFigure(work) &&
  hasFigure(text) &&
  !hasVerb(text) &&
  !says("task", text) &&
  !says("new", text) &&
  naming(text).length === 1;

/** But "Wände und Decke streichen, Parkett schleifen 20 m²" tells nothing of the walls. */
function areMeasured({ parts }: Reading, { text }: Told, next: Part): boolean {
  const at = parts.indexOf(next);
  const isDone = (part: Part) => hasVerb(part.text);
  // "Peindre les murs et les plafonds, 95 m²"
  const [first, more] = hasVerb(text) ? [at + 1, 0] : [at, 1];
  const end = parts.findIndex((part, i) => i >= first && isDone(part));
  const own = end < 0 ? parts.slice(at) : parts.slice(at, end + more);
  const behind = more && end >= 0 ? loneFigure(parts[end + 1]?.text ?? "") : null;
  const above = parts.slice(0, at).filter((part) => !isDone(part));
  return behind !== null || [...above, ...own].some((part) => hasMeasure(part.text));
}

/** "Wir haben ein Problem mit dem Waschbecken, das Wasser läuft nicht ab" */
const isItsProblem = (last: string, text: string) =>
  PROBLEM.test(last) &&
  says("fault", meant(text)) &&
  !naming(text).some(isThing) &&
  // "… und im Bad tropft der Hahn"
  words(text).every((word) => !namesRoom(word) || words(last).includes(word));
const PROBLEM = /(?<!\p{L})probl[eè]m\p{L}* (?:mit|avec|me) /iu;

/** "Wände" before "Decke streichen", and "peindre les murs" before "les plafonds, 140 m²" */
function isSide({ parts }: Reading, { text, next }: Told): boolean {
  if (!next) return false;
  if (isSurface(text))
    return isClose(next.joint) ? words(next.text).some(namesSurface) : isOnSurface(next.text);
  const behind = parts[parts.indexOf(next) + 1]?.text ?? "";
  const isSized = hasMeasure(next.text) || loneFigure(behind) !== null;
  return isClose(next.joint) && isSized && isSurface(next.text) && isOnSurface(text);
}

/** "Terrasse 20 m², neue Platten verlegen" */
function isLaidThere(place: string, text: string): boolean {
  const service = hasMeasure(place) && !hasVerb(place) ? serviceIn(place) : null;
  const things = naming(text).filter((word) => !isVerb(word));
  const isOf = (word: string) => service !== null && isContextOf(word, service);
  return things.length > 0 && things.every(isOf) && !hasFigure(text) && !serviceIn(text);
}

/** "Fassade 200 m², mit Dämmung": what a side that was only measured gets */
function isDoneWith(side: string, text: string): boolean {
  if (serviceIn(side) || !hasMeasure(side) || hasFigure(text) || !QUALITY.test(text)) return false;
  const service = serviceIn(`${side} ${text}`);
  return (
    service?.unit === "m²" &&
    words(side).some((word) => namesSide(word) && isContextOf(word, service))
  );
}

/** "Terrasse, mit Betonplatten", but "Fassade dämmen, mit neuem Putz" is two works. */
function isDetail(
  text: string,
  { joint, behind, next }: Told,
  last: Work,
  isList: boolean,
  isEnum: boolean,
): boolean {
  // "5 Innentüren inkl. Zargen", "Innentüren inkl. Zargen 7 Stk"
  const [size] = figuresIn(text);
  const own = serviceIn(last.text);
  const isItsSize = !hasFigure(last.text) && size?.unit === own?.unit;
  const isOfIt =
    /inkl/iu.test(joint) && scoreOf(text) === 0 && !hasVerb(text) && !removes(last.text);
  if (isOfIt && (size ? isItsSize : own && own === serviceIn(`${last.text} ${text}`))) return true;
  // "Trockenbauwand, doppelt beplankt, 45 m²"
  const isBetween = next && /^,/.test(joint) && figuresIn(loneFigure(next.text) ?? "")[0]?.unit;
  const isIts = own ? own.unit === isBetween : isMaterial(text);
  if (isBetween && isIts && !hasFigure(last.text) && !hasFigure(text))
    return (scoreOf(text) === 0 || isMaterial(text)) && !hasVerb(text) && !namesOne(text);
  // "Ein Zaun, mit einer Gartentür"; "Dielen 48 m² schleifen, oben kommt Kork hinein, 36 m²"
  if (hasFigure(text) || WITH_ONE.test(text) || (next && loneFigure(next.text))) return false;
  const service = serviceIn(`${last.text} ${text}`);
  const isSame = service === serviceIn(last.text);
  const isDone = says("task", text) || ME_DO.test(text) || words(text).some(isVerb);
  if (QUALITY.test(text) && !isDone && isSame) return true;
  // "Fichte weiss"
  const said = besidesPlaces(text);
  const isThing =
    (isEnum && NOUN.test(text)) ||
    THE_NOUN.test(text) ||
    namesOne(text) ||
    hasVerb(text) ||
    // "1 Balkon, Backofen ist ziemlich dreckig"
    (isBroken(text) && said.some(namesAppliance)) ||
    said.length > 2;
  const isFree = ![behind, isList, isThing, AND.test(joint), says("office", text)].some(Boolean);
  return isFree && (scoreOf(text) === 0 || said.some(isColour));
}
const isMadeSo = (last: Work, text: string, joint: string) =>
  /^,/.test(joint) && hasMeasure(last.text) && MADE_SO.test(text) && scoreOf(text) === 0;
const MADE_SO = /^\s*\p{Ll}+ \p{L}+ée?s?[\s.]*$/u;
/** "Zaun zur Strasse hin, 18 m, Doppelstabmatten 1,60 hoch": what kind the measured thing is */
function isKindOf(work: string, { text: said, joint, before, next }: Told): boolean {
  const text = said.replace(HEIGHT, "");
  const isEnd = !next || (text !== said && !loneFigure(next.text));
  const [kind = "", ...others] = words(text);
  const isBare = isEnd && /^,\s*$/.test(joint) && others.length === 0 && !hasVerb(text);
  const isBehind = loneFigure(before?.text ?? "") !== null || hasMeasure(before?.text ?? "");
  if (!isBare || !isBehind || !hasMeasure(work) || !kind) return false;
  const service = serviceIn(kind);
  const isIts = (word: string) =>
    service !== null && service.unit !== "Stk" && isThing(word) && carries(word, service);
  // But "Dachrinne 12 m, Fallrohre" are two.
  const isOther = namesSurface(kind) || /rohre?$|^descente/.test(kind);
  return !isOther && !words(work).includes(kind) && words(work).some(isIts);
}

const HEIGHT =
  /[\s,(]+(?:(?:h[öo]he|hauteur|lart[ëe]si) (?:de )?\d[\d.,]* ?(?:m|cm)?|\d[\d.,]* ?(?:m|cm|meter|m[èe]tres?|metra)? ?(?:hoch|de haut(?:eur)?|(?:[ei]|t[ëe]) lart[ëe]))\)?(?=[\s.]*$)/iu;

/** "Fensterbänke, Marmor, 6 Stück" */
const isMaterial = (text: string) => naming(text).every((word) => says("material", word));
/** What a single thing comes with, but not "mit neuem Putz" or "mit einer Gartentür" */
const isPartOfPiece = (piece: string, text: string) =>
  /^St/.test(serviceIn(piece)?.unit ?? "") &&
  QUALITY.test(text) &&
  !hasVerb(piece) &&
  !hasVerb(text) &&
  !hasFigure(text) &&
  !says("new", text) &&
  !WITH_ONE.test(text);
const QUALITY = new RegExp(`^\\s*${form("quality")}\\s|\\s(?:compris|inclus)e?s?[\\s.]*$`, "iu");

/** "Glaswand": in a list it is a thing of its own. */
export const NOUN = /^\s*\p{Lu}\p{Ll}+[\s.]*$/u;

/** "3 Steckdosen, den Herdanschluss" */
const THE_NOUN = /^\s*(?:den|die|das) \p{Lu}\p{L}+[\s.]*$/u;

/** "5 m² Boden und 22 m² Wand, alles fliesen" */
function covers(works: readonly Work[], text: string): boolean {
  const bare = works.filter((work) => isSurface(work.text));
  if (bare.length === 0 || hasFigure(text) || serviceIn(text)?.unit !== "m²") return false;
  // "Boden 7 m², Wände 26 m², Trennwand Glas"
  if (!hasVerb(text) && !says("all", text) && !says("asks", text)) return false;
  // "Wand 24 m², Boden 6 m², die Decke streichen"
  if (!says("all", text) && words(text).some(namesSurface)) return false;
  // "Murs 95 m², reboucher les trous"
  if (naming(text).some(isUnknown)) return false;
  for (const work of bare) {
    work.text = withVerb(work.text, coreOf(text));
    work.isAsked = true;
  }
  return true;
}

export const isUnknown = (word: string) =>
  isStranger(word) && !namesSurface(word) && !namesPlace(word) && !says("anyhow", word);

/** "Fensterreinigung im Haus, 22 Fenster", "Fenster putzen. 6 grosse Scheiben", "die Fenster, das sind 4 Stück" */
function countsIt(work: string, text: string): boolean {
  const [thing = "", ...others] = naming(text.replace(WITH_ITS, ""));
  if (thing === "" || others.length > 0 || !hasFigure(text)) return false;
  // "Wintergarten putzen" above "Bauendreinigung 570 m²"
  if (hasFigure(work) || says("new", text) || /\p{L}{3}reinigung$/u.test(thing)) return false;
  const service = isCleaning(work) ? serviceIn(work) : null;
  // "Planter une haie de lauriers ? 15 plants"
  if (PLANTS.test(thing) && /^Pflanz/.test(serviceIn(work)?.de ?? "")) return true;
  // "Pastrim me presion" above "pastrim me presion 40 m²"
  if (isVerb(thing)) return false;
  const isSame =
    service !== null && service === serviceIn(withVerb(thing, verbIn(work) ?? "reinigen"));
  const isIn = (word: string) =>
    isSameThing(word, thing)
      ? hasVerb(work)
      : word.length > thing.length + 2 && word.startsWith(thing);
  return isSame || says("amounts", text) || words(work).some(isIn);
}

const PLANTS = /^(?:plants?|pflanzen|setzlingen?|fidan\p{L}*)$/u;

/** "12 Fenster inkl. Rahmen" */
const WITH_ITS = new RegExp(`\\s${form("included", "with")}\\p{L}*\\.?\\s.*$`, "iu");
