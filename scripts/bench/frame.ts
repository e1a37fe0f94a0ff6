// Types into the search and counts the sidebar anew, in a firm of real size.

import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";

declare const KX: Kx;
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const KEY_PRESS = 50;
const RECOUNT = 100;
const ROUNDS = 5;
const QUERIES = ["müller", "re-2025", "gartenweg 1", "hausverwaltung", "zzz"];

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm();
  const times = await page.evaluate(measureFrame, { queries: QUERIES, rounds: ROUNDS });
  await page.context().browser()?.close();
  return [
    { name: "a key press in the search, of 50 ms", ratio: times.key / KEY_PRESS, limit: 1 },
    { name: "counting the sidebar, of 100 ms", ratio: times.count / RECOUNT, limit: 1 },
  ];
}

/**
 * Runs in the page. The slowest key press counts, and the slowest recount, each in its quietest round: other programs on
 * the machine only ever add to it.
 */
async function measureFrame({ queries, rounds }: { queries: string[]; rounds: number }) {
  const field = document.getElementById("search-in") as HTMLInputElement;
  field.focus();
  const keys = new Map<string, number>();
  const counts = new Map<string, number>();
  const note = (times: Map<string, number>, name: string, time: number) =>
    times.set(name, Math.min(times.get(name) ?? time, time));
  const docs = KX.S.data?.docs.slice(0, 5) ?? [];
  for (let round = 0; round < rounds; round++) {
    for (const query of queries) {
      for (let length = 2; length <= query.length; length++) {
        const text = query.slice(0, length);
        const type = () => {
          field.value = text;
          field.dispatchEvent(new Event("input"));
        };
        note(keys, text, await timeOf(type));
      }
    }
    for (const doc of docs) {
      for (const item of doc.items) item.price += 1;
      // Everything that was worked out before a change is looked at again.
      KX.app.refreshBanner();
      note(counts, doc.id, await timeOf(KX.app.counts));
    }
  }
  return { key: Math.max(...keys.values()), count: Math.max(...counts.values()) };
}
