// How the list was left: it opens again the same way, until the page is loaded anew.

import type { BillFilter } from "../../../core/bills/rows.ts";
import { keep } from "../../base/kept.ts";

interface ListState extends BillFilter {
  /** Ids of the chosen bills. */
  chosen: readonly string[];
}

export const ALL: Omit<ListState, "f"> = { book: "", cat: "", y: "", q: "", chosen: [] };

export const kept = keep<ListState>({ f: "offen", ...ALL });

/** No earlier search hides what somebody is led to. */
export function show(filter: Partial<BillFilter>): void {
  Object.assign(kept, ALL, filter);
}
