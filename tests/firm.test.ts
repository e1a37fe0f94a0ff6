// A firm in the real program: its data come through whatever happens to window and disk, and nobody else reads them.

import { mkdirSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { afterEach, expect, onTestFinished, test } from "vitest";
import { type Kx, launch, openPage, setUpFirm, signIn } from "./page.ts";
import { type Program, startProgram } from "./program.ts";

declare const KX: Kx;

let program: Program;
afterEach(() => program.close());

async function startFirm(): Promise<Page> {
  program = await startProgram();
  await program.page.waitForSelector(".gate");
  await setUpFirm(program.page);
  return program.page;
}

async function startAgain(): Promise<Page> {
  await program.quit();
  program = await startProgram({ home: program.home });
  await signIn(program.page);
  return program.page;
}

function addCustomer(page: Page, notes: string): Promise<void> {
  return page.evaluate((notes) => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), notes });
    KX.session.save();
  }, notes);
}

const notes = (page: Page) =>
  page.evaluate(() => KX.S.data?.customers.map((customer) => customer.notes));

test("a change made just before the window closes is there after the restart", async () => {
  const page = await startFirm();
  await addCustomer(page, "zuletzt getippt");
  expect(await notes(await startAgain())).toEqual(["zuletzt getippt"]);
});

test("a change that the disk refuses keeps user and window, until it is written", async () => {
  const page = await startFirm();
  // A folder in the way of the file fails for every user, also for one who may do everything.
  const obstacle = join(program.firmFolder, "Daten", "pelmor-daten.json.tmp");
  mkdirSync(obstacle);
  await addCustomer(page, "nicht verlieren");
  const leave = page.evaluate(() => KX.app.logout());
  await page.getByText("Änderungen nicht gespeichert").waitFor();
  await page.getByRole("button", { name: "Zurück" }).click();
  await leave;
  expect(await notes(page)).toEqual(["nicht verlieren"]);
  rmSync(obstacle, { recursive: true });
  expect(await notes(await startAgain())).toEqual(["nicht verlieren"]);
});

test("a backup out of a browser opens on the desktop, with its files in the firm folder", async () => {
  const browser = await launch();
  onTestFinished(() => browser.close());
  const web = await openPage(browser);
  await setUpFirm(web);
  await addCustomer(web, "aus dem Browser");
  await web.evaluate(async () => {
    const file = await KX.files.add("Personal/x", new File(["Vertrag"], "Vertrag.2026.PDF"));
    KX.S.data?.employees.push({ ...KX.db.newEmployee(), docs: [file] });
    KX.session.save();
  });
  const download = web.waitForEvent("download");
  await web.evaluate(() => KX.backup.download());
  const path = await (await download).path();

  const page = await startFirm();
  await addCustomer(page, "wird ersetzt");
  const chosen = page.waitForEvent("filechooser");
  const restored = page.evaluate(() => KX.backup.restoreFromFile()).catch(() => {});
  await (await chosen).setFiles(path);
  await page.getByRole("button", { name: "Wiederherstellen" }).click();
  await restored;
  await signIn(page);
  expect(await notes(page)).toEqual(["aus dem Browser"]);

  const file = () => page.evaluate(() => KX.S.data?.employees[0]?.docs?.[0]);
  await expect.poll(async () => (await file())?.rel).toMatch(/^Personal\/Dokumente\/.+\.pdf$/);
  const { rel = "", title } = (await file()) ?? {};
  expect(title).toBe("Vertrag.2026");
  expect(readFileSync(join(program.firmFolder, rel), "utf8")).toBe("Vertrag");
  await expect
    .poll(() => readdirSync(join(program.firmFolder, "Daten", "Wiederherstellung")))
    .toEqual([]);

  // What was there before is a backup of its own.
  const backups = join(program.firmFolder, "Sicherungen");
  const [kept = ""] = readdirSync(backups).filter((name) => name.includes("vor_Wiederherstellung"));
  await page.evaluate(
    async (text) => {
      const { data } = JSON.parse(text);
      KX.S.meta = JSON.parse(text).meta;
      await KX.store.put("data", data);
      await KX.session.saveMeta();
    },
    readFileSync(join(backups, kept), "utf8"),
  );
  expect(await notes(await startAgain())).toEqual(["wird ersetzt"]);
});
