// Tables of the sheets that are no letters.

import type { Align, Color, FontStyle } from "../page.ts";
import { COL, CONT_TOP, CW, ML, mix, XR } from "./geometry.ts";
import { type Chip, chip, section } from "./modern.ts";
import type { Doc } from "./page.ts";
import { said, type Words, wrapWhole } from "./words.ts";

// ---- Columns and rows of any table ----

const PADDING = 6;

export type Placed<C> = C & {
  /** Where the text is anchored. */
  x: number;
  width: number;
  a: Align;
};

/** Columns share the width of the text by their weights. */
export function placeColumns<C extends { w?: number; a?: Align }>(cols: readonly C[]): Placed<C>[] {
  // A column without a weight counts as 1: weights of 1 and 3 give a quarter and three quarters of
  // `CW`.
  const weights = cols.reduce((sum, { w = 1 }) => sum + w, 0);
  let left = ML;
  return cols.map((col) => {
    const width = (CW * (col.w ?? 1)) / weights;
    const a = col.a ?? "l";
    // The anchor depends on the alignment: 6 in from the left edge, 6 in from the right edge, or
    // the middle. `drawLines` passes `x` and `a` on together, so they must match.
    const x = { l: left + PADDING, r: left + width - PADDING, c: left + width / 2 }[a];
    left += width;
    return { ...col, x, width, a };
  });
}

/**
 * Height and baseline belong to the line, not the cell, so a cell can mix text and smaller print
 * while measuring and drawing add up the same numbers.
 */
export interface CellLine {
  text: string;
  size: number;
  font: FontStyle;
  color: Color;
  height: number;
  /** From the line's top to its baseline. */
  baseline: number;
}

export function cellLines(
  words: Words,
  { width }: { width: number },
  line: Omit<CellLine, "text">,
): CellLine[] {
  // `wrapWhole` returns a size with the lines, and that one replaces the size asked for. Height
  // and baseline stay as the caller gave them.
  const { lines, size } = wrapWhole(words, line.font, line.size, width - 2 * PADDING);
  return lines.map((text) => ({ ...line, size, text }));
}

export interface RowStyle {
  /** White space above the lines, and above and below them together. */
  top: number;
  space: number;
  /**
   * A function because the color is settled late: `drawRow` may first turn the page, and the
   * header drawn there starts the stripes anew.
   */
  fill?: () => Color | null;
  /** Draws what is no text, beside the first lines. */
  extra?: (y: number) => void;
  rule: number;
}

const LEAST_HEIGHT = 19;

const sumOf = (lines: readonly CellLine[]) => lines.reduce((sum, { height }) => sum + height, 0);

/**
 * The tallest cell decides. At size 8.8 a line is 11.968 high, so one line with a space of 8 gives
 * 19.968 and two give 31.936; a row without text gets 19.
 */
export function rowHeight(cells: readonly (readonly CellLine[])[], space: number): number {
  return Math.max(LEAST_HEIGHT, ...cells.map((lines) => sumOf(lines) + space));
}

/** A row stays whole on one page; only one that no page could hold goes on over several. */
export function drawRow(
  doc: Doc,
  cols: readonly Placed<unknown>[],
  cells: readonly (readonly CellLine[])[],
  style: RowStyle,
): void {
  const height = rowHeight(cells, style.space);
  if (height <= pageBody(doc)) {
    doc.need(height);
    drawLines(doc, cols, cells, style);
    return;
  }
  // Asks for 38, which less a space of 8 leaves 30, enough for two lines of 11.968. Some text thus
  // goes out before the page is turned, and the rest gets shorter with each call.
  doc.need(2 * LEAST_HEIGHT);
  const room = doc.bottom - doc.y - style.space;
  // Each cell is cut by itself. A short one is printed completely in the upper part and is empty
  // in the rest.
  const counts = cells.map((lines) => linesWithin(lines, room));
  const upper = cells.map((lines, index) => lines.slice(0, counts[index]));
  drawLines(doc, cols, upper, style);
  doc.addPage();
  const rest = cells.map((lines, index) => lines.slice(counts[index]));
  // The rest may again be higher than a page, and is then split once more. Chips are not repeated,
  // as they belong beside the first lines.
  drawRow(doc, cols, rest, { ...style, extra: undefined });
}

