// What the page of a site does to the firm's records.

import { type ISODate, todayISO } from "../base/dates.ts";
import { byId } from "../base/records.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { Doc } from "../documents/doc.ts";
import type { Site } from "./site.ts";
import { siteEntries } from "./time.ts";

/** A finished site without an end has ended with its last hours. */
export function setStatus(
  data: Pick<FirmData, "time">,
  site: Site,
  status: Site["status"],
  today: ISODate = todayISO(),
): void {
  site.status = status;
  if (status !== "fertig" || site.end) return;
  const booked = siteEntries(data, site.id);
  site.end = booked[0]?.iso ?? today;
  // It was begun earlier than planned.
  if (site.start > site.end) site.start = booked.at(-1)?.iso ?? site.end;
}

/** The hours stay with their people: wages rest on them. Documents stay too, without their site. */
export function removeSite(data: FirmData, id: string): void {
  data.notices = data.notices?.filter(({ siteId }) => siteId !== id);
  for (const { e } of siteEntries(data, id)) e.site = "";
  for (const doc of data.docs) if (doc.siteId === id) delete doc.siteId;
  data.sites = data.sites.filter((site) => site.id !== id);
}

const MOST_OFFERED = 12;

/** Documents that may belong to a site too, newest first. */
export function linkable(
  { docs, customers }: Pick<FirmData, "docs" | "customers">,
  { id, customerId }: Pick<Site, "id" | "customerId">,
): Doc[] {
  // One that was deleted since is nobody's customer.
  const customer = byId(customers, customerId);
  return docs
    .filter((doc) => doc.siteId !== id && !doc.isStorno)
    .filter((doc) => !customer || doc.customerId === customer.id)
    .sort((a, b) => compare(b.date, a.date))
    .slice(0, MOST_OFFERED);
}

export function link(data: Pick<FirmData, "docs">, docId: string, siteId: string): boolean {
  const doc = byId(data.docs, docId);
  if (doc) doc.siteId = siteId;
  return Boolean(doc);
}
