// Customers in the built page: list, page, dialog, deletion, and who may do what.

import { expect, test } from "vitest";
import { customer, invoice, work } from "../src/core/documents/fixtures.ts";
import type { Customer } from "../src/core/sales/customer.ts";
import { type Kx, launch, openPage, setUpFirm } from "./page.ts";
import {
  become,
  button,
  closed,
  dialog,
  EVIL,
  field,
  fill,
  go,
  page,
  press,
  texts,
  useFirm,
} from "./screen.ts";

/**
 * The page itself defines this object. Callbacks given to page.evaluate run in the browser, so
 * they can use KX but no variable of a test, unless it is passed as an argument.
 */
declare const KX: Kx & {
  views: { customers: typeof import("../src/app/sales/customers/index.tsx") };
};

useFirm();

const stored = () => page.evaluate(() => KX.S.data?.customers as Customer[]);

const ott = customer({ id: "ott", lastName: "Ott", phone: "1" });
const bill = invoice({ cust: ott, items: [work(100)], dueDate: "2026-01-01" });

// EVIL is typed as an ordinary name and then expected letter for letter in the heading, the window
// title, the facts, the list and the deletion dialog. Markup made from it would change these
// texts.
test("the first customer is made without the mouse, and his name harms nothing", async () => {
  await go("/kunden");
  await page.getByText("Noch keine Kunden").waitFor();
  await page.locator(".empty .btn").press("Enter");
  await field("Anrede").waitFor();
  await expect
    .poll(() => field("Anrede").evaluate((el) => el === document.activeElement))
    .toBe(true);
  await page.keyboard.press("Enter");
  await page.keyboard.press("Escape");
  // Four Tabs walk through the fields after the salutation, so the texts must keep the order of
  // the fields. The salutation is not typed, and yet the facts show "Herr Dr.": its preset
  // survives the Enter and Escape above.
  for (const text of ["Dr.", EVIL, EVIL, EVIL]) {
    await page.keyboard.press("Tab");
    await page.keyboard.type(text);
  }
  // A key in passing stores nothing.
  await page.keyboard.press("Enter");
  await dialog().getByRole("button", { name: "Speichern" }).press("Enter");
  await closed();

  expect(await page.evaluate(() => KX.session.flush())).toBe(true);
  const name = `${EVIL} ${EVIL}`;
  expect(await texts("h1")).toEqual([name]);
  expect(await texts(".toast p")).toEqual(["Kunde K-1001 angelegt."]);
  expect(await page.title()).toBe(`${name} · Pelmor`);
  expect(await texts(".customer .facts .line")).toEqual([`Herr Dr. ${name}`, EVIL]);
  await go("/kunden");
  expect(await texts("tbody tr td:nth-child(2) .cut")).toEqual([`${name}Privat`]);
  await page.locator("tbody .row-menu").click();
  await page.getByRole("menuitem", { name: "Löschen" }).click();
  expect(await dialog().locator("p").textContent()).toBe(`„${name}“ wird endgültig gelöscht.`);
  expect(await page.locator("img[src=x]").count()).toBe(0);
  await press("Löschen");
  await page.getByText("Noch keine Kunden").waitFor();
});

test("what is missing stands at its field, and nothing typed is lost", async () => {
  await page.setViewportSize({ width: 1366, height: 700 });
  await go("/kunden?neu=1");
  expect(await page.evaluate(() => location.hash)).toBe("#/kunden");
  await dialog().getByText("Firma / Gewerbe").click();
  await field("Rechnungen an eine andere Adresse").check();
  // Ticking the box moves the focus into the billing address, whose fields carry data-b. Waiting
  // for the jump keeps it from coming in the middle of the entries that follow.
  await expect
    .poll(() => page.evaluate(() => document.activeElement?.getAttribute("data-b")))
    .toBe("company");
  const country = dialog().locator("[data-b=country]");
  await country.fill("Italien");
  await dialog().locator("[data-b=city]").fill("Rom");
  await dialog().locator("[data-b=email]").fill("rechnung@post");
  expect(await country.inputValue()).toBe("Italien");
  // The alerts are joined, so a second message would spoil the comparison. The company name is
  // missing and the e-mail address is wrong at the first attempt, yet the address alone is
  // reported; the name has its turn once the address is right.
  const alerts = () => dialog().getByRole("alert").allTextContents();
  await press("Speichern");
  expect((await alerts()).join("")).toBe("Die E-Mail-Adresse ist ungültig.");
  const top = async (selector: string) => (await dialog().locator(selector).boundingBox())?.y ?? 0;
  // The message has to lie more than 20 pixels above the foot of the dialog, where it can be read,
  // and not behind it. The low window set above makes this matter, and polling leaves time for
  // scrolling.
  await expect
    .poll(async () => (await top(".dialog-foot")) - (await top(".error")))
    .toBeGreaterThan(20);
  await dialog().locator("[data-b=email]").fill("rechnung@post.de");
  await press("Speichern");
  expect((await alerts()).join("")).toBe("Bitte den Firmennamen angeben.");
  // No field is chosen here: the refused attempt has put the focus on the company name, and the
  // keys land there.
  await page.keyboard.type("Ott KG");
  await press("Speichern");
  await closed();
  expect((await stored())[0]).toMatchObject({
    company: "Ott KG",
    bill: { city: "Rom", country: "Italien", email: "rechnung@post.de" },
  });
});

