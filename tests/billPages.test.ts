// Supplier bills in the built page: their list and pages, payments from bank files, and the tax advisor's export.

import { execFileSync } from "node:child_process";
import { expect, test } from "vitest";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import type { Cents } from "../src/core/base/money.ts";
import type { Bill } from "../src/core/bills/bill.ts";
import { bill, customer, invoice, work } from "../src/core/documents/fixtures.ts";
import { pdf } from "../src/core/documents/render/index.ts";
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
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Nothing is loaded by this line: `KX` exists in the page alone. Callbacks handed to
 * `page.evaluate` run there and may use it, while the same name in code that runs in Node would
 * throw a ReferenceError.
 */
declare const KX: Kx;

useFirm();

/**
 * Amounts are cents, so `payment(5000)` stands for 50,00. The id is made of the amount: two
 * payments of one bill need different amounts, or they share an id.
 */
const payment = (amount: number, by = "Bar", date = "2026-03-20") => ({
  ...{ id: `paid ${amount}`, date, amount: amount as Cents, by },
  ...{ note: "", doc: "" },
});
/**
 * Meant to be spread over a fixture. It replaces the whole `book` object, and as one shared
 * constant it must not be changed by a test.
 */
const booked: Pick<Bill, "book"> = { book: { st: "verbucht", date: "2026-04-01", by: "", at: 1 } };
/**
 * Asks for the data anew at each call. Call it after the action that is tested; a list fetched
 * before doesn't show what the page has changed since.
 */
const bills = async () => (await data()).bills as Bill[];
/**
 * Gives undefined when no bill has this id, which is why the callers write `?.` before they look
 * at a field.
 */
const stored = async (id: string) => (await bills()).find((bill) => bill.id === id);
/**
 * Playwright compares such a text without regard to case and is content with a part of it.
 * "Bezahlt" would therefore find "Unbezahlt" too; whoever needs that chip has to match it exactly.
 */
const chip = (name: string) => page.locator(".chips").getByText(name).click();
/**
 * Without `exact` a name would match each item that contains it, whatever its case.
 */
const pick = (name: string) => page.getByRole("menuitem", { name, exact: true }).click();

test("the list: months with their sums, and what is chosen is deleted with what belongs to it", async () => {
  // Due in 2099, so that this bill isn't overdue on the day the test runs and the euro sums can be
  // compared as fixed texts.
  const open = bill({ id: "open", supplier: EVIL, date: "2026-03-10", due: "2099-01-01" });
  await fill(
    {
      bills: [
        open,
        bill({
          id: "credit",
          supplier: "Rückgabe",
          kind: "gutschrift",
          ref: "open",
          gross: 1900 as Cents,
        }),
        bill({
          id: "francs",
          supplier: "Suisse",
          cur: "CHF",
          date: "2026-02-01",
          due: "2026-02-20",
        }),
        bill({ id: "booked", supplier: "Alt", date: "2026-02-02", ...booked }),
      ],
    },
    "/eingang",
  );
  // Before "Alle" is chosen the credit note is missing: March has one bill. February holds one
  // bill in euros and one in francs, and their sums stand side by side, since amounts of different
  // currencies must not be added.
  expect(await texts("tr.group td:first-child")).toEqual([
    "März 2026 · 1 Rechnung · 119,00\u00a0€",
    "Februar 2026 · 2 Rechnungen · 119,00\u00a0€ · 119,00\u00a0CHF",
  ]);
  // Now the credit note counts as well and lowers its month: 119,00 − 19,00 = 100,00. The click
  // only starts the new drawing of the list, hence the polling.
  await chip("Alle");
  await expect
    .poll(() => texts("tr.group td:first-child"))
    .toContain("März 2026 · 2 Rechnungen · 100,00\u00a0€");
  // Euros: 119,00 + 119,00 − 19,00 = 219,00. The bill in francs was due on 2026-02-20, so its
  // whole open amount is also named as overdue.
  expect(await texts(".table-foot .sum > span")).toEqual([
    "Summe: 219,00\u00a0€ · Bezahlt: 0,00\u00a0€ · Offen: 219,00\u00a0€",
    "Summe: 119,00\u00a0CHF · Bezahlt: 0,00\u00a0CHF · Offen: 119,00\u00a0CHF · davon überfällig 119,00\u00a0CHF",
  ]);

  // From the first row two steps lead to the third, over the heading of February. That row is
  // "Alt" of 2 February, because later dates come first and "Suisse" is of 1 February.
  await page.locator("tbody tr[data-row]").first().focus();
  for (const key of ["ArrowDown", "ArrowDown"]) await page.keyboard.press(key);
  expect(await page.evaluate(() => document.activeElement?.textContent)).toContain("Alt");

  // Four rows are shown, yet three get chosen: the booked bill stays out, and so it also survives
  // the deletion below.
  await page.getByLabel("Alle angezeigten auswählen").check();
  await page.getByText("3 Eingangsrechnungen ausgewählt").waitFor();
  // The filter hides the credit note, and what is hidden leaves the selection. Otherwise somebody
  // would delete a bill he doesn't see.
  await chip("Unbezahlt");
  await page.getByText("2 Eingangsrechnungen ausgewählt").waitFor();
  // Back in the full list the credit note is visible again but not chosen again, so the number
  // stays at two.
  await chip("Alle");
  await page.getByText("2 Eingangsrechnungen ausgewählt").waitFor();
  await button("Löschen").click();
  await dialog().getByText(EVIL).waitFor();
  await press("Löschen");
  await expect.poll(toasts).toEqual(["2 Eingangsrechnungen gelöscht."]);
  // The credit note pointed to the deleted bill "open". Its `ref` must be emptied along with the
  // deletion, or it would refer to a bill that no longer exists.
  expect((await bills()).map(({ id, ref }) => [id, ref])).toEqual([
    ["credit", ""],
    ["booked", ""],
  ]);
});

