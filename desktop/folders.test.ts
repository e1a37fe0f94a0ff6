/*
 * Checks how the German paths of a page become places on disk, and what happens to the folders
 * when the firm's language or its location changes. The tests go through the handlers of a host,
 * except the one for slow drives, which asks a `FirmFolder` itself. `failingDisk` asks a callback
 * before disk calls; an error code makes the call fail, null lets it through. The callbacks read
 * variables of their test, so a fault is switched on and off by assigning to them. `user` holds
 * the answers to dialogs, and `asked` records what was opened, shown or asked.
 */
import * as fs from "node:fs/promises";
import { mkdir, open, readdir, readFile, writeFile } from "node:fs/promises";
import { join, relative } from "node:path";
import { beforeEach, expect, test, vi } from "vitest";
import type { JsonBytes } from "../src/core/base/wire.ts";
import { Disk } from "./files.ts";
import type { FirmHost } from "./firm-handlers.ts";
import { FirmFolder } from "./folders.ts";
import { failingDisk } from "./testing/disk.ts";
import { newHome } from "./testing/home.ts";
import { openHost } from "./testing/host.ts";

beforeEach(() => {
  vi.spyOn(console, "warn").mockReturnValue();
});

const text = (bytes: Uint8Array | null) => bytes && Buffer.from(bytes).toString();
/**
 * The store hands out JSON as bytes, so a string comes back with its quotes: '"new"', not "new".
 */
const metaOf = async ({ handlers }: FirmHost) =>
  text(((await handlers["store:get"]("meta")) as JsonBytes).bytes);

test("paths get the folder names of the firm's language, wherever they stand", async () => {
  const home = await newHome();
  const { handlers } = await openHost(home);
  await handlers["folders:init"]("sq");
  const { root, folders } = await handlers["root:info"]();
  expect(root).toBe(join(home, "Documents", "Pelmor", "Firma ime"));
  expect(folders).toMatchObject({ Rechnungen: "Faturat", Export: "Eksporti", Fotos: "Fotot" });

  // A folder with the French name is there already, so `Personal` must lead to it although the
  // firm's language is Albanian.
  await mkdir(join(root, "Personnel"), { recursive: true });
  // The first part is looked up among the top folders, deeper ones among the subfolders. So
  // `Rechnungen` below `Export/DATEV` stays German, while `Fotos` is translated even below the
  // unknown `Belege`. The last part is the file's name and never translated, which is why a file
  // called `Fotos` keeps it. Backslashes and doubled slashes count as one separator.
  const places = [
    ["Rechnungen/2026/R-1.pdf", "Faturat/2026/R-1.pdf"],
    ["\\Baustellen\\B-001//Fotos/a.jpg", "Kantieret/B-001/Fotot/a.jpg"],
    ["Baustellen/B-001/Fotos", "Kantieret/B-001/Fotos"],
    ["Export/DATEV/Rechnungen/x.csv", "Eksporti/DATEV/Rechnungen/x.csv"],
    ["Personal/Müller/Dokumente/x", "Personnel/Müller/Dokumentet/x"],
    ["Belege/Fotos/x", "Belege/Fotot/x"],
  ];
  for (const [path = "", place = ""] of places) {
    expect(await handlers["file:write"](path, path)).toBe(join(root, place));
    expect(await readFile(join(root, place), "utf8")).toBe(path);
    expect(text(await handlers["file:read"](path))).toBe(path);
  }
});

test("a drive that is slow to answer is asked for all folders at once", async () => {
  const asked = new Set<string>();
  const all = Promise.withResolvers<void>();
  const slow = new Proxy(fs, {
    get: (target, name) => {
      if (name !== "stat") return Reflect.get(target, name);
      return async (path: string) => {
        // No `stat` is answered before 11 different paths were asked for, one for each top folder.
        // If `folders()` waited for one folder before asking for the next, the first answer would
        // never come and the test would time out.
        if (asked.add(path).size > 10) all.resolve();
        await all.promise;
        return target.stat(path);
      };
    },
  });
  const folder = new FirmFolder(new Disk(slow), await newHome(), "de");
  const { Rechnungen } = await folder.folders();
  expect(Rechnungen).toBe("Rechnungen");
});

