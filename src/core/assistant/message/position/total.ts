// An amount that stands beside a quantity: the price of one, or the sum for all.

import { joined } from "../../../base/text.ts";
import { isCleaning, serviceNamed } from "../../library/index.ts";
import { distance, usualPrice } from "../../library/usual.ts";
import { says } from "../../words/lexicon.ts";
import type { Open } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { isSameThing } from "../roles.ts";
import { COUNTED } from "./figure.ts";
import type { Piece } from "./position.ts";
import { isSingular } from "./singular.ts";

/** Labour costs the same whatever is done. */
const LABOUR: Readonly<Record<string, number>> = { Std: 55, Tag: 450 };
/** "24 Fenster putzen, 180 €", "Büro reinigen 150 m², 90 €" */
const CLEANED: Readonly<Record<string, number>> = { Stk: 8, "m²": 3 };
/** Of a work that nobody knows */
const UNKNOWN: Readonly<Record<string, number>> = { "m²": 40, lfm: 35, "m³": 90 };
/** A bag of plaster or cement */
const BAG = 12;
/** For less than the first no piece is set: "12 Türgriffe, 45 €" is the price of one, if it isn't above the second. */
const [LEAST, LITTLE] = [5, 100];
/** So many times too much is no small mistake. */
const MANY = 10;
/** That part of what a work may cost is no price of it. */
const NOTHING = 40;
/** "Wände streichen für 480 €" is no square metre. */
const MOST = 4;

const isThinkable = (price: number, usual: number) => price < usual * MANY && price > usual / MANY;

interface Paid {
  /** For one unit */
  price: number | null;
  isSure: boolean;
}

const UNSURE: Paid = { price: null, isSure: false };

/** As much nearer the sum for all is, where he says so. */
const SAID = 1;
const CLEAR = 0.7;
/** Five times as much as usual */
const FAR = Math.log(5);

/** What one costs: that of the firm, else that of the standard service. Most pieces cost anything. */
const usualOf = ({ text, unit, match, lib }: Piece): number | undefined =>
  (match && standardUnit(match.unit) === unit && match.price) ||
  (lib && usualPrice(lib, unit)) ||
  (isCleaning(`${text} ${lib?.de ?? ""}`) && CLEANED[unit ?? ""]) ||
  (unit === "Sack" ? BAG : LABOUR[unit ?? ""]);

function priceOfOne(open: Open, item: Piece): Paid {
  const { amount, told } = open;
  if (item.qty === 1) return { price: amount, isSure: true };
  const each = Math.round((amount / item.qty) * 100) / 100;
  const ofAll = { price: each, isSure: true };
  if (says("together", told)) return ofAll;
  const usual = usualOf(item);
  if (usual) return ofKnown(open, item.qty, usual, ofAll);
  const most = UNKNOWN[item.unit ?? ""];
  return most ? ofUnknown(open, most, ofAll) : ofPieces(open, item, ofAll);
}

interface Each extends Paid {
  price: number;
}

function ofKnown({ amount, isForAll }: Open, qty: number, usual: number, ofAll: Each): Paid {
  const one = distance(amount, usual);
  const all = distance(ofAll.price, usual) - (isForAll ? SAID : 0);
  // "Büro reinigen 150 m², 90 €" is far from usual, but nobody pays so many times as much.
  if (qty >= MANY && Math.min(one, all) > FAR) {
    const [isOne, isSum] = [amount, ofAll.price].map((price) => isThinkable(price, usual));
    if (isOne === isSum) return UNSURE;
    return isOne ? { price: amount, isSure: true } : ofAll;
  }
  const isClear = Math.abs(one - all) >= CLEAR;
  return one <= all ? { price: amount, isSure: isClear } : { ...ofAll, isSure: isClear };
}

/** Only where one of the two is out of the question: the wrong one may be so many times too much. */
function ofUnknown({ amount, isForAll }: Open, usual: number, ofAll: Each): Paid {
  // "Tavanet 60 m² 16 fr": nobody works for a quarter of a franc.
  if (ofAll.price < usual / NOTHING) return { price: amount, isSure: true };
  // "Muret 120 m² 1200 euro"
  if (amount > usual * MANY) return ofAll;
  return isForAll && distance(amount, usual) - distance(ofAll.price, usual) > CLEAR - SAID
    ? ofAll
    : UNSURE;
}

