// Looks at finished pages the way a reader does. For tests.

import { clean, width } from "../fonts.ts";
import type { Page, PageItem } from "../page.ts";
import { ML, W } from "./geometry.ts";

export type TextItem = Extract<PageItem, { t: "text" }>;

export function textsOf(page: Page): TextItem[] {
  return page.items.filter((item) => item.t === "text");
}

/** Everything written on the pages, a text in each line. Blanks that bind look like any other. */
export function read(pages: readonly Page[]): string {
  const texts = pages.flatMap((page) => textsOf(page).map(({ v }) => v));
  return texts.join("\n").replaceAll("\u00a0", " ");
}

interface Box {
  text: string;
  left: number;
  right: number;
  top: number;
  bottom: number;
}

function boxOf({ x, y, v, s, f, a }: TextItem): Box {
  const w = width(clean(v), f, s);
  const left = { l: x, r: x - w, c: x - w / 2 }[a];
  // Capitals and the common descenders.
  return { text: v, left, right: left + w, top: y - s * 0.7, bottom: y + s * 0.1 };
}

export const rightEdge = (text: TextItem) => boxOf(text).right;

/** Texts that run over each other or off the paper. */
export function collisions(page: Page): string[] {
  const boxes = textsOf(page).map(boxOf);
  const found: string[] = [];
  boxes.forEach((box, index) => {
    if (box.left < ML - 60 || box.right > W - 50) found.push(`off the paper: ${box.text}`);
    for (const other of boxes.slice(index + 1)) {
      const isBeside = box.right <= other.left + 0.5 || other.right <= box.left + 0.5;
      const isApart = box.bottom <= other.top || other.bottom <= box.top;
      if (!isBeside && !isApart) found.push(`${box.text} | ${other.text}`);
    }
  });
  return found;
}
