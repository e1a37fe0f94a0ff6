// Planning in the built page: from an offer to the plan of all sites, and from an appointment to other people's calendars.

import { readFile } from "node:fs/promises";
import { expect, test } from "vitest";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import { newEmployee, newSite } from "../src/core/data/index.ts";
import { customer, offer, work } from "../src/core/documents/fixtures.ts";
import { type CalendarEvent, newEvent } from "../src/core/sites/event.ts";
import { parse } from "../src/core/sites/ics/index.ts";
import { newSub } from "../src/core/sites/plan.ts";
import { type Kx, launch, openPage, setUpFirm } from "./page.ts";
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
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Callbacks handed to evaluate run inside the page, not in the test process, so they reach the
 * program's state through this global. The declaration gives it a type and creates nothing.
 */
declare const KX: Kx & {
  views: { calendar: typeof import("../src/app/sites/calendar/index.tsx") };
};

useFirm();

/**
 * Read once when the module loads, so that the dates put into the data and those expected later,
 * such as the one in the name of the saved diagram, stem from the same day.
 */
const today = todayISO();

/**
 * EVIL as the name lets the tests check that a name is shown as text and does not turn into an
 * element. The zip is the one part of an address set here, which is why a proposed place reads
 * 22149 further down.
 */
const site = { ...newSite(), id: "s", number: "BS-1", name: EVIL, zip: "22149" };
/**
 * Two items in the ratio 3 to 1: quote(1000) stands for 3,000 and 1,000 net, quote(480_000) for
 * 1,440,000 and 480,000, and quote(0) for an accepted offer without amounts.
 */
const quote = (price: number) =>
  offer({
    id: "o",
    siteId: "s",
    status: "angenommen",
    items: [work(3 * price, { name: "Trockenbau" }), work(price, { name: "Anstrich" })],
  });

// Follows one plan through its life: proposed from the offer, changed in the dialog of a bar,
// handed to a new subcontractor, and at last seen by a role that is shown no amounts. The steps
// build on each other, so their order matters.
test("an accepted offer becomes the plan of a site, which is changed along its bars", async () => {
  const end = addDays(today, 39);
  await fill({ docs: [quote(1000)], sites: [{ ...site, end }] }, "/baustellen/s");
  await button("Vorschlag aus Angebot").click();
  // A function and not a value, so that poll reads the table anew until the proposal is there. The
  // text of a cell joins the trade and whoever does the work without a space between them.
  const rows = () => texts(".phases tbody td:first-child");
  await expect.poll(rows).toEqual(["Trockenbau & PutzEigene Firma", "Maler & FassadeEigene Firma"]);

  await go("/karte");
  const bars = page.locator("button.phase");
  expect(await bars.allTextContents()).toEqual(["Trockenbau & Putz", "Maler & Fassade"]);
  await bars.first().click();
  // The share from the offer is expected as the placeholder: 3 × 1000 reads 3.000,00. The budget
  // typed next takes its place.
  expect(await field("Budget netto").getAttribute("placeholder")).toBe("3.000,00");
  await field("Budget netto").fill("2.500,50");
  // The field takes German dates, so 2026-10-23 is turned round to 23.10.2026. Yesterday lies
  // before the phase begins, and saving has to stop with this one message.
  await field("Bis").fill(addDays(today, -1).split("-").reverse().join("."));
  await press("Speichern");
  expect(await texts(".dialog .error")).toEqual([
    expect.stringContaining("Das Ende liegt vor dem Beginn."),
  ]);
  await field("Bis").fill(end.split("-").reverse().join("."));
  // The choice "+" opens a second dialog on top of the first. Saving there has to lead back to the
  // dialog of the phase, hence the wait for a single open one: without it the second press could
  // still hit the upper dialog.
  await field("Ausgeführt von").selectOption("+");
  await field("Firma").fill(" Elektro Moll ");
  await press("Speichern");
  await expect.poll(() => page.locator(".scrim.open").count()).toBe(1);
  await press("Speichern");
  await closed();
  const { sites, subs } = await data();
  // The spaces typed around the name are gone, and the new subcontractor has taken over the trade
  // of the phase it was made for.
  expect(subs).toMatchObject([{ name: "Elektro Moll", trade: "trockenbau" }]);
  // The phase refers to its subcontractor by id, not by name, and the budget is stored as a
  // number: "2.500,50" becomes 2500.5.
  expect(sites[0]?.plan[0]).toMatchObject({ to: end, budget: 2500.5, by: subs[0]?.id });
  expect(await bars.first().textContent()).toBe("ELTrockenbau & Putz");
  // The typed budget counts in place of the share from the offer, while the other trade keeps its
  // share: 2,500.50 + 1,000 = 3,500.50. A no-break space stands before the euro sign.
  expect(await texts(".budget-all .pair b")).toContain("3.500,50\u00a0€");

  // The amounts have to be gone from the tooltips of the bars as well, not just from the rows of
  // the budget.
  await become("bauleiter");
  expect(await page.locator(".budget-rows").count()).toBe(0);
  expect(await bars.first().getAttribute("title")).not.toContain("€");
});

