/*
 * Checks the shared helpers for money, numbers, dates, texts and data, largely as tables of input
 * and expected output. The formatters and parseNum work from one locale held in module state, so a
 * test sets a country first or relies on the German one restored after each test. SHA-256 and
 * base64 are compared with Node's own results, and base64 also runs with the native methods
 * switched off.
 */
import { createHash } from "node:crypto";
import { afterEach, describe, expect, test } from "vitest";
import {
  addDays,
  b64ToBytes,
  bytesToB64,
  type Cents,
  cents,
  daysBetween,
  debounce,
  fileSafe,
  fill,
  fmtIban,
  fmtMoney,
  fmtNum,
  ibanValid,
  norm,
  parseNum,
  rnd,
  setLocale,
  sha256,
  stableJSON,
  toCents,
} from "./util.ts";

afterEach(() => setLocale("DE"));

const NB = "\u00a0";

describe("money", () => {
  test.each([
    [0.285, 29],
    [1.005, 101],
    [-2.345, -235],
    ["12.5", 1250],
    ["12,5", 0],
    [undefined, 0],
    [Number.NaN, 0],
  ])("%s units are %d cents", (units, expected) => {
    // 1.005 * 100 gives 100.49999999999999, which rnd first rounds to 100.5 and then to 101.
    // Number() can't read "12,5", so it counts as 0.
    expect(toCents(units)).toBe(expected);
  });

  test("halves go away from zero, and there is no minus zero", () => {
    expect([rnd(2.5), rnd(-2.5), rnd(-0.2)]).toEqual([3, -3, 0]);
  });

  test.each([
    ["DE", `1.234,50${NB}€`, `-0,05${NB}€`],
    ["CH", `CHF${NB}1'234.50`, `CHF${NB}-0.05`],
    ["FR", `1${NB}234,50${NB}€`, `-0,05${NB}€`],
    ["XX", `1.234,50${NB}€`, `-0,05${NB}€`],
  ])("%s writes amounts its way", (country, large, negative) => {
    setLocale(country);
    expect(fmtMoney(cents(123450))).toBe(large);
    expect(fmtMoney(cents(-5))).toBe(negative);
  });

  test("an absent amount is shown as zero", () => {
    expect(fmtMoney(undefined as Cents | undefined)).toBe(`0,00${NB}€`);
  });
});

describe("numbers", () => {
  test.each<[unknown, number | undefined, number | undefined, string]>([
    [8.1, 1, undefined, "8,1"],
    [1234.5, undefined, undefined, "1.234,5"],
    [2, 2, 2, "2,00"],
    [-0.0004, undefined, undefined, "0"],
    ["", undefined, undefined, ""],
    ["abc", undefined, undefined, ""],
  ])("%s is shown as it is meant", (value, maxDec, minDec, expected) => {
    // -0.0004 becomes "0.000" at three decimals; with only zeros left, the sign goes too.
    expect(fmtNum(value, maxDec, minDec)).toBe(expected);
  });

  test.each<[string, number, number]>([
    ["1.234,50 €", 1234.5, 1234.5],
    ["CHF 1'234.50", 1234.5, 1234.5],
    [`1${NB}234,5`, 1234.5, 1234.5],
    ["1,234.56", 1234.56, 1234.56],
    ["1.500", 1500, 1.5],
    ["-12.345.678", -12345678, -12.345],
    ["0.500", 0.5, 0.5],
    ["-0.125", -0.125, -0.125],
    ["19 %", 19, 19],
    ["abc", 0, 0],
    ["", 0, 0],
  ])("%s is read", (text, german, swiss) => {
    expect(parseNum(text)).toBe(german);
    setLocale("CH");
    // With a Swiss decimal point no groups are removed, and parseFloat stops at the second point:
    // "-12.345.678" gives -12.345.
    expect(parseNum(text)).toBe(swiss);
  });

  test("what is shown is read back", () => {
    for (const country of ["DE", "CH", "FR"]) {
      setLocale(country);
      // No value has more than three decimals, since fmtNum rounds there by default and a fourth
      // would not come back.
      for (const value of [0.5, 0.125, 1500, 12345.678, -0.07, -1234.5]) {
        expect(parseNum(fmtNum(value))).toBe(value);
      }
    }
  });
});

