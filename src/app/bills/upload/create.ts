// Makes a bill of each card, from what is surest to what is a guess, and stores its original with it.

import { todayISO } from "../../../core/base/dates.ts";
import { get } from "../../../core/base/region.ts";
import { fileSafe, joined } from "../../../core/base/text.ts";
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
  hasText,
  known,
  openCards,
  pagesOf,
  readPages,
  type Upload,
} from "./cards.ts";
import type { UploadPage } from "./pages.ts";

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
  const bill = blank({
    cur: country.currency,
    rate: tax.defaultVat || country.vat[0] || 0,
    by,
    review: true,
    today,
  });
  const { invoice, code, text } = known(upload, card);
  const sources: string[] = [];
  if (invoice) {
    applyText(bill, invoice, today);
    sources.push("einv");
  }
  if (code) {
    applyQr(bill, code, today);
    sources.push("qr");
  }
  if (text) {
    applyText(bill, text, today, code);
    sources.push("text");
  }
  if (!invoice && !(bill.number && bill.gross > 0 && bill.supplier)) {
    signal.addEventListener("abort", recognition.stop);
    const found = await recognise(pagesOf(upload, card), onPage);
    signal.removeEventListener("abort", recognition.stop);
    const recognised = readPages(found);
    if (Object.keys(recognised).length > 0) {
      applyText(bill, recognised, today, code);
      sources.push("ocr");
    }
  }
  bill.history.push({ at: Date.now(), by, ev: "upload", info: sources.join(",") });
  return bill;
}

/** From either end. Behind a page that only seems to hold something stands the real one; photos have no text at all. */
const MOST_LOOKS = 2;

/**
 * Letterhead and sums stand on the first and the last page that isn't empty. Without the engine, or when it fails, there
 * is no text.
 */
async function recognise(
  pages: readonly UploadPage[],
  onPage: (page: number) => void,
): Promise<string[][]> {
  const texts = new Map<UploadPage, string>();
  try {
    for (const [end, inOrder] of [pages, pages.toReversed()].entries()) {
      const filled = inOrder.filter(({ picture, lines }) => hasText(lines) || !picture?.isBlank);
      for (const page of filled.slice(0, MOST_LOOKS)) {
        const { picture, lines } = page;
        if (hasText(lines) || hasText([texts.get(page) ?? ""])) break;
        if (texts.has(page) || !picture || !recognition.available()) continue;
        onPage(end + 1);
        const { text } = await recognition.text(picture.jpg);
        texts.set(page, text);
        if (hasText([text])) break;
      }
    }
  } catch (error) {
    console.error(error);
  }
  return Array.from(texts.values(), (text) => text.split("\n"));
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
