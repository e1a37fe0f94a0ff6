// Who is meant to be where: the week plan, and behind it the appointments of the calendar.

import { addDays, type ISODate } from "../../base/dates.ts";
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

/** The plan goes before appointments. */
export function planOf(
  { plan = {}, events }: Plans,
  employeeId: string,
  day: ISODate,
): Planned | null {
  const row = plan[day] ?? {};
  const own = Object.hasOwn(row, employeeId) ? row[employeeId] : undefined;
  if (own?.k) return { ...own, from: "plan" };
  const event = eventsOn(events, day).find(
    ({ siteId, empIds }) => siteId && empIds?.includes(employeeId),
  );
  return event ? { k: "site", site: event.siteId, from: "termin" } : null;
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
    const planned = planOf(data, employeeId, day);
    if (planned?.k === "site" && planned.site) sites.add(planned.site);
  }
  return sites;
}
