/*
 * Turns seven invoices and three offers into rows with docRows, as of one fixed day, then filters,
 * counts, sums and sorts those rows. The expected strings name documents by number, in the order
 * in which they come out.
 */
import { expect, test } from "vitest";
import { toCents } from "../../base/money.ts";
import { customer, invoice, offer, paid, work } from "../fixtures.ts";
import {
  byMoney,
  countStatuses,
  docRows,
  type Filter,
  findDocs,
  type SortKey,
  sortDocs,
  sumUp,
  yearsOf,
} from "./list.ts";

const TODAY = "2026-03-20";
const late = { dueDate: "2026-03-19" };
const zurich = customer({ lastName: "Ötztürk", city: "Zürich", number: "K-7" });

/**
 * The invoices differ in state: open, partly paid, overdue, paid in the year before, cancelled, a
 * cancellation and a draft. The draft has no number and shows as "–" below.
 */
const invoices = [
  invoice({ number: "R1", items: [work(100)] }),
  invoice({ number: "R2", items: [work(100)], payments: [paid(19)] }),
  invoice({ number: "R3", items: [work(300)], ...late, cust: zurich }),
  invoice({ number: "R4", items: [work(100)], payments: [paid(119)], date: "2025-12-30" }),
  invoice({ number: "R5", items: [work(900)], status: "storniert", ...late }),
  invoice({ number: "R6", items: [work(-900)], isStorno: true, subject: "Große Straße" }),
  invoice({ number: "", items: [work(50)], status: "entwurf" }),
];
const offers = [
  offer({ number: "A1", cat: "bad" }),
  offer({ number: "A2", cat: "deleted" }),
  offer({ number: "A3" }),
];
const data = { docs: [...invoices, ...offers], customers: [] };
const ALL: Filter = { f: "alle", y: "alle", q: "", cat: "" };

/**
 * "offen" finds whatever is still owed, so the partly paid R2 and the overdue R3 come along with
 * R1.
 */
const filters: [Partial<Filter>, string][] = [
  [{}, "R1 R2 R3 R4 R5 R6 –"],
  [{ f: "offen" }, "R1 R2 R3"],
  [{ f: "ueberfaellig" }, "R3"],
  [{ f: "unbekannt" }, ""],
  [{ y: "2025" }, "R4"],
  [{ q: "zurich" }, "R3"],
  [{ q: "OTZTURK" }, "R3"],
  [{ q: "k-7" }, "R3"],
  [{ q: "grosse strasse" }, "R6"],
];
test.each(filters)("invoices filtered by %o: %s", (filter, expected) => {
  const found = findDocs(docRows(data, "rechnung", TODAY), { ...ALL, ...filter });
  expect(found.map(({ doc }) => doc.number || "–").join(" ")).toBe(expected);
});

test("offers without a category are also those whose category is gone", () => {
  const rows = docRows(data, "angebot", TODAY);
  const numbers = (cat: string) =>
    findDocs(rows, { ...ALL, cat }, (id) => id === "bad").map(({ doc }) => doc.number);
  // A2 names a category that the callback doesn't know, so "-" finds it together with A3.
  expect([numbers(""), numbers("bad"), numbers("-")]).toEqual([
    ["A1", "A2", "A3"],
    ["A1"],
    ["A2", "A3"],
  ]);
});

test("chips count exact statuses, sums leave out what was cancelled", () => {
  const rows = docRows(data, "rechnung", TODAY);
  const counts = countStatuses(rows);
  expect([counts.get("alle"), counts.get("offen"), counts.get("abgelehnt")]).toEqual([
    7,
    1,
    undefined,
  ]);
  expect(yearsOf(rows)).toEqual(["2026", "2025"]);
  // Gross is 119 + 119 + 357 + 119 + 59.50, without R5 and R6; open is 119 + 100 + 357.
  expect(sumUp(rows)).toEqual({ gross: toCents(773.5), open: toCents(576) });

  const swiss = rows.map((row, i) =>
    i ? row : { ...row, doc: { ...row.doc, land: "CH" as const } },
  );
  expect(byMoney(swiss).map(({ length }) => length)).toEqual([1, 6]);
});

/**
 * R1, R2 and R4 all come to 119 and keep their order in both directions, because only the
 * comparison is turned, not the finished list.
 */
const orders: [SortKey, isDown: boolean, expected: string][] = [
  ["amount", true, "R5 R3 R1 R2 R4 – R6"],
  ["amount", false, "R6 – R1 R2 R4 R3 R5"],
  ["date", true, "R6 R5 R3 R2 R1 – R4"],
  ["cust", false, "R1 R2 R4 R5 R6 – R3"],
];
test.each(orders)("sorted by %s, downwards %s", (by, isDown, expected) => {
  const sorted = sortDocs(docRows(data, "rechnung", TODAY), by, isDown);
  expect(sorted.map(({ doc }) => doc.number || "–").join(" ")).toBe(expected);
});
