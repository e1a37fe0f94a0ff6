// The start page in the built program: what it tells, what is done on it, and its picture.

import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import type { Doc } from "../src/core/documents/doc.ts";
import { customer, employee, site } from "../src/core/documents/fixtures.ts";
import type { Customer } from "../src/core/sales/customer.ts";
import { setCell } from "../src/core/sites/cells.ts";
import { newEvent } from "../src/core/sites/event.ts";
import { newReport } from "../src/core/sites/report.ts";
import type { Employee } from "../src/core/staff/employee.ts";
import { type Kx, setUpFirm } from "./page.ts";
import { startProgram } from "./program.ts";
import { become, dialog, fill, go, page, press, texts, useFirm } from "./screen.ts";

/**
 * Functions handed to `evaluate` can't see this file's imports, so the page's own date functions
 * are reached through `util`.
 */
declare const KX: Kx & {
  util: typeof import("../src/core/base/dates.ts");
  views: { dashboard: typeof import("../src/app/overview/index.tsx") };
};

useFirm();

/**
 * The text is looked for anywhere in a card, hence `first`. The locator searches anew at each use,
 * so it may be kept in a constant even when its card comes later or disappears.
 */
const card = (title: string) => page.locator(".card", { hasText: title }).first();
/**
 * Amounts have a no-break space before the "€". Only the first one is replaced, which is enough
 * for a figure with a single amount.
 */
const figures = async () =>
  (await texts(".overview-figures .figure")).map((text) => text.replace("\u00a0", " "));

/** `age` in days. */
function add(page: Page, type: Doc["type"], age: number, fields: Partial<Doc> = {}): Promise<void> {
  // The `page` parameter hides the imported one, so the helper also serves a second program. Each
  // call makes a customer of its own, all named Ott. Numbers follow the count of documents, N-0,
  // N-1 and so on, and `fields` comes last so that it can override number and status. Without VAT,
  // net and gross are both 100.
  return page.evaluate(
    ([type, age, fields]) => {
      const { S, db, session, util } = KX;
      const data = S.data as NonNullable<typeof S.data>;
      const customer = { ...db.newCustomer(), lastName: "Ott", phone: "040 12 34" };
      data.customers.push({ ...customer, email: "ott@example.org" } as Customer);
      const doc = db.newDoc(data, type, { customerId: customer.id });
      doc.date = util.addDays(util.todayISO(), -age);
      doc.items = [db.newItem(data, "item", { name: "Arbeit", price: 100, vat: 0 } as never)];
      data.docs.push({ ...doc, number: `N-${data.docs.length}`, status: "offen", ...fields });
      session.save();
    },
    [type, age, fields] as const,
  );
}

test("a new firm is led through its first steps, until it closes them", async () => {
  const open = card("Erste Schritte").locator("> ol a");
  expect(await open.count()).toBe(5);
  await card("Umsatz je Monat").getByText("Noch keine Umsätze").waitFor();
  expect(await card("Cashflow").count()).toBe(0);
  await add(page, "angebot", 0);
  await card("Erste Schritte").getByText("2 von 5 erledigt").waitFor();
  // Adding one offer with its customer completes two of the five steps, and a completed step is no
  // longer a link.
  expect(await open.count()).toBe(3);
  await card("Erste Schritte").getByRole("button", { name: "Ausblenden" }).click();
  await expect.poll(() => card("Erste Schritte").count()).toBe(0);
  expect(await page.evaluate(() => KX.S.data?.ui.onboardingDone)).toBe(true);
});

