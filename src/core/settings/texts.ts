// The firm's own wording beside the one that the program brings.

import * as region from "../base/region.ts";
import { type DocLang, type DocTexts, defaultSettings, type Settings } from "../data/settings.ts";
import { TEXTS_CH, TEXTS_FR, texts } from "../documents/doclang/index.ts";

export type TextName = keyof DocTexts;

/** What a firm of this country starts with. */
export function defaultText(lang: DocLang, name: TextName): string {
  if (lang === "fr") return TEXTS_FR[name];
  if (region.code() === "CH" && Object.hasOwn(TEXTS_CH, name)) {
    return TEXTS_CH[name as keyof typeof TEXTS_CH];
  }
  return defaultSettings().texts[name];
}

/** As documents print it: a French text that nobody changed follows the country. */
export function shownText(settings: Settings, lang: DocLang, name: TextName): string {
  if (lang === "de") return settings.texts[name];
  const own = settings.textsFr[name];
  return own === TEXTS_FR[name] ? texts(settings, "fr")[name] : own;
}
