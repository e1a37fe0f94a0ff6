// The dialog that makes a new employee or changes one.

import { fmtNum } from "../../core/base/money.ts";
import { trimmed } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { type Employee, newEmployee } from "../../core/staff/employee.ts";
import { storeEmployee } from "../../core/staff/employees.ts";
import { TAX_CLASSES } from "../../core/staff/month.ts";
import { t } from "../base/i18n.ts";
import { canView, isAdmin, readOnly } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { type Faults, type FormProps, recordDialog } from "../data/recordDialog.tsx";
import { useTown } from "../data/town.ts";
import { DateInput, Field, GrowArea, NumberInput, Select, TextInput } from "../ui/index.tsx";

/**
 * Both conditions must hold: the role may view the staff, and nothing is read-only. `edit` asks
 * this before it opens the dialog and `change` in fields.tsx before it writes, so the dialog and
 * the dossier's fields obey one rule.
 */
export function mayChange(): boolean {
  return canView("staff") && !readOnly();
}

/** Without an employee a new one is made. */
export function edit(employee?: Employee | null, after?: (employee: Employee) => unknown): void {
  // Callers such as the dossier's button need not ask first. Without permission no dialog opens,
  // and `after` is not handed on either.
  if (!mayChange()) return;
  // `null` and `undefined` both lead to a new employee. An existing one goes to the dialog as
  // `record` and as `draft`; for a new one `record` stays empty and only `draft` is filled. The
  // icon, the title and the message after saving depend on the same distinction.
  const draft = employee ?? newEmployee(firm());
  recordDialog<Employee>({
    size: "lg",
    cls: "staff-dialog",
    icon: employee ? "edit" : "plus",
    title: (
      <span>
        {employee ? t("Mitarbeiter bearbeiten") : t("Neuer Mitarbeiter")}{" "}
        {draft.number && <span class="dim">{draft.number}</span>}
      </span>
    ),
    record: employee,
    draft,
    Form,
    tidy: trimmed,
    check,
    // `firm()` is asked when the entry is stored, not when the dialog opens.
    store: (entered, opened) => storeEmployee(firm(), entered, opened),
    // The number comes from the record handed in here, not from `draft`.
    saved: ({ number }) =>
      employee ? t("Mitarbeiter gespeichert.") : t("Mitarbeiter {n} angelegt.", { n: number }),
    warning,
    after,
  });
}

/**
 * Gives back faults under the names of the fields, where `Person` and `Work` look them up to show
 * them. A missing name ends the check at once, so a missing wage is reported only after a name has
 * been entered.
 */
function check({ firstName, lastName, payType, hourlyRate }: Employee): Faults<Employee> {
  // One of the two names is enough. If both are empty, the message stands at the first name, the
  // only one of the two fields that shows a fault.
  if (!firstName && !lastName) return { firstName: t("Bitte den Namen angeben.") };
  // Others don't see the pay and could not mend it.
  const isUnpaid = isAdmin() && payType !== "salary" && !(hourlyRate > 0);
  // Written as `!(hourlyRate > 0)`, the test refuses 0, negative numbers and NaN alike. An hourly
  // wage of 0 gives the message, one of 12.5 the empty text, and a monthly salary is not tested at
  // all.
  return { hourlyRate: isUnpaid ? t("Bitte den Stundenlohn angeben.") : "" };
}

/**
 * Text for display only. `warning` compares with the number from the settings itself, so rounding
 * in the format can't change its result.
 */
function minWage(): string {
  return fmtNum(firm().settings.payroll.minWage, 2, 2);
}

/**
 * Unlike `check` this names no field and gives a single text or nothing.
 */
function warning({ payType, hourlyRate }: Employee): string | undefined {
  // Only a wage strictly below the minimum counts as low: with a minimum of 12, a wage of 11.99
  // warns and one of 12 does not. Salaries are never compared.
  const isLow = payType !== "salary" && hourlyRate < firm().settings.payroll.minWage;
  // Whoever isn't an admin doesn't get the pay fields in `Work`, so a warning about them would
  // reveal the wage and be of no use to him.
  if (!isLow || !isAdmin() || region.code() === "CH") return undefined;
  return t("Achtung: Stundenlohn unter dem Mindestlohn ({m} €).", { m: minWage() });
}

// ---- The form ----

type Props = FormProps<Employee>;

/**
 * `recordDialog` gets this component and supplies its props. They go unchanged to each section, so
 * that all sections work on one draft. The sections return fragments, which makes their fields
 * direct children of the one grid; a wrapper inside a section would put a level in between.
 */
