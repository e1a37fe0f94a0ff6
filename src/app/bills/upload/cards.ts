// An upload as its dialog shows it: pages in a row, cut into cards. Each card becomes a bill.

import { letters } from "../../../core/base/text.ts";
import type { BillText } from "../../../core/bills/billPages.ts";
import type { EInvoice } from "../../../core/bills/einvoice.ts";
import type { OwnFirm, TextFields } from "../../../core/bills/invoiceText.ts";
import type { QrPayment } from "../../../core/bills/paymentCode.ts";
import { groups } from "../../../core/bills/scan.ts";
import { firm } from "../../base/state.ts";
import type { UploadPage } from "./pages.ts";
import type { PageScanner } from "./scanner.ts";

export interface Upload {
  files: readonly File[];
  scanner: Promise<PageScanner>;
  /** Of all files, one after the other. */
  pages: UploadPage[];
  /** What is in a file for programs, by its place among the files. */
  invoices: (EInvoice | undefined)[];
  /** Places of pages that begin a new bill. */
  cuts: Set<number>;
  /** Places of pages that somebody has left out. */
  skipped: Set<number>;
  /** Places of pages that somebody has taken back. */
  wanted: Set<number>;
  /** Places of pages whose bill exists. */
  made: Set<number>;
  /** Why a card became no bill. Once it is changed, that may no longer be true. */
  refused: Map<string, string>;
  /** Of cards without an e-invoice, by their pages. */
  texts: Map<string, CardText>;
}

interface CardText {
  reading: Promise<TextFields>;
  /** As soon as it is read. */
  text?: TextFields;
}

/** Places of pages. */
export type Card = readonly number[];

/** With the pages that are left out, which stay in sight, but without those whose bill exists. */
export function shownCards({ pages, cuts, made }: Upload): Card[] {
  return groups(pages.length, cuts, new Set()).filter((card) => !card.some((at) => made.has(at)));
}

/** Those that still are to become bills. */
export function openCards(upload: Upload): Card[] {
  return billCards(upload).filter((card) => !card.some((at) => upload.made.has(at)));
}

/** Without the pages that no bill takes. */
export function billCards(upload: Upload): Card[] {
  return groups(upload.pages.length, upload.cuts, leftOut(upload));
}

/** Places of pages that no bill takes. Nothing but empty pages is no bill, unless somebody takes them back. */
export function leftOut(upload: Upload): Set<number> {
  const { pages, cuts, skipped, wanted } = upload;
  const isEmpty = (at: number) => isEmptyPage(upload, at);
  const empty = groups(pages.length, cuts, skipped).filter((card) => card.every(isEmpty));
  return new Set([...skipped, ...empty.flat().filter((at) => !wanted.has(at))]);
}

/** What can be read of a page counts more than its picture, which may lack what nobody could draw. */
export function isEmptyPage({ pages, invoices }: Upload, at: number): boolean {
  const page = pages[at];
  if (!page?.picture?.isBlank) return false;
  return !page.code && !page.isText && !invoices[page.file];
}

/** Of the file that this bill's pages come from, where no other bill has pages of it. */
function sourceOf(upload: Upload, card: Card): number | undefined {
  const [first] = pagesOf(upload, card);
  const isOwn = (at: number) => upload.pages[at]?.file === first?.file;
  const isAlone = billCards(upload).filter((other) => other.some(isOwn)).length === 1;
  return card.every(isOwn) && isAlone ? first?.file : undefined;
}

/** What is in the file for programs tells of the whole bill, also where pages are left out. */
export function invoiceOf(upload: Upload, card: Card): EInvoice | undefined {
  return upload.invoices[sourceOf(upload, card) ?? -1];
}

/** The uploaded file, where it is all that is to be kept of this bill. */
export function fileOf(upload: Upload, card: Card): File | undefined {
  const source = sourceOf(upload, card);
  const isWhole = upload.pages.filter(({ file }) => file === source).length === card.length;
  return isWhole || invoiceOf(upload, card) ? upload.files[source ?? -1] : undefined;
}

/** The files with e-invoices that this bill has pages of. Of one that was cut apart, the first bill takes it. */
export function eInvoicesOf(upload: Upload, card: Card): File[] {
  const { files, pages, invoices } = upload;
  const kept = billCards(upload).flat();
  return files.filter((_, file) => {
    const first = kept.find((at) => pages[at]?.file === file);
    return invoices[file] && first !== undefined && card.includes(first);
  });
}

export function pagesOf({ pages }: Pick<Upload, "pages">, card: Card): UploadPage[] {
  return card.flatMap((at) => pages[at] ?? []);
}

export function refusalOf({ refused }: Upload, card: Card): string | undefined {
  return refused.get(card.join());
}

// ---- What is known of a card ----

export interface Known {
  invoice?: EInvoice | undefined;
  code?: QrPayment | undefined;
  text?: TextFields | undefined;
  /** Its text is still being read. */
  isReading: boolean;
}

export function known(upload: Upload, card: Card): Known {
  const invoice = invoiceOf(upload, card);
  const code = pagesOf(upload, card).findLast(({ code }) => code)?.code;
  const text = invoice ? undefined : upload.texts.get(card.join())?.text;
  return { invoice, code, text, isReading: !text && hasOwnText(upload, card) };
}

function hasOwnText(upload: Upload, card: Card): boolean {
  return !invoiceOf(upload, card) && pagesOf(upload, card).some(({ isText }) => isText);
}

/** What `known` is to tell of the cards as they are now. */
export async function readTexts(upload: Upload): Promise<void> {
  await Promise.all(openCards(upload).map((card) => readText(upload, card)));
}

export async function readText(upload: Upload, card: Card): Promise<void> {
  if (!hasOwnText(upload, card)) return;
  const key = card.join();
  const entry = upload.texts.get(key) ?? {
    reading: readPages(upload, pagesOf(upload, card)).then(({ text }) => text),
  };
  upload.texts.set(key, entry);
  entry.text = await entry.reading;
}

/** With what was recognised on scanned ones. */
export async function readPages(
  { scanner }: Upload,
  pages: readonly UploadPage[],
  recognised: ReadonlyMap<UploadPage, string[]> = new Map(),
): Promise<BillText> {
  // The last page of a PDF file may have no more than a line; on a scan that tells nothing.
  const isScan = recognised.size > 0 && !pages.some(({ isText }) => isText);
  const textOf = (page: UploadPage) => {
    const read = recognised.get(page) ?? [];
    const lines = isScan ? read : [...beside(page.lines, read), ...page.lines];
    return lines.length > 0 || page.picture?.isBlank ? lines : undefined;
  };
  return (await scanner).readBill(pages.map(textOf), ownFirm());
}

/** What only the pictures say: a PDF file knows its own words better than any engine. */
function beside(lines: readonly string[], recognised: readonly string[]): string[] {
  const wordsOf = (line: string) => letters(line).replace(/\d/g, "") || letters(line);
  const own = new Set(lines.map(wordsOf));
  return recognised.filter((line) => !own.has(wordsOf(line)));
}

export function ownFirm(): OwnFirm {
  const { company, bank, tax } = firm().settings;
  return { ownName: company.name, ownIban: bank.iban, ownUid: tax.vatId };
}
