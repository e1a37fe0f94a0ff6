// Several computers of one firm on one service.

import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, onTestFinished, test } from "vitest";
import { type Cloud, startCloud } from "../cloud/index.ts";
import { openPhone } from "../cloud/phone.ts";
import { newAccount } from "../src/core/cloud/account.ts";
import { recordsOf } from "../src/core/cloud/sync/records.ts";
import type { SyncState } from "../src/core/cloud/sync/state.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import type { Annex, Doc } from "../src/core/documents/doc.ts";
import {
  customer,
  employee,
  invoice,
  offer,
  site,
  vehicle,
} from "../src/core/documents/fixtures.ts";
import type { Photo } from "../src/core/sites/photo.ts";
import { type Kx, loaded, openPage, setUpFirm, signIn, topDialog } from "./page.ts";
import { type Program, startProgram } from "./program.ts";
import { browser, useBrowser } from "./screen.ts";

/**
 * These are types alone: `typeof import` loads none of the modules in Node. The object itself
 * exists in the browser, so `KX` may be used just inside callbacks that are handed to `evaluate`.
 * Outside of them it compiles, but throws a ReferenceError.
 */
declare const KX: Kx & {
  mobile: typeof import("../src/app/cloud/phones/index.ts");
  native: typeof import("../src/app/sales/native.ts");
  photos: typeof import("../src/app/sites/photos/index.ts");
  sync: typeof import("../src/app/cloud/sync/index.ts") & {
    files: typeof import("../src/app/cloud/sync/files.ts");
  };
};

useBrowser();

/**
 * One service serves the whole file, and its state outlives a test. That is why the tests sign up
 * with different addresses, and why sums over the whole service depend on what ran before: one
 * test expects exactly 1 stored file, a later one counts from a baseline.
 */
let cloud: Cloud;
beforeAll(async () => {
  cloud = await startCloud({ listens: true });
});
afterAll(() => cloud.close());

/** Signs the firm of a page in to an account of its own. */
async function connect(page: Page, email: string): Promise<void> {
  // The account is made by talking to the service directly, without the page's own dialogs.
  // Synchronising isn't switched on here: a caller that wants it calls `KX.sync.enable()`
  // afterwards.
  const body = JSON.stringify({ email, authKey: "key", firm: "Muster" });
  const answer = await fetch(`${cloud.address}/v1/accounts`, { method: "POST", body });
  const { token } = await answer.json();
  const account = { ...newAccount(cloud.address), email, token, auto: false };
  await page.evaluate(async (account) => {
    if (KX.S.data) KX.S.data.cloud = account;
    KX.session.save();
    await KX.session.flush();
  }, account);
}

/** A new computer, set up with a backup of another one. */
async function copyOf(page: Page, onto?: Page): Promise<Page> {
  // The backup is turned into text within the page because `evaluate` hands back serialisable
  // values, and a blob doesn't survive that.
  const backup = await page.evaluate(async () => (await KX.backup.build()).text());
  // A caller passes `onto` when the new computer needs something prepared before it gets the data:
  // blocked requests, replaced timers or a program with a folder of its own.
  const copy = onto ?? (await openPage(browser));
  await restore(copy, backup);
  return copy;
}

/** Answers what the user was asked before. */
async function restore(page: Page, backup: string): Promise<string> {
  // `void` keeps `evaluate` from waiting for the promise of the restore. It asks a question that
  // is answered two steps further down, so waiting here would never end.
  await page.evaluate((text) => void KX.backup.restore(JSON.parse(text)), backup);
  const question = await topDialog(page).innerText();
  await topDialog(page).getByRole("button", { name: "Wiederherstellen" }).click();
  // Restoring ends at the password prompt. The field has to be there and the page loaded before
  // signing in, or the input would go to the page that is about to vanish.
  await page.waitForSelector("#pw");
  await loaded(page);
  await signIn(page);
  return question;
}

/** Everything that is saved goes out, and everything that is there comes in. */
const exchange = (page: Page) =>
  page.evaluate(async () => {
    // Flushing first matters: changes a test has just made are to be part of this run. The status
    // is read after the run has ended, so its `pending`, `conflicts` and `err` describe this
    // exchange.
    await KX.session.flush();
    await KX.sync.run("enable");
    return KX.sync.status();
  });

/**
 * The result is a serialised copy. Changing it in a test changes nothing on the computer; that
 * takes an `evaluate` of its own.
 */
const firmOf = (page: Page) => page.evaluate(() => KX.S.data as FirmData);

async function recordsIn(page: Page): Promise<Record<string, string>> {
  // Sorting makes the order of the keys independent of the order in which a computer got its
  // records. Otherwise two equal computers could differ when they are compared as JSON text.
  return Object.fromEntries([...recordsOf(await firmOf(page))].sort());
}

