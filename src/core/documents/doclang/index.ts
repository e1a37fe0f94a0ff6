// The language of documents. Layouts write German; `tr` turns it into the document's French,
// or into the German that Swiss firms write, when a text is put on a page.

import * as i18n from "../../base/i18n.ts";
import * as region from "../../base/region.ts";
import type { DocLang, DocTexts, Settings } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import { hasSlip } from "../../settings/missing.ts";
import { translateSentence } from "./sentences.ts";
import {
  type FrenchTexts,
  TEXTS_CH,
  TEXTS_DE,
  TEXTS_FR,
  TEXTS_FRANCE,
  TEXTS_PARTIAL,
} from "./texts.ts";
import { month, WORDS } from "./words.ts";

export { type FrenchTexts, month, TEXTS_CH, TEXTS_DE, TEXTS_FR, TEXTS_FRANCE, TEXTS_PARTIAL };

export const LANGS: readonly (readonly [lang: DocLang, label: string])[] = [
  ["de", "Deutsch"],
  ["fr", "Français"],
];

let language: DocLang = "de";
let isSwiss = false;
let currency = "€";

/** Every document says once how it speaks; its texts follow until the next document begins. */
export function set(lang: string | undefined, swiss?: boolean, currencySign?: string): void {
  language = lang === "fr" ? "fr" : "de";
  isSwiss = Boolean(swiss);
  currency = currencySign || "€";
}

export function get(): DocLang {
  return language;
}

/** A text of the layout, or a word from a list of the program, as the document says it. */
export function tr(text: string | number, lang: string = language): string {
  if (text === "" || text == null) return text;
  return spelt(lang === "fr" ? french(String(text)) : german(String(text)));
}

/**
 * What people typed: names, addresses, positions, letters. The customer "Baum" is no tree, and "Urlaubsreisen AG"
 * keeps its name in Switzerland: only currency, dates and spelling follow the firm.
 */
export function trOwn(text: string | number, lang: string = language): string {
  if (text === "" || text == null) return text;
  const isSlashed = lang === "fr" && region.code() === "FR";
  return spelt(isSlashed ? slashedDates(String(text)) : String(text));
}

/** A word of the program, and then a name that stays as it is. */
const NAMED =
  /^(?:z\. Hd\.|Herr|Frau|Familie|Summe|Inh\.|Farbton:|Unterschrift Auftraggeber:|Für den Auftragnehmer:|(?:Foto|Anhang) \d+ –) /;

function german(text: string): string {
  return isSwiss && !NAMED.test(text) ? i18n.swissGerman(text, "MWST-Nr.") : text;
}

function french(text: string): string {
  const translated = (WORDS.get(text) ?? translateSentence(text) ?? interfaceText(text) ?? text)
    .replace(/\bTel\. /g, "Tél. ")
    .replace(/\bMobil (?=[+\d(])/g, "Mobile ");
  return region.code() === "FR" ? asInFrance(translated) : translated;
}

/** Internal forms print words that the screens know, such as fuel levels and clothing. */
function interfaceText(text: string): string | undefined {
  const known = i18n.fr.get(text);
  return known && !/[<>]/.test(known) ? known : undefined;
}

function spelt(text: string): string {
  const priced = currency === "€" ? text : text.replaceAll("€", currency);
  return isSwiss ? priced.replaceAll("ß", "ss") : priced;
}

/** The tables are written for Swiss readers; France has other words for some papers. */
const IN_FRANCE: readonly [swiss: RegExp, france: string][] = [
  [/\bN° d’offre/g, "N° de devis"],
  [/\bDate de l’offre/g, "Date du devis"],
  [/\bMontant de l’offre/g, "Montant du devis"],
  [/\bCette offre est valable/g, "Ce devis est valable"],
  [/\bselon l’offre/g, "selon le devis"],
  [/\b([sS])elon offre\b/g, "$1elon devis"],
  [/– offre\b/g, "– devis"],
  [/^Offre\b/, "Devis"],
  [/\bmandant\b/g, "client"],
  [/\bMandant\b/g, "Client"],
  [/^Rappel de paiement$/, "Relance"],
  [/^Rabais\b/, "Remise"],
];

export function asInFrance(text: string): string {
  return slashedDates(
    IN_FRANCE.reduce((result, [swiss, france]) => result.replace(swiss, france), text),
  );
}

export function slashedDates(text: string): string {
  return text.replace(/\b(\d\d)\.(\d\d)\.(\d{4})\b/g, "$1/$2/$3");
}

/** The French greeting of a letter; German letters are greeted by their layout. */
export function salutation(
  customer: Pick<Customer, "salutation" | "title" | "firstName" | "lastName"> | null | undefined,
  lang: string = language,
): string | undefined {
  if (lang !== "fr") return undefined;
  const { title, firstName, lastName } = customer ?? {};
  switch (lastName && customer?.salutation) {
    case "Herr":
      return "Monsieur,";
    case "Frau":
      return "Madame,";
    case "Familie":
      return `Chère famille ${joined(title, lastName)},`;
    case "Divers":
      return `Bonjour ${joined(firstName, lastName)},`;
    default:
      return "Madame, Monsieur,";
  }
}

function joined(...parts: (string | undefined)[]): string {
  return parts.filter(Boolean).join(" ");
}

type Wording = Pick<Settings, "texts" | "textsFr" | "bank" | "company">;

/** The firm's wording for documents of a language. Only an invoice with a payment slip may point to it. */
export function texts(
  settings: Wording,
  lang: string | undefined,
): DocTexts & Partial<FrenchTexts> {
  if (lang !== "fr") {
    const german = { ...settings.texts };
    if (german.payment === TEXTS_CH.payment && !hasSlip(settings)) {
      german.payment = TEXTS_DE.payment;
    }
    return german;
  }
  const own: Partial<FrenchTexts> = { ...settings.textsFr };
  // The settings show it to whoever has a slip, and may have stored it.
  if (own.payment === TEXTS_FR.paymentQr) delete own.payment;
  if (region.code() === "FR") {
    for (const key of Object.keys(TEXTS_FRANCE) as (keyof FrenchTexts)[]) {
      if (!own[key] || own[key] === TEXTS_FR[key]) own[key] = TEXTS_FRANCE[key];
    }
  }
  const merged = { ...settings.texts, ...TEXTS_FR, ...own };
  if (merged.payment === TEXTS_FR.payment && hasSlip(settings)) merged.payment = merged.paymentQr;
  return merged;
}
