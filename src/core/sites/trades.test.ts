/*
 * Checks how positions are assigned to trades by catalog and wording, how a document's net amount
 * is divided among those trades, and how a site's budget and first schedule rest on that division.
 * The budget and schedule checks start from whole documents, so a change to the word patterns or
 * to the rounding shows up there too. Amounts go in as currency units and come out in cents.
 */
import { expect, test } from "vitest";
import { type Cents, toCents } from "../base/money.ts";
import { emptyData } from "../data/index.ts";
import type { Doc } from "../documents/doc.ts";
import { invoice, item, offer, title, work } from "../documents/fixtures.ts";
import type { CatalogItem } from "../sales/service.ts";
import { newSite, type Site } from "./site.ts";
import { budget, byText, range, split, suggest, type Trade } from "./trades.ts";

/**
 * Word boundaries decide the odd rows: "Haustür" has a letter before "tür" and "Entreprise" one
 * before "prise", so neither matches. In "Fußboden" the "ß" isn't a word character for the
 * pattern, so "boden" does match.
 */
const words: [text: string, trade: Trade | undefined][] = [
  ["Kabel verlegen", "elektro"],
  ["WC-Anlage", "sanitaer"],
  ["Haustür", undefined],
  ["Tür einbauen", "fenster"],
  ["Fußboden schleifen", "fliesen"],
  ["ERDARBEITEN, AUSHUB", "erde"],
  ["Démolition d’un mur", "abbruch"],
  ["Entreprise Dupont", undefined],
  ["", undefined],
];
test.each(words)("%s belongs to %s", (text, trade) => {
  expect(byText(text)).toBe(trade);
});

/**
 * Of two services with the same name the first counts, so "Wand" is "trockenbau". The own trade of
 * "Kies" goes before its category, and "Sockel" gets none from "Material".
 */
const catalog = [
  { name: "Wand", cat: "Trockenbau" },
  { name: "Wand", cat: "Fliesen" },
  { name: "Kies", cat: "Material", trade: "eigenes" },
  { name: "Sockel", cat: "Material" },
] as CatalogItem[];

test("material counts to the work before it, else to the title, and nothing is lost in rounding", () => {
  const items = [
    work(10, { name: "Anfahrt" }),
    title("Elektroarbeiten"),
    work(20, { name: "Schrauben" }),
    work(30, { name: "Wand" }),
    work(40, { name: "Sockel" }),
    work(99, { name: "Wand", optional: true }),
    title("Sonstiges"),
    work(50, { name: "Kies" }),
  ];
  const euros = (units: number) => toCents(units);
  // "Sockel" follows "Wand", hence 30 + 40 = 70. The title "Sonstiges" clears both the section and
  // the last trade.
  expect([...split(offer({ items }), { catalog })]).toEqual([
    ["allgemein", euros(10)],
    ["elektro", euros(20)],
    ["trockenbau", euros(70)],
    ["eigenes", euros(50)],
  ]);

  const thirds = offer({
    items: ["Kabel", "Dach", "Maler"].map((name) => work(3.33, { name })),
    discount: { type: "percent", value: 10 },
  });
  // Each 333 becomes 299.67 after the discount and rounds to 300, which makes 900 against a net of
  // 899. The largest part takes the missing cent, the first one where they are equal.
  expect([...split(thirds, { catalog }).values()]).toEqual([299, 300, 300] as Cents[]);
});

const site = (fields: Partial<Site> = {}): Site => ({ ...newSite(), id: "site", ...fields });

function firm(...docs: Doc[]) {
  return { ...emptyData("bau"), docs: docs.map((doc) => ({ ...doc, siteId: "site" })) };
}

const wall = work(1000, { name: "Wand mauern" });
const phase = (trade: string, amount: unknown) =>
  ({ id: "", trade, from: "", to: "", by: "", note: "", budget: amount }) as Site["plan"][number];

