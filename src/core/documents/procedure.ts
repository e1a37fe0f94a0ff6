// The short procedure documentation that lies in every yearly archive. German, because German tax law asks for it.

import { fmtDateTime } from "../base/dates.ts";
import * as region from "../base/region.ts";
import type { FirmData } from "../data/firm.ts";
import { hasLegalForm } from "../settings/legalForm.ts";

const MAKER = "Pelmor, pelmor.example";

/**
 * Comes from the caller, as does the firm's data; only the region is looked up while the text is
 * built.
 */
export interface About {
  year: string;
  /** Of the program. */
  version: string;
  now: number;
}

/**
 * Collects the varying facts first, then puts them into fixed chapters and flattens these to plain
 * text. Lines are joined with CR LF, and none follows the last.
 */
export function procedureText({ settings }: FirmData, { year, version, now }: About): string {
  const { company, tax, numbers } = settings;
  const { name, owner, street, zip, city } = company;
  // The owner is named only for a firm without a legal form. Otherwise this stays empty and drops
  // out of the address.
  const person = owner && !hasLegalForm(settings) ? `Inhaber/in ${owner}` : "";
  // Parts may be empty, as the address is filtered before it is joined. The trim matters for that:
  // without zip and city the last part would be a single blank, which counts as present and would
  // leave a dangling comma.
  const address = [name, person, street, `${zip} ${city}`.trim()];
  // Only this one mode has a wording of its own; any other value of tax.mode is printed as
  // "Regelbesteuerung".
  const taxation =
    tax.mode === "kleinunternehmer" ? "Kleinunternehmer (§ 19 UStG)" : "Regelbesteuerung";
  const order = numbers.rechnung.yearly ? "jährlich neu beginnend" : "durchgehend";
  // Both must hold, the region's support and a format other than plain PDF, before chapter 2
  // describes e-invoices.
  const sendsData = region.has("einvoice") && settings.einvoice.format !== "pdf";
  // Used in two places with different conditions: chapter 2 mentions the format only inside the
  // e-invoice sentence, while chapter 5 lists the folder whenever the region has it, even if the
  // firm's format is "pdf".
  const hasXrechnung = region.has("xrechnung");
  // Optional lines are spread in from an array that is empty when they do not apply, so they leave
  // no blank line behind. A sentence may run over two entries, since nothing wraps the text later;
  // a new entry has to be kept short by hand.
  const chapters: [title: string, lines: string[]][] = [
    [
      "1. Allgemeines",
      [
        `Unternehmen: ${address.filter(Boolean).join(", ")}`,
        `Steuernummer: ${tax.taxNo || "–"} · USt-IdNr.: ${tax.vatId || "–"} · Besteuerung: ${taxation}`,
        `Software: Pelmor für Angebote, Rechnungen und E-Rechnungen (Hersteller: ${MAKER}).`,
        "Die Daten werden lokal auf dem Computer des Unternehmens verschlüsselt gespeichert (AES-256-GCM).",
      ],
    ],
    [
      "2. Belegerstellung",
      [
        `Rechnungen werden fortlaufend nummeriert: Muster ${numbers.rechnung.pattern}, ${order}.`,
        ...(sendsData
          ? [
              "Rechnungen an Unternehmen werden als E-Rechnung ausgestellt: ZUGFeRD 2.3 / Factur-X, Profil EN 16931,",
              `als PDF/A-3 mit eingebettetem XML${hasXrechnung ? ", auf Wunsch auch als XRechnung 3.0 (CII)" : ""}.`,
            ]
          : []),
        "Korrigiert wird nur durch Stornorechnung (Gutschrift, Typ 381) mit Bezug auf die stornierte Rechnung.",
      ],
    ],
    [
      "3. Unveränderbarkeit (GoBD Rz. 58 ff.)",
      [
        "Ausgestellte Rechnungen sind schreibgeschützt. Beim Speichern wird jede mit einem SHA-256-Hash versiegelt;",
        "die Siegel bilden eine Kette, in der jedes den Hash des vorigen enthält.",
        "Eine spätere Änderung muss ausdrücklich freigegeben werden, steht im Verlauf der Rechnung und erzeugt",
        "ein neues Siegel mit höherer Version.",
        "Pruefkette.json enthält alle Siegel. Die Prüfung kann im Programm jederzeit wiederholt werden:",
        "Einstellungen → E-Rechnung & Archiv.",
      ],
    ],
    [
      "4. Aufbewahrung und Datensicherung",
      [
        "Die PDF-Dateien liegen nach Jahren geordnet im Dokumentenordner des Unternehmens.",
        "Täglich wird eine verschlüsselte Sicherung geschrieben, auf Wunsch auch auf ein externes Laufwerk und in",
        "die Pelmor Cloud (Ende-zu-Ende-verschlüsselt).",
        "Fristen: Rechnungen und Buchungsbelege 8 Jahre (§ 147 AO, Stand 2025), Geschäftsbriefe 6 Jahre.",
      ],
    ],
    [
      "5. Inhalt dieses Archivs",
      [
        "Rechnungen/ – alle Rechnungen und Stornorechnungen des Jahres als PDF",
        ...(hasXrechnung
          ? ["XRechnung/ – dieselben Rechnungen als XML, soweit ihre Angaben vollständig sind"]
          : []),
        "Angebote/ – alle Angebote des Jahres als PDF",
        "Mahnungen/ – Zahlungserinnerungen und Mahnungen zu diesen Rechnungen",
        `Rechnungsausgangsbuch_${year}.csv – Liste aller Rechnungen mit Beträgen und Zahlungen`,
        "Pruefkette.json – Siegel der Rechnungen und Ergebnis der Prüfung",
      ],
    ],
  ];
  // Titles stand at the margin and their lines are indented by three blanks, which is all that
  // sets the chapters apart.
  const body = chapters.flatMap(([title, lines]) => [title, ...lines.map((line) => `   ${line}`)]);
  return [
    `Verfahrensdokumentation (Kurzfassung) – ${name}, Geschäftsjahr ${year}`,
    `Erstellt mit Pelmor ${version} am ${fmtDateTime(now)}`,
    "",
    ...body,
    "",
    "Diese Kurzfassung ersetzt keine vollständige Verfahrensdokumentation. Bitte stimmen Sie sie mit Ihrer Steuerberatung ab.",
  ].join("\r\n");
}
