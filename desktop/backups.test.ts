/*
 * Tests the daily backups through the program's own handlers, on real files in a temporary home.
 * Saving with `store:putAll` is what mostly sets a backup off, and the tests then look at names
 * and contents in the firm's folder and the extra one. The host takes its clock and file system
 * from the test, so days pass and drives fall silent on demand. Dates in the expected names follow
 * from `NOW`, which lies on 2026-03-14 in UTC.
 */
import * as fs from "node:fs/promises";
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { beforeEach, expect, test, vi } from "vitest";
import { newHome } from "./testing/home.ts";
import { NOW, openHost } from "./testing/host.ts";

beforeEach(() => {
  // A folder that can't be written is logged and skipped, which some of these tests bring about on
  // purpose.
  vi.spyOn(console, "error").mockReturnValue();
});

const DAY = 86_400_000;

test("the first save of a UTC day writes a backup that can be restored", async () => {
  const home = await newHome();
  let time = NOW;
  // The clock is passed as a function, so raising `time` later moves the running host to another
  // day.
  const { handlers, close } = await openHost(home, { now: () => time });
  const { backupDir } = await handlers["root:info"]();
  expect(await handlers["backup:now"]()).toBeNull();
  // Without data there is nothing to restore, so a save of meta alone makes no backup, and not
  // even the folder.
  await handlers["store:putAll"]({ meta: { users: ["Ä"], guard: { fails: 4, until: 9 } } });
  await expect(readdir(backupDir)).rejects.toThrow();

  const data = { iv: "a", ct: "b" };
  await handlers["store:putAll"]({ data });
  const file = join(backupDir, "Pelmor_Sicherung_2026-03-14.json");
  const read = async () => JSON.parse(await readFile(file, "utf8"));
  // The meta is that of the earlier save. Its guard is reset from 4 failures to 0, so restoring
  // the file brings back no old lock.
  expect(await read()).toEqual({
    format: "pelmor-backup",
    v: 1,
    createdAt: "2026-03-14T09:30:00.000Z",
    app: "Pelmor 1.36.2",
    firm: "",
    meta: { users: ["Ä"], guard: { fails: 0, until: 0 } },
    data,
  });
  expect((await handlers["root:info"]()).lastDaily).toBe("2026-03-14");

  // A second save on the same day leaves the file alone; asking for a backup explicitly replaces
  // it.
  await handlers["store:putAll"]({ data: "later" });
  expect((await read()).data).toEqual(data);
  expect(await handlers["backup:now"]()).toBe(file);
  expect((await read()).data).toBe("later");

  time += DAY;
  // The language decides the prefix of new files only. The German file of the first day keeps its
  // name.
  await handlers["folders:set"]("fr");
  await handlers["store:putAll"]({ data });
  time += DAY;
  // Nothing was saved on the 16th, so its backup comes from closing.
  await close();
  expect((await readdir((await handlers["root:info"]()).backupDir)).sort()).toEqual([
    "Pelmor_Sauvegarde_2026-03-15.json",
    "Pelmor_Sauvegarde_2026-03-16.json",
    "Pelmor_Sicherung_2026-03-14.json",
  ]);
});

test("only the newest 60 daily backups stay, whatever their language", async () => {
  const { handlers } = await openHost(await newHome());
  const { backupDir } = await handlers["root:info"]();
  await mkdir(backupDir, { recursive: true });
  const prefixes = ["Pelmor_Sicherung_", "Pelmor_Kopje_", "Pelmor_Sauvegarde_"];
  // Ages run from 1 to 61 days and the prefixes take turns. Sorting by whole names would group the
  // files by language, so this order shows that only the date at the end counts.
  const old = Array.from({ length: 61 }, (_, age) => {
    const day = new Date(NOW - (age + 1) * DAY).toISOString().slice(0, 10);
    return `${prefixes[age % 3]}${day}.json`;
  });
  // Neither name fits the pattern of a daily backup: one has a word before the date, the other a
  // further ending. They must stay although their dates are the oldest.
  const foreign = ["Pelmor_Sicherung_Bau_2020-01-01.json", "Pelmor_Kopje_2020-01-01.json.txt"];
  for (const name of [...old, ...foreign]) await writeFile(join(backupDir, name), "");
  await handlers["store:putAll"]({ meta: {}, data: 1 });
  // With today's file there are 62 daily backups. Today's and the 59 youngest others make 60, so
  // those aged 60 and 61 days go.
  const kept = [...old.slice(0, 59), "Pelmor_Sicherung_2026-03-14.json", ...foreign];
  expect((await readdir(backupDir)).sort()).toEqual(kept.sort());
});

