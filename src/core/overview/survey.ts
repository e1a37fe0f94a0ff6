// What the start page tells about offers and invoices, gathered in one go: sums and status of a document are worked out
// once for a drawing, however many of its cards ask.

import type { ISODate } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { isRevenue, status } from "../data/index.ts";
import { OWED } from "../documents/actions/payments.ts";
import type { Doc, DocStatus, Totals } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";

export interface Surveyed {
  doc: Doc;
  sums: Totals;
  status: DocStatus;
}

export interface Survey {
  today: ISODate;
  year: number;
  /** Issued invoices that count. */
  revenue: readonly Surveyed[];
  /** Those of them that are not paid in full. */
  open: readonly Surveyed[];
  /** Those whose day has passed, the oldest first. */
  overdue: readonly Surveyed[];
  offers: readonly Doc[];
  /** Offers that a customer may still accept. */
  openOffers: readonly Surveyed[];
}

/**
 * An issued invoice changes through the program's own functions only, which note the time: until then its sums hold.
 * Looking at all positions of all years again would take half the time of the page.
 */
const kept = new WeakMap<Doc, { updatedAt: number; found: Surveyed }>();

function lookAtIssued(doc: Doc, today: ISODate): Surveyed {
  const known = kept.get(doc);
  const isSame = known?.updatedAt === doc.updatedAt;
  // What is paid stays so; what is open may be late by now.
  if (known && isSame && known.found.status === "bezahlt") return known.found;
  const found = look(doc, today, known && isSame ? known.found.sums : totalsOf(doc));
  kept.set(doc, { updatedAt: doc.updatedAt, found });
  return found;
}

function look(doc: Doc, today: ISODate, sums = totalsOf(doc)): Surveyed {
  return { doc, sums, status: status(doc, today, sums) };
}

export function survey({ docs }: Pick<FirmData, "docs">, today: ISODate): Survey {
  const offers = docs.filter(({ type }) => type === "angebot");
  const year = Number(today.slice(0, 4));
  const revenue = docs.filter(isRevenue).map((doc) => lookAtIssued(doc, today));
  const open = revenue.filter(({ status }) => OWED.has(status));
  const overdue = open.filter(({ status }) => status === "ueberfaellig");
  overdue.sort((a, b) => compare(a.doc.dueDate, b.doc.dueDate));
  return {
    today,
    year,
    revenue,
    open,
    overdue,
    offers,
    openOffers: offers
      .filter((doc) => status(doc, today) === "offen")
      .map((doc) => look(doc, today)),
  };
}

export function sumOf(list: readonly Surveyed[], part: "net" | "open"): Cents {
  const added = list.filter(({ doc }) => region.hasSameMoney(doc));
  return added.reduce((sum, { sums }) => sum + sums[part], 0) as Cents;
}
