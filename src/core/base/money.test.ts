/*
 * Checks how amounts and numbers are rounded, written and read back. `setLocale` changes one style
 * that the whole money module shares, so it goes back to DE after each test, and tests that set no
 * country rely on that.
 */
import { afterEach, describe, expect, test } from "vitest";
import { type Cents, cents, fmtMoney, fmtNum, parseNum, rnd, setLocale, toCents } from "./money.ts";

afterEach(() => setLocale("DE"));

const NB = "\u00a0";

describe("money", () => {
  // 0.285 * 100 gives 28.499999999999996 and still has to become 29. `Number` can't read a comma,
  // so unparsed text such as "12,5" counts as 0.
  test.each([
    [0.285, 29],
    [1.005, 101],
    [-2.345, -235],
    ["12.5", 1250],
    ["12,5", 0],
    [undefined, 0],
    [Number.NaN, 0],
  ])("%s units are %d cents", (units, expected) => {
    expect(toCents(units)).toBe(expected);
  });

  test("halves go away from zero, and there is no minus zero", () => {
    expect([rnd(2.5), rnd(-2.5), rnd(-0.2)]).toEqual([3, -3, 0]);
    // 3.87 × 59.95 with 1.05 % off are 22,957.04996 cents; ten thousandths more would be a half.
    expect([rnd(0.49996), rnd(1234567.49999), rnd(0.285 * 100)]).toEqual([0, 1234567, 29]);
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

  test("an amount from another country keeps its currency, and the firm's way of writing its own", () => {
    const amount = cents(123450);
    // The firm is in DE here. CHF is other money and takes the Swiss style, while FR shares the €
    // and so keeps the German one.
    expect([fmtMoney(amount, "CH"), fmtMoney(amount, "FR")]).toEqual([
      `CHF${NB}1'234.50`,
      `1.234,50${NB}€`,
    ]);
  });

  test("an absent amount is shown as zero", () => {
    expect(fmtMoney(undefined as Cents | undefined)).toBe(`0,00${NB}€`);
  });
});

describe("numbers", () => {
  // At three decimals -0.0004 is "0.000", and a zero loses its minus.
  test.each<[unknown, number | undefined, number | undefined, string]>([
    [8.1, 1, undefined, "8,1"],
    [1234.5, undefined, undefined, "1.234,5"],
    [2, 2, 2, "2,00"],
    [-0.0004, undefined, undefined, "0"],
    ["", undefined, undefined, ""],
    ["abc", undefined, undefined, ""],
  ])("%s is shown as it is meant", (value, maxDec, minDec, expected) => {
    expect(fmtNum(value, maxDec, minDec)).toBe(expected);
  });

  test("what is shown is read back", () => {
    for (const country of ["DE", "CH", "FR"]) {
      setLocale(country);
      // `fmtNum` keeps three decimals unless told otherwise, so a value with more would not come
      // back the same.
      for (const value of [0.5, 0.125, 1500, 12345.678, -0.07, -1234.5]) {
        expect(parseNum(fmtNum(value))).toBe(value);
      }
    }
  });
});
