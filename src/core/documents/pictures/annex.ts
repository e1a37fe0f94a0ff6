// Attachments of a document: PDFs and pictures become pages behind it, other files travel with the e-mail.

import type { DocLang } from "../../data/settings.ts";
import type { Annex, Doc } from "../doc.ts";
import { H, type Page, W } from "../page.ts";

/** More pages than this do not go into one document. */
export const MAX_PAGES = 40;

export function isPdf({ mime }: Pick<Annex, "mime">): boolean {
  return mime === "application/pdf";
}

export function canAppend(annex: Pick<Annex, "mime">): boolean {
  return isPdf(annex) || annex.mime.startsWith("image/");
}

/** What shall be pages of the PDF, in the order of the list. */
export function toAppend({ docs = [] }: Pick<Doc, "docs">): Annex[] {
  return docs.filter((annex) => annex.pdf !== false && canAppend(annex));
}

const SIDE = 28;
const TOP = 40;

export interface AnnexPicture {
  /** The picture's name on the page. */
  id: string;
  w: number;
  h: number;
}

export function annexPage(label: string, { id, w, h }: AnnexPicture): Page {
  const scale = Math.min((W - 2 * SIDE) / w, (H - TOP - SIDE) / h);
  const width = w * scale;
  return {
    slip: true,
    items: [
      { t: "text", x: SIDE, y: 24, v: label, s: 8, f: "R", c: "#5d6862", a: "l" },
      { t: "img", id, x: (W - width) / 2, y: TOP, w: width, h: h * scale },
    ],
  };
}

/** `place` is the attachment's in the list, from 1; `page` that of a PDF with several. */
export function annexLabel(
  { title }: Pick<Annex, "title">,
  lang: DocLang,
  place: number,
  page?: { number: number; count: number },
): string {
  const name = `${lang === "fr" ? "Annexe" : "Anlage"} ${place}${title && ` – ${title}`}`;
  return page && page.count > 1 ? `${name} (${page.number}/${page.count})` : name;
}
