// The items table of offers and invoices.

import { type Cents, fmtAmount, fmtNum } from "../../base/money.ts";
import type { TaxMode } from "../../data/settings.ts";
import * as calc from "../calc.ts";
import type { Doc as Document, Item, ItemKind, Totals } from "../doc.ts";
import type { Color, FontStyle } from "../page.ts";
import { BOTTOM, COL, CONT_TOP, CW, ML, MM, mix, XR } from "./geometry.ts";
import type { Doc, TextStyle } from "./page.ts";
import { headerBand } from "./pieces.ts";
import { cutToFit, figure, own, said, trW, unitWords, type Words, wrap } from "./words.ts";

// ---- Columns ----

export interface Columns {
  /** Right edges, but left ones for position number, unit and description. */
  pos: number;
  desc: number;
  descWidth: number;
  qty: number;
  unit: number;
  price: number;
  discount: number | null;
  vat: number | null;
  total: number;
}

export function columns(
  items: readonly Item[],
  taxMode: TaxMode | undefined,
  mayShowVat: boolean,
): Columns {
  const positions = items.filter((item) => item.kind === "item");
  const rates = new Set(positions.map((item) => Number(item.vat) || 0));
  const hasVat = mayShowVat && (taxMode ?? "standard") === "standard" && rates.size > 1;
  const hasDiscount = positions.some((item) => Number(item.discount));

  const total = XR - 5;
  let x = total - 66;
  const take = (width: number) => {
    const edge = x - 2;
    x -= width;
    return edge;
  };
  const vat = hasVat ? take(32) : null;
  const discount = hasDiscount ? take(36) : null;
  const price = take(62);
  const unit = x - 40;
  x -= 42;
  const qty = x - 8;
  x -= 46;
  const desc = ML + 30;
  return { pos: ML + 5, desc, descWidth: x - desc, qty, unit, price, discount, vat, total };
}

// ---- Pictures ----

/** The longer side of a position's picture. */
const IMG_MM = new Map([
  ["S", 30],
  ["M", 50],
  ["L", 80],
]);

export interface Picture {
  key: string;
  w: number;
  h: number;
}

export function imgOf(item: Item, maxWidth: number): Picture | null {
  const { img } = item;
  const used = img?.mode === "cut" && img.cut ? img.cut : img;
  if (!img || !used?.id || !(used.w > 0 && used.h > 0)) return null;
  const side = (IMG_MM.get(img.sz ?? "M") ?? 50) * MM;
  const scale = Math.min(side / Math.max(used.w, used.h), maxWidth / used.w);
  return { key: `di${used.id}`, w: used.w * scale, h: used.h * scale };
}

// ---- What goes into the table ----

interface Line {
  text: string;
  size: number;
  font: FontStyle;
  color: Color;
  height: number;
}

interface Row {
  item: Item;
  lines: Line[];
  picture: Picture | null;
  /** Without the rule and the space below. */
  height: number;
}

/** What a page of the table can hold below its header. */
const PAGE_BODY = BOTTOM - CONT_TOP - 30;
/** Below this, `y` has left the top of a page. */
const PAGE_TOP = CONT_TOP + 27;
const SECTION_SUM = 22;
/** The rule of the last row and the space below the table. */
const TABLE_END = 9;
/** The least that stays below a title, and of a position that goes on over several pages. */
const BELOW_TITLE = 34;
const SPLIT_START = 40;
/** No more than this of a page stays empty only because the next rows keep company. */
const MOST_EMPTY = (BOTTOM - CONT_TOP) / 3;

function measure(doc: Doc, item: Item, cols: Columns, document: Document): Row {
  const lines: Line[] = [];
  const add = (
    words: Words,
    width: number,
    size: number,
    height: number,
    color: Color = COL.text,
    font: FontStyle = "R",
  ) => {
    for (const text of wrap(words, font, size, width)) {
      lines.push({ text, size, font, color, height });
    }
  };
  const linesHeight = () => lines.reduce((sum, line) => sum + line.height, 0);
  const toTotal = cols.total - cols.desc;

  switch (item.kind) {
    case "title":
      add(own(item.name), toTotal - 6, 9.5, 12.5, COL.text, "B");
      return { item, lines, picture: null, height: 10 + Math.max(12.5, linesHeight()) };
    case "text": {
      add(own(item.name), toTotal, 9, 12);
      const picture = imgOf(item, toTotal);
      return { item, lines, picture, height: 3 + linesHeight() + (picture ? picture.h + 6 : 0) };
    }
    case "item": {
      const width = cols.descWidth - 4;
      const hasBkp = item.bkp && !document.bkpOff && item.bkp !== document.bkp;
      add(own(item.name), width, 9, 11.5, COL.text, "B");
      add(own(item.desc), width, 8, 10.2, COL.muted);
      if (hasBkp) add(`BKP ${item.bkp}`, width, 8, 10.2, COL.muted);
      if (item.color) add(`Farbton: ${item.color}`, width, 8, 10.2);
      if (item.optional) add(OPTIONAL, width, 7.5, 10, COL.light, "I");
      if (lines.length === 0) {
        lines.push({ text: "", size: 9, font: "R", color: COL.text, height: 11.5 });
      }
      const picture = imgOf(item, width);
      const height = doc.gap(6) + linesHeight() + doc.gap(5) + (picture ? picture.h + 6 : 0);
      return { item, lines, picture, height };
    }
    case "break":
      return { item, lines, picture: null, height: 0 };
  }
}

