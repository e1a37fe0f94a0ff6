/*
 * Checks the arithmetic of bills, their payment and booking states, the search for duplicates, and
 * the lists and export made from many bills. Small bills come from a shared fixture, with amounts
 * in whole cents, and credit notes point at their bill by its id. The functions that change a bill
 * do so in place, so the calls within a test build on each other and their order matters. History
 * entries are compared as well, since they show which calls left a trace.
 */
import { describe, expect, test } from "vitest";
import type { Cents } from "../base/money.ts";
import { bill } from "../documents/fixtures.ts";
import { type Bill, type BillPayment, fromGross, fromNet } from "./bill.ts";
import { addPayment, setBook, setStatus } from "./change.ts";
import { csv, deadlines, duplicate, months, payers, sums } from "./list.ts";
import { bookState, payState, quick, totals } from "./state.ts";

/**
 * Passed in wherever lateness counts, so that the results do not depend on the day the tests run.
 */
const TODAY = "2026-05-29";

/**
 * The given fields come last and win over the defaults, which lets a test set its own rate.
 */
const invoice = (gross: number, fields: Partial<Bill> = {}) =>
  bill({ gross: gross as Cents, rate: 0, ...fields });

const note = (of: Bill, gross: number, fields: Partial<Bill> = {}) =>
  invoice(gross, { kind: "gutschrift", ref: of.id, ...fields });

/**
 * The id is the date, so two payments with the same date also share their id.
 */
const paid = (amount: number, date = "2026-04-01") =>
  ({ id: date, amount, date, by: "Firmenkonto", note: "", doc: "" }) as BillPayment;

test("net, tax and gross add up to the cent; half a cent goes up", () => {
  // 8.1 % of 500 is 40.5, which goes up to 41.
  expect(fromNet(500, 8.1)).toEqual({ net: 500, vat: 41, gross: 541 });
  // Half a cent goes up below zero too: -40.5 becomes -40, not -41.
  expect(fromNet(-500, 8.1)).toEqual({ net: -500, vat: -40, gross: -540 });
  // The net is 5000 / 1.081 = 4625.35, so 4625; the tax is the remainder, which keeps the sum
  // exact.
  expect(fromGross(5000, 8.1)).toEqual({ net: 4625, vat: 375, gross: 5000 });
  expect(fromGross(1234.4)).toEqual({ net: 1234, vat: 0, gross: 1234 });
});

describe("the state of a bill", () => {
  const past = { due: "2026-05-28" };
  // The last two words are the results of `payState` and `quick`, which may differ. With 7000 of
  // 10000 paid and a credit note in another currency, 3000 stay open: the first says partly paid,
  // the second unpaid. An overdue bill that is still unchecked counts as overdue for the first,
  // but as unchecked for the second.
  const cases: [name: string, fields: Partial<Bill>, credit: number, cur: string, ...string[]][] = [
    [
      "credit note and payment cover it",
      { payments: [paid(7000)] },
      3000,
      "EUR",
      "bezahlt",
      "bezahlt",
    ],
    [
      "a credit note in other money lowers nothing",
      { payments: [paid(7000)] },
      3000,
      "CHF",
      "teilbezahlt",
      "offen",
    ],
    ["credit notes beyond its amount", past, 20000, "EUR", "bezahlt", "bezahlt"],
    ["unchecked and overdue", { ...past, review: true }, 0, "EUR", "ueberfaellig", "pruefung"],
    ["unchecked", { review: true, payments: [paid(1)] }, 0, "EUR", "pruefung", "pruefung"],
    ["due today", { due: TODAY }, 0, "EUR", "offen", "offen"],
    ["without amount", { ...past, gross: 0 as Cents }, 0, "EUR", "offen", "offen"],
    ["a credit note", { kind: "gutschrift" }, 0, "EUR", "gutschrift", "gutschrift"],
  ];
  for (const [name, fields, credit, cur, state, click] of cases) {
    test(name, () => {
      // The bill is always 10000. A case without credit still gets a note of 0, which must change
      // nothing.
      const own = invoice(10000, fields);
      const data = { bills: [own, note(own, credit, { cur })] };
      expect([payState(data, own, TODAY), quick(data, own, TODAY)]).toEqual([state, click]);
    });
  }
});

