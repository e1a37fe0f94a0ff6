// Pictures of positions, and attachments that become pages of their own.

import type { Doc, Item, ItemImage, StoredImage } from "../doc.ts";

export * from "./annex.ts";
export * from "./cutout.ts";

export type ImageSize = NonNullable<ItemImage["sz"]>;

/** The longer side on paper, in centimetres. */
export const IMG_CM = { S: 3, M: 5, L: 8 } as const satisfies Record<ImageSize, number>;

const MAX_SIDE = 1600;

/** Pixels of a picture as it is kept. None is enlarged. */
export function keptSize(w: number, h: number): { w: number; h: number } {
  const scale = Math.min(1, MAX_SIDE / Math.max(w, h));
  const side = (length: number) => Math.max(1, Math.round(length * scale));
  return { w: side(w), h: side(h) };
}

/** What is printed: the picture itself, or its copy without the background. */
export function variant(img: ItemImage): StoredImage {
  return (img.mode === "cut" && img.cut) || img;
}

const PAGE_KEY = "di";

/** The picture's name on printed pages. */
export function keyOf(img: ItemImage): string {
  return PAGE_KEY + variant(img).id;
}

/** The stored picture behind a name on a page; nothing for logos and other images. */
export function idOf(key: string): string | undefined {
  return key.startsWith(PAGE_KEY) ? key.slice(PAGE_KEY.length) : undefined;
}

export function picturesOf(docs: readonly Pick<Doc, "items">[]): StoredImage[] {
  return docs.flatMap(({ items }) => items.flatMap(({ img }: Item) => (img ? withCut(img) : [])));
}

export function withCut(img: ItemImage): StoredImage[] {
  return img.cut ? [img, img.cut] : [img];
}
