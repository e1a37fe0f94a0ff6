// What most tests in the browser begin with, and what they do on a screen. Each file of tests has its own.

import type { Browser, Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect } from "vitest";
import type { FirmData } from "../src/core/data/firm.ts";
import type { Meta, Role } from "../src/core/data/meta.ts";
import { type Firm, type Kx, launch, layFirm, openPage, setUpFirm, topDialog } from "./page.ts";

declare const KX: Kx;

export let browser: Browser;
/** The page that all below is about. */
export let page: Page;

export function lookAt(other: Page): void {
  page = other;
}

/** The tests share a browser; what one of them leaves open in it is closed. */
export function useBrowser(): void {
  beforeAll(async () => {
    browser = await launch();
  });
  afterEach(() => {
    const left = browser.contexts().filter((context) => context !== shared?.context());
    return Promise.all(left.map((context) => context.close()));
  });
  afterAll(() => {
    shared = undefined;
    return browser.close();
  });
}

/** Each test has a page of its own, which no firm is set up in: for signing in, saving and backups. */
export function usePage(): void {
  useBrowser();
  beforeEach(async () => lookAt(await openPage(browser)));
}

// ---- One page for all tests of a file ----

let shared: Page | undefined;
let meta: Meta | null;

/**
 * Each test begins on the start page of a new firm. They share the page, which takes most of the time: a test that
 * changes more in it than the firm's data calls `leaveTraces`.
 */
export function useFirm(firm: Firm = {}, address?: () => string): void {
  useBrowser();
  beforeEach(async () => {
    if (!shared || !meta || !(await layFirm(shared, meta, firm))) {
      await shared?.context().close();
      shared = await openPage(browser, {}, address?.());
      await setUpFirm(shared, firm);
      meta = await shared.evaluate(() => KX.S.meta);
      watch(shared);
    }
    lookAt(shared);
  });
}

/**
 * The next test gets a new page. For a test that replaces parts of the program, or leaves a search or filter that a
 * screen remembers.
 */
export function leaveTraces(): void {
  meta = null;
}

/** Notes what Playwright can't take back. */
function watch(page: Page): void {
  const lasting = [
    [page, ["addInitScript", "exposeFunction", "emulateMedia", "route"]],
    [page.clock, ["install", "pauseAt", "setFixedTime", "setSystemTime"]],
  ] as const;
  for (const [target, names] of lasting) {
    for (const name of names) {
      const run = Reflect.get(target, name) as (...args: unknown[]) => unknown;
      const noted = (...args: unknown[]) => {
        leaveTraces();
        return run.apply(target, args);
      };
      Object.assign(target, { [name]: noted });
    }
  }
}

/** Puts records into the open firm, in place of all that it has of their kind, and goes to a screen. */
export function fill(records: Partial<FirmData>, address = "/"): Promise<void> {
  return page.evaluate(
    ([records, address]) => {
      Object.assign(KX.S.data ?? {}, records);
      KX.region.set(KX.S.data?.settings ?? "");
      KX.session.save();
      KX.app.shell();
      KX.app.go(address);
    },
    [records, address] as const,
  );
}

/** A name that would run wherever it is taken for markup. */
export const EVIL = `<img src=x onerror=alert(1)>"'&`;

/** The signed-in user has another role from now on. */
export function become(role: Role): Promise<void> {
  return page.evaluate((role) => {
    if (KX.S.user) KX.S.user.role = role;
    KX.app.shell();
    KX.app.render();
  }, role);
}

export const go = (address: string) => page.evaluate((path) => KX.app.go(path), address);
export const texts = (selector: string) => page.locator(selector).allTextContents();
export const toasts = () => texts(".toast p");
export const button = (name: string) => page.getByRole("button", { name, exact: true });
/** The open firm's records as they are now. */
export const data = () => page.evaluate(() => KX.S.data as FirmData);

export const dialog = () => topDialog(page);
/** The first one of the dialog whose label holds these words. */
export const field = (label: string) => dialog().getByLabel(label, { exact: false }).first();
export const press = (name: string) => dialog().getByRole("button", { name, exact: true }).click();
export const closed = () => expect.poll(() => page.locator(".scrim").count()).toBe(0);
