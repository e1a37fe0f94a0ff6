// The firm's catalog as messages are held against it. A message is read again at every change of it: what was found
// for a piece stays known until a service changes.

import type { CatalogItem } from "../sales/service.ts";
import { expanded } from "./albanian.ts";
import { classOf, isCleaning, type LibraryService } from "./library/index.ts";
import { type CatalogHit, rank } from "./ranking.ts";
import { words } from "./text.ts";
import { content, hit } from "./words.ts";

export interface CatalogIndex {
  items: readonly CatalogItem[];
  hits(text: string, unit: string | null): readonly CatalogHit[];
  /** All that come close to a service of the library: "Rasen düngen" to "Rasen anlegen". */
  ofKind(service: LibraryService): readonly CatalogItem[];
  /** Those that are this service. */
  same(service: LibraryService): readonly CatalogItem[];
}

const MOST_TEXTS = 1000;

interface Seen extends Pick<CatalogItem, "name" | "nameFr" | "unit"> {
  item: CatalogItem;
}

let last: { seen: readonly Seen[]; index: CatalogIndex } | undefined;

/** Also makes ready, so that the first reading answers at once. */
export function indexOf(catalog: readonly CatalogItem[]): CatalogIndex {
  const isKnown = last?.seen.length === catalog.length && last.seen.every(isUnchanged(catalog));
  if (!isKnown || !last) {
    const seen = catalog.map((item) => ({ ...item, item }));
    last = { seen, index: build([...catalog]) };
  }
  return last.index;
}

const isUnchanged = (catalog: readonly CatalogItem[]) => (seen: Seen, at: number) => {
  const { item, name, nameFr, unit } = seen;
  const isSame = item.name === name && item.nameFr === nameFr && item.unit === unit;
  return isSame && catalog[at] === item;
};

function build(items: readonly CatalogItem[]): CatalogIndex {
  const kinds = new Map<LibraryService, CatalogItem[]>();
  for (const item of items) {
    const kind = classOf(item);
    const list = kind && kinds.get(kind);
    if (list) list.push(item);
    else if (kind) kinds.set(kind, [item]);
  }
  const same = new Map([...kinds].map(([kind, list]) => [kind, closest(kind, list)]));
  const known = new Map<string, readonly CatalogHit[]>();
  const related = relation(items);
  return {
    items,
    hits(text, unit) {
      const key = `${unit}|${text}`;
      let hits = known.get(key);
      if (!hits) {
        hits = rank(text, related(text), unit ?? undefined);
        if (known.size >= MOST_TEXTS) known.clear();
        known.set(key, hits);
      }
      return hits;
    },
    ofKind: (service) => kinds.get(service) ?? [],
    same: (service) => same.get(service) ?? [],
  };
}

/** Of a long catalog only the services that share a word with the text are ranked. */
function relation(items: readonly CatalogItem[]): (text: string) => CatalogItem[] {
  const placesByWord = new Map<string, number[]>();
  items.forEach(({ name, nameFr }, at) => {
    for (const word of new Set(words(`${name} ${nameFr ?? ""}`))) {
      const places = placesByWord.get(word);
      if (places) places.push(at);
      else placesByWord.set(word, [at]);
    }
  });
  const known = new Map<string, number[]>();
  const placesOf = (said: string) => {
    let places = known.get(said);
    if (!places) {
      places = [...placesByWord].flatMap(([word, at]) => (hit(said, word) ? at : []));
      if (known.size >= MOST_TEXTS) known.clear();
      known.set(said, places);
    }
    return places;
  };
  return (text) => {
    const places = new Set(content(text).flatMap(expanded).flatMap(placesOf));
    return items.filter((_, at) => places.has(at));
  };
}

/** From here on two names mean the same work. */
const SAME = 0.55;

function closest(kind: LibraryService, items: readonly CatalogItem[]): CatalogItem[] {
  const name = `${kind.de} ${kind.fr}`;
  return rank(name, items)
    .filter(({ c, score }) => score >= SAME && isCleaning(c.name) === isCleaning(kind.de))
    .map(({ c }) => c);
}

const ALL = 0.8;

/** Whether one of its names stands in the text, as good as whole. "Fliesen" are no "Fliesenkleber". */
export function isNamed({ name, nameFr }: CatalogItem, text: string): boolean {
  const said = content(text).flatMap(expanded);
  return [name, nameFr].some((name) => {
    const sought = content(name);
    const found = sought.filter((word) => said.some((other) => stands(word, other)));
    return found.length > 0 && found.length >= ALL * sought.length;
  });
}

const ENDING = 2;

const stands = (word: string, said: string) =>
  word === said ||
  (word.length >= 4 && said.includes(word)) ||
  (said.length >= 4 && word.startsWith(said) && word.length <= said.length + ENDING);
