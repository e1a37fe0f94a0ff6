// Backups and stored files in the browser build.

import { readFileSync } from "node:fs";
import { beforeEach, expect, test } from "vitest";
import { newSync } from "../src/core/cloud/sync/state.ts";
import {
  ADDRESS,
  type Kx,
  loaded,
  openPage,
  PASSWORD,
  setUpFirm,
  signIn,
  topDialog,
} from "./page.ts";
import { browser, page, usePage } from "./screen.ts";

declare const KX: Kx;

usePage();
// Vitest runs these hooks in the order they are registered, so whatever usePage prepares comes
// before the firm is set up. The arrow function reads the imported page anew each time, not once
// when the module loads.
beforeEach(() => setUpFirm(page));

test("backups taken while everything changes and is saved open, and fit together", async () => {
  const counts = await page.evaluate(async () => {
    const { data, dek } = KX.S;
    if (!data || !dek) throw new Error("Nobody is signed in.");
    // The backups are collected as promises and not awaited in the loop, so that they are still
    // being built while the next records are added and saved.
    const backups: Promise<Blob>[] = [];
    // Each round adds one customer and one site with no pause between them, so a state with
    // unequal numbers never exists between two steps. Every fifth round also writes at once, and
    // the pauses grow from 20 to 400 milliseconds, so backups and saving meet at different
    // moments.
    for (let i = 1; i <= 20; i++) {
      data.customers.push({ ...KX.db.newCustomer(), notes: String(i) });
      data.sites.push({ ...KX.db.newSite(), notes: String(i) });
      KX.session.save();
      backups.push(KX.backup.build());
      if (i % 5 === 0) KX.session.flush();
      await new Promise((next) => setTimeout(next, i * 20));
    }
    const read = async (blob: Blob) => {
      const backup = JSON.parse(await blob.text());
      if (!KX.backup.valid(backup)) throw new Error("A backup is not valid.");
      // Decrypting with the firm's key shows that the backup opens at all; the two numbers show
      // whether it holds one single state.
      const { customers, sites } = (await KX.sec.decrypt(dek, backup.data)) as typeof data;
      return [customers.length, sites.length];
    };
    // Promise.all keeps the order of the calls, whichever backup is finished first, so the last
    // pair belongs to the last backup.
    return Promise.all((await Promise.all(backups)).map(read));
  });
  expect(counts).toHaveLength(20);
  // A difference here would mean that customers and sites were taken from two different moments.
  for (const [customers, sites] of counts) expect(customers).toBe(sites);
  // The last backup was begun before the flush of its round. It must contain the twentieth records
  // all the same, so a backup can't rely on what has already been written.
  expect(counts.at(-1)).toEqual([20, 20]);
});

const WRAP = { salt: "AAAA", iv: "AAAA", ct: "AAAA", iter: 400_000 };
/**
 * The least that passes as a backup here. The contents open nothing, since the check looks at the
 * form alone. Each faulty case copies this and spoils one thing, so a refusal can be put down to
 * just that.
 */
const GOOD = {
  format: "pelmor-backup",
  meta: { app: "pelmor", users: [{ id: "u", name: "Ute", username: "ute", wrap: WRAP }] },
  data: { iv: "AAAA", ct: "AAAA" },
};

