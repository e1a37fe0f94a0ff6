// Reads the text on scans and photos, with the engine that ships beside the desktop program. Its files are large and
// come with the first page. In the browser there is none.

import type Tesseract from "tesseract.js";
import type { CountryCode } from "../../../core/base/money.ts";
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

/** The bytes are those of a JPEG file. */
type Picture = Uint8Array<ArrayBuffer> | Blob | HTMLImageElement | HTMLCanvasElement;

export interface Recognised {
  text: string;
  /** How sure the engine is, up to 100. */
  conf: number;
}

let isBroken = false;
/** The one that runs, or the start that everybody waits for. */
let recogniser: Promise<Tesseract.Worker> | undefined;
/** The country it reads for: another firm may be open by now. */
let country: CountryCode | undefined;
/** Ends it, whether it runs or starts. */
let life = new AbortController();
let rest: ReturnType<typeof setTimeout> | undefined;
const inTurn = createQueue();

/** One start that failed is enough: nobody waits for the next ones. */
export function available(): boolean {
  return Boolean(host()) && !isBroken;
}

export function text(picture: Picture): Promise<Recognised> {
  return inTurn(async () => {
    if (isBroken) throw new Error("The text recognition doesn't start.");
    clearTimeout(rest);
    if (country !== code()) stop();
    country = code();
    try {
      return await recognise(picture, life.signal);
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
  life.abort(new Error("The text recognition was stopped."));
  life = new AbortController();
  recogniser = undefined;
}

async function recognise(picture: Picture, signal: AbortSignal): Promise<Recognised> {
  recogniser ??= start(signal).catch((error) => {
    isBroken = !signal.aborted;
    throw error;
  });
  const worker = await recogniser;
  const { PSM } = await loadEngine();
  let found: Recognised | undefined;
  const read = async () => {
    found = await look(worker, picture, PSM.AUTO);
    if (found.conf < LEAST_SURE) found.text = "";
    // Who looks for blocks may overlook single amounts at the edge.
    if (found.text.length < FEWEST || parse(found.text).total) return;
    found = await look(worker, picture, PSM.SPARSE_TEXT);
  };
  try {
    await inTime(PAGE_TIME, read, signal);
  } catch (error) {
    if (!found || signal.aborted) throw error;
    // The first look is better than none.
    console.error(error);
    stop();
  }
  return found as Recognised;
}

async function look(
  worker: Tesseract.Worker,
  picture: Picture,
  mode: Tesseract.PSM,
): Promise<Recognised> {
  await worker.setParameters({ tessedit_pageseg_mode: mode });
  const image =
    picture instanceof Uint8Array ? new Blob([picture], { type: "image/jpeg" }) : picture;
  const { data } = await worker.recognize(image, {}, { blocks: true });
  const lines = data.blocks?.flatMap(({ paragraphs }) => paragraphs.flatMap(({ lines }) => lines));
  return { text: scanLines(lines ?? []).join("\n"), conf: Math.round(data.confidence) };
}

// ---- Starting it ----

async function start(signal: AbortSignal): Promise<Tesseract.Worker> {
  const languages = code() === "CH" ? (["deu", "fra", "ita"] as const) : (["deu"] as const);
  const modelOf = async (code: (typeof languages)[number]) => {
    return { code, data: await read(`${code}.traineddata.gz`) };
  };
  const files = () =>
    Promise.all([loadEngine(), programOf("worker.min.js"), Promise.all(languages.map(modelOf))]);
  const [engine, program, models] = await inTime(START_TIME, files, signal);
  let failure: unknown;
  for (const core of CORES) {
    let address = "";
    try {
      // The program looks for its core only where none is there already.
      address = addressOf(await inTime(START_TIME, () => read(core), signal), "\n", program);
      return await begin(engine, address, models, signal);
    } catch (error) {
      signal.throwIfAborted();
      console.error(error);
      failure = error;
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

async function begin(
  { createWorker, OEM }: typeof Tesseract,
  workerPath: string,
  models: Tesseract.Lang[],
  signal: AbortSignal,
): Promise<Tesseract.Worker> {
  let worker: Worker | undefined;
  const end = () => worker?.terminate();
  signal.addEventListener("abort", end);
  const ready = () =>
    new Promise<Tesseract.Worker>((resolve, reject) => {
      // The engine tells of its worker only when it is ready, and never ends one that can't be.
      const { Worker } = globalThis;
      globalThis.Worker = class extends Worker {
        constructor(address: string | URL) {
          super(address);
          worker = this;
        }
      };
      createWorker(models, OEM.LSTM_ONLY, {
        workerPath,
        workerBlobURL: false,
        cacheMethod: "none",
        errorHandler(error) {
          console.warn(error);
          reject(new Error(String(error)));
        },
      }).then(resolve, reject);
      globalThis.Worker = Worker;
    });
  try {
    return await inTime(START_TIME, ready, signal);
  } catch (error) {
    end();
    throw error;
  }
}

async function read(name: EngineFile): Promise<Uint8Array<ArrayBuffer>> {
  const file = await host()?.ocrFile(name);
  if (!file) throw new Error(`OCR: ${name}`);
  return file;
}

function addressOf(...program: BlobPart[]): string {
  return URL.createObjectURL(new Blob(program, { type: "text/javascript" }));
}

async function inTime<T>(time: number, work: () => Promise<T>, signal: AbortSignal): Promise<T> {
  signal.throwIfAborted();
  const late = Promise.withResolvers<never>();
  const stopped = () => late.reject(signal.reason);
  signal.addEventListener("abort", stopped);
  const timer = setTimeout(() => late.reject(new Error("OCR timeout")), time);
  return Promise.race([work(), late.promise]).finally(() => {
    clearTimeout(timer);
    signal.removeEventListener("abort", stopped);
  });
}