// Choosing "+" is merely a request for a new subcontractor. Until one is saved, the phase must
// hold on to the one it had, and cancelling has to bring that choice back into the field.
test("a trade stays with its subcontractor when no new one is made after all", async () => {
  const sub = { ...newSub("dach", "moll"), name: "Moll" };
  const phase = { id: "p", trade: "dach", from: today, to: today, budget: null, note: "" };
  await fill({ subs: [sub], sites: [{ ...site, plan: [{ ...phase, by: "moll" }] }] }, "/karte");
  await page.locator("button.phase").click();
  await field("Ausgeführt von").selectOption("+");
  await expect.poll(() => dialog().locator("h2").textContent()).toBe("Neuer Subunternehmer");
  await press("Abbrechen");
  // One dialog left means that just the upper one was closed and the phase is still being edited.
  await expect.poll(() => page.locator(".scrim").count()).toBe(1);
  expect(await field("Ausgeführt von").inputValue()).toBe("moll");
  // The arrow keys pass the last choice without making anybody.
  await field("Ausgeführt von").press("ArrowDown");
  await field("Ausgeführt von").press("ArrowUp");
  expect(await page.locator(".scrim").count()).toBe(1);
  await press("Speichern");
  await closed();
  expect((await data()).sites[0]?.plan[0]?.by).toBe("moll");
});

// Uses an amount of seven digits and a long name, and measures in the table, on the map and in the
// diagram whether something is wider than the room it has.
test("neither amounts nor names are cut in a plan, however large the site is", async () => {
  const phase = { id: "p", from: today, to: addDays(today, 9), budget: null, by: "", note: "" };
  const plan = [{ ...phase, trade: "trockenbau" }];
  const name = "Fliesenarbeiten Bäder, Haus C";
  await fill({ docs: [quote(480_000)], sites: [{ ...site, name, plan }] }, "/baustellen/s");
  const amounts = page.locator(".phases td.num");
  await expect.poll(() => amounts.first().textContent()).toBe("1.440.000,00\u00a0€");
  // Counts the elements whose content is wider than their box. It is run in the page, so it may
  // not use variables of the test. An empty list would give 0 as well, which is why the amount or
  // the name is awaited before the measuring starts.
  const cut = (cells: Element[]) => cells.filter((one) => one.scrollWidth > one.clientWidth).length;
  expect(await amounts.evaluateAll(cut)).toBe(0);

  await go("/karte");
  leaveTraces();
  const names = page.locator("#view").getByText(name, { exact: true });
  // The name has to stand in more than one place before it is measured; a single hit would leave
  // the other places unchecked.
  await expect.poll(() => names.count()).toBeGreaterThan(1);
  expect(await names.evaluateAll(cut)).toBe(0);
  await button("Diagramm").click();
  const box = page.locator(".diagram button", { hasText: "Trockenbau" });
  await expect.poll(() => box.innerText()).toContain("1.440.000,00\u00a0€");
  expect(await box.locator("small").evaluateAll(cut)).toBe(0);
  expect(await page.locator(".diagram b", { hasText: name }).evaluateAll(cut)).toBe(0);
});

