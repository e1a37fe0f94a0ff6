// One employee's day as his stamps tell it: what he did when, the sums, and what the working-time law says to them.

import type { ISODate } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { WARN as LAW } from "../../sites/workday.ts";
import { bad } from "./check.ts";
import { FIRM, isMaterial, isValid, type Stamp, type StampStatus } from "./stamp.ts";
import { ofDay } from "./stamps.ts";
import { dayOf, MINUTE } from "./times.ts";

/** Everything but a pause is working time. */
export const KIND = {
  site: "Baustelle",
  firm: "Firma",
  material: "Material",
  pause: "Pause",
  work: "Arbeit",
  travel: "Fahrt",
} as const;

export type Kind = keyof typeof KIND;

export interface Segment {
  from: number;
  to: number;
  kind: Kind;
  site: string;
  /** The last one, which no end has closed. */
  open: boolean;
}

export const WARN = {
  nostart: "Ohne Arbeitsbeginn gestempelt.",
  noend: "Feierabend fehlt.",
  check: "Mindestens ein Stempel ist zu prüfen.",
  pause30: LAW.pause30,
  pause45: LAW.pause45,
  pauseCH: "Pause zu kurz (Art. 15 ArG: 15 Min. ab 5½ h, 30 Min. ab 7 h, 60 Min. ab 9 h).",
  max10: LAW.max10,
} as const;

export type Warning = keyof typeof WARN;

/** All sums in minutes. */
export interface Day {
  emp: string;
  iso: ISODate;
  /** Also refused tries, but nothing deleted. */
  stamps: Stamp[];
  segs: Segment[];
  open: boolean;
  startAt: number | null;
  endAt: number | null;
  work: number;
  pause: number;
  material: number;
  firm: number;
  travel: number;
  /** Site → minutes there, in the order of his day. */
  bySite: Record<string, number>;
  /** The pause that the law asks for. */
  need: number;
  warn: Warning[];
  empty: boolean;
}

/** A running day lasts until `now`. `swiss` chooses the Swiss law of pauses. */
export function day(
  data: Pick<FirmData, "stamps">,
  employeeId: string,
  iso: ISODate,
  now = Date.now(),
  swiss = false,
): Day {
  const stamps = ofDay(data, iso, employeeId).filter(({ del }) => !del);
  const valid = stamps.filter(isValid);
  const course = courseOf(valid);
  const { segs, startAt, endAt } = course;
  const warn = new Set<Warning>(course.isWithoutStart ? ["nostart"] : []);

  const last = segs.at(-1);
  if (last?.open) {
    if (iso === dayOf(now)) last.to = Math.max(last.from, now);
    else warn.add("noend");
  }

  const sums = sumsOf(segs);
  const { need, broken } = swiss ? swissPause(sums) : germanPause(sums.work, segs);
  for (const warning of broken) warn.add(warning);
  if (valid.some(bad)) warn.add("check");
  return {
    emp: employeeId,
    iso,
    stamps,
    segs,
    open: Boolean(last?.open),
    startAt,
    endAt,
    ...sums,
    need,
    warn: [...warn],
    empty: stamps.length === 0,
  };
}

// ---- The course of the day ----

type Doing = Pick<Segment, "kind" | "site">;

const WORK: Doing = { kind: "work", site: "" };

function courseOf(stamps: readonly Stamp[]) {
  const segs: Segment[] = [];
  let running: Segment | undefined;
  /** What a pause interrupts. */
  let before = WORK;
  let startAt: number | null = null;
  let endAt: number | null = null;
  let isWithoutStart = false;

  for (const stamp of stamps) {
    const { at, st } = stamp;
    if (startAt === null && st !== "start") isWithoutStart = true;
    if (startAt === null && st !== "end") startAt = at;
    if (running) {
      running.to = at;
      running.open = false;
      if (running.kind !== "pause") before = running;
    }
    if (st === "end") {
      endAt = at;
      running = undefined;
      continue;
    }
    const { kind, site } = st === "resume" ? before : begunBy(stamp);
    running = { from: at, to: at, kind, site, open: true };
    segs.push(running);
  }
  return { segs, startAt, endAt, isWithoutStart };
}