test("a filter goes with the last bill it was for, and doesn't come back by itself", async () => {
  const gone = bill({ id: "gone", cat: "Gerüst", date: "2026-02-03" });
  await fill({ bills: [gone, bill({ id: "kept" })] }, "/eingang");
  const rows = () => page.locator("tr[data-row]").count();
  // Changes the bills past the interface, in the page's own data, and saves them. If no firm were
  // loaded, the bills would go into a throwaway object and the polls that follow would fail.
  const setBills = (bills: readonly Bill[]) =>
    page.evaluate((bills) => {
      Object.assign(KX.S.data ?? {}, { bills });
      KX.session.save();
    }, bills);
  // Both bills are fetched before the first change, so that the removed one can be put back from
  // here.
  const all = await bills();
  // Either filter fits the bill "gone" alone. A pass ends with both rows shown and no filter set,
  // which the next pass takes as its beginning.
  for (const [label, value] of [
    ["Ausgabenkategorie", "Gerüst"],
    ["Zeitraum", "Februar 2026"],
  ] as const) {
    await page.getByLabel(label).selectOption(value);
    await expect.poll(rows).toBe(1);
    // With "gone" its category and its month leave the data. A filter that stayed set would now
    // show no row; it has to fall back to the empty choice, which shows the remaining bill.
    await setBills(all.filter(({ id }) => id === "kept"));
    await expect.poll(() => page.getByLabel(label).inputValue()).toBe("");
    expect(await rows()).toBe(1);
    // The bill returns and both rows must appear. If the old choice had merely been hidden, it
    // would take hold again here and leave one row.
    await setBills(all);
    await expect.poll(rows).toBe(2);
  }
});

test("what waits is shown whatever was searched before; who just misses a box opens nothing", async () => {
  // One bill waits for its check, the other has the category that is filtered for. The filter
  // alone thus already hides the waiting one.
  const bills = [
    bill({ book: { st: "pruefen", date: "", by: "", at: 1 } }),
    bill({ cat: "Miete" }),
  ];
  await fill({ bills }, "/eingang");
  await page.getByLabel("Ausgabenkategorie").selectOption("Miete");
  // The search fits neither bill, so the list is empty before "Anzeigen" is pressed. The button
  // has to clear both the category and the search to bring up the waiting bill.
  await page.getByPlaceholder("Suchen …").fill("nichts davon");
  await page.getByText("Keine Eingangsrechnungen für diesen Filter.").waitFor();
  await button("Anzeigen").click();
  // Two pixels from the corner of the first cell, beside the box itself. The whole cell must count
  // as the box: the click chooses the row instead of opening the bill.
  await page
    .locator("tr[data-row] td")
    .first()
    .click({ position: { x: 2, y: 2 } });
  await page.getByText("1 Eingangsrechnung ausgewählt").waitFor();
});

test("the list cuts neither names, nor numbers, nor what was paid, nor how late a bill is", async () => {
  // The date is counted back from today, so the bill is 120 days late whenever the test runs. Of
  // 3666,64 a part of 1050,00 is paid, which gives the row a rest as well as a delay to tell.
  const late = bill({
    supplier: "Werkzeug-Centrale Altona",
    number: "RE-260318-0442",
    gross: 366664 as Cents,
    due: addDays(todayISO(), -120),
    payments: [payment(105000)],
  });
  await fill({ bills: [{ ...late, cur: "CHF" }] }, "/eingang");
  // As on Windows its digits, by which columns are measured, are narrow beside its letters.
  await page.addStyleTag({ content: ':root { --font: "Nimbus Sans", Arial !important }' });
  leaveTraces();
  // The cells whose text must not be shortened: the small second lines of amounts and of the
  // overdue date, and the bill number.
  const told = page.locator("tr[data-row] :is(:is(.num, td:has(.late)) .sub, td.no)");
  const row = page.locator("tr[data-row]");
  // Measures the text itself with a Range, as the box of a cell says nothing about how far its
  // words reach. Playwright sends the function to the page as source, so it can't use variables of
  // the test. An empty cell is measured as a whole.
  const firstLine = (cell: Element) => {
    const text = document.createRange();
    text.selectNode(cell.firstChild ?? cell);
    const { right, height } = text.getBoundingClientRect();
    return { isWhole: right <= cell.getBoundingClientRect().right, height };
  };
  for (const width of [1600, 1460, 980]) {
    await page.setViewportSize({ width, height: 640 });
    // In the narrow window the second line of the amount appears, in the wide ones it is hidden.
    // `isVisible` answers at once, so the poll also waits for the layout to follow the new size.
    await expect.poll(() => row.locator(".num .sub").isVisible()).toBe(width === 980);
    // Text that is cut makes an element's content wider than its box. The texts are collected
    // rather than counted, so that a failure names what was cut.
    const cut = await told.evaluateAll((all) =>
      all.filter((one) => one.scrollWidth > one.clientWidth).map((one) => one.textContent),
    );
    expect(cut).toEqual([]);
  }
  await page.setViewportSize({ width: 1460, height: 940 });
  expect((await row.locator("td:nth-child(2)").evaluate(firstLine)).isWhole).toBe(true);
  // A height below 20 pixels means that the number stands on one line; a break would roughly
  // double it.
  await page.setViewportSize({ width: 1600, height: 940 });
  expect((await row.locator("td.no").evaluate(firstLine)).height).toBeLessThan(20);
});

