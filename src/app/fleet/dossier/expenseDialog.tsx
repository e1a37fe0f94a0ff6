// A receipt is told once and not changed any more.

import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import { cur, toCents } from "../../../core/base/money.ts";
import { trimmed } from "../../../core/base/records.ts";
import { addExpense, EXP, type Expense, newExpense } from "../../../core/fleet/expense.ts";
import { folderOf, hasMeter, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { t } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import * as files from "../../files/index.ts";
import { DateInput, Field, NumberInput, Seg, Select, TextInput } from "../../ui/index.tsx";
import { siteChoices, staffChoices } from "../choices.ts";
import { mayChange, userName, write } from "../records.ts";
import { FilesField, keepFiles, type WithFiles } from "./attached.tsx";
import { meterLabel } from "./handover.tsx";

/**
 * Records one expense of a vehicle through a dialog, with its files. `expense` starts from a blank
 * record plus `picked`, the files chosen so far, and `Form` edits that draft in place through its
 * bindings. On saving, `tidy` evens out the values, `check` asks for an amount, and `store`
 * uploads the files before it writes the record to the vehicle. `picked` lives only in the draft:
 * `store` splits it off, and the record keeps the entries in `docs` instead.
 */
type Draft = WithFiles<Expense>;

export function expense(vehicle: Vehicle): void {
  // Without the right to change records the dialog doesn't open at all.
  if (!mayChange()) return;
  recordDialog<Draft, Expense>({
    icon: "receipt",
    title: `${t("Beleg hinzufügen")} · ${vehicle.name}`,
    draft: { ...newExpense(userName()), picked: [] },
    Form: (props) => <Form {...props} vehicle={vehicle} />,
    // A cleared date becomes today. The amount goes to cents and back, so no fraction of a cent is
    // stored. The quantity is emptied for "andere", because the form hides that field but the
    // draft still holds what was typed under another kind: 40 litres entered before the switch
    // would otherwise stay on the receipt.
    tidy: (draft) => ({
      ...trimmed(draft),
      date: draft.date || todayISO(),
      amount: toCents(draft.amount) / 100,
      qty: draft.kind === "andere" ? "" : draft.qty,
    }),
    // An amount of 0 counts as not given.
    check: ({ amount }) => ({ amount: amount ? "" : t("Bitte den Betrag angeben.") }),
    async store({ picked, ...entered }) {
      const title = `${t(EXP[entered.kind])} ${fmtDate(entered.date)}`;
      const folder = `${folderOf(vehicle)}/Belege`;
      // One file after the other, so `docs` keeps the order in which they were picked. If an
      // upload fails, the loop ends there and the vehicle has not been written yet.
      for (const file of picked) {
        entered.docs.push(await files.add(folder, file, { cat: "beleg", title }));
      }
      // The write is handed over as a function, so that it runs under the care of `keepFiles`,
      // together with the list of files that depend on it.
      return keepFiles(entered.docs, () =>
        write(vehicle.id, (vehicle) => {
          // This `vehicle` is the one `write` hands in, not the one the dialog was opened with;
          // the receipt has to go onto this one to be stored.
          addExpense(vehicle, entered);
          return entered;
        }),
      );
    },
    saved: t("Beleg gespeichert."),
  });
}

/**
 * The kind decides what is asked: "laden" wants kWh, "andere" no quantity, the others litres. A
 * meter reading is asked only if the vehicle has a meter.
 */
function Form({ draft, bind, faults, update, vehicle }: FormProps<Draft> & { vehicle: Vehicle }) {
  const { kind } = draft;
  // Quantity and meter are stored as an empty string when not given, but the input works with
  // numbers. This translates both ways: "" is shown as 0, which counts as blank, and a 0 from the
  // input is stored as "" again, while 42 stays 42.
  const figure = (name: "qty" | "meter") => ({
    name,
    blank: 0 as const,
    value: draft[name] || 0,
    onChange: (value: number) => bind(name).onChange(value || ""),
  });
  return (
    <div class="grid">
      <div class="c12">
        <Seg<Expense["kind"]>
          label={t("Art")}
          value={kind}
          choices={(Object.keys(EXP) as Expense["kind"][]).map((value) => ({
            value,
            label: t(EXP[value]),
          }))}
          onChange={bind("kind").onChange}
        />
      </div>
      <Field cls="c3" label={t("Datum")}>
        <DateInput {...bind("date")} />
      </Field>
      <Field cls="c3" label={`${t("Betrag")} (${cur()})`} error={faults.amount}>
        <NumberInput {...bind("amount")} autofocus least={2} blank={0} />
      </Field>
      {kind !== "andere" && (
        <Field cls="c3" label={kind === "laden" ? t("Menge (kWh)") : t("Menge (Liter)")}>
          <NumberInput {...figure("qty")} />
        </Field>
      )}
      {hasMeter(vehicle) && (
        <Field cls="c3" label={meterLabel(vehicle)}>
          <NumberInput {...figure("meter")} />
        </Field>
      )}
      <Field cls="c6" label={t("Baustelle")} hint={t("optional")}>
        <Select {...bind("siteId")} choices={siteChoices()} />
      </Field>
      <Field cls="c6" label={t("Person")}>
        <Select {...bind("empId")} choices={staffChoices()} />
      </Field>
      <FilesField
        label={t("Foto oder Datei des Belegs")}
        accept="application/pdf,image/*"
        draft={draft}
        update={update}
      />
      <Field cls="c12" label={t("Notiz")}>
        <TextInput {...bind("note")} />
      </Field>
    </div>
  );
}
