// The engine of the interface languages. The German text is the key; the tables are filled by the page.
// Screens use the typed functions of `src/app/base/i18n.ts`, which know every key.

import * as region from "./region.ts";
import { fill } from "./text.ts";

export const LANGS = ["de", "sq", "fr"] as const;
export type Lang = (typeof LANGS)[number];

/** One area of the interface: German text → Albanian and French. */
export type Texts = Readonly<Record<string, readonly [sq: string, fr: string]>>;

export type Params = Readonly<Record<string, string | number>>;

export const sq = new Map<string, string>();
export const fr = new Map<string, string>();

let lang: Lang = "de";
let hints = true;

export function addTexts(texts: Texts): void {
  for (const [german, [albanian, french]] of Object.entries(texts)) {
    sq.set(german, albanian);
    fr.set(german, bound(french));
  }
}

/** French signs stand behind a blank, and never alone at the end or the beginning of a line. */
export function bound(french: string): string {
  return french.replace(/« /g, "«\u00a0").replace(/ (?=[»?!:;])/g, "\u00a0");
}

export function isLang(code: unknown): code is Lang {
  return (LANGS as readonly unknown[]).includes(code);
}

export function getLang(): Lang {
  return lang;
}

export function setLang(code: unknown): Lang {
  lang = isLang(code) ? code : "de";
  return lang;
}

/** For a text that stays in the language in which it began, whatever the user speaks by now. */
export function inLanguage<Text>(own: Lang, write: () => Text): Text {
  const spoken = lang;
  lang = own;
  try {
    return write();
  } finally {
    lang = spoken;
  }
}

export function getHints(): boolean {
  return hints;
}

export function setHints(on: unknown): void {
  hints = Boolean(on);
}

export function locale(): "sq-AL" | "fr-CH" | "fr-FR" | "de-DE" {
  if (lang === "sq") return "sq-AL";
  if (lang === "fr") return region.code() === "CH" ? "fr-CH" : "fr-FR";
  return "de-DE";
}

export function translate(key: string, params?: Params): string {
  const table = lang === "sq" ? sq : lang === "fr" ? fr : undefined;
  const found = table?.get(key) || key;
  const text = lang === "fr" && region.code() === "FR" ? ofFrance(found) : found;
  const isSwiss = region.code() === "CH";
  // What is filled in keeps its currency: older documents may be in euros.
  const own = isSwiss ? text.replaceAll("€", "CHF") : text;
  const filled = params ? fill(own, params) : own;
  return isSwiss && lang === "de" ? swissGerman(filled, "UID/MWST-Nr.") : filled;
}

/** The German word that stands small beneath its Albanian translation, or nothing. */
export function hintOf(key: string): string {
  return lang === "sq" && hints && translate(key) !== key ? key : "";
}

/** A "fiduciaire" does the books of Swiss firms. */
function ofFrance(text: string): string {
  return text
    .replaceAll("la fiduciaire", "l’expert-comptable")
    .replaceAll("fiduciaire", "expert-comptable")
    .replaceAll("Fiduciaire", "Expert-comptable");
}

/** The words that Swiss firms use instead, on screens and in documents. */
export function swissGerman(text: string, vatIdLabel: string): string {
  return text
    .replace(/Urlaub(?:s(?=[a-zäöü]))?/g, "Ferien")
    .replaceAll("USt-IdNr.", vatIdLabel)
    .replace(/(?<![\p{L}\d_])USt\./gu, "MWST")
    .replaceAll("Umsatzsteuer", "Mehrwertsteuer");
}