test("only a whole backup replaces a firm", async () => {
  const [user] = GOOD.meta.users;
  const faulty: [name: string, backup: unknown][] = [
    ["nothing", null],
    ["another format", { ...GOOD, format: "pelmor-store" }],
    ["another program's tag", { ...GOOD, meta: { ...GOOD.meta, app: "x" } }],
    ["no users", { ...GOOD, meta: { app: "pelmor" } }],
    ["a user without key", { ...GOOD, meta: { ...GOOD.meta, users: [{ ...user, wrap: null }] } }],
    [
      "a password that is quickly guessed",
      { ...GOOD, meta: { ...GOOD.meta, users: [{ ...user, wrap: { ...WRAP, iter: 1 } }] } },
    ],
    ["no database", { ...GOOD, data: null }],
    ["a database cut off", { ...GOOD, data: { iv: "AAAA", ct: "AAA" } }],
  ];
  const valid = (backup: unknown) => page.evaluate((b) => KX.backup.valid(b), backup);
  // Has to hold first: if the model itself were refused, the refusals below would prove nothing.
  expect(await valid(GOOD)).toBe(true);
  // The name is handed to expect as its message, so a failure tells which case it was.
  for (const [name, backup] of faulty) expect(await valid(backup), name).toBe(false);
  // Whole to look at, but the firm's own key does not open it.
  await page.evaluate(async () => {
    const backup = JSON.parse(await (await KX.backup.build()).text());
    // The new iv is well formed, so the check of the form lets the backup through. The failure
    // comes when the data are opened, and that must happen before anything is replaced.
    await KX.backup.restore({ ...backup, data: { ...backup.data, iv: btoa("twelve bytes") } });
  });
  await page.getByText("Die Datei ist keine gültige Sicherung.").waitFor();
});

test("a backup opens in another browser, with its files and without its lockout", async () => {
  const id = await page.evaluate(async () => {
    const file = await KX.files.add("Personal", new File(["Lohn März"], "Lohn.txt"));
    // The file has to hang on a record, because the other browser looks it up through the
    // employee's documents.
    KX.S.data?.employees.push({ ...KX.db.newEmployee(), docs: [file] });
    KX.session.save();
    // Nine failed tries and a lock of about 1000 seconds. If the backup carried them along, the
    // sign-in in the other browser would be held up.
    if (KX.S.meta) KX.S.meta.guard = { fails: 9, until: Date.now() + 1e6 };
    return file.id;
  });
  const download = page.waitForEvent("download");
  await page.evaluate(() => KX.backup.download());
  const file = await download;
  expect(file.suggestedFilename()).toMatch(
    /^Pelmor_Sicherung_Wehnhardt_Ausbau_\d{4}-\d\d-\d\d_\d{4}\.json$/,
  );
  const text = readFileSync(await file.path(), "utf8");
  // The download has "files" among its parts. The backup from KX.backup.build, used in the next
  // test, leaves their contents out.
  expect(Object.keys(JSON.parse(text))).toEqual(
    "format v createdAt app firm meta data files".split(" "),
  );

  const other = await openPage(browser);
  // Not awaited, because restoring first asks for confirmation. Waiting here would keep the click
  // below from ever happening.
  const restored = other.evaluate((text) => KX.backup.restore(JSON.parse(text)), text);
  await other.getByText("Die Daten werden auf diesem Computer eingerichtet.").waitFor();
  await other.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
  // The page loads anew once the backup is in place, which can break off the running call with an
  // error. Whether it worked is shown by the sign-in that follows.
  await restored.catch(() => {});
  await signIn(other, PASSWORD);
  // Reads the bytes through the program, so both the record and the content must have arrived. If
  // the employee or the document were missing, this would give undefined.
  const content = await other.evaluate(async () => {
    const [file] = KX.S.data?.employees[0]?.docs ?? [];
    return file && [file.id, new TextDecoder().decode(await KX.files.bytes(file))];
  });
  expect(content).toEqual([id, "Lohn März"]);
  await other.context().close();
});

test("files that a backup does not carry are named after the first sign-in", async () => {
  const backup = await page.evaluate(async () => {
    const file = await KX.files.add("Personal", new File(["Lohn März"], "Lohn März.txt"));
    KX.S.data?.employees.push({ ...KX.db.newEmployee(), docs: [file] });
    return (await KX.backup.build()).text();
  });
  const other = await openPage(browser);
  // "void" makes the function return nothing, so evaluate does not wait for the restoring, which
  // goes on until the button is pressed.
  await other.evaluate((text) => void KX.backup.restore(JSON.parse(text)), backup);
  await other.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
  await signIn(other, PASSWORD);
  // The missing file is named by its title, without the ending, so that people know what to look
  // for.
  await other.locator(".dialog", { hasText: "fehlen noch" }).getByText("Lohn März").waitFor();
  await other.getByRole("button", { name: "Verstanden" }).click();
  await other.context().close();
});

