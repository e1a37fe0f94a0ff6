// Opens the lists of a firm with 10,000 documents, 3,000 customers and as many supplier bills, filters, sorts and searches
// them.

import { addDays } from "../../src/core/base/dates.ts";
import type { Bill } from "../../src/core/bills/bill.ts";
import { emptyData } from "../../src/core/data/index.ts";
import { bill } from "../../src/core/documents/fixtures.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";
import { fillFirm, REAL_SIZE } from "../firm.ts";

declare const KX: Kx;
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const OPENING = 500;
const FILTERING = 50;
const LISTS = ["rechnungen", "angebote", "kunden", "baustellen", "kosten", "eingang"] as const;
const ROUNDS = 5;
const BILLS = 3000;

/** Of three years, some with a credit note. */
function billOf(i: number): Bill {
  const date = addDays("2023-04-01", i % 1095);
  const isCredit = i % 20 === 0;
  return bill({
    id: `bill-${i}`,
    ...(isCredit && { kind: "gutschrift", ref: `bill-${i + 1}` }),
    supplier: `Lieferant ${i % 300}`,
    number: `R-${i}`,
    date,
    due: addDays(date, 30),
    review: i % 7 === 0,
  });
}

export async function bench(): Promise<Ratio[]> {
  const firm = fillFirm(emptyData("bau"), { ...REAL_SIZE, docs: 10_000 });
  const page = await openFirm({
    ...firm,
    bills: Array.from({ length: BILLS }, (_, i) => billOf(i)),
  });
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