test("a bill that nobody could read isn't called checked; a wrong date moves no other field", async () => {
  await fill({ bills: [bill({ id: "a", supplier: "", review: true })] }, "/eingang/a");
  // A label is found by a part of its words too, so several fields may match; the first one is
  // meant.
  const input = (label: string) => page.getByLabel(label).first();
  // February has no 31st day. The message appears under the field once Tab has left it.
  await input("Fälligkeitsdatum").fill("31.2.27");
  await page.keyboard.press("Tab");
  await page.getByText("„31.2.27“ ist kein Datum.").waitFor();
  const height = async (label: string) => (await input(label).boundingBox())?.height;
  // The message makes its own field taller. Two neighbours are compared, since a row that
  // stretches with it would pull one of them along.
  expect(await height("Ausgabenkategorie")).toBe(await height("Rechnungsnr."));
  // Without a supplier there is nothing that could be confirmed, so the button is missing. It
  // comes as soon as a name is entered.
  expect(await button("Geprüft").count()).toBe(0);
  await input("Lieferant").fill("Holz");
  await page.keyboard.press("Tab");
  await button("Geprüft").waitFor();
});

test("an amount that can't be read is neither confirmed, booked nor left unseen", async () => {
  // Two rates: no amount follows from another one.
  const amounts = { net: 10000 as Cents, vat: 1300 as Cents, gross: 11300 as Cents, unsure: true };
  const mixed = bill({ id: "a", supplier: "Kies AG", review: true, ...amounts });
  await fill({ bills: [mixed] }, "/eingang/a");
  const gross = page.getByLabel("Bruttobetrag");
  // Kept as functions, so that each way is tried on a freshly spoilt field. The order matters: the
  // last two leave the bill and bring up a question, which the loop tells by their index.
  const attempts = [
    () => button("Geprüft").click(),
    () => button("Verbucht").click(),
    // The way back of the browser leaves the cursor in its field.
    () => page.evaluate(() => history.back()),
    () => page.locator(".doc-head .back").click(),
  ];
  for (const attempt of attempts) {
    // Typed key by key, with a letter "o" in the figure. Unlike a finished entry this leaves the
    // cursor in the field, the state that each attempt has to deal with.
    await gross.selectText();
    await page.keyboard.type("12o,00");
    // The tab may be closed now.
    expect(await stored("a")).toMatchObject(amounts);
    await attempt();
    // The first two attempts are refused on the spot. The two that leave ask first, and "Weiter
    // bearbeiten" must lead back to the same field, still focused and marked as wrong.
    if (attempts.indexOf(attempt) > 1) await press("Weiter bearbeiten");
    await page.locator("input:focus[aria-invalid=true]").waitFor();
  }
  expect(await stored("a")).toMatchObject({ review: true, ...amounts, book: { st: "entwurf" } });
  // Somebody looks something up in another window, and goes on.
  await gross.selectText();
  await page.keyboard.type("12");
  // These events are only announced, the cursor really stays in the field. The program must not
  // finish the entry at "12": the next keys have to make it 1234, which is stored as 123400 cents.
  for (const type of ["blur", "focus"]) await gross.dispatchEvent(type);
  await page.keyboard.type("34");
  await page.keyboard.press("Tab");
  expect((await stored("a"))?.gross).toBe(123400);
  // Or he is away so long that the program locks itself.
  const due = page.getByLabel("Fälligkeitsdatum").first();
  // The year is left out and filled in by the program. The check below therefore looks at month
  // and day alone.
  await due.fill("7.4");
  await due.dispatchEvent("blur");
  // The field loses the cursor without a sign: a listener on the window, which hears the event on
  // its way down, stops it before the field. `blur()` fires at once, so the listener can go in the
  // next line. When the window reports its return, the program has to notice by itself that "7.4"
  // was left behind.
  await page.evaluate(() => {
    // While a window is away, no field hears that it is left.
    const silence = (event: Event) => event.stopImmediatePropagation();
    addEventListener("blur", silence, true);
    (document.activeElement as HTMLElement).blur();
    removeEventListener("blur", silence, true);
    dispatchEvent(new FocusEvent("focus"));
  });
  await expect.poll(async () => (await stored("a"))?.due).toMatch(/-04-07$/);
  await gross.fill("113");
  // What is left gives its old amounts back while the next figure is begun.
  await gross.selectText();
  await page.keyboard.type("12o,00");
  // This click leaves the unreadable gross amount, which then gets its old figure back. That must
  // not disturb the net field, where typing begins at the same time: 200,00 and 19 per cent make
  // 238,00.
  await page.getByLabel("Nettobetrag").click();
  await page.keyboard.type("200");
  await page.keyboard.press("Tab");
  expect(await stored("a")).toMatchObject({ net: 20000, gross: 23800 });
  await gross.selectText();
  await page.keyboard.type("12o,00");
  await page.locator(".doc-head .back").click();
  // The counterpart of "Weiter bearbeiten": the unreadable entry is given up, and only then the
  // list appears.
  await press("Verwerfen");
  await page.locator("tr.group").waitFor();
  await closed();
});

