// What the office changes of a stamp. Nothing is lost: each change keeps who made it, why, and what stood there before.

import { translate } from "../../base/i18n.ts";
import type { FirmData } from "../../data/firm.ts";
import { isMaterial, placed, placeOf, type Stamp, type StampStatus } from "./stamp.ts";
import { place as move } from "./stamps.ts";

export interface Correction {
  at: number;
  st: StampStatus;
  /** "firm", a site or empty. */
  place: string;
}

export function correct(
  data: Pick<FirmData, "stamps">,
  stamp: Stamp,
  { at, st, place }: Correction,
  by: string,
  why: string,
): void {
  const old = { at: stamp.at, st: stamp.st, site: placeOf(stamp) };
  log(stamp, translate("geändert"), by, { why, old });
  // A material run stays one, with the site that it leads to, until somebody names another place.
  const isSameRun = isMaterial(stamp) && st === stamp.st && (!place || place === old.site);
  Object.assign(stamp, isSameRun ? { zone: place } : placed(st, place), { at, st });
  // It was measured to the other place.
  if (placeOf(stamp) !== old.site) stamp.dist = null;
  move(data, stamp);
}

/** The stamp stays, struck through. */
export function strike(stamp: Stamp, by: string, why: string): void {
  stamp.del = true;
  log(stamp, translate("gelöscht"), by, { why });
}

export function restore(stamp: Stamp, by: string): void {
  stamp.del = false;
  log(stamp, translate("wiederhergestellt"), by);
}

function log(stamp: Stamp, what: string, by: string, more: Partial<Stamp["edits"][number]> = {}) {
  stamp.edits = [...(stamp.edits ?? []), { at: Date.now(), by, what, ...more }];
}
