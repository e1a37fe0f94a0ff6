/*
 * Checks how customers, services and documents are looked up and how an offer is drafted from
 * loosely written input. One small set of data is filled when the module loads and shared by the
 * tests; those that need other documents, settings or customers spread it into a copy, so the
 * order of the tests doesn't matter. Expected objects name just the fields that count, but the
 * length of a list has to be exact.
 */
import { expect, test } from "vitest";
import { emptyData } from "../data/index.ts";
import { customer, invoice, offer, paid, work } from "../documents/fixtures.ts";
import { draftOffer, findCustomers, findServices, listDocs, openInvoices } from "./requests.ts";

const data = emptyData();
/**
 * Spread first into each service below, so that a unit given there replaces "m²".
 */
const service = { desc: "", unit: "m²", vat: 19, type: "arbeit", cat: "Bad" } as const;
// "Harms" is a last name in one and the beginning of a city in the other, so a single word can
// find both. "Weiß" is there to be found as "weiss".
data.customers = [
  customer({ id: "a", number: "K-1", firstName: "Jens", lastName: "Harms", city: "Kiel" }),
  customer({ id: "b", number: "K-2", firstName: "Ida", lastName: "Weiß", city: "Harmsdorf" }),
];
// Two names share "verlegen", one service has a French name, and three are sold by units other
// than "m²", which the table of positions relies on.
data.catalog = [
  { ...service, id: "wall", name: "Wandfliesen verlegen", price: 57 },
  { ...service, id: "floor", name: "Bodenfliesen verlegen", nameFr: "Pose au sol", price: 52 },
  { ...service, id: "skip", name: "Mulde stellen", unit: "Container", price: 390 },
  { ...service, id: "skirting", name: "Sockelleisten", unit: "lfm", price: 14 },
  { ...service, id: "guard", name: "Wache", unit: "Woche", price: 80 },
];

test("finds by every word, and first what begins with them", () => {
  const ids = (query?: string) => findCustomers(data, { query }).map(({ id }) => id);
  // Each word has to be found in the same customer: "WEISS harms" fits Ida Weiß from Harmsdorf,
  // but "weiss kiel" is spread over two people and finds nobody.
  expect([ids(), ids("harms"), ids("K-2"), ids("WEISS harms"), ids("weiss kiel")]).toEqual([
    ["a", "b"],
    ["a", "b"],
    ["b"],
    ["b"],
    [],
  ]);
  // Each row counts customers, then services. A limit of 0 gives no customers but all five
  // services, and one that is no number leaves both lists whole.
  const counts = [{}, { limit: 0 }, { limit: 1 }, { limit: "x" }].map((params) => [
    findCustomers(data, params).length,
    findServices(data, params).length,
  ]);
  expect(counts).toEqual([
    [2, 5],
    [0, 5],
    [1, 1],
    [2, 5],
  ]);
  // The order of the words is free, and "boden" is found inside "Bodenfliesen".
  const names = findServices(data, { query: "verlegen boden", limit: "x" });
  expect(names).toMatchObject([{ id: "floor", price: 52, vat: 19, category: "Bad" }]);
  // Firms in France know their services by these names only; elsewhere "Tür" would be found in "ouverture".
  const settings = { ...data.settings, docLang: "fr" as const };
  expect(findServices(data, { query: "pose sol" })).toEqual([]);
  // The French name is also what comes back as the name, and "au" may be left out of the query.
  expect(findServices({ ...data, settings }, { query: "pose sol" })).toMatchObject([
    { id: "floor", name: "Pose au sol" },
  ]);
});

test("lists documents, the newest first, and what is still owed", () => {
  // Given out of order, so that sorting by date shows.
  const docs = [
    invoice({ id: "part", date: "2026-02-01", items: [work(1000)], payments: [paid(190)] }),
    offer({ id: "offer", date: "2026-03-01", number: "" }),
    invoice({ id: "paid", date: "2026-01-01", items: [work(100)], payments: [paid(119)] }),
  ];
  const all = { ...data, docs };
  const ids = (params = {}) => listDocs(all, params).map(({ id }) => id);
  expect(ids()).toEqual(["offer", "part", "paid"]);
  // The limit counts what is left after the type is chosen. Cut before that, the list would hold
  // just the newer offer and end up empty.
  expect(ids({ type: "rechnung", limit: 1 })).toEqual(["part"]);
  expect(ids({ status: "bezahlt" })).toEqual(["paid"]);
  // 1000 net with 19 % is 1190 gross, and 190 paid leaves 1000 open. The other invoice, 119 gross
  // and 119 paid, drops out, as does the offer.
  expect(openInvoices(all)).toMatchObject([{ id: "part", gross: "1190.00", open: "1000.00" }]);
  const many = Array.from({ length: 120 }, () => offer());
  // More than 100 are never listed here, though 500 are asked for and 120 exist.
  expect(listDocs({ ...data, docs: many }, { limit: 500 })).toHaveLength(100);
});

