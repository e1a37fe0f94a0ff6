// What the start page tells about offers and invoices, gathered in one go: sums and status of a document are worked out
// once for a drawing, however many of its cards ask.

import type { ISODate } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { isRevenue, paidDate, status } from "../data/index.ts";
import { OWED } from "../documents/actions/payments.ts";
import type { Doc, DocStatus, Totals } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";

export interface Surveyed {
  doc: Doc;
  sums: Totals;
  status: DocStatus;
  /** The day of the last payment, or nothing. */
  paidOn: ISODate | "";
}

export interface Survey {
  today: ISODate;
  year: number;
  /** Issued invoices that count. */
  revenue: readonly Surveyed[];
  /** Those of them that this year and the last one are made of. */
  recent: readonly Surveyed[];
  /** Those of them that are not paid in full. */
  open: readonly Surveyed[];
  /** Those whose day has passed, the oldest first. */
  overdue: readonly Surveyed[];
  offers: readonly Doc[];
  /** Offers that a customer may still accept. */
  openOffers: readonly Surveyed[];
  /** Of any kind, that belong to a site. */
  ofSites: readonly Doc[];
}

/**
 * An issued invoice changes through the program's own functions only, which note the time: until then its sums hold.
 * Looking at all positions of all years again would take half the time of the page.
 */
const kept = new WeakMap<Doc, { updatedAt: number; found: Surveyed }>();

function lookAtIssued(doc: Doc, today: ISODate): Surveyed {
  const known = kept.get(doc);
  if (known && known.updatedAt === doc.updatedAt) {
    const { found } = known;
    // What is paid stays so; what is open may be late by now.
    if (found.status === "bezahlt" || found.status === status(doc, today, found.sums)) return found;
  }
  const found = look(doc, today);
  kept.set(doc, { updatedAt: doc.updatedAt, found });
  return found;
}

function look(doc: Doc, today: ISODate): Surveyed {
  const sums = totalsOf(doc);
  return { doc, sums, status: status(doc, today, sums), paidOn: paidDate(doc) };
}

/** Goes through the documents once: fetching thousands of them from memory takes longer than what is asked of each. */
export function survey({ docs }: Pick<FirmData, "docs">, today: ISODate): Survey {
  const year = Number(today.slice(0, 4));
  const lastYear = `${year - 1}`;
  const revenue: Surveyed[] = [];
  const recent: Surveyed[] = [];
  const open: Surveyed[] = [];
  const offers: Doc[] = [];
  const openOffers: Surveyed[] = [];
  const ofSites: Doc[] = [];
  for (const doc of docs) {
    if (doc.siteId) ofSites.push(doc);
    if (doc.type === "angebot") {
      offers.push(doc);
      if (status(doc, today) === "offen") openOffers.push(look(doc, today));
    } else if (isRevenue(doc)) {
      const found = lookAtIssued(doc, today);
      revenue.push(found);
      if (doc.date >= lastYear) recent.push(found);
      if (OWED.has(found.status)) open.push(found);
    }
  }
  const overdue = open.filter(({ status }) => status === "ueberfaellig");
  overdue.sort((a, b) => compare(a.doc.dueDate, b.doc.dueDate));
  return { today, year, revenue, recent, open, overdue, offers, openOffers, ofSites };
}

export function sumOf(
  list: readonly Pick<Surveyed, "doc" | "sums">[],
  part: "net" | "vat" | "gross" | "open",
): Cents {
  const added = list.filter(({ doc }) => region.hasSameMoney(doc));
  return added.reduce((sum, { sums }) => sum + sums[part], 0) as Cents;
}