function ofPieces({ amount, isForAll }: Open, { unit, lib }: Piece, ofAll: Each): Paid {
  if (!COUNTED.has(unit)) return UNSURE;
  if (ofAll.price >= LEAST) return isForAll ? ofAll : UNSURE;
  // "300 Fliesen, 600 €", "200 Schrauben, 30 €": bought, not set
  const isSet = lib !== null && COUNTED.has(lib.unit);
  return isSet && amount < LITTLE ? { price: amount, isSure: !isForAll } : UNSURE;
}

/** Gives a position its price. Where that isn't sure, the amount is shown beside it. */
export function payFor(item: Piece, open: Open): void {
  const isUncounted = item.noQty && item.qty === 1;
  const usual = usualOf(item) ?? UNKNOWN[item.unit ?? ""] ?? open.amount;
  if (isUncounted && !open.isLimit && (!item.unit || open.amount > MOST * usual))
    Object.assign(item, { unit: "pauschal", noQty: false });
  const { price, isSure } = open.isLimit ? UNSURE : priceOfOne(open, item);
  const isOfOne = price === open.amount;
  // Nobody knows how many it is divided by.
  const isKnown = isOfOne || !item.noQty;
  if (isKnown) item.price = price;
  if (!isKnown || !isSure) item.also = joined(", ", item.also, open.told);
  if (!isOfOne || open.isForAll) item.total = open.told;
  if (!isOfOne && isKnown) item.sum = open.amount;
}

/** "Wände 70 m² für 500 €" are no 70 × 7.14 €: a sum that can't be divided to the cent is paid as one. */
export function asLumpSum(item: Piece): void {
  const { sum, qty, unit, price } = item;
  if (!sum || price === null || Math.abs(price * qty - sum) < 0.005) return;
  const size = `${String(qty).replace(".", ",")} ${unit === "lfm" ? "m" : unit}`;
  Object.assign(item, { qty: 1, unit: "pauschal", unitGiven: true, price: sum, size });
  item.text = joined(", ", item.text, size);
}

/** "2 WC montieren", where the firm is paid a lump sum for one: "WC montieren" */
export function asLumpSums(item: Piece): void {
  const { match, lib, unit, price, text } = item;
  const service = lib && serviceNamed(lib.de);
  const isCount = unit === "Stk" || unit === "Fahrt";
  if (!isCount || price !== null || !match || !service) return;
  const said = words(text);
  const named = words(`${match.name} ${match.nameFr}`);
  // "Küche" and "Küchen", but not "Fenster" and "Fenstern"
  const isOneOf = (one: string) =>
    said.some((all) => all.length > one.length && isSameThing(one, all) && !/e[lr]n$/.test(all));
  const isOne = named.some(isOneOf) || isSingular(match.name, service, "de");
  if (isOne && standardUnit(match.unit) === "pauschal") item.unit = "pauschal";
}

export const SENTENCE = /\n|;|[.!?]\s/;

/** "20 m² Laminat und 40 m² Wände für 1200 €": the sum is that of both. */
export function heedTotals(letter: string, items: readonly Piece[]): void {
  for (const [at, item] of items.entries()) {
    if (!item.total || item.price === null) continue;
    if (!item.sum && !says("together", item.total)) continue;
    const [before = "", behind = ""] = letter.split(item.total);
    const sentence = before.split(SENTENCE).at(-1) ?? "";
    const said = words(sentence);
    // "Zusammen 1200 €", in a sentence of its own
    const isOfAll = says("together", item.total) || sentence.trim() === "";
    // Nobody adds up a single thing: "WC 300 € und eine Dusche, zusammen 900 €"
    const isOpen = (price: number | null) => price === null || (isOfAll && item.qty === 1);
    const isThere = ({ text, qty, unit, price }: Piece) =>
      isOpen(price) &&
      (isOfAll ||
        words(text).every((word) => said.includes(word)) ||
        figuresIn(sentence).some((figure) => figure.qty === qty && figure.unit === unit));
    // "Zusammen 1200 € für 20 m² Laminat und eine Tür"
    const next = words(behind.split(SENTENCE)[0]);
    const isNext = ({ text }: Piece) => words(text).every((word) => next.includes(word));
    const areNext =
      isOfAll && isNext(item) && items.some((other) => other !== item && isNext(other));
    if (!areNext && !items.slice(0, at).some(isThere)) continue;
    item.price = null;
    if (!item.also.includes(item.total)) item.also = joined(", ", item.also, item.total);
  }
}
