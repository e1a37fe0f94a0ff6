// Sites in the built page: from an accepted offer to hours, costs and what is left; and what other computers write
// meanwhile.

import { expect, test } from "vitest";
import { todayISO } from "../src/core/base/dates.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import type { Doc } from "../src/core/documents/doc.ts";
import type { Site } from "../src/core/sites/site.ts";
import { newTask } from "../src/core/sites/task.ts";
import type { Kx } from "./page.ts";
import {
  become,
  closed,
  data,
  dialog,
  EVIL,
  field,
  go,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Only a type for the compiler: the object itself lives in the browser page, so KX can be used
 * only inside functions handed to page.evaluate.
 */
declare const KX: Kx & {
  region: typeof import("../src/core/base/region.ts");
  views: { sites: typeof import("../src/app/sites/index.tsx") };
  weather: typeof import("../src/app/sites/weather.ts");
};

useFirm();

/**
 * An ISO day, worked out once in Node. Later lines cut it up: for 2026-03-05 the first seven
 * characters give the month 2026-03, and Number of the rest gives the day 5.
 */
const today = todayISO();

/** Four people, a customer and his accepted offer of 40 hours at 50. */
function begin(site?: Partial<Site>): Promise<void> {
  // The function is sent to the page as source and can't reach variables of this file, so the site
  // has to travel as an argument.
  return page.evaluate((site) => {
    const { S, db, session } = KX;
    const data = S.data as NonNullable<typeof S.data>;
    // Later tests expect 4 km between this postcode and the customer's 22149.
    data.settings.company.zip = "22143";
    const names = ["Bent", "Henning", "Luan", "Torben"];
    // The first name doubles as the id, so tests can ask for the hours of "Bent" without looking
    // up an id.
    data.employees = names.map((firstName) => ({ ...db.newEmployee(), id: firstName, firstName }));
    const place = { street: "Ulmenring 8", zip: "22149", city: "Hamburg" };
    const customer = { ...db.newCustomer(), id: "c", lastName: "Overbeck", ...place };
    data.customers.push(customer);
    // 40 × 50 is the 2,000.00 net from which the figures of the tests start; with 19 % tax it is
    // 2,380.00.
    const items = [{ ...db.newItem(data), name: "Ausbau", qty: 40, unit: "Std", price: 50 }];
    const offer = db.newDoc(data, "angebot", { customerId: "c" });
    const status = "angenommen" as const;
    const own = { id: "o", number: "AN-1", subject: "Dachausbau", cust: customer };
    // The later spreads win: number, subject, customer, status and items replace what newDoc
    // filled in.
    data.docs.push({ ...offer, ...own, status, items } as Doc);
    // Without an argument no site is added, but an empty object is enough for one with the
    // defaults. The offer isn't linked here; tests that need the link set siteId themselves.
    if (site) data.sites.push({ ...db.newSite(), id: "s", number: "BS-9", name: "Dach", ...site });
    session.save();
  }, site);
}

/**
 * Amounts and units are joined by a no-break space, which looks like a plain one in a failure
 * message but isn't equal to it. One replacement for each text is enough, as a figure holds at
 * most one.
 */
const figures = async () =>
  (await texts(".site-figures .figure")).map((text) => text.replace("\u00a0", " "));

test("an accepted offer becomes a site; a crew of four and a receipt change what is left", async () => {
  await begin();
  await go("/dokument/o");
  await page.locator(".fold summary h2", { hasText: "Dokumentdaten" }).click();
  // Choosing this entry opens the dialog for a new site, filled from the offer: its subject
  // becomes the name, its customer gives the address.
  await page.locator("#doc-site").selectOption({ label: "+ Neue Baustelle …" });
  expect(await field("Bezeichnung").inputValue()).toBe("Dachausbau");
  expect(await field("Ort").inputValue()).toBe("Hamburg");
  await press("Speichern");
  await closed();
  const [site] = (await data()).sites;
  expect(site).toMatchObject({ number: "BS-0001", customerId: "c", zip: "22149" });
  await expect.poll(() => page.locator("#doc-site").inputValue()).toBe(site?.id);
  await page
    .getByRole("button", { name: /^Speichern/ })
    .first()
    .click();
  // The site was already stored by its dialog; this waits until the document carries its id too.
  await expect.poll(async () => (await data()).docs[0]?.siteId).toBe(site?.id);

  await go(`/baustellen/${site?.id}`);
  // In order: hours, days worked, costs so far, and what is left of the 2,000.00 offered.
  expect(await figures()).toEqual(["0 Std.", "0", "0,00 €", "2.000,00 €"]);
  await page.getByRole("button", { name: "Stunden erfassen" }).click();
  await dialog().getByRole("button", { name: "alle auswählen" }).click();
  await press("Speichern");
  await closed();
  await expect.poll(toasts).toContain("4 × 8,5 Std. gespeichert.");
  // 4 × 8,5 h × 15 × 1,258 and one way of 4 km there and back: 641,60 + 2,52.
  const labour = ["34 Std.", "1", "644,12 €", "1.355,88 €"];
  // The wage fits rounding for each person first: 8.5 × 15 × 1.258 = 160.395, so 160.40, and four
  // times that is 641.60, where the unrounded product would give 641.58. Then 2,000.00 − 644.12
  // leaves 1,355.88. Four people on one day still count as one day.
  await expect.poll(figures).toEqual(labour);

  const cost = page.locator(".add-cost");
  // Enter in the empty field must add no cost; the figures further down would show one.
  await cost.getByLabel("Betrag netto").press("Enter");
  expect(await toasts()).toContain("Bitte einen Betrag angeben.");
  await cost.getByLabel("Beschreibung").fill("Gips");
  await cost.getByLabel("Betrag netto").fill("100,125");
  await cost.getByLabel("Betrag netto").press("Enter");
  // The sum fits a cost rounded to 100.13: 644.12 + 100.13 = 744.25, and 2,000.00 − 744.25 =
  // 1,255.75, so costs and remainder still add up to the offer.
  await expect.poll(figures).toEqual(["34 Std.", "1", "744,25 €", "1.255,75 €"]);
  // The wait begins before the click, as a chooser that opened earlier would be missed. It isn't
  // awaited here, or the click would never come.
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "Beleg anhängen" }).click();
  const buffer = Buffer.from("%PDF-1.7");
  await (await chooser).setFiles([{ name: "foto.jpg", mimeType: "image/jpeg", buffer }]);
  await expect.poll(toasts).toContain("Beleg angehängt.");
  // The stored amount keeps its third decimal; only the figures are rounded. The receipt is named
  // after the cost and the day, not after the file: 2026-03-05 turns into 05.03.2026.
  expect((await data()).sites[0]?.costs[0]).toMatchObject({
    amount: 100.125,
    docs: [{ cat: "beleg", title: `Beleg Gips ${today.split("-").reverse().join(".")}` }],
  });

  await go("/baustellen");
  const row = await texts("tbody td");
  // Only the last three cells are compared. 34 are the hours logged, 40 the quantity of the offer.
  expect(row.map((text) => text.replace("\u00a0", " ")).slice(-3)).toEqual([
    "34 / 40 Std.",
    "In Arbeit",
    "1.255,75 €",
  ]);
});

