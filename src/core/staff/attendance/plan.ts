// Who is meant to be where: the week plan, and behind it the appointments of the calendar.

import { addDays, type ISODate } from "../../base/dates.ts";
import { byId } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { eventsOn } from "../../sites/event.ts";

export const PLAN = {
  site: "Baustelle",
  firm: "Firma",
  urlaub: "Urlaub",
  krank: "Krank",
} as const;

export interface PlanEntry {
  k: keyof typeof PLAN;
  site?: string;
  note?: string;
}

/** Day → employee → what is planned. */
export type WeekPlan = Record<ISODate, Record<string, PlanEntry>>;

export interface Planned extends PlanEntry {
  from: "plan" | "termin";
}

const MOST_NOTE = 200;

type Plans = Pick<FirmData, "plan" | "events">;

function ownPlan({ plan = {} }: Plans, employeeId: string, day: ISODate): PlanEntry | undefined {
  const row = plan[day] ?? {};
  return Object.hasOwn(row, employeeId) ? row[employeeId] : undefined;
}

/** The plan goes before appointments, of which the first one counts. */
export function planOf(data: Plans, employeeId: string, day: ISODate): Planned | null {
  const own = ownPlan(data, employeeId, day);
  if (own?.k) return { ...own, from: "plan" };
  const [site] = appointedSites(data, employeeId, day);
  return site ? { k: "site", site, from: "termin" } : null;
}

function appointedSites({ events }: Plans, employeeId: string, day: ISODate): string[] {
  return eventsOn(events, day)
    .filter(({ siteId, empIds }) => siteId && empIds?.includes(employeeId))
    .map(({ siteId }) => siteId);
}

/** Where somebody is expected on a day: his appointments may lead him to several sites. */
export function sitesOn(data: Plans, employeeId: string, day: ISODate): string[] {
  const own = ownPlan(data, employeeId, day);
  if (!own?.k) return appointedSites(data, employeeId, day);
  return own.k === "site" && own.site ? [own.site] : [];
}

/** Without a usable entry the day is cleared. */
export function setPlan(
  data: Plans,
  employeeId: string,
  day: ISODate,
  entry?: PlanEntry | null,
): void {
  data.plan ??= {};
  const row = data.plan[day] ?? {};
  if (!entry || !Object.hasOwn(PLAN, entry.k) || (entry.k === "site" && !entry.site)) {
    delete row[employeeId];
    if (Object.keys(row).length === 0) delete data.plan[day];
    return;
  }
  const planned: PlanEntry = { k: entry.k };
  if (entry.k === "site") planned.site = entry.site;
  if (entry.note) planned.note = String(entry.note).slice(0, MOST_NOTE);
  row[employeeId] = planned;
  data.plan[day] = row;
}

export function plannedSites(
  data: Plans,
  employeeId: string,
  from: ISODate,
  to: ISODate,
): Set<string> {
  const sites = new Set<string>();
  for (let day = from; day <= to; day = addDays(day, 1)) {
    for (const site of sitesOn(data, employeeId, day)) sites.add(site);
  }
  return sites;
}

// ---- What repeats itself ----

/** Monday's own entry also holds until Friday. False when there is none. */
export function repeatMonday(data: Plans, employeeId: string, monday: ISODate): boolean {
  const entry = ownPlan(data, employeeId, monday);
  if (!entry) return false;
  for (let i = 1; i <= 4; i++) setPlan(data, employeeId, addDays(monday, i), entry);
  return true;
}

/** Fills the gaps of these days with what was planned a week before; answers how many. */
export function repeatWeek(
  data: Plans & Pick<FirmData, "employees">,
  days: readonly ISODate[],
): number {
  let count = 0;
  for (const day of days) {
    for (const [employeeId, entry] of Object.entries(data.plan?.[addDays(day, -7)] ?? {})) {
      if (ownPlan(data, employeeId, day) || !byId(data.employees, employeeId)) continue;
      setPlan(data, employeeId, day, entry);
      count++;
    }
  }
  return count;
}
