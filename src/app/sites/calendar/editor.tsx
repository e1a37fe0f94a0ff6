// The dialog of an appointment. A new one can be repeated on working days; an old one leads on to its hours and report.

import { useRef } from "preact/hooks";
import { storeIn } from "../../../core/base/changes.ts";
import { addDays, daysBetween, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId, clone, uid } from "../../../core/base/records.ts";
import {
  type CalendarEvent,
  EVENT_KINDS,
  newEvent,
  type Span,
  workdays,
} from "../../../core/sites/event.ts";
import { isFromFile } from "../../../core/sites/exchange.ts";
import { address } from "../../../core/sites/site.ts";
import { suggestPause } from "../../../core/sites/workday.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, tn, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { canView, save } from "../../data/session.ts";
import {
  type Action,
  Check,
  type Close,
  confirm,
  DateInput,
  Field,
  GrowArea,
  LateSelect,
  Note,
  Select,
  TextInput,
  TimeInput,
  topModal,
} from "../../ui/index.tsx";
import { CustomerSelect, siteOptions, staff } from "../fields.tsx";
import { logHours } from "../hours/crew.tsx";
import { siteOf } from "../records.ts";
import { create as createReport } from "../reports/records.ts";
import { exportOne } from "./exchange.tsx";
import { clashes, kindLabel } from "./words.tsx";
import "./calendar.css";

/** The form asks for an end that an appointment has only over whole days; a new one is repeated until then. */
interface Draft extends CalendarEvent {
  /**
   * Belongs to the form alone: `store` takes it off before an appointment goes into the firm's
   * data.
   */
  until: ISODate;
}

/**
 * Opens a stored appointment, or a new one if `event` is missing. `after` is handed on to the
 * dialog, to `remove` and to the logging of hours, so that the caller can renew its screen after
 * any of them.
 */
export function editEvent(
  event?: CalendarEvent | null,
  preset: Partial<CalendarEvent> = {},
  after?: () => unknown,
): void {
  if (!canView("calendar")) return;
  // The preset goes over the defaults, then `withSite` fills what is still empty. A stored
  // appointment is taken as it is: a place that somebody left empty stays empty.
  const begun = event ?? withSite({ ...newEvent(), ...preset });
  // The days as stored, while the draft changes. Further down, a missing `old` also means that the
  // appointment is new.
  const old = event ? { date: event.date, endDate: event.endDate } : undefined;
  // Set in `store` and read in `saved`, so that the message tells how many appointments were made.
  let made = 1;
  recordDialog<Draft>({
    size: "lg",
    cls: "event-dialog",
    icon: "calendar",
    title: event ? t("Termin bearbeiten") : t("Neuer Termin"),
    record: event && { ...event, until: event.endDate },
    // An end over whole days stands in `until` alone, so that it goes when the appointment gets times.
    draft: { ...begun, until: begun.endDate, endDate: begun.allDay ? "" : begun.endDate },
    Form: (props) => <Form {...props} old={old} />,
    tidy: (draft) => tidy(draft, old),
    check,
    store(entered, opened) {
      // Set before the branches, so that a changed appointment and all copies of a repeated one
      // carry the time.
      entered.updatedAt = Date.now();
      if (opened) {
        // `until` is taken off both sides, as neither the stored record nor the state it is
        // compared with knows this field.
        const { until: _, ...stored } = entered;
        const { until: __, ...before } = opened;
        const kept = storeIn(firm().events, stored, before);
        // If `storeIn` gives nothing back, that is passed on unchanged. The empty `until` only
        // makes the result a `Draft` again.
        return kept && { ...kept, until: "" };
      }
      const days = daysOf(entered, true);
      made = days.length;
      const { until: _, ...first } = entered;
      // Each day gets a clone with its own id, so the copies share no list of employees and can
      // later be changed one by one.
      for (const date of days) firm().events.push({ ...clone(first), id: uid(), date });
      return entered;
    },
    saved: () =>
      event ? t("Termin gespeichert.") : tn(made, "Termin angelegt.", "{n} Termine angelegt."),
    after,
    remove: event && ((close) => remove(event, close, after)),
    extra: event ? actions(event, after) : [],
  });
}

// ---- What is stored ----

