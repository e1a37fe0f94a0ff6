// The address book in the built page, and the page of all deadlines.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { todayISO } from "../src/core/base/dates.ts";
import { blank, type Contact } from "../src/core/contacts/contact.ts";
import { customer, site, vehicle } from "../src/core/documents/fixtures.ts";
import { newDeadline } from "../src/core/fleet/deadline.ts";
import { newTask } from "../src/core/sites/task.ts";
import { newOffice } from "../src/core/staff/offices.ts";
import {
  become,
  button,
  closed,
  data,
  dialog,
  EVIL,
  field,
  fill,
  go,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

// The tests work on the page as a user does: they fill in a firm's records, open a route, click by
// visible German labels and compare the texts that appear. Most address book checks start from
// `book()`, which makes fresh records at each call, so a test may change them before filling them
// in. Steps within a test build on each other, since a search, a chosen category or a role stays
// in force for the next step. Where the page updates with a delay, the checks poll instead of
// reading once.
useFirm();

const contact = (fields: Partial<Contact>): Contact => ({ ...blank(), ...fields });
/**
 * Reads the rows in the order shown, so comparing with a list checks the sorting as well.
 */
const names = () => texts("tbody .strong");
/**
 * This is the list's own search box. The one labelled just "Suchen", used further down, looks
 * through the whole program.
 */
const search = (text: string) => page.getByLabel("Suchen: Firma, Name").fill(text);
const pick = (name: string) => page.getByRole("menuitem", { name }).click();

/**
 * Four people from three sources: an insurance office, a site's contact and two contacts of the
 * book itself. Names, counts and numbers are expected literally in the tests, and Söderkamp has to
 * stay first in `contacts`, where a later test looks for it.
 */
function book() {
  const van = vehicle({ id: "van", name: "Transporter 1" });
  const people = [{ role: "Hauswart", name: "Heinz Tödter", phone: "0171 39200", email: "" }];
  return {
    vehicles: [van, vehicle({ id: "crane", name: EVIL })],
    insurances: [{ ...newOffice("kk", "Nordkasse"), contact: { phone: "040 610" } }],
    sites: [site({ id: "s1", number: "BS-14", name: "Kranichweg", contacts: people })],
    contacts: [
      contact({ company: "Söderkamp", name: "Jens", phone: "+49 40 555 13 10", vehicles: ["van"] }),
      contact({ cat: "bank", company: "Elbsparbank", email: "brandt@elbspar.example" }),
    ],
  };
}

test("anybody is found by words and numbers, and called with a click", async () => {
  await fill(book(), "/adressbuch");
  expect(await names()).toEqual(["Elbsparbank", "Heinz Tödter", "Nordkasse", "Söderkamp"]);
  // All four entries, then one in each of four categories.
  expect(await texts(".chip .n")).toEqual(["4", "1", "1", "1", "1"]);
  // Both words must fit the same entry. The first matches despite the missing umlaut, the second
  // because "+49 40 555 13 10" is compared as 040555…, with the country code read as a leading 0
  // and the spaces dropped.
  await search("soderkamp 040555");
  await expect.poll(names).toEqual(["Söderkamp"]);
  // The search text is still there, and Söderkamp isn't a bank, so both filters together leave
  // nothing.
  await button("Bank 1").click();
  await page.getByText("Kein Kontakt gefunden.").waitFor();

  // A link to somebody finds him in any category.
  await go("/adressbuch?q=heinz");
  await expect.poll(names).toEqual(["Heinz Tödter"]);
  await page.locator(".reach").click();
  await pick("Nummer kopieren");
  // The notice may confirm the copy or show the number itself; either will do.
  await expect.poll(async () => (await toasts())[0]).toMatch(/Kopiert\.|0171 39200/);
  // The wait is set up before the click, or a quick download could be over before anybody listens.
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    button("Exportieren").click(),
  ]);
  expect(download.suggestedFilename()).toBe(`Adressbuch_${todayISO()}.vcf`);
  // A vCard puts the family name first, so "Heinz Tödter" is split at the space. Its lines end
  // with CR and LF.
  expect(readFileSync(await download.path(), "utf8")).toContain("N:Tödter;Heinz;;;\r\n");
  // A site's contact is kept with the site, so the click leads there.
  await page.getByText("Heinz Tödter").click();
  await page.getByRole("heading", { name: "Kranichweg" }).waitFor();

  await page.getByLabel("Suchen", { exact: true }).first().fill("610");
  await page.getByRole("option", { name: "Nordkasse" }).click();
  await expect.poll(names).toEqual(["Nordkasse"]);

  // Somebody without a name is found by his number, a customer by the number of his call.
  const caretaker = { role: "Hauswart", name: "", phone: "0151 777", email: "" };
  await fill({
    sites: [site({ number: "", name: "Kita", contacts: [caretaker] })],
    customers: [customer({ lastName: "Harms", phone: "040 / 123 45-67" })],
  });
  const anywhere = page.getByLabel("Suchen", { exact: true }).first();
  // Stored is "040 / 123 45-67". Without punctuation, and with +49 taken as 0, both are
  // 0401234567.
  await anywhere.fill("+49 40 1234567");
  await page.getByRole("option", { name: "Harms" }).waitFor();
  await anywhere.fill("777");
  await page.getByRole("option", { name: "aus Baustelle Kita" }).click();
  await expect.poll(() => texts("tbody .sub")).toEqual(["aus Baustelle Kita · Hauswart"]);
});