const OPTIONAL = "Optionale Position – nicht im Gesamtbetrag enthalten";

/** Records of newer versions may hold kinds that this one doesn't know. */
const KINDS: readonly ItemKind[] = ["item", "title", "text", "break"];

function isDrawn({ item, lines, picture }: Row): boolean {
  return item.kind !== "text" || lines.length > 0 || picture !== null;
}

// ---- What must not be parted ----

/**
 * The room that a row asks for before it is drawn. A title takes the row below along, and the last row of a section
 * the section's sum, as far as what is `left` of the page is not too much to waste. The last position goes to the next
 * page with the `tail`, unless it is high or the first one.
 */
function roomFor(rows: readonly Row[], start: number, tail: number, left: number): number {
  let index = start;
  let titles = 0;
  while (isTitle(rows[index])) {
    titles += (rows[index]?.height ?? 0) + 3;
    index++;
    if (isTitle(rows[index])) titles += SECTION_SUM;
  }
  const row = rows[index];
  const rest = rows.slice(index + 1);
  // Texts may go on over the page.
  const height = row
    ? row.item.kind === "text"
      ? Math.min(row.height, SPLIT_START)
      : row.height
    : 0;
  const alone = titles + (titles ? Math.max(height, BELOW_TITLE) : height);
  const withSum = alone + (closesSection(rows, index) ? SECTION_SUM : 0);
  const isEnd = !rest.some(({ item }) => item.kind === "item" || item.kind === "break");
  const following = rest.reduce((sum, { height }) => sum + height + 8, 0);
  const moved = withSum + following;
  const mayMove = start > rows.findIndex(({ item }) => item.kind !== "break") && moved < MOST_EMPTY;
  const withTail = moved + TABLE_END + tail;
  if (isEnd && withTail <= (mayMove ? PAGE_BODY : left)) return withTail;
  const most = left > MOST_EMPTY ? Math.min(left, PAGE_BODY) : PAGE_BODY;
  if (withSum <= most) return withSum;
  return alone <= PAGE_BODY ? alone : titles + SPLIT_START;
}

function isTitle(row: Row | undefined): boolean {
  return row?.item.kind === "title";
}

function closesSection(rows: readonly Row[], index: number): boolean {
  const next = rows.slice(index + 1).find(({ item }) => item.kind !== "break");
  return rows.slice(0, index + 1).some(isTitle) && (!next || isTitle(next));
}

// ---- Drawing ----

/** `tail` is the height of what the last position rather takes along to the next page. */
export function itemsTable(doc: Doc, document: Document, tot: Totals, tail: number): void {
  const items = (document.items ?? []).filter(({ kind }) => KINDS.includes(kind));
  const cols = columns(items, document.taxMode, true);
  const rows = items.map((item) => measure(doc, item, cols, document)).filter(isDrawn);
  const first = rows.findIndex(({ item }) => item.kind !== "break");
  if (first < 0) return;
  if (first > 0) doc.addPage();

  const numbers = calc.positions(items);
  const header = () => tableHeader(doc, cols);
  const left = () => doc.bottom - doc.y;
  doc.need(Math.max(59, 22 + roomFor(rows, first, tail, left() - 22)));
  header();
  doc.onNewPage = header;

  let section: Item | null = null;
  const closeSection = () => {
    if (section) sectionSum(doc, cols, section, numbers[section.id] ?? "", tot);
    section = null;
  };

  for (let index = first; index < rows.length; index++) {
    const row = rows[index] as Row;
    const { item } = row;
    const isLast = index === rows.length - 1;
    if (item.kind === "title") closeSection();
    // The titles above have asked for the room of the row below them.
    const isKept = item.kind === "break" || isTitle(rows[index - 1]);
    if (!isKept) doc.need(roomFor(rows, index, tail, left()));

    switch (item.kind) {
      case "break":
        if (closesSection(rows, index)) closeSection();
        if (isLast) doc.onNewPage = null;
        if (doc.y > PAGE_TOP) doc.addPage();
        break;
      case "title":
        section = item;
        titleRow(doc, cols, row, numbers[item.id] ?? "");
        break;
      case "text":
        textRow(doc, cols, row, closesSection(rows, index));
        break;
      case "item":
        positionRow(doc, cols, row, numbers[item.id] ?? "", tot);
        if (!isTitle(rows[index + 1]) && !closesSection(rows, index)) {
          doc.line(ML, doc.y, XR, doc.y);
        }
        doc.y += 1;
        break;
    }
  }
  closeSection();
  doc.onNewPage = null;
  doc.y += 8;
}

