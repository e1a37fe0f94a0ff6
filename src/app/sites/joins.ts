// What other parts of the program bring into the list and the page of a site. Until one is there, its place is empty
// and what it would do is not offered.

import type { ComponentType } from "preact";
import type { SiteResult } from "../../core/sites/result.ts";
import type { Site } from "../../core/sites/site.ts";

export interface PartProps {
  site: Site;
  sum: SiteResult;
}

type Part = ComponentType<PartProps>;

export interface Joins {
  /** New plans that the user has not seen yet, of one site or of all. */
  notices: ComponentType<{ site?: Site }>;

  // The main column
  /** Plan and budget by trade. */
  trades: Part;
  plans: Part;
  photos: Part;
  /** Opens the choice of files for a photo of the work. */
  addPhoto(site: Site): unknown;

  // The side
  /** Booked vehicles and machines. */
  fleet: Part;
  reports: Part;
  protocols: Part;
  events: Part;

  /** The page of one protocol. */
  protocol: ComponentType<{ siteId: string; id: string }>;
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}
