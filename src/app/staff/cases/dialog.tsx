// The dialog of one case: what has to be reported, what has been, and for accidents and illnesses what the insurer pays.

import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import {
  type CaseKind,
  type CheckPoint,
  caseInfo,
  type EmployeeCase,
  isUsual,
  newCase,
  officeFor,
  settled,
  storeCase,
} from "../../../core/staff/cases.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { save } from "../../data/session.ts";
import {
  Check,
  type Close,
  confirm,
  DateInput,
  Field,
  GrowArea,
  IconButton,
  type IconName,
  NumberInput,
  Select,
  TextInput,
} from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { mayChange } from "../dialog.tsx";
import { PortalButton, STATUS_CHOICES } from "../offices/marks.tsx";
import { offices } from "../offices/records.ts";
import { people } from "../people.ts";
import "./cases.css";

/**
 * Lets the office enter, change or delete one case of an employee. caseDialog prepares a draft and
 * gives it to recordDialog, which draws Form and gets the functions for tidying, storing and
 * removing. The fields work on the draft through bind, while the checklist changes it directly and
 * then calls update. On saving, tidy turns the draft into a plain case before store puts it into
 * the employee's record. Employees are looked up by id at the moment of writing, not kept from the
 * opening.
 */
export const CASE_ICONS: Record<CaseKind, IconName> = {
  eintritt: "plus",
  aenderung: "edit",
  austritt: "logout",
  unfall: "alert",
  krankheit: "shield",
};

/** `next` is the point that is being typed below the checklist. It counts, also without its button. */
type Draft = EmployeeCase & { next?: string };
type Props = FormProps<Draft>;

/** Opens a case, or begins one of a kind. */
export function caseDialog(employee: Employee, of: EmployeeCase | CaseKind): void {
  // Card and list call this without asking for the right in the case of existing entries, so the
  // check has to stand here.
  if (!mayChange()) return;
  const { id } = employee;
  // Stays undefined for a new case. That is how recordDialog is told that there is no record yet,
  // and why no removal is offered below.
  const entry = typeof of === "string" ? undefined : of;
  const draft = typeof of === "string" ? newCase(of) : of;
  recordDialog<Draft, EmployeeCase>({
    size: "lg",
    cls: "case-dialog",
    icon: CASE_ICONS[draft.kind],
    title: `${t(caseInfo(draft.kind).label)} · ${empName(employee)}`,
    record: entry,
    draft,
    Form,
    // A point that was typed but not added is taken over first; the other way round it would be
    // lost. Then next is cut off, as it belongs to the input and not to a stored case.
    tidy(draft) {
      addNext(draft);
      const { next, ...entered } = draft;
      return settled(entered);
    },
    // The employee is fetched from the current firm() when saving, so the case goes to the record
    // that is in place then, not to the object from which the dialog was opened.
    store: (entered, opened) => storeCase(byId(firm().employees, id), entered, opened),
    saved: t("Gespeichert."),
    remove: entry && ((close) => remove(id, entry.id, close)),
  });
}

/**
 * Nothing is touched unless the question is answered with yes; a no leaves the dialog open.
 */
async function remove(employeeId: string, id: string, close: Close): Promise<void> {
  const isSure = await confirm({
    title: t("Vorgang löschen?"),
    ok: t("Löschen"),
    danger: true,
  });
  // The right is asked for again, because it may have changed while the question stood open.
  if (!isSure || !mayChange()) return;
  const employee = byId(firm().employees, employeeId);
  // If the employee or his cases are gone by now, there is nothing to remove and nothing is saved,
  // but the dialog still closes.
  if (employee?.cases) {
    employee.cases = employee.cases.filter((entry) => entry.id !== id);
    // Set before save, so that the new time is stored together with the shortened list.
    employee.updatedAt = Date.now();
    save();
  }
  close();
}

function Form(props: Props) {
  const { draft, bind } = props;
  const { kind } = draft;
  // Accidents and illnesses are the two kinds for which an insurer pays. They get the allowance
  // fields and the hint about medical certificates; the other kinds get neither.
  const isPaid = kind === "unfall" || kind === "krankheit";
  // There may be no office for this kind, or one without a portal; the button is left out in both
  // cases.
  const office = officeFor(kind, offices());
  return (
    <div class="grid">
      <Field cls="c3" label={dateLabel(kind)}>
        <DateInput {...bind("date")} />
      </Field>
      <Field cls="c3" label={t("Frist")} hint={t("optional")}>
        <DateInput {...bind("due")} />
      </Field>
      <Field cls="c3" label={t("Verantwortlich")}>
        <SuggestInput {...bind("resp")} words={people()} />
      </Field>
      <Field cls="c3" label={t("Status")}>
        <Select {...bind("status")} choices={STATUS_CHOICES()} />
      </Field>
      {isPaid && <Allowances {...props} />}
      <Checklist {...props} />
      {office?.portal && (
        <div class="c12">
          <PortalButton office={office} />
        </div>
      )}
      <Field cls="c12" label={t("Notiz")}>
        <GrowArea rows={2} {...bind("note")} />
      </Field>
      {isPaid && (
        <p class="c12 hint">
          {t(
            "Arztzeugnisse legen Sie im Dossier unter „Arztzeugnisse“ ab – nur für berechtigte Personen sichtbar.",
          )}
        </p>
      )}
    </div>
  );
}

