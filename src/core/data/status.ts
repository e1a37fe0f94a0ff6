// What a document's state follows from: its stored status, its payments and the calendar.

import { type ISODate, todayISO } from "../base/dates.ts";
import type { Doc, DocStatus, HistoryEntry, Totals } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";

/** The status that is shown. Screens never store it. Who has the document's sums already hands them over. */
export function status(doc: Doc, today: ISODate = todayISO(), sums?: Totals): DocStatus {
  if (doc.type === "angebot") {
    const isExpired = doc.status === "offen" && isBefore(doc.validUntil, today);
    return isExpired ? "abgelaufen" : doc.status || "entwurf";
  }
  if (doc.isStorno) return "storno";
  if (doc.status === "storniert" || doc.status === "entwurf") return doc.status;
  const { gross, paid, open } = sums ?? totalsOf(doc);
  // Down payments may have covered the whole work, or more than it: then the firm owes, and no customer is late.
  if (gross >= 0 ? open <= 0 : open >= 0) return "bezahlt";
  if (open > 0 && isBefore(doc.dueDate, today)) return "ueberfaellig";
  return paid > 0 ? "teilbezahlt" : "offen";
}

function isBefore(day: ISODate | undefined, today: ISODate): boolean {
  return Boolean(day) && (day as ISODate) < today;
}

/** An issued invoice that counts: neither cancelled nor itself a cancellation. */
export function isRevenue(doc: Doc): boolean {
  return (
    doc.type === "rechnung" &&
    doc.status !== "entwurf" &&
    doc.status !== "storniert" &&
    !doc.isStorno
  );
}

/** The day of the last payment, or nothing. */
export function paidDate(doc: Pick<Doc, "payments">): ISODate | "" {
  return (
    doc.payments
      .map(({ date }) => date)
      .sort()
      .at(-1) ?? ""
  );
}

const SAVES_MERGE_FOR = 15 * 60_000;

/** Saving again soon after only moves the time of the entry, or the history would hold nothing else. */
export function addHistory(
  record: { history?: HistoryEntry[] },
  ev: string,
  user: string,
  info = "",
): void {
  const now = Date.now();
  record.history ??= [];
  const last = record.history.at(-1);
  const repeats = ev === "saved" && last?.ev === ev && last.by === user;
  if (repeats && now - last.at < SAVES_MERGE_FOR) last.at = now;
  else record.history.push({ at: now, ev, by: user, info });
}
