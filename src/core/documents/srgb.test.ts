/*
 * Reads the finished ICC profile back as raw bytes and holds its numbers against sRGB. A helper
 * looks up a tag in the profile's directory and gives its values as fractions. The first test adds
 * up the three colours, then undoes the white adaptation to compare chromaticities; the second
 * runs colour values through the stored curve.
 */
import { expect, test } from "vitest";
import { iccProfile } from "./srgb.ts";

const view = new DataView(iccProfile.buffer, iccProfile.byteOffset, iccProfile.byteLength);

/** The numbers of a tag, found through the profile's own directory. */
function numbers(tag: string): number[] {
  // The directory follows the 128-byte header and a four-byte count; an entry has 12 bytes: tag,
  // offset, length.
  for (let at = 132; at < 132 + 12 * view.getUint32(128); at += 12) {
    if (String.fromCharCode(...iccProfile.subarray(at, at + 4)) !== tag) continue;
    const start = view.getUint32(at + 4);
    const count = view.getUint32(at + 8) / 4;
    // The first two words are the type's signature and a reserved zero, so slice(2) leaves the
    // values alone.
    return Array.from({ length: count }, (_, i) => view.getInt32(start + 4 * i) / 65536).slice(2);
  }
  throw new Error(`no ${tag}`);
}

test("the colours are those of sRGB, seen under the white of profiles", () => {
  const [red, green, blue] = [numbers("rXYZ"), numbers("gXYZ"), numbers("bXYZ")];
  const white = numbers("wtpt");
  white.forEach((part, i) => {
    const sum = [red, green, blue].reduce((total, colour) => total + (colour[i] ?? 0), 0);
    expect(sum).toBe(part);
  });

  // Chromaticities after IEC 61966-2-1.
  const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0, h = 0, k = 0] = numbers("chad");
  // The adaptation is inverted by cofactors. The determinant cancels out of both chromaticities,
  // so only the brightness is divided by it.
  const determinant = a * (e * k - f * h) - b * (d * k - f * g) + c * (d * h - e * g);
  const onScreen = ([x = 0, y = 0, z = 0]: number[]) => {
    const X = (e * k - f * h) * x + (c * h - b * k) * y + (b * f - c * e) * z;
    const Y = (f * g - d * k) * x + (a * k - c * g) * y + (c * d - a * f) * z;
    const Z = (d * h - e * g) * x + (b * g - a * h) * y + (a * e - b * d) * z;
    const sum = X + Y + Z;
    return [X / sum, Y / sum, Y / determinant];
  };
  const expected = [
    [red, 0.64, 0.33, 0.2126],
    [green, 0.3, 0.6, 0.7152],
    [blue, 0.15, 0.06, 0.0722],
    [white, 0.3127, 0.329, 1],
  ] as const;
  for (const [colour, x, y, brightness] of expected) {
    const [ownX = 0, ownY = 0, own = 0] = onScreen(colour);
    expect(ownX).toBeCloseTo(x, 3);
    expect(ownY).toBeCloseTo(y, 3);
    expect(own).toBeCloseTo(brightness, 3);
  }
});

test.each([
  [0, 0],
  [0.04, 0.003096],
  [0.2, 0.0331048],
  [0.5, 0.2140411],
  [1, 1],
])("a value of %d is as bright as %d", (value, brightness) => {
  for (const tag of ["rTRC", "gTRC", "bTRC"]) {
    const [kind = 0, g = 0, a = 0, b = 0, c = 0, d = 0] = numbers(tag);
    expect(kind).toBe(3);
    // From d upwards the power applies, below it the straight line.
    expect(value >= d ? (a * value + b) ** g : c * value).toBeCloseTo(brightness, 4);
  }
});
