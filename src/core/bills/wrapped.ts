// Cells of a table that have several lines: "Betrag exkl. | MWST" above one amount, "16. April | 2026" below one word.

import { cellsOf, join, type Line, type Piece, PRICE, size, TOWN } from "./pieces.ts";
import { CREDIT, HEADING, INVOICE } from "./words.ts";

/** In letter sizes: lines of one text never stand closer together. */
const TEXT = 0.8;
/** In letter sizes: no row of a table is higher. */
const HIGHEST = 2.8;
/** In letter sizes: the lines of a cell stand closer together. */
const TIGHT = 1.4;

/** By so much a title's letters are larger than those beside it. */
const LARGER = 1.3;

/** Each row of a table in one line. */
export function withWrapped(lines: readonly Line[], narrow: number): Line[] {
  return withHeads(withMiddles(lines, narrow), narrow);
}

interface Cell {
  y: number;
  left: number;
  right: number;
  pieces: readonly Piece[];
}

function cellsIn(line: Line, gap: number): Cell[] {
  return cellsOf({ ...line, gap }).map((pieces) => {
    const last = pieces.at(-1);
    const right = last ? last.x + last.w : 0;
    return { y: line.y, left: pieces[0]?.x ?? 0, right, pieces };
  });
}

const isOver = (a: Cell, b: Cell) => a.left < b.right && b.left < a.right;
const sizeOf = ({ pieces: [piece] }: Line) => (piece ? size(piece) : 0);

/** Cells of one and of two lines have their middle at the same height: the lines of such a row stand between each other. */
function withMiddles(lines: readonly Line[], narrow: number): Line[] {
  const rows: Line[] = [];
  for (let i = 0; i < lines.length; ) {
    const isNext = (line?: Line, next?: Line) =>
      line !== undefined &&
      next !== undefined &&
      next.y > line.y &&
      next.y - line.y < TEXT * sizeOf(line);
    let end = i + 1;
    while (isNext(lines[end - 1], lines[end])) end++;
    // The second line of three stands beside those that are alone.
    if (end === i + 1 && isAround(lines.slice(i, i + 3), narrow)) end = i + 3;
    const block = lines.slice(i, end);
    const row = block.length > 1 ? rowOf(block, narrow) : undefined;
    rows.push(...(row ? [row] : block));
    i = end;
  }
  return rows;
}

/** So many letters a part of a value never has. */
const LONG = 15;

function isAround([above, line, below]: readonly Line[], narrow: number): boolean {
  if (!above || !line || !below) return false;
  const isNear = [line.y - above.y, below.y - line.y].every(
    (off) => off > 0 && off < TIGHT * sizeOf(line),
  );
  const [first, own, last] = [above, line, below].map((each) => cellsIn(each, narrow));
  const isOne = (cell: Cell, others: readonly Cell[] = []) =>
    others.filter((other) => isOver(cell, other)).length === 1;
  return (
    isNear &&
    Number(own?.length) > 2 &&
    Number(first?.length) < Number(own?.length) &&
    first?.length === last?.length &&
    first?.every((cell) => isOne(cell, own) && isOne(cell, last)) === true &&
    own?.every(({ pieces }) => !PRICE.test(join(pieces))) === true &&
    // In justified text words stand above each other too.
    [...first, ...(last ?? [])].every(({ pieces }) => join(pieces).length < LONG)
  );
}

function rowOf(block: readonly Line[], narrow: number): Line | undefined {
  const [first, last] = [block[0], block.at(-1)];
  if (!first || !last || last.y - first.y > HIGHEST * sizeOf(first)) return undefined;
  const cells = block.flatMap((line) => cellsIn(line, narrow));
  const hasNumber = block.map(({ pieces }) => /\d/.test(join(pieces)));
  // An address may stand beside a name, and a title between heads and their values.
  const isTitle = hasNumber.indexOf(true) === block.length - 1;
  if (isTitle || cells.some(({ pieces }) => TOWN.test(join(pieces)))) return undefined;
  const columns = columnsOf(cells);
  const middles = columns.map((cells) => ((cells[0]?.y ?? 0) + (cells.at(-1)?.y ?? 0)) / 2);
  const isLevel = Math.max(...middles) - Math.min(...middles) < sizeOf(first) / 5;
  const isMixed = new Set(columns.map(({ length }) => length)).size > 1;
  // Beside a title or a label may stand two values: "089 123 45 67" and a street.
  const isWhole = ({ pieces }: Cell) => /\d$/.test(join(pieces));
  const isPair = columns.length === 2 && columns.some((cells) => cells.slice(0, -1).some(isWhole));
  const sizes = block.flatMap(({ pieces }) => pieces.map(size));
  if (isPair || Math.max(...sizes) > LARGER * Math.min(...sizes)) return undefined;
  return isLevel && isMixed ? { ...first, gap: narrow, pieces: columns.map(inOne) } : undefined;
}

