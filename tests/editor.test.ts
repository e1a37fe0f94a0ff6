// Offers and invoices are written in the real page: by keyboard, in three countries, while others change the same data.

import { execFileSync } from "node:child_process";
import { readdirSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { CountryCode } from "../src/core/base/money.ts";
import { uid } from "../src/core/base/records.ts";
import { emptyData, newItem } from "../src/core/data/index.ts";
import type { Doc, Item, OnlineOffer } from "../src/core/documents/doc.ts";
import { customer, firm, invoice, offer } from "../src/core/documents/fixtures.ts";
import { type Kx, PASSWORD, setUpFirm, topDialog } from "./page.ts";
import { startProgram } from "./program.ts";
import { fill, lookAt, page, useFirm } from "./screen.ts";

/**
 * This only tells the compiler about a global that lives in the browser page. Code here can reach
 * it solely inside callbacks such as those of `page.evaluate`, which run over there. `docs` is
 * added to `Kx` because one test replaces the online links through it.
 */
declare const KX: Kx & { docs: typeof import("../src/app/sales/documents/index.ts") };

useFirm();

const anna = customer({ id: "anna", salutation: "Frau", firstName: "Anna", lastName: "Alder" });
const data = emptyData("bau");
/**
 * The given fields are spread last, so they win over what `newItem` fills in. An item made this
 * way is complete even if a test names just its price.
 */
const position = (fields: Partial<Item>): Item => ({ ...newItem(data), ...fields });

/**
 * Both fields may be left out: without `docs` the firm starts with no documents, and without
 * `land` the choice is left to `firm`.
 */
interface Firm {
  docs?: readonly Doc[];
  land?: CountryCode;
}

/** A firm with one customer, opened at an address. */
async function openFirm(address: string, { docs = [], land }: Firm = {}): Promise<Page> {
  // Anna is the one customer, so tests that change `customers[0]` inside the page are changing
  // her.
  const records = { settings: firm(land), catalog: data.catalog, customers: [anna] };
  await fill({ ...records, docs: [...docs] }, address);
  // The head of a document is awaited, so the address has to lead to a document or a new one. With
  // a list or a settings page this would run into the timeout.
  await page.waitForSelector(".doc-head");
  return page;
}

/**
 * Reads what the page holds in memory, not what an input shows: unsaved typing is not in it. The
 * result is a copy sent over from the browser, so changing it here changes nothing there.
 */
const stored = (page: Page): Promise<Doc[]> => page.evaluate(() => KX.S.data?.docs ?? []);
/**
 * Names the focused element by its `aria-label`, then by the `span` in its label, then by the
 * whole label, and last by its own text. That way one function serves both fields ("Betreff") and
 * buttons ("Position").
 */
const focused = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const { activeElement } = document;
    const label = (activeElement as HTMLInputElement | null)?.labels?.[0];
    const name = label?.querySelector("span")?.textContent ?? label?.textContent;
    return activeElement?.ariaLabel ?? name ?? activeElement?.textContent ?? "";
  });

/**
 * The keys go out one after the other, each awaited. A word spread into the call, as in
 * `..."mois"`, is therefore pressed letter by letter.
 */
async function press(page: Page, ...keys: string[]): Promise<void> {
  for (const key of keys) await page.keyboard.press(key);
}

/** Opens one of the lines above the positions. */
async function unfold(page: Page, title: string): Promise<void> {
  await page.locator(".fold summary h2", { hasText: title }).click();
}

/** Tab by Tab, as somebody without a mouse gets there. */
async function tabTo(page: Page, name: string): Promise<void> {
  // The focus is compared before Tab is pressed, so a name that already has it costs no key. The
  // limit turns an unreachable name into a clear error instead of an endless walk round the page.
  for (let i = 0; i < 60; i++) {
    if ((await focused(page)) === name) return;
    await press(page, "Tab");
  }
  throw new Error(`"${name}" is not reached by Tab.`);
}

