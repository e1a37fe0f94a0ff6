// An amount that stands beside a quantity: the price of one, or the sum for all.

import { joined } from "../../../base/text.ts";
import { isCleaning } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import type { Open } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import type { Piece } from "./position.ts";

/** What one usually costs, where the firm itself has no price for it. Pieces cost anything. */
const USUAL: Readonly<Record<string, number>> = {
  "m²": 40,
  lfm: 35,
  "m³": 90,
  Std: 55,
  Tag: 450,
};
const CLEANED = 8;
/** Below the first no piece is set, below the second few are: "12 Steckdosen, 45 €" is the price of one. */
const [LEAST, LITTLE] = [5, 25];
/** "Wände streichen für 480 €" is no square metre. */
const MOST = 4;

interface Paid {
  /** For one unit */
  price: number | null;
  isSure: boolean;
}

const UNSURE: Paid = { price: null, isSure: false };

/** Twice as much is as near as a quarter less: material may be in it, but nobody works for a third. */
function distance(price: number, usual: number): number {
  const ratio = Math.log(price / usual);
  return ratio < 0 ? -2 * ratio : ratio;
}
/** As much nearer the sum for all is, where he says so. */
const SAID = 1;
const CLEAR = 0.7;

const usualOf = ({ text, unit, match, lib }: Piece) =>
  (match && standardUnit(match.unit) === unit && match.price) ||
  // "24 Fenster putzen, 180 €"
  (unit === "Stk" && isCleaning(`${text} ${lib?.de ?? ""}`) ? CLEANED : USUAL[unit ?? ""]);

function priceOfOne({ amount, isForAll }: Open, item: Piece): Paid {
  const { qty } = item;
  if (qty === 1) return { price: amount, isSure: true };
  const usual = usualOf(item);
  const each = Math.round((amount / qty) * 100) / 100;
  const isEven = Math.abs(each * qty - amount) < 0.005;
  if (!usual) {
    if (each < LEAST) return { price: amount, isSure: !isForAll };
    if (isForAll) return { price: each, isSure: isEven };
    // Who writes "3 Stk" has a table of single prices.
    const isTable = item.unitGiven && each < 2 * LITTLE;
    return isTable || each < LITTLE ? { price: amount, isSure: isTable } : UNSURE;
  }
  const [ofOne, ofAll] = [distance(amount, usual), distance(each, usual) - (isForAll ? SAID : 0)];
  const isClear = Math.abs(ofOne - ofAll) >= CLEAR;
  return ofOne <= ofAll
    ? { price: amount, isSure: isClear }
    : { price: each, isSure: isClear && isEven };
}

/** Gives a position its price. Where that isn't sure, the amount is shown beside it. */
export function payFor(item: Piece, open: Open): void {
  const isUncounted = item.noQty && item.qty === 1;
  if (isUncounted && !open.isLimit && open.amount > MOST * (usualOf(item) ?? open.amount))
    Object.assign(item, { unit: "pauschal", noQty: false });
  const { price, isSure } = open.isLimit && !isUncounted ? UNSURE : priceOfOne(open, item);
  const isOfOne = price === open.amount;
  // Nobody knows how many it is divided by.
  const isKnown = isOfOne || !item.noQty;
  if (isKnown) item.price = price;
  if (!isKnown || !isSure) item.also = open.told;
  if (!isOfOne) item.total = open.told;
}

/** "20 m² Laminat und 40 m² Wände für 1200 €": the sum is that of both. */
export function heedTotals(letter: string, items: readonly Piece[]): void {
  for (const [at, item] of items.entries()) {
    if (!item.total || item.price === null) continue;
    const [before = ""] = letter.split(item.total);
    const sentence = before.split(/\n|;|[.!?]\s/).at(-1) ?? "";
    const said = words(sentence);
    // "Zusammen 1200 €", in a sentence of its own
    const isOfAll = says("together", item.total) || sentence.trim() === "";
    const isThere = ({ text, qty, unit, price }: Piece) =>
      price === null &&
      (isOfAll ||
        words(text).every((word) => said.includes(word)) ||
        figuresIn(sentence).some((figure) => figure.qty === qty && figure.unit === unit));
    if (!items.slice(0, at).some(isThere)) continue;
    item.price = null;
    if (!item.also.includes(item.total)) item.also = joined(", ", item.also, item.total);
  }
}