test("after a backup is restored no invoice number is given out twice", async () => {
  const backup = await page.evaluate(async () => (await KX.backup.build()).text());
  // Looks at the next number without using it up, so asking changes nothing.
  const next = () => page.evaluate(() => KX.S.data && KX.db.peekNumber(KX.S.data, "rechnung").n);
  // Invoice number 1 is given out after the backup was made. The backup knows nothing of it and by
  // itself would offer 1 again.
  await page.evaluate(async () => {
    if (KX.S.data) KX.db.takeNumber(KX.S.data, "rechnung");
    KX.session.save();
    await KX.session.flush();
  });
  expect(await next()).toBe(2);
  // The second time nobody has signed in since the first. What the first restoring remembered
  // about used numbers must therefore survive being replaced itself.
  for (let times = 1; times <= 2; times++) {
    await page.evaluate((text) => void KX.backup.restore(JSON.parse(text)), backup);
    // The page before it has the same fields.
    const anew = page.waitForEvent("load");
    await page.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
    await anew;
    await page.waitForSelector("#pw");
    await loaded(page);
  }
  await signIn(page);
  // Still 2, although the restored data begin at 1.
  expect(await next()).toBe(2);
  // The entry "replaced" must be gone from the store after the sign-in, once the numbers have been
  // carried over.
  const isKept = () => page.evaluate(async () => Boolean(await KX.store.get("replaced")));
  await expect.poll(isKept).toBe(false);
});

test("after a damage the computer begins anew with the others once, and its notice stays until it is read", async () => {
  const backup = await page.evaluate(async () => (await KX.backup.build()).text());
  // Puts one reserved invoice number into the sync state. That state is created out here and
  // passed in, because a function run in the page can't reach this module's imports. Values
  // already there win over the fresh ones, except for the pool, which is replaced.
  const reserve = (n: number) =>
    page.evaluate(
      async ({ n, sync }) => {
        const { data } = KX.S;
        if (data) data.sync = { ...sync, ...data.sync, pool: { rechnung: [n] } };
        KX.session.save();
        await KX.session.flush();
      },
      { n, sync: newSync() },
    );
  // Gives the pool just where the sync state has a device. So {} below means a state that was set
  // up anew, not one that is missing.
  const reserved = () => page.evaluate(() => KX.S.data?.sync?.dev && KX.S.data.sync.pool);
  const notice = topDialog(page).getByText("Die Datenbank dieser Firma war beschädigt");
  await reserve(7);
  // Leaves the marks of a damage in the store by hand, as the next sign-in would find them.
  await page.evaluate(() =>
    KX.store.putAll({ damage: "first", olderFrom: new Date().toISOString() }),
  );
  await page.reload();
  await signIn(page);
  await notice.waitFor();
  // The day's may still have what was lost.
  await topDialog(page).getByText("Gibt es eine neuere Sicherung").waitFor();
  // The reserved 7 is given up, since after a damage nobody can tell whether it was used.
  await expect.poll(reserved).toEqual({});

  await reserve(8);
  await page.reload();
  await signIn(page);
  await notice.waitFor();
  // The 8 was reserved after the new beginning and must stay. Had the computer begun anew at each
  // sign-in for as long as the notice stands, the pool would be empty again.
  await expect.poll(reserved).toEqual({ rechnung: [8] });

  await page.reload();
  await page.waitForSelector("#pw");
  await loaded(page);
  // Restoring a backup does not count as reading the notice, so it has to appear once more
  // afterwards.
  await page.evaluate((text) => void KX.backup.restore(JSON.parse(text)), backup);
  // The page before it has the same fields.
  const anew = page.waitForEvent("load");
  await page.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
  await anew;
  await page.waitForSelector("#pw");
  await loaded(page);
  await signIn(page);
  await notice.waitFor();
  await page.getByRole("button", { name: "Verstanden" }).click();
  // The mark in the store goes away just with the button, and with it the reason to show the
  // notice.
  await page.waitForFunction(async () => !(await KX.store.get("olderFrom")));
});

