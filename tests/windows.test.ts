// Several windows on one firm: only the newest works on it, and none loses what another has stored.

import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ADDRESS, type Kx, loaded, openPage, PASSWORD, setUpFirm, signIn } from "./page.ts";
import { browser, useBrowser } from "./screen.ts";

/**
 * Drives several pages of one browser context, which share the stored firm, through sign-in,
 * saving and takeover. The tests look at the notice or lock in a window and at the data that
 * another one reads afterwards. To hit a certain moment they replace browser functions inside a
 * page, such as decrypt or postMessage, and hold the call until goOn is called or a dialog is
 * closed. A replacement made with addInitScript needs a navigation to take effect, while one made
 * with evaluate is gone after a reload.
 */
declare const KX: Kx;

useBrowser();

test("a second window takes the firm over, with the last change of the first", async () => {
  const first = await openPage(browser);
  await setUpFirm(first);
  await first.evaluate(() => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), company: "Praxis Quellmalz" });
    KX.session.save();
  });
  const second = await first.context().newPage();
  await second.goto(ADDRESS);
  await signIn(second);
  const companies = () => KX.S.data?.customers.map(({ company }) => company);
  // The test did not flush the first window's save, so the change has to be stored by the time the
  // second one reads.
  expect(await second.evaluate(companies)).toEqual(["Praxis Quellmalz"]);
  await first.getByText("In einem anderen Fenster geöffnet").waitFor();
  expect(await first.getByText("Ihre letzte Änderung").count()).toBe(0);

  // Timers of the paused window go on; nothing of it is written any more.
  await first.evaluate(async () => {
    // The removal goes through save and flush; the customer that is still there after the next
    // sign-in proves that it was not stored.
    KX.S.data?.customers.pop();
    KX.session.save();
    await KX.session.flush();
  });
  await first.getByText("Hier weiterarbeiten").click();
  await loaded(first);
  await signIn(first);
  expect(await first.evaluate(companies)).toEqual(["Praxis Quellmalz"]);
  await second.getByText("In einem anderen Fenster geöffnet").waitFor();

  // A document that is being written would go with its window.
  await first.evaluate(() => KX.app.go("/neu/angebot"));
  await first.fill("#doc-subject", "noch nicht gespeichert");
  await second.getByText("Hier weiterarbeiten").click();
  await second.fill("#pw", PASSWORD);
  await second.keyboard.press("Enter");
  await second.getByText("Bitte dort zuerst speichern.").waitFor();
  expect(await first.locator(".lock").count()).toBe(0);
});

test("a window that is slow to sign in leaves the firm to the newer one", async () => {
  const slow = await openPage(browser);
  await setUpFirm(slow);
  await slow.addInitScript(() => {
    const { decrypt } = SubtleCrypto.prototype;
    SubtleCrypto.prototype.decrypt = async function (...args) {
      // Input of 1000 bytes or less is decrypted at once; anything larger waits until goOn is
      // called.
      const isDatabase = args[2].byteLength > 1000;
      if (isDatabase) await new Promise((goOn) => Object.assign(globalThis, { goOn }));
      return decrypt.apply(this, args);
    };
  });
  await slow.reload();
  await slow.fill("#pw", PASSWORD);
  await slow.keyboard.press("Enter");
  await slow.waitForFunction(() => "goOn" in globalThis);

  const newer = await slow.context().newPage();
  await newer.goto(ADDRESS);
  await signIn(newer);
  await newer.evaluate(() =>
    KX.session.addUser({ name: "Ute", username: "ute", password: "1234" }),
  );
  await slow.evaluate("goOn()");
  await slow.getByText("In einem anderen Fenster geöffnet").waitFor();
  expect(await newer.locator(".lock").count()).toBe(0);
  // Read from the store, not from memory: the first user and Ute. One user would mean that the
  // slow window had put its older record back.
  expect(await newer.evaluate(async () => (await KX.store.get("meta"))?.users.length)).toBe(2);
});

