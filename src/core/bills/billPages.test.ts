/*
 * Builds pages as arrays of text rows, with tabs between cells, and hands them to `readBill` in
 * changing order and company. The first page of a bill carries positions and a carried amount;
 * net, tax and total stand on the second. The single papers mixed in have totals of their own or
 * none, so the total that comes back tells which pages were used. The checks cover that total,
 * whether it is marked as unsure, and whether the bill still waits for a page.
 */
import { expect, test } from "vitest";
import { readBill } from "./billPages.ts";

const own = { ownName: "Wehnhardt Ausbau" };

/** A bill of two pages; its total stands on the second one. */
const bill = (supplier: string, number: string, net: number, isHeaded = true) => {
  // Writes amounts with a decimal comma: 2500 at a factor of 1.19 gives "2975,00", which is read
  // as 297500 cents.
  const sum = (factor: number) => (net * factor).toFixed(2).replace(".", ",");
  return [
    [
      ...[supplier, "Industrieweg 5", "80339 München", `Rechnung Nr. ${number}`],
      ...["Rechnungsdatum: 12.05.2026", "Bretter Fichte\t400,00", "Übertrag\t400,00"],
    ],
    [
      isHeaded ? `${supplier}\tRechnung Nr. ${number}\tSeite 2 von 2` : "Übertrag\t400,00",
      ...[
        `Nettobetrag\t${sum(1)}`,
        `MwSt. 19 %\t${sum(0.19)}`,
        `Rechnungsbetrag EUR\t${sum(1.19)}`,
      ],
    ],
  ];
};
/**
 * The delivery note and the receipt share these rows, so a total of 11900 in a case was borrowed
 * from a paper that is not the bill.
 */
const taxed = ["Netto\t100,00", "MwSt. 19 %\t19,00", "Gesamt\t119,00"];
const delivery = ["Holz Boll GmbH", "Lieferschein Nr. L-55", ...taxed];
const fuel = ["Tankstelle Süd", "Beleg 4711", "Datum 02.05.2026", ...taxed];
/**
 * The fee is a price and stands beside a tax rate, yet the title above it keeps the page from
 * giving any total.
 */
const terms = [
  "Allgemeine Geschäftsbedingungen",
  "Mahngebühr: EUR 5,00 je Mahnung zuzüglich 19 % MwSt.",
];

test("a bill takes its amounts from its own pages; what may be another paper's is to be checked", () => {
  const [first = [], last = []] = bill("Holz Boll GmbH", "B-99812", 2500);
  // This second page names neither supplier nor number. Only the carried amount at its top ties it
  // to the page directly before it.
  const [, plain = []] = bill("Holz Boll GmbH", "B-99812", 2500, false);
  const kern = bill("Farben Kern GmbH", "K-4711", 800);
  type Pages = Parameters<typeof readBill>[0];
  const cases: [name: string, pages: Pages, total: number | undefined, isSure: boolean][] = [
    ["its two pages", [first, last], 297500, true],
    ["without a head on the second", [first, plain], 297500, true],
    ["a delivery note behind it", [first, plain, delivery], 297500, true],
    ["a delivery note on top", [delivery, first, last], 297500, true],
    ["its number apart", [["Lieferschein", "Nr. L-55", ...taxed], first, last], 297500, true],
    ["terms behind it", [first, last, terms], 297500, true],
    ["a fuel receipt behind it", [first, last, fuel], 297500, false],
    ["another bill behind it", [first, last, ...kern], 297500, false],
    ["another one, whose last page names nobody", [...kern, first, plain], 95200, false],
    ["nobody has read what lies between", [first, undefined, last], 297500, true],
    ["nor whose last page it is", [first, undefined, plain], 297500, false],
    ["nor what lies behind the total", [last, undefined, delivery], 297500, false],
    ["its last page is missing: the delivery note's", [first, delivery], 11900, false],
    ["the receipt's", [first, ["Süd", ...taxed]], 11900, false],
    ["nobody could read the bill", [undefined, delivery], 11900, false],
    ["terms ask for nothing", [first, terms], undefined, true],
    ["terms alone", [undefined, terms], undefined, true],
  ];
  // The case's name goes along as the message, so a failure tells which order of pages broke.
  for (const [name, pages, total, isSure] of cases) {
    const { text } = readBill(pages, own);
    expect([text.total, !text.unsure], name).toEqual([total, isSure]);
    expect(text.supplier ?? "", name).not.toContain("Allgemeine");
  }
  // With two bills in one pile the front one gives supplier and number, even though the pages
  // behind it are complete too.
  expect(readBill([...kern, first, last], own).text).toMatchObject({
    supplier: "Farben Kern GmbH",
    number: "K-4711",
  });
});

test("a bill is open as long as its total is missing or it says that it goes on", () => {
  const [first = [], last = []] = bill("Holz Boll GmbH", "B-99812", 2500);
  // Has a total of its own, so only "Seite 1 von 2" can keep it open.
  const counted = ["Holz Boll GmbH", "Rechnung Nr. B-99812", ...taxed, "Seite 1 von 2"];
  const isOpen = (...pages: Parameters<typeof readBill>[0]) => readBill(pages, own).isOpen;
  // The total borrowed from the delivery note does not close the bill.
  expect([isOpen(first), isOpen(first, undefined, delivery)]).toEqual([true, true]);
  // The count matters only while an unread page follows; with nothing but terms behind it, the
  // bill is closed.
  expect([isOpen(counted, undefined, fuel), isOpen(counted, terms)]).toEqual([true, false]);
  // Finding the last page settles the unread one between.
  expect([isOpen(first, last), isOpen(first, undefined, last)]).toEqual([false, false]);
});
