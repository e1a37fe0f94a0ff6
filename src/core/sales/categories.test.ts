/*
 * Checks offer categories: picking a colour, comparing names, copying model positions into a
 * document's language, and deleting. The firm's data is made anew before each test, since deleting
 * changes it and the wording test reads a service from its catalog.
 */
import { beforeEach, expect, test } from "vitest";
import type { FirmData } from "../data/firm.ts";
import { emptyData } from "../data/index.ts";
import { invoice, item, offer, title, work } from "../documents/fixtures.ts";
import {
  COLORS,
  isTaken,
  itemsFor,
  newCategory,
  nPos,
  type OfferCategory,
  removeCategory,
} from "./categories.ts";

let data: FirmData;
beforeEach(() => {
  data = emptyData("garten");
});

test("each category has a colour of its own while there are any", () => {
  const categories: OfferCategory[] = [];
  // Each new category sees those before it. Eight take the eight colours, and the ninth falls back
  // to 8 % 8 = 0, the first colour again.
  for (let n = 0; n < 9; n++) categories.push(newCategory(`${n}`, categories));
  expect(categories.map(({ color }) => color)).toEqual([...COLORS, COLORS[0]]);
  // Frees the fourth colour, which the next category must take although others follow it in the
  // list.
  categories.splice(3, 1);
  expect(newCategory("neu", categories).color).toBe(COLORS[3]);
});

test("two categories never share a name, however it is written", () => {
  const [facade, bath] = ["Façade", "Badsanierung"].map((name) => newCategory(name, []));
  const all = [facade, bath] as OfferCategory[];
  expect(isTaken("facade", all)).toBe(true);
  // A category's own id is left out, so it can be saved again under its unchanged name.
  expect(isTaken("badsanierung", all, bath?.id)).toBe(false);
  expect(isTaken("Bad", all)).toBe(false);
});

test("positions are copied into the document's language; the firm's own wording stays", () => {
  const [service] = data.catalog;
  const items = [
    title("Garten"),
    item({ name: service?.name, desc: service?.desc }),
    item({ name: service?.name, desc: "Wie besprochen" }),
    work(50, { name: "Eigenes" }),
  ];
  // A new category is in German, so asking for French sends the copies through the translation.
  const category = { ...newCategory("Pflege", []), items };
  expect(nPos(category)).toBe(3);
  const copies = itemsFor(data, category, "fr");
  expect(copies.map(({ name, desc }) => [name, desc]).slice(1)).toEqual([
    [service?.nameFr, service?.descFr],
    [service?.nameFr, "Wie besprochen"],
    ["Eigenes", items[3]?.desc],
  ]);
  // Four positions and their four copies must have eight different ids.
  expect(new Set([...items, ...copies].map(({ id }) => id)).size).toBe(8);
  expect(items[1]?.name).toBe(service?.name);
});

test("a deleted category leaves its offers without one", () => {
  const category = newCategory("Pflege", []);
  data.offerCats = [category, newCategory("Bad", [category])];
  data.docs = [offer({ cat: category.id }), offer({ cat: "other" }), invoice()];
  removeCategory(data, category.id);
  expect(data.offerCats.map(({ name }) => name)).toEqual(["Bad"]);
  // The invoice never had a category; the offer of another one keeps its own.
  expect(data.docs.map(({ cat }) => cat)).toEqual([undefined, "other", undefined]);
});
