// What an invoice lacks before it can be sent as data.

import { ibanValid } from "../../base/iban.ts";
import type { Settings } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Doc } from "../doc.ts";
import type { Profile } from "./codes.ts";
import { isFrench, sirenOf } from "./parties.ts";

/** The missing data by name, as keys of the interface texts; nothing when the invoice is complete. */
export function check(
  doc: Pick<Doc, "items" | "taxMode">,
  settings: Settings,
  customer: Customer | null,
  profile: Profile = "xrechnung",
) {
  const { company, bank, tax } = settings;
  const isStrict = profile === "xrechnung";
  const french = isFrench(settings);
  const hasTaxId = Boolean(tax.taxNo || tax.vatId || (french && sirenOf(settings.fr.siret)));
  const isReverse = doc.taxMode === "reverse";
  const rows = [
    [isStrict && !company.email, "E-Mail-Adresse der Firma (Einstellungen → Firma)"],
    [isStrict && !company.phone, "Telefonnummer der Firma"],
    [!company.name || !company.city, "Name und Ort der Firma (Einstellungen → Firma)"],
    [!hasTaxId && french, "SIRET oder N° TVA der Firma (Einstellungen → Bank & Steuer)"],
    [!hasTaxId && !french, "Steuernummer oder USt-IdNr. (Einstellungen → Bank & Steuer)"],
    [
      (isStrict || bank.iban) && !ibanValid(bank.iban),
      "Gültige IBAN (Einstellungen → Bank & Steuer)",
    ],
    [isStrict && !customer?.email, "E-Mail-Adresse des Kunden"],
    [!customer?.zip || !customer.city, "PLZ und Ort des Kunden"],
    [isReverse && !customer?.vatId, "USt-IdNr. des Kunden (für § 13b)"],
    [isReverse && !tax.vatId, "Eigene USt-IdNr. (für § 13b)"],
    [
      !doc.items.some(({ kind, optional }) => kind === "item" && !optional),
      "Mindestens eine Position",
    ],
  ] as const;
  return rows.filter(([isMissing]) => isMissing).map(([, text]) => text);
}
