// What belongs together on a page, though other columns stand beside it: names, addresses, margins and tables.

import { cellsOf, join, type Line, type Piece, PRICE, size, TOWN } from "./pieces.ts";
import { anyOf, FIELD, INVOICE } from "./words.ts";
import { withWrapped } from "./wrapped.ts";

/** What stands beside a block comes before or after it. */
export function inBlocks(lines: readonly Line[], narrow: number): Line[] {
  const blocks = withMargins(withAddresses(withNames(lines)));
  return withTables(withWrapped(blocks, narrow), narrow);
}

/** The lines of some pieces, and of all others. */
function parted(lines: readonly Line[], own: ReadonlySet<Piece>): [own: Line[], others: Line[]] {
  const part = (isOwn: boolean) =>
    lines.flatMap((line) => {
      const pieces = line.pieces.filter((piece) => own.has(piece) === isOwn);
      return pieces.length > 0 ? [{ ...line, pieces }] : [];
    });
  return [part(true), part(false)];
}

/** Does one of them stand above the other? */
function isOver(cell: readonly Piece[], other: readonly Piece[]): boolean {
  return placeOf(cell, 0) < placeOf(other, 1) && placeOf(other, 0) < placeOf(cell, 1);
}

// ---- Names ----

/** In large letters a page has names and titles. */
const LARGE = 1.3;
/** In letter sizes: the lines of a name stand closer together. */
const SPACED = 1.6;

/** A name in large letters may go on in the next line. */
function withNames(lines: readonly Line[]): Line[] {
  const sizes = lines.flatMap(({ pieces }) => pieces.map(size)).sort((a, b) => a - b);
  const least = LARGE * (sizes[Math.floor(sizes.length / 2)] ?? 0);
  const largeIn = (line?: Line) => line?.pieces.filter((piece) => size(piece) >= least) ?? [];
  const sorted = [...lines];
  for (let i = 0; i < sorted.length; i++) {
    const name = largeIn(sorted[i]);
    const next = name[0] ? sorted.findIndex((line, at) => at > i && largeIn(line).length > 0) : -1;
    const rest = largeIn(sorted[next]);
    if (!isOneName(name, rest)) continue;
    const block = sorted.slice(i, next + 1);
    sorted.splice(i, block.length, ...parted(block, new Set([...name, ...rest])).flat());
  }
  return sorted;
}

function isOneName(name: readonly Piece[], rest: readonly Piece[]): boolean {
  const [first, second] = [name[0], rest[0]];
  return (
    first !== undefined &&
    second !== undefined &&
    second.y - first.y < SPACED * size(first) &&
    Math.abs(size(first) - size(second)) < size(first) / 10 &&
    isOver(name, rest) &&
    !/\d/.test(join(name) + join(rest))
  );
}

// ---- Addresses ----

/** In letter sizes: the lines of a block stand closer together. */
const APART = 2.5;

/** A line of it: no number or day, nor a label. */
const ADDRESS = /\p{L}{3}.*(?<!:)$/u;

const isPriced = (line: Line) => PRICE.test(join(line.pieces));

/** An address is a block of its own: no street or town shall part a label beside it from its value. */
function withAddresses(lines: readonly Line[]): Line[] {
  const sorted = [...lines];
  for (let i = 0; i < sorted.length; i++) {
    const line = sorted[i] as Line;
    const town = cellsOf(line).find((cell) => join(cell).search(TOWN) === 0);
    if (town && !isPriced(line)) i = setApart(sorted, i, town);
  }
  return sorted;
}

