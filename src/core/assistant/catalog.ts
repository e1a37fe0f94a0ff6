// The firm's catalog as messages are held against it. A message is read again at every change of it: what was found
// for a piece stays known until a service changes.

import type { CatalogItem } from "../sales/service.ts";
import { classOf, type LibraryService } from "./library/index.ts";
import { type CatalogHit, rank } from "./ranking.ts";

export interface CatalogIndex {
  items: readonly CatalogItem[];
  hits(text: string, unit: string | null): readonly CatalogHit[];
  /** The services that are this one of the library. */
  ofKind(service: LibraryService): readonly CatalogItem[];
}

const MOST_TEXTS = 1000;

let last: { read: string[]; index: CatalogIndex } | undefined;

/** Also makes ready, so that the first reading answers at once. */
export function indexOf(catalog: readonly CatalogItem[]): CatalogIndex {
  const read = catalog.map(({ id, name, nameFr, unit }) => `${id}|${name}|${nameFr}|${unit}`);
  const isSame =
    last?.read.length === read.length &&
    read.every((item, i) => item === last?.read[i] && catalog[i] === last.index.items[i]);
  if (!isSame || !last) last = { read, index: build([...catalog]) };
  return last.index;
}

function build(items: readonly CatalogItem[]): CatalogIndex {
  const kinds = new Map<LibraryService | null, CatalogItem[]>();
  for (const item of items) {
    const kind = classOf(item);
    const list = kinds.get(kind);
    if (list) list.push(item);
    else kinds.set(kind, [item]);
  }
  const known = new Map<string, readonly CatalogHit[]>();
  return {
    items,
    hits(text, unit) {
      const key = `${unit}|${text}`;
      let hits = known.get(key);
      if (!hits) {
        hits = rank(text, items, unit ?? undefined);
        if (known.size >= MOST_TEXTS) known.clear();
        known.set(key, hits);
      }
      return hits;
    },
    ofKind: (service) => kinds.get(service) ?? [],
  };
}
