// Work clothing in the built page: from the request to the issue, what everybody has got, and what there is.

import { expect, test } from "vitest";
import { employee } from "../src/core/documents/fixtures.ts";
import { G, type GearLine, type GearRequest, newRequest } from "../src/core/fleet/gear.ts";
import type { Kx } from "./page.ts";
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

/**
 * This object lives in the built page, not in the test process, so it can be used just inside
 * callbacks given to page.evaluate.
 */
declare const KX: Kx;

useFirm();

const tab = (name: string) => page.getByRole("tab", { name }).click();
/**
 * Matches a row by part of its text and serves both the requests and the table of persons. The
 * text must fit a single row, since Playwright refuses to click when several match.
 */
const open = (text: string) => page.locator("tbody tr", { hasText: text }).click();
const facts = () => dialog().locator(".read-facts dd").allTextContents();
const requests = async () => (await data()).gear?.requests ?? [];

const besnik = employee({
  firstName: "Besnik",
  lastName: "Krasniqi",
  sizes: { clothes: "L", shoes: "43" },
});

/** A firm with its usual items and these requests; each names the items that it asks for. */
function clothing(...entries: (Partial<GearRequest> & { items: Record<string, number> })[]) {
  const records: Parameters<typeof G>[0] = {};
  const gear = G(records);
  // The entry's own fields are spread last, so a test can override status, comment or date. The
  // item counts are taken out beforehand and turned into lines; they never reach the request as a
  // field. Numbers follow the position: the second entry becomes VE-2026-002.
  gear.requests = entries.map(({ items, ...fields }, i) => ({
    ...newRequest(besnik.id),
    no: `VE-2026-00${i + 1}`,
    date: "2026-05-11",
    lines: Object.entries(items).map(([name, qty]): GearLine => {
      // A name that no item carries serves as the id itself, which still gives a line for it.
      const itemId = gear.items.find((item) => item.name === name)?.id ?? name;
      return { itemId, name, qty, size: "L", issued: [] };
    }),
    ...fields,
  }));
  return { employees: [besnik], gear };
}

test("clothing is asked for, approved, ordered and handed out piece by piece", async () => {
  // The clock stands in January 2026 while the request is dated December 2025. That gap lets the
  // test tell apart the year of the request, which gives the number VE-2025-001, from the year of
  // the issue.
  await page.clock.setFixedTime(new Date("2026-01-08T09:00"));
  await fill({ employees: [besnik] }, "/ausruestung");
  await button("Neuer Antrag").click();
  await press("Antrag senden");
  expect(await dialog().locator(".error").allTextContents()).toEqual([
    "Bitte die Person wählen.",
    "Bitte mindestens einen Artikel mit Menge angeben.",
  ]);
  await field("Person").selectOption("Besnik Krasniqi");
  await field("Antragsdatum").fill("20.12.2025");
  // The amount begins at zero, so two clicks make 2. The T-shirts go to 1 and back to 0 further
  // down, and an amount of zero leaves no line: the table then names just trousers and gloves.
  await field("Arbeitshosen: mehr").click();
  await field("Arbeitshosen: mehr").click();
  await field("Handschuhe: Menge").fill("3");
  await field("T-Shirts: Menge").fill("1");
  await field("T-Shirts: weniger").click();
  await press("Antrag senden");
  await closed();
  await expect.poll(toasts).toEqual(["Antrag VE-2025-001 gesendet."]);
  expect(await texts("tbody .two")).toEqual(["2× Arbeitshosen L, 3× Handschuhe Standard"]);
  await expect.poll(() => texts("#cnt-g")).toEqual(["1"]);

  await open("VE-2025-001");
  await press("Genehmigen");
  await closed();
  await open("VE-2025-001");
  await field("Bestelldatum beim Lieferanten").fill("28.12.2025");
  await press("Als bestellt markieren");
  await closed();
  await open("VE-2025-001");
  // The facts come as person, date of the request and date of the order. The last one is the date
  // typed in before, not the day of the fixed clock.
  expect(await facts()).toEqual(["Besnik Krasniqi", "20.12.2025", "28.12.2025"]);
  // What is still open is filled in already.
  await field("Arbeitshosen: Jetzt ausgeben").fill("1");
  await press("Ausgabe erfassen");
  await closed();
  expect(await texts("tbody .badge")).toEqual(["Teilweise ausgegeben"]);

  // The trousers count in the year in which they were handed out.
  await tab("Übersicht pro Person");
  const shares = () => texts("tbody td:nth-child(3)");
  // One pair of trousers was handed out in 2026, out of 2 a year. For 2025 the same cell reads
  // 0/2+1: nothing was issued in that year, and the pair still owed counts there because the
  // request is dated 2025.
  expect(await shares()).toEqual(["1/2"]);
  await page.getByLabel("Jahr").selectOption("2025");
  expect(await shares()).toEqual(["0/2+1"]);

  await tab("Anträge");
  await open("VE-2025-001");
  // The gloves were issued in full the first time, so zero trousers means that nothing at all is
  // handed out. The dialog refuses this and stays open, which is why the next amount can be typed
  // without opening the request again.
  await field("Arbeitshosen: Jetzt ausgeben").fill("0");
  await press("Ausgabe erfassen");
  await expect.poll(toasts).toContain("Bitte eine ausgegebene Menge eintragen.");
  // One pair is left, so 7 is cut down to 1, as the second entry of the trousers below shows.
  await field("Arbeitshosen: Jetzt ausgeben").fill("7");
  await press("Ausgabe erfassen");
  await closed();
  await expect.poll(toasts).toContain("Alles ausgegeben.");
  const [request] = await requests();
  // Each line keeps its own list of issues. The refused attempt left no entry, and the gloves got
  // none in the second round, where nothing of them was open.
  expect(request?.lines.map(({ issued }) => issued)).toEqual([
    [
      { date: "2026-01-08", qty: 1 },
      { date: "2026-01-08", qty: 1 },
    ],
    [{ date: "2026-01-08", qty: 3 }],
  ]);
  expect(request?.history.map(({ ev }) => ev)).toEqual([
    "gesendet",
    "genehmigt",
    "bestellt",
    "ausgabe",
    "ausgabe",
  ]);
});

