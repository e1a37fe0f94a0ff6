// A month: what matters most of each day, and the way into its week.

import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { monthOf, weekOf } from "../../../core/sites/agenda.ts";
import { t, tWord } from "../../base/i18n.ts";
import { weekday } from "../fields.tsx";
import { type Agenda, EventCard } from "./card.tsx";
import { infoOf } from "./week.tsx";

interface Props {
  day: ISODate;
  agenda: Agenda;
  onNew(day: ISODate): void;
  onWeek(day: ISODate): void;
}

/**
 * Cards per day; whatever exceeds this is only counted, on a button that leads to the week.
 */
const MOST = 3;

/**
 * The week of the chosen day serves only for the names in the head. A day is outside the month
 * when its first seven characters differ: for 2025-05-14, the day 2025-04-28 is "out" but still
 * drawn with its appointments.
 */
export function Month({ day: chosen, agenda, onNew, onWeek }: Props) {
  return (
    <div class="card cal-month">
      <div class="month-head">
        {weekOf(chosen).map((day) => (
          <span key={day}>{weekday(day)}</span>
        ))}
      </div>
      {monthOf(chosen).map((day) => (
        <Day
          key={day}
          day={day}
          isOut={!day.startsWith(chosen.slice(0, 7))}
          {...{ agenda, onNew, onWeek }}
        />
      ))}
    </div>
  );
}

function Day({ day, isOut, agenda, onNew, onWeek }: Props & { isOut: boolean }) {
  const { weekend, holiday } = infoOf(day);
  const events = agenda.on(day);
  // Five appointments leave a rest of 2 and show "+2 weitere"; two give -1, and no button appears.
  const rest = events.length - MOST;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the same is done by "Neuer Termin"
    // biome-ignore lint/a11y/useKeyWithClickEvents: and by the "+" of the week
    <div
      class={`month-day ${isOut ? "out" : ""} ${weekend ? "off" : ""}`}
      aria-current={day === todayISO() ? "date" : undefined}
      title={t("Termin am {d}", { d: fmtDate(day) })}
      onClick={({ target }) => {
        // Clicks inside the buttons bubble up to this element as well. Without the check, going to
        // the week would also start a new appointment on that day.
        if (!(target as Element).closest("button")) onNew(day);
      }}
    >
      <button type="button" class="no" title={t("Woche anzeigen")} onClick={() => onWeek(day)}>
        {Number(day.slice(8))}
      </button>
      {holiday && <small class="holiday">{tWord(holiday)}</small>}
      {events.slice(0, MOST).map((event) => (
        <EventCard key={event.id} event={event} agenda={agenda} isSmall />
      ))}
      {rest > 0 && (
        <button type="button" class="cal-rest" onClick={() => onWeek(day)}>
          {t("+{n} weitere", { n: rest })}
        </button>
      )}
    </div>
  );
}
