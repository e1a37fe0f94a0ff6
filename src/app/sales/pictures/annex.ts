// Attachments of documents: stored as they are, and drawn as pages behind the document.

import { bytesToB64 } from "../../../core/base/bytes.ts";
import type { DocLang } from "../../../core/data/settings.ts";
import type { Annex, Doc } from "../../../core/documents/doc.ts";
import type { Page, PdfImage } from "../../../core/documents/page.ts";
import {
  annexLabel,
  annexPage,
  canAppend,
  isPdf,
  MAX_PAGES,
  toAppend,
} from "../../../core/documents/pictures/index.ts";
import { codeOf } from "../../../core/failures.ts";
import { t, tFailure } from "../../base/i18n.ts";
import { signal } from "../../base/signal.ts";
import * as files from "../../files/index.ts";
import { openPdf } from "../../files/pdfReader/index.ts";
import { toast } from "../../ui/index.tsx";
import type { AnnexPages } from "../output/index.ts";
import { painting } from "./paint.ts";

const FOLDER = "Dokumente/Anlagen";
const QUALITY = 0.82;
/** Pixels of a page's longer side, and per point: sharp enough to read, small enough to send. */
const MAX_SIDE = 1600;
const MAX_SCALE = 3;

export async function addAnnex(file: File): Promise<Annex> {
  const stored = await files.add(FOLDER, file, { cat: "annex" });
  return { ...stored, pdf: canAppend(stored) };
}

// ---- What does not go into the PDF ----

type Fault =
  | { kind: "locked" | "unreadable" }
  /** There is no room left for the pages from this one on. */
  | { kind: "full"; from: number }
  /** The stored file can't be read. */
  | { kind: "lost"; error: unknown };

/** By the attachment's id, as the last drawing found it. */
const faults = new Map<string, Fault>();
export const faultsFound = signal();

/** Why an attachment is not, or not whole, among the pages of the PDF. */
export function faultOf({ id }: Annex): string {
  const fault = faults.get(id);
  switch (fault?.kind) {
    case undefined:
      return "";
    case "locked":
      return t("Mit Passwort geschützt: nicht im PDF, eigener Anhang der E-Mail");
    case "unreadable":
      return t("Nicht darstellbar: nicht im PDF, eigener Anhang der E-Mail");
    case "full":
      return fault.from > 1
        ? t("Ab Seite {n} nicht im PDF: höchstens 40 Seiten Anlagen", { n: fault.from })
        : t("Nicht im PDF: höchstens 40 Seiten Anlagen");
    case "lost":
      return tFailure(fault.error);
  }
}

/** Attachment id → the fault as the user heard of it. */
const told = new Map<string, string>();

/**
 * Tells what of a document is missing in its PDF, each fault once. Only where somebody has the document before him: the
 * yearly archive draws hundreds of them.
 */
export function tellFaults(doc: Doc): void {
  const separate: string[] = [];
  const lost: string[] = [];
  for (const annex of toAppend(doc)) {
    const fault = faults.get(annex.id);
    const text = faultOf(annex);
    const isNew = told.get(annex.id) !== text;
    told.set(annex.id, text);
    if (fault && isNew) (fault.kind === "lost" ? lost : separate).push(nameOf(annex, fault));
  }
  if (separate.length > 0) {
    const f = separate.join(", ");
    const message = t("Nicht im PDF, sondern eigener Anhang der E-Mail: {f}", { f });
    toast(message, { kind: "info", timeout: 9000 });
  }
  if (lost.length > 0) {
    toast(t("Anhang kann nicht gelesen werden: {n}", { n: lost.join(", ") }), { kind: "err" });
  }
}

function nameOf({ name, title }: Annex, fault: Fault): string {
  const isPart = fault.kind === "full" && fault.from > 1;
  return isPart ? t("{f} (ab Seite {n})", { f: name || title, n: fault.from }) : name || title;
}

/** The attachments that are whole in the PDF. All others travel beside it. */
export function appended(doc: Doc): Annex[] {
  return toAppend(doc).filter(({ id }) => !faults.has(id));
}

// ---- Drawing ----

