// Where the firm and its sites lie, how far a stamp was from them, and what people paste as a place.

import { rounded } from "../../base/money.ts";
import { OUTSIDE } from "../../base/outside.ts";
import { byId } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import type { Position } from "../../sites/position.ts";

export interface Point {
  lat: number;
  lon: number;
}

/** 0/0 lies in the sea: it is what a missing position becomes. */
export function okPoint<P extends { lat?: unknown; lon?: unknown }>(
  point: P | null | undefined,
): point is P & Point {
  if (!point) return false;
  const { lat, lon } = point;
  if (!isNumber(lat) || !isNumber(lon)) return false;
  return Math.abs(lat) <= 90 && Math.abs(lon) <= 180 && !(lat === 0 && lon === 0);
}

export function isNumber(value: unknown): value is number {
  return Number.isFinite(value);
}

// ---- Positions that are kept ----

export function geoOf(record: { geo?: Position } | null | undefined): Position | null {
  return okPoint(record?.geo) ? record.geo : null;
}

export function firmGeo({ settings }: Pick<FirmData, "settings">): Position | null {
  return geoOf(settings.company);
}

export function siteGeo({ sites }: Pick<FirmData, "sites">, id: string): Position | null {
  return geoOf(byId(sites, id));
}

// ---- Distances ----

const EARTH_RADIUS = 6_371_000;

/** Whole metres through the air. */
export function dist(a: Point, b: Point): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const across = Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * half(a.lon, b.lon);
  const h = half(a.lat, b.lat) + across;
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(h))));
}

/** "850 m", "1,5 km" */
export function fmtDist(metres: number | null | undefined): string {
  if (!isNumber(metres)) return "";
  if (metres < 1000) return `${Math.round(metres)} m`;
  return `${(metres / 1000).toFixed(1).replace(".", ",").replace(",0", "")} km`;
}

// ---- Maps ----

/** A public map with a marker on the point. */
export function osmUrl({ lat, lon }: Point): string {
  return `${OUTSIDE.map}?mlat=${lat}&mlon=${lon}#map=17/${lat}/${lon}`;
}

const N = String.raw`(-?\d+(?:\.\d+)?)`;

/** What links to public maps carry; the first form that occurs decides. */
const LINKS = [
  new RegExp(`mlat=${N}&mlon=${N}`),
  new RegExp(`#map=\\d+/${N}/${N}`),
  new RegExp(`@${N},${N}`),
  new RegExp(`[?&](?:q|ll|query|destination)=${N}(?:,|%2C) *${N}`, "i"),
  new RegExp(`!3d${N}!4d${N}`),
];

const PAIR = /^(-?\d{1,2}(?:[.,]\d+)?) *[,;\s] *(-?\d{1,3}(?:[.,]\d+)?)$/;

/** Reads "47.3769, 8.5417", "47,3769 8,5417" or the link to a place on a map. */
export function parseCoords(text: string): Point | null {
  const typed = text.trim();
  for (const link of LINKS) {
    const found = link.exec(typed);
    if (found) return point(found);
  }
  return point(PAIR.exec(typed.replace(/[°NE]/g, "").trim()));
}

function point(found: RegExpExecArray | null): Point | null {
  const [lat = Number.NaN, lon = Number.NaN] = (found ?? [])
    .slice(1)
    .map((number) => rounded(Number(number.replace(",", ".")), 6));
  return okPoint({ lat, lon }) ? { lat, lon } : null;
}
