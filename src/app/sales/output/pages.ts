// From a stored record to its printed pages.

import { cur } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { asIssuedIn, billTo, custName } from "../../../core/data/index.ts";
import type { DocLang, Settings } from "../../../core/data/settings.ts";
import { totals } from "../../../core/documents/calc.ts";
import type { Doc, Reminder } from "../../../core/documents/doc.ts";
import * as doclang from "../../../core/documents/doclang/index.ts";
import { type Ctx, invoice, quote, reminder } from "../../../core/documents/layout/index.ts";
import type { Page, SvgImages } from "../../../core/documents/page.ts";
import { svg } from "../../../core/documents/render/index.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { firm } from "../../base/state.ts";
import { currentLogo, logo } from "./logo.ts";
import { pictures } from "./pictures.ts";

/** "ab" is the order confirmation of an offer. */
export type Variant = "ab" | "" | undefined;

/** Work reports and other records with a customer are printed too. */
export type Printable = Partial<Doc>;

/** Whom a document is addressed to: the customer as the document knew him, at the address that it uses. */
export function custOf(doc: Printable): Customer | null {
  const { type = "angebot", customerId, addrUse, addr } = doc;
  const customer = doc.cust ?? byId(firm().customers, customerId) ?? null;
  return billTo(customer, { type, addrUse, addr });
}

export function langOf(doc: Printable): DocLang {
  return doc.lang || custOf(doc)?.lang || firm().settings.docLang || "de";
}

/** Does something with a document in the country that it was issued in. */
export function inItsCountry<Result>(
  doc: Printable,
  write: (settings: Settings) => Result,
): Result {
  return asIssuedIn(doc, firm().settings, write);
}

/** A mail is spelt like the letter that it brings. */
export function mailText(doc: Printable, text: string): string {
  const lang = langOf(doc);
  return inItsCountry(doc, () => {
    doclang.set(lang, region.code() === "CH", cur());
    return doclang.trOwn(text, lang);
  });
}

export function ctx(doc: Printable, extra: Partial<Ctx> = {}): Ctx {
  const lang = langOf(doc);
  return inItsCountry(doc, (settings) => {
    const isShown = settings.design.showLogo !== false && currentLogo() !== "";
    return {
      s: { ...settings, texts: doclang.texts(settings, lang) },
      lang,
      cust: custOf(doc),
      logo: isShown ? { w: logo.w, h: logo.h } : null,
      tot: totals(doc),
      ...extra,
    };
  });
}

export function pages(doc: Doc, variant?: Variant): Page[] {
  const write = doc.type === "angebot" ? quote : invoice;
  return inItsCountry(doc, () => write(doc, ctx(doc, { variant })));
}

export function reminderPages(doc: Doc, letter: Reminder): Page[] {
  return inItsCountry(doc, () => reminder(doc, letter, ctx(doc)));
}

/** One drawing a page. Pictures that are still loading are missing in it; `onLoaded` is called when they are there. */
export function svgPages(
  list: readonly Page[],
  onLoaded?: () => void,
  more: SvgImages = {},
): string[] {
  const own = pictures.svgMap(list, onLoaded);
  const images = { ...own, ...more, ...(logo.src && { logo: logo.src }) };
  return list.map((page) => svg(page, images));
}

export function fileName(doc: Doc, variant?: Variant, ext = "pdf"): string {
  const parts = [fileWord(doc, variant), doc.number || "Entwurf", custName(custOf(doc))];
  return `${fileSafe(parts.join("_"))}.${ext}`;
}

function fileWord({ type, isStorno }: Doc, variant: Variant): string {
  if (variant === "ab") return "Auftragsbestaetigung";
  if (type === "angebot") return "Angebot";
  return isStorno ? "Stornorechnung" : "Rechnung";
}

export function withoutExt(name: string): string {
  return name.replace(/\.\w+$/, "");
}
