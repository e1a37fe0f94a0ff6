/*
 * Puts the editing functions through small documents and compares what comes out: dates first,
 * then the list of positions, the language of the wording, and the service catalog. The date rules
 * stand in a table whose rows carry a document, a change and the fields expected afterwards. Most
 * functions here answer a new value, but `keepTerms` and `keepService` write into what they are
 * given, so their tests look at the argument after the call. The language test and the service
 * test share `data`, which is built anew before each test.
 */
import { beforeEach, expect, test } from "vitest";
import type { FirmData } from "../../data/firm.ts";
import { emptyData } from "../../data/index.ts";
import type { CatalogItem } from "../../sales/service.ts";
import type { Doc, DownPayment } from "../doc.ts";
import { TEXTS_PARTIAL, texts } from "../doclang/index.ts";
import { firm, invoice, item, offer } from "../fixtures.ts";
import { printedTerms } from "../frenchTerms.ts";
import { setDate, setDueDate, setPayDays, setServiceMode } from "./dates.ts";
import { dropAt, duplicate, editItem, insertAfter, moveBy, takeService } from "./items.ts";
import { findServices, keepService } from "./services.ts";
import { keepTerms, switchLang } from "./wording.ts";

type Change = (doc: Doc) => Doc;
/**
 * Both links hold here: 14 days after 14 March is 28 March, and the day of the service is the
 * invoice's own. A case overrides a single field or two to break one link and leave the other.
 */
const bill: Partial<Doc> = {
  date: "2026-03-14",
  payDays: 14,
  dueDate: "2026-03-28",
  serviceMode: "date",
  serviceDate: "2026-03-14",
};
/**
 * `after` names only the fields that the rule is about. A due date of 3 April lies 20 days after
 * 14 March, so moving the invoice to 15 March gives 4 April. With 10 March the term is -4, which
 * `setDate` does not treat as a term, so the due date stays. The offer used to run 30 days, but
 * the 21 passed in count: 12 March becomes 2 April.
 */
const cases: [rule: string, doc: Doc, change: Change, after: Partial<Doc>][] = [
  [
    "the due date and the day of the service follow the invoice",
    invoice(bill),
    (doc) => setDate(doc, "2026-03-24", 30),
    { date: "2026-03-24", dueDate: "2026-04-07", serviceDate: "2026-03-24" },
  ],
  [
    "another day of the service stays",
    invoice({ ...bill, serviceDate: "2026-03-12" }),
    (doc) => setDate(doc, "2026-03-24", 30),
    { serviceDate: "2026-03-12" },
  ],
  [
    "a period stays",
    invoice({ ...bill, serviceMode: "period", serviceDate: "" }),
    (doc) => setDate(doc, "2026-03-24", 30),
    { serviceDate: "" },
  ],
  [
    "the dates of a cancellation stay",
    invoice({ ...bill, isStorno: true }),
    (doc) => setDate(doc, "2026-03-24", 30),
    { date: "2026-03-24", dueDate: "2026-03-28", serviceDate: "2026-03-14" },
  ],
  [
    "an emptied date keeps the one before",
    invoice(bill),
    (doc) => setDate(doc, "", 30),
    { date: "2026-03-14", dueDate: "2026-03-28" },
  ],
  [
    "an offer stays valid for the usual time",
    offer({ date: "2026-03-02", validUntil: "2026-04-01" }),
    (doc) => setDate(doc, "2026-03-12", 21),
    { validUntil: "2026-04-02" },
  ],
  [
    "unless its last day was set by hand",
    offer({ date: "2026-03-02", validUntil: "2026-04-01" }),
    (doc) => setDate(doc, "2026-03-12", null),
    { validUntil: "2026-04-01" },
  ],
  [
    "a due date set by hand is a payment term of its own",
    invoice(bill),
    (doc) => setDate(setDueDate(doc, "2026-04-03"), "2026-03-15", 30),
    { payDays: 20, dueDate: "2026-04-04" },
  ],
  [
    "an emptied due date stays empty",
    invoice(bill),
    (doc) => setDate(setDueDate(doc, ""), "2026-03-15", 30),
    { payDays: undefined, dueDate: "" },
  ],
  [
    "a due date before the invoice stays where it is",
    invoice(bill),
    (doc) => setDate(setDueDate(doc, "2026-03-10"), "2026-03-15", 30),
    { payDays: -4, dueDate: "2026-03-10" },
  ],
  [
    "a payment term counts over the night when the clocks change",
    invoice(bill),
    (doc) => setPayDays(doc, 30),
    { payDays: 30, dueDate: "2026-04-13" },
  ],
  [
    "a period begins with the day that was known",
    invoice({ ...bill, serviceDate: "2026-03-12", serviceFrom: "", serviceTo: "" }),
    (doc) => setServiceMode(doc, "period"),
    { serviceFrom: "2026-03-12", serviceTo: "2026-03-14" },
  ],
  [
    "back to one day it is the invoice's",
    invoice({ ...bill, serviceMode: "period", serviceDate: "" }),
    (doc) => setServiceMode(doc, "date"),
    { serviceDate: "2026-03-14" },
  ],
];
// `toMatchObject` ignores fields that a row does not list, so a change to another field of the
// document would go unnoticed here.
test.each(cases)("%s", (_, doc, change, after) => {
  expect({ ...change(doc) }).toMatchObject(after);
});