test("figures follow every change, and an offer that was asked about rests for two weeks", async () => {
  await add(page, "rechnung", 0, { dueDate: "2020-01-01" });
  await add(page, "angebot", 20);
  await add(page, "angebot", 13);
  // The invoice gives 100 € and the two offers together 200 €. The invoice has been due since
  // 2020, which is why the cash flow is critical.
  await expect.poll(figures).toEqual(["100,00 €", "100,00 €", "100,00 €", "200,00 €"]);
  await card("Cashflow").getByText("Kritisch").waitFor();
  const before = await page.evaluate(() => KX.S.data?.docs[1]?.updatedAt);
  expect(await page.locator(".card-head .n").allTextContents()).toEqual([
    "netto",
    "netto",
    "netto",
  ]);
  const waiting = card("Angebote nachfassen");
  // Of the offers aged 20 and 13 days only the older one has passed two weeks.
  expect(await waiting.locator("li").count()).toBe(1);
  await waiting.getByText("seit 20 Tagen ohne Antwort").waitFor();
  expect(await waiting.getByTitle("Anrufen: 040 12 34").getAttribute("href")).toBe("tel:0401234");
  await waiting.getByRole("button", { name: "Erledigt" }).click();
  await expect.poll(() => waiting.count()).toBe(0);
  const offer = await page.evaluate(() => KX.S.data?.docs[1]);
  // Noting that the customer was asked is no change to the offer itself, so its time stays while
  // the history grows.
  expect(offer?.updatedAt).toBe(before);
  expect(offer?.history.at(-1)).toMatchObject({ ev: "followup", by: "Maren Wehnhardt", info: "" });
});

test("signed reports wait for their invoice, one for each customer", async () => {
  const customers = ["Ott", "Roth", "Baum", "Kern"].map((lastName) =>
    customer({ id: lastName, lastName }),
  );
  const signature = { name: "Ott", at: 1, strokes: [], hash: "" };
  const hours = { id: "h", kind: "arbeit", name: "", desc: "", unit: "Std" } as const;
  const lines = [{ ...hours, qty: 2.5, price: 45 }];
  // Ott signed two reports, r0 and r2, and the others one each. Only r2 names its work, so the
  // shared entry can show only that text.
  const reports = ["Ott", "Roth", "Ott", "Baum", "Kern"].map((customerId, n) => {
    const signed = { id: `r${n}`, number: `AB-${n}`, customerId, signature, lines };
    return { ...newReport(), ...signed, work: n === 2 ? "Sockel gestrichen" : "" };
  });
  await fill({ customers, reports });
  const ready = card("Bereit zum Abrechnen");
  // Four customers are waiting, but the card lists no more than three.
  await expect.poll(() => ready.locator("li").count()).toBe(3);
  const first = ready.locator("li").first();
  expect(await first.locator("b").textContent()).toBe("AB-0, AB-2 · Miriam Ott");
  // Two reports of 2.5 hours make 5 hours, and at 45 € an hour that is 225 €.
  expect(await first.locator("small").textContent()).toBe("Sockel gestrichen · 5 Std.");
  expect(await first.locator(".money").textContent()).toBe("225,00\u00a0€");
  await first.getByRole("button", { name: "In Rechnung übernehmen" }).click();
  await expect.poll(() => page.url()).toContain("/neu/rechnung?berichte=r0,r2");
});

test("the crew stands where it works today, and missing hours are entered from here", async () => {
  const [ada, ben] = ["Ada", "Ben"].map((firstName) =>
    employee({ id: firstName, firstName, startDate: "2020-01-01" }),
  ) as [Employee, Employee];
  const today = todayISO();
  // Ada has written her hours, whichever day was the last one of work.
  const time: FirmData["time"] = {};
  // Ten days back include the last working day even after a weekend with holidays. Ben gets no
  // entry, so he alone is missing hours.
  for (let age = 1; age <= 10; age++) setCell(time, ada.id, addDays(today, -age), 8);
  const event = { ...newEvent(), date: today, siteId: "roof", empIds: [ben.id], title: "Ziegel" };
  const roof = site({ id: "roof", name: "Dach Baum" });
  await fill({ employees: [ada, ben], sites: [roof], events: [event], time });

  const crew = card("Heute im Einsatz");
  await crew.getByText("07:00–16:00 · Lindenweg 4, 79098 Freiburg").waitFor();
  expect(await crew.locator(".avatar").allTextContents()).toEqual(["BO"]);
  expect(await crew.locator(".missing-hours p").textContent()).toMatch(/: Ben Ohm$/);
  await crew.getByRole("button", { name: "Stunden erfassen" }).click();
  await dialog().waitFor();
  // Only Ben is ticked beforehand; Ada's hours are already there.
  expect(await dialog().locator("input[type=checkbox]:checked").count()).toBe(1);
  await press("Speichern");
  await expect.poll(() => crew.locator(".missing-hours").count()).toBe(0);

  await page.evaluate(() => {
    const { sites = [], events = [] } = KX.S.data ?? {};
    // With no address at the site, the place written at the event has to take over.
    Object.assign(sites[0] ?? {}, { street: "", zip: "", city: "" });
    Object.assign(events[0] ?? {}, { place: "Hinterhof" });
    KX.session.save();
  });
  await crew.getByText("07:00–16:00 · Hinterhof").waitFor();

  await card("Nächste Termine").getByText("Dach Baum · Lindenweg").waitFor({ state: "detached" });
  expect(await card("Nächste Termine").locator(".when").innerText()).toMatch(/Heute\s+07:00–16:00/);
  await become("user");
  await expect.poll(() => crew.count()).toBe(0);
});

