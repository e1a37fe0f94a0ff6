// The pictures of positions and the attachments of documents come in here.

import type { DocLang } from "../../../core/data/settings.ts";
import type { Annex, Doc } from "../../../core/documents/doc.ts";
import type { Page, PdfImages, SvgImages } from "../../../core/documents/page.ts";

export interface AnnexPages {
  pages: Page[];
  images: PdfImages;
  srcs: SvgImages;
}

export interface Pictures {
  /** Waits for every picture that the pages show. */
  pdfMap(pages: readonly Page[]): Promise<PdfImages>;
  /** The pictures at hand; calls back once others have arrived. */
  svgMap(pages: readonly Page[], onLoaded?: () => void): SvgImages;
  annexPages(doc: Doc, lang: DocLang): Promise<AnnexPages>;
  /** The attachments that are pages of the PDF; the others travel beside it. */
  appended(doc: Doc): readonly Annex[];
}

export let pictures: Pictures = {
  pdfMap: async () => ({}),
  svgMap: () => ({}),
  annexPages: async () => ({ pages: [], images: {}, srcs: {} }),
  appended: () => [],
};

export function setPictures(source: Pictures): void {
  pictures = source;
}
