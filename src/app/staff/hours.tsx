// The month grid: a row for each employee, a field for each day. Hours are typed into it as into a spreadsheet.

import type { TargetedKeyboardEvent } from "preact";
import { useEffect, useMemo, useRef, useState } from "preact/hooks";
import { fmtDate } from "../../core/base/dates.ts";
import { getLang } from "../../core/base/i18n.ts";
import { cents, cur, fmtMoney, fmtNum, toCents } from "../../core/base/money.ts";
import { byId } from "../../core/base/records.ts";
import { cellOf, setCell } from "../../core/sites/cells.ts";
import { label } from "../../core/sites/site.ts";
import { hasTimes, type TimeCell, type TimeEntry } from "../../core/sites/time.ts";
import { empName } from "../../core/staff/employee.ts";
import {
  fillHolidays,
  fillWeekdays,
  isActive,
  type PayRow,
  sumOf,
} from "../../core/staff/month.ts";
import {
  absCodes,
  type DayInfo,
  dayInfo,
  daysIn,
  NAMES,
  over,
  parseCell,
  parseInput,
  scheme,
  sollOf,
  sym,
} from "../../core/staff/payroll.ts";
import { t, tWord } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { save } from "../data/session.ts";
import { Button, toast } from "../ui/index.tsx";
import { joins } from "./joins.ts";
import { payRows } from "./state.ts";
import "./hours.css";

/**
 * Begins with Sunday because `wd` is the index: 0 gives "So".
 */
const WEEKDAYS = ["So", "Mo", "Di", "Mi", "Do", "Fr", "Sa"] as const;

export function HoursTab({ month }: { month: string }) {
  // The totals at the foot are taken from all rows, not from the part drawn so far, so they are
  // right from the first frame.
  const rows = payRows(month);
  const drawn = useGrowing(rows.length);
  // Besides saving work, the memo keeps the array the same object while the month stays. `Row`
  // compares it by identity; a new array at each drawing would redraw all rows.
  const days = useMemo(
    () => Array.from({ length: daysIn(month) }, (_, i) => dayInfo(month, i + 1)),
    [month],
  );
  // Weekends are narrower, so that weeks read as blocks.
  const widths = days.map(({ weekend }) => `minmax(0,${weekend ? 0.66 : 1}fr)`).join(" ");
  return (
    <>
      <Tools month={month} rows={rows} />
      <fieldset
        class="card hours"
        aria-label={t("Zeiterfassung")}
        // "CHF 22.50/Std." needs more room than "22,50 €/Std.".
        style={{ "--month": widths, "--who": cur() === "CHF" ? "23.5ch" : "21.5ch" }}
        onKeyDown={moveOn}
      >
        <Head days={days} />
        {rows.slice(0, drawn).map((row) => (
          <Row key={row.employee.id} row={row} days={days} />
        ))}
        <div class="table-foot">
          <span>{t("Summe")}</span>
          <span class="sum">
            <b>{hours(sumOf(rows, ({ paidHours }) => paidHours))}</b> ·{" "}
            <b>{fmtMoney(cents(sumOf(rows, ({ gross }) => gross)))}</b> {t("brutto")}
          </span>
        </div>
      </fieldset>
    </>
  );
}

const FIRST_ROWS = 14;
/**
 * With 30 employees the grid shows 14 rows, then 20, 26 and 32, and stops there.
 */
const MORE_ROWS = 6;

/** A thousand fields at once would hold up the page: those below follow frame by frame. */
function useGrowing(count: number): number {
  const [drawn, setDrawn] = useState(FIRST_ROWS);
  useEffect(() => {
    // The number drawn only grows. If more employees are added later, `count` changes and the
    // effect goes on from where it stopped.
    if (drawn >= count) return;
    const frame = requestAnimationFrame(() => setDrawn(drawn + MORE_ROWS));
    // Drops a frame that is still waiting when the grid goes away or the count changes.
    return () => cancelAnimationFrame(frame);
  }, [drawn, count]);
  return drawn;
}

