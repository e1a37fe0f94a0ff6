// The amounts of an invoice. A total that its net and tax add up to is worth more than the word beside it.

import type { Cents } from "../base/money.ts";
import { plain } from "./lines.ts";
import { isDashed, signed } from "./minus.ts";
import { hasOtherTotal } from "./otherTotals.ts";
import {
  amountsOf,
  byWords,
  hasGrossPrices,
  isExempt,
  isSilent,
  MOST_TRIED,
  prover,
  type Row,
  ratesIn,
  type Sums,
  taxWithin,
} from "./taxes.ts";
import * as words from "./words.ts";

/** "1'234.50", "1.234,50", "234.–"; a percentage and a date are none, and "4x40 119,00" has one of 119. */
const AMOUNT =
  /(?<![\d.,']|\dx)-?(?:\d{1,3}(?:[ '.,]\d{3})+|\d+)(?:[.,]\d{2}(?![.,]?\d| ?%)|[.,][-–—]{1,2}(?!\d))/g;

/** "Gutschrift Nr. 12 150,00", "Abschlag 1 150,00" */
const NUMBERED = new RegExp(
  String.raw`((?:(?:${words.OWN_NO.source})\.?|\b(?:titel|los|lot|abschlag\w*|credit note)) ?\d+) (?=\d)`,
  "gi",
);

