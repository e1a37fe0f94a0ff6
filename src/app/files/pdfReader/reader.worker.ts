// Reads one PDF file beside the page: parsing and painting both happen in this worker. The library's other build asks
// for browsers of the last months.

// Brings the parser, which the next import then finds and uses without a worker of its own.
import "pdfjs-dist/legacy/build/pdf.worker.min.mjs";

import {
  getDocument,
  type PDFDocumentProxy,
  type PDFPageProxy,
  type RenderTask,
} from "pdfjs-dist/legacy/build/pdf.mjs";
import { Failure } from "../../../core/failures.ts";
import { nextTask } from "../../base/nextTask.ts";
import { unpack } from "../../base/packed.ts";
import { offer } from "../../base/workerCalls.ts";
import type { PdfAttachment, PdfText } from "./index.ts";

/** Decoders of scanned pages: name → packed program. */
type Decoders = Readonly<Record<string, string>>;

// ---- What a file may ask for ----

/** Enough for a large plan that was scanned in colour. */
const MOST_MEMORY = 800 * 2 ** 20;
const LARGE = 2 ** 20;

/** Bytes for the present request, in large pieces. */
let taken = 0;

/** The library would go on without the picture that is too large, and its page be taken for whole. */
function refuseHalf(): void {
  if (taken > MOST_MEMORY) throw new Failure("pdf:endless");
}

function take(bytes: number): void {
  if (bytes >= LARGE) taken += bytes;
  refuseHalf();
}

/** Each see-through part of a page is painted on a canvas of its own, and most are done with at once. */
function giveBack({ width, height }: OffscreenCanvas): void {
  const bytes = width * height * 4;
  if (bytes >= LARGE) taken = Math.max(0, taken - bytes);
}

// A few bytes can name a picture of gigabytes, and the library makes room for whatever a file names.
for (const name of [
  "Uint8Array",
  "Uint8ClampedArray",
  "Uint16Array",
  "Uint32Array",
  "Int32Array",
  "Float32Array",
] as const) {
  const counted = new Proxy<Uint8ArrayConstructor>(self[name] as never, {
    construct(array, args, made) {
      if (typeof args[0] === "number") take(args[0] * array.BYTES_PER_ELEMENT);
      return Reflect.construct(array, args, made);
    },
  });
  Object.assign(self, { [name]: counted });
}

// ---- What the page asks for ----

function pageOf(number: number): Promise<PDFPageProxy> {
  taken = 0;
  return pdf.getPage(number);
}

let pdf: PDFDocumentProxy;
/** Drawings under way, by the number that the page gave them. */
const tasks = new Map<number, RenderTask>();

const functions = {
  /** Answers the number of pages. */
  async open(data: Uint8Array, decoders: Decoders): Promise<number> {
    class BuiltIn {
      async fetch({ filename }: { filename: string }) {
        const packed = decoders[filename];
        if (!packed) throw new Error(`${filename} is not built in.`);
        return new Uint8Array(await unpack(packed));
      }
    }
    try {
      pdf = await getDocument({
        data,
        ownerDocument: self as never,
        CanvasFactory: Canvases,
        FilterFactory: NoFilters,
        BinaryDataFactory: BuiltIn,
        useWorkerFetch: false,
        // Fonts that a file doesn't bring come from the system.
        useSystemFonts: true,
        verbosity: 0,
      }).promise;
      return pdf.numPages;
    } catch (error) {
      const isLocked = error instanceof Error && error.name === "PasswordException";
      throw new Failure(isLocked ? "pdf:locked" : "pdf:damaged", "", { cause: error });
    }
  },

  async size(page: number): Promise<{ w: number; h: number }> {
    const { width, height } = (await pageOf(page)).getViewport({ scale: 1 });
    return { w: width, h: height };
  },

  async draw(id: number, number: number, scale: number, intent: "print" | "display") {
    const page = await pageOf(number);
    const viewport = page.getViewport({ scale });
    const side = (length: number) => Math.max(1, Math.round(length));
    const canvas = new OffscreenCanvas(side(viewport.width), side(viewport.height));
    const task = page.render({
      canvas: canvas as never,
      viewport,
      intent,
      background: "#fff",
    });
    // A call to cancel it has to come through.
    task.onContinue = (go: () => void) => void nextTask().then(go);
    tasks.set(id, task);
    try {
      await task.promise;
    } finally {
      tasks.delete(id);
      page.cleanup();
    }
    refuseHalf();
    return canvas.transferToImageBitmap();
  },

  cancel(id: number) {
    tasks.get(id)?.cancel();
  },

  async text(number: number): Promise<PdfText[]> {
    return readText(await pageOf(number));
  },

  async attachments(): Promise<PdfAttachment[]> {
    taken = 0;
    const found: PdfAttachment[] = [];
    for (const [id, { filename }] of (await pdf.getAttachments()) ?? []) {
      const data = await pdf.getAttachmentContent(id);
      if (data) found.push({ name: filename, data });
    }
    return found;
  },
};

