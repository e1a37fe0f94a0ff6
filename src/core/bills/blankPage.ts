// Tells the empty pages of a scan, which nobody needs to read. What may hold a line of text is not empty, however faint.

/** Pixels of the longer side of the picture to judge: grain and single specks get lost in it. */
export const BLANK_SIDE = 1000;

/** Pixels of a field's side, half a centimetre of an A4 page: a line of text leaves a row of fields without a gap. */
const FIELD = 16;
/** Scanners leave dark edges. */
const EDGE = 2;
/** What differs less from its paper is nothing, also where the paper has no grain. */
const FAINTEST = 5;
/** Text that anybody can read stands out from the grain that often. */
const ABOVE_GRAIN = 2.5;
/** More is no grain. */
const MOST_GRAIN = 24;
/** So many fields in a row are more than a speck or a punched hole. */
const SHORTEST = 4;

/** As a canvas gives them. */
export interface Pixels {
  data: Uint8ClampedArray;
  width: number;
  height: number;
}

export function isBlank(picture: Pixels): boolean {
  const { width, height } = picture;
  const columns = Math.floor(width / FIELD);
  const rows = Math.floor(height / FIELD);
  // A strip is nearly all edge.
  if (Math.min(columns, rows) < 3 * SHORTEST) return false;
  const contrast = Array.from({ length: rows * columns }, (_, at) =>
    contrastIn(picture, (at % columns) * FIELD, Math.floor(at / columns) * FIELD),
  );
  const grain = contrast.toSorted((a, b) => a - b)[Math.floor(contrast.length / 10)] ?? 0;
  const least = FAINTEST + Math.min(grain, MOST_GRAIN) * ABOVE_GRAIN;

  const across = new Uint16Array(rows * columns);
  const down = new Uint16Array(rows * columns);
  for (let row = EDGE; row < rows - EDGE; row++) {
    for (let column = EDGE; column < columns - EDGE; column++) {
      const at = row * columns + column;
      if ((contrast[at] ?? 0) < least) continue;
      across[at] = (across[at - 1] ?? 0) + 1;
      // A page may lie on its side.
      down[at] = (down[at - columns] ?? 0) + 1;
      if (Math.max(across[at] ?? 0, down[at] ?? 0) >= SHORTEST) return false;
    }
  }
  return true;
}

function contrastIn({ data, width }: Pixels, x: number, y: number): number {
  let darkest = 255;
  let lightest = 0;
  for (let row = y; row < y + FIELD; row++) {
    for (let column = x; column < x + FIELD; column++) {
      // Green is nearest to what the eye sees.
      const light = data[(row * width + column) * 4 + 1] ?? 0;
      if (light < darkest) darkest = light;
      if (light > lightest) lightest = light;
    }
  }
  return lightest - darkest;
}