// The row has to hold both names without growing to 100 pixels in height or overflowing sideways.
// A row that is not drawn has no box, and its undefined height fails the comparison too.
test("a long name of a site leaves room for the name of its subcontractor", async () => {
  const sub = { ...newSub("elektro", "moll"), name: "Elektro Moll" };
  const phase = { id: "p", trade: "elektro", from: today, to: today, budget: null, note: "" };
  const name = "Einfamilienhaus Familie Hinterberger-Oberholzer, Dachgeschoss Nord";
  const plan = [{ ...phase, by: "moll" }];
  await fill({ subs: [sub], docs: [quote(1000)], sites: [{ ...site, name, plan }] }, "/karte");
  const row = page.locator(".plan-under li", { hasText: "Elektro Moll" });
  expect((await row.boundingBox())?.height).toBeLessThan(100);
  expect(await row.evaluate((one) => one.scrollWidth - one.clientWidth)).toBe(0);
});

// Since the site already has a plan, the program asks before it builds a new one. Even after the
// user agrees, an offer whose items come to 0 has to leave the old plan exactly as it was.
test("an offer without amounts replaces no plan", async () => {
  const phase = { trade: "dach", from: today, to: today, budget: null, by: "", note: "" };
  const plan = [{ ...phase, id: "p" }];
  await fill({ docs: [quote(0)], sites: [{ ...site, plan }] }, "/baustellen/s");
  await button("Vorschlag aus Angebot").click();
  await press("Neu erstellen");
  await expect.poll(toasts).toContainEqual(expect.stringContaining("keine Beträge"));
  expect((await data()).sites[0]?.plan).toEqual(plan);
});

// Choosing a trade dims the bars of the others. With one bar for each of the two trades, exactly
// one is dimmed.
test("a trade steps forward only as long as it is shown", async () => {
  const phase = { from: today, to: today, budget: null, by: "", note: "" };
  // The status doubles as the id of site and phase, which keeps both distinct. Without "as const"
  // it would widen to string and no longer fit the type of a site.
  const sites = (["aktiv", "geplant"] as const).map((status) => ({
    ...site,
    id: status,
    status,
    plan: [{ ...phase, id: status, trade: status === "aktiv" ? "dach" : "maler" }],
  }));
  await fill({ docs: [], sites }, "/karte");
  leaveTraces();
  const dimmed = page.locator("button.phase.dimmed");
  await button("Maler & Fassade").first().click();
  await expect.poll(() => dimmed.count()).toBe(1);
  await page.getByRole("button", { name: /^Geplant/ }).click();
  // One bar remains after the filter. If the chosen trade outlived its own bar, the remaining one
  // would stay dimmed with nothing standing out beside it.
  await expect.poll(() => dimmed.count()).toBe(0);
  expect(await page.locator("button.phase").count()).toBe(1);
});

test("the diagram opens its boxes, unless it was moved, and its file is sound", async () => {
  const phase = { trade: "dach", from: today, to: today, budget: null, by: "", note: "" };
  await fill({ docs: [], sites: [{ ...site, plan: [{ ...phase, id: "p" }] }] }, "/karte");
  leaveTraces();
  await button("Diagramm").click();
  // The same trade may also have a button outside the diagram, so the last match is taken.
  const box = page.getByRole("button", { name: /^Dach & Zimmerei/ }).last();
  const { x = 0, y = 0 } = (await box.boundingBox()) ?? {};
  // Presses, moves sideways and lets go. The starting point was measured once, but at 20 pixels
  // inside the box it still hits after the first drag of 5 pixels.
  const drag = async (distance: number) => {
    await page.mouse.move(x + 20, y + 20);
    await page.mouse.down();
    await page.mouse.move(x + 20 + distance, y + 20);
    await page.mouse.up();
  };
  // The limit between moving and clicking lies between the two distances: 5 pixels move the
  // diagram and open nothing, 3 pixels still pass for a click and open the dialog.
  await drag(5);
  // A dialog opens a frame later.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
  expect(await page.locator(".scrim").count()).toBe(0);
  await drag(3);
  await dialog().waitFor();
  await press("Abbrechen");
  await closed();
  await button("FR").click();
  await expect.poll(() => texts(".diagram .box b")).toContain("Propre entreprise");
  await button("DE").click();

  // Waiting begins before the click, since a download that starts at once would otherwise be
  // missed.
  const download = page.waitForEvent("download");
  await button("Für draw.io speichern").click();
  const file = await download;
  expect(file.suggestedFilename()).toBe(`Pelmor-Karte-${today}.drawio`);
  const xml = await readFile(await file.path(), "utf8");
  // The file is read in the page because Node has no DOMParser. Reading it as XML, and not
  // searching its text, shows whether another program would find the cells.
  const cells = await page.evaluate((xml) => {
    const read = new DOMParser().parseFromString(xml, "application/xml");
    return [...read.querySelectorAll("mxCell[value]")].map((cell) => cell.getAttribute("value"));
  }, xml);
  expect(cells).toHaveLength(5);
  // Reading the attribute already undoes the escaping of the XML. That an escaped tag is still
  // there shows that the name was escaped once more for the label, where it would otherwise count
  // as markup.
  expect(cells[1]).toContain("&lt;img src=x");
});

