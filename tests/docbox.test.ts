// The document box in a test dossier and on the page of a site: filing, versions, expiry, protection, and who may do what.

import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { beforeAll, beforeEach, expect, test } from "vitest";
import { employee, site } from "../src/core/documents/fixtures.ts";
import type { StoredFile } from "../src/core/dossiers/file.ts";
import { buildTestPage, buildTestProgram } from "./buildPage.ts";
import { type Kx, PASSWORD, setUpFirm } from "./page.ts";
import { startProgram } from "./program.ts";
import { closed, dialog, fill, go, lookAt, page, press, toasts, useFirm } from "./screen.ts";

declare const KX: Kx;

let built: string;
beforeAll(async () => {
  built = await buildTestPage("dossiers");
});
// The address is given as a function because built is still empty when this line runs and gets its
// value in beforeAll.
useFirm({}, () => `file://${built}`);

const dossiers = {
  employees: [employee({ id: "e1", lastName: "Hoxha" })],
  sites: [site({ id: "s1", name: "Kranichweg" })],
};
beforeEach(openDossier);

/**
 * showBox belongs to the test page and is unknown to the type checker, so it is called as a
 * string. The desktop test calls this function again for its own window.
 */
async function openDossier(): Promise<void> {
  await page.evaluate("showBox()");
  await fill(dossiers, "/mitarbeiter/e1");
}

const section = (id: string) => page.locator(`.docbox-cat[data-cat="${id}"]`);
const titles = (id: string) => section(id).locator("li .title span").allTextContents();
const stored = (list: "employees" | "sites" = "employees") =>
  page.evaluate((list) => KX.S.data?.[list][0]?.docs ?? [], list) as Promise<StoredFile[]>;

async function pick(id: string, ...names: string[]): Promise<void> {
  // Waits for the chooser before the click, since the event would be missed if it came first. The
  // dialog is left open, for file to confirm or for a test to change.
  const chooser = page.waitForEvent("filechooser");
  await section(id).getByRole("button", { name: "Dokument hinzufügen" }).click();
  const buffer = Buffer.from("Inhalt");
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType: "text/plain", buffer })));
  await dialog().waitFor();
}

async function file(id: string, ...names: string[]): Promise<void> {
  await pick(id, ...names);
  await press("Ablegen");
  // Waiting for the message and then for the dialog to close lets the caller read the stored list
  // at once.
  await expect.poll(toasts).toContainEqual(expect.stringMatching(/abgelegt\.$/));
  await closed();
}

async function choose(title: string, action: string): Promise<void> {
  const row = page.locator(".docbox li", { hasText: title });
  await row.getByRole("button", { name: "Aktionen" }).click();
  await page.getByRole("menuitem", { name: action }).click();
}

test("a new version makes the ones before it earlier, but only once it is stored", async () => {
  await file("vertrag", "Vertrag 2024.txt");
  await pick("vertrag", "Vertrag 2026.txt");
  // The disk is full.
  await page.evaluate(() => {
    // Lets reading go on and makes writing fail, which leaves the page usable while nothing can be
    // stored. The original is kept in this closure, so repair has to be made here, in the page, to
    // put it back.
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (...args) {
      const [, mode] = args;
      if (mode === "readwrite") throw new Error("voll");
      return transaction.apply(this, args);
    };
    Object.assign(window, { repair: () => (IDBDatabase.prototype.transaction = transaction) });
  });
  await press("Ablegen");
  await expect.poll(toasts).toContainEqual(expect.stringContaining("Vertrag 2026.txt: "));
  // The failed attempt must leave the older contract current, or there would be no current version
  // at all.
  expect(await stored()).toMatchObject([{ title: "Vertrag 2024", old: false }]);
  await page.evaluate(() => (window as unknown as { repair(): void }).repair());

  await file("vertrag", "Vertrag 2026.txt");
  expect(await stored()).toMatchObject([{ old: true }, { title: "Vertrag 2026", old: false }]);
  await section("vertrag").getByText("1 frühere Version").click();
  expect(await titles("vertrag")).toEqual(["Vertrag 2026", "Vertrag 2024"]);
  await choose("Vertrag 2024", "Als aktuelle Version markieren");
  // Marking the older one as current does not demote the newer: both are then current.
  expect((await stored()).map(({ old }) => old)).toEqual([false, false]);
});

test("several files take their names and the chosen year, and the box turns to that year", async () => {
  const year = new Date().getFullYear();
  await file("lohn", "Mai.txt");
  await pick("lohn", "a.txt", "b.c.txt");
  // With several files no month is asked for, and they are stored without one; the single file
  // before has one.
  expect(await dialog().getByLabel("Monat").count()).toBe(0);
  await dialog()
    .getByLabel("Jahr")
    .selectOption(String(year - 9));
  await press("Ablegen");
  // Just the last ending is cut off, so b.c.txt becomes b.c. That the two are in view shows that
  // the box has turned to their year.
  await expect.poll(() => titles("lohn")).toEqual(expect.arrayContaining(["a", "b.c"]));
  const [first, ...others] = await stored();
  expect(first?.month).toBeGreaterThan(0);
  expect(others.map(({ year, month }) => [year, month])).toEqual([
    [year - 9, undefined],
    [year - 9, undefined],
  ]);
  await section("lohn").getByLabel("Jahr").selectOption("Alle Jahre");
  expect(await titles("lohn")).toEqual(["Mai", expect.any(String), expect.any(String)]);
});

