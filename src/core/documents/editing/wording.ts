// The texts around the positions follow the document's language, unless the firm wrote its own.

import { fmtDate } from "../../base/dates.ts";
import { byId, clone } from "../../base/records.ts";
import * as region from "../../base/region.ts";
import type { FirmData } from "../../data/firm.ts";
import { asIssuedIn, itemsInLang, langOf } from "../../data/index.ts";
import type { DocLang, DocTexts } from "../../data/settings.ts";
import type { WorkReport } from "../../sites/report.ts";
import type { Doc, Item } from "../doc.ts";
import {
  type FrenchTexts,
  TEXTS_CH,
  TEXTS_DE,
  TEXTS_FR,
  TEXTS_FRANCE,
  TEXTS_PARTIAL,
  texts,
  tr,
} from "../doclang/index.ts";
import { partWords } from "../partWords.ts";
import { totalsOf } from "../totals.ts";

const KEYS = {
  angebot: { intro: "quoteIntro", outro: "quoteOutro" },
  rechnung: { intro: "invoiceIntro", outro: "invoiceOutro" },
} as const satisfies Record<Doc["type"], Record<"intro" | "outro", keyof DocTexts>>;

function textsAround({ settings }: FirmData, { type, partial }: Doc, lang: DocLang) {
  if (partial) return TEXTS_PARTIAL[lang];
  const wording = texts(settings, lang);
  return { intro: wording[KEYS[type].intro], outro: wording[KEYS[type].outro] };
}

/** A document may still have them when the firm has written others since. */
const STANDARD = new Set(
  [TEXTS_DE, TEXTS_CH, TEXTS_FR, TEXTS_FRANCE].flatMap((all: Partial<FrenchTexts>) => [
    ...[all.quoteIntro, all.quoteOutro, all.invoiceIntro, all.invoiceOutro],
    ...[all.payment, all.paymentQr],
  ]),
);

/** Of an invoice over work reports; that of a site stands behind its name. */
export const REPORT_SUBJECT = {
  ofSite: "Regiearbeiten",
  alone: "Regiearbeiten laut Arbeitsbericht",
} as const;

/** `withItems`: positions from the catalog are renamed too. */
export function switchLang(data: FirmData, doc: Doc, lang: DocLang, withItems = true): Doc {
  const before = langOf(data, doc);
  const old = textsAround(data, doc, before);
  const wording = textsAround(data, doc, lang);
  const follow = (text: string, from: string, to: string) =>
    !text || text === from || (lang !== before && STANDARD.has(text)) ? to : text;
  const payment = (lang: DocLang) => texts(data.settings, lang).payment;
  return {
    ...doc,
    lang,
    intro: follow(doc.intro, old.intro, wording.intro),
    outro: follow(doc.outro, old.outro, wording.outro),
    ...(doc.payText && { payText: follow(doc.payText, payment(before), payment(lang)) }),
    ...(withItems && positionsInLang(data, doc, before, lang)),
  };
}

/** With the subject and the headings of billed work reports, where the program wrote them. */
function positionsInLang(data: FirmData, doc: Doc, from: DocLang, to: DocLang): Partial<Doc> {
  const items = itemsInLang(data, partInLang(data, doc, from, to), from, to);
  if (!doc.reportIds?.length) return { items };
  const old = reportWords(data, doc, from);
  const words = reportWords(data, doc, to);
  const follow = (text: string) => {
    const at = old.findIndex((ending) => text.endsWith(ending));
    return at < 0 ? text : text.slice(0, -(old[at]?.length ?? 0)) + words[at];
  };
  return {
    subject: follow(doc.subject),
    items: items.map((item) =>
      item.kind === "title" ? { ...item, name: follow(item.name) } : item,
    ),
  };
}

export function reportTitle({ number, date }: Pick<WorkReport, "number" | "date">): string {
  return `Arbeitsbericht ${number} vom ${fmtDate(date)}`;
}

function reportWords({ reports }: FirmData, { reportIds, land }: Doc, lang: DocLang): string[] {
  const titles = reports.filter(({ id }) => reportIds?.includes(id)).map(reportTitle);
  const words = [...Object.values(REPORT_SUBJECT), ...titles];
  return region.within(land, () => words.map((german) => tr(german, lang)));
}

/** A copy of the positions; of a down payment's, what the firm has not written anew follows the language. */
function partInLang(data: FirmData, doc: Doc, from: DocLang, to: DocLang): Item[] {
  const { partial, land } = doc;
  const offer = byId(data.docs, doc.sourceId);
  const items = clone(doc.items);
  if (!partial || !offer) return items;
  return region.within(land, () => {
    const words = (rate: number | undefined, lang: DocLang) =>
      partWords(partial, offer.number, rate, lang);
    return items.map((item) => {
      const rate = item.desc === words(item.vat, from).desc ? item.vat : undefined;
      const old = words(rate, from);
      const { name, desc, unit } = words(rate, to);
      return {
        ...item,
        name: item.name.startsWith(old.name) ? name + item.name.slice(old.name.length) : item.name,
        desc: item.desc === old.desc ? desc : item.desc,
        unit: item.unit === old.unit ? unit : item.unit,
      };
    });
  });
}

/** Whoever writes his terms of payment anew doesn't change them for invoices that he has sent. */
export function keepTerms(data: FirmData, invoice: Doc): void {
  const lang = langOf(data, invoice);
  asIssuedIn(invoice, data.settings, (there) => {
    const { discount, penalties } = there.fr;
    if (region.code() === "FR") invoice.terms ??= { discount, penalties };
    if (totalsOf(invoice).gross > 0) invoice.payText ??= texts(there, lang).payment;
  });
}
