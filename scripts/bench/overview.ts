// Draws the start page anew after a change, in a firm of real size.

import type { FirmData } from "../../src/core/data/firm.ts";
import { emptyData } from "../../src/core/data/index.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";
import { fillFirm, REAL_SIZE } from "../firm.ts";

declare const KX: Kx;
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const REDRAW = 50;
const TIMES = 40;

export async function bench(): Promise<Ratio[]> {
  const large = fillFirm(emptyData("bau"), { ...REAL_SIZE, docs: 3 * REAL_SIZE.docs });
  // The two run one after the other, and redraw closes its browser before it returns, so the firms
  // never compete for the machine.
  return [
    { name: "a redraw of the start page, of 50 ms", ratio: await redraw(), limit: 1 },
    { name: "the same with three times the documents", ratio: await redraw(large), limit: 1 },
  ];
}

async function redraw(data?: FirmData): Promise<number> {
  const page = await openFirm(data);
  const times = await page.evaluate(async (count) => {
    const results: number[] = [];
    // Changes the last 40 documents one by one and redraws after each. Without data the list stays
    // empty and the ratio becomes 0.
    for (const doc of KX.S.data?.docs.slice(-count) ?? []) {
      for (const item of doc.items) item.price += 1;
      doc.updatedAt = Date.now();
      results.push(await timeOf(KX.app.refreshBanner));
    }
    // In ascending order, because the result is picked by its index: of 40 times it is number 38
    // counted from 0, so a single redraw may be slower.
    return results.sort((a, b) => a - b);
  }, TIMES);
  await page.context().browser()?.close();
  // Only one in twenty takes longer.
  return (times[Math.floor(times.length * 0.95)] ?? 0) / REDRAW;
}
