// Makes a bill of each card, from what is surest to what is a guess, and stores its original with it.

import { todayISO } from "../../../core/base/dates.ts";
import { get } from "../../../core/base/region.ts";
import { fileSafe, joined, letters } from "../../../core/base/text.ts";
import { type Bill, blank, list } from "../../../core/bills/bill.ts";
import { applyQr, applyText } from "../../../core/bills/fill.ts";
import { month } from "../../../core/bills/list.ts";
import { imagesPdf } from "../../../core/bills/scan.ts";
import { firm, S } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { untilStored } from "../../files/dossier/filing.tsx";
import * as files from "../../files/index.ts";
import * as recognition from "../recognition/index.ts";
import {
  type Card,
  eInvoicesOf,
  fileOf,
  known,
  openCards,
  pagesOf,
  readPages,
  readText,
  type Upload,
} from "./cards.ts";
import { hasText, type UploadPage } from "./pages.ts";

export interface Progress {
  /** The bill and how many there are, and which of its pages is being read. */
  i: number;
  n: number;
  p: number;
}

interface Outcome {
  /** As soon as the bill exists: it stays, whatever happens to the next. */
  onMade(bill: Bill): void;
  /** The next ones are made all the same. */
  onFailed(card: Card, error: unknown): void;
}

export async function createBills(
  upload: Upload,
  { onMade, onFailed }: Outcome,
  tell: (progress: Progress) => void,
  signal: AbortSignal,
): Promise<void> {
  const cards = openCards(upload);
  for (const [at, card] of cards.entries()) {
    const onPage = (p: number) => tell({ i: at + 1, n: cards.length, p });
    try {
      const bill = await read(upload, card, onPage, signal);
      if (signal.aborted) return;
      await untilStored(store(upload, card, bill));
      for (const page of card) upload.made.add(page);
      onMade(bill);
    } catch (error) {
      onFailed(card, error);
    }
    if (signal.aborted) return;
  }
}

async function read(
  upload: Upload,
  card: Card,
  onPage: (page: number) => void,
  signal: AbortSignal,
): Promise<Bill> {
  const { tax } = firm().settings;
  const country = get();
  const today = todayISO();
  const by = S.user?.name ?? "";
  let bill = blank({
    cur: country.currency,
    rate: tax.defaultVat || country.vat[0] || 0,
    by,
    review: true,
    today,
  });
  await readText(upload, card);
  const { invoice, code, text } = known(upload, card);
  const sources: string[] = [];
  /** What tells nothing new is no source. */
  const take = (source: string, filled: Bill) => {
    if (fieldsOf(filled) !== fieldsOf(bill)) sources.push(source);
    bill = filled;
  };
  if (invoice) take("einv", applyText({ ...bill }, invoice, today));
  if (code) take("qr", applyQr({ ...bill }, code, today));
  const untold = bill;
  if (text) take("text", applyText({ ...untold }, text, today, code));
  if (!invoice && !isFilled(bill)) {
    const pages = pagesOf(upload, card);
    signal.addEventListener("abort", recognition.stop);
    const found = await recognise(upload, pages, Boolean(code?.amount), onPage, signal);
    signal.removeEventListener("abort", recognition.stop);
    if (found.size > 0) {
      const { text } = await readPages(upload, pages, found);
      take("ocr", applyText({ ...untold }, text, today, code));
    }
  }
  bill.history.push({ at: Date.now(), by, ev: "upload", info: sources.join(",") });
  return bill;
}

/** Without the mark that they are to be checked, which fills nothing. */
const fieldsOf = ({ unsure: _, ...fields }: Bill) => JSON.stringify(fields);

const isFilled = ({ number, gross, supplier }: Bill) => Boolean(number && gross > 0 && supplier);

/** From either end. Behind a page that only seems to hold something stands the real one; photos have no text at all. */
const MOST_LOOKS = 2;
/** A page takes seconds. */
const MOST_PAGES = 8;

