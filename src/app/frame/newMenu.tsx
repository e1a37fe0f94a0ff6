// The button "Neu" and its menu: everything that can be begun from anywhere.

import { t } from "../base/i18n.ts";
import { canView } from "../base/roles.ts";
import { Button, menu } from "../ui/index.tsx";
import { go } from "./router.tsx";

/** The address holds until the domain itself says how such a record begins. */
const ENTRIES = [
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

type NewLabel = (typeof ENTRIES)[number][0];

const beginnings = new Map<NewLabel, () => unknown>();

/** What an entry of the menu does: it opens the dialog of a new record and goes to the record once it is saved. */
export function setBeginning(label: NewLabel, begin: () => unknown): void {
  beginnings.set(label, begin);
}

function openMenu(button: HTMLElement): void {
  const open = ENTRIES.filter(
    ([label, , view, path]) => canView(view) && (path || beginnings.has(label)),
  );
  const items = open.flatMap(([label, icon, view, path], i) => [
    view !== "editor" && open[i - 1]?.[2] === "editor" && ({ divider: true } as const),
    { label: t(label), icon, onClick: beginnings.get(label) ?? (() => go(path)) },
  ]);
  menu(button, items);
}

export function NewButton() {
  return (
    <Button
      cls="btn-primary"
      icon="plus"
      end="chevronDown"
      aria-haspopup="menu"
      onClick={(event) => openMenu(event.currentTarget)}
    >
      {t("Neu")}
    </Button>
  );
}
