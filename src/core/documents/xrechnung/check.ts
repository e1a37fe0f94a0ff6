// What an invoice lacks before it can be sent as data.

import { ibanValid } from "../../base/iban.ts";
import type { Settings } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Doc } from "../doc.ts";
import { endsEarly } from "../editing/dates.ts";
import { countryCode, type Profile, vatId } from "./codes.ts";
import { isFrench, sirenOf } from "./parties.ts";

/**
 * The number and the service dates may be absent, so a draft can be checked too: a missing number
 * is read as "" and passes the French pattern, which allows 0 to 35 signs.
 */
type Checked = Pick<Doc, "items" | "taxMode"> &
  Partial<Pick<Doc, "number" | "serviceMode" | "serviceFrom" | "serviceTo">>;

/** The missing data by name, as keys of the interface texts; nothing when the invoice is complete. */
export function check(
  doc: Checked,
  settings: Settings,
  customer: Customer | null,
  profile: Profile = "xrechnung",
) {
  const { company, bank, tax } = settings;
  // The strict profile adds four demands: e-mail and phone of the firm, an IBAN, and the
  // customer's e-mail. Otherwise an empty IBAN passes, but one that was entered must still be
  // valid.
  const isStrict = profile === "xrechnung";
  // A French firm must have a SIRET where others need a tax number or VAT id.
  const french = isFrench(settings);
  const isReverse = doc.taxMode === "reverse";
  const rows = [
    [isStrict && !company.email, "E-Mail-Adresse der Firma (Einstellungen → Firma)"],
    [isStrict && !company.phone, "Telefonnummer der Firma"],
    [
      !company.name || !company.zip || !company.city,
      "Name, PLZ und Ort der Firma (Einstellungen → Firma)",
    ],
    [french && !sirenOf(settings.fr.siret), "SIRET der Firma (Einstellungen → Bank & Steuer)"],
    [
      !french && !tax.taxNo && !tax.vatId,
      "Steuernummer oder USt-IdNr. (Einstellungen → Bank & Steuer)",
    ],
    [
      isNameless(tax.vatId),
      "USt-IdNr. der Firma mit Länderkürzel wie „DE“ (Einstellungen → Bank & Steuer)",
    ],
    [
      (isStrict || bank.iban) && !ibanValid(bank.iban),
      "Gültige IBAN (Einstellungen → Bank & Steuer)",
    ],
    [isStrict && !customer?.email, "E-Mail-Adresse des Kunden"],
    [
      french && !customer?.email && !sirenOf(customer?.siren),
      "E-Mail-Adresse oder SIREN des Kunden",
    ],
    [!customer?.zip || !customer.city, "PLZ und Ort des Kunden"],
    [!countryCode(customer?.country, company.land), "Land des Kunden"],
    [isReverse && !customer?.vatId, "USt-IdNr. des Kunden (für § 13b)"],
    [isNameless(customer?.vatId), "USt-IdNr. des Kunden mit Länderkürzel wie „DE“"],
    [isReverse && !tax.vatId, "Eigene USt-IdNr. (für § 13b)"],
    [
      french && !/^[\w+/-]{0,35}$/.test(doc.number ?? ""),
      "Rechnungsnummer ohne Leer- und Sonderzeichen (Einstellungen → Dokumente & Nummern)",
    ],
    [endsEarly(doc), "Leistungszeitraum, der nach seinem Beginn endet"],
    [
      !doc.items.some(({ kind, optional }) => kind === "item" && !optional),
      "Mindestens eine Position",
    ],
  ] as const;
  // The messages keep the order of the rows. A condition may be a string, such as an empty IBAN,
  // so the filter goes by truthiness. "as const" keeps the texts as literal types for the callers.
  return rows.filter(([isMissing]) => isMissing).map(([, text]) => text);
}

/** Every VAT id begins with its country. */
function isNameless(id: string | undefined): boolean {
  // A blank id passes here, since other rows ask for missing ones. Spelling is evened out first:
  // "fr 12.345678901" becomes "FR12345678901" and passes, "123 456 789" fails.
  return Boolean(id?.trim()) && !/^[A-Z]{2}/.test(vatId(id));
}
