/*
 * Checks that clean leaves only characters that code can encode, and that width measures them as
 * Helvetica does. The widths are tested once with font files and once without, and both runs must
 * give the same numbers.
 */
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { fontFiles } from "../../../scripts/fontFiles.ts";
import { clean, code, width } from "./fonts.ts";
import { useFonts } from "./ttf.ts";

describe("clean", () => {
  test.each([
    ["nothing", undefined, ""],
    ["a number", 12, "12"],
    ["drawable signs stay", "Größe: 12,50 € – „Öl“ …", "Größe: 12,50 € – „Öl“ …"],
    ["a decomposed letter is composed", "a\u0301", "á"],
    ["a mark without a composed letter goes", "q\u0301", "q"],
    ["letters lose marks that no font code has", "Dvořák, Őr, Ẽ", "Dvorák, Or, E"],
    ["emoji leave one sign, their selectors none", "☀\ufe0f🏠\ufe0f\u200d", "??"],
    ["signs with a plain sister", "\u22125\u202fm \u2713\u25cf\t|", "-5\u00a0m x•    |"],
    [
      "names keep all their letters",
      "Yıldız, Đorđe, Łukasz, STRAẞE",
      "Yildiz, Dorde, Lukasz, STRASSE",
    ],
    ["pasted from a data sheet", "pro\ufb01l \u2300\u2007110, CO₂ ≤ ⅓", "profil Ø 110, CO2 <= 1/3"],
    ["pasted from an offer", "▪ 80 μm\uf0b7 2 MΩ", "• 80 µm• 2 MOhm"],
    ["pasted from an address book", "\ufeff\u202d0171 555\u202c", "0171 555"],
    ["letters that have no like", "Ж한", "??"],
    ["control characters", "a\nb", "a?b"],
  ])("%s", (_, value, expected) => {
    expect(clean(value)).toBe(expected);
  });

  test("gives every character a code", () => {
    // The bars keep neighbours apart: normalizing could otherwise join a combining mark with the
    // letter before it, and the mark would go untested.
    const all = Array.from({ length: 0x3000 }, (_, i) => String.fromCharCode(i)).join("|");
    expect([...clean(all)].filter((char) => code(char) === undefined)).toEqual([]);
  });
});

test("codes are those of Windows-1252", () => {
  const decoder = new TextDecoder("windows-1252");
  const bytes = Array.from({ length: 0xe0 }, (_, i) => i + 0x20);
  // The delete character and the five places that Windows-1252 leaves empty have no code here, so
  // they can't make the round trip from byte to character and back.
  const coded = bytes.filter((byte) => ![0x7f, 0x81, 0x8d, 0x8f, 0x90, 0x9d].includes(byte));
  expect(coded.map((byte) => code(decoder.decode(Uint8Array.of(byte))))).toEqual(coded);
  expect(code("ł")).toBeUndefined();
});

describe.each([
  ["Liberation Sans", fontFiles],
  ["the published metrics", {}],
])("widths from %s", (_, files) => {
  beforeAll(() => useFonts(files));
  // The fonts are shared by the whole module, so the next run must not inherit them.
  afterAll(() => useFonts({}));

  test("are those of Helvetica", () => {
    expect(width("", "R", 10)).toBe(0);
    expect(width(" ", "R", 10)).toBeCloseTo(2.78, 10);
    // At size 1000 the result is the plain sum of the widths: 3279 for the first word, 556 for
    // “à”, 2502 for the price, 556 for the euro sign and three blanks of 278.
    expect(width("Ölfarbe à 12,50 €", "R", 1000)).toBe(7727);
    expect(width("Ölfarbe à 12,50 €", "B", 1000)).toBe(7949);
    expect(width("Ä", "I", 9)).toBe(width("A", "I", 9));
  });
});
