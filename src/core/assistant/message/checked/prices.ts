// The prices and sums of the letter: none is lost, and what the customer wants to pay at most stands beside a position.

import { joined } from "../../../base/text.ts";
import { says } from "../../words/lexicon.ts";
import { amountsIn, cutPrice, type Open, WITH_TAX } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { folded, words } from "../../words/text.ts";
import { MARKS } from "../marks.ts";
import type { Piece } from "../position/position.ts";
import { payFor } from "../position/total.ts";
import { isOthersPrice } from "../works/refused.ts";
import { AS_WRITTEN, clauseAt, nearest } from "./place.ts";
import { isSame, numbersIn } from "./worked.ts";

/** "Mehr als 60 € pro m² sollte der Boden nicht kosten": what the user is to know where no position has that price. */
export function checkPrices(letter: string, items: readonly Piece[]): void {
  for (const clause of letter.split(AS_WRITTEN).flatMap((sentence) => sentence.split(/,(?!\d)/))) {
    checkSum(clause, letter, items);
    const { price, per, rest, told } = cutPrice(clause);
    const isTold = (item: Piece) =>
      item.price === price || numbersIn(folded(`${item.text} ${item.also}`)).includes(price ?? 0);
    if (price === null || !per || items.some(isTold)) continue;
    const item = nearest(items, folded(letter), letter.indexOf(clause));
    // "Tonte de gazon 300 m² pour 60 CHF par passage"
    const said = figuresIn(rest).length > 0 && told ? told : clause.trim();
    if (item) item.also = joined(", ", item.also, said);
  }
  checkAmounts(letter, items);
}

/** "Küche 4500 €, 12 Stunden Montage à 55 €": whatever else became of it, no amount of a letter is lost. */
function checkAmounts(letter: string, items: readonly Piece[]): void {
  const sum = items.reduce((sum, { price, qty }) => sum + (price ?? 0) * qty, 0);
  for (const { amount, at, told } of amountsIn(letter)) {
    // "Fenster putzen 80 €, Treppenhaus 120 €" in one row is charged as 80 €.
    const isTold = (item: Piece) =>
      isPaid(item, amount) || tells(item.price === null ? item : { ...item, text: "" }, amount);
    if (isSame(sum, amount) || items.some(isTold)) continue;
    const clause = clauseAt(letter, at).replace(MARKS, "").trim();
    const item = nearest(items, folded(letter), at);
    if (item) item.also = joined(", ", item.also, clause.length > LONGEST ? told : clause);
  }
}

/** "3 % Skonto bei Zahlung in 10 Tagen": the user has to know before he writes an offer. */
export function addDiscounts(letter: string, items: readonly Piece[]): void {
  for (const { 0: percent, index } of letter.matchAll(/\d+(?:[.,]\d+)? ?%/gu)) {
    const clause = clauseAt(letter, index).replace(MARKS, "").trim();
    const item = nearest(items, folded(letter), index);
    const isTold = items.some(({ text, also }) => `${text} ${also}`.includes(percent));
    if (item && !isTold && says("deducted", clause)) item.also = joined(", ", item.also, clause);
  }
}

/** "12 € pro m² inkl. MwSt.": no net price. "Alle Preise inkl. MwSt." says it of all. */
export function addTaxes(letter: string, items: readonly Piece[]): void {
  for (const { 0: taxed, index } of letter.matchAll(TAXED)) {
    const sum = amountsIn(letter).find(
      ({ at, told }) => at < index && /^[\s,(]*$/u.test(letter.slice(at + told.length, index)),
    );
    const paid = items.filter((item) => item.price !== null && (!sum || isPaid(item, sum.amount)));
    const other = paid.length === 0 && sum && nearest(items, folded(letter), index);
    for (const item of paid) item.also = joined(", ", item.also, joined(" ", sum?.told, taxed));
    if (other) other.also = joined(", ", other.also, taxed);
  }
}
const TAXED = new RegExp(WITH_TAX, "giu");

const isPaid = ({ price, qty }: Piece, amount: number) =>
  price === amount || isSame((price ?? 0) * qty, amount);

const tells = ({ text, also, total }: Piece, amount: number) =>
  numbersIn(folded(`${text} ${also} ${total ?? ""}`)).includes(amount);

/** What is shown of a clause beside a position */
const LONGEST = 60;

/** "Laminat 20 m². Wir hatten 900 € vereinbart": a sum that nobody heeded is no price of the catalog. */
function checkSum(clause: string, letter: string, items: readonly Piece[]): void {
  const { open, rest } = cutPrice(clause, null);
  if (!open || isOthersPrice(clause)) return;
  if (open.isLimit || BUDGET.test(clause)) {
    checkBudget(clause.trim(), open, letter, items);
    return;
  }
  if (!(open.isForAll || AGREED.test(clause) || words(rest).length === 0)) return;
  const { amount, told } = open;
  const isTold = (item: Piece) => isPaid(item, amount) || tells(item, amount);
  const unpaid = items.filter(({ price }) => price === null);
  if (unpaid.length === 0 || items.some(isTold)) return;
  const [only, other] = items;
  if (only && !other) payFor(only, open);
  const item = other && nearest(unpaid, folded(letter), letter.indexOf(clause));
  if (item) item.also = joined(", ", item.also, told);
}

/** "Budget 900 CHF max.": the user has to know, whatever the catalog says. */
function checkBudget(
  clause: string,
  { amount, isLimit, told }: Open,
  letter: string,
  items: readonly Piece[],
): void {
  const item = items.some((item) => tells(item, amount))
    ? undefined
    : nearest(items, folded(letter), letter.indexOf(clause));
  if (item) item.also = joined(", ", item.also, isLimit ? told : clause);
}
const BUDGET = /(?<!\p{L})(?:budget|buxhet)/iu;

const AGREED =
  /(?<!\p{L})(?:vereinbart|ausgemacht|abgemacht|besprochen|convenus?|entendus?|d['’]accord sur|marr[ëe]vesh\p{L}*|kemi fol\p{L}*)(?!\p{L})/iu;