test("an offer is written, saved and turned into an invoice without the mouse", async () => {
  const page = await openFirm("/neu/angebot");
  // `keyboard.type` writes to whatever has the focus, so the first letters would be lost if they
  // came before the search field has it.
  await page.waitForFunction(() => document.activeElement?.id === "cust-search");
  await page.keyboard.type("alder");
  await press(page, "Enter");
  expect(await focused(page)).toBe("Betreff");
  await page.keyboard.type("Flur streichen");
  await tabTo(page, "Position");
  await press(page, "Enter");
  expect(await focused(page)).toBe("Bezeichnung");

  // A service from the catalog, with its price; then a position of the user's own.
  await page.keyboard.type("wandfliesen");
  // Enter has to take a hit, because the price and the unit checked further down come from the
  // catalog. It is therefore held back until the list is there.
  await page.waitForSelector(".hits");
  await press(page, "Enter");
  expect(await focused(page)).toBe("Menge");
  await page.keyboard.type("12,5");
  await press(page, "Tab");
  expect(await focused(page)).toBe("Einheit");
  await press(page, "Tab");
  expect(await focused(page)).toBe("Einzelpreis €");
  // Enter in the price field starts the next position with the focus in its name; "Anfahrt" is
  // typed straight into it.
  await press(page, "Enter");
  await page.keyboard.type("Anfahrt");
  // From the name it takes two Tabs to the quantity, since one other stop lies between them. After
  // that one Tab each leads to unit and price.
  await press(page, "Tab", "Tab");
  await page.keyboard.type("2");
  await press(page, "Tab");
  await page.keyboard.type("Fahrt");
  await press(page, "Tab");
  await page.keyboard.type("32");
  // The price field is not left before saving, so the 32 expected below shows that the key also
  // takes over the figure still being typed.
  await press(page, "Control+s");
  await page.waitForSelector(".toast");

  const [saved] = await stored(page);
  // `toMatchObject` ignores extra fields but compares the length of arrays. A third, empty
  // position left behind by the keyboard would fail here.
  expect(saved).toMatchObject({
    number: expect.stringMatching(/^AN-\d{4}-0001$/),
    subject: "Flur streichen",
    cust: { lastName: "Alder" },
    items: [
      { name: "Wandfliesen verlegen", qty: 12.5, unit: "m²", price: 57 },
      { name: "Anfahrt", qty: 2, unit: "Fahrt", price: 32 },
    ],
  });
  // Saving moved neither the focus nor the screen.
  expect(await focused(page)).toBe("Einzelpreis €");
  expect(await page.evaluate(() => location.hash)).toBe(`#/dokument/${saved?.id}`);

  await page.evaluate((id) => KX.app.go(`/neu/rechnung?von=${id}`), saved?.id);
  // Being attached is enough, as the text need not be visible to show that the new invoice has
  // been filled from the offer.
  await page.waitForSelector("text=aus Angebot", { state: "attached" });
  await press(page, "Control+s");
  // The second document has to be stored and numbered before both are read. The offer keeps its
  // place at index 0 and the invoice comes after it.
  await page.waitForFunction(() => KX.S.data?.docs[1]?.number);
  const [accepted, made] = await stored(page);
  expect(accepted).toMatchObject({ status: "angenommen", invoiceId: made?.id });
  expect(made).toMatchObject({
    type: "rechnung",
    sourceId: saved?.id,
    items: saved?.items.map(({ name }) => ({ name })),
  });
});

test("a customer who is new is entered from within the offer, in the place of the one before", async () => {
  const addr = { company: "Hausverwaltung Nord", city: "Kiel" };
  // The offer carries two things that belong to Anna's case, another address and French. Both have
  // to go when the customer is replaced.
  const doc = offer({ id: "offer", cust: anna, addrUse: "other", addr, lang: "fr" });
  const page = await openFirm("/dokument/offer", { docs: [doc] });
  await page.getByText("Hausverwaltung Nord Kiel").waitFor();
  await unfold(page, "Kunde");
  await page.waitForSelector("#doc-recipient >> text=Kiel");
  // Now Anna's own record says French as well as the offer. The German "Herr Muster" at the end
  // shows that the new customer inherits the language from neither.
  await page.evaluate(() => Object.assign(KX.S.data?.customers[0] ?? {}, { lang: "fr" }));
  await page.click("#cust-change");
  await page.waitForSelector("#cust-search:focus");
  // Nobody of this name is in the firm, so Enter leads to the dialog for a new customer, with the
  // name already taken over.
  await page.keyboard.type("Max Muster");
  await press(page, "Enter");
  await page.getByRole("dialog").getByRole("button", { name: "Speichern" }).click();
  await page.waitForSelector('.fold .says >> text="Max Muster"');
  expect(await focused(page)).toBe("Betreff");
  // The other address was the other customer's, and so was the language.
  expect(await page.locator("#doc-recipient").count()).toBe(0);
  expect(await page.locator(".greeting").textContent()).toContain("Herr Muster");
});