test("what one computer stores is on the others a moment later", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "a@example.org");
  await first.evaluate(
    (customer) => {
      KX.S.data?.customers.push(customer);
      KX.session.save();
      return KX.sync.enable();
    },
    customer({ company: "Quittenhof" }),
  );
  // This has to be through before the backup is made: the copy starts from a state the service
  // already knows, which is why it is expected to find no conflict.
  expect(await exchange(first)).toMatchObject({ on: true, active: true, err: "", pending: 0 });

  const second = await copyOf(first);
  expect(await exchange(second)).toMatchObject({ err: "", conflicts: 0, pending: 0 });
  // The list of customers stays open on the second computer, so that a change coming in later
  // shows up as text without any further step.
  await second.evaluate(() => KX.app.go("/kunden"));
  // The service is busy for a moment.
  const error = "Wartung bis 14 Uhr";
  // The browser answers these requests itself, so the service never sees them. The text in the
  // answer's `error` is what the status must show. The route has to go again before the next
  // change, or nothing could reach this computer.
  await second.route("**/v1/sync/**", (route) => route.fulfill({ status: 503, json: { error } }));
  expect(await exchange(second)).toMatchObject({ err: error });
  await second.unroute("**/v1/sync/**");
  // There is a save here but neither a flush nor a run. That the name appears on the other
  // computer therefore proves that both sides work by themselves.
  await first.evaluate(() => {
    const [customer] = KX.S.data?.customers ?? [];
    if (customer) customer.company = "Quittenhof & Söhne";
    KX.session.save();
  });
  // Nobody presses anything.
  await second.getByText("Quittenhof & Söhne").first().waitFor();

  // Both change the same record in the same moment.
  for (const page of [first, second]) {
    // No exchange is awaited between the two saves, so both computers start from the same version
    // of the record.
    await page.evaluate(
      (company) => {
        const [customer] = KX.S.data?.customers ?? [];
        if (customer) customer.company = company;
        KX.session.save();
      },
      page === first ? "Quitte 1" : "Quitte 2",
    );
  }
  const found = async () => {
    // The third exchange lets the first computer fetch what the second has just sent. The first
    // state is dropped because it was read before that, so the result is the conflicts of the
    // second computer, then of the first.
    const states = [await exchange(first), await exchange(second), await exchange(first)];
    return states.slice(1).map(({ conflicts }) => conflicts);
  };
  // Timers may have sent one change before the other, so either computer can be the one that came
  // second. The test accepts the conflict on whichever side it turns up.
  await expect.poll(found).toContain(1);
  // Whoever came second decides: his version stayed, and he gets the other one back.
  const chosen = await Promise.all(
    [first, second].map((page) =>
      page.evaluate(() => {
        const [conflict] = KX.sync.conflicts();
        if (!conflict) return "";
        // `true` takes the other version, the one that had lost. The computer without a conflict
        // gives an empty string, so joining both results leaves one name, such as "Quitte 1",
        // which both must hold in the end.
        KX.sync.resolve(conflict.id, true);
        return KX.sync.label(conflict).replace(/.*(Quitte \d).*/, "$1");
      }),
    ),
  );
  expect(await found()).toEqual([0, 0]);
  for (const page of [first, second]) {
    expect((await firmOf(page)).customers[0]?.company).toBe(chosen.join(""));
  }
  // The names of customers must not be readable in anything the service has noted of its requests.
  expect(cloud.heard.join()).not.toMatch(/Quitte/);

  // Who does nothing sends nothing and writes nothing.
  const stored = () => first.evaluate(async () => (await KX.store.get("data"))?.iv);
  await exchange(first);
  // Both values are taken after a complete exchange. Otherwise a change still on its way would
  // look like needless work of the three timer runs, which may ask with GET but send nothing.
  const [before, heard] = [await stored(), cloud.heard.length];
  for (let n = 0; n < 3; n++) await first.evaluate(() => KX.sync.run("timer"));
  expect(cloud.heard.slice(heard).filter((request) => !request.startsWith("GET"))).toEqual([]);
  expect(await stored()).toBe(before);
});

test("an older backup that is restored on its own computer comes to all of them", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "d@example.org");
  const rename = (company: string) =>
    first.evaluate((company) => {
      // Up to nine customers are replaced by a single one with the fixed id "c1". So a rename
      // changes the same record instead of adding another, and each computer contributes exactly
      // one name to the comparison below.
      const { customers } = KX.S.data as FirmData;
      customers.splice(0, 9, { ...KX.db.newCustomer(), id: "c1", company });
      KX.session.save();
      return KX.session.flush();
    }, company);
  await rename("alt");
  await first.evaluate(() => KX.sync.enable());
  const second = await copyOf(first);
  // The order makes the backup old: it is taken while the name is "alt", and the rename to "neu"
  // follows. It also comes from the first computer, so the same text is a foreign backup on the
  // second.
  const backup = await first.evaluate(async () => (await KX.backup.build()).text());
  await rename("neu");
  const companies = async () => {
    // The computers take turns, so what the second one sends reaches the first in the next round.
    // Hence the expectations poll instead of looking once.
    for (const page of [first, second]) await exchange(page);
    const firms = await Promise.all([first, second].map(firmOf));
    return firms.flatMap(({ customers }) => customers.map(({ company }) => company));
  };
  await expect.poll(companies).toEqual(["neu", "neu"]);
  // On another one it changes nothing for long, and nobody is told that it did.
  expect(await restore(second, backup)).toContain("kommt durch den Abgleich zurück");
  await expect.poll(companies).toEqual(["neu", "neu"]);
  // The same text as before, now on the computer it was made on. Here the old state wins: the
  // question warns that it concerns the whole firm, and "alt" has to replace "neu" on both.
  expect(await restore(first, backup)).toContain("alle Computer dieser Firma");
  await expect.poll(companies).toEqual(["alt", "alt"]);
});