export function amountsIn(text: string): Cents[] {
  // Dots may lead from the word to its amount, and on scans an apostrophe is often another small sign.
  const spaced = text
    .replace(NUMBERED, "$1\t")
    .replace(/\.{3,}/g, " ")
    .replace(/(?<=\d)['"”“°*^]{1,2}(?=\d{3})/g, "'");
  return Array.from(spaced.matchAll(AMOUNT), ([found]) => {
    const digits = found.replace(/[.,][-–—]+$/, ".00").replace(/[^\d-]/g, "");
    return Number(digits) as Cents;
  });
}

/** The first amount of a text. */
export function amount(text: string): Cents | undefined {
  return amountsIn(signed(plain(text)))[0];
}

/** `lines` are plain and signed. Totals may be rounded to five cents, as those in francs are. */
export function readSums(lines: readonly string[], isRounded = false): Sums {
  const rows = underHeads(lines).map((text) => ({ text, amounts: amountsIn(text) }));
  const amounts = amountsOf(rows);
  const rates = ratesIn(rows);
  const isUntaxed = rates.length === 0 && isExempt(rows);
  // Nobody speaks of a tax, but it may be in the total all the same.
  const isOpen = !isUntaxed && rates.length === 0 && isSilent(rows);
  const isFree = isUntaxed || isOpen;
  const { isSplit, isWhole, holds, netWithTax, taxBeside, proof } = prover(rows, rates, isRounded);

  // What may be the total, the best first.
  const billed = rows.filter(({ text }) => !words.REST.test(text));
  const whole = billed.filter(({ text }) => !words.DISCOUNT.test(text));
  const toPay = totalsIn(whole, words.TO_PAY);
  const named = totalsIn(isFree ? billed.map(withoutNet) : billed, words.TOTAL);
  const weak = totalsIn(billed, words.SUM);
  const called = named.length > 0 || isFree ? named : weak;
  const [first = 0] = called;
  const heldBack = amountsOf(rows.filter(({ text }) => words.HELD_BACK.test(text)));
  const isOwed = (sum: Cents) => {
    if (isFree) return first > 0 && isBefore(sum, first, heldBack);
    // Small amounts that happen to add up are no total where a larger one may be called so.
    return (named.length > 0 ? isBefore(sum, first, amounts) : sum >= first) && isWhole(sum);
  };
  const proofOf = (sum: Cents) =>
    isFree ? pricesOf(sum, rows).length > 0 && untaxed(sum) : proof(sum);
  const fees = totalsIn(billed, words.FEE);
  const largest = amounts.toSorted((a, b) => b - a).slice(0, MOST_TRIED);
  const found =
    [...toPay, ...called].find(isSplit) ??
    largest.find(isOwed) ??
    weak.find(isSplit) ??
    called.slice(0, MOST_TRIED).find(proofOf) ??
    largest.find((sum) => holds(sum, called[0])) ??
    named[0] ??
    netWithTax() ??
    weak[0] ??
    fees.find(proofOf) ??
    fees[0] ??
    totalsIn(rows, words.REST)[0] ??
    (isFree ? onlySum(rows) : undefined);
  if (!found) return byWords(found, rows, rates[0]);

  // What is taken, and marked where nothing on the paper agrees with it, or something doesn't.
  const total = isRounded ? rounded(found, amounts) : found;
  const prices = pricesOf(total, rows);
  const tax = taxWithin(total, rows, rates, prices);
  const isGross = hasGrossPrices(rows, rates) && prices.length > 0 && !tax;
  // Any price may happen to look like the tax of the total.
  const proven =
    (!tax?.unsure && tax) || proofOf(total) || (isGross && byWords(total, rows, rates[0]));
  const isTotal = (sum: number) => Math.abs(sum - total) < (isRounded ? 5 : 1);
  const isAgreed = toPay.every(isTotal);
  const isDoubtful = (sums: Sums) =>
    !amounts.includes(total) ||
    isMisread(sums, amounts) ||
    isPaidInPart(sums, rows) ||
    isMaybeBack(total, rows) ||
    hasOtherTotal({ total, ...sums }, rows, proofOf, isFree);
  if (proven && isAgreed && !isOpen && !isDoubtful(proven)) return proven;
  const read = isUntaxed
    ? untaxed(total)
    : (tax ?? taxBeside(total) ?? byWords(total, rows, rates[0]));
  return { ...((!isOpen && proven) || read), unsure: true };
}

const SUM_HEAD = words.anyOf`${words.TAX}, ${words.NET}`;
/** Above a rate; in "MwSt. 19%" it is the head that tells it. */
const RATE_HEAD = words.anyOf`(?<!um)satz, taux, aliquota, \brate\b, (?<!\d ?)%$`;
const TAX_RATE = words.anyOf`${words.TAX}, ^(?:steuer)?(?:satz|taux|aliquota|%)$`;

/** "Nettobetrag | MwSt. | Rechnungsbetrag" above their amounts: each word gets its own. */
function underHeads(lines: readonly string[]): readonly string[] {
  const table = lines.map((line) => line.split("\t"));
  const isUnder = (head: string, cell: string) =>
    RATE_HEAD.test(head)
      ? TAX_RATE.test(head) && /^\d\d?(?:[.,]\d\d?)? ?%?$/.test(cell)
      : amountsIn(cell).length === 1 && !/[a-z]{4}/i.test(cell);
  const isFilled = (heads: readonly string[], cells: readonly string[] = []) =>
    cells.length > 1 &&
    cells.length === heads.length &&
    cells.every((cell, column) => isUnder(heads[column] ?? "", cell));
  const isTotal = (head: string) => words.TOTAL.test(head) && !words.NOT_TOTAL.test(head);
  const isAbove = (heads: readonly string[] = [], i: number) =>
    isFilled(heads, table[i + 1]) &&
    // More rows are those of several rates.
    !isFilled(heads, table[i + 2]) &&
    heads.every((head) => /[a-z]{2}|^%$/i.test(head) && amountsIn(head).length === 0) &&
    heads.some((head) => SUM_HEAD.test(head)) &&
    // Below the total a table may tell its taxes again.
    (heads.some(isTotal) || !heads.some((head) => RATE_HEAD.test(head))) &&
    // What is paid early may stand behind the sums, or alone.
    !heads
      .slice(0, heads.some((head) => words.TAX.test(head)) ? -1 : undefined)
      .some((head) => words.DISCOUNT.test(head));
  return table.flatMap((cells, i) => {
    if (isAbove(cells, i)) return [];
    const heads = isAbove(table[i - 1], i - 1) ? table[i - 1] : undefined;
    if (!heads) return cells.join("\t");
    return cells.map((cell, column) =>
      RATE_HEAD.test(heads[column] ?? "")
        ? `mwst\t${cell.replace(/ ?%$/, "")} %`
        : `${heads[column]}\t${cell}`,
    );
  });
}

const untaxed = (total: Cents): Sums => ({ total, net: total, vat: 0 as Cents, rate: 0 });

const NET = words.anyOf`netto, ${words.WITHOUT_TAX}`;

/** Where there is no tax, the net is all. */
function withoutNet({ text, amounts }: Row): Row {
  return { text: text.replace(new RegExp(NET, "gi"), ""), amounts };
}

/** The amounts that a text calls a total. Those that are surely gross come first, then the largest. */
function totalsIn(rows: readonly Row[], label: RegExp): Cents[] {
  const isTotal = (text = "") =>
    label.test(text) &&
    !words.OTHER_SUM.test(text) &&
    (words.GROSS.test(text) || !words.NOT_TOTAL.test(text));
  const found = rows.flatMap(({ text, amounts }, i) => {
    if (!isTotal(text)) return [];
    const next = rows[i + 1];
    // Below the head of a list stands the price of its first row.
    const isHead = text.includes("\t") && words.LIST.test(text);
    const isBelow = amounts.length === 0 && !isHead && !isTotal(next?.text);
    const amount = Math.max(...((isBelow ? next?.amounts : amounts) ?? [])) as Cents;
    return amount > 0
      ? [{ amount, isGross: words.GROSS.test(text) && !words.DISCOUNT.test(text) }]
      : [];
  });
  return found
    .sort((a, b) => Number(b.isGross) - Number(a.isGross) || b.amount - a.amount)
    .map(({ amount }) => amount);
}

/** Small businesses write the only amount of a letter in a line of its own. */
function onlySum(rows: readonly Row[]): Cents | undefined {
  const isNamed = rows.some(({ text }) => words.EXEMPT.test(text));
  const [sum, ...others] = rows.filter(({ amounts }) => amounts.length > 0);
  const isAlone = others.length === 0 && !/[a-z]{4}/i.test(sum?.text ?? "");
  return isNamed && isAlone ? sum?.amounts[0] : undefined;
}

/** What is left to pay may be called a total too. The discount or deposit that was taken off stands beside it. */
function isBefore(sum: Cents, total: number, amounts: readonly number[]): boolean {
  const off = sum - total;
  const printed = amounts.filter((each) => Math.abs(each) === off).length;
  // Where half is to be paid, the other half is no discount because of that.
  return !total || (off > 0 && printed > Number(off === total));
}

/** After instalments less is to be paid than the total, or something comes back. */
function isPaidInPart({ total = 0 as Cents, net }: Sums, rows: readonly Row[]): boolean {
  const isOther = (sum: number) => sum > 0 && Math.abs(sum - total) >= 5 && sum !== net;
  const instalments = rows.filter(
    ({ text }) => words.INSTALMENT.test(text) && !words.NET.test(text),
  );
  const paid = amountsOf(instalments).map(Math.abs).filter(isOther);
  const amounts: number[] = amountsOf(rows);
  return (
    totalsIn(rows, words.REST).some(isOther) ||
    paid.some((sum) => amounts.includes(Math.abs(total - sum)))
  );
}

/** Nothing but "Total – 119,00" names the total, which may be money back. */
function isMaybeBack(total: Cents, rows: readonly Row[]): boolean {
  const named = rows.filter(
    ({ text, amounts }) => amounts.includes(total) && words.TOTAL.test(text),
  );
  return named.length > 0 && named.every(({ text }) => isDashed(text));
}

/** The rows whose last amounts, one below the other, make up the total, or else those that repeat it. */
function pricesOf(total: Cents, rows: readonly Row[]): readonly Row[] {
  const priced = rows.filter(({ amounts }) => amounts.at(-1));
  for (const i of priced.keys()) {
    let sum = 0;
    for (const [n, { amounts }] of priced.slice(i, i + MOST_TRIED).entries()) {
      sum += Number(amounts.at(-1));
      if (n > 0 && sum === total) return priced.slice(i, i + n + 1);
    }
  }
  const same = priced.filter(({ amounts }) => amounts.at(-1) === total);
  return same.length > 1 ? same.slice(0, MOST_TRIED) : [];
}

/** The rounded total, where it stands beside the exact one. */
function rounded(total: Cents, amounts: readonly Cents[]): Cents {
  const asked = (Math.round(total / 5) * 5) as Cents;
  return amounts.includes(asked) ? asked : total;
}

/** A net that is printed a few cents beside the one that the tax leaves: a digit of it or of the total is wrong. */
function isMisread({ net }: Sums, amounts: readonly number[]): boolean {
  const isNear = (off: number) => amounts.some((sum) => Math.abs(sum - Number(net)) <= off);
  return isNear(20) && !isNear(2);
}
