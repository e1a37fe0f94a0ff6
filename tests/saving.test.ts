// How the firm's database is saved: the built page with a host whose disk does what a test tells it.

import { beforeEach, expect, test } from "vitest";
import type { JsonBytes } from "../src/core/base/wire.ts";
import { bill } from "../src/core/documents/fixtures.ts";
import type { StoredFile } from "../src/core/dossiers/file.ts";
import { ADDRESS, type Kx, loaded, topDialog } from "./page.ts";
import { browser, lookAt, page, useBrowser } from "./screen.ts";

declare const KX: Kx;

/** The host's disk: the stored keys, and how writes go. */
interface Disk {
  /**
   * What has been written successfully, by key. A request that meets a fault leaves it as it was.
   */
  keys: Record<string, unknown>;
  /** When each database was written. */
  writes: number[];
  /**
   * Milliseconds that a request with the database waits before it is stored. Requests without it
   * don't wait.
   */
  delay: number;
  /**
   * While this holds a message, every storePutAll fails with it.
   */
  fault: string;
  /** Paths in the firm folder. */
  deleted: string[];
  /** Called with every database that arrives. */
  onWrite?: (data: unknown) => void;
  /**
   * Handed over by the page, to be asked before the window closes. It resolves to false when the
   * user chooses to go back.
   */
  onClose?: () => Promise<boolean>;
  /** Answers the choice of another folder. */
  onMoved?: (answer: { changed: false }) => void;
}
/**
 * Placed in the page by placeHost, so like KX it can be reached only inside page.evaluate.
 */
declare const disk: Disk;

useBrowser();
beforeEach(async () => {
  lookAt(await browser.newPage());
  // Has to come before goto: an init script runs ahead of the page's own scripts, and the program
  // needs its host when it starts.
  await page.addInitScript(placeHost);
  await page.goto(ADDRESS);
  await loaded(page);
  await page.evaluate(async () => {
    const company = { name: "Garten Müller" };
    await KX.session.setup({ company, name: "Jörg", username: "joerg", password: "1234" });
    // Setting up the firm writes too. Those writes are dropped, so that a test counts only its
    // own.
    disk.writes = [];
  });
});

/**
 * Playwright sends the source of this function to the page and runs it there. It can therefore use
 * nothing from this module except types, and everything it needs stands inside it.
 */
function placeHost() {
  const own: Disk = { keys: {}, writes: [], delay: 0, fault: "", deleted: [], onWrite: undefined };
  const firms = {
    active: "main",
    list: [{ id: "main", name: "", demo: false, dir: "", createdAt: 1 }],
  };
  // A value arrives either as JSON in a Blob or as a plain object. Both end as a copy of their
  // own, so later changes in the page don't reach the disk.
  const plain = async (value: unknown) => {
    const { bytes } = value as JsonBytes<Blob>;
    return bytes ? JSON.parse(await bytes.text()) : structuredClone(value);
  };
  const host: Record<string, unknown> = {
    storeGet: async (key: string) => own.keys[key] ?? null,
    // Takes all entries of a request or none: they are copied first, then the delay passes and the
    // fault is looked at, and only then are the keys replaced together.
    async storePutAll(entries: Record<string, unknown>) {
      const arrived: Record<string, unknown> = {};
      for (const [key, value] of Object.entries(entries)) arrived[key] = await plain(value);
      // Small requests are faster than large ones.
      if (arrived.data) await new Promise((done) => setTimeout(done, own.delay));
      // Looked at after the delay, so a fault set while a write is waiting still hits that write.
      if (own.fault) throw new Error(own.fault);
      Object.assign(own.keys, arrived);
      // Only requests that hold the database count as writes. One with nothing but the users and
      // passwords leaves the list alone.
      if (!arrived.data) return;
      own.writes.push(performance.now());
      own.onWrite?.(arrived.data);
    },
    async deleteFile(path: string) {
      own.deleted.push(path);
    },
    profiles: async () => firms,
    profileRename: async () => firms,
    // Stays unanswered until a test calls onMoved, which holds the page in its waiting state for
    // as long as the test needs.
    changeRoot: () =>
      new Promise((answer) => {
        own.onMoved = answer;
      }),
    onClose(finish: Disk["onClose"]) {
      own.onClose = finish;
    },
  };
  // Every host function not defined above resolves to null, so the program can call it without the
  // test having to know it.
  const kxNative = new Proxy(host, { get: (_, name: string) => host[name] ?? (async () => null) });
  Object.assign(window, { disk: own, kxNative });
}

