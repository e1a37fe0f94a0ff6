// An offer that is billed in parts: down payments first, then the whole work with them deducted.

import type { Cents } from "../../base/money.ts";
import { byId, clone } from "../../base/records.ts";
import * as region from "../../base/region.ts";
import type { FirmData } from "../../data/firm.ts";
import { langOf, newItem } from "../../data/index.ts";
import { type Share, share, totals } from "../calc.ts";
import type { Deduction, Doc, DownPayment, Item } from "../doc.ts";
import { TEXTS_PARTIAL } from "../doclang/index.ts";
import type { Draft } from "../editing/assemble.ts";
import { typeLabel } from "../label.ts";
import { byDate } from "../order.ts";
import { partWords } from "../partWords.ts";
import { totalsOf } from "../totals.ts";

// ---- What is billed already ----

/** An offer's down payments in the order of their making; those that were cancelled don't count. */
export function partialsOf(docs: readonly Doc[], offerId: string | undefined): Doc[] {
  return docs
    .filter((doc) => offerId && doc.sourceId === offerId && doc.partial && counts(doc))
    .sort(byDate);
}

/** The invoice that bills an offer whole, or what its down payments left of it. */
export function wholeInvoiceOf(
  docs: readonly Doc[],
  { id, invoiceId }: Pick<Doc, "id" | "invoiceId">,
): Doc | undefined {
  return docs.find(
    (doc) => (doc.sourceId === id || doc.id === invoiceId) && !doc.partial && counts(doc),
  );
}

/** What roundings may leave of an order that is billed by percent. */
const LAST_CENTS = 5;

/** Whether nothing of an offer is left to bill. */
export function isBilledWhole(docs: readonly Doc[], offer: Doc): boolean {
  const whole = wholeInvoiceOf(docs, offer);
  const parts = partialsOf(docs, offer.id).filter(isIssued);
  const left = fullGross(offer) - billedGross(parts);
  return (whole !== undefined && isIssued(whole)) || (parts.length > 0 && left <= LAST_CENTS);
}

export function isIssued({ number, status }: Doc): boolean {
  return Boolean(number) && status !== "entwurf";
}

/** The whole work, before anything is deducted. */
export function fullGross(doc: Doc): Cents {
  const sums = totalsOf(doc);
  return (sums.full ?? sums).gross;
}

export function billedGross(downPayments: readonly Doc[]): Cents {
  return downPayments.reduce((sum, doc) => sum + totalsOf(doc).gross, 0) as Cents;
}

/** A copy: what happens to the down payment later doesn't change the invoice that deducts it. */
function dedOf(invoice: Doc): Deduction {
  const { id, number, date } = invoice;
  return { id, number, date, label: typeLabel(invoice), groups: clone(totalsOf(invoice).groups) };
}

/** The issued down payments of an invoice's offer that it does not deduct yet. */
export function missingDeductions(
  docs: readonly Doc[],
  { sourceId, deductions = [] }: Doc,
): Deduction[] {
  const known = new Set(deductions.map(({ id }) => id));
  return partialsOf(docs, sourceId)
    .filter((doc) => isIssued(doc) && !known.has(doc.id))
    .map(dedOf);
}

/** The final invoices that take a down payment off. */
export function deductedBy(docs: readonly Doc[], { id }: Pick<Doc, "id">): Doc[] {
  return docs.filter((doc) => counts(doc) && doc.deductions?.some((each) => each.id === id));
}

/** Down payments that were cancelled after an invoice took them off: it asks for too little. */
export function lostDeductions(docs: readonly Doc[], invoice: Doc): Deduction[] {
  const { deductions = [] } = invoice;
  if (!counts(invoice)) return [];
  return deductions.filter(({ id }) => byId(docs, id)?.status === "storniert");
}

function counts({ isStorno, status }: Doc): boolean {
  return !isStorno && status !== "storniert";
}

// ---- The next invoice ----

/** The next part of an order. The one that completes it takes the last cents along, so that nothing is left to bill. */
export function nextShare(
  offer: Doc,
  { mode, value }: Pick<DownPayment, "mode" | "value">,
  earlier: readonly Doc[],
): Share {
  const part = share(offer, mode, value);
  const left = fullGross(offer) - billedGross(earlier);
  const isLast = mode === "pct" && left > 0 && Math.abs(left - part.gross) <= LAST_CENTS;
  return isLast ? share(offer, "gross", left) : part;
}

export interface DownPaymentPlan extends Pick<DownPayment, "kind" | "mode" | "value"> {
  /** Such as "bei Lieferung". */
  note: string;
}

/** Turns the invoice that was made from an offer into one over a part of it: a position for each rate of tax. */
export function downPayment(
  data: FirmData,
  invoice: Doc,
  offer: Doc,
  { note, ...plan }: DownPaymentPlan,
): Draft {
  const lang = langOf(data, offer);
  const earlier = partialsOf(data.docs, offer.id);
  const partial: DownPayment = {
    ...plan,
    n: earlier.length + 1,
    offerGross: fullGross(offer),
    before: billedGross(earlier),
  };
  const { groups, gross } = nextShare(offer, plan, earlier);
  const items = groups.map((group): Item => {
    const rate = groups.length > 1 ? group.rate : undefined;
    const words = region.within(offer.land, () => partWords(partial, offer.number, rate, lang));
    return {
      ...newItem(data),
      ...words,
      name: [words.name, note].filter(Boolean).join(" – "),
      price: group.base / 100,
      vat: group.rate,
      type: "sonstiges",
    };
  });
  const discount = { type: "percent", value: 0 } as const;
  const doc = { ...invoice, ...TEXTS_PARTIAL[lang], items, discount, partial };
  if (totals(doc).gross !== gross) doc.agreed = gross;
  return { doc, notice: null };
}

/** Deducts the issued down payments; nothing when there are none: it is a plain invoice then. */
export function finalInvoice(data: FirmData, invoice: Doc, offer: Doc): Draft | null {
  const deductions = missingDeductions(data.docs, { ...invoice, sourceId: offer.id });
  if (deductions.length === 0) return null;
  return {
    doc: { ...invoice, deductions },
    notice: { about: "deductions", n: deductions.length },
  };
}
