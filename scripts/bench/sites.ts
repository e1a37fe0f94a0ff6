// Opens the busiest of 300 sites: three years of hours by 25 people, 5,000 documents.

import type { FirmData } from "../../src/core/data/firm.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";

declare const KX: Kx & { sites: typeof import("../../src/core/sites/time.ts") };
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const OPENING = 150;
const ROUNDS = 5;

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm();
  const time = await page.evaluate(measure, ROUNDS);
  await page.context().browser()?.close();
  return [{ name: "opening a site, of 150 ms", ratio: time / OPENING, limit: 1 }];
}

/** Runs in the page. The quietest round counts: other programs on the machine only ever add to it. */
async function measure(rounds: number): Promise<number> {
  const hours = new Map<string, number>();
  for (const { e } of KX.sites.entries(KX.S.data as FirmData)) {
    hours.set(e.site ?? "", (hours.get(e.site ?? "") ?? 0) + 1);
  }
  const [[busiest] = []] = [...hours].sort(([, a], [, b]) => b - a);
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < rounds; round++) {
    KX.app.go("/hilfe");
    await new Promise((resolve) => setTimeout(resolve, 200));
    const time = await timeOf(() => KX.app.go(`/baustellen/${busiest}`));
    best = Math.min(best, time);
  }
  return best;
}
