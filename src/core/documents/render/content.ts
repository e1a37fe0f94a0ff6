// Turns the items of a page into the drawing operators of a PDF content stream.

import { clean, code, width } from "../fonts.ts";
import { type Color, type FontStyle, H, type Page, type PageItem } from "../page.ts";
import { darkRuns, num } from "./draw.ts";
import { literal, name } from "./objects.ts";

/** Picture id → number of its object in the file. */
export type Pictures = ReadonlyMap<string, number>;

export const FONT_KEYS = { R: "F1", B: "F2", I: "F3" } as const satisfies Record<FontStyle, string>;

/** Which characters a file shows in each style: the fonts are cut to these. */
export class UsedCharacters {
  private readonly flags = { R: newFlags(), B: newFlags(), I: newFlags() };

  add(text: string, style: FontStyle): void {
    const flags = this.flags[style];
    for (let i = 0; i < text.length; i++) flags[text.charCodeAt(i)] = 1;
  }

  /** In ascending order. */
  of(style: FontStyle): string {
    const flags = this.flags[style];
    // Readers print these two with the glyph of their plain sister.
    if (flags[0xa0]) flags[0x20] = 1;
    if (flags[0xad]) flags[0x2d] = 1;
    let characters = "";
    for (let unit = flags.indexOf(1); unit >= 0; unit = flags.indexOf(1, unit + 1)) {
      characters += String.fromCharCode(unit);
    }
    return characters;
  }
}

/** The trade mark sign has the highest number of all drawable characters. */
function newFlags() {
  return new Uint8Array(0x2123);
}

export function content(page: Page, used: UsedCharacters, pictures: Pictures): string {
  return page.items
    .map((item) => draw(item, used, pictures))
    .filter(Boolean)
    .join("\n");
}

function draw(item: PageItem, used: UsedCharacters, pictures: Pictures): string {
  switch (item.t) {
    case "text":
      return text(item, used);
    case "line": {
      const { x1, y1, x2, y2, c, w } = item;
      return `${num(w || 0.5)} w ${rgb(c)} RG ${point(x1, y1)} m ${point(x2, y2)} l S`;
    }
    case "poly": {
      const { pts, w, c } = item;
      if (pts.length < 2) return "";
      const path = pts.map(([x, y], i) => `${point(x, y)} ${i ? "l" : "m"}`).join(" ");
      return `q 1 J 1 j ${num(w || 1)} w ${rgb(c)} RG ${path} S Q`;
    }
    case "rect":
      return rect(item);
    case "img": {
      const { id, x, y, w, h } = item;
      if (!pictures.has(id)) return "";
      return `q ${num(w)} 0 0 ${num(h)} ${point(x, y + h)} cm ${pictureName(id)} Do Q`;
    }
    case "qr": {
      const { m, x, y, size, c } = item;
      const side = size / m.size;
      const bars = darkRuns(m).map(({ row, column, length }) => {
        const corner = point(x + column * side, y + (row + 1) * side);
        return `${corner} ${num(length * side)} ${num(side)} re`;
      });
      return `${rgb(c)} rg\n${bars.join("\n")}\nf`;
    }
  }
}

export function pictureName(id: string): string {
  return name(`Im${id}`);
}

function text({ x, y, v, s, f, c, a }: Extract<PageItem, { t: "text" }>, used: UsedCharacters) {
  const shown = clean(v);
  if (!shown) return "";
  const style = f === "B" || f === "I" ? f : "R";
  used.add(shown, style);
  const share = a === "r" ? 1 : a === "c" ? 0.5 : 0;
  const left = share ? x - share * width(shown, style, s) : x;
  const font = `/${FONT_KEYS[style]} ${num(s)} Tf`;
  return `BT ${font} ${rgb(c)} rg ${point(left, y)} Td ${literal(encoded(shown))} Tj ET`;
}

/** Every character as the one whose number is its code in the fonts. */
function encoded(text: string): string {
  return text.replace(/[^\0-\xff]/g, (char) => String.fromCharCode(code(char) ?? 0x3f));
}

function rect({ x, y, w, h, fill, stroke, lw, r }: Extract<PageItem, { t: "rect" }>): string {
  const path = r ? roundedRect(x, H - y - h, w, h, r) : `${point(x, y + h)} ${num(w)} ${num(h)} re`;
  const steps: string[] = [];
  if (fill) steps.push(`${rgb(fill)} rg ${path} f`);
  if (stroke) steps.push(`${num(lw || 0.5)} w ${rgb(stroke)} RG ${path} S`);
  return steps.join("\n");
}

/** How far the control points of a quarter circle lie from its ends, for radius 1. */
const ARC = 0.5523;

function roundedRect(left: number, bottom: number, w: number, h: number, r: number): string {
  const right = left + w;
  const top = bottom + h;
  const k = ARC * r;
  const step = (operator: string, ...values: number[]) =>
    `${values.map(num).join(" ")} ${operator}`;
  return [
    step("m", left + r, bottom),
    step("l", right - r, bottom),
    step("c", right - r + k, bottom, right, bottom + r - k, right, bottom + r),
    step("l", right, top - r),
    step("c", right, top - r + k, right - r + k, top, right - r, top),
    step("l", left + r, top),
    step("c", left + r - k, top, left, top - r + k, left, top - r),
    step("l", left, bottom + r),
    step("c", left, bottom + r - k, left + r - k, bottom, left + r, bottom),
    "h",
  ].join(" ");
}

/** Pages count from the top, PDF from the bottom. */
function point(x: number, y: number): string {
  return `${num(x)} ${num(H - y)}`;
}

/** Red, green and blue as parts of one. */
function rgb(color: Color | undefined): string {
  const value = /^#[\da-f]{6}$/i.test(color ?? "")
    ? Number.parseInt(String(color).slice(1), 16)
    : 0;
  return `${PARTS[value >> 16]} ${PARTS[(value >> 8) & 0xff]} ${PARTS[value & 0xff]}`;
}

const PARTS = Array.from({ length: 256 }, (_, value) =>
  String(Math.round((value / 255) * 1000) / 1000),
);
