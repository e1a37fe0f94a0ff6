/*
 * Holds lohnsteuer2026() against known results: a few single cases, and large reference files if
 * they are there. It also checks that calls do not influence each other, and that the decimals
 * beneath the plan are exact and round in the right direction. Inputs and results of the plan are
 * in cents.
 */
import { existsSync, readFileSync } from "node:fs";
import { describe, expect, test } from "vitest";
import { BD, ROUND_DOWN, ROUND_HALF_UP, ROUND_UP } from "./decimal.ts";
import { type Inputs, lohnsteuer2026 } from "./lohnsteuer2026.ts";

const MONTH = 2;
const WEEK = 3;
const DAY = 4;

/** Single results of the ministry's own calculator, with the church tax of 8 %. */
test.each<[inputs: Partial<Inputs>, tax: number, surcharge: number, church: number]>([
  [{ LZZ: MONTH, RE4: 400_000, ZKF: 1, R: 1 }, 531.83, 0, 23.65],
  [{ LZZ: WEEK, RE4: 150_000, STKL: 3, ZKF: 2, PVA: 1, R: 1 }, 173.48, 0, 5.74],
  [{ LZZ: DAY, RE4: 30_000, PVZ: 1 }, 73.75, 2.05, 0],
  [{ LZZ: MONTH, RE4: 900_000, STKL: 4, ZKF: 1.5, R: 1 }, 2227.41, 32.77, 157.7],
  [{ LZZ: MONTH, RE4: 300_000, STKL: 5, PVZ: 1, R: 1 }, 625.66, 0, 50.05],
])("the tax on %o", (inputs, tax, surcharge, church) => {
  // The additional contribution stands before the spread, so a row could replace it.
  const { LSTLZZ, SOLZLZZ, BK } = lohnsteuer2026({ KVZ: 2.9, ...inputs });
  // BK is only the base, so the rate is applied here and cut to whole cents.
  expect([LSTLZZ / 100, SOLZLZZ / 100, Math.trunc(BK * 0.08) / 100]).toEqual([
    tax,
    surcharge,
    church,
  ]);
});

test("a call leaves nothing behind for the next", () => {
  const wage = { LZZ: MONTH, RE4: 400_000 };
  const alone = lohnsteuer2026(wage);
  // Other payments take the extra path through MSONST, which writes over results already found;
  // those must belong to this call alone.
  const bonus = lohnsteuer2026({ ...wage, JRE4: 4_800_000, SONSTB: 500_000 });
  expect(bonus.STS).toBeGreaterThan(0);
  expect(lohnsteuer2026(wage)).toEqual(alone);
  expect(new Set(Object.values(lohnsteuer2026()))).toEqual(new Set([0]));
});

test("decimals are exact, and round as they are told", () => {
  const [one, three, eight] = [BD.of(1), BD.of(3), BD.of(8)];
  expect(BD.of(0.1).add(BD.of(0.2))).toEqual(BD.of(0.3));
  expect(one.divide(eight)).toEqual(BD.of(0.125));
  // An endless quotient is cut after 40 decimals.
  expect(one.divide(three)).toEqual(new BD(BigInt("3".repeat(40)), 40));
  expect(() => one.divide(BD.of(0))).toThrow("Division durch 0");
  const whole = (number: number, mode: Parameters<BD["setScale"]>[1]) =>
    BD.of(number).setScale(0, mode).toNumber();
  // Up means away from zero, so -2.01 becomes -3.
  expect([2.01, -2.01].map((n) => whole(n, ROUND_UP))).toEqual([3, -3]);
  expect(whole(-2.99, ROUND_DOWN)).toBe(-2);
  expect([2.5, -2.5, 2.49].map((n) => whole(n, ROUND_HALF_UP))).toEqual([3, -3, 2]);
});

/** The official check tables and cases that the plan itself was run for lie beside the project. */
const REFERENCE = new URL("../../../../shared/data/wage-tax/", import.meta.url);

// The files are read inside the tests, so a missing folder skips them and does not fail while they
// are collected.
describe.skipIf(!existsSync(REFERENCE))("the reference data", () => {
  const lines = (name: string) =>
    readFileSync(new URL(name, REFERENCE), "utf8").trim().split(/\r?\n/);

  test("every line of the official check tables", () => {
    // The first line holds the headings.
    const rows = lines("check-tables-2026.csv").slice(1);
    expect(rows).toHaveLength(86);
    const found = rows.map((row) => {
      const [table, wage] = row.split(",");
      const taxes = [1, 2, 3, 4, 5, 6].map((STKL) => {
        // Cents of a month: 500 € in class 3, nothing in class 6, 300 € in the others.
        const PKPV = STKL === 3 ? 50_000 : STKL === 6 ? 0 : 30_000;
        const insured =
          table === "general"
            ? { KVZ: 2.9, PVZ: STKL === 2 ? 0 : 1 }
            : { ALV: 1, KRV: 1, PKV: 1, PKPV };
        // The pay period is left out and so is a year; the table gives wages in euros.
        return lohnsteuer2026({ RE4: Number(wage) * 100, STKL, ...insured }).LSTLZZ / 100;
      });
      // Built like the line in the file, so a wrong tax shows up in a comparison of whole lines.
      return [table, wage, ...taxes].join(",");
    });
    expect(found).toEqual(rows);
  });

  test("all cases that were worked out by the plan", () => {
    const cases = lines("cases-2026.jsonl").map((line) => JSON.parse(line));
    expect(cases).toHaveLength(600);
    // The inputs serve as the message, which tells which case failed.
    for (const { in: inputs, out } of cases) expect(lohnsteuer2026(inputs), inputs).toEqual(out);
  });
});
