// The frame around the screens: navigation by role, counters, search, bell, update band, help.

import { expect, test } from "vitest";
import type { Role } from "../src/core/data/meta.ts";
import { bill } from "../src/core/documents/fixtures.ts";
import { type Kx, signIn } from "./page.ts";
import { become, fill, go, leaveTraces, page, texts, useFirm } from "./screen.ts";

/**
 * Exists in the browser page, not in the test process, so it can be reached only inside callbacks
 * handed to page.evaluate. The intersection types the extra members used below; the typeof imports
 * are erased and load nothing here.
 */
declare const KX: Kx & {
  SUPPORT: typeof import("../src/app/base/build.ts").SUPPORT;
  notify: typeof import("../src/app/frame/notify/index.ts");
  support: typeof import("../src/app/frame/support/index.tsx");
  util: typeof import("../src/core/base/dates.ts");
};

useFirm();

// ---- Sidebar and top bar ----

const NAVIGATION: Record<Role, string> = {
  admin:
    "Übersicht Angebote Rechnungen Kosten Termine Baustellen Karte Arbeitsberichte Referenzen Fuhrpark Fristen " +
    "Eingangsrechnungen Kunden Adressbuch Leistungen Mitarbeiter Anwesenheit Kleidung & Ausrüstung " +
    "Sozialversicherungen Einstellungen Hilfe",
  user:
    "Übersicht Angebote Rechnungen Kosten Termine Baustellen Karte Arbeitsberichte Referenzen Fuhrpark Fristen " +
    "Eingangsrechnungen Kunden Adressbuch Leistungen Kleidung & Ausrüstung Einstellungen Hilfe",
  bauleiter:
    "Termine Baustellen Karte Arbeitsberichte Fuhrpark Fristen Adressbuch Kleidung & Ausrüstung Einstellungen Hilfe",
  buchhaltung:
    "Übersicht Angebote Rechnungen Fuhrpark Eingangsrechnungen Kunden Adressbuch Einstellungen Hilfe",
};

// The labels are joined into one string, so a missing entry, an extra one and a changed order all
// fail alike.
test("each role sees its own navigation, and every entry leads somewhere", async () => {
  for (const [role, entries] of Object.entries(NAVIGATION)) {
    await become(role as Role);
    // Takes the first span of each link, so that text in a later span, such as a number, would not
    // end up in the label.
    const shown = (await texts(".nav a > span:first-of-type")).join(" ");
    // Soft hyphens are invisible break hints inside long labels. They count as characters, so
    // without this step a label that looks right would not compare equal.
    expect(shown.replaceAll("\u00ad", "")).toBe(entries);
  }
  // The loop above ends in the role buchhaltung, whose navigation is short. The click-through
  // needs the longest list.
  await become("admin");
  for (const link of await page.locator(".nav a").all()) {
    await link.click();
    // Waits until the clicked entry is marked as open. Reading the view straight after the click
    // could still meet the previous screen and miss an error text on the new one.
    await expect.poll(() => link.getAttribute("aria-current")).toBe("page");
    expect(await page.locator("#view").textContent()).not.toContain("Fehler beim Anzeigen");
  }
});

test("the menu for new records offers what the role may begin", async () => {
  // Opens the menu and reads its direct children in order. A child without text, such as a
  // divider, turns into "—", so its position is checked as well.
  const entries = async () => {
    await page.click(".bar .btn-primary");
    return page.locator(".menu > *").evaluateAll((all) => all.map((el) => el.textContent || "—"));
  };
  expect(await entries()).toEqual([
    "Neues Angebot",
    "Neue Rechnung",
    "Aus Nachricht",
    "—",
    "Neue Eingangsrechnung",
    "Neuer Termin",
    "Neuer Arbeitsbericht",
    "Neue Baustelle",
    "Neuer Kunde",
    "Neuer Kontakt",
    "Neue Leistung",
  ]);
  // The menu is closed before the role changes, since the next call of entries() clicks the same
  // button again to open it.
  await page.keyboard.press("Escape");
  await become("bauleiter");
  expect(await entries()).toEqual([
    "Neuer Termin",
    "Neuer Arbeitsbericht",
    "Neue Baustelle",
    "Neuer Kontakt",
  ]);
  await become("buchhaltung");
  // One selector covers both the button and the read-only mark. The single result therefore proves
  // two things: the mark is there, and no button for new records stands beside it.
  expect(await texts(".bar .btn-primary, .read-only")).toEqual(["Buchhaltung"]);
});