test("the reference to pay with can be compared with the paper, and the original can be opened beside Ruvo", async () => {
  const pay = { iban: "DE89370400440532013000", refType: "NON" as const, ref: "", uid: "" };
  // One question mark is no picture, so the page has to say that it can't be read. The file is
  // added once and given to all three bills.
  const damaged = await page.evaluate(() =>
    KX.files.add("a", new File(["?"], "a.jpg"), { cat: "original" }),
  );
  // The type of reference is the same in all three cases, so the grouping follows from the text:
  // 27 digits are set as two and then fives, letters with digits in fours, and what has hyphens
  // stays as it is written on the paper.
  for (const [ref, shown] of [
    ["210000000003139471430009017", "21 00000 00003 13947 14300 09017"],
    ["KD4711260117", "KD47 1126 0117"],
    ["RE-2026-0117", "RE-2026-0117"],
  ] as const) {
    await fill({ bills: [bill({ id: "a", pay: { ...pay, ref }, docs: [damaged] })] }, "/eingang/a");
    await page.getByText(`· Referenz ${shown}`, { exact: false }).waitFor();
  }
  await page.locator(".desk").getByText("Das Bild konnte nicht gelesen werden.").waitFor();
  await page.setViewportSize({ width: 980, height: 640 });
  const link = button("Originalrechnung ansehen");
  const ruvo = page.locator(".ruvo-open");
  // The space between the right edge of the link and the left edge of the other button. Below zero
  // they overlap; −1 also stands for one of them not being visible, so the poll goes on until both
  // are there.
  const gap = async () => {
    const [a, b] = [await link.boundingBox(), await ruvo.boundingBox()];
    return a && b ? b.x - a.x - a.width : -1;
  };
  await expect.poll(gap).toBeGreaterThanOrEqual(0);
});

test("an overdue bill is checked beside its sharp picture, also in a small window", async () => {
  const paper = pdf([{ items: [] }], { title: "Rechnung" });
  // The bytes travel into the page as plain numbers and become an array of bytes again there.
  const original = await page.evaluate(
    (bytes) => KX.files.add("a", new File([Uint8Array.from(bytes)], "a.pdf"), { cat: "original" }),
    [...paper],
  );
  const late = { due: "2026-04-01", review: true, payments: [payment(5000)] };
  await fill({ bills: [bill({ id: "a", ...late, docs: [original] })] }, "/eingang/a");
  const picture = page.locator("canvas.original");
  // Sharp means one drawn pixel for each pixel of the screen. A canvas 500 wide on a screen of
  // ratio 2 has to hold 1000 pixels; one that was merely stretched keeps its old width.
  const isSharp = () =>
    picture.evaluate((canvas: HTMLCanvasElement) => {
      return canvas.width === Math.round(canvas.clientWidth * devicePixelRatio);
    });
  await expect.poll(isSharp).toBe(true);
  // The small window hides the picture, and the button brings it back in another width. It has to
  // be drawn anew for that width, or the second check of sharpness fails.
  await page.setViewportSize({ width: 980, height: 640 });
  await picture.waitFor({ state: "hidden" });
  await button("Originalrechnung").click();
  await picture.waitFor();
  await expect.poll(isSharp).toBe(true);

  expect(await texts(".states > *")).toEqual(["Überfällig", "Prüfung ausstehend", "Entwurf"]);
  // Checking takes away its own state and nothing else: the bill stays overdue and a draft, and
  // its part payment is kept.
  await button("Geprüft").click();
  await expect.poll(() => texts(".states > *")).toEqual(["Überfällig", "Entwurf"]);
  expect(await stored("a")).toMatchObject({ review: false, payments: [{ amount: 5000 }] });
});

test("a click on its badge says how a bill stands", async () => {
  // 50,00 and 69,00 together cover the 119,00, so the bill counts as paid.
  const paid = [payment(5000), payment(6900, "Firmenkonto", "2026-03-25")];
  const bills = [
    bill({ id: "a", payments: paid, createdAt: 2 }),
    bill({ id: "b", gross: 0 as Cents, rate: 8.1, createdAt: 1 }),
  ];
  await fill({ bills }, "/eingang");
  await chip("Alle");
  // Bound at both ends, as "Bezahlt" would otherwise also be found in "Unbezahlt".
  const badge = (name: string) =>
    page.locator("button.badge", { hasText: new RegExp(`^${name}$`) });
  await badge("Bezahlt").click();
  await pick("Unbezahlt");
  await dialog().getByText("Die 2 erfassten Zahlungen werden gelöscht.").waitFor();
  // Being unpaid isn't stored as a mark of its own here: the state changes because the payments
  // are removed, which is why the question names how many.
  await press("Unbezahlt");
  await expect.poll(async () => (await stored("a"))?.payments).toEqual([]);

  // By now both bills carry this badge. The last one belongs to "b", which has no amount yet.
  await badge("Unbezahlt").last().click();
  await pick("Bezahlt …");
  // With a gross amount of zero there is nothing to offer as paid, so the dialog asks for the
  // amount instead of closing.
  await press("Bezahlt");
  await dialog().getByText("Bitte einen Betrag eingeben.").waitFor();
  await field("Bezahlter Betrag (brutto)").fill("50");
  await field("Bezahlt von").fill("Kreditkarte");
  await press("Bezahlt");
  await closed();
  // What was paid becomes the gross amount of a bill that had none. At 8.1 per cent, 5000 / 1.081
  // is 4625 cents net, and the remaining 375 are the tax.
  expect(await stored("b")).toMatchObject({
    ...{ gross: 5000, net: 4625, vat: 375 },
    payments: [{ amount: 5000, by: "Kreditkarte" }],
  });
  await badge("Bezahlt").waitFor();
});