test("the budget follows the offer, unless a phase has its own", () => {
  const data = firm(
    offer({ items: [wall, work(300, { name: "Kabel" })] }),
    offer({ status: "entwurf" }),
  );
  // Both "maler" phases add up, each rounded to cents first. The 0 replaces the 1000 of the offer
  // and drops "rohbau", while the empty text leaves "elektro" at its 300.
  const plan = [
    phase("maler", 1000),
    phase("maler", 500.005),
    phase("rohbau", 0),
    phase("elektro", ""),
  ];
  const cost = { id: "", date: "", kind: "", text: "" };
  const costs = [
    { ...cost, trade: "elektro", amount: 12.345 },
    { ...cost, amount: 99 },
  ];
  const { by, costs: spent, total } = budget(site({ plan, costs }), data);
  expect([...by]).toEqual([
    ["elektro", 30000],
    ["maler", 150001],
  ]);
  expect([...spent]).toEqual([["elektro", 1235]]);
  expect(total).toBe(180001);
});

// The sources are tried in turn and never mixed: the first row would give 2000 if the open offer
// counted beside the accepted one.
test.each<[name: string, docs: Doc[], total: number]>([
  [
    "accepted offers alone",
    [offer({ status: "angenommen", items: [wall] }), offer({ items: [wall] })],
    1000,
  ],
  ["invoices without an offer", [invoice({ items: [wall] }), offer({ status: "entwurf" })], 1000],
  ["drafts when there is nothing else", [offer({ status: "entwurf", items: [wall] })], 1000],
  ["nothing that was refused", [offer({ status: "abgelehnt" })], 0],
])("the budget comes from %s", (_, docs, total) => {
  expect(budget(site(), firm(...docs)).total).toBe(toCents(total));
});

const days = (plan: Site["plan"]) =>
  plan.map(({ from, to }) => `${from.slice(8)}-${to.slice(8)}`).join(" ");

test("a first plan shares the time as the offer shares the money", () => {
  const two = firm(
    offer({ items: [work(100, { name: "Kabel" }), work(300, { name: "Abbruch" })] }),
  );
  const period = { start: "2026-03-01", end: "2026-03-10" };
  const plan = suggest(site(period), two);
  expect(plan.map(({ trade }) => trade)).toEqual(["abbruch", "elektro"]);
  // 300 of 400 is 7.5 of the ten days, rounded to 8; the last trade takes the two that remain.
  expect(days(plan)).toBe("01-08 09-10");

  const names = ["Gerüst", "Abbruch", "Aushub", "Beton", "Dach", "Fenster", "Kabel"];
  const many = firm(offer({ items: names.map((name) => work(1, { name })) }));
  // Each trade gets at least one day, so once the five days are used up the rest share the last
  // one.
  expect(days(suggest(site({ ...period, end: "2026-03-05" }), many))).toBe(
    "01-01 02-02 03-03 04-04 05-05 05-05 05-05",
  );

  const open = site({ start: "2026-03-01" });
  expect(days(suggest(open, firm(offer({ items: [wall] }))))).toBe("01-05");
  const long = firm(offer({ items: [item({ qty: 160, name: "Beton", unit: "Std" })] }));
  // 160 hours are ten days for two people at eight hours, and 14 with the weekends.
  expect(days(suggest(open, long))).toBe("01-14");
  expect(suggest(open, firm(offer({ items: [work(0)] })))).toEqual([]);
});

test("a phase without its own dates takes those of the site, or two weeks", () => {
  const own = { start: "2026-03-02", end: "2026-03-20" };
  expect(range({ from: "", to: "" }, own)).toEqual(["2026-03-02", "2026-03-20"]);
  expect(range({ from: "2026-03-09", to: "2026-03-04" }, own)).toEqual([
    "2026-03-09",
    "2026-03-20",
  ]);
  // The site ends before this phase starts, so its end can't serve, and the first day counts among
  // the 14.
  expect(range({ from: "2026-04-01", to: "" }, own)).toEqual(["2026-04-01", "2026-04-14"]);
});
