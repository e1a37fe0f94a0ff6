// Offer categories. Each keeps the positions of a model offer, which new offers of its kind begin with.

import { clone, uid } from "../base/records.ts";
import { norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { DocLang } from "../data/settings.ts";
import type { Doc, Item } from "../documents/doc.ts";
import { rowsInLang } from "../documents/editing/wording.ts";

export const COLORS = [
  "#0c7d5b",
  "#2563eb",
  "#c27a0a",
  "#7c3aed",
  "#db2777",
  "#0891b2",
  "#65a30d",
  "#dc2626",
] as const;

export function newCategory(name: string, others: readonly OfferCategory[]): OfferCategory {
  const used = new Set(others.map(({ color }) => color));
  const color = COLORS.find((each) => !used.has(each)) ?? COLORS[others.length % COLORS.length];
  return {
    id: uid(),
    name: name.trim(),
    color: color ?? COLORS[0],
    items: [],
    lang: "de",
    from: "",
    updatedAt: Date.now(),
  };
}

export function isTaken(name: string, categories: readonly OfferCategory[], own?: string): boolean {
  return categories.some((category) => category.id !== own && norm(category.name) === norm(name));
}

/** Copies share their pictures' files with the positions that they come from. */
export function copyItems(items: readonly Item[]): Item[] {
  return items.map((item) => ({ ...clone(item), id: uid() }));
}

/** The category's positions for a document of this language. */
export function itemsFor(data: FirmData, category: OfferCategory, lang: DocLang): Item[] {
  const items = copyItems(category.items);
  return (category.lang || "de") === lang ? items : rowsInLang(data, items, lang);
}

export function offersOf({ docs }: Pick<FirmData, "docs">, id: string): Doc[] {
  return docs.filter(({ type, cat }) => type === "angebot" && cat === id);
}

/** Headings, texts and page breaks don't count. */
export function nPos({ items }: Pick<OfferCategory, "items">): number {
  return items.filter(({ kind }) => kind === "item").length;
}

export function removeCategory(data: FirmData, id: string): void {
  data.offerCats = data.offerCats?.filter((category) => category.id !== id);
  for (const offer of offersOf(data, id)) delete offer.cat;
}

export interface OfferCategory {
  id: string;
  name: string;
  color: string;
  items: Item[];
  lang: DocLang;
  /** Number of the offer that the positions were taken from. */
  from: string;
  updatedAt: number;
}
