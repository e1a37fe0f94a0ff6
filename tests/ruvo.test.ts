/*
 * Tests a chat panel named Ruvo, and the dialog that turns a pasted message into a draft, by
 * typing and clicking in a real browser page. useFirm gives each test a new firm, fill puts
 * records into it, and the answers are then read from the screen or, through data, from the firm
 * itself. Panel and dialog are drawn some time after an input, so most results are polled or
 * waited for instead of being read once. The tests share one page: a test that alters more than
 * the firm's data has to call leaveTraces, or the next one inherits the change.
 */
import { expect, test } from "vitest";
import { emptyData } from "../src/core/data/index.ts";
import { customer, invoice, work } from "../src/core/documents/fixtures.ts";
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
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Exists in the browser page and not in the test process, so it may be used only inside functions
 * handed to page.evaluate.
 */
declare const KX: Kx;

useFirm();

/**
 * A function and not a constant, because page is assigned anew before each test and a locator
 * stays bound to the page it was made from.
 */
const panel = () => page.getByRole("region", { name: "Ruvo" });
const question = () => panel().getByRole("textbox");

test("answers with the records that count, and leads to them", async () => {
  // Both invoices fell due in January 2020, so they are overdue on whatever day the test runs. The
  // second has markup as its company name, which the panel has to show as plain text.
  const docs = [
    invoice({ id: "late", number: "RE-1", dueDate: "2020-01-31", items: [work(100)] }),
    invoice({
      id: "evil",
      number: "RE-2",
      dueDate: "2020-01-31",
      cust: customer({ type: "firma", company: EVIL }),
    }),
  ];
  await fill({ docs, customers: [customer()] });
  await button("Ruvo").click();
  await expect.poll(() => texts(".ruvo .examples button")).toHaveLength(6);
  // Nothing clicks the text box first: the words arrive only if opening the panel has put the
  // focus there.
  await page.keyboard.type("Was ist");
  // Shift+Enter breaks the line and Enter alone sends, which is why the question below is expected
  // as one entry with a line break in it.
  await page.keyboard.press("Shift+Enter");
  await page.keyboard.type("überfällig?");
  await page.keyboard.press("Enter");
  await expect.poll(() => texts(".ruvo .asked")).toEqual(["Was ist\nüberfällig?"]);
  expect(await question().inputValue()).toBe("");
  // The name is found whole only if it was written as text. Taken for markup, the img would become
  // an element and vanish from the text content.
  expect((await texts(".ruvo .rows")).join()).toContain(EVIL);
  const log = page.locator(".ruvo-log");
  // A difference of 0 means that nothing in the log, not even the long name, makes it scroll
  // sideways.
  expect(await log.evaluate((own) => own.scrollWidth - own.clientWidth)).toBe(0);

  const row = panel().getByRole("link", { name: /RE-1/ });
  await row.click();
  await page.waitForURL("**#/dokument/late");
  await expect.poll(() => row.getAttribute("aria-current")).toBe("true");
  // At the former width the panel stayed open beside the document and marked the open record. At
  // 700 pixels following a link has to close it.
  await page.setViewportSize({ width: 700, height: 800 });
  await panel().getByRole("link", { name: /RE-2/ }).click();
  await page.waitForURL("**#/dokument/evil");
  await expect.poll(() => panel().count()).toBe(0);

  // The conversation stays until the page ends.
  await button("Ruvo").click();
  await question().press("Escape");
  // Closing by Escape must give the focus back to the button that opened the panel, so that
  // somebody at the keyboard doesn't lose his place.
  await expect.poll(() => button("Ruvo").evaluate((x) => x === document.activeElement)).toBe(true);
  await page.evaluate(async () => {
    await KX.app.setLang("fr");
    KX.app.shell();
  });
  await button("Ruvo").click();
  // Exactly one: drawing the shell again in another language neither loses the question nor lists
  // it twice.
  await expect.poll(() => texts(".ruvo .asked")).toHaveLength(1);
  expect(await texts(".ruvo .local")).toEqual(["lokal · ohne Internet"]);
});

test("the name of a button opens the same dialog as the button", async () => {
  await button("Ruvo").click();
  for (const name of ["Neuer Termin", "Neuer Kunde", "Neue Baustelle"]) {
    await question().fill(name);
    await question().press("Enter");
    await expect.poll(() => dialog().getByRole("heading", { name }).count()).toBe(1);
    await page.keyboard.press("Escape");
    // The next name is typed into the panel, so the dialog of this round has to be gone first.
    await closed();
  }
});

