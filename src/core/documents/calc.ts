// Every amount of an offer or invoice, in whole cents. Nobody else adds up money of documents.

import { type Cents, cents, toCents } from "../base/money.ts";
import type { Deduction, Doc, Item, ItemType, Totals, VatGroup } from "./doc.ts";

/** What counts as labour on the customer's tax return (§ 35a EStG). */
export const LABOR: ReadonlySet<ItemType> = new Set(["arbeit", "maschine"]);

type Sums = Partial<
  Pick<Doc, "items" | "taxMode" | "discount" | "agreed" | "deductions" | "isRestTaxed" | "payments">
>;

/** The price is in currency units, so the hundred of the discount makes cents of it. */
export function lineNet({ qty, price, discount }: Pick<Item, "qty" | "price" | "discount">): Cents {
  return cents(num(qty) * num(price) * (100 - num(discount)));
}

/** Imported records may carry numbers as text, or none. */
export function num(value: unknown): number {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
}

/** The numbers that positions are printed with: "2", below a title "1.2". */
export function positions(items: readonly Pick<Item, "id" | "kind">[]): Record<string, string> {
  const numbers: Record<string, string> = {};
  let title = 0;
  let item = 0;
  for (const { id, kind } of items) {
    if (kind === "title") {
      title++;
      item = 0;
      numbers[id] = `${title}`;
    } else if (kind === "item") {
      item++;
      numbers[id] = title ? `${title}.${item}` : `${item}`;
    }
  }
  return numbers;
}

export function totals(doc: Sums): Totals {
  const isTaxed = (doc.taxMode || "standard") === "standard";
  // Objects that begin without a prototype take many ids three times as fast.
  const lines: Record<string, Cents> = Object.create(null);
  const sections: Record<string, Cents> = {};
  const bases = new Map<number, { base: number; labor: number }>();
  let sub = 0;
  let opt = 0;
  let section: string | undefined;
  for (const item of doc.items ?? []) {
    if (item.kind === "title") {
      section = item.id;
      sections[section] = whole(0);
    }
    if (item.kind !== "item") continue;
    const net = lineNet(item);
    lines[item.id] = net;
    if (item.optional) {
      opt += net;
      continue;
    }
    sub += net;
    if (section !== undefined) sections[section] = whole((sections[section] ?? 0) + net);
    const rate = isTaxed ? num(item.vat) : 0;
    const taxed = bases.get(rate) ?? { base: 0, labor: 0 };
    taxed.base += net;
    if (LABOR.has(item.type)) taxed.labor += net;
    bases.set(rate, taxed);
  }

  const disc = discountOf(doc, sub);
  const shareOf = (base: number) => (sub ? cents((disc * base) / sub) : 0);
  const rates = [...bases].sort(([a], [b]) => b - a);
  const groups: VatGroup[] = [];
  const labor = { net: 0, vat: 0 };
  let undistributed: number = disc;
  for (const [index, [rate, taxed]] of rates.entries()) {
    const share = index < rates.length - 1 ? shareOf(taxed.base) : undistributed;
    undistributed -= share;
    groups.push(vatGroup(rate, taxed.base - share));
    const laborNet = taxed.labor - shareOf(taxed.labor);
    labor.net += laborNet;
    labor.vat += vatOf(laborNet, rate);
  }

  if (doc.agreed) settle(groups, doc.agreed);
  const work = { groups, ...sumUp(groups) };
  const deducted = deduct(doc, groups, isTaxed);
  const charged = deducted ? { groups: deducted.rest, ...sumUp(deducted.rest) } : work;
  const paid = (doc.payments ?? []).reduce((total, { amount }) => total + num(amount), 0);
  return {
    lines,
    sections,
    sub: whole(sub),
    opt: whole(opt),
    disc,
    ...charged,
    labor: netVatGross(labor.net, labor.vat),
    paid: whole(paid),
    open: whole(charged.gross - paid),
    full: deducted ? work : null,
    ded: deducted ? deducted.taken : null,
  };
}

/**
 * A discount never takes more than there is. A negative one is a surcharge and stays whole:
 * capping it would turn it into a discount.
 */
function discountOf({ discount }: Sums, sub: number): Cents {
  const value = num(discount?.value);
  if (!value || !sub) return whole(0);
  const disc = discount?.type === "amount" ? toCents(value) : cents((sub * value) / 100);
  const isSurcharge = disc > 0 !== sub > 0;
  return isSurcharge || Math.abs(disc) <= Math.abs(sub) ? disc : whole(sub);
}

/**
 * What a final invoice leaves of its work after the down payments. Its tax is what they left of the tax of the whole:
 * worked out anew, their roundings would make the customer pay a cent more or less than he ordered for.
 */
function deduct(
  { deductions = [], isRestTaxed }: Sums,
  work: readonly VatGroup[],
  isTaxed: boolean,
) {
  const charged = deductions.flatMap((deduction) => deduction.groups ?? []);
  if (!charged.length) return null;
  const groups = addUp(charged, isTaxed);
  const rest = new Map(work.map((group) => [group.rate, group]));
  for (const { rate, base, vat } of groups) {
    const whole = rest.get(rate);
    const left = groupOf(rate, (whole?.base ?? 0) - base, (whole?.vat ?? 0) - vat);
    rest.set(rate, isRestTaxed ? vatGroup(rate, left.base) : left);
  }
  return { rest: byRate(rest), taken: { groups, ...sumUp(groups) } };
}

