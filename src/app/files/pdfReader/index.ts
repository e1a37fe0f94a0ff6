// Reads PDF files: draws their pages and gives their text and attachments.
//
//   const pdf = await openPdf(bytes);
//   try {
//     const bitmap = await pdf.draw(1, { scale: 2 });
//   } finally {
//     pdf.close();
//   }
//
// Each open file has a worker of its own, so that closing it gives everything back, whatever it was doing.

/// <reference path="../../base/packedFiles.d.ts" />

import jbig2 from "pdfjs-dist/wasm/jbig2.wasm?packed";
import openjpeg from "pdfjs-dist/wasm/openjpeg.wasm?packed";
import { Failure } from "../../../core/failures.ts";
import { unpack } from "../../base/packed.ts";
import { callsTo } from "../../base/workerCalls.ts";
import type { Reader } from "./reader.worker.ts";
import program from "./reader.worker.ts?packed";

/** A piece of text on one line; x and y are the start of its baseline, in points from the top left corner. */
export interface PdfText {
  text: string;
  x: number;
  y: number;
  w: number;
  /** The size of its letters; 0 when they stand on their side. */
  h: number;
  /** Only where it doesn't run to the right: by how many quarters clockwise, and the size of its letters. */
  turned?: { by: number; size: number };
}

export interface PdfAttachment {
  name: string;
  data: Uint8Array;
}

export interface DrawOptions {
  /** At 1 a point is a pixel. */
  scale: number;
  /** A file may show other things on paper than on the screen. */
  use?: "print" | "display";
  signal?: AbortSignal;
}

/** Pages are counted from 1. */
export interface Pdf {
  pageCount: number;
  /** In points, as the page is looked at. */
  size(page: number): Promise<{ w: number; h: number }>;
  /** On white. */
  draw(page: number, options: DrawOptions): Promise<ImageBitmap>;
  text(page: number): Promise<PdfText[]>;
  attachments(): Promise<PdfAttachment[]>;
  close(): void;
}

let address: Promise<string> | undefined;

/** Unpacked once; a failed try is not the last. */
function programAddress(): Promise<string> {
  address ??= unpack(program).then(
    (code) => URL.createObjectURL(new Blob([code], { type: "text/javascript" })),
    (error) => {
      address = undefined;
      throw error;
    },
  );
  return address;
}

/** A plan of a million lines would draw for minutes, and take memory all the while. */
const PATIENCE = 8_000;

/**
 * The caller keeps its bytes. Fails with "pdf:locked" or "pdf:damaged", and whatever is asked of the file with
 * "pdf:endless" when it takes too much memory, more than `longest` milliseconds, or longer than the caller waits; then it
 * is closed.
 */
export async function openPdf(
  bytes: Uint8Array,
  { patience, longest = PATIENCE }: { patience?: AbortSignal; longest?: number } = {},
): Promise<Pdf> {
  const { call, end } = callsTo<Reader>(new Worker(await programAddress()));
  const giveUp = () => end(new Failure("pdf:endless"));
  patience?.addEventListener("abort", giveUp);
  const inTime = async <T>(answer: Promise<T>): Promise<T> => {
    const timer = setTimeout(giveUp, longest);
    return answer.finally(() => clearTimeout(timer));
  };
  const decoders = { "jbig2.wasm": jbig2, "openjpeg.wasm": openjpeg };
  const pageCount = await inTime(call("open", bytes, decoders)).catch((error) => {
    end();
    throw error;
  });
  let drawings = 0;
  return {
    pageCount,
    size: (page) => inTime(call("size", page)),
    async draw(page, { scale, use = "display", signal }) {
      signal?.throwIfAborted();
      const id = ++drawings;
      // Whoever closes the file at once needs no answer.
      const cancel = () => void call("cancel", id).catch(() => undefined);
      signal?.addEventListener("abort", cancel);
      try {
        return await inTime(call("draw", id, page, scale, use));
      } catch (error) {
        signal?.throwIfAborted();
        throw error;
      } finally {
        signal?.removeEventListener("abort", cancel);
      }
    },
    text: (page) => inTime(call("text", page)),
    attachments: () => inTime(call("attachments")),
    close: () => end(),
  };
}
