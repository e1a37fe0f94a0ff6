// Reads the TrueType fonts of printed documents and cuts subsets that hold only the glyphs a file uses.

import { b64ToBytes } from "../base/bytes.ts";
import type { FontStyle } from "./page.ts";

/** Font files by style, each as bytes or as base64. */
export type FontFiles = Partial<Record<FontStyle, Uint8Array | string>>;

/**
 * A parsed font. It keeps the file's bytes, and table offsets count from their start, so the bytes
 * must not change while the font is in use.
 */
export interface Font {
  readonly bytes: Uint8Array;
  readonly tables: ReadonlyMap<string, { readonly offset: number; readonly length: number }>;
  readonly unitsPerEm: number;
  /** xMin, yMin, xMax, yMax over all glyphs. */
  readonly bbox: readonly [number, number, number, number];
  readonly numGlyphs: number;
  /** Glyphs from this one on share the advance width of the last long metric. */
  readonly nHM: number;
  /** Where each glyph starts within the glyf table, and where the last one ends. */
  readonly loca: ArrayLike<number>;
  /**
   * Code point to glyph. Code points that lead to glyph 0 are left out, so has() tells whether the
   * font can show a character.
   */
  readonly cmap: ReadonlyMap<number, number>;
  readonly italicAngle: number;
  readonly ascent: number;
  readonly descent: number;
  readonly capHeight: number;
  readonly weight: number;
  advance(glyph: number): number;
  lsb(glyph: number): number;
  /** The glyph of a code point; 0 when the font lacks it. */
  glyph(codePoint: number): number;
  /** The advance width of a code point in thousandths of the font size. */
  width(codePoint: number): number;
}

export interface Subset {
  bytes: Uint8Array<ArrayBuffer>;
  /** Code point → its glyph in the subset. */
  gid: Map<number, number>;
}

// ---- The fonts of the program ----

let files: FontFiles = {};
/**
 * Fonts already parsed, by style. They belong to the current files and are dropped with them.
 */
const parsed = new Map<FontStyle, Font>();

/** Pure logic reads no files: whoever starts it (page, script, test) hands the fonts in. */
export function useFonts(fontFiles: FontFiles): void {
  files = fontFiles;
  // Without this, a style parsed earlier would go on answering from the old file.
  parsed.clear();
}

export function font(style: FontStyle): Font | undefined {
  const known = parsed.get(style);
  if (known) return known;
  const file = files[style];
  if (!file) return undefined;
  const read = parse(typeof file === "string" ? b64ToBytes(file) : file);
  parsed.set(style, read);
  return read;
}

// ---- Reading ----

