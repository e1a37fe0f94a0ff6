/*
 * Checks an offer on both its ways: out as a link and a page, and back as an answer. The page is
 * built from fixtures and compared with the amounts, numbers and sentences it has to show. The
 * hash of the terms ties the link to the offer as it stood. Answers are fed with broken input, so
 * that limits and defaults show.
 */
import { expect, test } from "vitest";
import { toCents } from "../base/money.ts";
import { customer, firm, item, offer, title, work } from "../documents/fixtures.ts";
import { termsHash } from "../documents/terms.ts";
import { expiryOf, isChanged, linkTo, offerPage, readAnswer } from "./offer.ts";

/**
 * Today is 2026-03-02. An offer still valid gets 30 days on top of its own date; an expired or
 * undated one counts as valid until 2026-04-01 first, which ends on 2026-05-01.
 */
const days: [validUntil: string, last: string][] = [
  ["2026-03-12", "2026-04-11"],
  ["2026-02-01", "2026-05-01"],
  ["", "2026-05-01"],
];

test.each(days)("a link for an offer valid until '%s' ends with %s", (validUntil, last) => {
  // The expiry is the first moment after the last day, so one millisecond less must lie in its
  // last hour, local time.
  const end = new Date(expiryOf(validUntil, "2026-03-02") - 1);
  expect(end.toLocaleDateString("sv")).toBe(last);
  expect(end.getHours()).toBe(23);
});

test("the customer's page says what the paper says", () => {
  const cust = customer({ salutation: "Frau", lastName: "Baum" });
  const doc = offer({
    cust,
    intro: "Angebot {nummer}:",
    items: [
      title("Dach"),
      work(68, { qty: 42, color: "RAL 9010" }),
      item({ kind: "break" }),
      work(890, { optional: true }),
    ],
  });
  const s = firm();
  const page = offerPage(doc, { s, lang: "de", cust, logo: null } as never, { logo: "", pdf: "" });
  // 42 × 68 is 2856, and 19 % tax makes 3398.64: the optional 890 stays out. The break is gone, so
  // three items remain.
  expect(page).toMatchObject({
    cur: "EUR",
    salutation: "Sehr geehrte Frau Baum,",
    intro: `Angebot ${doc.number}:`,
    items: [
      { kind: "title", pos: "1" },
      { pos: "1.1", total: toCents(2856), price: toCents(68), optional: false },
      { pos: "1.2", optional: true },
    ],
    totals: { gross: toCents(3398.64), opt: toCents(890) },
    notes: [expect.stringMatching(/^Optionale Positionen \(zusammen 890,00.€ netto\)/)],
    hash: termsHash(doc),
  });
  expect(page.items[1]).toMatchObject({ desc: expect.stringContaining("\nFarbton: RAL 9010") });
});

test("the customer's page translates units, but no others that people typed", () => {
  const cust = customer();
  const items = ["Std", "Monate", "Termin"].map((unit) => work(9, { unit }));
  const ctx = { s: firm("CH"), lang: "fr", cust, logo: null } as const;
  const page = offerPage(offer({ cust, items }), ctx, { logo: "", pdf: "" });
  expect(page.items).toMatchObject([{ unit: "h" }, { unit: "mois" }, { unit: "Termin" }]);
});

test("a link holds for the terms that it was made for", () => {
  const doc = offer();
  // Holds the terms as they are now; notes and status may differ later, validity and items may
  // not.
  doc.online = { id: "a", key: "b", hash: termsHash(doc) } as never;
  expect(isChanged({ ...doc, notes: "intern", status: "offen" })).toBe(false);
  expect(isChanged({ ...doc, validUntil: "2027-01-01" })).toBe(true);
  expect(isChanged({ ...doc, items: [work(1)] })).toBe(true);
  expect(linkTo("https://c.example", { id: "a", key: "b" })).toBe("https://c.example/p/a#k=b");
});

test("an answer from outside is no longer than it may be, and its signature stays on the pad", () => {
  const long = Array(30_000).fill([10, 10]);
  // Of the first stroke two points survive, clamped to the pad. The first long one then fills the
  // remaining 19,998 places, and nothing is left for the second.
  const answer = readAnswer("accept", 5, {
    name: "E".repeat(500),
    note: { html: "<b>" },
    strokes: [[[-5, 900], [1e9, 20], ["x", 3], [Number.NaN, 3], null], "no stroke", long, long],
  });
  expect(answer).toMatchObject({ kind: "accept", at: 5, note: "", hash: "" });
  expect(answer.name).toHaveLength(120);
  expect(answer.strokes?.[0]).toEqual([
    [0, 200],
    [600, 20],
  ]);
  expect(answer.strokes?.flat().length).toBeLessThanOrEqual(20_000);
  expect(readAnswer("decline", 5, null)).toMatchObject({ name: "", strokes: null });
});