test("a path can't leave the firm folder", async () => {
  const home = await newHome();
  const { handlers } = await openHost(home);
  await writeFile(join(home, "secret.txt"), "secret");
  // From `Documents/Pelmor/Meine Firma`, three steps up lead to the home folder, where
  // `secret.txt` really exists. The second path gets there through a known folder, the third with
  // a backslash, which separates parts on every system.
  for (const path of ["../../../secret.txt", "Rechnungen/../../../../secret.txt", "..\\x"]) {
    for (const answer of [
      handlers["file:read"](path),
      handlers["file:write"](path, ""),
      handlers["file:delete"](path),
      handlers["file:open"](path),
      handlers["root:open"](path),
    ]) {
      await expect(answer).rejects.toThrow("Ungültiger Pfad");
    }
  }
  // The file is still there, and no `Documents` folder was made on the way to the refusals.
  expect(await readdir(home)).toEqual(["AppData", "secret.txt"]);
});

test("files are read, replaced, deleted and shown; only harmless kinds are opened", async () => {
  const { handlers, asked } = await openHost(await newHome());
  const { root } = await handlers["root:info"]();
  const pdf = "Angebote/A-1.pdf";
  expect(await handlers["file:read"](pdf)).toBeNull();
  // Sent at once, as the editor does after every change.
  const versions = ["old", "newer", Uint8Array.of(0, 255)];
  // The writes overlap, yet the last one sent must win, and no temporary file may stay beside the
  // result.
  await Promise.all(versions.map((version) => handlers["file:write"](pdf, version)));
  expect(await handlers["file:read"](pdf)).toEqual(Buffer.of(0, 255));
  expect(await readdir(join(root, "Angebote"))).toEqual(["A-1.pdf"]);

  await handlers["file:open"](pdf);
  // The last extension decides: this one is only shown in its folder, not started.
  await handlers["file:open"]("Angebote/A-1.pdf.exe");
  await handlers["file:show"](pdf);
  await handlers["root:open"]("Baustellen/B-1/Fotos");
  await handlers["root:open"]("");
  expect(asked).toEqual([
    `open ${join(root, pdf)}`,
    `show ${join(root, pdf)}.exe`,
    `show ${join(root, pdf)}`,
    `open ${join(root, "Baustellen/B-1/Fotos")}`,
    `open ${root}`,
  ]);

  expect(await handlers["file:delete"](pdf)).toBe(true);
  // Deleting a file that is already gone counts as success.
  expect(await handlers["file:delete"](pdf)).toBe(true);
  expect(await handlers["file:exists"](pdf)).toBe(false);
});

