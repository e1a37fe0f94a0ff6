// Reads the text on scans and photos, with the engine that ships beside the desktop program. Its files are large and
// come with the first page. In the browser there is none.

import type Tesseract from "tesseract.js";
import { createQueue } from "../../../core/base/queue.ts";
import { code } from "../../../core/base/region.ts";
import { parse, scanLines } from "../../../core/bills/invoiceText.ts";
import type { OCR_FILES } from "../../../core/channels.ts";
import { host } from "../../base/host.ts";

type EngineFile = (typeof OCR_FILES)[number];

/** Older processors need the second one. */
const CORES: readonly EngineFile[] = [
  "tesseract-core-simd-lstm.wasm.js",
  "tesseract-core-lstm.wasm.js",
];

const START_TIME = 40_000;
const PAGE_TIME = 60_000;
/** Without work the engine's memory is given back. */
const REST = 120_000;
/** Fewer signs are no text but dust on an empty page, which would be looked at for long. */
const FEWEST = 40;
/** As sure the engine is at least of what can be read; of dust and of pages that lie upside down it isn't. */
const LEAST_SURE = 60;

export interface Recognised {
  text: string;
  /** How sure the engine is, up to 100. */
  conf: number;
}

let isBroken = false;
/** The one that runs, or the start that everybody waits for. */
let recogniser: Promise<Tesseract.Worker> | undefined;
let stopped = Promise.withResolvers<never>();
let rest: ReturnType<typeof setTimeout> | undefined;
const inTurn = createQueue();

/** One start that failed is enough: nobody waits for the next ones. */
export function available(): boolean {
  return Boolean(host()) && !isBroken;
}

export function text(jpeg: Uint8Array<ArrayBuffer>): Promise<Recognised> {
  return inTurn(async () => {
    clearTimeout(rest);
    stopped = Promise.withResolvers();
    try {
      return await Promise.race([recognise(jpeg), stopped.promise]);
    } catch (error) {
      // The next page begins with a fresh one.
      stop();
      throw error;
    } finally {
      rest = setTimeout(stop, REST);
    }
  });
}

/** A page that is being read fails. */
export function stop(): void {
  void recogniser?.then(({ terminate }) => terminate(), console.error);
  recogniser = undefined;
  stopped.promise.catch(() => undefined);
  stopped.reject(new Error("The text recognition was stopped."));
}

async function recognise(jpeg: Uint8Array<ArrayBuffer>): Promise<Recognised> {
  recogniser ??= start().catch((error) => {
    isBroken = true;
    throw error;
  });
  const worker = await recogniser;
  const { PSM } = await loadEngine();
  const blocks = await look(worker, jpeg, PSM.AUTO);
  if (blocks.conf < LEAST_SURE) return { ...blocks, text: "" };
  // Who looks for blocks may overlook single amounts at the edge.
  if (blocks.text.length < FEWEST || parse(blocks.text).total) return blocks;
  return look(worker, jpeg, PSM.SPARSE_TEXT);
}

async function look(
  worker: Tesseract.Worker,
  jpeg: Uint8Array<ArrayBuffer>,
  mode: Tesseract.PSM,
): Promise<Recognised> {
  await worker.setParameters({ tessedit_pageseg_mode: mode });
  const picture = new Blob([jpeg], { type: "image/jpeg" });
  const { data } = await inTime(PAGE_TIME, worker.recognize(picture, {}, { blocks: true }));
  const lines = data.blocks?.flatMap(({ paragraphs }) => paragraphs.flatMap(({ lines }) => lines));
  return { text: scanLines(lines ?? []).join("\n"), conf: Math.round(data.confidence) };
}

// ---- Starting it ----

async function start(): Promise<Tesseract.Worker> {
  const engine = await loadEngine();
  const program = await programOf("worker.min.js");
  const languages = code() === "CH" ? (["deu", "fra", "ita"] as const) : (["deu"] as const);
  const models = await Promise.all(
    languages.map(async (code) => ({ code, data: await read(`${code}.traineddata.gz`) })),
  );
  let failure: unknown;
  for (const core of CORES) {
    // The program looks for its core only where none is there already.
    const address = addressOf(await read(core), "\n", program);
    const worker = begin(engine, address, models);
    try {
      return await inTime(START_TIME, worker);
    } catch (error) {
      console.error(error);
      failure = error;
      void worker.then(({ terminate }) => terminate(), console.error);
    } finally {
      URL.revokeObjectURL(address);
    }
  }
  throw failure;
}

let engine: Promise<typeof Tesseract> | undefined;

function loadEngine(): Promise<typeof Tesseract> {
  engine ??= read("tesseract.min.js").then(async (program) => {
    await import(/* @vite-ignore */ addressOf(program));
    return (globalThis as unknown as { Tesseract: typeof Tesseract }).Tesseract;
  });
  return engine;
}

/** With models at hand, the engine's worker takes their bytes for their names. */
async function programOf(file: EngineFile): Promise<string> {
  const program = new TextDecoder().decode(await read(file));
  return program.replace('"string"==typeof t?t:t.data', '"string"==typeof t?t:t.code');
}

function begin(
  { createWorker, OEM }: typeof Tesseract,
  workerPath: string,
  models: Tesseract.Lang[],
): Promise<Tesseract.Worker> {
  return new Promise((resolve, reject) => {
    createWorker(models, OEM.LSTM_ONLY, {
      workerPath,
      workerBlobURL: false,
      cacheMethod: "none",
      errorHandler(error) {
        console.warn(error);
        reject(new Error(String(error)));
      },
    }).then(resolve, reject);
  });
}

async function read(name: EngineFile): Promise<Uint8Array<ArrayBuffer>> {
  const file = await host()?.ocrFile(name);
  if (!file) throw new Error(`OCR: ${name}`);
  return file;
}

function addressOf(...program: BlobPart[]): string {
  return URL.createObjectURL(new Blob(program, { type: "text/javascript" }));
}

async function inTime<T>(time: number, work: Promise<T>): Promise<T> {
  const late = Promise.withResolvers<never>();
  const timer = setTimeout(() => late.reject(new Error("OCR timeout")), time);
  return Promise.race([work, late.promise]).finally(() => clearTimeout(timer));
}
