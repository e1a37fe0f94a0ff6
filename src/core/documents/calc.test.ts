/*
 * Checks the arithmetic of documents: totals with its discounts, rates and deductions, the
 * numbering of positions, and the split of a down payment by share. Most cases of totals are rows
 * of a table, run through figures, which turns cents into currency units. The last test holds a
 * whole invoice against its mirror image.
 */
import { describe, expect, test } from "vitest";
import { type Cents, toCents } from "../base/money.ts";
import { lineNet, positions, share, totals } from "./calc.ts";
import type { Doc, VatGroup } from "./doc.ts";
import { deduction, invoice, item, offer, paid, title, work } from "./fixtures.ts";

const group = (rate: number, base: number, vat: number): VatGroup => ({
  rate,
  base: toCents(base),
  vat: toCents(vat),
});

/** Amounts in currency units, so that a row reads like the invoice it stands for. */
function figures(doc: Partial<Doc>) {
  const { net, vat, gross, groups, disc, labor, open } = totals(doc);
  const units = (amount: Cents) => amount / 100;
  return {
    net: units(net),
    vat: units(vat),
    gross: units(gross),
    open: units(open),
    disc: units(disc),
    labor: units(labor.gross),
    groups: groups.map((g) => `${g.rate} %: ${units(g.base)} + ${units(g.vat)}`),
  };
}

/**
 * The lowest rate stands first on purpose, so that the groups show that totals sorts them from the
 * highest rate down.
 */
const mixed = [work(10, { vat: 0 }), work(10, { vat: 19 }), work(10, { vat: 7 })];

/**
 * Only the figures named in a row are compared. A discount of 10 on three times 10 is 3.33 each
 * for 19 % and 7 %, and the remaining 3.34 for 0 %, which leaves 6.66. After two down payments the
 * tax is 556.37 - 166.91 - 191.60 = 197.86; worked out anew from 1041.40 it would be 197.87. Under
 * "reverse", 30 loses 11.90, tax included.
 */
const cases: [name: string, doc: Partial<Doc>, expected: Partial<ReturnType<typeof figures>>][] = [
  ["half a cent goes up", { items: [work(0.5)] }, { vat: 0.1, gross: 0.6 }],
  [
    "the lowest rate takes the rest of a discount",
    { items: mixed, discount: { type: "amount", value: 10 } },
    { groups: ["19 %: 6.67 + 1.27", "7 %: 6.67 + 0.47", "0 %: 6.66 + 0"], gross: 21.74 },
  ],
  [
    "a discount takes no more than there is",
    { items: mixed, discount: { type: "amount", value: 80 } },
    { disc: 30, net: 0, gross: 0, labor: 0 },
  ],
  ["nor more than 100 %", { items: mixed, discount: { type: "percent", value: 120 } }, { net: 0 }],
  [
    "a surcharge above the sum stays a surcharge",
    { items: [work(100)], discount: { type: "amount", value: -150 } },
    { disc: -150, net: 250 },
  ],
  [
    "nothing can be taken from nothing",
    { items: [], discount: { type: "amount", value: 5 } },
    { disc: 0, net: 0 },
  ],
  [
    "only labour and machines count for the tax return",
    {
      items: [work(100), work(50, { type: "maschine" }), work(200, { type: "material" })],
      discount: { type: "percent", value: 10 },
    },
    { labor: 160.65 },
  ],
  [
    "a small business charges no VAT",
    { items: mixed, taxMode: "kleinunternehmer" },
    { groups: ["0 %: 30 + 0"] },
  ],
  [
    "optional positions are only offered",
    { items: [work(10), work(99, { optional: true })] },
    { net: 10, labor: 11.9 },
  ],
  ["an overpaid invoice", { items: [work(100)], payments: [paid(119), paid(1)] }, { open: -1 }],
  [
    "the tax of the rest is what the down payments left of the whole",
    {
      items: [work(2928.28)],
      deductions: [deduction([group(19, 878.48, 166.91)]), deduction([group(19, 1008.4, 191.6)])],
    },
    { net: 1041.4, vat: 197.86, gross: 1239.26, labor: 3484.65 },
  ],
  [
    "a deduction of a rate that the work does not have",
    { items: [work(100)], deductions: [deduction([group(7, 10, 0.7)])] },
    { groups: ["19 %: 100 + 19", "7 %: -10 + -0.7"] },
  ],
  [
    "an invoice without VAT takes off what was charged with it",
    { items: mixed, taxMode: "reverse", deductions: [deduction([group(19, 10, 1.9)])] },
    { groups: ["0 %: 18.1 + 0"] },
  ],
];

for (const [name, doc, expected] of cases) {
  test(name, () => expect(figures(doc)).toMatchObject(expected));
}

