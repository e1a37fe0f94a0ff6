// The copy of a document that the editor works on, while payments, statuses and answers of customers go on changing
// the stored record.

import { carryOver } from "../../base/changes.ts";
import { byId, clone } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { addHistory, takeNumber } from "../../data/index.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Doc } from "../doc.ts";
import { endsEarly } from "./dates.ts";

/** `doc` is never changed in place: what is still the same object as in `base` is unchanged. */
export interface Working {
  doc: Doc;
  /** The document as it was opened, saved or last brought in step with the stored record. */
  base: Doc;
  isNew: boolean;
  /** Somebody lifted the lock of an issued invoice, until the next save. */
  isUnlocked: boolean;
  /** The last day of an offer was set by hand and no longer follows the date. */
  isValidSet: boolean;
}

export function open(stored: Doc): Working {
  const doc = clone(stored);
  return { doc, base: doc, isNew: false, isUnlocked: false, isValidSet: false };
}

export function begin(doc: Doc): Working {
  return { doc, base: doc, isNew: true, isUnlocked: false, isValidSet: false };
}

/** Whether there is something to save. */
export function isChanged(working: Working): boolean {
  return holdsWork(working) || (working.isNew && working.doc.customerId !== null);
}

/** Whether anybody would miss it: a new document that only has its customer is begun again by one click. */
export function holdsWork({ doc, base, isNew }: Working): boolean {
  return !isSame(doc, base) || (isNew && doc.items.length > 0);
}

function isSame(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (typeof a !== "object" || typeof b !== "object" || !a || !b) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;
  const names = new Set([...Object.keys(a), ...Object.keys(b)]) as Set<never>;
  for (const name of names) if (!isSame(a[name], b[name])) return false;
  return true;
}

export function isLocked({ doc, isUnlocked }: Working, lockInvoices: boolean): boolean {
  return doc.type === "rechnung" && doc.status !== "entwurf" && lockInvoices && !isUnlocked;
}

// ---- The customer ----

/**
 * The customer as the next save will keep him in the document: drafts follow his record, what was sent stays as it
 * went out.
 */
export function customerOf(
  { doc, isNew, isUnlocked }: Working,
  customers: readonly Customer[],
): Customer | null {
  const current = byId(customers, doc.customerId);
  const isRenewed = isNew || isUnlocked || doc.status === "entwurf" || !doc.cust;
  return (isRenewed && current) || doc.cust;
}

// ---- In step with the stored record ----

/** Takes over what others changed in the stored record. Fields that the user is changing himself stay his. */
export function follow(working: Working, stored: Doc): Working {
  const { doc, base } = working;
  const names = new Set([...Object.keys(stored), ...Object.keys(base)]) as Set<keyof Doc>;
  const changed = [...names].filter((name) => !isSame(stored[name], base[name]));
  if (changed.length === 0) return working;
  const newBase = clone(stored);
  const free = changed.filter((name) => isSame(doc[name], base[name]));
  const isIssued = base.status === "entwurf" && stored.status !== "entwurf";
  return {
    ...working,
    base: newBase,
    doc: {
      ...doc,
      ...Object.fromEntries(free.map((name) => [name, newBase[name]])),
      history: [...newBase.history, ...ownEntries(working)],
    },
    // Whoever was typing when the invoice was marked as sent can still save what he typed.
    isUnlocked: working.isUnlocked || (isIssued && isChanged(working)),
  };
}

/** What was done in the editor itself and is not stored yet. */
function ownEntries({ doc, base }: Working) {
  return doc.history.slice(base.history.length);
}

// ---- Saving ----

export type Fault = "customer" | "items" | "period" | "endsEarly";

/** The first thing that a document lacks before it can be saved. */
export function faultOf(working: Working, customers: readonly Customer[]): Fault | null {
  const { type, customerId, items, serviceMode, serviceFrom, serviceTo } = working.doc;
  if (!customerId || !customerOf(working, customers)) return "customer";
  if (!items.some(({ kind }) => kind === "item")) return "items";
  const isPeriod = type === "rechnung" && serviceMode === "period";
  if (isPeriod && !(serviceFrom && serviceTo)) return "period";
  return isPeriod && endsEarly(working.doc) ? "endsEarly" : null;
}

/**
 * Writes the working copy into the firm's database and answers the stored record. Only what was changed here is
 * written: payments, seals and whatever else came in meanwhile stays.
 */
export function store(data: FirmData, working: Working, user: string): Doc {
  const customer = customerOf(working, data.customers);
  const edited: Doc = { ...working.doc, cust: customer };
  // First of all, because without a free number nothing may change.
  edited.number ||= takeNumber(data, edited.type, edited.date);

  const stored = byId(data.docs, edited.id);
  if (!stored) {
    const doc = clone(edited);
    doc.updatedAt = Date.now();
    addHistory(doc, working.isNew ? "created" : "saved", user);
    data.docs.push(doc);
    if (working.isNew) linkOffer(data, doc, user);
    return doc;
  }
  const history = [...stored.history, ...clone(ownEntries(working))];
  carryOver(working.base, clone(edited), stored);
  stored.history = history.sort((a, b) => a.at - b.at);
  stored.updatedAt = Date.now();
  addHistory(stored, "saved", user);
  return stored;
}

/** An offer whose invoice is written is accepted. A down payment leaves the rest of it to be billed. */
function linkOffer(data: FirmData, invoice: Doc, user: string): void {
  const offer = byId(data.docs, invoice.sourceId);
  if (!offer) return;
  if (!invoice.partial) offer.invoiceId = invoice.id;
  if (offer.status === "entwurf" || offer.status === "offen") offer.status = "angenommen";
  addHistory(offer, "converted", user, invoice.number);
  offer.updatedAt = Date.now();
}
