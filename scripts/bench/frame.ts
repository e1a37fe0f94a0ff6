// Types into the search and counts the sidebar anew, in a firm of real size.

import { emptyData } from "../../src/core/data/index.ts";
import { type Kx, launch, openPage } from "../../tests/page.ts";
import { fillFirm } from "../firm.ts";

declare const KX: Kx;

const KEY_PRESS = 50;
const RECOUNT = 100;
const QUERIES = ["müller", "re-2025", "gartenweg 1", "hausverwaltung", "zzz"];

export async function bench(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const browser = await launch();
  const page = await openPage(browser);
  await page.evaluate(
    async (data) => {
      const user = { name: "Maren Wehnhardt", username: "maren", password: "Kranich14" };
      await KX.session.setup({ company: { name: "Wehnhardt Ausbau" }, ...user, data });
      await KX.app.start();
    },
    fillFirm(emptyData("bau")),
  );
  const times = await page.evaluate(async (queries) => {
    const drawn = () =>
      new Promise<void>((done) => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => done();
        requestAnimationFrame(() => port2.postMessage(null));
      });
    const measure = async (run: () => void) => {
      const start = performance.now();
      run();
      await drawn();
      return performance.now() - start;
    };
    const field = document.getElementById("search-in") as HTMLInputElement;
    field.focus();
    const keys: number[] = [];
    for (const query of queries) {
      for (let length = 2; length <= query.length; length++) {
        const type = () => {
          field.value = query.slice(0, length);
          field.dispatchEvent(new Event("input"));
        };
        keys.push(await measure(type));
      }
    }
    const counts: number[] = [];
    for (const doc of KX.S.data?.docs.slice(0, 20) ?? []) {
      doc.notes += ".";
      counts.push(await measure(KX.app.counts));
    }
    return { keys, counts };
  }, QUERIES);
  await browser.close();
  return [
    { name: "a key press in the search, of 50 ms", ratio: slow(times.keys) / KEY_PRESS, limit: 1 },
    { name: "counting the sidebar, of 100 ms", ratio: slow(times.counts) / RECOUNT, limit: 1 },
  ];
}

/** Only one in twenty takes longer. */
function slow(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length * 0.95)] ?? 0;
}