describe("one click on the state", () => {
  // Skips the entry that the fixture's bill already has, leaving what the test caused.
  const events = ({ history }: Bill) => history.slice(1).map(({ ev, info }) => `${ev} ${info}`);

  test("a payment takes what is open and ends the check", () => {
    const own = invoice(10000, { review: true, payments: [paid(2500)] });
    const data = { bills: [own, note(own, 3000)] };
    // Open are 10000 - 2500 - 3000 = 4500. The new payment is dated before the existing one and
    // therefore stands first; the payer's name is trimmed.
    setStatus(data, own, "bezahlt", { date: "2026-03-01", payer: " Nils ", by: "Ada" });
    expect(own).toMatchObject({ review: false, payments: [{ amount: 4500, by: "Nils" }, {}] });
    expect(own.history.at(-1)).toMatchObject({ ev: "pay", by: "Ada", info: "45.00 · Nils" });
    // Nothing is open any more, so this adds an entry to the history but no payment. Going back to
    // unpaid then removes both payments, hence "offen:2", and asking twice for the check is
    // recorded once.
    setStatus(data, own, "bezahlt");
    setStatus(data, own, "offen");
    setStatus(data, own, "pruefung");
    setStatus(data, own, "pruefung");
    expect(own).toMatchObject({ review: true, payments: [] });
    const [, ...later] = events(own);
    expect(later).toEqual(["status bezahlt", "status offen:2", "status pruefung"]);
  });

  test("a payment that nobody was asked about stays", () => {
    const own = invoice(10000, { payments: [paid(2500), paid(500)] });
    // The ids are taken before the third payment exists. That one is not among them and must
    // survive, while the history counts the two that went.
    const removed = own.payments.map(({ id }) => id);
    const { id } = addPayment(own, { amount: 7000, date: "2020-01-01" });
    setStatus({}, own, "offen", { removed });
    expect(own.payments).toMatchObject([{ id, amount: 7000 }]);
    expect(events(own)).toEqual(["status offen:2"]);
  });

  test("the payment of a bill without amount is its amount", () => {
    const own = invoice(0, { rate: 8.1, review: true });
    // A refused amount must leave the bill untouched, its check mark and history included.
    const before = structuredClone(own);
    for (const amount of [undefined, 0, -100] as Cents[]) {
      expect(() => setStatus({}, own, "bezahlt", { amount })).toThrow(/Betrag/);
    }
    expect(own).toEqual(before);
    // The amount becomes the gross of the bill and is split at its rate of 8.1 %, so nothing stays
    // open.
    setStatus({}, own, "bezahlt", { amount: 5000 as Cents });
    expect(own).toMatchObject({ gross: 5000, net: 4625, vat: 375, payments: [{ amount: 5000 }] });
    expect(totals({}, own).open).toBe(0);
  });

  test("nothing is booked as paid without an amount, and credit notes stay as they are", () => {
    const own = invoice(100);
    // An explicit 0 is refused, although 100 are open that could have been taken instead.
    expect(() => setStatus({}, own, "bezahlt", { amount: 0 as Cents })).toThrow(/Betrag/);
    expect(() => addPayment(own, { amount: 0.4 })).toThrow(/Betrag/);
    const credit = note(own, 100);
    setStatus({}, credit, "pruefung");
    expect([own.payments, credit.review]).toEqual([[], false]);
  });
});

test("a booked bill names day and person; they go when it is taken back", () => {
  const own = invoice(100);
  setBook(own, "verbucht", "Ada", "2026-05-02");
  // Booking again replaces day and person but adds no second entry to the history.
  setBook(own, "verbucht", "Nils", "2026-05-03");
  expect(own.book).toMatchObject({ st: "verbucht", date: "2026-05-03", by: "Nils" });
  // An unknown state is ignored when set; one already stored is read as a draft, as the last check
  // shows.
  setBook(own, "nonsense" as "verbucht");
  expect(bookState(own)).toBe("verbucht");
  setBook(own, "verbuchen", "Ada");
  expect(own.book).toMatchObject({ st: "verbuchen", date: "", by: "" });
  expect(own.history.map(({ info }) => info)).toEqual(["", "verbucht", "verbuchen"]);
  expect(bookState({ book: { st: "gone" } } as unknown as Bill)).toBe("entwurf");
});

