// From the first screen into the program: setting up, signing in, the lock, and what can go wrong on the way.

import { copyFileSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { openWebServer } from "../desktop/testing/web.ts";
import {
  ADDRESS,
  type Kx,
  loaded,
  openPage,
  PASSWORD,
  setUpFirm,
  signIn,
  storedUi,
} from "./page.ts";
import { startProgram } from "./program.ts";
import { browser, useBrowser } from "./screen.ts";

/**
 * Callbacks handed to `page.evaluate` run inside the browser page, where `KX` is a global. This
 * line only gives them its type, so reading `KX` directly in a test body, outside such a callback,
 * would throw a ReferenceError.
 */
declare const KX: Kx;

const MINUTE = 60_000;

useBrowser();

/** From here on the page's clock moves only when the test moves it. */
async function holdClock(page: Page): Promise<void> {
  // `pauseAt` can only jump forward, and the page's clock goes on running between the two calls.
  // The target therefore lies MINUTE / 6 = 10 seconds ahead of the time just read, and those ten
  // seconds count as passed for the page.
  const now = await page.evaluate(() => Date.now());
  await page.clock.pauseAt(now + MINUTE / 6);
}

/**
 * An alert element without content does not count. The call takes what is there at that moment and
 * does not wait, so a test that expects a later message has to wait first or poll.
 */
const alerts = (page: Page) => page.locator('[role="alert"]:not(:empty)').allTextContents();

/** The texts on the screen that stand there in German although they have a translation. */
function untranslated(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    // Each text node is looked up whole and trimmed. It is reported only if the table has a
    // different text for it, so a word that is the same in both languages passes, and so does a
    // text with no entry. With the page in German, the French table would be used and nearly
    // everything translated would be reported.
    const table = KX.i18n.getLang() === "sq" ? KX.i18n.sq : KX.i18n.fr;
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const found: string[] = [];
    while (walker.nextNode()) {
      const text = walker.currentNode.textContent?.trim() ?? "";
      const isHint = walker.currentNode.parentElement?.closest(".de-hint, script, style");
      if (!isHint && (table.get(text) ?? text) !== text) found.push(text);
    }
    return found;
  });
}

// `land` is the expected result, and it takes both language and time zone to get there: Zurich
// gives DE with Albanian but CH with French, while French gives CH in Zurich and FR in Paris.
test.each([
  { lang: "sq", zone: "Europe/Zurich", land: "DE" },
  { lang: "fr", zone: "Europe/Zurich", land: "CH" },
  { lang: "fr", zone: "Europe/Paris", land: "FR" },
])("a firm is set up by keyboard: $lang in $zone", async ({ lang, zone, land }) => {
  const page = await openPage(browser, { locale: lang, timezoneId: zone });
  const texts: string[] = [];
  // The findings of all screens gather in `texts` and are compared once at the end, so one failure
  // lists every untranslated text that was seen on the way.
  const look = async () => texts.push(...(await untranslated(page)));
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await look();
  expect(await page.textContent(".slip b")).toContain(land === "CH" ? "CHF" : "€");
  await page.locator(".is-main").focus();
  await press("Enter");
  await look();
  await page.focus("#firm-name");
  await page.keyboard.type("Ebert & Söhne");
  await press("Enter");
  expect(await alerts(page)).toHaveLength(1);
  // There is no focus call before this on purpose: the letters go to whichever field the refused
  // Enter has focused. If the focus stayed in the name, the city would still be missing and the
  // next Enter would not reach the user step.
  await page.keyboard.type("Genf");
  await page.focus("#firm-owner");
  await page.keyboard.type("Jörn Ebert");
  await press("Enter");
  await page.waitForSelector("#user-pw");
  // The suggestion is made from the owner's first name, in lower case and without the umlaut:
  // "Jörn Ebert" becomes "jorn".
  expect(await page.inputValue("#user-username")).toBe("jorn");
  await page.focus("#user-pw");
  await page.keyboard.type("1234");
  await press("Tab");
  await page.keyboard.type("1234");
  await look();
  await press("Enter");
  await page.waitForSelector("#rc-dl");
  await look();
  expect(await page.locator(".btn-lg").isDisabled()).toBe(true);
  await page.locator(".check input").focus();
  // Space ticks the box and so enables the button. Only then can Tab reach it, because a disabled
  // button takes no focus.
  await press("Space", "Tab", "Enter");
  await page.waitForSelector("#view");
  await look();
  const firm = await page.evaluate(() => {
    const { company, docLang } = KX.S.data?.settings ?? {};
    return { land: company?.land, docLang, name: company?.name, lang: KX.S.meta?.ui.lang };
  });
  // The documents follow the country and not the language of the page: the Albanian row ends with
  // German documents, and `lang` remains "sq".
  const docLang = land === "DE" ? "de" : "fr";
  expect(firm).toEqual({ land, docLang, name: "Ebert & Söhne", lang });

  // Three more screens are looked at: the lock, the sign-in after a reload, and what the first
  // link below it opens.
  await page.evaluate(() => KX.auth.lock());
  await look();
  await page.reload();
  await loaded(page);
  await look();
  await page.locator(".gate-links button").first().click();
  await look();
  expect(texts).toEqual([]);
});

