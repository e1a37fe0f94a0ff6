// What a correct invoice needs and the firm has not entered yet.

import * as region from "../base/region.ts";
import type { Settings } from "../data/settings.ts";

const has = (...texts: string[]) => texts.every((text) => text.trim() !== "");

/** Whether the number is missing by which the firm's country knows who writes the invoice. */
export function lacksTaxNumber({ tax, fr }: Pick<Settings, "tax" | "fr">): boolean {
  if (region.code() === "FR") return !has(fr.siret);
  // Only Swiss firms that charge VAT print one.
  if (region.code() === "CH" && tax.mode === "kleinunternehmer") return false;
  return !has(tax.taxNo) && !has(tax.vatId);
}

/** Each with the tab of the settings where it belongs. */
export function missingData(settings: Settings) {
  const { company, bank } = settings;
  const { name, street, zip, city } = company;
  const checks = [
    { item: "Firmenname", tab: "firma", isThere: has(name) },
    { item: "Anschrift der Firma", tab: "firma", isThere: has(street, zip, city) },
    {
      item: region.code() === "FR" ? "SIRET" : "Steuernummer oder USt-IdNr.",
      tab: "bank",
      isThere: !lacksTaxNumber(settings),
    },
    { item: "IBAN für die Rechnungen", tab: "bank", isThere: has(bank.iban) },
  ] as const;
  return checks.filter(({ isThere }) => !isThere);
}
