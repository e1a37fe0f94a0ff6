// The page builder that every printed sheet is drawn with: page breaks, headers, footers, and one
// operation for each kind of page item.

import type { ISODate } from "../../base/dates.ts";
import { cur } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { DocLang, Settings, TaxMode } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Totals } from "../doc.ts";
import * as doclang from "../doclang/index.ts";
import type { Align, Color, FontStyle, Page, PageItem, QrMatrix } from "../page.ts";
import { foldMarks, footer, slimFooter } from "./footers.ts";
import { BOTTOM, BRAND, COL, CONT_TOP, CW, isColor, LONG, ML, MM, XR } from "./geometry.ts";
import { own, said, say, sizeToFit, trW, type Words, wrap } from "./words.ts";

const CONT_HEADER = 13 * MM;

/** What every layout is told besides the record it draws. */
export interface Ctx {
  /** The firm's settings; for a French document `texts` holds the French texts. */
  s: Settings;
  lang?: DocLang;
  /** The recipient, with the address that this document uses. */
  cust?: Customer | null;
  /** Pixel size of the picture "logo"; null when none is to be printed. */
  logo?: { w: number; h: number } | null;
  tot?: Totals;
  /** How the document charges VAT, whatever the firm does by now. */
  taxMode?: TaxMode;
  /** "ab" lays an offer out as order confirmation. */
  variant?: "ab" | "";
  /** The order confirmation's date; today when absent. */
  abDate?: ISODate;
  /** Swiss words and spelling; by default those of a firm in Switzerland. */
  ch?: boolean;
  /** How much of the usual white stands between the parts of a letter. */
  white?: number;
  /** What the header of the later pages names the document. */
  docLabel?: Words;
}

export interface TextStyle {
  size?: number;
  font?: FontStyle;
  color?: Color;
  align?: Align;
  /** A wider text is set smaller. */
  room?: number;
}

export interface ParaStyle extends TextStyle {
  lineHeight?: number;
  x?: number;
  width?: number;
  /** The end of a page doesn't part it, unless it is long. */
  isWhole?: boolean;
  /** The height of what the last line doesn't leave alone on the next page. */
  keeping?: number;
}

export interface RectStyle {
  fill?: Color;
  stroke?: Color;
  lw?: number;
  /** Corner radius. */
  r?: number;
}

const lineHeightOf = (size: number) => size * 1.42;

/** The height of a paragraph of plain text. */
export function paraHeight(words: Words, width: number = CW): number {
  return wrap(words, "R", 9.5, width).length * lineHeightOf(9.5);
}

export class Doc {
  readonly ctx: Ctx;
  readonly pages: Page[] = [];
  readonly brand: Color;
  y = 0;
  /** The lowest y of body content. */
  bottom = BOTTOM;
  /** The label of the one-line footer; a letter has none. */
  slim: Words = "";
  /** The page has room for a payment slip below the letter. */
  hasSlipRoom = false;
  /** Runs after each page break; a table repeats its header with it. */
  onNewPage: (() => void) | null = null;
  private current: Page = { items: [] };

  constructor(ctx: Ctx) {
    this.ctx = ctx;
    const color = ctx.s.design?.color;
    this.brand = isColor(color) ? color : BRAND;
    doclang.set(ctx.lang, ctx.ch ?? region.code() === "CH", cur());
    this.pages.push(this.current);
  }

  /** Whatever is drawn lands here: on the last page. */
  get page(): Page {
    return this.current;
  }

  addPage(): void {
    this.addBlankPage();
    this.contHeader();
    this.onNewPage?.();
  }

  /** A page on which nothing stands yet, not even the header of the later pages. */
  addBlankPage(): void {
    this.current = { items: [] };
    this.pages.push(this.current);
    this.y = CONT_TOP;
  }

  /** White space of this height, or what a tight letter makes of it. */
  gap(height: number): number {
    return height * (this.ctx.white ?? 1);
  }

  /** Begins a new page unless this much room is left; tells whether it did. */
  need(height: number): boolean {
    // Heights that were added up in another order may differ in the last digit.
    if (this.y + height <= this.bottom + 0.001) return false;
    this.addPage();
    return true;
  }

  /** How high a drawing is, found by drawing it where nobody looks. */
  heightOf(draw: () => void): number {
    const { current, y, bottom } = this;
    Object.assign(this, { current: { items: [] }, y: 0, bottom: Number.POSITIVE_INFINITY });
    draw();
    const height = this.y;
    Object.assign(this, { current, y, bottom });
    return height;
  }

  text(x: number, y: number, words: Words | number | null | undefined, style?: TextStyle): void {
    const v = say(words);
    if (!v) return;
    const { size = 9, font: f = "R", color: c = COL.text, align: a = "l", room } = style ?? {};
    const s = room === undefined ? size : sizeToFit(said(v), f, size, room);
    this.draw({ t: "text", x, y, v, s, f, c, a });
  }

  line(x1: number, y1: number, x2: number, y2: number, w = 0.5, color: Color = COL.line): void {
    this.draw({ t: "line", x1, y1, x2, y2, w, c: color });
  }

  rect(x: number, y: number, w: number, h: number, style: RectStyle): void {
    this.draw({ t: "rect", x, y, w, h, ...style });
  }

  img(id: string, x: number, y: number, w: number, h: number): void {
    this.draw({ t: "img", id, x, y, w, h });
  }

  poly(pts: readonly (readonly [number, number])[], w = 1, color: Color = COL.text): void {
    this.draw({ t: "poly", pts, w, c: color });
  }

  qr(m: QrMatrix, x: number, y: number, size: number): void {
    this.draw({ t: "qr", m, x, y, size, c: "#000000" });
  }

  /** A paragraph that may go on over the end of a page; gives the number of its lines. */
  para(words: Words, style: ParaStyle = {}): number {
    const { size = 9.5, font = "R", x = ML, width = CW, lineHeight = lineHeightOf(size) } = style;
    const lines = wrap(words, font, size, width);
    const height = lines.length * lineHeight;
    const { keeping = 0 } = style;
    if (style.isWhole && height < LONG) this.need(height + keeping);
    for (const [index, line] of lines.entries()) {
      this.need(lineHeight + (index === lines.length - 1 ? keeping : 0));
      this.text(x, this.y + size, said(line), { ...style, size, font });
      this.y += lineHeight;
    }
    return lines.length;
  }

  /** Heads the pages after the first. */
  contHeader(): void {
    const { s, docLabel = "" } = this.ctx;
    const room = CW - trW(docLabel, "R", 8.5) - 12;
    this.text(ML, CONT_HEADER, own(s.company.name), { font: "B", color: this.brand, room });
    this.text(XR, CONT_HEADER, docLabel, { size: 8.5, color: COL.muted, align: "r" });
    this.line(ML, CONT_HEADER + 5, XR, CONT_HEADER + 5, 0.6);
  }

  /** Adds what only the finished document knows, and hands the pages over. */
  finish(): Page[] {
    const count = this.pages.length;
    for (const [index, page] of this.pages.entries()) {
      this.current = page;
      const number = `Seite ${index + 1} von ${count}`;
      if (this.slim) {
        slimFooter(this, number);
        continue;
      }
      if (!page.slip) footer(this, count > 1 ? number : "");
      if (index === 0) foldMarks(this);
    }
    return this.pages;
  }

  private draw(item: PageItem): void {
    this.current.items.push(item);
  }
}
