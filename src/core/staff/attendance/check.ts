// The office's own look at a stamp: was it made in time, at the right place, and by whom.

import type { FirmData } from "../../data/firm.ts";
import { dist, firmGeo, isNumber, siteGeo } from "./places.ts";
import { planOf, sitesOn } from "./plan.ts";
import { cfg, DEF_R, ruleOf } from "./rules.ts";
import { FIRM, isMaterial, leadsToSite, ST, type Stamp, tappedAt } from "./stamp.ts";
import { dayOf, MINUTE } from "./times.ts";

export const FLAG = {
  manual: "Im Büro nachgetragen",
  request: "Auf Antrag nachgetragen",
  edited: "Im Büro geändert",
  late: "Nachgereicht",
  far: "Ausserhalb der Zone",
  nocoords: "Ort ohne Standort",
  matstart: "Start mit Materialfahrt",
  unplanned: "Nicht eingeplant",
  old: "Alte Position",
  nogps: "Ohne Standort",
  acc: "Standort ungenau",
  nozone: "Ohne Zonenprüfung",
  wide: "Erweiterter Radius",
} as const;

export type Flag = keyof typeof FLAG;

/** Somebody has to look at these; the others are for information. */
const BAD: readonly string[] = ["far", "acc", "nocoords", "nogps", "old"] satisfies Flag[];

export function bad({ flags }: Pick<Stamp, "flags">): boolean {
  return flags.some((flag) => BAD.includes(flag));
}

const LATE = 15 * MINUTE;
const OLD = 2 * MINUTE;

export function zoneOf(stamp: Pick<Stamp, "st" | "mode">): "any" | "site" | "firm" | "" {
  // A start with a material run has no zone, so placeFlags neither measures it nor tests its
  // distance. Object.hasOwn keeps an unknown status, or one named like an inherited property, from
  // being read as an entry of ST.
  if (stamp.st === "start" && isMaterial(stamp)) return "";
  return Object.hasOwn(ST, stamp.st) ? ST[stamp.st].zone : "";
}

/** Answers the flags, and measures the distance anew where there is something to measure. */
export function check(data: FirmData, stamp: Stamp): Flag[] {
  const flags = originOf(stamp);
  // A refused stamp leaves here with its origin flags and one reason. Its distance is not measured
  // again, and any reason but "nocoords" ends as "far".
  if (stamp.ok === false) return [...flags, stamp.why === "nocoords" ? "nocoords" : "far"];
  if (stamp.st === "start" && isMaterial(stamp)) flags.push("matstart");
  if (isUnplanned(data, stamp)) flags.push("unplanned");
  return [...flags, ...placeFlags(data, stamp)];
}

function originOf(stamp: Stamp): Flag[] {
  const { via, edits, rx } = stamp;
  const at = tappedAt(stamp);
  const flags: Flag[] = [];
  if (via === "buero") flags.push("manual");
  if (via === "antrag") flags.push("request");
  if (edits?.length) flags.push("edited");
  // Strictly more than 15 minutes: tapped at 07:00 and received at 07:15 is still in time, one
  // second later is not. If either time is missing, nothing is flagged.
  if (via === "handy" && at && rx && rx - at > LATE) flags.push("late");
  return flags;
}

/** Only a day that has a plan can be left. */
function isUnplanned(data: FirmData, stamp: Stamp): boolean {
  const { st, site, zone, emp } = stamp;
  const isStart = st === "start" && !isMaterial(stamp);
  // Of the statuses that don't lead to a site, only a start names a place to compare, its zone. An
  // empty place or the firm is never unplanned.
  const place = leadsToSite(st) ? site : isStart ? zone : "";
  if (!place || place === FIRM) return false;
  const day = dayOf(stamp.at);
  return planOf(data, emp, day) !== null && !sitesOn(data, emp, day).includes(place);
}

function placeFlags(data: FirmData, stamp: Stamp): Flag[] {
  const flags: Flag[] = [];
  const { lat, lon, gpsAt, via, acc } = stamp;
  const at = tappedAt(stamp);
  // A rule kept on the stamp goes before the employee's present one, so a radius changed later
  // does not judge that stamp anew.
  const { radius, free } = stamp.rule ?? ruleOf(data, stamp.emp);
  const hasPosition = isNumber(lat) && isNumber(lon);
  const hasZone = zoneOf(stamp) !== "";

  if (gpsAt && at && at - gpsAt > OLD) flags.push("old");
  if (via === "handy" && !hasPosition && cfg(data).gps && !stamp.posGone) flags.push("nogps");
  if (hasZone && hasPosition) {
    const target = targetOf(data, stamp);
    // This writes to the stamp itself, also where the zone is free. Without a target the old
    // distance stays, so the radius below may be compared only once a target was found.
    if (target) stamp.dist = dist({ lat, lon }, target);
    if (!free) {
      if (!target) flags.push("nocoords");
      else if (Number(stamp.dist) > radius) flags.push("far");
      // An undefined accuracy becomes NaN, and no comparison with NaN holds, so it raises no flag.
      if (Number(acc) > cfg(data).acc) flags.push("acc");
    }
  }
  if (hasZone && via === "handy") {
    if (free) flags.push("nozone");
    else if (radius > DEF_R) flags.push("wide");
  }
  return flags;
}

function targetOf(data: FirmData, stamp: Stamp) {
  const place = { any: stamp.zone, site: stamp.site, firm: FIRM, "": "" }[zoneOf(stamp)];
  return place === FIRM ? firmGeo(data) : siteGeo(data, place);
}
