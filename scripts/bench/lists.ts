// Opens the lists of a firm with 10,000 documents and 3,000 customers, filters, sorts and searches them.

import { emptyData } from "../../src/core/data/index.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";
import { fillFirm, REAL_SIZE } from "../firm.ts";

declare const KX: Kx;
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const OPENING = 500;
const FILTERING = 50;
const LISTS = ["rechnungen", "angebote", "kunden", "baustellen", "kosten"] as const;
const ROUNDS = 5;

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm(fillFirm(emptyData("bau"), { ...REAL_SIZE, docs: 10_000 }));
  const results = [];
  for (const list of LISTS) {
    const times = await page.evaluate(measureList, { list, rounds: ROUNDS });
    results.push(
      { name: `opening "${list}", of 500 ms`, ratio: times.opening / OPENING, limit: 1 },
      { name: `filtering "${list}", of 50 ms`, ratio: times.filtering / FILTERING, limit: 1 },
    );
  }
  await page.context().browser()?.close();
  return results;
}

/**
 * Runs in the page. The first opening counts, and the slowest filter in its quietest round: other programs on the
 * machine only ever add to it.
 */
async function measureList({ list, rounds }: { list: string; rounds: number }) {
  const measure = async (run: () => void) => {
    await new Promise((resolve) => setTimeout(resolve, 200));
    return timeOf(run);
  };
  const opening = await measure(() => {
    location.hash = `#/${list}`;
    KX.app.render();
  });
  const chips = [...document.querySelectorAll<HTMLElement>(".tools .chip")];
  const best = chips.map(() => Number.POSITIVE_INFINITY);
  for (let round = 0; round < rounds; round++) {
    for (const [i, chip] of chips.entries()) {
      best[i] = Math.min(best[i] ?? 0, await measure(() => chip.click()));
    }
  }
  return { opening, filtering: Math.max(...best) };
}
