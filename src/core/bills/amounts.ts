// The amounts of an invoice. A total that its net and tax add up to is worth more than the word beside it.

import type { Cents } from "../base/money.ts";
import { R } from "../base/region.ts";
import { fromGross } from "./bill.ts";
import { LIST, plain } from "./lines.ts";

/** "1'234.50", "1.234,50", "234.–"; a percentage and a date are none. */
const AMOUNT =
  /(?<![\d.,'])-?(?:\d{1,3}(?:[ '.,]\d{3})+|\d+)(?:[.,]\d{2}(?![\d]|[.,]\d| ?%)|[.,][-–—]{1,2}(?!\d))/g;

function amountsIn(text: string): Cents[] {
  // Dots may lead from the word to its amount, and on scans an apostrophe is often another small sign.
  const spaced = plain(text)
    .replace(/\.{3,}/g, " ")
    .replace(/(?<=\d)['"”“°*^]{1,2}(?=\d{3})/g, "'");
  return Array.from(spaced.matchAll(AMOUNT), ([found]) => {
    const digits = found.replace(/[.,][-–—]+$/, ".00").replace(/[^\d-]/g, "");
    return Number(digits) as Cents;
  });
}

/** The first amount of a text. */
export function amount(text: string): Cents | undefined {
  return amountsIn(text)[0];
}

const TOTAL =
  /rechnungs(?:betrag|total|summe)|gutschriftsbetrag|gesamt(?:$|[^a-z]|\w*(?:betrag|summe|total|preis|beitrag|kosten))|total|endbetrag|endsumme|zahlbetrag|bruttobetrag|zu (?:be)?zahlen|zahlen sie|(?:zahlbar|fallig)er betrag|montant (?:du|net)|a payer|importo da pagare|amount due/i;
/** An invoice for a part of the work may name the sum of all of it too. */
const DUE = /zahlbetrag|zu (?:be)?zahlen|a payer|da pagare|amount due/i;
/** Small invoices have no better word. */
const SUM =
  /\b(?:summe|(?:auszahlungs|uberweisungs)?betrag|gesamt(?:miete|pramie|gebuhr|honorar|forderung)|montant|importo|amount)\b/i;
const NOT_TOTAL =
  /zwischen|sub|sous|teil|exkl|excl|ohne (?:mwst|ust)|netto|hors (?:tva|taxe)|\bht\b|imponibile|rabatt|skonto|escompte|bereits|anzahlung|acompte|ubertrag|report|auftrag|menge|einzel|anzahl|\b(?:pos|qt[ey]|stunden|std|heures|km|kg|kwh|liter|litres|tonnen)\b/i;
/** What was ordered in all, asked for before, or is insured. */
const OTHER_SUM =
  /auftrags?(?:summe|wert|volumen)|bestellwert|bisher|(?:versicherungs|deckungs)summe|montant du (?:marche|devis)/i;
const GROSS = /inkl|incl|ttc|ivato|zu (?:be)?zahlen|a payer|da pagare|zahlbar|\bdue\b|brutto/i;
/** Whoever pays early pays less than the total. */
const DISCOUNT = /skonto|escompte|sconto|discount/i;
const PAID = /bezahlt|anzahlung|acompte|\brest|gegeben|\bpaid/i;
/** Is paid when the guarantee ends. */
const HELD_BACK = /einbehalt|retenue/i;
const NET =
  /netto|(?:exkl|excl)\w*\.? ?(?:mwst|ust|tva|vat|tax)|ohne (?:mwst|ust)|hors (?:tva|taxe)|\bht\b|imponibile|zwischen(?:total|summe)|sous-total|subtotal/i;

const TAX = String.raw`\b(?:mwss?t|mehrwertsteuer|ust|umsatzsteuer|tva|iva|vat)(?![a-z])`;
const PERCENT = String.raw`(?<!\d|\d[.,])(\d{1,2}(?:[.,]\d{1,2})?) ?%`;
const TAX_WORD = new RegExp(TAX, "i");
const TAX_NUMBER = new RegExp(
  `${TAX}[ .-]*(?:id|nr|no|n°|num|intra|:? ?(?:[a-z]{2}|che-)\\d)|(?:che-?[\\d.]+|n°) ?${TAX}`,
  "gi",
);
/** Receipts say "Steuer % Netto Steuer Brutto" above their rates. */
const TAX_HEAD = new RegExp(`${TAX}|\\bsteuer\\b`, "i");
const ANY_RATE = new RegExp(PERCENT, "g");
/** "MWST Code 1 8.1%" */
const TAX_RATE = new RegExp(
  `${TAX}(?:[^\\d%\\n]|(?<=\\s)\\d(?=\\s)){0,30}${PERCENT}|${PERCENT}[^\\d%\\n]{0,12}${TAX}`,
  "gi",
);
/** Insurances, small businesses, and whoever leaves the tax to the customer. */
const EXEMPT =
  /(?:steuer|mwst|ust)[ -]?(?:frei|befreit)|steuer\s(?:ausgenommen|befreit)|kleinunternehmer|keine\s(?:\w*steuer|mwst|ust)\b|versicherungs?(?:steuer|schein|nummer|periode)|steuerschuldnerschaft|autoliquidation|reverse charge|tva non applicable|conventions d.assurance|§ ?(?:19|13b|25a)\b|\b(?:19|13b|25a) (?:abs\S* ?\d )?ustg|sur la marge|exoner|esente|nicht (?:mehrwertsteuer|mwst)-?pflichtig/i;

/** The highest rate of the countries around. */
const MOST = 27;
const USUAL = new Set(Object.values(R).flatMap(({ vat }) => vat));

/** French invoices write them with points as often as without. */
const DOTTED = /\b(?:h\.t|t\.v\.a|t\.t\.c)\b\.?/gi;

export interface Sums {
  total?: Cents;
  net?: Cents;
  vat?: Cents;
  /** Percent. With several rates, that of the largest part. */
  rate?: number;
  /** Nothing else on the paper agrees with them, or something doesn't. */
  unsure?: boolean;
}

/** `lines` are plain. Totals in francs are rounded to five cents. */
export function readSums(lines: readonly string[], isRounded = false): Sums {
  const rows = lines.map((line) => line.replace(DOTTED, (word) => word.replaceAll(".", "")));
  const amounts = rows.flatMap(amountsIn);
  const text = rows.join("\n");
  const rates = ratesIn(rows);
  const shares = sharesOf(amounts, rates, isRounded);
  const exactly = splitter(rows, shares);
  const split = (total: Cents) =>
    (isRounded && total % 5 === 0 ? AROUND : [0]).map((off) => exactly(total + off)).find(Boolean);
  // Without a word beside it, it may be a part: that of one rate.
  const isWhole = (sum: Cents) =>
    split(sum)?.filter(({ vat }) => vat > 0).length ===
    shares.filter(({ length }) => length).length;
  // Without tax the net is all.
  const isExempt = rates.length === 0 && (EXEMPT.test(text) || !isTaxNamed(text));
  const named = totalsIn(isExempt ? rows.map((row) => row.replace(/netto/gi, "")) : rows, TOTAL);
  const due = totalsIn(
    rows.filter((row) => !DISCOUNT.test(row)),
    DUE,
  );
  const [first = 0] = named;
  const heldBack = rows.filter((row) => HELD_BACK.test(row)).flatMap(amountsIn);
  const isOwed = (sum: Cents) =>
    isExempt
      ? first > 0 && isBefore(sum, first, heldBack)
      : isBefore(sum, first, amounts) && isWhole(sum);
  const proof = (sum: Cents) =>
    isExempt
      ? isSummed(sum, rows) && taxed(sum, sum, 0)
      : (ofParts(sum, split(sum)) ??
        taxesWithin(sum, rows, rates) ??
        ofTable(sum, rows, rates[0]) ??
        ofRate(sum, rates, amounts));
  const found =
    due.find(split) ??
    named.find(split) ??
    amounts
      .toSorted((a, b) => b - a)
      .slice(0, MOST_TRIED)
      .find(isOwed) ??
    named.slice(0, MOST_TRIED).find(proof) ??
    named[0] ??
    totalsIn(rows, SUM)[0];
  const total = found && isRounded ? asked(found, amounts) : found;
  const [rate] = rates;
  const net = statedNet(rows);
  if (!total) return { ...(net && { net }), ...(rate && { rate }) };
  const proven = proof(total);
  const isTotal = (sum: number) => Math.abs(sum - total) < (isRounded ? 5 : 1);
  const isSure = due.every((sum) => isTotal(sum) || isBefore(total, sum, amounts));
  if (proven && isSure && !isMisread(proven, amounts)) return proven;
  const read = isExempt ? taxed(total, total, 0) : byWords(total, net, rate, rows);
  return { ...(proven || read), unsure: true };
}

/** A net that is printed a few cents beside the one that the tax leaves: a digit of it or of the total is wrong. */
function isMisread({ net }: Sums, amounts: readonly number[]): boolean {
  const isNear = (off: number) => amounts.some((sum) => Math.abs(sum - Number(net)) <= off);
  return isNear(20) && !isNear(2);
}

function ofParts(total: Cents, parts: readonly Share[] | undefined): Sums | undefined {
  if (!parts) return undefined;
  const net = parts.reduce((sum, part) => sum + part.net, 0);
  const taxedParts = parts.filter(({ vat }) => vat > 0);
  const largest = taxedParts.reduce((best, part) => (part.net > best.net ? part : best));
  return taxed(total, net, largest.rate);
}

/** Nothing adds up: the words have to do. */
function byWords(
  total: Cents,
  net: Cents | undefined,
  rate: number | undefined,
  rows: readonly string[],
): Sums {
  if (net && net < total && total <= net * (1 + MOST / 100)) {
    return taxed(total, net + untaxedIn(total - net, rows), rate);
  }
  return rate ? taxed(total, fromGross(total, rate).net, rate) : { total };
}

function statedNet(rows: readonly string[]): Cents | undefined {
  const stated = rows.filter((row) => NET.test(row) && !DISCOUNT.test(row)).map(amountsIn);
  return stated.find(({ length }) => length > 0)?.reduce(larger);
}

/** Do the last amounts of some rows, one below the other, make up the total? */
function isSummed(total: Cents, rows: readonly string[]): boolean {
  const lasts = rows.flatMap((row) => amountsIn(row).at(-1) || []);
  if (lasts.filter((sum) => sum === total).length > 1) return true;
  return lasts.some((_, i) => {
    let sum = 0;
    return lasts.slice(i, i + MOST_TRIED).some((each, n) => {
      sum += each;
      return n > 0 && sum === total;
    });
  });
}

/** Offices and insurances charge no tax, and don't speak of it, but for their number. */
function isTaxNamed(text: string): boolean {
  return (
    TAX_HEAD.test(text.replace(TAX_NUMBER, "")) || percentsIn(text).some((rate) => USUAL.has(rate))
  );
}

/** What comes on top of a net is its tax, and perhaps something without tax. */
function untaxedIn(rest: number, rows: readonly string[]): number {
  const amounts: number[] = rows.flatMap(amountsIn);
  const untaxed = amounts.includes(rest) ? [] : rows.filter(isUntaxed).flatMap(amountsIn);
  return untaxed.find((sum) => amounts.includes(rest - sum)) ?? 0;
}

/** What is left to pay may be called a total too. The discount or deposit that was taken off stands beside it. */
function isBefore(sum: Cents, total: number, amounts: readonly number[]): boolean {
  const off = sum - total;
  const printed = amounts.filter((each) => Math.abs(each) === off).length;
  // Where half is to be paid, the other half is no discount because of that.
  return !total || (off > 0 && printed > Number(off === total));
}

/** The rounded total, where it stands beside the exact one. */
function asked(total: Cents, amounts: readonly Cents[]): Cents {
  const rounded = (Math.round(total / 5) * 5) as Cents;
  return amounts.includes(rounded) ? rounded : total;
}

function taxed(total: Cents, net: number, rate: number | undefined): Sums {
  const vat = (total - net) as Cents;
  return { total, net: net as Cents, vat, ...(rate !== undefined && { rate }) };
}

const AROUND = [0, 1, -1, 2, -2];

/** The net or the tax is printed, as it is in the total. Not everybody rounds in the same way. */
function ofRate(
  total: Cents,
  [rate = 0, ...others]: readonly number[],
  amounts: readonly number[],
): Sums | undefined {
  const { net } = fromGross(total, rate);
  const found = AROUND.map((off) => net + off).find(
    (each) => amounts.includes(each) || amounts.includes(total - each),
  );
  return found && rate && others.length === 0 ? taxed(total, found, rate) : undefined;
}

const larger = (a: Cents, b: Cents) => (b > a ? b : a);

/** The rates beside a tax, and those in tables of taxes. */
function ratesIn(rows: readonly string[]): number[] {
  const text = rows.join("\n");
  // Insurances have a tax of their own.
  const words = EXEMPT.test(text) ? TAX_WORD : TAX_HEAD;
  const tabled = rows.flatMap((row, i) => {
    const isTaxTable = rows.slice(Math.max(0, i - TABLE), i + 1).some((head) => words.test(head));
    return isTaxTable ? ratesOf(row).filter((rate) => USUAL.has(rate) && isTaxed(row, rate)) : [];
  });
  return [...new Set([...percentsIn(text, TAX_RATE), ...tabled])];
}

/** So many rows may a table of taxes have below its head. */
const TABLE = 4;

/** A table may name its rates without their sign. */
function ratesOf(row: string): number[] {
  const amounts = amountsIn(row).map((amount) => amount / 100);
  // Ten pieces cost ten times as much as one: that is no rate.
  const cells = row
    .split("\t")
    .map(Number)
    .filter((rate) => rate !== 10);
  return [
    ...percentsIn(row),
    ...[...amounts, ...cells].filter((rate) => rate > 0 && USUAL.has(rate)),
  ];
}

/** Is there a tax of this rate, with its net or its gross? */
function isTaxed(row: string, rate: number): boolean {
  const amounts: number[] = amountsIn(row);
  const isThere = (tax: number) =>
    tax > 1 && AROUND.slice(0, 3).some((off) => amounts.includes(tax + off));
  return amounts.some(
    (sum) =>
      isThere(Math.round((sum * rate) / 100)) || isThere(Math.round((sum * rate) / (100 + rate))),
  );
}

function percentsIn(text: string, pattern = ANY_RATE): number[] {
  const found = Array.from(text.matchAll(pattern), ([, behind, before]) =>
    Number((behind ?? before ?? "").replace(",", ".")),
  );
  return [...new Set(found.filter((rate) => rate > 0 && rate <= MOST))];
}

/** The amounts that a text calls a total. Those that are surely gross come first, then the largest. */
function totalsIn(rows: readonly string[], words: RegExp): Cents[] {
  const isTotal = (row = "") =>
    words.test(row) && !OTHER_SUM.test(row) && (GROSS.test(row) || !NOT_TOTAL.test(row));
  const found = rows.flatMap((row, i) => {
    if (!isTotal(row)) return [];
    const own = amountsIn(row);
    // Below the head of a list stands the price of its first row.
    const isHead = row.includes("\t") && LIST.test(row);
    const isElsewhere = own.length === 0 && !isHead && !isTotal(rows[i + 1]);
    const next = isElsewhere ? amountsIn(rows[i + 1] ?? "") : [];
    const amounts = [...own, ...next];
    const isGross = GROSS.test(row) && !DISCOUNT.test(row);
    return amounts.length > 0 ? [{ amount: amounts.reduce(larger), isGross }] : [];
  });
  return found
    .filter(({ amount }) => amount > 0)
    .sort((a, b) => Number(b.isGross) - Number(a.isGross) || b.amount - a.amount)
    .map(({ amount }) => amount);
}

// ---- Nets and taxes that add up ----

/** A net and its tax, as both are printed. */
interface Share {
  rate: number;
  net: number;
  vat: number;
}

/** A text with more was made to keep us busy. */
const MOST_TRIED = 50;
const MOST_SHARES = 12;
const MOST_RATES = 3;

/** Tables of taxes hold net, tax and gross in a row, in their last one those of the total. */
function ofTable(
  total: Cents,
  rows: readonly string[],
  rate: number | undefined,
): Sums | undefined {
  const taxes = rows.filter((row) => !DISCOUNT.test(row) && !PAID.test(row)).map(amountsIn);
  const nets = taxes
    .filter((amounts) => amounts.includes(total))
    .flatMap((amounts) => amounts.filter((net) => amounts.includes((total - net) as Cents)));
  const net = nets.find((net) => net < total && total <= net * (1 + MOST / 100));
  return net && taxed(total, net, rate);
}

/** Shops print only the tax that is in their prices: that of each rate, where together they make up the total. */
function taxesWithin(
  total: Cents,
  rows: readonly string[],
  rates: readonly number[],
): Sums | undefined {
  const shares = rates.slice(0, MOST_RATES).map((rate) =>
    rows
      .filter((row) => ratesOf(row).includes(rate))
      .flatMap(amountsIn)
      .filter((vat) => vat > 0)
      // The taxes stand below the prices.
      .slice(-MOST_SHARES)
      .reverse()
      .map((vat) => ({ rate, net: (vat * 100) / rate, vat })),
  );

  /** A tax that was rounded by a cent leaves so much of its net open. */
  function find(rest: number, open: number, [own, ...others]: Share[][]): Share[] | undefined {
    if (Math.abs(rest) <= open) return [];
    if (!own) return undefined;
    for (const share of own) {
      const { rate, net, vat } = share;
      const found = find(rest - net - vat, open + 1 + 100 / rate, others);
      if (found) return [share, ...found];
    }
    return find(rest, open, others);
  }

  const untaxed = rows
    .filter(isUntaxed)
    .flatMap(amountsIn)
    .filter((sum) => sum > 0);
  const found = [0, ...untaxed.slice(0, MOST_SHARES)]
    .map((sum) => find(total - sum, 0, shares))
    .find((parts) => parts && parts.length > 0);
  if (!found) return undefined;
  const largest = found.reduce((best, share) => (share.net > best.net ? share : best));
  return taxed(total, total - found.reduce((sum, { vat }) => sum + vat, 0), largest.rate);
}

/** Nets and taxes of each rate. */
function sharesOf(
  amounts: readonly Cents[],
  rates: readonly number[],
  isRounded: boolean,
): Share[][] {
  const printed = new Set<number>(amounts);
  return rates.slice(0, MOST_RATES).map((rate) =>
    [...printed]
      .filter((net) => net > 0)
      .flatMap((net) => {
        const exact = Math.round((net * rate) / 100);
        const near = [exact, exact - 1, exact + 1];
        if (isRounded) near.push(Math.round(exact / 5) * 5);
        const vat = near.find((each) => each > 0 && printed.has(each));
        return vat ? [{ rate, net, vat }] : [];
      })
      .sort((a, b) => b.net - a.net)
      .slice(0, MOST_SHARES),
  );
}

/** Answers what a total consists of: one net with its tax for each rate, and perhaps something without tax. */
function splitter(rows: readonly string[], shares: readonly Share[][]) {
  const untaxed = new Set<number>(rows.filter(isUntaxed).flatMap(amountsIn));

  function split(total: number, [own, ...others]: readonly Share[][]): Share[] | undefined {
    if (!own) return undefined;
    for (const share of own) {
      const rest = total - share.net - share.vat;
      if (rest === 0) return [share];
      if (rest < 0) continue;
      const parts = split(rest, others);
      if (parts) return [share, ...parts];
      if (untaxed.has(rest)) return [share, { rate: 0, net: rest, vat: 0 }];
    }
    return split(total, others);
  }

  return (total: number) => split(total, shares);
}

const UNTAXED =
  /(?<!\d|\d[.,])0(?:[.,]0+)? ?%|pfand|kaution|ohne (?:mwst|ust)|steuerfrei|consigne|depot de garantie|taxe de sejour|kurtaxe|\bmaut|kurbeitrag|durchlaufend|verauslagt|(?:dritt|anderer )anbieter/i;

/** Tables may write a rate and a tax of "0.00". */
function isUntaxed(row: string): boolean {
  return UNTAXED.test(row) || amountsIn(row).filter((amount) => amount === 0).length > 1;
}
