// The weather of the coming days: for the firm's own place, and for the work on sites.

import { useEffect, useState } from "preact/hooks";
import { addDays, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { icon, label, type WeatherDay, warnings } from "../../../core/sites/weather.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Icon } from "../../ui/index.tsx";
import { forPlz } from "../weather.ts";
import type { Shown } from "./words.tsx";

const WX_DAYS = 9;

/** Postcode → its days. */
export type Weather = ReadonlyMap<string, readonly WeatherDay[]>;

/** Postcodes come in one after the other, and each shows its weather as soon as that is there. */
export function useWeather(zips: readonly string[]): Weather {
  const [weather, setWeather] = useState<Weather>(new Map());
  const asked = [...new Set(zips)].filter(Boolean).join(" ");
  useEffect(() => {
    let isOpen = true;
    const load = async () => {
      const today = todayISO();
      for (const zip of asked.split(" ").filter(Boolean)) {
        const days = await forPlz(zip, today, addDays(today, WX_DAYS));
        if (!isOpen) return;
        if (days) setWeather((known) => new Map(known).set(zip, days));
      }
    };
    void load();
    return () => {
      isOpen = false;
    };
  }, [asked]);
  return weather;
}

export function hasWeather(day: ISODate): boolean {
  const today = todayISO();
  return day >= today && day <= addDays(today, WX_DAYS);
}

export const firmZip = () => firm().settings.company.zip;

/** Where the weather matters for an appointment. */
export function jobZip({ kind, siteId }: Shown): string {
  return kind === "einsatz" ? (byId(firm().sites, siteId)?.zip ?? "") : "";
}

function tipOf(day: WeatherDay): string {
  const { tmin, tmax } = day;
  return [tWord(label(day)), `${tmin}–${tmax} °C`, ...warningsOf(day)].join(" · ");
}

export const warningsOf = (day: WeatherDay) =>
  warnings(day).map(({ key, v }) =>
    // A figure and its unit stay in one line.
    key.includes("{v}")
      ? t(key as "Regen {v} mm", { v }).replace(/ (?=\S+$)/, "\u00a0")
      : tWord(key),
  );

interface Props {
  weather: Weather;
  zip: string;
  day: ISODate;
}

const find = ({ weather, zip, day }: Props) =>
  hasWeather(day) ? weather.get(zip)?.find(({ date }) => date === day) : undefined;

export function DayWeather(props: Props) {
  const day = find(props);
  if (!day) return null;
  return (
    <span class={`cal-wx ${warnings(day).length > 0 ? "bad" : ""}`} title={tipOf(day)}>
      <Icon name={icon(day)} cls="sm" />
      {day.tmax}°
    </span>
  );
}

/** Only what may keep a crew from its work. */
export function JobWeather(props: Props) {
  const day = find(props);
  const [warning] = day ? warningsOf(day) : [];
  if (!day || !warning) return null;
  return (
    <span class="job-wx" title={`${tipOf(day)} (${t("Baustelle")})`}>
      <Icon name={icon(day)} cls="sm" />
      {warning}
    </span>
  );
}
