// The list of all sites: which of them a filter and a search find.

import { byId } from "../base/records.ts";
import { compare, joined, norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { type Customer, custName } from "../sales/customer.ts";
import type { Site } from "./site.ts";

export const FILTERS = {
  offen: "Offen",
  aktiv: "In Arbeit",
  geplant: "Geplant",
  fertig: "Abgeschlossen",
  alle: "Alle",
} as const;

export type Filter = keyof typeof FILTERS;

export function passes({ status }: Pick<Site, "status">, filter: Filter): boolean {
  if (filter === "alle") return true;
  return filter === "offen" ? status !== "fertig" : status === filter;
}

export interface SiteRow {
  site: Site;
  customer: Customer | undefined;
  customerName: string;
  /** What a search looks through. */
  text: string;
}

/** Unfinished ones first, and the latest begun before the others. */
export function siteRows({ sites, customers }: Pick<FirmData, "sites" | "customers">): SiteRow[] {
  return sites
    .map((site) => {
      const customer = byId(customers, site.customerId);
      const customerName = custName(customer);
      const text = norm(joined(" ", site.number, site.name, customerName, site.street, site.city));
      return { site, customer, customerName, text };
    })
    .sort(
      ({ site: a }, { site: b }) =>
        Number(a.status === "fertig") - Number(b.status === "fertig") || compare(b.start, a.start),
    );
}

export function findSites(rows: readonly SiteRow[], filter: Filter, query: string): SiteRow[] {
  const sought = norm(query.trim());
  return rows.filter(({ site, text }) => passes(site, filter) && text.includes(sought));
}
