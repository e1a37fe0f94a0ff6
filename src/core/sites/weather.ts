// The weather of a day for work outside, from the hourly records of a weather service.

import type { ISODate } from "../base/dates.ts";
import { rnd } from "../base/money.ts";
import { isRecord } from "../base/records.ts";

/** Most severe first. */
export const CONDITIONS = {
  thunderstorm: { label: "Gewitter", fr: "Orage", icon: "cloudLightning" },
  hail: { label: "Hagel", fr: "Grêle", icon: "cloudSnow" },
  snow: { label: "Schnee", fr: "Neige", icon: "cloudSnow" },
  sleet: { label: "Schneeregen", fr: "Neige mêlée de pluie", icon: "cloudSnow" },
  rain: { label: "Regen", fr: "Pluie", icon: "cloudRain" },
  fog: { label: "Nebel", fr: "Brouillard", icon: "cloudFog" },
  wind: { label: "Windig", fr: "Venteux", icon: "wind" },
  cloudy: { label: "Bewölkt", fr: "Nuageux", icon: "cloud" },
  "partly-cloudy-day": {
    label: "Heiter bis wolkig",
    fr: "Partiellement nuageux",
    icon: "cloudSun",
  },
  "clear-day": { label: "Sonnig", fr: "Ensoleillé", icon: "sun" },
} as const;

export type Condition = keyof typeof CONDITIONS;

function isCondition(name: string): name is Condition {
  return Object.hasOwn(CONDITIONS, name);
}

export interface WeatherDay {
  date: ISODate;
  /** In °C. */
  tmin: number;
  tmax: number;
  /** In mm. */
  rain: number;
  /** In km/h. */
  gust: number;
  cond: Condition;
}

/** From here on a day is worth a warning. */
export const LIMITS = { rain: 2, frost: 0, gust: 60 } as const;

export const SOURCE = "Wetterdaten: Deutscher Wetterdienst (DWD), über Bright Sky";

// ---- From hours to days ----

interface Gathered {
  temperatures: number[];
  rain: number;
  gust: number;
  /** Condition → hours of the working day. */
  hours: Map<string, number>;
}

/** `records` come from outside: whatever can't be read counts as nothing. */
export function daily(records: readonly unknown[]): WeatherDay[] {
  const days = new Map<ISODate, Gathered>();
  for (const record of records) {
    if (!isRecord(record) || typeof record.timestamp !== "string") continue;
    const date = record.timestamp.slice(0, 10);
    const day = days.get(date) ?? { temperatures: [], rain: 0, gust: 0, hours: new Map() };
    days.set(date, day);
    gather(day, record, Number(record.timestamp.slice(11, 13)));
  }
  return [...days]
    .filter(([, { temperatures }]) => temperatures.length > 0)
    .map(([date, day]) => summed(date, day))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
}

const num = (value: unknown) => Number(value) || 0;

function gather(day: Gathered, record: Record<string, unknown>, hour: number): void {
  const { temperature, precipitation, wind_gust_speed, wind_speed, icon } = record;
  if (typeof temperature === "number") day.temperatures.push(temperature);
  day.rain += num(precipitation);
  day.gust = Math.max(day.gust, num(wind_gust_speed), num(wind_speed));
  if (typeof icon !== "string" || !icon || hour < 7 || hour > 18) return;
  const name = icon.replace("-night", "-day");
  day.hours.set(name, (day.hours.get(name) ?? 0) + 1);
}

function summed(date: ISODate, { temperatures, rain, gust, hours }: Gathered): WeatherDay {
  // The sum of tenths is rarely a whole one.
  const mm = rnd(rain * 10) / 10;
  const cond = conditionOf(hours, mm);
  return {
    date,
    tmin: whole(Math.min(...temperatures)),
    tmax: whole(Math.max(...temperatures)),
    rain: mm,
    gust: Math.round(gust),
    cond: isCondition(cond) ? cond : "cloudy",
  };
}

