// Site protocols: the minutes of meetings on a construction site. Each site keeps its own.

import type { ISODate } from "../base/dates.ts";
import type { DocLang } from "./settings.ts";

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
  updatedAt?: number;
}