test("a final invoice shows the whole work and what was deducted", () => {
  const deductions = [deduction([group(19, 30, 5.7)]), deduction([group(19, 20, 3.8)])];
  // Next to these two, the plain net, vat and gross of the result hold only what is left to pay.
  expect(totals({ items: [work(100)], deductions })).toMatchObject({
    full: { net: 100_00, vat: 19_00, gross: 119_00, groups: [group(19, 100, 19)] },
    ded: { net: 50_00, vat: 9_50, gross: 59_50 },
  });
  // A deduction without groups takes nothing off, so the invoice is treated as one without down
  // payments.
  expect(totals({ items: [work(100)], deductions: [deduction([])] })).toMatchObject({
    full: null,
    ded: null,
  });
});

test("sections sum what follows their title, positions are numbered within it", () => {
  const items = [
    work(1),
    title("Rasen"),
    work(2),
    work(4, { optional: true }),
    title("Leer"),
    work(8),
  ];
  const [first, lawn, mowing, extra, empty, last] = items.map(({ id }) => id) as [
    string,
    ...string[],
  ];
  // The first position belongs to no section, and the optional one is left out of the sum of its
  // section although it gets a number.
  expect(totals({ items }).sections).toEqual({ [lawn as string]: 2_00, [empty as string]: 8_00 });
  expect(positions(items)).toEqual({
    [first]: "1",
    [lawn as string]: "1",
    [mowing as string]: "1.1",
    [extra as string]: "1.2",
    [empty as string]: "2",
    [last as string]: "2.1",
  });
});

test("a line reads numbers that came as text, and takes anything else for nothing", () => {
  const line = (fields: object) => lineNet({ ...item(), ...fields });
  expect(line({ qty: 2.5, price: 40, discount: 10 })).toBe(90_00);
  // 3 × 0.125 is 37.5 cents, rounded up; an empty discount counts as 0.
  expect(line({ qty: "3", price: "0.125", discount: "" })).toBe(38);
  expect(line({ qty: "drei", price: 5 })).toBe(0);
});

describe("a down payment", () => {
  const quote = offer({ items: mixed, discount: { type: "amount", value: 10 } });

  test("of a percentage takes that share of each rate", () => {
    // The discounted bases are 6.67, 6.67 and 6.66, and 30 % of each rounds to 2.00. That makes
    // 6.52 of 21.74, so pct is just below 30.
    expect(share(quote, "pct", 30)).toEqual({
      groups: [group(19, 2, 0.38), group(7, 2, 0.14), group(0, 2, 0)],
      net: 6_00,
      vat: 52,
      gross: 6_52,
      pct: (652 * 100) / 2174,
    });
  });

  test("of an amount is exactly that amount", () => {
    const taxed = offer({ items: [work(70), work(30, { vat: 7 })] });
    // The amounts run past the gross of quote, 2174 cents, since share sets no upper limit. The
    // lowest rate, which takes the rounding, is 0 % in one offer and 7 % in the other.
    for (let value = 3; value <= 9000; value += 7) {
      for (const order of [quote, taxed]) {
        expect(share(order, "net", value).net).toBe(value);
        expect(share(order, "gross", value).gross).toBe(value);
      }
    }
  });

  test("of a round sum is that sum, also where no net amount comes to it", () => {
    expect(share(offer(), "gross", 100_00).groups).toEqual([group(19, 84.03, 15.97)]);
    // 336.13 with its tax of 63.86 makes 399.99 and 336.14 makes 400.01, so the tax is raised by
    // the missing cent.
    expect(share(offer(), "gross", 400_00).groups).toEqual([group(19, 336.13, 63.87)]);
  });

  test("of nothing is empty", () => {
    const nothing = { groups: [], net: 0, vat: 0, gross: 0, pct: 0 };
    expect(share(quote, "pct", 0)).toEqual(nothing);
    expect(share(offer({ items: [] }), "gross", 500)).toEqual(nothing);
    // The two positions add up to a net of 0, and the division by it gives no finite factor.
    expect(share(offer({ items: [work(5), work(-5, { vat: 7 })] }), "net", 500)).toEqual(nothing);
  });
});

test("a cancelled invoice and its cancellation cancel each other out", () => {
  const cancelled = invoice({
    items: [work(33.33), work(12.35, { vat: 7, discount: 15 }), work(7.77, { vat: 0, qty: 3 })],
    discount: { type: "amount", value: 4.99 },
    deductions: [deduction([group(19, 12.34, 2.34)])],
  });
  // The items keep their ids, because the lines of the totals are keyed by them. A discount in
  // percent would have to keep its sign; this one is an amount and turns with the quantities.
  const negated = invoice({
    ...cancelled,
    items: cancelled.items.map((line) => ({ ...line, qty: -line.qty })),
    discount: { type: "amount", value: -4.99 },
    deductions: [deduction([group(19, -12.34, -2.34)])],
  });
  // Turns the sign of each number except the rates, which are the same in both documents. The
  // texts are equal only if half cents are rounded alike above and below zero.
  const amounts = (doc: Doc, sign: number) =>
    JSON.stringify(totals(doc), (key, value) =>
      typeof value === "number" && key !== "rate" ? value * sign || 0 : value,
    );
  expect(amounts(negated, -1)).toBe(amounts(cancelled, 1));
});