/** Marks the day on which the cursor stands. It follows by itself: a redraw of all rows would hold up the next key. */
function Head({ days }: { days: readonly DayInfo[] }) {
  const head = useRef<HTMLDivElement>(null);
  // 0 means that no day is marked; days count from 1.
  const [at, setAt] = useState(0);
  // Listens on the surrounding fieldset, since `focusin` and `focusout` bubble. Rows that are
  // drawn later are therefore covered without listeners of their own. Going from one field to
  // another first sets 0 and then the new day.
  useEffect(() => {
    const grid = head.current?.parentElement;
    const follow = ({ type, target }: FocusEvent) => setAt(type === "focusin" ? dayOf(target) : 0);
    grid?.addEventListener("focusin", follow);
    grid?.addEventListener("focusout", follow);
  }, []);
  return (
    <div class="hours-head" ref={head}>
      <span>{t("Mitarbeiter")}</span>
      <div class="days">
        {days.map(({ wd, weekend, holiday }, i) => (
          <span
            key={i}
            class={`day ${weekend || holiday ? "off" : ""} ${at === i + 1 ? "at" : ""}`}
            title={holiday ? tWord(holiday) : undefined}
          >
            {t(WEEKDAYS[wd] ?? "So")}
            <b>{i + 1}</b>
          </span>
        ))}
      </div>
      <span class="num">{t("Summe")}</span>
    </div>
  );
}

function hours(count: number): string {
  return `${fmtNum(count, 2)} ${t("Std.")}`;
}

function Tools({ month, rows }: { month: string; rows: readonly PayRow[] }) {
  // Both may be missing. Then the button for logging hours or the hint about the double click is
  // left out.
  const { editDay, logHours } = joins;
  const enterHolidays = () => {
    // Takes the staff from all rows, including those not drawn yet.
    const staff = rows.map(({ employee }) => employee);
    const n = fillHolidays(firm().time, staff, month);
    save();
    toast(
      n > 0
        ? t("{n} Feiertage eingetragen.", { n })
        : t("Keine Feiertage an Werktagen in diesem Monat."),
    );
  };
  return (
    <div class="tools hours-tools">
      <p class="hint">
        {t("Stunden eintragen (z. B. 8 oder 7,5).")} <Legend />{" "}
        <span class="wide-only">
          {t("Über den Sollstunden erscheint der Rest rechts klein (z. B. +2).")}{" "}
          {t("Pfeiltasten wechseln das Feld.")}{" "}
          {editDay && t("Doppelklick: Baustelle, Beginn, Ende und Pause.")}
        </span>
      </p>
      <div class="end">
        <Button icon="calendar" onClick={enterHolidays}>
          {t("Feiertage eintragen")}
        </Button>
        {logHours && (
          <Button cls="btn-primary" icon="clock" onClick={() => logHours()}>
            {t("Stunden erfassen")}
          </Button>
        )}
      </div>
    </div>
  );
}

function Legend() {
  return absCodes().map((code, i, codes) => (
    <span key={code}>
      <span class="nowrap">
        <span class={codeClass(code)}>
          <kbd>{sym(code)}</kbd>
        </span>{" "}
        = {tWord(NAMES[code])}
      </span>
      {i < codes.length - 1 ? ", " : "."}
    </span>
  ));
}

/**
 * The legend and the grid share these classes. "U" gives `code-u`, and an empty code stays empty,
 * so that ordinary days get no class.
 */
function codeClass(code: string): string {
  return code && `code-${code.toLowerCase()}`;
}

// ---- A row ----

interface RowProps {
  /**
   * Compared by identity in `Row`. An unchanged row should arrive as the same object, and a
   * changed one must arrive as a new object, or the old drawing would stay.
   */
  row: PayRow;
  days: readonly DayInfo[];
}

/** Of a thousand fields only those of the changed row are drawn anew. */
function Row({ row, days }: RowProps) {
  // Language and scheme are no props, yet the drawn texts and symbols depend on them, so they
  // belong to the dependencies. Typing still redraws the row, because that state lives inside
  // `DrawnRow`.
  return useMemo(() => <DrawnRow row={row} days={days} />, [row, days, getLang(), scheme()]);
}