// The totals are 1234.50 plus tax, rounded to cents: 1234.50 × 1.19 = 1469.055 gives 1.469,06, ×
// 1.081 = 1334.4945 gives 1'334.49, and × 1.2 gives 1 481,40. `point` is what "2.000" becomes: two
// thousand where the point groups digits, but two in Switzerland, where it starts the decimals.
test.each([
  { land: "DE", price: "1.234,50", total: "1.469,06\u00a0€", point: "2.000,00" },
  { land: "CH", price: "1'234.50", total: "CHF\u00a01'334.49", point: "2.00" },
  { land: "FR", price: "1\u00a0234,50", total: "1\u00a0481,40\u00a0€", point: "2\u00a0000,00" },
] as const)("figures in $land are read back as they are shown", async (expected) => {
  const items = [position({ price: 1, vat: { DE: 19, CH: 8.1, FR: 20 }[expected.land] })];
  const page = await openFirm("/dokument/offer", {
    docs: [offer({ id: "offer", cust: anna, items })],
    land: expected.land,
  });
  const price = page.locator(".price input");
  // Returns what the field shows after it has been left, because the figure is put into the
  // country's form on leaving, not while it is typed.
  const type = async (text: string) => {
    await price.click();
    // The first click takes the whole figure.
    await page.keyboard.type(text);
    await press(page, "Tab");
    return price.inputValue();
  };
  expect(await type("1234,5")).toBe(expected.price);
  // The formatted figure is typed back in, with its apostrophe or no-break space. If the reader
  // didn't know the writer's own separators, the price would change just by being retyped.
  expect(await type(expected.price)).toBe(expected.price);
  const shown = await page.locator("#doc-total").textContent();
  // White space is dropped on both sides, so this checks digits and separators but not which kind
  // of space stands between them.
  expect(shown?.replaceAll(/\s/g, "")).toBe(expected.total.replaceAll(/\s/g, ""));
  expect(await type("2.000")).toBe(expected.point);
  // Taken after "2.000" was accepted. The comparison at the end then shows that unreadable text
  // leaves the last readable total standing instead of counting as zero.
  const before = await page.locator("#doc-total").textContent();
  expect(await type("nichts")).toBe("nichts");
  await press(page, "Control+s");
  await page.getByText("„nichts“ ist keine Zahl.").waitFor();
  // The refused save has to lead back to the price that caused it, although the focus had moved on
  // with Tab.
  expect(await page.evaluate(() => document.activeElement?.closest(".price") !== null)).toBe(true);
  expect(await page.locator("#doc-total").textContent()).toBe(before);
  expect(await page.locator(".toast").count()).toBe(0);
});

test("dates end right however they are typed, and what follows them follows", async () => {
  // The service date equals the invoice date, and the due date is left to the fixture. That is the
  // starting point from which both are expected to move along with the invoice date.
  const bill = {
    id: "bill",
    status: "entwurf",
    cust: anna,
    date: "2026-03-14",
    serviceDate: "2026-03-14",
  } as const;
  const page = await openFirm("/dokument/bill", { docs: [invoice(bill)] });
  // A press on a date leads to its field.
  await page.locator(".says").getByText("fällig am").last().click();
  // Polled because the focus may arrive a moment after the click has returned.
  await expect.poll(() => focused(page)).toBe("Fällig am");
  const day = (label: string) => page.getByLabel(label, { exact: true });
  const shown = async () => [
    await day("Rechnungsdatum").inputValue(),
    await day("Fällig am").inputValue(),
    await page.locator(".service input").inputValue(),
  ];
  await day("Rechnungsdatum").click();
  await press(page, "Control+a");
  await page.keyboard.type("01.02.2027", { delay: 5 });
  // Read without leaving the field: a date typed in full takes effect at once. The due date keeps
  // its 14 days, from 1 to 15 February, and the service date moves to the same day.
  expect(await shown()).toEqual(["01.02.2027", "15.02.2027", "01.02.2027"]);
  await day("Fällig am").click();
  await press(page, "Control+a");
  await page.keyboard.type("5.3.27");
  await press(page, "Tab");
  // 5 March is set by hand and matches no term on offer, so the select falls to -1. Choosing "7
  // Tage" below counts from the invoice date again: 1 February plus 7 is 8 February.
  expect(await page.getByLabel("Zahlungsziel").inputValue()).toBe("-1");
  await page.getByLabel("Zahlungsziel").selectOption({ label: "7 Tage" });
  expect((await shown())[1]).toBe("08.02.2027");

  await day("Rechnungsdatum").fill("");
  await press(page, "Tab");
  // An emptied invoice date comes back as it was on leaving the field, and the two dates that
  // depend on it have not moved in between.
  expect(await shown()).toEqual(["01.02.2027", "08.02.2027", "01.02.2027"]);

  // Saving by key takes a date as it stands, and typing goes on in its field.
  await day("Fällig am").click();
  await press(page, "Control+a");
  await page.keyboard.type("9.3.27");
  await press(page, "Control+s");
  await page.waitForSelector(".toast");
  expect((await stored(page))[0]?.dueDate).toBe("2027-03-09");
  expect(await focused(page)).toBe("Fällig am");
});