export function parse(bytes: Uint8Array): Font {
  // The bytes may be a window into a larger buffer, so the view needs their offset and length.
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const tables = readDirectory(bytes, view);
  const start = (tag: string) => {
    const table = tables.get(tag);
    if (!table) throw new Error(`TTF: table missing ${tag}`);
    return table.offset;
  };
  const head = start("head");
  const hhea = start("hhea");
  const maxp = start("maxp");
  const hmtx = start("hmtx");
  const locaAt = start("loca");
  const cmap = readCmap(view, start("cmap"));
  // The angle and the OS/2 values have fallbacks below, so these two tables may be absent; those
  // asked for through start may not.
  const post = tables.get("post")?.offset;
  const os2 = tables.get("OS/2")?.offset;

  const unitsPerEm = view.getUint16(head + 18);
  const numGlyphs = view.getUint16(maxp + 4);
  const nHM = view.getUint16(hhea + 34);
  const ascent = view.getInt16(hhea + 4);
  // Short offsets are stored halved, hence the doubling when loca is read: a stored 150 means byte
  // 300.
  const hasLongOffsets = view.getInt16(head + 50) === 1;
  const hasCapHeight = os2 !== undefined && view.getUint16(os2) >= 2;

  // With three long metrics, glyph 7 takes the advance of glyph 2, found at hmtx + 8.
  const advance = (glyph: number) => view.getUint16(hmtx + 4 * Math.min(glyph, nHM - 1));
  const glyph = (codePoint: number) => cmap.get(codePoint) ?? 0;
  return {
    bytes,
    tables,
    unitsPerEm,
    bbox: [
      view.getInt16(head + 36),
      view.getInt16(head + 38),
      view.getInt16(head + 40),
      view.getInt16(head + 42),
    ],
    numGlyphs,
    nHM,
    loca: Uint32Array.from({ length: numGlyphs + 1 }, (_, i) =>
      hasLongOffsets ? view.getUint32(locaAt + 4 * i) : 2 * view.getUint16(locaAt + 2 * i),
    ),
    cmap,
    italicAngle: post === undefined ? 0 : view.getInt32(post + 4) / 65536,
    ascent,
    descent: view.getInt16(hhea + 6),
    capHeight: hasCapHeight ? view.getInt16(os2 + 88) : ascent,
    weight: os2 === undefined ? 400 : view.getUint16(os2 + 4),
    advance,
    // Long metrics take four bytes, advance and bearing; the glyphs after them have a two-byte
    // bearing only. With nHM 3, glyph 5 is read at hmtx + 12 + 4.
    lsb: (g) => view.getInt16(g < nHM ? hmtx + 4 * g + 2 : hmtx + 4 * nHM + 2 * (g - nHM)),
    glyph,
    // An advance of 1139 at 2048 units per em gives 556.
    width: (codePoint) => Math.round((advance(glyph(codePoint)) * 1000) / unitsPerEm),
  };
}

/**
 * Each record holds tag, checksum, offset and length. The checksum is passed over, so a wrong one
 * goes unnoticed here.
 */
function readDirectory(bytes: Uint8Array, view: DataView): Font["tables"] {
  const tables = new Map<string, { offset: number; length: number }>();
  const end = 12 + 16 * view.getUint16(4);
  for (let at = 12; at < end; at += 16) {
    const tag = String.fromCharCode(...bytes.subarray(at, at + 4));
    tables.set(tag, { offset: view.getUint32(at + 8), length: view.getUint32(at + 12) });
  }
  return tables;
}

/** The Unicode character map for the Basic Multilingual Plane: platform 3, encoding 1, format 4. */
function readCmap(view: DataView, cmap: number): Map<number, number> {
  const glyphs = new Map<number, number>();
  const table = findUnicodeTable(view, cmap);
  if (table === undefined) return glyphs;
  // This is twice the number of segments, thus the byte length of each of the four parallel
  // arrays. The extra 2 before the starts skips a padding word.
  const size = view.getUint16(table + 6);
  const ends = table + 14;
  const starts = ends + size + 2;
  const deltas = starts + size;
  const ranges = deltas + size;
  for (let i = 0; i < size; i += 2) {
    const first = view.getUint16(starts + i);
    // The closing segment begins and ends at 0xffff; with this cap its loop never runs.
    const last = Math.min(view.getUint16(ends + i), 0xfffe);
    const delta = view.getUint16(deltas + i);
    const range = view.getUint16(ranges + i);
    for (let code = first; code <= last; code++) {
      // A range offset counts from the place where it is stored itself, not from the start of the
      // table.
      const listed = range && view.getUint16(ranges + i + range + 2 * (code - first));
      // Without a list the delta alone leads to the glyph, modulo 65536: code 65 with delta 65476
      // gives 65541, thus glyph 5. A listed 0 means missing and gets no delta.
      const glyph = range && !listed ? 0 : ((range ? listed : code) + delta) & 0xffff;
      if (glyph) glyphs.set(code, glyph);
    }
  }
  return glyphs;
}