function tidy(draft: Draft, old: Span | undefined): Draft {
  // Prepares the draft for storing: an empty title gets the proposed one, a whole day loses its
  // times, and the end is worked out anew from what was entered.
  const { title, place, notes, allDay, from, to } = draft;
  return {
    ...draft,
    title: title.trim() || proposedTitle(draft),
    place: place.trim(),
    notes: notes.trim(),
    from: allDay ? "" : from,
    to: allDay ? "" : to,
    endDate: endOf(draft, old),
  };
}

/**
 * With a site the title names that site, whatever the kind is; without one the label of the kind
 * has to do.
 */
function proposedTitle({ siteId, kind }: CalendarEvent): string {
  const site = siteOf(siteId);
  return site ? `${withColon(t("Einsatz"))} ${site.name}` : kindLabel(kind);
}

/**
 * Whole days end at `until`. With times, only a stored appointment that already ran over several
 * days keeps an end, moved along with its start; a new one has none, as its `until` means
 * repetition. An end that isn't after the start becomes empty: from the 6th until the 6th is one
 * day and is stored without an end. ISO dates can be compared as text.
 */
function endOf(draft: Draft, old: Span | undefined): ISODate {
  const { allDay, date, endDate } = draft;
  const end = allDay ? untilOf(draft, old) : old && endDate ? movedEnd(date, old) : "";
  return end > date ? end : "";
}

/** Whoever puts off an appointment over several days puts off all of them. */
function untilOf({ date, until }: Draft, old: Span | undefined): ISODate {
  // The end follows only if nobody has changed it and the new start has reached it. Stored from
  // the 3rd to the 5th and put off to the 10th, it ends on the 12th. Put off to the 4th, it still
  // ends on the 5th. The form shows this value too, so the user sees the moved end before saving.
  return old && until && until === old.endDate && until <= date ? movedEnd(date, old) : until;
}

function movedEnd(date: ISODate, old: Span): ISODate {
  // Keeps the length: from the 3rd to the 5th are 2 days, which are added to the new start. An
  // empty date is handed back without any reckoning.
  return date && addDays(date, daysBetween(old.date, old.endDate));
}

/** A new appointment with times is repeated on each working day. */
function daysOf({ allDay, date, until }: Draft, isNew: boolean): ISODate[] {
  // The form's hint, the search for clashes and `store` all take their days from here, so that the
  // number announced is the number made. A stored appointment, a whole day or an `until` not after
  // the start gives the one date.
  return isNew && !allDay && until > date ? workdays(date, until) : [date];
}

/** "24:00" is stored like this. */
const MIDNIGHT = "00:00";

/**
 * An empty text means no fault. Times are compared as text: 08:00 to 08:00 and 22:00 to 02:00 are
 * refused, 22:00 to 00:00 passes as an end at midnight. A missing end is allowed, and so is an
 * earlier one if the appointment has an end date.
 */
function check({ date, endDate, allDay, from, to }: Draft) {
  // Over several days the end may well be earlier in the day than the start.
  const endsBefore = !allDay && to && to <= from && to !== MIDNIGHT && !endDate;
  return {
    date: date ? "" : t("Bitte ein Datum angeben."),
    from: allDay || from ? "" : t("Bitte eine Uhrzeit angeben oder „ganztägig“ wählen."),
    to: endsBefore ? t("Das Ende liegt vor dem Beginn.") : "",
  };
}

// ---- What follows from a choice ----

/** What a site or a customer tells of an appointment, as far as nobody has typed something else. */
interface Proposal {
  title: string;
  place: string;
}

/**
 * Without a site both texts are empty, which `offer` takes as nothing to propose.
 */
function proposalOf(event: CalendarEvent): Proposal {
  const site = siteOf(event.siteId);
  return site ? { title: proposedTitle(event), place: address(site) } : { title: "", place: "" };
}

/**
 * Fills gaps only: customer, place and title given by the caller win over those of the site. An
 * empty text counts as a gap.
 */
function withSite(event: CalendarEvent): CalendarEvent {
  const site = siteOf(event.siteId);
  if (!site) return event;
  return {
    ...event,
    customerId: event.customerId || (site.customerId ?? ""),
    place: event.place || address(site),
    title: event.title || proposedTitle(event),
  };
}

// ---- The form ----

interface Props extends FormProps<Draft> {
  /** The days of a stored appointment as they were. */
  old: Span | undefined;
}

