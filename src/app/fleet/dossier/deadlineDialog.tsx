// One deadline. When it is done, the next one is offered.

import { fmtDate } from "../../../core/base/dates.ts";
import { cur } from "../../../core/base/money.ts";
import { byId, clone, trimmed } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import {
  DEADLINE_STATUS,
  type DeadlineKind,
  DL,
  DL_HINT,
  deadlineName,
  newDeadline,
  nextDeadline,
  REMINDERS,
  storeDeadline,
  type VehicleDeadline,
} from "../../../core/fleet/deadline.ts";
import { folderOf, hasMeter, meterUnit, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import type { FormProps } from "../../data/recordDialog.tsx";
import * as files from "../../files/index.ts";
import { WithUnit } from "../../sites/fields.tsx";
import { people } from "../../staff/people.ts";
import {
  type Close,
  confirm,
  DateInput,
  Field,
  NumberInput,
  Seg,
  Select,
  TextInput,
  TimeInput,
} from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { change, userName, vehicleOf, write } from "../records.ts";
import { attach, FilesField, keepFiles, type WithFiles } from "./attached.tsx";
import { PartFields, partDialog } from "./partDialog.tsx";

/**
 * The deadline with the receipt that is picked but not stored yet. Only the dialog knows picked;
 * it is split off before the record is written.
 */
type Draft = WithFiles<VehicleDeadline>;

/** `proposal` is what a new one begins with. */
export function deadline(
  vehicle: Vehicle,
  existing?: VehicleDeadline,
  proposal: VehicleDeadline = newDeadline(),
): void {
  // The state at opening, copied before anything is entered. It goes to storeDeadline together
  // with the new values.
  const opened = existing && clone(existing);
  // The second type is what storeDeadline returns when it has stored something. That is more than
  // the record: after also learns from it whether the deadline was just done.
  partDialog<Draft, NonNullable<ReturnType<typeof storeDeadline>>>({
    icon: "bell",
    title: `${existing ? t("Frist") : t("Frist erfassen")} · ${vehicle.name}`,
    draft: { ...(existing ?? proposal), picked: [] },
    Form: (props) => <Form {...props} vehicle={vehicle} />,
    tidy: trimmed,
    // One of the two is enough, and a meter reading of 0 or "" counts as none. The fault stands at
    // the date in either case, because the field for the meter is missing for vehicles without
    // one.
    check: ({ date, meterAt }) => ({
      date: date || meterAt ? "" : t("Bitte ein Datum oder einen Zählerstand angeben."),
    }),
    async store({ picked, ...entered }) {
      // Made from the values as entered, so a receipt is named after the new kind and date, not
      // after those from before the edit.
      const title = joined(" ", deadlineName(entered), fmtDate(entered.date));
      const added: StoredFile[] = [];
      for (const file of picked) {
        // A failure isn't caught here, unlike with the photos of a damage: it ends the storing
        // before write is reached, and the deadline isn't saved without its receipt.
        added.push(await files.add(folderOf(vehicle), file, { cat: "wartung", title }));
      }
      return keepFiles(added, () =>
        write(vehicle.id, (vehicle) => {
          // Has to run before storeDeadline, which takes the record with its docs. It adds to the
          // files the vehicle has now, not to those from the time of opening.
          attach(vehicle.deadlines, entered, added);
          return storeDeadline(vehicle, entered, opened, userName());
        }),
      );
    },
    // When the last change has completed the deadline, the next one is offered. Its dialog is this
    // same one, so the offer comes again when that one is done.
    after: ({ deadline, isJustDone }) => isJustDone && offerNext(vehicle.id, deadline),
    remove: existing && ((close) => remove(vehicle.id, existing.id, close)),
  });
}

/**
 * The next deadline is only a proposal in a new dialog. Nothing is stored until the user saves it
 * there, and closing it leaves the vehicle as it was.
 */
async function offerNext(vehicleId: string, done: VehicleDeadline): Promise<void> {
  const isWanted = await confirm({
    title: t("Nächste Frist erfassen?"),
    text: t("Gleiche Art, ein Jahr später – Sie können das Datum anpassen."),
    ok: t("Erfassen"),
  });
  // Looked up after the answer, because the vehicle may have changed or gone while the question
  // was open. If it is gone, the wish is dropped silently.
  const vehicle = vehicleOf(vehicleId);
  if (isWanted && vehicle) deadline(vehicle, undefined, nextDeadline(done));
}

/**
 * Offered only for a deadline that exists already. The order matters: note the files, take out the
 * record, close, then remove the files.
 */
async function remove(vehicleId: string, id: string, close: Close): Promise<void> {
  // Read before the record is taken out, since afterwards nothing leads to its files any more. A
  // missing vehicle or deadline gives an empty list.
  const docs = byId(vehicleOf(vehicleId)?.deadlines, id)?.docs ?? [];
  change(vehicleId, (vehicle) => {
    vehicle.deadlines = vehicle.deadlines.filter((deadline) => deadline.id !== id);
  });
  // Closes before the files are removed, so the dialog doesn't wait for them. The deadline is gone
  // by then, even if removing a file fails.
  close();
  for (const file of docs) await files.remove(file);
}

/**
 * The hint below the name follows the chosen kind. Meter and costs are stored as "" when empty,
 * while the number fields work with 0, so both are converted on the way in and out. That is also
 * why check sees a cleared meter reading as missing.
 */
function Form({ draft, bind, faults, update, vehicle }: FormProps<Draft> & { vehicle: Vehicle }) {
  const { remind, status } = draft;
  // The deadline's own value is added, or the field would have no choice for one that isn't among
  // REMINDERS; the Set drops it if it is. Sorting needs the comparison by number, as the default
  // compares text and would put 14 before 7.
  const reminders = [...new Set([...REMINDERS, remind])].sort((a, b) => a - b);
  const kinds = Object.keys(DL) as DeadlineKind[];
  return (
    <>
      <PartFields>
        <Field cls="c6" label={t("Art")}>
          <Select {...bind("kind")} choices={kinds.map((kind) => [kind, t(DL[kind])])} />
        </Field>
        <Field cls="c6" label={t("Bezeichnung")}>
          <TextInput {...bind("label")} placeholder={t("z. B. Kündigungsfrist Police")} />
        </Field>
        <p class="hint c12 below-field">{t(DL_HINT[draft.kind])}</p>
        <Field cls="c3" label={t("Datum")} error={faults.date}>
          <DateInput {...bind("date")} />
        </Field>
        <Field cls="c3" label={t("Uhrzeit")} hint={t("optional")}>
          <TimeInput {...bind("time")} />
        </Field>
        {hasMeter(vehicle) && (
          <Field cls="c6" label={t("oder bei Zählerstand ({u})", { u: meterUnit(vehicle) })}>
            <NumberInput
              name="meterAt"
              blank={0}
              value={draft.meterAt || 0}
              onChange={(value) => bind("meterAt").onChange(value || "")}
            />
          </Field>
        )}
        <Field cls="c6" label={t("Verantwortlich")}>
          <SuggestInput {...bind("resp")} words={people()} />
        </Field>
        <Field cls="c6" label={t("Erinnern")}>
          <Select
            {...bind("remind")}
            choices={reminders.map((n) => [n, t("{n} Tage vorher", { n })])}
          />
        </Field>
        <Field cls="c12" label={t("Notiz")}>
          <TextInput
            {...bind("note")}
            placeholder={t("z. B. Werkstatt, Arbeiten, Lagerort der Reifen")}
          />
        </Field>
        <div class="field c6">
          <span class="label">{t("Status")}</span>
          <Seg<VehicleDeadline["status"]>
            label={t("Status")}
            value={status}
            choices={(Object.keys(DEADLINE_STATUS) as VehicleDeadline["status"][]).map((value) => ({
              value,
              label: t(DEADLINE_STATUS[value]),
            }))}
            onChange={bind("status").onChange}
          />
        </div>
        <Field cls="c6" label={t("Kosten")} hint={t("optional")}>
          <WithUnit unit={cur()}>
            <NumberInput
              name="cost"
              most={2}
              blank={0}
              value={draft.cost || 0}
              onChange={(value) => bind("cost").onChange(value || "")}
            />
          </WithUnit>
        </Field>
      </PartFields>
      <FilesField
        label={t("Beleg")}
        accept="application/pdf,image/*"
        draft={draft}
        update={update}
      />
    </>
  );
}
