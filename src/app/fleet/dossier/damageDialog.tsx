// What is broken, and whether the vehicle can still be used. Whoever doesn't manage the vehicles reports, and no more.

import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import { byId, clone, trimmed } from "../../../core/base/records.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { type Damage, DMG, isOpen, newDamage, storeDamage } from "../../../core/fleet/damage.ts";
import { folderOf, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { t, tn } from "../../base/i18n.ts";
import type { FormProps } from "../../data/recordDialog.tsx";
import * as files from "../../files/index.ts";
import {
  confirm,
  DateInput,
  Field,
  GrowArea,
  Select,
  TextInput,
  tellFailure,
} from "../../ui/index.tsx";
import { manage, mayManage, userName, vehicleOf, write } from "../records.ts";
import { attach, FilesField, keepFiles, type WithFiles } from "./attached.tsx";
import { PartFields, partDialog } from "./partDialog.tsx";

/**
 * The picked files live only in the dialog. Storing splits them off and puts the stored files into
 * docs.
 */
type Draft = WithFiles<Damage>;

/**
 * Without existing a new report begins in the user's name. Saving runs in a fixed order: store the
 * photos, write the report, then ask about the vehicle if the report was closed by it.
 */
export function damage(vehicle: Vehicle, existing?: Damage): void {
  // Copied before anything is entered, so storeDamage receives the report as it was at opening
  // beside what is entered now.
  const opened = existing && clone(existing);
  // Set while storing and read in after, which gets only the stored report and couldn't tell what
  // it was before.
  let wasOpen = false;
  partDialog<Draft, Damage>({
    icon: "alert",
    title: `${existing ? t("Meldung") : t("Problem melden")} · ${vehicle.name}`,
    draft: { ...(existing ?? newDamage(userName())), picked: [] },
    Form,
    // An emptied date becomes today, so a report is never stored without one. The photos need this
    // too, as their title contains the date.
    tidy: (draft) => ({ ...trimmed(draft), date: draft.date || todayISO() }),
    check: ({ text }) => ({ text: text ? "" : t("Bitte beschreiben, was passiert ist.") }),
    async store({ picked, ...entered }) {
      // Has to come before write: its callback runs without waiting, and the report can only list
      // files that exist already. If the write yields nothing, keepFiles removes them again.
      const added = await addPhotos(vehicle, picked, entered.date);
      return keepFiles(added, () =>
        write(vehicle.id, (vehicle) => {
          // Must be read before storeDamage changes the vehicle. A new report isn't found here, so
          // wasOpen stays false and saving it asks nothing, even if it is entered as settled at
          // once.
          const before = byId(vehicle.damages, entered.id);
          wasOpen = before !== undefined && isOpen(before);
          // Sets the docs of entered, so it has to run before storeDamage takes them over.
          attach(vehicle.damages, entered, added);
          return storeDamage(vehicle, entered, opened, userName());
        }),
      );
    },
    saved: t("Gespeichert."),
    // Asks only at the step from open to settled. Saving a settled report once more finds wasOpen
    // false and stays quiet.
    after: (stored) => wasOpen && !isOpen(stored) && offerReturn(vehicle.id),
  });
}

/** One that can't be stored keeps neither the others nor the report. */
async function addPhotos(vehicle: Vehicle, picked: File[], date: string): Promise<StoredFile[]> {
  const title = `${t("Schaden")} ${fmtDate(date)}`;
  const added: StoredFile[] = [];
  // One after the other, so the photos keep the order in which they were picked.
  for (const file of picked) {
    try {
      added.push(await files.add(`${folderOf(vehicle)}/Schaeden`, file, { cat: "foto", title }));
    } catch (error) {
      // The message names the file that failed. The loop goes on, and the result holds only what
      // could be stored.
      tellFailure(error, file.name);
    }
  }
  return added;
}

async function offerReturn(vehicleId: string): Promise<void> {
  // Looked up anew, as the vehicle was just written. If it is gone or has any status but "ausser",
  // there is nothing to ask.
  if (vehicleOf(vehicleId)?.status !== "ausser") return;
  const isBack = await confirm({
    title: t("Wieder in Betrieb nehmen?"),
    text: t("Die Reparatur ist erledigt. Soll das Fahrzeug wieder als verfügbar gelten?"),
    ok: t("Ja, in Betrieb"),
  });
  if (!isBack) return;
  // The answer may take a while, so the change is made on the vehicle that manage hands over and
  // not on one read before the question.
  manage(vehicleId, (vehicle) => {
    vehicle.status = "";
  });
}

/**
 * Whoever doesn't manage the vehicles sees date, place, description and photos. The other values
 * stay in the draft unseen and are stored as they came from the new or the existing report. The
 * choice for usable works with "ja" and "nein", and turns them back into a boolean before it
 * reaches the draft.
 */
function Form({ draft, bind, faults, update }: FormProps<Draft>) {
  const { docs, usable } = draft;
  const states = Object.keys(DMG) as Damage["status"][];
  return (
    <>
      <PartFields>
        <Field cls="c3" label={t("Datum")}>
          <DateInput {...bind("date")} />
        </Field>
        <Field cls="c9" label={t("Ort")}>
          <TextInput {...bind("place")} />
        </Field>
        <Field cls="c12" label={t("Beschreibung")} error={faults.text}>
          <GrowArea {...bind("text")} rows={3} autofocus />
        </Field>
        {mayManage() && (
          <>
            <Field cls="c6" label={t("Einsatzfähig")}>
              <Select
                value={usable ? "ja" : "nein"}
                choices={[
                  ["ja", t("Ja, bleibt einsatzfähig")],
                  ["nein", t("Nein, ausser Betrieb setzen")],
                ]}
                onChange={(choice) => bind("usable").onChange(choice === "ja")}
              />
            </Field>
            <Field cls="c6" label={t("Status")}>
              <Select {...bind("status")} choices={states.map((key) => [key, t(DMG[key].label)])} />
            </Field>
            <Field cls="c6" label={t("Reparatur")}>
              <TextInput {...bind("repair")} placeholder={t("Werkstatt, Termin, Kosten")} />
            </Field>
            <Field cls="c6" label={t("Schadenreferenz")}>
              <TextInput {...bind("ref")} />
            </Field>
          </>
        )}
      </PartFields>
      <FilesField
        label={
          docs.length > 0
            ? `${t("Fotos")} · ${tn(docs.length, "{n} Foto abgelegt", "{n} Fotos abgelegt")}`
            : t("Fotos")
        }
        accept="image/*"
        isMultiple
        draft={draft}
        update={update}
      />
    </>
  );
}