function Form(props: Props) {
  const { bind } = props;
  return (
    <div class="grid">
      <Person {...props} />
      <Work {...props} />
      {region.code() === "CH" ? <SwissInsurance {...props} /> : <Taxes {...props} />}
      <Field cls="c12" label={t("Notizen")} hint={t("intern")}>
        <GrowArea rows={2} {...bind("notes")} />
      </Field>
    </div>
  );
}

function Person({ draft, bind, faults }: Props) {
  const proposeTown = useTown(draft);
  // Stands after the spread of `bind("zip")` and therefore replaces the `onChange` in it. It has
  // to do the work of both: propose a town and pass the zip on.
  const followZip = (zip: string) => {
    proposeTown(zip);
    // Without this call the typed zip would never reach the draft.
    bind("zip").onChange(zip);
  };
  return (
    <>
      <h3 class="c12 group">{t("Person")}</h3>
      <Field cls="c3" label={t("Vorname")} error={faults.firstName}>
        <TextInput {...bind("firstName")} />
      </Field>
      <Field cls="c3" label={t("Nachname")}>
        <TextInput {...bind("lastName")} />
      </Field>
      <Field cls="c3" label={t("Geburtsdatum")}>
        <DateInput {...bind("birthDate")} />
      </Field>
      <Field cls="c3" label={t("Telefon")}>
        <TextInput {...bind("phone")} type="tel" />
      </Field>
      <Field cls="c6" label={t("Straße und Hausnummer")}>
        <TextInput {...bind("street")} />
      </Field>
      <Field cls="c2" label={t("PLZ")}>
        <TextInput {...bind("zip")} inputMode="numeric" onChange={followZip} />
      </Field>
      <Field cls="c4" label={t("Ort")}>
        <TextInput {...bind("city")} />
      </Field>
    </>
  );
}

/**
 * The region decides between degree of employment and kind of employment, the role whether pay
 * appears at all. Changing `payType` swaps the field for the amount, but nothing here clears the
 * amount that is hidden by it.
 */
function Work({ draft, bind, faults }: Props) {
  const isSwiss = region.code() === "CH";
  // Serves only the label of the choice. The form doesn't compare the pay with this limit.
  const { minijobLimit } = firm().settings.payroll;
  return (
    <>
      <h3 class="c12 group">{t("Beschäftigung")}</h3>
      <Field cls="c6" label={t("Tätigkeit")}>
        <TextInput {...bind("job")} placeholder={t("z. B. Gärtner, Helfer")} />
      </Field>
      <Field cls="c3" label={t("Eintritt")}>
        <DateInput {...bind("startDate")} />
      </Field>
      <Field cls="c3" label={t("Austritt")} hint={t("optional")}>
        <DateInput {...bind("endDate")} />
      </Field>
      {isSwiss ? (
        <Field cls="c4" label={t("Beschäftigungsgrad (%)")}>
          <NumberInput {...bind("grade")} blank={0} most={2} placeholder="100" />
        </Field>
      ) : (
        <Field cls="c4" label={t("Art")}>
          <Select
            {...bind("kind")}
            choices={[
              ["regular", t("Vollzeit/Teilzeit")],
              ["minijob", t("Minijob (bis {g} €)", { g: fmtNum(minijobLimit, 2) })],
            ]}
          />
        </Field>
      )}
      {isAdmin() && (
        <>
          <Field cls="c4" label={t("Vergütung")}>
            <Select
              {...bind("payType")}
              choices={[
                ["hourly", t("Stundenlohn")],
                ["salary", t("Monatsgehalt")],
              ]}
            />
          </Field>
          {draft.payType === "salary" ? (
            <Field cls="c4" label={t("Monatsgehalt (€)")}>
              <NumberInput {...bind("monthlySalary")} most={2} />
            </Field>
          ) : (
            <Field
              cls="c4"
              label={t("Stundenlohn (€)")}
              hint={!isSwiss && t("Mindestlohn {m} €", { m: minWage() })}
              error={faults.hourlyRate}
            >
              <NumberInput {...bind("hourlyRate")} most={2} />
            </Field>
          )}
        </>
      )}
      <Field cls="c4" label={t("Sollstunden pro Tag")}>
        <NumberInput {...bind("dailyHours")} most={2} />
      </Field>
      <Field cls="c4" label={t("Urlaubstage pro Jahr")}>
        <NumberInput {...bind("vacationDays")} most={2} />
      </Field>
    </>
  );
}

