// Social insurances in the built page: offices, their tasks, and what is reported for an employee.

import { expect, test } from "vitest";
import { employee } from "../src/core/documents/fixtures.ts";
import { newCase } from "../src/core/staff/cases.ts";
import type { Employee } from "../src/core/staff/employee.ts";
import { type InsuranceOffice, newOffice, newTask } from "../src/core/staff/offices.ts";
import type { Kx } from "./page.ts";
import {
  become,
  closed,
  dialog,
  EVIL,
  fill,
  go,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * KX exists only inside the page. The declaration serves the types of functions that evaluate
 * sends there; used directly in a test it would fail.
 */
declare const KX: Kx;

useFirm();

/**
 * evaluate hands back a copy, so the offices have to be fetched again after every change.
 */
const offices = () => page.evaluate(() => KX.S.data?.insurances as InsuranceOffice[]);
const staff = () => page.evaluate(() => KX.S.data?.employees as Employee[]);
const tab = (name: string) => page.getByRole("tab", { name }).click();
/**
 * Without exact, a longer label that contains the name would match too, and the click would fail
 * on two buttons.
 */
const button = (name: string) => page.getByRole("button", { name, exact: true });
/**
 * Changes the country in the loaded data without drawing the screen. A test that is already on a
 * page has to render afterwards.
 */
const moveTo = (land: string) =>
  page.evaluate((land) => KX.db.applyCountry(KX.S.data as never, land as never), land);

test("offices are laid down at once, and their fields keep what is typed", async () => {
  await moveTo("CH");
  await go("/versicherungen");
  await button("Übliche Stellen anlegen").click();
  // Six offices are laid down, and Suva is the fourth, which is why the test reads index 3 from
  // here on.
  expect(await texts(".offices h2")).toEqual([
    ...Array(3).fill("Noch ohne Namen"),
    "Suva",
    ...Array(2).fill("Noch ohne Namen"),
  ]);
  expect(await texts(".offices .badge")).toEqual(["Zu bestätigen"]);
  await page.getByRole("link", { name: "Suva" }).click();
  await button("mySuva öffnen").waitFor();

  // The space at the end is typed on purpose: the stored name comes back without it.
  await page.getByLabel("Name der Stelle").fill("Unfallkasse ");
  await page.getByLabel("Link zum Portal").fill("http://kasse.example");
  await page.getByLabel("Telefon").fill("031 1");
  await page.getByLabel("Gültig bis").fill("31.12.2027");
  await button("Portal öffnen").click();
  expect(await toasts()).toEqual(["Bitte einen Link mit https:// eintragen."]);
  expect((await offices())[3]).toMatchObject({
    name: "Unfallkasse",
    portal: "http://kasse.example",
    contact: { phone: "031 1" },
    validTo: "2027-12-31",
  });
  await page.getByLabel("Art").selectOption("Krankentaggeld – KTG");
  await page.getByLabel("Wartefrist und Deckung").fill("30 Tage, 80 %");
  await moveTo("DE");
  await page.evaluate(() => KX.app.render());
  // In Germany this kind has no name of its own and the office shows as another one. Its kind and
  // plan stay in the data nevertheless, so changing the country loses nothing.
  expect(await texts(".page-head .sub")).toEqual(["Andere Stelle"]);
  expect((await offices())[3]).toMatchObject({ kind: "ktg", plan: "30 Tage, 80 %" });
});

test("an office goes with its tasks and papers", async () => {
  await go("/versicherungen");
  await button("Stelle erfassen").click();
  await dialog().getByLabel("Art").selectOption("SOKA-BAU");
  await press("Erfassen");
  await page.getByRole("heading", { name: "SOKA-BAU", exact: true }).waitFor();
  await page.evaluate(async () => {
    const file = await KX.files.add("Sozialversicherungen/SOKA-BAU", new File(["x"], "a.txt"));
    const office = KX.S.data?.insurances?.[0];
    office?.docs?.push(file);
    // The office will soon be gone, so the reference to its file is kept on the page for asking
    // after the file later.
    Object.assign(globalThis, { file });
  });
  // The first press asks, the second one in the dialog confirms.
  await button("Löschen").click();
  await press("Löschen");
  await page.getByText("Noch keine Stellen erfasst").waitFor();
  // Reading the bytes must fail once the file is gone, so success counts as false and failure as
  // true. It is polled, because the file may go after the screen has changed.
  const isGone = () =>
    page.evaluate(() =>
      KX.files.bytes((globalThis as never as { file: never }).file).then(
        () => false,
        () => true,
      ),
    );
  await expect.poll(isGone).toBe(true);
});

test("tasks of the offices and open cases stand in one list", async () => {
  const anna = employee({ firstName: "Anna", lastName: "Schäfer" });
  anna.cases = [{ ...newCase("unfall"), due: "2026-02-01" }];
  const task = (title: string, due: string, empId = "") => ({
    ...newTask({ resp: "Dörte" }),
    title,
    due,
    empId,
  });
  const kasse = newOffice("kk", EVIL);
  kasse.tasks = [task("Irgendwann", ""), task("Nachweis", "2026-03-01", anna.id)];
  await fill({ employees: [anna], insurances: [kasse, newOffice("bg")] }, "/versicherungen");
  await tab("Zu bearbeiten");
  const titles = () => texts("tbody b");
  const accident = "Arbeitsunfall – BG: Anna Schäfer";
  // The order follows the due date across cases and tasks: 1 February, 1 March, and last the task
  // without a date.
  expect(await titles()).toEqual([accident, "Nachweis", "Irgendwann"]);
  // Below the title, which a small window cuts, stands whom it is about.
  expect((await texts("tbody .narrow"))[0]).toBe("Anna Schäfer · 3 Punkte offen");
  // "Irgendwann" names no employee and therefore drops out.
  await page.getByLabel("Mitarbeiter", { exact: true }).selectOption("Anna Schäfer");
  expect(await titles()).toEqual([accident, "Nachweis"]);
  // Both filters hold together. "Irgendwann" belongs to this office but stays hidden, because the
  // employee is still chosen.
  await page.getByLabel("Stelle", { exact: true }).selectOption(EVIL);
  expect(await titles()).toEqual(["Nachweis"]);

  await page.getByText("Nachweis").click();
  await dialog().getByLabel("Status").selectOption("Erledigt");
  // A title of spaces counts as empty. The dialog stays open with its error, and the status chosen
  // before is kept for the second attempt.
  await dialog().getByLabel("Aufgabe").fill(" ");
  await press("Speichern");
  expect(await dialog().locator(".error").allTextContents()).toEqual([
    "Bitte die Aufgabe benennen.",
  ]);
  await dialog().getByLabel("Aufgabe").fill("Beitragsnachweis");
  await press("Speichern");
  await closed();
  // The accident and "Irgendwann" are still open, but the two filters hide them.
  await page.getByText("Nichts zu bearbeiten").waitFor();
  await button("Erledigt 1").click();
  expect(await titles()).toEqual(["Beitragsnachweis"]);
  // Two offices, two open matters and one case. The numbers ignore the filters, which leave no
  // open matter in the list.
  expect((await texts("[role=tab] .n")).map(Number)).toEqual([2, 2, 1]);

  await page.getByText("Beitragsnachweis").click();
  // A task goes at one press, while the case in the next test asks once more.
  await press("Löschen");
  await closed();
  expect((await offices())[0]?.tasks?.map(({ title }) => title)).toEqual(["Irgendwann"]);
});

test("an accident is followed in the dossier until the insurer has paid", async () => {
  await moveTo("CH");
  const besnik = employee({ firstName: "Besnik", lastName: "Krasniqi" });
  await fill(
    { employees: [besnik], insurances: [newOffice("uvg")] },
    `/mitarbeiter/${besnik.id}?tab=cases`,
  );
  await button("Unfall").click();
  await dialog().getByRole("button", { name: "mySuva öffnen" }).waitFor();
  await dialog().getByLabel("Unfalldatum").fill("25.11.2026");
  await dialog().getByLabel("Schadennummer", { exact: true }).fill("23.0815");
  await dialog().getByLabel("Erwartete Taggelder").fill("1'250.50");
  // A typed 0 is stored as an empty value, while 1'250.50 with its Swiss apostrophe becomes the
  // number 1250.5.
  await dialog().getByLabel("Erhaltene Taggelder").fill("0");
  await dialog().getByLabel("Weiterer Punkt …").fill("Zeugen aufschreiben");
  await page.keyboard.press("Enter");
  // This point is typed but not confirmed with Enter. Saving takes it along all the same, without
  // a tick, as it was not in the list when the boxes were ticked.
  await dialog().getByLabel("Weiterer Punkt …").fill("Datum");
  for (const box of await dialog().locator(".checklist input").all()) await box.check();
  await press("Speichern");
  await closed();
  await expect.poll(toasts).toEqual(["Gespeichert."]);
  const stored = async () => (await staff())[0]?.cases?.[0];
  const { checklist = [], ...accident } = (await stored()) ?? {};
  expect(accident).toMatchObject({ status: "offen", expected: 1250.5, received: "" });
  // Four points come with the kind of case, so the user's own begin at index 4.
  expect(checklist.slice(4)).toEqual([
    { label: "Zeugen aufschreiben", done: true, at: expect.any(String) },
    { label: "Datum", done: false },
  ]);
  // The amount may hold no-break spaces, which look the same but would fail the comparison.
  expect((await texts(".matters small"))[0]?.replaceAll("\u00a0", " ")).toBe(
    "1 Punkt offen · Schaden-Nr. 23.0815 · erwartet CHF 1'250.50",
  );

  await button("FR").click();
  await page.locator(".matters button").click();
  // The points that came with the case appear in French, while "Datum", typed by the user, stays
  // as it was.
  const points = await dialog().locator(".checklist li").allTextContents();
  expect(points[1]).toMatch(/^Saisir le numéro de sinistre\d/);
  expect(points[5]).toBe("Datum");
  // This is the sixth and last open point. Ticking it moves the status on from "offen", though
  // nobody has chosen another one.
  await dialog().locator(".checklist input").last().check();
  await press("Enregistrer");
  await closed();
  expect((await stored())?.status).toBe("bestaetigung");
  await button("DE").click();

  await go("/versicherungen");
  await tab("Vorgänge der Mitarbeitenden");
  expect(await texts("tbody .checked")).toEqual(["6/6"]);
  await page.getByText("Unfall – Suva").click();
  await press("Löschen");
  await press("Löschen");
  await page.getByText("Noch keine Vorgänge").waitFor();
  expect((await staff())[0]?.cases).toEqual([]);
});

test("who may not see the staff does not see the insurances", async () => {
  await go("/versicherungen");
  // The role changes while the page is open, so the page has to be left at once and not only
  // refused at the next visit.
  await become("user");
  expect(await page.evaluate(() => location.hash)).toBe("#/");
});
