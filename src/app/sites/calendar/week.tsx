// A week: a column for each day, with who is away and who is where.

import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { weekOf } from "../../../core/sites/agenda.ts";
import { absenceOf, cellOf } from "../../../core/sites/cells.ts";
import { empName } from "../../../core/staff/employee.ts";
import { dayInfo } from "../../../core/staff/payroll.ts";
import { t, tWord, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { IconButton } from "../../ui/index.tsx";
import { weekday } from "../fields.tsx";
import { nameOf } from "../hours/absences.ts";
import { type Agenda, EventCard } from "./card.tsx";
import { DayWeather, firmZip } from "./weather.tsx";

/**
 * Week and Day share these props. For Week, day may be whichever day of the wanted week; for Day
 * it is the column's own date.
 */
interface Props {
  day: ISODate;
  agenda: Agenda;
  /** Only this employee. */
  emp: string;
  onNew(day: ISODate): void;
}

/**
 * The inner day shadows the outer one, so agenda, emp and onNew go on unchanged while each column
 * gets its own date, which is also its key.
 */
export function Week({ day, ...props }: Props) {
  return (
    <div class="card cal-week">
      {weekOf(day).map((day) => (
        <Day key={day} day={day} {...props} />
      ))}
    </div>
  );
}

function Day({ day, agenda, emp, onNew }: Props) {
  const { weekend, holiday } = infoOf(day);
  // The year is skipped and Number drops leading zeros: "2024-03-07" shows as 7.3. The empty
  // defaults only satisfy the type.
  const [, month = "", date = ""] = day.split("-");
  return (
    <section
      class={`cal-day ${weekend || holiday ? "off" : ""}`}
      aria-current={day === todayISO() ? "date" : undefined}
    >
      <header>
        <h2>
          {weekday(day)}
          <span>
            {Number(date)}.{Number(month)}.
          </span>
        </h2>
        <DayWeather weather={agenda.weather} zip={firmZip()} day={day} />
      </header>
      {holiday && <p class="holiday">{tWord(holiday)}</p>}
      {awayOn(day, emp).map(({ id, text }) => (
        <p key={id} class="cal-away">
          {text}
        </p>
      ))}
      {agenda.on(day).map((event) => (
        <EventCard key={event.id} event={event} agenda={agenda} />
      ))}
      <IconButton
        icon="plus"
        cls="btn-ghost btn-sm add"
        label={t("Termin am {d}", { d: fmtDate(day) })}
        onClick={() => onNew(day)}
      />
    </section>
  );
}

/**
 * dayInfo takes month and day apart: "2024-03-07" becomes "2024-03" and 7.
 */
export function infoOf(day: ISODate) {
  return dayInfo(day.slice(0, 7), Number(day.slice(8)));
}

/**
 * Absence codes that put a line into the day; awayOn drops employees with some other code.
 */
const AWAY = ["U", "K", "A", "M"];

/**
 * An empty emp means the whole staff. An employee gives one line at most, so his id can serve as
 * the key in Day.
 */
function awayOn(day: ISODate, emp: string): { id: string; text: string }[] {
  const { employees, time } = firm();
  return employees
    .filter(({ id }) => !emp || id === emp)
    .flatMap((employee) => {
      const code = absenceOf(cellOf(time, employee.id, day));
      if (!AWAY.includes(code)) return [];
      return [{ id: employee.id, text: `${withColon(nameOf(code))} ${empName(employee)}` }];
    });
}