test("long numbers don't run into each other", async () => {
  const number = "+49 (0)7851 555 0451-117";
  await fill({ contacts: [contact({ name: "Jens", phone: number, mobile: number })] });
  for (const width of [1460, 980]) {
    await page.setViewportSize({ width, height: 640 });
    await go("/adressbuch");
    const numbers = page.locator("td .reach");
    // `evaluateAll` doesn't wait for elements, and on an empty page it would return an empty list.
    await numbers.first().waitFor();
    // Content wider than its box means that the number is cut off or runs over. Two results are
    // expected, for phone and mobile.
    const cut = numbers.evaluateAll((all) => all.map((one) => one.scrollWidth > one.clientWidth));
    expect(await cut).toEqual([false, false]);
  }
});

test("without second numbers a mail address takes their room", async () => {
  const email = "bestellung@baustoffe-seeland.example";
  await fill({ contacts: [contact({ name: "Jens", phone: "032 555 04 49", email })] });
  await go("/adressbuch");
  const address = page.getByText(email);
  await address.waitFor();
  // The difference is the number of pixels that don't fit, so a failure tells how much room is
  // missing.
  expect(await address.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});

test("a contact is stored once, and keeps the vehicles that are gone", async () => {
  const records = book();
  // An id without a vehicle, as remains when a vehicle has been deleted.
  records.contacts[0]?.vehicles.push("gone");
  await fill(records, "/adressbuch");
  await button("Neuer Kontakt").click();
  await field("E-Mail").fill("brandt");
  await press("Speichern");
  // The address "brandt" is invalid too, but the missing name is reported first and alone.
  expect(await dialog().locator(".error").allTextContents()).toEqual([
    "Bitte Firma oder Name angeben.",
  ]);
  await field("Name").fill(" Torge  Brandt ");
  await press("Speichern");
  await dialog().getByText("Bitte eine gültige E-Mail-Adresse eingeben.").waitFor();
  // Differs from the bank's address by a capital letter only, and still counts as the same.
  await field("E-Mail").fill("Brandt@elbspar.example");
  await press("Speichern");
  await dialog().getByText("„Elbsparbank“ steht schon im Adressbuch").waitFor();
  // The notice about the double entry is a warning: saving a second time goes through.
  await press("Speichern");
  await closed();
  expect(await names()).toContain("Torge Brandt");

  await page.getByText("Söderkamp").click();
  await dialog().getByLabel("Transporter 1").uncheck();
  await dialog().getByLabel(EVIL).check();
  await press("Speichern");
  await closed();
  // Was "van" and "gone". The dialog exchanged van for crane and left the id it has no vehicle
  // for.
  expect((await data()).contacts?.[0]?.vehicles).toEqual(["crane", "gone"]);
  await page.getByText("Torge Brandt").click();
  await press("Löschen");
  // The first press asks, the second confirms.
  await press("Löschen");
  await closed();
  expect(await names()).not.toContain("Torge Brandt");
});

test("a vehicle has its contacts; the accountant only calls them", async () => {
  await fill(book(), "/fuhrpark/van");
  const people = () => texts(".vehicle-contacts b");
  await expect.poll(people).toEqual(["Söderkamp"]);
  await page.getByLabel("Zuordnung entfernen").click();
  await expect.poll(people).toEqual([]);
  await button("Kontakt zuordnen").click();
  await pick("Elbsparbank");
  await expect.poll(people).toEqual(["Elbsparbank"]);
  await button("Kontakt zuordnen").click();
  await pick("Neuer Kontakt …");
  // A contact created from a vehicle starts in this category, and after saving it is assigned to
  // the vehicle at once.
  expect(await field("Kategorie").inputValue()).toBe("garage");
  await field("Firma").fill("Kranservice");
  await press("Speichern");
  await closed();
  await expect.poll(people).toEqual(["Elbsparbank", "Kranservice"]);

  await become("buchhaltung");
  await go("/fuhrpark/van");
  await expect.poll(people).toEqual(["Elbsparbank", "Kranservice"]);
  expect(await button("Kontakt zuordnen").count()).toBe(0);
  await go("/adressbuch");
  // The people of insurance offices belong to those who may open the offices.
  expect(await names()).toEqual(["Elbsparbank", "Heinz Tödter", "Kranservice", "Söderkamp"]);
  await page.getByText("Kranservice").click();
  expect(await dialog().count()).toBe(0);
  expect(await button("Neuer Kontakt").count()).toBe(0);
});

test("what is late, due and later stands on one page and leads to its record", async () => {
  // Fixes the date but lets timers run, so polling and delayed updates still work. It has to come
  // before the records are filled in, as the page counts the days from it.
  await page.clock.setFixedTime(new Date("2026-05-29T09:00"));
  const van = vehicle({ id: "van" });
  van.deadlines = [
    { ...newDeadline(), date: "2026-05-28" },
    { ...newDeadline(), date: "2026-12-01", label: "Reifen" },
  ];
  const kita = site({ id: "s1", name: "Kita", tasks: [newTask(EVIL, "2026-05-29", "")] });
  await fill({ vehicles: [van], sites: [kita] }, "/fristen");
  const rows = () => texts(".records b");
  expect(await rows()).toEqual(["Fahrzeugprüfung", EVIL]);
  expect(await texts(".records .r small")).toEqual(["seit 1 Tag", "heute"]);
  // Late and due count, the one in December doesn't: two of three.
  await expect.poll(() => texts("#cnt-f")).toEqual(["2"]);
  await button("FR").click();
  // The name of the deadline follows the language, the text somebody typed stays as it is.
  await expect.poll(rows).toEqual(["Contrôle technique", EVIL]);
  await button("DE").click();
  await button("Alle 3").click();
  expect(await texts(".due-cols h2")).toEqual(["Überfällig", "Bald fällig", "Später"]);
  await page.getByLabel("Bereich").selectOption("Fahrzeuge");
  expect(await rows()).toEqual(["Fahrzeugprüfung", "Reifen"]);
  await page.getByLabel("Suchen …").fill("REIF");
  await expect.poll(rows).toEqual(["Reifen"]);
  // The area and the search still apply. The late one is the inspection, which "REIF" doesn't
  // match.
  await button("Überfällig 1").click();
  await page.getByText("Keine Fristen für diesen Filter.").waitFor();
  await button("Später 1").click();
  await page.getByText("Reifen").click();
  await page.getByRole("tab", { name: "Fristen", selected: true }).waitFor();
});
