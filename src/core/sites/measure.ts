// Measuring on drawings, and what their own text tells about scale and rooms. Points are in units of the drawing.

import type { Drawing, Mark, Scale } from "./drawing.ts";

export type Point = readonly [x: number, y: number];

/** Metres in a PDF point. */
export const PT = 0.0254 / 72;

export const SCALES = [20, 25, 50, 100, 200, 250, 500, 1000] as const;

export function dist([ax, ay]: Point, [bx, by]: Point): number {
  return Math.hypot(bx - ax, by - ay);
}

export function length(pts: readonly Point[]): number {
  return pts.reduce((sum, point, i) => sum + dist(pts[i - 1] ?? point, point), 0);
}

export function perimeter(pts: readonly Point[]): number {
  const [first] = pts;
  const last = pts.at(-1);
  const isClosed = first && last && pts.length > 2;
  return length(pts) + (isClosed ? dist(last, first) : 0);
}

export function area(pts: readonly Point[]): number {
  let sum = 0;
  for (const [i, [x, y]] of pts.entries()) {
    const [nextX, nextY] = pts[(i + 1) % pts.length] ?? [x, y];
    sum += x * nextY - nextX * y;
  }
  return Math.abs(sum) / 2;
}

/** Metres in a unit of a page drawn at 1:n. */
export function ofRatio(n: number): number {
  return n * PT;
}

export function scaleOf({ scale }: Pick<Drawing, "scale">, page: number): Scale | null {
  return scale[page] ?? null;
}

/** Square metres of an area, metres of a length; null as long as the page has no scale. */
export function value(
  drawing: Pick<Drawing, "scale">,
  { page, type, pts }: Pick<Mark, "page" | "type"> & { pts: readonly Point[] },
): number | null {
  const m = scaleOf(drawing, page)?.m;
  if (!m) return null;
  return type === "area" ? area(pts) * m * m : length(pts) * m;
}

/** From two points whose distance is known. */
export function calibrate(a: Point, b: Point, metres: number): number | null {
  const units = dist(a, b);
  return units > 0 && metres > 0 ? metres / units : null;
}

/** The longest side of a drawn page, in pixels. */
const LARGEST = 8192;

/**
 * Pixels of a drawn page in a unit of it, on a screen with `density`. The picture never gets coarser than the whole page
 * needs it at the zoom `fit`: whoever comes closer again would see nothing until the next one is complete.
 */
export function sharpness(
  { w, h, fit }: { w: number; h: number; fit: number },
  zoom: number,
  density: number,
): number {
  return Math.min(Math.max(zoom, fit) * density, LARGEST / Math.max(w, h));
}

// ---- Text ----

/** A piece of text as the PDF reader finds it; x and y are the start of its baseline. */
export interface TextPiece {
  text: string;
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface TextLine {
  s: string;
  x: number;
  y: number;
  w: number;
  /** Of its first piece. */
  h: number;
}

const USUAL_HEIGHT = 8;

/** Joins the pieces that stand beside each other: a drawing program writes a word in several. */
export function textLines(pieces: readonly TextPiece[]): TextLine[] {
  const items = pieces
    .map(({ text, x, y, w, h }) => ({ s: text.trim(), x, y, w: w || 0, h: h || USUAL_HEIGHT }))
    .filter(({ s }) => s !== "")
    .sort((a, b) => a.y - b.y || a.x - b.x);
  const lines: TextLine[] = [];
  // Pieces come from top to bottom, so lines far above are never joined again.
  const tallest = items.reduce((most, { h }) => Math.max(most, h), 0);
  const reach = Math.max(2, 0.35 * tallest);
  let first = 0;
  for (const item of items) {
    while ((lines[first]?.y ?? Number.POSITIVE_INFINITY) <= item.y - reach) first++;
    const line = lineOf(lines, first, item);
    if (line) {
      line.s += ` ${item.s}`;
      line.w = Math.max(line.w, item.x + item.w - line.x);
    } else lines.push(item);
  }
  return lines;
}

function lineOf(lines: readonly TextLine[], from: number, item: TextLine): TextLine | undefined {
  const near = Math.max(2, 0.35 * item.h);
  for (let i = from; i < lines.length; i++) {
    const line = lines[i];
    if (!line || Math.abs(line.y - item.y) >= near) continue;
    if (item.x - (line.x + line.w) < 2.5 * item.h && item.x >= line.x - 1) return line;
  }
  return undefined;
}

export interface Room {
  name: string;
  /** In m². */
  area: number;
  x: number;
  y: number;
}

export interface PageText {
  /** The N of 1:N. */
  scale: number | null;
  rooms: Room[];
}

/** The blank behind one ratio may begin the next. */
const RATIO =
  /(?<=^|[\s(])(?:(?:M|Ma(?:ß|ss)stab)\.?|Scale|[ÉE]chelle)?\s*1\s*:\s*(\d{2,4})(?=$|[\s),;])/giu;
const AREA = /(?:^|[\s:=(])(\d{1,4}(?:[.,]\d{1,3})?)\s*m[²2](?=$|[\s)])/i;
const KEYWORD = /(?<![A-Za-z0-9_])(?:NF|NGF|BGF|WF|F|A|Fl\.?|Fläche|Surface|S)\s*[:=]?\s*$/i;
const WORD = /[A-Za-zÄÖÜäöüßéèàç]{2}/;
const LONGEST = 60;

export function readLines(lines: readonly TextLine[], unnamed = "Raum"): PageText {
  return { scale: readScale(lines), rooms: readRooms(lines, unnamed) };
}

function readScale(lines: readonly TextLine[]): number | null {
  const votes = new Map<number, number>(SCALES.map((n) => [n, 0]));
  for (const { s } of lines) {
    for (const [, digits] of s.matchAll(RATIO)) {
      const n = Number(digits);
      const count = votes.get(n);
      if (count !== undefined) votes.set(n, count + 1);
    }
  }
  // The smaller ratio comes first and wins a tie.
  const [best] = [...votes].sort(([, a], [, b]) => b - a);
  return best && best[1] > 0 ? best[0] : null;
}

function readRooms(lines: readonly TextLine[], unnamed: string): Room[] {
  const found = lines.map((line) => ({ line, match: AREA.exec(line.s) }));
  const titles = found
    .filter(({ line, match }) => !match && WORD.test(line.s))
    .map(({ line }) => line);
  return found.flatMap(({ line, match }) => {
    const size = Number(match?.[1]?.replace(",", "."));
    if (!match || !(size > 0.3 && size < 5000)) return [];
    const own = line.s
      .slice(0, match.index)
      .replace(KEYWORD, "")
      .replace(/[:=\s]+$/, "")
      .trim();
    const name = (WORD.test(own) ? own : above(line, titles)).slice(0, LONGEST);
    return { name: name || unnamed, area: size, x: line.x + line.w / 2, y: line.y };
  });
}

/** Many plans write the name over the area. */
function above(line: TextLine, titles: readonly TextLine[]): string {
  const middle = ({ x, w }: TextLine) => x + w / 2;
  let nearest: TextLine | undefined;
  for (const title of titles) {
    const gap = line.y - title.y;
    if (gap <= 0 || gap >= 4 * line.h) continue;
    if (Math.abs(middle(title) - middle(line)) >= Math.max(title.w, line.w)) continue;
    if (!nearest || title.y > nearest.y) nearest = title;
  }
  return nearest?.s ?? "";
}
