// The customers who have brought most this year.

import type { Cents } from "../base/money.ts";
import { byId } from "../base/records.ts";
import * as region from "../base/region.ts";
import type { FirmData } from "../data/firm.ts";
import type { Customer } from "../sales/customer.ts";
import type { Survey } from "./survey.ts";

const SHOWN = 5;

export interface TopCustomer {
  customer: Customer;
  /** What he was billed, net. */
  sum: Cents;
}

export function topCustomers(
  data: Pick<FirmData, "customers">,
  { recent, year }: Pick<Survey, "recent" | "year">,
): TopCustomer[] {
  return largest(
    data,
    recent.filter(({ doc }) => doc.date.startsWith(`${year}-`)),
  );
}

/** By these invoices, or the smallest. One who was deleted leaves his place empty. */
export function largest(
  { customers }: Pick<FirmData, "customers">,
  invoices: Survey["revenue"],
  isLeast = false,
): TopCustomer[] {
  const sums = new Map<string, number>();
  for (const { doc, sums: totals } of invoices) {
    const { customerId } = doc;
    if (!customerId || !region.hasSameMoney(doc)) continue;
    sums.set(customerId, (sums.get(customerId) ?? 0) + totals.net);
  }
  return [...sums]
    .sort(([, a], [, b]) => (isLeast ? a - b : b - a))
    .slice(0, SHOWN)
    .flatMap(([id, sum]) => {
      const customer = byId(customers, id);
      return customer ? [{ customer, sum: sum as Cents }] : [];
    });
}