test("data that the browser can't read any more are told as damaged, and a backup replaces them", async () => {
  const backup = await page.evaluate(async () => (await KX.backup.build()).text());
  // After the reload nobody is signed in, and the login has to read the data from the store again.
  await page.reload();
  await loaded(page);
  const told = await page.evaluate(() => {
    const { get } = IDBObjectStore.prototype;
    // Fails for the key "data" and hands other keys to the real method, called with its own store
    // as "this". The change lasts until the page loads anew, so the restored data can be read
    // normally.
    IDBObjectStore.prototype.get = function (key) {
      if (key === "data") throw new DOMException("Data lost due to missing file.");
      return get.call(this, key);
    };
    // Turns the error into its message. A login that succeeded would give no text, and the match
    // below would fail.
    return KX.session.login(KX.S.meta?.users[0]?.id ?? "", "Kranich14").catch((e) => e.message);
  });
  expect(told).toMatch(/beschädigt.*Sicherung wiederherstellen/);
  const restored = page.evaluate((text) => KX.backup.restore(JSON.parse(text)), backup);
  // Listens before the click, as the load could otherwise be over before anyone waits for it.
  const reloaded = page.waitForEvent("load");
  await page.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
  await restored.catch(() => {});
  await reloaded;
  await signIn(page);
});

test("where the data are lost, those of the first login of the day are offered", async () => {
  const notes = () => page.evaluate(() => KX.S.data?.customers.map((customer) => customer.notes));
  await page.evaluate(async () => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), notes: "von gestern" });
    KX.session.save();
    await KX.session.flush();
  });
  await page.reload();
  // This sign-in finds the customer already stored, so the copy kept from it contains "von
  // gestern".
  await signIn(page);
  await page.evaluate(async () => {
    // Writes what is still waiting first. A later save would otherwise put good data over the
    // damaged ones.
    await KX.session.flush();
    const damaged = { iv: btoa("twelve bytes"), ct: btoa("nothing that opens") };
    await KX.store.put("data", damaged);
  });
  await page.reload();
  // Typed here step by step, because the offer to load the older data comes between the password
  // and the view.
  await page.fill("#pw", PASSWORD);
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Laden", exact: true }).click();
  await page.waitForSelector("#view");
  expect(await notes()).toEqual(["von gestern"]);
});

test("another window that has the firm open does not write over a restored backup", async () => {
  const backup = await page.evaluate(async () => {
    const text = await (await KX.backup.build()).text();
    // Added after the backup was made, so the number of customers tells the two states apart: none
    // in the backup, one in this window.
    KX.S.data?.customers.push(KX.db.newCustomer());
    KX.session.save();
    return text;
  });
  // A page of the same context shares its storage with the first window, as two windows of one
  // browser do.
  const other = await page.context().newPage();
  await other.goto(ADDRESS);
  await loaded(other);
  await other.evaluate(() => {
    // Keeps the real timer and holds back just calls with a delay of 700 milliseconds, storing
    // them as goOn. The restoring stops at that point for as long as the test needs, while other
    // timers run as usual.
    const { setTimeout } = globalThis;
    const hold = (run: () => void, ms?: number) =>
      ms === 700 ? Object.assign(globalThis, { goOn: run }) : setTimeout(run, ms);
    Object.assign(globalThis, { setTimeout: hold });
  });
  const restored = other.evaluate((text) => KX.backup.restore(JSON.parse(text)), backup);
  const reloaded = other.waitForEvent("load");
  await other.getByRole("button", { name: "Wiederherstellen", exact: true }).click();
  // Once goOn exists, the restoring has reached its pause and is neither unbegun nor finished.
  await other.waitForFunction(() => "goOn" in globalThis);
  // Nor does one that signs in before the restored firm is complete.
  const third = await page.context().newPage();
  await third.goto(ADDRESS);
  await loaded(third);
  await third.fill("#pw", PASSWORD);
  await third.keyboard.press("Enter");
  await third.getByText("Bitte dort zuerst speichern.").waitFor();
  // Given as text, because TypeScript knows no goOn; it is run in the page.
  await other.evaluate("goOn()");
  await restored.catch(() => {});
  await reloaded;
  // The first window still has the old firm open with its extra customer. Its attempt to save must
  // not reach the restored data.
  await page.evaluate(async () => {
    KX.session.save();
    await KX.session.flush();
  });
  await signIn(other);
  // None, as in the backup. One customer would mean that the first window had written its own
  // state over it.
  expect(await other.evaluate(() => KX.S.data?.customers.length)).toBe(0);
});

