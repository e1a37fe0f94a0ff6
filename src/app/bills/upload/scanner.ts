// The workers that look at pages, for as long as somebody uploads bills.

/// <reference path="../../base/packedFiles.d.ts" />

import zxing from "zxing-wasm/reader/zxing_reader.wasm?packed";
import { type BillText, readBill } from "../../../core/bills/billPages.ts";
import { parse, type QrPayment } from "../../../core/bills/paymentCode.ts";
import { cuts } from "../../../core/bills/scan.ts";
import { unpack } from "../../base/packed.ts";
import { type Caller, callsTo } from "../../base/workerCalls.ts";
import type { PagePicture, Scanner } from "./scan.worker.ts";
import program from "./scan.worker.ts?packed";

export type { PagePicture };

const PATIENCE = 15_000;

export interface PageScanner {
  picture(source: ImageBitmap | Blob, longest: number): Promise<PagePicture>;
  /** Never fails: the bill can do without. */
  code(jpg: Uint8Array<ArrayBuffer>): Promise<QrPayment | undefined>;
  /** All codes are found: what looks for them takes much memory. */
  endCodes(): void;
  cuts(...pages: Parameters<typeof cuts>): Promise<Set<number>>;
  /** A phone bill with all its calls takes seconds. */
  readBill(...pages: Parameters<typeof readBill>): Promise<BillText>;
  close(): void;
}

export async function openScanner(): Promise<PageScanner> {
  const address = URL.createObjectURL(
    new Blob([await unpack(program)], { type: "text/javascript" }),
  );
  const begin = () => callsTo<Scanner>(new Worker(address));
  let painter = begin();
  let isClosed = false;
  let reader: CodeReader | undefined;
  /** Without the worker the page does it, unless the upload has ended: then nobody waits for it. */
  const instead = <T>(here: () => T, nothing: T) => {
    return (error: unknown): T => {
      if (isClosed) return nothing;
      console.error(error);
      return here();
    };
  };
  return {
    async picture(source, longest) {
      try {
        return await painter.call("picture", source, longest);
      } catch (error) {
        // It may have ended; the next page begins with a fresh one.
        painter.end();
        if (!isClosed) painter = begin();
        throw error;
      }
    },
    async code(jpg) {
      reader ??= openReader(address);
      const own = reader;
      const timer = setTimeout(own.end, PATIENCE);
      try {
        await own.ready;
        const texts = await own.call("codes", jpg);
        return texts.map(parse).find(Boolean);
      } catch (error) {
        console.error(error);
        // The next page begins with a fresh one.
        own.end();
        if (reader === own) reader = undefined;
        return undefined;
      } finally {
        clearTimeout(timer);
      }
    },
    endCodes() {
      reader?.end();
      reader = undefined;
    },
    cuts(...pages) {
      const here = () => cuts(...pages);
      return painter.call("cuts", ...pages).catch(instead(here, new Set()));
    },
    readBill(...pages) {
      const here = () => readBill(...pages);
      const nothing = { text: {}, isOpen: false };
      return painter.call("readBill", ...pages).catch(instead(here, nothing));
    },
    close() {
      isClosed = true;
      painter.end();
      reader?.end();
      URL.revokeObjectURL(address);
    },
  };
}

interface CodeReader extends Caller<Scanner> {
  ready: Promise<void>;
}

/** A worker of its own: a code that can't be read in time takes only this one along. */
function openReader(address: string): CodeReader {
  const reader = callsTo<Scanner>(new Worker(address));
  return { ...reader, ready: reader.call("prepare", zxing) };
}