async function readText(page: PDFPageProxy): Promise<PdfText[]> {
  const viewport = page.getViewport({ scale: 1 });
  const { items } = await page.getTextContent();
  return items.flatMap((item) => {
    if (!("str" in item) || !item.str.trim()) return [];
    const [ahead, rise, lean, height, left, bottom] = item.transform;
    const [x, y] = viewport.convertToViewportPoint(left, bottom);
    // On a page that is shown turned, upright words are turned in the file.
    const [right = 1, across = 0, down = 0, up = 1] = viewport.transform as number[];
    const piece = { text: item.str, x, y, w: item.width, h: Math.abs(across * lean + up * height) };
    const angle = Math.atan2(across * ahead + up * rise, right * ahead + down * rise);
    const by = (Math.round(angle / (Math.PI / 2)) + 4) % 4;
    return by === 0 ? piece : { ...piece, turned: { by, size: Math.hypot(lean, height) } };
  });
}

// ---- What the library otherwise takes from a document ----

class Canvases {
  create(width: number, height: number) {
    take(width * height * 4);
    const canvas = new OffscreenCanvas(width, height);
    return { canvas, context: canvas.getContext("2d", { willReadFrequently: true }) };
  }

  reset({ canvas }: { canvas: OffscreenCanvas }, width: number, height: number) {
    giveBack(canvas);
    take(width * height * 4);
    canvas.width = width;
    canvas.height = height;
  }

  destroy({ canvas }: { canvas: OffscreenCanvas }) {
    giveBack(canvas);
    canvas.width = 0;
    canvas.height = 0;
  }

  getNoAlphaContext(canvas: OffscreenCanvas) {
    return canvas.getContext("2d", { alpha: false });
  }
}

/** Without filters the library works on the pixels itself. */
class NoFilters {
  addFilter = none;
  addAlphaFilter = none;
  addLuminosityFilter = none;
  addKnockoutFilter = none;
  addHCMFilter = none;
  destroy() {}
}

/** The browser's own one gives back the memory of no picture, not even when its worker has ended. */
class Decoder {
  readonly #init: ImageDecoderInit;

  static isTypeSupported(): Promise<boolean> {
    return Promise.resolve(true);
  }

  constructor(init: ImageDecoderInit) {
    this.#init = init;
  }

  async decode(): Promise<{ image: ImageBitmap }> {
    const { data, type, desiredWidth, desiredHeight } = this.#init;
    const picture = new Blob([data as BufferSource], { type });
    const size = desiredWidth ? { resizeWidth: desiredWidth, resizeHeight: desiredHeight } : {};
    return { image: await createImageBitmap(picture, size) };
  }

  close() {}
}

Object.assign(self, { ImageDecoder: Decoder });

function none(): string {
  return "none";
}

export type Reader = typeof functions;

offer(functions);