/** Tells where the two blocks end. */
function setApart(lines: Line[], last: number, town: readonly Piece[]): number {
  const [start, right = start] = [town[0], town.at(-1)];
  if (!start || !right) return last;
  const isOwn = ([piece]: readonly Piece[]) =>
    piece !== undefined && Math.abs(piece.x - start.x) < size(start) / 2;
  const isBeside = (line?: Line) =>
    line?.pieces.every(({ x, w }) => x + w < start.x || x > right.x + right.w) ?? false;
  const isNear = (above?: Line, below?: Line) => {
    const off = above && below ? below.y - above.y : 0;
    return off > 0 && off < APART * size(start);
  };

  // Its lines are evenly spaced: labels further above have their values beside them.
  let first = last;
  let widest = 0;
  for (let i = last - 1; isNear(lines[i], lines[first]); i--) {
    const line = lines[i] as Line;
    const own = cellsOf(line).find(isOwn);
    const off = (lines[first]?.y ?? 0) - line.y;
    const isNext = widest === 0 || off < 1.4 * widest;
    if (own && isNext && ADDRESS.test(join(own)) && !isPriced(line)) {
      first = i;
      widest = Math.max(widest, off);
    } else if (!isBeside(line)) break;
  }
  let end = last + 1;
  while (isBeside(lines[end]) && isNear(lines[end - 1], lines[end])) end++;
  const block = lines.slice(first, end);
  // Whichever begins above the other one comes first.
  const isSecond = isBeside(lines[first - 1]) && isNear(lines[first - 1], lines[first]);
  // Above an address alone in its lines may stand labels with their values.
  const isAlone = lines[last]?.pieces.at(-1) === right;
  if (isAlone && !isSecond && !block.some(isBeside)) return last;

  const [address, others] = parted(block, new Set(block.flatMap(cellsOf).filter(isOwn).flat()));
  const columns = isSecond ? [...others, ...address] : [...address, ...others];
  lines.splice(first, block.length, ...columns);
  return first + columns.length - 1;
}

// ---- Margins ----

/** Fewer lines are none. */
const LEAST = 4;

/** Number and days may stand in the margin: their lines lie anywhere between those of the text. */
function withMargins(lines: readonly Line[]): Line[] {
  const sorted = [...lines];
  const last = lines.flatMap((line) => cellsOf(line).slice(-1));
  for (const column of Map.groupBy(last, ([piece]) => Math.round(piece?.x ?? 0)).values()) {
    for (const margin of runsOf(column)) setMarginApart(sorted, margin);
  }
  return sorted;
}

/** Cells near each other. */
function runsOf(column: readonly Piece[][]): Piece[][][] {
  const runs: Piece[][][] = [];
  for (const cell of column) {
    const [before] = runs.at(-1)?.at(-1) ?? [];
    const off = (cell[0]?.y ?? 0) - (before?.y ?? 0);
    // Below an address they may go on.
    const isAddress = TOWN.test(join(runs.at(-1)?.at(-1) ?? []));
    if (before && !isAddress && off > 0 && off < APART * size(before)) runs.at(-1)?.push(cell);
    else runs.push([cell]);
  }
  return runs.filter(({ length }) => length >= LEAST);
}

function setMarginApart(lines: Line[], margin: readonly Piece[][]): void {
  const own = new Set(margin.flat());
  const isOwn = ({ pieces }: Line) => pieces.some((piece) => own.has(piece));
  const first = lines.findIndex(isOwn);
  const block = lines.slice(first, lines.findLastIndex(isOwn) + 1);
  const text = block.flatMap(({ pieces }) => pieces).filter((piece) => !own.has(piece));
  const start = margin[0]?.[0]?.x ?? 0;
  const isLoose = ([piece]: readonly Piece[]) =>
    piece !== undefined && !text.some(({ y }) => Math.abs(y - piece.y) < size(piece) / 8);
  // Values alone belong to the labels beside them.
  const isLabelled = !/\d/.test(join(margin[0] ?? []));
  const isMargin =
    isLabelled &&
    text.length > 0 &&
    text.every(({ x, w }) => x + w < start) &&
    2 * margin.filter(isLoose).length >= margin.length &&
    !margin.some((cell) => TOWN.test(join(cell)) || PRICE.test(join(cell)));
  if (isMargin) lines.splice(first, block.length, ...parted(block, own).flat());
}

