// Services of the catalog.

import type { ItemType } from "../documents/doc.ts";

export interface CatalogItem {
  id: string;
  name: string;
  desc: string;
  unit: string;
  /** Net, in currency units. */
  price: number;
  vat: number;
  type: ItemType;
  cat: string;
  nameFr?: string;
  descFr?: string;
  /** A sample service whose price the firm has not looked at yet. */
  seed?: boolean;
  /** Absent means that the trade follows the category. */
  trade?: string;
  bkp?: string;
}
