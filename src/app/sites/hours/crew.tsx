// One piece of work for several people at once: a crew's day is booked in ten seconds.

import { useState } from "preact/hooks";
import { type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { empName } from "../../../core/data/index.ts";
import { Failure } from "../../../core/failures.ts";
import { absenceOf, asList, cellOf } from "../../../core/sites/cells.ts";
import { bookCrew, lastCrew } from "../../../core/sites/hours.ts";
import { hasTimes, minutes, type TimeEntry } from "../../../core/sites/time.ts";
import { checkDay, suggestPause, WARN } from "../../../core/sites/workday.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { useChanges } from "../../base/changes.ts";
import { t, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { flush, save } from "../../data/session.ts";
import {
  $,
  type Close,
  DateInput,
  Field,
  GrowArea,
  modal,
  Note,
  NumberInput,
  Select,
  TimeInput,
  toast,
} from "../../ui/index.tsx";
import { siteOptions, staff, WithUnit } from "../fields.tsx";
import { hrs } from "../figures.tsx";
import { mayChange, siteOf } from "../records.ts";
import { nameOf } from "./absences.ts";
import "./hours.css";

/**
 * Books one and the same piece of work for several people on one date. logHours gathers everything
 * in a single mutable Work object, which Form changes in place and the save handler reads at the
 * end, so there is no second copy to keep in step. On saving, faultOf checks the input, entryOf
 * turns it into a time entry, and bookCrew puts that into the data before save, close and the
 * caller's callback follow in this order. Person and Warnings read what is already booked on that
 * day, so that the choice is made in view of it.
 */
interface Options {
  siteId?: string;
  date?: ISODate;
  empIds?: readonly string[];
  from?: string;
  to?: string;
  after?(): unknown;
}

/** What the dialog has been told so far. */
interface Work {
  date: ISODate;
  site: string;
  from: string;
  to: string;
  pause: number;
  /** Somebody typed the break; it no longer follows the times. */
  hasOwnPause: boolean;
  note: string;
  crew: Set<string>;
}

/**
 * A cell holds either work or an absence; an empty code means that the person can be booked on
 * this date.
 */
function isAway(id: string, date: ISODate): boolean {
  return absenceOf(cellOf(firm().time, id, date)) !== "";
}

/**
 * Nothing opens without the right to change data, and without staff there is only a message, since
 * nobody could be ticked.
 */
export function logHours(options: Options = {}): void {
  if (!mayChange()) return;
  const { siteId = "", date = todayISO(), empIds, after } = options;
  const people = staff();
  if (people.length === 0) {
    toast(t("Bitte zuerst Mitarbeiter anlegen."), { kind: "err" });
    return;
  }
  // An empty string falls back to the default as well, not just a missing value.
  const from = options.from || "07:00";
  // Times compare as text, which works for two-digit hours. A start at 07:00 proposes 16:00 as the
  // end; one at 17:30 leaves the end empty, because 16:00 would lie before it.
  const to = options.to || (from < "16:00" ? "16:00" : "");
  // People named by the caller come first; an empty list counts as none. Otherwise the last crew
  // of the site is proposed, and without a site nobody.
  const proposed = empIds?.length ? empIds : siteId ? lastCrew(firm(), siteId) : [];
  // An unknown site becomes an empty choice. The crew is filtered from the current staff, so
  // proposed people who are no longer among them, or who are away on this date, are not ticked.
  const work: Work = {
    date,
    site: siteOf(siteId)?.id ?? "",
    from,
    to,
    pause: suggestPause(from, to),
    hasOwnPause: false,
    note: "",
    crew: new Set(
      people.map(({ id }) => id).filter((id) => proposed.includes(id) && !isAway(id, date)),
    ),
  };
  const store = async (close: Close, dialog: HTMLElement) => {
    // Employees may have been deleted while the dialog was open. They leave the crew before the
    // check, so that a crew emptied this way is reported as missing.
    for (const id of work.crew) if (!byId(firm().employees, id)) work.crew.delete(id);
    const fault = faultOf(work);
    if (fault) {
      toast(fault.text, { kind: "err" });
      // The selector may match nothing, for instance when every person is away and every box is
      // disabled; then only the message appears.
      $(fault.field, dialog)?.focus();
      return;
    }
    if (work.site && !siteOf(work.site)) {
      // The field shows already that nothing is chosen.
      work.site = "";
      // The site was cleared just before, so another attempt books without one unless the user
      // chooses again.
      throw new Failure("record:gone");
    }
    const entry = entryOf(work);
    // Whoever turns out to be absent is handed back. With even one such person the handler stops
    // before save and close; he is taken off the crew, and saving again goes ahead with the
    // others.
    const absent = bookCrew(firm(), work.date, [...work.crew], entry);
    if (absent.length > 0) {
      for (const { id } of absent) work.crew.delete(id);
      const names = absent.map(empName).join(", ");
      toast(t("An diesem Tag abwesend: {n}", { n: names }), { kind: "err" });
      return;
    }
    save();
    close();
    after?.();
    // The text is put together from the booked entry: 510 minutes, for example, are shown as 8.5
    // hours, with up to two decimals.
    const text = t("{n} × {h} Std. gespeichert.", {
      n: work.crew.size,
      h: hrs(minutes(entry), 2),
    });
    // The dialog is closed by now; success is reported only once flush has confirmed it.
    if (await flush()) toast(text);
  };
  // Sorting makes the order of ticking irrelevant: b then a gives the same text as a then b, and
  // ticking somebody and unticking him again counts as no change.
  const crewOf = () => [...work.crew].sort().join();
  const begun = crewOf();
  modal({
    hasChanges: () => crewOf() !== begun,
    title: t("Stunden erfassen"),
    size: "lg",
    cls: "crew-dialog",
    body: <Form work={work} />,
    actions: [
      { label: t("Abbrechen") },
      { label: t("Speichern"), cls: "btn-primary", icon: "check", onClick: store },
    ],
  });
}

/**
 * Leaves out the date, the crew and the mark for a typed break, which belong to the dialog and not
 * to the entry.
 */
function entryOf({ site, from, to, pause, note }: Work): TimeEntry {
  return { site, from, to, pause, note: note.trim() };
}

/**
 * Reports the first fault only, in the order date, times, crew, with a selector for the field that
 * gets the focus. Undefined means that the work can be booked.
 */
function faultOf(work: Work): { text: string; field: string } | undefined {
  if (!work.date) return { text: t("Bitte ein Datum angeben."), field: "[name=date]" };
  const entry = entryOf(work);
  // Times that leave no working time are refused too, such as a break as long as the whole span.
  if (!hasTimes(entry) || minutes(entry) <= 0) {
    return { text: t("Bitte Beginn und Ende angeben."), field: "[name=from]" };
  }
  if (work.crew.size > 0) return undefined;
  const text = t("Bitte mindestens einen Mitarbeiter auswählen.");
  return { text, field: ".crew input:not(:disabled)" };
}

function Form({ work }: { work: Work }) {
  useChanges();
  const [, redraw] = useState(0);
  // The order matters: the new values go in first, then the break follows the new times, then
  // people away on the new date drop out. A typed break sets its mark in the same step, so it
  // isn't overwritten at once. The counter only forces a redraw, since Work itself stays the same
  // object.
  const change = (changes: Partial<Work>) => {
    Object.assign(work, changes);
    if (!work.hasOwnPause) work.pause = suggestPause(work.from, work.to);
    // This also corrects the button that selects everybody. Somebody dropped here isn't ticked
    // again when the date is changed back.
    for (const id of work.crew) if (isAway(id, work.date)) work.crew.delete(id);
    redraw((n) => n + 1);
  };
  const people = staff();
  const entry = entryOf(work);
  return (
    <>
      <div class="work-and-crew">
        <div class="grid">
          <Field cls="c5" label={t("Datum")}>
            <DateInput name="date" value={work.date} onChange={(date) => change({ date })} />
          </Field>
          <Field cls="c7" label={t("Baustelle")}>
            <Select
              name="site"
              value={work.site}
              choices={siteOptions(work.site)}
              onChange={(site) => change({ site })}
            />
          </Field>
          <Field cls="c4" label={t("Beginn")}>
            <TimeInput name="from" value={work.from} onChange={(from) => change({ from })} />
          </Field>
          <Field cls="c4" label={t("Ende")}>
            <TimeInput name="to" value={work.to} onChange={(to) => change({ to })} />
          </Field>
          <Field cls="c4" label={t("Pause")}>
            <WithUnit unit={t("Min.")}>
              <NumberInput
                name="pause"
                isCount
                value={work.pause}
                onChange={(pause) => change({ pause, hasOwnPause: true })}
              />
            </WithUnit>
          </Field>
          <p class="c12 worked">
            <span>{t("Arbeitszeit")}</span>
            <b>{hasTimes(entry) ? `${hrs(minutes(entry), 2)} ${t("Std.")}` : "–"}</b>
          </p>
          <Field cls="c12" label={t("Notiz")} hint={t("optional")}>
            <GrowArea
              rows={2}
              name="note"
              value={work.note}
              placeholder={t("z. B. Estrich verlegt, Material geholt")}
              onChange={(note) => change({ note })}
            />
          </Field>
        </div>
        <fieldset class="crew">
          <legend>
            {t("Mitarbeiter")} {work.crew.size > 0 && <span class="n">{work.crew.size}</span>}
          </legend>
          <button
            type="button"
            class="link small"
            onClick={() => change({ crew: new Set(people.map(({ id }) => id)) })}
          >
            {t("alle auswählen")}
          </button>
          <div class="people">
            {people.map((person) => (
              <Person
                key={person.id}
                person={person}
                date={work.date}
                isChosen={work.crew.has(person.id)}
                onChange={(isChosen) => {
                  if (isChosen) work.crew.add(person.id);
                  else work.crew.delete(person.id);
                  // The set was changed in place; the empty change brings the check for absences
                  // and the redraw.
                  change({});
                }}
              />
            ))}
          </div>
        </fieldset>
      </div>
      <Warnings work={work} people={people} />
    </>
  );
}

interface PersonProps {
  person: Employee;
  date: ISODate;
  isChosen: boolean;
  onChange(isChosen: boolean): void;
}

function Person({ person, date, isChosen, onChange }: PersonProps) {
  const cell = cellOf(firm().time, person.id, date);
  const code = absenceOf(cell);
  // Sums what is already booked on that day: entries of 240 and 120 minutes give 360, shown as 6
  // hours.
  const done = asList(cell).reduce((sum, entry) => sum + minutes(entry), 0);
  // An absence takes precedence over hours; with neither, the value is false and no remark is
  // drawn.
  const info = code ? nameOf(code) : done > 0 && t("schon {h} Std.", { h: hrs(done, 2) });
  return (
    <label class="check">
      <input
        type="checkbox"
        checked={isChosen && !code}
        disabled={code !== ""}
        onChange={({ currentTarget }) => onChange(currentTarget.checked)}
      />
      <span>
        {empName(person)}
        {info && <small> · {info}</small>}
      </span>
    </label>
  );
}

function Warnings({ work, people }: { work: Work; people: readonly Employee[] }) {
  const entry = entryOf(work);
  // Without times there is nothing to check yet.
  if (!hasTimes(entry)) return null;
  const lines = people
    .filter(({ id }) => work.crew.has(id))
    .flatMap((person) => {
      const name = withColon(empName(person));
      const done = asList(cellOf(firm().time, person.id, work.date));
      // The new entry is checked together with those already booked, because the warnings concern
      // the whole day and not the single piece of work. The name in front tells whose day it is.
      return checkDay([...done, entry]).warn.map((key) => `${name} ${t(WARN[key])}`);
    });
  return <WarningNote lines={lines} />;
}

/** They inform and never keep anybody from saving. */
export function WarningNote({ lines }: { lines: readonly string[] }) {
  // Callers can pass an empty list without leaving an empty box on the screen.
  if (lines.length === 0) return null;
  return (
    <Note kind="warn">
      {lines.map((line) => (
        <p key={line}>{line}</p>
      ))}
    </Note>
  );
}
