// Every dialog is met by hands that hold a key too long, click twice, press beside it or leave in a hurry.

import { expect, test } from "vitest";
import { customer, invoice, offer, site, work } from "../src/core/documents/fixtures.ts";
import { data, dialog, fill, go, page, texts, useFirm } from "./screen.ts";

declare const KX: import("./page.ts").Kx & {
  cats: typeof import("../src/app/sales/categories/index.ts");
  docs: typeof import("../src/app/sales/documents/index.ts");
  mail: typeof import("../src/app/mail/index.ts");
  util: typeof import("../src/core/base/sha256.ts");
  views: {
    catalog: typeof import("../src/app/sales/catalog/index.tsx");
    customers: typeof import("../src/app/sales/customers/index.tsx");
  };
};

useFirm();

const anna = customer({ id: "anna", lastName: "Alder" });
/**
 * An offer, an invoice with a due date and a draft, all for one customer: the table below finds
 * them by their ids, and each kind allows other dialogs.
 */
const records = {
  customers: [anna],
  docs: [
    offer({ id: "offer", cust: anna, items: [work(100)] }),
    invoice({ id: "owed", cust: anna, items: [work(100)], dueDate: "2026-01-01" }),
    invoice({ id: "draft", cust: anna, items: [work(100)], status: "entwurf" }),
  ],
};

const HOLDS = 6;

/** As long as somebody presses who is in thought. `first` happens at once, as whatever a key starts. */
async function hold(key: string, first?: () => Promise<unknown>): Promise<void> {
  // Pressing a key again that is already down makes Playwright send a repeat, as a held key does.
  // The first press opens the dialog, and the five that follow already meet it.
  await page.keyboard.down(key);
  await first?.();
  for (let i = 1; i < HOLDS; i++) await page.keyboard.down(key);
  await page.keyboard.up(key);
}

/** All that somebody could lose, or find without having asked for it: a checksum for each part. */
const state = () =>
  page.evaluate(async () => {
    // Saving seals new invoices.
    await KX.session.flush();
    const { data, meta } = KX.S;
    // Users and address are added to the firm's data, so a dialog that touches an account or moves
    // to another screen is noticed as well.
    const all = Object.entries({ ...data, users: meta?.users, address: location.hash });
    // Some lists are only begun when a counter first looks into them.
    const parts = all.filter(([, part]) => !Array.isArray(part) || part.length > 0);
    // Checksums keep a failed comparison short, and the names beside them still tell which part
    // has changed.
    return Object.fromEntries(
      parts.map(([name, part]) => [name, KX.util.sha256(JSON.stringify(part))]),
    );
  });

/** A button is held until its dialog stands; a function opens it in the same moment. */
const dialogs: [name: string, address: string, open: string | (() => unknown)][] = [
  ["customer", "/kunden", () => KX.views.customers.edit(KX.S.data?.customers[0])],
  ["new customer", "/kunden", "Neuer Kunde"],
  [
    "removal of a customer",
    "/kunden",
    () => void KX.views.customers.remove(KX.S.data?.customers[0] as never),
  ],
  ["service", "/leistungen", () => KX.views.catalog.edit(KX.S.data?.catalog[0])],
  ["new service", "/leistungen", "Neue Leistung"],
  ["category", "/angebote", () => KX.cats.nameDialog(null, () => undefined)],
  ["categories", "/angebote", () => void KX.cats.manage()],
  ["payment", "/rechnungen", () => KX.docs.paymentDialog({ id: "owed" })],
  ["reminder", "/rechnungen", () => void KX.docs.reminderDialog({ id: "owed" })],
  ["cancellation", "/rechnungen", () => void KX.docs.storno(KX.docs.find("owed") as never)],
  ["removal of a draft", "/rechnungen", () => void KX.docs.remove(KX.docs.find("draft") as never)],
  ["mail", "/rechnungen", () => void KX.mail.compose({ to: "a@example.com", subject: "Rechnung" })],
  [
    "billing",
    "/dokument/offer",
    () => {
      // Menu and entry are clicked within one call, while the key is still down. Should an entry
      // be missing, nothing opens and the wait for the dialog fails.
      KX.ui.$$('.doc-head [aria-haspopup="menu"]').at(-1)?.click();
      const entries = KX.ui.$$('[role="menuitem"]');
      entries.find(({ textContent }) => textContent?.startsWith("Angebot abrechnen"))?.click();
    },
  ],
  [
    "colour",
    "/dokument/offer",
    () => {
      KX.ui.$(".pos .row-menu")?.click();
      const entries = KX.ui.$$('[role="menuitem"]');
      entries.find(({ textContent }) => textContent?.startsWith("Farbton"))?.click();
    },
  ],
  ["DATEV", "/rechnungen", "DATEV-Export"],
  ["site", "/baustellen", "Neue Baustelle"],
  ["appointment", "/termine", "Neuer Termin"],
  ["employee", "/mitarbeiter", "Neuer Mitarbeiter"],
  ["catalog", "/dokument/offer", "Aus Leistungskatalog"],
  ["new user", "/einstellungen/benutzer", "Benutzer hinzufügen"],
  ["own password", "/einstellungen/benutzer", "Passwort ändern"],
  ["recovery code", "/einstellungen/benutzer", "Neuen Code erzeugen"],
  ["end of the firm", "/einstellungen/sicherung", "Alle Daten löschen"],
];

