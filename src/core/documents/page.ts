// What a printed document consists of: pages of drawing items, in points from the top left corner.
// Layouts write them; the PDF writer and the SVG preview draw the very same ones.

export const MM = 72 / 25.4;

/** A4 portrait. */
export const W = 595.28;

export const H = 841.89;

export type FontStyle = "R" | "B" | "I";

export type Align = "l" | "r" | "c";

/** "#" and six hexadecimal digits. */
export type Color = string;

export interface QrMatrix {
  size: number;
  /** By row, then by column; truthy is dark. */
  mod: ArrayLike<ArrayLike<number | boolean>>;
}

export type PageItem =
  | { t: "text"; x: number; y: number; v: string; s: number; f: FontStyle; c: Color; a: Align }
  | { t: "line"; x1: number; y1: number; x2: number; y2: number; w?: number; c: Color }
  | {
      t: "rect";
      x: number;
      y: number;
      w: number;
      h: number;
      fill?: Color;
      stroke?: Color;
      lw?: number;
      r?: number;
    }
  | { t: "img"; id: string; x: number; y: number; w: number; h: number }
  | { t: "poly"; pts: readonly (readonly [x: number, y: number])[]; w?: number; c: Color }
  | { t: "qr"; m: QrMatrix; x: number; y: number; size: number; c?: Color };

export interface Page {
  items: PageItem[];
  /** A page without letter footer and page number: a payment slip or an attachment. */
  slip?: boolean;
}

/** A baseline JPEG in RGB with its pixel size. */
export interface PdfImage {
  data: Uint8Array;
  w: number;
  h: number;
}

export type PdfImages = Readonly<Record<string, PdfImage>>;

/** Picture id → address usable as the source of an image. */
export type SvgImages = Readonly<Record<string, string>>;
