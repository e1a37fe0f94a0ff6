// What phones ask of the office: a forgotten stamp, or a day that the weather has spoilt.

import { type ISODate, parseISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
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

/** A day on which the weather allowed no work. */
export interface BadWeather {
  id: string;
  emp: string;
  at: number;
  rx: number;
  site: string;
  reason: "regen" | "frost" | "schnee" | "sturm" | "hitze" | "andere";
  note: string;
  lat: number | null;
  lon: number | null;
  acc: number | null;
  status: "neu" | "anerkannt" | "abgelehnt";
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

function momentOf({ date, time }: StampRequest): number {
  return parseISO(date).setMinutes(parseTime(time) ?? 0);
}
