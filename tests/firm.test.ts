// A firm in the real program: its data come through whatever happens to window and disk, and nobody else reads them.

import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { afterEach, expect, onTestFinished, test } from "vitest";
import { type Kx, launch, loaded, openPage, setUpFirm, signIn, topDialog } from "./page.ts";
import { type Program, startProgram } from "./program.ts";

declare const KX: Kx;

/**
 * The tests share this one variable. Both starters put the running program in it, so the hook
 * below closes the latest one, and the first one has already quit by the time a second is started.
 */
let program: Program;
afterEach(() => program.close());

/**
 * The program is assigned before the firm is set up, so that afterEach can close it even when the
 * setup fails halfway.
 */
async function startFirm(): Promise<Page> {
  program = await startProgram();
  await setUpFirm(program.page);
  return program.page;
}

/**
 * Quitting comes first, so that the last writes are done before the next start reads the same home
 * folder. The page returned is a new one, and pages from before the restart no longer answer.
 */
async function startAgain(): Promise<Page> {
  await program.quit();
  program = await startProgram({ home: program.home });
  await signIn(program.page);
  return program.page;
}

/**
 * The function runs inside the page and sees nothing of the test's scope, so the notes travel as
 * an argument. It calls save without a flush, so a caller may not count on the disk having the
 * customer yet.
 */
function addCustomer(page: Page, notes: string): Promise<void> {
  return page.evaluate((notes) => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), notes });
    KX.session.save();
  }, notes);
}

/**
 * Without open data this gives undefined, not an empty list, so a lost session cannot pass for a
 * firm without customers.
 */
const notes = (page: Page) =>
  page.evaluate(() => KX.S.data?.customers.map((customer) => customer.notes));

test("what was typed just before the window closes is there after the restart", async () => {
  const page = await startFirm();
  await page.evaluate(() => KX.app.go("/einstellungen/firma"));
  // Filling with nothing empties the field and leaves the focus in it; the keys that follow go to
  // whatever has the focus. Nothing leaves the field afterwards, so quitting has to pick up the
  // text by itself.
  await page.getByLabel("Inhaber", { exact: true }).fill("");
  await page.keyboard.type("Zuletzt getippt");
  const again = await startAgain();
  expect(await again.evaluate(() => KX.S.data?.settings.company.owner)).toBe("Zuletzt getippt");
});

test("what is typed is readable in no file that the program or its window writes", async () => {
  const page = await startFirm();
  // The words run from Zaunkönig0 to Zaunkönig19. Seven fields take the first seven by shift, and
  // the remaining thirteen go into the notes, joined by spaces.
  const words = Array.from({ length: 20 }, (_, i) => `Zaunkönig${i}`);
  await page.evaluate(() => KX.app.go("/kunden?neu=1"));
  const dialog = topDialog(page);
  const fields = ["title", "firstName", "lastName", "street", "addressExtra", "city", "phone"];
  for (const name of fields) {
    await dialog.locator(`[name=${name}]`).click();
    await page.keyboard.type(words.shift() ?? "");
  }
  await dialog.locator("[name=notes]").click();
  await page.keyboard.type(words.join(" "));
  // The browser notes what stands in the fields every few seconds.
  await page.waitForTimeout(4000);
  await dialog.getByRole("button", { name: "Speichern" }).click();
  await page.locator("h1", { hasText: "Zaunkönig" }).waitFor();
  // Address and title are read now because this page ends with the restart. The title carries the
  // name too, which makes it one more way for the name to reach a file.
  const { href, title } = await page.evaluate(() => ({
    href: location.hash,
    title: document.title,
  }));
  expect(title).toContain("Zaunkönig");

  const again = await startAgain();
  // The hash begins with "#", while go takes the bare path: "#/kunden/1" becomes "/kunden/1".
  await again.evaluate((address) => KX.app.go(address.slice(1)), href);
  await again.locator("h1", { hasText: "Zaunkönig" }).waitFor();
  // The files are searched only after the program has quit, so that what it writes while closing
  // is searched too.
  await program.quit();
  const files = readdirSync(program.home, { recursive: true, encoding: "utf8" });
  // This proves that the search looks in the right place. In an empty or wrong folder the list of
  // readable files would be empty as well, and the test would pass for nothing.
  expect(files.filter((file) => /pelmor-daten|Pelmor_Sicherung/.test(file)).length).toBeGreaterThan(
    1,
  );
  // The ö makes the bytes differ: the nine letters take ten bytes in UTF-8, nine in Latin-1 and
  // eighteen in UTF-16, so each encoding needs its own search.
  const encodings = ["utf8", "utf16le", "latin1"] as const;
  const readable = files.filter((file) => {
    const path = join(program.home, file);
    // A file may vanish between listing and reading; stat then gives undefined instead of
    // throwing. Folders are passed over here as well.
    if (!statSync(path, { throwIfNoEntry: false })?.isFile()) return false;
    const content = readFileSync(path);
    return encodings.some((encoding) => content.includes("Zaunkönig", 0, encoding));
  });
  expect(readable).toEqual([]);
});

