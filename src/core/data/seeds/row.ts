/*
 * Sets the order of the six fields of a sample service, with its category held to one branch.
 */
import type { ItemType } from "../../documents/doc.ts";
import type { Branch } from "../settings.ts";
import type { Category, Unit } from "../tables.ts";

export type SeedRow<B extends Branch = Branch> = readonly [
  name: string,
  desc: string,
  unit: Unit,
  /** Net, in currency units. */
  price: number,
  type: ItemType,
  cat: Category<B>,
];
