// Whom attendance shows, and how it names where they were.

import type { ISODate } from "../../base/dates.ts";
import { translate } from "../../base/i18n.ts";
import { byId } from "../../base/records.ts";
import { joined } from "../../base/text.ts";
import type { FirmData } from "../../data/firm.ts";
import type { Employee } from "../employee.ts";
import { byName, isActive } from "../month.ts";
import { FIRM, isMaterial, leadsToSite, MAT, type Stamp } from "./stamp.ts";
import { range } from "./stamps.ts";

/** Whoever has stamped in these days, or could. */
export function people(
  data: Pick<FirmData, "employees" | "stamps">,
  from: ISODate,
  to: ISODate,
): Employee[] {
  const stamped = new Set(range(data, from, to).map(({ emp }) => emp));
  const couldStamp = (employee: Employee) => Boolean(employee.mobile?.id) && isActive(employee);
  return data.employees
    .filter((employee) => stamped.has(employee.id) || couldStamp(employee))
    .sort(byName);
}

/** A site that is gone has no name. */
export function placeName({ sites }: Pick<FirmData, "sites">, place: string): string {
  return place === FIRM ? translate("Firma") : (byId(sites, place)?.name ?? "");
}

/** Where a stamp was made, or where its way leads. */
export function placeText(data: Pick<FirmData, "sites">, stamp: Stamp): string {
  const { st, site, zone, src = "" } = stamp;
  if (isMaterial(stamp)) {
    const source = Object.hasOwn(MAT, src) ? translate(MAT[src as keyof typeof MAT]) : "";
    const target = placeName(data, site);
    return joined(" ", source, target && `→ ${target}`);
  }
  return placeName(data, leadsToSite(st) ? site : st === "firm" ? FIRM : zone);
}