function DrawnRow({ row, days }: RowProps) {
  const { employee, cells } = row;
  const name = empName(employee);
  const { typedOn, enter, type, leave } = useTyping(row, days);
  return (
    <div class="hours-row">
      <Who row={row} days={days} />
      <div class="days">
        {days.map(({ iso, weekend, holiday }, i) => {
          const day = i + 1;
          // `cells` is indexed by the day of the month, so the first day is at 1. A `list` means
          // that the day consists of single entries; such a field is read-only.
          const { h, code, list } = parseCell(cells[day]);
          const surplus = over(employee, h);
          // Beyond the daily target only the target stands in the field. With a target of 8 and 10
          // hours worked it shows 8, and `Surplus` adds +2 beside it. An absence shows its symbol
          // instead.
          const rest = code ? sym(code) : figure(surplus > 0 ? sollOf(employee) : h);
          const typed = typedOn(day);
          // Text in the course of typing goes before the stored value, even when it is empty.
          const text = typed ?? rest;
          const isRefused = typed !== undefined && !parseInput(text).ok;
          // A day with a list opens at a single click, since nothing can be typed there. In other
          // fields a click sets the cursor, so they need a double click. Without `editDay` nothing
          // happens.
          const open = () => joins.editDay?.(employee.id, iso);
          return (
            <label key={day} class={`day ${weekend || holiday ? "off" : ""} ${codeClass(code)}`}>
              <input
                class={text.length > (weekend ? 2 : 3) ? "long" : undefined}
                inputMode="decimal"
                autocomplete="off"
                maxLength={5}
                data-day={day}
                aria-label={`${name}, ${fmtDate(iso)}`}
                aria-invalid={isRefused || undefined}
                readOnly={Boolean(list)}
                title={list && describe(list)}
                value={text}
                onFocus={(event) => enter(day, event.currentTarget)}
                onInput={(event) => type(day, event.currentTarget.value)}
                onBlur={() => leave(day)}
                onClick={list && open}
                onDblClick={list ? undefined : open}
              />
              {surplus > 0 && typed === undefined && <Surplus hours={surplus} />}
            </label>
          );
        })}
      </div>
      <Sum row={row} />
    </div>
  );
}

/** What stands in a field, and the cell that it stands for. */
interface Typed {
  text: string;
  /**
   * The cell as it was when the text was kept. If the stored cell is a different one by now,
   * `typedOn` ignores the text, so a value filled in by other means isn't hidden behind old
   * typing.
   */
  cell: TimeCell | undefined;
}

/** A field that has the focus shows all of its day. What can't be read stays in it, and the day stays as it was. */
function useTyping({ employee }: PayRow, days: readonly DayInfo[]) {
  // Keyed by day. Several days can be present at once, because refused text stays after the focus
  // has moved on.
  const [typed, setTyped] = useState<Readonly<Record<number, Typed>>>({});
  const isoOf = (day: number) => days[day - 1]?.iso ?? "";
  // Reads the live record and not `row.cells`, so it sees a value straight after `setCell`.
  const cellNow = (day: number) => cellOf(firm().time, employee.id, isoOf(day));
  const keep = (day: number, text: string) => {
    const cell = cellNow(day);
    setTyped((all) => ({ ...all, [day]: { text, cell } }));
  };
  /** Nothing any more when the day was filled from elsewhere: by its dialog, or with all others. */
  const typedOn = (day: number) =>
    typed[day]?.cell === cellNow(day) ? typed[day]?.text : undefined;
  return {
    typedOn,
    enter(day: number, field: HTMLInputElement) {
      const { h, code, list } = parseCell(cellNow(day));
      // Leaves refused text as it is, so that whoever returns to the field can mend it. Days with
      // a list are not typed into and keep no text.
      if (!list && typedOn(day) === undefined) {
        // The full hours, not the part up to the target: a field that showed 8 and +2 now shows
        // 10.
        const whole = code ? sym(code) : figure(h);
        keep(day, whole);
        // It is selected before the next drawing.
        field.value = whole;
      }
      // With everything selected, the next key replaces the old value, as in a spreadsheet.
      field.select();
    },
    type(day: number, text: string) {
      const { h, code, ok } = parseInput(text);
      if (ok) {
        // A code goes before hours. Neither a code nor hours, or 0 hours, gives `undefined` and
        // empties the day.
        setCell(firm().time, employee.id, isoOf(day), code || h || undefined);
        save();
      }
      // Has to follow `setCell`, because `keep` remembers the cell as it is now. The other way
      // round, the remembered cell would be outdated at once and the typed text would vanish from
      // the field.
      keep(day, text);
    },
    leave: (day: number) =>
      setTyped((all) => {
        // Readable text is dropped, and the field goes back to the stored value: 10 becomes 8 with
        // +2 again. Unreadable text stays and remains marked as invalid.
        const { [day]: left, ...others } = all;
        return parseInput(left?.text ?? "").ok ? others : all;
      }),
  };
}