test("the chosen folder gets a backup a day and keeps the newest thirty", async () => {
  // A page from disk has no folders of its own; a server's page has.
  const address = "http://localhost/Pelmor.html";
  const html = readFileSync(new URL(ADDRESS), "utf8");
  await page.route(address, (route) => route.fulfill({ contentType: "text/html", body: html }));
  await page.goto(address);
  // This address is another origin with a storage of its own, so the firm set up before each test
  // is not there.
  await setUpFirm(page);
  const list = () =>
    page.evaluate(async () => {
      const root = await navigator.storage.getDirectory();
      // A folder in the browser's private file system takes the part of the USB stick. The call
      // creates it if needed, which is why list is run once before the folder is opened without
      // "create".
      const folder = await root.getDirectoryHandle("USB-Stick", { create: true });
      const names: string[] = [];
      for await (const name of folder.keys()) names.push(name);
      return names;
    });
  await list();
  const isChosen = await page.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    const folder = await root.getDirectoryHandle("USB-Stick");
    const days = Array.from({ length: 30 }, (_, i) => `2025-01-${String(i + 1).padStart(2, "0")}`);
    // Neither name is that of a daily backup. They must not count towards the thirty and must not
    // be deleted.
    const others = ["Pelmor_Sicherung_2025-01-01 (1).json", "Fotos.txt"];
    for (const name of [...days.map((day) => `Pelmor_Sicherung_${day}.json`), ...others]) {
      await folder.getFileHandle(name, { create: true });
    }
    // The real picker waits for a person to choose, so it is replaced by one that returns the
    // prepared folder.
    window.showDirectoryPicker = async () => folder;
    return KX.backup.chooseFolder();
  });
  expect(isChosen).toBe(true);
  await page.evaluate(() => KX.backup.writeToFolder(false));
  const names = await list();
  // Thirty daily backups and two other files were there. Today's backup would make 31, so that of
  // 1 January goes and 32 names remain.
  expect(names).toHaveLength(32);
  expect(names).toContain("Fotos.txt");
  expect(names).not.toContain("Pelmor_Sicherung_2025-01-01.json");
  expect(names).toContain("Pelmor_Sicherung_2025-01-02.json");

  await page.reload();
  await signIn(page);
  // The choice has to outlast a reload, with no need to choose the folder or allow it again.
  expect(await page.evaluate(() => KX.backup.status())).toMatchObject({
    supported: true,
    auto: true,
    dirName: "USB-Stick",
    needsPermission: false,
  });
  // The one of the morning may hold what a damage took away.
  const damaged = { iv: btoa("twelve bytes"), ct: btoa("nothing that opens") };
  await page.evaluate((data) => KX.store.put("data", data), damaged);
  await page.reload();
  await page.fill("#pw", PASSWORD);
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Laden", exact: true }).click();
  await page.waitForSelector("#view");
  await page.evaluate(() => KX.backup.writeToFolder(false));
  // After the damage the next backup gets a name of its own instead of replacing the one already
  // written today, so exactly one new name appears.
  expect((await list()).filter((name) => !names.includes(name))).toHaveLength(1);

  // Nobody should believe that his photos are safe there.
  await page.evaluate(() => KX.app.go("/einstellungen/sicherung"));
  await page.getByText("Bilder und Anhänge enthält nur die Sicherung, die Sie").waitFor();
  await page.evaluate(() => KX.backup.disable());
  // With the folder given up, the call must report that nothing was written.
  expect(await page.evaluate(() => KX.backup.writeToFolder(false))).toBe(false);
});