test("the accepted offer of a site is billed once", async () => {
  await begin({ customerId: "c" });
  // The change is made to the data in memory, which the page reads when bill opens the site. The
  // empty object only satisfies the compiler where a document might be absent.
  await page.evaluate(() => Object.assign(KX.S.data?.docs[0] ?? {}, { siteId: "s" }));
  // Starts a new invoice from the page of the site and answers its total. The name must match
  // exactly, since "Rechnung erstellen" contains the same word.
  const bill = async () => {
    await go("/baustellen/s");
    await page.getByRole("button", { name: "Rechnung", exact: true }).first().click();
    await page.waitForSelector("text=vorläufig");
    return page.locator("#doc-total").textContent();
  };
  expect(await bill()).toBe("2.380,00 €");
  await page.keyboard.press("Control+s");
  // The provisional mark goes once the draft is stored. Moving on earlier could leave the site
  // without the invoice that the next steps look for.
  await page.waitForSelector("text=vorläufig", { state: "detached" });
  // The page of the finished site asks for an invoice until it is sent: the draft is that one.
  await page.evaluate(() => {
    const cost = { id: "k", date: "2026-03-02", kind: "material", text: "", amount: 5 };
    Object.assign(KX.S.data?.sites[0] ?? {}, { status: "fertig", costs: [cost] });
  });
  // This button leads back to the stored draft with its 2,380.00, whereas bill asks for a further
  // invoice.
  await go("/baustellen/s");
  await page.getByRole("button", { name: "Rechnung erstellen" }).click();
  await expect.poll(() => page.locator("#doc-total").textContent()).toBe("2.380,00 €");
  // The offer's items stand on the first invoice already, so a second one has nothing left to
  // charge and starts at 0.00.
  expect(await bill()).toBe("0,00 €");
});

