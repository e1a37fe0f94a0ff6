// One person's day: several pieces of work, plain hours, or a day off.

import { useRef, useState } from "preact/hooks";
import { fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { byId, stableJSON } from "../../../core/base/records.ts";
import { empName } from "../../../core/data/index.ts";
import { Failure } from "../../../core/failures.ts";
import { absenceOf, asList, cellOf } from "../../../core/sites/cells.ts";
import { dayOf, storeDay } from "../../../core/sites/hours.ts";
import { hasTimes, minutes, type TimeEntry } from "../../../core/sites/time.ts";
import { checkDay, suggestPause, WARN } from "../../../core/sites/workday.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import {
  Button,
  type Close,
  IconButton,
  modal,
  NumberInput,
  PlainSelect,
  Seg,
  TextInput,
  TimeInput,
  toast,
} from "../../ui/index.tsx";
import { siteOptions, WithUnit, weekday } from "../fields.tsx";
import { hrs } from "../figures.tsx";
import { mayChange } from "../records.ts";
import { ABS, nameOf } from "./absences.ts";
import { WarningNote } from "./crew.tsx";
import "./hours.css";

/**
 * Edits one person's day on one date, which is either an absence code or a list of time entries.
 * editDay reads the stored cell into a mutable Day, and Form, Entries and Entry pass changes up to
 * one function that alters it in place and redraws. Before anything is written, the stored day is
 * compared with the one that was opened; news from elsewhere is merged in and shown, and the user
 * has to save again. The key of a row exists only on the screen and is never stored.
 */
interface Row {
  key: number;
  entry: TimeEntry;
}

/**
 * A code takes precedence over the rows when the day is stored. The rows stay in memory meanwhile,
 * so switching back to work brings them up again.
 */
interface Day {
  /** An absence code, or empty for work. */
  code: string;
  rows: Row[];
}

/**
 * Shared by every dialog and only counting up, so a row keeps its key, and with it its input
 * fields, when another row is removed.
 */
let keys = 0;
const rowOf = (entry: TimeEntry): Row => ({ entry, key: ++keys });
const emptyRow = (from = "") => rowOf({ site: "", from, to: "", pause: 0, note: "" });
const starter = () => emptyRow("07:00");

/**
 * Does nothing for an unknown employee or without the right to change data.
 */
export function editDay(employeeId: string, date: ISODate, after?: () => unknown): void {
  const employee = byId(firm().employees, employeeId);
  if (!employee || !mayChange()) return;
  // A function, so that each call sees what is stored at that moment and not what was there on
  // opening.
  const cell = () => cellOf(firm().time, employeeId, date);
  let opened = asList(cell());
  let openedCode = absenceOf(cell());
  const day: Day = { code: openedCode, rows: asList(cell()).map(rowOf) };
  // A day without work or absence starts with one row to fill in.
  if (day.rows.length === 0 && !day.code) day.rows.push(starter());

  /** Phones and other computers may have written into the day meanwhile; nothing of that is replaced unseen. */
  const takeNews = () => {
    const now = asList(cell());
    const code = absenceOf(cell());
    // Compared by content, since the same day may be held in different objects.
    if (code === openedCode && stableJSON(now) === stableJSON(opened)) return false;
    const before = new Set(opened.map(stableJSON));
    const after = new Set(now.map(stableJSON));
    // True for an entry that was there on opening and has since been removed elsewhere.
    const isGone = (text: string) => before.has(text) && !after.has(text);
    // If A and B were opened and A and C are stored now, an untouched B goes and C is added. A row
    // that the user has edited matches none of the old texts and therefore stays.
    day.rows = [
      ...day.rows.filter(({ entry }) => !isGone(stableJSON(entry))),
      ...now.filter((entry) => !before.has(stableJSON(entry))).map(rowOf),
    ];
    // The merged state becomes the new basis; otherwise the next attempt to save would stop at the
    // same change again.
    opened = asList(cell());
    openedCode = code;
    // What the day is by now stands before the user; he decides anew.
    day.code = code;
    return true;
  };

  const store = (close: Close) => {
    // Somebody may have deleted the employee while the dialog was open; his hours must not be
    // written then.
    if (!byId(firm().employees, employeeId)) throw new Failure("record:gone");
    // Has to come before storing, which would otherwise write over entries that the user hasn't
    // seen.
    if (takeNews()) {
      dialog.update();
      const text = t(
        "Dieser Tag wurde inzwischen geändert. Bitte prüfen und noch einmal speichern.",
      );
      toast(text, { kind: "err" });
      return;
    }
    // With an empty code the rows decide. Null from dayOf refuses them, and the dialog stays open
    // with its input.
    const stored = day.code || dayOf(day.rows.map(({ entry }) => entry));
    if (stored === null) {
      toast(t("Bitte Beginn und Ende angeben."), { kind: "err" });
      return;
    }
    storeDay(firm(), employeeId, date, stored);
    save();
    close();
    after?.();
  };

  // Row keys are left out, so only content counts as a change.
  const told = () => stableJSON([day.code, day.rows.map(({ entry }) => entry)]);
  // Taken after the first row was added, so that an untouched new day closes without counting as
  // changed.
  const begun = told();
  const dialog = modal({
    hasChanges: () => told() !== begun,
    title: `${empName(employee)} · ${weekday(date)} ${fmtDate(date)}`,
    size: "lg",
    cls: "day-dialog",
    // A missing value or 0 daily hours is shown as 8.
    body: () => <Form day={day} dailyHours={employee.dailyHours || 8} />,
    actions: [
      { label: t("Abbrechen") },
      { label: t("Speichern"), cls: "btn-primary", icon: "check", onClick: store },
    ],
  });
}