test("a change meets what other computers did meanwhile", async () => {
  await fill({ customers: [ott], docs: [{ ...bill, status: "entwurf" }] }, "/kunden/ott");
  await page.getByRole("button", { name: "Bearbeiten" }).click();
  await field("Nachname").fill("Otto");
  // Stands for another computer that changes the phone while the dialog still holds "1". Saving
  // must write the edited last name onto the present record; writing back the whole form would
  // turn "2" into "1" again.
  await page.evaluate(() => Object.assign(KX.S.data?.customers[0] ?? {}, { phone: "2" }));
  await press("Speichern");
  await closed();
  expect((await stored())[0]).toMatchObject({ lastName: "Otto", phone: "2" });
  expect(await page.evaluate(() => KX.S.data?.docs[0]?.cust?.lastName)).toBe("Otto");
  expect(await page.title()).toBe("Miriam Otto · Pelmor");

  await page.getByRole("button", { name: "Bearbeiten" }).click();
  await field("Nachname").fill("Ottinger");
  // Now the record itself vanishes under the open dialog. Saving must neither bring it back nor
  // close the dialog, so the typed name stays readable and the list stays empty.
  await page.evaluate(() => KX.S.data?.customers.pop());
  await press("Speichern");
  await dialog().getByText("Dieser Eintrag wurde inzwischen gelöscht.").waitFor();
  expect(await field("Nachname").inputValue()).toBe("Ottinger");
  expect(await stored()).toEqual([]);
});

test("a dialog that begins to scroll moves none of its fields", async () => {
  // Playwright hides scrollbars in a headless browser, and a hidden bar takes no width. This test
  // needs a browser of its own without that switch, or the field could not become narrower and the
  // comparison would prove nothing.
  const own = await launch(undefined, { ignoreDefaultArgs: ["--hide-scrollbars"] });
  const other = await openPage(own, { viewport: { width: 980, height: 720 } });
  await setUpFirm(other);
  await other.evaluate(() => KX.app.go("/kunden?neu=1"));
  const body = other.locator(".dialog-body");
  const name = body.getByLabel("Nachname");
  const before = await name.boundingBox();
  const isLong = () => body.evaluate((el) => el.scrollHeight > el.clientHeight);
  expect(await isLong()).toBe(false);
  await body.getByText("Rechnungen an eine andere Adresse").click();
  await expect.poll(isLong).toBe(true);
  expect((await name.boundingBox())?.width).toBe(before?.width);
  await own.close();
});

test("a Swiss postcode proposes the language of the documents until somebody chooses one", async () => {
  await page.evaluate(() => KX.region.set("CH"));
  await go("/kunden?neu=1");
  const language = field("Sprache der Dokumente");
  // Gives the chosen language followed by the hints in view, so one array shows both: ["fr", hint]
  // for a proposal, [""] for none, ["de"] for a choice that is left alone.
  const after = async (zip: string) => {
    await field("PLZ").fill(zip);
    const hint = await dialog().getByText("Vorschlag nach PLZ").allTextContents();
    return [await language.inputValue(), ...hint];
  };
  expect(await after("1000")).toEqual(["fr", "Vorschlag nach PLZ: Français"]);
  expect(await after("2500")).toEqual(["fr", "Vorschlag nach PLZ: Français"]);
  // 1712 yields no proposal, and the one from 2500 has to go with its hint and not linger.
  expect(await after("1712")).toEqual([""]);
  await language.selectOption("de");
  expect(await after("1000")).toEqual(["de"]);
});

test("a usual country is read and typed in the user's language", async () => {
  await page.evaluate(() => KX.app.setLang("fr"));
  await fill({ customers: [customer({ id: "ott", country: "Frankreich" })] }, "/kunden/ott");
  await button("Modifier").click();
  expect(await field("Pays").inputValue()).toBe("France");
  await field("Pays").fill("Suisse");
  await press("Enregistrer");
  await closed();
  // The record keeps the German name while the user reads French: "Suisse" is stored as "Schweiz",
  // just as "Frankreich" was shown as "France".
  expect((await stored())[0]?.country).toBe("Schweiz");
});