test("the wizard says what is missing and keeps what was typed", async () => {
  const page = await openPage(browser);
  await page.getByText("Neu einrichten").click();
  await page.getByRole("radio", { name: "Schweiz" }).click();
  await page.fill("#firm-zip", "1204");
  await page.focus("#firm-city");
  // The Swiss postcode 1204 alone has to preselect French for the documents; nobody has clicked
  // that choice.
  const french = page.getByRole("group", { name: "Sprache Ihrer" }).getByText("Français");
  expect(await french.getAttribute("aria-pressed")).toBe("true");
  // Germany hides the choice: its documents are German.
  await page.getByRole("radio", { name: "Deutschland" }).click();
  await page.fill("#firm-name", "Ebert");
  await page.getByText("Weiter").click();
  await page.getByRole("button", { name: "Français" }).click();
  // The city is still empty, so "Weiter" was refused while the page was German. The message
  // already on the screen has to change language together with the page.
  await expect.poll(() => alerts(page)).toContainEqual(expect.stringContaining("Veuillez"));
  await page.getByRole("button", { name: "Deutsch", exact: true }).first().click();
  await page.fill("#firm-city", "Kiel");
  // The new step has the keyboard before the next letter can come.
  const focused = await page.getByText("Weiter").evaluate(async (next: HTMLElement) => {
    // Click, one microtask and the look at the focus happen in a single call inside the page. If
    // the step were drawn in a timer or an animation frame, the focus would not be there yet;
    // separate calls from the test would be too slow to notice.
    next.click();
    await Promise.resolve();
    return document.activeElement?.id;
  });
  expect(focused).toBe("user-name");

  // The rows mark the limits: one sign is too short for a username, 31 are too many, and "@" is
  // not allowed, while capitals, dot, underscore, digit and hyphen pass in "Max.m_1-a". In the row
  // with "123" the repeat differs as well, and still the message about the length has to come.
  const cases: [name: string, username: string, pw: string, repeat: string, fault: string][] = [
    ["", "max", "1234", "1234", "Bitte Name und Benutzername angeben."],
    ["Max", "m", "1234", "1234", "Benutzername: 2–30 Zeichen"],
    ["Max", "max@ebert", "1234", "1234", "Benutzername: 2–30 Zeichen"],
    ["Max", "m".repeat(31), "1234", "1234", "Benutzername: 2–30 Zeichen"],
    ["Max", "Max.m_1-a", "123", "1234", "Das Passwort muss mindestens 4 Zeichen lang sein."],
    ["Max", "Max.m_1-a", "1234", "12345", "Die Passwörter stimmen nicht überein."],
  ];
  for (const [name, username, password, repeat, fault] of cases) {
    await page.fill("#user-name", name);
    await page.fill("#user-username", username);
    await page.fill("#user-pw", password);
    await page.fill("#user-pw2", repeat);
    await page.getByText("Einrichten").click();
    expect((await alerts(page)).join()).toContain(fault);
  }
  // Changing the language draws the step anew. The username survives that, and also the way back
  // and forward, but the password does not, so both password fields are filled again below.
  await page.getByRole("button", { name: "Shqip" }).click();
  expect(await page.inputValue("#user-username")).toBe("Max.m_1-a");
  expect(await page.inputValue("#user-pw")).toBe("");
  await page.getByText("Kthehu").click();
  await page.getByText("Përpara", { exact: true }).click();
  expect(await page.inputValue("#user-username")).toBe("Max.m_1-a");
  await page.fill("#user-pw", "1234");
  await page.fill("#user-pw2", "1234");
  await page.keyboard.press("Enter");
  await page.waitForSelector("#rc-dl");
  const stored = await page.evaluate(() => [
    KX.S.user?.username,
    KX.S.data?.settings.docLang,
    document.querySelector(".code-text")?.textContent,
  ]);
  // The username is stored in lower case although it was typed with a capital. The documents are
  // German because Germany was chosen last, whatever the Swiss postcode had preselected before.
  expect(stored.slice(0, 2)).toEqual(["max.m_1-a", "de"]);

  const saved = page.waitForEvent("download");
  await page.click("#rc-dl");
  const file = await saved;
  expect(file.suggestedFilename()).toMatch(/^Pelmor_Wiederherstellungscode_Ebert_[\d-]{10}\.txt$/);
  const chunks = await (await file.createReadStream()).toArray();
  const lines = Buffer.concat(chunks).toString().split("\n");
  // The position matters as well as the content: the code stands alone on the third of seven
  // lines, exactly as the screen showed it.
  expect(lines).toHaveLength(7);
  expect(lines[2]).toBe(stored[2]);
});