test("the same invoice is found however it is written", () => {
  const own = invoice(1, { supplier: "Größe AG", number: "R-2026.001" });
  const same = { supplier: "grosse ag", number: "R2026001" };
  // Same supplier and number, but a credit note is no duplicate of an invoice.
  const credit = invoice(1, { ...same, kind: "gutschrift" });
  const twin = invoice(1, same);
  expect(duplicate({ bills: [own, credit, twin] }, own)).toBe(twin);
  expect(duplicate({ bills: [own, credit] }, own)).toBeUndefined();
  // A dash leaves no letters to compare, so these two must not be taken for the same.
  const nameless = [invoice(1, { supplier: "–" }), invoice(1, { supplier: "–" })];
  expect(duplicate({ bills: nameless }, nameless[0] as Bill)).toBeUndefined();
});

test("the sums, deadlines and people of all bills", () => {
  const late = invoice(10000, { due: "2026-05-01", payments: [paid(1000)], review: true });
  const next = invoice(500, { due: "2026-04-30", cur: "CHF", date: "2025-12-31" });
  const done = invoice(700, { due: "2026-05-01", payments: [paid(700)], date: "" });
  const credit = note(late, 3000, { due: "2026-05-01" });
  // Gives the credit note the state that `toBook` counts below.
  setBook(credit, "verbuchen");
  const bills = [late, next, done, credit];
  // In euros the credit note lowers the gross, 10000 + 700 - 3000 = 7700, and the open amount,
  // 10000 - 3000 - 1000 = 6000. Francs are summed apart.
  expect(Object.fromEntries(sums({ bills }, bills, TODAY))).toEqual({
    EUR: { n: 3, gross: 7700, paid: 1700, open: 6000, over: 6000 },
    CHF: { n: 1, gross: 500, paid: 0, open: 500, over: 500 },
  });
  // The earliest date comes first. The paid bill and the credit note are left out although both
  // have a due date.
  expect(deadlines({ bills }, TODAY)).toEqual({
    due: [
      { b: next, date: "2026-04-30", open: 500 },
      { b: late, date: "2026-05-01", open: 6000 },
    ],
    toBook: 1,
    review: 1,
  });
  // Newest month first; the bill without a date adds none.
  expect(months(bills)).toEqual(["2026-03", "2025-12"]);
  expect(payers({ bills })).toEqual(["Firmenkonto"]);
});

test("the accountant's columns add up, credit notes included", () => {
  const own = bill({ supplier: "=Holz; Krämer", payments: [paid(5000)] });
  const credit = bill({ kind: "gutschrift", ref: own.id, gross: 1190 as Cents });
  const lines = csv({ bills: [own, credit] }, [own, credit], (text) => text).split("\r\n");
  // Splits only at semicolons with no space behind them, so the quoted supplier name stays in one
  // cell.
  const cells = lines.map((line) => line.split(/;(?! )/));
  const column = (name: string) => {
    const at = cells[0]?.findIndex((head) => head.endsWith(name)) ?? -1;
    return cells.slice(1).map((row) => row[at]);
  };
  // The apostrophe keeps a spreadsheet from taking the leading "=" for a formula; the quotes are
  // needed because of the semicolon.
  expect(column("Lieferant")).toEqual([`"'=Holz; Krämer"`, "Holz Krämer GmbH"]);
  expect(column("Brutto")).toEqual(["119,00", "-11,90"]);
  // 119.00 less 50.00 paid and 11.90 credited leaves 57.10. The credit note itself has nothing
  // open.
  expect(column("Offen")).toEqual(["57,10", "0,00"]);
  expect(column("Bezahlt am")).toEqual(["01.04.2026", ""]);
  expect(cells[0]).toContain("USt-Satz");
});