test("the town follows the postcode until somebody types one", async () => {
  await page.evaluate(() => KX.region.set("CH"));
  await go("/kunden?neu=1");
  const town = field("Ort");
  // On its way to Friedrichshafen the postcode passes a Swiss one.
  await field("PLZ").pressSequentially("8804");
  expect(await town.inputValue()).toBe("Au ZH");
  // The focus is still in the postcode, so 8804 becomes 88045. The town was filled in by the form
  // and not typed, hence it may be replaced.
  await page.keyboard.type("5");
  expect(await town.inputValue()).toBe("Friedrichshafen");
  await town.fill("Ailingen");
  await field("PLZ").fill("8001");
  expect(await town.inputValue()).toBe("Ailingen");
});

test("each country asks its firms for other numbers, and private customers for none", async () => {
  const labels = async (land: string, town: string) => {
    await page.evaluate((code) => KX.region.set(code), land);
    await go("/kunden?neu=1");
    await dialog().waitFor();
    const asked = async () =>
      (await dialog().locator("label").allTextContents()).filter((text) =>
        /UID|USt-Id|TVA|SIREN|Leitweg/.test(text),
      ).length;
    await dialog().getByPlaceholder(town).waitFor();
    const before = await asked();
    await dialog().getByText("Firma / Gewerbe").click();
    const counts = [before, await asked()];
    await press("Abbrechen");
    await closed();
    return counts;
  };
  expect(await labels("DE", "z. B. Wolfsburg")).toEqual([0, 2]);
  expect(await labels("CH", "z. B. Zürich")).toEqual([0, 1]);
  expect(await labels("FR", "z. B. Lyon")).toEqual([0, 2]);
});

test("a customer with documents stays, and his page lists them", async () => {
  await fill({ customers: [ott], docs: [bill] }, "/kunden/ott");
  // One item of 100 gives 100,00 € net and 119,00 € with 19 % tax. The amounts carry a
  // non-breaking space before the currency sign, which is replaced for the comparison.
  expect((await texts(".figure")).map((text) => text.replace("\u00a0", " "))).toEqual([
    "100,00 €",
    "119,00 €",
    "0",
  ]);
  await page.getByRole("button", { name: "Weitere Aktionen" }).click();
  await page.getByRole("menuitem", { name: "Kunde löschen" }).click();
  await dialog().getByText("Löschen nicht möglich").waitFor();
  await press("Verstanden");
  await closed();
  expect(await stored()).toHaveLength(1);
  await page.locator(".docs tbody tr").focus();
  await page.keyboard.press("Enter");
  await expect.poll(() => page.evaluate(() => location.hash)).toMatch(/^#\/dokument\//);
});

test("search and filter hold until the window closes", async () => {
  const customers = [
    customer({ number: "K-1001", lastName: "Ott", city: "Zürich" }),
    customer({ number: "K-1002", type: "firma", company: "Öztürk Bau", city: "Zürich" }),
    customer({ number: "K-1003", lastName: "Baum", city: "Köln" }),
  ];
  await fill({ customers }, "/kunden");
  const names = () => texts("tbody tr td:nth-child(1)");
  expect(await names()).toEqual(["K-1003", "K-1001", "K-1002"]);
  const search = page.getByPlaceholder("Name, Ort, Telefon …");
  await search.pressSequentially("zurich");
  await expect.poll(names).toEqual(["K-1001", "K-1002"]);
  // Types x before the word and takes it back. Had redrawing the list thrown the caret to the end,
  // Backspace would remove the h and leave "xzuric", which finds nobody.
  await page.keyboard.press("Home");
  await page.keyboard.type("x");
  await page.getByText("Keine Treffer.").waitFor();
  await page.keyboard.press("Backspace");
  await page.locator(".chips").getByText("Firma").click();
  await expect.poll(names).toEqual(["K-1002"]);
  await go("/leistungen");
  await go("/kunden");
  expect(await names()).toEqual(["K-1002"]);
  expect(await search.inputValue()).toBe("zurich");
});

test("the accountant reads, and no operation writes for him", async () => {
  await fill({ customers: [ott] }, "/kunden");
  await become("buchhaltung");
  expect(await page.locator("#view .btn").count()).toBe(0);
  await page.locator("tbody .row-menu").click();
  expect(await texts(".menu button")).toEqual(["Öffnen"]);
  await page.keyboard.press("Escape");
  await go("/kunden/ott");
  expect(await page.locator("#view .btn:not(.back)").count()).toBe(0);
  // Calls the operations directly, as the missing buttons alone would not stop a call from
  // elsewhere. Both have to refuse by themselves, so no dialog may appear.
  await page.evaluate(() => {
    const [customer] = KX.S.data?.customers ?? [];
    KX.views.customers.edit(customer);
    if (customer) void KX.views.customers.remove(customer);
  });
  expect(await page.locator(".dialog").count()).toBe(0);
});