/** Heads of several lines above a row with a value for each. */
function withHeads(lines: readonly Line[], narrow: number): Line[] {
  const rows = [...lines];
  for (let i = 2; i < rows.length; i++) {
    while (i > 1) {
      const [above, head, values] = rows.slice(i - 2, i + 1);
      const heads = above && head && values && headsOf(above, head, values, narrow);
      if (!heads) break;
      rows.splice(i - 2, 2, heads);
      i--;
    }
  }
  return rows;
}

/** "MwSt. 19 %" may be the head of an amount. */
const RATE = /(?<![\d.,])\d{1,2}(?:[.,]\d{1,2})?(?= ?%|\t|$)/g;

const TITLE = new RegExp(`^(?:${HEADING.source}|${CREDIT.source})$`, "i");

/** "FACTURE" above "N° de facture | Date": a head has no need of a title that it names itself. */
const isTitled = (above: Line, head: Line) =>
  TITLE.test(join(above.pieces)) && INVOICE.test(join(head.pieces));

function headsOf(above: Line, head: Line, values: Line, narrow: number): Line | undefined {
  const [off, gap] = [head.y - above.y, values.y - head.y];
  const isTight = off > 0 && off < TIGHT * sizeOf(head) && gap > 1.1 * off;
  const isSame = Math.abs(sizeOf(above) - sizeOf(head)) < sizeOf(head) / 10;
  const below = cellsIn(values, narrow);
  const isPriced = below.every(({ pieces }) => PRICE.test(join(pieces)));
  const words = [above, head].map(({ pieces }) => join(pieces).replace(isPriced ? RATE : "", ""));
  if (!isTight || !isSame || /\d/.test(words.join()) || isTitled(above, head)) return undefined;
  const heads = [above, head].flatMap((line) => cellsIn(line, narrow));
  const isTable =
    below.length > 1 &&
    2 * below.filter(({ pieces }) => /\d/.test(join(pieces))).length > below.length &&
    heads.every((cell) => below.filter((value) => isOver(cell, value)).length === 1) &&
    below.every((value) => heads.some((cell) => isOver(cell, value)));
  const columns = below.map((value) => heads.filter((cell) => isOver(cell, value)));
  return isTable ? { ...head, gap: narrow, pieces: columns.map(inOne) } : undefined;
}

/** Cells above each other, from left to right. */
function columnsOf(cells: readonly Cell[]): Cell[][] {
  const columns: Cell[][] = [];
  for (const cell of cells.toSorted((a, b) => a.left - b.left)) {
    const column = columns.at(-1);
    if (column?.some((other) => isOver(cell, other))) column.push(cell);
    else columns.push([cell]);
  }
  return columns.map((column) => column.sort((a, b) => a.y - b.y));
}

function inOne(cells: readonly Cell[]): Piece {
  const text = cells.map(({ pieces }) => join(pieces, Number.POSITIVE_INFINITY)).join("\n");
  const x = Math.min(...cells.map(({ left }) => left));
  const w = Math.max(...cells.map(({ right }) => right)) - x;
  const [piece] = cells[0]?.pieces ?? [];
  const whole = text.replace(/(?<=\p{Ll})-\n(?=\p{Ll})|(?<=-)\n/gu, "").replaceAll("\n", " ");
  return { text: whole, x, y: piece?.y ?? 0, w, h: piece?.h ?? 0 };
}