test("a computer whose clock is years behind keeps its newest backup", async () => {
  const { handlers } = await openHost(await newHome());
  const { backupDir } = await handlers["root:info"]();
  await mkdir(backupDir, { recursive: true });
  // All 60 files lie at least 400 days ahead, so the new one sorts last, at place 61, and would be
  // cut off if pruning didn't spare the file just written.
  for (let day = 0; day < 60; day++) {
    const name = new Date(NOW + (day + 400) * DAY).toISOString().slice(0, 10);
    await writeFile(join(backupDir, `Pelmor_Sicherung_${name}.json`), "");
  }
  await handlers["store:putAll"]({ meta: {}, data: 1 });
  expect(await readdir(backupDir)).toContain("Pelmor_Sicherung_2026-03-14.json");
});

test("firms of one name share the extra folder without touching each other's files", async () => {
  const home = await newHome();
  const host = await openHost(home);
  const { handlers, user, asked } = host;
  expect(await handlers["backup:chooseExtra"]()).toBe("");
  user.picks = join(home, "USB");
  expect(await handlers["backup:chooseExtra"]()).toBe(user.picks);
  expect(asked[0]).toBe("Zusätzlicher Sicherungsordner (z. B. USB-Stick, OneDrive)");

  const ids = ["main"];
  // The names differ only in case, which would be one folder on many Windows and macOS disks. They
  // are therefore compared without case, and both get their id added.
  for (const name of ["Bau", "BAU"]) {
    ids.push((await handlers["profiles:create"]({ name, demo: false, lang: "de" })).active);
  }
  for (const id of ids) {
    await handlers["profiles:switch"](id);
    host.pageLoaded();
    // Each firm saves its own id as data, so a file that ended up in the wrong folder would be
    // noticed below.
    await handlers["store:putAll"]({ meta: {}, data: id });
  }
  // The first firm goes by its id here and has no namesake, so nothing is added to its folder.
  const folders = ["main", `Bau ${ids[1]}`, `BAU ${ids[2]}`];
  expect((await readdir(user.picks)).sort()).toEqual([...folders].sort());
  for (const [index, folder] of folders.entries()) {
    const file = join(user.picks, folder, "Pelmor_Sicherung_2026-03-14.json");
    expect(JSON.parse(await readFile(file, "utf8")).data).toBe(ids[index]);
  }

  await handlers["backup:clearExtra"]();
  expect((await handlers["root:info"]()).extraBackupDir).toBe("");
});

test("a folder that can't be reached fails neither the save nor the other backup", async () => {
  const home = await newHome();
  const { handlers, user } = await openHost(home);
  // A file where the folder should be makes every write below it fail, on any platform.
  await writeFile(join(home, "USB"), "a file, no folder");
  user.picks = join(home, "USB");
  await handlers["backup:chooseExtra"]();
  expect(await handlers["store:putAll"]({ meta: {}, data: 1 })).toBe(true);
  const { backupDir, lastDaily } = await handlers["root:info"]();
  expect(await readdir(backupDir)).toHaveLength(1);
  // One written file is enough for the day to be noted as backed up.
  expect(lastDaily).toBe("2026-03-14");
});

test("nobody waits for a network drive that is switched off", async () => {
  const home = await newHome();
  const nas = join(home, "NAS");
  let isOff = false;
  // Wraps each function of the file system. Once the drive is off, calls on paths below it return
  // a promise that never settles, as a drive that gives no answer does, while other paths work as
  // usual.
  const silent = new Proxy(fs, {
    get: (target, name) => {
      const call = Reflect.get(target, name);
      return (path: string, ...args: unknown[]) =>
        isOff && path.startsWith(nas) ? new Promise(() => {}) : call(path, ...args);
    },
  });
  const { handlers, user, close } = await openHost(home, { fs: silent });
  user.picks = nas;
  await handlers["backup:chooseExtra"]();
  // Only now, since choosing the folder still needs a drive that answers.
  isOff = true;
  // The real function is kept before it is replaced, or the replacement would call itself without
  // end.
  const { setTimeout: start } = globalThis;
  // Time runs 50 times faster: the 20 seconds a drive gets to answer shrink to 400 milliseconds.
  const timers = vi
    .spyOn(globalThis, "setTimeout")
    .mockImplementation(((run: () => void, ms = 0) => start(run, ms / 50)) as typeof setTimeout);
  await handlers["store:putAll"]({ meta: {}, data: 1 });
  // Closing must come to an end too. If it waited for the drive, the test would run into its own
  // time limit.
  await close();
  timers.mockRestore();
  expect(await readdir((await handlers["root:info"]()).backupDir)).toHaveLength(1);
});
