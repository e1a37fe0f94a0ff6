// What phones ask of the office: a forgotten stamp, or a day that the weather has spoilt.

import { type ISODate, parseISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import type { Label } from "../../data/tables.ts";
import type { StoredFile } from "../../dossiers/file.ts";
import { parseTime } from "../../sites/time.ts";
import type { WeatherDay } from "../../sites/weather.ts";
import { check } from "./check.ts";
import { newStamp, type Stamp, type StampStatus } from "./stamp.ts";
import { add } from "./stamps.ts";

/** What may be asked for. */
export const REQ_ST = [
  "start",
  "site",
  "travel",
  "pause",
  "resume",
  "end",
] as const satisfies StampStatus[];

export interface StampRequest {
  id: string;
  emp: string;
  /** When it was sent, and when it arrived. */
  at: number;
  rx: number;
  date: ISODate;
  /** "07:30" */
  time: string;
  st: (typeof REQ_ST)[number];
  /** "firm", a site or empty. */
  site: string;
  why: string;
  status: "offen" | "ok" | "nein";
  by?: string;
  decidedAt?: number;
  answer?: string;
  stampId?: string;
}

export const WX = {
  regen: "Regen",
  frost: "Frost",
  schnee: "Schnee",
  sturm: "Sturm",
  hitze: "Hitze",
  andere: "Andere",
} as const;

/** What the office says to a report. */
export const WX_STATUS = {
  neu: { label: "neu", tone: "amber" },
  anerkannt: { label: "Ausfall anerkannt", tone: "green" },
  abgelehnt: { label: "abgelehnt", tone: "red" },
} as const satisfies Record<string, Label>;

/** A day on which the weather allowed no work. */
export interface BadWeather {
  id: string;
  emp: string;
  at: number;
  rx: number;
  site: string;
  reason: keyof typeof WX;
  note: string;
  lat: number | null;
  lon: number | null;
  acc: number | null;
  status: keyof typeof WX_STATUS;
  docs: StoredFile[];
  wx: (WeatherDay & { text: string; src: string }) | null;
  /** The employee's name. */
  by: string;
  decidedBy?: string;
  decidedAt?: number;
}

/** Makes the stamp that was asked for. */
export function approve(data: FirmData, request: StampRequest, by: string): Stamp {
  const { emp, st, site, why } = request;
  const stamp = newStamp({
    id: `req-${request.id}`,
    emp,
    at: momentOf(request),
    rx: request.rx || Date.now(),
    st,
    place: site || "",
    via: "antrag",
    by,
    note: why || "",
  });
  stamp.flags = check(data, stamp);
  Object.assign(request, { status: "ok", by, decidedAt: Date.now(), stampId: stamp.id });
  return add(data, stamp);
}

const MOST_ANSWER = 200;

export function refuse(request: StampRequest, by: string, answer: string): void {
  const told = answer.trim().slice(0, MOST_ANSWER);
  Object.assign(request, { status: "nein", by, decidedAt: Date.now(), answer: told });
}

function momentOf({ date, time }: StampRequest): number {
  return parseISO(date).setMinutes(parseTime(time) ?? 0);
}
