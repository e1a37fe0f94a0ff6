// The staff in the built page: hours typed into the month, payroll, the list, and who may do what.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import type { Employee } from "../src/core/staff/employee.ts";
import type { Kx } from "./page.ts";
import { become, closed, dialog, go, page, press, texts, toasts, useFirm } from "./screen.ts";

/**
 * Declared for the compiler only; the object exists in the page, not in Node, and is used solely
 * inside evaluate.
 */
declare const KX: Kx;

useFirm();

/** Adds an employee and answers his id. */
function hire(fields: Partial<Employee>): Promise<string> {
  // The employee is built in the page, where newEmployee lives. Only the id comes back; tests use
  // it to find the hours and to open the dossier.
  return page.evaluate((fields) => {
    const employee = { ...KX.db.newEmployee(), ...fields };
    KX.S.data?.employees.push(employee);
    KX.session.save();
    return employee.id;
  }, fields);
}

/**
 * Answers what is stored, not what is displayed: an object keyed by day without leading zeros,
 * such as { 4: 8 }, or undefined if the month holds nothing for this employee.
 */
const cells = (id: string, month = "2026-05") =>
  page.evaluate(([month, id]) => KX.S.data?.time[month ?? ""]?.[id ?? ""], [month, id]);
/**
 * The fields are found by their label, so the day needs two digits, "04" and not "4". The month is
 * always May 2026.
 */
const field = (name: string, day: string) => page.getByLabel(`${name}, ${day}.05.2026`);
const type = (text: string) => page.keyboard.type(text);
const key = (name: string) => page.keyboard.press(name);

test("a month is typed without the mouse, and the sums follow", async () => {
  const anna = await hire({ firstName: "Anna", lastName: "Schäfer", hourlyRate: 20 });
  const bert = await hire({ firstName: "Bert", lastName: "Zenz", dailyHours: 7.125 });
  await go("/mitarbeiter?m=2026-05");
  await field("Anna Schäfer", "04").focus();
  // 4 May is a Monday, and Enter moves on by a day, so the five texts fill Monday to Friday.
  for (const text of ["8", "10", "u", "7,5", "8h"]) {
    await type(text);
    await key("Enter");
  }
  expect(await cells(anna)).toEqual({ 4: 8, 5: 10, 6: "U", 7: 7.5, 8: 8 });
  // The day that has just been left shows what was due, and the rest beside it.
  expect(await field("Anna Schäfer", "05").inputValue()).toBe("8");
  expect(await page.locator(".hours-row small[title]").allTextContents()).toEqual(["+2"]);
  // The day holds 8 although its field reads "8h" and is marked as invalid: text that can't be
  // read stays visible for correction and doesn't clear the day.
  expect(await field("Anna Schäfer", "08").inputValue()).toBe("8h");
  expect(await field("Anna Schäfer", "08").getAttribute("aria-invalid")).toBe("true");
  const sum = (await texts(".hours-row .sum"))[0]?.replaceAll("\u00a0", " ");
  // The day of leave counts as 8 hours: 8 + 10 + 8 + 7.5 + 8 = 41.5, and at 20 an hour that makes
  // 830.00. The 2 hours of overtime are those of the day with 10.
  expect(sum).toBe("41,5 Std. · 830,00 €U 1 · +2 Überstunden");

  await key("ArrowLeft");
  await key("ArrowLeft");
  await key("ArrowLeft");
  await key("ArrowLeft");
  // With the focus the field shows the full 10 that was entered, no longer the 8 and its surplus.
  expect(await field("Anna Schäfer", "05").inputValue()).toBe("10");
  // The new figure replaces the old one as a whole, and 0 removes the day: it is missing below,
  // not stored as 0. The arrow then leads to the same day of the next employee.
  await type("0");
  await key("ArrowDown");
  await type("9");
  expect(await cells(anna)).toEqual({ 4: 8, 6: "U", 7: 7.5, 8: 8 });
  expect(await cells(bert)).toEqual({ 5: 9 });

  await page.getByRole("button", { name: "Feiertage eintragen" }).click();
  // Three holidays for two people: 1 May, Ascension on the 14th and Whit Monday on the 25th.
  expect(await toasts()).toEqual(["6 Feiertage eingetragen."]);
  await page.getByRole("button", { name: "Mo–Fr füllen" }).last().click();
  // Filling touches empty working days only: the holiday and the 9 typed by hand stay. The others
  // get Bert's own 7.125 hours, unrounded.
  expect(await cells(bert)).toMatchObject({ 1: "F", 4: 7.125, 5: 9, 29: 7.125 });
  await page.getByRole("button", { name: "FR", exact: true }).click();
  expect(await page.getByRole("button", { name: "Remplir lu–ve" }).count()).toBe(2);
  await page.getByRole("button", { name: "DE", exact: true }).click();
  await page.getByRole("button", { name: "Nächster Monat" }).click();
  expect(await texts(".period-nav b")).toEqual(["Juni 2026"]);
  expect(await texts(".hours .table-foot b")).toEqual(["0 Std.", "0,00\u00a0€"]);
});