/**
 * The same field date means something else depending on the kind: the day of the accident, the
 * start of the absence, or for the other three the day of taking effect.
 */
function dateLabel(kind: CaseKind): string {
  if (kind === "unfall") return t("Unfalldatum");
  return kind === "krankheit" ? t("Beginn der Abwesenheit") : t("Datum des Inkrafttretens");
}

function Allowances({ draft, bind }: Props) {
  // Translates between the draft, where an amount not entered is an empty string, and the number
  // input, which works with 0. An empty draft value is shown as 0, and 0 goes back as an empty
  // string, while 1250.5 passes unchanged both ways. factsOf in the card relies on this: a cleared
  // amount disappears from the facts.
  const amount = (name: "expected" | "received") => {
    const { value, onChange } = bind(name);
    return {
      name,
      value: value || 0,
      onChange: (value: number) => onChange(value || ""),
      blank: 0 as const,
      most: 2,
    };
  };
  return (
    <>
      {draft.kind === "unfall" ? (
        <Field cls="c6" label={t("Schadennummer")}>
          <TextInput {...bind("ref")} />
        </Field>
      ) : (
        <>
          <Field cls="c3" label={t("Wartefrist (Tage)")}>
            <TextInput {...bind("waitDays")} inputMode="numeric" />
          </Field>
          <Field cls="c3" label={t("Meldedatum")}>
            <DateInput {...bind("reportedAt")} />
          </Field>
        </>
      )}
      <Field cls="c3" label={t("Erwartete Taggelder")}>
        <NumberInput {...amount("expected")} />
      </Field>
      <Field cls="c3" label={t("Erhaltene Taggelder")}>
        <NumberInput {...amount("received")} />
      </Field>
      <Field cls="c6" label={t("Entschädigte Zeiträume")}>
        <TextInput {...bind("periods")} placeholder={t("z. B. 03.11.–30.11.2026")} />
      </Field>
      {draft.kind === "krankheit" && (
        <Field cls="c6" label={t("Fehlende Unterlagen")}>
          <TextInput {...bind("missing")} />
        </Field>
      )}
      <div class={draft.kind === "unfall" ? "c6 beside" : "c12"}>
        <Check checked={draft.accounting} onChange={bind("accounting").onChange}>
          {t("Abrechnung an die Buchhaltung übermittelt")}
        </Check>
      </div>
    </>
  );
}

// ---- The checklist ----

function Checklist({ draft, bind, update }: Props) {
  // Changes the point inside the draft's own list, which bind does not notice, so update has to
  // follow. The date exists only while the point is done: unticking deletes it, and ticking again
  // sets today's date, not the earlier one.
  const tick = (point: CheckPoint, done: boolean) => {
    point.done = done;
    if (done) point.at = todayISO();
    else delete point.at;
    update();
  };
  // Shared by the button and the Enter key. addNext changes the draft in place, so here too update
  // is what brings the new point onto the screen.
  const add = () => {
    addNext(draft);
    update();
  };
  return (
    <section class="c12">
      <h3>{t("Checkliste")}</h3>
      <ul class="checklist">
        {draft.checklist.map((point, i) => (
          <li key={i}>
            <Check checked={point.done} onChange={(done) => tick(point, done)}>
              {isUsual(point.label) ? t(point.label) : point.label}
              {point.done && point.at && <small>{fmtDate(point.at)}</small>}
            </Check>
          </li>
        ))}
      </ul>
      <div class="add-point">
        <TextInput
          {...bind("next")}
          cls="input-sm"
          aria-label={t("Weiterer Punkt …")}
          placeholder={t("Weiterer Punkt …")}
          onKeyDown={(event) => {
            // While a text is still being composed, as with Japanese input, Enter confirms the
            // composition and must not add a half-written point.
            if (event.key !== "Enter" || event.isComposing) return;
            // Keeps the browser from its own reaction to Enter, which in a form would be to submit
            // it.
            event.preventDefault();
            add();
          }}
        />
        <IconButton icon="plus" cls="btn-secondary btn-sm" label={t("Hinzufügen")} onClick={add} />
      </div>
    </section>
  );
}

/**
 * Moves the typed text into the checklist as an open point. " Pensionskasse " is added as
 * "Pensionskasse"; blanks alone or no text add nothing. next is deleted in each case, so that
 * calling this from add and later from tidy does not enter the same point twice.
 */
function addNext(draft: Draft): void {
  const label = draft.next?.trim();
  if (label) draft.checklist.push({ label, done: false });
  delete draft.next;
}