test("nothing typed is lost while another computer replaces the site, nor what that one wrote", async () => {
  await begin({ status: "aktiv" });
  /** As sync does: a new object with the other's changes. */
  const replace = (changes: Partial<Site>) =>
    page.evaluate((changes) => {
      const { S, session } = KX;
      const data = S.data as NonNullable<typeof S.data>;
      // The clone matters: code that still held the old object would write into something no
      // longer part of the data. The changes go to every site, and here there is only one.
      data.sites = data.sites.map((site) => ({ ...structuredClone(site), ...changes }));
      session.save();
    }, changes);
  const cost = { id: "k", date: today, kind: "fremd", text: "Vom Handy", amount: 5 };
  await go("/baustellen/s");

  const task = page.locator(".add-task input").first();
  const amount = page.locator(".add-cost [name=amount]");
  await amount.fill("12,5");
  await task.pressSequentially("Gerüst");
  // Puts the caret before the last letter. The x typed after the replacement must land there, so
  // "Gerüsxt" shows that text, focus and caret all survived.
  await page.keyboard.press("ArrowLeft");
  await replace({ costs: [cost], access: "Torcode 1" });
  await page.keyboard.type("x");
  // Leaving the amount for the task formatted 12,5 as 12,50; it isn't stored yet and has to
  // outlive the replacement as well.
  expect([await task.inputValue(), await amount.inputValue()]).toEqual(["Gerüsxt", "12,50"]);
  await page.keyboard.press("Enter");
  await amount.press("Enter");

  const contact = (name: string) => ({ role: "", name, phone: "", email: "" });
  await replace({ contacts: [contact("Ahlers"), contact("Behn")] });
  await page.locator("#site-place").getByRole("button", { name: "Bearbeiten" }).click();
  await dialog().getByLabel("Name").first().fill("Ahlers & Sohn");
  // The dialog was opened with Behn as second contact and only the first is edited. Saving must
  // therefore merge contact by contact: writing back the whole list would bring Behn back and lose
  // Cordes.
  await replace({ contacts: [contact("Ahlers"), contact("Cordes")] });
  await press("Speichern");
  await closed();
  const names = (await data()).sites[0]?.contacts?.map(({ name }) => name);
  expect(names).toEqual(["Ahlers & Sohn", "Cordes"]);

  await page.locator(".page-head").getByRole("button", { name: "Bearbeiten" }).click();
  await field("Bezeichnung").fill(EVIL);
  // Notes and status change while the dialog is open on their old values. Saving may write the
  // name alone, or the site would lose both.
  await replace({ notes: "Neu", status: "fertig" });
  await press("Speichern");
  await closed();
  const [site] = (await data()).sites;
  expect(site).toMatchObject({ name: EVIL, notes: "Neu", status: "fertig", access: "Torcode 1" });
  expect(site?.tasks?.map(({ title }) => title)).toEqual(["Gerüsxt"]);
  // The cost from the other computer comes first, then the 12.5 entered here: adding one extends
  // the replaced list instead of the one shown when typing began.
  expect(site?.costs.map(({ amount }) => amount)).toEqual([5, 12.5]);
  // The name is stored exactly as typed but displayed as text, so no image element may arise from
  // it.
  expect(await page.locator("img[src=x]").count()).toBe(0);
});