/** What the store holds, opened with the firm's key. */
function storedNotes(): Promise<string[]> {
  return page.evaluate(async () => {
    const { dek } = KX.S;
    // Reads the disk and not KX.S.data, so a change that so far stands only in memory doesn't
    // appear.
    const data = await KX.sec.decrypt(dek as CryptoKey, disk.keys.data as never);
    return (data as { customers: { notes: string }[] }).customers.map(({ notes }) => notes);
  });
}

/**
 * Adds one customer and asks for a save, but doesn't wait for it. The write follows by itself
 * after a pause, or at once with flush.
 */
function change(notes: string): Promise<void> {
  return page.evaluate((notes) => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), notes });
    KX.session.save();
  }, notes);
}

test("a series of changes is written once, when it has come to rest", async () => {
  const waited = await page.evaluate(async () => {
    const states = new Set<string>();
    KX.session.onSaveState(() => states.add(KX.session.saveState()));
    let last = 0;
    // Ten saves about 100 ms apart, each before the pause of the one before has run out. Only the
    // last may lead to a write.
    for (let i = 0; i < 10; i++) {
      last = performance.now();
      KX.session.save();
      await new Promise((next) => setTimeout(next, 100));
    }
    // The first write of a page also starts its worker.
    while (disk.writes.length === 0) await new Promise((next) => setTimeout(next, 50));
    // Time for a second write to show itself, if there were one.
    await new Promise((next) => setTimeout(next, 700));
    // Times are counted from the last save: a write that belonged to an earlier one would give a
    // small or negative number.
    return { states: [...states], writes: disk.writes.map((at) => at - last) };
  });
  expect(waited.writes).toHaveLength(1);
  expect(waited.writes[0]).toBeGreaterThanOrEqual(345);
  // The set keeps each state once, in the order of its first appearance, so ten saves still give
  // one "saving".
  expect(waited.states).toEqual(["saving", "saved"]);
});

test("a change during a write is written after it", async () => {
  await page.evaluate(() => {
    disk.delay = 200;
  });
  await change("eins");
  const first = page.evaluate(() => KX.session.flush());
  // The disk takes 200 ms, so after 50 the first write is still under way when the second change
  // comes.
  await page.waitForTimeout(50);
  await change("zwei");
  expect(await first).toBe(true);
  // The first flush answers for what it took along. The later change must be neither mixed into
  // that write nor lost, as the second flush shows.
  expect(await storedNotes()).toEqual(["eins"]);
  expect(await page.evaluate(() => KX.session.flush())).toBe(true);
  expect(await storedNotes()).toEqual(["eins", "zwei"]);
  expect(await page.evaluate(() => disk.writes.length)).toBe(2);
});

test("an invoice that did not change is not hashed again", async () => {
  const reads = await page.evaluate(async () => {
    const { data } = KX.S;
    if (!data) throw new Error("Nobody is signed in.");
    const invoices = ["RE-1", "RE-2"].map((number) => ({
      ...KX.db.newDoc(data, "rechnung"),
      number,
      status: "offen" as const,
    }));
    data.docs.push(...invoices);
    KX.session.save();
    await KX.session.flush();
    // From here on each invoice counts how often its intro is read. toJSON hands the plain copy to
    // the writing of the database, so that doesn't touch the counter.
    const [changed, unchanged] = invoices.map((invoice) => {
      // Writing the database reads another member than hashing does.
      const text = { ...invoice };
      const count = { reads: 0, text };
      Object.defineProperties(invoice, {
        toJSON: { value: () => count.text },
        intro: {
          enumerable: true,
          get() {
            count.reads++;
            return text.intro;
          },
        },
      });
      return count;
    });
    // Replaces the copy that toJSON gives, so in the written text this invoice differs and the
    // other one doesn't.
    if (changed) changed.text = { ...changed.text, notes: "neu" };
    KX.session.save();
    await KX.session.flush();
    return [changed?.reads, unchanged?.reads, data.gobd?.chain.length];
  });
  // One read for the changed invoice, none for the other, and the chain still has its two entries.
  expect(reads).toEqual([1, 0, 2]);
});

