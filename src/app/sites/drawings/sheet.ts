// An open drawing: its pages as pictures, and what their text tells.

import type { Drawing } from "../../../core/sites/drawing.ts";
import { type PageText, readLines, textLines } from "../../../core/sites/measure.ts";
import { address, openPlan } from "./store.ts";

export interface Sheet {
  /** Of a picture; pages of a PDF are drawn. */
  src?: string;
  size(page: number): Promise<{ w: number; h: number }>;
  draw?(page: number, scale: number, signal: AbortSignal): Promise<ImageBitmap>;
  /** Nothing for a picture. */
  read(page: number): Promise<PageText | null>;
  close(): void;
}

/** `unnamed` is what a room without a name is called. */
export async function openSheet(plan: Drawing, unnamed: string): Promise<Sheet> {
  if (plan.kind === "img") {
    const src = await address(plan);
    return {
      src,
      size: async () => ({ w: plan.w ?? 800, h: plan.h ?? 600 }),
      read: async () => null,
      close: () => URL.revokeObjectURL(src),
    };
  }
  const pdf = await openPlan(plan);
  const texts = new Map<number, Promise<PageText>>();
  return {
    size: (page) => pdf.size(page),
    draw: (page, scale, signal) => pdf.draw(page, { scale, signal }),
    read(page) {
      const known = texts.get(page);
      if (known) return known;
      const text = pdf.text(page).then(
        (pieces) => readLines(textLines(pieces), unnamed),
        (error): PageText => {
          console.error(error);
          return { scale: null, rooms: [] };
        },
      );
      texts.set(page, text);
      return text;
    },
    close: () => pdf.close(),
  };
}
