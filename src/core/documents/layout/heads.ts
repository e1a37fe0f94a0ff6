// The firm at the top of sheets that are no letters, and its logo on all of them.

import { COL, CW, ML, MM, XR } from "./geometry.ts";
import type { Doc } from "./page.ts";
import { join, own, type Words, zipCity } from "./words.ts";

export interface LogoPlace {
  top: number;
  /** A tall logo is made narrower until it is no higher than `maxHeight`. */
  width: number;
  maxHeight: number;
  isLeft?: boolean;
}

/** Draws the logo, if there is one to be shown, and gives the width that is left beside it. */
export function drawLogo(doc: Doc, { top, width, maxHeight, isLeft }: LogoPlace): number {
  const { logo, s } = doc.ctx;
  if (!logo || !(logo.w > 0 && logo.h > 0) || s.design.showLogo === false) return CW;
  const w = Math.min(width, (maxHeight * logo.w) / logo.h);
  doc.img("logo", isLeft ? ML : XR - w, top, w, (w * logo.h) / logo.w);
  return CW - w - 10;
}

/** Logo, firm name and one line below it: the head of internal sheets. */
export function sheetHead(doc: Doc, ...contact: Words[]): void {
  const { company } = doc.ctx.s;
  const room = drawLogo(doc, { top: 10 * MM, width: 22 * MM, maxHeight: 24 * MM });
  const y = 17 * MM;
  doc.text(ML, y, own(company.name), { size: 13, font: "B", color: doc.brand, room });
  const line = join(" · ", own(company.street), zipCity(company), ...contact);
  doc.text(ML, y + 13, line, { size: 8.5, color: COL.muted, room });
}