test("five wrong passwords lock the login, also for the right code, until the time is over", async () => {
  const page = await openPage(browser);
  const code = await setUpFirm(page);
  // The clock is installed before the reload, so that the page's scripts start with the replaced
  // timers and dates.
  await page.clock.install();
  await page.reload();
  const enter = async (password: string) => {
    await page.fill("#pw", password);
    await page.keyboard.press("Enter");
    // The button reads "Prüfe …" while the password is being checked. Waiting until that is over
    // keeps the alert of the previous attempt from being taken for the answer to this one.
    await page.getByRole("button", { name: "Prüfe …" }).waitFor({ state: "detached" });
    await page.locator('[role="alert"]:not(:empty)').waitFor();
    return (await alerts(page)).join();
  };
  const recover = async (typed: string) => {
    await page.getByText("Passwort vergessen?").click();
    await page.getByLabel("Wiederherstellungscode").fill(typed);
    await page.getByLabel("Neues Passwort oder PIN").fill("neu-4321");
    await page.getByLabel("Passwort wiederholen").fill("neu-4321");
    await page.keyboard.press("Enter");
  };
  // A code of 24 signs is not thrown away by one key.
  const leave = async () => {
    await page.keyboard.press("Escape");
    await page.getByRole("button", { name: "Verwerfen" }).click();
  };
  await recover("AAAA-BBBB");
  await page.getByText("Der Code ist ungültig.").waitFor();
  await leave();
  await page.clock.runFor(1000);

  // Counting begins at 2 because the refused recovery code above was the first failure: codes and
  // passwords share one count. Attempts 2, 3 and 4 still get the plain message, and "falsch5" is
  // the fifth that locks.
  for (let i = 2; i < 5; i++) {
    expect(await enter(`falsch${i}`)).toBe("Passwort falsch. Bitte erneut versuchen.");
  }
  await page.getByRole("button", { name: "Français" }).click();
  await page.getByText("Mot de passe incorrect").waitFor();
  await page.getByRole("button", { name: "Deutsch" }).click();
  // The clock has to stand still before the fifth attempt, otherwise real time would eat into the
  // 30 seconds and the numbers below would not be exact.
  await holdClock(page);
  expect(await enter("falsch5")).toBe("Zu viele Fehlversuche. Bitte 30 Sekunden warten.");
  // 30 − 10.5 leaves 19.5 seconds, which the message rounds up to 20.
  await page.clock.runFor(10_500);
  expect(await alerts(page)).toEqual(["Zu viele Fehlversuche. Bitte 20 Sekunden warten."]);
  // The waiting time has to outlast a reload, or reloading would be a way around it.
  await page.reload();
  await page.getByText("Zu viele Fehlversuche.").waitFor();
  expect(await page.getByRole("button", { name: "Anmelden" }).isDisabled()).toBe(true);

  // The right code is refused too while the time runs, and the dialog names the seconds instead.
  await recover(code);
  await page
    .locator(".dialog")
    .getByText(/Bitte \d+ Sekunden warten/)
    .waitFor();
  await leave();
  // 31 seconds are more than the 19.5 that were left, so the message has to vanish without anybody
  // doing anything.
  await page.clock.runFor(31_000);
  expect(await alerts(page)).toEqual([]);
  await page.clock.resume();

  // Small letters and spaces in place of the hyphens are accepted, as somebody might copy the code
  // from paper.
  await recover(code.toLowerCase().replaceAll("-", " "));
  await page.getByText("Neues Passwort gesetzt. Bitte jetzt anmelden.").waitFor();
  await page.clock.runFor(1000);
  await signIn(page, "neu-4321");
});

