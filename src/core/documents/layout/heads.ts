// The firm at the top of sheets that are no letters, and its logo on all of them.

import { COL, ML, MM, XR } from "./geometry.ts";
import type { Doc } from "./page.ts";
import { join, own, sizeToFit, type Words, zipCity } from "./words.ts";

export interface LogoPlace {
  top: number;
  /** A tall logo is made narrower until it is no higher than `maxHeight`. */
  width: number;
  maxHeight: number;
  isLeft?: boolean;
}

/** Draws the logo, if there is one to be shown, and gives the width that it takes. */
export function drawLogo(doc: Doc, { top, width, maxHeight, isLeft }: LogoPlace): number {
  const { logo, s } = doc.ctx;
  if (!logo || !(logo.w > 0 && logo.h > 0) || s.design.showLogo === false) return 0;
  const w = Math.min(width, (maxHeight * logo.w) / logo.h);
  doc.img("logo", isLeft ? ML : XR - w, top, w, (w * logo.h) / logo.w);
  return w;
}

/** Logo, firm name and one line below it: the head of internal sheets. */
export function sheetHead(doc: Doc, ...contact: Words[]): void {
  const { company } = doc.ctx.s;
  const logoWidth = drawLogo(doc, { top: 10 * MM, width: 22 * MM, maxHeight: 24 * MM });
  const room = XR - ML - (logoWidth && logoWidth + 10);
  const name = own(company.name);
  const size = sizeToFit(name, "B", 13, 8, room);
  doc.text(ML, 17 * MM, name, { size, font: "B", color: doc.brand });
  const line = join(" · ", own(company.street), zipCity(company), ...contact);
  const lineSize = sizeToFit(line, "R", 8.5, 6, room);
  doc.text(ML, 17 * MM + 13, line, { size: lineSize, color: COL.muted });
}
