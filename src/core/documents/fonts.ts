// Makes any text drawable with the fonts of printed documents, and measures it. Every line break rests on this.

import type { FontStyle } from "./page.ts";
import { type Font, font } from "./ttf.ts";

// ---- Characters ----

/** What Windows-1252, the encoding of the fonts in a PDF, places at 0x80 to 0x9F. */
const CP1252 = "€\0‚ƒ„…†‡ˆ‰Š‹Œ\0Ž\0\0‘’“”•–—˜™š›œ\0žŸ";
const CODES = new Map([...CP1252].map((char, i) => [char, 0x80 + i]));
CODES.delete("\0");

const DRAWABLE = new RegExp(`^[ -~\u00a0-\u00ff${[...CODES.keys()].join("")}]*$`);

const SUBSTITUTES = new Map<string, string>([
  ["\u202f", "\u00a0"], // narrow no-break space
  ["\u2009", " "], // thin space
  ["\u2002", " "],
  ["\u2003", " "],
  ["\t", "    "],
  ["\u2010", "-"], // hyphen
  ["\u2011", "-"], // non-breaking hyphen
  ["\u2212", "-"], // minus
  ["\u2012", "–"], // figure dash
  ["\u2032", "'"], // prime
  ["\u2033", '"'],
  ["●", "•"],
  ["✓", "x"],
  ["✔", "x"],
  // Letters of names that Unicode doesn't derive from their plain sisters: Yıldız, Đorđe, Łukasz.
  ["ı", "i"],
  ["đ", "d"],
  ["Đ", "D"],
  ["ł", "l"],
  ["Ł", "L"],
  ["ħ", "h"],
  ["Ħ", "H"],
  ["ẞ", "SS"],
  // What comes along with the descriptions of building materials.
  ["≤", "<="],
  ["≥", ">="],
  ["≈", "~"],
  ["→", "->"],
  ["⌀", "Ø"],
  ["∅", "Ø"],
  ["⁄", "/"],
  ["μ", "µ"], // the Greek letter
  ["Ω", "Ohm"],
  ["λ", "Lambda"],
  // Bullets of word processors, the last two as PDF files give them away.
  ...[..."▪■◦○∙‣\uf0a7\uf0b7"].map((bullet) => [bullet, "•"] as const),
]);

/** Combining marks, variation selectors, and what steers the direction of pasted telephone numbers. */
const INVISIBLE =
  /^(?:[\u0300-\u036f]|[\u200b-\u200f]|[\u202a-\u202e]|[\u2060-\u2069]|[\ufe00-\ufe0f]|\ufeff)$/;

/** The Windows-1252 code of a character. */
export function code(char: string): number | undefined {
  const unit = char.charCodeAt(0);
  if ((unit >= 0x20 && unit <= 0x7e) || (unit >= 0xa0 && unit <= 0xff)) return unit;
  return CODES.get(char.charAt(0));
}

/** The same text with characters that all have a Windows-1252 code. */
export function clean(value: unknown): string {
  const text = String(value ?? "");
  return DRAWABLE.test(text) ? text : Array.from(text.normalize("NFC"), drawable).join("");
}

function drawable(char: string): string {
  const substitute = SUBSTITUTES.get(char);
  if (substitute !== undefined) return substitute;
  if (char.length > 1) return "?";
  if (code(char)) return char;
  const base = char.normalize("NFD").charAt(0);
  if (base !== char && code(base)) return base;
  if (INVISIBLE.test(char)) return "";
  // Ligatures, small digits and special blanks, as PDF files and web pages hold them.
  const plain = char.normalize("NFKD");
  const parts = plain === char ? "?" : Array.from(plain, drawable).join("");
  return parts.includes("?") ? "?" : parts;
}

// ---- Widths ----

/** Every drawable character lies below; others are rarely measured and not kept. */
const KEPT = 0x2123;
const UNKNOWN = 0xffff;