test("another user begins with an empty field; documents carry the logo from the start", async () => {
  const page = await openPage(browser);
  await setUpFirm(page);
  await page.evaluate(async () => {
    const logo =
      "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='60' height='9'/>";
    // The logo is changed in memory only and has no save call of its own here. It stands before
    // `addUser` because it has to outlive the reload below.
    if (KX.S.meta) KX.S.meta.brand.logo = logo;
    await KX.session.addUser({ name: "Tjark Kolbenstedt", username: "tjark", password: "1234" });
  });
  await page.reload();
  await page.fill("#pw", PASSWORD);
  await page.getByRole("radio", { name: "Tjark" }).click();
  expect(await page.inputValue('[name="username"]')).toBe("tjark");
  // What was typed for the first user must not stay in the field when another one is picked.
  expect(await page.inputValue("#pw")).toBe("");
  await signIn(page, "1234");
  await page.evaluate(() => KX.app.go("/neu/angebot"));
  await page.locator(".page-svg image").waitFor({ state: "attached" });
});

test("the lock keeps unsaved work, and nothing behind it reacts", async () => {
  const page = await openPage(browser);
  await page.clock.install();
  await page.reload();
  await setUpFirm(page);
  await page.evaluate(() => KX.app.go("/neu/rechnung"));
  await page.fill("#doc-subject", "noch nicht gespeichert");
  await holdClock(page);
  await page.locator(".fold summary").last().click();
  await page.fill("#doc-intro", "und noch ein Satz");
  await page.evaluate(() => {
    const field = Object.assign(document.createElement("input"), { id: "field" });
    KX.ui.modal({ title: "Offen", onMount: (dialog) => dialog.append(field) });
  });
  await page.clock.runFor(100);
  await page.fill("#field", "auch nicht");

  // `fastForward` fires each due timer at most once, like a machine that wakes up. After 14 idle
  // minutes there is no lock yet, after 16 there is one, so the limit is held between these two.
  await page.clock.fastForward(14 * MINUTE);
  expect(await page.locator(".lock").count()).toBe(0);
  await page.clock.fastForward(2 * MINUTE);
  await page.getByText("Gesperrt").waitFor();
  await page.clock.runFor(100);
  expect(await page.evaluate(() => document.activeElement?.id)).toBe("lock-pw");
  const layers = page.locator("#app, #modals .dialog, #toasts");
  const filters = await layers.evaluateAll((all) => all.map((el) => getComputedStyle(el).filter));
  // Exactly three layers are expected: the program, the one open dialog and the toasts. Each of
  // them has to be blurred, since the dialog lies outside `#app`.
  expect(filters).toEqual(Array(3).fill("blur(9px)"));
  for (const key of ["Escape", "Control+p", "Control+k"]) await page.keyboard.press(key);
  await page.evaluate(() => history.back());
  // Without focus in the lock's field the next Escape starts at the body. It must not get through
  // to the dialog behind; that its field still holds its text is checked after unlocking.
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
  await page.keyboard.press("Escape");
  // Printing must not bring the locked document onto paper either.
  await page.emulateMedia({ media: "print" });
  expect(await page.locator("#doc-subject").isVisible()).toBe(false);
  await page.emulateMedia({ media: "screen" });

  // Whoever signs out from here is asked about the other's work, above the lock.
  await page.getByRole("button", { name: "Abmelden" }).last().click();
  await page.getByText("Weiter bearbeiten").waitFor();
  await page.keyboard.press("Escape");
  await page.clock.runFor(1000);
  await page.fill("#lock-pw", "falsch");
  await page.keyboard.press("Enter");
  await page.getByText("Passwort falsch. Bitte erneut versuchen.").waitFor();
  await page.fill("#lock-pw", PASSWORD);
  await page.keyboard.press("Enter");
  await page.locator(".lock").waitFor({ state: "detached" });
  // Dialog, text and focus are as they were before the lock. The Escape that follows works on the
  // dialog again, and the document below still has both of its texts.
  expect(await page.inputValue("#field")).toBe("auch nicht");
  expect(await page.evaluate(() => document.activeElement?.id)).toBe("field");
  await page.keyboard.press("Escape");
  expect(await page.inputValue("#doc-subject")).toBe("noch nicht gespeichert");
  expect(await page.inputValue("#doc-intro")).toBe("und noch ein Satz");

  // A laptop that slept: no timer ran, and the first thing it tells is a key.
  await page.evaluate(() => {
    const onClick = () => document.body.append("gelöscht!");
    KX.ui.modal({ actions: [{ label: "Löschen", onClick }] });
  });
  await page.getByRole("button", { name: "Löschen" }).focus();
  await page.clock.runFor(1000);
  // `setSystemTime` moves the date by two hours without firing any timer. The lock therefore has
  // to come from the key press itself, before Enter can click the focused button; its `onClick`
  // would leave "gelöscht!" on the page.
  await page.clock.setSystemTime(await page.evaluate((ms) => Date.now() + ms, 120 * MINUTE));
  await page.keyboard.press("Enter");
  await page.getByText("Gesperrt").waitFor();
  expect(await page.getByText("gelöscht!").count()).toBe(0);
});

