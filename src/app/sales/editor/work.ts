// The one document that is open in the editor. Screens read it here, and change it only through these functions.

import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { addHistory, langOf, peekNumber } from "../../../core/data/index.ts";
import type { DocLang } from "../../../core/data/settings.ts";
import { finalInvoice } from "../../../core/documents/actions/billing.ts";
import type { Doc, DocType, Item } from "../../../core/documents/doc.ts";
import { texts } from "../../../core/documents/doclang/index.ts";
import {
  assemble,
  type Notice,
  type Origin,
  type Sources,
} from "../../../core/documents/editing/assemble.ts";
import {
  begin,
  customerOf,
  follow,
  holdsWork,
  isChanged,
  isLocked,
  open,
  type Working,
} from "../../../core/documents/editing/working.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { onChange } from "../../base/changes.ts";
import { signal, useSignals } from "../../base/signal.ts";
import { firm, S } from "../../base/state.ts";
import { readOnly } from "../../data/session.ts";
import type { Params } from "../../frame/router.tsx";
import { joins } from "./joins.ts";

let working: Working | null = null;
/** The screen may still show it for a moment, but nobody goes on with it. */
let isDropped = true;
/** The address that a new document was begun under: coming back to it goes on with the same one. */
let begunAt = "";

export const edited = signal();

export function work(): Working {
  if (!working) throw new Error("No document is open.");
  return working;
}

/** The open document; the component is drawn again whenever it changes. */
export function useWork(): Working {
  useSignals(edited.on);
  return work();
}

export function set(next: Working): void {
  if (next === working) return;
  // Whoever types on after all has a document to lose again.
  show(next);
  edited.tell();
}

function show(opened: Working): void {
  working = opened;
  isDropped = false;
}

// ---- Opening ----

type Billing = NonNullable<Sources["bill"]>;

let plan: { offerId: string; bill: Billing } | null = null;

/** The next invoice that is made from this offer bills a part of it, or the rest. */
export function planBilling(offerId: string, bill: Billing): void {
  plan = { offerId, bill };
}

/**
 * Opens what an address names; false when it is gone. Unsaved work goes on, everything else begins anew. `tell` hears
 * what was taken over into a new document.
 */
export function init(params: Params, keep: boolean, tell: (notice: Notice) => void): boolean {
  const { id, create } = params;
  if (!create) {
    const stored = find(id);
    if (!stored) return false;
    const opened = !isDropped && !working?.isNew && working?.doc.id === id ? working : null;
    // The first save of a document leads here too, and must not forget what was set by hand.
    if (opened && goesOn(keep)) show(follow(opened, stored));
    else show({ ...open(stored), isValidSet: opened?.isValidSet ?? false });
    return true;
  }
  const type: DocType = create === "angebot" ? "angebot" : "rechnung";
  const isOpen = working?.isNew && working.doc.type === type && begunAt === location.hash;
  if (goesOn(keep) && isOpen && !plan) return true;
  const made = assemble(firm(), type, params as Origin, {
    takeMeasured: joins.takeMeasured,
    // What was paid down is never billed again, also when the page was loaded anew and the plan is forgotten.
    bill: (invoice, offer) =>
      plan?.offerId === offer.id ? plan.bill(invoice, offer) : finalInvoice(firm(), invoice, offer),
  });
  plan = null;
  show(begin(made.doc));
  begunAt = location.hash;
  if (made.notice) tell(made.notice);
  return true;
}

function goesOn(keep: boolean): boolean {
  return working !== null && !isDropped && (keep || isChanged(working));
}

export function find(id: string | null | undefined): Doc | undefined {
  return byId(firm().docs, id);
}

/** The next opening reads the stored record. */
export function drop(): void {
  isDropped = true;
}

/** Shows a document as it is stored by now. A last day that was set by hand stays so after saving. */
export function reopen(stored: Doc | undefined): void {
  if (!stored) return;
  show({ ...open(stored), isValidSet: work().isValidSet });
  edited.tell();
}

/** After a change from outside: unsaved work is kept. */
export function forget(id: string): void {
  if (working?.doc.id === id && !hasChanges()) drop();
}

/** Brings what was changed in the stored record into the open document. */
export function external(id: string): void {
  const stored = find(id);
  const isOpen = working && !isDropped && !working.isNew && working.doc.id === id;
  if (working && isOpen && stored) set(follow(working, stored));
}

onChange(() => {
  next = { key: "", number: "" };
  if (S.data && working) external(working.doc.id);
});

// ---- State ----

export function hasChanges(): boolean {
  return working !== null && !isDropped && isChanged(working);
}

/** Whether something is lost if the window goes without a question. */
export function canBeLost(): boolean {
  return working !== null && !isDropped && holdsWork(working);
}

export function locked(): boolean {
  return readOnly() || isLocked(work(), firm().settings.options.lockInvoices !== false);
}

export function user(): string {
  return S.user?.name ?? "";
}

/** The customer's own record, or the document's copy of one that is gone. */
export function customer(): Customer | null {
  const { customerId, cust } = work().doc;
  return byId(firm().customers, customerId) ?? cust;
}

/** The document as the next save and the paper will have it. */
export function printed(): Doc {
  return { ...work().doc, cust: customerOf(work(), firm().customers) };
}

/** Draws words and amounts as where the document was issued. */
export function asIssued<Result>(draw: () => Result): Result {
  return region.within(work().doc.land, draw);
}

export function lang(): DocLang {
  return langOf(firm(), work().doc);
}

// ---- Changing ----

export function edit(changes: Partial<Doc> | ((doc: Doc) => Doc)): void {
  const { doc } = work();
  const next = typeof changes === "function" ? changes(doc) : { ...doc, ...changes };
  set({ ...work(), doc: next });
}

export let redrawn = 0;

/** A field that took no change shows again what holds. */
export function redraw(): void {
  redrawn++;
  edited.tell();
}

export function editItems(change: (items: readonly Item[]) => Item[]): void {
  edit((doc) => ({ ...doc, items: change(doc.items) }));
}

export function unlock(): void {
  const history = [...work().doc.history];
  addHistory({ history }, "unlocked", user());
  set({ ...work(), doc: { ...work().doc, history }, isUnlocked: true });
}

// ---- What the document shows without holding it ----

let next = { key: "", number: "" };

/** The document's number, or the one that it would get now. */
export function numberOf({ number, type, date }: Doc): string {
  if (number) return number;
  // Looking for a free one goes through all documents. Now and then it has to: others write documents, too.
  const key = `${type} ${date} ${Math.floor(Date.now() / 10_000)}`;
  if (next.key !== key) next = { key, number: peekNumber(firm(), type, date).num };
  return next.number;
}

/** The firm's usual wording until the document has its own. */
export function paymentText(): string {
  return work().doc.payText ?? texts(firm().settings, lang()).payment;
}
