// The built page as a plain file, and a firm in it.

import { join } from "node:path";
import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright-core";
import { buildPageIfOld } from "../scripts/build.ts";
import { ROOT } from "../scripts/tools.ts";

export const ADDRESS = `file://${join(ROOT, "dist/Pelmor.html")}`;
export const PASSWORD = "Kranich14";

export interface Kx {
  S: typeof import("../src/app/state.ts").S;
  app: typeof import("../src/app/app.ts");
  auth: typeof import("../src/app/auth/index.ts");
  backup: typeof import("../src/app/backup.tsx");
  db: typeof import("../src/core/data/index.ts");
  files: typeof import("../src/app/files.ts");
  i18n: typeof import("../src/core/base/i18n.ts");
  profiles: typeof import("../src/app/profiles.ts");
  sec: typeof import("../src/app/sec.ts");
  session: typeof import("../src/app/session.ts");
  store: typeof import("../src/app/store.ts");
  ui: typeof import("../src/app/ui/index.tsx");
}

export async function launch(): Promise<Browser> {
  await buildPageIfOld();
  return chromium.launch({ executablePath: "/usr/bin/chromium", args: ["--no-sandbox"] });
}

/** A browser of its own, without any firm; a fault in the page fails the test. */
export async function openPage(
  browser: Browser,
  options: BrowserContextOptions = {},
): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 1460, height: 940 },
    locale: "de-DE",
    ...options,
  });
  const page = await context.newPage();
  page.on("pageerror", (error) => {
    throw error;
  });
  await page.goto(ADDRESS);
  await page.waitForSelector(".gate");
  return page;
}

declare const KX: Kx;

/** Sets a firm up and opens it; answers the recovery code. */
export function setUpFirm(page: Page): Promise<string> {
  return page.evaluate(async (password) => {
    const code = await KX.session.setup({
      company: { name: "Wehnhardt Ausbau", owner: "Maren Wehnhardt", city: "Hamburg" },
      name: "Maren Wehnhardt",
      username: "maren",
      password,
    });
    await KX.app.start();
    return code;
  }, PASSWORD);
}

export async function signIn(page: Page, password = PASSWORD): Promise<void> {
  await page.fill("#pw", password);
  await page.keyboard.press("Enter");
  await page.waitForSelector("#view");
}