/** An invoice without VAT takes off whatever was charged, tax included. */
function addUp(charged: readonly VatGroup[], isTaxed: boolean): VatGroup[] {
  const groups = new Map<number, VatGroup>();
  for (const group of charged) {
    const rate = isTaxed ? num(group.rate) : 0;
    const base = num(group.base) + (isTaxed ? 0 : num(group.vat));
    const vat = isTaxed ? num(group.vat) : 0;
    const sum = groups.get(rate);
    groups.set(rate, groupOf(rate, (sum?.base ?? 0) + base, (sum?.vat ?? 0) + vat));
  }
  return byRate(groups);
}

function byRate(groups: ReadonlyMap<number, VatGroup>): VatGroup[] {
  return [...groups.values()].sort((a, b) => b.rate - a.rate);
}

/** The tax of the lowest rate takes the cent that keeps a sum from what was agreed. */
function settle(groups: VatGroup[], agreed: number): void {
  const missing = agreed - sumUp(groups).gross;
  const last = groups.at(-1);
  if (!last?.rate || Math.abs(missing) !== 1) return;
  groups.splice(-1, 1, groupOf(last.rate, last.base, last.vat + missing));
}

function vatGroup(rate: number, base: number): VatGroup {
  return groupOf(rate, base, vatOf(base, rate));
}

function groupOf(rate: number, base: number, vat: number): VatGroup {
  return { rate, base: whole(base), vat: whole(vat) };
}

function vatOf(base: number, rate: number): Cents {
  return cents((base * rate) / 100);
}

export function grossOf(groups: readonly VatGroup[]): Cents {
  return sumUp(groups).gross;
}

function sumUp(groups: readonly VatGroup[]) {
  let net = 0;
  let vat = 0;
  for (const group of groups) {
    net += group.base;
    vat += group.vat;
  }
  return netVatGross(net, vat);
}

function netVatGross(net: number, vat: number) {
  return { net: whole(net), vat: whole(vat), gross: whole(net + vat) };
}

/** Whole cents that were added up are whole cents. */
function whole(sum: number): Cents {
  return sum as Cents;
}

// ---- Cancellations ----

/** Asks for what this document pays back, and the other way round: a credit among its positions is turned, too. */
export function reversed<Billed extends Pick<Doc, "items" | "discount" | "agreed" | "deductions">>(
  doc: Billed,
): Billed {
  const { items, discount, agreed, deductions } = doc;
  return {
    ...doc,
    items: items.map((item) => (item.kind === "item" ? { ...item, qty: negated(item.qty) } : item)),
    ...(discount?.type === "amount" && {
      discount: { ...discount, value: negated(discount.value) },
    }),
    ...(agreed && { agreed: whole(negated(agreed)) }),
    ...(deductions && { deductions: deductions.map(reversedDeduction) }),
  };
}

function reversedDeduction(deduction: Deduction): Deduction {
  const groups = (deduction.groups ?? []).map(({ rate, base, vat }) =>
    groupOf(rate, negated(base), negated(vat)),
  );
  return { ...deduction, groups };
}

/** Never "-0". */
function negated(value: number): number {
  return 0 - num(value);
}

// ---- Down payments ----

export interface Share {
  groups: VatGroup[];
  net: Cents;
  vat: Cents;
  gross: Cents;
  /** Of the offer's gross, not rounded. */
  pct: number;
}

/** Splits a down payment over the rates of its offer. `value` is in percent for "pct", else in cents. */
export function share(offer: Sums, mode: "pct" | "net" | "gross", value: number): Share {
  const sums = totals(offer);
  const work = sums.full ?? sums;
  const bases = work.groups.filter(({ base }) => base !== 0);
  const factor = value / (mode === "pct" ? 100 : work[mode]);
  if (!bases.length || !(value > 0) || !Number.isFinite(factor)) {
    return { groups: [], ...sumUp([]), pct: 0 };
  }
  const parts = bases.map(({ rate, base }) => vatGroup(rate, cents(base * factor)));
  const groups = exactly(parts, mode, value);
  const sum = sumUp(groups);
  return { groups, ...sum, pct: work.gross ? (sum.gross * 100) / work.gross : 0 };
}

/** The lowest rate takes the rounding, so that the invoice shows the amount that was asked for. */
function exactly(parts: readonly VatGroup[], mode: "pct" | "net" | "gross", value: number) {
  const others = parts.slice(0, -1);
  const last = parts.at(-1);
  if (!last || mode === "pct") return [...parts];
  if (mode === "net") return [...others, vatGroup(last.rate, value - sumUp(others).net)];

  // Not every gross amount can be reached: 0.03 at 19 % lies between 0.02 and 0.04. Then the rate before moves a cent.
  const before = others.pop();
  const ways = (before ? [0, 1, -1] : [0]).flatMap((shift) => {
    const firsts = before ? [...others, vatGroup(before.rate, before.base + shift)] : others;
    const base = cents(((value - sumUp(firsts).gross) * 100) / (100 + last.rate));
    return [0, -1, 1].map((step) => [...firsts, vatGroup(last.rate, base + step)]);
  });
  const missed = (groups: readonly VatGroup[]) => Math.abs(sumUp(groups).gross - value);
  const closest = ways.reduce((best, groups) => (missed(groups) < missed(best) ? groups : best));
  settle(closest, value);
  return closest;
}