function begunBy(stamp: Stamp): Doing {
  const { st, site, zone } = stamp;
  if (isMaterial(stamp)) return { kind: "material", site };
  if (st === "site" || st === "travel") return { kind: st, site };
  if (st === "pause") return { kind: "pause", site: "" };
  const place = st === "firm" ? FIRM : zone;
  if (place === FIRM) return { kind: "firm", site: "" };
  return place ? { kind: "site", site: place } : WORK;
}

// ---- Sums ----

/** Rounded one by one: what the screens show of the parts adds up to the whole. */
export function minutesOf({ from, to }: Pick<Segment, "from" | "to">): number {
  return Math.max(0, Math.round((to - from) / MINUTE));
}

type Sums = Pick<Day, "work" | "pause" | "material" | "firm" | "travel" | "bySite">;

function sumsOf(segs: readonly Segment[]): Sums {
  const byKind = { site: 0, firm: 0, material: 0, pause: 0, work: 0, travel: 0 };
  // Without a prototype: a site is found by its id alone.
  const bySite: Record<string, number> = Object.create(null);
  let total = 0;
  for (const seg of segs) {
    const minutes = minutesOf(seg);
    total += minutes;
    byKind[seg.kind] += minutes;
    if (seg.kind === "site") bySite[seg.site] = (bySite[seg.site] ?? 0) + minutes;
  }
  const { pause, material, firm, travel } = byKind;
  return { work: total - pause, pause, material, firm, travel, bySite };
}

// ---- The law ----

/** More work than this → the pause that it asks for. */
type Steps = readonly (readonly [work: number, pause: number])[];

/** § 4 ArbZG */
const GERMAN: Steps = [
  [540, 45],
  [360, 30],
];
/** Art. 15 ArG */
const SWISS: Steps = [
  [540, 60],
  [420, 30],
  [330, 15],
];
/** Shorter pauses don't count in Germany. */
const LEAST_PAUSE = 15;
const LONGEST_DAY = 600;

const needOf = (steps: Steps, work: number) => steps.find(([over]) => work > over)?.[1] ?? 0;

interface Judged {
  need: number;
  broken: Warning[];
}

function swissPause({ work, pause }: Sums): Judged {
  const need = needOf(SWISS, work);
  return { need, broken: pause < need ? ["pauseCH"] : [] };
}

function germanPause(work: number, segs: readonly Segment[]): Judged {
  const need = needOf(GERMAN, work);
  const pause = segs
    .filter(({ kind }) => kind === "pause")
    .map(minutesOf)
    .filter((minutes) => minutes >= LEAST_PAUSE)
    .reduce((sum, minutes) => sum + minutes, 0);
  const broken: Warning[] = [];
  if (pause < need) broken.push(need === 45 ? "pause45" : "pause30");
  if (work > LONGEST_DAY) broken.push("max10");
  return { need, broken };
}

// ---- At this moment ----

export interface Now {
  st: StampStatus | "off";
  since: number | null;
  kind: Kind | "";
  site: string;
  stamp?: Stamp;
}

/** Where somebody is, by what he told last today. */
export function now(data: Pick<FirmData, "stamps">, employeeId: string, time = Date.now()): Now {
  const today = day(data, employeeId, dayOf(time), time);
  const stamp = today.stamps.findLast(isValid);
  if (!stamp) return { st: "off", since: null, kind: "", site: "" };
  if (stamp.st === "end") return { st: "end", since: stamp.at, kind: "", site: "" };
  const { from = stamp.at, kind = "", site = "" } = today.segs.at(-1) ?? {};
  return { st: stamp.st, since: from, kind, site, stamp };
}
