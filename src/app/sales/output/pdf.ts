// Pages as a PDF file, with everything that travels inside it.

import * as region from "../../../core/base/region.ts";
import type { DocLang } from "../../../core/data/settings.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import * as doclang from "../../../core/documents/doclang/index.ts";
import { issued } from "../../../core/documents/gobd.ts";
import type { Page, PdfImages } from "../../../core/documents/page.ts";
import { type PdfInfo, pdf, pdfa } from "../../../core/documents/render/index.ts";
import { build, check } from "../../../core/documents/xrechnung/index.ts";
import { VERSION } from "../../base/build.ts";
import { firm } from "../../base/state.ts";
import { prepareLogo } from "./logo.ts";
import {
  custOf,
  fileName,
  inItsCountry,
  langOf,
  pages,
  type Variant,
  withoutExt,
} from "./pages.ts";
import { pictures } from "./pictures.ts";

const INVOICE_DATA = "factur-x.xml";

/** Everything that a file is made of. */
export interface PdfContent {
  pages: readonly Page[];
  info: PdfInfo;
}

/** A stored document as its file. */
export async function pdfOf(doc: Doc, variant?: Variant): Promise<Uint8Array<ArrayBuffer>> {
  const { pages, info } = await contentOf(doc, variant);
  return pdf(pages, info);
}

export async function contentOf(doc: Doc, variant?: Variant): Promise<PdfContent> {
  // The pages leave room for the logo as it is.
  await prepareLogo();
  const title = withoutExt(fileName(doc, variant));
  return withParts(pages(doc, variant), title, variant ? null : doc);
}

interface Extras {
  lang?: DocLang;
  /** Pictures that no offer or invoice holds. */
  images?: PdfImages;
}

export async function pdfBytes(
  pages: readonly Page[],
  title: string,
  doc?: Doc | null,
  extras: Extras = {},
): Promise<Uint8Array<ArrayBuffer>> {
  const content = await withParts(pages, title, doc, extras);
  return pdf(content.pages, content.info);
}

/** With a document its attachments and invoice data go in; its other forms, such as reminders, have none. */
async function withParts(
  pages: readonly Page[],
  title: string,
  doc?: Doc | null,
  extras: Extras = {},
): Promise<PdfContent> {
  // Other documents may be laid out while this one waits for its pictures.
  const lang = extras.lang ?? (doc ? langOf(doc) : doclang.get());
  const xml = doc && einvoiceXml(doc);
  const annex = doc?.docs?.length ? await pictures.annexPages(doc, lang) : null;
  const { jpeg, w, h } = await prepareLogo();
  const images: PdfImages = {
    ...(await pictures.pdfMap(pages)),
    ...annex?.images,
    ...extras.images,
    ...(jpeg && { logo: { data: jpeg, w, h } }),
  };
  const info = {
    title,
    author: firm().settings.company.name,
    subject: title,
    creator: `Pelmor ${VERSION}`,
    lang: `${lang}-${doc?.land ?? region.code()}`,
    images,
    ...(xml && invoiceData(xml)),
  };
  return { pages: [...pages, ...(annex?.pages ?? [])], info };
}

function invoiceData(xml: string): Pick<PdfInfo, "attachments" | "zugferd"> {
  const desc = "Rechnungsdaten nach EN 16931 (ZUGFeRD / Factur-X)";
  return {
    attachments: [{ name: INVOICE_DATA, data: xml, mime: "text/xml", desc, rel: "Alternative" }],
    zugferd: { file: INVOICE_DATA, level: "EN 16931" },
  };
}

/** The invoice as data for its own PDF; none while something is missing, which never holds up the PDF. */
export function einvoiceXml(doc: Doc): string | null {
  if (!issued(doc) || !pdfa()) return null;
  return inItsCountry(doc, (settings) => {
    if (!region.has("einvoice") || settings.einvoice.format === "pdf") return null;
    const customer = custOf(doc);
    if (check(doc, settings, customer, "en16931").length > 0) return null;
    return build(doc, settings, customer, { profile: "en16931" });
  });
}

/**
 * An invoice is issued by being sent. Its customer gets it with its data, although the firm marks it as sent only
 * afterwards.
 */
export function asIssued(doc: Doc): Doc {
  return doc.type === "rechnung" && doc.status === "entwurf" ? { ...doc, status: "offen" } : doc;
}

export function hasEinvoice(doc: Doc): boolean {
  return einvoiceXml(doc) !== null;
}