test("the first screen serves quick users before the program behind it has been read", async () => {
  const quick = await openPage(browser);
  await setUpFirm(quick);
  // The handler for DOMContentLoaded is kept back as the global `goOn` instead of being
  // registered, while other events pass through as usual. The page thus stays at its first screen
  // until the test calls `goOn()`. An init script only takes effect at the next load, hence the
  // reload.
  await quick.addInitScript(() => {
    const listen = document.addEventListener.bind(document);
    Object.assign(document, {
      addEventListener(...args: Parameters<typeof listen>) {
        if (args[0] === "DOMContentLoaded") Object.assign(globalThis, { goOn: args[1] });
        else listen(...args);
      },
    });
  });
  await quick.reload();
  await quick.getByText("Français", { exact: true }).click();
  await quick.getByText("Mot de passe oublié ?").click();
  await quick.locator(".dialog .btn-primary").click();
  await quick.locator(".dialog [role=alert]").waitFor();
  const lines = (await quick.innerText("body")).split("\n");
  await quick.keyboard.press("Escape");
  await quick.fill("#pw", PASSWORD);
  await quick.keyboard.press("Enter");
  await quick.getByRole("button", { name: "Vérification" }).waitFor();
  // These letters come after Enter, while the password is being checked, and must not spoil the
  // sign-in.
  await quick.keyboard.type("zu viel");
  await quick.evaluate("goOn()");
  await quick.waitForSelector("#view");
  expect(lines).toContain("Annuler");
  // This function is sent to the page as text, so it may use nothing but its argument and globals.
  // The lines were collected while the program was held back and are compared only now that it
  // runs.
  const german = (lines: string[]) => lines.filter((line) => KX.i18n.fr.has(line));
  expect(await quick.evaluate(german, lines)).toEqual([]);
});

