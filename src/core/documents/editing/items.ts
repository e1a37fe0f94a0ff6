// Changes to the list of positions. Each answers a new list, in which only what changed is new.

import { byId, clone, uid } from "../../base/records.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { asPrinted, type Item } from "../doc.ts";

type Items = readonly Item[];

export function editItem(items: Items, id: string, changes: Partial<Item>): Item[] {
  return items.map((item) => (item.id === id ? { ...item, ...asPrinted(changes) } : item));
}

/** At the end when no row of that id is there. */
export function insertAfter(items: Items, id: string | undefined, ...added: Item[]): Item[] {
  const at = items.findIndex((item) => item.id === id);
  return at < 0 ? [...items, ...added] : items.toSpliced(at + 1, 0, ...added);
}

export function removeItem(items: Items, id: string): Item[] {
  return items.filter((item) => item.id !== id);
}

/** A copy right below. A heading is copied alone, without the positions under it. */
export function duplicate(items: Items, id: string): Item[] {
  const item = byId(items, id);
  return item ? insertAfter(items, id, { ...clone(item), id: uid() }) : [...items];
}

/** Up or down by so many places, as far as the list goes. */
export function moveBy(items: Items, id: string, step: number): Item[] {
  const from = items.findIndex((item) => item.id === id);
  const to = from + step;
  const item = items[from];
  if (!item || to < 0 || to >= items.length) return [...items];
  return items.toSpliced(from, 1).toSpliced(to, 0, item);
}

/** Where a dragged row is dropped: on the upper or the lower half of another one. */
export function dropAt(items: Items, id: string, target: string, isBelow: boolean): Item[] {
  const item = byId(items, id);
  if (!item || id === target) return [...items];
  const others = removeItem(items, id);
  const at = others.findIndex((each) => each.id === target);
  return at < 0 ? [...items] : others.toSpliced(at + (isBelow ? 1 : 0), 0, item);
}

/** The position becomes this service. Quantity, discount, picture and colour are the position's own. */
export function takeService(item: Item, service: CatalogItem): Item {
  const { name, desc = "", unit, price, type, vat = item.vat, bkp } = service;
  const taken = { name, desc, unit, price, type, vat, bkp: bkp || undefined };
  return { ...item, ...asPrinted(taken) };
}
