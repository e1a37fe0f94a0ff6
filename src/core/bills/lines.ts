// The text of an invoice in lines. Where a PDF file has a gap, a line has a tab: what stands beyond it is another column.

import { inBlocks } from "./blocks.ts";
import { COLUMN, join, type Line, type Piece, size } from "./pieces.ts";

export type { Piece };

/** The lines of a PDF page, from top to bottom as one reads them. What runs another way than most of it comes last. */
export function pageLines(pieces: readonly Piece[]): string[] {
  const ways = Map.groupBy(pieces, ({ turned }) => turned?.by ?? 0);
  const length = (way: readonly Piece[]) => way.reduce((sum, { text }) => sum + text.length, 0);
  return [...ways.values()]
    .sort((a, b) => length(b) - length(a))
    .flatMap((way) => linesIn(way.map(turnedBack), NARROW))
    .map(({ pieces, gap }) => join(pieces, gap));
}

function turnedBack(piece: Piece): Piece {
  const { x, y, turned } = piece;
  if (!turned) return piece;
  const places = [[x, y] as const, [y, -x] as const, [-x, -y] as const, [-y, x] as const];
  const [ahead, below] = places[turned.by] ?? [x, y];
  return { ...piece, x: ahead, y: below, h: turned.size };
}

/** Between the cells of a narrow table there is at least so much, in letter sizes. */
const NARROW = 0.45;

function linesIn(
  pieces: readonly Piece[],
  narrow: number,
  isFree = (_piece: Piece, _line: readonly Piece[]) => true,
): Line[] {
  const lines: Line[] = [];
  for (const piece of pieces) {
    if (!piece.text.trim()) continue;
    const line = lines.find(
      ({ y, pieces }) => Math.abs(y - piece.y) < size(piece) / 2 && isFree(piece, pieces),
    );
    if (line?.pieces.some((other) => isSame(piece, other))) continue;
    if (line) line.pieces.push(piece);
    else lines.push({ y: piece.y, pieces: [piece] });
  }
  for (const { pieces } of lines) pieces.sort((a, b) => a.x - b.x);
  lines.sort((a, b) => a.y - b.y);
  return inBlocks(lines, narrow);
}

/** Some programs print a word twice, a hair apart, to make it bold. */
function isSame(piece: Piece, other: Piece): boolean {
  return piece.text === other.text && Math.abs(piece.x - other.x) < size(piece) / 4;
}

// ---- Scans and photos ----

/** Words that were recognised in a row, in pixels. */
export interface ScanLine {
  /** It rises or falls where the paper lay askew. */
  baseline: { x0: number; y0: number; x1: number; y1: number };
  rowAttributes: { rowHeight: number };
  words: readonly { text: string; bbox: { x0: number; x1: number } }[];
}

/** In letter sizes: as far above and below a line the paper lies as it does there. */
const AROUND = 10;

/** In letter sizes: a wider blank is a typewriter's. */
const BLANK = 0.5;

/** By how much the blanks of a page are too wide. A receipt with hardly any text has gaps between columns only. */
function spreadOf(lines: readonly ScanLine[]): number {
  const gaps = lines.flatMap(({ words, rowAttributes }) =>
    words
      .slice(1)
      .map(({ bbox }, i) => (bbox.x0 - (words[i]?.bbox.x1 ?? 0)) / rowAttributes.rowHeight),
  );
  // Narrow tables have many more gaps than blanks.
  const blank = gaps.sort((a, b) => a - b)[Math.floor(gaps.length / 4)] ?? 0;
  return blank > BLANK && blank < 2 * BLANK ? blank - BLANK : 0;
}

/** In letter sizes: as far from the word before it a letter that stands alone may seem to be. */
const STRAY = 1.2;

/** "Huber A GmbH": the engine sees the right half of such a letter only, or the word before it reaching into it. */
function withInitials(words: ScanLine["words"], h: number): ScanLine["words"] {
  const joined: ScanLine["words"][number][] = [];
  for (const word of words) {
    const before = joined.at(-1);
    const gap = before ? (word.bbox.x0 - before.bbox.x1) / h : 0;
    const isInitial = /^\p{Lu}$/u.test(word.text) && /\p{L}{2}$/u.test(before?.text ?? "");
    const isBehind = / \p{Lu}$/u.test(before?.text ?? "");
    if (before && ((isInitial && gap < STRAY) || (isBehind && gap < COLUMN))) {
      const bbox = { x0: before.bbox.x0, x1: word.bbox.x1 };
      joined[joined.length - 1] = { text: `${before.text} ${word.text}`, bbox };
    } else joined.push(word);
  }
  return joined;
}

/** "P&choux", "Electricit&" */
const SEEN_AS_AND = /(?<=\p{L})&(?=\p{Ll})|(?<=\p{L}it)&$/gu;

