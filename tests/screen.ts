// What most tests in the browser begin with, and what they do on a screen. Each file of tests has its own.

import type { Browser, Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect } from "vitest";
import type { Role } from "../src/core/data/meta.ts";
import { type Kx, launch, openPage, setUpFirm } from "./page.ts";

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
  afterEach(() => Promise.all(browser.contexts().map((context) => context.close())));
  afterAll(() => browser.close());
}

/** Each test has a page of its own, which no firm is set up in. */
export function usePage(): void {
  useBrowser();
  beforeEach(async () => lookAt(await openPage(browser)));
}

/** Each test begins in a new firm. */
export function useFirm(): void {
  usePage();
  beforeEach(async () => void (await setUpFirm(page)));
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

/** The uppermost one. */
export const dialog = () => page.locator(".scrim.open .dialog").last();
export const press = (name: string) => dialog().getByRole("button", { name, exact: true }).click();
export const closed = () => expect.poll(() => page.locator(".scrim").count()).toBe(0);