test("two firms change the language of their folders while a file is open", async () => {
  const home = await newHome();
  let lockedFolder = "nothing";
  const fs = failingDisk((call, path) =>
    call === "rename" && path.endsWith(lockedFolder) ? "EPERM" : null,
  );
  const host = await openHost(home, { fs });
  const { handlers } = host;
  const invoice = "Rechnungen/2026/R-1.pdf";
  const photo = "Baustellen/B-1/Fotos/a.jpg";

  for (const [name, lang] of [
    ["Müller", "de"],
    ["Dupont", "fr"],
  ] as const) {
    await handlers["profiles:create"]({ name, demo: false, lang });
    host.pageLoaded();
    await handlers["store:putAll"]({ meta: name, data: name });
    await handlers["file:write"](invoice, name);
    await handlers["file:write"](photo, name);
  }
  const root = join(home, "Documents", "Pelmor", "Dupont");
  expect((await readdir(root)).sort()).toEqual(["Chantiers", "Données", "Factures", "Sauvegardes"]);

  const opened = await open(join(root, "Factures/2026/R-1.pdf"));
  // Windows refuses to rename a folder with an open file in it, other systems don't. The injected
  // EPERM gives the same result everywhere.
  lockedFolder = "Factures";
  const kept = { ok: false, failed: [join(root, "Factures")] };
  expect(await handlers["folders:set"]("sq")).toEqual(kept);
  expect(await opened.readFile("utf8")).toBe("Dupont");
  await opened.close();
  // One folder that is held doesn't stop the others: `Chantiers` and the `Photos` two levels below
  // it were renamed. The invoice is still found, since a lookup tries the names of the other
  // languages after the wanted one.
  expect(await readdir(join(root, "Kantieret/B-1"))).toEqual(["Fotot"]);
  expect(text(await handlers["file:read"](invoice))).toBe("Dupont");
  expect(text(await handlers["file:read"](photo))).toBe("Dupont");

  lockedFolder = "nothing";
  // The firm has data and a language of its own, so "de" is ignored here. The call only makes up
  // for the rename to Albanian that failed before.
  expect(await handlers["folders:init"]("de")).toBe(true);
  expect((await readdir(root)).sort()).toEqual([
    "Faturat",
    "Kantieret",
    "Kopjet rezervë",
    "Të dhënat",
  ]);
  const restarted = await openHost(home);
  expect(text(await restarted.handlers["file:read"](invoice))).toBe("Dupont");
  expect(await metaOf(restarted)).toBe('"Dupont"');
  const firm = join(home, "Documents", "Pelmor", "Müller");
  expect((await readdir(firm)).sort()).toEqual([
    "Baustellen",
    "Daten",
    "Rechnungen",
    "Sicherungen",
  ]);
});

test("folders are never merged, and an empty one doesn't hide the database", async () => {
  const { handlers } = await openHost(await newHome());
  await handlers["store:putAll"]({ meta: 1 });
  await handlers["file:write"]("Rechnungen/x", "");
  const { root, dbFile } = await handlers["root:info"]();
  // The wanted French names are taken by empty folders, so both German ones must stay and be
  // reported, in the order of the table of top folders.
  for (const name of ["Données", "Factures"]) await mkdir(join(root, name));
  const failed = ["Rechnungen", "Daten"].map((name) => join(root, name));
  expect(await handlers["folders:set"]("fr")).toEqual({ ok: false, failed });
  // The language changes even though renames failed. The database is looked for under each name in
  // turn, so the empty `Données` is passed over and the file in `Daten` found.
  expect(await handlers["root:info"]()).toMatchObject({ dbFile, folderLang: "fr" });
  expect(await handlers["folders:set"]("it" as "fr")).toEqual({ ok: false, failed: [] });
});

test("a planned firm folder follows the language of the screens", async () => {
  const home = await newHome();
  const host = await openHost(home);
  const { handlers } = host;
  const folderIn = async (lang: "de" | "fr" | "sq") => {
    await handlers["folders:init"](lang);
    return relative(join(home, "Documents/Pelmor"), (await handlers["root:info"]()).root);
  };
  expect(await folderIn("fr")).toBe("Mon entreprise");
  // The Albanian name is now taken on disk by a folder of no listed firm, so the planned one gets
  // a number.
  await mkdir(join(home, "Documents/Pelmor/Firma ime"), { recursive: true });
  expect(await folderIn("sq")).toBe("Firma ime 2");

  await handlers["profiles:create"]({ name: "", demo: false, lang: "sq" });
  host.pageLoaded();
  expect(await folderIn("de")).toBe("Neue Firma");
  // With data the firm is no longer just planned: from here on neither its folder nor its language
  // follows the screens.
  await handlers["store:putAll"]({ meta: 1 });
  expect(await folderIn("fr")).toBe("Neue Firma");
  expect(await handlers["root:info"]()).toMatchObject({ folderLang: "de" });
});

