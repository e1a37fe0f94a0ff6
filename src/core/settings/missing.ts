// What a correct invoice needs and the firm has not entered yet.

import * as region from "../base/region.ts";
import type { Settings } from "../model/settings.ts";

const has = (...texts: string[]) => texts.every((text) => text.trim() !== "");

/** Each with the tab of the settings where it belongs. */
export function missingData({ company, bank, tax, fr }: Settings) {
  const { name, street, zip, city } = company;
  const isFrench = region.code() === "FR";
  const hasTaxNumber = isFrench ? has(fr.siret) : has(tax.taxNo) || has(tax.vatId);
  const checks = [
    { item: "Firmenname", tab: "firma", isThere: has(name) },
    { item: "Anschrift der Firma", tab: "firma", isThere: has(street, zip, city) },
    {
      item: isFrench ? "SIRET" : "Steuernummer oder USt-IdNr.",
      tab: "bank",
      isThere: hasTaxNumber,
    },
    { item: "IBAN für die Rechnungen", tab: "bank", isThere: has(bank.iban) },
  ] as const;
  return checks.filter(({ isThere }) => !isThere);
}