test("a page that stays open over night knows the new day", async () => {
  // Only the date is fixed; timers keep running, so polling still works. It has to be set before
  // the page opens, because the cost form takes its date from it.
  await page.clock.setFixedTime(new Date("2026-03-01T23:30"));
  await begin({ tasks: [newTask("Gerüst abnehmen", "2026-03-01", "")] });
  await go("/baustellen/s");
  const seen = async () => [
    await page.locator("#site-tasks .due").innerText(),
    await page.locator(".add-cost [name=date]").inputValue(),
  ];
  expect(await seen()).toEqual(["heute", "01.03.2026"]);
  await page.clock.setFixedTime(new Date("2026-03-02T07:30"));
  // The page looks at the date again when it gets the focus. Moving the clock alone triggers
  // nothing, so the event is sent by hand, after the new time is set.
  await page.evaluate(() => dispatchEvent(new Event("focus")));
  // The untouched date field moves on with the day, and the task due on 1 March changes from due
  // today to overdue.
  await expect.poll(seen).toEqual(["überfällig seit 01.03.2026", "02.03.2026"]);
});

test("the dialogs for hours replace no day off and no stamps that came meanwhile", async () => {
  await begin({});
  // Writes as another computer would, while a dialog is open. It replaces the whole month, so
  // afterwards Bent's day is the only one in it.
  const arrive = (cell: unknown) =>
    page.evaluate(
      ([day, cell]) => {
        const { time } = KX.S.data as FirmData;
        time[day.slice(0, 7)] = { Bent: { [Number(day.slice(8))]: cell as string } };
        KX.session.save();
      },
      [today, cell] as const,
    );
  const stored = async () => (await data()).time[today.slice(0, 7)]?.Bent?.[Number(today.slice(8))];

  await page.evaluate(() => KX.views.sites.logHours({ siteId: "s", empIds: ["Bent", "Luan"] }));
  await dialog().locator("[name=to]").fill("17");
  // Nobody typed the break: the dialog worked out 45 minutes for a day that ends at 17.
  expect(await field("Pause").inputValue()).toBe("45");
  await dialog().locator("[name=from]").fill("730");
  await press("Speichern");
  await dialog().getByText("Bitte so: 07:30").waitFor();
  // "730" was refused with an example of the right form, while "7h" is understood as a time.
  await dialog().locator("[name=from]").fill("7h");
  // Bent falls ill while the dialog still lists him. The first save only says so and stays open;
  // the second goes through for Luan and leaves Bent's "K" alone.
  await arrive("K");
  await press("Speichern");
  await expect.poll(toasts).toContain("An diesem Tag abwesend: Bent");
  await press("Speichern");
  await closed();
  expect(await stored()).toBe("K");
  expect(Object.keys((await data()).time[today.slice(0, 7)] ?? {})).toContain("Luan");

  await arrive([{ site: "s", from: "07:00", to: "12:00", pause: 0, note: "" }]);
  // evaluate waits for a promise it is given, so one that settled only when the dialog closes
  // would block the test here.
  const after = await page.evaluate((day) => KX.views.sites.editDay("Bent", day), today);
  expect(after).toBeUndefined();
  await field("Notiz").fill("Lager");
  const stamped = { site: "", from: "13:00", to: "15:00", pause: 0, note: "", src: "stempel" };
  await arrive([{ site: "s", from: "07:00", to: "12:00", pause: 0, note: "" }, stamped]);
  await press("Speichern");
  // The stamp arrived after the dialog had read the day, so this save is held back. The dialog
  // then shows both entries, with the typed note kept, and the next save stores them together.
  await expect.poll(toasts).toContainEqual(expect.stringContaining("inzwischen geändert"));
  expect(await dialog().locator(".entry:not(.entry-head)").count()).toBe(2);
  await press("Speichern");
  await closed();
  expect(await stored()).toMatchObject([{ note: "Lager", to: "12:00" }, { from: "13:00" }]);

  // What was only clicked is lost no more easily than what was typed.
  await page.evaluate((day) => KX.views.sites.editDay("Bent", day), today);
  await press("Krank");
  await page.keyboard.press("Escape");
  await press("Verwerfen");
  await closed();

  // Hours of somebody who was deleted would stand nowhere.
  await page.evaluate((day) => {
    // Opened first, deleted after, in one step: the dialog is left with an employee who is gone.
    // Emptying the hours makes anything written afterwards visible.
    KX.views.sites.editDay("Bent", day);
    const data = KX.S.data as FirmData;
    data.employees = data.employees.filter(({ id }) => id !== "Bent");
    data.time = {};
  }, today);
  await press("Speichern");
  await expect.poll(toasts).toContain("Dieser Eintrag wurde inzwischen gelöscht.");
  expect((await data()).time).toEqual({});
});

