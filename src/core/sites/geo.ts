// Where a German or Swiss postcode lies, without any network.

import type { CountryCode } from "../base/money.ts";
import * as region from "../base/region.ts";
import { plzDataCH } from "./postcodes/ch.ts";
import { plzData } from "./postcodes/de.ts";

/** A table as it is built into the program; `scripts/postcodes.ts` writes it. */
export interface Packed {
  /** Names of the places. */
  n: string;
  /** Swiss cantons. */
  k?: string;
  /** Postcode, latitude and longitude, each as the difference to the entry before, then name and canton by place. */
  e: string;
}

export interface Place {
  lat: number;
  lon: number;
  name: string;
  cc: "DE" | "CH";
  canton?: string;
}

type Table = ReadonlyMap<string, Place>;

export function unpack({ n, k = "", e }: Packed, cc: Place["cc"]): Table {
  const names = n.split("|");
  const cantons = k.split("|");
  const digits = cc === "DE" ? 5 : 4;
  const table = new Map<string, Place>();
  let [zip, lat, lon] = [0, 0, 0];
  for (const entry of e.split(";")) {
    const [up = 0, north = 0, east = 0, name = -1, canton = -1] = entry
      .split(",")
      .map((number) => Number.parseInt(number, 36));
    zip += up;
    lat += north;
    lon += east;
    const place: Place = { lat: lat / 100, lon: lon / 100, name: names[name] ?? "", cc };
    if (cantons[canton]) place.canton = cantons[canton];
    table.set(String(zip).padStart(digits, "0"), place);
  }
  return table;
}

/** Few sessions need both tables, many need none. */
const tables: Partial<Record<Place["cc"], Table>> = {};

function tableOf(cc: Place["cc"]): Table {
  tables[cc] ??= unpack(cc === "DE" ? plzData : plzDataCH, cc);
  return tables[cc];
}

/** "D-38440" and "CH-8001" name their country themselves. */
export function lookup(
  zip: string | number,
  country: CountryCode = region.code(),
): Place | undefined {
  const [, prefix = "", code = ""] = /^(?:(CH|DE?)[-\s]+)?(.*)$/.exec(typed(zip)) ?? [];
  const land = prefix || country;
  // A French postcode looks like a German one.
  if (/^\d{5}$/.test(code) && land !== "FR" && prefix !== "CH") return tableOf("DE").get(code);
  if (/^\d{4}$/.test(code) && land === "CH") return tableOf("CH").get(code);
  return undefined;
}

function typed(zip: string | number): string {
  return String(zip).trim().toUpperCase();
}

/** "" for a postcode that nobody knows. */
export function city(zip: string | number, country?: CountryCode): string {
  return lookup(zip, country)?.name ?? "";
}

let names: ReadonlySet<string> | undefined;
/** Whether a German or Swiss place is called so, also in short: "Freiburg", "Wil". */
export function isPlaceName(name: string): boolean {
  names ??= new Set(
    [plzData, plzDataCH].flatMap(({ n }) =>
      n.split("|").flatMap((whole) => {
        const short = whole.replace(REGION, "");
        return SURNAME.test(short) ? [whole] : [whole, short];
      }),
    ),
  );
  return names.has(name);
}
/** Who is called Anna Bach needn't live in Bach an der Donau. */
const SURNAME =
  /^(?:Bach|Bruck|Egg|Frankenberg|Grub|Grund|Haag|Herzberg|Krumbach|Langen|Linz|List|Marbach|Oldenburg|Rot|Sand|Schwarzenberg|Spiegel|Steg|Steinbach)$/;
/** "Freiburg im Breisgau", "Halle (Saale)", "Wil SG" */
const REGION = /(?<=\p{L}{3}) ?(?:[(/].*| (?:im|am|an|in|bei|b\.|ob|[A-Z]{2})(?: .*)?)$/u;

const EARTH_RADIUS = 6371;

/** In kilometres. Roads are longer than the way through the air by about the factor. */
export function distance(
  from: string | number,
  to: string | number,
  roadFactor = 1.3,
): { air: number; road: number } | null {
  const start = lookup(from);
  const end = lookup(to);
  if (!start || !end) return null;
  const air = throughAir(start, end);
  return { air: Math.round(air * 10) / 10, road: Math.max(1, Math.round(air * roadFactor)) };
}

function throughAir(a: Place, b: Place): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const across = Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * half(a.lon, b.lon);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(half(a.lat, b.lat) + across));
}

/** The way by road on a public map site. */
export function mapsUrl(from: string, to: string): string {
  const places = `origin=${encodeURIComponent(from)}&destination=${encodeURIComponent(to)}`;
  return `https://www.google.com/maps/dir/?api=1&${places}&travelmode=driving`;
}
