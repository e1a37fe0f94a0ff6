// What is done with offers and invoices, in their lists and dialogs, while others change the same data.

import { existsSync, readdirSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { archiveFaults } from "../scripts/pdfArchive.ts";
import { attachmentNames, savePdf, words } from "../scripts/pdfTools.ts";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import { toCents } from "../src/core/base/money.ts";
import type { Role } from "../src/core/data/meta.ts";
import type { Doc } from "../src/core/documents/doc.ts";
import {
  customer,
  deduction,
  firm,
  invoice,
  offer,
  paid,
  work,
} from "../src/core/documents/fixtures.ts";
import type { Page as PaperPage } from "../src/core/documents/page.ts";
import type * as renderers from "../src/core/documents/render/index.ts";
import { type Kx, loaded, setUpFirm, signIn } from "./page.ts";
import { startProgram } from "./program.ts";
import {
  become,
  closed,
  dialog,
  EVIL,
  fill,
  go,
  leaveTraces,
  lookAt,
  page,
  press,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Declares types alone: KX lives in the browser, so it can be used just inside functions handed to
 * page.evaluate. Here in the test process the name has no value. The render module's pdfa is
 * retyped as a boolean because the last test compares it with true.
 */
declare const KX: Kx & {
  docs: typeof import("../src/app/sales/documents/index.ts");
  region: typeof import("../src/core/base/region.ts");
  render: Omit<typeof renderers, "pdfa"> & { pdfa: boolean };
};

useFirm();

/**
 * Taken once when the tests load, so that due dates, deadlines and expected file folders of one
 * run count from the same day.
 */
const TODAY = todayISO();
const NEXT_WEEK = addDays(TODAY, 7);
/**
 * His last name carries markup, and openFirm puts him among the customers of the tests that call
 * it. Lists, dialogs and file names therefore have to cope with it along the way.
 */
const evil = customer({ id: "evil", lastName: EVIL, city: "Zürich" });

/** An invoice over 119 euros that waits for its money. */
const owed = (fields: Partial<Doc> = {}) =>
  invoice({ id: "owed", items: [work(100)], cust: evil, dueDate: NEXT_WEEK, ...fields });

/**
 * Fills the firm and opens the address, then returns once a list or a document head is drawn. The
 * role changes after filling, and the wait comes last because it has to see the screen as that
 * role gets it.
 */
async function openFirm(address: string, docs: readonly Doc[], role: Role = "admin") {
  // Registered before the data arrive, so that markup which runs during the very first drawing is
  // noticed too. The program's own questions are elements of the page and don't raise this event;
  // a native alert does.
  page.on("dialog", (dialog) => {
    throw new Error(`A name ran as code: ${dialog.message()}`);
  });
  await fill({ settings: firm(), customers: [evil], docs: [...docs] }, address);
  if (role !== "admin") await become(role);
  await page.waitForSelector(".doc-list, .doc-head");
}

/**
 * Gives a copy of what the page holds in memory at this moment. Because it is a copy, a result
 * kept from earlier can be compared with a later one. Without a loaded firm the answer is an empty
 * list.
 */
const stored = (): Promise<Doc[]> => page.evaluate(() => KX.S.data?.docs ?? []);

/**
 * Passes over alert elements that are still empty, and textContent waits until one with words
 * appears. If no message comes, the call fails by timeout and doesn't answer null.
 */
const fault = () => dialog().locator('[role="alert"]:not(:empty)').textContent();

/** As another computer or a bank file does it. */
function changeBehind(id: string, changes: Partial<Doc>): Promise<void> {
  // The function runs in the browser and sees no variables of the test, so id and changes have to
  // be passed as its argument.
  return page.evaluate(
    ({ id, changes }) => {
      // Changes the document object in place and goes through no dialog or action, so none of
      // their checks apply. An id that isn't found changes a throwaway object and goes unnoticed;
      // a misspelt id therefore shows up only in a later expectation.
      Object.assign(KX.S.data?.docs.find((doc) => doc.id === id) ?? {}, changes);
      KX.session.save();
    },
    { id, changes },
  );
}

/**
 * The number is looked for anywhere in a row's text and has to fit exactly one row, or the click
 * fails. The menu entry has to match as a whole, so that a longer entry containing the same words
 * isn't taken.
 */
async function choose(number: string, entry: string): Promise<void> {
  await page.locator("tr", { hasText: number }).getByRole("button", { name: "Aktionen" }).click();
  await page.getByRole("menuitem", { name: entry, exact: true }).click();
}

test("a payment meets the invoice as it is by now", async () => {
  await openFirm("/rechnungen", [owed()]);
  await choose("RE-2026-0042", "Zahlung erfassen");
  const amount = page.getByLabel("Betrag (€)");
  // 100 € net plus 19 % tax are 119 €, and as nothing is paid yet, the whole sum is proposed.
  expect(await amount.inputValue()).toBe("119,00");
  // A bank file brings a part of it: what nobody has typed yet follows.
  await changeBehind("owed", { payments: [paid(19)] });
  // 119 € less the 19 € that just came in. The field follows because it still holds the proposal;
  // the rounds below then type into it.
  await expect.poll(() => amount.inputValue()).toBe("100,00");
  // An empty field and a zero both count as no amount, while letters get a message that quotes
  // them. The dialog stays open through the three rounds, which is why the next value can be typed
  // at once.
  for (const nothing of ["", "0", "abc"]) {
    await amount.fill(nothing);
    await press("Zahlung speichern");
    // Polled because the message of the round before may still be standing there when the button
    // has been pressed.
    await expect
      .poll(fault)
      .toBe(nothing === "abc" ? "„abc“ ist keine Zahl." : "Bitte einen Betrag eingeben.");
  }
  // A negative amount is accepted, unlike zero, and is stored with its sign after the 19 € of the
  // bank. The history shows it formatted, with a non-breaking space before the euro sign.
  await amount.fill("-50");
  await press("Zahlung speichern");
  await expect.poll(toasts).toEqual(["Zahlung gespeichert."]);
  expect((await stored())[0]).toMatchObject({
    payments: [{ amount: toCents(19) }, { amount: toCents(-50), method: "Überweisung", note: "" }],
    history: expect.arrayContaining([
      expect.objectContaining({ ev: "payment", by: "Maren Wehnhardt", info: "-50,00\u00a0€" }),
    ]),
  });

  await choose("RE-2026-0042", "Zahlung erfassen");
  // The invoice was still payable when the dialog opened. The check therefore has to happen again
  // on saving, and the two payments from before stay the only ones.
  await changeBehind("owed", { status: "storniert" });
  await press("Zahlung speichern");
  expect(await fault()).toContain("inzwischen storniert");
  expect((await stored())[0]?.payments).toHaveLength(2);
});

test("an invoice is cancelled once, whoever is faster", async () => {
  await openFirm("/rechnungen", [owed(), invoice({ id: "other", number: "RE-7" })]);
  await choose("RE-2026-0042", "Stornieren");
  await press("Stornorechnung erstellen");
  await page.waitForSelector(".doc-head");
  // The cancellation is appended behind the two documents the test began with, hence the third
  // place.
  const [original, , cancellation] = await stored();
  // The two documents point at each other: cancelledBy leads from the invoice to its cancellation,
  // refId leads back. Any year is accepted in the new number, but the count after it has to be
  // 0001.
  expect(original).toMatchObject({ status: "storniert", cancelledBy: cancellation?.id });
  expect(cancellation).toMatchObject({
    refId: "owed",
    number: expect.stringMatching(/^RE-\d{4}-0001$/),
  });
  expect(await page.evaluate(() => location.hash)).toBe(`#/dokument/${cancellation?.id}`);
  await page.getByRole("link", { name: "Original öffnen" }).click();
  await page.waitForSelector("text=Diese Rechnung wurde storniert.");
  // A cancelled invoice demands nothing, although none of its 119 € was paid. Label and amount are
  // neighbouring elements, so their texts join without a space.
  expect(await page.locator(".paid").textContent()).toContain("Offen0,00\u00a0€");

  await go("/rechnungen");
  await choose("RE-7", "Stornieren");
  // The question is already open when somebody else cancels. Confirming it must not create a
  // second cancellation, so the count stays at three: two invoices and the one cancellation from
  // above.
  await changeBehind("other", { status: "storniert" });
  await press("Stornorechnung erstellen");
  await expect.poll(toasts).toContain("Diese Rechnung ist inzwischen storniert.");
  expect(await stored()).toHaveLength(3);
});

test("only drafts and offers can be deleted, and give back the last number", async () => {
  const year = TODAY.slice(0, 4);
  const draft = owed({ id: "draft", status: "entwurf", number: `RE-${year}-0007`, date: TODAY });
  // The offer points at the draft through invoiceId. Deleting the draft has to remove that key
  // altogether, or the offer would lead to an invoice that is gone; its status stays as it was.
  const docs = [owed(), draft, offer({ id: "offer", invoiceId: "draft", status: "angenommen" })];
  await openFirm("/rechnungen", docs);
  // Sets the number that the next invoice will get. Whether deleting leaves a gap depends on it,
  // so the test moves it between two questions about the same draft.
  const countOn = (next: number) =>
    page.evaluate((next) => {
      if (KX.S.data) KX.S.data.settings.numbers.rechnung.next = next;
    }, next);
  // With 9 as the next number, 8 has been given out after the draft's 7. Taking 7 away would leave
  // a hole, and the question says so.
  await countOn(9);
  await choose(`RE-${year}-0007`, "Löschen");
  expect(await dialog().textContent()).toContain("In der Reihe bleibt eine Lücke.");
  await press("Abbrechen");
  // With 8 as the next number, 7 is the last one given out and can be used again. The final
  // expectation of this test finds the counter back at 7.
  await countOn(8);
  // This invoice is no draft, so instead of a question there is a refusal that can merely be
  // acknowledged.
  await choose("RE-2026-0042", "Löschen");
  expect(await dialog().textContent()).toContain("Löschen nicht möglich");
  await press("Verstanden");

  // Issued while the question is open: it stays.
  await choose(`RE-${year}-0007`, "Löschen");
  await changeBehind("draft", { status: "offen" });
  await press("Löschen");
  // The refusal takes the place of the question in the dialog, so its text is polled until the
  // change has happened.
  await expect.poll(() => dialog().textContent()).toContain("Löschen nicht möglich");
  await press("Verstanden");
  // Makes a draft of it again by hand. The seal is emptied along with the status, so that nothing
  // of having been issued stays behind for the deletion that follows.
  await changeBehind("draft", { status: "entwurf", seal: undefined });

  // Downloading a draft raises the question whether it was sent. The test waits for that question
  // before deleting, as its later absence would otherwise prove nothing.
  await choose(`RE-${year}-0007`, "PDF herunterladen");
  const question = page.getByText(`RE-${year}-0007 als „versendet“ markieren?`);
  await question.waitFor();
  await choose(`RE-${year}-0007`, "Löschen");
  await press("Löschen");
  await expect.poll(toasts).toContain("Gelöscht.");
  // Nobody is asked any longer what became of it.
  await expect.poll(() => question.count()).toBe(0);
  const left = await stored();
  expect(left.map(({ id }) => id)).toEqual(["owed", "offer"]);
  expect(left[1]).toMatchObject({ status: "angenommen" });
  expect(left[1]).not.toHaveProperty("invoiceId");
  expect(await page.evaluate(() => KX.S.data?.settings.numbers.rechnung.next)).toBe(7);
});

test("after a PDF the user is asked whether it was sent, unless somebody knows already", async () => {
  const drafts = [offer({ id: "a", status: "entwurf" }), offer({ id: "b", status: "entwurf" })];
  await openFirm("/angebote", drafts);
  // Calls the output directly in the page with the live document, so no menu is involved. It
  // returns when the output is done, which allows the toasts to be checked straight afterwards.
  const output = (id: string, kind: "pdf" | "open", variant?: "ab") =>
    page.evaluate(
      async ({ id, kind, variant }) => {
        const doc = KX.docs.find(id);
        if (doc) await KX.docs.output(doc, kind, variant);
      },
      { id, kind, variant },
    );
  // The variant "ab" is an order confirmation, as the history below records. Handing that out says
  // nothing about the offer itself, so no question follows.
  await output("a", "pdf", "ab");
  expect(await toasts()).toEqual([]);
  await output("a", "pdf");
  await output("b", "pdf");
  const yes = page.getByRole("button", { name: "Ja, versendet" });
  expect(await yes.count()).toBe(2);
  // The customer of the second one has accepted online.
  await changeBehind("b", { status: "angenommen" });
  // A locator is resolved again at each click. After the last question is answered and gone,
  // first() finds the one that is left, so both get their yes.
  await yes.last().click();
  await yes.first().click();
  await expect.poll(toasts).toContain("Status: Offen");
  const [a, b] = await stored();
  // The yes moves the draft to "offen" but must not pull the accepted offer back from
  // "angenommen", although its question was asked while it was a draft.
  expect([a?.status, b?.status]).toEqual(["offen", "angenommen"]);
  expect(a?.history.map(({ ev, info }) => [ev, info])).toEqual([
    ["pdf", "Auftragsbestätigung"],
    ["pdf", ""],
    ["status", "offen"],
  ]);
});

test("whoever closes the program before he says whether his mail went out is asked again", async () => {
  leaveTraces();
  await openFirm("/angebote", [offer({ id: "a", status: "entwurf" })]);
  await page.evaluate(async () => {
    // The promise settles when the page tries to open a mailto address. The listener has to be in
    // place before the output starts, or the attempt could pass unseen. preventDefault keeps the
    // browser from handing the address to a mail program.
    const { promise: opensMail, resolve } = Promise.withResolvers<void>();
    navigation.addEventListener("navigate", (event) => {
      if (!event.destination.url.startsWith("mailto:")) return;
      event.preventDefault();
      resolve();
    });
    const doc = KX.docs.find("a");
    if (doc) await KX.docs.output(doc, "email");
    await opensMail;
    // The reload throws away whatever is only in memory. Flushing first makes sure that the open
    // question has been written down.
    await KX.session.flush();
  });
  await page.reload();
  await loaded(page);
  await signIn(page);
  await page.getByRole("button", { name: "Ja, versendet" }).click();
  await expect.poll(async () => (await stored())[0]?.status).toBe("offen");
  // The list that carries the question across the reload is empty once it is answered, so it isn't
  // asked a third time.
  expect(await page.evaluate(() => KX.S.data?.handedOver)).toEqual([]);
});

test("a reminder is proposed by level, stored, and leaves as a letter", async () => {
  await openFirm("/rechnungen", [owed()]);
  await choose("RE-2026-0042", "Zahlungserinnerung / Mahnung");
  // The invoice is due only next week, so the program first asks whether to remind all the same.
  await press("Trotzdem erinnern");
  // The money arrives while the dialog is open, and the reminder is refused on creating it. The
  // dialog stays, so after the payment is taken away again the test goes on in the same one.
  await changeBehind("owed", { payments: [paid(119)] });
  await press("PDF erstellen");
  expect(await fault()).toContain("inzwischen bezahlt");
  await changeBehind("owed", { payments: [] });
  const fee = page.getByLabel("Mahngebühr (€)");
  const text = page.getByLabel("Text");
  await text.fill("Bitte zahlen Sie {gesamt}.");
  // Changing the level brings the fee that belongs to it, here 5,00. The text has to keep its
  // placeholder {gesamt}, because the total is known only when the letter is made.
  await page.getByLabel("Stufe").selectOption({ label: "1. Mahnung" });
  expect([await fee.inputValue(), await text.inputValue()]).toEqual([
    "5,00",
    expect.stringContaining("{gesamt}"),
  ]);
  await fee.fill("7,5");
  // The wait starts before the press, because a download that begins sooner than somebody listens
  // would be missed.
  const saving = page.waitForEvent("download");
  await press("PDF erstellen");
  const download = await saving;
  expect(download.suggestedFilename()).toBe(
    "1_Mahnung_RE-2026-0042_Miriam_img_src=x_onerror=alert(1)'&.pdf",
  );
  // 119,00 € plus the typed fee of 7,50 € make 126,50 €. The words are joined by plain spaces, so
  // the amount is found however the file spaces it.
  expect(words(await download.path(), "poppler").join(" ")).toContain("126,50 €");
  // The entry "1. Mahnung" is stored as level 2 and the fee as 750 cents. The deadline lies seven
  // days after today.
  expect((await stored())[0]).toMatchObject({
    reminders: [{ level: 2, date: TODAY, deadline: NEXT_WEEK, fee: 750 }],
    history: expect.arrayContaining([
      expect.objectContaining({ ev: "reminder", info: "1. Mahnung" }),
    ]),
  });
});

test("the accountant reads and exports, and changes nothing", async () => {
  await openFirm("/rechnungen", [owed({ status: "entwurf" })], "buchhaltung");
  // The first row is the table's head, so the last one is the single invoice.
  await page.getByRole("row").last().getByRole("button", { name: "Aktionen" }).click();
  expect(await page.getByRole("menuitem").allTextContents()).toEqual([
    "Öffnen",
    "PDF herunterladen",
    "Drucken",
    "E-Rechnung (XRechnung XML)",
  ]);
  const download = page.waitForEvent("download");
  await page.getByRole("menuitem", { name: "PDF herunterladen" }).click();
  await download;
  // Taken after the download, so that whatever the download itself leaves in the document doesn't
  // count as a change.
  const before = await stored();
  // Hidden menu entries alone protect nothing, so the actions are called directly and have to
  // refuse by themselves. A missing document throws, because otherwise the test would pass without
  // having tried anything.
  await page.evaluate(async () => {
    const doc = KX.docs.find("owed");
    if (!doc) throw new Error("The invoice is gone.");
    await KX.docs.setStatus(doc, "offen");
    KX.docs.markPaid(doc);
    await KX.docs.storno(doc);
    // Awaiting this works just because the action refuses at once. Where deleting is allowed it
    // waits for an answer in a dialog, and the other tests therefore start it with void.
    await KX.docs.remove(doc);
    KX.docs.paymentDialog(doc);
    KX.docs.reminderDialog(doc);
  });
  expect(await stored()).toEqual(before);
  expect([await page.locator(".dialog").count(), await toasts()]).toEqual([0, []]);
  expect(await page.locator(".page-head .btn").allTextContents()).toEqual([
    "CSV für Steuerberater",
    "DATEV-Export",
    "Jahresarchiv (ZIP)",
  ]);
});

test("a list is filtered, sorted and walked through by keyboard, and stays as it was left", async () => {
  const docs = [
    owed({ id: "small", number: "RE-1", items: [work(1)] }),
    owed({ id: "late", number: "RE-2", dueDate: addDays(TODAY, -1) }),
    owed({ id: "big", number: "RE-3", items: [work(900)] }),
    owed({ id: "paid", number: "RE-4", payments: [paid(119)] }),
  ];
  await openFirm("/rechnungen?f=ueberfaellig", docs);
  // Reads just the first node of the first cell, so that anything standing below or beside the
  // number there isn't taken for a part of it.
  const numbers = () =>
    page
      .locator("tbody td:first-child")
      .evaluateAll((cells) => cells.map((cell) => cell.firstChild?.textContent));
  // The filter in the address is taken over once and then removed from it. Otherwise coming back
  // to this address would set it again over what the user has chosen since.
  expect(await page.evaluate(() => location.hash)).toBe("#/rechnungen");
  expect(await numbers()).toEqual(["RE-2"]);
  expect(await page.locator(".late:visible").textContent()).toBe("seit 1 Tag");

  // The list then holds the three unpaid invoices, the overdue RE-2 among them, although the
  // number on the button is 2. RE-4 is fully paid and stays out.
  await page.getByRole("button", { name: "Offen 2" }).click();
  // The first click on the column puts the largest amount on top, the second turns the order
  // round.
  await page.getByRole("button", { name: "Betrag" }).click();
  expect(await numbers()).toEqual(["RE-3", "RE-2", "RE-1"]);
  await page.getByRole("button", { name: "Betrag" }).click();
  expect(await numbers()).toEqual(["RE-1", "RE-2", "RE-3"]);
  // 1,19 € and 119,00 € and 1.071,00 € make 1.191,19 €: the foot adds up what is still open in the
  // rows shown, tax included.
  expect(await page.locator(".table-foot").textContent()).toContain("Offen: 1.191,19\u00a0€");

  // No invoice is numbered RE-9, so the second word has to be enough to empty the list, whatever
  // the first one finds.
  await page.getByPlaceholder("Suchen …").fill("zurich RE-9");
  await page.waitForSelector("text=Keine Dokumente für diesen Filter.");
  await page.getByPlaceholder("Suchen …").fill("RE-3");
  await expect.poll(numbers).toEqual(["RE-3"]);
  await page.locator("tbody tr").focus();
  await page.keyboard.press("Enter");
  await page.waitForSelector(".doc-head");
  expect(await page.evaluate(() => location.hash)).toBe("#/dokument/big");
  await page.goBack();
  await page.waitForSelector(".doc-list");
  const search = page.getByPlaceholder("Suchen …");
  expect([await numbers(), await search.inputValue()]).toEqual([["RE-3"], "RE-3"]);
  // A link from the start page shows what it promises.
  await go("/rechnungen?f=ueberfaellig");
  await expect.poll(numbers).toEqual(["RE-2"]);
  expect(await search.inputValue()).toBe("");
});

test("no window and no language cuts an amount, a date or a state", async () => {
  // With 19 % tax this is 728.691,26 €, wide enough to put the columns under pressure.
  const big = { items: [work(612_345.6)], customerId: "evil" };
  const day = "2026-04-10";
  // The casts to never let incomplete records past the type check. They hold no more than is
  // needed to make the lists show a reminder and a partial invoice.
  const reminder = { id: "r", level: 1, date: day, deadline: day, fee: 0, text: "" } as never;
  const group = { rate: 19, base: toCents(12_345.67), vat: toCents(2345.68) };
  // Paid in part, reminded, overdue and reduced by an earlier invoice: one document collects the
  // states that compete for room in a row. The tax in the group fits its base, as 19 % of
  // 12.345,67 is 2.345,68.
  const late = { payments: [paid(1)], reminders: [reminder], deductions: [deduction([group])] };
  await openFirm("/rechnungen", [
    owed({ ...big, dueDate: "2025-01-01", id: "late", ...late }),
    owed({ ...big, id: "partial", partial: {} as never, payments: [paid(1)] }),
    offer({ ...big, cust: evil, status: "angenommen" }),
  ]);
  const addresses = [
    "/rechnungen",
    "/angebote",
    "/kunden",
    "/kunden/evil",
    "/leistungen",
    "/dokument/late",
  ];
  await page.evaluate(() => {
    KX.region.set("CH");
    const [service] = KX.S.data?.catalog ?? [];
    if (service) service.price = 1_234_567.8;
  });
  for (const width of [980, 1200, 1366]) {
    await page.setViewportSize({ width, height: 640 });
    for (const lang of ["de", "fr", "sq"]) {
      // The texts of a language have to be loaded before the frame is drawn anew, or the old ones
      // would be measured.
      await page.evaluate((lang) => KX.app.setLang(lang).then(KX.app.shell), lang);
      for (const address of addresses) {
        await go(address);
        await page.waitForSelector("#view td");
        // Makes sure that the partial invoice really is in the list with its label, since a list
        // without the long entries would pass easily. The label is German, so it is looked for in
        // that language alone.
        if (address === "/rechnungen" && lang === "de") {
          await page.locator("td :visible", { hasText: "Abschlagsrechnung" }).first().waitFor();
        }
        // What has a tooltip may be cut.
        const cut = await page
          .locator("#view :is(td:not([title]), th:not([title]), .figure)")
          .evaluateAll((cells) =>
            cells.filter((cell) => cell.scrollWidth > cell.clientWidth + 1).map((c) => c.innerHTML),
          );
        // A soft expectation lets the loops run on, so one run names each address, language and
        // width that fails.
        expect.soft(cut, `${address} in ${lang}, ${width} wide`).toEqual([]);
        const broken = await page
          .locator("#doc-form td > a, .grand span:first-child")
          .evaluateAll((names) =>
            names.map(({ firstChild }) => {
              // A text that wraps gives one rectangle per line, so more than one means that the
              // name is broken. An element without content leaves the range empty and counts as
              // whole, and so does a screen without such names.
              const text = document.createRange();
              if (firstChild) text.selectNode(firstChild);
              return text.getClientRects().length > 1;
            }),
          );
        expect.soft(broken, `names in ${lang}, ${width} wide`).not.toContain(true);
      }
    }
  }
});

test("an offer that is taken back can't be accepted online any more", async () => {
  leaveTraces();
  const online = {
    id: "share",
    key: "",
    sentAt: 1,
    expiresAt: 2,
    hash: "",
    viewedAt: null,
    views: 0,
    answer: null,
  };
  const answer = { kind: "accept", at: 1, name: "", strokes: null } as const;
  const docs = [
    offer({ id: "open", online }),
    offer({ id: "answered", online: { ...online, answer } }),
    offer({ id: "deleted", online }),
  ];
  await openFirm("/angebote", docs);
  const steps = await page.evaluate(async () => {
    const steps: string[] = [];
    // Puts a recorder in place of the real withdrawal. It notes which status the offer has at that
    // moment and clears the link, as the real one is expected to.
    KX.docs.setOnlineLinks({
      async withdraw({ id }) {
        const doc = KX.docs.find(id);
        steps.push(`${id} is ${doc?.status}`);
        if (doc) doc.online = null;
      },
    });
    // The actions take an object with just an id and look up the document themselves. Accepting
    // leaves the link alone, so no step is recorded here.
    await KX.docs.setStatus({ id: "open" }, "angenommen");
    await KX.docs.setStatus({ id: "open" }, "abgelehnt");
    await KX.docs.setStatus({ id: "answered" }, "abgelehnt");
    void KX.docs.remove({ id: "deleted" });
    return steps;
  });
  // The link is withdrawn while the offer still is "angenommen", thus before the new status is
  // set. The other offer has been answered already, so its link isn't withdrawn and the answer is
  // kept. The deletion is still waiting for its confirmation here.
  expect(steps).toEqual(["open is angenommen"]);
  await press("Löschen");
  await expect.poll(toasts).toContain("Gelöscht.");
  const [open, answered] = await stored();
  expect([open?.status, open?.online, answered?.online?.answer]).toEqual([
    "abgelehnt",
    null,
    answer,
  ]);
});

test("an offer is billed in two parts", async () => {
  // 1.000 € with 19 % and 500 € with 7 % tax are 1.190 € and 535 €, together the 1.725 € on which
  // the amounts below rest.
  const order = offer({ id: "offer", cust: evil, items: [work(1000), work(500, { vat: 7 })] });
  await openFirm("/dokument/offer", [order]);
  const bill = async () => {
    await go("/dokument/offer");
    await page.getByRole("button", { name: "Weitere Aktionen" }).click();
    await page.getByRole("menuitem", { name: "Angebot abrechnen …" }).click();
  };
  // Waits for the new invoice before saving by keyboard, so that the shortcut reaches it and not
  // the offer. The word "vorläufig" goes away once it is saved, which shows that saving is
  // finished.
  const create = async () => {
    await press("Rechnung erstellen");
    await page.waitForSelector("text=aus Angebot", { state: "attached" });
    await page.keyboard.press("Control+s");
    await page.waitForSelector("text=vorläufig", { state: "detached" });
  };
  await bill();
  await press("Rechnung erstellen");
  await expect.poll(toasts).toContain("Bitte einen Betrag eingeben.");
  await dialog().getByLabel("Art").selectOption({ label: "€ brutto (inkl. USt.)" });
  await dialog().getByLabel("Betrag").fill("1.000");
  await create();
  const [, first] = await stored();
  expect(first).toMatchObject({ partial: { kind: "abschlag", n: 1, value: toCents(1000) } });

  await bill();
  // 1.000 of 1.725 is 57,97 %, shown as 58 %.
  expect(await page.locator(".notices").textContent()).toContain(
    "Bereits abgerechnet: 1.000,00\u00a0€ von 1.725,00\u00a0€ (58 %)",
  );
  // Half of the order is 862,50 €. With the 1.000 € from before that makes 1.862,50 €, more than
  // the order, so the program asks first. Cancelling leads back to the billing dialog, which is
  // still open beneath.
  await dialog().getByRole("button", { name: "50 %" }).click();
  await press("Rechnung erstellen");
  await expect.poll(() => dialog().textContent()).toContain("mehr als die Auftragssumme");
  await press("Abbrechen");
  // Nothing is deducted that may still change, and nobody is promised so.
  await dialog().getByRole("radio", { name: "Vollständige Rechnung" }).click();
  await press("Rechnung erstellen");
  await expect.poll(() => dialog().textContent()).toContain("mehr als die Auftragssumme");
  // The button of the warning has the same name as the one before it, so this second press
  // confirms.
  await press("Rechnung erstellen");
  await page.waitForSelector("text=Anzahlungen können abgezogen werden, sobald ihre Rechnung");
  await page.getByRole("button", { name: "Weitere Aktionen" }).click();
  // Discarding leaves nothing in the data, so the next invoice to be created stands in third place
  // below.
  await page.getByRole("menuitem", { name: "Verwerfen" }).click();

  // Once the first invoice is issued it can no longer change, and from then on its amount can be
  // deducted.
  if (first) await changeBehind(first.id, { status: "offen" });
  // What is paid down is not billed again, whichever way the offer becomes an invoice.
  await go("/angebote");
  await choose("AN-2026-0017", "In Rechnung umwandeln");
  await create();
  expect((await stored())[2]?.deductions).toMatchObject([{ id: first?.id }]);
  // 1.725 € less the 1.000 € already billed.
  expect(await page.locator("#doc-total").textContent()).toBe("725,00 €");

  // Whoever takes it out again is told, and can put it back.
  await page.getByRole("button", { name: "Nicht abziehen" }).click();
  await page.waitForSelector("text=Die Anzahlungen zu diesem Angebot sind nicht abgezogen.");
  expect(await page.locator("#doc-total").textContent()).toBe("1.725,00 €");
  await page.getByRole("button", { name: "1 weitere Anzahlung abziehen" }).click();
  await expect.poll(() => page.locator("#doc-total").textContent()).toBe("725,00 €");
  await page.keyboard.press("Control+s");
  await page.waitForSelector("text=Gespeichert");

  const [, , final] = await stored();
  // Nobody bills an order twice without knowing.
  await go("/angebote");
  await choose("AN-2026-0017", "In Rechnung umwandeln");
  expect(await dialog().textContent()).toContain(`schon mit der Rechnung ${final?.number}`);
  await press("Abbrechen");
  await go("/rechnungen");
  await choose(first?.number ?? "", "Stornieren");
  expect(await dialog().textContent()).toContain(`Die Schlussrechnung ${final?.number} zieht`);
  await press("Stornorechnung erstellen");
  // Waits until the cancellation is finished, because the note on the final invoice depends on it.
  await closed();
  await go(`/dokument/${final?.id}`);
  await page.waitForSelector("text=verlangt deshalb 1.000,00 € zu wenig");
});

test("the firm folder follows every action", async () => {
  const program = await startProgram();
  const { firmFolder } = program;
  // From here on the helpers and page work with the window of this program, which has a folder on
  // disk, and no longer with the shared page.
  lookAt(program.page);
  try {
    await page.setViewportSize({ width: 1460, height: 940 });
    await setUpFirm(page);
    const cust = customer({ lastName: "Alder" });
    const draft = owed({ status: "entwurf", dueDate: "2026-03-28", cust });
    const docs = [draft, { ...draft, id: "deleted", number: "RE-2026-0043" }];
    await page.evaluate(
      async ({ settings, docs }) => {
        Object.assign(KX.S.data ?? {}, { settings, docs });
        // Both drafts get their file first. The second one is then deleted, and its file must be
        // missing from the folder at the end.
        for (const doc of docs) await KX.docs.output(doc, "pdf");
        await KX.docs.setStatus({ id: "owed" }, "offen");
        void KX.docs.remove({ id: "deleted" });
      },
      { settings: firm(), docs },
    );
    await press("Löschen");
    await closed();
    // The same level twice on purpose: the second letter gets "_2" in its name and must not
    // overwrite the first.
    for (const level of ["Letzte Mahnung", "Letzte Mahnung"]) {
      await page.evaluate(() => KX.docs.reminderDialog({ id: "owed" }));
      await page.getByLabel("Stufe").selectOption({ label: level });
      await press("PDF erstellen");
      await closed();
    }
    // The action ends only after the confirmation that the next step gives. With void the evaluate
    // returns at once; waiting for it would block the test for good.
    await page.evaluate(() => void KX.docs.storno({ id: "owed" }));
    await press("Stornorechnung erstellen");
    // The cancellation is filed under the current year, the invoice under its own. In 2026 both
    // are the same folder, read twice, which is why the Set below removes duplicates. A folder
    // that doesn't exist yet counts as empty.
    const files = () =>
      ["Rechnungen/2026", `Rechnungen/${TODAY.slice(0, 4)}`, "Mahnungen/2026"].flatMap((folder) => {
        const path = join(firmFolder, folder);
        return existsSync(path) ? readdirSync(path) : [];
      });
    await expect
      .poll(() => [...new Set(files())].sort())
      .toEqual([
        "Letzte_Mahnung_RE-2026-0042_Miriam_Alder.pdf",
        "Letzte_Mahnung_RE-2026-0042_Miriam_Alder_2.pdf",
        "Rechnung_RE-2026-0042_Miriam_Alder.pdf",
        expect.stringMatching(/^Stornorechnung_RE-\d{4}-\d+_Miriam_Alder\.pdf$/),
      ]);
    const sent = join(firmFolder, "Rechnungen/2026/Rechnung_RE-2026-0042_Miriam_Alder.pdf");
    expect(attachmentNames(sent)).toEqual(["factur-x.xml"]);
  } finally {
    // Runs after a failed expectation as well, so that no started program is left behind.
    await program.close();
  }
});

test("the built page brings its fonts along and writes archive files", async () => {
  const text = { t: "text", x: 50, y: 100, s: 10, f: "B", c: "#000000", a: "l" } as const;
  const letter: PaperPage = { items: [{ ...text, v: "Größe 12,50 €" }] };
  const result = await page.evaluate((letter) => {
    const attachments = [{ name: "factur-x.xml", data: "<a/>", mime: "text/xml" }];
    const file = KX.render.pdf([letter], { title: "Rechnung", attachments });
    // The bytes cross from the browser as a plain array of numbers and become a Uint8Array again
    // on this side.
    return { isArchive: KX.render.pdfa, bytes: Array.from(file) };
  }, letter);
  const path = savePdf(Uint8Array.from(result.bytes));
  expect(result.isArchive).toBe(true);
  expect(archiveFaults(path)).toEqual([]);
  expect(attachmentNames(path)).toEqual(["factur-x.xml"]);
  // Reading the words back shows that umlauts, sharp s and euro sign are not just drawn but can
  // also be found as text.
  expect(words(path, "mupdf")).toEqual(["Größe", "12,50", "€"]);
});