function Form({ draft, bind, faults, update, old }: Props) {
  const isNew = !old;
  const proposed = useRef<Proposal>(undefined);
  // Worked out at the first draw only. From then on it holds what was last proposed, so that
  // `offer` can tell a proposal from something typed.
  proposed.current ??= proposalOf(draft);
  const before = proposed.current;
  const offer = (proposal: Partial<Proposal>) => {
    for (const name of ["title", "place"] as const) {
      const text = proposal[name];
      // A text is replaced if it is empty or still the last proposal. After site A the title names
      // A, and choosing B makes it name B; a typed "Abnahme" stays. An empty proposal erases
      // nothing, so the texts remain when the site is taken away.
      if (!text || (draft[name].trim() && draft[name] !== before[name])) continue;
      draft[name] = text;
      before[name] = text;
    }
    // Needed even if no text was taken over, because the caller has already changed the site or
    // the customer in the draft.
    update();
  };
  const chooseSite = (id: string) => {
    // Must come before `proposalOf`, which reads the site from the draft.
    draft.siteId = id;
    const site = siteOf(id);
    // A site without a customer leaves the chosen one alone.
    if (site?.customerId) draft.customerId = site.customerId;
    offer(proposalOf(draft));
  };
  const chooseCustomer = (id: string) => {
    draft.customerId = id;
    const customer = byId(firm().customers, id);
    // Work is done where the site is, whoever pays for it.
    const isOpen = !draft.place.trim() || !proposalOf(draft).place;
    // The customer's address is offered if the place is empty or the site has none to give.
    // Otherwise the empty proposal just redraws the form.
    offer(customer && isOpen ? { place: address(customer) } : {});
  };
  const { allDay } = draft;
  const days = daysOf(draft, isNew).length;
  return (
    <div class="grid">
      <Field cls="c8" label={t("Titel")}>
        <TextInput
          {...bind("title")}
          placeholder={t("z. B. Einsatz Badsanierung, Aufmaß, Abnahme")}
        />
      </Field>
      <Field cls="c4" label={t("Art")}>
        <Select
          {...bind("kind")}
          choices={(Object.keys(EVENT_KINDS) as CalendarEvent["kind"][]).map((kind) => [
            kind,
            kindLabel(kind),
          ])}
        />
      </Field>
      <Field cls="c3" label={t("Datum")} error={faults.date}>
        <DateInput {...bind("date")} />
      </Field>
      {!allDay && (
        <>
          <Field cls="c2" label={t("Beginn")} error={faults.from}>
            <TimeInput {...bind("from")} />
          </Field>
          <Field cls="c2" label={t("Ende")} error={faults.to}>
            <TimeInput {...bind("to")} />
          </Field>
        </>
      )}
      {(isNew || allDay) && (
        <Field
          // The box for the whole day stays where it was ticked.
          cls={!allDay ? "c3" : isNew ? "c7" : "c4"}
          label={allDay ? t("Bis (mehrtägig)") : t("Wiederholen bis")}
          hint={t("optional")}
        >
          <DateInput {...bind("until")} value={untilOf(draft, old)} />
        </Field>
      )}
      <div class="c2 all-day">
        <Check
          checked={allDay}
          onChange={(isWhole) => {
            // The times stay in the draft until `tidy` clears them, so ticking the box and
            // unticking it again brings them back.
            draft.allDay = isWhole;
            update();
          }}
        >
          {t("ganztägig")}
        </Check>
      </div>
      {days > 1 && (
        <p class="c12 hint">
          {t(
            "Es werden {n} Termine angelegt – je Arbeitstag einer (ohne Wochenenden und Feiertage).",
            { n: days },
          )}
        </p>
      )}
      <Field cls="c6" label={t("Baustelle")}>
        <LateSelect
          name="siteId"
          value={draft.siteId}
          choices={siteOptions(draft.siteId)}
          onChange={chooseSite}
        />
      </Field>
      <Field cls="c6" label={t("Kunde")}>
        <CustomerSelect value={draft.customerId} onChange={chooseCustomer} />
      </Field>
      <Field cls="c12" label={t("Ort")}>
        <TextInput {...bind("place")} placeholder={t("Adresse oder Treffpunkt")} />
      </Field>
      <Crew draft={draft} old={old} update={update} />
      <Field cls="c12" label={t("Notizen")}>
        <GrowArea rows={2} {...bind("notes")} />
      </Field>
      {isFromFile(draft) && (
        <p class="c12 hint">
          {t(
            "Aus einer .ics-Datei importiert. Beim nächsten Import derselben Datei wird dieser Termin aktualisiert.",
          )}
        </p>
      )}
    </div>
  );
}

