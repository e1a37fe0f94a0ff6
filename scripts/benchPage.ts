// A firm of real size in a browser, and a stopwatch in its page.

import type { Page } from "playwright-core";
import type { FirmData } from "../src/core/data/firm.ts";
import { emptyData } from "../src/core/data/index.ts";
import { launch, openPage, setUpFirm } from "../tests/page.ts";
import { fillFirm } from "./firm.ts";

export async function openFirm(data: FirmData = fillFirm(emptyData("bau"))): Promise<Page> {
  const page = await openPage(await launch());
  await setUpFirm(page, { data });
  await page.evaluate(`globalThis.timeOf = ${timeOf}`);
  return page;
}

/** Stands in the page under its name: milliseconds until all that `run` changes is on the screen. */
export async function timeOf(run: () => void): Promise<number> {
  const drawn = () =>
    new Promise<void>((done) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done();
      requestAnimationFrame(() => port2.postMessage(null));
    });
  await drawn();
  const start = performance.now();
  run();
  await drawn();
  return performance.now() - start;
}