interface Widths {
  font: Font | undefined;
  /** In thousandths of the font size, by code point. */
  known: Uint16Array;
}

const widths = new Map<FontStyle, Widths>();

/** The width in points of a cleaned text. */
export function width(text: string, style: FontStyle, size: number): number {
  const known = knownWidths(style);
  let sum = 0;
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    const width = known[unit];
    if (width !== undefined && width !== UNKNOWN) {
      sum += width;
      continue;
    }
    const codePoint = text.codePointAt(i) ?? unit;
    const measured = measure(codePoint, style);
    sum += measured;
    if (unit < KEPT) known[unit] = measured;
    if (codePoint > 0xffff) i++;
  }
  return (sum * size) / 1000;
}

function knownWidths(style: FontStyle): Uint16Array {
  const current = font(style);
  const kept = widths.get(style);
  if (kept && kept.font === current) return kept.known;
  const known = new Uint16Array(KEPT).fill(UNKNOWN);
  widths.set(style, { font: current, known });
  return known;
}

function measure(codePoint: number, style: FontStyle): number {
  const current = font(style);
  if (current?.glyph(codePoint)) return current.width(codePoint);
  return helveticaWidth(String.fromCodePoint(codePoint), style === "B" ? 1 : 0);
}

// The metrics that Adobe publishes for Helvetica and Helvetica-Bold, for the time without font files.
// Liberation Sans and Arial were drawn to the same widths.

/** From the blank to the tilde. */
const ASCII = [
  `278 278 355 556 556 889 667 191 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556
   556 556 278 278 584 584 584 556 1015 667 667 722 722 667 611 778 722 278 500 667 556 833 722 778
   667 778 722 667 611 722 667 944 667 667 611 278 278 278 469 556 333 556 556 500 556 556 278 556
   556 222 222 500 222 833 556 556 556 556 333 500 278 556 500 722 500 500 500 334 260 334 584`,
  `278 333 474 556 556 889 722 238 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556
   556 556 333 333 584 584 584 611 975 722 722 722 722 667 611 778 722 278 556 722 611 833 722 778
   667 778 722 667 611 722 667 944 667 667 611 333 278 333 584 556 333 556 611 556 611 556 333 611
   611 278 278 556 278 889 611 611 611 611 389 556 333 611 556 778 556 556 500 389 280 389 584`,
].map((widths) => widths.split(/\s+/).map(Number));

const OTHERS: readonly (readonly [chars: string, regular: number, bold: number])[] = [
  ["‚‘’", 222, 278],
  ["¦", 260, 280],
  ["\u00a0·", 278, 278],
  ["²³¹¡¨¯´¸‹›ˆ˜\u00ad", 333, 333],
  ["„“”", 333, 500],
  ["•", 350, 350],
  ["º", 365, 365],
  ["ª", 370, 370],
  ["°", 400, 400],
  ["ž", 500, 500],
  ["š", 500, 556],
  ["€§–«»¢£¥¤ƒ†‡", 556, 556],
  ["µðþ", 556, 611],
  ["×±÷¬", 584, 584],
  ["ß¿øŽ", 611, 611],
  ["ÞŠŸ", 667, 667],
  ["Ð", 722, 722],
  ["©®", 737, 737],
  ["Ø", 778, 778],
  ["½¼¾", 834, 834],
  ["æ", 889, 889],
  ["œ", 944, 944],
  ["—…ÆŒ‰™", 1000, 1000],
];

function helveticaWidth(char: string, weight: 0 | 1): number {
  const own = ASCII[weight]?.[char.charCodeAt(0) - 32];
  if (own !== undefined) return own;
  const other = OTHERS.find(([chars]) => chars.includes(char));
  if (other) return other[1 + weight] as number;
  const base = char.normalize("NFD").charCodeAt(0);
  return ASCII[weight]?.[base - 32] ?? 556;
}