/** Halves go up, and nobody reads "-0 °C". */
function whole(temperature: number): number {
  return Math.round(temperature) || 0;
}

/** One hour of thunderstorm spoils a day; anything else takes two. */
function conditionOf(hours: ReadonlyMap<string, number>, rain: number): string {
  const severe = Object.keys(CONDITIONS).find(
    (name) => (hours.get(name) ?? 0) >= (name === "thunderstorm" ? 1 : 2),
  );
  const [[most] = []] = [...hours].sort(([, a], [, b]) => b - a);
  return severe ?? most ?? (rain >= 1 ? "rain" : "cloudy");
}

// ---- What is said of a day ----

type WarningKey =
  | "Gewitter"
  | "Hagel"
  | "Schnee"
  | "Schneeregen"
  | "Regen {v} mm"
  | "Frost bis {v} °C"
  | "Böen bis {v} km/h";

/** A text with the value for its "{v}". */
export interface WeatherWarning {
  key: WarningKey;
  v: string | number;
}

export function warnings(day: WeatherDay | null | undefined): WeatherWarning[] {
  if (!day) return [];
  const { cond, rain, tmin, gust } = day;
  const found: WeatherWarning[] = [];
  if (cond === "thunderstorm" || cond === "hail" || cond === "snow" || cond === "sleet") {
    found.push({ key: CONDITIONS[cond].label, v: "" });
  }
  if (rain >= LIMITS.rain) found.push({ key: "Regen {v} mm", v: withComma(rain) });
  if (tmin <= LIMITS.frost) found.push({ key: "Frost bis {v} °C", v: tmin });
  if (gust >= LIMITS.gust) found.push({ key: "Böen bis {v} km/h", v: gust });
  return found;
}

const withComma = (value: number) => String(value).replace(".", ",");

const LEAST_GUST = 50;

/** The line of a work report, in the language of the document. */
export function text(day: WeatherDay | null | undefined, lang: string): string {
  if (!day) return "";
  const { tmin, tmax, rain, gust } = day;
  const { label, fr } = CONDITIONS[isCondition(day.cond) ? day.cond : "cloudy"];
  const isWet = rain >= 0.1;
  const isWindy = gust >= LEAST_GUST;
  const parts =
    lang === "fr"
      ? [
          fr,
          `${tmin} à ${tmax} °C`,
          isWet ? `${rain} mm de précipitations` : "sec",
          isWindy && `rafales jusqu’à ${gust} km/h`,
        ]
      : [
          label,
          `${tmin} bis ${tmax} °C`,
          isWet ? `${withComma(rain)} mm Niederschlag` : "trocken",
          isWindy && `Böen bis ${gust} km/h`,
        ];
  return parts.filter(Boolean).join(", ");
}

const LINE =
  /^(.+?), (-?\d+) (?:bis|à) (-?\d+) °C, (?:trocken|sec|([\d.,]+) mm (?:Niederschlag|de précipitations))(?:, (?:Böen bis|rafales jusqu’à) (\d+) km\/h)?$/;

/** The same line in another language. Whatever somebody wrote himself stays. */
export function textIn(line: string | undefined, lang: string): string {
  const [, name, tmin, tmax, rain = "0", gust = "0"] = LINE.exec(line ?? "") ?? [];
  const cond = Object.keys(CONDITIONS)
    .filter(isCondition)
    .find((each) => CONDITIONS[each].label === name || CONDITIONS[each].fr === name);
  if (!cond) return line ?? "";
  const figures = { tmin: Number(tmin), tmax: Number(tmax), gust: Number(gust) };
  return text({ date: "", cond, rain: Number(rain.replace(",", ".")), ...figures }, lang);
}

export function icon(day: WeatherDay) {
  return isCondition(day.cond) ? CONDITIONS[day.cond].icon : "cloud";
}

/** In German; screens translate it. */
export function label(day: WeatherDay) {
  return isCondition(day.cond) ? CONDITIONS[day.cond].label : "";
}