/** The seconds between its questions to the older window pass at once. */
function losePatience(page: Page): Promise<unknown> {
  return page.addInitScript(() => {
    // Taken before the replacement, or hurried would call itself. An interval of 1000 ms then runs
    // every 100 ms; timers set with setTimeout keep their pace.
    const { setInterval } = globalThis;
    const hurried = (run: () => void, ms = 0) => setInterval(run, ms / 10);
    Object.assign(globalThis, { setInterval: hurried });
  });
}

/**
 * The name is passed as an argument because the callback runs in the page and cannot see this
 * file's variables. Nothing is flushed here.
 */
const addCustomer = (page: Page, company: string) =>
  page.evaluate((company) => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), company });
    KX.session.save();
  }, company);

/**
 * Reads the page's memory, so a caller that wants to know what is stored signs in afresh first.
 * Without loaded data the result is undefined.
 */
const companies = (page: Page) =>
  page.evaluate(() => KX.S.data?.customers.map(({ company }) => company));

test("a window that hung writes nothing over what the newer one has stored", async () => {
  const hung = await openPage(browser);
  await setUpFirm(hung);
  const newer = await hung.context().newPage();
  await losePatience(newer);
  await newer.goto(ADDRESS);
  await loaded(newer);
  // The page halts as it does while the browser's print dialog is open, just before its worker writes the change.
  const halted = hung.waitForEvent("dialog");
  await hung.evaluate(() => {
    const { postMessage } = Worker.prototype;
    Worker.prototype.postMessage = function (...args: unknown[]) {
      alert();
      Reflect.apply(postMessage, this, args);
    };
  });
  // This can return although the page is about to halt, because the message to the worker follows
  // only after the callback has ended.
  await addCustomer(hung, "zu spät");
  const dialog = await halted;
  await signIn(newer);
  await addCustomer(newer, "gespeichert");
  // Stored before the dialog closes, so that the late write of the hung window really would come
  // second.
  await newer.evaluate(() => KX.session.flush());
  await dialog.accept();
  await hung.getByText("In einem anderen Fenster geöffnet").waitFor();
  await hung.getByText("Ihre letzte Änderung").waitFor();
  await hung.evaluate(() => KX.session.flush());
  await newer.reload();
  await signIn(newer);
  expect(await companies(newer)).toEqual(["gespeichert"]);
});

test("of two wizards that end at the same time one sets the firm up", async () => {
  const first = await openPage(browser);
  const second = await first.context().newPage();
  await second.goto(ADDRESS);
  await loaded(second);
  // A refusal comes back as text instead of a rejection, so Promise.all yields both answers and
  // the successes can be counted.
  const setUp = () =>
    KX.session
      .setup({ company: {}, name: "Jörn", username: "jorn", password: "1234" })
      .then(() => "", String);
  const answers = await Promise.all([first, second].map((page) => page.evaluate(setUp)));
  expect(answers.filter((fault) => fault === "")).toHaveLength(1);
});

/** The windows that wait for the firm. */
const countWaiting = async () => (await navigator.locks.query()).pending?.length;

test("of three windows only the newest keeps the firm, however slowly the oldest lets go", async () => {
  const oldest = await openPage(browser);
  await setUpFirm(oldest);
  await oldest.evaluate(() => {
    const { postMessage } = Worker.prototype;
    Worker.prototype.postMessage = function (...args: unknown[]) {
      // The message is kept rather than sent, and unlike with a dialog the page itself goes on
      // running. A further message would replace the kept one.
      Object.assign(globalThis, { goOn: () => Reflect.apply(postMessage, this, args) });
    };
  });
  await addCustomer(oldest, "langsam");
  const newer = await Promise.all([1, 2].map(() => oldest.context().newPage()));
  // The index gives the expected queue: the first page must see 1 waiting request, the second 2.
  // Without this check the two sign-ins could queue in either order.
  for (const [waiting, page] of newer.entries()) {
    await losePatience(page);
    await page.goto(ADDRESS);
    await loaded(page);
    await page.fill("#pw", PASSWORD);
    await page.keyboard.press("Enter");
    // In the order of their sign-in.
    await expect.poll(() => page.evaluate(countWaiting)).toBe(waiting + 1);
  }
  // Longer than their patience, if the oldest did not answer.
  await oldest.waitForTimeout(2000);
  await oldest.evaluate("goOn()");
  const [middle, newest] = newer;
  await newest?.waitForSelector("#view");
  await middle?.getByText("In einem anderen Fenster geöffnet").waitFor();
  expect(await newest?.locator(".lock").count()).toBe(0);
  expect(newest && (await companies(newest))).toEqual(["langsam"]);
});