test("a new bill: amounts follow each other, a usual category is stored in German", async () => {
  await fill({ bills: [bill({ id: "twin", supplier: "Holz AG", number: "R 1" })] }, "/eingang");
  await button("Von Hand erfassen").click();
  // A new bill is added at the end of the list, behind "twin".
  const last = async () => (await bills()).at(-1);
  const amounts = async () => {
    const { net, vat, gross, rate } = (await last()) as Bill;
    return [net, rate, vat, gross];
  };
  // Other letter case, a blank at the end and a hyphen instead of a space: the same bill must be
  // recognised despite them, and the hint names it in its stored spelling.
  await page.getByLabel("Lieferant").fill("holz ag ");
  await page.getByLabel("Rechnungsnr.").fill("R-1");
  await page.getByText("Für Holz AG gibt es schon eine Rechnung mit der Nummer R 1").waitFor();
  await page.getByLabel("Nettobetrag").fill("100");
  expect(await amounts()).toEqual([10000, 19, 1900, 11900]);
  // The net amount stands, tax and gross follow: 7 per cent of 100,00 is 7,00.
  await page.getByLabel("USt-Satz").selectOption("7 %");
  expect(await amounts()).toEqual([10000, 7, 700, 10700]);
  // A tax amount typed by hand wins over the rate. The rate stays at 7 and only the gross follows:
  // 100,00 + 20,00.
  await page.getByLabel("USt-Betrag").fill("20");
  expect(await amounts()).toEqual([10000, 7, 2000, 12000]);
  // Now it is counted backwards: 11900 / 1.07 is 11121 cents net. The tax is 779, so that both add
  // up to the gross; 7 per cent of 11121, rounded by itself, would be 778 and leave a cent
  // missing.
  await page.getByLabel("Bruttobetrag").fill("119,00");
  expect(await amounts()).toEqual([11121, 7, 779, 11900]);

  await page.evaluate(() => KX.app.setLang("fr").then(() => KX.app.render()));
  // "Loyer" is the French word for a usual category. It is stored as "Miete", so that the bill
  // stays in its category when the language changes.
  await page.getByLabel("Catégorie de dépense").fill("Loyer");
  expect(await last()).toMatchObject({ supplier: "holz ag", cat: "Miete" });

  // Typed in the German interface it is a word of its own, shown by the same one.
  await fill({ bills: [bill({ cat: "Loyer" }), bill({ cat: "Miete" })] }, "/eingang");
  const category = page.getByLabel("Catégorie de dépense");
  const words = await category.locator("option").allTextContents();
  // Two different stored words look the same in French. They share one entry of the filter, and
  // choosing it must bring both bills.
  expect(words.filter((word) => word === "Loyer")).toHaveLength(1);
  await category.selectOption("Loyer");
  expect(await page.locator("tr[data-row]").count()).toBe(2);
});

test("amounts that nothing on the paper proves are pointed out until somebody mends or confirms them", async () => {
  await fill({ bills: [bill({ id: "read", review: true, unsure: true })] }, "/eingang/read");
  const hint = page.getByText("Die Beträge ließen sich nicht nachrechnen.");
  await hint.waitFor();
  // Correcting one amount is enough for the hint to go, and the mark is stored as settled.
  await page.getByLabel("Bruttobetrag").fill("191,00");
  await hint.waitFor({ state: "hidden" });
  expect(await stored("read")).toMatchObject({ gross: 19100, unsure: false });

  // Nobody has to change what is right; a credit note has no state that would say so.
  const credit = bill({ id: "back", kind: "gutschrift", review: true, unsure: true });
  await fill({ bills: [credit] }, "/eingang/back");
  // The second way out: the amounts stay at 119,00 and only the mark changes.
  await button("Beträge stimmen").click();
  await hint.waitFor({ state: "hidden" });
  expect(await stored("back")).toMatchObject({ gross: 11900, unsure: false });
});

test("a credit note begins like its bill, and lowers it", async () => {
  await fill({ bills: [bill({ id: "a", cur: "USD", rate: 8.1, cat: "Miete" })] }, "/eingang/a");
  await button("Gutschrift dazu").click();
  await page.getByLabel("Gehört zur Rechnung").waitFor();
  // The sign is dropped on leaving the field. That it is a credit note already says that the
  // amount is subtracted; a stored minus would turn it round once more.
  await page.getByLabel("Bruttobetrag").fill("-19");
  await page.getByLabel("Rechnungsgegenstand").click();
  expect(await page.getByLabel("Bruttobetrag").inputValue()).toBe("19,00");
  expect((await bills()).at(-1)).toMatchObject({
    ...{ kind: "gutschrift", ref: "a", supplier: "Holz Krämer GmbH" },
    ...{ cur: "USD", rate: 8.1, cat: "Miete", gross: 1900 },
  });
  await go("/eingang/a");
  // Gross amount, credit notes, payments and rest, in this order: 119,00 − 19,00 − 0,00 = 100,00.
  expect(await texts(".paid dd")).toEqual([
    "119,00\u00a0USD",
    "− 19,00\u00a0USD",
    "0,00\u00a0USD",
    "100,00\u00a0USD",
  ]);
});

