// The texts around the positions follow the document's language, unless the firm wrote its own.

import { library } from "../../assistant/library/index.ts";
import * as region from "../../base/region.ts";
import type { FirmData } from "../../data/firm.ts";
import { asIssuedIn, itemsInLang, langOf } from "../../data/index.ts";
import type { DocLang, DocTexts } from "../../data/settings.ts";
import type { Doc, DownPayment, Item } from "../doc.ts";
import {
  type FrenchTexts,
  TEXTS_CH,
  TEXTS_DE,
  TEXTS_FR,
  TEXTS_FRANCE,
  TEXTS_PARTIAL,
  texts,
} from "../doclang/index.ts";
import { workingTime, written } from "../doclang/written.ts";
import { totalsOf } from "../totals.ts";

const KEYS = {
  angebot: { intro: "quoteIntro", outro: "quoteOutro" },
  rechnung: { intro: "invoiceIntro", outro: "invoiceOutro" },
} as const satisfies Record<Doc["type"], Record<"intro" | "outro", keyof DocTexts>>;

function textsAround({ settings }: FirmData, doc: Doc, lang: DocLang) {
  const { type, partial, isStorno } = doc;
  if (isStorno) return { intro: "", outro: "" };
  if (partial || isAroundPart(doc)) return TEXTS_PARTIAL[lang];
  const wording = texts(settings, lang);
  return { intro: wording[KEYS[type].intro], outro: wording[KEYS[type].outro] };
}

/** The copy of a down payment is none, but says the same. */
function isAroundPart({ intro, outro }: Doc): boolean {
  return Object.values(TEXTS_PARTIAL).some((part) => part.intro === intro && part.outro === outro);
}

/** A document may still have them when the firm has written others since. */
const STANDARD = new Set(
  [TEXTS_DE, TEXTS_CH, TEXTS_FR, TEXTS_FRANCE].flatMap((all: Partial<FrenchTexts>) => [
    ...[all.quoteIntro, all.quoteOutro, all.invoiceIntro, all.invoiceOutro],
    ...[all.payment, all.paymentQr],
  ]),
);

/** `withItems`: positions from the catalog are renamed too. */
export function switchLang(data: FirmData, doc: Doc, lang: DocLang, withItems = true): Doc {
  const before = langOf(data, doc);
  const old = textsAround(data, doc, before);
  const wording = textsAround(data, doc, lang);
  const follow = (text: string, from: string, to: string) => {
    if (!text || text === from) return to;
    if (lang === before) return text;
    return STANDARD.has(text) ? to : region.within(doc.land, () => written(text, lang));
  };
  const payment = (lang: DocLang) => texts(data.settings, lang).payment;
  return {
    ...doc,
    lang,
    intro: follow(doc.intro, old.intro, wording.intro),
    outro: follow(doc.outro, old.outro, wording.outro),
    ...(doc.payText && { payText: follow(doc.payText, payment(before), payment(lang)) }),
    ...(withItems && lang !== before && positionsInLang(data, doc, lang)),
  };
}

function positionsInLang(data: FirmData, doc: Doc, lang: DocLang): Pick<Doc, "subject" | "items"> {
  return region.within(doc.land, () => ({
    subject: written(doc.subject, lang),
    items: rowsInLang(data, doc.items, lang).map((item) =>
      doc.partial ? partOf(doc.partial, item) : item,
    ),
  }));
}

/** French has one word for both kinds of down payments. */
function partOf({ kind }: DownPayment, item: Item): Item {
  if (kind !== "anzahlung") return item;
  return { ...item, name: item.name.replace(/^(\d+\. )Abschlag/, "$1Anzahlung") };
}

/** Rows in the language `to`: services of the catalog, and what the program has written by itself. */
export function rowsInLang<Row extends Pick<Item, "name" | "desc" | "unit">>(
  data: FirmData,
  rows: readonly Row[],
  to: DocLang,
): Row[] {
  const jobs = new Set(data.employees.map(({ job }) => job));
  const copies = rows.map((row) => ({ ...row }));
  return itemsInLang(data, copies, to === "fr" ? "de" : "fr", to).map((row) => ({
    ...row,
    name: isRoom(row) ? ROOM[to] : workingTime(written(proposed(row.name, to), to), to, jobs),
    desc: written(row.desc, to),
  }));
}

/** An area of a plan that has no name there. Any other "Pièce" is a spare part. */
const ROOM = { de: "Raum", fr: "Pièce" } as const satisfies Record<DocLang, string>;

function isRoom({ name, unit }: Pick<Item, "name" | "unit">): boolean {
  return unit === "m²" && Object.values<string>(ROOM).includes(name);
}

/** Services that the program proposes where the catalog has none. */
function proposed(name: string, lang: DocLang): string {
  const service = library().find(({ de, fr }) => name === de || name === fr);
  return service?.[lang] ?? name;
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