test("no other window takes the recovery code away before it is kept", async () => {
  const first = await openPage(browser);
  await first.getByText("Neu einrichten").click();
  await first.fill("#firm-name", "Ebert");
  await first.fill("#firm-city", "Kiel");
  await first.getByText("Weiter").click();
  await first.fill("#user-name", "Jörn Ebert");
  for (const id of ["#user-pw", "#user-pw2"]) await first.fill(id, PASSWORD);
  await first.getByText("Einrichten").click();
  // The firm already exists at this step, so the second window can try to sign in.
  await first.waitForSelector("#rc-dl");

  const second = await first.context().newPage();
  await second.goto(ADDRESS);
  await second.fill("#pw", PASSWORD);
  await second.keyboard.press("Enter");
  await second.getByText("Bitte dort zuerst speichern.").waitFor();
  await first.locator(".check input").check();
  await first.getByText("Fertig – los geht’s").click();
  await first.waitForSelector("#view");
  await signIn(second);
  await first.getByText("In einem anderen Fenster geöffnet").waitFor();
});

test("a window that was left at the login takes nothing back and loses nothing", async () => {
  const working = await openPage(browser);
  const old = await setUpFirm(working);
  const waiting = await working.context().newPage();
  await waiting.goto(ADDRESS);
  await loaded(waiting);
  // Somebody mistypes his password there while the other window adds a user.
  await waiting.evaluate(() => {
    const { decrypt } = SubtleCrypto.prototype;
    SubtleCrypto.prototype.decrypt = async function (...args) {
      await new Promise((goOn) => Object.assign(globalThis, { goOn }));
      return decrypt.apply(this, args);
    };
    // void keeps evaluate from waiting for the login, which cannot end before goOn is called. The
    // refusal restores decrypt, so later steps are not held.
    return void KX.session.login(KX.S.meta?.users[0]?.id ?? "", "falsch").catch(() => {
      Object.assign(SubtleCrypto.prototype, { decrypt });
      Object.assign(globalThis, { isRefused: true });
    });
  });
  await waiting.waitForFunction(() => "goOn" in globalThis);
  const code = await working.evaluate(async () => {
    await KX.session.addUser({ name: "Ute", username: "ute", password: "1234" });
    return KX.session.newRecovery();
  });
  expect(code).not.toBe(old);
  await waiting.evaluate("goOn()");
  await waiting.waitForFunction(() => "isRefused" in globalThis);

  const stored = () => waiting.evaluate(() => KX.store.get("meta"));
  await waiting.getByText("Français", { exact: true }).click();
  await expect.poll(async () => (await stored())?.ui.lang).toBe("fr");
  // The language was written by a window that loaded its record before Ute was added; two users
  // show that it did not store that old copy.
  expect((await stored())?.users).toHaveLength(2);

  // The other window goes on saving the record that it knows.
  await waiting.evaluate(
    (code) => KX.session.recover(code, KX.S.meta?.users[0]?.id ?? "", "neu 1234"),
    code,
  );
  await working.evaluate(async () => {
    KX.session.save();
    await KX.session.flush();
  });
  // The working window saved after the password was changed elsewhere; the new password still
  // opens the firm, so that save did not bring the old one back.
  await signIn(waiting, "neu 1234");
});