/** Who is free is looked up at every key. */
const MOST_TESTED = 62;

function Crew({ draft, old, update }: Pick<Props, "draft" | "old" | "update">) {
  // Keeps the ids of the first draw, so that unticking somebody doesn't change the list while the
  // dialog is open.
  const offered = useRef(draft.empIds);
  const people = staff(offered.current);
  // Tested with the end that would be stored, not with the one that stands in the draft.
  const tested = { ...draft, endDate: endOf(draft, old) };
  // Of a repetition over 200 working days only the first 62 are looked at, though all 200 are
  // made.
  const days = daysOf(draft, !old).slice(0, MOST_TESTED);
  // One person can have several clashes, each a line of the note below. Without a date, or for
  // somebody who isn't ticked, nothing is looked up.
  const found = people.flatMap((person) => {
    if (!draft.date || !draft.empIds.includes(person.id)) return [];
    return clashes(tested, person.id, days).map((text) => ({ person, text }));
  });
  return (
    <fieldset class="c12 event-crew">
      <legend>{t("Mitarbeiter")}</legend>
      {people.length === 0 && <p class="hint">{t("Noch keine Mitarbeiter angelegt.")}</p>}
      <div class="people">
        {people.map((person) => (
          <Check
            key={person.id}
            checked={draft.empIds.includes(person.id)}
            onChange={(isChosen) => {
              // Taken out first and then added at the end, so no id stands there twice. The list
              // is replaced rather than changed, because `offered` still holds the first one.
              const others = draft.empIds.filter((id) => id !== person.id);
              draft.empIds = isChosen ? [...others, person.id] : others;
              update();
            }}
          >
            {empName(person)}
            {found.some((clash) => clash.person === person) && (
              <span class="clash"> · {t("Konflikt")}</span>
            )}
          </Check>
        ))}
      </div>
      {found.length > 0 && (
        <Note kind="warn">
          {found.map(({ person, text }) => (
            <p key={person.id + text}>{`${withColon(empName(person))} ${text}`}</p>
          ))}
        </Note>
      )}
    </fieldset>
  );
}

// ---- What else can be done with it ----

function actions(event: CalendarEvent, after?: () => unknown): Action[] {
  const { id, siteId, customerId, date, from, to, notes, empIds, kind } = event;
  // Hours and reports are offered for work that has begun: today counts, tomorrow doesn't.
  const isWork = kind === "einsatz" && date <= todayISO();
  // What is being typed belongs to the appointment: it is stored first, or thrown away on purpose.
  const leave = (run: () => unknown) => async () => {
    // If the user stays in the dialog, or none is open, nothing is run.
    if (await topModal()?.leave()) run();
  };
  // The file can be had for any stored appointment. The report also needs the right to see
  // reports, the hours at least one employee.
  return [
    { label: ".ics", icon: "download", onClick: () => exportOne(id) },
    ...(isWork && canView("reports")
      ? [
          {
            label: t("Arbeitsbericht"),
            onClick: leave(() =>
              createReport({
                siteId,
                customerId,
                date,
                from,
                to,
                pause: suggestPause(from, to),
                work: notes,
                empIds,
              }),
            ),
          },
        ]
      : []),
    ...(isWork && firm().employees.length > 0
      ? [
          {
            label: t("Stunden erfassen"),
            onClick: leave(() =>
              logHours({ siteId, date, empIds, from, to, ...(after && { after }) }),
            ),
          },
        ]
      : []),
  ];
}

async function remove(
  { id, title }: CalendarEvent,
  close: Close,
  after?: () => unknown,
): Promise<void> {
  const isSure = await confirm({
    title: t("Termin löschen?"),
    text: title,
    ok: t("Löschen"),
    danger: true,
  });
  // The dialog of the appointment stays open when the question is answered with no.
  if (!isSure) return;
  const data = firm();
  // `after` comes last, when the appointment is gone from the data and the dialog is closed, so
  // the caller draws the new state.
  data.events = data.events.filter((event) => event.id !== id);
  save();
  close();
  after?.();
}