test("a slow write of the database does not undo a new password", async () => {
  await page.evaluate(async () => {
    disk.delay = 300;
    KX.session.save();
    const written = KX.session.flush();
    // After 100 of the 300 ms the database is still waiting. The password goes in a request
    // without it, which isn't delayed and arrives first. If the slow request brought old user
    // records along, it would overwrite the new password.
    await new Promise((next) => setTimeout(next, 100));
    await KX.session.setPassword(KX.S.user?.id ?? "", "5678");
    await written;
  });
  const isNew = await page.evaluate(async () => {
    // Takes the users from the disk, so the login below tests what was stored and not what memory
    // still knows.
    KX.S.meta = structuredClone(disk.keys.meta) as typeof KX.S.meta;
    return KX.session.login(KX.S.meta?.users[0]?.id ?? "", "5678").then(() => true);
  });
  expect(isNew).toBe(true);
});

test("a change that can't be written is kept, told, and asked about before anything ends", async () => {
  await page.evaluate(() => {
    disk.fault = "Kein Speicherplatz mehr";
  });
  await change("wichtig");
  const toast = page.locator(".toast.err").first();
  await toast.waitFor();
  expect(await toast.textContent()).toContain("Speichern fehlgeschlagen: Kein Speicherplatz mehr");
  expect(await page.evaluate(() => KX.session.saveState())).toBe("err");

  const ends = [() => KX.session.logout(), () => disk.onClose?.()];
  for (const end of ends) {
    // Not awaited yet: the promise settles only after the question in the dialog has been
    // answered.
    const ended = page.evaluate(end);
    await topDialog(page).getByRole("button", { name: "Zurück" }).click();
    expect(await ended).toBe(false);
    // Each way out has tried again.
    await expect.poll(() => page.locator(".toast.err").count()).toBe(1);
  }
  await page.evaluate(() => {
    disk.fault = "";
  });
  // With the fault gone, closing writes the waiting change itself and needs no question.
  expect(await page.evaluate(() => disk.onClose?.())).toBe(true);
  expect(await storedNotes()).toEqual(["wichtig"]);
});

test("a full disk keeps nobody from his data, and is told at once", async () => {
  await change("noch da");
  const found = await page.evaluate(async () => {
    await KX.session.flush();
    disk.fault = "Kein Speicherplatz mehr";
    // Empties the memory, so that signing in has to fetch the records from the disk.
    Object.assign(KX.S, { data: null });
    const id = KX.S.meta?.users[0]?.id ?? "";
    // A wrong password must still be reported as such and not be hidden behind the failing disk.
    const told = await KX.session.login(id, "12345").catch(({ code }) => code);
    await KX.session.login(id, "1234");
    return [told, KX.S.data?.customers.map(({ notes }) => notes)];
  });
  expect(found).toEqual(["login:wrong", ["noch da"]]);
  // Nothing was changed after the fault was set, so it is signing in alone that brings up this
  // message.
  await page.getByText("Speichern fehlgeschlagen: Kein Speicherplatz mehr").waitFor();
});

test("the files of a deleted bill go only when its record is gone from the disk", async () => {
  const bills = ["a", "b"].map((id) => {
    const file = { ...{ id, title: id, name: id, ext: "txt", rel: `${id}.txt` }, cat: "original" };
    return bill({ id, docs: [file as StoredFile] });
  });
  await page.evaluate(async (bills) => {
    await KX.app.start();
    Object.assign(KX.S.data ?? {}, { bills });
  }, bills);
  // Bill a is deleted while the disk fails: flush gives false and its file stays. Bill b is
  // deleted with the disk working again: flush gives true and b.txt alone is removed.
  for (const [id, fault, deleted] of [
    ["a", "Kein Speicherplatz mehr", []],
    ["b", "", ["b.txt"]],
  ] as const) {
    await page.evaluate(
      ([id, fault]) => {
        disk.fault = fault;
        KX.app.go(`/eingang/${id}`);
      },
      [id, fault] as const,
    );
    await page.locator(".doc-head").getByRole("button", { name: "Löschen" }).click();
    await topDialog(page).getByRole("button", { name: "Löschen" }).click();
    if (fault) await page.getByText(`Speichern fehlgeschlagen: ${fault}`).waitFor();
    await expect.poll(() => page.evaluate(() => KX.session.flush())).toBe(!fault);
    await expect.poll(() => page.evaluate(() => disk.deleted)).toEqual(deleted);
  }
});

