// The generic internal form: order form, handover protocol, attendance list.

import type { Align, Page } from "../page.ts";
import { BOTTOM, COL, CW, LONG, ML, MM, XR } from "./geometry.ts";
import { sheetHead } from "./heads.ts";
import { type Ctx, Doc, paraHeight } from "./page.ts";
import { headerBand, signatureLine } from "./pieces.ts";
import { cellLines, drawRow, type Placed, placeColumns, rowHeight } from "./tables.ts";
import { labelled, said, say, type Words, wrap } from "./words.ts";

export interface SheetColumn {
  label: string;
  /** Share of the width. */
  w?: number;
  a?: Align;
}

export type SheetBlock =
  | {
      title?: Words;
      cols: readonly SheetColumn[];
      /**
       * Cells belong to columns by position; a row may be shorter than `cols`, and what is missing
       * prints empty.
       */
      rows: readonly (readonly (Words | number | null | undefined)[])[];
      /** Stands for the rows when there are none. */
      empty?: Words;
    }
  | { title?: Words; text: Words };

export interface SheetSpec {
  title: Words;
  sub?: Words;
  /** For the header of the later pages; the title when absent. */
  label?: Words;
  info?: readonly (readonly [label: string, value: Words | null | undefined, isBold?: boolean])[];
  blocks?: readonly SheetBlock[];
  /** What the signature lines are for. */
  sign?: readonly string[];
}

export function sheet(spec: SheetSpec, ctx: Ctx): Page[] {
  const { title, label, info = [], blocks = [], sign = [] } = spec;
  const doc = new Doc({ ...ctx, cust: null, docLabel: label ?? title });
  sheetHead(doc, labelled("Tel. ", ctx.s.company.phone));
  heading(doc, title, spec.sub ?? "");
  infoRows(doc, info);
  for (const block of blocks) {
    // Nobody signs a page on which nothing stands.
    const tail = sign.length > 0 && block === blocks.at(-1) ? SIGNATURES : 0;
    doc.y += 14;
    // Asked before the title is drawn, so the title moves to the next page along with its first
    // row. The step of 17 below and the 17 in `blockStart` must stay equal.
    doc.need(blockStart(block, tail));
    if (block.title) {
      const look = { size: 10.5, font: "B", color: doc.brand, room: CW } as const;
      doc.text(ML, doc.y + 10, block.title, look);
      doc.y += 17;
    }
    if ("text" in block) doc.para(block.text, { keeping: tail });
    else tableBlock(doc, block, tail);
  }
  if (sign.length > 0) signatures(doc, sign);
  return doc.finish();
}

/**
 * The starting height is fixed at 38 mm, whatever `sheetHead` has drawn; the title also stays 30
 * mm short of the full width.
 */
function heading(doc: Doc, title: Words, sub: Words): void {
  doc.y = 38 * MM;
  for (const line of wrap(title, "B", 15, CW - 30 * MM)) {
    doc.text(ML, doc.y + 15, said(line), { size: 15, font: "B", color: doc.brand });
    doc.y += 19;
  }
  if (say(sub)) {
    doc.text(ML, doc.y + 9, sub, { size: 8.5, color: COL.muted, room: CW });
    doc.y += 15;
  }
  doc.line(ML, doc.y + 6, XR, doc.y + 6, 0.8, doc.brand);
  doc.y += 16;
}

function infoRows(doc: Doc, rows: NonNullable<SheetSpec["info"]>): void {
  let isFilled = true;
  for (const [label, value, isBold] of rows) {
    // Skipped rows don't flip `isFilled`, so the stripes alternate on the paper even when values
    // are missing.
    if (!value || !say(value)) continue;
    const font = isBold ? "B" : "R";
    const lines = wrap(value, font, 9.5, CW - 150);
    const height = Math.max(17, lines.length * 12 + 6);
    doc.need(height);
    if (isFilled) doc.rect(ML, doc.y, CW, height, { fill: "#f4f6f5" });
    doc.text(ML + 6, doc.y + 11.5, label, { size: 8.5, color: COL.muted, room: 150 - 12 });
    lines.forEach((line, row) => {
      doc.text(ML + 150, doc.y + 11.5 + row * 12, said(line), { size: 9.5, font });
    });
    doc.y += height;
    isFilled = !isFilled;
  }
}

// ---- Blocks ----

type TableBlock = Extract<SheetBlock, { cols: unknown }>;

const HEADER = 18;
const TEXT = { size: 9, font: "R", color: COL.text, height: 12, baseline: 9 } as const;
const SPACE = 7;

function rowLines(cols: readonly Placed<SheetColumn>[], row: TableBlock["rows"][number]) {
  return cols.map((col, index) => {
    // Only null and undefined turn blank; the number 0 is printed as "0".
    const cell = row[index] ?? "";
    return cellLines(typeof cell === "number" ? String(cell) : cell, col, TEXT);
  });
}

/** A block's title takes the first row along, and with a short block all that follows it (`tail`). */
function blockStart(block: SheetBlock, tail: number): number {
  const title = block.title ? 17 : 0;
  if ("text" in block) {
    const height = paraHeight(block.text);
    return Math.max(40, title + (tail && height < LONG ? height + tail : 14));
  }
  const [first = [], ...others] = block.rows;
  const height = rowHeight(rowLines(placeColumns(block.cols), first), SPACE);
  // A title, a first row of 60 and more rows ask for 17 + 18 + 60 = 95. If that row is the only
  // one and signatures follow, it is 95 + 70 = 165. A row taller than 200 is counted as 200.
  return Math.max(40, title + HEADER + Math.min(height, 200) + (others.length > 0 ? 0 : tail));
}

function tableBlock(doc: Doc, { cols, rows, empty }: TableBlock, tail: number): void {
  const placed = placeColumns(cols);
  const header = () => {
    const look = headerBand(doc, HEADER);
    for (const { x, a, label, width } of placed) {
      doc.text(x, doc.y + 12, label, { ...look, align: a, room: width - 6 });
    }
    doc.y += HEADER;
  };
  header();
  if (rows.length === 0) {
    doc.text(ML + 6, doc.y + 12, empty || "—", { color: COL.muted });
    doc.y += 18;
    return;
  }
  // From now on each page break repeats the header. It is set after the early return and cleared
  // at the end; left in place, it would put this header above later blocks and the signatures.
  doc.onNewPage = header;
  for (const [index, row] of rows.entries()) {
    const lines = rowLines(placed, row);
    const height = rowHeight(lines, SPACE);
    // The last row takes the signatures along to the next page if they don't fit below it; a row
    // of `LONG` or more does not ask for this.
    if (index === rows.length - 1 && height < LONG) doc.need(height + tail);
    drawRow(doc, placed, lines, { top: 3, space: SPACE, rule: 0.4 });
  }
  doc.onNewPage = null;
}

const SIGNATURES = 70;

function signatures(doc: Doc, labels: readonly string[]): void {
  doc.need(SIGNATURES);
  // Aims at 90 below the content for room to write, but no lower than 22 above `BOTTOM`, unless
  // that comes closer than 55. With `doc.y` at 70 above `BOTTOM`, 48 would be too close and 55
  // wins.
  const y = Math.max(doc.y + 55, Math.min(BOTTOM - 22, doc.y + 90));
  // Three labels share `CW` less two gaps of 30. The list must not be empty, which `sheet` checks
  // before calling.
  const width = (CW - 30 * (labels.length - 1)) / labels.length;
  labels.forEach((label, index) => {
    signatureLine(doc, ML + index * (width + 30), y, width, label);
  });
}