test("a field shows what its day holds by now, not what was typed into it before", async () => {
  await hire({ firstName: "Anna", lastName: "Schäfer" });
  // No hours are stored yet. The "x" typed next can't be read, so it exists only as text in the
  // field until the dialog writes real hours.
  await go("/mitarbeiter?m=2026-05");
  await field("Anna Schäfer", "04").focus();
  await type("x");
  await field("Anna Schäfer", "04").dblclick();
  await dialog().getByLabel("Beginn").fill("07:00");
  await dialog().getByLabel("Ende").fill("14:00");
  await press("Speichern");
  await closed();
  // 07:00 to 14:00 is 7 hours, less a break of half an hour. The stored value must replace the
  // leftover "x" and take away its error mark.
  await expect.poll(() => field("Anna Schäfer", "04").inputValue()).toBe("6,5");
  expect(await field("Anna Schäfer", "04").getAttribute("aria-invalid")).toBeNull();
});

test("whoever moves on by keys sees where he is, also beside the sum that stays in view", async () => {
  // One employee for each letter: twelve rows, more than fit into the low window set next.
  for (const lastName of "ABCDEFGHIJKL") await hire({ lastName });
  await page.setViewportSize({ width: 980, height: 640 });
  // Asks the browser which element lies on top near the lower left corner of the focused one. A
  // sum row covering it gives another element, and a point outside the window gives null; both
  // count as not seen.
  const isSeen = () =>
    page.evaluate(() => {
      const { activeElement } = document;
      const { x = 0, bottom = 0 } = activeElement?.getBoundingClientRect() ?? {};
      return activeElement?.contains(document.elementFromPoint(x + 9, bottom - 3));
    });
  for (const [tab, first] of [
    ["zeiten", ".hours input"],
    ["lohn", ".payroll tbody tr"],
  ]) {
    await go(`/mitarbeiter?tab=${tab}`);
    await page
      .locator(first ?? "")
      .first()
      .focus();
    // The first row has the focus already, so eleven steps reach the twelfth.
    for (let row = 1; row < 12; row++) {
      await key("ArrowDown");
      expect(await isSeen(), `${tab}, row ${row}`).toBe(true);
    }
  }
});

test("a small laptop has room for the names", async () => {
  await hire({
    firstName: "Kai-Uwe",
    lastName: "Stehrenberg",
    payType: "salary",
    monthlySalary: 28421,
  });
  await page.setViewportSize({ width: 1366, height: 768 });
  for (const tab of ["liste", "lohn"]) {
    await go(`/mitarbeiter?tab=${tab}`);
    const cell = page.locator("tbody td", { hasText: "Stehrenberg" });
    // Looks at the cell and everything inside it, as any inner element may cut its text. Inline
    // elements report a clientWidth of 0 and are skipped, or they would all seem cut.
    const isCut = await cell.evaluate((cell) =>
      [cell, ...cell.querySelectorAll("*")].some(
        (part) => part.scrollWidth > part.clientWidth && part.clientWidth > 0,
      ),
    );
    expect(isCut, tab).toBe(false);
  }
});