for (const [name, address, open] of dialogs) {
  test(`the dialog "${name}" does nothing that nobody asked for`, async () => {
    await fill(records, address);
    // Taken after the records are in place and before anything opens; the same reading at the end
    // must give equal checksums.
    const before = await state();
    if (typeof open === "string") {
      await page.getByRole("button", { name: open }).first().focus();
      await hold("Enter");
    } else {
      await hold("Enter", () => page.evaluate(open));
    }
    await dialog().waitFor();
    // Gives late effects of the repeats time to show. One scrim means that the held key has
    // neither confirmed the dialog nor stacked a second one on it.
    await page.waitForTimeout(50);
    expect(await page.locator(".scrim").count()).toBe(1);

    // The second half of the double click that has opened it.
    const main = dialog().locator(".dialog-foot .btn").last();
    const { x, y } = (await main.boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 5, y + 5);
    // A click count of 2 marks this press as the second of a double click. It lands on the main
    // button, which must let it pass and leave the dialog open.
    for (const step of ["down", "up"] as const) await page.mouse[step]({ clickCount: 2 });
    await expect.poll(() => page.locator(".scrim.open").count()).toBe(1);

    const field = dialog()
      .locator("input:is([type=text], [type=password]):enabled, textarea:enabled")
      .first();
    // The four named dialogs go the plain way, without an entry, and so do those without an
    // enabled text field: Escape must close them with no question.
    const isTyped =
      (await field.count()) > 0 &&
      !["DATEV", "catalog", "recovery code", "end of the firm"].includes(name);
    if (isTyped) {
      await field.fill("7");
      // The corner lies outside the dialog. Neither this click nor the held Escape may throw away
      // the 7, and after the last repeat the question about unsaved changes must still stand.
      await page.mouse.click(5, 5);
      await hold("Escape");
      await expect.poll(() => texts(".scrim.open h2")).toContain("Ungespeicherte Änderungen");
      await dialog().getByRole("button", { name: "Weiter bearbeiten" }).click();
      expect(await field.inputValue()).toBe("7");
      await page.keyboard.press("Escape");
      await dialog().getByRole("button", { name: "Verwerfen" }).click();
    } else {
      await hold("Escape");
    }
    // Counts every scrim and not just the open ones, so a closed dialog must also have left the
    // page before the states are compared.
    await expect.poll(() => page.locator(".scrim").count()).toBe(0);
    expect(await state()).toEqual(before);
    expect(await texts(".toast p")).toEqual([]);
  });
}

// The payment dialog shows the rule, the name of a category the exception: in the first Enter
// changes no checksum, in the second it stores "Bad".
test("Enter in a field sends and stores nothing, except a name, a password or a colour", async () => {
  await fill(records, "/rechnungen");
  const before = await state();
  await page.evaluate(() => KX.docs.paymentDialog({ id: "owed" }));
  await dialog().getByLabel("Betrag").press("Enter");
  expect(await state()).toEqual(before);
  await page.evaluate(() => KX.ui.topModal()?.close());
  await page.evaluate(() => KX.cats.nameDialog(null, () => undefined));
  await dialog().getByLabel("Name").fill("Bad");
  await page.keyboard.press("Enter");
  await expect
    .poll(() => page.evaluate(() => KX.cats.all().map(({ name }) => name)))
    .toEqual(["Bad"]);
});

