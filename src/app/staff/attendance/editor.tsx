// How the office adds a stamp, corrects one and deletes one: never without a reason.

import { carryOver } from "../../../core/base/changes.ts";
import { type ISODate, parseISO } from "../../../core/base/dates.ts";
import { byId, trimmed } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { label, selectable } from "../../../core/sites/site.ts";
import { parseTime } from "../../../core/sites/time.ts";
import {
  add,
  correct,
  dayOf,
  FIRM,
  find,
  hasPlace,
  hm,
  leadsToSite,
  newStamp,
  placeOf,
  ST,
  type Stamp,
  type StampStatus,
  strike,
} from "../../../core/staff/attendance/index.ts";
import { empName } from "../../../core/staff/employee.ts";
import { byName, isActive } from "../../../core/staff/month.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type Faults, type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { DateInput, Field, Select, TextInput, TimeInput } from "../../ui/index.tsx";
import { stampChanged } from "./changes.ts";
import { mayChange, userName } from "./state.ts";

/**
 * Holds what the dialogs for adding and correcting a stamp work with: the texts of the fields, not
 * yet a stamp. A stamp becomes such a draft through toldBy, check refuses what is incomplete, and
 * on storing momentOf turns date and time back into a moment. Each dialog looks its stamp up again
 * when it stores, as it may have changed while the dialog was open, and ends with stampChanged,
 * which renews the flags, books finished days and saves. Deleting asks for the reason alone.
 */
interface Entered {
  emp: string;
  st: StampStatus;
  date: ISODate;
  time: string;
  /** "firm", a site or empty. */
  place: string;
  why: string;
}

/** Without an employee he is chosen in the dialog. */
export function addStamp(date: ISODate, emp = ""): void {
  if (!mayChange()) return;
  const draft: Entered = { emp, st: "start", date, time: hm(Date.now()), place: "", why: "" };
  recordDialog<Entered, Stamp>({
    cls: "stamp-dialog",
    title: t("Stempel nachtragen"),
    draft,
    Form: formOf(draft),
    tidy: trimmed,
    check,
    store(entered) {
      // This emp is the one chosen in the dialog and hides the parameter, which may have been
      // blank.
      const { emp, st, place, why } = entered;
      const stamp = newStamp({
        emp,
        at: momentOf(entered, date),
        st,
        place,
        via: "buero",
        by: userName(),
        note: why,
      });
      // The stamp has to be among the firm's records before stampChanged runs, since the check and
      // the booking of hours both work on the firm.
      add(firm(), stamp);
      stampChanged(stamp);
      return stamp;
    },
  });
}

export function correctStamp(id: string): void {
  const opened = find(firm(), id);
  if (!opened || !mayChange()) return;
  // Remains as it was on opening, and serves on storing to tell what was altered in the form from
  // what has happened to the stamp since.
  const draft = toldBy(opened);
  recordDialog<Entered, Stamp>({
    cls: "stamp-dialog",
    title: t("Stempel korrigieren"),
    record: draft,
    draft,
    Form: formOf(draft, true),
    tidy: trimmed,
    check,
    store(entered) {
      const stamp = find(firm(), id);
      // Deleted in the meantime: nothing is corrected and nothing saved.
      if (!stamp || stamp.del) return undefined;
      const before = toldBy(stamp);
      const told = carryOver(draft, entered, toldBy(stamp));
      // Its seconds decide the order of two stamps in one minute.
      const isSameTime = told.date === before.date && told.time === before.time;
      // A stamp at 07:30:42 appears in the form as 07:30, and momentOf would make 07:30:00 of it.
      // If just the place was altered, the moment with its 42 seconds is kept.
      const at = isSameTime ? stamp.at : momentOf(told, before.date);
      const { st, place, why } = told;
      correct(firm(), stamp, { at, st, place }, userName(), why);
      stampChanged(stamp);
      return stamp;
    },
  });
}

/**
 * The reason starts blank, also for a stamp corrected before, so each correction demands its own.
 * Seconds are lost here, as the form knows hours and minutes alone.
 */
function toldBy(stamp: Stamp): Entered {
  const { emp, st, at } = stamp;
  return { emp, st, date: dayOf(at), time: hm(at), place: placeOf(stamp), why: "" };
}

function momentOf({ date, time }: Entered, without: ISODate): number {
  // The minutes since midnight may exceed 59, and setMinutes carries them over into hours: 07:30
  // is 450 and becomes half past seven. An emptied date means the day given by the caller. The 0
  // merely satisfies the types, as check has already refused an unreadable time.
  return parseISO(date || without).setMinutes(parseTime(time) ?? 0);
}

/**
 * A blank text means no fault. The time is compared with undefined because midnight is 0 and
 * valid. A status that leads to a site needs a real one, so the firm is refused there.
 */
