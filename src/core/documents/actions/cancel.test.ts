/*
 * Checks that a cancellation mirrors its invoice to the cent, leaves that invoice untouched and
 * takes over its language and address. One table of invoices with awkward roundings, discounts and
 * deductions runs through `cancellation` and `totalsOf`; the remaining tests look at wording and
 * at which documents `canCancel` accepts.
 */
import { expect, test } from "vitest";
import { toCents } from "../../base/money.ts";
import { emptyData } from "../../data/index.ts";
import type { Doc } from "../doc.ts";
import { customer, deduction, firm, invoice, offer, title, work } from "../fixtures.ts";
import { totalsOf } from "../totals.ts";
import { canCancel, cancellation } from "./cancel.ts";

const data = { ...emptyData(), settings: firm() };
const bill = { street: "Amtsgasse 1", city: "Basel" };

/**
 * 0.50 at 19 % alone is 9.5 cents of tax. `Math.round` takes 9.5 to 10 but -9.5 to -9, so simply
 * negated amounts could miss by a cent.
 */
const cases: [name: string, fields: Partial<Doc>][] = [
  ["half a cent of tax", { items: [work(0.5), work(10.01, { qty: 3 })] }],
  ["two rates and a percentage off", mixed({ type: "percent", value: 7.5 })],
  ["an amount off", mixed({ type: "amount", value: 33.33 })],
  ["a surcharge", mixed({ type: "amount", value: -20 })],
  ["a final invoice", finalInvoice()],
  ["a final invoice of an earlier version", { ...finalInvoice(), isRestTaxed: true }],
  ["no tax", { ...mixed({ type: "percent", value: 0 }), taxMode: "reverse" }],
];

/**
 * The optional position must stay out of the sums on both sides.
 */
function mixed(discount: Doc["discount"]): Partial<Doc> {
  const optional = work(99, { optional: true });
  return { discount, items: [title("Garten"), work(100), work(49.95, { vat: 7 }), optional] };
}

/**
 * 595.00 gross less the 178.56 already billed leaves 416.44 to take back.
 */
function finalInvoice(): Partial<Doc> {
  const group = { rate: 19, base: toCents(150.05), vat: toCents(28.51) };
  return { items: [work(500)], deductions: [deduction([group])] };
}

test.each(cases)("a cancellation takes back every cent: %s", (_, fields) => {
  const original = invoice(fields);
  // Taken before the cancellation, to prove that reversing works on copies.
  const before = structuredClone(original);
  const sums = totalsOf(original);
  const taken = totalsOf(cancellation(data, original));
  // The key is part of the comparison so that a failure names the sum that is off.
  for (const key of ["sub", "disc", "net", "vat", "gross"] as const) {
    expect([key, taken[key] + sums[key]]).toEqual([key, 0]);
  }
  expect(original).toEqual(before);
});

test("a cancellation speaks the language of its invoice and goes to the same address", () => {
  const german = cancellation(data, invoice({ cust: customer({ bill }), subject: "Hecke" }));
  expect(german).toMatchObject({
    isStorno: true,
    status: "offen",
    refNumber: "RE-2026-0042",
    refDate: "2026-03-14",
    addrUse: "bill",
    subject: "Storno zu Rechnung RE-2026-0042 – Hecke",
    intro: "wir stornieren hiermit die Rechnung Nr. RE-2026-0042 vom 14.03.2026.",
    outro: "",
    dueDate: "",
  });
  // Without a billing address the main one is used, and without a subject the heading stands
  // alone, with no dash.
  const french = cancellation(data, invoice({ lang: "fr", subject: "" }));
  expect(french).toMatchObject({
    lang: "fr",
    addrUse: "main",
    subject: "Annulation de la facture RE-2026-0042",
    intro: "Par la présente, nous annulons la facture n° RE-2026-0042 du 14.03.2026.",
  });
});

test("only an issued invoice that still counts can be cancelled", () => {
  const docs = [
    invoice(),
    invoice({ status: "entwurf" }),
    invoice({ status: "storniert" }),
    invoice({ isStorno: true }),
    offer(),
  ];
  expect(docs.map(canCancel)).toEqual([true, false, false, false, false]);
});
