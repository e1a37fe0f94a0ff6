// The built page as a plain file, and a firm in it.

import { randomUUID } from "node:crypto";
import { rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import {
  type Browser,
  type BrowserContextOptions,
  chromium,
  type LaunchOptions,
  type Page,
} from "playwright-core";
import { buildPageIfOld } from "../scripts/build.ts";
import { ROOT } from "../scripts/tools.ts";
import type { CountryCode } from "../src/core/base/money.ts";
import { accessOf } from "../src/core/data/access.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import type { Meta } from "../src/core/data/meta.ts";

export const ADDRESS = `file://${join(ROOT, "dist/Pelmor.html")}`;
export const PASSWORD = "Kranich14";

export interface Kx {
  S: typeof import("../src/app/base/state.ts").S;
  app: typeof import("../src/app/start/app.ts");
  auth: typeof import("../src/app/start/index.ts");
  backup: typeof import("../src/app/data/backup.tsx");
  cloud: typeof import("../src/app/cloud/index.ts");
  db: typeof import("../src/core/data/index.ts");
  files: typeof import("../src/app/files/index.ts");
  i18n: typeof import("../src/core/base/i18n.ts");
  kept: typeof import("../src/app/base/kept.ts");
  profiles: typeof import("../src/app/data/profiles.ts");
  region: typeof import("../src/core/base/region.ts");
  sec: typeof import("../src/app/base/sec.ts");
  session: typeof import("../src/app/data/session.ts");
  share: typeof import("../src/app/cloud/offers/index.ts");
  store: typeof import("../src/app/data/store.ts");
  ui: typeof import("../src/app/ui/index.tsx");
}

/** The shell is Chromium without its own windows and menus, which cost more time than our page. */
export async function launch(
  name = "chromium-headless-shell",
  options: LaunchOptions = {},
): Promise<Browser> {
  await buildPageIfOld();
  const executablePath = `/usr/bin/${name}`;
  return chromium.launch({ executablePath, args: ["--no-sandbox"], ...options });
}

/** On a busy machine; shorter than the time of a test, so that it tells what was waited for. */
export const PATIENCE = 50_000;

const VIEWPORT = { width: 1460, height: 940 };

/** A fault in the page fails the test. */
function failWith(page: Page): void {
  page.on("pageerror", (error) => {
    throw error;
  });
}

/** A browser of its own, without any firm. */
export async function openPage(
  browser: Browser,
  options: BrowserContextOptions = {},
  address = ADDRESS,
): Promise<Page> {
  const context = await browser.newContext({
    viewport: VIEWPORT,
    locale: "de-DE",
    ...options,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(PATIENCE);
  failWith(page);
  await page.goto(address);
  await loaded(page);
  return page;
}

/** The first screen stands and the program behind it has been read. Call it before `KX` is asked for anything. */
export async function loaded(page: Page): Promise<void> {
  await page.waitForSelector(".gate, .failure, #view");
  await page.waitForFunction(() => "KX" in globalThis);
}

/** The uppermost one, from its first moment on; one that fades out is none any more. */
export const topDialog = (page: Page) => page.locator(".scrim:not([inert]) .dialog");

declare const KX: Kx;
declare const given: HTMLInputElement;

export interface Firm {
  land?: CountryCode;
  /** Its database so far. */
  data?: FirmData;
}

const COMPANY = { name: "Wehnhardt Ausbau", owner: "Maren Wehnhardt", city: "Hamburg" };

/** Sets a firm up and opens it; answers the recovery code. */
export async function setUpFirm(page: Page, { land = "DE", data }: Firm = {}): Promise<string> {
  await loaded(page);
  // A firm of real size is far too much for the pipe that a page is driven through.
  const file = join(tmpdir(), `pelmor-firm-${randomUUID()}.json`);
  writeFileSync(file, JSON.stringify({ data }));
  const browserItself = await page.context().newCDPSession(page);
  const { result } = await browserItself.send("Runtime.evaluate", {
    expression: 'given = Object.assign(document.createElement("input"), { type: "file" })',
  });
  const { objectId = "" } = result;
  await browserItself.send("DOM.setFileInputFiles", { files: [file], objectId });
  const code = await page.evaluate(
    async ({ company, land, password }) => {
      const code = await KX.session.setup({
        company: { ...company, land },
        name: "Maren Wehnhardt",
        username: "maren",
        password,
        ...JSON.parse((await given.files?.[0]?.text()) ?? ""),
      });
      await KX.app.start();
      return code;
    },
    { company: COMPANY, land, password: PASSWORD },
  );
  rmSync(file);
  return code;
}

/**
 * Puts a new firm under a page that has one, as when an older state is loaded: its users and keys stay. False: the page
 * is not in the program any more.
 */
export async function layFirm(
  page: Page,
  meta: Meta,
  { land = "DE", data }: Firm = {},
): Promise<boolean> {
  for (const event of ["dialog", "pageerror"] as const) page.removeAllListeners(event);
  failWith(page);
  if (page.viewportSize()?.width !== VIEWPORT.width) await page.setViewportSize(VIEWPORT);
  return page.evaluate(
    async ({ company, land, meta, access, data = KX.db.emptyData() }) => {
      const { S, app, db, kept, sec, session, store, ui } = KX;
      if (!S.dek || document.querySelector(".lock") || "kxNative" in window) return false;
      for (let top = ui.topModal(); top; top = ui.topModal()) top.close();
      ui.closeMenu();
      // Unsaved work is thrown away, as somebody does who leaves its screen.
      const isLeft = app.guardOk();
      document.querySelector<HTMLElement>(".dialog-foot .danger")?.click();
      if (ui.topModal() || !(await isLeft)) return false;
      // Whatever is still being saved has told so.
      if (!(await session.flush())) return false;
      for (const layer of document.querySelectorAll("#modals > *, #toasts > *")) layer.remove();
      app.setGuard(null);
      kept.forgetKept();
      localStorage.clear();
      sessionStorage.clear();

      Object.assign(data, { access });
      Object.assign(data.settings.company, company);
      db.applyCountry(data, land);
      data.settings.bank.holder = company.owner;
      Object.assign(S, { meta, data, user: meta.users[0] });
      await store.putAll({ meta, data: await sec.encrypt(S.dek, data) });
      await app.setLang(meta.ui.lang);
      app.applyTheme();
      app.shell();
      history.replaceState(null, "", "#");
      app.render();
      return true;
    },
    { company: COMPANY, land, meta, access: accessOf(meta), data },
  );
}

export async function signIn(page: Page, password = PASSWORD): Promise<void> {
  await page.fill("#pw", password);
  await page.keyboard.press("Enter");
  await page.waitForSelector("#view");
}

/** A choice of language or look is stored by itself, a moment after the click. */
export const storedUi = (page: Page) => page.evaluate(async () => (await KX.store.get("meta"))?.ui);
