// The sheet that tells the tax advisor's office what a DATEV export holds and how it was booked.

import { fmtDate, fmtDateTime } from "../base/dates.ts";
import { fmtMoney } from "../base/money.ts";
import type { Settings } from "../data/settings.ts";
import type { DatevExport, ExportOptions } from "./datev.ts";
import { joinLines, wjBegin } from "./extf.ts";

export interface NoteOptions extends ExportOptions {
  /** Whether the invoices lie beside the files. */
  pdfs: boolean;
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
  { from, to, payments, pdfs, version, now }: NoteOptions,
): string {
  const { rows, invoices, debtors, debCsv, soll, haben, warn } = content;
  const { berater, mandant, skr, wjStart, debStart, sammel, accounts } = datev;
  const begin = fmtDate(wjBegin(from, wjStart));
  return joinLines([
    `DATEV-Export aus Pelmor ${version}`,
    `Firma: ${company.name}${tax.taxNo && `, Steuernummer ${tax.taxNo}`}${tax.vatId && `, USt-IdNr. ${tax.vatId}`}`,
    `Berater-Nr. ${berater}, Mandanten-Nr. ${mandant}, Kontenrahmen SKR ${skr}, Wirtschaftsjahr ab ${begin}`,
    `Zeitraum: ${fmtDate(from)} – ${fmtDate(to)} (Rechnungsdatum)`,
    `Erstellt am: ${fmtDateTime(now)}`,
    "",
    "Inhalt",
    "- EXTF_Buchungsstapel_*.csv: DATEV-Format (EXTF 700, Buchungsstapel Formatversion 13), Zeichensatz Windows-1252, nicht festgeschrieben.",
    `  ${rows.length} Buchungen aus ${invoices.length} Rechnungen; Soll ${fmtMoney(soll)}, Haben ${fmtMoney(haben)}.`,
    debCsv
      ? `- EXTF_Debitoren_*.csv: Stammdaten von ${debtors.size} Debitoren (Konto = ${debStart || 10_000} + Kundennummer).`
      : `- Debitoren: Sammeldebitor ${sammel || 10_000}.`,
    "- Rechnungsausgangsbuch_*.csv: Übersicht aller Rechnungen des Zeitraums (für Excel).",
    pdfs
      ? "- Belege/: die Rechnungen als PDF/A-3 mit eingebetteten Rechnungsdaten (ZUGFeRD, EN 16931)."
      : "",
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