/** As those of a PDF page, whatever blocks and columns the recognition has seen in them. */
export function scanLines(lines: readonly ScanLine[]): string[] {
  const width = ({ baseline: { x0, x1 } }: ScanLine) => x1 - x0;
  const spread = spreadOf(lines);
  const pieces = lines.flatMap((line) => {
    const { baseline, rowAttributes, words } = line;
    const h = rowAttributes.rowHeight;
    // A short line can't tell how it lies.
    const { x0, y0, x1, y1 } = lines
      .filter((other) => Math.abs(other.baseline.y0 - baseline.y0) < AROUND * h)
      .reduce((best, other) => (width(other) > width(best) ? other : best), line).baseline;
    const slope = (y1 - y0) / Math.max(1, x1 - x0);
    const y = (baseline.y0 + baseline.y1 - slope * (baseline.x0 + baseline.x1)) / 2;
    return withInitials(words, h).map(({ text, bbox: { x0, x1 } }) => ({
      text: text.replace(SEEN_AS_AND, "é"),
      x: x0,
      y,
      w: x1 - x0 + spread * h,
      h,
    }));
  });
  return linesIn(pieces, COLUMN, isBeside).map(({ pieces }) => join(pieces));
}

/** Where the paper lies askew, the next row may seem to be as high: a word above or below another one is in it. */
function isBeside({ x, w, h }: Piece, line: readonly Piece[]): boolean {
  return line.every((other) => Math.min(x + w, other.x + other.w) - Math.max(x, other.x) < h / 2);
}

// ---- Tidy lines ----

/** More is no line of an invoice, and would be searched for minutes. */
const LONGEST = 1000;

/** "G U T S C H R I F T" */
const SPACED = /(?<!\S)\p{L}(?: \p{L}){3,}(?!\S)/gu;

/** Without superfluous blanks and empty lines; columns stay apart. */
export function rowsOf(text: string | readonly string[]): string[] {
  const lines = typeof text === "string" ? text.split(/\r?\n/) : text;
  return lines
    .map((line) =>
      line
        .slice(0, LONGEST)
        .replace(/\s*\t\s*/g, "\t")
        .replace(/[^\S\t]+/g, " ")
        .replace(SPACED, (word) => word.replaceAll(" ", ""))
        .trim(),
    )
    .filter(Boolean);
}

export function linesOf(text: string | readonly string[]): string[] {
  return rowsOf(text).map((row) => row.replaceAll("\t", " "));
}

/** French scans are read with the German letters: in "Ne6goce" and "Electricit& du Ried" is an "é", and in "|'Est" an "l". */
export function accented(text: string): string {
  return text
    .replace(/(?<!\S)\|(?=['’]\p{L})/gu, "l")
    .replace(/(?<=\p{L})(?:[eö]?6(?=\p{Ll}{2})|e?&(?= d[eu]s? ))/gu, "é");
}

/**
 * Letters without accents, "No" for "№" and "TVA" for "T.V.A.": one pattern then finds a word however it was written or
 * recognised. On scans "&" or "e&" may be an "é", "N®" or "N'" a "N°", and an "l" an "i".
 */
export function plain(text: string): string {
  return text
    .normalize("NFKD")
    .replace(/[\u0300-\u036f]/g, "")
    .replace(/[’‘`´]/g, "'")
    .replace(/(?:e|(?<=[a-z]))&(?=[a-z])/g, "e")
    .replace(/(?<!\S)6(?=[a-z]{4})/g, "e")
    .replace(/(?<=\b(?:facture|avoir)?n)(?:®°?|["”'](?= ))/gi, "°")
    .replace(/(?<=\bzah)i/gi, "l")
    .replace(/\b(?:h\.t|t\.v\.a|t\.t\.c)\b\.?/gi, (word) => word.replaceAll(".", ""));
}

/** "Lindenweg 14", "12 rue Haute", "80339 München" */
const STREET =
  /^(?:[^\d\t]{5,} \d{1,3} ?[a-z]?|\d{1,3},? [a-z]{3,} [^\d\t]+|\d{4,5} [A-Z][a-z][^\d\t]+)$/;

/** What stands below a word of a table's head: the cell of the same column, else the whole next line. */
export function below(rows: readonly string[], row: number, at: number): string {
  const cells = (rows[row] ?? "").split("\t");
  const under = rows.slice(row + 1, row + 3).find((text) => !STREET.test(text));
  const next = under?.split("\t") ?? [];
  const column = columnAt(rows[row] ?? "", at);
  return (cells.length === next.length ? next[column] : undefined) ?? next.join(" ");
}

export function columnAt(row: string, at: number): number {
  return row.slice(0, at).split("\t").length - 1;
}
