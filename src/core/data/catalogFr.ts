// Fills the French texts of the sample services into services that lack them.

import type { CatalogItem } from "../sales/service.ts";
import { DESCS, NAMES } from "./seeds/french.ts";

export { DESCS, NAMES };

/** In place. A French text that is there stays, so the firm's own wording is safe. */
export function fill(service: CatalogItem): CatalogItem {
  const name = service.nameFr || textIn(NAMES, service.name);
  const desc = service.descFr || textIn(DESCS, service.desc);
  if (name) service.nameFr = name;
  if (desc) service.descFr = desc;
  return service;
}

function textIn(table: Readonly<Record<string, string>>, german: string): string | undefined {
  return Object.hasOwn(table, german) ? table[german] : undefined;
}
