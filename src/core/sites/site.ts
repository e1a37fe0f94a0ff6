// Construction sites.

import { fmtDate, type ISODate, todayISO } from "../base/dates.ts";
import { complete, uid } from "../base/records.ts";
import { fileSafe, joined } from "../base/text.ts";
import type { Label } from "../data/tables.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { CostEntry } from "./cost.ts";
import type { Drawing } from "./drawing.ts";
import type { Phase } from "./phase.ts";
import type { Photo } from "./photo.ts";
import type { Position } from "./position.ts";
import type { Protocol } from "./protocol.ts";
import type { SiteContact, Task } from "./task.ts";

/**
 * The optional fields may be missing on any site, a new one included, so readers need a fallback
 * for them.
 */
export interface Site {
  id: string;
  number: string;
  name: string;
  customerId: string | null;
  street: string;
  /**
   * When this is empty, the calculation of trips takes the postcode of the customer instead.
   */
  zip: string;
  city: string;
  status: "geplant" | "aktiv" | "fertig";
  start: ISODate;
  /**
   * Empty as long as no end is set.
   */
  end: ISODate;
  notes: string;
  costs: CostEntry[];
  plan: Phase[];
  photos: Photo[];
  coverPhoto: string;
  refConsent: boolean;
  refText: string;
  createdAt: number;
  updatedAt?: number;
  bkp?: string;
  docs?: StoredFile[];
  tasks?: Task[];
  contacts?: SiteContact[];
  /** How the crew gets in. */
  access?: string;
  plans?: Drawing[];
  pvs?: Protocol[];
  geo?: Position;
}

/**
 * `satisfies` makes the compiler ask for a label as soon as a status is added to `Site`, while `as
 * const` keeps the exact texts as types.
 */
export const SITE_STATUS = {
  geplant: { label: "Geplant", tone: "blue" },
  aktiv: { label: "In Arbeit", tone: "amber" },
  fertig: { label: "Abgeschlossen", tone: "green" },
} as const satisfies Record<Site["status"], Label>;

/** Adds what older sites lack. */
export function completeSite(site: Site): void {
  // Changes the given site itself. The post-calculation loops over `costs` without a check, so an
  // older site has to pass through here first.
  complete(site, { costs: [], plan: [], photos: [] });
}

/**
 * Starts today with an open end. The number is empty at first, and the lists are made anew for
 * each site so that no two share one.
 */
export function newSite(): Site {
  return {
    id: uid(),
    number: "",
    name: "",
    customerId: null,
    street: "",
    zip: "",
    city: "",
    status: "geplant",
    start: todayISO(),
    end: "",
    notes: "",
    costs: [],
    plan: [],
    photos: [],
    coverPhoto: "",
    refConsent: false,
    refText: "",
    createdAt: Date.now(),
  };
}

export function address({ street, zip, city }: Pick<Site, "street" | "zip" | "city">): string {
  // Empty parts take their separator with them: without street and postcode, only "Freiburg" is
  // left.
  return joined(", ", street, joined(" ", zip, city));
}

/** How a site is named in a choice or a list. */
export function label(site: Pick<Site, "number" | "name"> | null | undefined): string {
  return site ? joined(" · ", site.number, site.name) : "";
}

/**
 * Without a start there is no period, even if an end is set.
 */
export function period({ start, end }: Pick<Site, "start" | "end">): string {
  return start ? joined(" – ", fmtDate(start), fmtDate(end)) : "";
}

/** What somebody may choose from: the newest first, and a finished site only where it is chosen already. */
export function selectable(sites: readonly Site[], chosen?: string): Site[] {
  // `filter` returns a new array, so sorting leaves the caller's list as it is. Newest means the
  // highest number, compared as text.
  return sites
    .filter(({ id, status }) => status !== "fertig" || id === chosen)
    .sort((a, b) => (a.number < b.number ? 1 : -1));
}

/** Names its folder in the firm folder. */
export function folderOf({ id, number }: Pick<Site, "id" | "number">): string {
  // The id stands in until there is a number, so giving the site one changes this path.
  return `Baustellen/${fileSafe(number || id)}`;
}