function findUnicodeTable(view: DataView, cmap: number): number | undefined {
  const end = cmap + 4 + 8 * view.getUint16(cmap + 2);
  for (let at = cmap + 4; at < end; at += 8) {
    // Offsets of subtables count from the start of the cmap table.
    const table = cmap + view.getUint32(at + 4);
    const isUnicode = view.getUint16(at) === 3 && view.getUint16(at + 2) === 1;
    if (isUnicode && view.getUint16(table) === 4) return table;
  }
  return undefined;
}

// ---- Glyphs ----

const HAS_WORDS = 0x0001;
/**
 * This bit and the two for two scales and a matrix tell how many two-byte numbers follow the
 * component's offsets: one, two or four.
 */
const HAS_SCALE = 0x0008;
const HAS_MORE = 0x0020;
const HAS_TWO_SCALES = 0x0040;
const HAS_MATRIX = 0x0080;
const HAS_INSTRUCTIONS = 0x0100;

/**
 * A view into the font's own bytes, not a copy. Equal neighbours in loca give an empty view, as
 * for a space, and so does a glyph number past the end.
 */
function outline(font: Font, glyph: number): DataView {
  const glyf = font.tables.get("glyf");
  if (!glyf) throw new Error("TTF: table missing glyf");
  const from = font.loca[glyph] ?? 0;
  const length = (font.loca[glyph + 1] ?? from) - from;
  return new DataView(font.bytes.buffer, font.bytes.byteOffset + glyf.offset + from, length);
}

/**
 * A negative contour count marks a composite. The length is asked first because reading from an
 * empty view throws.
 */
function isComposite(glyph: DataView): boolean {
  return glyph.byteLength > 0 && glyph.getInt16(0) < 0;
}

/** Visits the component records of a composite glyph and gives the position after the last. */
function eachComponent(glyph: DataView, visit: (at: number) => void): number {
  // The records begin after the contour count and the four numbers of the bounding box.
  let at = 10;
  let flags: number;
  do {
    flags = glyph.getUint16(at);
    visit(at);
    // Flags and glyph number take four bytes; the two offsets add four as words or two as bytes.
    at += flags & HAS_WORDS ? 8 : 6;
    if (flags & HAS_SCALE) at += 2;
    else if (flags & HAS_TWO_SCALES) at += 4;
    else if (flags & HAS_MATRIX) at += 8;
  } while (flags & HAS_MORE);
  return at;
}

/**
 * Direct parts only, with their numbers in this font. Parts of parts are reached by the recursion
 * in subset.
 */
export function components(font: Font, glyph: number): number[] {
  const source = outline(font, glyph);
  const found: number[] = [];
  if (isComposite(source)) eachComponent(source, (at) => found.push(source.getUint16(at + 2)));
  return found;
}

/** The outline without its hinting program, its components renumbered. */
function glyphData(font: Font, glyph: number, newIds: ReadonlyMap<number, number>): Uint8Array {
  const source = outline(font, glyph);
  const bytes = new Uint8Array(source.buffer, source.byteOffset, source.byteLength);
  if (bytes.length === 0) return bytes;
  if (isComposite(source)) {
    // Renumbering must not write into the source font, whose bytes this view shares.
    const copy = bytes.slice();
    const view = new DataView(copy.buffer);
    const end = eachComponent(source, (at) => {
      // The cut at end drops the hinting program, so the flag that announces it has to go too.
      view.setUint16(at, source.getUint16(at) & ~HAS_INSTRUCTIONS);
      view.setUint16(at + 2, newIds.get(source.getUint16(at + 2)) ?? 0);
    });
    return copy.subarray(0, end);
  }
  // After the header come two bytes for each contour, then the length of the hinting program and
  // the program. With 2 contours and 30 bytes of hints, hints is 14 and points is 46.
  const hints = 10 + 2 * source.getInt16(0);
  const points = hints + 2 + source.getUint16(hints);
  // The two bytes at hints stay zero, which states a program of length 0.
  const copy = new Uint8Array(hints + 2 + bytes.length - points);
  copy.set(bytes.subarray(0, hints));
  copy.set(bytes.subarray(points), hints + 2);
  return copy;
}