test("a page that somebody has stopped half-way by Escape is loaded anew", async () => {
  const html = readFileSync(new URL(ADDRESS));
  let isStopped = false;
  // The first answer sends half of the page and never ends, so the browser goes on loading. Once
  // `isStopped` is set, a request gets the whole page.
  const address = await openWebServer((_, answer) => {
    answer.setHeader("content-type", "text/html");
    if (isStopped) answer.end(html);
    else answer.write(html.subarray(0, html.length / 2));
  });
  const page = await browser.newPage();
  // The load event would never come for half a page, so the test waits only until the answer has
  // begun.
  await page.goto(address, { waitUntil: "commit" });
  await page.waitForSelector(".boot");
  // This has to be set before the loading is stopped, because the page then asks for itself again
  // and must find the whole answer.
  isStopped = true;
  const browserItself = await page.context().newCDPSession(page);
  // Pressing Escape through Playwright reaches the page and not the browser's own controls, so the
  // stop is sent over the DevTools protocol.
  await browserItself.send("Page.stopLoading");
  await loaded(page);
  await page.context().close();
});

test("an empty demo firm fills itself; when that fails, the wizard offers it again", async () => {
  const page = await openPage(browser);
  await page.evaluate(async () => {
    await KX.profiles.create({ name: "Halmbach", demo: true });
    const account = { name: "Demo", username: "demo", password: "demo" };
    const install = async () => {
      await KX.session.setup({ company: { name: "Halmbach" }, ...account });
    };
    const fail = () => Promise.reject(new Error("Kein Speicherplatz mehr"));
    const demo = { password: "demo", install: fail };
    KX.profiles.offerDemo(demo);
    // The same object is changed after the start has failed: `install` now works. The button in
    // the wizard must therefore use the `install` that the offer holds at the time of the click.
    return KX.app.boot().then(() => Object.assign(demo, { install }));
  });
  await page.locator(".toast.err", { hasText: "Kein Speicherplatz mehr" }).waitFor();
  await page.getByText("Demo ansehen").click();
  await page.waitForSelector("#view");
});

test("the look follows the user, and sign-in is light", async () => {
  const page = await openPage(browser, { colorScheme: "dark" });
  const theme = () => page.evaluate(() => document.documentElement.dataset.theme);
  await setUpFirm(page);
  await page.evaluate(() => Object.assign(KX.S.meta?.ui ?? {}, { theme: "system" }));
  await page.evaluate(() => KX.app.applyTheme());
  expect(await theme()).toBe("light");
  await page.click("#theme-btn");
  expect(await theme()).toBe("dark");
  // The choice is stored some time after the click. Without waiting for it, the reload could come
  // first and lose it.
  await expect.poll(() => storedUi(page)).toMatchObject({ theme: "dark" });
  await page.reload();
  await loaded(page);
  // Dark is stored, yet before anybody has signed in the page stays light; the user's look returns
  // with the sign-in.
  expect(await theme()).toBe("light");
  await signIn(page);
  expect(await theme()).toBe("dark");
  // `applyTheme` is not called this time: the change of the colour scheme itself has to make the
  // page look at the setting again.
  await page.evaluate(() => Object.assign(KX.S.meta?.ui ?? {}, { theme: "system" }));
  await page.emulateMedia({ colorScheme: "light" });
  await expect.poll(theme).toBe("light");
});

