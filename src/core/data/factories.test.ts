/*
 * Checks the defaults of new records and how positions and their texts change language. The
 * records take values from the clock, the region, the user's language and the open firm, all of
 * which live outside the data passed in. The tests therefore fix the time beforehand and restore
 * the other three afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import * as i18n from "../base/i18n.ts";
import * as region from "../base/region.ts";
import { customer } from "../documents/fixtures.ts";
import {
  emptyData,
  inLang,
  itemsInLang,
  newCustomer,
  newDoc,
  newEmployee,
  newItem,
  setOpenFirm,
  usesFr,
} from "./index.ts";

// Months count from 0, so this is 20 March 2026; 14 days later is 3 April, the date expected
// below.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 20, 9) });
});
afterEach(() => {
  vi.useRealTimers();
  setOpenFirm(() => null);
  region.set("DE");
  i18n.setLang("de");
});

test("a document starts with the firm's terms, in the customer's language", () => {
  const data = emptyData();
  data.customers.push(customer({ id: "fr", lang: "fr" }), customer({ id: "de" }));
  const { texts, textsFr, defaults } = data.settings;
  defaults.validDays = 14;

  // The customer's language applies until the caller names one: the next document is for the same
  // customer and still German.
  const french = newDoc(data, "angebot", { customerId: "fr" });
  expect(french).toMatchObject({ lang: "fr", intro: textsFr.quoteIntro, validUntil: "2026-04-03" });
  const german = newDoc(data, "rechnung", { customerId: "fr", lang: "de" });
  expect(german).toMatchObject({ lang: "de", intro: texts.invoiceIntro, dueDate: "2026-04-03" });

  // The second customer has no language set, so the firm's decides. A term of 0 days counts as not
  // set and becomes 14.
  data.settings.docLang = "fr";
  defaults.payDays = 0;
  expect(newDoc(data, "rechnung", { customerId: "de" })).toMatchObject({ lang: "fr", payDays: 14 });
});

test("a position copies its service, also a price and a rate of nothing", () => {
  const data = emptyData();
  data.settings.tax.defaultVat = 0;
  const [service] = data.catalog;
  if (!service) throw new Error("The catalog is empty.");
  // Without a source a default rate of 0 turns into 19; with a source that has no rate, as two
  // lines below, the 0 is kept.
  expect(newItem(data)).toMatchObject({ qty: 1, unit: "Std", price: 0, vat: 19, type: "arbeit" });
  expect(newItem(data, "title")).toMatchObject({ kind: "title", qty: 0 });
  expect(newItem(data, "item", { name: "Regie" }).vat).toBe(0);
  const item = newItem(data, "item", { ...service, vat: 0, price: 0, bkp: "285.1" });
  expect(item).toMatchObject({ name: service.name, vat: 0, price: 0, bkp: "285.1" });
  expect(item).not.toHaveProperty("seed");
  expect(item.id).not.toBe(service.id);
});

test("new people get the country and the trade of the firm that is open", () => {
  region.set("CH");
  i18n.addTexts({ Gärtner: ["Kopshtar", "Jardinier"] });
  i18n.setLang("fr");
  // The reader is asked at each call, so `newEmployee()` finds the garden firm, while a firm
  // passed in takes precedence over it.
  setOpenFirm(() => emptyData("garten"));
  expect(newCustomer().country).toBe("Schweiz");
  expect(newEmployee().job).toBe("Jardinier");
  expect(newEmployee(emptyData("bau")).job).toBe("Bauhelfer");
});

test("positions follow the document into French and back, except for the firm's own wording", () => {
  const data = emptyData("garten");
  const [first, second] = data.catalog.map((service) => newItem(data, "item", service));
  if (!first || !second) throw new Error("The catalog is too short.");
  second.desc = "am Samstag";
  const own = newItem(data, "item", { name: "Teich anlegen", desc: "je Stunde" });
  const items = [first, second, own];
  // Needs a deep copy, since `itemsInLang` rewrites the very positions in `items` and returns the
  // same array.
  const german = structuredClone(items);

  expect(itemsInLang(data, items, "de", "fr")).toBe(items);
  // Name and description are translated each for itself: the second position gets a French name
  // and keeps its changed description.
  expect(items.map(({ name, desc }) => [name, desc])).toEqual([
    ["Entretien de jardin (heure de travail)", "par collaborateur"],
    ["Tarif horaire aide-jardinier", "am Samstag"],
    ["Teich anlegen", "je Stunde"],
  ]);
  expect(itemsInLang(data, items, "fr", "de")).toEqual(german);
  expect(inLang({ name: "Teich", desc: "" }, "fr")).toEqual({ name: "Teich", desc: "" });
});

test("French texts matter abroad, to a firm that writes French, and to one French customer", () => {
  const data = emptyData();
  expect(usesFr(data)).toBe(false);
  data.customers.push(customer({ lang: "fr" }));
  expect(usesFr(data)).toBe(true);
});
