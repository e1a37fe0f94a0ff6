// One size for several works of a sentence: the total, "30 m² Wand- und Bodenfliesen", the ceilings of the rooms.

import { isCleaning, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { type Figure, figuresIn, without } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { kindOf } from "../halves.ts";
import {
  asWritten,
  hasFigure,
  hasMeasure,
  isOnWindows,
  isSameThing,
  measureIn,
  namesOne,
  namesRoom,
  namesSurface,
  naming,
  serviceIn,
} from "../roles.ts";
import { isClose } from "./joints.ts";
import { countIn, EACH_BEFORE, EACH_BEHIND } from "./several.ts";
import { isTotal, sumOf } from "./sizes.ts";
import { VERB } from "./told.ts";
import type { Part, Work } from "./types.ts";

/**
 * "Façade : nettoyage, fissures et peinture, en tout 160 m²": the size of all works of a sentence. It is sure for those
 * on the same thing, and proposed for the others.
 */
export function addTotal(works: readonly Work[], parts: readonly Part[]): void {
  const said = parts.findLast(({ text }) => isTotal(text))?.text ?? "";
  const total = figuresIn(said).find(({ kind }) => kind === "measure");
  if (!total?.unit || total.unit === "Stk") return;
  const isIt = ({ qty, unit }: Figure) => qty === total.qty && unit === total.unit;
  const alike = works.filter(
    ({ text, isAsked, isTold }) =>
      isAsked &&
      !isTold &&
      (serviceIn(text)?.unit ?? total.unit) === total.unit &&
      // "Büroreinigung und 14 Fenster putzen, insgesamt 160 m²": the windows have their number.
      !(isOnWindows(serviceIn(text)) && countIn(text) > 1) &&
      figuresIn(text).every((figure) => isIt(figure) || figure.kind === "count"),
  );
  const hasIt = ({ text }: Work) => figuresIn(text).some(isIt);
  if (alike.length < 2 && alike.every(hasIt)) return;
  // "Peinture des murs et plinthes, total 120 m²": no skirting is measured like that.
  for (const work of works.filter((other) => hasIt(other) && !alike.includes(other)))
    work.text = without(work.text, figuresIn(work.text).find(isIt));
  const isDoing = (text: string, word: string) =>
    isVerb(word) ||
    // "Nettoyage haute pression"
    isCleaning(serviceIn(word)?.de ?? "") ||
    (VERB.test(asWritten(text, word) ?? word) && !namesRoom(word));
  const thingsOf = ({ text }: Work) => naming(text).filter((word) => !isDoing(text, word));
  for (const work of alike) {
    const others = alike.filter((other) => other !== work).flatMap(thingsOf);
    const isShared = (word: string) =>
      others.some((other) => isSameThing(other, word)) ||
      // "3 Zimmer Laminat raus und neues rein", but not "Zimmer und Flur"
      (namesRoom(word) && !others.some(namesRoom));
    if (!hasIt(work)) work.text += ` ${measureIn(said)}`;
    work.isSum ||= others.length > 0 && !thingsOf(work).every(isShared);
  }
}

/** "30 m² Wandfliesen und Bodenfliesen", "6 Innentüren und Außentüren": nobody knows how many of each. */
export function shareSize(works: readonly Work[], parts: readonly Part[]): void {
  const [, joined] = parts.filter(({ text }) => kindOf(text));
  for (const [at, last] of works.entries()) {
    const first = works[at - 1];
    const [one, other] = [kindOf(first?.text ?? ""), kindOf(last.text)];
    if (!first || !joined || !isClose(joined.joint) || !one || one.kind !== other?.kind) continue;
    const [before, ...more] = figuresIn(first.text);
    const [behind, ...others] = figuresIn(last.text);
    const figure = before ?? behind;
    const isOfBoth = before ? before.from < one.at : behind && behind.from > other.at;
    // "Carrelage au sol et aux murs, 22 m² pour les murs"
    const isOfLast = !before && words(last.text.slice(figure?.to)).some(namesSurface);
    if (!figure || !isOfBoth || isOfLast || (before && behind) || more.length + others.length > 0)
      continue;
    const open = before ? last : first;
    open.text = `${String(figure.qty).replace(".", ",")} ${figure.unit ?? ""} ${open.text}`;
    first.isSum = true;
    last.isSum = true;
  }
}

/** "Laminat und Parkett, je 30 m²": so much of both */
export function shareEach(works: readonly Work[], parts: readonly Part[]): void {
  const said = parts.at(-1)?.text ?? "";
  const [figure, more] = figuresIn(said);
  const before = works.slice(0, -1);
  if (!figure || more || figure.kind === "lump" || before.some(({ text }) => hasFigure(text)))
    return;
  const isEach =
    EACH_BEFORE.test(said.slice(0, figure.from)) || EACH_BEHIND.test(said.slice(figure.to));
  const unit = figure.unit ?? "Stk";
  const isSoMeasured = ({ text, isAsked }: Work) =>
    isAsked && !namesOne(text) && (serviceIn(text)?.unit ?? unit) === unit;
  // "Ein Sicherungskasten und in 3 Zimmern je 4 Steckdosen": only of those
  const isOfLast = naming(said.slice(figure.to)).some((word) => !isVerb(word));
  if (!isEach || isOfLast || !hasFigure(works.at(-1)?.text ?? "")) return;
  for (const work of before.filter(isSoMeasured))
    work.text += ` ${said.slice(figure.from, figure.to)}`;
}

/** "2 Mann und einen Lieferwagen für 5 Stunden": they work as long. */
export function shareHours(works: readonly Work[], parts: readonly Part[]): void {
  const hoursIn = (text = "") => figuresIn(text).find(({ unit }) => unit === "Std");
  const last = parts.find(({ text, joint }) => isClose(joint) && hoursIn(text));
  if (!last) return;
  const isCrew = ({ text }: Work) =>
    says("people", text) && (says("asks", text) || countIn(text) > 1) && !hasMeasure(text);
  for (const work of works.filter(isCrew)) work.text += ` ${measureIn(last.text)}`;
}

/** "Zimmer 4 x 5 m, Wände und Decke streichen": the room's floor is as large as its ceiling. */
export function sizeCeiling(works: readonly Work[], parts: readonly Part[]): void {
  sizeByRooms(works);
  for (const wall of works) {
    const [figure, more] = figuresIn(wall.text);
    const before = wall.text.slice(0, figure?.from);
    const isRooms =
      words(`${wall.text} ${wall.details ?? ""}`).filter(namesRoom).length < 2 &&
      !words(before).some(namesSurface);
    if (figure?.unit !== "m²" || more || !isRooms || !says("wall", wall.text)) continue;
    const flat = works.filter(({ text }) => says("ceiling", text) && !hasFigure(text));
    if (flat.length === 0) continue;
    // "Kinderzimmer 14 m², Schlafzimmer 18 m², Wände und Decken streichen": the ceilings of both
    const rooms = works
      .slice(0, works.indexOf(wall))
      .filter(({ text }) => hasMeasure(text) && words(text).some(namesRoom) && isPlain(text));
    const all = rooms.reduce((sum, { text }) => sum + (figuresIn(text)[0]?.qty ?? 0), figure.qty);
    const size = rooms.length > 0 ? `${String(all).replace(".", ",")} m²` : measureIn(wall.text);
    for (const work of flat) {
      work.text += ` ${size}`;
      if (rooms.length === 0) continue;
      work.details = [...rooms, wall].map(({ text }) => measureIn(text)).join(" + ");
      // "Wohnzimmer (28 m²), Flur und Küche (12 m²)": nobody measured the ceiling of the corridor.
      work.isSum = parts.some(({ text }) => words(text).some(namesRoom) && !hasMeasure(text));
    }
    // Like those of the rooms before, its walls measure more than its floor.
    if (rooms.length > 0) wall.isSum = true;
    else {
      wall.text = wall.text.slice(0, figure.from) + wall.text.slice(figure.to);
      wall.isSum = false;
    }
  }
}

/** "Wohnzimmer (28 m²) und Flur streichen, Wände und Decke": at least what was measured */
function sizeByRooms(works: readonly Work[]): void {
  const isOpen = ({ text }: Work) => says("ceiling", text) && !hasFigure(text);
  const isSized = ({ text }: Work) => says("wall", text) && hasFigure(text);
  const rooms = works.filter(
    ({ text }) => hasMeasure(text) && words(text).some(namesRoom) && isPlain(text),
  );
  if (rooms.length === 0 || works.some(isSized)) return;
  const size = sumOf(rooms.map(({ text }) => measureIn(text)).join(", "), "m²");
  for (const work of works.filter(isOpen))
    Object.assign(work, { text: `${work.text} ${size}`, isSum: true });
}

const isPlain = (text: string) =>
  serviceIn(text)?.de === "Wände streichen" && !words(text).some(namesSurface);
