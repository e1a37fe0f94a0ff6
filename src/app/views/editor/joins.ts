// What other parts of the program bring into the editor. Until a part is there, what it would do is not offered.

import type { ComponentType } from "preact";
import type { Measured, Sources } from "../../../core/documents/editing/assemble.ts";
import type { Doc, Item } from "../../../core/model/documents.ts";
import type { Site } from "../../../core/model/sites.ts";

interface CardProps {
  doc: Doc;
  isLocked: boolean;
}

interface PictureProps {
  item: Item;
  isLocked: boolean;
}

export interface Joins {
  // Down payments and final invoices
  /** Asks how a stored offer is billed, then calls `planBilling` and opens the new invoice. */
  bill(offerId: string): unknown;
  /** Above the cards of a stored offer. */
  BilledNote: ComponentType<{ offer: Doc }>;
  /** Below the positions of an invoice. */
  Deductions: ComponentType<CardProps>;

  // Pictures and attachments
  /** In a row with a picture; opens the picture's dialog. */
  Picture: ComponentType<PictureProps>;
  /** From the row menu: the dialog of the picture, or the choice of a new one. */
  editPicture(itemId: string): unknown;
  /** Below the closing text. */
  Attachments: ComponentType<CardProps>;

  // Online acceptance
  isChangedOnline(offer: Doc): boolean;
  /** `then` runs after every change of the link. */
  shareOnline(offer: Doc, then: () => unknown): unknown;

  // Sites and plans
  newSite(preset: Partial<Site>, then: (site: Site) => unknown): unknown;
  takeMeasured(siteId: string): Measured | null;
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}

export type Billing = NonNullable<Sources["bill"]>;
