// Takes the uploaded files apart into pages, with all that can be read of them at once.

import { type EInvoice, einv } from "../../../core/bills/einvoice.ts";
import { pageLines } from "../../../core/bills/invoiceText.ts";
import type { QrPayment } from "../../../core/bills/paymentCode.ts";
import { xmlText } from "../../../core/bills/xml.ts";
import { codeOf } from "../../../core/failures.ts";
import { t, tFailure } from "../../base/i18n.ts";
import { contentOf } from "../../files/index.ts";
import { openPdf, type Pdf, type PdfText } from "../../files/pdfReader/index.ts";
import type { PagePicture, PageScanner } from "./scanner.ts";

/** Pixels of the longer side: as much as recognising text needs. */
const PAGE_SIDE = 2000;
const PHOTO_SIDE = 2400;
const LARGEST_SCALE = 4;
/** A fine scan takes an old computer seconds a page, and one page that is given up takes the whole file along. */
const LONGEST = 60_000;
/** Of the page's height. */
const EDGE = 0.1;

export interface UploadPage {
  /** Which of the uploaded files it belongs to. */
  file: number;
  /** Within its file, from 1. */
  page: number;
  /** None where a file has no pages to show: it stands for the whole file. */
  picture?: PagePicture;
  code?: QrPayment | undefined;
  /** The text of a PDF page. */
  lines: string[];
  /** What may have been written on a scan: the lines at the edge. */
  stamp?: string[];
  /** It is the page's own, not only what an app or an archive has written on a scan. */
  isText?: boolean;
  /** Why nobody can read the file. It is kept all the same. */
  fault?: string;
}

export interface ReadFile {
  pages: UploadPage[];
  invoice?: EInvoice | undefined;
}

type Kind = "pdf" | "picture" | "xml";

const KINDS: readonly [kind: Kind, type: RegExp, name: RegExp][] = [
  ["pdf", /pdf$/i, /\.pdf$/i],
  ["picture", /^image\/(jpeg|png|webp|gif|bmp)$/i, /\.(jpe?g|png|webp|gif|bmp)$/i],
  ["xml", /xml$/i, /\.xml$/i],
];

function kindOf({ type, name }: File): Kind | undefined {
  return KINDS.find(([, types, names]) => types.test(type) || names.test(name))?.[0];
}

/** `onPage` is told before each page. */
export async function readPages(
  file: File,
  at: number,
  scanner: PageScanner,
  onPage: () => void,
  signal: AbortSignal,
): Promise<ReadFile> {
  const placeholder: UploadPage = { file: at, page: 1, lines: [] };
  const unread = (fault: string): ReadFile => ({ pages: [{ ...placeholder, fault }] });
  try {
    switch (kindOf(file)) {
      case "pdf":
        return await readPdf(file, at, scanner, onPage, signal);
      case "picture": {
        onPage();
        const photo = new Blob([await contentOf(file)]);
        return { pages: [{ ...placeholder, ...(await look(scanner, photo, PHOTO_SIDE)) }] };
      }
      case "xml": {
        onPage();
        const invoice = einv(xmlText(await contentOf(file)));
        return invoice
          ? { pages: [placeholder], invoice }
          : unread(t("In dieser Datei steht keine E-Rechnung."));
      }
      case undefined:
        onPage();
        return unread(t("Diese Dateiart ist nicht lesbar. Besser als PDF oder JPG hochladen."));
    }
  } catch (error) {
    console.error(error);
    return unread(codeOf(error) ? tFailure(error) : t("Die Datei ist beschädigt."));
  }
}

async function readPdf(
  file: File,
  at: number,
  scanner: PageScanner,
  onPage: () => void,
  signal: AbortSignal,
): Promise<ReadFile> {
  const pdf = await openPdf(await contentOf(file), {
    patience: signal,
    longest: LONGEST,
  });
  try {
    const invoice = await attachedInvoice(pdf);
    if (pdf.pageCount === 0) {
      onPage();
      const fault = invoice ? undefined : t("Diese PDF-Datei hat keine Seiten.");
      return { pages: [{ file: at, page: 1, lines: [], fault }], invoice };
    }
    const pages: UploadPage[] = [];
    let before: Promise<UploadPage[]> = Promise.resolve([]);
    for (let page = 1; page <= pdf.pageCount; page++) {
      onPage();
      const { w, h } = await pdf.size(page);
      const scale = Math.min(LARGEST_SCALE, PAGE_SIDE / Math.max(w, h));
      const drawing = await pdf.draw(page, { scale, use: "print", signal });
      const words = await pdf.text(page).catch(() => []);
      const lines = pageLines(words);
      const atEdge = words.filter((word) => !isWithin(word, w, h));
      const isText = hasText(lines) && atEdge.length < words.length;
      // Each page is looked at while the next one is drawn.
      pages.push(...(await before));
      before = look(scanner, drawing, PAGE_SIDE).then((seen) => [
        { file: at, page, lines, stamp: pageLines(atEdge), isText, ...seen },
      ]);
      before.catch(() => undefined);
    }
    return { pages: [...pages, ...(await before)], invoice };
  } finally {
    pdf.close();
  }
}

/** Above or below it, or beside it where it stands on its side, an app or an archive adds its line. */
function isWithin({ x, y, turned }: PdfText, w: number, h: number): boolean {
  const place = turned && turned.by % 2 === 1 ? x / w : y / h;
  return place > EDGE && place < 1 - EDGE;
}

/** Fewer signs are what a copier or an app adds. */
export function hasText(lines: readonly string[]): boolean {
  return lines.join("").replace(/\s/g, "").length > 40;
}

async function look(scanner: PageScanner, source: ImageBitmap | Blob, longest: number) {
  const picture = await scanner.picture(source, longest);
  return { picture, code: await scanner.code(picture.jpg) };
}

/** ZUGFeRD and Factur-X: the file holds the same invoice for programs. */
async function attachedInvoice(pdf: Pdf): Promise<EInvoice | undefined> {
  const files = await pdf.attachments().catch(() => []);
  for (const { name, data } of files) {
    const invoice = /\.xml$/i.test(name) && einv(xmlText(data));
    if (invoice) return invoice;
  }
  return undefined;
}
