// What other subjects bring to the vehicles. Until a part is there, what it would do is not offered.

import type { ComponentType } from "preact";
import type { Vehicle } from "../../core/fleet/vehicle.ts";

export interface Joins {
  /** Whom to call about a vehicle: workshop, insurance, dealer. */
  contacts: ComponentType<{ vehicle: Vehicle }>;
  /** Labels that the phones of the staff scan. */
  labels: { isOffered(): boolean; print(vehicles: readonly Vehicle[]): unknown };
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}
