/*
 * Builds one set of bills, turns it into rows once and checks their order, the filters and the
 * sidebar's selection. The tests share these rows and only read them, so changing one bill can
 * shift several expected lists. Results are compared as lists of ids, which checks the order along
 * with the selection.
 */
import { describe, expect, test } from "vitest";
import type { Cents } from "../base/money.ts";
import { bill } from "../documents/fixtures.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { Bill } from "./bill.ts";
import { type BillFilter, billRows, findBills, needsWork } from "./rows.ts";

const TODAY = "2026-05-29";
const paidBy = (by: string, amount = 11900) => ({
  payments: [{ id: "p", date: "2026-05-02", amount: amount as Cents, by, note: "", doc: "" }],
});
const booked = (st: Bill["book"]["st"]) => ({ book: { st, date: "", by: "", at: 0 } });

/**
 * Without `old` it counts as the current original, so its name can be searched on a bill that has
 * neither supplier nor number.
 */
const scan = { cat: "original", name: "IMG_2231.heic" } as StoredFile;

const bills = [
  bill({ id: "none", date: "", due: "", createdAt: 9, supplier: "", number: "", docs: [scan] }),
  bill({ id: "late", date: "2026-04-03", due: "2026-05-28", review: true, cat: "Loyer" }),
  bill({ id: "paid", date: "2026-05-01", ...paidBy("Dörte Lührsen"), ...booked("verbuchen") }),
  bill({ id: "credit", date: "2026-05-01", kind: "gutschrift", createdAt: 1 }),
  bill({ id: "new", date: "2026-05-20", cat: "Miete", gross: 1250 as Cents }),
];
/**
 * Miete and Loyer are both shown as Loyer, so that category finds two bills. The fixed day keeps a
 * due date of 2026-05-28 one day overdue, whatever the clock says.
 */
const rows = billRows({ bills }, (word) => (word === "Miete" ? "Loyer" : word), TODAY);
const ids = (filter: Partial<BillFilter>) =>
  findBills(rows, { f: "alle", book: "", cat: "", y: "", q: "", ...filter }).map(
    ({ bill }) => bill.id,
  );

describe("the list of supplier bills", () => {
  test("the newest comes first, and one without a date last", () => {
    // `none` has a high createdAt and still comes last, because createdAt only decides between
    // equal dates, as for `paid` and `credit`.
    expect(ids({})).toEqual(["new", "paid", "credit", "late", "none"]);
  });

  test.each<[string, Partial<BillFilter>, string[]]>([
    [
      "unpaid ones, also those to check, but no credit notes",
      { f: "offen" },
      ["new", "late", "none"],
    ],
    ["an overdue one still waits to be checked", { f: "pruefung" }, ["late"]],
    ["a credit note is settled", { f: "bezahlt" }, ["paid", "credit"]],
    ["a month", { y: "2026-05" }, ["new", "paid", "credit"]],
    ["a year holds none without a date", { y: "2026" }, ["new", "paid", "credit", "late"]],
    ["the state of booking", { book: "verbuchen" }, ["paid"]],
    ["who has paid", { q: " luhrsen" }, ["paid"]],
    ["an amount as it is written", { q: "12,50" }, ["new"]],
    ["a category under each name that reads the same", { cat: "Loyer" }, ["new", "late"]],
    ["the file of which nothing was read", { q: "img_2231" }, ["none"]],
    ["the word that the category is shown by", { q: "loyer" }, ["new", "late"]],
  ])("finds %s", (_, filter, expected) => {
    expect(ids(filter)).toEqual(expected);
  });

  test("the sidebar counts each bill once that asks for somebody", () => {
    // `late` is overdue and also to be checked, yet is listed once; `paid` is here only because it
    // has still to be booked.
    expect(rows.filter(needsWork).map(({ bill }) => bill.id)).toEqual(["paid", "late"]);
  });
});