function Form({ day, dailyHours }: { day: Day; dailyHours: number }) {
  const [, redraw] = useState(0);
  // The day is altered in place, which alone wouldn't redraw anything; the counter does that after
  // each change.
  const change = (run: () => unknown) => {
    run();
    redraw((n) => n + 1);
  };
  return (
    <>
      <Seg<string>
        label={t("Art des Tages")}
        value={day.code}
        choices={[
          { value: "", label: t("Arbeit") },
          ...ABS().map((code) => ({ value: code, label: nameOf(code) })),
        ]}
        onChange={(code) =>
          change(() => {
            day.code = code;
            // A day opened as an absence has no rows yet when it is switched to work.
            if (!code && day.rows.length === 0) day.rows.push(starter());
          })
        }
      />
      {day.code ? (
        <p class="hint absent">
          {t(
            "Für Urlaub, Krankheit und bezahlte Feiertage zählen die Sollstunden des Mitarbeiters ({h} Std.).",
            { h: fmtNum(dailyHours, 2) },
          )}
        </p>
      ) : (
        <Entries rows={day.rows} change={change} />
      )}
    </>
  );
}

interface EntriesProps {
  rows: Row[];
  change(run: () => unknown): void;
}

function Entries({ rows, change }: EntriesProps) {
  const entries = rows.map(({ entry }) => entry);
  // Checked on every redraw, so total and warnings follow the typing. The total is in minutes: 510
  // appear as 8.5 hours.
  const { work, warn } = checkDay(entries);
  return (
    <>
      <div class="entries">
        <div class="entry entry-head" aria-hidden="true">
          <span>{t("Baustelle")}</span>
          <span class="num">{t("Beginn")}</span>
          <span class="num">{t("Ende")}</span>
          <span class="num">{t("Pause")}</span>
          <span class="num">{t("Std.")}</span>
          <span>{t("Notiz")}</span>
        </div>
        {rows.map(({ key, entry }) => (
          <Entry
            key={key}
            entry={entry}
            onChange={(changes) => change(() => Object.assign(entry, changes))}
            onRemove={() =>
              change(() =>
                rows.splice(
                  rows.findIndex((row) => row.key === key),
                  1,
                ),
              )
            }
          />
        ))}
      </div>
      <div class="entries-foot">
        <Button
          cls="btn-ghost btn-sm"
          icon="plus"
          onClick={() => change(() => rows.push(emptyRow(rows.at(-1)?.entry.to)))}
        >
          {t("Weiterer Eintrag (andere Baustelle)")}
        </Button>
        <span class="total">
          {t("Arbeitszeit")} <b>{`${hrs(work, 2)} ${t("Std.")}`}</b>
        </span>
      </div>
      <WarningNote lines={warn.map((key) => t(WARN[key]))} />
    </>
  );
}

interface EntryProps {
  entry: TimeEntry;
  onChange(changes: Partial<TimeEntry>): void;
  onRemove(): void;
}

function Entry({ entry, onChange, onRemove }: EntryProps) {
  const { site = "", from, to, pause, note, h } = entry;
  // With times, the hours are derived from them and their field is locked; without, the plain
  // hours can be typed.
  const isTimed = hasTimes(entry);
  // The break last proposed while the end is being typed. It tells a proposal from a break that
  // the user gave, and changing it needs no redraw.
  const proposed = useRef<number>(null);
  /**
   * A new end brings the usual break along, where none is given. It comes while somebody types: on leaving the field a
   * warning would go with it, and push the button away that is being pressed.
   */
  const end = (to: string) => {
    // A break of 0 counts as not given. If 30 was proposed and still stands, the next keystroke
    // may replace it; if 45 stands there instead, only the end changes.
    if (pause && pause !== proposed.current) return onChange({ to });
    proposed.current = suggestPause(from, to);
    onChange({ to, pause: proposed.current });
  };
  return (
    <div class="entry block">
      <PlainSelect
        cls="cell sel"
        aria-label={t("Baustelle")}
        value={site}
        choices={siteOptions(site)}
        onChange={(site) => onChange({ site })}
      />
      <TimeInput
        cls="cell num"
        aria-label={t("Beginn")}
        value={from}
        onChange={(from) => onChange({ from })}
      />
      <TimeInput
        cls="cell num"
        aria-label={t("Ende")}
        value={to}
        onChange={end}
        onBlur={() => {
          // After leaving the field, the proposal counts as given: a later change of the end keeps
          // any break other than 0.
          proposed.current = null;
        }}
      />
      <WithUnit unit={t("Min.")}>
        <NumberInput
          cls="cell"
          isCount
          blank={0}
          aria-label={t("Pause")}
          placeholder="0"
          value={pause}
          onChange={(pause) => onChange({ pause })}
        />
      </WithUnit>
      <WithUnit unit={t("Std.")}>
        <NumberInput
          cls="cell"
          most={2}
          aria-label={t("Std.")}
          blank={0}
          value={isTimed ? minutes(entry) / 60 : h}
          disabled={isTimed}
          onChange={(h) => onChange({ h })}
        />
      </WithUnit>
      <TextInput
        cls="cell"
        aria-label={t("Notiz")}
        placeholder={t("Notiz")}
        value={note}
        onChange={(note) => onChange({ note })}
      />
      <IconButton icon="trash" cls="btn-ghost btn-sm" label={t("Löschen")} onClick={onRemove} />
    </div>
  );
}
