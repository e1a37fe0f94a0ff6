// The colour profile that PDF/A files carry: sRGB after IEC 61966-2-1, as an ICC profile of version 4.

/** All profile numbers are multiples of 1/65536. */
const ONE = 0x10000;
const fixed = (value: number) => Math.round(value * ONE);

/** The white that profiles refer to (D50). The three colours below add up to exactly this. */
const WHITE = [63190, 65536, 54061];
const RED = [28576, 14581, 912];
const GREEN = [25239, 46983, 6361];
const BLUE = [9375, 3972, 46788];
/** From the white of a screen (D65) to the one above, after Bradford. */
const ADAPTATION = [68674, 1502, -3291, 1939, 64912, -1119, -606, 988, 49262];

/** Brightness of a colour value: ((v + 0.055) / 1.055) ^ 2.4, and v / 12.92 below 0.04045. */
const CURVE = [2.4, 1 / 1.055, 0.055 / 1.055, 1 / 12.92, 0.04045].map(fixed);

export const iccProfile: Uint8Array = writeProfile([
  ["desc", text("sRGB IEC61966-2.1")],
  ["cprt", text("Public domain")],
  ["wtpt", words("XYZ ", 0, ...WHITE)],
  ["chad", words("sf32", 0, ...ADAPTATION)],
  ["rXYZ", words("XYZ ", 0, ...RED)],
  ["gXYZ", words("XYZ ", 0, ...GREEN)],
  ["bXYZ", words("XYZ ", 0, ...BLUE)],
  ["rTRC", words("para", 0, 3 * ONE, ...CURVE)],
  ["gTRC", words("para", 0, 3 * ONE, ...CURVE)],
  ["bTRC", words("para", 0, 3 * ONE, ...CURVE)],
]);

function writeProfile(tags: readonly [tag: string, data: Uint8Array][]): Uint8Array {
  const directory: (string | number)[] = [tags.length];
  let end = 128 + 4 + 12 * tags.length;
  for (const [tag, data] of tags) {
    directory.push(tag, end, data.length);
    end += data.length;
  }
  const header = words(
    ...[end, 0, 0x04200000, "mntr", "RGB ", "XYZ "],
    // Created on 1 January 2026.
    ...[(2026 << 16) | 1, 1 << 16, 0, "acsp"],
    ...[0, 0, 0, 0, 0, 0, 0, ...WHITE],
    ...new Array<number>(12).fill(0),
  );
  const profile = new Uint8Array(end);
  let at = 0;
  for (const part of [header, words(...directory), ...tags.map(([, data]) => data)]) {
    profile.set(part, at);
    at += part.length;
  }
  return profile;
}

/** Signatures of four letters and numbers, four bytes each. */
function words(...values: (string | number)[]): Uint8Array {
  const view = new DataView(new ArrayBuffer(4 * values.length));
  values.forEach((value, i) => {
    if (typeof value === "number") view.setInt32(4 * i, value);
    else for (let c = 0; c < 4; c++) view.setUint8(4 * i + c, value.charCodeAt(c));
  });
  return new Uint8Array(view.buffer);
}

/** One English text in UTF-16, filled up to whole words. */
function text(value: string): Uint8Array {
  const header = words("mluc", 0, 1, 12, "enUS", 2 * value.length, 28);
  const bytes = new Uint8Array(header.length + 4 * Math.ceil(value.length / 2));
  bytes.set(header);
  const view = new DataView(bytes.buffer);
  for (let i = 0; i < value.length; i++) view.setUint16(28 + 2 * i, value.charCodeAt(i));
  return bytes;
}
