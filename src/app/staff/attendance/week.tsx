// The minutes that everybody has worked on each day of a week.

import { addDays, fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { type Day, fmtMin, week } from "../../../core/staff/attendance/index.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { type Column, Empty, IconButton, Table, WEEKDAYS } from "../../ui/index.tsx";
import { BookButton, ExportButton } from "./booking.tsx";
import { dayOf, people, stampedDay, type TabProps } from "./state.ts";

/**
 * Shows a table of the week around the chosen day, one row per employee and one column per day,
 * closed by a sum. WeekTab computes a Day for each employee and date, and columnsOf turns them
 * into cells. The week shown and the tab opened by a click are both changed through change, so
 * nothing is kept here. Each row's days stand in the same order as the dates in the head, and the
 * cells are found by that position.
 */
interface Row {
  employee: Employee;
  days: readonly Day[];
}

export function WeekTab({ view, change }: TabProps) {
  // Whatever day is shown, week spreads it to the dates of its week, so a day picked in another
  // tab leads to the week that holds it.
  const days = week(dayOf(view));
  // The empty strings stand in for entries that the type can't promise; indexes 0 and 6 are the
  // first and the last of seven days.
  const [monday = "", sunday = ""] = [days[0], days[6]];
  // Taken once for the whole table, so that all days are computed against the same moment and the
  // rows stay comparable.
  const time = Date.now();
  const rows = people(monday, sunday).map((employee) => ({
    employee,
    days: days.map((iso) => stampedDay(employee, iso, time)),
  }));
  return (
    <>
      <div class="tools">
        <WeekNav from={monday} to={sunday} onChange={(date) => change({ date })} />
        <span class="grow-1" />
        <div class="end">
          <ExportButton from={monday} to={sunday} />
          <BookButton from={monday} to={sunday}>
            {t("Woche in Stunden übernehmen")}
          </BookButton>
        </div>
      </div>
      <div class="card">
        {rows.length === 0 ? (
          <Empty icon="calendar" title={t("Keine Stempel in dieser Woche")} />
        ) : (
          <Table
            label={t("Woche")}
            cls="week"
            rows={rows}
            columns={columnsOf(days, ({ emp, iso }) =>
              change({ tab: "tag", date: iso, open: [...view.open, emp] }),
            )}
            keyOf={({ employee }) => employee.id}
          />
        )}
      </div>
      {rows.length > 0 && (
        <p class="hint below">
          {t(
            "• = Hinweis an diesem Tag (Pause, Feierabend fehlt, Standort zu prüfen). Ein Klick öffnet den Tag.",
          )}
        </p>
      )}
    </>
  );
}

interface NavProps {
  from: ISODate;
  to: ISODate;
  onChange(monday: ISODate): void;
}

/**
 * Both arrows count from the first day, and to is merely displayed. From 2026-03-09 they give
 * 2026-03-02 and 2026-03-16, so stepping stays on the same weekday.
 */
export function WeekNav({ from, to, onChange }: NavProps) {
  return (
    <div class="period-nav">
      <IconButton
        icon="chevronLeft"
        label={t("Zurück")}
        onClick={() => onChange(addDays(from, -7))}
      />
      <b aria-live="polite">
        {fmtDate(from)} – {fmtDate(to)}
      </b>
      <IconButton
        icon="chevronRight"
        label={t("Weiter")}
        onClick={() => onChange(addDays(from, 7))}
      />
    </div>
  );
}

/**
 * The position i ties a head to its cell, so days must be the very list from which the rows were
 * built. Positions 0 to 4 are styled as working days, 5 and 6 as days off.
 */
function columnsOf(days: readonly ISODate[], onOpen: (day: Day) => void): Column<Row>[] {
  return [
    {
      id: "who",
      head: t("Mitarbeiter"),
      cell: ({ employee }) => <b class="strong">{empName(employee)}</b>,
      // The cell holds markup, so the plain name is given separately.
      title: ({ employee }) => empName(employee),
    },
    ...days.map(
      (iso, i): Column<Row> => ({
        id: iso,
        head: (
          <>
            <b>{t(WEEKDAYS[i] ?? "Mo")}</b> {fmtDate(iso).slice(0, 6)}
          </>
        ),
        cls: i < 5 ? "num" : "num off",
        cell: ({ days }) => {
          const day = days[i];
          // A day marked empty leaves its cell blank instead of showing zero minutes, and there is
          // then nothing to click.
          return day && !day.empty && <DayCell day={day} onOpen={() => onOpen(day)} />;
        },
      }),
    ),
    {
      id: "sum",
      head: t("Summe"),
      cls: "num strong",
      // Adds the raw minutes and formats once at the end: 480, 450 and 0 give 930 before fmtMin.
      // The start value 0 keeps an empty list from throwing.
      cell: ({ days }) => fmtMin(days.reduce((sum, { work }) => sum + work, 0)),
    },
  ];
}

/**
 * The dot marks a day with at least one warning. The click hands the day to WeekTab, which
 * switches to the day tab and adds the employee to those already unfolded.
 */
function DayCell({ day, onOpen }: { day: Day; onOpen(): void }) {
  const isWarned = day.warn.length > 0;
  return (
    <button type="button" class={isWarned ? "warned" : undefined} onClick={onOpen}>
      {fmtMin(day.work)}
      {isWarned && <i class="hang"> •</i>}
    </button>
  );
}