test("no invoice goes out while one of its prices can't be read", async () => {
  // It has to be a draft, since the fields of an issued invoice are locked and its price could not
  // be filled.
  const docs = [invoice({ id: "bill", cust: anna, status: "entwurf" })];
  const page = await openFirm("/dokument/bill", { docs });
  const price = page.getByLabel("Einzelpreis €");
  for (const name of ["PDF", "Drucken", "Als „versendet“ markieren"]) {
    // Filled anew in each round, so that every button meets the unreadable price by itself. "12
    // 50" is no number because the space doesn't group thousands.
    await price.fill("12 50");
    await page.getByRole("button", { name, exact: true }).click();
    // The button's name is compared along with the focus so that a failure tells which of the
    // three let the invoice through.
    expect([name, await focused(page)]).toEqual([name, "Einzelpreis €"]);
  }
  const [bill] = await stored(page);
  expect([bill?.status, bill?.history]).toEqual(["entwurf", []]);

  // Somebody else sends it meanwhile: then the field is locked, and what stands in it holds up nothing.
  await page.evaluate(() => {
    // Stands in for a colleague: the stored invoice is changed behind the editor's back, and
    // `save` makes the change known. The price field still holds "12 50" at this point.
    Object.assign(KX.S.data?.docs[0] ?? {}, { status: "offen" });
    KX.session.save();
  });
  await page.waitForSelector("text=schreibgeschützt");
  // Listening starts before the click; a download that begins at once would otherwise be missed.
  // It is awaited only afterwards.
  const download = page.waitForEvent("download");
  await page.getByRole("button", { name: "PDF", exact: true }).click();
  await download;
});

test("the last day of an offer follows its date until it is set by hand, also after saving", async () => {
  const docs = [offer({ id: "offer", cust: anna })];
  const page = await openFirm("/neu/angebot?dup=offer", { docs });
  await unfold(page, "Dokumentdaten");
  const validUntil = page.getByLabel("Gültig bis");
  const type = async (label: string, day: string) => {
    await page.getByLabel(label).fill(day);
    await press(page, "Tab");
  };
  await type("Angebotsdatum", "12.03.2026");
  // 30 days after 12 March: 12 + 30 = 42, less the 31 days of March, is 11 April.
  expect(await validUntil.inputValue()).toBe("11.04.2026");
  await type("Gültig bis", "15.05.2026");
  // The first save gives the offer an address of its own; the second one doesn't.
  for (const day of ["20.03.2026", "21.03.2026"]) {
    await press(page, "Control+s");
    await page.waitForSelector(".toast");
    await page.waitForFunction(() => location.hash.startsWith("#/dokument/"));
    await type("Angebotsdatum", day);
    // Had the offer forgotten that the day was set by hand, 20 March would have moved it to 19
    // April. The first round also covers the change of address, after which the page must still
    // know it.
    expect(await validUntil.inputValue()).toBe("15.05.2026");
  }
});

test("no window and no language cuts the document's name or what stands in its fields", async () => {
  // 112.5 × 1234.56 makes 138,888.00, so that quantity, price and amount all need wide columns at
  // once.
  const work = position({ type: "maschine", qty: 112.5, price: 1234.56, unit: "pauschal" });
  const big = position({ price: 123_456.78, optional: true, unit: "Einsatz" });
  const titles = Array.from({ length: 10 }, () => ({ ...newItem(data, "title"), name: "Haus" }));
  // The copies get ids of their own; spreading `work` alone would give nine positions the same
  // one.
  const items = [...titles, ...Array.from({ length: 9 }, () => ({ ...work, id: uid() })), big];
  const period = { serviceMode: "period", serviceFrom: "2026-03-01", serviceTo: "2026-03-20" };
  const docs = [
    offer({ id: "offer", cust: anna, items }),
    invoice({ id: "bill", cust: anna, items, status: "entwurf", ...(period as Partial<Doc>) }),
  ];
  const page = await openFirm("/dokument/offer", { docs, land: "FR" });
  for (const lang of ["de", "fr", "sq"]) {
    // The shell is drawn again only when the language has arrived, otherwise it could still show
    // the texts of the one before.
    await page.evaluate((lang) => KX.app.setLang(lang).then(KX.app.shell), lang);
    for (const id of ["offer", "bill"]) {
      await page.evaluate((id) => KX.app.go(`/dokument/${id}`), id);
      await page.locator(".fold summary").nth(1).click();
      // The two kinds of document have different fields in this part, so each is awaited by one of
      // its own before anything is measured.
      await page.waitForSelector(`.pane ${id === "bill" ? "#doc-due" : "#doc-cat"}`);
      for (const width of [980, 1200, 1366, 1920]) {
        await page.setViewportSize({ width, height: 800 });
        const cut = await page
          .locator(
            ".doc-head h1 span, :is(#doc-details, .much) :is(input, .sel, .seg), .pos > :is(.no, .amount)",
          )
          .evaluateAll((fields) =>
            fields
              .filter((field) => {
                // A select does not tell by itself what it cuts.
                const copy = field.cloneNode(true) as HTMLElement;
                // The copy is as wide as its content wants to be, and `position: absolute` keeps
                // it from pushing its neighbours while it is measured. Only selects get it put
                // into the page; for other fields it stays outside, has a width of 0, and
                // `scrollWidth` decides.
                copy.style.cssText = "width: max-content; min-width: 0; position: absolute";
                if (field.matches(".sel")) field.after(copy);
                const needed = Math.max(field.scrollWidth, copy.clientWidth);
                copy.remove();
                // Both widths are rounded to whole pixels, so a difference of one doesn't count as
                // cut.
                return needed > field.clientWidth + 1;
              })
              .map((field) => field.outerHTML),
          );
        expect(cut, `${id} in ${lang}, ${width} wide`).toEqual([]);
      }
    }
  }
});