test("once the store belongs to something else, timers of the old page write nothing", async () => {
  await change("vorher");
  const writes = await page.evaluate(async () => {
    // The callback runs when the old page has finished with the store. Clearing the list there
    // leaves only writes that come too late.
    await KX.session.leave(() => {
      disk.writes = [];
    });
    KX.session.save();
    await KX.session.saveMeta();
    // Longer than the pause that save makes before it writes, so a timer still alive would have
    // fired by now.
    await new Promise((next) => setTimeout(next, 600));
    return disk.writes.length;
  });
  expect(writes).toBe(0);
  expect(await storedNotes()).toEqual(["vorher"]);
});

test("while the firm moves to another folder, nobody types what would then be lost", async () => {
  await page.evaluate(async () => {
    await KX.app.start();
    KX.app.go("/einstellungen/sicherung");
  });
  // An inert element and all it contains can be neither clicked nor typed into.
  const isBlocked = () => page.evaluate(() => document.getElementById("app")?.inert);
  await page.getByRole("button", { name: "Ordner ändern …" }).click();
  await page.getByText("Bitte warten …").waitFor();
  // The waiting must not be dismissed like an ordinary dialog, because the move is still going on.
  await page.keyboard.press("Escape");
  expect(await isBlocked()).toBe(true);
  // The folder stays the same, so work goes on in this page and saving has to function again.
  await page.evaluate(() => disk.onMoved?.({ changed: false }));
  await expect.poll(isBlocked).toBe(false);
  await change("weiter");
  expect(await page.evaluate(() => KX.session.flush())).toBe(true);
});

test("the accountant reads, and nothing of his is written", async () => {
  const outcome = await page.evaluate(async () => {
    const { addUser, flush, login, save, saveState, setPassword } = KX.session;
    const accountant = {
      name: "Ute",
      username: "ute",
      password: "1",
      role: "buchhaltung",
    } as const;
    const { id } = await addUser(accountant);
    disk.writes = [];
    await login(id, "1");
    // Changes only the memory. The save after it must not even begin: the state stays "saved", and
    // flush reports success with no write.
    KX.S.data?.customers.push(KX.db.newCustomer());
    save();
    const state = saveState();
    const isDone = await flush();
    const writes = disk.writes.length;
    // His own password he may change.
    await setPassword(id, "2");
    // Signing in again loads the records from the disk. The customer pushed above is gone, which
    // gives the 0 at the end.
    await login(id, "2");
    return [state, isDone, writes, KX.S.data?.customers.length];
  });
  expect(outcome).toEqual(["saved", true, 0, 0]);
});

test("what is written is never half old and half new", async () => {
  const pairs = await page.evaluate(async () => {
    const { data, dek } = KX.S;
    if (!data || !dek) throw new Error("Nobody is signed in.");
    const blobs: unknown[] = [];
    disk.onWrite = (blob) => blobs.push(blob);
    // Enough to be looked through in several slices; first and last record always change together.
    const records = Array.from({ length: 20_000 }, KX.db.newCustomer);
    data.customers = records;
    KX.session.save();
    await KX.session.flush();
    // Each round gives the first and last record the same number. After odd rounds the pause grows
    // from 206 to 290 ms, so the next change falls at a different moment each time. After even
    // rounds 600 ms leave room for a write.
    for (let i = 1; i <= 16; i++) {
      for (const record of [records[0], records.at(-1)]) if (record) record.number = String(i);
      KX.session.save();
      // Every other change comes while the one before is being looked for.
      await new Promise((next) => setTimeout(next, i % 2 ? 200 + i * 6 : 600));
    }
    await KX.session.flush();
    const read = async (blob: unknown) => {
      const { customers } = (await KX.sec.decrypt(dek, blob as never)) as typeof data;
      return [customers[0]?.number, customers.at(-1)?.number];
    };
    return Promise.all(blobs.map(read));
  });
  // Without several writes the comparison below would prove little.
  expect(pairs.length).toBeGreaterThan(1);
  for (const [first, last] of pairs) expect(first).toBe(last);
  // The last write must hold the last change, however many were skipped on the way.
  expect(pairs.at(-1)).toEqual(["16", "16"]);
});
