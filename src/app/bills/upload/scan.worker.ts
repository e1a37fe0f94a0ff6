// Makes pictures of pages, finds the QR codes on them and reads what their texts tell, beside the page.

import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";
import { bytesToB64 } from "../../../core/base/bytes.ts";
import { readBill } from "../../../core/bills/billPages.ts";
import { BLANK_SIDE, isBlank } from "../../../core/bills/blankPage.ts";
import { cuts } from "../../../core/bills/scan.ts";
import { unpack } from "../../base/packed.ts";
import { offer } from "../../base/workerCalls.ts";

const QUALITY = 0.82;
const THUMB_SIDE = 220;
const THUMB_QUALITY = 0.7;

export interface PagePicture {
  jpg: Uint8Array<ArrayBuffer>;
  /** As data URL. */
  thumb: string;
  /** Of the large one, in pixels. */
  w: number;
  h: number;
  isBlank: boolean;
}

const functions = {
  /** Upright, on white, and no side longer than this. */
  async picture(source: ImageBitmap | Blob, longest: number): Promise<PagePicture> {
    const whole = source instanceof Blob ? await createImageBitmap(source) : source;
    const { canvas } = paint(whole, longest);
    const thumb = paint(whole, THUMB_SIDE).canvas;
    const blank = isBlank(pixelsOf(paint(whole, BLANK_SIDE)));
    whole.close();
    const { width: w, height: h } = canvas;
    const small = bytesToB64(await encode(thumb, THUMB_QUALITY));
    return {
      jpg: await encode(canvas, QUALITY),
      thumb: `data:image/jpeg;base64,${small}`,
      w,
      h,
      isBlank: blank,
    };
  },

  /** Call it once, before `codes`. */
  async prepare(decoder: string): Promise<void> {
    const wasmBinary = await unpack(decoder);
    await prepareZXingModule({ overrides: { wasmBinary }, fireImmediately: true });
  },

  /** The texts of all codes on a page, the lowest first: there stands the part to pay with. */
  async codes(jpg: Uint8Array<ArrayBuffer>): Promise<string[]> {
    const picture = await createImageBitmap(new Blob([jpg], { type: "image/jpeg" }));
    const pen = paint(picture);
    picture.close();
    const found = await readBarcodes(pixelsOf(pen), { formats: ["QRCode"], tryInvert: false });
    return found
      .sort((a, b) => b.position.topLeft.y - a.position.topLeft.y)
      .map(({ bytes, text }) => decode(bytes) ?? text);
  },

  cuts,
  readBill,
};

/** Payment codes are UTF-8, whatever they say of themselves. */
function decode(bytes: Uint8Array): string | undefined {
  try {
    return new TextDecoder("utf-8", { fatal: true }).decode(bytes);
  } catch {
    return undefined;
  }
}

function paint(picture: ImageBitmap, longest = Number.POSITIVE_INFINITY) {
  const scale = Math.min(1, longest / Math.max(picture.width, picture.height));
  const side = (length: number) => Math.max(1, Math.round(length * scale));
  const canvas = new OffscreenCanvas(side(picture.width), side(picture.height));
  const pen = canvas.getContext("2d", { willReadFrequently: true });
  if (!pen) throw new Error("There is no canvas to draw on.");
  pen.fillStyle = "#fff";
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.imageSmoothingQuality = "high";
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return pen;
}

function pixelsOf(pen: OffscreenCanvasRenderingContext2D): ImageData {
  const pixels = pen.getImageData(0, 0, pen.canvas.width, pen.canvas.height);
  release(pen.canvas);
  return pixels;
}

async function encode(canvas: OffscreenCanvas, quality: number): Promise<Uint8Array<ArrayBuffer>> {
  const jpeg = await canvas.convertToBlob({ type: "image/jpeg", quality });
  release(canvas);
  return new Uint8Array(await jpeg.arrayBuffer());
}

/** Nobody knows when the browser would find the time. */
function release(canvas: OffscreenCanvas): void {
  canvas.width = 0;
}

export type Scanner = typeof functions;

offer(functions);
