// Asks a public weather service for the days of a postcode. All that it is told is a coordinate.

import { addDays, type ISODate } from "../../core/base/dates.ts";
import { OUTSIDE } from "../../core/base/outside.ts";
import { isRecord } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { Failure } from "../../core/failures.ts";
import { lookup } from "../../core/sites/geo.ts";
import { daily, type WeatherDay } from "../../core/sites/weather.ts";
import { firm } from "../base/state.ts";

const HOUR = 3_600_000;
/** Messages of phones wait for it. */
const PATIENCE = 15_000;

interface Answer {
  at: number;
  days: WeatherDay[];
}

const answers = new Map<string, Answer>();

/** Nothing when there is no weather to be had, for whatever reason. */
export async function forPlz(
  zip: string,
  from: ISODate,
  to: ISODate,
): Promise<WeatherDay[] | null> {
  // A French postcode would be taken for a German one.
  if (firm().settings.weather.on === false || region.code() === "FR") return null;
  const place = lookup(zip);
  if (!place) return null;
  try {
    return await load(place.lat, place.lon, from, to);
  } catch (error) {
    console.warn(error);
    return null;
  }
}

export async function load(
  lat: number,
  lon: number,
  from: ISODate,
  to: ISODate,
): Promise<WeatherDay[]> {
  const place = `lat=${lat.toFixed(2)}&lon=${lon.toFixed(2)}`;
  const key = `${place} ${from} ${to}`;
  const known = answers.get(key);
  if (known && Date.now() - known.at < HOUR) return known.days;
  // One day more: the last one ends later than the service's own.
  const period = `date=${from}&last_date=${addDays(to, 1)}`;
  const zone = encodeURIComponent(region.get().tz);
  const response = await fetch(`${OUTSIDE.weather}/weather?${place}&${period}&tz=${zone}`, {
    headers: { Accept: "application/json" },
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!response.ok) throw new Failure("weather:http", String(response.status));
  const answer: unknown = await response.json();
  const records = isRecord(answer) && Array.isArray(answer.weather) ? answer.weather : [];
  const days = daily(records).filter(({ date }) => date >= from && date <= to);
  answers.set(key, { at: Date.now(), days });
  return days;
}
