// Appointments as files for other calendar programs and phones, and theirs for the firm.

import { addDays, fmtDate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { fileSafe, joined } from "../../../core/base/text.ts";
import { Failure } from "../../../core/failures.ts";
import { type CalendarEvent, EVENT_KINDS, lastDay } from "../../../core/sites/event.ts";
import {
  type Assignment,
  isOwnFile,
  matcher,
  takeIn,
  toIcs as toEntry,
} from "../../../core/sites/exchange.ts";
import { build, type IcsEntry, type Occurrence, parse } from "../../../core/sites/ics/index.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView, flush, save } from "../../data/session.ts";
import { exportFile } from "../../sales/delivery/index.ts";
import {
  Badge,
  Check,
  type Close,
  Field,
  modal,
  pickFile,
  Seg,
  Select,
  toast,
} from "../../ui/index.tsx";
import { siteOptions, staff } from "../fields.tsx";
import { kept } from "./view.ts";
import { kindLabel, timeLabel, titleOf } from "./words.tsx";

// ---- Out ----

export function toIcs(event: CalendarEvent): IcsEntry {
  return toEntry(event, firm());
}

export async function saveIcs(events: readonly CalendarEvent[], name: string): Promise<void> {
  // The calendar in the file bears the name of the firm, or a fixed one if the firm has none yet.
  const text = build(events.map(toIcs), { name: firm().settings.company.name || "Pelmor" });
  await exportFile(name, text, "text/calendar;charset=utf-8");
}

/** As it is stored by now, without what is being typed. */
export async function exportOne(id: string): Promise<void> {
  // Looked up by its id at the moment of the click, because it may have been deleted since the
  // dialog was opened. Then the export fails with a `Failure` instead of writing an empty file.
  const event = byId(firm().events, id);
  if (!event) throw new Failure("record:gone");
  await saveIcs([event], `Termin_${fileSafe(event.title || "Pelmor")}_${event.date}.ics`);
}

export function exportDialog(): void {
  // The calendar may still look for somebody who is gone.
  const emp = byId(firm().employees, kept.emp)?.id ?? "";
  // The choice lives in this closure, not in a component. That is why each handler changes it and
  // then calls `dialog.update()`.
  const chosen = { since: "today" as "today" | "all", emp };
  // Used for the number shown and for the export, so both follow the same filter. The last day
  // decides: what began yesterday and ends tomorrow still counts as "from today".
  const found = () =>
    firm().events.filter(
      (event) =>
        (chosen.since === "all" || lastDay(event) >= todayISO()) &&
        (!chosen.emp || event.empIds.includes(chosen.emp)),
    );
  const store = async (close: Close) => {
    const events = found();
    // Returns without closing, so that another choice can be made at once.
    if (events.length === 0)
      return void toast(t("Keine Termine für diese Auswahl."), { kind: "err" });
    const person = byId(firm().employees, chosen.emp);
    const name = joined("_", "Pelmor_Termine", person && fileSafe(empName(person)), todayISO());
    // Closed only after the file has been handed over; if that throws, the dialog stays with its
    // choice.
    await saveIcs(events, `${name}.ics`);
    close();
  };
  const dialog = modal({
    title: t("Termine exportieren (.ics)"),
    cls: "ics-dialog",
    isLive: true,
    // A function, so that each update reads `chosen` again and counts anew.
    body: () => (
      <div class="grid">
        <p class="c12">
          {t(
            "Die Datei öffnen Sie in Outlook (Datei → Öffnen und exportieren → Importieren), in Google Kalender (Einstellungen → Importieren) oder per E-Mail auf dem Handy.",
          )}
        </p>
        <div class="field c7">
          <span class="label">{t("Zeitraum")}</span>
          <Seg
            label={t("Zeitraum")}
            value={chosen.since}
            choices={[
              { value: "today", label: t("ab heute") },
              { value: "all", label: t("alle Termine") },
            ]}
            onChange={(since) => {
              chosen.since = since as "today" | "all";
              dialog.update();
            }}
          />
        </div>
        <Field cls="c5" label={t("Mitarbeiter")}>
          <Select
            value={chosen.emp}
            choices={[["", t("Alle Mitarbeiter")], ...people([chosen.emp])]}
            onChange={(emp) => {
              chosen.emp = emp;
              dialog.update();
            }}
          />
        </Field>
        <p class="c12 hint">{tn(found().length, "{n} Termin", "{n} Termine")}</p>
      </div>
    ),
    actions: [
      { label: t("Abbrechen") },
      { label: t("Exportieren"), cls: "btn-primary", icon: "download", onClick: store },
    ],
  });
}

/**
 * Pairs of id and name as `Select` wants them. The ids in `chosen` are passed to `staff` along
 * with the request; the import has nobody chosen beforehand and passes none.
 */
function people(chosen: readonly string[] = []): [id: string, name: string][] {
  return staff(chosen).map((person) => [person.id, empName(person)]);
}

// ---- In ----

export async function importIcs(after?: () => unknown): Promise<void> {
  if (!canView("calendar")) return;
  const file = await pickFile(".ics,text/calendar");
  // Nothing was picked, so there is nothing to report.
  if (!file) return;
  let text: string;
  try {
    text = await file.text();
  } catch {
    toast(t("Die Datei konnte nicht gelesen werden."), { kind: "err" });
    return;
  }
  // A quick look for the opening line of a calendar, in capitals or not, so that a wrong file is
  // refused before a dialog opens. The reading itself is done by `parse`.
  if (!/BEGIN:VCALENDAR/i.test(text)) {
    toast(t("Das ist keine Kalenderdatei (.ics)."), { kind: "err" });
    return;
  }
  importDialog(file.name, text, after);
}

/**
 * In days, a little over 13 months. The preview names these 13 months in its text, so both have to
 * be changed together.
 */
const AHEAD = 400;

function importDialog(name: string, text: string, after?: () => unknown): void {
  // Goes to `takeIn` as the assignment for all appointments of the file; `hasPast` matters only
  // for reading them.
  const chosen: Assignment & { hasPast: boolean } = {
    kind: "intern",
    siteId: "",
    empId: "",
    hasPast: false,
  };
  // The window ends 400 days from today, which also gives a series without an end a last day. It
  // begins today, or at the earliest date that can be written if past appointments are wanted.
  const read = () =>
    parse(text, {
      from: chosen.hasPast ? "0000-01-01" : todayISO(),
      until: addDays(todayISO(), AHEAD),
    });
  // Kept between redraws, so that the file isn't parsed again at every choice.
  let items = read();
  const change = (choice: Partial<typeof chosen>) => {
    Object.assign(chosen, choice);
    // Only this choice changes what is found; kind, site and employee are applied when storing.
    // The test asks for the key and not its value, because unticking the box sends `false` and
    // must read anew as well.
    if ("hasPast" in choice) items = read();
    dialog.update();
  };
  const store = async (close: Close) => {
    // The dialog stays open here, so that past appointments can still be ticked.
    if (items.length === 0) return void toast(t("Keine Termine zum Importieren."), { kind: "err" });
    // Takes exactly the items that the preview was drawn from, with the choice as it stands now.
    const { added, updated } = takeIn(items, chosen, firm(), isOwnFile(text));
    save();
    close();
    after?.();
    // The dialog is closed and the caller's screen renewed without waiting for storage. Success is
    // announced only once `flush` has confirmed it.
    if (await flush()) toast(t("{a} Termine neu, {b} aktualisiert.", { a: added, b: updated }));
  };
  const dialog = modal({
    title: t("Termine importieren"),
    size: "lg",
    cls: "ics-dialog",
    isLive: true,
    body: () => (
      <>
        <p class="file-name">{name}</p>
        <div class="grid">
          <Field cls="c4" label={t("Art")}>
            <Select
              value={chosen.kind}
              choices={(Object.keys(EVENT_KINDS) as CalendarEvent["kind"][]).map((kind) => [
                kind,
                kindLabel(kind),
              ])}
              onChange={(kind) => change({ kind })}
            />
          </Field>
          <Field cls="c4" label={t("Mitarbeiter zuordnen")}>
            <Select
              value={chosen.empId}
              choices={[["", t("— keiner —")], ...people()]}
              onChange={(empId) => change({ empId })}
            />
          </Field>
          <Field cls="c4" label={t("Baustelle")}>
            <Select
              value={chosen.siteId}
              choices={siteOptions()}
              onChange={(siteId) => change({ siteId })}
            />
          </Field>
          <div class="c12">
            <Check checked={chosen.hasPast} onChange={(hasPast) => change({ hasPast })}>
              {t("Auch vergangene Termine übernehmen")}
            </Check>
          </div>
        </div>
        <Preview items={items} />
      </>
    ),
    actions: [
      { label: t("Abbrechen") },
      { label: t("Importieren"), cls: "btn-primary", icon: "upload", onClick: store },
    ],
  });
}

/**
 * Limits the rows, not the import: of 30 appointments 12 are listed, the hint names 18 more, and
 * all 30 are taken in.
 */
const MOST_SHOWN = 12;

function Preview({ items }: { items: readonly Occurrence[] }) {
  // Compares with the firm's appointments as they are at this draw. The same `find` counts the
  // known ones and marks their rows.
  const { find } = matcher(firm().events);
  // Of 20 items with 5 known ones, the text says 15 new and 5 already there. Occurrences of one
  // series share a uid, which is why the key of a row adds the date.
  const known = items.filter(find).length;
  return (
    <>
      <p class="found-events">
        <b>{tn(items.length, "{n} Termin gefunden", "{n} Termine gefunden")}</b>{" "}
        {t("{a} neu, {b} schon vorhanden (werden aktualisiert).", {
          a: items.length - known,
          b: known,
        })}{" "}
        {items.some(({ series }) => series) &&
          t("Serien wurden in einzelne Termine aufgelöst (bis 13 Monate im Voraus).")}
      </p>
      {items.length > 0 && (
        <table class="table">
          <colgroup>
            <col class="day" />
            <col class="time" />
            <col />
            <col />
          </colgroup>
          <thead>
            <tr>
              <th>{t("Datum")}</th>
              <th>{t("Zeit")}</th>
              <th>{t("Titel")}</th>
              <th>{t("Ort")}</th>
            </tr>
          </thead>
          <tbody>
            {items.slice(0, MOST_SHOWN).map((item) => (
              <tr key={item.uid + item.date}>
                <td>{joined(" – ", fmtDate(item.date), fmtDate(item.endDate))}</td>
                <td>{timeLabel(item)}</td>
                <td title={item.title}>
                  {find(item) && <Badge tone="gray">{t("vorhanden")}</Badge>} {titleOf(item)}
                </td>
                <td title={item.location}>{item.location}</td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
      {items.length > MOST_SHOWN && (
        <p class="hint">{t("… und {n} weitere", { n: items.length - MOST_SHOWN })}</p>
      )}
    </>
  );
}