/**
 * Takes the place of `Taxes` in Switzerland. `svNumber`, `children` and `iban` are the same fields
 * of the record in both, only under other labels or hints, so a change to one of them concerns
 * both sections. The e-mail address can be entered in this section alone.
 */
function SwissInsurance({ bind }: Props) {
  return (
    <>
      <h3 class="c12 group">{t("Sozialversicherung")}</h3>
      <Field cls="c6" label={t("AHV-Nummer")}>
        <TextInput {...bind("svNumber")} example="756.1234.5678.97" />
      </Field>
      <Field cls="c6" label={t("Kinder")} hint={t("für Familienzulagen")}>
        <NumberInput {...bind("children")} most={0} />
      </Field>
      <Field cls="c6" label={t("E-Mail")}>
        <TextInput {...bind("email")} type="email" />
      </Field>
      <Field cls="c6" label={t("IBAN")}>
        <TextInput {...bind("iban")} />
      </Field>
    </>
  );
}

/**
 * Steps of one half from 0 to 4. The list is closed: a value such as 4.5 can't be chosen.
 */
const ALLOWANCES = [0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4];

/**
 * Tax classes are stored as numbers from 1, hence `i + 1`: the first name in `TAX_CLASSES` stands
 * for 1. The question about pension insurance appears as soon as the draft's kind is "minijob".
 */
function Taxes({ draft, bind }: Props) {
  // The average appears only as the placeholder of the empty field and is not written into the
  // draft.
  const { kvZusatzAvg } = firm().settings.payroll;
  // Only `onChange` is taken from `bind`, because the draft holds "" for no rate of its own while
  // the number field works with `null`. An emptied field gives `null` and stores "". A typed 0
  // stays 0, since `??` replaces only `null` and `undefined`.
  const { onChange } = bind("kvZusatz");
  return (
    <>
      <h3 class="c12 group">{t("Steuer und Sozialversicherung")}</h3>
      <Field cls="c3" label={t("Steuerklasse")}>
        <Select {...bind("taxClass")} choices={TAX_CLASSES.map((name, i) => [i + 1, name])} />
      </Field>
      <Field cls="c3" label={t("Kinderfreibeträge")}>
        <Select
          {...bind("childAllowance")}
          choices={ALLOWANCES.map((count) => [count, fmtNum(count, 1)])}
        />
      </Field>
      <Field cls="c3" label={t("Kinder unter 25 Jahren")} hint={t("für Pflegeversicherung")}>
        <NumberInput {...bind("children")} most={0} />
      </Field>
      <Field cls="c3" label={t("Kirchensteuer")}>
        <YesNo {...bind("church")} no={t("nein")} yes={t("ja (9 %)")} />
      </Field>
      <Field cls="c6" label={t("Krankenkasse")}>
        <TextInput {...bind("healthInsurer")} placeholder={t("z. B. AOK Niedersachsen")} />
      </Field>
      <Field cls="c3" label={t("Zusatzbeitrag KV (%)")}>
        <NumberInput
          name="kvZusatz"
          blank={null}
          most={2}
          placeholder={fmtNum(kvZusatzAvg, 2)}
          value={draft.kvZusatz === "" ? null : draft.kvZusatz}
          onChange={(rate) => onChange(rate ?? "")}
        />
      </Field>
      <Field cls="c3" label={t("Steuer-ID")}>
        <TextInput {...bind("taxId")} />
      </Field>
      <Field cls="c4" label={t("Sozialversicherungsnr.")}>
        <TextInput {...bind("svNumber")} />
      </Field>
      {draft.kind === "minijob" && (
        <Field cls="c8" label={t("Minijob: Befreiung von der Rentenversicherung")}>
          <YesNo {...bind("rvExempt")} no={t("nein (3,6 % RV-Beitrag)")} yes={t("ja, befreit")} />
        </Field>
      )}
      <Field cls="c8" label={t("IBAN")}>
        <TextInput {...bind("iban")} />
      </Field>
    </>
  );
}

/**
 * The first three members match what `bind` hands out for a boolean field, so its result can be
 * spread into `YesNo`.
 */
interface YesNoProps {
  name: string;
  value: boolean;
  onChange(value: boolean): void;
  no: string;
  yes: string;
}

/**
 * Translates between the boolean of the record and the numbers of the choices: `true` is shown as
 * 1, and choosing 0 reports `false`.
 */
function YesNo({ name, value, onChange, no, yes }: YesNoProps) {
  return (
    <Select
      name={name}
      value={value ? 1 : 0}
      choices={[
        [0, no],
        [1, yes],
      ]}
      onChange={(chosen) => onChange(chosen === 1)}
    />
  );
}
