// The taxes of an invoice: their rates, and whether nets and taxes add up to a total.

import type { Cents } from "../base/money.ts";
import { R } from "../base/region.ts";
import { fromGross } from "./bill.ts";
import {
  anyOf,
  DISCOUNT,
  EXEMPT,
  INCLUDED,
  NET,
  OFFICIAL,
  TAX,
  TAX_WORDS,
  UNTAXED,
  WITHOUT_TAX,
} from "./words.ts";

/** A line, and the amounts in it. */
export interface Row {
  text: string;
  amounts: readonly Cents[];
}

export const amountsOf = (rows: readonly Row[]) => rows.flatMap(({ amounts }) => amounts);

/** What is taken off for early payment may happen to look like a tax. */
const withoutDiscounts = (rows: readonly Row[]) => rows.filter(({ text }) => !DISCOUNT.test(text));

/** More totals than that has no invoice. */
export const MOST_TRIED = 50;

export interface Sums {
  total?: Cents;
  net?: Cents;
  vat?: Cents;
  /** Percent. With several rates, that of the largest part. */
  rate?: number;
  /** Nothing else on the paper agrees with them, or something doesn't. */
  unsure?: boolean;
}

function taxed(total: Cents, net: number, rate: number | undefined): Sums {
  const vat = (total - net) as Cents;
  return { total, net: net as Cents, vat, ...(rate !== undefined && { rate }) };
}

// ---- Rates ----

/** The highest rate of the countries around. */
const MOST = 27;
const USUAL = new Set(Object.values(R).flatMap(({ vat }) => vat));

/** The usual rate of a net and its tax, to the cent. */
export function rateOf(net: number, vat: number): number | undefined {
  const off = (rate: number) => Math.abs((net * rate) / 100 - vat);
  const [nearest = 0] = [...USUAL].sort((a, b) => off(a) - off(b));
  return vat > 0 && off(nearest) <= 1 ? nearest : undefined;
}

const PERCENT = /(?<!\d|\d[.,])(\d{1,2}(?:[.,]\d{1,3})?) ?%/;
/** "MWST Code 1 8.1%", "8.1 % MWST" */
const TAX_RATE = anyOf`
  ${TAX}(?:[^\d%]|\s\d\s){0,30}${PERCENT}
  ${PERCENT}(?: gesetzliche[nr]?)?[^\d%]{0,12}${TAX}`;
const ZERO = /(?<!\d|\d[.,])0(?:[.,]0+)?(?![.,]?\d)/;
const ZERO_PERCENT = anyOf`${ZERO} ?%`;
/** "MWST 0.00", "0 % USt.", "100.00 ohne MWST"; "Total ohne MWST 100.00" is a net. */
const NO_TAX = anyOf`
  ${TAX}\D{0,15}${ZERO}, ${ZERO_PERCENT}[^\d%]{0,12}${TAX}, (?:^|\d |\t)${WITHOUT_TAX}\.?$`;
/** Receipts say "Steuer % Netto Steuer Brutto" above their rates. */
const TAX_HEAD = anyOf`${TAX}, \bsteuer\b`;
const TAX_NUMBER = anyOf`
  ${TAX}[ .:-]*(?:id|intra|n[ro°u]|(?:che-|[a-z]{2})\d)
  (?:che-?[\d.]+|n°) ?${TAX}`;

/** So many rows may a table of taxes have below its head. */
const TABLE = 4;

/** The rates beside a tax, and those in tables of taxes; where none is named, the one of a net and its tax. */
export function ratesIn(rows: readonly Row[]): number[] {
  const tabled = rows.flatMap((row, i) => {
    const above = rows.slice(Math.max(0, i - TABLE), i + 1);
    const isTaxTable = above.some(({ text }) => TAX_HEAD.test(text));
    return isTaxTable ? ratesOf(row).filter((rate) => USUAL.has(rate) && isTaxed(row, rate)) : [];
  });
  const named = rows.flatMap(({ text }) => percentsIn(text, TAX_RATE));
  const rates = new Set([...named, ...tabled]);
  return rates.size > 0 || rows.some(({ text }) => EXEMPT.test(text))
    ? [...rates]
    : impliedIn(rows);
}