test("without connection each computer numbers its invoices in a series of its own", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "n@example.org");
  await first.evaluate(() => KX.sync.enable());
  const pages = [first, await copyOf(first)];
  const numbers: string[] = [];
  for (const page of pages) {
    // The exchange is the last chance to get reserved numbers before the connection goes. Then
    // five invoices are numbered without the service.
    await exchange(page);
    await page.context().setOffline(true);
    const taken = await page.evaluate(() =>
      [1, 2, 3, 4, 5].map(() => KX.db.takeNumber(KX.S.data as FirmData, "rechnung")),
    );
    numbers.push(...taken);
  }
  expect(new Set(numbers).size).toBe(10);
  // A number of a computer's own series has one more part with a single digit: RE-2026-0004-1
  // matches, RE-2026-0004 doesn't, as its last part has four digits. Four of the ten are of that
  // kind, so the other six came from the common series.
  expect(numbers.filter((number) => /-\d{4}-\d$/.test(number))).toHaveLength(4);
  // There are common ones as soon as the service answers again, also for the invoice that is being written.
  await first.evaluate(() => KX.app.go("/neu/rechnung"));
  // This waits for the number with the extra part, which proves that the invoice was begun without
  // a reserved number. Waiting for it after the connection is back could miss it.
  await first.getByRole("heading", { name: /-\d{4}-\d\b/ }).waitFor();
  await first.context().setOffline(false);
  const reserved = () =>
    first.evaluate(() => Object.values(KX.S.data?.sync?.pool ?? {}).flat().length);
  await expect.poll(reserved).toBeGreaterThan(1);
  // The open invoice has to change to a common number. The lookahead rules out the old one: in
  // RE-2026-0004-1 another hyphen follows the four digits.
  await first.getByRole("heading", { name: /-\d{4}-\d{4}(?!-)/ }).waitFor();

  // The number after one set by hand is reserved as soon as somebody begins an invoice, not when a timer looks.
  await first.evaluate(async () => {
    KX.app.go("/einstellungen/dokumente");
    const range = KX.S.data?.settings.numbers.rechnung ?? {};
    Object.assign(range, { next: 500, typed: { next: 500, at: Date.now() } });
    KX.session.save();
    await KX.session.flush();
    // A fresh timeout has the highest id so far, and timeouts and intervals share their ids, so
    // counting down to 1 stops all of them. It has to happen before the invoice is opened, as
    // timers which that starts must live.
    for (let id = window.setTimeout(() => {}); id > 0; id--) clearInterval(id);
    KX.app.go("/neu/rechnung");
  });
  const pools = () => first.evaluate(() => Object.values(KX.S.data?.sync?.pool ?? {}).flat());
  await expect.poll(pools).toContain(500);

  // Who has signed out counts without the others.
  await first.evaluate(() => KX.cloud.disconnect());
  const rest = await first.evaluate(() =>
    [1, 2, 3, 4, 5].map(() => KX.db.takeNumber(KX.S.data as FirmData, "rechnung")),
  );
  // Filtering for the misfits instead of testing a flag shows the offending numbers when the test
  // fails.
  expect(rest.filter((number) => !/^RE-\d{4}-\d{4}$/.test(number))).toEqual([]);
});

test("a new computer has invoice numbers of its own from its first moment on", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "new@example.org");
  // The connection breaks once when everything has been sent.
  let asked = 0;
  // The pattern has no further path, so just requests to this very address are counted and the
  // second one is cut off. That `asked` is 2 afterwards proves the break took place and wasn't
  // repeated during `enable`, which must not reject because of it.
  await first.route("**/v1/sync", (route) => (++asked === 2 ? route.abort() : route.continue()));
  await first.evaluate(() => KX.sync.enable());
  expect(asked).toBe(2);
  await exchange(first);
  // The pool has one list for each kind and year, with keys such as "rechnung:2026". A missing
  // list counts as empty, so that polling can begin before anything is reserved.
  const reserved = (page: Page) =>
    page.evaluate(() => KX.S.data?.sync?.pool[`rechnung:${new Date().getFullYear()}`] ?? []);

  const second = await openPage(browser);
  // Nothing begins later.
  await second.addInitScript(() => {
    const begin = setTimeout;
    // Timeouts below 3000 ms still run, longer ones and intervals never do: a pause of 500 works,
    // one of 30000 is dropped. An init script runs ahead of the page's own code at each later
    // load, so the page that comes up after the restore can't get hold of the real timers.
    const soon = (work: () => void, pause = 0) => (pause < 3000 ? begin(work, pause) : 0);
    Object.assign(window, { setTimeout: soon, setInterval: () => 0 });
  });
  await copyOf(first, second);
  await expect.poll(() => reserved(second)).not.toEqual([]);

  // Whoever writes an invoice at once may not have caught up with the others.
  const third = await openPage(browser);
  await third.route("**/ops?*", (route) => route.abort());
  await copyOf(first, third);
  await third.evaluate(() => KX.app.go("/neu/rechnung"));
  await expect.poll(() => reserved(third)).not.toEqual([]);
  // No number may be reserved twice among the three computers. The set is smaller than the list as
  // soon as one is.
  const all = (await Promise.all([first, second, third].map(reserved))).flat();
  expect(new Set(all).size).toBe(all.length);
});