interface Drawn {
  pictures: readonly PdfImage[];
  pageCount: number;
  fault: Fault | null;
}

/** The pages of the latest document, which is often written, printed and sent in a row. */
const drawings = new Map<string, Promise<Drawn>>();

const beingDrawn = new Set<string>();

/** Whether this document waits for its attachments. */
export function drawsAnnex(docId: string): boolean {
  return beingDrawn.has(docId);
}

export async function annexPages(doc: Doc, lang: DocLang): Promise<AnnexPages> {
  beingDrawn.add(doc.id);
  try {
    return await drawAll(doc, lang);
  } finally {
    beingDrawn.delete(doc.id);
  }
}

async function drawAll(doc: Doc, lang: DocLang): Promise<AnnexPages> {
  const pages: Page[] = [];
  const images: Record<string, PdfImage> = {};
  const used = new Set<string>();
  for (const [index, annex] of toAppend(doc).entries()) {
    const room = MAX_PAGES - pages.length;
    const key = `${annex.id}/${room}`;
    const drawing = drawings.get(key) ?? draw(annex, room);
    drawings.set(key, drawing);
    const { pictures, pageCount, fault } = await drawing;
    if (fault) faults.set(annex.id, fault);
    else faults.delete(annex.id);
    if (!fault || fault.kind === "full") used.add(key);
    for (const [page, picture] of pictures.entries()) {
      const id = `ax${pages.length}d`;
      images[id] = picture;
      const label = annexLabel(annex, lang, index + 1, { number: page + 1, count: pageCount });
      pages.push(annexPage(label, { id, w: picture.w, h: picture.h }));
    }
  }
  faultsFound.tell();
  for (const key of drawings.keys()) if (!used.has(key)) drawings.delete(key);
  return {
    pages,
    images,
    // Only printing asks for them.
    get srcs() {
      return Object.fromEntries(
        Object.entries(images).map(([id, { data }]) => [
          id,
          `data:image/jpeg;base64,${bytesToB64(data)}`,
        ]),
      );
    },
  };
}

/** Milliseconds for one attachment: its document waits for it. */
const PATIENCE = 20_000;

/** Attachments that took too long. Each would do so again with every change of its document. */
const endless = new Set<string>();

/** What can be drawn of an attachment, as far as there is room for its pages. */
async function draw(annex: Annex, room: number): Promise<Drawn> {
  const pictures: PdfImage[] = [];
  const drawn: Drawn = { pictures, pageCount: 1, fault: null };
  if (endless.has(annex.id)) return { ...drawn, fault: { kind: "unreadable" } };
  const data = await files.bytes(annex).catch((error) => {
    drawn.fault = { kind: "lost", error };
  });
  if (!data) return drawn;
  try {
    await painting(async ({ call }) => {
      if (!isPdf(annex)) {
        if (room === 0) return;
        pictures.push(await call("prepare", new Blob([data], { type: annex.mime }), QUALITY));
        return;
      }
      const late = new AbortController();
      const timer = setTimeout(() => late.abort(), PATIENCE);
      try {
        const pdf = await openPdf(data, { patience: late.signal });
        drawn.pageCount = pdf.pageCount;
        for (let page = 1; page <= Math.min(pdf.pageCount, room); page++) {
          const { w, h } = await pdf.size(page);
          const scale = Math.min(MAX_SCALE, MAX_SIDE / Math.max(w, h));
          const drawing = await pdf.draw(page, { scale, use: "print" });
          pictures.push(await call("page", drawing, QUALITY));
        }
      } finally {
        clearTimeout(timer);
        // Closes the file, too.
        late.abort();
      }
    });
    if (pictures.length < drawn.pageCount) {
      drawn.fault = { kind: "full", from: pictures.length + 1 };
    }
  } catch (error) {
    console.warn(error);
    const isLocked = codeOf(error) === "pdf:locked";
    if (codeOf(error) === "pdf:endless") endless.add(annex.id);
    // The whole file travels beside the PDF.
    pictures.length = 0;
    drawn.fault = { kind: isLocked ? "locked" : "unreadable" };
  }
  return drawn;
}