test("quarters of an hour are read one by one, and their sum as a whole", async () => {
  const id = await hire({ lastName: "Schäfer" });
  await page.evaluate((id) => {
    // 14 × 8.25 + 17 × 0.25 = 115.5 + 4.25 = 119.75, the total looked for in the payroll. Every
    // day differs from the usual hours, so each shows a figure beside it.
    const days = Array.from({ length: 31 }, (_, i) => [i + 1, i < 14 ? 8.25 : 0.25]);
    if (KX.S.data) KX.S.data.time["2026-05"] = { [id]: Object.fromEntries(days) };
  }, id);
  await page.setViewportSize({ width: 1460, height: 940 });
  await go("/mitarbeiter?tab=zeiten&m=2026-05");
  // Monday to Friday
  const surpluses = page.locator(".hours-row .day:not(.off) small");
  // The first working day is Friday the 1st; slice leaves it out and takes the full week from the
  // 4th to the 8th.
  const edges = await surpluses.evaluateAll((all) =>
    all
      .slice(1, 6)
      .map((one) => one.getBoundingClientRect())
      .map(({ x, right }) => [x, right]),
  );
  // Left and right edges in reading order must already be ascending. If one figure reached into
  // the next, its right edge would be larger than the following left one.
  expect(edges.flat()).toEqual(edges.flat().toSorted((a, b) => a - b));

  await go("/mitarbeiter?tab=lohn");
  const sum = page.locator(".payroll tfoot td", { hasText: /^119,75$/ });
  // A range measures the text itself, not the cell's box. The result is the space between the end
  // of the text and the inner edge of the cell, negative if the text runs over; the tolerance
  // allows for fractions of a pixel.
  const room = await sum.evaluate((cell) => {
    const text = document.createRange();
    text.selectNodeContents(cell);
    const { right } = cell.getBoundingClientRect();
    const { paddingRight } = getComputedStyle(cell);
    return right - Number.parseFloat(paddingRight) - text.getBoundingClientRect().right;
  });
  expect(room).toBeGreaterThan(-0.1);
});

test("hours of a Saturday and its Sunday stand apart, though their days are narrow", async () => {
  await hire({ lastName: "Schäfer" });
  await go("/mitarbeiter?tab=zeiten&m=2026-05");
  await field("Schäfer", "02").fill("7,5");
  await field("Schäfer", "03").fill("6,5");
  // Moves the focus away from Sunday, so that both fields are measured in their resting state.
  await key("ArrowRight");
  const saturday = await field("Schäfer", "02").boundingBox();
  const sunday = await field("Schäfer", "03").boundingBox();
  // A field is 2 px wider than its figure, on either side.
  expect((saturday?.x ?? 0) + (saturday?.width ?? 0) - 2).toBeLessThan((sunday?.x ?? 0) + 2);
});

test("payroll adds up, and leaves the program as a table", async () => {
  const id = await hire({ number: "MA-001", lastName: "Mini", kind: "minijob", hourlyRate: 15 });
  await hire({ lastName: "Chefin", payType: "salary", monthlySalary: 3000 });
  await page.evaluate((id) => {
    // 48 hours at 15 make 720.00, above the limit for a mini-job, so that the warning appears.
    if (KX.S.data) KX.S.data.time["2026-05"] = { [id]: { 4: 24, 5: 24 } };
  }, id);
  await go("/mitarbeiter?tab=lohn&m=2026-05");
  // 720.00 − 25.92, and 3000.00 − 652.50 − 293.08
  expect(await texts(".payroll tfoot .net")).toEqual(["2.748,50\u00a0€"]);
  expect(await texts(".staff .note p")).toEqual(["Mini: Minijob-Grenze überschritten"]);
  // An exact match is needed, as the warning and the kind of job also contain "Mini".
  await page.getByText("Mini", { exact: true }).click();
  const lines = dialog().locator(".payslip-side").first().locator("dt");
  // The mini-jobber's side lists only these deductions; the 25.92 for the pension are 3.6 % of
  // 720.00.
  expect(await lines.allTextContents()).toEqual([
    "Bruttolohn",
    "Lohnsteuer",
    "Rentenversicherung",
    "Netto (Auszahlung)",
  ]);
  await page.keyboard.press("Escape");
  await closed();

  await page.setViewportSize({ width: 980, height: 640 });
  await go("/mitarbeiter?tab=liste");
  const mini = await page.locator("tbody tr", { hasText: "MA-001" }).innerText();
  for (const fact of ["StKl I", "Minijob"]) expect(mini).toContain(fact);
  await go("/mitarbeiter?tab=lohn");

  // The wait for the download has to be running before the click, or a quick one could be missed.
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    page.getByRole("button", { name: "Lohnübersicht (CSV)" }).click(),
  ]);
  expect(download.suggestedFilename()).toBe("Lohnuebersicht_2026-05.csv");
  const rows = readFileSync(await download.path(), "utf8").split("\r\n");
  // The third column holds the names, sorted. Exactly three rows also means that neither a sum nor
  // an empty line follows the last employee.
  expect(rows.map((row) => row.split(";")[2])).toEqual(["Name", "Chefin", "Mini"]);
  const [pdf] = await Promise.all([
    page.waitForEvent("download"),
    page.getByRole("button", { name: "Stundennachweise (PDF)" }).click(),
  ]);
  expect(pdf.suggestedFilename()).toBe("Stundennachweise_2026-05.pdf");
  // latin1 turns each byte into one character, so a binary file can be checked by its first signs.
  expect(readFileSync(await pdf.path(), "latin1")).toMatch(/^%PDF-/);

  // With nobody active and no hours in June there is no sheet to print, and the button has to be
  // disabled.
  await page.evaluate(() => {
    for (const employee of KX.S.data?.employees ?? []) employee.active = false;
  });
  await go("/mitarbeiter?m=2026-06");
  const sheets = page.getByRole("button", { name: "Stundennachweise (PDF)" });
  await expect.poll(() => sheets.isDisabled()).toBe(true);
});