/** One of many things that happen to a computer. */
const HAPPENINGS: ((page: Page, word: string) => Promise<unknown>)[] = [
  (page, word) =>
    page.evaluate((company) => {
      // Nothing is saved in these steps, because the loop that picks them saves after each one.
      KX.S.data?.customers.push({ ...KX.db.newCustomer(), company });
    }, word),
  (page, word) =>
    page.evaluate((company) => {
      const customers = KX.S.data?.customers ?? [];
      // The length of the word chooses the customer, so the page needs no chance of its own: "Wort
      // 12" has 7 characters and takes index 3 of 4. Without customers the remainder is NaN,
      // nothing is found and nothing happens.
      const customer = customers[company.length % customers.length];
      if (customer) customer.company = company;
    }, word),
  (page, word) =>
    page.evaluate((subject) => {
      const { data } = KX.S;
      if (!data) return;
      // The number is taken first and then put over the one the new document brings along, so that
      // the document carries the number that was used up.
      const number = KX.db.takeNumber(data, "rechnung");
      data.docs.push({ ...KX.db.newDoc(data, "rechnung"), number, subject });
    }, word),
  (page) => page.evaluate(() => KX.S.data?.customers.shift()),
  (page) => page.context().setOffline(true),
  (page) => page.context().setOffline(false),
  (page) => page.evaluate(() => KX.sync.disable()),
  (page) => page.evaluate(() => KX.sync.enable().catch(() => undefined)),
  exchange,
  exchange,
  exchange,
  async (page) => {
    // Without the flush the reload could drop changes that exist in memory alone, and the test
    // would blame the exchange for it.
    await page.evaluate(() => KX.session.flush());
    await page.reload();
    await signIn(page);
  },
];

test("three computers hold the same in the end, whatever happens to them", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "b@example.org");
  await first.evaluate(() => KX.sync.enable());
  const pages = [first, await copyOf(first), await copyOf(first)];
  // The fixed start makes a run choose the same steps again. `SEED` and `STEPS` change that; 0 or
  // something that isn't a number falls back to 5 and 30.
  let luck = Number(process.env.SEED) || 5;
  const below = (n: number) => {
    // `Math.imul` keeps the product within 32 bits and `>>> 0` makes the sum positive, so dividing
    // by 2 ** 32 stays below 1 and the result below `n`. From 5 comes 1022226848, a share of about
    // 0.238; times 3 that is 0.71, so the first step goes to the first computer.
    luck = (Math.imul(luck, 1664525) + 1013904223) >>> 0;
    return Math.floor((luck / 2 ** 32) * n);
  };
  const steps = Number(process.env.STEPS) || 30;
  for (let step = 0; step < steps; step++) {
    const page = pages[below(3)] as Page;
    // One step in eight, on average, runs with this trouble switched on. It is set anew before
    // each step, so it never lasts longer by itself than the draw says.
    Object.assign(cloud.trouble, { loses: below(8) === 0 ? "answers" : "" });
    // `exchange` stands in the list three times among twelve entries, so about a quarter of the
    // steps synchronise. Adding or moving an entry changes what a given seed does.
    await HAPPENINGS[below(HAPPENINGS.length)]?.(page, `Wort ${step}`);
    await page.evaluate(() => KX.session.save());
  }
  // The last steps may have left a computer offline or switched off, and the service in trouble.
  // All of that has to end first, since nobody could agree otherwise.
  cloud.trouble.loses = "";
  for (const page of pages) {
    await page.context().setOffline(false);
    await page.evaluate(() => KX.sync.enable());
  }
  await expect
    .poll(async () => {
      // One round isn't enough: what the third computer sends reaches the first in the next one.
      // Comparing neighbours suffices, because a = b and b = c make all three equal.
      for (const page of pages) await exchange(page);
      const [a, b, c] = await Promise.all(pages.map(recordsIn));
      return JSON.stringify(a) === JSON.stringify(b) && JSON.stringify(b) === JSON.stringify(c);
    })
    .toBe(true);
  // By now the three hold the same records, so looking at one of them is enough. The last line
  // keeps the check from passing on an empty list or a single document.
  const numbers = (await firmOf(first)).docs.map(({ number }) => number);
  expect(new Set(numbers).size).toBe(numbers.length);
  expect(numbers.length).toBeGreaterThan(1);
});

/**
 * This counts the files of all channels, so those of other tests are included.
 */
const kept = () => [...cloud.state.channels.values()].reduce((sum, ch) => sum + ch.files.size, 0);

const PIXEL = { name: "scan.png", title: "Scan", ext: "png", mime: "image/png", pdf: true };
const PICTURE =
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==";

