// A firm of real size in a browser, and a stopwatch in its page.

import type { Page } from "playwright-core";
import type { FirmData } from "../src/core/data/firm.ts";
import { emptyData } from "../src/core/data/index.ts";
import { launch, openPage, setUpFirm } from "../tests/page.ts";
import { type Program, startProgram } from "../tests/program.ts";
import { fillFirm } from "./firm.ts";

export async function openFirm(data: FirmData = fillFirm(emptyData("bau"))): Promise<Page> {
  const page = await openPage(await launch());
  await setUpFirm(page, { data });
  await page.evaluate(`Object.assign(globalThis, { timeOf: ${timeOf}, frameOf: ${frameOf} })`);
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

/**
 * Stands in the page too: how long a frame takes in which `run` changes something. It begins with the frame, so that
 * nothing waits for the next one.
 */
export function frameOf(run: () => void): Promise<number> {
  return new Promise((done) => {
    requestAnimationFrame(() => {
      const start = performance.now();
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => done(performance.now() - start);
      run();
      port2.postMessage(null);
    });
  });
}

/** The same firm in the program itself. */
export async function startFirm(): Promise<Program> {
  const program = await startProgram();
  await setUpFirm(program.page, { data: fillFirm(emptyData("bau")) });
  await program.page.evaluate(`globalThis.watchStops = ${watchStops}`);
  return program;
}

/** Stands in its page: watches it, and answers its longest stop since it was last asked. */
export function watchStops(): () => number {
  const { port1, port2 } = new MessageChannel();
  let last = performance.now();
  let longest = 0;
  port1.onmessage = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    port2.postMessage(null);
  };
  port2.postMessage(null);
  return () => {
    const stop = longest;
    longest = 0;
    return stop;
  };
}

/** Only one in twenty takes longer. */
export function slow(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length * 0.95)] ?? 0;
}
