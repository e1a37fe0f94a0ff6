// The program's one window: a browser already on the computer, in application mode. Another shell could take its
// place behind `AppWindow`.

import type { Readable, Writable } from "node:stream";
import { setTimeout as sleep } from "node:timers/promises";
import { type BrowserOptions, startBrowser } from "./browsers.ts";
import { type Control, Pipe } from "./pipe.ts";

export interface AppWindow {
  /** Restores it when it is minimised. */
  bringToFront(): Promise<void>;
  /** Closes it without asking the page. */
  close(): Promise<void>;
  /** Settles when the window is gone, however that came. */
  readonly closed: Promise<void>;
}

/** `page` is the only address that the window shows. */
export interface WindowOptions extends Omit<BrowserOptions, "width" | "height"> {
  /** Runs in the page before its own code. */
  script: string;
  /** The user wants to close the window, and the page holds it back. */
  onClosing(): void;
}

const SIZE = { width: 1460, height: 940 };
const LEAST = { width: 980, height: 640 };

/** What the browser would ask the user about the program itself: profile photos, news, pasting, the host. */
const PERMISSIONS = [
  "camera",
  "notifications",
  "clipboard-read",
  "local-network-access",
  "loopback-network",
];

export async function openWindow(options: WindowOptions): Promise<AppWindow> {
  const { browser, page, targetId, closed } = await connect({ ...options, ...SIZE });
  const ready = Promise.all([
    page.send("Page.addScriptToEvaluateOnNewDocument", { source: options.script }),
    page.send("Page.enable"),
    refuseOtherPages(page, targetId, options.page),
    nameProgram(browser, page),
    ...PERMISSIONS.map((name) => permit(browser, name)),
  ]);
  answerLeaving(page, targetId, options.onClosing);
  const { windowId } = await browser.send("Browser.getWindowForTarget", { targetId });
  const arrange = (bounds: object) => browser.send("Browser.setWindowBounds", { windowId, bounds });
  await Promise.all([ready, arrange({ windowState: "maximized" })]);
  await makeSureOfScript(page, options.page);

  leaveEmptyPage(page, targetId, options.page);
  keepLeastSize(browser, page, windowId);
  refuseOtherWindows(browser, targetId);
  browser.on("Target.detachedFromTarget", (target) => {
    // Without a display the browser would go on without its window.
    if (target.targetId === targetId) browser.send("Browser.close").catch(() => {});
  });

  return {
    async bringToFront() {
      // Windows lets a program in the background only flash in the taskbar, but restore its own window.
      if (process.platform === "win32") await arrange({ windowState: "minimized" });
      const { bounds } = await browser.send("Browser.getWindowBounds", { windowId });
      if (bounds.windowState === "minimized") await arrange({ windowState: "normal" });
      await page.send("Page.bringToFront");
    },
    async close() {
      // It may have closed meanwhile.
      await browser.send("Target.closeTarget", { targetId }).catch(() => {});
    },
    closed,
  };
}

async function connect(options: BrowserOptions) {
  for (let attempt = 1; ; attempt++) {
    const program = startBrowser(options);
    let complaint = "";
    program.stderr?.on("data", (text) => {
      complaint = `${complaint}${text}`.slice(-2000);
    });
    const exit = new Promise<number | null>((resolve) => {
      program.on("exit", resolve);
      program.on("error", (error) => {
        complaint = error.message;
        resolve(null);
      });
    });
    const pipe = new Pipe(program.stdio[3] as Writable, program.stdio[4] as Readable);
    const browser = pipe.control();
    try {
      const { sessionId, targetInfo } = await firstPage(browser);
      const page = pipe.control(sessionId);
      return { browser, page, targetId: targetInfo.targetId, closed: exit.then(() => {}) };
    } catch {
      // A window of the last run that is still closing takes this one in, and the browser ends at once.
      const isTakenIn = (await exit) === 0 && attempt < 20;
      if (!isTakenIn) throw new Error(`Der Browser startet nicht: ${lastLine(complaint)}`);
      await sleep(250);
    }
  }
}

const lastLine = (text: string) => text.trim().split("\n").at(-1) || "er beendet sich sofort.";

function firstPage(
  browser: Control,
): Promise<{ sessionId: string; targetInfo: { targetId: string } }> {
  return new Promise((resolve, reject) => {
    browser.on("Target.attachedToTarget", resolve);
    const filter = [{ type: "page" }];
    browser
      .send("Target.setAutoAttach", {
        autoAttach: true,
        waitForDebuggerOnStart: false,
        flatten: true,
        filter,
      })
      .catch(reject);
  });
}

