// The service catalog: what a list finds and in which order.

import { german } from "../base/german.ts";
import { norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { CATEGORIES } from "../data/tables.ts";
import type { CatalogItem } from "./service.ts";

const PLACES: ReadonlyMap<string, number> = new Map(CATEGORIES.map((name, i) => [name, i]));

/** Categories of the firm's own come first. */
function placeOf(category: string): number {
  return PLACES.get(category) ?? -1;
}

export function categoriesOf(catalog: readonly CatalogItem[]): string[] {
  const used = new Set(catalog.map(({ cat }) => cat).filter(Boolean));
  return [...used].sort((a, b) => placeOf(a) - placeOf(b));
}

export interface ServiceRow {
  service: CatalogItem;
  /** What a search looks through. */
  text: string;
}

/** By category, then by name. `translate` gives the category as the user reads it. */
export function serviceRows(
  catalog: readonly CatalogItem[],
  translate: (word: string) => string,
): ServiceRow[] {
  return catalog
    .map((service) => {
      const { name, desc, nameFr, descFr, cat, unit } = service;
      const words = [name, desc, nameFr, descFr, cat, cat && translate(cat), unit];
      return { service, text: norm(words.join(" ")) };
    })
    .sort(
      ({ service: a }, { service: b }) =>
        placeOf(a.cat) - placeOf(b.cat) || german.compare(a.name, b.name),
    );
}

/** An empty category stands for all. */
export function findServices(
  rows: readonly ServiceRow[],
  category: string,
  query: string,
): ServiceRow[] {
  const sought = norm(query.trim());
  return rows.filter(
    ({ service, text }) =>
      (!category || service.cat === category) && (!sought || text.includes(sought)),
  );
}

/** Sample services whose prices nobody has looked at yet. */
export function hasSamples({ catalog, ui }: Pick<FirmData, "catalog" | "ui">): boolean {
  return !ui.catalogReviewed && catalog.some(({ seed }) => seed);
}

/** What the dialog holds, as it is stored: confirmed by the firm, and without the optional parts that are empty. */
export function tidyService({ seed: _, ...service }: CatalogItem): CatalogItem {
  const { name, desc, unit, cat } = service;
  const tidied: CatalogItem = {
    ...service,
    name: name.trim(),
    desc: desc.trim(),
    unit: unit.trim(),
    cat: cat.trim(),
  };
  for (const part of ["nameFr", "descFr", "trade", "bkp"] as const) {
    const text = tidied[part]?.trim().slice(0, part === "bkp" ? BKP_LENGTH : undefined);
    if (text) tidied[part] = text;
    else delete tidied[part];
  }
  return tidied;
}

// ---- Cost-plan numbers ----

export const BKP_LENGTH = 60;
const MOST_SUGGESTIONS = 30;

/** The numbers in use, for the fields that ask for one. */
export function bkpNumbers({ catalog, sites, docs }: FirmData): string[] {
  const used = new Set<string>();
  for (const records of [catalog, sites, docs]) {
    for (const { bkp } of records) {
      if (bkp) used.add(bkp);
      if (used.size === MOST_SUGGESTIONS) return [...used];
    }
  }
  return [...used];
}

/** All services of a category get the same number, or lose theirs. */
export function setBkp(catalog: readonly CatalogItem[], category: string, bkp?: string): void {
  for (const service of catalog) {
    if (service.cat !== category) continue;
    if (bkp) service.bkp = bkp;
    else delete service.bkp;
  }
}
