// The firm's logo as documents print it.

import { S } from "../../base/state.ts";
import { loadImg } from "../../ui/index.tsx";

export interface Logo {
  /** The address of the logo in the firm's record; "" for none. */
  src: string;
  w: number;
  h: number;
  jpeg: Uint8Array<ArrayBuffer> | null;
}

const MAX_WIDTH = 800;
const QUALITY = 0.93;

const NONE: Logo = { src: "", w: 0, h: 0, jpeg: null };

/** Until the first preparation a layout keeps the usual room free. */
export let logo: Logo = { ...NONE, w: 720, h: 704 };

export function currentLogo(): string {
  return S.meta?.brand.logo ?? "";
}

/** Before every PDF, print and mail. */
export async function prepareLogo(): Promise<Logo> {
  const src = currentLogo();
  if (!src) logo = NONE;
  else if (logo.src !== src) logo = await prepare(src);
  return logo;
}

async function prepare(src: string): Promise<Logo> {
  const image = await loadImg(src);
  const scale = Math.min(1, MAX_WIDTH / image.naturalWidth);
  const w = Math.max(1, Math.round(image.naturalWidth * scale));
  const h = Math.max(1, Math.round(image.naturalHeight * scale));
  const canvas = new OffscreenCanvas(w, h);
  const pen = canvas.getContext("2d");
  if (!pen) throw new Error("There is no canvas to draw the logo on.");
  pen.fillStyle = "#fff";
  pen.fillRect(0, 0, w, h);
  pen.drawImage(image, 0, 0, w, h);
  const blob = await canvas.convertToBlob({ type: "image/jpeg", quality: QUALITY });
  return { src, w, h, jpeg: new Uint8Array(await blob.arrayBuffer()) };
}