/** "Total HT 100,00" and "Taxes 20,00" or "Total TTC 120,00", or a tax that is in another amount */
function impliedIn(rows: readonly Row[]): number[] {
  const amounts: number[] = amountsOf(rows);
  const nets: number[] = amountsOf(rows.filter(({ text }) => NET.test(text)));
  const taxes: number[] = amountsOf(
    withoutDiscounts(rows).filter(({ text }) => TAX_HEAD.test(text) || /\btaxes?\b/i.test(text)),
  );
  const isOf = (rate: number) => (sum: number) => {
    const tax = Math.round((sum * rate) / 100);
    const isNet = nets.includes(sum);
    const isWhole = amounts.includes(sum + tax);
    if (taxes.includes(Math.round((sum * rate) / (100 + rate)))) return true;
    // What comes on top of a subtotal may be the shipping.
    return taxes.includes(tax) ? isNet || isWhole : isNet && isWhole && !amounts.includes(tax);
  };
  return [...USUAL].filter((rate) => rate > 0 && amounts.some((sum) => sum > 0 && isOf(rate)(sum)));
}

function percentsIn(text: string, pattern = PERCENT): number[] {
  return Array.from(text.matchAll(new RegExp(pattern, "gi")), ([, behind, before]) =>
    Number((behind ?? before ?? "").replace(",", ".")),
  ).filter((rate) => rate > 0 && rate <= MOST);
}

/** A table may name its rates without their sign. */
function ratesOf({ text }: Row): number[] {
  // Ten pieces cost ten times as much as one: that is no rate.
  const cells = text.split(/\s/).filter((cell) => cell !== "10");
  const rates = cells.map((cell) => Number(cell.replace(",", ".")));
  return [...percentsIn(text), ...rates.filter((rate) => rate > 0 && USUAL.has(rate))];
}

/** Is there a tax of this rate, with its net or its gross? */
function isTaxed({ amounts }: Row, rate: number): boolean {
  const isThere = (tax: number) => tax > 1 && amounts.some((sum) => Math.abs(sum - tax) < 2);
  return amounts.some((sum) =>
    [100, 100 + rate].some((whole) => isThere(Math.round((sum * rate) / whole))),
  );
}

/** "19 % | 100,00 | 19,00" */
export function isNetWithTax(row: Row): boolean {
  const [first = 0, second = 0, ...others] = row.amounts;
  const [net, vat] = first > second ? [first, second] : [second, first];
  const isOf = (rate: number) => Math.abs((net * rate) / 100 - vat) < 2;
  return vat > 0 && others.length === 0 && percentsIn(row.text).some(isOf);
}

/** Whoever charges no tax says so, or prints one of 0. */
export function isExempt(rows: readonly Row[]): boolean {
  const isInTable = (row: Row, i: number) =>
    TAX_HEAD.test(rows[i - 1]?.text ?? "") && !/[a-z]{3}/i.test(row.text) && hasZeros(row);
  const says = (words: RegExp) => rows.some(({ text }) => words.test(text));
  return (
    EXEMPT.test(rows.map(({ text }) => text).join("\n")) ||
    rows.some((row, i) => NO_TAX.test(row.text) || isInTable(row, i)) ||
    (isSilent(rows) && says(OFFICIAL) && !says(INCLUDED))
  );
}

/** Names no tax, but perhaps the number of one. */
export function isSilent(rows: readonly Row[]): boolean {
  const text = rows.map((row) => row.text).join("\n");
  const isNamed = TAX_HEAD.test(text.replace(new RegExp(TAX_NUMBER, "gi"), ""));
  return !isNamed && !percentsIn(text).some((rate) => USUAL.has(rate));
}

/** Tables may write a rate and a tax of "0.00". */
function hasZeros({ text, amounts }: Row): boolean {
  return ZERO_PERCENT.test(text) || amounts.filter((amount) => amount === 0).length > 1;
}

const isUntaxed = (row: Row) => UNTAXED.test(row.text) || hasZeros(row);

// ---- What a total consists of ----

/** A net and its tax. */
interface Share {
  rate: number;
  net: number;
  vat: number;
  /** So much the net may be off. */
  open: number;
}

/** A text with more was made to keep us busy. */
const MOST_SHARES = 12;
const MOST_RATES = 3;