test("photos and documents are in the firm folder of the other computer, too", async () => {
  const [first, second] = await Promise.all([startProgram(), startProgram()]);
  // Registered at once, this also closes both programs when an expectation further down fails.
  onTestFinished(async () => {
    await Promise.all([first.close(), second.close()]);
  });
  // These are names on the real disk, relative to the documents folder of that program. A page in
  // a plain browser has no such folder, hence `startProgram` here.
  const filesOf = ({ home }: Program) =>
    readdirSync(join(home, "Documents"), { recursive: true }).map(String);
  // The dot between folder and year stands for either path separator, so the pattern fits
  // "Angebote/2026" as well as the form with a backslash.
  const order = /Angebote.2026.*\.pdf$/;
  await setUpFirm(first.page);
  await connect(first.page, "c@example.org");
  await first.page.evaluate(() => KX.sync.enable());
  const photo = { id: "p1", rel: "Baustellen/1/Fotos/p1.jpg" } as Photo;
  const sent = await first.page.evaluate(
    async ({ site, offer, rel }) => {
      await KX.native.saveFile(rel, "a photo");
      // No record names it: it stays here.
      await KX.native.saveFile("Export/liste.csv", "a table");
      // The dialog that will name the photo is still open.
      await KX.sync.files.send();
      KX.S.data?.sites.push(site);
      KX.S.data?.docs.push(offer);
      KX.session.save();
      await KX.session.flush();
      await KX.sync.run("enable");
      await KX.sync.files.send();
      return { ...KX.sync.files.status(), ...(await KX.sync.files.usage()) };
    },
    { site: site({ photos: [photo] }), offer: offer(), rel: photo.rel ?? "" },
  );
  // The one file is the photo. The table doesn't count as no record names it, and the PDF of the
  // offer doesn't either, although the other computer has to show one further down.
  expect(sent).toMatchObject({ waiting: 0, err: "", count: 1 });

  await copyOf(first.page, second.page);
  await expect.poll(() => filesOf(second)).toContainEqual(expect.stringMatching(order));
  const read = () =>
    second.page.evaluate(async (photo) => {
      const bytes = await KX.photos.bytes(photo);
      return bytes && new TextDecoder().decode(bytes);
    }, photo);
  // This is the service's own array, not a copy. Reversing it in place damages the stored photo,
  // and reversing it a second time restores it byte by byte.
  const stored = [...cloud.state.channels.values()]
    .flatMap(({ files }) => [...files.values()])
    .at(-1);
  // What is damaged at the service is none.
  stored?.reverse();
  await expect(read()).rejects.toThrow("Foto nicht gefunden");
  stored?.reverse();
  // Whoever leaves the others before is told what will be missing.
  await second.page.evaluate(() => KX.app.go("/einstellungen/cloud"));
  await second.page.getByRole("switch", { name: "Computer abgleichen" }).click();
  await topDialog(second.page).getByText("die hier noch niemand geöffnet hat").waitFor();
  // Cancelling matters for the rest of the test, which needs this computer to go on synchronising.
  await topDialog(second.page).getByRole("button", { name: "Abbrechen" }).click();
  expect(await read()).toBe("a photo");
  // From now on it lies here.
  for (const { files } of cloud.state.channels.values()) files.clear();
  expect(await read()).toBe("a photo");

  await first.page.evaluate(async (doc) => {
    KX.S.data?.docs.push(doc);
    KX.session.save();
    await KX.session.flush();
    await KX.sync.run("enable");
  }, invoice());
  await exchange(second.page);
  const bill = expect.stringMatching(/Rechnungen.2026.*\.pdf$/);
  await expect.poll(() => filesOf(second)).toContainEqual(bill);

  // Under its new name a document doesn't lie there twice.
  await first.page.evaluate(async () => {
    const doc = KX.S.data?.docs.find(({ type }) => type === "angebot");
    // `Object.assign` changes the record itself and returns it, so the file and the record get the
    // new number together. The save afterwards sends it to the other computer.
    if (doc) await KX.native.saveDoc(Object.assign(doc, { number: "AN-2026-0099" }));
    KX.session.save();
    await KX.session.flush();
    await KX.sync.run("enable");
  });
  await exchange(second.page);
  const offers = () => filesOf(second).filter((name) => order.test(name));
  await expect.poll(offers).toEqual([expect.stringContaining("AN-2026-0099")]);

  // Whoever takes the other version of a document finds that one in his folder.
  const rename = async ({ page }: Program, number: string) =>
    page.evaluate(async (number) => {
      const doc = KX.S.data?.docs.find(({ type }) => type === "angebot");
      if (doc) await KX.native.saveDoc(Object.assign(doc, { number }));
      KX.session.save();
      await KX.session.flush();
    }, number);
  // The second computer is cut off while both rename the same offer, and the first one sends
  // first. So the second comes last: its 0101 stays, until resolving with `true` takes 0100 from
  // the other side.
  await second.page.evaluate(() => KX.sync.disable());
  await rename(second, "AN-2026-0101");
  await rename(first, "AN-2026-0100");
  await exchange(first.page);
  await second.page.evaluate(() => KX.sync.enable());
  await expect.poll(offers).toEqual([expect.stringContaining("AN-2026-0101")]);
  await second.page.evaluate(() => KX.sync.resolve(KX.sync.conflicts()[0]?.id ?? "", true));
  await expect.poll(offers).toEqual([expect.stringContaining("AN-2026-0100")]);

  // A draft whose number another computer has sent out leaves no file with that number.
  const draft = invoice({ id: "draft", number: "RE-2026-0077", status: "entwurf" });
  const add = async ({ page }: Program, doc: Doc) =>
    page.evaluate(async (doc) => {
      KX.S.data?.docs.push(doc);
      await KX.native.saveDoc(doc);
      KX.session.save();
      await KX.session.flush();
    }, doc);
  await exchange(second.page);
  await second.page.evaluate(() => KX.sync.disable());
  await add(second, draft);
  // Another id makes this a record of its own that merely shares the number RE-2026-0077. Both
  // computers could use it as neither knew of the other's.
  await add(first, { ...draft, id: "sent", status: "offen" });
  await exchange(first.page);
  await second.page.evaluate(() => KX.sync.enable());
  const bills = () => filesOf(second).filter((name) => /Rechnungen.2026.*\.pdf$/.test(name));
  // A new number may come with the next exchange only.
  await expect
    .poll(async () => {
      // Three files are expected: the invoice from before, the one that was sent and the draft
      // under another number.
      await exchange(second.page);
      return bills();
    })
    .toHaveLength(3);

  // What the service has lost it gets again from whoever has it.
  await first.page.reload();
  await signIn(first.page);
  await expect.poll(kept).toBe(1);

  // A record may be here before its photo or attachment is: page and PDF get it all the same.
  const late = { id: "p2", phase: "vorher", rel: "Baustellen/1/Fotos/p2.jpg" } as Photo;
  const scan = { ...PIXEL, id: "x1", rel: "Dokumente/Anlagen/x1.png" } as Annex;
  // The records go out while their files exist nowhere yet. So the second computer first has to
  // make do without them.
  await first.page.evaluate(
    ({ late, bill }) => {
      KX.S.data?.sites[0]?.photos.push(late);
      KX.S.data?.docs.push(bill);
      KX.session.save();
    },
    { late, bill: invoice({ id: "late", number: "RE-2026-0200", docs: [scan] }) },
  );
  await exchange(first.page);
  await exchange(second.page);
  const length = () => {
    const path = filesOf(second).find((name) => name.includes("RE-2026-0200"));
    // The size serves as the sign that the attachment is in the PDF: 0 means there is no file yet,
    // `without` is the size lacking the scan, and a larger one means it was written again with it.
    return path ? statSync(join(second.home, "Documents", path)).size : 0;
  };
  await expect.poll(length).toBeGreaterThan(0);
  const without = length();
  // They come when this user has signed in again, and break off at first.
  await second.page.evaluate(() => void KX.session.logout());
  await second.page.waitForSelector("#pw");
  await loaded(second.page);
  await signIn(second.page);
  await second.page.evaluate(() => {
    const { fetch } = window;
    const broken = new Set<string>();
    // For each file the first good answer keeps its status and headers, but its body breaks off
    // while it is read. The set remembers the address, so the second attempt gets through. A
    // request that fails outright would not test this.
    window.fetch = async (...asked) => {
      const answer = await fetch(...asked);
      const url = String(asked[0]);
      if (!/files\/\w{48}$/.test(url) || !answer.ok || broken.has(url)) return answer;
      broken.add(url);
      const half = new ReadableStream({ start: (body) => body.error(new TypeError()) });
      return new Response(half, answer);
    };
  });
  await second.page.evaluate(() => KX.app.go(`/baustellen/${KX.S.data?.sites[0]?.id}`));
  await second.page.locator("#view .missing").waitFor();
  await first.page.evaluate(
    async ([photo, scan, picture]) => {
      await KX.native.saveFile(photo, "a photo");
      await KX.native.saveFile(
        scan,
        Uint8Array.from(atob(picture), (sign) => sign.charCodeAt(0)),
      );
      await KX.sync.files.send();
    },
    [late.rel ?? "", scan.rel ?? "", PICTURE] as const,
  );
  const missing = async () => {
    await exchange(second.page);
    return second.page.locator("#view .missing").count();
  };
  await expect.poll(missing).toBe(0);
  await expect.poll(length).toBeGreaterThan(without);
});