function Who({ row, days }: RowProps) {
  const { employee } = row;
  const name = empName(employee);
  // The rate is kept in whole currency units while `fmtMoney` takes cents: 22.5 becomes 2250.
  const pay =
    employee.payType === "salary"
      ? t("Gehalt")
      : `${fmtMoney(toCents(employee.hourlyRate))}/${t("Std.")}`;
  const fill = () => {
    // The month is the first seven characters of the first day's ISO date, that is, year and
    // month.
    fillWeekdays(firm().time, employee, days[0]?.iso.slice(0, 7) ?? "");
    save();
  };
  return (
    <div class="who">
      <b class="cut" title={name}>
        {name}
      </b>
      <span>
        {pay}
        {!isActive(employee) && ` · ${t("inaktiv")}`}
      </span>
      <button type="button" class="link" onClick={fill}>
        {t("Mo–Fr füllen")}
      </button>
    </div>
  );
}

/**
 * An empty day and one with 0 hours look the same: the field is blank.
 */
function figure(count: number): string {
  return count > 0 ? fmtNum(count, 2) : "";
}

function Surplus({ hours }: { hours: number }) {
  const h = fmtNum(hours, 2);
  return <small title={t("{h} Überstunden", { h })}>+{h}</small>;
}

/** A line for each entry of a day. */
function describe(list: readonly TimeEntry[]): string {
  const lines = list.map((entry) => {
    // An entry without a site, or with one that is no longer found, is listed as being without a
    // site.
    const site = byId(firm().sites, entry.site);
    const place = site ? label(site) : t("ohne Baustelle");
    return hasTimes(entry) ? `${place}, ${entry.from}–${entry.to}` : place;
  });
  return lines.join("\n");
}

function Sum({ row: { result } }: { row: PayRow }) {
  // Only absences that occur in the month are listed. The slashes and the dot before the overtime
  // appear only between parts that exist.
  const counts = absCodes()
    .filter((code) => result[code] > 0)
    .map((code) => `${sym(code)} ${result[code]}`);
  return (
    <div class="sum">
      <span>
        <b>{hours(result.paidHours)}</b> · {fmtMoney(result.gross)}
      </span>
      <small>
        {counts.join(" / ")}
        {counts.length > 0 && result.over > 0 && " · "}
        {result.over > 0 && (
          <em>
            +{fmtNum(result.over, 2)} {t("Überstunden")}
          </em>
        )}
      </small>
    </div>
  );
}

// ---- From field to field ----

function dayOf(target: EventTarget | null): number {
  // Gives 0 for whatever carries no day, such as the button that fills a row. The heading then
  // marks nothing.
  return target instanceof HTMLElement ? Number(target.dataset.day ?? 0) : 0;
}

/**
 * Handles the keys of all fields from the fieldset, to which they bubble. Left and right leave the
 * field at once, even in the middle of a text.
 */
function moveOn(event: TargetedKeyboardEvent<HTMLElement>): void {
  const { target, key } = event;
  // Buttons in the grid keep their own keys, and an input method may use Enter and the arrows to
  // compose a character.
  if (!(target instanceof HTMLInputElement) || event.isComposing) return;
  // A read-only field has its dialog behind `onClick`, so Enter triggers a click here and does not
  // move on.
  if (key === "Enter" && target.readOnly) {
    event.preventDefault();
    // Whoever holds the key passes by.
    if (!event.repeat) target.click();
    return;
  }
  const day = dayOf(target);
  const row = target.closest(".hours-row");
  // Finds nothing past an edge. No field has day 0 or a day after the month's last, and the
  // heading and the foot, neighbours of the first and last drawn row, contain no `data-day`.
  const fieldIn = (element: Element | null | undefined, day: number) =>
    element?.querySelector<HTMLElement>(`[data-day="${day}"]`);
  // Enter with Shift is none of the moves and ends up at `null` below.
  const isNext = key === "ArrowRight" || (key === "Enter" && !event.shiftKey);
  const next = isNext
    ? fieldIn(row, day + 1)
    : key === "ArrowLeft"
      ? fieldIn(row, day - 1)
      : key === "ArrowDown"
        ? fieldIn(row?.nextElementSibling, day)
        : key === "ArrowUp"
          ? fieldIn(row?.previousElementSibling, day)
          : null;
  // Other keys and moves past an edge keep their usual effect in the field.
  if (!next) return;
  event.preventDefault();
  // The focus sets off `enter`, which shows and selects the whole value, and the heading marks the
  // new day.
  next.focus();
}