// ---- Positions ----

const rows = ["a", "b", "c", "d"].map((id) => item({ id, name: id }));
/**
 * Joins the ids into one word, so a whole order can be compared at once.
 */
const order = (items: readonly { id: string }[]) => items.map(({ id }) => id).join("");

test("positions move up, down and under the mouse, as far as the list goes", () => {
  // A step beyond either end leaves the order as it was instead of stopping halfway or wrapping
  // around.
  expect(order(moveBy(rows, "c", -1))).toBe("acbd");
  expect(order(moveBy(rows, "d", 1))).toBe("abcd");
  expect(order(moveBy(rows, "a", -1))).toBe("abcd");
  // `dropAt` takes the row out before it looks for the target. Without `a` the list is `bcd`, `d`
  // is at index 2, and below it means index 3: `bcda`. An index taken from the full list would be
  // one too high whenever a row is dragged down.
  expect(order(dropAt(rows, "a", "d", true))).toBe("bcda");
  expect(order(dropAt(rows, "d", "a", false))).toBe("dabc");
  expect(order(dropAt(rows, "a", "c", false))).toBe("bacd");
  expect(order(dropAt(rows, "b", "b", true))).toBe("abcd");
  // A dragged id that is not in the list changes nothing, whereas `insertAfter` with an unknown id
  // still adds its row, at the end.
  expect(order(dropAt(rows, "x", "b", true))).toBe("abcd");
  expect(order(insertAfter(rows, "b", item({ id: "x" })))).toBe("abxcd");
  expect(order(insertAfter(rows, "gone", item({ id: "x" })))).toBe("abcdx");
  // The copy gets a fresh id, so the order is compared by name. The five distinct ids matter
  // because the other functions find a row by its id; with a shared one, `editItem` would change
  // both rows.
  const copied = duplicate(rows, "b");
  expect(copied.map(({ name }) => name).join("")).toBe("abbcd");
  expect(new Set(copied.map(({ id }) => id)).size).toBe(5);
});

// Only the typed changes are rounded, not the rest of the row: 0.12555 becomes 0.1256 with four
// decimals, 33.333 becomes 33.33 with two.
test("a typed figure keeps as many decimals as the paper has", () => {
  const typed = { qty: 0.12555, price: 12.00004, discount: 33.333 };
  expect(editItem(rows, "b", typed)[1]).toMatchObject({ qty: 0.1256, price: 12, discount: 33.33 });
});

