// Pieces of text, as they lie in the lines of a page.

/** A piece of text on a page; x and y are the start of its baseline, from the top left corner. */
export interface Piece {
  text: string;
  x: number;
  y: number;
  w: number;
  /** The size of its letters. */
  h: number;
  /** Where it doesn't run to the right: by how many quarters clockwise, and the size of its letters. */
  turned?: { by: number; size: number };
}

export interface Line {
  y: number;
  /** From left to right. */
  pieces: Piece[];
  /** The least gap between its cells, in letter sizes. */
  gap?: number;
}

/** A postcode and the first letter of its town. */
export const TOWN = /(?<!\S)(?:[A-Z]{1,2}-)?\d{4,5} \p{Lu}/u;

/** "1.234,50" or "120.–", no date: a position or a sum stands there. */
export const PRICE = /(?<!\.\d?)\d[.,](?:\d\d(?![.\d])|[-–—]{1,2}(?! ?\d))/;

/** In letter sizes: pieces of one word touch each other, columns stand far apart. */
const WORD = 0.15;
export const COLUMN = 0.8;
export function size({ h }: Piece): number {
  return h || 8;
}

/** The gap in front of a piece, in letter sizes. */
export function gapIn(pieces: readonly Piece[], i: number): number {
  const [before, piece] = [pieces[i - 1], pieces[i]];
  return before && piece ? (piece.x - before.x - before.w) / size(piece) : 0;
}

export function join(pieces: readonly Piece[], least = COLUMN): string {
  const gaps = pieces.map((_, i) => gapIn(pieces, i));
  const column = isJustified(pieces, gaps) ? Number.POSITIVE_INFINITY : least;
  return pieces
    .map(({ text }, i) => {
      const gap = gaps[i] ?? 0;
      const blank = gap > column ? "\t" : gap > WORD ? " " : "";
      return blank + (SPREAD.test(text) ? closed(text) : text);
    })
    .join("");
}

/** Running text with wide, but equal blanks: it fills its line. */
function isJustified(pieces: readonly Piece[], gaps: readonly number[]): boolean {
  const blanks = gaps.filter((gap) => gap > WORD);
  const words = pieces.filter(({ text }) => /^\p{Ll}|,$/u.test(text));
  return words.length > 1 && blanks.length > 2 && Math.max(...blanks) - Math.min(...blanks) < 0.1;
}

/** Words in wide letters, as letterheads have them: "H o l z h o f B r a n d G m b H". */
const SPREAD = /^(?:\p{L}(?: \p{L})+|\S(?: \S){3,})$/u;

/** Where a word ends is seen by the capital of the next. */
function closed(text: string): string {
  return text
    .replaceAll(" ", "")
    .replace(/(?<=\p{Ll}\.?)(?!H(?!\p{L}))(?=\p{Lu})/gu, " ")
    .replace(/(?<=\p{L})&(?=\s?\p{L})/gu, " & ")
    .replace(/ {2,}/g, " ");
}

export function cellsOf({ pieces, gap = COLUMN }: Line): Piece[][] {
  const cells: Piece[][] = [];
  for (const [i, piece] of pieces.entries()) {
    if (i > 0 && gapIn(pieces, i) < gap) cells.at(-1)?.push(piece);
    else cells.push([piece]);
  }
  return cells;
}