test("the diagram fits its card whether or not that has to scroll", async () => {
  // Playwright hides scrollbars in a headless browser by default, and then they take up no room.
  // This test depends on their width, so it needs a browser of its own that shows them.
  const own = await launch(undefined, { ignoreDefaultArgs: ["--hide-scrollbars"] });
  const other = await openPage(own);
  await setUpFirm(other);
  // The callback cannot see the variables of the test, so the site is handed over as an argument.
  await other.evaluate((site) => {
    KX.S.data?.sites.push(site);
    KX.app.go("/karte");
  }, site);
  await other.getByRole("button", { name: "Diagramm" }).click();
  const widths = await other.locator(".diagram").evaluate(async (stage) => {
    // Sets a height, lets three frames pass for the layout to settle, and reads the width of the
    // drawing. At 60 pixels the stage has to scroll, at 600 it should not; if the scrollbar
    // entered into the calculation, the two widths would differ.
    const widthAt = async (height: string) => {
      stage.style.height = height;
      for (let i = 0; i < 3; i++) await new Promise(requestAnimationFrame);
      return stage.querySelector("svg")?.getAttribute("width");
    };
    return [await widthAt("60px"), await widthAt("600px")];
  });
  // Closed before the comparison, so that a failing one does not leave the browser running.
  await own.close();
  expect(widths[0]).toBe(widths[1]);
});

// The sites run from Bau 0 to Bau 39. The last one is looked for after scrolling to the bottom,
// and with poll, as drawing follows the scrolling with a delay.
test("a long diagram is drawn as far as it is scrolled", async () => {
  const sites = Array.from({ length: 40 }, (_, i) => ({ ...site, id: `s${i}`, name: `Bau ${i}` }));
  await page.setViewportSize({ width: 1900, height: 940 });
  await fill({ docs: [], sites }, "/karte");
  leaveTraces();
  await button("Diagramm").click();
  const names = () => texts(".diagram .box b");
  await expect.poll(names).toContain("Bau 0");
  await page.locator(".diagram").evaluate((stage) => stage.scrollTo(0, stage.scrollHeight));
  await expect.poll(names).toContain("Bau 39");
});

// ---- Appointments ----

const crew = ["Bent", "Luan"].map((firstName) => ({
  ...newEmployee(),
  id: firstName,
  firstName,
}));
/**
 * The given fields come last and win over the defaults. The id is the same each time, so a test
 * with several appointments has to give them ids of their own.
 */
const event = (fields: Partial<CalendarEvent> = {}): CalendarEvent => ({
  ...newEvent(),
  id: "e",
  title: "Abnahme",
  empIds: ["Bent"],
  ...fields,
});

