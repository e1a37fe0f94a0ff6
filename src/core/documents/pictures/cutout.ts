// Takes an object off its plain background. The background becomes white like the paper, because a PDF/A file for the
// archive shows no transparency.

export interface Pixels {
  /** Red, green, blue and alpha of each pixel, row by row. */
  data: Uint8ClampedArray;
  width: number;
  height: number;
}

export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** How far a colour may lie from the background's and still belong to it. */
export const STRENGTH = { usual: 38, least: 12, most: 90, step: 2 } as const;

/** More than this of the border in other colours is no plain background. */
const MAX_FAR = 0.35;
const MIN_BACKGROUND = 0.04;
const MAX_BACKGROUND = 0.97;

/** Whitens the background and answers where the object stands; without a plain background nothing changes. */
export function cutOut(pixels: Pixels, strength: number): Box | null {
  const { width, height } = pixels;
  const border = borderPixels(width, height);
  const distance = distanceTo(pixels, medianColour(pixels, border));
  const far = border.filter((at) => distance(at) > 1.5 * strength).length;
  if (far / border.length >= MAX_FAR) return null;

  const mask = fill(pixels, (at) => distance(at) <= strength);
  const object = boxOf(mask, width, height);
  if (!object) return null;
  const share = object.background / (width * height);
  if (share <= MIN_BACKGROUND || share >= MAX_BACKGROUND) return null;

  whiten(pixels, mask, distance, strength);
  return withMargin(object.box, width, height);
}

/** Every second pixel along the four sides. */
function borderPixels(width: number, height: number): number[] {
  const border: number[] = [];
  for (let x = 0; x < width; x += 2) border.push(x, (height - 1) * width + x);
  for (let y = 0; y < height; y += 2) border.push(y * width, y * width + width - 1);
  return border;
}

type Colour = readonly [red: number, green: number, blue: number];

function medianColour({ data }: Pixels, border: readonly number[]): Colour {
  const median = (channel: number) => {
    const values = border.map((at) => data[at * 4 + channel] ?? 0).sort((a, b) => a - b);
    return values[values.length >> 1] ?? 0;
  };
  return [median(0), median(1), median(2)];
}

function distanceTo({ data }: Pixels, [red, green, blue]: Colour): (at: number) => number {
  return (at) => {
    const r = (data[at * 4] as number) - red;
    const g = (data[at * 4 + 1] as number) - green;
    const b = (data[at * 4 + 2] as number) - blue;
    return Math.sqrt(r * r + g * g + b * b);
  };
}

/** Marks what is connected with the border through pixels that pass. */
function fill({ width, height }: Pixels, passes: (at: number) => boolean): Uint8Array {
  const mask = new Uint8Array(width * height);
  const open = new Int32Array(width * height);
  let count = 0;
  const take = (at: number) => {
    if (mask[at] || !passes(at)) return;
    mask[at] = 1;
    open[count++] = at;
  };
  for (let x = 0; x < width; x++) {
    take(x);
    take((height - 1) * width + x);
  }
  for (let y = 0; y < height; y++) {
    take(y * width);
    take(y * width + width - 1);
  }
  while (count > 0) {
    const at = open[--count] as number;
    const x = at % width;
    if (x > 0) take(at - 1);
    if (x < width - 1) take(at + 1);
    if (at >= width) take(at - width);
    if (at < mask.length - width) take(at + width);
  }
  return mask;
}

function boxOf(mask: Uint8Array, width: number, height: number) {
  let [left, top, right, bottom] = [width, height, -1, -1];
  let background = 0;
  for (let y = 0, at = 0; y < height; y++) {
    for (let x = 0; x < width; x++, at++) {
      if (mask[at]) {
        background++;
        continue;
      }
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (right < 0) return null;
  const box: Box = { x: left, y: top, w: right - left + 1, h: bottom - top + 1 };
  return { box, background };
}

/** The object's edge holds some of the background's colour and fades into the white. */
function whiten(
  { data, width, height }: Pixels,
  mask: Uint8Array,
  distance: (at: number) => number,
  strength: number,
): void {
  const fade = (at: number, share: number) => {
    for (let i = at * 4; i < at * 4 + 3; i++) {
      const value = data[i] as number;
      data[i] = value + (255 - value) * share;
    }
  };
  for (let y = 0, at = 0; y < height; y++) {
    for (let x = 0; x < width; x++, at++) {
      if (mask[at]) {
        fade(at, 1);
        continue;
      }
      const isEdge =
        (x > 0 && mask[at - 1]) ||
        (x < width - 1 && mask[at + 1]) ||
        (y > 0 && mask[at - width]) ||
        (y < height - 1 && mask[at + width]);
      if (!isEdge) continue;
      const near = 1 - (distance(at) - strength) / (1.2 * strength);
      fade(at, 0.85 * Math.min(1, Math.max(0, near)));
    }
  }
}

function withMargin({ x, y, w, h }: Box, width: number, height: number): Box {
  const margin = Math.round(0.04 * Math.max(w, h)) + 4;
  const left = Math.max(0, x - margin);
  const top = Math.max(0, y - margin);
  return {
    x: left,
    y: top,
    w: Math.min(width, x + w + margin) - left,
    h: Math.min(height, y + h + margin) - top,
  };
}
