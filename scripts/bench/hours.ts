// Types hours into the month of 40 employees.

import { emptyData } from "../../src/core/data/index.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm, slow } from "../benchPage.ts";
import { fillFirm } from "../firm.ts";

declare const KX: Kx;
declare const frameOf: typeof import("../benchPage.ts").frameOf;

/** One frame of the screen. The sums follow in the same one. */
const KEY_PRESS = 16;
const ROUNDS = 5;
const SIZE = { docs: 100, items: 5, customers: 50, sites: 50, employees: 40, months: 12 };
const MONTH = "2026-07";

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm(fillFirm(emptyData("bau"), SIZE));
  await page.evaluate((month) => KX.app.go(`/mitarbeiter?m=${month}`), MONTH);
  await page.waitForSelector(".hours-row");
  const times = await page.evaluate(typeHours, ROUNDS);
  await page.context().browser()?.close();
  return [
    { name: "a key press among 40 × 31 days, of 16 ms", ratio: slow(times) / KEY_PRESS, limit: 1 },
  ];
}

/** Runs in the page. Of each field the quickest round counts: other programs on the machine only ever add to it. */
async function typeHours(rounds: number): Promise<number[]> {
  const fields = document.querySelectorAll<HTMLInputElement>(".hours-row:nth-child(7n) input");
  const times = new Map<HTMLInputElement, number>();
  for (let round = 0; round < rounds; round++) {
    for (const field of fields) {
      field.focus();
      const time = await frameOf(() =>
        document.execCommand("insertText", false, String(6 + round)),
      );
      times.set(field, Math.min(times.get(field) ?? time, time));
    }
  }
  return [...times.values()];
}