test("the band under the top bar asks for a backup, until it is hidden for this tab", async () => {
  const page = await openPage(browser);
  await setUpFirm(page);
  const band = async (meta: object) => {
    await page.evaluate((changes) => {
      Object.assign(KX.S.meta ?? {}, changes);
      KX.app.refreshBanner();
    }, meta);
    // The text is read only after the next animation frame, so that a band drawn with a delay is
    // not missed.
    await page.evaluate(() => new Promise(requestAnimationFrame));
    return page.locator("#banner").textContent();
  };
  // A day is 1440 minutes: `last(7.1)` lies 10,224 minutes back. At 6.9 days nothing is shown, at
  // 7.1 the band comes and counts 7 full days.
  const last = (days: number) => ({
    backup: { auto: false, dirName: "", last: Date.now() - days * 1440 * MINUTE },
  });
  // A firm without any data has nothing to back up, so the band stays empty even though no backup
  // exists.
  expect(await band({})).toBe("");
  await page.evaluate(() => KX.S.data?.customers.push(KX.db.newCustomer()));
  // Nothing moves on the screen that somebody works on.
  expect(await band({})).toBe("");
  await page.evaluate(() => KX.app.go("/kunden"));
  await page.getByText("Sie haben noch keine Datensicherung erstellt.").waitFor();
  expect(await band(last(6.9))).toBe("");
  expect(await band(last(7.1))).toContain("Letzte Datensicherung vor 7 Tagen.");
  expect(await band({ demo: true })).toContain("Demo-Firma mit Beispieldaten");
  // The key has to be given with `undefined`. Leaving it out would keep `demo: true`, because
  // `Object.assign` only overwrites what it is given.
  await band({ demo: undefined });
  await page.locator("#banner").getByLabel("Ausblenden").click();
  expect(await band({})).toBe("");
  // Customer and backup date were changed in memory only. They have to be written before the
  // reload, or the empty band afterwards would prove nothing about the hiding.
  await page.evaluate(async () => {
    KX.session.save();
    await KX.session.flush();
  });
  await page.reload();
  await signIn(page);
  expect(await band({})).toBe("");
  // A second tab in the same context shares the stored data but not the hiding, so the band is
  // back there.
  const other = await page.context().newPage();
  await other.goto(ADDRESS);
  await signIn(other);
  await other.getByText("Letzte Datensicherung vor 7 Tagen.").waitFor();
});

test("a browser without cryptography is told so, and the page shows nothing from outside", async () => {
  const page = await openPage(browser);
  const refused = await page.evaluate(() => {
    // The listener is added before the image is requested, so the event cannot be missed. If the
    // policy let the address through, the promise would never resolve and the test would run into
    // its time limit.
    return new Promise<string>((resolve) => {
      addEventListener("securitypolicyviolation", (event) => resolve(event.blockedURI));
      new Image().src = "https://example.com/pixel.png";
    });
  });
  expect(refused).toBe("https://example.com/pixel.png");
  await page.addInitScript(() => Object.defineProperty(window, "crypto", { value: undefined }));
  await page.reload();
  await page.getByRole("heading", { name: "Browser nicht unterstützt" }).waitFor();
});

test("the program has four names of its own in the page, and no more", async () => {
  const page = await openPage(browser);
  const names = await page.evaluate(() => {
    // The names are listed before the frame is added, since a frame puts an entry of its own on
    // the window. The empty frame's window then serves as the measure of what the browser brings
    // along; what it lacks comes from the page.
    const all = Object.keys(window);
    const { contentWindow: empty } = document.body.appendChild(document.createElement("iframe"));
    return all.filter((name) => !(name in (empty ?? {})));
  });
  expect(names.sort()).toEqual(["KX", "t", "th", "tn"]);
});

