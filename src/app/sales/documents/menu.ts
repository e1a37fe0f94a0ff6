// What can be done with a document, at the end of its row.

import * as region from "../../../core/base/region.ts";
import { isOwed } from "../../../core/documents/actions/payments.ts";
import type { Doc, StoredStatus } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { t } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { go, render } from "../../frame/router.tsx";
import type { MenuItem } from "../../ui/index.tsx";
import { convert } from "./billing/dialog.tsx";
import { storno } from "./cancel.ts";
import { type OutputKind, output } from "./output.ts";
import { paymentDialog } from "./payment.tsx";
import { reminderDialog } from "./reminder.tsx";
import { remove } from "./remove.ts";
import { markPaid, setStatus } from "./store.ts";

/**
 * False stands for an entry that does not apply, so the lists below can state their conditions in
 * place; menuItems() sifts them out.
 */
type Entry = MenuItem | false;

/** `refresh` follows a change. */
export function menuItems(doc: Doc, refresh: () => unknown = () => render(true)): MenuItem[] {
  // With read-only data the menu is a list of its own, without entries that change or send a
  // document.
  const entries = readOnly() ? reading(doc) : [...ways(doc, refresh), ...changes(doc, refresh)];
  return entries.filter((entry) => entry !== false);
}

function open({ id }: Doc): void {
  go(`/dokument/${id}`);
}

/**
 * Takes no `refresh`: these entries leave the row as it is.
 */
function reading(doc: Doc): Entry[] {
  return [
    { label: t("Öffnen"), icon: "eye", onClick: () => open(doc) },
    { label: t("PDF herunterladen"), icon: "download", onClick: () => output(doc, "pdf") },
    { label: t("Drucken"), icon: "printer", onClick: () => output(doc, "print") },
    doc.type === "rechnung" &&
      region.has("xrechnung", doc.land) && {
        label: t("E-Rechnung (XRechnung XML)"),
        icon: "code",
        onClick: () => output(doc, "xml"),
      },
  ];
}

function ways(doc: Doc, refresh: () => unknown): Entry[] {
  // Gives a click handler for one kind of output and refreshes afterwards, as putting out a
  // document can change what its row shows.
  const out = (kind: OutputKind) => () => output(doc, kind).then(refresh);
  return [
    { label: t("Öffnen"), icon: "eye", onClick: () => open(doc) },
    { label: t("PDF herunterladen"), icon: "download", onClick: out("pdf") },
    { label: t("Drucken"), icon: "printer", onClick: out("print") },
    { label: t("Per E-Mail senden"), icon: "mail", onClick: out("email") },
    { divider: true },
  ];
}

function changes(doc: Doc, refresh: () => unknown): Entry[] {
  // A cancellation invoice has no entries of its own, and then the divider below is left out too.
  const own = doc.type === "angebot" ? ofOffer(doc, refresh) : ofInvoice(doc, refresh);
  return [
    ...own,
    own.some(Boolean) && { divider: true },
    {
      label: t("Duplizieren"),
      icon: "copy",
      // Goes to the editor for a new document of the same type, with this one named as the source;
      // nothing is stored by the click.
      onClick: () => go(`/neu/${doc.type}?dup=${doc.id}`),
    },
    {
      label: t("Löschen"),
      icon: "trash",
      danger: true,
      // Refreshes only if remove() answers that something was removed.
      onClick: async () => (await remove(doc)) && refresh(),
    },
  ];
}

function ofOffer(doc: Doc, refresh: () => unknown): Entry[] {
  // Leaves out the status that the offer has already, so an accepted offer can be marked as open
  // or declined but not as accepted again.
  const mark = (status: StoredStatus, label: string, icon: "send" | "check" | "ban"): Entry =>
    doc.status !== status && {
      label,
      icon,
      onClick: () => setStatus(doc, status).then(refresh),
    };
  return [
    {
      label: t("In Rechnung umwandeln"),
      icon: "convert",
      disabled: !doc.number,
      // Disabled until the offer has a number. convert() then decides between the dialog and the
      // editor.
      onClick: () => convert(doc),
    },
    {
      label: t("Auftragsbestätigung (PDF)"),
      icon: "file",
      onClick: () => output(doc, "pdf", "ab").then(refresh),
    },
    { divider: true },
    mark("offen", t("Als „Offen / versendet“ markieren"), "send"),
    mark("angenommen", t("Als „Angenommen“ markieren"), "check"),
    mark("abgelehnt", t("Als „Abgelehnt“ markieren"), "ban"),
  ];
}

function ofInvoice(doc: Doc, refresh: () => unknown): Entry[] {
  // An invoice that itself cancels another can be neither paid, reminded of nor cancelled from
  // here.
  if (doc.isStorno) return [];
  const isDraft = doc.status === "entwurf";
  const owed = isOwed(doc);
  // Recording a payment needs just an invoice that is owed. Marking it as paid and reminding also
  // need an open amount above 0, so both go once the sum is settled.
  const isLeft = owed && totalsOf(doc).open > 0;
  return [
    isDraft && {
      label: t("Als „versendet“ markieren"),
      icon: "send",
      onClick: () => setStatus(doc, "offen").then(refresh),
    },
    owed && {
      label: t("Zahlung erfassen"),
      icon: "euro",
      // The dialog gets `refresh` itself, as the change comes later than the click.
      onClick: () => paymentDialog(doc, refresh),
    },
    isLeft && {
      label: t("Als bezahlt markieren"),
      icon: "check",
      onClick: () => markPaid(doc, refresh),
    },
    isLeft && {
      label: t("Zahlungserinnerung / Mahnung"),
      icon: "bell",
      onClick: () => reminderDialog(doc, refresh),
    },
    region.has("xrechnung", doc.land) && {
      label: t("E-Rechnung (XRechnung XML)"),
      icon: "code",
      onClick: () => output(doc, "xml").then(refresh),
    },
    !isDraft &&
      doc.status !== "storniert" && {
        label: t("Stornieren"),
        icon: "ban",
        onClick: async () => {
          // Null means that nothing was cancelled, and the menu does nothing more. Otherwise the
          // new cancellation invoice is opened, which takes the place of a refresh.
          const cancellation = await storno(doc);
          if (cancellation) open(cancellation);
        },
      },
  ];
}
