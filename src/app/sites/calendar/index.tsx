// Who is where when: the firm's appointments, with those of calendars from outside beside them.

import { useMemo } from "preact/hooks";
import { addDays, fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import {
  type CalendarView,
  inOrder,
  monthOf,
  stepped,
  weekOf,
} from "../../../core/sites/agenda.ts";
import { type CalendarEvent, eventsOn, lastDay } from "../../../core/sites/event.ts";
import { label } from "../../../core/sites/site.ts";
import { empName } from "../../../core/staff/employee.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { setBeginning } from "../../frame/newMenu.tsx";
import { go, type Params, registerView, screen } from "../../frame/router.tsx";
import { Button, Icon, IconButton, type IconName, Seg, Select } from "../../ui/index.tsx";
import { PageHead } from "../../ui/page.tsx";
import { staff } from "../fields.tsx";
import { join } from "../joins.ts";
import { monthLabel } from "../plan/gantt.tsx";
import type { Agenda } from "./card.tsx";
import { editEvent } from "./editor.tsx";
import { exportDialog, importIcs } from "./exchange.tsx";
import { events as feedEvents, feeds } from "./feeds.ts";
import { dialog as feedDialog } from "./feedView.tsx";
import { List } from "./list.tsx";
import { Month } from "./month.tsx";
import { EventsPart } from "./part.tsx";
import { type Change, dayOf, follow, kept, type View } from "./view.ts";
import { firmZip, hasWeather, jobZip, useWeather } from "./weather.tsx";
import { Week } from "./week.tsx";
import type { Shown } from "./words.tsx";
import "./calendar.css";

export { editEvent } from "./editor.tsx";
export { exportDialog, importIcs, saveIcs, toIcs } from "./exchange.tsx";
export { clashes, dayLabel, Faces as avatars, timeLabel, upcoming } from "./words.tsx";

/**
 * Holds the choice of view, day, employee and site, and hands the same agenda to whichever of the
 * three views is drawn.
 */
function CalendarScreen() {
  const [chosen, change] = useKept(kept);
  const { employees, sites } = firm();
  // Nobody sees why a calendar is empty that looks for somebody who is gone.
  const view = {
    ...chosen,
    emp: byId(employees, chosen.emp)?.id ?? "",
    site: byId(sites, chosen.site)?.id ?? "",
  };
  const day = dayOf(view);
  const agenda = useAgenda(view);
  // A new appointment takes over the filters: the chosen site and employee are filled in, or no
  // employee at all when everybody is shown.
  const create = (date: ISODate) => {
    const { site: siteId, emp } = view;
    editEvent(null, { date, siteId, empIds: emp ? [emp] : [] });
  };
  // The day for the button in the head is never in the past. If today is 10 May, a shown 1 May
  // gives 10 May and a shown 20 May stays; the list always gives today.
  const next = view.v === "liste" || day < todayISO() ? todayISO() : day;
  return (
    <div class={`page calendar-page ${view.v === "liste" ? "" : "fills"}`}>
      <Head onNew={() => create(next)} />
      <Tools view={view} change={change} />
      {view.v === "woche" && <Week day={day} agenda={agenda} emp={view.emp} onNew={create} />}
      {view.v === "monat" && (
        <Month day={day} agenda={agenda} onNew={create} onWeek={(d) => change({ v: "woche", d })} />
      )}
      {view.v === "liste" && <List day={day} agenda={agenda} />}
    </div>
  );
}

/**
 * Prepares what the views share: the appointments near the shown days, everybody's appointments by
 * employee, the weather, and a function for a single day.
 */
function useAgenda({ v, d, emp, site }: View): Agenda {
  const changes = useChanges();
  const { events } = firm();
  // Recomputed only when "changes" does, not on every drawing. It takes all events, without the
  // filters, so an employee's appointments are complete here even when some are hidden from view.
  const byEmployee = useMemo(() => groupByEmployee(events), [changes]);
  // Outside appointments appear only while neither filter is set. With a filter, the firm's own
  // events are searched, and both conditions must hold when both are set.
  const all = useMemo((): Shown[] => {
    if (!emp && !site) return [...events, ...feedEvents()];
    return events.filter(
      ({ empIds, siteId }) => (!emp || empIds.includes(emp)) && (!site || siteId === site),
    );
  }, [changes, emp, site]);
  const day = dayOf({ d });
  // The span includes both ends. An appointment is near if it overlaps: from 5 to 11 May, one
  // lasting 3 to 5 May counts and one ending on 4 May does not.
  const [from = day, to = day] = spanOf(v, day);
  // A drawing asks for few of many days.
  const near = useMemo(
    () => all.filter((event) => event.date <= to && lastDay(event) >= from),
    [all, from, to],
  );
  // What began before the list stands under its first day.
  const shownOn = ({ date }: Shown) => (v === "liste" && date < from ? from : date);
  // Weather is asked for only where a view shows it, so the month passes empty lists. The hook
  // itself still runs each time, as hooks must keep their order.
  const jobs = v === "monat" ? [] : near.filter((event) => hasWeather(shownOn(event))).map(jobZip);
  const weather = useWeather(v === "monat" ? [] : [firmZip(), ...jobs]);
  // "all" holds the near appointments only, not every one there is, and "on" searches just those.
  // A day outside the span would therefore come back without its appointments.
  return { all: near, byEmployee, weather, on: (day) => inOrder(eventsOn(near, day)) };
}

/**
 * The empty list names 60 days in its text, so the two numbers have to change together.
 */
const LIST_DAYS = 60;

/**
 * First and last day for a view. The list runs from the chosen day to 60 days later; week and
 * month take the ends of the days their helpers return. The type allows undefined, which the
 * caller replaces by the chosen day.
 */
function spanOf(view: CalendarView, day: ISODate): (ISODate | undefined)[] {
  if (view === "liste") return [day, addDays(day, LIST_DAYS)];
  const days = view === "woche" ? weekOf(day) : monthOf(day);
  return [days[0], days.at(-1)];
}

/**
 * An appointment with two employees stands in both groups, one without employees in none. The
 * groups hold the same event objects, not copies, in the order of the input.
 */
function groupByEmployee(events: readonly CalendarEvent[]): Map<string, CalendarEvent[]> {
  const groups = new Map<string, CalendarEvent[]>();
  for (const event of events) {
    for (const id of event.empIds) {
      const own = groups.get(id);
      if (own) own.push(event);
      else groups.set(id, [event]);
    }
  }
  return groups;
}

/**
 * The button for calendars shows how many are connected, and offers Google Kalender by name while
 * there are none.
 */
function Head({ onNew }: { onNew(): void }) {
  const n = feeds().length;
  return (
    <PageHead
      title="Termine"
      sub={t(
        "Einsätze, Besichtigungen und Kundentermine – mit Baustelle und Mitarbeitern. Über .ics mit Outlook und dem Handy austauschen.",
      )}
      subCls="wide-only"
    >
      <div class="actions">
        <Button cls="btn-secondary" icon="calendar" onClick={() => feedDialog()}>
          {n > 0 ? t("Kalender ({n})", { n }) : t("Google Kalender")}
        </Button>
        <Button cls="btn-secondary" icon="upload" onClick={() => importIcs()}>
          {t("Importieren (.ics)")}
        </Button>
        <Button cls="btn-secondary" icon="download" onClick={() => exportDialog()}>
          {t("Exportieren (.ics)")}
        </Button>
        <Button cls="btn-primary" icon="plus" onClick={onNew}>
          {t("Neuer Termin")}
        </Button>
      </div>
    </PageHead>
  );
}

/**
 * Order and icons of the switch. The names stay untranslated here and go through t when drawn;
 * "satisfies" checks the entries while keeping their exact types.
 */
const VIEWS = [
  ["woche", "Woche", "calendar"],
  ["monat", "Monat", "table"],
  ["liste", "Liste", "text"],
] as const satisfies readonly (readonly [CalendarView, string, IconName])[];

function Tools({ view, change }: { view: View; change: Change }) {
  const { employees, sites } = firm();
  const day = dayOf(view);
  const chosen = byId(employees, view.emp);
  const people = staff(chosen ? [chosen.id] : []);
  // Finished sites are left out, except the one chosen now: without it the selection would have a
  // value that none of its choices has.
  const open = sites.filter(({ id, status }) => status !== "fertig" || id === view.site);
  // Moves by one period of the current view and stores a fixed date. "Heute" stores an empty one
  // instead, which dayOf reads as the current day.
  const step = (by: 1 | -1) => change({ d: stepped(view.v, day, by) });
  return (
    <div class="tools">
      <Seg<CalendarView>
        label={t("Ansicht")}
        cls="views"
        value={view.v}
        choices={VIEWS.map(([value, name, icon]) => ({
          value,
          label: (
            <>
              <Icon name={icon} />
              {t(name)}
            </>
          ),
        }))}
        onChange={(v) => change({ v })}
      />
      <span class="period-step">
        <IconButton icon="chevronLeft" label={t("Zurück")} onClick={() => step(-1)} />
        <b>{periodLabel(view.v, day)}</b>
        <IconButton icon="chevronRight" label={t("Weiter")} onClick={() => step(1)} />
      </span>
      <Button cls="btn-secondary" onClick={() => change({ d: "" })}>
        {t("Heute")}
      </Button>
      <div class="end">
        <Select
          aria-label={t("Mitarbeiter")}
          value={view.emp}
          choices={[
            ["", t("Alle Mitarbeiter")],
            ...people.map((one): [string, string] => [one.id, empName(one)]),
          ]}
          onChange={(emp) => change({ emp })}
        />
        <Select
          aria-label={t("Baustelle")}
          value={view.site}
          choices={[
            ["", t("Alle Baustellen")],
            ...open.map((site): [string, string] => [site.id, label(site)]),
          ]}
          onChange={(site) => change({ site })}
        />
      </div>
    </div>
  );
}

/**
 * Names the shown period in the form that fits the view; the list has only a beginning.
 */
function periodLabel(view: CalendarView, day: ISODate): string {
  if (view === "monat") return monthLabel(day);
  if (view === "liste") return t("ab {d}", { d: fmtDate(day) });
  // The first and seventh day of the week. The first six characters drop the year, so with dates
  // written like 05.05.2025 the label reads "05.05. – 11.05.2025".
  const [monday = day, sunday = day] = [weekOf(day)[0], weekOf(day)[6]];
  return `${fmtDate(monday).slice(0, 6)} – ${fmtDate(sunday)}`;
}

// ---- Its places in the program ----

export function title(): string {
  return t("Termine");
}

/**
 * Made once for the module, so every mount goes through the same screen.
 */
const drawn = screen(CalendarScreen, { title });

/** A visit follows its address; whatever is redrawn in place stays where the user went since. */
export function mount(area: HTMLElement, params: Params, keep = false): void {
  // Must come before the drawing, because the screen takes its view from the kept values that
  // follow changes.
  if (!keep) follow(params);
  drawn.mount(area, params, keep);
}

export function nav(): string {
  return "termine";
}

// These three calls run when the module is loaded: they register the screen, offer "Neuer Termin"
// with a way to the calendar afterwards, and add the part for the page of a site.
registerView("calendar", { mount, title, nav });
setBeginning("Neuer Termin", () => editEvent(null, {}, () => go("/termine")));
join({ events: EventsPart });