export function prover(rows: readonly Row[], rates: readonly number[], isRounded: boolean) {
  const amounts: number[] = amountsOf(withoutDiscounts(rows));
  const untaxed = amountsOf(rows.filter(isUntaxed));
  const some = rates.slice(0, MOST_RATES);
  const printed = some.map((rate) => sharesOf(rows, rate));
  const within = some.map((rate) => taxesWithin(rows, rate));

  /** One share of each rate at most, and perhaps something without tax. */
  function partsOf(sum: number, shares: readonly Share[][], open: number): Share[] | undefined {
    const [own, ...others] = shares;
    if (!own) return undefined;
    for (const share of own) {
      const rest = sum - share.net - share.vat;
      const left = open + share.open;
      if (Math.abs(rest) <= left) return [share];
      const parts = partsOf(rest, others, left);
      if (parts) return [share, ...parts];
      const net = untaxed.find((each) => each > 0 && Math.abs(rest - each) <= left);
      if (net) return [share, { rate: 0, net, vat: 0, open: 0 }];
    }
    return partsOf(sum, others, open);
  }

  const nets: number[] = amountsOf(withoutDiscounts(rows).filter(({ text }) => NET.test(text)));
  const taxes: number[] = amountsOf(rows.filter(({ text }) => TAX.test(text)));
  const named = rates.length > MOST_RATES ? undefined : namedIn(printed, nets, taxes);
  // Beside a net and its tax, a price that happens to be as much as those of the total proves nothing.
  const ofNet = new Set(named ? nets : amounts);
  const ofTax = new Set(named ? taxes.filter((tax) => !ofNet.has(tax)) : amounts);

  const split = (total: Cents) => partsOf(total, printed, isRounded && total % 5 === 0 ? 2 : 0);
  return {
    isSplit: (total: Cents) => split(total) !== undefined,
    /** Without a word beside it, it may be a part: that of one rate. */
    isWhole: (total: Cents) =>
      split(total)?.filter(({ vat }) => vat > 0).length ===
      printed.filter(({ length }) => length).length,
    /** "Im Rechnungsbetrag sind 19,00 MwSt. enthalten": what stands there is the tax in the total. */
    holds: (total: Cents, tax?: Cents) =>
      partsOf(total, within, 0)?.some(({ vat }) => vat === tax) === true,
    /** Where nobody can read the total, the net and the tax of each rate may be legible. */
    netWithTax: () => named?.total,
    /** The printed tax of a printed net. What else is in the total bears none, as fees do. */
    taxBeside: (total: Cents): Sums | undefined =>
      named?.vat && Number(named.total) < total
        ? taxed(total, total - named.vat, named.rate)
        : undefined,
    proof: (total: Cents): Sums | undefined => {
      const both = split(total);
      const held = partsOf(total, within, 0);
      // Two taxes in the total say more than two prices that look like a net and its tax.
      const parts = held && held.length > (both?.length ?? 0) ? held : both;
      return (
        ofParts(total, parts) ??
        ofTable(total, rows, rates[0]) ??
        ofRate(total, ofNet, ofTax, rates[0])
      );
    },
  };
}

/** The net and the tax of each rate, where both stand beside their words. */
function namedIn(
  printed: readonly (readonly Share[])[],
  nets: readonly number[],
  taxes: readonly number[],
): Sums | undefined {
  const isNamed = ({ net, vat }: Share) => nets.includes(net) && taxes.includes(vat);
  const shares = printed.flatMap((each) => each.find(isNamed) ?? []);
  const total = shares.reduce((all, { net, vat }) => all + net + vat, 0) as Cents;
  return shares.length === printed.length && total > 0 ? ofParts(total, shares) : undefined;
}

/** Nets and taxes of a rate that are both printed; those beside their rate are the surest. */
function sharesOf(rows: readonly Row[], rate: number): Share[] {
  const printed = new Set<number>(amountsOf(rows).filter((amount) => amount > 0));
  const named = rows.filter((row) => ratesOf(row).includes(rate));
  const isBeside = ({ net, vat }: Share) =>
    named.some(({ amounts }) => [net, vat].every((sum) => amounts.includes(sum as Cents)));
  const shares = [...printed].flatMap((net) => {
    const exact = Math.round((net * rate) / 100);
    const vat = [exact, exact - 1, exact + 1].find((each) => printed.has(each));
    return vat ? [{ rate, net, vat, open: 0 }] : [];
  });
  const sorted = shares.sort((a, b) => b.net - a.net);
  return [...new Set([...sorted.filter(isBeside), ...sorted])].slice(0, MOST_SHARES);
}

/** Shops print only the tax that is in their prices. A cent more or less of it leaves much of the net open. */
function taxesWithin(rows: readonly Row[], rate: number): Share[] {
  // "19 % auf 10,00 1,90": the first one is the net.
  const isTax = (sum: number, all: readonly number[]) =>
    sum > 0 && (sum < 100 || !all.includes(Math.round((sum * rate) / 100)));
  const taxes = rows
    .filter((row) => ratesOf(row).includes(rate))
    .flatMap(({ amounts }) => amounts.filter((sum) => isTax(sum, amounts)));
  // They stand below the prices.
  const last = taxes.slice(-MOST_SHARES).reverse();
  return last.map((vat) => ({ rate, net: (vat * 100) / rate, vat, open: 1 + 100 / rate }));
}

