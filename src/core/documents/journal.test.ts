/*
 * Compares the journal's text, cell by cell, with what a spreadsheet should receive. Each case
 * goes through `lines`, which sets the country first, because headings, dates, amounts and
 * currency depend on that shared setting.
 */
import { expect, test } from "vitest";
import type { CountryCode } from "../base/money.ts";
import { set as setCountry } from "../base/region.ts";
import type { Doc } from "./doc.ts";
import { customer, invoice, paid, work } from "./fixtures.ts";
import { journal } from "./journal.ts";

/**
 * Splits at the full line end only, so a lone "\r" or "\n" within a quoted cell doesn't tear a row
 * apart.
 */
function lines(invoices: Doc[], country: CountryCode = "DE"): string[] {
  setCountry(country);
  return journal(invoices, ({ cust }) => cust).split("\r\n");
}

test("each invoice is a line that a spreadsheet can add up", () => {
  const invoices = [
    invoice({
      items: [work(1234.5)],
      serviceMode: "period",
      serviceFrom: "2026-03-02",
      serviceTo: "2026-03-12",
      dueDate: "2099-03-28",
      payments: [paid(100), paid(69.05, { date: "2026-04-09" })],
      cust: customer({ type: "firma", company: 'Baum; "Söhne"' }),
    }),
    invoice({ number: "RE-2", status: "storniert", cust: null, subject: "" }),
    invoice({ isStorno: true, number: "RE-3", items: [work(48, { qty: -1 })], dueDate: "" }),
  ];
  // The first row: 1234.50 plus 19 % is 1469.06, less 169.05 paid leaves 1300.01. Cancelled
  // invoices and cancellations have nothing open, whatever their gross amount.
  expect(lines(invoices)).toEqual([
    "\ufeffRechnungsnr.;Datum;Leistungsdatum;Fällig;Kundennr.;Kunde;Betreff;Netto;USt;Brutto;Bezahlt;Offen;Status;Bezahlt am",
    'RE-2026-0042;14.03.2026;02.03.–12.03.2026;28.03.2099;K-1001;"Baum; ""Söhne""";Gartenpflege im Frühjahr;1234,50;234,56;1469,06;169,05;1300,01;Teilbezahlt;09.04.2026',
    "RE-2;14.03.2026;12.03.2026;28.03.2026;;;;500,00;95,00;595,00;0,00;0,00;Storniert;",
    "RE-3;14.03.2026;12.03.2026;;K-1001;Miriam Baum;Gartenpflege im Frühjahr;-48,00;-9,12;-57,12;0,00;0,00;Storno;",
  ]);
  expect(lines([])).toHaveLength(1);
  const [head, swiss] = lines([invoice({ items: [work(1_234_567.5, { vat: 0 })] })], "CH");
  expect(head).toContain(";Netto;MWST;Brutto;");
  expect(swiss).toContain(";1234567.50;0.00;1234567.50;");
  expect(lines([invoice({ dueDate: "" })], "FR")[1]).toContain(";14/03/2026;12/03/2026;;");
});

test("amounts in different money say so", () => {
  // One invoice in francs is enough to give all rows the extra column, those in euros included.
  const [head, ...rows] = lines([invoice({ land: "CH" }), invoice({ land: "FR" }), invoice()]);
  expect(head).toMatch(/;Währung$/);
  expect(rows.map((row) => row.split(";").at(-1))).toEqual(["CHF", "EUR", "EUR"]);
});

// An apostrophe goes before a first character that could start a formula, inside the quotes where
// there are any. An equals sign further on is harmless, and amounts such as -48,00 above stay
// numbers.
test.each([
  ["=HYPERLINK(1)", "'=HYPERLINK(1)"],
  ["+49 761 555", "'+49 761 555"],
  ["-2+3", "'-2+3"],
  ["@SUM(A1)", "'@SUM(A1)"],
  ["\t=1", "'\t=1"],
  ["\r=1;", '"\'\r=1;"'],
  ["Zaun\nTor", '"Zaun\nTor"'],
  ["a=b", "a=b"],
])("the subject %j can't run in a spreadsheet", (subject, cell) => {
  expect(lines([invoice({ subject })])[1]).toContain(`;Miriam Baum;${cell};500,00;`);
});
