/*
 * Keeps the offer categories inside the firm's data and saves after changing them. Reading and
 * writing both start from the one list in that data, which is created on first use. The functions
 * that write do nothing to it in read-only mode. Positions are copied from an offer into its
 * category, and later turned into new ones for another document in that document's language.
 */
import { byId } from "../../../core/base/records.ts";
import { langOf } from "../../../core/data/index.ts";
import type { Doc, Item } from "../../../core/documents/doc.ts";
import type { OfferCategory } from "../../../core/sales/categories.ts";
import * as categories from "../../../core/sales/categories.ts";
import { firm } from "../../base/state.ts";
import { readOnly, save } from "../../data/session.ts";

/** In the order of their making. */
export function all(): OfferCategory[] {
  const data = firm();
  // Older data may lack the list. It is put into the data and not just answered, so that a later
  // push reaches what is saved.
  data.offerCats ??= [];
  return data.offerCats;
}

export function get(id: string | null | undefined): OfferCategory | undefined {
  return byId(all(), id);
}

export function add(name: string): OfferCategory {
  // In read-only mode the caller still gets a category, but it is in no list and get will not find
  // it.
  const category = categories.newCategory(name, all());
  if (!readOnly()) {
    all().push(category);
    save();
  }
  return category;
}

/** The offer's positions become those that new offers of the category begin with. */
export function keep({ id }: OfferCategory, offer: Doc): void {
  const category = get(id);
  if (!category || readOnly()) return;
  // Replaces the earlier positions entirely. They are copies, so editing the offer later does not
  // alter the category.
  category.items = categories.copyItems(offer.items);
  category.lang = langOf(firm(), offer);
  category.from = offer.number || "";
  category.updatedAt = Date.now();
  save();
}

/** The category's positions, as new ones of this document. */
export function itemsFor(category: OfferCategory, doc: Doc): Item[] {
  return categories.itemsFor(firm(), category, langOf(firm(), doc));
}

export function offersOf(id: string): Doc[] {
  return categories.offersOf(firm(), id);
}
