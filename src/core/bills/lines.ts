// The text of an invoice in lines. Where a PDF file has a gap, a line has a tab: what stands beyond it is another column.

/** A piece of text on a page; x and y are the start of its baseline, from the top left corner. */
export interface Piece {
  text: string;
  x: number;
  y: number;
  w: number;
  /** The size of its letters. */
  h: number;
}

/** In letter sizes: pieces of one word touch each other, columns stand far apart. */
const WORD = 0.15;
const COLUMN = 1;

/** The lines of a PDF page, from top to bottom. */
export function pageLines(pieces: readonly Piece[]): string[] {
  const lines: { y: number; pieces: Piece[] }[] = [];
  for (const piece of pieces) {
    if (!piece.text.trim()) continue;
    const line = lines.find(({ y }) => Math.abs(y - piece.y) < size(piece) / 2);
    if (line) line.pieces.push(piece);
    else lines.push({ y: piece.y, pieces: [piece] });
  }
  return lines.sort((a, b) => a.y - b.y).map(({ pieces }) => join(pieces));
}

function size({ h }: Piece): number {
  return h || 8;
}

function join(pieces: Piece[]): string {
  let text = "";
  let end = 0;
  for (const piece of pieces.sort((a, b) => a.x - b.x)) {
    const gap = (piece.x - end) / size(piece);
    if (text) text += gap > COLUMN ? "\t" : gap > WORD ? " " : "";
    text += piece.text;
    end = piece.x + piece.w;
  }
  return text;
}

/** More is no line of an invoice, and would be searched for minutes. */
const LONGEST = 1000;

/** Without superfluous blanks and empty lines; columns stay apart. */
export function rowsOf(text: string | readonly string[]): string[] {
  const lines = typeof text === "string" ? text.split(/\r?\n/) : text;
  return lines
    .map((line) =>
      line
        .slice(0, LONGEST)
        .replace(/\s*\t\s*/g, "\t")
        .replace(/[^\S\t]+/g, " ")
        .trim(),
    )
    .filter(Boolean);
}

export function linesOf(text: string | readonly string[]): string[] {
  return rowsOf(text).map((row) => row.replaceAll("\t", " "));
}

/** Letters without accents, and "No" for "№": one pattern then finds a word however it was written or recognised. */
export function plain(text: string): string {
  return text
    .normalize("NFKD")
    .replace(/[\u0300-\u036f]/g, "")
    .replace(/[’‘`´]/g, "'");
}

/** What stands below a word of a table's head: the cell of the same column, else the whole next line. */
export function below(rows: readonly string[], row: number, at: number): string {
  const cells = (rows[row] ?? "").split("\t");
  const next = (rows[row + 1] ?? "").split("\t");
  const column = (rows[row] ?? "").slice(0, at).split("\t").length - 1;
  return (cells.length === next.length ? next[column] : undefined) ?? next.join(" ");
}
