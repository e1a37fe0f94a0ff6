// The menus of the editor's head.

import * as region from "../../../core/base/region.ts";
import { status } from "../../../core/data/index.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import type { MenuItem } from "../../ui/index.tsx";
import * as cats from "../categories/index.ts";
import { failed } from "../documents/output.ts";
import * as native from "../native.ts";
import { keepCat } from "./categories.tsx";
import { joins } from "./joins.ts";
import { bill, cancel, markAsSent, output, remove, shareOnline } from "./saving.tsx";
import { find, work } from "./work.ts";

/**
 * The empty values let an entry stand behind its condition with &&, so a list keeps its order
 * whatever is left out.
 */
type Entries = (MenuItem | false | undefined)[];

/**
 * Built anew at each opening of the menu, so it follows the type and country that the document has
 * at that moment.
 */
export function outputItems(): Entries {
  // The document's own country decides which e-invoices are offered; the region of the program
  // steps in only where the document names none.
  const { type, land = region.code() } = work().doc;
  const isOffer = type === "angebot";
  const isInvoice = !isOffer;
  return [
    { label: t("PDF herunterladen"), icon: "download", onClick: () => output("pdf") },
    { label: t("PDF in neuem Tab öffnen"), icon: "external", onClick: () => output("open") },
    {
      label: t("Drucken"),
      icon: "printer",
      hint: t("Strg+P"),
      onClick: () => output("print"),
    },
    !readOnly() && {
      label: t("Per E-Mail senden"),
      icon: "mail",
      // Sending is kept from those who may only read, while download, opening and printing stay
      // open to them.
      onClick: () => output("email"),
    },
    isOffer && { divider: true },
    isOffer && {
      label: t("Auftragsbestätigung (PDF)"),
      icon: "file",
      // The second argument asks for the order confirmation in place of the offer itself; the
      // entry for printing does the same.
      onClick: () => output("pdf", "ab"),
    },
    isOffer && {
      label: t("Auftragsbestätigung drucken"),
      icon: "printer",
      onClick: () => output("print", "ab"),
    },
    isInvoice && region.has("einvoice", land) && { divider: true },
    isInvoice &&
      region.has("einvoice", land) && {
        label: land === "FR" ? t("E-Rechnung (Factur-X-PDF)") : t("E-Rechnung (ZUGFeRD-PDF)"),
        icon: "code",
        onClick: () => output("zugferd"),
      },
    isInvoice &&
      region.has("xrechnung", land) && {
        label: t("E-Rechnung (XRechnung XML)"),
        icon: "code",
        onClick: () => output("xml"),
      },
  ];
}

/**
 * Those who may only read get at most two entries, and the return for them stands before anything
 * that changes the document. For the others the list depends on the type and on whether a record
 * exists.
 */
export function moreItems(): Entries {
  const { doc, isNew } = work();
  const stored = isNew ? undefined : find(doc.id);
  const showFile: MenuItem | false = Boolean(stored && host()) && {
    label: t("Im Ordner anzeigen"),
    icon: "folder",
    onClick: showInFolder,
  };
  const openCustomer: MenuItem = {
    label: t("Kunde öffnen"),
    icon: "user",
    disabled: !doc.customerId,
    // The entry is disabled without a customer, so the address is not built from a missing id.
    onClick: () => go(`/kunden/${doc.customerId}`),
  };
  if (readOnly()) return [showFile, openCustomer];

  const isOffer = doc.type === "angebot";
  const state = stored && status(stored);
  // Cancelling needs a stored invoice that has gone out. A new one has no state, and a draft, a
  // cancelled invoice and a cancellation itself are ruled out; an overdue one, for instance,
  // passes.
  const mayCancel = !isOffer && state && !["entwurf", "storniert", "storno"].includes(state);
  return [
    {
      label: t("Duplizieren"),
      icon: "copy",
      disabled: isNew,
      // The copy is made by way of the address, which carries the type and the id of the source.
      // That id must belong to a record, so the entry is disabled for a new document.
      onClick: () => go(`/neu/${doc.type}?dup=${doc.id}`),
    },
    ...(isOffer ? offerItems() : []),
    state === "entwurf" &&
      !isOffer && { label: t("Als „versendet“ markieren"), icon: "send", onClick: markAsSent },
    mayCancel && { label: t("Stornieren"), icon: "ban", onClick: cancel },
    showFile,
    stored && openCustomer,
    { divider: true },
    {
      label: isNew ? t("Verwerfen") : t("Löschen"),
      icon: "trash",
      danger: true,
      onClick: remove,
    },
  ];
}

/**
 * The online entry appears only once join has brought in shareOnline. That is asked at each
 * opening, so a part that joins later still gets its entry.
 */
function offerItems(): Entries {
  const { doc, isNew } = work();
  const category = cats.get(doc.cat);
  // Only real items count for a catalogue. A document whose lines are all of other kinds leaves
  // the entry disabled, even with a category chosen.
  const hasItem = doc.items.some(({ kind }) => kind === "item");
  return [
    joins.shareOnline && {
      label: doc.online ? t("Online-Link anzeigen") : t("Online zur Annahme senden"),
      icon: "send",
      disabled: isNew,
      onClick: shareOnline,
    },
    {
      label: category
        ? t("Positionen als Katalog der Kategorie speichern")
        : t("Positionen als Katalog speichern (erst Kategorie wählen)"),
      icon: "tag",
      disabled: !category || !hasItem,
      onClick: keepCat,
    },
    {
      label: t("Angebot abrechnen …"),
      icon: "invoice",
      disabled: isNew,
      onClick: bill,
    },
  ];
}

/**
 * The file is written first and then shown, because the folder can only point at a path that
 * saveDoc has returned. Without a path it ends quietly.
 */
async function showInFolder(): Promise<void> {
  try {
    // The record is looked up at the click; if there is none, saveDoc is handed null.
    const path = await native.saveDoc(find(work().doc.id) ?? null);
    if (path) await native.show(path);
  } catch (error) {
    // Nobody waits for this promise, so an error that was not caught here would not reach the
    // user.
    failed(error);
  }
}