test("stored files: their limits, names and dates", async () => {
  const found = await page.evaluate(async () => {
    const { add, expiry, extOf, MAX, size } = KX.files;
    // The name has two points: the ending is what follows the last one, in small letters, so
    // "Plan.v2.DWG" gives "Plan.v2" and "dwg". No type is given, which leads to the general one
    // below.
    const pick = (length: number) => add("x", new File([new Uint8Array(length)], "Plan.v2.DWG"));
    const told = (error: Error) => error.message;
    return {
      largest: await pick(MAX).then(({ title, ext, size, mime }) => [title, ext, size, mime]),
      larger: await pick(MAX + 1).catch(told),
      names: ["a.b.PDF", "ohne", "x.zu-lang", "x.langer1"].map(extOf),
      days: ["2026-03-13", "2026-03-14", "2026-04-13", "2026-04-14", ""].map(
        (expires) => expiry({ expires }, "2026-03-14")?.state,
      ),
      sizes: [0, 1, 2 ** 20, 2 ** 20 + 1, 2.5 * 2 ** 20].map(size),
    };
  });
  expect(found).toEqual({
    largest: ["Plan.v2", "dwg", 31_457_280, "application/octet-stream"],
    larger: "Die Datei ist größer als 30 MB.",
    names: ["pdf", "bin", "bin", "bin"],
    days: ["expired", "soon", "soon", "ok", undefined],
    sizes: ["1 KB", "1 KB", "1024 KB", "1 MB", "2,5 MB"],
  });
});

test("every stored file is listed with the record that it goes with", async () => {
  const listed = await page.evaluate(() => {
    // Each place gets a number of its own, so a missing line in the result tells which place was
    // not searched.
    const docs = (id: string) => [{ id }];
    const data = {
      ...KX.db.emptyData(),
      employees: [{ id: "e", docs: docs("1"), cases: [{ id: "c", docs: docs("2") }] }],
      vehicles: [
        {
          id: "v",
          docs: docs("3"),
          deadlines: [{ docs: docs("4") }],
          damages: [{ docs: docs("5") }],
        },
      ],
      sites: [{ id: "s", costs: [{ id: "x", docs: docs("6") }] }],
      docs: [{ id: "d", docs: docs("7"), items: [{ img: { id: "8", cut: { id: "9" } } }] }],
      badWeather: [{ id: "w", docs: docs("10") }],
    };
    return KX.files
      .all(data as never)
      .map(({ file, kind, owner }) => `${file.id} ${kind} ${(owner as { id: string }).id}`);
  });
  // Sorted as text, which is why 10 stands between 1 and 2.
  expect(listed.sort()).toEqual([
    "1 emp e",
    "10 weather w",
    "2 case c",
    "3 veh v",
    "4 veh v",
    "5 veh v",
    "6 site s",
    "7 doc d",
    "8 doc d",
    "9 doc d",
  ]);
});

test("only harmless files are shown; a page of markup never runs as one of ours", async () => {
  const open = (name: string, type: string) =>
    page.evaluate(
      async ([name, type]) => {
        // If this ever ran, it would change the title of the window that opened it, which is
        // checked at the end.
        const markup = "<script>opener.document.title = 'gekapert'</script>";
        await KX.files.open(await KX.files.add("x", new File([markup], name, { type })));
      },
      [name, type] as const,
    );
  // Both kinds could run scripts when shown, so they must be handed over as downloads under their
  // own names.
  for (const [name, type] of [
    ["Angebot.html", "text/html"],
    ["Logo.svg", "image/svg+xml"],
  ] as const) {
    const download = page.waitForEvent("download");
    await open(name, type);
    expect((await download).suggestedFilename()).toBe(name);
  }
  const shown = page.waitForEvent("popup");
  // The ending and the claimed type contradict each other. The ending decides, and the file is
  // shown as plain text, so the markup is read and not run.
  await open("Notiz.txt", "text/html");
  const popup = await shown;
  await popup.waitForLoadState();
  expect(await popup.evaluate(() => document.contentType)).toBe("text/plain");
  expect(await page.title()).not.toBe("gekapert");
});