function ofParts(total: Cents, parts: readonly Share[] | undefined): Sums | undefined {
  if (!parts) return undefined;
  const sum = (key: "net" | "vat" | "open") => parts.reduce((all, part) => all + part[key], 0);
  const largest = parts.reduce((best, part) => (part.vat && part.net > best.net ? part : best));
  return taxed(total, sum("open") ? total - sum("vat") : sum("net"), largest.rate);
}

/** Tables of taxes hold net, tax and gross in a row, in their last one those of the total. */
function ofTable(total: Cents, rows: readonly Row[], rate: number | undefined): Sums | undefined {
  const nets = rows
    .filter(({ text, amounts }) => amounts.includes(total) && !DISCOUNT.test(text))
    .flatMap(({ amounts }) => amounts.filter((net) => amounts.includes((total - net) as Cents)));
  const net = nets.find((each) => isNetOf(each, total));
  return net && taxed(total, net, rate);
}

function isNetOf(net: number, total: number): boolean {
  return net < total && total <= net * (1 + MOST / 100);
}

/** The net or the tax is printed, as it is in the total. Not everybody rounds in the same way. */
function ofRate(
  total: Cents,
  nets: ReadonlySet<number>,
  taxes: ReadonlySet<number>,
  rate = 0,
): Sums | undefined {
  const { net } = fromGross(total, rate);
  const found = [0, 1, -1, 2, -2]
    .map((off) => net + off)
    .find((each) => nets.has(each) || taxes.has(total - each));
  return rate && found ? taxed(total, found, rate) : undefined;
}

const isNet = ({ text, amounts }: Row) => amounts.length > 0 && NET.test(text);

/** Receipts name no more than a rate beside prices that hold the tax. */
export function hasGrossPrices(rows: readonly Row[], rates: readonly number[]): boolean {
  return rates.length === 1 && rows.some(({ text }) => INCLUDED.test(text)) && !rows.some(isNet);
}

/**
 * A printed tax that is less than that of the whole total, as fees and stamps bear none. It is marked unless some of the
 * prices hold just this tax.
 */
export function taxWithin(
  total: Cents,
  rows: readonly Row[],
  [rate, ...others]: readonly number[],
  prices: readonly Row[],
): Sums | undefined {
  if (!rate || others.length > 0 || rows.some(isNet)) return undefined;
  // "Lohnkosten inkl. MwSt. 59,50" is a price.
  const isAlone = ({ text }: Row) =>
    TAX.test(text) && !/[a-z]{4}/i.test(text.replace(new RegExp(TAX_WORDS, "gi"), ""));
  const named = rows.filter((row) => isAlone(row) && !prices.includes(row));
  const most = fromGross(total, rate).vat;
  const taxes = [...new Set(amountsOf(named))].filter((tax) => tax > 0 && tax <= most + 2);
  if (taxes.some((tax) => tax >= most - 2)) return undefined;
  const held = taxesOf(prices, rate);
  const isHeld = (tax: number) => [tax, tax - 1, tax + 1].some((each) => held.has(each));
  const all = taxes.reduce<number>((sum, tax) => sum + tax, 0);
  const sure = [all, ...taxes].find(isHeld);
  const tax = sure ?? taxes.at(-1);
  return tax ? { ...taxed(total, total - tax, rate), ...(!sure && { unsure: true }) } : undefined;
}

/** The tax in each price, and in those that stand one below the other. */
function taxesOf(prices: readonly Row[], rate: number): Set<number> {
  const taxes = new Set<number>();
  for (const i of prices.keys()) {
    let sum = 0;
    for (const { amounts } of prices.slice(i)) {
      sum += Number(amounts.at(-1));
      taxes.add(fromGross(sum, rate).vat);
    }
  }
  return taxes;
}

/** Nothing adds up: the words have to do. */
export function byWords(total: Cents | undefined, rows: readonly Row[], rate?: number): Sums {
  const nets = rows.filter(({ text }) => NET.test(text) && !DISCOUNT.test(text));
  const stated = nets.find(({ amounts }) => amounts.length > 0);
  const net = stated && (Math.max(...stated.amounts) as Cents);
  if (!total) return { ...(net && { net }), ...(rate && { rate }) };
  if (net && isNetOf(net, total)) {
    // What comes on top of a net is its tax, and perhaps something without tax.
    const amounts: number[] = amountsOf(rows);
    const isRest = (sum: number) => amounts.includes(total - net - sum);
    return taxed(total, net + (amountsOf(rows.filter(isUntaxed)).find(isRest) ?? 0), rate);
  }
  return rate ? taxed(total, fromGross(total, rate).net, rate) : { total };
}
