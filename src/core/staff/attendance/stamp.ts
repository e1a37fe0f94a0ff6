// What somebody tells about his working day: a stamp for every tap on his phone, or one that the office adds.

import { uid } from "../../base/records.ts";

/** `zone` is what the position of the phone is tested against. */
export const ST = {
  start: { label: "Arbeitsbeginn", zone: "any" },
  material: { label: "Material holen", zone: "" },
  site: { label: "Auf der Baustelle", zone: "site" },
  firm: { label: "In der Firma", zone: "firm" },
  pause: { label: "Pause", zone: "" },
  resume: { label: "Pause beendet", zone: "" },
  end: { label: "Feierabend", zone: "any" },
  travel: { label: "Fahrt zur Baustelle", zone: "" },
} as const;

export type StampStatus = keyof typeof ST;

/** Where material is fetched. */
export const MAT = { lager: "Lager", lieferant: "Lieferant" } as const;

export const FIRM = "firm";

export interface Stamp {
  id: string;
  /** Employee. */
  emp: string;
  at: number;
  /** When it reached the firm. */
  rx: number;
  st: StampStatus;
  /** Where a site, a way or a material run leads. */
  site: string;
  /** Of a start or an end: "firm", a site or empty. */
  zone: string;
  /** Of a start only. */
  mode: "site" | "firm" | "material" | "";
  src?: keyof typeof MAT | "";
  /** False is a try that the phone refused; it is no working time. */
  ok: boolean;
  why: "far" | "nocoords" | "";
  lat: number | null;
  lon: number | null;
  /** Metres, as `dist`. */
  acc: number | null;
  gpsAt: number | null;
  dist: number | null;
  /** What held for the employee at that moment; only phones send it. */
  rule?: { radius: number; free: boolean };
  flags: string[];
  via: "handy" | "buero" | "antrag";
  by: string;
  note: string;
  del?: boolean;
  edits: StampEdit[];
  /** The position was removed to protect his privacy. */
  posGone?: boolean;
}

export interface StampEdit {
  at: number;
  by: string;
  why?: string;
  /** A word in the language of whoever changed it. */
  what: string;
  old?: { at: number; st: StampStatus; site: string };
}

/** When somebody tapped on his phone, whatever the office made of the time. */
export function tappedAt({ at, edits = [] }: Pick<Stamp, "at" | "edits">): number {
  return edits.find(({ old }) => old)?.old?.at ?? at;
}

/** Neither deleted nor refused: only these are working time. */
export function isValid({ del, ok }: Pick<Stamp, "del" | "ok">): boolean {
  return !del && ok !== false;
}

export function isMaterial({ st, mode }: Pick<Stamp, "st" | "mode">): boolean {
  return st === "material" || (st === "start" && mode === "material");
}

/** The place that a stamp names: "firm", a site or nothing. */
export function placeOf({ st, site, zone }: Pick<Stamp, "st" | "site" | "zone">): string {
  return leadsToSite(st) ? site : zone;
}

export function leadsToSite(st: StampStatus): boolean {
  return st === "site" || st === "travel";
}

export function hasPlace(st: StampStatus): boolean {
  return leadsToSite(st) || ST[st]?.zone === "any";
}

/** How a stamp holds the place that somebody chose for it. */
export function placed(st: StampStatus, place: string): Pick<Stamp, "site" | "zone" | "mode"> {
  return {
    site: leadsToSite(st) ? place : "",
    zone: ST[st]?.zone === "any" ? place : "",
    mode: st !== "start" || !place ? "" : place === FIRM ? "firm" : "site",
  };
}

type Told = Pick<Stamp, "emp" | "at" | "st" | "via" | "by" | "note"> &
  Partial<Pick<Stamp, "id" | "rx">> & { place: string };

/** A stamp that no phone has sent: it has no position. */
export function newStamp({ place, ...told }: Told): Stamp {
  return {
    id: uid(),
    rx: Date.now(),
    ...placed(told.st, place),
    ok: true,
    why: "",
    lat: null,
    lon: null,
    acc: null,
    dist: null,
    gpsAt: null,
    flags: [],
    edits: [],
    ...told,
  };
}