test("editing keeps a year long past and what others changed meanwhile", async () => {
  await file("lohn", "Juni.txt");
  await page.evaluate(() =>
    Object.assign(KX.S.data?.employees[0]?.docs?.[0] ?? {}, { year: 2003 }),
  );
  await choose("Juni", "Titel, Ablauf und Notiz");
  expect(await dialog().getByLabel("Jahr").inputValue()).toBe("2003");
  await dialog().getByLabel("Titel").fill(" ");
  await dialog().getByLabel("Monat").selectOption("—");
  await dialog().getByLabel("Gültig bis").fill("1.1.2020");
  // The note changes while the dialog still holds the old one. It survives because it was not
  // edited there, while the blank title falls back to "Juni" and the dash removes the month.
  await page.evaluate(() =>
    Object.assign(KX.S.data?.employees[0]?.docs?.[0] ?? {}, { note: "neu" }),
  );
  await press("Speichern");
  const [changed] = await stored();
  expect(changed).toMatchObject({ title: "Juni", year: 2003, expires: "2020-01-01", note: "neu" });
  expect(changed).not.toHaveProperty("month");
  await section("lohn").getByText("abgelaufen seit 01.01.2020").waitFor();

  await choose("Juni", "Titel, Ablauf und Notiz");
  await dialog().getByLabel("Titel").fill("Juli");
  await page.evaluate(() => KX.S.data?.employees.pop());
  await press("Speichern");
  await dialog().getByText("Dieser Eintrag wurde inzwischen gelöscht.").waitFor();
  expect(await dialog().getByLabel("Titel").inputValue()).toBe("Juli");
});

test("contracts ask for the password, and once confirmed they are open for ten minutes", async () => {
  await go("/baustellen/s1");
  await section("vertrag").getByText("Noch nichts abgelegt.").waitFor();
  await file("vertrag", "Werkvertrag.txt");
  expect(await titles("vertrag")).toEqual([]);
  // The clock is replaced before the section is unlocked, so the ten minutes can be run through at
  // once.
  await page.clock.install();
  await section("vertrag").getByRole("button", { name: "Freischalten" }).click();
  await page.clock.runFor(500);
  await dialog().getByLabel("Ihr aktuelles Passwort").fill("falsch");
  await press("Bestätigen");
  await dialog().getByText("Passwort falsch. Bitte erneut versuchen.").waitFor();
  await dialog().getByLabel("Ihr aktuelles Passwort").fill(PASSWORD);
  await page.keyboard.press("Enter");
  await expect.poll(() => titles("vertrag")).toEqual(["Werkvertrag"]);
  // 601,000 ms, one second beyond the ten minutes. The list still shows the button, so the
  // password has to be asked for again at the click.
  await page.clock.runFor(10 * 60_000 + 1000);
  await section("vertrag").getByRole("button", { name: "Öffnen" }).click();
  await dialog().getByText("Geschützte Dokumente ansehen").waitFor();
});

test("who lacks a right sees the name of the category, who only reads opens documents", async () => {
  await file("lohn", "Mai.txt");
  await go("/baustellen/s1");
  await file("other", "Skizze.txt");
  // Changes the role of the signed-in user in memory and goes to the same address again, which
  // draws the page with the new rights.
  const become = (role: string, perms = {}) =>
    page.evaluate(
      ([role, perms]) => {
        Object.assign(KX.S.user ?? {}, { role, perms });
        KX.app.go(location.hash.slice(1));
      },
      [role, perms] as const,
    );
  await become("user");
  // textContent demands a single match, so this also proves that one category and no more is
  // locked.
  expect(await page.locator(".docbox-locked").textContent()).toBe(
    "Verträge und NachträgeNur für berechtigte Personen",
  );
  await become("admin");
  await go("/mitarbeiter/e1?lesen=1");
  expect(await section("lohn").getByRole("button").allTextContents()).toEqual(["Öffnen"]);
});

test("on the desktop documents lie in the firm folder and go with their record", async () => {
  const program = await startProgram({ main: await buildTestProgram(built) });
  // From here on the helpers and page mean the window of the program, so this must come before the
  // firm is set up there.
  lookAt(program.page);
  await setUpFirm(page);
  await openDossier();
  await file("other", "Skizze.txt");
  const folder = join(program.firmFolder, "Personal", "1_Test");
  const [name = ""] = readdirSync(folder);
  expect(readFileSync(join(folder, name), "utf8")).toBe("Inhalt");
  await section("other").getByRole("button", { name: "Öffnen" }).click();
  await expect.poll(() => program.user.seen().join()).toContain(name);
  // The system would say that it has no program for it.
  rmSync(join(folder, name));
  await section("other").getByRole("button", { name: "Öffnen" }).click();
  await expect.poll(toasts).toContain("Datei nicht gefunden");
  // The file is put back so that deleting has something to remove; without it the check below
  // would hold beforehand.
  writeFileSync(join(folder, name), "Inhalt");
  await choose("Skizze", "Löschen");
  await press("Löschen");
  await expect.poll(() => existsSync(join(folder, name))).toBe(false);
  expect(await stored()).toEqual([]);
  await program.close();
});