// ---- Tables ----

/** A title or a letterhead beside a table would shift its columns, and so would an empty cell. */
function withTables(lines: readonly Line[], narrow: number): Line[] {
  const tight = lines.map((line) => ({ ...line, gap: narrow }));
  const sorted = tight.map((line, i) => {
    const isTable = [-2, -1, 1, 2].some((off) => isAligned(line, tight[i + off]));
    return isTable ? line : (lines[i] as Line);
  });
  for (let i = 0; i < sorted.length; i++) {
    // A title may stand halfway between heads and values, or a name of two lines.
    const rows = [2, 3, 4].map((count) => sorted.slice(i, i + count));
    const found = rows.map(tableIn);
    const at = found.findIndex(Boolean);
    const [table, block = []] = [found[at], rows[at]];
    if (!table) continue;
    const [own, others] = parted(block, table);
    sorted.splice(i, block.length, ...others, ...own);
    i += others.length;
  }
  return sorted;
}

/** Do most cells but the first begin, end or have their middle right above or below another one? */
function isAligned(line: Line, next?: Line): boolean {
  if (!next) return false;
  const [cells, others] = [line, next].map((each) => cellsOf(each).slice(1));
  if (!cells?.length) return false;
  const isTable = [0, 0.5, 1].some((share) => {
    const isBelow = (cell: readonly Piece[]) =>
      others?.some(
        (other) => Math.abs(placeOf(cell, share) - placeOf(other, share)) < sizeOf(cell) / 10,
      );
    return 2 * cells.filter(isBelow).length >= cells.length;
  });
  return isTable && !isTyped([...line.pieces, ...next.pieces]);
}

function placeOf(cell: readonly Piece[], share: number): number {
  const [first, last] = [cell[0], cell.at(-1)];
  return first && last ? first.x + share * (last.x + last.w - first.x) : 0;
}

const sizeOf = ([piece]: readonly Piece[]) => (piece ? size(piece) : 0);

/** Where all letters are as wide as a typewriter's, the blanks are wide too. */
function isTyped(pieces: readonly Piece[]): boolean {
  const widths = pieces.map((piece) => piece.w / piece.text.length / size(piece));
  return Math.max(...widths) - Math.min(...widths) < 0.01;
}

/** As the lists of words have them. */
const wordsOf = (cell: readonly Piece[]) =>
  join(cell)
    .normalize("NFD")
    .replace(/\p{M}|[\s.:]+$/gu, "");

/** Its value may stand beside it. */
const LABEL = anyOf`${FIELD}, ^(?:${INVOICE}|beleg)$, n[r°º]$, \bn$`;

/** Heads with a value below each. */
function tableIn(rows: readonly Line[]): Set<Piece> | undefined {
  const [upper, ...between] = rows;
  const lower = between.pop();
  if (!upper || !lower || isPriced(lower)) return undefined;
  const values = cellsOf(lower);
  const columns = cellsOf(upper).flatMap((head) =>
    values.filter((value) => isOver(head, value)).map((value) => ({ head, value })),
  );
  const cells = new Set(columns.flatMap(({ head, value }) => [head, value]));
  const heads = columns.map(({ head }) => head);
  const isLabelled = values.some((value, i) => {
    const label = values[i - 1] ?? [];
    return cells.has(value) !== cells.has(label) && LABEL.test(wordsOf(label));
  });
  const isTable =
    columns.length > 1 &&
    cells.size === 2 * columns.length &&
    !heads.some((head) => /\d/.test(join(head))) &&
    columns.some(({ value }) => /\d/.test(join(value))) &&
    // Below a letterhead the value of a label is none.
    (heads.some((head) => FIELD.test(wordsOf(head))) || !isLabelled) &&
    !between.some(({ pieces }) => [...cells].some((cell) => isOver(cell, pieces)));
  return isTable ? new Set([...cells].flat()) : undefined;
}
