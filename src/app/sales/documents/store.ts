// The short actions, and the one way in which every action changes a stored document.

import { todayISO } from "../../../core/base/dates.ts";
import { type Cents, fmtMoney } from "../../../core/base/money.ts";
import { byId, uid } from "../../../core/base/records.ts";
import { addHistory, STATUS } from "../../../core/data/index.ts";
import type { Doc, Payment, StoredStatus } from "../../../core/documents/doc.ts";
import { keepTerms } from "../../../core/documents/editing/wording.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { Failure } from "../../../core/failures.ts";
import { t } from "../../base/i18n.ts";
import { firm, S } from "../../base/state.ts";
import { readOnly, save } from "../../data/session.ts";
import { toast } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { endsLink, withdrawLink } from "./links.ts";

export type Ref = Pick<Doc, "id">;

/** What a caller does once the document has changed. */
export type Then = (() => unknown) | undefined;

export function find(id: string): Doc | undefined {
  return byId(firm().docs, id);
}

/** Answers the changed document; nothing when it is gone or the user only reads. */
export function patch(id: string, change: (doc: Doc) => unknown): Doc | undefined {
  const doc = find(id);
  if (!doc || readOnly()) return undefined;
  change(doc);
  doc.updatedAt = Date.now();
  save();
  return doc;
}

/** Why a dialog that was opened for an issued invoice can't write to it any more. */
export function faultOf(id: string): Failure | undefined {
  const doc = find(id);
  if (!doc) return new Failure("record:gone");
  return doc.status === "storniert" ? new Failure("doc:cancelled") : undefined;
}

export function note(doc: Doc, event: string, info = ""): void {
  addHistory(doc, event, S.user?.name ?? "", info);
}

// ---- Status ----

export async function setStatus(doc: Ref, status: StoredStatus): Promise<void> {
  if (!(await changeStatus(doc, status))) return;
  toast(t("Status: {s}", { s: t(STATUS[status].label) }));
}

/** Answers whether it has that status now. */
export async function changeStatus({ id }: Ref, status: StoredStatus): Promise<boolean> {
  const before = find(id);
  if (!before || readOnly() || !mayBecome(before, status)) return false;
  if (endsLink(before, status)) await withdrawLink(before);
  return write(id, status);
}

/** For what was marked as sent a moment ago. Whoever has paid or answered since knows better. */
export function takeBack({ id }: Ref): void {
  const doc = find(id);
  if (doc?.status === "offen" && doc.payments.length === 0) write(id, "entwurf");
}

function write(id: string, status: StoredStatus): boolean {
  const doc = patch(id, (doc) => {
    doc.status = status;
    if (doc.type === "rechnung" && status === "offen") keepTerms(firm(), doc);
    else delete doc.terms;
    note(doc, "status", status);
  });
  if (!doc) return false;
  settled(id);
  // The PDF of an issued invoice carries its data too.
  if (doc.type === "rechnung") native.autoSave(doc);
  return true;
}

/** Open questions whether a document was sent, by its id: how to take them away. */
const questions = new Map<string, () => void>();

/** Whatever gives the document another status answers the question. A new question takes the place of the last. */
export function settles(id: string, close: () => void): void {
  settled(id);
  questions.set(id, close);
}

export function settled(id: string): void {
  questions.get(id)?.();
  questions.delete(id);
}

/** An offer moves freely. An invoice is issued once; after that only its cancellation ends it. */
function mayBecome({ type, status }: Doc, next: StoredStatus): boolean {
  return type === "angebot" ? next !== "storniert" : status === "entwurf" && next === "offen";
}

// ---- Payments ----

export function addPayment(id: string, payment: Omit<Payment, "id">): Doc | undefined {
  return patch(id, (doc) => {
    doc.payments.push({ id: uid(), ...payment });
    note(doc, "payment", fmtMoney(payment.amount, doc.land));
  });
}

export function markPaid({ id }: Ref, then?: Then): void {
  const doc = find(id);
  const open = doc ? totalsOf(doc).open : 0;
  if (open <= 0 || faultOf(id)) return;
  const date = todayISO();
  if (!addPayment(id, { date, amount: open as Cents, method: "Überweisung", note: "" })) return;
  toast(t("Als bezahlt markiert."));
  then?.();
}

export function removePayment({ id }: Ref, paymentId: string, then?: Then): void {
  const doc = patch(id, (doc) => {
    doc.payments = doc.payments.filter((payment) => payment.id !== paymentId);
    note(doc, "payment-del");
  });
  if (doc) then?.();
}
