// What is paid and what is still owed.

import { type ISODate, todayISO } from "../../base/dates.ts";
import { status } from "../../data/index.ts";
import type { Doc, DocStatus } from "../doc.ts";

/** Stored in German. */
export const METHODS = ["Überweisung", "Bar", "EC-Karte", "PayPal", "Sonstige"] as const;

/** Somebody waits for money. */
export const OWED: ReadonlySet<DocStatus> = new Set(["offen", "teilbezahlt", "ueberfaellig"]);

export function isOwed(doc: Doc, today: ISODate = todayISO()): boolean {
  return doc.type === "rechnung" && OWED.has(status(doc, today));
}