test("counters show what waits, and follow a change by themselves", async () => {
  // Turns each visible counter into "id number title", with "!" added for the alert look. An empty
  // title leaves a trailing space, hence "cnt-q 1 " below.
  const counters = () =>
    page
      .locator(".nav .cnt:not([hidden])")
      .evaluateAll((all: HTMLElement[]) =>
        all.map((el) => `${el.id} ${el.textContent} ${el.title}${el.matches(".alert") ? "!" : ""}`),
      );
  await page.evaluate(() => {
    const { db, util, S } = KX;
    const data = S.data as NonNullable<typeof S.data>;
    // Dates are taken relative to today, so the cases on either side of a day boundary hold
    // whenever the test runs.
    const day = (offset: number) => util.addDays(util.todayISO(), offset);
    // The fields in more are spread last and so override the defaults; the cancelled invoice below
    // replaces the status "offen" this way.
    const doc = (type: "angebot" | "rechnung", more: object) => {
      const items = [db.newItem(data, "item", { name: "Arbeit", price: 100 } as never)];
      data.docs.push({ ...db.newDoc(data, type), status: "offen", items, ...more });
    };
    // Two open offers lie on either side of the boundary, valid until today and until yesterday.
    // The counter must show 1, so the two may not be treated alike.
    doc("angebot", { validUntil: day(0) });
    doc("angebot", { validUntil: day(-1) });
    // Of the three invoices one counts: due yesterday is overdue, due today is not yet, and the
    // third is cancelled.
    doc("rechnung", { dueDate: day(-1) });
    doc("rechnung", { dueDate: day(0), reportIds: ["billed"] });
    doc("rechnung", { dueDate: day(0), reportIds: ["again"], status: "storniert" });
    const event = (from: number, to: number) =>
      data.events.push({ ...db.newEvent(), date: day(from), endDate: day(to) });
    // The first event runs from yesterday to tomorrow and counts for today although it neither
    // starts nor ends then. The second starts tomorrow and does not count.
    event(-1, 1);
    event(1, 2);
    for (const status of ["aktiv", "aktiv", "fertig"] as const) {
      data.sites.push({ ...db.newSite(), status });
    }
    const signature = { name: "", at: 1, strokes: [], hash: "" };
    // Three signed reports give a count of 2. "billed" hangs on an open invoice and drops out;
    // "again" hangs on a cancelled one and waits once more; "open" is on no invoice.
    for (const id of ["billed", "again", "open"]) {
      data.reports.push({ ...db.newReport(), id, signature });
    }
    // One counter adds up two lists: one open stamp request and one new bad weather entry make 2,
    // while the rejected entry is left out.
    data.stampReqs = [{ id: "1", status: "offen" } as never];
    data.badWeather = [
      { id: "2", status: "neu" } as never,
      { id: "3", status: "abgelehnt" } as never,
    ];
    // Saving is the sole signal given here. No redraw is asked for, so the counters must follow
    // the save by themselves, which is why the result is polled.
    KX.session.save();
  });
  await expect
    .poll(counters)
    .toEqual([
      "cnt-q 1 ",
      "cnt-i 1 1 überfällig!",
      "cnt-t 1 heute",
      "cnt-b 2 in Arbeit",
      "cnt-r 2 unterschrieben, noch nicht abgerechnet!",
      "cnt-a 2 Anträge und Schlechtwetter!",
    ]);
});

