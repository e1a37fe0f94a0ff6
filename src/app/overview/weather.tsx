// The weather of the next days where the firm is. Without any there is no card, and nobody is told why.

import { addDays, type ISODate } from "../../core/base/dates.ts";
import { fmtNum } from "../../core/base/money.ts";
import { joined } from "../../core/base/text.ts";
import { eventsOn } from "../../core/sites/event.ts";
import { city } from "../../core/sites/geo.ts";
import { icon, label, SOURCE, type WeatherDay } from "../../core/sites/weather.ts";
import { t, tn, tWord, withColon } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { dayLabel } from "../sites/calendar/index.tsx";
import { firmZip, useWeather, warningsOf } from "../sites/calendar/weather.tsx";
import { weekday } from "../sites/fields.tsx";
import { Icon } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Shows the forecast for the firm's postcode and warns of bad weather on days with planned work.
 * WeatherCard asks useWeather for the days and cuts them to the span it shows. Day draws each of
 * them and marks it when there are warnings, while Alert adds a line below only if jobs are
 * planned too. Until a forecast is there, or if none covers these days, the card is absent.
 */
const DAYS = 4;
/**
 * The amount is written with one decimal, so less than this, say 0.04, would read as 0.0 mm. The
 * place stays empty instead.
 */
const LEAST_RAIN = 0.1;

export function WeatherCard({ survey: { today } }: CardProps) {
  const zip = firmZip();
  // Both ends count, which makes up to five days: from 2025-03-10 the last is 2025-03-14. ISO
  // dates can be compared as text because year, month and day stand in that order.
  const until = addDays(today, DAYS);
  // useWeather is a hook and must be called on every pass, so it has to stay above the early
  // return.
  const days = useWeather([zip])
    .get(zip)
    ?.filter(({ date }) => date >= today && date <= until);
  // Covers both a postcode without a forecast and one with no day in the span.
  if (!days?.length) return null;
  return (
    <section class="card early">
      <div class="card-head">
        <h2>{joined(" · ", t("Wetter"), firm().settings.company.city || city(zip))}</h2>
        <span class="legend" title={t(SOURCE)}>
          DWD
        </span>
      </div>
      <ol class="forecast">
        {days.map((day) => (
          <Day key={day.date} day={day} today={today} />
        ))}
      </ol>
      {days.map((day) => (
        <Alert key={day.date} day={day} />
      ))}
    </section>
  );
}

/**
 * Temperatures are written as they come, rain only from LEAST_RAIN on. The warnings themselves
 * appear in the title of the entry, behind the name of the weather.
 */
function Day({ day, today }: { day: WeatherDay; today: ISODate }) {
  const { date, tmax, tmin, rain } = day;
  const warnings = warningsOf(day);
  return (
    <li
      class={warnings.length > 0 ? "bad" : ""}
      title={joined(" · ", tWord(label(day)), ...warnings)}
    >
      <h3>{date === today ? t("Heute") : weekday(date)}</h3>
      <Icon name={icon(day)} />
      <b>
        {tmax}°<span>{tmin}°</span>
      </b>
      <small>{rain >= LEAST_RAIN && `${fmtNum(rain, 1, 1)} mm`}</small>
    </li>
  );
}

/** Only where somebody is meant to work outside. */
function Alert({ day }: { day: WeatherDay }) {
  const warnings = warningsOf(day);
  // Other kinds of events do not count. A day with a storm warning, one such job and two other
  // events says one job; without the job there is no line, though Day still marks the weather as
  // bad.
  const jobs = eventsOn(firm().events, day.date).filter(({ kind }) => kind === "einsatz").length;
  if (warnings.length === 0 || jobs === 0) return null;
  return (
    <a class="at-risk" href={`#/termine?d=${day.date}`}>
      <Icon name="alert" />
      <span>
        <b>{withColon(dayLabel(day.date))}</b> {warnings.join(", ")} –{" "}
        {tn(jobs, "{n} Einsatz geplant", "{n} Einsätze geplant")}
      </span>
    </a>
  );
}
