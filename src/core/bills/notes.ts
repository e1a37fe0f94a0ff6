// The sheet that tells the tax advisor's office what a DATEV export holds and how it was booked.

import { fmtDate, fmtDateTime } from "../base/dates.ts";
import { fmtMoney } from "../base/money.ts";
import type { Settings } from "../data/settings.ts";
import { debitor } from "./accounts.ts";
import type { DatevExport, ExportOptions } from "./datev.ts";
import { joinLines, wjBegin } from "./extf.ts";

/**
 * The two counts describe invoices enclosed beside the export, and `now` comes from the caller, so
 * notes() reads no clock of its own.
 */
export interface NoteOptions extends ExportOptions {
  /** How many invoices lie beside the files, and how many of these carry their data. */
  pdfs: number;
  /**
   * A part of `pdfs`, not an addition to it: kindOf() compares the two counts.
   */
  einvoices: number;
  version: string;
  now: number;
}

type Content = Pick<
  DatevExport,
  "rows" | "invoices" | "debtors" | "debCsv" | "soll" | "haben" | "warn"
>;

/** In German, whatever language the firm speaks. */
export function notes(
  content: Content,
  { company, tax, datev }: Pick<Settings, "company" | "tax" | "datev">,
  { from, to, payments, pdfs, einvoices, version, now }: NoteOptions,
): string {
  const { rows, invoices, soll, haben, warn } = content;
  const { berater, mandant, skr, wjStart, accounts } = datev;
  // The fiscal year is the one that holds the first day of the period; `to` has no part in it.
  const begin = fmtDate(wjBegin(from, wjStart));
  // Without PDFs their line becomes an empty string, like the entries that part the sections. The
  // hints at the end go together with their heading, as an empty array is spread.
  return joinLines([
    `DATEV-Export aus Pelmor ${version}`,
    `Firma: ${company.name}${tax.taxNo && `, Steuernummer ${tax.taxNo}`}${tax.vatId && `, USt-IdNr. ${tax.vatId}`}`,
    `Berater-Nr. ${berater}, Mandanten-Nr. ${mandant}, Kontenrahmen SKR ${skr}, Wirtschaftsjahr ab ${begin}`,
    `Zeitraum: ${fmtDate(from)} – ${fmtDate(to)} (Rechnungsdatum)`,
    `Erstellt am: ${fmtDateTime(now)}`,
    "",
    "Inhalt",
    "- EXTF_Buchungsstapel_*.csv: DATEV-Format (EXTF 700, Buchungsstapel Formatversion 13), Zeichensatz Windows-1252, nicht festgeschrieben.",
    `  ${rows.length} Buchungen aus ${invoices.length} Rechnungen; Soll ${fmtMoney(soll, "DE")}, Haben ${fmtMoney(haben, "DE")}.`,
    debtorsIn(content, datev),
    "- Rechnungsausgangsbuch_*.csv: Übersicht aller Rechnungen des Zeitraums (für Excel).",
    pdfs > 0 ? `- Belege/: die Rechnungen als ${kindOf(pdfs, einvoices)}.` : "",
    "",
    `Kontierung (SKR ${skr}, Erlöse brutto auf Automatikkonten)`,
    `- Erlöse 19 % USt: ${accounts.r19}`,
    `- Erlöse 7 % USt: ${accounts.r7}`,
    `- Erlöse ohne USt: ${accounts.r0}`,
    `- Steuerschuldnerschaft des Leistungsempfängers (§ 13b UStG): ${accounts.rc}`,
    `- Kleinunternehmer (§ 19 UStG): ${accounts.klein}`,
    payments
      ? `- Zahlungseingänge: Bank ${accounts.bank} an Debitor`
      : "- Zahlungseingänge sind nicht enthalten (Kontoauszüge bucht die Kanzlei).",
    "- Stornorechnungen: Habenbuchung; Belegfeld 2 = Nummer der stornierten Rechnung.",
    "- Rechnungen mit mehreren Steuersätzen: eine Buchung je Steuersatz, Rabatte anteilig verteilt.",
    "",
    "Bitte die Kontenzuordnung vor dem ersten Import prüfen. Ändern lässt sie sich in Pelmor unter Einstellungen → DATEV & Steuerberater.",
    ...(warn.length > 0
      ? ["", "Hinweise zu einzelnen Rechnungen", ...warn.map((text) => `- ${text}`)]
      : []),
  ]);
}

/**
 * The order of the cases counts: the bookings are looked at just when no file of debtors was made.
 */
function debtorsIn({ rows, debtors, debCsv }: Content, datev: Settings["datev"]): string {
  // With no start set, customer 118 has account 10118.
  const own = `Konto = ${datev.debStart || 10_000} + Kundennummer`;
  if (debCsv) return `- EXTF_Debitoren_*.csv: Stammdaten von ${debtors.size} Debitoren (${own}).`;
  // debitor() gives the collective account for null. A booking has a debtor of its own when
  // neither of its two sides is that account; without bookings the collective one is named.
  const collective = debitor(null, datev);
  // Payments alone bring no debtors along, but are booked on their accounts.
  const hasOwn = rows.some(({ konto, gegen }) => konto !== collective && gegen !== collective);
  return hasOwn
    ? `- Debitoren: ${own}; ohne Stammdaten.`
    : `- Debitoren: Sammeldebitor ${collective}.`;
}

/**
 * Called with `pdfs` above 0. Of 5 invoices, 0 with data give "PDF", 5 give "PDF/A-3 mit …" and 2
 * give "PDF/A-3, 2 von 5 mit …".
 */
function kindOf(pdfs: number, einvoices: number): string {
  if (einvoices === 0) return "PDF";
  const data = "mit eingebetteten Rechnungsdaten (ZUGFeRD, EN 16931)";
  return einvoices === pdfs ? `PDF/A-3 ${data}` : `PDF/A-3, ${einvoices} von ${pdfs} ${data}`;
}
