// New rows in the list of positions, and where the keyboard goes on.

import { newItem } from "../../../core/data/index.ts";
import type { Doc, Item, ItemKind } from "../../../core/documents/doc.ts";
import { insertAfter } from "../../../core/documents/editing/items.ts";
import { firm } from "../../base/state.ts";
import { edit } from "./work.ts";

/** The row that was added last stands out for a moment. */
let fresh = "";

export function isFresh(id: string): boolean {
  return id === fresh;
}

export function forgetFresh(): void {
  fresh = "";
}

/** After the row with this id, else at the end. An empty one is typed into at once. */
export function addItem(kind: ItemKind, source?: Partial<Item> | null, after?: string): void {
  const item = newItem(firm(), kind, source);
  fresh = item.id;
  if (!source && kind !== "break") focusRow(item.id, ".name");
  edit((doc) => withBkp({ ...doc, items: insertAfter(doc.items, after, item) }, item));
}

/** The first position with a cost-plan number gives it to the whole document. */
export function withBkp(doc: Doc, { bkp }: Pick<Item, "bkp">): Doc {
  return doc.bkp || !bkp ? doc : { ...doc, bkp };
}

let wanted: { id: string; part: string } | null = null;

/** A part of a row gets the focus when the list is drawn the next time. */
export function focusRow(id: string, part: string): void {
  wanted = { id, part };
}

export function focusWanted(list: HTMLElement): void {
  if (!wanted) return;
  const { id, part } = wanted;
  wanted = null;
  const field = list.querySelector<HTMLElement>(`[data-id="${id}"] ${part}`);
  field?.focus();
  if (field instanceof HTMLInputElement) field.select();
}
