// What the law or good sense has a firm print below its totals.

import { fmtDate } from "../../base/dates.ts";
import { type Cents, fmtMoney } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { Settings } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Doc as Document, Totals } from "../doc.ts";
import { printedTerms } from "../frenchTerms.ts";
import type { Ctx } from "./page.ts";
import { own, type Words } from "./words.ts";

/** The mentions that French law asks for. They are French in every document. */
function frNotes(
  document: Document,
  settings: Settings,
  cust: Customer | null | undefined,
  tot: Totals,
  kind: "quote" | "invoice",
): Words[] {
  // A document without a tax mode counts as standard, so it can still get the note on reduced
  // rates below.
  const { taxMode = "standard", isStorno } = document;
  const { fr } = settings;
  const isFirm = cust?.type === "firma";
  const notes: string[] = [];
  if (taxMode === "kleinunternehmer") notes.push("TVA non applicable, art. 293 B du CGI.");
  if (taxMode === "reverse") {
    const buyer = cust?.vatId ? ` N° TVA du preneur : ${cust.vatId}` : "";
    notes.push(`Autoliquidation : TVA due par le preneur, art. 283-2 nonies du CGI.${buyer}`);
  }
  // Only the rates 10 and 5.5 count as reduced here; a document with nothing but other rates gets
  // no such note.
  const isReduced = tot.groups.some(({ rate }) => rate === 10 || rate === 5.5);
  // An unset `reducedNote` prints the note; only an explicit false suppresses it. A document
  // without a customer counts as private, because `isFirm` is true for the type "firma" alone.
  if (taxMode === "standard" && fr.reducedNote !== false && !isFirm && isReduced) {
    notes.push(
      "Taux réduit de TVA : le client atteste que les travaux portent sur un local à usage d’habitation achevé depuis plus de deux ans (art. 279-0 bis et 278-0 bis A du CGI).",
    );
  }
  // Payment terms belong to a demand for money, so quotes and cancelling invoices go without them.
  if (kind === "invoice" && !isStorno) {
    notes.push(...printedTerms(document, settings, isFirm));
  }
  // The insurer decides whether the insurance is named at all: address, policy and zone alone
  // print nothing. Blank parts drop out before joining, so insurer "A" with policy "12" and no
  // address gives "Assurance décennale : A, contrat n° 12."
  const { insurer, address, policy, zone } = fr.decennale ?? {};
  if (insurer) {
    const contract = policy && `contrat n° ${policy}`;
    const area = zone ? ` – couverture géographique : ${zone}` : "";
    const parts = [insurer, address, contract].filter(Boolean).join(", ");
    notes.push(`Assurance décennale : ${parts}${area}.`);
  }
  return notes.map(own);
}

/** Why a document shows no VAT. */
export function taxNotes(
  document: Document,
  { s, cust }: Ctx,
  tot: Totals,
  kind: "quote" | "invoice",
): Words[] {
  // The firm's region picks the wording, not the language of the document. France is settled
  // entirely in `frNotes`; the checks below serve the other regions.
  const country = region.code();
  if (country === "FR") return frNotes(document, s, cust, tot, kind);
  if (document.taxMode === "kleinunternehmer") {
    return [
      country === "CH"
        ? "Nicht MWST-pflichtig."
        : "Gemäß § 19 UStG wird keine Umsatzsteuer berechnet.",
    ];
  }
  if (document.taxMode === "reverse" && country === "DE") {
    const buyer = cust?.vatId ? ` USt-IdNr. des Leistungsempfängers: ${cust.vatId}` : "";
    return [`Steuerschuldnerschaft des Leistungsempfängers gemäß § 13b UStG.${buyer}`];
  }
  return [];
}

/** Private customers of German firms may deduct a part of the labour from their tax. */
export function laborNote(
  document: Document,
  { s, cust }: Ctx,
  { labor }: Totals,
  start: string,
): Words {
  // Like the French note, this one is on unless the setting is exactly false.
  const isOffered = region.code() === "DE" && s.options.show35a !== false;
  // An empty text means no note; `notesBlock` drops such entries. A missing customer is treated as
  // private and still gets the note.
  if (!isOffered || cust?.type === "firma" || labor.gross <= 0) return "";
  // Tax is added only where the document charges it: net 48.00, tax 9.12 and gross 57.12 are all
  // named under the standard mode, otherwise just the 48.00.
  const vat =
    (document.taxMode ?? "standard") === "standard"
      ? ` zzgl. ${fmtMoney(labor.vat)} USt. = ${fmtMoney(labor.gross)}`
      : "";
  return `${start} enthaltene Arbeits-, Maschinen- und Fahrtkosten (§ 35a EStG): ${fmtMoney(labor.net)} netto${vat}.`;
}

/** What a down-payment invoice is a part of. */
export function downPaymentNotes({ partial, sourceNumber = "" }: Document): Words[] {
  if (!partial) return [];
  const { offerGross, before } = partial;
  // Nothing billed before, whether absent or zero, leaves this part out. Without an offer total
  // the whole first note becomes an empty text, while the second one stays.
  const earlier = before ? `, bereits in Rechnung gestellt: ${fmtMoney(before)}` : "";
  return [
    offerGross
      ? `Auftragssumme laut Angebot ${sourceNumber}: ${fmtMoney(offerGross)}${earlier}.`
      : "",
    "Dieser Betrag wird in der Schlussrechnung samt USt. abgezogen.",
  ];
}

export function optionalNote(document: Document, opt: Cents): Words {
  // Titles and breaks don't count even when marked optional. A document without items yields
  // undefined here and so an empty note.
  const hasOptional = document.items?.some(({ kind, optional }) => kind === "item" && optional);
  return hasOptional
    ? `Optionale Positionen (zusammen ${fmtMoney(opt)} netto) sind im Gesamtbetrag nicht enthalten und werden nur auf Wunsch ausgeführt.`
    : "";
}

export function validityNote({ validUntil }: Document): Words {
  return validUntil ? `Dieses Angebot ist gültig bis zum ${fmtDate(validUntil)}.` : "";
}