test("a booked bill keeps its data; payments and receipts are still entered", async () => {
  await fill({ bills: [bill({ id: "a" })] }, "/eingang/a");
  // Pressed twice in this test. The first time locks the bill's data, the second time follows the
  // name that was entered meanwhile; the state stays booked and the name is stored with it.
  await button("Verbucht").click();
  await page.getByText("Die Rechnungsdaten sind gesperrt").waitFor();
  expect(await page.getByLabel("Lieferant").isDisabled()).toBe(true);
  expect(await button("Löschen").count()).toBe(0);
  await page.getByLabel("Verbucht von").fill("Frau Ohm");
  await button("Verbucht").click();
  expect((await stored("a"))?.book).toMatchObject({ st: "verbucht", by: "Frau Ohm" });

  // `exact` is needed, since "Betrag" is also a part of the labels of the bill's own amounts.
  await page.getByLabel("Betrag", { exact: true }).fill("50");
  await page.getByLabel("Bezahlt von").fill("Bar");
  // The row offers the rest at once, which nobody has paid.
  await button("Zahlung erfassen").focus();
  // The second Enter comes right after the first one. It must not enter the 69,00 that are offered
  // next; the comparison further down accepts a single payment of 50,00.
  for (const _ of [1, 2]) await page.keyboard.press("Enter");
  await expect.poll(() => page.getByLabel("Betrag", { exact: true }).inputValue()).toBe("69,00");
  // Waiting begins before the click, or the file dialog could open before anybody listens for it.
  const choosing = page.waitForEvent("filechooser");
  await button("Beleg").click();
  const receipt = { name: "quittung.txt", mimeType: "text/plain", buffer: Buffer.from("Danke") };
  await (await choosing).setFiles(receipt);
  await page.locator(".docbox li").waitFor();
  const { payments, docs, history } = (await stored("a")) as Bill;
  // The receipt is filed among the bill's documents, and the payment refers to it by its id.
  // Arrays are compared with their length, so this also rules out a second payment.
  expect(payments).toMatchObject([{ amount: 5000, doc: docs[0]?.id }]);
  expect(docs).toMatchObject([{ cat: "payment", name: "quittung.txt" }]);
  expect(history.at(-1)).toMatchObject({ ev: "pay", info: "50,00\u00a0€ · Bar" });

  const speak = (lang: string) =>
    page.evaluate((lang) => KX.app.setLang(lang).then(() => KX.app.render()), lang);
  await speak("sq");
  await expect.poll(() => texts(".payments th")).toContain("Dëftesa");
  // The labels used from here on are German again.
  await speak("de");

  // Taking back the booking unlocks the bill, and deleting is offered again.
  await button("Zu verbuchen").click();
  await button("Löschen").last().waitFor();
  await page.locator(".payments").getByRole("button", { name: "Löschen" }).click();
  await press("Löschen");
  await expect.poll(async () => (await stored("a"))?.payments).toEqual([]);
  // Only the payment is gone. Its receipt stays among the documents, as a paper that was filed.
  expect((await stored("a"))?.docs).toHaveLength(1);
  await page.locator(".doc-head").getByRole("button", { name: "Löschen" }).click();
  await press("Löschen");
  await page.getByText("Noch keine Eingangsrechnungen").waitFor();
});

test("the accountant sees everything and changes nothing", async () => {
  await fill({ bills: [bill({ id: "a" })] });
  await become("buchhaltung");
  await go("/eingang");
  expect(await texts(".page-head button")).toEqual(["CSV für Treuhänder / Steuerberater"]);
  await page.locator("tbody tr[data-row]").click();
  await page.getByText("Noch keine Zahlung erfasst.").waitFor();
  // Everything that could still be filled in or switched. Disabled elements are left out, so the
  // count has to be zero.
  const free = page.locator(".editor :is(input, select, textarea, .seg button):not(:disabled)");
  expect(await free.count()).toBe(0);
  expect(await texts(".editor :is(.btn, button.badge)")).toEqual([""]);
});

// ---- Bank files ----

const entry = (ref: string, dir: "CRDT" | "DBIT", amount: string, about: string) =>
  `<Ntry><Amt Ccy="EUR">${amount}</Amt><CdtDbtInd>${dir}</CdtDbtInd><BookgDt><Dt>2026-03-28</Dt></BookgDt>
   <AcctSvcrRef>${ref}</AcctSvcrRef><NtryDtls><TxDtls>${about}</TxDtls></NtryDtls></Ntry>`;
const said = (text: string) => `<RmtInf><Ustrd>${text}</Ustrd></RmtInf>`;
/**
 * Four cases in one file: a payment with the reference of a bill, written with a space; money
 * received for an invoice of one's own; a payment that only fits by its amount; and fees that
 * belong to nothing.
 */
const STATEMENT = `<Document><BkToCstmrStmt><Stmt><Acct><Id><IBAN>DE89370400440532013000</IBAN></Id></Acct>
  ${entry("1", "DBIT", "119.00", "<RmtInf><Strd><CdtrRefInf><Ref>RF18 5390</Ref></CdtrRefInf></Strd></RmtInf>")}
  ${entry("2", "CRDT", "595.00", said("RE-2026-0042"))}
  ${entry("3", "DBIT", "70.00", said("Kartenzahlung"))}
  ${entry("4", "DBIT", "1.00", said("Gebühren"))}
</Stmt></BkToCstmrStmt></Document>`;

/**
 * Returns once the file is handed over, not when it has been read. Callers have to wait for the
 * dialog or a message themselves.
 */
async function read(content = STATEMENT): Promise<void> {
  const choosing = page.waitForEvent("filechooser");
  await button("Bankdatei einlesen").click();
  const buffer = Buffer.from(content);
  await (await choosing).setFiles({ name: "konto.xml", mimeType: "text/xml", buffer });
}

