/*
 * Tries the Linux implementation in a throwaway home folder and a stubbed environment, so that the
 * settings and programs of the real desktop have no say. The environment and the folder names are
 * read anew by each call of linux(), which is why the tests call it again after a change.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { linux } from "./linux.ts";

let home: string;
beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), "pelmor-test-"));
  vi.stubEnv("HOME", home);
  vi.stubEnv("XDG_CONFIG_HOME", "");
  vi.stubEnv("PATH", "");
});
afterEach(() => {
  vi.unstubAllEnvs();
  rmSync(home, { recursive: true });
});

test("folders have the names that the desktop gave them", () => {
  // There is no user-dirs.dirs yet, so the usual name applies.
  expect(linux().documents).toBe(join(home, "Documents"));
  mkdirSync(join(home, ".config"));
  // One path is absolute and stays as it is, the other starts with $HOME and has to be expanded.
  const dirs = '# XDG\nXDG_DOWNLOAD_DIR="/srv/Downloads"\nXDG_DOCUMENTS_DIR="$HOME/Dokumente"\n';
  writeFileSync(join(home, ".config", "user-dirs.dirs"), dirs);
  expect(linux()).toMatchObject({
    documents: join(home, "Dokumente"),
    downloads: "/srv/Downloads",
  });
});

test("without a program for dialogs a download never replaces a file, and questions fail", async () => {
  writeFileSync(join(home, "Angebot.pdf"), "");
  // The name is taken, so the number goes in before the ending.
  expect(await linux().saveAs({ name: "Angebot.pdf", folder: home })).toBe(
    join(home, "Angebot 2.pdf"),
  );
  await expect(linux().chooseFolder({ title: "", start: home })).rejects.toThrow("zenity");
  await expect(linux().open(home)).rejects.toMatchObject({ code: "file:program" });
});
