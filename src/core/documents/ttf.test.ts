/*
 * Cuts subsets from the real font files, parses the result again and compares it with the source.
 * The other tests cover the empty subset, the handing in of fonts and a file that lacks a required
 * table. The fonts handed in are module state, so the steps of that test depend on their order.
 */
import { describe, expect, test } from "vitest";
import { fontFiles } from "../../../scripts/fontFiles.ts";
import { bytesToB64 } from "../base/bytes.ts";
import { components, type Font, font, parse, subset, useFonts } from "./ttf.ts";

const points = (text: string) => Array.from(text, (char) => char.codePointAt(0) ?? 0);

/** Sum of all 32-bit words; a sound font file comes to a fixed number. */
function sum(bytes: Uint8Array): number {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  let total = 0;
  // The shift by 0 keeps the sum within 32 unsigned bits. The length must be a multiple of four,
  // or the last read throws.
  for (let at = 0; at < bytes.length; at += 4) total = (total + view.getUint32(at)) >>> 0;
  return total;
}

function outlineLength(font: Font, glyph: number): number {
  return (font.loca[glyph + 1] ?? 0) - (font.loca[glyph] ?? 0);
}

describe.each(["R", "B", "I"] as const)("a subset of style %s", (style) => {
  const source = parse(fontFiles[style]);
  // Unsorted, with e twice and a last character beyond the 16-bit range that the character map
  // covers.
  const { bytes, gid } = subset(source, points("éeÄ€ \u00a0e\u{1f3e0}"));
  const read = parse(bytes);

  test("holds the wanted characters and no others, with their metrics", () => {
    expect([...read.cmap]).toEqual([...gid]);
    // Ascending by code point, once each, without the character that the font lacks.
    expect([...gid.keys()]).toEqual(points(" e\u00a0Äé€"));
    for (const [codePoint, glyph] of gid) {
      const original = source.glyph(codePoint);
      expect(read.advance(glyph)).toBe(source.advance(original));
      expect(read.lsb(glyph)).toBe(source.lsb(original));
    }
    const { bbox, ascent, capHeight, italicAngle } = source;
    expect(read).toMatchObject({ bbox, ascent, capHeight, italicAngle });
  });

  test("brings the parts of composed letters along", () => {
    const e = read.glyph(0x65);
    const parts = components(read, read.glyph(0xe9));
    expect(parts).toHaveLength(2);
    expect(parts).toContain(e);
    for (const part of parts) expect(outlineLength(read, part)).toBeGreaterThan(0);
  });

  test("has sound checksums", () => {
    expect(sum(bytes)).toBe(0xb1b0afba);
    const view = new DataView(bytes.buffer);
    for (const [i, { offset, length }] of [...read.tables.values()].entries()) {
      // A copy, so blanking the field below leaves the file as it is.
      const table = bytes.slice(offset, offset + ((length + 3) & ~3));
      // The head table is summed before the sum of the whole file goes into it.
      if (offset === read.tables.get("head")?.offset) table.fill(0, 8, 12);
      expect(view.getUint32(12 + 16 * i + 4)).toBe(sum(table));
    }
  });
});

test("a subset of nothing still is a font", () => {
  const read = parse(subset(parse(fontFiles.R), []).bytes);
  expect(read.numGlyphs).toBe(1);
  expect(read.cmap.size).toBe(0);
});

test("the program's fonts come as bytes or base64, and may come late", () => {
  useFonts({});
  expect(font("R")).toBeUndefined();
  useFonts({ R: bytesToB64(fontFiles.R) });
  expect(font("R")?.width(0x20ac)).toBe(556);
  // The same object twice: a style is parsed once.
  expect(font("R")).toBe(font("R"));
  expect(font("B")).toBeUndefined();
});

test("a file without its glyph offsets is refused by name", () => {
  const broken = fontFiles.R.slice();
  // The map keeps the order of the directory, so the index leads to the 16-byte record, which
  // begins with the tag.
  const at = 12 + 16 * [...parse(broken).tables.keys()].indexOf("loca");
  broken.set([0x6c, 0x6f, 0x73, 0x74], at);
  expect(() => parse(broken)).toThrow("TTF: table missing loca");
});
