// Types into the search and counts the sidebar anew, in a firm of real size.

import { emptyData } from "../../src/core/data/index.ts";
import { type Kx, launch, openPage, setUpFirm } from "../../tests/page.ts";
import { fillFirm } from "../firm.ts";

declare const KX: Kx;

const KEY_PRESS = 50;
const RECOUNT = 100;
const ROUNDS = 5;
const QUERIES = ["müller", "re-2025", "gartenweg 1", "hausverwaltung", "zzz"];

export async function bench(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const browser = await launch();
  const page = await openPage(browser);
  await setUpFirm(page, { data: fillFirm(emptyData("bau")) });
  const times = await page.evaluate(measureFrame, { queries: QUERIES, rounds: ROUNDS });
  await browser.close();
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
  const drawn = () =>
    new Promise<void>((done) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done();
      requestAnimationFrame(() => port2.postMessage(null));
    });
  const measure = async (run: () => void) => {
    await drawn();
    const start = performance.now();
    run();
    await drawn();
    return performance.now() - start;
  };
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
        note(keys, text, await measure(type));
      }
    }
    for (const doc of docs) {
      for (const item of doc.items) item.price += 1;
      // Everything that was worked out before a change is looked at again.
      KX.app.refreshBanner();
      note(counts, doc.id, await measure(KX.app.counts));
    }
  }
  return { key: Math.max(...keys.values()), count: Math.max(...counts.values()) };
}