test("a file that can't be sent holds back no other, and a deleted one stays nowhere", async () => {
  const { page, close } = await startProgram();
  onTestFinished(close);
  await setUpFirm(page);
  await connect(page, "e@example.org");
  await page.evaluate(() => KX.sync.enable());
  // Files of earlier tests are still at the service, so the numbers below are differences from
  // here.
  const before = kept();
  const rel = (id: string) => `Baustellen/1/Fotos/${id}.jpg`;
  const add = (...ids: string[]) =>
    page.evaluate(
      async (photos) => {
        KX.S.data?.sites[0]?.photos.push(...photos);
        for (const { rel = "" } of photos) await KX.native.saveFile(rel, "a photo");
        KX.session.save();
      },
      ids.map((id) => ({ id, rel: rel(id) }) as Photo),
    );
  const send = () =>
    page.evaluate(async () => {
      await KX.sync.files.send();
      return KX.sync.files.status();
    });
  // `add` puts photos into the first site and silently does nothing without one, so this has to
  // come before its first call.
  await page.evaluate((site) => KX.S.data?.sites.push(site), site({ id: "s", photos: [] }));

  // The connection breaks whenever the first one is on its way.
  let first = "";
  const files = "**/files/*";
  await page.route(files, (route, request) => {
    if (request.method() !== "PUT") return route.continue();
    // `||=` remembers the address of the first upload for good. Each new attempt at that file
    // breaks, while the other two pass: one is left waiting, two more are stored, and the status
    // shows no error.
    first ||= request.url();
    return request.url() === first ? route.abort() : route.continue();
  });
  await add("a", "b", "c");
  await expect.poll(send).toEqual({ waiting: 1, err: "" });
  expect(kept()).toBe(before + 2);
  await page.unroute(files);

  // Its user deletes it while it is on its way.
  await page.route(files, async (route, request) => {
    // The photo is deleted while its upload is held back, and only then may the request go on. The
    // service thus gets a file that no longer belongs to anything, and it has to disappear again.
    if (request.method() === "PUT") await page.evaluate(() => KX.photos.remove("s", "d"));
    await route.continue();
  });
  await add("d");
  await send();
  await expect.poll(kept).toBe(before + 2);
  await page.unroute(files);

  // A backup names a deleted one again. Only much later it is gone for good.
  await page.evaluate(async () => {
    await KX.photos.remove("s", "b");
    await KX.sync.files.send();
  });
  const b = { id: "b", rel: rel("b") } as Photo;
  // Although deleted, it can still be fetched: "a photo" has 7 bytes.
  expect(await page.evaluate((b) => KX.photos.bytes(b).then(({ length }) => length), b)).toBe(7);
  await page.evaluate(async (path) => {
    const { fgone = {} } = KX.S.data?.sync ?? {};
    // The time of deletion is moved back by 31 days, in milliseconds. Waiting isn't possible in a
    // test, and the file is still there until the reload and sign-in that follow.
    fgone[path] = Date.now() - 31 * 86_400_000;
    KX.session.save();
    await KX.session.flush();
  }, b.rel ?? "");
  const id = await page.evaluate(
    (path) => KX.sync.files.idOf(KX.S.data?.sync as SyncState, path),
    b.rel ?? "",
  );
  const isKept = () => [...cloud.state.channels.values()].some(({ files }) => files.has(id));
  expect(isKept()).toBe(true);
  await page.reload();
  await signIn(page);
  await expect.poll(isKept).toBe(false);
  // The first one has gone through by now.
  await expect.poll(send).toEqual({ waiting: 0, err: "" });

  // Signed out by the service, and in again.
  const { sessions } = cloud.state;
  const token = await page.evaluate(() => KX.S.data?.cloud?.token ?? "");
  // The service forgets the session while the page keeps its token. Sending must then report no
  // error, and both photos have to arrive once the token is valid again.
  sessions.delete(token);
  await add("e");
  expect(await send()).toMatchObject({ err: "" });
  await add("f");
  sessions.set(token, "e@example.org");
  await page.evaluate((token) => {
    if (KX.S.data?.cloud) KX.S.data.cloud.token = token;
  }, token);
  await send();
  // Four are left by now: a, c, e and f. The photo b is gone for good, and d was deleted during
  // its upload.
  expect(kept()).toBe(before + 4);

  // Whoever deletes files because the service is full has room there at once.
  cloud.trouble.isFull = true;
  await add("g");
  await expect.poll(send).toMatchObject({ err: "Der Speicher in Pelmor Cloud ist voll." });
  cloud.trouble.isFull = false;
  // Deleting c takes one of the four from above away, which must work at once and not wait for the
  // period a deleted file is otherwise kept.
  await page.evaluate(() => KX.photos.remove("s", "c"));
  await expect.poll(kept).toBe(before + 3);
});

