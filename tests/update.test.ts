// A new version, from the feed to the installer, in the real program.

import { createHash } from "node:crypto";
import { once } from "node:events";
import { existsSync, mkdtempSync, readFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, expect, test } from "vitest";
import { openWebServer } from "../desktop/testing/web.ts";
import { type Kx, PASSWORD, setUpFirm, signIn, topDialog } from "./page.ts";
import { type Program, startProgram } from "./program.ts";

/**
 * Serves a feed and a fake installer from a test web server, points a started program at them, and
 * follows an update through its banner and loading dialog. The handler reads the test's variables
 * anew at each request, so the same server first sends a damaged file and later the right one.
 * Each download stops partway until sendRest is called. The installer is a shell script that
 * writes its arguments to a file, which shows whether it ran.
 */
declare const KX: Kx & { notify: typeof import("../src/app/frame/notify/index.ts") };

let program: Program | undefined;
afterEach(() => program?.close());

test("one flipped byte is refused; the right file runs once the last change is stored", async () => {
  let installer = Buffer.from("");
  let isDamaged = true;
  let sendRest = () => {};
  const address = await openWebServer((request, response) => {
    if (request.url === "/latest.json") {
      const sha256 = createHash("sha256").update(installer).digest("hex");
      const url = `${address}Setup.exe`;
      response.end(JSON.stringify({ version: "99.0.0", url, sha256, size: installer.length }));
    } else {
      const served = Buffer.from(installer);
      // The last x before the final newline becomes y: the length still matches the feed, so only
      // the checksum gives it away.
      if (isDamaged) served[served.length - 2] = 0x79;
      response.write(served.subarray(0, 1_000_000));
      sendRest = () => response.end(served.subarray(1_000_000));
    }
  });
  const home = mkdtempSync(join(tmpdir(), "pelmor-test-"));
  // The installer is stored in the system's temporary folder.
  program = await startProgram({ home, env: { PELMOR_UPDATE_FEED: address, TMPDIR: home } });
  const { page, host } = program;
  const note = join(home, "installed");
  installer = Buffer.from(`#!/bin/sh\necho "$@" > "${note}"\n# ${"x".repeat(2_000_000)}\n`);
  await setUpFirm(page);
  const band = page.locator("#upd-banner");
  const look = async () => {
    await page.evaluate(() => KX.notify.checkUpdate());
    return band.textContent();
  };
  await expect.poll(look, { timeout: 20_000 }).toContain("Neue Version: Pelmor 99.0.0");

  const loading = topDialog(page).getByText(/^Wird geladen … \d+ %$/);
  await band.getByText("Jetzt aktualisieren").click();
  await loading.waitFor();
  sendRest();
  await band.getByText("Prüfsumme stimmt nicht").waitFor();
  expect(existsSync(note)).toBe(false);
  // Otherwise the next wait for this dialog could be met by the old one.
  await loading.waitFor({ state: "detached" });

  isDamaged = false;
  // Listens before the click, because once would miss an exit that came earlier.
  const ended = once(host, "exit");
  await page.evaluate(() => {
    if (KX.S.data) KX.S.data.settings.company.name = "Kurz vorher geändert";
    // Not flushed here: the change has to be stored on the way to the installer.
    KX.session.save();
  });
  await band.getByText("Erneut versuchen").click();
  await loading.waitFor();
  sendRest();
  await ended;
  expect(readFileSync(note, "utf8")).toBe("/S --force-run\n");

  program = await startProgram({ home });
  await signIn(program.page, PASSWORD);
  expect(await program.page.textContent(".firm b")).toBe("Kurz vorher geändert");
});