test("whoever types his way to a customer gets that one's address, and keeps what he wrote himself", async () => {
  await begin();
  await page.evaluate(() => {
    const { S, db } = KX;
    const place = { street: "Am Berg 1", zip: "80331", city: "München" };
    S.data?.customers.push({ ...db.newCustomer(), id: "other", lastName: "Oberg", ...place });
  });
  await go("/baustellen");
  const place = () =>
    Promise.all(["Straße", "PLZ", "Ort"].map((label) => field(label).inputValue()));
  await page.getByRole("button", { name: "Neue Baustelle" }).first().click();
  await field("Kunde").focus();
  // "O" fits Overbeck and Oberg alike, so the choice can change between the keys. The address must
  // be that of the final choice, not of one passed on the way.
  await page.keyboard.type("Ov");
  await expect.poll(place).toEqual(["Ulmenring 8", "22149", "Hamburg"]);
  await field("Straße").fill("Hafen 3");
  await field("Kunde").selectOption("other");
  // A field edited by hand no longer follows the customer: the street stays "Hafen 3" while
  // postcode and city change. Only the button below overwrites all three.
  await expect.poll(place).toEqual(["Hafen 3", "80331", "München"]);
  await dialog().getByRole("button", { name: "Adresse des Kunden übernehmen" }).click();
  await expect.poll(place).toEqual(["Am Berg 1", "80331", "München"]);
});

test("a document takes the cost-plan number of its site, not of one that the keys passed", async () => {
  await begin({ bkp: "271" });
  await page.evaluate(() => {
    const { S, db } = KX;
    S.data?.sites.push({ ...db.newSite(), id: "t", number: "BS-10", name: "Bad", bkp: "285.1" });
  });
  await go("/dokument/o");
  await page.locator(".fold summary h2", { hasText: "Dokumentdaten" }).click();
  await page.locator("#doc-site").focus();
  // Each arrow key really selects, so site "s" with 271 is chosen for a moment. If its number were
  // treated as the document's own, "t" could no longer replace it with 285.1.
  for (const site of ["s", "t"]) {
    await page.keyboard.press("ArrowDown");
    expect(await page.locator("#doc-site").inputValue()).toBe(site);
  }
  await page.keyboard.press("Control+s");
  await expect
    .poll(async () => (await data()).docs[0])
    .toMatchObject({ siteId: "t", bkp: "285.1" });
});

