// The pieces of the sheets that are no letters: badges, head, fact card and tiles.

import { fmtDate, type ISODate } from "../../base/dates.ts";
import type { Tone } from "../../sites/protocol.ts";
import type { Align, Color } from "../page.ts";
import { COL, CW, H, ML, MM, mix, XR } from "./geometry.ts";
import { drawLogo } from "./heads.ts";
import { type Ctx, Doc } from "./page.ts";
import { join, labelled, own, said, say, trW, type Words, wrap, zipCity } from "./words.ts";

export const TONE: Readonly<Record<Tone, readonly [background: Color, text: Color]>> = {
  slate: ["#e7edf4", "#34506f"],
  amber: ["#fcefd2", "#835600"],
  blue: ["#e1ecfb", "#1d5aa6"],
  orange: ["#fde6d6", "#a94f17"],
  gray: ["#eceeed", "#56605a"],
  green: ["#def2e4", "#1f6e3a"],
  red: ["#c62828", "#ffffff"],
  darkred: ["#7f1d1d", "#ffffff"],
};

export interface Chip {
  text: Words;
  tone: Tone;
}

/** A sheet with the one-line footer, which names it, and with the room that this leaves. */
export function modernDoc(ctx: Ctx, name: string, date: ISODate): Doc {
  const doc = new Doc(ctx);
  // Without a date the footer shows the name alone, so no separator is left dangling behind it.
  doc.slim = date ? `${name} · ${fmtDate(date)}` : name;
  doc.bottom = H - 22 * MM;
  return doc;
}

// ---- Badges ----

const CHIP_SIZE = 7.2;
/**
 * The 11 points are the padding of both sides together. `modernHead` reserves room with the same
 * function that `chip` draws with, so the two can't drift apart.
 */
const chipWidth = (text: Words, size: number) => trW(text, "B", size) + 11;

/** `x` is the edge or the middle that the alignment names, `y` the top. Gives the width. */
export function chip(
  doc: Doc,
  x: number,
  y: number,
  { text, tone }: Chip,
  { size = CHIP_SIZE, align = "l" }: { size?: number; align?: Align } = {},
): number {
  const width = chipWidth(text, size);
  const height = size + 6.5;
  // With a width of 40 and `x` at 100, the badge starts at 100 for "l", at 60 for "r" and at 80
  // for "c".
  const left = { l: x, r: x - width, c: x - width / 2 }[align];
  const [fill, color] = TONE[tone] ?? TONE.gray;
  doc.rect(left, y, width, height, { fill, r: height / 2 });
  // Text is placed by its baseline, so it goes 0.36 of the font size below the middle to look
  // centred.
  const baseline = y + height / 2 + 0.36 * size;
  doc.text(left + width / 2, baseline, text, { size, font: "B", color, align: "c" });
  return width;
}

// ---- Head ----

const TITLE_TOP = 38 * MM;

export interface Head {
  kicker: Words;
  title: Words;
  sub?: Words;
  chips?: readonly Chip[];
}

export function modernHead(doc: Doc, { kicker, title, sub = "", chips = [] }: Head): void {
  firm(doc);
  // The badges stand to the right of the title. Their widths and a gap of 6 for each are taken
  // from the width at which it wraps, and what goes beyond three lines is cut.
  const chipsRoom = chips.reduce((sum, { text }) => sum + chipWidth(text, CHIP_SIZE) + 6, 0);
  const lines = wrap(title, "B", 19, CW - 12 - chipsRoom).slice(0, 3);
  // The bar is as high as the text beside it: 35 for one title line, 49 with a line below it, 71
  // for two title lines and that line.
  const height = 13 + 22 * lines.length + (say(sub) ? 14 : 0);
  const x = ML + 12;
  doc.rect(ML, TITLE_TOP, 3.2, height, { fill: doc.brand, r: 1.6 });
  doc.text(x, TITLE_TOP + 8.5, kicker, { size: 8, font: "B", color: doc.brand });
  lines.forEach((line, row) => {
    doc.text(x, TITLE_TOP + 30 + row * 22, said(line), { size: 19, font: "B" });
  });
  const subTop = TITLE_TOP + 30 + (lines.length - 1) * 22 + 15;
  doc.text(x, subTop, sub, { size: 9.5, color: COL.muted, room: CW - 12 });

  let right = XR;
  // Drawing starts at the right edge and moves left, so the list is taken from its end to read in
  // its given order.
  for (const badge of chips.toReversed()) {
    right -= chip(doc, right, TITLE_TOP + 1, badge, { align: "r" }) + 6;
  }
  doc.y = TITLE_TOP + height + 14;
}

