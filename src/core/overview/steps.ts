// What a new firm has to do before it writes its first invoice.

import type { FirmData } from "../data/firm.ts";
import { accountFault, lacksTaxNumber } from "../settings/missing.ts";

export interface Step {
  id: "bank" | "customer" | "prices" | "offer" | "backup";
  isDone: boolean;
}

/**
 * The prices step is done after a review, or once no catalog item carries `seed`, so an empty
 * catalog passes too. Nothing is remembered here: deleting the last customer or document opens its
 * step again.
 */
export function firstSteps(data: FirmData, lastBackup: number): Step[] {
  const { settings, customers, catalog, ui, docs } = data;
  return [
    { id: "bank", isDone: !lacksTaxNumber(settings) && !accountFault(settings) },
    { id: "customer", isDone: customers.length > 0 },
    { id: "prices", isDone: ui.catalogReviewed === true || !catalog.some(({ seed }) => seed) },
    { id: "offer", isDone: docs.length > 0 },
    { id: "backup", isDone: lastBackup > 0 },
  ];
}
