// What the PDF writer and the SVG preview have in common, so that both show the same.

import type { QrMatrix } from "../page.ts";

/** At most two decimals, no minus zero, and never a word that would spoil the file. */
export function num(value: number): string {
  return String(Math.round(value * 100) / 100 || 0);
}

export interface Run {
  row: number;
  column: number;
  length: number;
}

/** The adjacent dark modules of each row, drawn as one bar: single modules would show seams. */
export function darkRuns({ size, mod }: QrMatrix): Run[] {
  const runs: Run[] = [];
  for (let row = 0; row < size; row++) {
    let length = 0;
    for (let column = 0; column <= size; column++) {
      if (column < size && mod[row]?.[column]) length++;
      else if (length > 0) {
        runs.push({ row, column: column - length, length });
        length = 0;
      }
    }
  }
  return runs;
}
