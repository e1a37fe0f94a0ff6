// Starts the program as it ships, with a firm of real size, until the login screen is drawn.

import type { ChildProcess } from "node:child_process";
import { once } from "node:events";
import { rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { findBrowser, startBrowser } from "../../desktop/window/browsers.ts";
import { emptyData } from "../../src/core/data/index.ts";
import { setUpFirm } from "../../tests/page.ts";
import { connect, startHost, startProgram } from "../../tests/program.ts";
import type { Ratio } from "../bench.ts";
import { buildDesktop, DESKTOP } from "../build.ts";
import { fillFirm } from "../firm.ts";

const ROUNDS = 8;

export async function bench(): Promise<Ratio[]> {
  const { home, page, quit } = await startProgram();
  await setUpFirm(page, { data: fillFirm(emptyData("bau")) });
  // The firm stays behind in `home`, so each start measured below meets a login screen, not the
  // setup of a new firm.
  await quit();
  await buildDesktop();

  const empty = join(home, "empty.html");
  writeFileSync(empty, "<!doctype html><p>Pelmor</p>");
  const address = pathToFileURL(empty).href;
  const browser = findBrowser() ?? "";
  // With port 0 the browser picks a free one and writes it into its profile, where timeOf looks
  // for it. The empty page has a profile of its own.
  const bare = { browser, page: address, profile: join(home, "empty"), debugPort: "0" };
  const startEmpty = () => startBrowser({ ...bare, width: 1460, height: 940 });
  const startLogin = () => startHost(home, { main: join(DESKTOP, "main.js") });

  const times: { login: number; empty: number }[] = [];
  // Both are started in each round, so that a busy time of the machine hits both.
  for (let round = 0; round < ROUNDS; round++) {
    times.push({
      empty: await timeOf(startEmpty, bare.profile, "p"),
      login: await timeOf(startLogin, join(home, "user-data", "window"), ".gate"),
    });
  }
  // Only now, since both profiles lie in this folder. The retries help where a file is still held
  // for a moment after its process has ended.
  rmSync(home, { recursive: true, force: true, maxRetries: 20, retryDelay: 100 });
  // The quietest round of each: other programs on the machine only ever add to it.
  const best = (name: "login" | "empty") => Math.min(...times.map((time) => time[name]));
  // If the empty page takes 400 ms, the login screen may take 600.
  return [
    {
      name: "start to the login screen, against the same browser with an empty page",
      ratio: best("login") / best("empty"),
      limit: 1.5,
    },
  ];
}

/** Milliseconds until the browser has drawn something in the element. */
async function timeOf(start: () => ChildProcess, profile: string, element: string) {
  const portFile = join(profile, "DevToolsActivePort");
  // The file of the round before would lead to a port that is no longer open.
  rmSync(portFile, { force: true });
  // The time of day, not performance.now(): the end comes from another process, and only this
  // clock is common to both.
  const begin = Date.now();
  const program = start();
  const page = await connect(program, portFile);
  await page.waitForSelector(element);
  const drawn = await page.evaluate(drawnAt, element);
  const session = await page.context().browser()?.newBrowserCDPSession();
  // The wait for the exit is set up before the browser is told to close, so the event can't be
  // missed. The next round starts only when this process is gone.
  await Promise.all([once(program, "exit"), session?.send("Browser.close")]);
  return drawn - begin;
}

/** The browser notes by itself when the largest things on the screen came. */
function drawnAt(element: string): Promise<number> {
  return new Promise((found) => {
    // The element is drawn before this runs, so `buffered` has to bring back the earlier entries.
    // The first one in the element counts, since a promise resolves only once. Time origin plus
    // start time gives the time of day that timeOf subtracts from.
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as (PerformanceEntry & { element?: Element })[]) {
        if (entry.element?.closest(element)) found(performance.timeOrigin + entry.startTime);
      }
    }).observe({ type: "largest-contentful-paint", buffered: true });
  });
}
