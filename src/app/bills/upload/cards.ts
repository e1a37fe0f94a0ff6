// An upload as its dialog shows it: pages in a row, cut into cards. Each card becomes a bill.

import type { EInvoice } from "../../../core/bills/einvoice.ts";
import { type OwnFirm, parse, type TextFields } from "../../../core/bills/invoiceText.ts";
import { isMixed } from "../../../core/bills/nextBill.ts";
import type { QrPayment } from "../../../core/bills/paymentCode.ts";
import { groups } from "../../../core/bills/scan.ts";
import { firm } from "../../base/state.ts";
import type { UploadPage } from "./pages.ts";

export interface Upload {
  files: readonly File[];
  /** Of all files, one after the other. */
  pages: UploadPage[];
  /** What is in a file for programs, by its place among the files. */
  invoices: (EInvoice | undefined)[];
  /** Places of pages that begin a new bill. */
  cuts: Set<number>;
  /** Places of pages that no bill takes. */
  skipped: Set<number>;
}

/** Places of pages. */
export type Card = readonly number[];

/** With the pages that are left out, which stay in sight. */
export function shownCards({ pages, cuts }: Upload): Card[] {
  return groups(pages.length, cuts, new Set());
}

export function billCards({ pages, cuts, skipped }: Upload): Card[] {
  return groups(pages.length, cuts, skipped);
}

/** The file that these pages are all of. */
export function fileOf({ files, pages }: Upload, card: Card): File | undefined {
  const [first] = pagesOf({ pages }, card);
  const isWhole =
    card.every((at) => pages[at]?.file === first?.file) &&
    pages.filter(({ file }) => file === first?.file).length === card.length;
  return isWhole ? files[first?.file ?? -1] : undefined;
}

export function pagesOf({ pages }: Pick<Upload, "pages">, card: Card): UploadPage[] {
  return card.flatMap((at) => pages[at] ?? []);
}

// ---- What is known of a card ----

export interface Known {
  invoice?: EInvoice | undefined;
  code?: QrPayment | undefined;
  text?: TextFields | undefined;
}

export function known(upload: Upload, card: Card): Known {
  const file = fileOf(upload, card);
  const invoice = file && upload.invoices[upload.files.indexOf(file)];
  const kept = pagesOf(
    upload,
    card.filter((at) => !upload.skipped.has(at)),
  );
  const pages = kept.map((page) => page.lines);
  return {
    invoice,
    code: kept.findLast(({ code }) => code)?.code,
    text: !invoice && hasText(pages.flat()) ? readPages(pages) : undefined,
  };
}

/** What is read may be of two bills that nobody has cut apart: then the amounts are to be checked. */
export function readPages(pages: readonly (readonly string[])[]): TextFields {
  const read = parse(pages.flat(), ownFirm());
  return isMixed(pages, ownFirm()) ? { ...read, unsure: true } : read;
}

/** A scan may carry a few words of the copier. */
export function hasText(lines: readonly string[]): boolean {
  return lines.join("").replace(/\s/g, "").length > 40;
}

export function ownFirm(): OwnFirm {
  const { company, bank, tax } = firm().settings;
  return { ownName: company.name, ownIban: bank.iban, ownUid: tax.vatId };
}
