// Positions and the service catalog: what is found while typing, and what a position leaves behind there.

import { uid } from "../../base/records.ts";
import { norm } from "../../base/text.ts";
import type { DocLang } from "../../data/settings.ts";
import type { CatalogItem } from "../../sales/service.ts";
import type { Item } from "../doc.ts";

interface Text {
  raw: string;
  norm: string;
}

const texts = new WeakMap<CatalogItem, Text>();

/** Taking the accents off costs more than the search, so it is done once per change of a service. */
function textOf(service: CatalogItem, translate: (word: string) => string): string {
  const { name, desc, nameFr, descFr, cat } = service;
  const raw = [name, desc, nameFr, descFr, cat && translate(cat)].join(" ");
  let text = texts.get(service);
  if (text?.raw !== raw) {
    text = { raw, norm: norm(raw) };
    texts.set(service, text);
  }
  return text.norm;
}

/** In the order of the catalog. An empty category stands for all. */
export function findServices(
  catalog: readonly CatalogItem[],
  query: string,
  translate: (word: string) => string,
  { category = "", most = Number.POSITIVE_INFINITY } = {},
): CatalogItem[] {
  const sought = norm(query);
  const found: CatalogItem[] = [];
  for (const service of catalog) {
    if (found.length >= most) break;
    if (category && service.cat !== category) continue;
    if (textOf(service, translate).includes(sought)) found.push(service);
  }
  return found;
}

/**
 * Stores a position as a service, or brings the one of the same name up to date. Answers whether there was one. The
 * German name of a known service stays as the catalog spells it.
 */
export function keepService(catalog: CatalogItem[], item: Item, lang: DocLang): boolean {
  const isFrench = lang === "fr";
  const sought = norm(item.name);
  const known = catalog.find(
    ({ name, nameFr }) => norm(name) === sought || (isFrench && norm(nameFr) === sought),
  );
  const { name, desc, unit, type } = item;
  const figures = { unit, type, price: Number(item.price) || 0, vat: Number(item.vat) || 0 };
  const french = isFrench && { nameFr: name, descFr: desc };
  if (known) Object.assign(known, figures, french || { desc }, { seed: false });
  else catalog.push({ id: uid(), name, desc, ...figures, ...french, cat: "Sonstiges" });
  return known !== undefined;
}
