// Whether the quantities of the finished positions stand in the letter, and what it measures in a position. Nobody is
// asked how they were read: this finds what went wrong there.

import { joined } from "../../../base/text.ts";
import { isCleaning, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { folded, norm, words } from "../../words/text.ts";
import { withNumbers } from "../marks.ts";
import { inShort } from "../position/inShort.ts";
import type { Piece } from "../position/position.ts";
import { isPlace, isThing, namesPlace, namesRoom, namesSurface, naming } from "../roles.ts";
import { listsOfOne } from "../works/each.ts";
import { allOf } from "../works/patterns.ts";
import { isStain } from "../works/statements.ts";
import { isOfMore } from "./less.ts";
import { type Measured, measuredIn } from "./measured.ts";
import { isMisread } from "./misread.ts";
import { checkOften } from "./often.ts";
import { hasLostUnit, isAmongParts, isCutNumber, isCutOff, isOfOther } from "./others.ts";
import { COUNTED, clauseAt, isUnwanted, nearest, SENTENCES } from "./place.ts";
import { checkPrices } from "./prices.ts";
import { isOfRoom, isOfSomeRoom } from "./rooms.ts";
import {
  isSame,
  isTimes,
  isWorkedOut,
  numbersIn,
  numbersOfTwo,
  productsIn,
  sizesOfOne,
  timesAll,
} from "./worked.ts";

/** Marks quantities that the customer doesn't plainly say, and the positions beside which he measures what none has. */
export function checkFigures(letter: string, items: readonly Piece[]): void {
  const text = folded(letter);
  const sentences = text.split(SENTENCES);
  // Also "Zimmer 3", whose number no work is to have
  const numbered = sentences.filter((sentence) => numbersIn(withNumbers(sentence)).length > 0);
  const lists = listsOfOne(text);
  const written = new Set(numbersIn(text));
  const isDerived = ({ qty }: Piece) => qty !== 1 && !written.has(qty);
  const isOfSentence = (item: Piece) => (sentence: string) =>
    isOfOneOnly(item, sentence) ||
    isOfSomeRoom(item, sentence, items) ||
    isOfMore(item, sentence, items) ||
    isOfOther(item, sentence);
  for (const item of items) {
    item.noQty ||=
      (isDerived(item) && !sentences.some((sentence) => isWorkedOut(item.qty, sentence))) ||
      isMisread(item) ||
      isAmongParts(item, sentences) ||
      isCutNumber(item, text) ||
      isCutOff(item, sentences) ||
      hasLostUnit(item, text) ||
      (isOnlyPlace(item) && items.length > 1 && !items.some(({ text }) => isCleaning(text))) ||
      lists.some((list) => isOfRoom(item, list)) ||
      numbered.some(isOfSentence(item));
    item.isUnsure ||= sentences.some((sentence) => hasOtherVerb(item, sentence));
  }

  checkPrices(letter, items);
  checkOften(letter, items);
  let next = 0;
  for (const sentence of sentences) {
    const from = text.indexOf(sentence, next);
    next = from + sentence.length;
    // What a room measures says nothing of a work elsewhere.
    if (ROOM.test(sentence) && isPlace(sentence.replace(ROOM, ""))) continue;
    const derived = items.filter(isDerived).filter(({ qty }) => isWorkedOut(qty, sentence));
    for (const measured of measuredIn(sentence))
      if (!isHeeded(measured, sentence, items, derived))
        showMeasured(measured, { letter, text, sentence, from }, items);
  }
}

/** "3 Teppiche, je 6 m²" in a row of 6 m², "deux trois prises" */
const isOfOneOnly = ({ qty }: Piece, sentence: string) =>
  (qty !== 1 && [sizesOfOne, timesAll].some((sizes) => sizes(sentence).includes(qty))) ||
  numbersOfTwo(sentence).includes(qty);

/** "Balkon 8 m²" beside other works: and what is done there? */
const isOnlyPlace = ({ text, match, lib }: Piece) =>
  !(match || lib || says("task", text)) &&
  naming(text).every((word) => namesPlace(word) || says("balcony", word));

/** "Die Einfahrt teeren, 6 x 9 m, und die Stützmauer, 8 x 1 m, verputzen": nobody wants another wall. */
const hasOtherVerb = ({ text }: Piece, sentence: string) =>
  ownVerbsIn(sentence).some(
    ({ 1: thing = "", 2: verb = "" }) =>
      isVerb(verb) && isThing(thing) && words(text).includes(thing) && !words(text).some(isVerb),
  );
const ownVerbsIn = allOf(
  /(?<!\p{L})(?:die|den|das) (\p{L}{4,})(?: \p{L}+)?,? (?:\d(?:(?! (?:die|den|das) )[^;.:])*|\([^()]*\)),? (\p{L}{4,}(?:en|ern|eln))(?=[\s?!]*$)/gu,
);

/** "Schlafzimmer (18 m²):" */
const ROOM = /\(?\d[\d.,]* ?(?:m2|m²|qm)\)? ?:\W*$/u;

// ---- What is measured, and in no position ----

/** "Flur 6 x 1,40 m" may stand there as 8,4 m². */
const productsAt = (sentence: string, at: number) =>
  productsIn(sentence).filter((it) => it.from <= at && at < it.to);

/** Whether a position has it, or was worked out with it. */
function isHeeded(
  { number, unit, at }: Measured,
  sentence: string,
  items: readonly Piece[],
  derived: readonly Piece[],
): boolean {
  const areas = productsAt(sentence, at).map(({ area }) => area);
  // "4 x 5 m", "14 m² und 16 m²", but not "Flur 3 x 1,5 m und Küche 4 x 3 m" in a row of 12 m²
  const isIn = ({ qty, unit: own }: Piece) =>
    (unit !== "Stk" || own === "Stk") && isWorkedOut(qty, sentence, [number, ...areas]);
  const isTold = ({ qty, text, also }: Piece) => {
    const said = numbersIn(folded(`${inShort(text)} ${also}`));
    return (
      isTimes(qty, sentence, number) ||
      (unit !== null && said.includes(number)) ||
      areas.some((area) => said.some((size) => isSame(size, area)))
    );
  };
  // "In 8 Bädern die Fugen erneuern, pro Bad 6 m": they are in the 48 m.
  const [, noun = ""] = words(sentence.slice(at));
  const isThere = unit === "Stk" && IN_THEM.test(sentence.slice(0, at)) && isPlace(noun);
  const isOfAllPlaces = ({ qty }: Piece) =>
    isThere && number > 1 && qty > number && qty % number === 0;
  return (
    derived.some(isIn) ||
    items.some((item) => item.qty === number || isTold(item) || isOfAllPlaces(item))
  );
}
const IN_THEM = /(?<!\p{L})(?:in|dans|ne)\s+$/u;

interface Place {
  letter: string;
  /** The letter without accents, letter for letter */
  text: string;
  sentence: string;
  /** Where the sentence begins */
  from: number;
}

/** Shows it beside the position that is told there, which may have lost its quantity. */
function showMeasured(
  { number, unit, at, end }: Measured,
  { letter, text, sentence, from }: Place,
  items: readonly Piece[],
): void {
  const clause = clauseAt(letter, from + at);
  const isOther = unit !== null && isOfTwo(letter.slice(0, from + at), letter.slice(from + end));
  if (!isOther && isUnwanted(clause)) {
    const work = items.find((item) => isWithout(item, clauseAt(text, from + at), number, unit));
    if (work) work.noQty = true;
    if (work) work.also = joined(", ", work.also, clause.trim());
    return;
  }
  const item = nearest(items, text, from + at);
  // "Zwei Tannen, die eine ist 10 m hoch, die andere 6": so many trees all the same.
  if (!item || (unit === null && COUNTED.has(item.unit ?? ""))) return;
  const [whole = { from: at, to: end }] = productsAt(sentence, at);
  const size = letter.slice(from + whole.from, from + whole.to).replace(/[\s.,]+$/, "");
  const said = isStain(clause.trim()) ? clause.trim() : size;
  // A second length is how high or how far.
  const isQuantity =
    unit === null || (unit === item.unit && unit !== "lfm" && !isStain(clause.trim()));
  // "La terrasse fait 15 m². Il faut peindre le mur": it has none yet.
  if (isQuantity && !(item.noQty && unit === "m²")) item.noQty = true;
  else if (!item.also.includes(said)) item.also = joined(", ", item.also, said);
}

/** "Sockelleisten 24 m den Teppich nehme ich raus": who declines what stands behind a size wants what it measures. */
function isOfTwo(before: string, behind: string): boolean {
  const [own = ""] = /(?<![^,;.!?\n])[^,;.!?\n]*$/u.exec(before) ?? [];
  const [, next = ""] = NEXT_THING.exec(behind) ?? [];
  const isNamed = isThing(norm(next)) || /(?:ture|age)$/iu.test(next);
  return isNamed && words(own).some(isThing) && !words(own).includes(norm(next));
}
const NEXT_THING = new RegExp(
  `^ (?:${form("article")} |l['’])?(?:${form("old")}\\p{L}* )?(\\p{L}{4,}) (?!${form("and")})`,
  "iu",
);

/** "Laminat 60 m², Küche 10 m² nicht": are the 10 m² in the 60? */
const isWithout = (item: Piece, clause: string, number: number, unit: string | null) =>
  item.unit === unit &&
  item.qty > number &&
  !words(item.text).some(namesRoom) &&
  naming(clause).some(namesRoom) &&
  !naming(clause.replace(/ de bains?/, "")).some((word) => isThing(word) || namesSurface(word));
