// Site protocols: the minutes of meetings on a construction site. Each site keeps its own.

import { addDays, daysBetween, type ISODate, mondayOf } from "../base/dates.ts";
import type { DocLang } from "../data/settings.ts";

export type ProtocolStatus =
  "info" | "offen" | "arbeit" | "pruefen" | "geplant" | "erledigt" | "dringend" | "stopp";

export type Attendance = "ja" | "entsch" | "verteiler";

export interface Attendee {
  id: string;
  /** What he is on this site: "Bauherr", "Architekt". */
  role: string;
  firm: string;
  name: string;
  phone: string;
  at: Attendance;
}

export interface ProtocolPoint {
  id: string;
  /** Number of the protocol that raised it, a point and a running number; kept when it is carried over. */
  ref: string;
  /** The firm or person that it concerns, or empty. */
  group: string;
  text: string;
  resp: string;
  status: ProtocolStatus;
  due: string;
  /** Number of the protocol that raised it. */
  from: number;
  task?: string;
  /** When it was added, and by whose phone. The others don't know it at once. */
  made?: { at: number; emp?: string };
}

export interface PlanningRow {
  id: string;
  text: string;
  status: ProtocolStatus;
  due: string;
}

export interface Protocol {
  id: string;
  no: number;
  date: ISODate;
  time: string;
  place: string;
  title: string;
  subject: string;
  phase: string;
  lead: string;
  author: string;
  dist: string;
  lang: DocLang;
  attendees: Attendee[];
  photos: { id: string; cap: string }[];
  planning: PlanningRow[];
  points: ProtocolPoint[];
  next: string;
  sources: string;
  remarks: string;
  annex: { id: string; planId: string; page: number; title: string; note: string }[];
  /** Null while it is a draft. */
  final: { at: number; by: string } | null;
  createdAt: number;
  by: string;
  /** The id that the phone gave it. */
  cid?: string;
  via?: "handy";
  /** The last message of a phone that is in it. */
  mid?: string;
  updatedAt?: number;
}

export type Tone = "slate" | "amber" | "blue" | "orange" | "gray" | "green" | "red" | "darkred";

export const STATUS: Readonly<Record<ProtocolStatus, { label: string; tone: Tone }>> = {
  info: { label: "Info", tone: "slate" },
  offen: { label: "Offen", tone: "amber" },
  arbeit: { label: "In Arbeit", tone: "blue" },
  pruefen: { label: "Zu prüfen", tone: "orange" },
  geplant: { label: "Geplant", tone: "gray" },
  erledigt: { label: "Erledigt", tone: "green" },
  dringend: { label: "DRINGEND", tone: "red" },
  stopp: { label: "STOPP", tone: "darkred" },
};

/** A point in one of these needs nothing more. */
export const CLOSED: readonly ProtocolStatus[] = ["erledigt", "info"];

export const ATT: Readonly<Record<Attendance, string>> = {
  ja: "anwesend",
  entsch: "entschuldigt",
  verteiler: "nur Verteiler",
};

/** What people usually are on a site. */
export const ROLES = [
  "Bauherr",
  "Architekt",
  "Bauleitung",
  "Unternehmer",
  "Fachplaner",
  "Bauingenieur",
  "Geometer",
  "Polier",
  "Hauswart",
] as const;

export function isUsual(role: string): role is (typeof ROLES)[number] {
  return (ROLES as readonly string[]).includes(role);
}

/** Closes the first protocol of a site. */
export const REMARK =
  "Ohne schriftliche Bemerkung innerhalb von 5 Tagen nach Erhalt gilt dieses Protokoll als genehmigt.";

export function label({ no }: Pick<Protocol, "no">): string {
  return `Baustellenprotokoll Nr. ${no}`;
}

export function open(protocol: Pick<Protocol, "points"> | null | undefined): ProtocolPoint[] {
  return (protocol?.points ?? []).filter(({ status }) => !CLOSED.includes(status));
}

export interface PointGroup {
  group: string;
  points: ProtocolPoint[];
}

/** The points by whom they concern; those that concern nobody in particular come first. */
export function grouped({ points }: Pick<Protocol, "points">): PointGroup[] {
  const groups = new Map<string, ProtocolPoint[]>([["", []]]);
  for (const point of points) {
    const name = (point.group ?? "").trim();
    const group = groups.get(name);
    if (group) group.push(point);
    else groups.set(name, [point]);
  }
  return Array.from(groups, ([group, points]) => ({ group, points })).filter(
    ({ points }) => points.length > 0,
  );
}

/** The week after ISO 8601: it belongs to the year of its Thursday. */
export function week(day: ISODate): number {
  const thursday = addDays(mondayOf(day), 3);
  return Math.floor(daysBetween(`${thursday.slice(0, 4)}-01-01`, thursday) / 7) + 1;
}
