// The next two months, day by day.

import type { ISODate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { listed } from "../../../core/sites/agenda.ts";
import { label } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Empty, Icon } from "../../ui/index.tsx";
import { type Agenda, classOf, hasClash, open } from "./card.tsx";
import { colorOf, feedOf } from "./feeds.ts";
import { DayWeather, firmZip, JobWeather, jobZip } from "./weather.tsx";
import { dayLabel, Faces, kindLabel, type Shown, timeLabel, titleOf } from "./words.tsx";

/**
 * "day" is the first day of the list for List, but the day of the section for Row.
 */
interface Props {
  day: ISODate;
  agenda: Agenda;
}

export function List({ day: from, agenda }: Props) {
  // Spread into an array because the length decides between the empty card and the sections.
  // "agenda.all" is already cut down to the span of the list.
  const days = [...listed(agenda.all, from)];
  if (days.length === 0) {
    return (
      <div class="card">
        <Empty
          icon="calendar"
          title={t("Keine Termine in den nächsten 60 Tagen")}
          text={t(
            "Legen Sie einen Termin an oder importieren Sie eine .ics-Datei aus Outlook oder vom Handy.",
          )}
        />
      </div>
    );
  }
  return (
    <div class="cal-list">
      {days.map(([day, events]) => (
        <section key={day} class="card">
          <div class="card-head">
            <h2>{dayLabel(day)}</h2>
            <div class="end">
              <DayWeather weather={agenda.weather} zip={firmZip()} day={day} />
            </div>
          </div>
          <ul class="records">
            {events.map((event) => (
              <Row key={event.id} day={day} event={event} agenda={agenda} />
            ))}
          </ul>
        </section>
      ))}
    </div>
  );
}

/**
 * The weather is asked for the section's day and not for the event's own date, which can lie
 * earlier when an appointment began before the list. Only outside appointments get the colour of
 * their feed.
 */
function Row({ day, event, agenda }: Props & { event: Shown }) {
  const { kind } = event;
  return (
    <li>
      <button type="button" onClick={() => open(event)}>
        <i
          class={`kind-dot ${classOf(kind)}`}
          style={kind === "extern" ? { "--feed": colorOf(event) } : undefined}
        />
        <time>
          {hasClash(event, agenda) && <Icon name="alert" cls="sm" />}
          {timeLabel(event)}
        </time>
        <span>
          <b>{titleOf(event)}</b>
          <small>{factsOf(event)}</small>
        </span>
        <JobWeather weather={agenda.weather} zip={jobZip(event)} day={day} />
        <Faces event={event} />
      </button>
    </li>
  );
}

/**
 * The small line under a title. Outside appointments have just the calendar's name and the place,
 * so they leave before the lookups of site and customer.
 */
function factsOf(event: Shown): string {
  if (event.kind === "extern") return joined(" · ", feedOf(event)?.name, event.place);
  const site = byId(firm().sites, event.siteId);
  const customer = byId(firm().customers, event.customerId);
  // Leaves out what the title says already. With kind "Einsatz", site "Haus Nord" and title
  // "Einsatz: Haus Nord", the kind is dropped and the site's number replaces its label. A title
  // without the site's name gets the label, and if that is empty, the customer's name.
  const kind = kindLabel(event.kind);
  // The title often names both.
  return joined(
    " · ",
    event.title.startsWith(kind) ? "" : kind,
    site && event.title.includes(site.name) ? site.number : label(site) || custName(customer),
    event.place,
  );
}