/**
 * Letterhead and sums stand on the first and the last page that isn't empty. Behind the sums may lie a delivery note or a
 * receipt: then the pages between are read until the bill has its total. Without the engine, or when it fails, there is no
 * text.
 */
async function recognise(
  upload: Upload,
  pages: readonly UploadPage[],
  hasTotal: boolean,
  onPage: (page: number) => void,
  signal: AbortSignal,
): Promise<Map<UploadPage, string[]>> {
  const texts = new Map<UploadPage, string[]>();
  const look = async (page: UploadPage) => {
    if (signal.aborted || texts.has(page) || !page.picture || !recognition.available()) return;
    onPage(texts.size + 1);
    const { text } = await recognition.text(page.picture.jpg);
    texts.set(page, withoutStamp(text.split("\n").filter(Boolean), page.stamp));
  };
  const isRead = (page: UploadPage) => page.isText || hasText(texts.get(page) ?? []);
  const filled = pages.filter(({ picture, isText }) => isText || (picture && !picture.isBlank));
  try {
    for (const end of [filled, filled.toReversed()]) {
      for (const page of end.slice(0, MOST_LOOKS)) {
        if (!isRead(page)) await look(page);
        if (isRead(page)) break;
      }
    }
    for (const page of filled.some(isRead) && !hasTotal ? filled : []) {
      if (isRead(page) || texts.has(page)) continue;
      if (texts.size >= MOST_PAGES || !(await readPages(upload, pages, texts)).isOpen) break;
      await look(page);
    }
  } catch (error) {
    console.error(error);
  }
  return texts;
}

/** A shorter one says nothing that the bill doesn't say itself. */
const STAMPED = 12;
/** Nearer to the edge than any bill begins or ends. */
const EDGE_ROWS = 4;

/** What an app or an archive has written on a scan is seen on its picture too: once, at the edge. */
function withoutStamp(rows: readonly string[], stamp: readonly string[] = []): string[] {
  const own = [...rows];
  for (const line of stamp.map(letters)) {
    const isStamp = (cell: string) => {
      const text = letters(cell);
      return text.length >= STAMPED && line.includes(text);
    };
    const isAt = (row: string) => row.split("\t").some(isStamp);
    const last = own.findLastIndex(isAt);
    const first = own.findIndex(isAt);
    const at = last >= own.length - EDGE_ROWS ? last : first;
    if (at < 0 || (at >= EDGE_ROWS && at < own.length - EDGE_ROWS)) continue;
    own[at] = (own[at] ?? "")
      .split("\t")
      .filter((cell) => !isStamp(cell))
      .join("\t");
  }
  const filled = own.filter(Boolean);
  // A last page may have no more than a line.
  return hasText(filled) ? filled : [...rows];
}

async function store(upload: Upload, card: Card, bill: Bill): Promise<void> {
  const [first] = pagesOf(upload, card);
  const name = joined(" ", bill.supplier, bill.number) || titleOf(upload.files[first?.file ?? 0]);
  const folder = `Eingangsrechnungen/${month(bill)}`;
  const whole = fileOf(upload, card);
  // An e-invoice is kept as it came: pictures of its pages are no original.
  const originals = whole
    ? [whole]
    : [picturesOf(upload, card, name), ...eInvoicesOf(upload, card)];
  try {
    for (const [at, original] of originals.entries()) {
      const title = at === 0 ? name : titleOf(original);
      bill.docs.push(await files.add(folder, original, { cat: "original", title }));
    }
  } catch (error) {
    await Promise.all(bill.docs.map(files.remove));
    throw error;
  }
  list(firm()).push(bill);
  save();
}

function picturesOf(upload: Upload, card: Card, name: string): File {
  const pictures = pagesOf(upload, card).flatMap(({ picture }) => picture ?? []);
  return new File([imagesPdf(pictures, name)], `${fileSafe(name)}.pdf`, {
    type: "application/pdf",
  });
}

export function titleOf(file: File | undefined): string {
  return file?.name.replace(/\.[^.]*$/, "") ?? "";
}