test("a service replaces the wording and the price, not what the customer gets of it", () => {
  const own = item({ qty: 8, discount: 5, optional: true, color: "RAL 9010", vat: 7, bkp: "1" });
  const service = {
    id: "s",
    name: "Streichen",
    unit: "m²",
    price: 12,
    type: "arbeit",
    cat: "Maler",
  };
  // The service has no VAT rate, so the position keeps its 7. It has no `bkp` either, but there
  // the position's `1` must go, since it belonged to the earlier wording. Id and category of the
  // service are not taken over.
  expect(takeService(own, service as never)).toEqual({
    ...own,
    ...{ name: "Streichen", desc: "", unit: "m²", price: 12, type: "arbeit", bkp: undefined },
  });
});

// ---- Language ----

let data: FirmData;
// A test may fill the catalog or replace the firm's texts, which must not reach the next one.
beforeEach(() => {
  data = { ...emptyData(), settings: firm() };
});

test("another language takes over the usual wording and leaves the firm's own", () => {
  const service = {
    ...item(),
    cat: "",
    name: "Streichen",
    nameFr: "Peindre",
    desc: "",
    descFr: "Murs",
  };
  // Name and description are judged apart. The first position matches the service in both and
  // changes in both, the second keeps its own description under a translated name, and the third
  // matches no service.
  data.catalog = [service];
  const german = texts(data.settings, "de");
  const french = texts(data.settings, "fr");
  const before = offer({
    intro: german.quoteIntro,
    outro: "Eigener Schluss",
    items: [
      item({ name: "Streichen", desc: "" }),
      item({ name: "Streichen", desc: "nur der Flur" }),
      item({ name: "Eigenes" }),
    ],
  });
  const after = switchLang(data, before, "fr");
  expect(after).toMatchObject({
    lang: "fr",
    intro: french.quoteIntro,
    outro: "Eigener Schluss",
    items: [
      { name: "Peindre", desc: "Murs" },
      { name: "Peindre", desc: "nur der Flur" },
      { name: "Eigenes" },
    ],
  });
  // The document passed in stays German, and an offer without a payment text does not gain one by
  // switching.
  expect(before.items[0]?.name).toBe("Streichen");
  expect(after).not.toHaveProperty("payText");
  expect(switchLang(data, after, "de")).toMatchObject({ intro: german.quoteIntro });
  const asked = invoice({ payText: german.payment });
  expect(switchLang(data, asked, "fr", false).payText).toBe(french.payment);
  // An empty `partial` is enough to make this a down payment, which has standard texts of its own.
  const part = invoice({ partial: {} as DownPayment, ...TEXTS_PARTIAL.de });
  expect(switchLang(data, part, "fr", false)).toMatchObject(TEXTS_PARTIAL.fr);

  // The firm has written its own wording since.
  data.settings.texts = { ...german, quoteIntro: "Gern offerieren wir:", payment: "Bar" };
  // `before` still carries the earlier standard wording. It has to be recognised as such although
  // the settings now say something else, and staying in German must not swap it for the firm's new
  // text.
  expect(switchLang(data, before, "fr").intro).toBe(french.quoteIntro);
  expect(switchLang(data, before, "de").intro).toBe(german.quoteIntro);
  expect(switchLang(data, asked, "fr", false).payText).toBe(french.payment);
});