function tableHeader(doc: Doc, cols: Columns): void {
  const look = headerBand(doc, 19);
  const label = (x: number | null, text: string, align: "l" | "r" = "r") => {
    if (x !== null) doc.text(x, doc.y + 12.5, text, { ...look, align });
  };
  label(cols.pos, "Pos.", "l");
  label(cols.desc, "Bezeichnung", "l");
  label(cols.qty, "Menge");
  label(cols.unit, "Einheit", "l");
  label(cols.price, "Einzelpreis €");
  label(cols.discount, "Rabatt");
  label(cols.vat, "USt.");
  label(cols.total, "Gesamt €");
  doc.y += 22;
}

function sectionSum(doc: Doc, cols: Columns, title: Item, number: string, tot: Totals): void {
  doc.need(20);
  const { y } = doc;
  doc.line(cols.price - 60, y + 1, cols.total, y + 1, 0.5, COL.light);
  const name = title.name ? ` ${title.name}` : "";
  const whole = `Summe ${number}${name}`;
  const isWide = trW(whole, "B", 8.5) > cols.price - cols.desc;
  const label = isWide ? `Summe Titel ${number}` : whole;
  const look = { size: 8.5, font: "B", align: "r" } as const;
  doc.text(cols.price, y + 12, label, { ...look, color: COL.muted });
  doc.text(cols.total, y + 12, figure(fmtAmount(tot.sections[title.id])), look);
  doc.y += SECTION_SUM;
}

function titleRow(doc: Doc, cols: Columns, { lines, height }: Row, number: string): void {
  const { y } = doc;
  const look = { size: 9.5, font: "B", color: doc.brand } as const;
  doc.rect(ML, y, CW, height, { fill: mix(doc.brand, 0.95) });
  doc.text(cols.pos, y + 13.5, number, look);
  lines.forEach((line, row) => {
    doc.text(cols.desc, y + 13.5 + row * 12.5, said(line.text), look);
  });
  doc.y += height + 3;
}

/** The last row of a section takes the section's sum along, which brings its own rule. */
function textRow(doc: Doc, cols: Columns, { lines, picture }: Row, isLast: boolean): void {
  const company = isLast ? SECTION_SUM : 0;
  doc.y += 3;
  lines.forEach(({ text, size, height }, row) => {
    const isEnd = row === lines.length - 1 && !picture;
    doc.need(height + (isEnd ? company : 0));
    doc.text(cols.desc, doc.y + 9, said(text), { size });
    doc.y += height;
  });
  if (picture) {
    doc.need(picture.h + 8 + company);
    drawPicture(doc, cols, picture);
  }
  doc.y += 5;
  if (!isLast) doc.line(ML, doc.y, XR, doc.y);
  doc.y += 3;
}

function drawPicture(doc: Doc, cols: Columns, { key, w, h }: Picture): void {
  doc.img(key, cols.desc, doc.y + 4, w, h);
  doc.y += h + 6;
}

function positionRow(doc: Doc, cols: Columns, row: Row, number: string, tot: Totals): void {
  doc.y += doc.gap(6);
  figures(doc, cols, row.item, number, tot.lines[row.item.id]);
  // Only a position that no page could hold is parted.
  const makeRoom = (height: number) => {
    if (doc.need(height)) doc.y += 4;
  };
  for (const { text, size, font, color, height } of row.lines) {
    makeRoom(height);
    doc.text(cols.desc, doc.y + size, said(text), { size, font, color });
    doc.y += height;
  }
  if (row.picture) {
    makeRoom(row.picture.h + 6);
    drawPicture(doc, cols, row.picture);
  }
  doc.y += doc.gap(5);
}

/** All figures stand on the first line of the description. */
function figures(doc: Doc, cols: Columns, item: Item, number: string, net?: Cents): void {
  const y = doc.y + 9;
  const color = item.optional ? COL.light : COL.text;
  // Figures that are too wide are set smaller: one that was cut would be another figure.
  const cell = (x: number | null, room: number, words: Words, style?: TextStyle) => {
    if (x !== null) doc.text(x, y, words, { color, align: "r", room, ...style });
  };
  const amount = fmtAmount(net ?? calc.lineNet(item));
  const discount = Number(item.discount) ? `${fmtNum(item.discount, 2)} %` : "";

  cell(cols.pos, 24, number, { color: COL.muted, align: "l" });
  // As many decimals as were entered and calculated with.
  cell(cols.qty, 42, figure(fmtNum(item.qty, 4)));
  cell(cols.unit, 40, cutToFit(unitWords(item.unit), "R", 6, 40), { align: "l" });
  cell(cols.price, 60, figure(fmtNum(Number(item.price) || 0, 4, 2)));
  cell(cols.discount, 34, figure(discount));
  cell(cols.vat, 30, `${fmtNum(Number(item.vat) || 0, 1)} %`);
  cell(cols.total, 64, figure(item.optional ? `(${amount})` : amount), {
    font: item.optional ? "R" : "B",
  });
}
