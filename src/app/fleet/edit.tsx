// What a vehicle is: its kind, its name and its numbers.

import { storeIn } from "../../core/base/changes.ts";
import { trimmed } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { KIND, log, newVehicle, type Vehicle, type VehicleKind } from "../../core/fleet/vehicle.ts";
import { t } from "../base/i18n.ts";
import { type FormProps, recordDialog } from "../data/recordDialog.tsx";
import { Field, Seg, Select, TextInput } from "../ui/index.tsx";
import { staffChoices } from "./choices.ts";
import { mayManage, userName, vehicles } from "./records.ts";

/**
 * Without a vehicle it starts from a new one. It checks the right itself, so callers needn't, and
 * does nothing if the right is missing. The optional after is handed on to the dialog.
 */
export function edit(vehicle?: Vehicle, after?: (vehicle: Vehicle) => unknown): void {
  if (!mayManage()) return;
  recordDialog<Vehicle>({
    icon: "truck",
    title: vehicle ? t("Fahrzeug bearbeiten") : t("Neues Fahrzeug"),
    record: vehicle,
    draft: vehicle ?? newVehicle(),
    Form,
    tidy: trimmed,
    // An empty string means no fault. The key is the field's name, under which Form finds the
    // message in faults.name.
    check: ({ name }) => ({ name: name ? "" : t("Bitte eine Bezeichnung angeben.") }),
    // A new vehicle gets its first log entry before storeIn, so the entry is stored along with it.
    // If storeIn returns nothing, the result is undefined and neither unit nor time is set.
    store(entered, opened) {
      if (!opened) log(entered, userName(), "Erfasst");
      const stored = storeIn(vehicles(), entered, opened);
      if (!stored) return undefined;
      // Only fills a gap: a machine without a unit counts hours, while one that already has a unit
      // keeps it. This also applies when an existing vehicle is turned into a machine.
      if (stored.kind === "maschine") stored.meter.unit ||= "h";
      stored.updatedAt = Date.now();
      return stored;
    },
    after,
  });
}

function Form({ draft, bind, faults, update }: FormProps<Vehicle>) {
  // Only changes the example of a number plate, not what is accepted.
  const isSwiss = region.code() === "CH";
  return (
    <div class="grid">
      <div class="c12">
        <Seg<VehicleKind>
          label={t("Art")}
          value={draft.kind}
          choices={(Object.keys(KIND) as VehicleKind[]).map((value) => ({
            value,
            label: t(KIND[value]),
          }))}
          onChange={(kind) => {
            // Written to the draft by hand, since this control isn't bound by bind like the text
            // fields; update then has the form drawn again with the new kind.
            draft.kind = kind;
            update();
          }}
        />
      </div>
      <Field cls="c12" label={`${t("Bezeichnung")} *`} error={faults.name}>
        <TextInput
          {...bind("name")}
          autofocus
          placeholder={t("z. B. Transporter 2, Kipper 7,5 t, Minibagger 1,8 t")}
        />
      </Field>
      <Field cls="c6" label={t("Kontrollschild")}>
        <TextInput {...bind("plate")} example={isSwiss ? "FR 123 456" : "FR-AB 123"} />
      </Field>
      <Field cls="c6" label={t("Interne Nummer")}>
        <TextInput {...bind("internalNo")} />
      </Field>
      <Field cls="c6" label={t("Marke")}>
        <TextInput {...bind("brand")} />
      </Field>
      <Field cls="c6" label={t("Modell")}>
        <TextInput {...bind("model")} />
      </Field>
      <Field cls="c12" label={t("Verantwortlich (Fahrzeugpark)")}>
        <Select<string>
          {...bind("respId")}
          value={draft.respId ?? ""}
          choices={staffChoices(draft.respId)}
        />
      </Field>
    </div>
  );
}