// 23 October 2026 is a Friday. Repeating until Tuesday the 27th skips the weekend and gives three
// appointments: Friday, Monday and Tuesday.
test("work is planned for each working day, and whoever is elsewhere is named before", async () => {
  // Absences are kept by month, employee and day. This entry is what the dialog later reports as
  // "Urlaub am 27.10.2026".
  const time = { "2026-10": { Bent: { 27: "U" } } };
  const customers = [customer({ id: "c", street: "Am Markt 1" })];
  const events = [event({ date: "2026-10-23" })];
  await fill({ employees: crew, customers, sites: [site], events, time });
  await go("/termine?d=2026-10-23&v=woche");
  await page.locator('.cal-day .add[aria-label="Termin am 23.10.2026"]').click();
  await field("Baustelle").selectOption("s");
  expect(await field("Titel").inputValue()).toBe(`Einsatz: ${EVIL}`);
  await dialog().locator("[name=customerId]").selectOption("c");
  // The place was taken from the site. Choosing a customer with a street afterwards must not
  // replace it.
  expect(await field("Ort").inputValue()).toBe("22149");
  await dialog().getByLabel("Bent").check();
  // Bent already has an appointment on that day. Its times come from the defaults of a new event,
  // as the test sets none.
  expect(await dialog().locator(".note.warn").innerText()).toBe("Bent: Abnahme (07:00–16:00)");
  await field("Wiederholen bis").fill("27.10.2026");
  await expect
    .poll(() => texts(".dialog .hint"))
    .toContainEqual(expect.stringContaining("Es werden 3 Termine angelegt"));
  expect(await texts(".dialog .note.warn p")).toContain("Bent: Urlaub am 27.10.2026");
  await press("Speichern");
  await closed();
  // The clocks change on the Sunday between.
  expect((await data()).events.slice(1).map(({ date, endDate }) => date + endDate)).toEqual([
    "2026-10-23",
    "2026-10-26",
    "2026-10-27",
  ]);
  // Whoever is sent to one of them is not sent to all.
  const crews = page.evaluate(() => new Set(KX.S.data?.events.map((one) => one.empIds)).size);
  // Counts the arrays themselves, not their contents: one of the earlier appointment and three new
  // ones make 4. A shared array would change the crew of several days at once. The counting
  // happens in the page because data handed to the test is a copy.
  expect(await crews).toBe(4);
  // The week shown holds the two appointments of the 23rd, which overlap; those of the 26th and
  // 27th fall into the next one.
  await expect.poll(() => page.locator(".cal-event .when .ic").count()).toBe(2);
  expect(await page.locator("img[src=x]").count()).toBe(0);
});

// Leaving the dialog with unsaved text raises a question. Going back must keep the text, and
// discarding must still lead on to the hours.
test("what is typed in an appointment is not lost on the way to its hours", async () => {
  const late = event({ from: "17:00", to: "" });
  await fill({ employees: crew, events: [late] }, "/termine?v=woche");
  await page.locator(".cal-event").click();
  await field("Notizen").fill("Schlüssel beim Hauswart");
  await press("Stunden erfassen");
  await press("Weiter bearbeiten");
  await expect.poll(() => page.locator(".scrim").count()).toBe(1);
  expect(await field("Notizen").inputValue()).toBe("Schlüssel beim Hauswart");
  await press("Stunden erfassen");
  await press("Verwerfen");
  await expect.poll(() => dialog().locator("h2").textContent()).toBe("Stunden erfassen");
  // Nobody knows when it ended, least of all before it began.
  expect(await dialog().locator("[name=to]").inputValue()).toBe("");
});

test("an appointment over several days is saved, a day that ends before it begins is not", async () => {
  // The end at 10:00 is earlier on the clock than the start at 18:00, which is valid here because
  // it belongs to a later day.
  const long = event({ date: "2026-10-19", endDate: "2026-10-21", from: "18:00", to: "10:00" });
  await fill({ employees: crew, events: [long] }, "/termine?d=2026-10-19&v=woche");
  await page.locator(".cal-event").first().click();
  await field("Titel").fill("Messe");
  // Changes the stored appointment while its dialog is open, as another device might. Saving has
  // to write the edited title and leave the newer notes alone.
  await page.evaluate(() => {
    for (const event of KX.S.data?.events ?? []) event.notes = "Vom Handy";
  });
  await press("Speichern");
  await closed();
  expect((await data()).events).toMatchObject([{ ...long, title: "Messe", notes: "Vom Handy" }]);
  // Needs a check of its own, since toMatchObject ignores additional properties.
  expect((await data()).events[0]).not.toHaveProperty("until");

  await button("Neuer Termin").click();
  await dialog().locator("[name=to]").fill("06:00");
  await press("Speichern");
  expect(await texts(".dialog .error")).toEqual([
    expect.stringContaining("Das Ende liegt vor dem Beginn."),
  ]);
  // 24:00 is accepted and stored as 00:00 without an end date, so midnight as an end closes the
  // same day and is not taken for a time before the start.
  await dialog().locator("[name=to]").fill("24:00");
  await press("Speichern");
  await closed();
  expect((await data()).events[1]).toMatchObject({ from: "07:00", to: "00:00", endDate: "" });
});

