// Firms, users and saving in the built page, without the host: the data lie in the browser's own database.

import type { Browser, Page } from "playwright-core";
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { type Kx, launch, openPage } from "./page.ts";

declare const KX: Kx;

const HOUR = 3_600_000;

let browser: Browser;
let page: Page;

beforeAll(async () => {
  browser = await launch();
});
afterAll(() => browser.close());
beforeEach(async () => {
  await page?.context().close();
  page = await openPage(browser);
});

async function reload() {
  await page.reload();
  await page.waitForFunction(() => KX.S.meta !== null);
}

/** Answers the recovery code. */
function setUp(): Promise<string> {
  return page.evaluate(() =>
    KX.session.setup({
      company: { name: "Garten Müller", owner: "Jörg Müller", land: "CH", docLang: "fr" },
      name: "Jörg Müller",
      username: "  Joerg ",
      password: "schöner Garten",
      branch: "garten",
    }),
  );
}

function signIn(password = "schöner Garten", name = "joerg"): Promise<string> {
  return page.evaluate(
    async ([password, name]) => {
      const user = KX.S.meta?.users.find(({ username }) => username === name);
      return KX.session.login(user?.id ?? "", password).then(
        ({ username }) => username,
        (error: Error) => error.message,
      );
    },
    [password, name] as const,
  );
}

test("a firm is set up, opens with its password, and is nowhere readable without", async () => {
  await setUp();
  await page.evaluate(async () => {
    const { data } = KX.S;
    data?.customers.push({ ...KX.db.newCustomer(), notes: "Schlüsselwort Apfelbaum" });
    KX.session.save();
    await KX.session.flush();
  });
  await reload();
  expect(await signIn("schöner garten")).toBe("wrong");
  // The same umlaut as two signs.
  expect(await signIn("scho\u0308ner Garten")).toBe("joerg");
  const found = await page.evaluate(async () => {
    const stored = JSON.stringify([await KX.store.get("data"), await KX.store.get("meta")]);
    const { settings, customers } = KX.S.data ?? {};
    return {
      isReadable: /Apfelbaum|Schl/.test(stored),
      notes: customers?.[0]?.notes,
      company: settings?.company,
      holder: settings?.bank.holder,
      docLang: settings?.docLang,
      firm: KX.profiles.active().name,
    };
  });
  expect(found).toMatchObject({
    isReadable: false,
    notes: "Schlüsselwort Apfelbaum",
    company: { name: "Garten Müller", land: "CH", country: "Schweiz", branch: "garten" },
    holder: "Jörg Müller",
    docLang: "fr",
    firm: "Garten Müller",
  });
  expect(found.company).not.toHaveProperty("docLang");
});

test("a wizard that was left open does not replace the firm", async () => {
  await setUp();
  await expect(setUp()).rejects.toThrow("Diese Firma ist bereits eingerichtet.");
});

test("wrong passwords lock for longer and longer, also across a restart", async () => {
  await page.clock.install();
  await setUp();
  const tries = async () => {
    const answer = await signIn("falsch");
    return [answer, await page.evaluate(() => Math.round(KX.session.lockedFor() / 1000))];
  };
  for (let i = 0; i < 4; i++) expect(await tries()).toEqual(["wrong", 0]);
  for (const seconds of [30, 60, 120, 240, 480, 900, 900]) {
    expect(await tries()).toEqual(["wrong", seconds]);
    expect(await signIn()).toBe("locked");
    if (seconds === 60) await reload();
    await page.clock.fastForward(seconds * 1000);
  }
  expect(await signIn()).toBe("joerg");
  expect(await tries()).toEqual(["wrong", 0]);
});

test("the recovery code opens the firm however it is typed, and a new one replaces it", async () => {
  const code = await setUp();
  expect(code).toMatch(/^([A-HJ-NP-Z2-9]{4}-){5}[A-HJ-NP-Z2-9]{4}$/);
  const recover = (typed: string, password: string) =>
    page.evaluate(
      ([typed, password]) =>
        KX.session.recover(typed, KX.S.meta?.users[0]?.id ?? "", password).then(
          () => "ok",
          (error: Error) => error.message,
        ),
      [typed, password] as const,
    );
  expect(await recover(code.toLowerCase().replaceAll("-", " "), "neu 1")).toBe("ok");
  expect(await signIn()).toBe("wrong");
  expect(await signIn("neu 1")).toBe("joerg");
  const next = await page.evaluate(() => KX.session.newRecovery());
  expect(await recover(code, "neu 2")).toBe("wrong");
  expect(await recover(next, "neu 2")).toBe("ok");
  expect(await signIn("neu 2")).toBe("joerg");
});

test("the state of yesterday is kept once in 20 hours, as it was read", async () => {
  await page.clock.install();
  await setUp();
  const kept = () =>
    page.evaluate(async () => {
      const previous = await KX.store.get("data_prev");
      return previous?.iv === (await KX.store.get("data"))?.iv;
    });
  await signIn();
  expect(await kept()).toBe(true);
  await page.evaluate(async () => {
    KX.session.save();
    await KX.session.flush();
  });
  await page.clock.fastForward(19 * HOUR);
  await signIn();
  expect(await kept()).toBe(false);
  await page.clock.fastForward(2 * HOUR);
  await signIn();
  expect(await kept()).toBe(true);
});