test("a bank file shows in full how much pays which bill", async () => {
  const supplier = "Elektro Grosshandel Ostschweiz AG";
  const pay = { iban: "", refType: "SCOR" as const, ref: "RF185390", uid: "" };
  // Later than the booking of 28 March. Reference and amount fit, and still the row has to ask for
  // a check, because the money left before the bill was written.
  const date = "2026-04-01";
  const gross = 2345678 as Cents;
  await fill({ bills: [bill({ supplier, cur: "CHF", gross, date, pay })] }, "/eingang");
  // `replace` with a text changes the first place only, so the other three bookings stay in euros
  // and can't fit the bill in francs. One row with its three measured cells is left.
  await read(STATEMENT.replace('"EUR">119.00', '"CHF">23456.78'));
  const cells = dialog().locator(".matches td:is(:nth-child(3), :nth-child(5), :nth-child(6))");
  await expect.poll(() => cells.count()).toBe(3);
  expect(await texts(".matches .badge")).toEqual(["Prüfen: vor der Rechnung"]);
  const cut = await cells.evaluateAll((all) =>
    all.filter((one) => one.scrollWidth > one.clientWidth).map((one) => one.textContent),
  );
  expect(cut).toEqual([]);

  await page.setViewportSize({ width: 1460, height: 300 });
  const above = await dialog()
    .locator(".dialog-body")
    .evaluate((body) => {
      // The low window makes the list scroll. Asking for positions right after it forces the
      // layout, so the heading can be compared at once: at a distance of zero it stays at the top.
      body.scrollTop = 60;
      const top = (element: Element | null) => element?.getBoundingClientRect().top ?? 0;
      return top(body.querySelector("th")) - top(body);
    });
  expect(above).toBe(0);
});

test("a bank file pays bills and invoices, each once", async () => {
  const pay = { iban: "", refType: "SCOR" as const, ref: "RF185390", uid: "" };
  const bills = [bill({ id: "a", review: true, pay }), bill({ id: "b", gross: 7000 as Cents })];
  await fill({ bills, docs: [invoice({ id: "own" })] }, "/eingang");
  // Not a bank file: one message and no dialog, so the next reading starts from the same page.
  await read("<html>");
  await expect.poll(toasts).toHaveLength(1);

  await read();
  await dialog()
    .getByText("4 Buchungen gelesen (camt.053 · DE89 3704 0044 0532 0130 00).")
    .waitFor();
  // From sure to unsure: by reference, by amount and name, by amount alone. The last kind isn't
  // ticked beforehand, hence two payments are offered out of three rows.
  expect(await texts(".matches .badge")).toEqual([
    "Referenz",
    "Betrag und Name",
    "Prüfen: nur Betrag",
  ]);
  await dialog().getByText("1 Buchung ohne Zuordnung").waitFor();
  await press("2 Zahlungen übernehmen");
  await expect.poll(toasts).toContain("2 Zahlungen übernommen.");
  await closed();
  // The reference and the amount agree with the bank, so taking over the payment also settles the
  // open check of the bill.
  expect(await stored("a")).toMatchObject({
    review: false,
    payments: [
      { date: "2026-03-28", amount: 11900, by: "Bank ··3000", note: "Bankdatei · RF185390" },
    ],
  });
  const [own] = (await data()).docs;
  expect(own?.payments).toMatchObject([
    { amount: 59500, method: "Überweisung", note: "Bankdatei" },
  ]);

  // The same file again: two bookings are remembered and left out. The third was offered but not
  // taken, so it must come back, and with nothing ticked the button is disabled.
  await read();
  await dialog().getByText("2 waren schon eingelesen.").waitFor();
  expect(await texts(".matches .badge")).toEqual(["Prüfen: nur Betrag"]);
  expect(await dialog().getByText("0 Zahlungen übernehmen").isDisabled()).toBe(true);

  await dialog().getByRole("checkbox").check();
  // As if another window had taken over booking 3 while this dialog is open. The program has to
  // look at the remembered numbers again when the button is pressed, or the bill would be paid
  // twice.
  await page.evaluate(() => void KX.S.data?.bankSeen?.push("3"));
  await press("1 Zahlung übernehmen");
  await closed();
  expect((await stored("b"))?.payments).toEqual([]);
});

test("a long bank file is seen to its end", async () => {
  const numbers = Array.from({ length: 40 }, (_, i) => `${i + 101}`);
  const bills = numbers.map((number) => {
    const pay = { iban: "", refType: "SCOR" as const, ref: number, uid: "" };
    return bill({ id: number, number, supplier: "Ott", pay });
  });
  await fill({ bills }, "/eingang");
  const slip = (ref: string) =>
    `<RmtInf><Strd><CdtrRefInf><Ref>${ref}</Ref></CdtrRefInf></Strd></RmtInf>`;
  // The numbers 101 to 140 serve as bank number, reference and bill number at once, so each
  // booking finds exactly its own bill.
  const entries = numbers.map((ref) => entry(ref, "DBIT", "119.00", slip(ref)));
  await read(`<Document><BkToCstmrStmt>${entries.join("")}</BkToCstmrStmt></Document>`);
  await dialog().getByText("40 Zahlungen übernehmen").waitFor();
  await dialog()
    .locator(".dialog-body")
    .evaluate((body) => body.scrollTo(0, body.scrollHeight));
  // The number of the last bill. It has to be there once the list is scrolled to its end.
  await dialog().getByText("140").waitFor();
});