test("the dialog writes only what was edited, and says what is missing", async () => {
  await go("/mitarbeiter");
  await page.locator(".empty .btn").click();
  await press("Speichern");
  expect(await dialog().locator(".error").allTextContents()).toEqual(["Bitte den Namen angeben."]);
  await dialog().getByLabel("Nachname").fill("Schäfer");
  await dialog().getByLabel("PLZ").fill("38440");
  await dialog().getByLabel("Stundenlohn (€)").fill("12");
  await press("Speichern");
  await closed();
  // A wage below the minimum only brings a warning: the employee has been created all the same,
  // with the 12 that was typed.
  await expect
    .poll(toasts)
    .toEqual([
      "Mitarbeiter MA-001 angelegt.",
      "Achtung: Stundenlohn unter dem Mindestlohn (13,90 €).",
    ]);
  const employee = () => page.evaluate(() => KX.S.data?.employees[0] as Employee);
  // City and number weren't typed: 38440 gave Wolfsburg, and the number was assigned on saving.
  expect(await employee()).toMatchObject({ city: "Wolfsburg", hourlyRate: 12, number: "MA-001" });

  // Three decimals would show whether the dialog writes back a field nobody edited in a rounded
  // form.
  await page.evaluate(() => Object.assign(KX.S.data?.employees[0] ?? {}, { dailyHours: 7.125 }));
  await go("/mitarbeiter?tab=liste");
  await page.getByRole("button", { name: "Aktionen" }).click();
  await page.getByRole("menuitem", { name: "Stammdaten bearbeiten" }).click();
  await dialog().getByLabel("Tätigkeit").fill("Polier");
  // Arrives while the dialog is open on the old data. Saving must add the job alone and leave the
  // new phone number standing.
  await page.evaluate(() => Object.assign(KX.S.data?.employees[0] ?? {}, { phone: "0171 1" }));
  await press("Speichern");
  await closed();
  expect(await employee()).toMatchObject({ job: "Polier", phone: "0171 1", dailyHours: 7.125 });
});

test("hours and wages are the administrator's; who lacks the right sees nobody", async () => {
  const id = await hire({ lastName: "Schäfer" });
  await go("/mitarbeiter?tab=lohn");
  await become("user");
  expect(await page.evaluate(() => location.hash)).toBe("#/");
  // The direct address of a dossier is turned away just like the list.
  await go(`/mitarbeiter/${id}`);
  expect(await page.evaluate(() => location.hash)).toBe("#/");
  await page.evaluate(() => {
    // This right opens the staff but not the money: the payroll asked for in the address falls
    // back to the list, without a wage column there or a wage field in the dialog.
    if (KX.S.user) KX.S.user.perms = { hr: true };
  });
  await go("/mitarbeiter?tab=lohn");
  expect((await texts("[role=tab]")).map((text) => text.trim())).toEqual(["Mitarbeiterliste"]);
  expect(await texts("th")).not.toContain("Lohn");
  await page.getByRole("button", { name: "Neuer Mitarbeiter" }).click();
  expect(await dialog().getByLabel("Stundenlohn").count()).toBe(0);
});

