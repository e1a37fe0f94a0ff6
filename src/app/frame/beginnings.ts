// All that can be begun from anywhere, by the menu "Neu" or by asking for it.

import { canView } from "../base/roles.ts";
import { go } from "./router.tsx";

/** The address holds until the domain itself says how such a record begins. */
export const ENTRIES = [
  ["Neues Angebot", "quote", "editor", "/neu/angebot"],
  ["Neue Rechnung", "invoice", "editor", "/neu/rechnung"],
  ["Aus Nachricht", "sparkle", "editor", ""],
  ["Neue Eingangsrechnung", "receipt", "bills", "/eingang"],
  ["Neuer Termin", "calendar", "calendar", "/termine"],
  ["Neuer Arbeitsbericht", "clipboard", "reports", "/berichte"],
  ["Neue Baustelle", "helmet", "sites", "/baustellen"],
  ["Neuer Kunde", "users", "customers", "/kunden?neu=1"],
  ["Neuer Kontakt", "book", "contacts", "/adressbuch"],
  ["Neue Leistung", "leaf", "catalog", "/leistungen"],
] as const;

type Entry = (typeof ENTRIES)[number];
export type NewLabel = Entry[0];

const beginnings = new Map<NewLabel, () => unknown>();
const preparations: (() => void)[] = [];

/**
 * What an entry of the menu does: it opens the dialog of a new record and goes to the record once it is saved. What
 * takes it long can be prepared from when the menu opens.
 */
export function setBeginning(label: NewLabel, begin: () => unknown, prepare?: () => void): void {
  beginnings.set(label, begin);
  if (prepare) preparations.push(prepare);
}

export function prepareBeginnings(): void {
  for (const prepare of preparations) prepare();
}

export const isOffered = ([label, , view, path]: Entry): boolean =>
  canView(view) && (path !== "" || beginnings.has(label));

export function begin(label: NewLabel): void {
  const own = beginnings.get(label);
  const path = ENTRIES.find(([name]) => name === label)?.[3];
  if (own) own();
  else if (path) go(path);
}