test("a request is changed until somebody decides, also on another computer", async () => {
  await fill(clothing({ items: { Arbeitshosen: 2, Jacke: 1 }, comment: EVIL }), "/ausruestung");
  await open("VE-2026-001");
  await press("Bearbeiten");
  // Its own trousers are still to be had.
  await dialog().getByText("Rest 2 von 2").first().waitFor();
  // Taking the jacket from 1 to 0 drops its line on saving, so the table shows the trousers alone
  // afterwards.
  await field("Jacke: weniger").click();
  await dialog().getByLabel("Ersatz ausserhalb der Zuteilung").check();
  await press("Speichern");
  await dialog().getByText("Bitte den Grund für den Ersatz angeben.").waitFor();
  await field("Grund").fill("Naht gerissen");
  await press("Speichern");
  await closed();
  expect(await texts("tbody .two")).toEqual(["2× Arbeitshosen L"]);

  await open("VE-2026-001");
  // The text is found just when the page shows it literally; taken as markup it would not appear
  // in this form.
  await dialog().getByText(EVIL).waitFor();
  await press("Bearbeiten");
  await field("Arbeitshosen: mehr").click();
  // Changes the stored request beneath the open form, as a change from another computer would. The
  // form still holds 3 trousers, and saving has to notice the new status: the stored amount stays
  // 2.
  await page.evaluate(() => {
    const [request] = KX.S.data?.gear?.requests ?? [];
    if (request) request.status = "genehmigt";
    KX.session.save();
  });
  await press("Speichern");
  await dialog().getByText("Über diesen Antrag wurde inzwischen entschieden.").waitFor();
  expect((await requests())[0]?.lines[0]?.qty).toBe(2);
});

test("site managers write requests and hand out, the office decides", async () => {
  const records = clothing(
    { items: { Jacke: 1 } },
    { items: { Jacke: 1 }, status: "bestellt" },
    { items: { Jacke: 1 }, status: "genehmigt" },
  );
  await fill(records, "/ausruestung");
  await become("bauleiter");
  await go("/ausruestung");
  // Opens a request and returns the names of its dialog's buttons, without the first two. Escape
  // closes the dialog again, since the next row can't be clicked while it is open.
  const offered = async (no: string) => {
    await open(no);
    const names = await dialog().locator(".dialog-foot button").allTextContents();
    await page.keyboard.press("Escape");
    await closed();
    return names.slice(2);
  };
  expect(await offered("VE-2026-001")).toEqual(["Bearbeiten"]);
  expect(await offered("VE-2026-002")).toEqual(["Ausgabe erfassen"]);
  // An approved request waits to be ordered, which is up to the office, so nothing further is
  // offered here.
  expect(await offered("VE-2026-003")).toEqual([]);
  // Dossiers are closed to him: he gets a request for the person.
  await tab("Übersicht pro Person");
  await open("Besnik");
  expect(await field("Person").inputValue()).toBe(besnik.id);
});

