// The next appointments. A day is named once, its times stand below one another.

import { addDays } from "../../core/base/dates.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import type { CalendarEvent } from "../../core/sites/event.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { canView } from "../data/session.ts";
import { classOf } from "../sites/calendar/card.tsx";
import { dayLabel, avatars as Faces, timeLabel, upcoming } from "../sites/calendar/index.tsx";
import type { CardProps } from "./card.ts";

const SHOWN = 5;
/**
 * Counted from today, with the last day included: on the 3rd, appointments up to and including the
 * 10th pass.
 */
const DAYS = 7;

export function AgendaCard({ survey: { today } }: CardProps) {
  const until = addDays(today, DAYS);
  // ISO dates sort as text in the order of the calendar, so a plain comparison is enough. Whoever
  // may not view the calendar gets an empty list, and with it no card.
  const events = canView("calendar") ? upcoming(({ date }) => date <= until, SHOWN) : [];
  if (events.length === 0) return null;
  return (
    <section class="card agenda">
      <div class="card-head">
        <h2>{t("Nächste Termine")}</h2>
        <a class="more" href="#/termine">
          {t("Kalender")}
        </a>
      </div>
      <ul class="records">
        {events.map((event, i) => (
          <Row key={event.id} event={event} isSameDay={events[i - 1]?.date === event.date} />
        ))}
      </ul>
    </section>
  );
}

/**
 * The card compares each date with that of the row before, so the list must be in order of date
 * for a day to be named once. The first row has none before it and names its day.
 */
function Row({ event, isSameDay }: { event: CalendarEvent; isSameDay: boolean }) {
  const { date, kind, title, siteId, place } = event;
  const day = dayLabel(date);
  // An appointment without a known site gives an empty name. As every title includes the empty
  // text, the line below then leaves the site out, just as it does when the title names the site
  // already.
  const site = byId(firm().sites, siteId)?.name ?? "";
  return (
    <li class={isSameDay ? "same" : ""}>
      <a href={`#/termine?d=${date}`}>
        <span class="when">
          {isSameDay ? <span class="sr">{day}</span> : <b>{day}</b>}
          {timeLabel(event)}
        </span>
        <i class={`kind ${classOf(kind)}`} />
        <span>
          <b>{title || t("Termin")}</b>
          <small>{joined(" · ", title.includes(site) ? "" : site, place)}</small>
        </span>
        <Faces event={event} />
      </a>
    </li>
  );
}