// ---- Subsets ----

export function subset(font: Font, codePoints: readonly number[]): Subset {
  // Ascending and without duplicates, because writeCmap makes one segment of each and readers
  // search them in order.
  const kept = [...new Set(codePoints)].filter((u) => font.cmap.has(u)).sort((a, b) => a - b);
  const newIds = new Map<number, number>();
  const take = (glyph: number) => {
    if (newIds.has(glyph)) return;
    // The number is given before the parts are visited, so a part used twice is taken once and a
    // circle of references ends.
    newIds.set(glyph, newIds.size);
    for (const part of components(font, glyph)) take(part);
  };
  // Glyph 0 stands for missing characters and has to keep its number.
  take(0);
  for (const codePoint of kept) take(font.glyph(codePoint));

  const gid = new Map(kept.map((u) => [u, newIds.get(font.glyph(u)) ?? 0]));
  // The map keeps insertion order, so a glyph's place in this list is its new number. The
  // outlines, offsets and metrics all rely on that.
  const glyphs = [...newIds.keys()];
  const { glyf, loca } = writeGlyphs(glyphs.map((glyph) => glyphData(font, glyph, newIds)));
  // The patched words must fit the rewritten tables: head announces long offsets and an empty
  // checksum, hhea and maxp the new glyph count, with a long metric for every glyph.
  const tables: [tag: string, data: Uint8Array][] = [
    ["cmap", writeCmap(gid)],
    ["glyf", glyf],
    ["head", patched(font, "head", [8, 0, 0], [50, 1])],
    ["hhea", patched(font, "hhea", [34, glyphs.length])],
    ["hmtx", writeMetrics(font, glyphs)],
    ["loca", loca],
    ["maxp", patched(font, "maxp", [4, glyphs.length])],
    ["post", writePost(font)],
  ];
  for (const tag of ["OS/2", "name"]) {
    if (font.tables.has(tag)) tables.push([tag, tableBytes(font, tag)]);
  }
  return { bytes: assemble(tables), gid };
}

function tableBytes(font: Font, tag: string): Uint8Array {
  const { offset, length } = font.tables.get(tag) ?? { offset: 0, length: 0 };
  return font.bytes.subarray(offset, offset + length);
}

/** A copy of a table with 16-bit words replaced from each given offset on. */
function patched(font: Font, tag: string, ...changes: [at: number, ...words: number[]][]) {
  // tableBytes gives a view into the font, so writing without the copy would damage the source.
  const copy = tableBytes(font, tag).slice();
  const view = new DataView(copy.buffer);
  for (const [at, ...words] of changes) {
    words.forEach((word, i) => {
      view.setUint16(at + 2 * i, word);
    });
  }
  return copy;
}

function writeGlyphs(outlines: readonly Uint8Array[]) {
  const loca = new DataView(new ArrayBuffer(4 * (outlines.length + 1)));
  const length = outlines.reduce((sum, { length }) => sum + padded(length), 0);
  const glyf = new Uint8Array(length);
  let at = 0;
  outlines.forEach((data, i) => {
    glyf.set(data, at);
    at += padded(data.length);
    // Entry i + 1 is the end of glyph i and the start of the next; entry 0 stays 0. Lengths of 5,
    // 0 and 10 give 0, 8, 8, 20, so an empty glyph stays empty.
    loca.setUint32(4 * (i + 1), at);
  });
  return { glyf, loca: new Uint8Array(loca.buffer) };
}

function writeMetrics(font: Font, glyphs: readonly number[]): Uint8Array {
  const view = new DataView(new ArrayBuffer(4 * glyphs.length));
  glyphs.forEach((glyph, i) => {
    view.setUint16(4 * i, font.advance(glyph));
    view.setInt16(4 * i + 2, font.lsb(glyph));
  });
  return new Uint8Array(view.buffer);
}