test("whoever goes back leaves no dialog behind, and loses nothing without a question", async () => {
  await go("/kunden");
  await go("/leistungen");
  await page.getByRole("button", { name: "Neue Leistung" }).click();
  await dialog().getByLabel("Bezeichnung").fill("Hecke");
  await page.goBack();
  await dialog().getByRole("button", { name: "Weiter bearbeiten" }).click();
  expect(await dialog().getByLabel("Bezeichnung").inputValue()).toBe("Hecke");
  // Going back has already changed the address when the question comes, so staying has to restore
  // it; otherwise the address would name another screen than the one in view.
  expect(await page.evaluate(() => location.hash)).toBe("#/leistungen");
  await page.evaluate(() => history.back());
  await dialog().getByRole("button", { name: "Verwerfen" }).click();
  await expect.poll(() => page.locator(".scrim").count()).toBe(0);
});

test("a new document begins in its first field, and the next blank opens no menu", async () => {
  await fill(records);
  await page.getByRole("button", { name: "Neu", exact: true }).focus();
  await page.keyboard.press("Enter");
  await page.getByRole("menuitem", { name: "Neue Rechnung" }).focus();
  await hold("Enter");
  await page.waitForFunction(() => document.activeElement?.id === "cust-search");
  // Had the focus stayed on the button "Neu", this blank would press it and open the menu again.
  await page.keyboard.press("Space");
  expect(await page.locator(".menu").count()).toBe(0);
});

test("a menu entry that is held acts once", async () => {
  await fill(records, "/dokument/offer");
  const rows = page.locator("#doc-items .pos");
  await rows.first().locator(".row-menu").press("Enter");
  await page.getByRole("menuitem", { name: "Duplizieren" }).focus();
  await hold("Enter");
  // The offer starts with one position, so two means one copy; a copy for each of the six presses
  // would give seven.
  expect([await rows.count(), await page.locator(".menu").count()]).toEqual([2, 0]);
});

test("a category that the arrow keys only pass brings no positions", async () => {
  // One word serves as id, as name and as name of the item, so a position tells which category it
  // came from.
  const category = (id: string) => ({
    ...{ id, name: id, color: "#0c7d5b", lang: "de" as const, from: "", updatedAt: 0 },
    items: [work(10, { name: id })],
  });
  await fill({ ...records, offerCats: [category("Bad"), category("Dach")] }, "/neu/angebot");
  const names = () =>
    page
      .locator(".pos .name")
      .evaluateAll((all) => all.map((el) => (el as HTMLInputElement).value));
  // What lies in a closed details element cannot take the focus, so it is opened first.
  await page.locator("#doc-cat").evaluate((field) => {
    field.closest("details")?.setAttribute("open", "");
    field.focus();
  });
  for (const key of ["ArrowDown", "ArrowDown"]) await page.keyboard.press(key);
  expect(await names()).toEqual([]);
  // Two arrow keys have passed Bad and stopped at Dach with no position added; Enter takes the
  // entry that is chosen then.
  await page.keyboard.press("Enter");
  await expect.poll(names).toEqual(["Dach"]);
});

test("an entry that makes something new waits for Enter when the arrow keys come to it", async () => {
  await fill({ ...records, sites: [site({ id: "roof" })] }, "/dokument/offer");
  await page.locator("#doc-site").evaluate((field) => {
    field.closest("details")?.setAttribute("open", "");
    field.focus();
  });
  await page.keyboard.press("ArrowDown");
  await page.keyboard.press("Control+s");
  await expect.poll(async () => (await data()).docs[0]?.siteId).toBe("roof");
  // The step before took the site roof at once, without Enter. The next entry opens a dialog, so
  // coming to it must do nothing yet.
  await page.keyboard.press("ArrowDown");
  expect(await dialog().count()).toBe(0);
  await page.keyboard.press("Enter");
  await dialog().getByText("Neue Baustelle").waitFor();
});

test("a service is picked by Enter, and once by a double click", async () => {
  await fill(records, "/neu/angebot");
  await page.evaluate(() =>
    Object.assign(KX.S.data?.catalog[0] ?? {}, { cat: "Plâtrerie & cloisons sèches" }),
  );
  await page.getByRole("button", { name: "Aus Leistungskatalog" }).click();
  const categories = dialog().locator(".chips");
  // Zero means that the long category name set above does not push the row of chips beyond its
  // width.
  expect(await categories.evaluate((all) => all.scrollWidth - all.clientWidth)).toBe(0);
  await dialog().getByPlaceholder("Leistung suchen …").fill("stunde");
  await page.keyboard.press("Enter");
  await dialog().getByText("1 hinzugefügt").waitFor();
  // Two clicks in quick succession on one service raise the count from 1 to 2, not to 3.
  await dialog().locator("li button").nth(1).dblclick();
  await dialog().getByText("2 hinzugefügt").waitFor();
  expect(await page.locator("#doc-items .pos").count()).toBe(2);
});
