// Hands what was measured on a drawing over to a new offer, once.

import type { Measured } from "../../../core/documents/editing/assemble.ts";
import { join } from "../../sales/editor/joins.ts";

let pending: (Measured & { siteId: string }) | null = null;

export function handOver(siteId: string, measured: Measured): void {
  pending = { siteId, ...measured };
}

/** Empties the slot in any case: an offer for another site must not find it later. */
export function takePending(siteId: string): Measured | null {
  const taken = pending;
  pending = null;
  return taken?.siteId === siteId ? taken : null;
}

join({ takeMeasured: takePending });