/**
 * The first entry of a row goes into the name of the test, the second into the appointment and
 * into what is expected of it.
 */
const putOff: [name: string, times: Partial<CalendarEvent>][] = [
  ["with times", { from: "18:00", to: "10:00" }],
  ["over whole days", { allDay: true, from: "", to: "" }],
];
test.each(putOff)(
  "an appointment over several days keeps them when it is put off, %s",
  async (_, times) => {
    const events = [event({ date: "2026-10-19", endDate: "2026-10-21", ...times })];
    await fill({ employees: crew, events }, "/termine?d=2026-10-19&v=woche");
    await page.locator(".cal-event").first().click();
    // Only the start is typed. The end has to move by the same seven days, from the 21st to the
    // 28th, so that the appointment keeps its length.
    await field("Datum").fill("26.10.2026");
    await press("Speichern");
    await closed();
    const dates = { date: "2026-10-26", endDate: "2026-10-28" };
    expect((await data()).events).toMatchObject([{ ...times, ...dates }]);
  },
);

// The site of this appointment does not exist, and its choice then begins with a dash. Once times
// are set, the end date has to be emptied, or the appointment would run from 08:00 on the 19th to
// 10:00 on the 21st.
test("an appointment over whole days that gets times is on its first day alone", async () => {
  const whole = { date: "2026-10-19", endDate: "2026-10-21", allDay: true, from: "", to: "" };
  const events = [event({ ...whole, siteId: "deleted" })];
  await fill({ employees: crew, events }, "/termine?d=2026-10-19&v=woche");
  await page.locator(".cal-event").first().click();
  expect(await field("Baustelle").locator("option:checked").textContent()).toMatch(/^—/);
  expect(await field("Bis (mehrtägig)").inputValue()).toBe("21.10.2026");
  // The checkbox must stay under the pointer when unticking it changes the fields around it, so
  // its place is compared before and after.
  const box = await field("ganztägig").boundingBox();
  await field("ganztägig").uncheck();
  expect(await field("ganztägig").boundingBox()).toEqual(box);
  await dialog().locator("[name=from]").fill("08:00");
  await dialog().locator("[name=to]").fill("10:00");
  await press("Speichern");
  await closed();
  const times = { date: whole.date, endDate: "", allDay: false, from: "08:00", to: "10:00" };
  expect((await data()).events).toMatchObject([times]);
});

test("work that is named after its site says so once", async () => {
  // The title consists of "Einsatz: " and the name of the site. Each view drops the part it shows
  // anyway: the list leaves the name out of the small line, the month shows the name alone, and
  // the page of the site just the kind.
  const dach = { ...site, number: "BS-7", name: "Dach" };
  const work = event({ title: "Einsatz: Dach", kind: "einsatz", siteId: "s", place: "Hafen 3" });
  await fill({ sites: [dach], events: [work] }, "/termine?v=liste");
  expect(await texts(".cal-list small")).toEqual(["BS-7 · Hafen 3"]);
  await go("/termine?v=monat");
  expect(await texts(".month-day .cal-event b")).toEqual(["Dach"]);
  await go("/baustellen/s");
  expect(await texts(".records .t")).toContain("Einsatz");
});

test("the list warns of the weather also for work that has begun", async () => {
  const hours = Array.from({ length: 24 }, (_, i) => ({
    timestamp: `${today}T${String(i).padStart(2, "0")}:00:00+01:00`,
    temperature: 5,
    wind_gust_speed: 80,
  }));
  // Answers in place of the weather service, so the result does not depend on the network. The
  // page asks from another origin, and without this header the browser would withhold the answer.
  await page.route("https://api.brightsky.dev/**", (route) =>
    route.fulfill({
      headers: { "access-control-allow-origin": "*" },
      json: { weather: hours },
    }),
  );
  // The work began yesterday and the hours are all of today, so a warning that looked at the first
  // day alone would find nothing.
  const dates = { date: addDays(today, -1), endDate: addDays(today, 1) };
  await fill({ sites: [site], events: [event({ siteId: "s", ...dates })] }, "/termine?v=liste");
  await expect.poll(() => texts(".cal-list .job-wx")).toEqual(["Böen bis 80\u00a0km/h"]);
});

