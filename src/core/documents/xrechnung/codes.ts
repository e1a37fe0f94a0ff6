// What the standard calls its profiles, units and kinds of VAT.

import { isoCountry } from "../../base/countries.ts";
import type { TaxMode } from "../../data/settings.ts";
import { usualUnit } from "../doclang/words.ts";

export type Profile = "xrechnung" | "en16931";

export const PROFILE_EN = "urn:cen.eu:en16931:2017";
export const PROFILE = `${PROFILE_EN}#compliant#urn:xeinkauf.de:kosit:xrechnung_3.0`;

/** UN/ECE Recommendation 20 and 21. */
export const UNIT: Readonly<Record<string, readonly string[]>> = {
  HUR: ["std", "std.", "h", "stunde", "stunden"],
  MTK: ["m²", "m2", "qm"],
  MTQ: ["m³", "m3", "cbm"],
  MTR: ["lfm", "lfm.", "m"],
  H87: ["stk", "stk.", "stück"],
  LS: ["pauschal", "psch.", "pausch.", "forfait"],
  KGM: ["kg"],
  TNE: ["t"],
  DAY: ["tag", "tage"],
  LTR: ["l"],
  KMT: ["km"],
  WEE: ["woche", "wochen"],
  MON: ["monat", "monate"],
  XSA: ["sack"],
  XPX: ["palette"],
};

const codeByUnit = new Map(
  Object.entries(UNIT).flatMap(([code, units]) => units.map((unit) => [unit, code] as const)),
);

/** "C62" is one of anything. */
export function unitCode(unit: string | undefined): string {
  const name = String(usualUnit(unit ?? "") ?? unit ?? "")
    .trim()
    .toLowerCase();
  return codeByUnit.get(name) ?? "C62";
}

/** An address without country is at home; a country that nobody knows has no code. */
export function countryCode(country: string | undefined, home: string): string | undefined {
  const code = isoCountry(country?.trim() || home);
  // ISO 3166 has no code for Kosovo, and the standard chose another than everybody else.
  return code === "XK" ? "1A" : code;
}

/** "BE0123456749": blanks, points and small letters are only a way of writing. */
export function vatId(id: string | undefined): string {
  return (id ?? "").replace(/[\s.]+/g, "").toUpperCase();
}

/** UNCL 5305. */
export function vatCategory(taxMode: TaxMode, rate: number): "S" | "Z" | "E" | "AE" {
  switch (taxMode) {
    case "kleinunternehmer":
      return "E";
    case "reverse":
      return "AE";
    case "standard":
      return rate > 0 ? "S" : "Z";
  }
}

/** Why an invoice charges no VAT, in the words of the firm's law. */
export function exemptionReason(taxMode: TaxMode, isFrench: boolean): string {
  switch (taxMode) {
    case "kleinunternehmer":
      return isFrench
        ? "TVA non applicable, art. 293 B du CGI"
        : "Kleinunternehmer gemäß § 19 UStG";
    case "reverse":
      return isFrench
        ? "Autoliquidation, art. 283-2 nonies du CGI"
        : "Steuerschuldnerschaft des Leistungsempfängers (§ 13b UStG)";
    case "standard":
      return "";
  }
}
