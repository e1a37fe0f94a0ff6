// Work reports: a day's hours and material, which the customer signs on the site.

import { type Cents, cents, toCents } from "../base/money.ts";
import type { FirmData } from "../model/firm.ts";
import type { WorkReport } from "../model/sites.ts";

/** The signature pad; strokes are stored in its units. */
export const PAD = { w: 600, h: 200 } as const;

export interface ReportTotals {
  hours: number;
  /** Number of lines. */
  material: number;
  net: Cents;
}

export function totals({ lines }: Pick<WorkReport, "lines">): ReportTotals {
  let hours = 0;
  let material = 0;
  let net = 0;
  for (const { kind, qty, price } of lines) {
    const quantity = Number(qty) || 0;
    if (kind === "arbeit") hours += quantity;
    else material++;
    net += toCents(quantity * (Number(price) || 0));
  }
  return { hours, material, net: cents(net) };
}

/** Signed, and in no invoice that still holds. */
export function readyToBill({ docs, reports }: Pick<FirmData, "docs" | "reports">): WorkReport[] {
  const invoices = docs.filter((doc) => !doc.isStorno && doc.status !== "storniert");
  const billed = new Set(invoices.flatMap(({ reportIds }) => reportIds ?? []));
  return reports.filter(({ id, signature }) => signature && !billed.has(id));
}
