// Draws the start page anew after a change, in a firm of real size.

import { emptyData } from "../../src/core/data/index.ts";
import { type Kx, launch, openPage, setUpFirm } from "../../tests/page.ts";
import { fillFirm } from "../firm.ts";

declare const KX: Kx;

const REDRAW = 50;
const TIMES = 40;

export async function bench(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const browser = await launch();
  const page = await openPage(browser);
  await setUpFirm(page, { data: fillFirm(emptyData("bau")) });
  const times = await page.evaluate(async (count) => {
    const results: number[] = [];
    for (const doc of KX.S.data?.docs.slice(-count) ?? []) {
      for (const item of doc.items) item.price += 1;
      const start = performance.now();
      KX.app.refreshBanner();
      await new Promise<void>((done) => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => done();
        requestAnimationFrame(() => port2.postMessage(null));
      });
      results.push(performance.now() - start);
    }
    return results.sort((a, b) => a - b);
  }, TIMES);
  await browser.close();
  // Only one in twenty takes longer.
  const slow = times[Math.floor(times.length * 0.95)] ?? 0;
  return [{ name: "a redraw of the start page, of 50 ms", ratio: slow / REDRAW, limit: 1 }];
}