test("a position keeps to its lines and columns, whatever its kind is called in French", async () => {
  const items = (["arbeit", "maschine"] as const).map((type) => position({ name: "Flur", type }));
  // Set before the offer is opened, so that the rows are drawn in French from the start.
  await page.evaluate(() => KX.app.setLang("fr"));
  await openFirm("/dokument/offer", { docs: [offer({ id: "offer", items })] });
  const heights = await page
    .locator(".pos")
    .evaluateAll((rows) => rows.map((row) => row.getBoundingClientRect().height));
  expect(heights[1]).toBe(heights[0]);
  // Equal heights alone would also come out if both rows had wrapped. The upper limit rules that
  // out.
  expect(heights[0]).toBeLessThan(72);

  await page.getByRole("button", { name: "Du catalogue" }).click();
  const cells = page.locator(".pick-services li :is(.kind, .unit)");
  await cells.getByText("Machine/déplacement").first().waitFor();
  const wide = await cells.evaluateAll((all) =>
    all.filter((one) => one.scrollWidth > one.clientWidth).map((one) => one.textContent),
  );
  expect(wide).toEqual([]);
});

test("the first letter moves nothing in the head of a document", async () => {
  const page = await openFirm("/dokument/offer", { docs: [offer({ id: "offer", cust: anna })] });
  // The rectangles are turned into strings inside the browser, which makes position and size of
  // every part comparable in one go.
  const places = () =>
    page
      .locator(".doc-head :is(h1, .badge, .who, .btn)")
      .evaluateAll((parts) => parts.map((part) => JSON.stringify(part.getBoundingClientRect())));
  const before = await places();
  await page.fill("#doc-subject", "Flur");
  await page.waitForSelector("text=Ungespeichert");
  expect(await places()).toEqual(before);
});

test("a small screen shows the whole number of a document, however long its name is", async () => {
  const partial = { kind: "abschlag", n: 1, mode: "pct", value: 30 } as Doc["partial"];
  const docs = [
    offer({ id: "offer", cust: anna }),
    invoice({ id: "part", cust: anna, ...(partial && { partial }) }),
  ];
  const page = await openFirm("/dokument/offer", { docs });
  const shown = () =>
    page
      .locator(".doc-head h1 span")
      .last()
      .evaluate((number) => {
        // Asks which element is really on top two pixels inside the number's right edge, at half
        // its height. If the number is cut off or covered there, the text of something else comes
        // back.
        const { right, bottom, top } = number.getBoundingClientRect();
        return document.elementFromPoint(right - 2, (top + bottom) / 2)?.textContent;
      });
  await page.setViewportSize({ width: 683, height: 700 });
  await page.fill("#doc-subject", "Flur");
  await page.waitForSelector("text=Ungespeichert");
  expect(await shown()).toBe("AN-2026-0017");

  await page.keyboard.press("Control+s");
  // Saved first, since leaving with unsaved changes would bring up a question and the invoice
  // would not open.
  await page.waitForSelector("text=Ungespeichert", { state: "detached" });
  await page.setViewportSize({ width: 980, height: 700 });
  await page.evaluate(() => KX.app.setLang("fr").then(() => KX.app.go("/dokument/part")));
  await page.waitForSelector("text=Facture d’acompte");
  expect(await shown()).toBe("RE-2026-0042");
});

test("typing goes on undisturbed while payments, customers and the preview change around it", async () => {
  // Forty positions fill more than one page, which the check for an unchanged last page needs.
  const items = Array.from({ length: 40 }, (_, i) => position({ name: `Arbeit ${i}`, price: 10 }));
  const bill = invoice({ id: "bill", cust: anna, status: "entwurf", items });
  const page = await openFirm("/dokument/bill", { docs: [bill] });
  await page.waitForFunction(() => document.querySelectorAll(".paper svg").length > 1);
  await page.evaluate(() => {
    // A mark on each page of the preview. A page that is built anew comes without it, so the mark
    // tells later which ones were kept.
    for (const svg of document.querySelectorAll(".paper svg")) svg.setAttribute("data-old", "");
  });

  await page.locator("#doc-subject").click();
  await press(page, "Control+a");
  await page.keyboard.type("Malerabeiten");
  // Six steps back from the end of "Malerabeiten" put the cursor after "Malera". The missing "r"
  // lands there only if the changes made meanwhile leave both the field and its cursor alone.
  await press(page, ...Array(6).fill("ArrowLeft"));
  await page.evaluate(() => {
    const [doc] = KX.S.data?.docs ?? [];
    if (doc)
      doc.payments.push({ id: "p", date: "2026-04-01", amount: 100 as never, method: "Bar" });
    if (KX.S.data?.customers[0]) KX.S.data.customers[0].lastName = "Neuer";
    KX.session.save();
  });
  await page.waitForSelector("#doc-payments tbody tr");
  await page.keyboard.type("r");
  expect(await page.inputValue("#doc-subject")).toBe("Malerarbeiten");
  await page.waitForSelector('.paper >> text="Malerarbeiten"');
  await page.waitForSelector('.paper >> text="Frau Anna Neuer"');
  // Only the page that looks different was built again.
  const kept = await page
    .locator(".paper svg")
    .evaluateAll((pages) => pages.map((svg) => svg.hasAttribute("data-old")));
  // The first page carries the subject and the customer's name, which both changed; the last one
  // shows neither.
  expect(kept[0]).toBe(false);
  expect(kept.at(-1)).toBe(true);

  await press(page, "Control+s");
  await page.waitForSelector(".toast");
  // The editor was open before the payment came in. Saving must therefore add the new subject to
  // the present state, not write back the invoice as it was when opened.
  expect((await stored(page))[0]).toMatchObject({
    subject: "Malerarbeiten",
    payments: [{ id: "p" }],
    cust: { lastName: "Neuer" },
  });
});