/** What a page holds below the repeated header. */
function pageBody(doc: Doc): number {
  // The 30 cover the 21 of `HEADER` and leave 9 to spare.
  return doc.bottom - CONT_TOP - 30;
}

/**
 * Stops at the first line that does not fit, so the order of the text is kept: lines of 12, 12 and
 * 9 in a room of 30 give 2.
 */
function linesWithin(lines: readonly CellLine[], room: number): number {
  let count = 0;
  let height = 0;
  for (const line of lines) {
    height += line.height;
    if (height > room) break;
    count++;
  }
  return count;
}

/**
 * Does not check for room; the caller has done so. It leaves `doc.y` at the lower edge of the row,
 * where the next one begins.
 */
function drawLines(
  doc: Doc,
  cols: readonly Placed<unknown>[],
  cells: readonly (readonly CellLine[])[],
  { top, space, fill, extra, rule }: RowStyle,
): void {
  const height = rowHeight(cells, space);
  const color = fill?.();
  if (color) doc.rect(ML, doc.y, CW, height, { fill: color });
  cells.forEach((lines, index) => {
    const { x = 0, a = "l" } = cols[index] ?? {};
    let y = doc.y + top;
    for (const { text, size, font, color, baseline, height } of lines) {
      doc.text(x, y + baseline, said(text), { size, font, color, align: a });
      y += height;
    }
  });
  extra?.(doc.y);
  doc.y += height;
  doc.line(ML, doc.y, XR, doc.y, rule);
}

// ---- The table of reports and protocols ----

export interface Column {
  label: string;
  w?: number;
  a?: Align;
  kind?: "text" | "bold" | "muted" | "chip";
}

export interface TextCell {
  t: Words;
  /** A small line beneath. */
  sub?: Words;
  b?: boolean;
  c?: Color;
}

export type Cell = Words | TextCell | Chip | null | undefined;
export type TableRow = { group: Words } | { cells: readonly Cell[] };

const SIZE = 8.8;
const SPACE = 8;
/**
 * The band of 19 that `tableHeader` draws, and 2 of space below it.
 */
const HEADER = 21;

/** A table below its heading, which never stands alone at the foot of a page. */
export function sectionTable(
  doc: Doc,
  title: Words,
  cols: readonly Column[],
  rows: readonly TableRow[],
  options: TableOptions = {},
): void {
  // `table` measures the same rows again, but the heading needs the result beforehand, to move to
  // the next page along with the first row.
  const parts = measure(placeColumns(cols), rows, options.size);
  section(doc, title, Math.max(60, startRoom(doc, parts, 0, options.tail)));
  table(doc, cols, rows, options);
}

export interface TableOptions {
  size?: number;
  /** Room for the sums below, which the last row does not leave alone on the next page. */
  tail?: number;
}

export function table(
  doc: Doc,
  cols: readonly Column[],
  rows: readonly TableRow[],
  { size, tail = 0 }: TableOptions = {},
): void {
  const placed = placeColumns(cols);
  const parts = measure(placed, rows, size);
  let isStriped = false;
  const header = () => {
    tableHeader(doc, placed);
    isStriped = false;
  };
  const fill = () => (isStriped ? "#f8faf9" : null);

  // Comes before `onNewPage` is set: a page turned here would otherwise get its header from the
  // callback and a second one from the call below.
  doc.need(Math.max(44, startRoom(doc, parts, 0, tail)));
  header();
  doc.onNewPage = header;
  parts.forEach((part, index) => {
    if (part.isGroup) {
      // `startRoom` counts the header, which is already drawn by now, so it is taken off again.
      doc.need(Math.max(40, startRoom(doc, parts, index, tail) - HEADER));
      groupRow(doc, part);
      isStriped = false;
      return;
    }
    // The last row asks for the room of the sums as well. If both together exceed a page,
    // `drawRow` alone decides where to break.
    if (index === parts.length - 1 && part.height + tail <= pageBody(doc)) {
      doc.need(part.height + tail);
    }
    const extra = (y: number) => {
      for (const { x, a, badge } of part.chips) chip(doc, x, y + 4.5, badge, { align: a });
    };
    drawRow(doc, placed, part.cells, { top: 4, space: SPACE, fill, extra, rule: 0.35 });
    isStriped = !isStriped;
  });
  // Without this, pages begun by whatever follows the table would open with its header.
  doc.onNewPage = null;
  doc.y += 10;
}