/**
 * The browser hears us as soon as it can, which is before the page begins. Waiting for that on an empty page would
 * cost every start a tenth of a second; a page that was faster after all begins anew.
 */
async function makeSureOfScript(page: Control, address: string) {
  const expression = `location.href.startsWith(${JSON.stringify(address)}) && !("kxNative" in window)`;
  const { result } = await page.send("Runtime.evaluate", { expression });
  if (result.value) await page.send("Page.navigate", { url: address });
}

/** Whoever presses Escape while the browser opens or loads anew stops it before the page has begun. */
function leaveEmptyPage(page: Control, frame: string, address: string) {
  let pause = 500;
  let timer: NodeJS.Timeout | undefined;
  const look = () => {
    clearTimeout(timer);
    timer = setTimeout(() => check().catch(() => {}), pause);
  };
  async function check() {
    const expression = `document.readyState === "complete" && !document.getElementById("app")`;
    const { result } = await page.send("Runtime.evaluate", { expression });
    if (!result.value) return;
    // A slow computer may still be about to begin it.
    pause *= 2;
    await page.send("Page.navigate", { url: address });
  }
  page.on("Page.frameStoppedLoading", ({ frameId }) => {
    if (frameId === frame) look();
  });
  look();
}

async function permit(browser: Control, name: string) {
  // Older browsers don't know every name, and don't ask about it either.
  await browser
    .send("Browser.setPermission", { permission: { name }, setting: "granted" })
    .catch(() => {});
}

/** Public services ask which program they answer. */
async function nameProgram(browser: Control, page: Control) {
  const { userAgent } = await browser.send("Browser.getVersion");
  await page.send("Network.setUserAgentOverride", { userAgent: `${userAgent} Pelmor` });
}

async function refuseOtherPages(page: Control, frame: string, address: string) {
  page.on("Fetch.requestPaused", ({ requestId, frameId, request }) => {
    const isAllowed = frameId !== frame || request.url === address;
    const verdict = isAllowed
      ? page.send("Fetch.continueRequest", { requestId })
      : page.send("Fetch.failRequest", { requestId, errorReason: "Aborted" });
    verdict.catch(() => {});
  });
  await page.send("Fetch.enable", { patterns: [{ resourceType: "Document" }] });
}

/** Developer tools and the print preview are windows of other kinds. */
function refuseOtherWindows(browser: Control, own: string) {
  browser.on("Target.attachedToTarget", ({ targetInfo: { targetId } }) => {
    if (targetId !== own) browser.send("Target.closeTarget", { targetId }).catch(() => {});
  });
}

/** A browser window has no least size of its own, so it is put right when the user lets go. */
function keepLeastSize(browser: Control, page: Control, windowId: number) {
  let timer: NodeJS.Timeout | undefined;
  page.on("Page.frameResized", () => {
    clearTimeout(timer);
    timer = setTimeout(() => check().catch(() => {}), 300);
  });
  async function check() {
    const { bounds } = await browser.send("Browser.getWindowBounds", { windowId });
    const { width = 0, height = 0, windowState } = bounds;
    if (windowState !== "normal" || (width >= LEAST.width && height >= LEAST.height)) return;
    await browser.send("Browser.setWindowBounds", {
      windowId,
      bounds: { width: Math.max(width, LEAST.width), height: Math.max(height, LEAST.height) },
    });
  }
}

/** Answers the browser's question whether to leave the page, so that no user sees it. */
function answerLeaving(page: Control, frame: string, onClosing: () => void) {
  let isNavigating = false;
  const starts = ({ frameId }: { frameId: string }) => {
    if (frameId === frame) isNavigating = true;
  };
  const ends = ({ frameId }: { frameId: string }) => {
    if (frameId === frame) isNavigating = false;
  };
  page.on("Page.frameRequestedNavigation", starts);
  page.on("Page.frameStartedNavigating", starts);
  page.on("Page.frameClearedScheduledNavigation", ends);
  page.on("Page.frameStoppedLoading", ends);
  page.on("Page.javascriptDialogOpening", ({ type }) => {
    if (type !== "beforeunload") return;
    // Only the page itself reloads, and it has written everything before.
    page.send("Page.handleJavaScriptDialog", { accept: isNavigating }).catch(() => {});
    if (!isNavigating) onClosing();
  });
}