test("a change that the disk refuses keeps user and window, until it is written", async () => {
  const page = await startFirm();
  // A folder in the way of the file fails for every user, also for one who may do everything.
  const owner = await page.evaluate(() => window.kxNative?.computerId());
  // The name must match the program's own temporary file exactly, with the first eight characters
  // of the computer's id in it; otherwise the folder stands in nobody's way.
  const temporary = `pelmor-daten.json.${owner?.slice(0, 8)}.tmp`;
  const obstacle = join(program.firmFolder, "Daten", temporary);
  mkdirSync(obstacle);
  await addCustomer(page, "nicht verlieren");
  // The logout is not awaited here, because it stays open until the dialog is answered. Awaiting
  // it at once would block the test before it could click.
  const leave = page.evaluate(() => KX.app.logout());
  await page.getByText("Änderungen nicht gespeichert").waitFor();
  await page.getByRole("button", { name: "Zurück" }).click();
  await leave;
  expect(await notes(page)).toEqual(["nicht verlieren"]);
  // With the way free again, the change kept in memory can be written when startAgain quits the
  // program.
  rmSync(obstacle, { recursive: true });
  const again = await startAgain();
  expect(await notes(again)).toEqual(["nicht verlieren"]);

  mkdirSync(obstacle);
  await addCustomer(again, "darf weg");
  // Quitting waits for an answer in the same way, so its promise is kept and awaited only after
  // the click that gives up the change.
  const closed = program.quit();
  await again.getByRole("button", { name: "Änderungen verwerfen" }).click();
  await closed;
});

test("a damaged firm opens as it was before, and otherwise out of a backup", async () => {
  const first = await startFirm();
  await addCustomer(first, "noch da");
  // Both versions of the file have it.
  for (let write = 0; write < 2; write++) {
    // Each round awaits its flush, so that the second save is not swallowed by the first and the
    // customer is in both the file and its .bak.
    await first.evaluate(async () => {
      KX.session.save();
      await KX.session.flush();
    });
  }
  await program.quit();
  const folder = join(program.firmFolder, "Daten");
  const file = join(folder, "pelmor-daten.json");
  const versions = [file, `${file}.bak`];
  // Older programs wrote no checksum: only the password tells that a letter of the data is another one.
  for (const version of versions) {
    const text = readFileSync(version, "utf8");
    const older = text.replace(/,"mark":"[^"]+"/, "").replace(/,"sum":"\w+"}$/, "}");
    writeFileSync(version, older);
  }
  // The lookbehind finds the start of the encrypted text and swaps nine characters for nine
  // others. Length and JSON stay intact, so the file can still be parsed and the damage shows only
  // on decrypting.
  const damaged = readFileSync(file, "utf8").replace(
    /(?<="data":{"iv":"[^"]+","ct":").{9}/,
    "x".repeat(9),
  );
  writeFileSync(file, damaged);
  program = await startProgram({ home: program.home });
  await signIn(program.page);
  expect(await notes(program.page)).toEqual(["noch da"]);
  expect(readFileSync(`${file}.defekt`, "utf8")).toBe(damaged);
  await program.quit();

  // A lone brace is not valid JSON. With both versions broken, only a backup can bring the firm
  // back.
  for (const version of versions) writeFileSync(version, "{");
  program = await startProgram({ home: program.home });
  const { page } = program;
  await page.getByRole("button", { name: "Sicherung wiederherstellen" }).click();
  const chosen = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "Aus Sicherungsdatei" }).click();
  const backups = join(program.firmFolder, "Sicherungen");
  // Sorted by name, the first backup is the one restored, and the bytes of the last are
  // remembered. At least two must exist, since without a second one the read would hit the folder
  // itself.
  const [older = "", ...newer] = readdirSync(backups).sort();
  const newest = readFileSync(join(backups, newer.at(-1) ?? ""));
  await (await chosen).setFiles(join(backups, older));
  await page.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
  await signIn(page);
  await topDialog(page).getByText("prüfen Sie die nächste Rechnungsnummer").waitFor();
  expect(await notes(page)).toEqual(["noch da"]);
  expect(readdirSync(folder).filter((name) => name.includes("defekt"))).toHaveLength(3);
  await program.quit();
  // The contents are compared, not the names: restoring an older backup must not cost the newest
  // one, whatever it is called now.
  const kept = readdirSync(backups).map((name) => readFileSync(join(backups, name)));
  expect(kept.some((backup) => backup.equals(newest))).toBe(true);
});