test("another firm in the same account takes no numbers of the first, and leaves its files alone", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "both@example.org");
  await first.evaluate(() => KX.sync.enable());
  await exchange(first);
  const account = (await firmOf(first)).cloud;
  // The first computer has to be gone before the requests are counted, or its own ones for numbers
  // and files would be among them.
  await first.context().close();
  const { page, close } = await startProgram();
  onTestFinished(close);
  await setUpFirm(page);
  const heard = cloud.heard.length;
  const { err, photo } = await page.evaluate(
    async ({ account, site }) => {
      const data = KX.S.data as FirmData;
      // Both firms now use the same account and token, though this one was set up separately. That
      // is what the message about the other key refers to.
      data.cloud = account;
      data.sites.push(site);
      await KX.sync.enable();
      for (const id of ["a", "b"]) {
        const rel = `Baustellen/1/Fotos/${id}.jpg`;
        data.sites[0]?.photos.push({ id, rel } as Photo);
        await KX.native.saveFile(rel, "a photo");
      }
      await KX.sync.files.send();
      await KX.photos.remove("s", "a");
      KX.app.go("/neu/rechnung");
      return { err: KX.sync.status().err, photo: data.sites[0]?.photos.length };
    },
    { account, site: site({ id: "s", photos: [] }) },
  );
  // One photo is left because "a" was removed and "b" stays. Deleting works locally even though
  // nothing may be asked of the service.
  expect([err, photo]).toEqual([expect.stringContaining("anderen Firmenschlüssel"), 1]);
  await page.getByRole("heading", { name: /-0001\b/ }).waitFor();
  await page.evaluate(() => KX.sync.run("timer"));
  const asked = cloud.heard.slice(heard).filter((request) => /\/(numbers|files)/.test(request));
  expect(asked).toEqual([]);
});