test("in a narrow window the menu lies above the open panel", async () => {
  await page.setViewportSize({ width: 480, height: 700 });
  await button("Ruvo").click();
  await button("Menu").click();
  // Playwright clicks only what would really receive the click. If the panel covered the menu,
  // this line would time out, so it is the actual check.
  await page.locator('.nav [data-nav="rechnungen"]').click();
  await page.waitForURL("**#/rechnungen");
});

test("what unsaved work keeps from opening isn't said to be open", async () => {
  await fill(
    { docs: [invoice({ id: "open", status: "entwurf", items: [work(100)] })] },
    "/dokument/open",
  );
  // Typed but not saved: this is what makes the program ask before it leaves the editor.
  await page.locator("#doc-subject").fill("Noch nicht gespeichert");
  await button("Ruvo").click();
  await question().fill("Öffne die Kunden");
  await question().press("Enter");
  await dialog().getByText("Ungespeicherte Änderungen").waitFor();
  // Escape declines to leave, so the customers aren't opened and the answer has to say so.
  await page.keyboard.press("Escape");
  await closed();
  await expect.poll(() => texts(".ruvo .says")).toEqual(["Nicht geöffnet."]);
});

test("the answer to a long question is in view", async () => {
  await button("Ruvo").click();
  // The question has 8 + 150 × 11 + 1 = 1659 characters. It fills many lines, so the answer is in
  // view only if the log scrolls to it.
  await question().fill(`Was ist ${"überfällig ".repeat(150)}?`);
  await page.keyboard.press("Enter");
  const answer = panel().locator(".answer").last();
  await answer.waitFor();
  // Runs in the page for both elements. Both results are distances from the top of the window, so
  // they can be compared directly.
  const edge = (own: HTMLElement) => own.getBoundingClientRect().bottom;
  const end = await panel().getByRole("log").evaluate(edge);
  expect(await answer.locator(".says").evaluate(edge)).toBeLessThan(end);
});

test("suggestions are asked by a click; whoever only reads writes no drafts", async () => {
  await button("Ruvo").click();
  await panel().getByRole("button", { name: "Wie storniere ich eine Rechnung?" }).click();
  // The next question can be typed at once.
  await expect.poll(() => question().evaluate((x) => x === document.activeElement)).toBe(true);
  await panel().getByRole("button", { name: "Aus Nachricht" }).waitFor();
  // The role changes while the answer is already on the screen, so the button must also go from
  // answers given earlier.
  await become("buchhaltung");
  await expect.poll(() => panel().getByRole("button", { name: "Aus Nachricht" }).count()).toBe(0);
});

/**
 * Read as two works, 24 m² and 18 m, and a sender whose name and postcode come from the last two
 * lines. The tests below count on exactly two rows.
 */
const MESSAGE = `Guten Tag,
- 24 m2 Wandfliesen
- 18 m Silikonfugen
Viele Grüße
Nadine Hollmann
Birkenweg 9, 22393 Hamburg`;

test("a long list ends with how many more there are, and leads to them", async () => {
  const docs = Array.from({ length: 13 }, (_, i) =>
    invoice({ id: `${i}`, number: `RE-${i}`, dueDate: "2020-01-31", items: [work(100)] }),
  );
  await fill({ docs, customers: [customer()] });
  await button("Ruvo").click();
  await question().fill("Was ist überfällig?");
  await page.keyboard.press("Enter");
  // Of 13 overdue invoices the link counts 5 as not shown, which leaves 8 in the answer itself.
  await panel().getByRole("link", { name: "… und 5 weitere" }).click();
  // The list behind the link holds all 13 and not just the 5 that were left out.
  await expect.poll(() => texts(".doc-list tbody td:first-child")).toHaveLength(docs.length);
});