test("late invoices are reminded from here; the best customers are named", async () => {
  // RE-0 is due on the 9th and RE-1 on the 5th. The list is expected to begin with RE-1, so the
  // longest overdue comes first, not the first entered.
  for (const [n, dueDate] of ["2026-01-09", "2026-01-05"].entries()) {
    await add(page, "rechnung", 0, { dueDate, number: `RE-${n}` });
  }
  const late = card("Überfällige Rechnungen");
  await expect
    .poll(() => late.locator("b").allTextContents())
    .toEqual(["RE-1 · Ott", "RE-0 · Ott"]);
  await late.getByRole("button", { name: "Erinnern" }).first().click();
  expect(await dialog().innerText()).toContain("RE-1");
  await page.keyboard.press("Escape");
  expect(await card("Top-Kunden").locator("li").count()).toBe(2);
  expect(await card("Zuletzt bearbeitet").locator("li").count()).toBe(2);
});

test("the weather warns of a day on which somebody works outside", async () => {
  const today = todayISO();
  // Answers in place of the weather service, so the test needs no network. Three hours of 1.4 mm
  // add up to 4.2 mm, and 7.6 degrees are shown as 8°.
  await page.route("https://api.brightsky.dev/**", (route) => {
    const hours = ["08", "09", "10"].map((hour) => ({
      timestamp: `${today}T${hour}:00:00+01:00`,
      temperature: 7.6,
      precipitation: 1.4,
      icon: "rain",
    }));
    // The request goes to another origin, and without this header the browser would withhold the
    // answer from the page.
    const headers = { "access-control-allow-origin": "*" };
    return route.fulfill({ headers, json: { weather: hours } });
  });
  await page.evaluate(() => {
    if (KX.S.data) KX.S.data.settings.company.zip = "20095";
  });
  await fill({ events: [{ ...newEvent(), date: today }] });
  const weather = card("Wetter · Hamburg");
  await weather.waitFor();
  expect(await weather.locator("li.bad").innerText()).toMatch(/Heute\s+8°\s*8°\s+4,2 mm/);
  const alert = await weather.locator(".at-risk").innerText();
  expect(alert).toBe("Heute: Regen 4,2\u00a0mm – 1 Einsatz geplant");
});

test("the accountant reads, and is offered nothing that would not be kept", async () => {
  await add(page, "angebot", 20);
  await become("buchhaltung");
  // Waiting for the card comes first: on a page not drawn yet, the counts of zero below would
  // prove nothing.
  await card("Angebote nachfassen").getByText("Ott").waitFor();
  expect(await page.locator("#view button").count()).toBe(0);
  expect(await page.locator("#view a[href^='#/neu'], #view a[href*='einstellungen']").count()).toBe(
    0,
  );
  expect(await card("Erste Schritte").count()).toBe(0);
});

test("a page that stays open over night greets with the new day", async () => {
  // The clock must be replaced before the page is drawn, so that the greeting and its timers use
  // it.
  await page.clock.install({ time: new Date("2026-03-01T23:30") });
  await go("/");
  const greeting = () => page.locator(".hero-text").innerText();
  expect(await greeting()).toMatch(/Guten Abend, Maren\s+Sonntag, 1. März 2026/);
  // Nine hours after 23:30 it is 8:30 on the next day. `runFor` fires the timers on the way, and
  // the page is not loaded again.
  await page.clock.runFor(9 * 3_600_000);
  expect(await greeting()).toMatch(/Guten Morgen, Maren\s+Montag, 2. März 2026/);
});

