// Small pieces that letters and the other sheets have in common.

import type { Signature } from "../../sites/report.ts";
import { COL, CW, ML, mix } from "./geometry.ts";
import type { Doc } from "./page.ts";
import type { Words } from "./words.ts";

/** The band behind the names of a table's columns; gives the look of these names. */
export function headerBand(doc: Doc, height: number) {
  doc.rect(ML, doc.y, CW, height, { fill: mix(doc.brand, 0.88) });
  return { size: 8, font: "B", color: mix(doc.brand, 0.1) } as const;
}

/** A line to sign on, and below it what belongs there. */
export function signatureLine(doc: Doc, x: number, y: number, width: number, label: Words): void {
  doc.line(x, y, x + width, y, 0.6, COL.light);
  doc.text(x, y + 10, label, { size: 7.5, color: COL.muted, room: width });
}

/** A signature from the pad, whose top left corner stands at `x` and `y`. */
export function drawStrokes(
  doc: Doc,
  strokes: Signature["strokes"] | null,
  { x, y, scale, pen }: { x: number; y: number; scale: number; pen: number },
): void {
  for (const stroke of strokes ?? []) {
    const points = stroke.map(([px, py]) => [x + px * scale, y + py * scale] as const);
    doc.poly(points, pen, "#1b2a4a");
  }
}