test("an invoice that was sent keeps its terms of payment when the firm writes new ones", () => {
  const data = { ...emptyData(), settings: firm() };
  const sent = [
    invoice(),
    invoice({ lang: "fr" }),
    invoice({ items: [] }),
    invoice({ payText: "Bar" }),
  ];
  // Terms are written into the invoice itself. One without positions gets none, and `Bar`, typed
  // by hand, is not overwritten.
  for (const doc of sent) keepTerms(data, doc);
  const { payment } = texts(data.settings, "fr");
  expect(sent.map(({ payText }) => payText)).toEqual([
    data.settings.texts.payment,
    payment,
    undefined,
    "Bar",
  ]);

  // The order matters: `keepTerms` runs before the discount is changed. The kept invoice goes on
  // printing the old sentence, while a fresh one reads the new sentence from the same settings
  // object.
  const settings = firm("FR");
  const french = invoice();
  keepTerms({ ...data, settings }, french);
  settings.fr.discount = "Escompte de 2 % sous 8 jours.";
  expect(printedTerms(french, settings, false)[0]).toMatch(/^Pas d’escompte/);
  expect(printedTerms(invoice(), settings, false)[0]).toMatch(/^Escompte de 2 %/);
});

// ---- The service catalog ----

const service = (fields: Partial<CatalogItem>): CatalogItem => {
  // `seed` starts as true, so that a test can see `keepService` clear it.
  const { id, name, desc, unit, price, vat, type } = item();
  return { id, name, desc, unit, price, vat, type, cat: "Maler", seed: true, ...fields };
};

test("a position brings its service up to date, or becomes a new one", () => {
  const mow = service({ name: "Rasen mähen", desc: "alt", nameFr: "Tondre le gazon" });
  const catalog = [mow];
  const keep = (name: string, lang: "de" | "fr") =>
    keepService(catalog, item({ name, desc: "neu", price: 9, color: "RAL 9010", qty: 7 }), lang);

  // Case and accents do not count when names are compared, and the catalog's own German spelling
  // survives the match.
  expect(keep("rasen MAHEN", "de")).toBe(true);
  expect(mow).toMatchObject({ name: "Rasen mähen", desc: "neu", price: 9, seed: false });
  // Set to a value of its own, because the call before already wrote `neu`; otherwise a French
  // update that overwrote the German description would pass unseen.
  mow.desc = "deutsch";
  expect(keep("tondre le gazon", "fr")).toBe(true);
  expect(mow).toMatchObject({ desc: "deutsch", nameFr: "tondre le gazon", descFr: "neu" });

  // An unknown French name fills both name fields, so the new service can be found in either
  // language. Colour and quantity belong to the position and are not stored.
  expect(keep("Peindre", "fr")).toBe(false);
  expect(catalog).toHaveLength(2);
  expect(catalog[1]).toMatchObject({ name: "Peindre", nameFr: "Peindre", cat: "Sonstiges" });
  expect(catalog[1]).not.toHaveProperty("color");
});

test("services are found by their texts in both languages and by their category", () => {
  const catalog = [
    service({ name: "Wände streichen" }),
    service({ name: "Lasur", nameFr: "Peindre les murs" }),
    service({ name: "Großes Gerüst", cat: "Gerüst" }),
  ];
  const find = (query: string, options = {}) => {
    // Only the category goes through `translate`, which is why `echafaudage` finds a service whose
    // own texts are German.
    const translate = (word: string) => (word === "Gerüst" ? "Échafaudage" : word);
    const found = findServices(catalog, query, translate, options);
    return found.map(({ name }) => name);
  };
  expect(find("wande")).toEqual(["Wände streichen"]);
  expect(find("MURS")).toEqual(["Lasur"]);
  expect(find("echafaudage")).toEqual(["Großes Gerüst"]);
  expect(find("grosses")).toEqual(["Großes Gerüst"]);
  // Two services are in the category `Maler`; the search stops after the first in catalog order.
  // An empty query matches every text, so in the next line the category alone decides.
  expect(find("maler", { most: 1 })).toEqual(["Wände streichen"]);
  expect(find("", { category: "Gerüst" })).toEqual(["Großes Gerüst"]);
  const [first] = catalog;
  // The normalised text is cached per service object. Renaming the same object must still be
  // noticed, which works because the cache compares the raw text first.
  if (first) first.name = "Decken";
  expect(find("decken")).toEqual(["Decken"]);
});
