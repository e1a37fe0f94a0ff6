// The month that drops down from a date field.

import { useLayoutEffect, useRef, useState } from "preact/hooks";
import {
  addDays,
  type ISODate,
  MONTHS,
  mondayOf,
  parseISO,
  todayISO,
  toISO,
} from "../../core/base/dates.ts";
import { t } from "../base/i18n.ts";
import { IconButton } from "./buttons.tsx";

/** Weeks start on Monday. */
export const WEEKDAYS = ["Mo", "Di", "Mi", "Do", "Fr", "Sa", "So"] as const;

/**
 * Days to add for each arrow key: up and down jump a whole week, which is one row of seven. Other
 * keys find nothing here, so `press` goes on to its own cases.
 */
const STEPS: Readonly<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
};

/** The same day of another month, or its last one. */
function addMonths(day: ISODate, count: number): ISODate {
  const date = parseISO(day);
  const wanted = date.getDate();
  // Must come before the month changes: 31 January moved on by one month would overflow into
  // March.
  date.setDate(1);
  date.setMonth(date.getMonth() + count);
  // Day 0 of the following month is the last day of this one. From 2026-01-31 one month on, `last`
  // is 28 and the result 2026-02-28; another step gives 2026-03-28, as the 31 is not remembered.
  const last = new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();
  date.setDate(Math.min(wanted, last));
  return toISO(date);
}

export function Calendar({ value, onPick }: { value: ISODate; onPick(day: ISODate): void }) {
  // The day that Tab reaches, whose month is drawn. It takes `value` only at the first drawing and
  // then moves by itself; nothing is picked until `onPick`.
  const [at, setAt] = useState(value);
  const grid = useRef<HTMLFieldSetElement>(null);
  const moved = useRef(false);
  const today = todayISO();
  const month = at.slice(0, 7);
  const first = parseISO(`${month}-01`);
  const start = mondayOf(`${month}-01`);

  const move = (day: ISODate) => {
    moved.current = true;
    setAt(day);
  };
  // Runs after every drawing, when the button of the new day exists. Only keys set `moved`, so the
  // month buttons keep the focus when they are clicked.
  useLayoutEffect(() => {
    if (moved.current) grid.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus();
    moved.current = false;
  });
  const press = (event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (step) move(addDays(at, step));
    else if (event.key === "PageUp") move(addMonths(at, -1));
    else if (event.key === "PageDown") move(addMonths(at, 1));
    else return;
    // Reached only by keys that moved the day, which would otherwise scroll too; Tab and Enter
    // keep their usual effect.
    event.preventDefault();
  };

  return (
    <>
      <div class="calendar-head">
        <IconButton
          icon="chevronLeft"
          label={t("Voriger Monat")}
          cls="btn-ghost btn-sm"
          onClick={() => setAt(addMonths(at, -1))}
        />
        <b aria-live="polite">
          {t(MONTHS[first.getMonth()] ?? "Januar")} {first.getFullYear()}
        </b>
        <IconButton
          icon="chevronRight"
          label={t("Nächster Monat")}
          cls="btn-ghost btn-sm"
          onClick={() => setAt(addMonths(at, 1))}
        />
      </div>
      <fieldset class="calendar-days" aria-label={t("Kalender")} ref={grid} onKeyDown={press}>
        {WEEKDAYS.map((weekday) => (
          <small key={weekday}>{t(weekday)}</small>
        ))}
        {Array.from({ length: 42 }, (_, i) => addDays(start, i)).map((day) => (
          <button
            key={day}
            type="button"
            class={day.startsWith(month) ? "" : "other"}
            tabIndex={day === at ? 0 : -1}
            aria-current={day === today ? "date" : undefined}
            aria-pressed={day === value}
            onClick={() => onPick(day)}
          >
            {Number(day.slice(8))}
          </button>
        ))}
      </fieldset>
      <button type="button" class="btn btn-ghost btn-sm" onClick={() => onPick(today)}>
        {t("Heute")}
      </button>
    </>
  );
}