test("what was exported comes in again without doubling anything", async () => {
  const days = Array.from({ length: 31 }, (_, i) => addDays(today, i));
  // One appointment a day for 31 days, each with its own id, by which the import can be compared
  // with what was there.
  const events = days.map((date, i) => event({ id: `e${i}`, date, notes: "Kunde: ruft an" }));
  // Somebody who is gone by now keeps nobody's appointments back.
  await fill({ employees: crew, events }, "/termine?v=monat&ma=weg");
  await button("Exportieren (.ics)").click();
  const download = page.waitForEvent("download");
  await press("Exportieren");
  const text = await readFile(await (await download).path(), "utf8");
  // Reads the file with the program's own parser. The dates have to come back complete and in
  // their order.
  expect(parse(text).map(({ date }) => date)).toEqual(days);
  await closed();

  const chooser = page.waitForEvent("filechooser");
  await button("Importieren (.ics)").click();
  const file = { name: "termine.ics", mimeType: "text/calendar", buffer: Buffer.from(text) };
  await (await chooser).setFiles([file]);
  expect(await dialog().locator(".found-events").innerText()).toContain("0 neu, 31 schon");
  await press("Importieren");
  await closed();
  const after = (await data()).events;
  // Importing may renew the time of the last change, so that is left out. Everything else has to
  // be as it was before the export.
  expect(after.map(({ updatedAt: _, ...event }) => event)).toEqual(events);
});

test("a calendar link stays secret, and its appointments stay when it fails", async () => {
  const link = "https://calendar.google.com/private-7531/basic.ics";
  // The calendar format writes dates without hyphens, 2026-10-23 as 20261023.
  const day = today.replaceAll("-", "");
  // The handler below reads this variable at each request, so setting it to 500 later makes the
  // same link fail from then on.
  let status = 200;
  await page.route("https://calendar.google.com/**", (route) =>
    route.fulfill({
      status,
      headers: { "access-control-allow-origin": "*" },
      body: `BEGIN:VCALENDAR\nBEGIN:VEVENT\nSUMMARY:${EVIL}\nDTSTART:${day}T070000\nEND:VEVENT\nEND:VCALENDAR`,
    }),
  );
  await fill({}, "/termine?v=woche");
  await button("Google Kalender").click();
  const connect = async (url: string) => {
    await field("Geheimer iCal-Link").fill(url);
    await press("Verbinden");
  };
  await connect("http://example.com");
  expect(await texts(".dialog [role=alert]")).toEqual([expect.stringContaining("kompletten Link")]);
  // The webcal form of the link is accepted and stored as https. That is why the https form, tried
  // next, counts as already connected.
  await connect(link.replace("https", "webcal"));
  await expect.poll(toasts).toContain("1 Termin aus „Google“ übernommen.");
  await connect(link);
  await expect
    .poll(() => texts(".dialog [role=alert]"))
    .toEqual([expect.stringContaining("schon verbunden")]);

  // The computed color is compared before and after the failure, since the message has to stand
  // out and not merely change its words.
  const color = () => page.locator(".feeds small").evaluate((part) => getComputedStyle(part).color);
  const calm = await color();
  status = 500;
  await press("Jetzt aktualisieren");
  await expect.poll(() => texts(".feeds small")).toEqual(["Kalender nicht erreichbar: HTTP 500"]);
  expect(await color()).not.toBe(calm);
  const { calFeeds = [], events } = await data();
  // After the failure the feed still holds its one appointment and its link. The firm's own events
  // stay empty, because those of a feed are kept apart from them.
  expect([calFeeds[0]?.events.length, calFeeds[0]?.url, events.length]).toEqual([1, link, 0]);
  // The text of the page does not include what stands in input fields, so this finds the link
  // where it is displayed, not where it was typed.
  expect(await page.locator("body").innerText()).not.toContain("7531");
  // The link of the last attempt still stands in its field.
  await page.keyboard.press("Escape");
  await press("Verwerfen");
  await closed();
  await page.locator(".cal-event.extern").click();
  expect(await dialog().innerText()).toContain("Aus dem Kalender „Google“");
  expect(await page.locator("img[src=x]").count()).toBe(0);
});