test("a redraw of the frame takes no letter, caret or focus from a field", async () => {
  leaveTraces();
  // Replaces the start screen by a single bare field, so that whatever disturbs the typing comes
  // from the frame and not from the logic of a screen.
  await page.evaluate(() => {
    const mount = (area: HTMLElement) => {
      area.innerHTML = '<input id="typed" value="Malerarbeiten">';
    };
    KX.app.registerView("dashboard", { mount });
    KX.app.render();
  });
  await page.focus("#typed");
  // Puts the caret in front of the existing text. A lost caret would then show up as letters in
  // the wrong place.
  await page.keyboard.press("Home");
  for (const letter of "Flur: ") {
    await page.keyboard.type(letter);
    // After every keystroke the same letter is added to the company name, saved and drawn, so six
    // redraws fall in the middle of the typing.
    await page.evaluate((letter) => {
      const { company } = KX.S.data?.settings ?? {};
      if (company) company.name += letter;
      KX.session.save();
      KX.app.shell();
    }, letter);
  }
  // Proves that the frame really was redrawn with the new name; otherwise the check of the field
  // would pass without having tested anything.
  expect(await page.textContent(".firm b")).toBe("Wehnhardt AusbauFlur: ");
  const state = await page.evaluate(() => {
    const field = document.activeElement as HTMLInputElement;
    return [field.id, field.value, field.selectionStart];
  });
  // The caret stands at 6, just behind the six characters of "Flur: ". A rebuilt field would have
  // lost its focus, its text or this position.
  expect(state).toEqual(["typed", "Flur: Malerarbeiten", 6]);
});

test("nothing is cut off, in any language or size", async () => {
  leaveTraces();
  // Faults are collected over all six combinations of language and size and compared once at the
  // end, so one run names every place with its language and width.
  const faults: string[] = [];
  for (const lang of ["de", "sq", "fr"]) {
    for (const [width, height] of [
      [1460, 940],
      [980, 640],
    ] as const) {
      await page.setViewportSize({ width, height });
      await page.click(`.side-foot .seg button:text-is("${lang.toUpperCase()}")`);
      await go("/hilfe");
      await page.waitForSelector(".help");
      // Much waits everywhere, and each entry is as wide as when its screen is open.
      await page.locator(".nav a:has(.cnt)").evaluateAll((entries) => {
        for (const entry of entries) {
          // Set directly on the elements, past the program's own state, to get the widest case for
          // all entries with a counter at once.
          entry.ariaCurrent = "page";
          const counter = entry.querySelector<HTMLElement>(".cnt");
          if (counter) Object.assign(counter, { hidden: false, textContent: "28" });
        }
      });
      const cut = await page.evaluate(() =>
        [...document.querySelectorAll<HTMLElement>("#app *")]
          .filter((el) => el.checkVisibility() && !el.matches(".sr"))
          .filter((el) => {
            // Width may not overflow anywhere, but height counts only where the overflow is
            // hidden, because a scrolling area is allowed to be longer than its box. Inline
            // elements are skipped since their clientWidth is 0. The one pixel of slack absorbs
            // rounding.
            const { display, overflowY } = getComputedStyle(el);
            const isTooLow = overflowY === "hidden" && el.scrollHeight > el.clientHeight + 1;
            return display !== "inline" && (isTooLow || el.scrollWidth > el.clientWidth + 1);
          })
          .map((el) => `${el.className}: ${el.textContent}`),
      );
      faults.push(...cut.map((fault) => `${lang} ${width} ${fault}`));
    }
  }
  expect(faults).toEqual([]);
});

test("a jump down a page moves the page alone, not the frame around it", async () => {
  // A low window makes the page longer than the space it has, so the jump below really has to
  // scroll.
  await page.setViewportSize({ width: 980, height: 480 });
  await go("/einstellungen/kosten");
  // scrollIntoView scrolls every ancestor that can scroll, the document included. Should the frame
  // be even slightly taller than the window, the document would move too and scrollTop would no
  // longer be 0.
  await page.locator(".vehicles").evaluate((table) => table.scrollIntoView());
  expect(await page.evaluate(() => document.documentElement.scrollTop)).toBe(0);
});

