// The texts around the positions follow the document's language, unless the firm wrote its own.

import { clone } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { itemsInLang, langOf } from "../../data/index.ts";
import type { DocLang, DocTexts } from "../../data/settings.ts";
import type { Doc } from "../doc.ts";
import { texts } from "../doclang/index.ts";

const KEYS = {
  angebot: { intro: "quoteIntro", outro: "quoteOutro" },
  rechnung: { intro: "invoiceIntro", outro: "invoiceOutro" },
} as const satisfies Record<Doc["type"], Record<"intro" | "outro", keyof DocTexts>>;

/** `withItems`: positions from the catalog are renamed too. */
export function switchLang(data: FirmData, doc: Doc, lang: DocLang, withItems = true): Doc {
  const before = langOf(data, doc);
  const old = texts(data.settings, before);
  const wording = texts(data.settings, lang);
  const keys = KEYS[doc.type];
  const follow = (text: string, key: keyof DocTexts) =>
    !text || text === old[key] ? wording[key] : text;
  return {
    ...doc,
    lang,
    intro: follow(doc.intro, keys.intro),
    outro: follow(doc.outro, keys.outro),
    ...(doc.payText && { payText: follow(doc.payText, "payment") }),
    ...(withItems && { items: itemsInLang(data, clone(doc.items), before, lang) }),
  };
}
