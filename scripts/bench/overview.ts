// Draws the start page anew after a change, in a firm of real size.

import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";

declare const KX: Kx;
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const REDRAW = 50;
const TIMES = 40;

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm();
  const times = await page.evaluate(async (count) => {
    const results: number[] = [];
    for (const doc of KX.S.data?.docs.slice(-count) ?? []) {
      for (const item of doc.items) item.price += 1;
      results.push(await timeOf(KX.app.refreshBanner));
    }
    return results.sort((a, b) => a - b);
  }, TIMES);
  await page.context().browser()?.close();
  // Only one in twenty takes longer.
  const slow = times[Math.floor(times.length * 0.95)] ?? 0;
  return [{ name: "a redraw of the start page, of 50 ms", ratio: slow / REDRAW, limit: 1 }];
}