test("the entry of the open screen stays in sight", async () => {
  await page.setViewportSize({ width: 980, height: 640 });
  // True when the marked entry lies fully within the box of the navigation. A missing entry gives
  // false, so the poll simply goes on waiting.
  const isInSight = () =>
    page.evaluate(() => {
      const entry = document.querySelector(".nav [aria-current]")?.getBoundingClientRect();
      const nav = document.querySelector(".nav")?.getBoundingClientRect();
      return Boolean(entry && nav && entry.top >= nav.top && entry.bottom <= nav.bottom);
    });
  // "Hilfe" is the last entry of the list. Going there first and to the start screen afterwards
  // makes the navigation follow in both directions.
  for (const address of ["/hilfe", "/"]) {
    await go(address);
    await expect.poll(isInSight).toBe(true);
  }
});

test("no entry of the sidebar moves when one is opened", async () => {
  const bills = Array.from({ length: 17 }, () => bill({ review: true }));
  await fill({ bills }, "/kunden");
  // The counter has to be visible before the first measurement. If it appeared later, its arrival
  // could shift entries and be mistaken for an effect of opening one.
  await expect.poll(() => page.textContent("#cnt-e")).toBe("17");
  // offsetTop does not depend on how far the navigation is scrolled, so scrolling an entry into
  // sight does not count as a move.
  const tops = () =>
    page.locator(".nav a").evaluateAll((all) => all.map((a) => (a as HTMLElement).offsetTop));
  const before = await tops();
  for (const entry of ["/eingang", "/versicherungen", "/berichte"]) {
    await go(entry);
    expect(await tops(), entry).toEqual(before);
  }
});

test("in a narrow window the sidebar slides in and leaves with a link", async () => {
  await page.setViewportSize({ width: 900, height: 640 });
  const link = page.locator('.nav a[href="#/hilfe"]');
  await expect.poll(() => link.isVisible()).toBe(false);
  await page.click(".btn-menu");
  await link.click();
  await expect.poll(() => link.isVisible()).toBe(false);
  await page.click(".btn-menu");
  // Clicks far to the right in the 900 pixel window, beside the sidebar: a click outside must
  // close it just as a link does.
  await page.mouse.click(800, 300);
  await expect.poll(() => link.isVisible()).toBe(false);
});

// ---- Search ----

test("the search finds records whatever the accents, and opens them by key or mouse", async () => {
  await page.evaluate(() => {
    const { db, S } = KX;
    const data = S.data as NonNullable<typeof S.data>;
    const customer = { ...db.newCustomer(), id: "c1", lastName: "Weiß", city: "Zürich" };
    data.customers.push({ ...customer, number: "K-1", street: "Lindenstraße 4" });
    // Nine offers with rising dates, the newest without a number. The result list expects that one
    // first, as "Entwurf", then AN-8 down to AN-2. AN-1 is missing because eight documents are
    // shown at most.
    for (let i = 1; i <= 9; i++) {
      const doc = { ...db.newDoc(data, "angebot"), id: `d${i}`, cust: customer };
      data.docs.push({ ...doc, number: i === 9 ? "" : `AN-${i}`, date: `2026-03-0${i}` });
    }
    data.sites.push({ ...db.newSite(), id: "s1", name: "Villa Weiss", zip: "8001", city: "Chur" });
    data.catalog = [{ ...data.catalog[0], name: "Weißeln", price: 12.5, unit: "m²" } as never];
  });
  // Returns the titles of the hits or the message for no hits, so an empty array means that
  // neither is there.
  const find = async (text: string) => {
    await page.fill("#search-in", text);
    return texts("#search-res .hit b, #search-res p");
  };
  // A single letter does not search yet, and the result box stays closed.
  expect(await find("w")).toEqual([]);
  expect(await page.isVisible("#search-res")).toBe(false);
  // Surrounding blanks are ignored and "ss" finds "ß", here in Lindenstraße. In the next line "u"
  // finds "ü"; the offers of that customer do not appear, so a document is not found by the
  // customer's city.
  expect(await find(" strasse ")).toEqual(["Weiß"]);
  expect(await find("zurich")).toEqual(["Weiß"]);
  expect(await find("gibtesnicht")).toEqual(["Keine Treffer"]);
  expect(await find("WEISS")).toEqual([
    "Weiß",
    "Entwurf · Weiß",
    ...[8, 7, 6, 5, 4, 3, 2].map((n) => `AN-${n} · Weiß`),
    "Villa Weiss",
    "Weißeln",
  ]);

  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  // ArrowUp may not wrap to the end. From the first hit, two steps down pass the draft d9 and
  // reach d8; with wrapping, the same keys would end on d9.
  await press("ArrowUp", "ArrowDown", "ArrowDown", "Enter");
  await expect.poll(() => page.url()).toContain("#/dokument/d8");
  expect(await page.inputValue("#search-in")).toBe("");
  // Whoever only looks something up goes on where he was.
  await page.focus("#doc-subject");
  await press("Control+k", "w", "Escape");
  expect(await page.evaluate(() => document.activeElement?.id)).toBe("doc-subject");
  await press("Control+k");
  await page.keyboard.type("weiss");
  // Thirty steps are far more than the eleven hits, and the selection must stop at the last one,
  // "Weißeln". With wrapping it would come to rest on AN-2.
  await press(...Array(30).fill("ArrowDown"), "Enter");
  await expect.poll(() => page.evaluate(() => KX.app.route?.params.q)).toBe("Weißeln");
  await find("villa");
  // The hit reacts to the press of the main button itself; no click event is sent here.
  await page.locator(".hit").dispatchEvent("mousedown", { button: 0 });
  await expect.poll(() => page.url()).toContain("#/baustellen/s1");

  // The search keeps to what a role may see. For bauleiter the site alone remains; for buchhaltung
  // it is the customer and eight offers, nine in all, without site and service.
  await become("bauleiter");
  expect(await find("weiss")).toEqual(["Villa Weiss"]);
  await become("buchhaltung");
  expect(await find("weiss")).toHaveLength(9);
});

