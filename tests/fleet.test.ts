// The vehicles in the built page: planned, taken, brought back, and what the office keeps about them.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { addDays, fmtDate, todayISO } from "../src/core/base/dates.ts";
import { employee, site, vehicle } from "../src/core/documents/fixtures.ts";
import type { StoredFile } from "../src/core/dossiers/file.ts";
import { newBooking } from "../src/core/fleet/booking.ts";
import { newDamage } from "../src/core/fleet/damage.ts";
import { newDeadline } from "../src/core/fleet/deadline.ts";
import { newExpense } from "../src/core/fleet/expense.ts";
import type { Vehicle } from "../src/core/fleet/vehicle.ts";
import type { Kx } from "./page.ts";
import {
  become,
  button,
  closed,
  data,
  dialog,
  field,
  fill,
  go,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

declare const KX: Kx;

useFirm();

/**
 * Days are counted from today, so the tests hold on whatever date they run: day(-1) is yesterday
 * and day(3) is three days ahead.
 */
const day = (count: number) => addDays(todayISO(), count);
/**
 * The cast allows a file with only the fields the tests need. Several tests spread it and change
 * the title, so those copies are expired as well.
 */
const expired = { id: "p", cat: "licence", title: "Führerschein", expires: day(-1) } as StoredFile;

/**
 * The ids are fixed because vehicles and bookings refer to people and sites by them. Ada alone
 * carries the expired licence, so a warning about papers can come only from her.
 */
const nils = employee({ id: "nils", firstName: "Nils", lastName: "Ohm" });
const ada = employee({ id: "ada", firstName: "Ada", lastName: "Reis", docs: [expired] });
const roof = site({ id: "roof", number: "BS-1", name: "Dach" });

/**
 * Each test gets one vehicle with the id "bus", which the addresses rely on. The given fields are
 * spread last and win over the defaults.
 */
const lay = (fields: Partial<Vehicle>, address = "/fuhrpark/bus?tab=info") =>
  fill(
    {
      employees: [nils, ada],
      sites: [roof],
      vehicles: [vehicle({ id: "bus", name: "Bus", ...fields })],
    },
    address,
  );
/**
 * This reads the data afresh at each call, so a result taken before a change does not show it. The
 * cast hides that there may be no vehicle left.
 */
const bus = async () => (await data()).vehicles?.[0] as Vehicle;
const rest = async (name: string) => {
  await button("Weitere").click();
  await page.getByRole("menuitem", { name }).click();
};
/**
 * The wait for the download starts before the press, as an event that fires earlier would be
 * missed. The content stays a buffer, so that PDF and text can both be checked.
 */
const download = async (press: () => Promise<unknown>) => {
  const [file] = await Promise.all([page.waitForEvent("download"), press()]);
  return { name: file.suggestedFilename(), content: readFileSync(await file.path()) };
};

test("a first vehicle is made, found and told from others", async () => {
  await fill({ employees: [nils] }, "/fuhrpark");
  await button("Neues Fahrzeug").click();
  // Saving without a name must leave the dialog open with its message, since the same dialog is
  // filled in next.
  await press("Speichern");
  await expect.poll(() => dialog().innerText()).toContain("Bitte eine Bezeichnung angeben.");
  await dialog().getByRole("button", { name: "Maschine / Gerät" }).click();
  await field("Bezeichnung").fill(" Bagger ");
  await field("Verantwortlich").selectOption({ label: "Nils Ohm" });
  await press("Speichern");
  await closed();
  await expect.poll(() => texts("h1")).toEqual(["Bagger Verfügbar"]);
  // Spaces around the name are gone, and the choice of a machine has made hours the unit of its
  // meter, although nobody entered one.
  expect(await bus()).toMatchObject({
    name: "Bagger",
    meter: { unit: "h" },
    history: [{ ev: "Erfasst", by: "Maren Wehnhardt" }],
  });
  await go("/fuhrpark");
  const search = page.getByPlaceholder("Kennzeichen, Fahrzeug");
  // The vehicle's name does not contain "nils": it is found by the person responsible for it.
  await search.fill("nils");
  await expect.poll(() => texts("tbody .cut")).toEqual(["BaggerMaschine / GerätMaschine / Gerät"]);
  await search.fill("xyz");
  await expect.poll(() => texts(".nothing")).toEqual(["Keine Treffer"]);
  await search.fill("");
});

test("a vehicle is reserved, leaves, and comes back with a damage and a protocol", async () => {
  const equipment = ["Gurte", "Tankkarte"];
  // Only Nils may drive. Choosing Ada therefore brings two warnings, one for the missing
  // permission and one for her licence, and choosing Nils removes both.
  await lay({ meter: { value: 1000 }, home: "Hof", equipment, perms: { drive: ["nils"] } });
  await button("Reservieren").click();
  await field("Am Steuer").selectOption({ label: "Ada Reis" });
  await expect
    .poll(() => dialog().locator(".note li").allTextContents())
    .toEqual([
      "Ada Reis hat keine Fahrberechtigung für dieses Fahrzeug.",
      "Ada Reis: „Führerschein“ ist abgelaufen.",
    ]);
  await field("Am Steuer").selectOption({ label: "Nils Ohm ✓" });
  await expect.poll(() => dialog().locator(".note").count()).toBe(0);
  // Driver and responsible person are separate: Nils drives, but the departure below shows the
  // reservation under Ada's name.
  await field("Verantwortliche Person").selectOption({ label: "Ada Reis" });
  await field("Baustelle").selectOption({ label: "BS-1 · Dach" });
  // The reservation begins today, so an end of yesterday is refused and the dialog stays open for
  // the correction.
  await field("Bis").fill(fmtDate(day(-1)));
  await press("Speichern");
  await expect.poll(() => dialog().innerText()).toContain("Das Ende liegt vor dem Beginn.");
  await field("Bis").fill(fmtDate(day(2)));
  await press("Speichern");
  await closed();

  await button("Fahrzeug übernehmen").click();
  await expect
    .poll(() => dialog().locator(".dialog-body .hint").allTextContents())
    .toEqual([`Reservation ${fmtDate(day(0))}–${fmtDate(day(2))} · Ada Reis`]);
  // The dot separates thousands, so "1.100" is stored as 1100 and not as 1.1.
  await field("Kilometerstand").fill("1.100");
  await dialog().getByRole("button", { name: "3/4" }).click();
  await press("Abfahrt speichern");
  await closed();
  await expect.poll(toasts).toContain("Abfahrt erfasst.");
  // There is still a single booking: the departure continues the reservation instead of adding a
  // second one. No address was typed, only a site chosen, and the whole equipment counts as taken
  // because nothing was unchecked.
  expect((await bus()).bookings).toMatchObject([
    {
      kind: "reservierung",
      status: "unterwegs",
      location: "Lindenweg 4, 79098 Freiburg",
      out: { meter: 1100, fuel: "3/4", material: equipment },
    },
  ]);

  await button("Fahrzeug zurückgeben").click();
  // 1050 is more than the vehicle's first 1000 but less than the 1100 at departure, and the
  // departure is what counts. The accepted 1250 then becomes the vehicle's own reading.
  await field("Kilometerstand").fill("1.050");
  await press("Rückgabe speichern");
  await expect
    .poll(() => dialog().innerText())
    .toContain("Der Zählerstand ist kleiner als bei der Abfahrt.");
  await field("Kilometerstand").fill("1.250");
  await dialog().getByLabel("Tankkarte").uncheck();
  await field("Schäden").fill("Spiegel ab");
  await dialog().getByLabel("Fahrzeug ausser Betrieb setzen").check();
  await press("Rückgabe speichern");
  await closed();
  // The described damage and the unchecked fuel card end up in one report, joined by a dot. The
  // place is the vehicle's home, as the return named no other.
  expect(await bus()).toMatchObject({
    status: "ausser",
    meter: { value: 1250 },
    damages: [{ text: "Spiegel ab · Fehlt: Tankkarte", usable: false, place: "Hof" }],
  });

  await page.getByRole("tab", { name: "Einsätze" }).click();
  await expect.poll(() => texts("tbody .badge")).toEqual(["zurückgegeben"]);
  await button("Aktionen").click();
  expect(await texts("[role=menuitem]")).toEqual(["Übergabeprotokoll (PDF)"]);
  // The menu item needs no name here, because the line above has shown that there is only one.
  const { name, content } = await download(() => page.getByRole("menuitem").click());
  expect(name).toBe(`Uebergabe_Bus_${todayISO()}.pdf`);
  expect(content.subarray(0, 5).toString()).toBe("%PDF-");
});

test("who leaves the departure without saving has booked nothing", async () => {
  await lay({});
  await button("Fahrzeug übernehmen").click();
  await press("Abbrechen");
  await closed();
  // Opening the dialog must not put a booking in the list in advance, or cancelling would leave
  // one behind.
  expect((await bus()).bookings).toEqual([]);
  await button("Fahrzeug übernehmen").click();
  await field("Person").selectOption({ label: "Nils Ohm" });
  // A phone takes the vehicle away meanwhile.
  await page.evaluate(() => KX.S.data?.vehicles?.splice(0));
  await press("Abfahrt speichern");
  await expect
    .poll(() => dialog().innerText())
    .toContain("Dieser Eintrag wurde inzwischen gelöscht.");
});

test("a departure that is told late begins on its day", async () => {
  await lay({});
  await button("Fahrzeug übernehmen").click();
  await field("Datum").fill(fmtDate(day(-3)));
  // The return is compared with the departure typed in, not with today: four days ago is before
  // three days ago and is refused, while the same day is accepted.
  await field("Rückgabe geplant").fill(fmtDate(day(-4)));
  await press("Abfahrt speichern");
  await dialog().getByText("Das Ende liegt vor dem Beginn.").waitFor();
  await field("Rückgabe geplant").fill(fmtDate(day(-3)));
  await press("Abfahrt speichern");
  await closed();
  expect((await bus()).bookings).toMatchObject([
    { from: day(-3), to: day(-3), out: { date: day(-3) } },
  ]);
});

test("a long list stands still while it is scrolled, however high its rows are", async () => {
  // The long address wraps in the narrow window, so the rows become higher than a single line.
  // That is where a list that guesses the height of rows it leaves out would jump.
  const bookings = Array.from({ length: 80 }, (_, i) => ({
    ...newBooking("zuteilung"),
    id: `b${i}`,
    to: day(9),
    empId: "nils",
    location: "Am langen Kanal 114, 22305 Hamburg, Hinterhaus",
  }));
  // The size is set before the page is filled, so that the rows are laid out at this width from
  // the start.
  await page.setViewportSize({ width: 980, height: 640 });
  await lay({ bookings }, "/fuhrpark/bus?tab=einsaetze");
  const row = (id: string) => page.locator(`tr[data-row=${id}]`);
  // offsetTop is measured from the parent element and does not change by scrolling alone. It moves
  // only if the space above the row changes.
  const placeOf = () => row("b14").evaluate((row: HTMLElement) => row.offsetTop);
  await row("b11").evaluate((row) => row.scrollIntoView());
  const place = await placeOf();
  await row("b14").evaluate((row) => row.scrollIntoView());
  // Waiting until b0 has left the page makes sure that rows above were really taken out before the
  // second measurement. Otherwise an unchanged place would prove nothing.
  await expect.poll(() => row("b0").count()).toBe(0);
  expect(await placeOf()).toBe(place);
});

test("a deadline that is done brings the next one", async () => {
  await lay(
    { deadlines: [{ ...newDeadline(), label: "TÜV", date: day(3) }] },
    "/fuhrpark/bus?tab=fristen",
  );
  await page.getByRole("button", { name: "TÜV" }).click();
  await dialog().getByRole("button", { name: "Erledigt" }).click();
  await field("Kosten").fill("96,5");
  await press("Speichern");
  await press("Erfassen");
  // The next date is counted from the old due date, not from today: 3 + 365 = 368 days ahead.
  await expect.poll(() => field("Datum").inputValue()).toBe(fmtDate(day(368)));
  await press("Speichern");
  await closed();
  await expect.poll(() => texts(".records:not(.done) b")).toEqual(["TÜV"]);
  // The typed "96,5" comes back with two decimals, and a no-break space stands before the euro
  // sign.
  await expect
    .poll(() => texts(".records.done small"))
    .toEqual([`erledigt am ${fmtDate(todayISO())} · 96,50\u00a0€`]);
  // Two entries are now called TÜV, and the first is the open one. Deleting it must leave the
  // finished one, which the last check finds alone.
  await page.getByRole("button", { name: "TÜV" }).first().click();
  await press("Löschen");
  await closed();
  expect((await bus()).deadlines).toMatchObject([{ status: "erledigt" }]);
});

test("a document that expires leads to the vehicle's documents", async () => {
  // The vehicle has no deadline at all: the entry under deadlines comes from the document's expiry
  // date alone.
  await lay({ docs: [{ ...expired, title: "Police" }] }, "/fuhrpark/bus?tab=fristen");
  await page.getByRole("button", { name: "Police" }).click();
  await expect.poll(() => texts("[role=tab][aria-selected=true]")).toEqual(["Dokumente "]);
});

test("a receipt is stored with its file and goes to the accountant as a table", async () => {
  await lay({}, "/fuhrpark/bus?tab=kosten");
  await rest("Beleg hinzufügen");
  await press("Speichern");
  await expect.poll(() => dialog().innerText()).toContain("Bitte den Betrag angeben.");
  await field("Betrag").fill("85,5");
  await field("Menge").fill("42,37");
  // The click opens the browser's file chooser, so the wait for it has to be running already when
  // the button is pressed.
  const [picker] = await Promise.all([
    page.waitForEvent("filechooser"),
    dialog().getByRole("button", { name: "Datei wählen" }).click(),
  ]);
  await picker.setFiles({
    name: "Bon.pdf",
    mimeType: "application/pdf",
    buffer: Buffer.from("%PDF-1.4"),
  });
  // Saving waits until the file is shown as attached, as taking it in goes on after setFiles has
  // returned.
  await expect.poll(() => dialog().locator(".attached .tag").innerText()).toBe("Bon.pdf");
  await press("Speichern");
  await closed();
  // The figures round the quantity to whole litres, 42 for 42,37. The table further down keeps the
  // exact number, so rounding is only for show.
  await expect.poll(() => texts(".figure")).toEqual(["85,50\u00a0€", "42 l · 0 kWh", "1"]);
  expect((await bus()).expenses[0]?.docs).toMatchObject([{ cat: "beleg", name: "Bon.pdf" }]);
  // The badge is also the button that moves the receipt on. It is pressed before the export, whose
  // row has to carry the new state.
  await button("Zu bearbeiten").click();
  await expect.poll(() => texts("td .badge")).toEqual(["An die Buchhaltung übermittelt"]);
  const { name, content } = await download(() => button("Excel (CSV)").click());
  expect(name).toBe(`Fahrzeugkosten_Bus_${todayISO()}.csv`);
  expect(content.toString()).toContain(";Betankung;;42,37;l;85,50;;;;an Buchhaltung übermittelt");

  // The menu item and the button that confirms have the same name, so the word is pressed twice:
  // first in the menu, then in the dialog.
  await rest("Löschen");
  await press("Löschen");
  await expect.poll(async () => (await data()).vehicles).toEqual([]);
});

test("every picture of a receipt can be opened", async () => {
  const docs = Array.from({ length: 6 }, (_, i) => ({ ...expired, id: `${i}`, title: `Bon ${i}` }));
  await lay({ expenses: [{ ...newExpense(""), amount: 5, docs }] }, "/fuhrpark/bus?tab=kosten");
  const cell = page.locator("td.receipts");
  expect(await cell.getByRole("button").count()).toBe(6);
  // A difference of zero means that nothing sticks out of the cell sideways. Six buttons could
  // exist and still be cut off, which the count alone would not tell.
  expect(await cell.evaluate((cell) => cell.scrollWidth - cell.clientWidth)).toBe(0);
});

test("a photo joins those that others add to the report meanwhile", async () => {
  const damage = { ...newDamage("Nils"), text: "Achse" };
  await lay({ damages: [damage] }, "/fuhrpark/bus?tab=schaeden");
  await page.getByRole("button", { name: "Achse" }).click();
  const [picker] = await Promise.all([
    page.waitForEvent("filechooser"),
    dialog().getByRole("button", { name: "Datei wählen" }).click(),
  ]);
  await picker.setFiles({ name: "b.png", mimeType: "image/png", buffer: Buffer.from("b") });
  await expect.poll(() => dialog().locator(".attached .tag").innerText()).toBe("b.png");
  // This file goes straight into the data while the dialog is open with its own upload. If saving
  // wrote back the list as it was on opening, a.png would be lost; instead b.png is added behind
  // it.
  await page.evaluate((file) => KX.S.data?.vehicles?.[0]?.damages[0]?.docs.push(file), {
    ...expired,
    name: "a.png",
  });
  await press("Speichern");
  await closed();
  const [stored] = (await bus()).damages;
  expect(stored?.docs.map(({ name }) => name)).toEqual(["a.png", "b.png"]);
});

test("a repaired vehicle goes back into service when somebody says so", async () => {
  const damage = { ...newDamage("Nils"), text: "Achse", usable: false };
  await lay({ status: "ausser", damages: [damage] }, "/fuhrpark/bus?tab=schaeden");
  await page.getByRole("button", { name: "Achse" }).click();
  await field("Status").selectOption({ label: "Erledigt" });
  await press("Speichern");
  // Finishing the damage does not free the vehicle by itself: the dialog asks, and only this
  // answer turns "ausser" into available.
  await press("Ja, in Betrieb");
  await closed();
  await expect.poll(() => texts("h1")).toEqual(["Bus Verfügbar"]);
});

test("each role changes what is its own", async () => {
  // The receipt, the damage and its photo are there so that each role has something to open; on
  // empty lists the locked buttons could not be checked.
  const fields = {
    expenses: [{ ...newExpense(""), amount: 5 }],
    damages: [{ ...newDamage(""), text: "Achse", docs: [{ ...expired, title: "Foto" }] }],
    equipment: ["Gurte"],
  };
  await lay(fields);
  await become("bauleiter");
  expect(await page.getByLabel("Marke").isDisabled()).toBe(true);
  await button("Weitere").click();
  // The whole menu is compared, so an entry too many fails as well. Deleting, which the receipt
  // test finds in this menu, must be absent for this role.
  expect(await texts("[role=menuitem]")).toEqual([
    "Einer Baustelle zuteilen",
    "Ausleihe erfassen",
    "Beleg hinzufügen",
    "Problem melden",
    "QR-Etikette drucken",
  ]);
  await page.getByRole("menuitem", { name: "Problem melden" }).click();
  // The field is missing altogether for this role, not just locked, hence the count instead of
  // isDisabled.
  expect(await dialog().getByLabel("Einsatzfähig").count()).toBe(0);
  await press("Abbrechen");

  await become("buchhaltung");
  // The back button is left out of the count, since leaving the page is open to everyone.
  expect(await page.locator(".page-head .btn:not(.back)").count()).toBe(0);
  await page.getByRole("tab", { name: "Kosten" }).click();
  expect(await button("Zu bearbeiten").isDisabled()).toBe(true);
  await page.getByRole("tab", { name: "Schäden" }).click();
  await page.getByRole("button", { name: "Achse" }).click();
  expect(await field("Beschreibung").isDisabled()).toBe(true);
  // Locking the form must not lock its pictures: whoever may not change the report can still open
  // the photo.
  expect(await dialog().getByRole("button", { name: "Foto" }).isEnabled()).toBe(true);
  expect(await dialog().locator(".dialog-foot button").allTextContents()).toEqual(["Abbrechen"]);
});

test("the list names what is due in the language that is chosen", async () => {
  // The deadline is given a kind but no label, so its name has to come from the kind and changes
  // with the language. A typed label such as TÜV would not show this.
  await lay({ deadlines: [{ ...newDeadline(), kind: "steuer", date: day(3) }] }, "/fuhrpark");
  await expect.poll(() => texts("td:last-child")).toEqual([`Verkehrssteuer${fmtDate(day(3))}`]);
  await button("FR").click();
  await expect
    .poll(() => texts("td:last-child"))
    .toEqual([`Taxe de circulation${fmtDate(day(3))}`]);
});

test("what the papers say is stored as it is typed, by kind and country", async () => {
  // The vehicle starts as a diesel with AdBlue. After the change to electric that entry is still
  // stored, so switching the type by mistake costs nothing already entered.
  await lay({ fuel: { type: "diesel", adblue: "ja" } });
  await page.getByLabel("Marke").fill(" Nordwerk ");
  await page.getByLabel("Leergewicht").fill("4.380");
  await page.getByLabel("Ladeart").selectOption({ label: "Elektro" });
  await page.getByLabel("Steckertyp").fill("CCS");
  await page.getByPlaceholder("z. B. Zweitschlüssel").fill("Gurte");
  await page.keyboard.press("Enter");
  await expect.poll(() => texts(".aboard li")).toEqual(["Gurte"]);
  // No save button was pressed: the fields store by themselves. The brand loses its spaces, and
  // "4.380" becomes the number 4380.
  expect(await bus()).toMatchObject({
    brand: "Nordwerk",
    weight: { empty: 4380 },
    fuel: { type: "elektro", adblue: "ja", plug: "CCS" },
  });
  expect(await page.getByText("Vignette").count()).toBe(0);
});

test("sites and employees tell of their vehicles", async () => {
  // The booking begins tomorrow and has no end, and therefore it is still planned. "as const"
  // keeps kind and status as exact words, which the vehicle's type asks for.
  const booking = {
    id: "b",
    kind: "zuteilung",
    from: day(1),
    to: "",
    siteId: "roof",
    empId: "nils",
    borrower: {},
    status: "geplant",
  } as const;
  await lay(
    { plate: "FR-A 1", bookings: [booking], perms: { drive: ["nils"] } },
    "/baustellen/roof",
  );
  const row = page.locator("a[href='#/fuhrpark/bus?tab=einsaetze']");
  // innerText puts tabs and line breaks between the cells; they are folded into single spaces so
  // that the row can be compared as one line.
  expect((await row.innerText()).replace(/\s+/g, " ")).toBe(
    `Bus FR-A 1 ${fmtDate(day(1))} · Nils Ohm Zugeteilt`,
  );
  await row.click();
  await expect.poll(() => texts("[role=tab][aria-selected=true]")).toEqual(["Einsätze 1"]);
  // An unknown tab in the address must not leave the page empty: the dossier is shown instead.
  await go("/fuhrpark/bus?tab=unknown");
  await expect.poll(() => texts("[role=tab][aria-selected=true]")).toEqual(["Dossier "]);
  // The permission is stored with the vehicle, under perms.drive. The employee's page has to
  // gather it from there, as Nils himself was given none.
  await go("/mitarbeiter/nils?tab=perm");
  await expect.poll(() => texts(".permissions .records b")).toEqual(["Bus"]);
});
