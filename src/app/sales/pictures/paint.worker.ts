// Decodes, scales and cuts out pictures beside the page, so that nobody who types waits for them.

import { cutOut, keptSize } from "../../../core/documents/pictures/index.ts";
import { centred } from "../../../core/sites/photo.ts";
import { offer } from "../../base/workerCalls.ts";

export interface Jpeg {
  data: Uint8Array<ArrayBuffer>;
  w: number;
  h: number;
}

const functions = {
  /** Upright, on white, and no larger than a document needs it. */
  async prepare(file: Blob, quality: number): Promise<Jpeg> {
    const picture = await createImageBitmap(file);
    return encode(onWhite(picture, keptSize(picture.width, picture.height)), quality);
  },

  /** The picture as it was when it has no plain background. */
  async cut(file: Blob, strength: number, quality: number): Promise<Jpeg & { isCut: boolean }> {
    const whole = onWhite(await createImageBitmap(file));
    const pixels = whole.getImageData(0, 0, whole.canvas.width, whole.canvas.height);
    const box = cutOut(pixels, strength);
    if (!box) return { ...(await encode(whole, quality)), isCut: false };
    const { x, y, w, h } = box;
    const object = surface(w, h);
    object.putImageData(pixels, -x, -y);
    return { ...(await encode(object, quality)), isCut: true };
  },

  /** The middle of a picture in another shape. */
  async crop(file: Blob, aspect: number, widest: number, quality: number): Promise<Jpeg> {
    const picture = await createImageBitmap(file);
    const part = centred(picture.width, picture.height, aspect, widest);
    const pen = surface(part.w, part.h);
    pen.imageSmoothingQuality = "high";
    const { x, y, width, height, w, h } = part;
    pen.drawImage(picture, x, y, width, height, 0, 0, w, h);
    picture.close();
    return encode(pen, quality);
  },

  async page(drawing: ImageBitmap, quality: number): Promise<Jpeg> {
    return encode(onWhite(drawing), quality);
  },
};

type Pen = OffscreenCanvasRenderingContext2D;

/** White: a picture without ground would get a black one. */
function surface(w: number, h: number): Pen {
  const pen = new OffscreenCanvas(w, h).getContext("2d", { willReadFrequently: true });
  if (!pen) throw new Error("There is no canvas to draw on.");
  pen.fillStyle = "#fff";
  pen.fillRect(0, 0, w, h);
  return pen;
}

function onWhite(picture: ImageBitmap, size?: { w: number; h: number }): Pen {
  const { w = picture.width, h = picture.height } = size ?? {};
  const pen = surface(w, h);
  pen.imageSmoothingQuality = "high";
  pen.drawImage(picture, 0, 0, w, h);
  picture.close();
  return pen;
}

async function encode({ canvas }: Pen, quality: number): Promise<Jpeg> {
  const blob = await canvas.convertToBlob({ type: "image/jpeg", quality });
  return { data: new Uint8Array(await blob.arrayBuffer()), w: canvas.width, h: canvas.height };
}

export type Painter = typeof functions;

offer(functions);
