// Amounts of money that nothing is sold for: sums that are told once more, and what was paid or is taken off.

import { isVerb, namesService } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { cutPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { hasFigure, namesPlace, namesSurface, naming } from "../roles.ts";

/** What may have a price of its own */
export const isOnBills = (word: string) =>
  says("sold", word) || namesService(word) || namesPlace(word);

const isWork = (word: string) => isOnBills(word) || isVerb(word) || namesSurface(word);

/** "Nachlass 50 €", "macht 650 €" behind a price: more about the row before */
export function isOnlyAmount(text: string, isBehindPrice: boolean): boolean {
  const { price, per } = cutPrice(text);
  const { open, rest } = cutPrice(text, null);
  const isNoWork = !hasFigure(rest) && !naming(rest.replace(COSTS, "")).some(isWork);
  // "5 % Rabatt"
  if (text.includes("%") && says("deducted", text) && isNoWork) return true;
  // "Peinture des murs 24 m², budget max 600 €", "darf nicht über 200 € kosten"
  if ((open?.isLimit || BUDGET.test(text)) && !per && isNoWork) return true;
  if (price === null || per || !open || hasFigure(text) || words(rest).length === 0) return false;
  return (
    says("deducted", rest) || (isBehindPrice && !LABOUR.test(rest) && !naming(rest).some(isWork))
  );
}
const BUDGET = /^\s*(?:(?:notre|mon|le|unser|mein|das) )?(?:budget|buxhet)\p{L}*(?!\p{L})/iu;
const COSTS = /(?<!\p{L})(?:kosten|co[ûu]ter|kushtoj[ëe])(?!\p{L})/giu;
/** "Arbeit 440 €" */
const LABOUR = /(?<!\p{L})(?:arbeit|travail|main d['’](?:œ|oe)uvre|pun[aëe])/iu;

/** "Saal 66 m², Büro 11 m², insgesamt 77 m²": what anybody can add up */
export const withoutTotals = (letter: string) =>
  letter.replace(/[^\n;.!?]*(?:[.!?](?=\S)[^\n;.!?]*)*/gu, (sentence) => {
    const sizes = figuresIn(sentence).filter(({ kind }) => kind === "measure");
    const [total, last] = [sizes.at(-1), sizes.at(-2)];
    if (!total || !last || sizes.length < 3) return sentence;
    const all = sizes.slice(0, -1);
    const sum = all.reduce((sum, { qty }) => sum + qty, 0);
    const between = sentence.slice(last.to, total.from);
    const behind = sentence.slice(total.to);
    const isTold =
      says("together", between) || (/^\W*$/u.test(between) && says("together", behind));
    return isTold &&
      Math.abs(sum - total.qty) < 0.01 &&
      all.every(({ unit }) => unit === total.unit) &&
      !naming(between + behind).some(isWork)
      ? sentence.slice(0, last.to) + behind
      : sentence;
  });
