// The time plan of all sites: which trade works where in which week.

import {
  addDays,
  daysBetween,
  fmtDate,
  type ISODate,
  mondayOf,
  pad,
  todayISO,
} from "../base/dates.ts";
import { byId } from "../base/records.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { Phase, Subcontractor } from "./phase.ts";
import type { Site } from "./site.ts";
import { type Budget, budget, range } from "./trades.ts";

// ---- One site ----

export interface Planned {
  phase: Phase;
  from: ISODate;
  to: ISODate;
}

type Scheduled = Pick<Site, "plan" | "start" | "end">;

/** With the dates that hold for them, by their start. */
export function planned(site: Scheduled): Planned[] {
  return site.plan
    .map((phase) => {
      const [from, to] = range(phase, site);
      return { phase, from, to };
    })
    .sort((a, b) => compare(a.from, b.from));
}

export function phases(site: Scheduled): Phase[] {
  return planned(site).map(({ phase }) => phase);
}

/** Work at the same time lies one below the other. */
export function inLanes(phases: readonly Planned[]): (Planned & { lane: number })[] {
  const ends: ISODate[] = [];
  return phases.map((phase) => {
    const free = ends.findIndex((end) => end < phase.from);
    const lane = free < 0 ? ends.length : free;
    ends[lane] = phase.to;
    return { ...phase, lane };
  });
}

/** As long as a site has no plan it stands there with its own period. */
export function periodOf({ start, end }: Pick<Site, "start" | "end">): [ISODate, ISODate] {
  return range({ from: start, to: end }, { start, end: "" });
}

/** The year stands once, at the end. */
export function spanText(from: ISODate, to: ISODate): string {
  return from === to ? fmtDate(from) : `${fmtDate(from).slice(0, 6)} – ${fmtDate(to)}`;
}

// ---- The window ----

export interface PlanWindow {
  /** A Monday. */
  start: ISODate;
  days: number;
}

const STEP = 28;

/** Begins two weeks before this one. */
export function windowOf(weeks: number, shift: number, today: ISODate = todayISO()): PlanWindow {
  return { start: addDays(mondayOf(today), -14 + shift * STEP), days: weeks * 7 };
}

/** Where a day begins, as a share of the window; below 0 or above 1 outside of it. */
export function placeOf(day: ISODate, { start, days }: PlanWindow): number {
  return daysBetween(start, day) / days;
}

const NARROWEST = 0.006;

/** Left edge and width as shares of the window; nothing when all of it lies outside. */
export function barOf(
  from: ISODate,
  to: ISODate,
  window: PlanWindow,
): { left: number; width: number } | undefined {
  const begin = placeOf(from, window);
  const end = placeOf(addDays(to, 1), window);
  if (end <= 0 || begin >= 1) return undefined;
  const left = Math.max(0, begin);
  return { left, width: Math.max(NARROWEST, Math.min(1, end) - left) };
}

/** The first days of its months with their lengths inside the window. */
export function monthsOf({ start, days }: PlanWindow): { day: ISODate; days: number }[] {
  const found: { day: ISODate; days: number }[] = [];
  for (let day = start, left = days; left > 0; ) {
    const next = firstOfNext(day);
    const length = Math.min(left, daysBetween(day, next));
    found.push({ day, days: length });
    left -= length;
    day = next;
  }
  return found;
}

function firstOfNext(day: ISODate): ISODate {
  const [year = 0, month = 1] = day.split("-").map(Number);
  return month === 12 ? `${year + 1}-01-01` : `${year}-${pad(month + 1)}-01`;
}

// ---- All sites ----

const STATUSES = ["aktiv", "geplant", "fertig"] as const;

export function statusOf({ status }: Pick<Site, "status">): Site["status"] {
  return STATUSES.includes(status) ? status : "geplant";
}

/** What runs comes first; of the finished ones the latest. */
export function shownSites(sites: readonly Site[], shown: ReadonlySet<Site["status"]>): Site[] {
  return STATUSES.filter((status) => shown.has(status)).flatMap((status) => {
    const own = sites.filter((site) => statusOf(site) === status);
    return status === "fertig"
      ? own.sort((a, b) => compare(b.end, a.end))
      : own.sort((a, b) => compare(a.start, b.start));
  });
}

/** The documents are gone through once, not once for each site. */
export function budgets({
  docs,
  catalog,
}: Pick<FirmData, "docs" | "catalog">): (site: Site) => Budget {
  const own = Map.groupBy(docs, ({ siteId }) => siteId ?? "");
  const known = new WeakMap<Site, Budget>();
  return (site) => {
    const found = known.get(site) ?? budget(site, { docs: own.get(site.id) ?? [], catalog });
    known.set(site, found);
    return found;
  };
}

// ---- Subcontractors ----

export interface Job extends Planned {
  site: Site;
}

/** Subcontractor → where he works now or next. */
export function nextJobs(sites: readonly Site[], today: ISODate = todayISO()): Map<string, Job> {
  const jobs = new Map<string, Job>();
  for (const site of sites) {
    for (const own of planned(site)) {
      const { by } = own.phase;
      const first = jobs.get(by);
      if (by && own.to >= today && (!first || own.from < first.from))
        jobs.set(by, { ...own, site });
    }
  }
  return jobs;
}

/** The sites that he is planned for. */
export function sitesOf(sites: readonly Site[], subId: string): Site[] {
  return sites.filter(({ plan }) => plan.some(({ by }) => by === subId));
}

/** His work falls to the firm itself. */
export function removeSub(data: Pick<FirmData, "subs" | "sites">, id: string): boolean {
  if (!byId(data.subs, id)) return false;
  data.subs = data.subs.filter((sub) => sub.id !== id);
  for (const site of sitesOf(data.sites, id)) {
    for (const phase of site.plan) if (phase.by === id) phase.by = "";
    site.updatedAt = Date.now();
  }
  return true;
}

export function newSub(trade: string, id: string): Subcontractor {
  return { id, name: "", trade, contact: "", phone: "", email: "", notes: "" };
}