test("the desktop program names the firm's folder and asks where the recovery code goes", async () => {
  const program = await startProgram();
  try {
    const { page, home } = program;
    await page.getByText(program.firmFolder).waitFor();
    await page.getByRole("radio", { name: "Français" }).click();
    await page.getByText(join(home, "Documents", "Pelmor")).waitFor();
    await page.getByText("Nouvelle configuration").click();
    await page.fill("#firm-name", "Ebert");
    await page.fill("#firm-city", "Genève");
    await page.keyboard.press("Enter");
    await page.fill("#user-name", "Jörn Ebert");
    for (const id of ["#user-pw", "#user-pw2"]) await page.fill(id, PASSWORD);
    await page.keyboard.press("Enter");
    const code = (await page.locator(".code-text").textContent()) ?? "";
    const file = join(home, "code.txt");
    // The answer for the file dialog has to be ready before the click that opens it.
    program.user.answers(file);
    await page.click("#rc-dl");
    await page.getByText(`Enregistré : ${file}`).waitFor();
    expect(readFileSync(file, "utf8")).toContain(code);
  } finally {
    await program.close();
  }
});

test("a damaged database is called that, and other firms stay open to their users", async () => {
  const first = await startProgram();
  // `program` is whichever instance the `finally` has to close: the first one until the second has
  // started.
  let program = first;
  try {
    const setUp = (name: string) =>
      first.page.evaluate(async (company) => {
        const account = { name: "Jörn", username: "jorn", password: "1234" };
        await KX.session.setup({ company: { name: company }, ...account });
      }, name);
    await setUp("Ebert");
    // `void` keeps `evaluate` from waiting for the promise of `openNew`. The chip with the new
    // name tells when the second firm is open, and only then may `setUp` run for it.
    await first.page.evaluate(() => void KX.profiles.openNew({ name: "Kolb", demo: false }));
    await first.page.locator(".chip-firm", { hasText: "Kolb" }).waitFor();
    await setUp("Kolb");
    await first.page.evaluate(() => KX.app.setLang("fr"));
    await first.quit();
    // A lone brace cannot be parsed as JSON, so Kolb's file counts as damaged.
    writeFileSync(join(first.home, "Documents/Pelmor/Kolb/Daten/pelmor-daten.json"), "{");
    // The other one has lost its last change only.
    const file = join(first.firmFolder, "Daten/pelmor-daten.json");
    // The copy is made before the file is overwritten, so Ebert keeps a whole `.bak` to be opened
    // from, and its user gets a notice instead of a closed door.
    copyFileSync(file, `${file}.bak`);
    writeFileSync(file, "{");

    program = await startProgram({ home: first.home });
    await program.page
      .getByText(/^La base de données de cette entreprise est endommagée.*ici\s: \//)
      .waitFor();
    await program.page.getByRole("button", { name: "Changer d’entreprise" }).click();
    await program.page.getByRole("menuitem", { name: "Ebert" }).click();
    await signIn(program.page, "1234");
    await program.page.getByText("Die Datenbank dieser Firma war beschädigt").waitFor();
    await program.page.getByRole("button", { name: "Verstanden" }).click();
    // Confirming the notice has to clear `olderFrom` in the store, and the program is closed only
    // after that has happened.
    await program.page.waitForFunction(async () => !(await KX.store.get("olderFrom")));
  } finally {
    await program.close();
  }
});

test("whoever plugs his drive in again and picks the firm's own folder is back in the firm", async () => {
  const first = await startProgram();
  let program = first;
  try {
    await setUpFirm(first.page);
    await first.quit();
    const drive = join(first.home, "Documents");
    // Renaming the folder stands for the unplugged drive. The program has to have quit before, and
    // the next start uses the same home, so it knows the firm but does not find its data.
    renameSync(drive, `${drive} away`);
    program = await startProgram({ home: first.home });
    await program.page.getByText("Die Daten dieser Firma sind nicht da").waitFor();
    // The folder is back before it is picked, and the dialog's answer is set before the click.
    // Choosing the firm's own folder then leads to its sign-in.
    renameSync(`${drive} away`, drive);
    program.user.answers(program.firmFolder);
    await program.page.getByRole("button", { name: "Ordner wählen" }).click();
    await program.page.waitForSelector("#pw");
  } finally {
    await program.close();
  }
});