test("the firm chooses its picture or brings one of its own", async () => {
  await go("/einstellungen/firma");
  const choice = (name: string) => page.getByRole("radio", { name });
  const design = () => page.evaluate(() => KX.S.data?.settings.design);
  await choice("Dach").check({ force: true });
  expect((await design())?.banner).toBe("dach");

  // The wait for the file chooser begins before the click that opens it, or the event could be
  // missed.
  const pick = async (run: () => Promise<unknown>, name: string, buffer: Buffer) => {
    const chooser = page.waitForEvent("filechooser");
    await run();
    await (await chooser).setFiles({ name, mimeType: "image/png", buffer });
  };
  // Without a photo the choice stays where it was.
  await pick(() => choice("Eigenes Foto").click({ force: true }), "kaputt.png", Buffer.from("?"));
  await page.getByText("Das Bild konnte nicht gelesen werden.").waitFor();
  expect(await choice("Dach").isChecked()).toBe(true);
  expect((await design())?.banner).toBe("dach");

  const photo = await page.evaluate(() => {
    const canvas = document.createElement("canvas");
    Object.assign(canvas, { width: 4000, height: 3000 });
    return canvas.toDataURL("image/png").split(",")[1] ?? "";
  });
  const upload = page.getByRole("button", { name: "Eigenes Foto hochladen" });
  await pick(() => upload.click(), "Team.png", Buffer.from(photo, "base64"));
  await page.getByText("Foto für den Banner gespeichert.").waitFor();
  expect(await choice("Eigenes Foto").isChecked()).toBe(true);
  await go("/");
  const shown = page.locator(".hero-picture");
  // The photo of 4000 × 3000 is stored at half its size, with its proportions kept. Polling covers
  // the time until the picture has loaded, as its natural size is 0 before that.
  await expect
    .poll(() => shown.evaluate((img: HTMLImageElement) => [img.naturalWidth, img.naturalHeight]))
    .toEqual([2000, 1500]);
  await page.evaluate(() => Object.assign(KX.S.data?.settings.design ?? {}, { banner: "none" }));
  await go("/");
  expect(await page.locator(".hero.plain").count()).toBe(1);
  expect(await shown.count()).toBe(0);
});

test("a mail that asks for an answer is written in the firm's words and noted at the offer", async () => {
  // A program of its own, because the mail link is read from what this program handed to the
  // desktop.
  const program = await startProgram();
  await setUpFirm(program.page);
  await program.page.evaluate(() => {
    const { texts } = KX.S.data?.settings ?? {};
    if (texts)
      texts.emailFollowUp = "{anrede} {nummer} über {betrag}, gültig bis {gueltig}. {inhaber}";
  });
  // At 20 days the offer is past the two weeks and appears on the card with its button.
  await add(program.page, "angebot", 20, { validUntil: "2099-01-31" });
  await program.page.getByRole("button", { name: "Nachfass-E-Mail schreiben" }).click();
  const list = program.page.getByText("Angebote nachfassen");
  // Writing the mail also notes the question at the offer, so the only entry goes and the card
  // with it.
  await list.waitFor({ state: "detached" });
  const [mail = ""] = program.user.seen().filter((line) => line.includes("mailto:"));
  const letter = decodeURIComponent(mail);
  expect(letter).toContain("mailto:ott@example.org");
  expect(letter).toContain("Unser Angebot N-0 – Wehnhardt Ausbau");
  expect(letter).toContain(
    "Sehr geehrter Herr Ott, N-0 über 100,00 €, gültig bis 31.01.2099. Maren Wehnhardt",
  );
  const entry = await program.page.evaluate(() => KX.S.data?.docs[0]?.history.at(-1));
  // "E-Mail" tells this entry apart from one made by "Erledigt", which leaves `info` empty.
  expect(entry).toMatchObject({ ev: "followup", info: "E-Mail" });
  await program.close();
});
