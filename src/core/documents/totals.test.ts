/*
 * Checks that totalsOf hands back the same object while nothing relevant has changed, and agrees
 * with a fresh totals call after each edit. The edits run on one document and build on each other,
 * so their order matters.
 */
import { expect, test } from "vitest";
import { totals } from "./calc.ts";
import type { Doc } from "./doc.ts";
import { deduction, invoice, paid, title, work } from "./fixtures.ts";
import { totalsOf } from "./totals.ts";

test("kept sums follow every change of the document, and nothing else works them out anew", () => {
  const doc = invoice({ items: [title("Garten"), work(100), work(50)], payments: [paid(20)] });
  const first = (edit: (item: Doc["items"][number]) => unknown) => () => {
    // Index 0 is the title, so the edit reaches the first charged position.
    for (const item of doc.items.slice(1, 2)) edit(item);
  };
  const changes: (() => unknown)[] = [
    first((item) => (item.price = 101)),
    first((item) => (item.qty = 2)),
    first((item) => (item.discount = 10)),
    first((item) => (item.vat = 7)),
    first((item) => (item.type = "material")),
    first((item) => (item.optional = true)),
    first((item) => (item.kind = "text")),
    () => doc.items.pop(),
    () => doc.items.push(work(80)),
    () => (doc.discount = { type: "percent", value: 3 }),
    () => (doc.discount.type = "amount"),
    () => doc.payments.push(paid(5)),
    () => doc.payments.shift(),
    () => (doc.deductions = [deduction(totals({ items: [work(10)] }).groups)]),
    () => (doc.taxMode = "reverse"),
  ];
  for (const change of changes) {
    const before = totalsOf(doc);
    doc.subject += "!";
    // The subject is no part of the sums; toBe asks for the very same object, not an equal one.
    expect(totalsOf(doc)).toBe(before);
    change();
    expect(totalsOf(doc)).not.toEqual(before);
    expect(totalsOf(doc)).toEqual(totals(doc));
  }
});
