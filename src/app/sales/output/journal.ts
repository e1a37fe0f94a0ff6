// The invoice journal as the tax advisor gets it.

import type { Doc } from "../../../core/documents/doc.ts";
import { journal } from "../../../core/documents/journal.ts";
import { custOf } from "./pages.ts";

export function csvString(invoices: readonly Doc[]): string {
  return journal(invoices, custOf);
}
