// Measures and colours that all printed sheets share. Letters follow DIN 5008, form B.

import { type Color, H, MM, W } from "../page.ts";

export { H, MM, W };

/** Left and right edge of the text, and the width between them. */
export const ML = 25 * MM;
export const XR = W - 20 * MM;
export const CW = XR - ML;
/** Where the rule of the letter footer stands, and the lowest point of a letter's body. */
export const FOOT_Y = H - 23 * MM;
export const BOTTOM = FOOT_Y - 13;
/** Where the body begins on the pages after the first. */
export const CONT_TOP = 27 * MM;
/** Where a Swiss payment slip begins. */
export const SLIP_TOP = H - 105 * MM;
/** A text of this height may go on over the end of a page. */
export const LONG = (BOTTOM - CONT_TOP) / 4;

export const COL = {
  text: "#1c231f",
  muted: "#5d6862",
  light: "#8b958f",
  line: "#dde3de",
  fold: "#b9c0bb",
  white: "#ffffff",
} as const;

/** For firms whose settings carry no colour. */
export const BRAND = "#2f5e3a";

export function isColor(value: unknown): value is Color {
  return typeof value === "string" && /^#[0-9a-f]{6}$/i.test(value);
}

/** The colour, this fraction of the way towards white. */
export function mix(color: Color, fraction: number): Color {
  return color.replace(/[0-9a-f]{2}/gi, (channel) => {
    const value = Number.parseInt(channel, 16);
    return Math.round(value + (255 - value) * fraction)
      .toString(16)
      .padStart(2, "0");
  });
}
