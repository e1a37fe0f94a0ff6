// What follows a change in attendance: the flags of a stamp, the hours, and what the phones know.

import { byId } from "../../../core/base/records.ts";
import type { Position } from "../../../core/sites/position.ts";
import {
  autoHours,
  cfg,
  check,
  followStamp,
  type Stamp,
} from "../../../core/staff/attendance/index.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { joins } from "../joins.ts";

/** After every change of a stamp. */
export function stampChanged(stamp: Stamp): void {
  stamp.flags = check(firm(), stamp);
  bookFinished(stamp);
  store();
}

/**
 * Finished days go into the hours, where the firm wants that: the last ones, and those of a changed stamp. Answers how
 * many of the last were changed.
 */
export function bookFinished(stamp?: Stamp): number {
  const { on, auto } = cfg(firm());
  if (!on || !auto) return 0;
  const count = autoHours(firm());
  if (stamp) followStamp(firm(), stamp);
  return count;
}

/** Saves what the phones must learn too. */
export function store(): void {
  save();
  joins.phones?.kick();
}

/** Where a site lies, or the firm without one; no position forgets it. False when the site is gone. */
export function setGeo(siteId: string, geo?: Position): boolean {
  const site = byId(firm().sites, siteId);
  if (siteId && !site) return false;
  const place = site ?? firm().settings.company;
  if (geo) place.geo = geo;
  else delete place.geo;
  if (site) site.updatedAt = Date.now();
  store();
  return true;
}