test("a message becomes a draft for a new customer, and a choice is remembered", async () => {
  const { catalog } = emptyData("bau");
  await fill({ catalog });
  await button("Neu").click();
  await page.getByRole("menuitem", { name: "Aus Nachricht" }).click();
  // Nothing has been read yet, so this may only bring up a toast. The dialog has to stay open,
  // since the next steps go on in it.
  await press("Entwurf anlegen");
  await expect.poll(toasts).toContain("Bitte zuerst „Nachricht lesen“.");

  await field("Nachricht").fill(MESSAGE);
  await press("Nachricht lesen");
  expect(await field("Kunde").locator(":checked").textContent()).toContain("Nadine Hollmann");
  const rows = dialog().locator(".works li");
  // A work without its tick is left out of the draft, hence the single item expected below.
  await rows.nth(1).getByRole("checkbox").uncheck();
  const service = rows.nth(0).getByLabel("Leistung");
  await service.selectOption({ label: "Eigener Text: Wandfliesen" });
  // Typed with a decimal comma, stored as the number 61.5.
  await rows.nth(0).getByLabel("Preis").fill("61,50");
  await press("Entwurf anlegen");
  await page.getByText("Entwurf angelegt – bitte prüfen. Nichts wurde versendet.").waitFor();
  await closed();

  // toMatchObject ignores further members of an object but compares the length of arrays: one
  // customer, one document and one item, no more.
  const { docs, customers, settings } = await data();
  expect(customers).toMatchObject([{ lastName: "Hollmann", zip: "22393", number: /./ }]);
  expect(docs).toMatchObject([
    { status: "entwurf", items: [{ name: "Wandfliesen", qty: 24, unit: "m²", price: 61.5 }] },
  ]);
  // The choice of an own text is counted once. The key it is kept under doesn't matter here, so
  // only the values are compared.
  expect(Object.values(settings.ruvoLearn ?? {})).toMatchObject([{ free: 1 }]);
  // What the assistant left open is the first thing in the editor.
  await page.waitForURL(`**#/dokument/${docs[0]?.id}`);
  expect(await page.locator(".lines textarea").first().inputValue()).toContain(MESSAGE);
});

test("a new customer is called as the user's language has it", async () => {
  await page.evaluate(async () => {
    await KX.app.setLang("fr");
    KX.app.shell();
  });
  await button("Nouveau").click();
  await page.getByRole("menuitem", { name: "Depuis un message" }).click();
  await field("Message").fill("20 m² de parquet. Famille Perrin");
  await press("Lire le message");
  const chosen = field("Client").locator(":checked");
  // The name stays as the message has it, with the French word for the family.
  await expect.poll(() => chosen.textContent()).toContain("Famille Perrin");
});

test("a doubtful service is marked until somebody chooses one", async () => {
  const { catalog } = emptyData("bau");
  await fill({ catalog });
  await button("Neu").click();
  await page.getByRole("menuitem", { name: "Aus Nachricht" }).click();
  await field("Nachricht").fill("Trennwand mit Tür 1250,75 m², dahinter Dämmung");
  await press("Nachricht lesen");
  const row = dialog().locator(".works li");
  const quantity = row.getByLabel("Menge");
  // The message has 1250,75. The field shows it the German way, with a point for the thousands.
  expect(await quantity.inputValue()).toBe("1.250,75");
  // The whole number must fit into its field, as a cut-off quantity could be misread.
  expect(await quantity.evaluate((own) => own.scrollWidth - own.clientWidth)).toBe(0);
  await row.getByText("Auch gewünscht: „dahinter Dämmung“?").waitFor();
  await row.getByText("Leistung?").waitFor();
  await row.getByText("aus: „Trennwand mit Tür“").waitFor();
  await row.getByLabel("Leistung").selectOption({ label: "Eigener Text: Trennwand mit Tür" });
  // One choice settles both marks: the question for the service and the quotation of the words it
  // was read from.
  await row.getByText("Leistung?").waitFor({ state: "detached" });
  await expect.poll(() => row.getByText("aus: „").count()).toBe(0);
});

test("whoever types the quantity that stands there answers the question for it", async () => {
  await button("Neu").click();
  await page.getByRole("menuitem", { name: "Aus Nachricht" }).click();
  await field("Nachricht").fill("Bitte Mosaik verlegen");
  await press("Nachricht lesen");
  const row = dialog().locator(".works li");
  await row.getByText("Menge?").waitFor();
  // Playwright's fill sends an input event even when the value stays the same, so it is the typing
  // that answers the question, not a difference in value.
  await row.getByLabel("Menge").fill("1");
  await row.getByText("Menge?").waitFor({ state: "detached" });
});

