// The sample services that a new firm starts with. The firm is expected to adapt their prices.

import { uid } from "../../base/records.ts";
import { codeOf } from "../../base/region.ts";
import { norm } from "../../base/text.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { fill } from "../catalogFr.ts";
import { vatIn } from "../country.ts";
import type { FirmData } from "../firm.ts";
import type { Branch } from "../settings.ts";
import { isBranch } from "../tables.ts";
import { ALLGEMEIN } from "./allgemein.ts";
import { BAU } from "./bau.ts";
import { GARTEN } from "./garten.ts";
import { REINIGUNG } from "./reinigung.ts";
import type { SeedRow } from "./row.ts";

/** Of the lists. Firms with an older one get the new garden services when they open. */
export const CATALOG_VERSION = 2;

const SEEDS: Readonly<Record<Branch, readonly SeedRow[]>> = {
  garten: GARTEN,
  bau: BAU,
  reinigung: REINIGUNG,
  allgemein: ALLGEMEIN,
};

/** New records with German rates; `applyCountry` turns them into those of the firm's country. */
export function seedCatalog(branch = "allgemein"): CatalogItem[] {
  return SEEDS[isBranch(branch) ? branch : "allgemein"].map(seedItem);
}

export function seedItem([name, desc, unit, price, type, cat]: SeedRow): CatalogItem {
  return fill({ id: uid(), name, desc, unit, price, type, vat: 19, cat, seed: true });
}

/**
 * Adds the sample services of these branches that the catalog lacks, at the rates of the firm's
 * country. A name that two branches share comes once. Gives the number added.
 */
export function addSamples({ catalog, settings }: FirmData, branches: readonly Branch[]): number {
  const country = codeOf(settings);
  const names = new Set(catalog.map(({ name }) => norm(name)));
  const before = catalog.length;
  for (const service of branches.flatMap(seedCatalog)) {
    const name = norm(service.name);
    if (names.has(name)) continue;
    names.add(name);
    catalog.push({ ...service, vat: vatIn(country, service.vat) });
  }
  return catalog.length - before;
}
