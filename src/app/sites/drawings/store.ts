// The files of drawings, and pictures of their pages for other documents.

import { Failure } from "../../../core/failures.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { readMedia } from "../../data/media.ts";
import { openPdf } from "../../files/pdfReader/index.ts";
import { type Jpeg, painting } from "../../sales/pictures/paint.ts";

const QUALITY = 0.86;

export async function bytes(plan: Drawing): Promise<Uint8Array<ArrayBuffer>> {
  const found = await readMedia("plans", plan);
  if (!found) throw new Failure("file:gone");
  return found;
}

/** A page as a picture with a side of at most `longest` pixels. One beyond the last is the last. */
export async function snapshot(plan: Drawing, page: number, longest: number): Promise<Jpeg> {
  const data = await bytes(plan);
  if (plan.kind === "img") {
    const aspect = (plan.w ?? 1) / (plan.h ?? 1);
    const widest = longest * Math.min(1, aspect);
    return painting(({ call }) => call("crop", new Blob([data]), aspect, widest, QUALITY));
  }
  const pdf = await openPdf(data);
  try {
    const at = Math.min(Math.max(1, page), pdf.pageCount);
    const { w, h } = await pdf.size(at);
    const drawing = await pdf.draw(at, { scale: longest / Math.max(w, h), use: "print" });
    return await painting(({ call }) => call("page", drawing, QUALITY));
  } finally {
    pdf.close();
  }
}