interface Part {
  isGroup: boolean;
  cells: CellLine[][];
  chips: { x: number; a: Align; badge: Chip }[];
  height: number;
}

function measure(cols: readonly Placed<Column>[], rows: readonly TableRow[], size = SIZE): Part[] {
  return rows.map((row) => {
    if ("group" in row) {
      const look = { size: 8.5, font: "B", color: "", height: 11, baseline: 11 } as const;
      const lines = cellLines(row.group, { width: CW }, look);
      return { isGroup: true, cells: [lines], chips: [], height: sumOf(lines) + 7 };
    }
    const cells = cols.map((col, index) => textLines(row.cells[index], col, size));
    // A chip gives no lines in `textLines`, so it adds nothing to the height of the row; its place
    // is kept here by column. One without text is dropped.
    const chips = cols.flatMap(({ x, a }, index) => {
      const badge = row.cells[index];
      return isChip(badge) && badge.text ? [{ x, a, badge }] : [];
    });
    return { isGroup: false, cells, chips, height: rowHeight(cells, SPACE) };
  });
}

/** The header with the first row, with the names of the groups that it opens, and with what the last row keeps. */
function startRoom(doc: Doc, parts: readonly Part[], start: number, tail = 0): number {
  // For a group of 18 and a row of 19.968 this asks for 21 + 18 + 19.968 = 58.968. A table without
  // rows finds -1, sums up nothing and asks for the header and the tail.
  const row = parts.findIndex(({ isGroup }, index) => index >= start && !isGroup);
  const height = parts
    .slice(start, row + 1)
    .reduce((sum, part) => sum + part.height, row === parts.length - 1 ? HEADER + tail : HEADER);
  // What no page could hold is not asked for; the callers then fall back on their own minimum of
  // 60, 44 or 40.
  return height <= pageBody(doc) ? height : 0;
}

function isChip(cell: Cell): cell is Chip {
  return typeof cell === "object" && cell !== null && "tone" in cell;
}

function textLines(cell: Cell, col: Placed<Column>, size: number): CellLine[] {
  if (!cell || isChip(cell)) return [];
  const {
    t,
    sub = "",
    b,
    c,
  }: TextCell = typeof cell === "object" && "t" in cell ? cell : { t: cell };
  const main = cellLines(t, col, {
    size,
    font: b || col.kind === "bold" ? "B" : "R",
    color: c ?? (col.kind === "muted" ? COL.muted : COL.text),
    height: size * 1.36,
    baseline: size,
  });
  const small = { size: 7, font: "R", color: COL.light, height: 9, baseline: 8 } as const;
  return [...main, ...cellLines(sub, col, small)];
}

function tableHeader(doc: Doc, cols: readonly Placed<Column>[]): void {
  doc.rect(ML, doc.y, CW, 19, { fill: mix(doc.brand, 0.9), r: 4 });
  const color = mix(doc.brand, 0.05);
  for (const { x, label, a, width } of cols) {
    const room = width - PADDING;
    doc.text(x, doc.y + 12.5, label, { size: 7.5, font: "B", color, align: a, room });
  }
  doc.y += HEADER;
}

/**
 * The step of 11 and the extra 7 in `measure` belong together: one line makes a band of 18, two
 * make 29.
 */
function groupRow(doc: Doc, { cells, height }: Part): void {
  doc.rect(ML, doc.y, CW, height, { fill: mix(doc.brand, 0.95) });
  cells[0]?.forEach(({ text, size, font }, row) => {
    doc.text(ML + PADDING, doc.y + 11 + row * 11, said(text), { size, font, color: doc.brand });
  });
  doc.y += height;
}
