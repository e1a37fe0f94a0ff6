// Which services of the firm's catalog a text speaks of.

import type { CatalogItem } from "../../sales/service.ts";
import { expanded } from "./albanian.ts";
import { content, STOP, strength } from "./content.ts";
import { words } from "./text.ts";
import { standardUnit } from "./units.ts";

export interface CatalogHit {
  c: CatalogItem;
  score: number;
}

/** The catalog, best hit first; a service that doesn't fit is left out. */
export function rank(
  text: string,
  catalog: readonly CatalogItem[] = [],
  unit?: string,
): CatalogHit[] {
  // A container is a unit, and what somebody asks the price of.
  const said = content(text);
  const own = (said.length > 0 ? said : words(text).filter(isLong)).map(expanded);
  if (!own.length) return [];

  // Many services share their words: each is compared once.
  const fits = new Map<string, Fit>();
  const fitOf = (word: string) => {
    let fit = fits.get(word);
    if (!fit) {
      const each = own.map((tokens) => Math.max(...tokens.map((token) => strength(token, word))));
      fit = { each, best: Math.max(...each) };
      fits.set(word, fit);
    }
    return fit;
  };

  const hits: CatalogHit[] = [];
  for (const item of catalog) {
    const found = nameWords(item).map(fitOf);
    const cover = sum(found.map((fit) => fit.best)) / found.length;
    if (!cover) continue;
    const share =
      sum(own.map((_, i) => Math.max(...found.map((fit) => fit.each[i] ?? 0)))) / own.length;
    const term = unit && item.unit ? (unit === standardUnit(item.unit) ? 0.3 : -0.3) : 0;
    const score = 0.6 * cover + 0.4 * share + term;
    if (score >= 0.3) hits.push({ c: item, score });
  }
  return hits.sort((a, b) => b.score - a.score);
}

/** Whether a word of a text stands in the name of a service, in German or French. */
export const isIn = (word: string, item: CatalogItem) => closeness(word, item) > 0;

/** How well the best word of its name fits, from 0 to 1. */
export function closeness(word: string, item: CatalogItem): number {
  const tokens = expanded(word);
  return Math.max(0, ...nameWords(item).flatMap((name) => tokens.map((it) => strength(it, name))));
}

const isLong = (word: string) => word.length > 3 && !STOP.has(word) && !/^\d/.test(word);

interface Fit {
  /** With each word of the text. */
  each: number[];
  best: number;
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

const namesRead = new WeakMap<CatalogItem, { name: string; words: string[] }>();

function nameWords(item: CatalogItem): string[] {
  const name = `${item.name} ${item.nameFr ?? ""}`;
  let read = namesRead.get(item);
  if (read?.name !== name) {
    const long = words(name).filter((word) => word.length > 2 && !STOP.has(word));
    read = { name, words: [...new Set(long)] };
    namesRead.set(item, read);
  }
  return read.words;
}
