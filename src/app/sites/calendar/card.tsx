// An appointment as a card: large in the week, one line in the month.

import { Fragment } from "preact";
import type { ISODate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { type CalendarEvent, clashes, isWholeDay } from "../../../core/sites/event.ts";
import { label } from "../../../core/sites/site.ts";
import { firm } from "../../base/state.ts";
import { Icon } from "../../ui/index.tsx";
import { editEvent } from "./editor.tsx";
import { colorOf } from "./feeds.ts";
import { show } from "./feedView.tsx";
import { JobWeather, jobZip, type Weather } from "./weather.tsx";
import { Faces, type Shown, timeLabel, titleOf, withoutKind } from "./words.tsx";

/** What all cards of a screen are drawn with. */
export interface Agenda {
  on(day: ISODate): Shown[];
  all: readonly Shown[];
  /** Employee → his appointments: each card looks through them for clashes. */
  byEmployee: ReadonlyMap<string, CalendarEvent[]>;
  weather: Weather;
}

/**
 * An appointment from outside is shown in a view of its own; whatever else the calendar holds
 * opens in the editor.
 */
export function open(event: Shown): void {
  if (event.kind === "extern") show(event);
  else editEvent(event);
}

/**
 * Asks for `byEmployee` alone, so a caller needs no whole agenda. Ids whose employee no longer
 * exists are passed over, and the search stops at the first person with a clash.
 */
export function hasClash(event: Shown, { byEmployee }: Pick<Agenda, "byEmployee">): boolean {
  const { time, employees } = firm();
  return event.empIds.some(
    (id) =>
      byId(employees, id) !== undefined &&
      clashes(event, id, { events: byEmployee.get(id) ?? [], time }).length > 0,
  );
}

interface Props {
  event: Shown;
  agenda: Agenda;
  isSmall?: boolean;
}

/**
 * The small card has just a time and a title; the large one adds place, weather and faces. The
 * place is cut after each comma, which stays with the part before it: "A, B" becomes "A," and "B",
 * each in its own span.
 */
export function EventCard({ event, agenda, isSmall }: Props) {
  const { kind, place, siteId, date } = event;
  // If the title already contains the name of the site, the card shows the place of the
  // appointment instead of repeating that name.
  const site = byId(firm().sites, siteId);
  // Most work is named after its site.
  const where = site && !event.title.includes(site.name) ? label(site) : place;
  // A small card shows the start alone, and nothing over a whole day. The tooltip has the full
  // time in either case.
  const time = isSmall && isWholeDay(event) ? "" : isSmall ? event.from : timeLabel(event);
  const isBusy = hasClash(event, agenda);
  return (
    <button
      type="button"
      class={`cal-event ${classOf(kind)}`}
      style={kind === "extern" ? { "--feed": colorOf(event) } : undefined}
      title={joined("\n", titleOf(event), timeLabel(event), where)}
      onClick={() => open(event)}
    >
      <span class="when">
        {isBusy && <Icon name="alert" cls="sm" />}
        {time}
      </span>
      {isSmall && " "}
      <b>{isSmall ? withoutKind(event) : titleOf(event)}</b>
      {!isSmall && (
        <>
          {where && (
            <small>
              {where.split(/(?<=,) /).map((part, i) => (
                <Fragment key={i}>
                  {i > 0 && " "}
                  <span>{part}</span>
                </Fragment>
              ))}
            </small>
          )}
          <JobWeather weather={agenda.weather} zip={jobZip(event)} day={date} />
          <Faces event={event} />
        </>
      )}
    </button>
  );
}

/**
 * "intern" is missing on purpose of the fallback: `classOf` returns it for whatever isn't listed
 * here.
 */
const KINDS = ["einsatz", "besichtigung", "kunde", "extern"];

/** A kind that the program doesn't know is shown like an internal one. */
export function classOf(kind: string): string {
  return KINDS.includes(kind) ? kind : "intern";
}
