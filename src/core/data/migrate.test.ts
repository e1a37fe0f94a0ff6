/*
 * Checks that migrate brings an old, partly empty or already current firm database to the present
 * shape, and that applyCountry switches rates, texts and options with the country. oldFirm builds
 * a database with gaps, migrate fills it in place, and the tests compare the result with fresh
 * defaults from emptyData, defaultSettings and seedCatalog. The region is state shared by the
 * whole module, so it has to go back to Germany between tests. Invoice totals are compared in
 * cents.
 */
import { afterEach, expect, test } from "vitest";
import { toCents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { totals } from "../documents/calc.ts";
import { TEXTS_CH } from "../documents/doclang/index.ts";
import { customer, deduction, invoice, work } from "../documents/fixtures.ts";
import type { CatalogItem } from "../sales/service.ts";
import type { FirmData } from "./firm.ts";
import {
  applyCountry,
  defaultSettings,
  emptyData,
  migrate,
  newSite,
  seedCatalog,
} from "./index.ts";

// applyCountry leaves its country set in the region module. Without the reset, a test after a
// Swiss or French one would start with that country's rates and names.
afterEach(() => {
  region.set("DE");
});

/**
 * The default category "Pflege" matters: migrate takes a firm without a branch for a gardener when
 * its catalog has a service in "Pflege" or "Rasen".
 */
const service = (name: string, fields: Partial<CatalogItem> = {}) =>
  ({ id: name, name, desc: "", price: 40, vat: 19, cat: "Pflege", ...fields }) as CatalogItem;

/** What a Swiss gardener's first version of the program has left behind. */
function oldFirm() {
  // Payments, costs and photos are taken out of current records, so that migrate has to put the
  // empty lists back.
  const { payments: _, ...doc } = invoice();
  const { costs: __, photos: ___, ...site } = newSite();
  return {
    settings: {
      company: { name: "Grün", country: "Schweiz" },
      tax: { defaultVat: 8.1, office: null },
      costs: { vehicles: [] },
    },
    catalog: [service("heckenschnitt", { nameFr: "Haies" }), service("Rosenschnitt")],
    customers: [
      customer({ country: " deutschland ", zip: "3006" }),
      customer({ country: "Deutschland", zip: "79098" }),
    ],
    docs: [doc],
    sites: [site],
  } as unknown as FirmData;
}

// The company has neither branch nor land. The branch follows from the catalog, the land from the
// text "Schweiz", and both must be settled before the defaults are filled in, which would
// otherwise make the firm German.
test("an old database gets what is missing and keeps what it has", () => {
  const old = oldFirm();
  const data = migrate(old);
  // The same object comes back, because migrate works in place.
  expect(data).toBe(old);

  const { company, tax, costs, numbers } = data.settings;
  expect(company).toMatchObject({ name: "Grün", branch: "garten", land: "CH" });
  expect(tax).toMatchObject({ defaultVat: 8.1, office: null, mode: "standard" });
  expect(costs).toMatchObject({ vehicles: [], dayHours: 8 });
  expect(numbers.bericht.pattern).toBe("AB-{JJJJ}-{NR}");
  expect(data).toMatchObject({ v: 1, offerCats: [], time: {}, files: {} });
  expect(data.docs[0]?.payments).toEqual([]);
  expect(data.sites[0]).toMatchObject({ costs: [], photos: [] });
  // Only a German address with a four-digit zip moves to Switzerland: 3006 does, despite the
  // spaces and small letters in its country, while 79098 has five digits and stays.
  expect(data.customers.map(({ country }) => country)).toEqual(["Schweiz", "Deutschland"]);
});

// Each top-level entry is null once, then each section of the settings. Lists and objects must
// come back as such; for plain values it is enough that migrate does not throw.
test("a firm opens whatever is stored as null", () => {
  const whole = migrate(emptyData());
  for (const [key, value] of Object.entries(whole)) {
    const data = migrate({ ...emptyData(), [key]: null });
    if (typeof value === "object") expect(data[key as keyof FirmData], key).toBeInstanceOf(Object);
  }
  for (const section of Object.keys(whole.settings)) {
    const settings = { ...defaultSettings(), [section]: null };
    expect(migrate({ ...emptyData(), settings }).settings).toHaveProperty(section);
  }
  const { settings } = emptyData();
  Object.assign(settings.company, { land: null, country: null });
  expect(migrate({ settings }).settings.company).toMatchObject({
    land: "DE",
    country: "Deutschland",
  });
});

// The refusal has to come before anything is completed, so the object must still equal what was
// passed in.
test("data of a newer version are refused as they are", () => {
  const newer = { v: 2 as never, customers: [] };
  expect(() => migrate(newer)).toThrow("neueren Version");
  expect(newer).toEqual({ v: 2, customers: [] });
});

// Without a catalogVersion the firm counts as version 1 and gets the samples. The total equals a
// fresh gardening catalog, so the two services it already had are not added again. They keep their
// rate of 19 and the firm's own "Haies"; only the missing French name is filled in, and the added
// ones carry 8.1.
test("a gardener's catalog gets the newer services once, at the rates of his country", () => {
  const { catalog, catalogVersion } = migrate(oldFirm());
  expect(catalogVersion).toBe(2);
  expect(catalog).toHaveLength(seedCatalog("garten").length);
  expect(catalog.slice(0, 2).map(({ nameFr, vat }) => [nameFr, vat])).toEqual([
    ["Haies", 19],
    ["Taille de rosiers", 19],
  ]);
  expect(new Set(catalog.slice(2).map(({ vat }) => vat))).toEqual(new Set([8.1]));
});

// The clone is needed because migrate changes its argument: without it the result would be
// compared with itself.
test("a second run changes nothing, and neither does the first on a new database", () => {
  for (const data of [migrate(oldFirm()), migrate({}), migrate(emptyData("bau"))]) {
    expect(migrate(structuredClone(data))).toEqual(data);
  }
  // "Gärtnerei" is no known branch key, so the firm falls back to "allgemein" and its catalog.
  const { settings, catalog } = emptyData("Gärtnerei");
  expect(settings.company.branch).toBe("allgemein");
  expect(catalog).toHaveLength(11);
});

// Changes go into nested objects and lists, which a shallow copy of the defaults would share
// between firms.
test("no two firms share a part of their settings", () => {
  const settings = defaultSettings();
  settings.costs.vehicles.pop();
  settings.texts.greeting = "Servus";
  settings.textsFr.greeting = "Salut";
  expect(defaultSettings()).toMatchObject({
    costs: { vehicles: { length: 3 } },
    texts: { greeting: "Mit freundlichen Grüßen" },
    textsFr: { greeting: "Meilleures salutations" },
  });
});

/**
 * A rate that the new country already uses stays, as do 0 and the 16 in the German row. The others
 * go to the matching normal or reduced rate, which depends on the target: 10 becomes 8.1 in
 * Switzerland but 7 in Germany.
 */
const rates: [land: string, from: number[], to: number[]][] = [
  ["CH", [19, 7, 0, 3.8, 20, 10, 5.5], [8.1, 2.6, 0, 3.8, 8.1, 8.1, 2.6]],
  ["FR", [19, 7, 0, 8.1, 2.6, 3.8], [20, 10, 0, 20, 5.5, 10]],
  ["DE", [8.1, 2.6, 3.8, 20, 10, 5.5, 16], [19, 7, 7, 19, 7, 7, 16]],
];
for (const [land, from, to] of rates) {
  test(`the catalog takes the VAT rates of ${land}`, () => {
    const data = emptyData();
    data.catalog = from.map((vat) => service(`${vat}`, { vat }));
    applyCountry(data, land);
    expect(data.catalog.map(({ vat }) => vat)).toEqual(to);
    expect(region.code()).toBe(land);
  });
}

// A text follows the country only while it still has the default wording: payment changes there
// and back, the firm's "Servus" stays. The defaults are fetched anew for comparison, since
// applyCountry rewrites the texts object in place.
test("a move to Switzerland and back leaves the firm's own texts alone", () => {
  const data = emptyData();
  const { texts, tax } = data.settings;
  const german = defaultSettings().texts;
  texts.greeting = "Servus";
  tax.mode = "reverse";

  applyCountry(data, "CH", "fr");
  expect(texts).toMatchObject({ payment: TEXTS_CH.payment, greeting: "Servus" });
  expect(data.settings).toMatchObject({
    docLang: "fr",
    tax: { mode: "standard", defaultVat: 8.1 },
    company: { land: "CH", country: "Schweiz" },
    options: { show35a: false, retentionNote: false, giroCode: false, foldMarks: true },
  });

  // "Österreich" ends up as Germany. No language is passed this time, so the French chosen before
  // remains.
  applyCountry(data, "Österreich");
  expect(texts).toMatchObject({ payment: german.payment, greeting: "Servus" });
  expect(data.settings).toMatchObject({
    docLang: "fr",
    company: { land: "DE", country: "Deutschland" },
    options: { show35a: true, retentionNote: true, giroCode: true },
  });
});

test("a French firm writes French, unless it says otherwise", () => {
  const data = emptyData();
  applyCountry(data, "FR");
  expect(data.settings.docLang).toBe("fr");
  applyCountry(data, "FR", "de");
  expect(data.settings.docLang).toBe("de");
});

// The net rest is 2928.28 - 878.48 - 1008.40 = 1041.40. Taxed for itself it bears 197.87, which
// gives 1239.27. Taxing the whole sum and subtracting the deducted tax gives 556.37 - 358.51 =
// 197.86, hence 1239.26.
test("final invoices of earlier versions keep the sum that they were sent with", () => {
  const group = (base: number, vat: number) => ({
    rate: 19,
    base: toCents(base),
    vat: toCents(vat),
  });
  const final = () =>
    invoice({
      items: [work(2928.28)],
      deductions: [deduction([group(878.48, 166.91)]), deduction([group(1008.4, 191.6)])],
    });
  // Without restsKept the data count as older, and the first run marks the invoice that is there.
  // The one pushed afterwards stays unmarked in the second run, because restsKept is set by then.
  const { restsKept: _, ...older } = { ...emptyData(), docs: [final()] };
  const data = migrate(older);
  data.docs.push(final());
  expect(migrate(data).docs.map((doc) => totals(doc).gross)).toEqual([123927, 123926]);
});