describe("days", () => {
  test("clock changes neither add nor take one", () => {
    // Where clocks change on 29 March, these two days last 47 hours; 47 / 24 is about 1.96 and
    // rounds to 2.
    expect(daysBetween("2026-03-28", "2026-03-30")).toBe(2);
    expect(daysBetween("2026-10-26", "2026-10-24")).toBe(-2);
    expect(addDays("2026-03-28", 1)).toBe("2026-03-29");
    expect(addDays("2026-10-25", 1)).toBe("2026-10-26");
  });

  test("months and years roll over", () => {
    expect([addDays("2026-01-31", 1), addDays("2026-03-01", -1), addDays("2026-12-31", 1)]).toEqual(
      ["2026-02-01", "2026-02-28", "2027-01-01"],
    );
  });
});

describe("texts", () => {
  test("placeholders take their value literally, once", () => {
    const values = { betrag: "$& {b}", b: "x", none: null };
    // The value goes in through a callback, so its "$&" is no replacement pattern, and its "{b}"
    // is not scanned again. "{Betrag}" is found in lower case; null and the inherited
    // "constructor" count as absent.
    expect(fill("{betrag} {Betrag} {none} {constructor}", values)).toBe(
      "$& {b} $& {b} {none} {constructor}",
    );
  });

  test("names of files and search forms", () => {
    expect(fileSafe("Größe: 3/4  Müller\u0007 ")).toBe("Größe_34_Müller_");
    expect(fileSafe("x".repeat(99))).toHaveLength(80);
    expect(norm("Größe Café")).toBe("grosse cafe");
  });

  test.each([
    ["de89 3704 0044 0532 0130 00", true],
    ["DE8937040044053201300", false],
    ["DE88370400440532013000", false],
    ["CH9300762011623852957", true],
    ["DEXX370400440532013000", false],
  ])("IBAN %s", (iban, valid) => {
    expect(ibanValid(iban)).toBe(valid);
    expect(fmtIban("ch9300762011623852957")).toBe("CH93 0076 2011 6238 5295 7");
  });
});

describe("data", () => {
  test("SHA-256 agrees with the platform's at every padding length", () => {
    // Each "ä" is two bytes in UTF-8. 63 of them make 126, which leaves no room in the second
    // block for the end mark and the eight length bytes, so a third is added.
    for (const length of [0, 1, 55, 56, 63, 64, 65, 119, 120, 1000]) {
      const text = "ä".repeat(length);
      expect(sha256(text)).toBe(createHash("sha256").update(text).digest("hex"));
    }
  });

  test("canonical JSON ignores the order of members and drops absent ones", () => {
    // Names sort as text, so "10" comes before "9", although the engine lists such keys by their
    // numeric value.
    expect(stableJSON({ b: 1, a: [undefined, "ü"], 10: 0, 9: 0, c: undefined })).toBe(
      '{"10":0,"9":0,"a":[null,"ü"],"b":1}',
    );
  });

  test("base64 goes there and back with and without the platform's help", () => {
    // Longer than the fallback's pieces of 24576 bytes: four full ones and 1697 bytes, so padding
    // may appear only at the very end.
    const bytes = Uint8Array.from({ length: 100_001 }, (_, i) => (i * 7) % 256);
    const expected = Buffer.from(bytes).toString("base64");
    const { toBase64 } = Uint8Array.prototype;
    const { fromBase64 } = Uint8Array;
    try {
      for (const native of [true, false]) {
        if (!native) {
          Object.assign(Uint8Array.prototype, { toBase64: undefined });
          Object.assign(Uint8Array, { fromBase64: undefined });
        }
        expect(bytesToB64(bytes)).toBe(expected);
        expect(Buffer.from(b64ToBytes(expected)).equals(Buffer.from(bytes))).toBe(true);
        expect(() => b64ToBytes("kein*Base64")).toThrow();
      }
    } finally {
      // The prototype is shared with the other tests, so the native methods must go back even when
      // an expectation fails.
      if (toBase64) Object.assign(Uint8Array.prototype, { toBase64 });
      if (fromBase64) Object.assign(Uint8Array, { fromBase64 });
    }
  });

  test("a debounced call runs once, with the last arguments", async () => {
    const runs: string[] = [];
    const call = debounce((text: string) => runs.push(text), 5);
    call("a");
    call("b");
    await new Promise((done) => setTimeout(done, 20));
    call("c");
    call.flush("d");
    call("e");
    call.cancel();
    await new Promise((done) => setTimeout(done, 20));
    // "b" replaces "a" within the 5 ms, flush("d") drops the waiting "c", and cancel drops "e".
    // The second wait would reveal a late "c" or "e".
    expect(runs).toEqual(["b", "d"]);
  });
});