// ---- What others changed ----

test("changes of another computer are told in words", async () => {
  const told = await page.evaluate(() => {
    const { db, notify, S } = KX;
    const data = S.data as NonNullable<typeof S.data>;
    // The site and the employee are put into the local data first, so that changes to them are
    // told as changes. The customer and the invoice below are unknown here and therefore count as
    // new.
    const site = { ...db.newSite(), id: "s", number: "B-1", name: "Dach" };
    data.sites.push(site);
    data.employees.push({ ...db.newEmployee(), id: "e", firstName: "Nils", lastName: "Ohm" });
    const file = { id: "f", mime: "application/pdf" };
    const json = JSON.stringify;
    // Each operation has a path p and a value v, which is JSON text or null. Several operations on
    // one record are told in a single line, as with the two each for the site and the employee.
    return notify
      .describe([
        { p: "g/numbers", v: "{}" },
        { p: "a/sites/s", v: json({ ...site, docs: [file], plan: [{ deep: { file } }] }) },
        { p: "a/sites/s", v: null },
        { p: "a/customers/c", v: json({ number: "K-7", company: "" }) },
        { p: "a/docs/d", v: json({ type: "rechnung", subject: " Bad " }) },
        { p: "a/docs/x", v: "{broken" },
        { p: "f/employees/e/mobile", v: null },
        { p: "a/employees/e", v: null },
        { p: "a/constructor/e", v: "{}" },
        { p: "t/2026-01/e/1", v: "8" },
        { p: "t/2026-01/e/2", v: "8" },
        { p: "p/2026-01-02/e", v: "{}" },
      ])
      .map(({ text, href }) => `${text} ${href}`);
  });
  // The two files are found although one lies deep inside the plan. Numbers, the broken JSON and
  // the unknown list leave no line; "constructor" is among them because a plain object inherits a
  // property of that name. Hours and plan entries are merely counted.
  expect(told).toEqual([
    "Baustelle B-1 Dach: 2 Dokumente hinzugefügt #/baustellen/s",
    "Kunde K-7: neu #/kunden/c",
    "Rechnung Bad: neu #/dokument/d",
    "Mitarbeiter Nils Ohm: geändert #/mitarbeiter/e",
    "Stunden: 2 Einträge #/mitarbeiter",
    "Einsatzplan: 1 Eintrag #/anwesenheit?tab=plan",
  ]);
});