test("two computers that both fetch know each other's phones, and tell them everything once", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await connect(first, "phones@example.org");
  await first.evaluate(
    (employee) => {
      KX.S.data?.employees.push(employee);
      return KX.sync.enable();
    },
    employee({ id: "ana" }),
  );
  await exchange(first);
  const second = await copyOf(first);
  await exchange(second);

  // It fetches by itself, too, and would be faster now and then.
  const inbox = "**/v1/mobile/inbox";
  // With its own fetching blocked, the first computer can't empty the inbox. What happens to the
  // messages then depends on the second one alone.
  await first.route(inbox, (route) => route.abort());
  const link = await first.evaluate(() => KX.mobile.invite({ id: "ana" }));
  const phone = await openPhone(link);
  const stamp = await phone.send("stamp", { st: "start" });
  await first.evaluate(
    (van) => {
      if (KX.S.data) KX.S.data.vehicles = [van];
      KX.session.save();
    },
    vehicle({ id: "van" }),
  );
  await phone.send("damage", { vehicleId: "van", text: "Reifen" });
  // The other computer can't learn who that is, nor of what he speaks.
  await second.route("**/v1/sync/**", (route) => route.abort());
  await second.evaluate(() => KX.mobile.syncAnew());
  // The stamp and the damage both stay at the service. Taking them out without knowing the sender
  // or the vehicle would lose them.
  expect(cloud.state.inbox.size).toBe(2);
  await second.unroute("**/v1/sync/**");
  await exchange(first);
  const taken = async () => {
    await second.evaluate(() => KX.mobile.syncAnew());
    const { stamps = {} } = await firmOf(second);
    return Object.values(stamps)
      .flat()
      .map(({ id }) => id);
  };
  await expect.poll(taken).toEqual([stamp]);
  expect(cloud.state.inbox.size).toBe(0);
  expect((await firmOf(second)).vehicles).toMatchObject([{ damages: [{ text: "Reifen" }] }]);

  await first.unroute(inbox);
  const settle = async () => {
    // Two rounds give each computer the chance to react to what the other has done. The result
    // counts the PUT requests for phones since the start, so an equal number from a second call
    // means that nothing was published again.
    for (const page of [first, second, first, second]) {
      await exchange(page);
      await page.evaluate(() => KX.mobile.syncAnew());
    }
    return cloud.heard.filter((request) => request.startsWith("PUT /v1/mobile")).length;
  };
  const published = await settle();
  expect(await settle()).toBe(published);
  expect(await exchange(second)).toMatchObject({ conflicts: 0 });

  await first.route(inbox, (route) => route.abort());
  // Whoever writes a document learns nothing from the others meanwhile: neither a new key nor a new site.
  await second.evaluate(() => KX.app.go("/neu/angebot"));
  await second.waitForSelector("#view .editor");
  await first.evaluate(
    (site) => {
      KX.S.data?.sites.push(site);
      KX.session.save();
    },
    site({ id: "roof" }),
  );
  const next = await openPhone(await first.evaluate(() => KX.mobile.invite({ id: "ana" })));
  await phone.send("stamp", { st: "pause" });
  await phone.send("stamp", { st: "site", site: "roof" });
  await next.send("stamp", { st: "end" });
  // Of a vehicle that both have changed only one version would stay.
  await first.evaluate(() => {
    const [van] = KX.S.data?.vehicles ?? [];
    if (van) van.name = "Bus";
    KX.session.save();
  });
  await phone.send("damage", { vehicleId: "van", text: "Scheibe" });
  await second.evaluate(() => KX.mobile.syncAnew());
  // The first start and the pause are here. The other three wait in the inbox: a stamp for a site
  // this computer doesn't know, one from a phone it doesn't know, and a damage to a vehicle that
  // the first computer has changed.
  expect(await taken()).toHaveLength(2);
  expect(cloud.state.inbox.size).toBe(3);
  expect((await next.profile()).all).toMatchObject([{ id: "roof" }]);
  await second.evaluate(() => KX.app.go("/"));
  // Leaving the editor lets the exchange go on, so the two stamps that waited come in: start,
  // pause, site and end make four.
  await expect.poll(taken).toHaveLength(4);
  expect((await firmOf(second)).mobile?.log).toHaveLength(2);
  expect(await exchange(second)).toMatchObject({ conflicts: 0 });

  // The computer that fetches may be switched off when a phone is locked.
  const last = await next.send("stamp", { st: "start" });
  await second.evaluate(() => {
    // Another host means that this computer isn't the one that fetches. Locking the phone must
    // still bring in the stamp sent just before, as nobody could read it afterwards.
    KX.mobile.M().host = "switched off";
    const [employee] = KX.S.data?.employees ?? [];
    return employee && KX.mobile.revoke(employee);
  });
  expect(Object.values((await firmOf(second)).stamps ?? {}).flat()).toContainEqual(
    expect.objectContaining({ id: last }),
  );

  // Who is locked out has no phone left, also where another computer has just given him a new one.
  await exchange(second);
  await exchange(first);
  await first.evaluate(() => KX.mobile.invite({ id: "ana" }));
  await exchange(second);
  // The open editor keeps this computer from learning that the first one has locked the phone and
  // invited a new one. Its own locking then starts from outdated knowledge.
  await second.evaluate(() => KX.app.go("/neu/angebot"));
  await second.waitForSelector("#view .editor");
  const revoke = (page: Page) =>
    page.evaluate(async () => {
      const [employee] = KX.S.data?.employees ?? [];
      if (employee) await KX.mobile.revoke(employee);
    });
  await revoke(first);
  await first.evaluate(() => KX.mobile.invite({ id: "ana" }));
  await second.evaluate(() => KX.app.go("/"));
  // Going to another page isn't finished when `go` returns. The editor has to be gone before the
  // phone is locked.
  await second.waitForSelector("#view .editor", { state: "detached" });
  await revoke(second);
  // No member may be left, so the newest phone is locked out too, although this computer hadn't
  // invited it.
  expect(cloud.state.members.size).toBe(0);
});
