/*
 * Checks the service catalog's helpers on small hand-made lists: sorting, searching, tidying a
 * dialog's entry, the sample flag and cost-plan numbers. `data` is made anew before each test, so
 * a test may change it freely. The `service` helper gives complete items, and a test names just
 * the fields that matter to it.
 */
import { beforeEach, expect, test } from "vitest";
import type { FirmData } from "../data/firm.ts";
import { emptyData } from "../data/index.ts";
import {
  bkpNumbers,
  categoriesOf,
  findServices,
  hasSamples,
  serviceRows,
  setBkp,
  tidyService,
} from "./catalog.ts";
import type { CatalogItem } from "./service.ts";

let data: FirmData;
beforeEach(() => {
  data = emptyData("garten");
});

const service = (name: string, more: Partial<CatalogItem> = {}): CatalogItem => ({
  id: name,
  name,
  desc: "",
  unit: "Std",
  price: 48,
  vat: 19,
  type: "arbeit",
  cat: "Pflege",
  ...more,
});

test("own categories come first, then the usual ones in their order; names sort within", () => {
  const catalog = [
    service("Rasen mähen", { cat: "Rasen" }),
    service("Ziegel", { cat: "Eigenes" }),
    service("Unkraut"),
    service("Ästen"),
    service("Anfahrt", { cat: "" }),
  ];
  // The empty category of "Anfahrt" is dropped from this list, yet its row still sorts with the
  // firm's own categories, since both are missing from the usual ones and get place -1.
  expect(categoriesOf(catalog)).toEqual(["Eigenes", "Pflege", "Rasen"]);
  const rows = serviceRows(catalog, (word) => (word === "Pflege" ? "Entretien" : word));
  const names = (category: string, query: string) =>
    findServices(rows, category, query).map(({ service: { name } }) => name);
  expect(names("", "")).toEqual(["Anfahrt", "Ziegel", "Ästen", "Unkraut", "Rasen mähen"]);
  expect(names("", "entret")).toEqual(["Ästen", "Unkraut"]);
  // The query meets a normalised text, so "ast" finds "Ästen".
  expect(names("Pflege", "ast")).toEqual(["Ästen"]);
});

test("a stored service is confirmed by the firm and keeps no empty parts", () => {
  const entered = service(" Hecke ", { seed: true, bkp: " ", trade: "", nameFr: " Haie " });
  // The id keeps its blanks because tidying leaves it alone.
  expect(tidyService(entered)).toEqual({ ...service(" Hecke "), name: "Hecke", nameFr: "Haie" });
});

test("sample prices ask to be looked at until the firm has done so", () => {
  expect(hasSamples(data)).toBe(true);
  data.ui.catalogReviewed = true;
  expect(hasSamples(data)).toBe(false);
});

test("a cost-plan number can hold for a whole category, and is suggested elsewhere", () => {
  const catalog = [service("a"), service("b", { bkp: "9" }), service("c", { cat: "Rasen" })];
  setBkp(catalog, "Pflege", "421");
  expect(catalog.map(({ bkp }) => bkp)).toEqual(["421", "421", undefined]);
  setBkp(catalog, "Pflege");
  // Looks for the key itself, which must be deleted and not merely set to undefined.
  expect(catalog.some((each) => "bkp" in each)).toBe(false);

  // Shifting by one gives each number twice, so 40 services yield 20 numbers, "0" to "19". The
  // sites then add "S0" to "S9", where the limit of 30 ends the search.
  data.catalog = Array.from({ length: 40 }, (_, i) => service(`${i}`, { bkp: `${i >> 1}` }));
  data.sites = Array.from({ length: 40 }, (_, i) => ({ bkp: `S${i}` }) as never);
  expect(bkpNumbers(data)).toHaveLength(30);
  expect(bkpNumbers(data).slice(19, 21)).toEqual(["19", "S0"]);
});
