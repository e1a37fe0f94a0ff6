// Whether a bill has another total than the one that was read: because of deposits, vouchers and earlier debts, or
// because small amounts happen to add up. The words for these are too many; the sums tell.

import type { Cents } from "../base/money.ts";
import { amountsOf, isNetWithTax, MOST_TRIED, type Row, type Sums } from "./taxes.ts";
import * as words from "./words.ts";

/** What differs by no more is the same total, rounded. */
const ROUNDING = 5;

/** `proofOf` tells whether net and tax add up to a sum; where there is no tax, larger sums prove nothing. */
export function hasOtherTotal(
  sums: Sums,
  rows: readonly Row[],
  proofOf: (sum: Cents) => unknown,
  isFree: boolean,
): boolean {
  const { total = 0 as Cents } = sums;
  const news = withoutTaxes(rows, sums);
  const own = rows.filter(({ text }) => !words.OTHER_SUM.test(text));
  const largest = [...new Set(amountsOf(own))].sort((a, b) => b - a).slice(0, MOST_TRIED);
  const tax = own.findIndex(isTax);
  const last = amountsOf(own.filter((row, i) => isCalled(row) || (tax >= 0 && i > tax)));
  const isRival = (sum: Cents) =>
    sum > total ? !isFree : last.includes(sum) && isChanged(sum, news, total);
  return (
    isChanged(total, news) ||
    (!isFree && isExceeded(total, own)) ||
    largest.some((sum) => Math.abs(sum - total) > ROUNDING && isRival(sum) && proofOf(sum))
  );
}

/** Below a total a table may tell again what is in it: "19 % | 100,00 | 19,00", "Summe | 100,00 | 19,00". */
function withoutTaxes(
  rows: readonly Row[],
  { total = 0 as Cents, net = total }: Sums,
): readonly Row[] {
  const first = rows.findIndex((row) => row.amounts.includes(total) && isCalled(row));
  const below = rows
    .slice(first + 1)
    .filter(({ text }) => !words.LESS.test(text) && !words.PAY.test(text));
  const sums = below.filter(
    ({ amounts }) =>
      new Set(amounts).size === 2 &&
      [net, total - net].every((sum) => amounts.includes(sum as Cents)),
  );
  const shares = below.filter(isNetWithTax);
  const taxes = shares.reduce((all, { amounts }) => all + Math.min(...amounts), 0);
  // One that contradicts the total has to be looked at.
  const isSame = shares.length === 0 || Math.abs(taxes - (total - net)) <= ROUNDING;
  return isSame ? rows.filter((row) => !sums.includes(row) && !shares.includes(row)) : rows;
}

const isCalled = ({ text }: Row) => words.TOTAL.test(text) || words.SUM.test(text);

/** Below the taxes stand no more prices. */
const isTax = ({ text, amounts }: Row) =>
  words.TAX.test(text) && (amounts.length > 0 || text.includes("%"));

/** The head "Zahlbar bis | Skonto | Zahlbetrag": below it stands what is paid early. */
const isEarly = (row?: Row) =>
  row?.amounts.length === 0 && row.text.includes("\t") && words.DISCOUNT.test(row.text);

/** Something is taken off below a total or added, and what is left stands there: "Gutschein 20,00", "Offen 99,00". */
function isChanged(total: Cents, rows: readonly Row[], left?: Cents): boolean {
  const places = rows.flatMap((row, i) => (row.amounts.includes(total) ? { row, i } : []));
  // Some tell the total above the list too: what stands there below it are prices.
  const list = rows.findIndex(({ text }) => text.includes("\t") && words.LIST.test(text));
  const called = places.filter(({ row }) => isCalled(row) && !words.INSTALMENT.test(row.text));
  const isBelow = ({ i }: { i: number }) => i > list;
  const place = called.find(isBelow) ?? places.find(isBelow) ?? called[0];
  if (!place) return false;
  const { row, i } = place;
  const behind = { ...row, amounts: row.amounts.slice(row.amounts.indexOf(total) + 1) };
  const below = [behind, ...rows.slice(i + 1).filter((_, n) => !isEarly(rows[i + n]))]
    .filter(({ text }) => !words.PART.test(text) && !words.CHANGE.test(text))
    .map(({ amounts }) => [...new Set(amounts)])
    // More of them in a row are a table of taxes.
    .flatMap((amounts) => (amounts.length > 2 ? [] : amounts.map(Math.abs)))
    .slice(0, MOST_TRIED);
  return below.some((_, from) => {
    let sum = 0;
    return below.slice(from).some((each, n) => {
      const isCredit = n === 1 && each > 0 && each === sum - total;
      const isLeft = sum > 0 && (each === total - sum || each === total + sum || isCredit);
      sum += each;
      return isLeft && (left === undefined || each === left);
    });
  });
}

/** A larger amount may be the total, and nothing tells that some of it was taken off. */
function isExceeded(total: Cents, rows: readonly Row[]): boolean {
  const isNamed = rows.some((row) => row.amounts.includes(total) && isCalled(row));
  const isLess = ({ text, amounts }: Row) =>
    words.LESS.test(text) || amounts.some((sum) => sum < 0);
  if (isNamed && rows.some(isLess)) return false;
  const larger = rows.filter(({ amounts }) => Number(amounts.at(-1)) > total + ROUNDING);
  return larger.some((row) => !isNamed || isCalled(row));
}