test("a message pasted into the chat is read; another reading keeps what the user chose", async () => {
  const { catalog } = emptyData("bau");
  const known = customer({ firstName: "Jonas", lastName: "Weber" });
  await fill({ catalog, customers: [known] });
  await button("Ruvo").click();
  await question().fill(MESSAGE);
  await page.keyboard.press("Enter");
  const rows = dialog().locator(".works li");
  await expect.poll(() => rows.count()).toBe(2);
  const services = rows.nth(0).getByLabel("Leistung").locator("optgroup");
  for (const group of [services.nth(0), services.nth(1)]) {
    expect(await group.innerText()).toContain("Wandfliesen verlegen");
  }
  // In a small window the result stands below the button, not on it.
  await page.setViewportSize({ width: 780, height: 480 });
  const place = (own: Element) => own.getBoundingClientRect();
  const above = await dialog().getByRole("button", { name: "Nachricht lesen" }).evaluate(place);
  const below = await field("Kunde").evaluate(place);
  expect(below.top).toBeGreaterThan(above.bottom + 20);
  // In a narrow one a service has the line for itself.
  await page.setViewportSize({ width: 420, height: 480 });
  const service = await rows.nth(0).getByLabel("Leistung").evaluate(place);
  expect(service.width).toBeGreaterThan(250);
  // Four choices by hand: a quantity, a work left out, a customer and the kind of document. The
  // second reading has to keep them all.
  await rows.nth(0).getByLabel("Menge").fill("30");
  await rows.nth(1).getByRole("checkbox").uncheck();
  await field("Kunde").selectOption(known.id);
  await dialog().getByText("Rechnung", { exact: true }).click();
  // A locator looks again at each use, so this one serves for the three states: no hint, hint
  // after the message changed, no hint after the new reading.
  const hint = dialog().getByText("Nachricht geändert – neu lesen?");
  expect(await hint.count()).toBe(0);
  // The new line goes below the two old ones, so those keep their places and the third row is the
  // new work.
  await field("Nachricht").fill(MESSAGE.replace("Viele Grüße", "- 3 Türen lackieren\nViele Grüße"));
  await hint.waitFor();
  await press("Nachricht lesen");
  await expect.poll(() => rows.count()).toBe(3);
  expect(await hint.count()).toBe(0);
  expect(await rows.nth(0).getByLabel("Menge").inputValue()).toBe("30");
  expect(await rows.nth(1).getByRole("checkbox").isChecked()).toBe(false);
  await press("Entwurf anlegen");
  await closed();
  // 30 is the quantity typed by hand and 3 comes from the added line. The 18 m are missing because
  // their tick was taken away.
  expect((await data()).docs).toMatchObject([
    { type: "rechnung", customerId: known.id, items: [{ qty: 30 }, { qty: 3 }] },
  ]);
});

test("what is read before the dialog is drawn stands in it", async () => {
  await button("Ruvo").click();
  // By this clock the reading takes long, and by these timers the first picture longer.
  await page.evaluate(() => {
    const now = performance.now.bind(performance);
    let leaps = 0;
    // Each of the first 20 calls puts the clock another second ahead: the first reads 1000 ms too
    // much, the second 2000, and from the twentieth on it stays at 20,000.
    performance.now = () => now() + 1000 * Math.min(++leaps, 20);
    // Keeps the real timer. By its global name lately would call itself without end once it has
    // taken that place.
    const later = setTimeout;
    const lately = (run: () => void) => later(run, 60_000);
    Object.assign(window, { requestAnimationFrame: lately, setTimeout: lately });
  });
  // The false clock and timers would stay in the shared page, and watch doesn't notice what
  // evaluate replaces.
  leaveTraces();
  await question().fill("3 Gauben verkleiden, 14 m² Korkboden");
  await page.keyboard.press("Enter");
  await expect.poll(() => dialog().locator(".works li").count()).toBe(2);
  // With drawing put off by 60 seconds, a notice left from before the result would still stand
  // here.
  expect(await dialog().getByText("Wird gelesen …").count()).toBe(0);
});

test("whom the user chose for one letter isn't the sender of the next one", async () => {
  const [hans, anna] = [customer({ lastName: "Keller" }), customer({ lastName: "Brandt" })];
  await fill({ customers: [hans, anna] });
  await button("Ruvo").click();
  await question().fill(MESSAGE);
  await page.keyboard.press("Enter");
  await field("Kunde").selectOption(hans.id);
  // In the test above the changed message kept its signature, and the choice stayed. Here the
  // signature names another known customer, who has to replace the one chosen by hand.
  await field("Nachricht").fill("3 Türen lackieren\nViele Grüße\nFrau Brandt");
  await press("Nachricht lesen");
  await expect.poll(() => field("Kunde").inputValue()).toBe(anna.id);
});