test("the bell keeps the news encrypted and shows what the role may open", async () => {
  leaveTraces();
  // Plays the arrival of changes from another computer. Each record carries its name as name and
  // as company, so services and customers can both be told by it.
  const send = (names: string[], by = "Olga", list = "catalog") =>
    page.evaluate(
      ({ names, by, list }) => {
        const ops = names.map((name) => ({
          p: `a/${list}/${name}`,
          v: JSON.stringify({ name, company: name }),
        }));
        KX.notify.remote({ ops, by, at: 1 });
      },
      { names, by, list },
    );
  const many = Array.from({ length: 10 }, (_, i) => `Nr${i}`);
  await send(["Fegen"], "Maren Wehnhardt");
  await send(many);
  await send(["Geheim"], "", "customers");
  // An empty delivery must leave neither a toast nor an entry; three toasts and a count of 3 are
  // expected after four calls.
  await send([]);
  expect(await texts(".toast p")).toEqual([
    "Maren Wehnhardt (anderer Computer): Leistung Fegen: neu",
    "Olga: Leistung Nr0: neu · Leistung Nr1: neu · Leistung Nr2: neu …",
    "Ein anderer Computer: Kunde Geheim: neu",
  ]);
  // Deliveries are counted, not changes: the one with ten services counts once.
  expect(await page.textContent("#cnt-n")).toBe("3");

  await page.click("#notif-btn");
  expect(await page.locator(".note-item.new").count()).toBe(3);
  // Of the ten lines eight are written out and the rest is summed up as "und 2 weitere".
  expect(await texts(".note-item:nth-of-type(3) li")).toHaveLength(8);
  expect(await page.textContent(".notes")).toContain("und 2 weitere");
  // Closing the list also ends the count, since its news now counts as seen.
  await page.click("#notif-btn");
  expect(await page.locator(".notes").count()).toBe(0);
  expect(await page.locator("#cnt-n").isVisible()).toBe(false);

  // This role has neither services nor customers in its navigation, so none of the three entries
  // may show.
  await become("bauleiter");
  await page.click("#notif-btn");
  expect(await page.textContent(".notes")).toContain("Keine Benachrichtigungen");
  await page.keyboard.press("Escape");

  // Sixty further deliveries fill the list to its limit and push out the three older ones. They
  // are kept although the current role may not open them.
  for (let i = 0; i < 60; i++) await send([`Neu${i}`]);
  const stored = () => page.evaluate(() => localStorage.getItem("pelmor:notes:main") ?? "");
  await expect.poll(stored).toContain('"ct"');
  expect(await stored()).not.toContain("Geheim");
  // Decrypts the stored list in the page, where the key lives, and returns its length with the
  // first and the last text. The newest entry comes first.
  const kept = () =>
    page.evaluate(async () => {
      const blob = JSON.parse(localStorage.getItem("pelmor:notes:main") ?? "");
      const { sec, S } = KX as unknown as { sec: typeof import("../src/app/base/sec.ts") } & Kx;
      const notes = (await sec.decrypt(S.dek as CryptoKey, blob)) as {
        lines: { text: string }[];
      }[];
      return [notes.length, notes[0]?.lines[0]?.text, notes[59]?.lines[0]?.text];
    });
  await expect.poll(kept).toEqual([60, "Leistung Neu59: neu", "Leistung Neu0: neu"]);

  // News that arrives while the stored list is still being read joins it.
  await page.reload();
  // Delays every decryption by 300 ms, so that "Frisch" arrives while the stored list is still
  // being read. The original has to be bound to subtle, because it throws when called without its
  // object. The wrapper is set after the reload, which would discard it.
  await page.evaluate(() => {
    const { subtle } = crypto;
    const decrypt = subtle.decrypt.bind(subtle);
    subtle.decrypt = async (...args) => {
      await new Promise((done) => setTimeout(done, 300));
      return decrypt(...args);
    };
  });
  await signIn(page);
  await send(["Frisch"]);
  // The new entry joins the sixty stored ones instead of replacing them, and the limit drops the
  // oldest: Neu0 goes and Neu1 is now last.
  await expect.poll(kept).toEqual([60, "Leistung Frisch: neu", "Leistung Neu1: neu"]);
});