/**
 * A comma marks decimals and a dot before it thousands, so "1.200,50" is 1200.5, but a lone dot is
 * a decimal point: "2.375" stays 2.375. What can't be read falls back to the price of the catalog
 * and a quantity of 1. "Fliesen" by the hour takes no price from services sold by "m²".
 */
const items: [what: string, given: object, written: object][] = [
  ["a service by its id", { catalogId: "wall", qty: 3 }, { price: 57, unit: "m²", qty: 3 }],
  ["a service by its name", { name: "bodenfliesen" }, { name: "Bodenfliesen verlegen", qty: 1 }],
  ["its unit written otherwise", { name: "wandfliesen", unit: "qm" }, { price: 57, unit: "m²" }],
  ["one sold by another unit", { name: "Fliesen", unit: "Std" }, { name: "Fliesen", unit: "Std" }],
  ["a unit that nobody knows", { name: "Fliesen", unit: "Schicht" }, { price: 0, unit: "Schicht" }],
  ["an English unit", { name: "wandfliesen", unit: "sqm" }, { price: 57, unit: "m²" }],
  ["a unit as French paper has it", { name: "Sockel", unit: "m lin." }, { price: 14, unit: "lfm" }],
  ["several of a French one", { name: "Wache", unit: "semaines" }, { price: 80, unit: "Woche" }],
  ["a blank as unit", { name: "wandfliesen", unit: " " }, { price: 57, unit: "m²" }],
  ["one container as a piece", { name: "Mulde", unit: "Stk" }, { price: 390, unit: "Container" }],
  ["its price replaced", { catalogId: "wall", price: "60.5" }, { price: 60.5 }],
  ["an unknown service", { catalogId: "x", name: "Bad", price: 9 }, { name: "Bad", price: 9 }],
  ["nothing at all", {}, { name: "Position", price: 0, qty: 1 }],
  [
    "a text of several lines",
    { name: "Bad\r\nDusche", description: "Wand\u0000\r\nBoden", unit: "Stk\n" },
    { name: "Bad Dusche", desc: "Wand \nBoden", unit: "Stk" },
  ],
  [
    "figures as people write them",
    { name: "Bad", quantity: "12,5", price: "1.200,50" },
    { qty: 12.5, price: 1200.5 },
  ],
  [
    "figures as programs write them",
    { quantity: "2.375", price: "1.25" },
    { qty: 2.375, price: 1.25 },
  ],
  ["no figures", { catalogId: "wall", price: "viel", quantity: "1/0" }, { price: 57, qty: 1 }],
  [
    "no number at all",
    { catalogId: "wall", price: null, quantity: Infinity },
    { price: 57, qty: 1 },
  ],
];
test.each(items)("writes a position from %s", (_, given, written) => {
  const draft = draftOffer(data, { customerId: "a", items: [given] });
  expect(draft.items).toMatchObject([written]);
});

test("a draft has its customer, his language and its limits", () => {
  // The catalog is still the shared one here; assigning another to this copy further down leaves
  // the shared data alone.
  const french = {
    ...data,
    settings: { ...data.settings, docLang: "fr" as const },
    customers: [customer({ lastName: "Rey", lang: "fr" })],
  };
  // The id leads to nobody, so the customer is found by name. Subject and items are longer than a
  // draft may hold: 300 letters are cut to 200, 150 positions to 100.
  const draft = draftOffer(french, {
    customerId: "gone",
    customer: "rey",
    subject: "x".repeat(300),
    items: Array(150).fill({ name: "pose au sol" }),
  });
  expect(draft).toMatchObject({ status: "entwurf", number: "", cust: { lastName: "Rey" } });
  expect(draft.history).toMatchObject([{ ev: "agent", by: "KI-Assistent" }]);
  expect(draft.items).toHaveLength(100);
  expect(draft.items[0]).toMatchObject({ name: "Pose au sol", price: 52 });
  expect(draft.subject).toHaveLength(200);

  // A German name finds its service, though a French one has the word too.
  french.catalog = [
    { ...service, id: "door", name: "Tür", nameFr: "Pose de porte, montage compris", price: 90 },
    { ...service, id: "work", name: "Montage Regal", nameFr: "Pose d'étagère", price: 40 },
  ];
  // The door comes first in the catalog and has "montage" in its French name, so a price of 90
  // would mean that the wrong service was taken.
  const [shelf] = draftOffer(french, { customer: "rey", items: [{ name: "Montage Regal" }] }).items;
  expect(shelf).toMatchObject({ price: 40 });

  // An empty item is enough for a position, so the errors below can come only from the customer.
  const order = { items: [{}] };
  for (const nobody of [{}, { customer: " " }, { customer: "Maier" }, { customerId: "gone" }]) {
    expect(() => draftOffer(data, { ...order, ...nobody })).toThrow("Kunde nicht gefunden.");
  }
  // The customer exists this time; a text in place of a list of items is what gets refused.
  expect(() => draftOffer(data, { customerId: "a", items: "Bad" })).toThrow("Mindestens eine");
});