test("backups of the desktop open in a browser, also those taken in the middle of changes", async () => {
  program = await startProgram();
  const { page, firmFolder, home, user } = program;
  const code = await setUpFirm(page);
  const saved = join(home, "Stick.json");
  user.answers(saved);
  await page.evaluate(async () => {
    const add = (i: number) => {
      KX.S.data?.customers.push({ ...KX.db.newCustomer(), notes: String(i) });
      KX.session.save();
    };
    add(0);
    await KX.session.flush();
    let i = 1;
    // The timer adds a customer every 10 ms and flushes when i, already raised, divides by three:
    // first after customer 2, then after 5. No flush is awaited, so the backup falls among running
    // writes.
    const timer = setInterval(() => {
      add(i++);
      if (i % 3 === 0) KX.session.flush();
    }, 10);
    await new Promise((next) => setTimeout(next, 200));
    await KX.backup.download();
    clearInterval(timer);
  });
  const folder = join(firmFolder, "Sicherungen");
  const [daily = ""] = readdirSync(folder).filter((name) => name.startsWith("Pelmor_Sicherung_"));

  const browser = await launch();
  onTestFinished(() => browser.close());
  // Both backups are opened the same way up to the password field; only the way in differs and is
  // passed along. The catch is there because a page that loads anew breaks off a running evaluate.
  const open = async (file: string, signInTo: (web: Page) => Promise<void>) => {
    const web = await openPage(browser);
    const chosen = web.waitForEvent("filechooser");
    const restored = web.evaluate(() => KX.backup.restoreFromFile()).catch(() => {});
    await (await chosen).setFiles(file);
    await web.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
    await restored;
    await web.waitForSelector("#pw");
    await loaded(web);
    await signInTo(web);
    return notes(web);
  };
  const whole = await open(saved, signIn);
  expect(whole?.length).toBeGreaterThan(1);
  // Each note must equal its own index, so a gap, a repeat or a wrong order shows: without "2" the
  // list would have "3" in its place. How many there are depends on timing, hence only more than
  // one.
  expect(whole).toEqual(whole?.map((_, i) => String(i)));
  // The host's own backup is from the first write of the day.
  const first = await open(join(folder, daily), async (web) => {
    // The recovery code from the setup gives the first user a new password, and signing in with
    // that one proves that the code works on a backup too.
    await web.evaluate(
      (code) => KX.session.recover(code, KX.S.meta?.users[0]?.id ?? "", "neu 1234"),
      code,
    );
    await signIn(web, "neu 1234");
  });
  expect(first).toEqual([]);
});

test("a backup out of a browser opens on the desktop, with its files in the firm folder", async () => {
  const browser = await launch();
  onTestFinished(() => browser.close());
  const web = await openPage(browser);
  await setUpFirm(web);
  await addCustomer(web, "aus dem Browser");
  await web.evaluate(async () => {
    // The name has two dots and a capital ending on purpose: only the last part counts as the
    // ending, which gives the title "Vertrag.2026" and a path in small letters, ".pdf".
    const file = await KX.files.add("Personal/x", new File(["Vertrag"], "Vertrag.2026.PDF"));
    KX.S.data?.employees.push({ ...KX.db.newEmployee(), docs: [file] });
    KX.session.save();
  });
  const download = web.waitForEvent("download");
  await web.evaluate(() => KX.backup.download());
  const path = await (await download).path();

  const page = await startFirm();
  await addCustomer(page, "wird ersetzt");
  // He signs in before the screens have been read.
  await page.addInitScript(() => {
    const draw = requestAnimationFrame;
    window.requestAnimationFrame = (run) => (document.getElementById("view") ? draw(run) : 0);
  });
  const chosen = page.waitForEvent("filechooser");
  const restored = page.evaluate(() => KX.backup.restoreFromFile()).catch(() => {});
  await (await chosen).setFiles(path);
  await page.getByRole("button", { name: "Wiederherstellen" }).click();
  await restored;
  await signIn(page);
  expect(await notes(page)).toEqual(["aus dem Browser"]);

  const file = () => page.evaluate(() => KX.S.data?.employees[0]?.docs?.[0]);
  // The path is asked for repeatedly, since the file moves into the firm folder only some time
  // after signing in.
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
  // Data and meta are taken from the same backup and put in place of the present ones. The next
  // start then has to open them with the usual password and find the customer that the restoring
  // replaced.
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