test("unsaved work outlasts the lock screen, and nobody leaves it by accident", async () => {
  const page = await openFirm("/dokument/offer", { docs: [offer({ id: "offer", cust: anna })] });
  await page.locator("#doc-subject").fill("Noch nicht gespeichert");
  await page.evaluate(() => KX.auth.lock());
  // Pressed while the lock screen is up. It must not save, which is checked below by the stored
  // subject still being the old one.
  await page.keyboard.press("Control+s");
  await page.fill("#lock-pw", PASSWORD);
  await press(page, "Enter");
  await page.waitForSelector(".lock", { state: "detached" });
  expect(await page.inputValue("#doc-subject")).toBe("Noch nicht gespeichert");
  expect((await stored(page))[0]?.subject).not.toBe("Noch nicht gespeichert");

  const leave = () => page.click('a[data-nav="kunden"]');
  await leave();
  await page.waitForSelector("text=Ungespeicherte Änderungen");
  await press(page, "Escape");
  expect(await page.evaluate(() => location.hash)).toBe("#/dokument/offer");
  await leave();
  // The main button saves and then leaves; Escape before it did neither.
  await topDialog(page).locator(".btn-primary").click();
  await page.waitForFunction(
    () => location.hash === "#/kunden" && !document.querySelector(".editor"),
  );
  expect((await stored(page))[0]?.subject).toBe("Noch nicht gespeichert");

  await page.evaluate(() => KX.app.go("/dokument/offer"));
  await page.locator("#doc-subject").fill("Doch nicht");
  // By key the focus stays in its field, which must not bring everything back.
  await page.locator(".price input").fill("nichts");
  // The question has to come for the browser's back button too, not just for links within the
  // page.
  await page.goBack();
  await topDialog(page).getByText("Verwerfen").click();
  await page.waitForSelector(".editor", { state: "detached" });
  await page.evaluate(() => KX.app.go("/dokument/offer"));
  expect(await page.inputValue("#doc-subject")).toBe("Noch nicht gespeichert");
});

test("a deleted document does not come back", async () => {
  const page = await openFirm("/dokument/offer", { docs: [offer({ id: "offer", cust: anna })] });
  await page.getByRole("button", { name: "Weitere Aktionen" }).click();
  await page.getByRole("menuitem", { name: "Löschen" }).click();
  await page.getByRole("dialog").getByText("Löschen", { exact: true }).click();
  await page.waitForSelector(".doc-list");
  await page.goBack();
  await page.waitForSelector("text=Dokument nicht gefunden");
  // The editor of the deleted offer is gone, and its shortcut with it. If it still listened, this
  // key would store the offer once more.
  await press(page, "Control+s");
  expect(await stored(page)).toEqual([]);
});

test("whoever goes on writing while a link is taken back loses nothing to the deletion", async () => {
  const online = { hash: "", sentAt: 1 } as OnlineOffer;
  const page = await openFirm("/dokument/offer", {
    docs: [offer({ id: "offer", cust: anna, online })],
  });
  await page.evaluate(() => {
    // Taking back the link stays pending until the test sends "withdrawn". This opens the gap in
    // which somebody can already be writing the next offer.
    const withdraw = () => new Promise((done) => addEventListener("withdrawn", done));
    KX.docs.setOnlineLinks({ withdraw });
  });
  await page.getByRole("button", { name: "Weitere Aktionen" }).click();
  await page.getByRole("menuitem", { name: "Löschen" }).click();
  await page.getByRole("dialog").getByText("Löschen", { exact: true }).click();
  await page.evaluate(() => KX.app.go("/neu/angebot"));
  await page.getByText("Kein Kunde ausgewählt").waitFor();
  await page.fill("#doc-subject", "Das nächste");
  await page.evaluate(() => dispatchEvent(new Event("withdrawn")));
  await page.getByText("Gelöscht.", { exact: true }).waitFor();
  // The deletion is finished by now, and leaving must still ask: the new offer counts as unsaved,
  // and its subject is still there.
  await page.click('a[data-nav="kunden"]');
  await page.getByText("Weiter bearbeiten").click();
  expect(await page.inputValue("#doc-subject")).toBe("Das nächste");
});

