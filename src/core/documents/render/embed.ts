// Embeds the fonts of a PDF file, cut down to the characters that it shows.

import { code } from "../fonts.ts";
import type { FontStyle } from "../page.ts";
import { type Font, subset } from "../ttf.ts";
import { FONT_KEYS } from "./content.ts";
import { num } from "./draw.ts";
import { type Objects, ref } from "./objects.ts";

const NAMES = {
  R: "LiberationSans",
  B: "LiberationSans-Bold",
  I: "LiberationSans-Italic",
} satisfies Record<FontStyle, string>;

const NON_SYMBOLIC = 32;
const ITALIC = 64;

/** Gives the number of the font object. */
export function embedFont(
  objects: Objects,
  font: Font,
  style: FontStyle,
  characters: string,
): number {
  const codePoints = Array.from(characters, (char) => char.charCodeAt(0));
  const { bytes } = subset(font, codePoints);
  // The style's key goes into the tag too, so the same characters in regular and bold are hashed
  // from different texts.
  const name = `/${subsetTag(FONT_KEYS[style] + characters)}+${NAMES[style]}`;
  // PDF measures glyphs in thousandths of the type size: with 2048 units per em, 1024 becomes 500.
  const scaled = (value: number) => Math.round((value * 1000) / font.unitsPerEm);

  // Font file, descriptor, font: each object refers to the one before by its number, so the order
  // is fixed.
  const file = objects.addStream(`/Length1 ${bytes.length}`, bytes);
  const descriptor = objects.add(
    [
      `<< /Type /FontDescriptor /FontName ${name}`,
      `/Flags ${style === "I" ? NON_SYMBOLIC + ITALIC : NON_SYMBOLIC}`,
      `/FontBBox [${font.bbox.map(scaled).join(" ")}] /ItalicAngle ${num(font.italicAngle)}`,
      `/Ascent ${scaled(font.ascent)} /Descent ${scaled(font.descent)}`,
      `/CapHeight ${scaled(font.capHeight)} /StemV ${style === "B" ? 120 : 80}`,
      `/FontFile2 ${ref(file)} >>`,
    ].join(" "),
  );

  const widths: number[] = [];
  // The index is the code in the font, not the Unicode number: the euro sign is U+20AC but has
  // code 128.
  for (const char of characters) widths[code(char) ?? 0] = font.width(char.charCodeAt(0));
  const first = widths.findIndex((width) => width !== undefined);
  // Array.from visits the holes too and makes them 0, so no code between first and last lacks an
  // entry: A and C alone give 65 to 67, with 0 for 66.
  const list = Array.from(widths.slice(first), (width) => width ?? 0);
  return objects.add(
    [
      `<< /Type /Font /Subtype /TrueType /BaseFont ${name}`,
      `/FirstChar ${first} /LastChar ${widths.length - 1} /Widths [${list.join(" ")}]`,
      `/FontDescriptor ${ref(descriptor)} /Encoding /WinAnsiEncoding >>`,
    ].join(" "),
  );
}

/** Six letters that tell subsets of one font apart; the same characters always give the same. */
function subsetTag(text: string): string {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) {
    // Math.imul keeps the low 32 bits exact, which a plain product could lose, and the unsigned
    // shift keeps the remainder below from being negative.
    hash = Math.imul(hash ^ text.charCodeAt(i), 16777619) >>> 0;
  }
  let tag = "";
  for (let i = 0; i < 6; i++) {
    tag += String.fromCharCode(65 + (hash % 26));
    hash = Math.floor(hash / 26) + i * 7919;
  }
  return tag;
}