/** Version 3: no glyph names. */
function writePost(font: Font): Uint8Array {
  const post = new Uint8Array(32);
  post.set([0, 3, 0, 0]);
  // Keeps the italic angle, the underline values and the fixed-pitch mark. Without a post table in
  // the source they stay zero.
  post.set(tableBytes(font, "post").subarray(4, 16), 4);
  return post;
}

function writeCmap(gid: ReadonlyMap<number, number>): Uint8Array {
  // Each character is a segment of its own, start equal to end, and the format demands a closing
  // one for 0xffff.
  const segments = gid.size + 1;
  const length = 16 + 8 * segments;
  const view = new DataView(new ArrayBuffer(12 + length));
  const search = searchFields(segments, 2);
  const header = [0, 1, 3, 1, 0, 12, 4, length, 0, 2 * segments, ...search];
  header.forEach((word, i) => {
    view.setUint16(2 * i, word);
  });
  const ends = 26;
  const starts = ends + 2 * segments + 2;
  const deltas = starts + 2 * segments;
  [...gid, [0xffff, 0] as const].forEach(([codePoint, glyph], i) => {
    view.setUint16(ends + 2 * i, codePoint);
    view.setUint16(starts + 2 * i, codePoint);
    // Negative differences wrap to 16 bits: glyph 5 for code 65 is stored as 65476, which readers
    // add back modulo 65536. The range offsets behind stay zero, so the delta alone counts.
    view.setUint16(deltas + 2 * i, glyph - codePoint);
  });
  return new Uint8Array(view.buffer);
}

/** searchRange, entrySelector and rangeShift, with which readers start a binary search. */
function searchFields(count: number, size: number): [number, number, number] {
  // Ten records of 16 bytes give selector 3, range 128 and a remaining 32.
  const selector = Math.floor(Math.log2(count));
  const range = size * 2 ** selector;
  return [range, selector, size * count - range];
}

function assemble(tables: [tag: string, data: Uint8Array][]): Uint8Array<ArrayBuffer> {
  // Readers may search the directory by halves, so it must be sorted by tag. This sorts the
  // caller's array in place.
  tables.sort(([a], [b]) => (a < b ? -1 : 1));
  const directory = 12 + 16 * tables.length;
  const length = tables.reduce((sum, [, data]) => sum + padded(data.length), directory);
  const file = new Uint8Array(length);
  const view = new DataView(file.buffer);
  view.setUint32(0, 0x00010000);
  [tables.length, ...searchFields(tables.length, 16)].forEach((word, i) => {
    view.setUint16(4 + 2 * i, word);
  });
  let at = directory;
  let head = 0;
  tables.forEach(([tag, data], i) => {
    const record = 12 + 16 * i;
    const end = at + padded(data.length);
    file.set(data, at);
    for (let c = 0; c < 4; c++) file[record + c] = tag.charCodeAt(c);
    view.setUint32(record + 4, checksum(view, at, end));
    view.setUint32(record + 8, at);
    view.setUint32(record + 12, data.length);
    if (tag === "head") head = at;
    at = end;
  });
  // Comes last, as it covers the finished directory and all tables while its own field is still
  // zero. Afterwards the words of the whole file add up to 0xb1b0afba, modulo 2^32.
  view.setUint32(head + 8, 0xb1b0afba - checksum(view, 0, length));
  return file;
}

function padded(length: number): number {
  // 5 becomes 8, and 8 stays 8.
  return (length + 3) & ~3;
}

/**
 * Sums 32-bit words, wrapping on overflow. The stretch must be a multiple of four long, which the
 * padding of the tables ensures.
 */
function checksum(view: DataView, from: number, to: number): number {
  let sum = 0;
  for (let at = from; at < to; at += 4) sum = (sum + view.getUint32(at)) >>> 0;
  return sum;
}