test("a cost-plan number can be typed anew, and another language taken back", async () => {
  const docs = [offer({ id: "offer", cust: anna, bkp: "285.1", lang: "fr" })];
  const page = await openFirm("/dokument/offer", { docs });
  await unfold(page, "Dokumentdaten");
  // Away from French and back again: the offer must end up with "fr" stored, as if nothing had
  // been chosen.
  for (const lang of ["de", "fr"]) await page.selectOption("#doc-lang", lang);
  await page.click("#doc-bkp");
  // The field has to stay empty for a moment. If "285.1" came back at once, the new number would
  // be mixed with the old one.
  await press(page, "Control+a", "Delete");
  await page.keyboard.type("271");
  await press(page, "Control+s");
  await page.waitForSelector(".toast");
  expect((await stored(page))[0]).toMatchObject({ bkp: "271", lang: "fr" });
});

test("positions are sorted by mouse and by keyboard, and the last one goes without a trace", async () => {
  const items = ["A", "B", "C"].map((name) => position({ name }));
  const page = await openFirm("/dokument/offer", {
    docs: [offer({ id: "offer", cust: anna, items })],
  });
  const order = () =>
    page
      .locator(".pos .name")
      .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value).join(""));
  const rows = page.locator(".pos");
  // The mouse drags no further than it sees.
  await page.setViewportSize({ width: 1460, height: 1400 });
  // The point lies low in the last row, so A is dropped after C and not before it. The steps send
  // moves in between, as a hand would.
  const below = { targetPosition: { x: 200, y: 50 }, steps: 10 };
  await rows.nth(0).locator(".grip").dragTo(rows.nth(2), below);
  await expect.poll(order).toBe("BCA");

  // Goes down the row's menu until the wanted entry has the focus. An entry that doesn't exist
  // would keep it going until the test times out.
  const pick = async (row: number, entry: string) => {
    await rows.nth(row).locator(".row-menu").focus();
    await press(page, "Enter");
    while ((await focused(page)) !== entry) await press(page, "ArrowDown");
    await press(page, "Enter");
  };
  // From BCA, row 1 is C; moved up it gives CBA, and doubled below it gives CCBA.
  await pick(1, "Nach oben");
  expect(await order()).toBe("CBA");
  // The row took the focus along.
  const isAlong = () => rows.nth(0).locator(".row-menu:focus").count();
  expect(await isAlong()).toBe(1);
  await pick(0, "Duplizieren");
  expect(await order()).toBe("CCBA");
  for (let left = 4; left > 0; left--) await pick(0, "Entfernen");
  expect(await page.locator(".no-positions").count()).toBe(1);
  await press(page, "Control+s");
  await page.waitForSelector("text=Bitte mindestens eine Position hinzufügen.");
  // An offer without positions is refused, so the stored one keeps the three it had before.
  expect((await stored(page))[0]?.items).toHaveLength(3);
});

test("a double click on a customer goes on to the subject, and opens nothing below him", async () => {
  const page = await openFirm("/neu/angebot");
  await page.fill("#cust-search", "alder");
  // The first click chooses the customer and closes the list. The second one then falls on
  // whatever lies under the pointer, and must not take the focus from the subject.
  await page.getByRole("option", { name: "Anna Alder" }).dblclick({ delay: 30 });
  expect(await focused(page)).toBe("Betreff");
});

test("a click on a unit shows all usual ones, and any other can be typed", async () => {
  const items = [position({ unit: "Std" })];
  const docs = [offer({ id: "offer", cust: anna, items })];
  const page = await openFirm("/dokument/offer", { docs });
  const unit = page.locator(".unit input");
  // The field already holds "Std", yet "m³" is on offer: the click doesn't filter the list by what
  // is there.
  await unit.click();
  await page.getByRole("option", { name: "m³" }).click();
  expect(await unit.inputValue()).toBe("m³");
  // Enter must keep the "m" as typed, although longer units in the list begin with it.
  await press(page, "Control+a", "m", "Enter", "Tab");
  expect(await unit.inputValue()).toBe("m");

  // They are stored in German and shown in the reader's language.
  await page.evaluate(() => KX.app.setLang("fr").then(() => KX.app.render()));
  await unit.click();
  await page.getByRole("option", { name: "forfait" }).click();
  expect(await unit.inputValue()).toBe("forfait");
  // Escape closes the list without choosing from it, so the "h" itself has to be understood as the
  // French form of "Std".
  await press(page, "Control+a", "h", "Escape", "Control+s");
  await expect.poll(async () => (await stored(page))[0]?.items[0]?.unit).toBe("Std");
  // As the French write it, though the list has "Mois".
  await press(page, "Control+a", ..."mois", "Escape", "Control+s");
  await expect.poll(async () => (await stored(page))[0]?.items[0]?.unit).toBe("Monat");
  // A word of the user's own may begin with one of them.
  await press(page, "Control+a", ..."Stk.", "Escape", "Control+s");
  await expect.poll(async () => (await stored(page))[0]?.items[0]?.unit).toBe("Stk.");
});