test("who is asked for photos of a finished site adds them to no other one", async () => {
  await begin({ status: "aktiv" });
  await go("/baustellen/s");
  await page.getByRole("button", { name: "Mehr" }).click();
  await page.getByRole("menuitem", { name: "Abgeschlossen" }).click();
  await go("/baustellen");
  // Waits until the list is open, so that the offer to add photos is taken up away from the site
  // it belongs to.
  await page.getByRole("button", { name: "Neue Baustelle" }).waitFor();
  await page.getByRole("button", { name: "Fotos hinzufügen" }).click();
  await page.getByRole("heading", { name: "Fotos" }).waitFor();
  expect(new URL(page.url()).hash).toBe("#/baustellen/s");
});

test("money is the administrator's, documents are the office's", async () => {
  await begin({
    name: "Fliesenarbeiten Bäder, Haus C",
    status: "fertig",
    costs: [{ id: "k", date: today, kind: "", text: "", amount: 5 }],
  });
  const unbilled = page.getByText("abgeschlossen, aber noch nicht berechnet");
  // In order: figures, costing, documents, and the note that nothing is billed yet. Locators
  // search anew at each count, so the same function serves every role.
  const seen = async () => [
    await page.locator(".site-figures .figure").count(),
    await page.getByRole("heading", { name: "Nachkalkulation" }).count(),
    await page.getByRole("heading", { name: "Dokumente", exact: true }).count(),
    await unbilled.count(),
  ];
  // Offered before the firm moved.
  await page.evaluate(() => Object.assign(KX.S.data?.docs[0] ?? {}, { siteId: "s", land: "CH" }));
  await go("/baustellen/s");
  expect(await seen()).toEqual([4, 1, 1, 1]);
  // The document keeps its own country and is shown in francs, whatever the firm now uses.
  expect(await texts(".records .money")).toEqual(["CHF\u00a02'000.00"]);
  await become("user");
  // Two of the four figures and the costing are about money and go; the office keeps the documents
  // and the note. The site manager in the next step loses these as well.
  expect(await seen()).toEqual([2, 0, 1, 1]);
  await become("bauleiter");
  expect(await seen()).toEqual([2, 0, 0, 0]);
  await go("/baustellen");
  await page.getByRole("button", { name: /^Alle/ }).click();
  expect(await texts("th")).not.toContain("Ergebnis");
  await become("admin");
  await page.setViewportSize({ width: 980, height: 640 });
  // No name of a site is cut: those of one customer may differ in the last word alone.
  const cell = page.locator("tbody td").first();
  // scrollWidth exceeds clientWidth when content doesn't fit, so a difference of 0 means the name
  // is whole.
  expect(await cell.evaluate((own) => own.scrollWidth - own.clientWidth)).toBe(0);
});

test("amounts of more than a million stand in both lists in full", async () => {
  await begin({ status: "aktiv" });
  await page.evaluate(() => {
    const { S, db, region } = KX;
    const data = S.data as FirmData;
    db.applyCountry(data, "CH");
    // The country is changed twice on purpose: once in the data, once in the formatting the page
    // already uses.
    region.set(data.settings);
    const [offer] = data.docs;
    Object.assign(offer ?? {}, { siteId: "s", land: "CH" });
    // 40 × 30,864.25 = 1,234,570.00, the amount both lists have to show uncut.
    Object.assign(offer?.items[0] ?? {}, { price: 30_864.25 });
  });
  for (const list of ["/baustellen", "/kosten"]) {
    await go(list);
    const amount = page.locator("tbody td", { hasText: "CHF\u00a01'234'570.00" });
    expect(await amount.evaluate((own) => own.scrollWidth - own.clientWidth)).toBe(0);
  }
});