function firm(doc: Doc): void {
  const { company } = doc.ctx.s;
  // The logo comes first because it tells how much width is left for the firm's lines beside it.
  const room = drawLogo(doc, { top: 11 * MM, width: 30 * MM, maxHeight: 17 * MM });
  const y = 14 * MM;
  const small = { size: 8, color: COL.muted, room };
  doc.text(ML, y, own(company.name), { size: 11, font: "B", color: doc.brand, room });
  doc.text(ML, y + 12, join(" · ", own(company.street), zipCity(company)), small);
  const contact = [labelled("Tel. ", company.phone), own(company.email), own(company.web)];
  doc.text(ML, y + 22, join(" · ", ...contact), small);
}

/** The heading of a part of the sheet, with the room that its first content needs. */
export function section(doc: Doc, title: Words, room = 50): void {
  // The room is claimed before `doc.y` is read, so that the heading stays with what follows.
  doc.need(24 + room);
  doc.rect(ML, doc.y + 1.5, 3, 11, { fill: doc.brand, r: 1.5 });
  doc.text(ML + 9, doc.y + 11, title, { size: 11, font: "B", room: CW - 9 });
  doc.y += 21;
}

// ---- Fact card ----

/** A wide fact has the line for itself. */
export type Fact = [label: string, value: Words | null | undefined, isWide?: "wide"];

const CARD_MARGIN = 12;
const CARD_GAP = 18;

/**
 * Works in two passes: the facts are first sorted into lines and measured, then drawn, because the
 * background has to lie beneath the text and needs the full height beforehand.
 */
export function facts(doc: Doc, rows: readonly Fact[]): void {
  const inner = CW - 2 * CARD_MARGIN;
  const column = (inner - CARD_GAP) / 2;

  interface Cell {
    label: string;
    lines: string[];
  }
  const lines: Cell[][] = [];
  // True while the last line holds one narrow fact and has room for another. Narrow A, narrow B,
  // wide C, narrow D give the lines A B, C and D. Empty facts are skipped earlier and leave no
  // hole.
  let isPairOpen = false;
  for (const [label, value, isWide] of rows) {
    if (!value || !say(value)) continue;
    const cell = { label, lines: wrap(value, "R", 9.3, isWide ? inner : column) };
    if (isPairOpen && !isWide) lines.at(-1)?.push(cell);
    else lines.push([cell]);
    isPairOpen = !isWide && !isPairOpen;
  }
  if (lines.length === 0) return;

  // The tallest cell decides: 28 points for one line of text, 40 for two.
  const heightOf = (line: readonly Cell[]) =>
    21 + (Math.max(...line.map((cell) => cell.lines.length)) - 1) * 12 + 7;
  const height = lines.reduce((sum, line) => sum + heightOf(line), 10);
  doc.need(height);
  doc.rect(ML, doc.y, CW, height, { fill: "#f3f6f4", r: 7 });
  let y = doc.y + 7;
  for (const line of lines) {
    line.forEach((cell, index) => {
      const x = ML + CARD_MARGIN + index * (column + CARD_GAP);
      doc.text(x, y + 8, cell.label, { size: 7.3, color: COL.muted });
      cell.lines.forEach((text, row) => {
        doc.text(x, y + 20 + row * 12, said(text), { size: 9.3 });
      });
    });
    y += heightOf(line);
  }
  doc.y += height + 16;
}

// ---- Tiles ----

export function tiles(doc: Doc, list: readonly (readonly [label: string, value: Words])[]): void {
  // An empty list also has to stop here because the width is divided by its length.
  if (list.length === 0) return;
  doc.need(54);
  const width = (CW - 8 * (list.length - 1)) / list.length;
  const room = width - 2 * 11;
  list.forEach(([label, value], index) => {
    const x = ML + index * (width + 8);
    doc.rect(x, doc.y, width, 44, { fill: mix(doc.brand, 0.92), r: 7 });
    doc.text(x + 11, doc.y + 14, label, { size: 7.3, color: COL.muted, room });
    doc.text(x + 11, doc.y + 33, value, { size: 14, font: "B", color: doc.brand, room });
  });
  doc.y += 60;
}