// ---- A new version ----

test("versions are compared by three numbers", async () => {
  const newer = (a: string, b: string) =>
    page.evaluate(([a, b]) => KX.notify.newer(a as string, b as string), [a, b]);
  // Compared as text, "10" would come before "9"; as numbers 10 is the larger. A fourth part is
  // ignored, and a missing third one counts as 0, so 1.37 equals 1.37.0.
  expect(await newer("1.36.10", "1.36.9")).toBe(true);
  expect(await newer("1.36.2.1", "1.36.2")).toBe(false);
  expect(await newer("1.37", "1.36.9")).toBe(true);
  expect(await newer("1.37", "1.37.0")).toBe(false);
  expect(await newer("1.9.9", "2.0.0")).toBe(false);
});

/** Puts a host in place with a feed of the test. `answer` ends an installation that was asked for. */
async function withHost(feed: object) {
  const opened: string[] = [];
  const installed: unknown[] = [];
  // Does nothing until an installation has been requested, and is then replaced by the resolver of
  // that request.
  let answer = (_: object) => {};
  // Exposed functions are called in the page but run in the test process, which is how these
  // arrays fill up here.
  await page.exposeFunction("opened", (address: string) => opened.push(address));
  await page.exposeFunction("installed", (installer: unknown) => {
    installed.push(installer);
    // Stays pending until the test calls answer, so the state during an installation can be looked
    // at for as long as needed.
    return new Promise((resolve) => {
      answer = resolve;
    });
  });
  await page.evaluate((feed) => {
    const told = globalThis as unknown as Record<"opened" | "installed", (x: unknown) => unknown>;
    let progress: (state: object) => void;
    const bridge = {
      updateCheck: async () => feed,
      openExternal: async (address: string) => told.opened(address),
      onUpdateProgress: (listener: typeof progress) => {
        progress = listener;
      },
      updateInstall: async (installer: unknown) => {
        // 1,999,999 of 4,000,000 is just under 50 percent. The dialog must say 49 %, so the share
        // is rounded down. The program must have registered its progress listener before this
        // call.
        progress({ got: 1_999_999, total: 4_000_000 });
        const answer = (await told.installed(installer)) as { code?: string };
        // The result arrives from the test as plain data; a code in it becomes a thrown error
        // here, within the page.
        if (answer.code) throw Object.assign(new Error(), answer);
        return true;
      },
    };
    // The bridge has to be in place before the check, which gets the feed through updateCheck.
    Object.assign(window, { kxNative: bridge });
    return KX.notify.checkUpdate();
  }, feed);
  // Wrapped in a function so that answer is looked up at the time of the call. Returning the
  // variable itself would hand out the empty starting function.
  return { opened, installed, answer: (result: object) => answer(result) };
}

const FEED = {
  version: "99.1.0",
  url: "https://pelmor.example/downloads/a.exe",
  sha256: "a".repeat(64),
  size: 4_000_000,
  date: "",
};

test("a new version is installed with one click, and a failure leaves the program as it was", async () => {
  const { installed, answer } = await withHost(FEED);
  const band = page.locator("#upd-banner");
  expect(await band.textContent()).toContain("Neue Version: Pelmor 99.1.0 · Installiert ist ");
  expect(await page.textContent("#cnt-n")).toBe("1");

  // A guard that refuses must stop the installation before the host hears of it; the same click
  // goes through once the guard agrees.
  await page.evaluate(() => KX.app.setGuard(async () => false));
  await band.getByText("Jetzt aktualisieren").click();
  expect(installed).toEqual([]);
  await page.evaluate(() => KX.app.setGuard(async () => true));
  await band.getByText("Jetzt aktualisieren").click();
  await page.getByText("Wird geladen … 49 %").first().waitFor();
  // A running installation cannot be dismissed with Escape. The dialog goes once the failure has
  // been reported.
  await page.keyboard.press("Escape");
  expect(await page.locator(".dialog").count()).toBe(1);
  answer({ code: "update:hash" });
  await page.getByText("Update nicht möglich: Prüfsumme stimmt nicht").first().waitFor();
  expect(await texts(".toast .act")).toEqual(["Herunterladen"]);
  await expect.poll(() => page.locator(".dialog").count()).toBe(0);

  await band.getByText("Erneut versuchen").click();
  await expect.poll(() => installed).toHaveLength(2);
  answer({});
  // The host receives the feed without its date, and the retry passes the same installer again.
  const { date: _, ...installer } = FEED;
  expect(installed[1]).toEqual(installer);
  // After a success the program stays locked against input, unlike after the failure, where the
  // band offered another try.
  expect(await page.locator("#app").evaluate((app) => (app as HTMLElement).inert)).toBe(true);
});