test("what was paid, changed or deleted meanwhile is neither booked nor remembered", async () => {
  const pay = { iban: "", refType: "SCOR" as const, ref: "RF185390", uid: "" };
  const bills = [bill({ id: "a", pay }), bill({ id: "b", gross: 7000 as Cents })];
  await fill({ bills, docs: [invoice({ id: "own" })], bankSeen: [] }, "/eingang");
  await read();
  // Ticks the row that fits by amount alone, so that three payments are on their way.
  await dialog().getByRole("checkbox").last().check();
  // Three reasons to refuse, behind the back of the open dialog: a bill turned into a credit note,
  // one whose amount is now zero, and a cancelled invoice. The error ends the test if one of them
  // isn't there, as it would otherwise prove nothing.
  await page.evaluate(() => {
    const [a, b] = KX.S.data?.bills ?? [];
    const [own] = KX.S.data?.docs ?? [];
    if (!a || !b || !own) throw new Error("Something is missing.");
    a.kind = "gutschrift";
    b.gross = 0 as Cents;
    own.status = "storniert";
  });
  await press("3 Zahlungen übernehmen");
  await expect
    .poll(toasts)
    .toEqual([expect.stringContaining("3 Zahlungen nicht übernommen: Die Rechnungen wurden")]);
  await closed();
  // Refused bookings must not be remembered. They would be skipped at the next reading, and the
  // payments would be lost.
  expect((await data()).bankSeen).toEqual([]);
  expect(((await data()).bills ?? []).flatMap(({ payments }) => payments)).toEqual([]);
});

// ---- The tax advisor's export ----

test("the tax advisor gets bookings and invoices of a period in one file", async () => {
  const cust = customer({ id: "baum" });
  const docs = [
    invoice({ id: "a", cust }),
    // Imported from elsewhere.
    invoice({
      cust: { ...cust, id: "old", number: undefined, zip: 79098 } as never,
      number: 43 as never,
      items: [work(1)],
    }),
  ];
  await fill({ docs, customers: [cust] }, "/rechnungen");
  // The dialog is reached from two places. Its link leads to the settings, where the second button
  // stands, so the passes need no navigation between them.
  for (const name of ["DATEV-Export", "DATEV-Export erstellen"]) {
    await button(name).click();
    await press("Einstellungen → DATEV & Steuerberater");
    await closed();
  }
  await go("/rechnungen");
  await button("DATEV-Export").click();
  await press("ZIP erstellen");
  await expect.poll(toasts).toEqual([expect.stringContaining("Beraternummer fehlt")]);

  // Set while the dialog is open: it has to look up the settings when it is pressed, not when it
  // was opened.
  await page.evaluate(() => {
    Object.assign(KX.S.data?.settings.datev ?? {}, { berater: "29098", mandant: "55003" });
    Object.assign(KX.S.data?.settings.einvoice ?? {}, { format: "pdf" });
  });
  // A wrong date is typed before each choice, and the choice has to replace it. "lastMonth" comes
  // twice, because choosing the same period again must work as well.
  for (const period of ["lastQuarter", "lastMonth", "lastMonth"]) {
    await field("von").fill("32.12.2026");
    await press("ZIP erstellen");
    await page.getByText("„32.12.2026“ ist kein Datum.").waitFor();
    await field("Zeitraum").selectOption(period);
    await expect.poll(() => field("von").inputValue()).toMatch(/^01\./);
  }
  await field("von").fill("01.03.2026");
  await field("bis").fill("31.03.2026");
  expect(await field("Zeitraum").inputValue()).toBe("custom");
  // 596,19 is made of 595,00 for the usual invoice and 1,19 for the imported one.
  await expect
    .poll(() => texts(".summary dd"))
    .toEqual(["2", "2", "596,19\u00a0€ / 0,00\u00a0€", "1", "SKR 03"]);
  const downloading = page.waitForEvent("download");
  await press("ZIP erstellen");
  const file = await downloading;
  expect(file.suggestedFilename()).toMatch(/^DATEV_.+_2026-03-01_2026-03-31\.zip$/);
  await closed();
  // Needs the program `unzip` on the machine. With `-Z1` it prints the names alone, one on each
  // line, so their order in the archive is compared too.
  const names = execFileSync("unzip", ["-Z1", await file.path()], { encoding: "utf8" });
  expect(names.trim().split("\n")).toEqual([
    "EXTF_Buchungsstapel_2026-03-01_2026-03-31.csv",
    "EXTF_Debitoren_2026-03-01_2026-03-31.csv",
    "Rechnungsausgangsbuch_2026-03-01_2026-03-31.csv",
    "Belege/Rechnung_43_Miriam_Baum.pdf",
    "Belege/Rechnung_RE-2026-0042_Miriam_Baum.pdf",
    "Hinweise_fuer_den_Steuerberater.txt",
  ]);
  const sheet = ["-p", await file.path(), "Hinweise*"];
  expect(execFileSync("unzip", sheet, { encoding: "utf8" })).toContain("die Rechnungen als PDF.");
  // The period of this export is remembered. The warning below rests on it: 31 March lies in both
  // periods, so its bookings would reach the tax advisor twice.
  expect((await data()).settings.datev.last).toMatchObject({ from: "2026-03-01", invoices: 2 });
  await button("DATEV-Export").click();
  await field("von").fill("31.03.2026");
  await field("bis").fill("30.04.2026");
  const notice = dialog().getByText("beim Steuerberater nicht doppelt importieren");
  await notice.waitFor();
  // The notice goes with the press, the button stays.
  await field("von").fill("1.4.26");
  await button("ZIP erstellen").hover();
  // Pressing and letting go are done apart. The press leaves the field, the notice vanishes and
  // the dialog gets shorter; if the button moved away from under the mouse, no click would come
  // about and the message below would be missing.
  await page.mouse.down();
  await notice.waitFor({ state: "detached" });
  await page.mouse.up();
  await expect.poll(toasts).toContain("In diesem Zeitraum gibt es keine Rechnungen.");
  await page.keyboard.press("Escape");
  await closed();
});