test("the firm moves to another folder", async () => {
  const home = await newHome();
  let full = /nothing/;
  const fs = failingDisk((_call, path) => (full.test(path) ? "ENOSPC" : null));
  const host = await openHost(home, { fs });
  const { handlers, user, asked } = host;
  await handlers["store:putAll"]({ meta: "old", data: "old" });
  // The second write leaves a previous version of the database behind, which has to move along
  // too.
  await handlers["store:putAll"]({ meta: "new" });
  for (const name of ["R-1.pdf", "R-2.pdf"]) {
    await handlers["file:write"](`Rechnungen/${name}`, name);
  }
  const { root } = await handlers["root:info"]();

  for (const folder of [null, root, `${root}/.`]) {
    user.picks = folder;
    expect(await handlers["root:change"]()).toEqual({ changed: false });
  }
  user.picks = join(root, "Export");
  await expect(handlers["root:change"]()).rejects.toThrow(/nicht im bisherigen Ordner/);

  // The copy breaks off, and the next one goes on without asking about data.
  const target = join(home, "Neu");
  await mkdir(join(target, "Rechnungen"), { recursive: true });
  await writeFile(join(target, "Rechnungen", "R-1.pdf"), "the user's own");
  user.picks = target;
  // The loop assigns to `full` itself, so the disk first fails at a document and then at the
  // temporary file of the database. Both times the firm must stay where it was.
  for (full of [/R-2\.pdf$/, /Neu.Daten.pelmor-daten.*tmp$/]) {
    await expect(handlers["root:change"]()).rejects.toThrow(/Kein Speicherplatz/);
    expect((await handlers["root:info"]()).root).toBe(root);
  }
  full = /nothing/;
  // The database is copied last, so the broken copies left none in the target. It doesn't pass for
  // a firm, and the move goes on without a question. Files that are already there are kept, as the
  // user's own `R-1.pdf` shows.
  expect(await handlers["root:change"]()).toEqual({ changed: true, root: target });
  expect(text(await handlers["file:read"]("Rechnungen/R-1.pdf"))).toBe("the user's own");
  expect(await readdir(join(target, "Daten"))).toEqual([
    "pelmor-daten.json",
    "pelmor-daten.json.bak",
  ]);
  expect(text(await handlers["file:read"]("Rechnungen/R-2.pdf"))).toBe("R-2.pdf");
  expect(await metaOf(host)).toBe('"new"');
  await expect(handlers["store:putAll"]({ meta: "late" })).rejects.toThrow(/neu/);
  host.pageLoaded();
  await handlers["store:putAll"]({ meta: "moved" });

  // Back to the old folder, whose data are still there.
  user.picks = root;
  expect(await handlers["root:change"]()).toEqual({ changed: false });
  expect(asked.at(-1)).toBe("In diesem Ordner gibt es bereits Daten von Pelmor.");
  user.agrees = true;
  // A folder that holds a firm is taken over as it is, with nothing copied into it. So the store
  // says "new" again, not the "moved" that was written in the other folder.
  expect(await handlers["root:change"]()).toEqual({ changed: true, root });
  expect(await metaOf(host)).toBe('"new"');
});

test("in an empty folder the copied folders get the names of the firm's language", async () => {
  const home = await newHome();
  // `Rechnungen` can't be renamed in the old place but can be in the new one, so the firm moves
  // with a German folder left among its French ones.
  const fs = failingDisk((call, path) =>
    call === "rename" && path.endsWith("Rechnungen") && !path.includes("Neu") ? "EPERM" : null,
  );
  const { handlers, user } = await openHost(home, { fs });
  await handlers["store:putAll"]({ meta: 1 });
  await handlers["file:write"]("Rechnungen/x", "");
  expect(await handlers["folders:set"]("fr")).toMatchObject({ ok: false });
  user.picks = join(home, "Neu");
  await mkdir(user.picks);
  await handlers["root:change"]();
  // The target was empty before the copy, so its folders may be renamed afterwards. In a folder
  // with other contents they would keep the names they came with.
  expect((await readdir(user.picks)).sort()).toEqual(["Données", "Factures"]);
});