test("a version that was put off stays away, but the bell offers it", async () => {
  const { opened } = await withHost({ ...FEED, sha256: "" });
  const band = page.locator("#upd-banner .banner");
  await band.getByText("Später").click();
  expect(await band.count()).toBe(0);
  expect(await page.evaluate(() => localStorage.getItem("pelmor:updSkip"))).toBe("99.1.0");
  // A second check finds the same version, which was stored as put off. The band stays away, and
  // the bell still counts one entry, not two.
  await page.evaluate(() => KX.notify.checkUpdate());
  expect(await band.count()).toBe(0);
  expect(await page.textContent("#cnt-n")).toBe("1");
  await page.click("#notif-btn");
  await page.locator(".notes").getByText("Herunterladen").click();
  expect(opened).toEqual([FEED.url]);
  // Choosing the download from the bell brings the band back, although the version had been put
  // off.
  expect(await band.count()).toBe(1);
});

// ---- Support ----

test("the support hears of the screen and the version, never of a record", async () => {
  // The bridge is needed for its openExternal, which records each address instead of opening it.
  const { opened } = await withHost(FEED);
  await go("/hilfe?von=4711");
  const tiles = page.locator(".support .t");
  expect(await tiles.allTextContents()).toEqual(["E-Mail", "Problem melden"]);
  await page.evaluate(() => {
    // Changes the contact data within the page and redraws. The number is written with blanks,
    // brackets and a hyphen on purpose, because the links must reduce it to digits.
    Object.assign(KX.SUPPORT, { whatsapp: "+49 (171) 12-34", phone: "" });
    KX.app.render(true);
  });
  expect(await tiles.allTextContents()).toEqual([
    "WhatsApp",
    "E-Mail",
    "Problem melden",
    "Hilfe am Bildschirm",
  ]);
  await tiles.nth(0).click();
  await tiles.nth(2).click();
  await page.click(".support-person .link");
  // The addresses come in the order of the clicks. The chat link carries 491711234 without a plus
  // and the call has +491711234, taken from the WhatsApp number as phone was left blank.
  const [chat, report, call] = opened.map(decodeURIComponent);
  const question = "Hallo Pelmor-Team, ich habe eine Frage:\n(Wehnhardt Ausbau)";
  expect(chat).toBe(`https://wa.me/491711234?text=${question}`);
  expect(report).toContain("subject=Problem mit Pelmor – Wehnhardt Ausbau&body=Was ist passiert?");
  // The screen was opened as /hilfe?von=4711, but the report must end at #/hilfe, so the query
  // never leaves the program.
  expect(report).toMatch(/Pelmor \d+\.\d+\.\d+ · Windows-Programm( · [^·]+)? · Ansicht: #\/hilfe$/);
  expect(call).toBe("tel:+491711234");

  const diag = await page.evaluate(() => {
    // replaceState changes the address without a hashchange event, so the program does not try to
    // open this invented document. The diagnosis must replace its id by "…" and drop the query.
    history.replaceState(null, "", `#/dokument/${crypto.randomUUID()}?von=1`);
    return KX.support.diag();
  });
  expect(diag).toMatch(/Ansicht: #\/dokument\/…$/);
  // While the contact data is marked as an example, writing a mail shows a notice instead. The
  // number of opened addresses therefore stays at three.
  await page.evaluate(() => {
    KX.SUPPORT.example = true;
    KX.support.mail("x");
  });
  expect((await texts(".toast p")).at(-1)).toContain("Beispielnummer");
  expect(opened).toHaveLength(3);
});