function check({ emp, time, why, st, place }: Entered): Faults<Entered> {
  return {
    emp: emp ? "" : t("Bitte den Mitarbeiter wählen."),
    time: parseTime(time) === undefined ? t("Bitte die Zeit angeben.") : "",
    why: why ? "" : t("Bitte den Grund angeben."),
    place: leadsToSite(st) && (!place || place === FIRM) ? t("Bitte die Baustelle wählen.") : "",
  };
}

// ---- The form ----

/** `begun` keeps a choice that would not be offered any more. */
function formOf(begun: Entered, isFixed = false) {
  // The component is made once for each opening of the dialog. Created anew on each rendering, it
  // would be a different component every time, and the fields would be mounted again and lose the
  // focus. With isFixed the employee can't be altered, and correct() isn't given one either.
  return function Form({ draft, bind, faults }: FormProps<Entered>) {
    return (
      <>
        <div class="grid">
          <Field label={t("Mitarbeiter")} cls="c6" error={faults.emp}>
            <Select {...bind("emp")} disabled={isFixed} choices={staffChoices(begun.emp)} />
          </Field>
          <Field label={t("Status")} cls="c6">
            <Select {...bind("st")} choices={STATUSES.map((st) => [st, t(ST[st].label)])} />
          </Field>
          <Field label={t("Datum")} cls="c4">
            <DateInput {...bind("date")} />
          </Field>
          <Field label={t("Zeit")} cls="c2" error={faults.time}>
            <TimeInput {...bind("time")} />
          </Field>
          {hasPlace(draft.st) && (
            <Field label={t("Ort")} cls="c6" error={faults.place}>
              <Select {...bind("place")} choices={placeChoices(begun.place)} />
            </Field>
          )}
          <Reason bind={bind} faults={faults} />
        </div>
        <p class="hint below">
          {t(
            "Jede Korrektur wird mit Name, Zeit und Grund gespeichert und beim Stempel angezeigt.",
          )}
        </p>
      </>
    );
  };
}

/**
 * The order of the keys in ST is the order of the choices. Object.keys is typed as plain strings,
 * hence the cast.
 */
const STATUSES = Object.keys(ST) as StampStatus[];

type Choice = [value: string, label: string];

function staffChoices(chosen: string): Choice[] {
  // Somebody who has left stays in the list if the stamp is his, or the field would have no
  // matching choice. filter makes a new array, so sorting leaves the firm's list alone.
  const staff = firm()
    .employees.filter((employee) => isActive(employee) || employee.id === chosen)
    .sort(byName)
    .map((employee): Choice => [employee.id, empName(employee)]);
  // The blank choice is offered just when nobody was given, and check then insists on a person.
  return chosen ? staff : [["", "—"], ...staff];
}

function placeChoices(chosen: string): Choice[] {
  const sites = selectable(firm().sites, chosen).map((site): Choice => [site.id, label(site)]);
  return [["", "—"], [FIRM, t("Firma")], ...sites];
}

/**
 * Typed for the one field it needs, so that it fits the large form as well as the small one for
 * deleting.
 */
function Reason({ bind, faults }: Pick<FormProps<{ why: string }>, "bind" | "faults">) {
  return (
    <Field label={t("Grund der Änderung")} cls="c12" error={faults.why}>
      <TextInput
        {...bind("why")}
        placeholder={t("z. B. Handy vergessen, Feierabend nicht gestempelt")}
      />
    </Field>
  );
}

// ---- Deleting ----

export function strikeStamp(id: string): void {
  const opened = find(firm(), id);
  if (!opened || !mayChange()) return;
  // These values are for display in the question; storing doesn't rely on them.
  const { at, st, emp } = opened;
  const name = empName(byId(firm().employees, emp));
  recordDialog<{ why: string }, Stamp>({
    cls: "stamp-dialog",
    title: t("Stempel löschen?"),
    size: "sm",
    draft: { why: "" },
    ok: t("Löschen"),
    Form: ({ bind, faults }) => (
      <>
        <div class="grid">
          <p class="c12">{joined(" · ", hm(at), t(ST[st].label), name)}</p>
          <Reason bind={bind} faults={faults} />
        </div>
        <p class="hint below">
          {t(
            "Der Stempel bleibt mit dem Grund sichtbar (durchgestrichen) und kann wiederhergestellt werden.",
          )}
        </p>
      </>
    ),
    tidy: trimmed,
    check: ({ why }) => ({ why: why ? "" : t("Bitte den Grund angeben.") }),
    store({ why }) {
      const stamp = find(firm(), id);
      if (!stamp) return undefined;
      // Striking marks the stamp and leaves it in the records, so stampChanged can still check it
      // and bring the hours of its day up to date.
      strike(stamp, userName(), why);
      stampChanged(stamp);
      return stamp;
    },
  });
}