test("a job's cost is kept, and its travel goes into the offer", async () => {
  await begin();
  await go("/kosten/o");
  const km = page.locator("[name=km]");
  expect(await km.inputValue()).toBe("4");
  // Half a trip is none: what the field shows is what counts.
  await page.locator("[name=trips]").fill("1,5");
  const take = page.getByRole("button", { name: "Fahrtkosten ins Dokument übernehmen" });
  await km.fill("12-15");
  await take.click();
  // Nobody is charged for a way that can't be read.
  expect(await km.evaluate((field) => field === document.activeElement)).toBe(true);
  // The button did nothing but move the focus to the unreadable distance: the offer still has its
  // single item.
  expect((await data()).docs[0]?.items).toHaveLength(1);
  await km.fill("37,25");
  // What can't be read in a row goes with it.
  const machine = page.getByRole("button", { name: "Maschine (Stunden × Kosten)" });
  await machine.click();
  await machine.click();
  const hours = page.locator(".cost-rows").getByLabel("Stunden");
  await hours.first().fill("acht");
  await page.locator(".cost-rows").getByRole("button", { name: "Löschen" }).first().click();
  await expect.poll(() => hours.count()).toBe(1);
  // The second row shows its own 1, not the "acht" of the deleted one; unreadable text must not
  // slide over to the row that takes its place.
  expect(await hours.inputValue()).toBe("1");
  // Two clicks must leave one travel item. The comparison below also checks the length, so a third
  // item would fail it.
  await take.dblclick();
  const { docs, calcs } = await data();
  expect(docs[0]?.items).toMatchObject([{}, { name: "Anfahrt / Fahrtkosten", qty: 2 }]);
  // The 1,5 trips were rounded to 2, and typing a distance ended its automatic calculation. The
  // full 37.25 is stored although the list shows 37,3.
  expect(calcs.o).toMatchObject({ km: 37.25, kmAuto: false, trips: 2 });
  await go("/kosten");
  expect(await page.locator("tbody tr").innerText()).toContain("37,3 km");
  expect(await page.locator(".table-foot").innerText()).toContain("Summe berechneter Aufträge");

  await page.evaluate(() => KX.app.setLang("fr").then(() => KX.app.go("/kosten/o")));
  const taken = page.getByRole("button", { name: "Reprendre les frais de trajet" });
  expect(await taken.evaluate((own) => own.scrollWidth - own.clientWidth)).toBe(0);
});

test("the weather is asked once an hour, with nothing but a coordinate, and its failure is no weather", async () => {
  const asked: string[] = [];
  // The handler reads this at each request, so changing it later makes the next answers fail.
  let status = 200;
  await page.route("https://api.brightsky.dev/**", (route) => {
    asked.push(route.request().url());
    // The query's last_date is the day after the one asked for, so the answer also holds a record
    // of the following midnight. That one must be dropped, or a second day would appear.
    const record = { timestamp: "2026-03-05T08:00:00+01:00", temperature: -0.4, icon: "rain" };
    return route.fulfill({
      status,
      json: { weather: [record, { ...record, timestamp: "2026-03-06T00:00:00+01:00" }] },
      headers: { "Access-Control-Allow-Origin": "*" },
    });
  });
  const ask = (zip: string) =>
    page.evaluate((zip) => KX.weather.forPlz(zip, "2026-03-05", "2026-03-05"), zip);
  // −0.4 has to come out as plain 0, where Math.round alone gives −0. The postcode is understood
  // with its country prefix, and the same place without it is answered from memory.
  expect(await ask("D-22149")).toMatchObject([{ date: "2026-03-05", tmin: 0, cond: "rain" }]);
  expect(await ask("22149")).toHaveLength(1);
  status = 500;
  expect([await ask("80331"), await ask("99999")]).toEqual([null, null]);
  // Four questions, two requests: one for 22149 in both spellings, and only one for the last two
  // postcodes.
  expect(asked).toHaveLength(2);
  expect(asked[0]).toMatch(
    /\/weather\?lat=53\.\d\d&lon=10\.\d\d&date=2026-03-05&last_date=2026-03-06&tz=Europe%2FBerlin$/,
  );
  // In France the same digits mean another place, so the German answer kept a moment ago must not
  // be given again.
  await page.evaluate(() => KX.region.set("FR"));
  expect(await ask("22149")).toBeNull();
});
