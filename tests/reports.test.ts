// Work reports in the built page: booked hours, the customer's signature, the invoice.

import { expect, test } from "vitest";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import { customer, employee, site } from "../src/core/documents/fixtures.ts";
import { newEvent } from "../src/core/sites/event.ts";
import { newReport, type WorkReport } from "../src/core/sites/report.ts";
import type { Kx } from "./page.ts";
import {
  button,
  closed,
  data,
  dialog,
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
 * Taken once, so that booked hours, reports and expectations agree on the day.
 */
const today = todayISO();
/**
 * One has a job and one has none: the job ends up in the name of the billed line, as in
 * "Arbeitszeit Maurer".
 */
const crew = [
  employee({ id: "nils", firstName: "Nils", lastName: "Ohm", job: "Maurer" }),
  employee({ id: "ada", firstName: "Ada", lastName: "Roth", job: "" }),
];
const places = {
  customers: [customer({ id: "baum" })],
  sites: [site({ id: "site", customerId: "baum", zip: "" })],
  employees: crew,
};

/**
 * Quantity and price both have three decimals, and 0.125 × 33.335 is 4.166875. Rounding either of
 * them to cents on the way to the invoice would show in the comparison there.
 */
const material: WorkReport["lines"][0] = {
  id: "sand",
  kind: "material",
  name: "Sand",
  desc: "",
  qty: 0.125,
  unit: "t",
  price: 33.335,
};

/**
 * Later spreads win: the defaults of newReport come first, then the fixed identity and the one
 * line of material, then whatever the test passes. A test that wants no lines has to pass an empty
 * list. The date stays that of newReport, which the tests expect to be today.
 */
function report(fields: Partial<WorkReport> = {}): WorkReport {
  const own = { id: "r", number: "AB-1", siteId: "site", customerId: "baum", weather: "trocken" };
  return { ...newReport(), ...own, lines: [material], ...fields };
}

/**
 * Reads the data anew on each call, so it shows what is stored at that moment. The cast hides that
 * there may be no report yet; tests that create one through the screen wait for it first.
 */
const stored = async () => (await data()).reports[0] as WorkReport;

/** Another computer changes the report while somebody works on it: a new object takes the place of the old one. */
function replace(fields: Partial<WorkReport>): Promise<void> {
  // The fields go to every report in the list, not just the first. Cloning matters: code in the
  // page that still holds the old object would otherwise see the change by accident, and the tests
  // could not tell whether it looks the report up again.
  return page.evaluate((fields) => {
    const own = KX.S.data as FirmData;
    own.reports = own.reports.map((old) => ({ ...structuredClone(old), ...fields }));
    KX.session.save();
  }, fields);
}

/**
 * Draws one stroke along y = x / 2, from (100, 50) to (300, 150), in units of a pad that is 600
 * wide. The pad has to be on the page already.
 */
async function write(): Promise<{ x: number; y: number; width: number }> {
  const pad = page.locator(".pad > svg");
  await pad.scrollIntoViewIfNeeded();
  const box = await pad.boundingBox();
  if (!box) throw new Error("No pad");
  // Both axes are scaled by the width, since the drawing has one scale. On a pad 300 pixels wide,
  // (100, 50) lies 50 pixels to the right of its corner and 25 below it.
  const at = (x: number, y: number) =>
    page.mouse.move(box.x + (x * box.width) / 600, box.y + (y * box.width) / 600);
  // The pointer has to be in place before the button goes down, because the stroke begins where it
  // is pressed.
  await at(100, 50);
  await page.mouse.down();
  for (const x of [150, 200, 250, 300]) await at(x, x / 2);
  await page.mouse.up();
  return box;
}

test("booked hours and material are signed on the screen and become an invoice to the cent", async () => {
  // Hours are filed by month, employee and day of the month, the day as a number without a leading
  // zero: 2026-03-07 is found under "2026-03" and 7. From 07:00 to 15:45 are 8.75 hours, less 30
  // minutes of break 8.25.
  const time = {
    [today.slice(0, 7)]: {
      nils: {
        [Number(today.slice(-2))]: [{ site: "site", from: "07:00", to: "15:45", pause: 30 }],
      },
    },
  };
  await fill({ ...places, time, reports: [] }, "/baustellen/site");
  await button("Neuer Bericht").click();
  expect(await page.getByLabel("Beginn").inputValue()).toBe("07:00");
  // Without hours it is not billed.
  await button("Arbeitszeit").click();
  expect((await stored()).lines.at(-1)).toMatchObject({ name: "Arbeitszeit", qty: 0, price: 45 });
  await button("Material").click();
  // Keystrokes go to whatever has the focus, so typing waits until the new line has taken it.
  await page.locator(".report-lines .material .name:focus").waitFor();
  await page.keyboard.type("Sand");
  const row = page.locator(".report-lines .material");
  await row.getByLabel("Menge").fill("0,125");
  await row.getByLabel("Einheit").selectOption("t");
  await row.getByLabel("Preis netto").fill("33,335");
  await page.getByLabel("Ausgeführte Arbeiten").fill("Wand gemauert");

  // The strokes are those on the pad, also in a low window, where the dialog scrolls.
  await page.setViewportSize({ width: 1000, height: 520 });
  await button("Vom Kunden unterschreiben lassen").click();
  await page.locator(".to-sign .first:focus").waitFor();
  expect(
    await dialog()
      .locator(".dialog-body")
      .evaluate((body) => body.scrollTop),
  ).toBe(0);
  // The line with 0 hours is missing here as well: the customer reads only the booked 8.25 hours
  // and the sand.
  expect(await texts(".done-list b")).toEqual(["8,25 Std", "0,125 t"]);
  // Nothing is drawn yet, so this press must be refused.
  await press("Unterschrift speichern");
  expect(await toasts()).toContain("Bitte im Feld unterschreiben.");
  const edge = await dialog().locator(".dialog-foot").boundingBox();
  // A pad that can't be found counts as infinitely far down, so the check below fails instead of
  // passing. It is polled because scrolling may take a moment: in the end the top of the pad has
  // to lie more than 100 pixels above the foot of the dialog.
  const below = async () => (await page.locator(".pad > svg").boundingBox())?.y ?? Infinity;
  await expect.poll(below).toBeLessThan((edge?.y ?? 0) - 100);
  await write();
  await dialog().locator(".check input").check();
  await press("Unterschrift speichern");
  await closed();
  const { signature } = await stored();
  expect(signature?.name).toBe("Miriam Baum");
  const [stroke = []] = signature?.strokes ?? [];
  // The five points of write, compared to within one unit of the pad. A missing point counts as
  // (0, 0) and fails, since the smallest expected value is 50.
  for (const [i, [x, y]] of [[100, 50], ...[150, 200, 250, 300].map((x) => [x, x / 2])].entries()) {
    expect(Math.abs((stroke[i]?.[0] ?? 0) - (x ?? 0))).toBeLessThan(1);
    expect(Math.abs((stroke[i]?.[1] ?? 0) - (y ?? 0))).toBeLessThan(1);
  }
  await page.setViewportSize({ width: 1460, height: 940 });
  expect(await texts(".pane .badge")).toEqual(["Inhalt unverändert"]);

  await button("In Rechnung übernehmen").click();
  await button("Speichern").click();
  await expect.poll(async () => (await data()).docs.length).toBe(1);
  const [invoice] = (await data()).docs;
  expect(invoice).toMatchObject({ customerId: "baum", siteId: "site", serviceDate: today });
  const lines = invoice?.items.map(({ name, qty, price }) => [name, qty, price]);
  // The first item is skipped and not checked here. Two lines must follow and no third, which
  // proves that the line with 0 hours was dropped.
  expect(lines?.slice(1)).toEqual([
    ["Arbeitszeit Maurer", 8.25, 45],
    ["Sand", 0.125, 33.335],
  ]);
  await page.evaluate(() => KX.app.go("/berichte"));
  expect(await texts("tbody .badge")).toEqual(["Abgerechnet"]);
});

test("a field changes only what was typed, in the report as it is by now", async () => {
  await fill({ ...places, reports: [report()] }, "/berichte/r");
  const name = page.locator(".report-lines").getByLabel("Bezeichnung");
  await name.fill("Kies");
  // This happens between two entries in the same field. If the field wrote back the report it was
  // opened with, the notes would be lost.
  await replace({ notes: "Vom anderen Rechner" });
  await name.fill("Kies fein");
  // An empty date can't be stored, so the report keeps today. The focus then moves away, which
  // ends the entry in the date field.
  await page.getByLabel("Datum").fill("");
  await name.focus();
  const { lines, notes, date } = await stored();
  expect(lines).toEqual([{ ...material, name: "Kies fein" }]);
  expect([notes, date]).toEqual(["Vom anderen Rechner", today]);
});

test("what can't be read is told below its line, whose fields stay in place", async () => {
  await fill({ ...places, reports: [report()] }, "/berichte/r");
  const line = page.locator(".report-lines li");
  // Collects the distinct upper edges of all cells and buttons in the line. One value means that
  // they stand in a row; a message that pushed its field up or down would add a second.
  const tops = async () => {
    const fields = await line.locator(".cell, .btn").all();
    return new Set(await Promise.all(fields.map(async (cell) => (await cell.boundingBox())?.y)));
  };
  // "6:15" is a time, neither a quantity nor a price. Filling the second field leaves the first,
  // and the Tab below leaves the second, so both get judged.
  for (const label of ["Menge", "Preis netto"]) await line.getByLabel(label).fill("6:15");
  await page.keyboard.press("Tab");
  await expect.poll(() => line.locator(".error").count()).toBe(2);
  expect((await tops()).size).toBe(1);
});

test("an appointment becomes a report of those who were planned", async () => {
  // The appointment has no break, yet the report gets one of 30 minutes: 8.75 hours between 07:00
  // and 15:45 become 8.25 for each person.
  const planned = { kind: "einsatz", siteId: "site", from: "07:00", to: "15:45" } as const;
  const people = { empIds: ["nils", "ada"], notes: "Zaun setzen" };
  const event = { ...newEvent(), title: "Zaun", ...planned, ...people };
  await fill({ ...places, reports: [], events: [event] }, "/termine");
  await page.getByRole("button", { name: "Zaun" }).first().click();
  // What was typed meanwhile is not thrown away without a word.
  await dialog().getByLabel("Ort").fill("Hinterhof");
  // The question is answered both ways: the first answer returns to the dialog with the entry
  // still there, the second gives the entry up and makes the report.
  await press("Arbeitsbericht");
  await press("Weiter bearbeiten");
  await press("Arbeitsbericht");
  await press("Verwerfen");
  await expect.poll(async () => (await data()).reports.length).toBe(1);
  const { lines, ...made } = await stored();
  expect(made).toMatchObject({ customerId: "baum", from: "07:00", pause: 30, work: "Zaun setzen" });
  expect(lines.map(({ desc, qty }) => [desc, qty])).toEqual([
    ["Nils Ohm", 8.25],
    ["Ada Roth", 8.25],
  ]);
});

test("a service of the catalog brings its price along, in the words of the customer", async () => {
  const figures = { unit: "m²", price: 4.25, vat: 7, type: "material", cat: "Maler" } as const;
  const paint = { id: "p", name: "Farbe", nameFr: "Peinture", desc: "", ...figures };
  const customers = [customer({ id: "baum", lang: "fr" })];
  // Öl has no French name and is offered under its German one; Farbe has one and appears as
  // Peinture.
  const catalog = [{ ...paint, id: "o", name: "Öl", nameFr: "" }, paint];
  await fill({ ...places, customers, catalog, reports: [report({ lines: [] })] }, "/berichte/r");
  await button("Arbeitszeit").click();
  const name = page.locator(".report-lines").getByLabel("Bezeichnung");
  expect(await name.inputValue()).toBe("Temps de travail");
  const offered = page.locator("datalist option");
  expect(await offered.evaluateAll((all) => all.map((each) => each.getAttribute("value")))).toEqual(
    ["Öl", "Peinture"],
  );
  // The line starts as working time. Leaving the field with a name from the catalog turns it into
  // material and brings unit, price and VAT along.
  await name.fill("Peinture");
  await name.press("Tab");
  await page.locator(".report-lines .material").waitFor();
  const [line] = (await stored()).lines;
  expect(line).toMatchObject({ name: "Peinture", unit: "m²", price: 4.25, vat: 7 });

  await page.locator(".report-lines").getByLabel("Menge").fill("2");
  await button("Vom Kunden unterschreiben lassen").click();
  expect(await dialog().locator(".check").textContent()).toContain("ont été exécutés");
  expect(await texts(".read-facts dt")).toContain("Chantier");
});

test("signed reports are billed together, and then stay signed", async () => {
  const signature = { name: "Baum", at: 1, strokes: [], hash: "" };
  const reports = ["1", "2", "3"].map((id) => report({ id, number: `AB-${id}`, signature }));
  // The third report loses its signature, so only two of the three can be chosen for billing.
  Object.assign(reports[2] ?? {}, { signature: null });
  await fill({ ...places, reports }, "/berichte");
  const choice = page.locator("tbody .check input");
  expect(await choice.count()).toBe(2);
  // One that is signed anew has to be chosen anew.
  await choice.first().check();
  await button("Bericht abrechnen").waitFor();
  // The signature goes from all reports, and the boxes with it. Filling in the signed reports
  // again brings both boxes back, but the earlier tick must not return.
  await replace({ signature: null });
  await expect.poll(() => choice.count()).toBe(0);
  await fill({ reports }, "/berichte");
  await expect.poll(() => choice.count()).toBe(2);
  expect(await choice.first().isChecked()).toBe(false);
  // The second one is still there where somebody is about to press.
  await page.setViewportSize({ width: 1100, height: 640 });
  // The button for billing appears with the first tick. Equal boxes before and after mean that it
  // did not move the rows under the pointer.
  const before = await choice.last().boundingBox();
  await choice.first().check();
  await button("Bericht abrechnen").waitFor();
  expect(await choice.last().boundingBox()).toEqual(before);
  await choice.last().check();
  await button("2 Berichte abrechnen").click();
  await button("Speichern").click();
  // The later report comes first here, although it was ticked last.
  await expect.poll(async () => (await data()).docs[0]?.reportIds).toEqual(["2", "1"]);
  await go("/berichte/1");
  // Each call opens the menu and leaves it open, so it has to be closed before the next one: by
  // Escape or by choosing an entry.
  const entries = async () => {
    await button("Mehr").click();
    return texts(".menu [role=menuitem]");
  };
  expect(await entries()).toEqual(["In einer Rechnung – nicht löschbar"]);
  await page.keyboard.press("Escape");

  // Its invoice is cancelled.
  await page.evaluate(() => {
    // Cancelling every invoice releases the reports: they can be billed again, and signature and
    // report can be removed.
    for (const doc of (KX.S.data as FirmData).docs) doc.status = "storniert";
    KX.session.save();
  });
  await button("In Rechnung übernehmen").waitFor();
  expect(await entries()).toEqual(["Unterschrift entfernen", "Bericht löschen"]);
  await page.getByRole("menuitem", { name: "Unterschrift entfernen" }).click();
  await press("Entfernen");
  await button("Vom Kunden unterschreiben lassen").waitFor();
  await button("Mehr").click();
  await page.getByRole("menuitem", { name: "Bericht löschen" }).click();
  await press("Löschen");
  await expect.poll(async () => (await data()).reports.length).toBe(2);
  await expect.poll(() => page.url()).toMatch(/berichte$/);
});

test("the weather follows the day of a report until somebody writes or deletes it", async () => {
  // Collects the day of each request, to show at the end which days were asked for and how often.
  const asked: string[] = [];
  const yesterday = addDays(today, -1);
  await page.route("https://api.brightsky.dev/**", (route) => {
    const date = new URL(route.request().url()).searchParams.get("date") ?? "";
    asked.push(date);
    // One record a day makes the lowest and the highest temperature equal, hence "5 bis 5 °C" for
    // today and 9 for yesterday.
    const record = { timestamp: `${date}T08:00:00+01:00`, icon: "rain" };
    return route.fulfill({
      json: { weather: [{ ...record, temperature: date === today ? 5 : 9 }] },
      headers: { "Access-Control-Allow-Origin": "*" },
    });
  });
  const sites = [site({ id: "site", zip: "22149" })];
  // The report starts tomorrow and without weather. Tomorrow is missing from the requests expected
  // below.
  const planned = report({ weather: "", date: addDays(today, 1) });
  await fill({ ...places, sites, reports: [planned] }, "/berichte/r");
  const line = () => page.locator("#report-weather").inputValue();
  const day = page.getByLabel("Datum");
  // Leaving the date field is what makes the entry count. Within this test the name hides the
  // function that draws on the pad.
  const write = async (text: string) => {
    await day.fill(text);
    await page.locator("#report-weather").focus();
  };
  // Turns 2026-03-07 into 07.03.2026, the form in which the field is filled.
  const written = (date: string) => date.split("-").reverse().join(".");
  await write(written(today));
  await expect.poll(line).toContain("5 bis 5 °C");
  await write(written(yesterday));
  await expect.poll(line).toContain("9 bis 9 °C");
  await write(written(today));
  await expect.poll(line).toContain("5 bis 5 °C");
  await write("99");
  expect(await day.getAttribute("aria-invalid")).toBe("true");
  expect((await stored()).weather).toContain("5 bis 5 °C");
  // Today was set twice but asked for once: the second time its weather comes without another
  // request.
  expect(asked).toEqual([today, yesterday]);

  await page.locator("#report-weather").fill("");
  await go("/berichte");
  await go("/berichte/r");
  // The empty field proves something only once the report is on the screen again.
  await page.locator(".paper").waitFor();
  expect(await line()).toBe("");
});

test("only what the customer has read is signed", async () => {
  const customers = [customer({ id: "baum", lang: "fr" })];
  const sand = { id: "s", name: "Sand", nameFr: "Sable", desc: "", unit: "t", price: 33, vat: 19 };
  const catalog = [{ ...sand, type: "material", cat: "" } as const];
  await fill({ ...places, customers, catalog, reports: [report()] }, "/berichte/r");
  await button("Vom Kunden unterschreiben lassen").click();
  await write();
  await dialog().locator(".check input").check();
  // The text changes after the customer has drawn and agreed, but before it is saved. Saving must
  // then show the new text and store nothing; stroke and consent have to be given again.
  await replace({ work: "Zaun gesetzt" });
  await press("Unterschrift speichern");
  expect(await dialog().textContent()).toContain("Zaun gesetzt");
  expect((await stored()).signature).toBeNull();
  await write();
  await dialog().locator(".check input").check();
  await press("Unterschrift speichern");
  await closed();
  // The material was stored as Sand. Signing puts the French name the customer read into the
  // report itself, so later changes elsewhere can't alter it.
  expect((await stored()).lines).toMatchObject([{ name: "Sable" }]);
  expect(await texts(".pane .badge")).not.toContain("Inhalt nach der Unterschrift geändert");
  // It stays so when he wants German papers one day.
  await fill({ customers: [customer({ id: "baum", lang: "de" })] }, "/");
  await go("/berichte/r");
  // The s flag lets the dot cross line breaks. Both the label and the material have to be French
  // still, though the customer is now set to German.
  await expect.poll(() => texts(".paper")).toEqual([expect.stringMatching(/Mandant.*Sable/s)]);

  await replace({ work: "Nichts" });
  await expect.poll(() => texts(".pane .badge")).toEqual(["Inhalt nach der Unterschrift geändert"]);
});

test("a report that is gone keeps the dialog open and says so", async () => {
  await fill({ ...places, reports: [report()] }, "/berichte/r");
  await button("Vom Kunden unterschreiben lassen").click();
  await write();
  await dialog().locator(".check input").check();
  await page.evaluate(() => {
    // The list is emptied while the dialog is open, so pressing save finds no report to sign.
    if (KX.S.data) KX.S.data.reports = [];
  });
  await press("Unterschrift speichern");
  expect(await texts(".dialog .note")).toEqual(["Dieser Eintrag wurde inzwischen gelöscht."]);
});