test("the dossier keeps papers, insurer, bank and photo", async () => {
  await page.evaluate(() => KX.db.applyCountry(KX.S.data as never, "CH"));
  // Expired already, so the dossier reports it as overdue with its date instead of announcing it.
  const staple = { id: "f1", cat: "certs", title: "Stapler", expires: "2026-01-31", remind: 30 };
  const id = await hire({ lastName: "Krasniqi", docs: [staple as never] });
  const other = await hire({ lastName: "Hoxha" });
  const employee = () =>
    page.evaluate((id) => KX.S.data?.employees.find((one) => one.id === id) as Employee, id);
  await go(`/mitarbeiter/${id}`);
  expect(await texts(".expiring li")).toEqual(["Staplerabgelaufen seit 31.01.2026"]);
  await page.getByLabel("Kategorien").fill("B, BE ");
  await page.getByLabel("Anerkennung in der Schweiz").selectOption("Umtausch nötig");
  await page.getByText("innerhalb von 12 Monaten").waitFor();
  await page.getByLabel("Bewilligung").selectOption("Ausweis C (Niederlassung)");
  // No save button was pressed: each field writes on its own. The trailing space is gone, and the
  // choices are stored as short codes, not as the labels shown.
  expect(await employee()).toMatchObject({
    licence: { cats: "B, BE", ch: "umtausch" },
    permitType: "C",
  });

  await go(`/mitarbeiter/${id}?tab=kk`);
  // The second round starts with an insurer already chosen. Typing must search afresh and replace
  // it, leaving SWICA.
  for (const name of ["css", "sw"]) {
    await page.getByLabel("Grundversicherer (KVG)").click();
    await type(name);
    await key("Enter");
  }
  // Lower case and spaces are accepted; the check works on the number, not on its spelling.
  await page.getByLabel("IBAN").fill("ch93 0076 2011 6238 5295 7");
  expect(await texts(".valid")).toEqual(["IBAN gültig"]);
  expect(await texts(".strip-facts dd")).toContain("SWICA · BAG 1384");
  expect(await employee()).toMatchObject({ kvg: "1384", healthInsurer: "SWICA" });

  await page.getByRole("button", { name: "Foto aufnehmen oder ersetzen" }).click();
  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), press("Datei wählen")]);
  // On a phone this attribute asks for the front camera.
  expect(await chooser.element().getAttribute("capture")).toBe("user");
  const picture = await page.screenshot({ clip: { x: 0, y: 0, width: 400, height: 300 } });
  await chooser.setFiles({ name: "ich.png", mimeType: "image/png", buffer: picture });
  await closed();
  const side = () =>
    page.locator(".photo img").evaluate((img: HTMLImageElement) => img.naturalWidth);
  // A PNG of 400 × 300 went in; a JPEG 360 pixels wide is kept. The first 22 characters of the
  // data address are enough to tell its format.
  expect([(await employee()).photo?.slice(0, 22), await side()]).toEqual([
    "data:image/jpeg;base64",
    360,
  ]);

  await go(`/mitarbeiter/${other}`);
  // The address names no tab, yet the insurance field is there: the tab used for the last employee
  // is still open for this one.
  expect(await page.getByLabel("Versichertennummer").count()).toBe(1);

  // The firm moves to Germany, which has fewer permits to choose from.
  await page.evaluate(() => KX.db.applyCountry(KX.S.data as never, "DE"));
  await go(`/mitarbeiter/${id}?tab=docs`);
  // A permit missing from the German choices must still be shown as it is stored, or opening the
  // dossier would seem to have lost it.
  expect(await page.getByLabel("Bewilligung").inputValue()).toBe("C");
  await go("/mitarbeiter/niemand");
  await page.getByText("Mitarbeiter nicht gefunden").waitFor();
});