test("items store what is typed; one in use is only offered no more", async () => {
  await fill(clothing({ items: { Jacke: 1 } }), "/ausruestung");
  await tab("Artikel & Zuteilung");
  // The decimal comma is understood and the figure rounded, so 2,6 is stored as 3. The emptied
  // field below becomes 0, not a missing value.
  await page.getByLabel("Schutzhelm: Jahresmenge").fill("2,6");
  await page.getByLabel("T-Shirts: Jahresmenge").fill("");
  // Without exact, the name would also match buttons that merely contain the word.
  await page.getByRole("button", { name: "Artikel", exact: true }).click();
  await page.getByLabel("Neuer Artikel: Artikel").fill("Warnweste ");
  // No request uses the gloves, so they vanish without a message. The jacket is in a request and
  // stays in the list as inactive; its message is the single toast expected.
  await page.getByLabel("Handschuhe: Löschen").click();
  await page.getByLabel("Jacke: Löschen").click();
  await expect
    .poll(toasts)
    .toEqual(["Der Artikel wird in Anträgen verwendet und wurde deaktiviert."]);
  const items = (await data()).gear?.items.map(({ name, perYear, active }) => [
    name,
    perYear,
    active,
  ]);
  expect(items?.slice(3)).toEqual([
    ["Jacke", 1, false],
    ["T-Shirts", 0, true],
    ["Schutzhelm", 3, true],
    ["Weiteres Material", 0, true],
    ["Warnweste", 0, true],
  ]);
});

test("a usual item that was renamed and named back in French is German on paper again", async () => {
  await page.evaluate(() => KX.app.setLang("fr"));
  await fill({}, "/ausruestung");
  await tab("Articles & dotation");
  await page.getByLabel("Gants: Article").fill("Gants d’hiver");
  // The label follows the item's name, so the field has to be looked up by the name just given.
  // The French usual name is stored as the German one, which the last check reads.
  await page.getByLabel("Gants d’hiver: Article").fill("Gants");
  expect((await data()).gear?.items.map(({ name }) => name)).toContain("Handschuhe");
});

test("figures of many items are never cut; the person stays beside them", async () => {
  const records = clothing({ items: { Sicherheitsschuhe: 1 } });
  const [boots, ...others] = records.gear.items;
  if (!boots) throw new Error("There are no items.");
  // The copies get ids of their own, because two items with the same id could not be told apart.
  const more = others.map((item) => ({ ...item, id: `${item.id}2` }));
  records.gear.items = [boots, ...others, ...more];
  await page.setViewportSize({ width: 980, height: 640 });
  await fill(records, "/ausruestung");
  await tab("Übersicht pro Person");
  const boxes = page.locator("tbody td");
  // A cell counts as cut when its content is wider than the cell. The wait below comes first
  // because evaluateAll takes the cells as they are, and an empty table would give 0 too.
  const cut = () =>
    boxes.evaluateAll(
      (cells) => cells.filter((cell) => cell.scrollWidth > cell.clientWidth).length,
    );
  await boxes.first().waitFor();
  expect(await cut()).toBe(0);
  const before = await boxes.first().boundingBox();
  await boxes.last().scrollIntoViewIfNeeded();
  // The table is scrolled sideways to its last cell, yet the first one keeps its place. The check
  // after it makes sure that the last cell really came into the window of 980 pixels.
  expect((await boxes.first().boundingBox())?.x).toBe(before?.x);
  expect((await boxes.last().boundingBox())?.x).toBeLessThan(980);
});

test("the dossier tells what somebody gets, and the order sheet is a PDF", async () => {
  await page.clock.setFixedTime(new Date("2026-06-01T09:00"));
  const outside = { replace: true, reason: "Naht gerissen" };
  const records = clothing({ items: { Jacke: 1 } }, { items: { Schutzhelm: 1 }, ...outside });
  await fill(records, `/mitarbeiter/${besnik.id}?tab=gear`);
  // The jacket reads 0 / 1+1: none issued, 1 a year, 1 asked for. The helmet's request is a
  // replacement outside the allotment, so it adds no +1. Items without a yearly amount read as
  // still to be settled.
  expect((await texts(".allotments .n")).slice(3, 7)).toEqual([
    "0 / 1+1",
    "0 / 5",
    "0 · festzulegen",
    "0 · festzulegen",
  ]);
  expect(await texts(".records small")).toEqual([
    "11.05.2026 · Ausserhalb der Zuteilung: Naht gerissen",
    "11.05.2026",
  ]);
  await page.locator(".records button").first().click();
  // Waiting for the download has to begin before the button is pressed, or the event could pass
  // unseen. The first record is the second request, hence 002 in the file's name.
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    press("Bestellschein (PDF)"),
  ]);
  expect(download.suggestedFilename()).toBe("Bestellschein_VE-2026-002_Besnik_Krasniqi.pdf");
});
