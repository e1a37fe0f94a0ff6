// What a correct invoice needs and the firm has not entered yet.

import { ibanValid } from "../base/iban.ts";
import * as region from "../base/region.ts";
import type { Settings } from "../data/settings.ts";
import { ibanOk } from "../documents/qrbill.ts";

const has = (...texts: string[]) => texts.every((text) => text.trim() !== "");

/** Whether the number is missing by which the firm's country knows who writes the invoice. */
export function lacksTaxNumber({ tax, fr }: Pick<Settings, "tax" | "fr">): boolean {
  if (region.code() === "FR") return !has(fr.siret);
  // Only Swiss firms that charge VAT print one.
  if (region.code() === "CH" && tax.mode === "kleinunternehmer") return false;
  return !has(tax.taxNo) && !has(tax.vatId);
}

/** Why nobody can pay to the firm's account: "foreign" is one that Swiss payment slips don't know. */
export function accountFault({
  bank,
}: Pick<Settings, "bank">): "missing" | "wrong" | "foreign" | undefined {
  if (!has(bank.iban)) return "missing";
  if (!ibanValid(bank.iban)) return "wrong";
  return region.code() === "CH" && !ibanOk(bank.iban) ? "foreign" : undefined;
}

/** Whether the firm's invoices carry a Swiss payment slip. It names account and address of the firm. */
export function hasSlip(settings: Pick<Settings, "bank" | "company">): boolean {
  const { name, zip, city } = settings.company;
  return region.has("qrbill") && !accountFault(settings) && has(name, zip, city);
}

/** Each with the tab of the settings where it belongs. */
export function missingData(settings: Settings) {
  const { name, street, zip, city } = settings.company;
  const fault = accountFault(settings);
  const checks = [
    { item: "Firmenname", tab: "firma", isThere: has(name) },
    { item: "Anschrift der Firma", tab: "firma", isThere: has(street, zip, city) },
    {
      item: region.code() === "FR" ? "SIRET" : "Steuernummer oder USt-IdNr.",
      tab: "bank",
      isThere: !lacksTaxNumber(settings),
    },
    {
      item: fault === "foreign" ? "Schweizer IBAN für die QR-Rechnung" : "IBAN für die Rechnungen",
      tab: "bank",
      isThere: !fault,
    },
  ] as const;
  return checks.filter(({ isThere }) => !isThere);
}