test.each(["CH", "FR"] as const)(
  "German law is for German firms: %s has none of it",
  async (land) => {
    const items = [position({ price: 100 })];
    // An entry in the history marks the invoice as issued, so the screen also shows what appears
    // only then.
    const sealed = { ev: "sealed", at: 0, by: "", info: "" };
    const issued = invoice({ id: "invoice", land, cust: anna, items, history: [sealed] });
    const page = await openFirm("/dokument/invoice", { docs: [issued], land });
    const seen: string[] = [];
    for (const address of [
      "/dokument/invoice",
      "/neu/angebot",
      "/leistungen",
      "/hilfe",
      "/einstellungen/dokumente",
      "/einstellungen/erechnung",
      "/einstellungen/info",
    ]) {
      await page.evaluate((to) => KX.app.go(to), address);
      // The markup is searched, not just the visible text, so hints in attributes are found as
      // well.
      const screen = await page.locator("#view").innerHTML();
      for (const [found] of screen.matchAll(/GoBD|§ ?35a|§ ?14b?/g)) {
        // Collected with the address rather than checked one by one, so a failure lists every
        // place at once.
        seen.push(`${address}: ${found}`);
      }
    }
    expect(seen).toEqual([]);
  },
);

test("an issued invoice is changed only on purpose, and by nobody who only reads", async () => {
  const page = await openFirm("/dokument/bill", { docs: [invoice({ id: "bill", cust: anna })] });
  const subject = page.locator("#doc-subject");
  const saveButton = page.locator("#doc-save");
  expect([await subject.isDisabled(), await saveButton.count()]).toEqual([true, 0]);
  // The note needs no saving, however quickly somebody leaves.
  await page.locator("#doc-notes").fill("Ruft im Mai wieder an");
  await page.click('a[data-nav="kunden"]');
  await page.waitForSelector(".editor", { state: "detached" });
  expect((await stored(page))[0]?.notes).toBe("Ruft im Mai wieder an");
  await page.evaluate(() => KX.app.go("/dokument/bill"));

  await page.getByText("Trotzdem bearbeiten").click();
  await page.getByRole("dialog").getByText("Bearbeiten", { exact: true }).click();
  await subject.fill("Berichtigt");
  await saveButton.click();
  await page.waitForSelector(".toast");
  expect(await subject.isDisabled()).toBe(true);
  const [saved] = await stored(page);
  // Unlocking and saving both leave an entry in the history. Other entries may stand beside them,
  // and the order is not checked.
  expect(saved?.history.map(({ ev }) => ev)).toEqual(expect.arrayContaining(["unlocked", "saved"]));

  await page.evaluate(() => {
    // The role is changed in the running page, and the forced render has to lock the editor that
    // is already open.
    if (KX.S.user) KX.S.user.role = "buchhaltung";
    KX.app.render(true);
  });
  await page.waitForSelector("text=Nur lesen");
  const open = page.locator(".editor :is(input, select, textarea):not(:disabled)");
  expect(await open.count()).toBe(0);
  await page.locator('[aria-label="Weitere Aktionen"]').click();
  expect(await page.getByRole("menuitem").allTextContents()).toEqual(["Kunde öffnen"]);
});

test("closing the window asks first; what is saved then lies in the firm folder", async () => {
  const program = await startProgram();
  try {
    // Points the shared `page` at the window of this program, so that `openFirm` and the other
    // helpers work there too.
    lookAt(program.page);
    await setUpFirm(page);
    await openFirm("/dokument/offer", {
      docs: [offer({ id: "offer", cust: anna, number: "AN-7" })],
    });
    await page.locator("#doc-subject").fill("Im letzten Augenblick");
    // Not awaited yet: the program can't end while its question is open, and the click on the next
    // line is what answers it.
    const ended = program.quit();
    await topDialog(page).locator(".btn-primary").click();
    await ended;
    const folder = join(program.firmFolder, "Angebote", "2026");
    // The whole listing is compared, so a second file or one left over from saving would fail too.
    // The name is made of kind, number and customer.
    expect(readdirSync(folder)).toEqual(["Angebot_AN-7_Anna_Alder.pdf"]);
    const file = join(folder, "Angebot_AN-7_Anna_Alder.pdf");
    // The text is read back out of the PDF with the `pdftotext` command, which has to be
    // installed. It shows that the file was written after the last change, not before it.
    expect(execFileSync("pdftotext", [file, "-"], { encoding: "utf8" })).toContain(
      "Im letzten Augenblick",
    );
  } finally {
    await program.close();
  }
});
