// The choices that filing and editing a document have in common.

import { MONTHS } from "../../../core/base/dates.ts";
import { t } from "../../base/i18n.ts";
import { Field, Select } from "../../ui/index.tsx";

interface ChoiceProps {
  value: number;
  choices: readonly number[];
  onChange(value: number): void;
}

/**
 * The value is the year itself, so `choices` needs no labels of its own; `String` turns 2024 into
 * "2024".
 */
export function YearSelect({ value, choices, onChange }: ChoiceProps) {
  return (
    <Field label={t("Jahr")} cls="c6">
      <Select
        value={value}
        choices={choices.map((year) => [year, String(year)] as const)}
        onChange={onChange}
      />
    </Field>
  );
}

/** 0 stands for no month. */
export function MonthSelect({ value, onChange }: Omit<ChoiceProps, "choices">) {
  // Each month is its index plus one: the third entry of MONTHS is 3, and 0 stays free for the
  // dash. `factsOf` takes the one off again.
  return (
    <Field label={t("Monat")} hint={t("optional")} cls="c6">
      <Select
        value={value}
        choices={[[0, "—"], ...MONTHS.map((month, i) => [i + 1, t(month)] as const)]}
        onChange={onChange}
      />
    </Field>
  );
}

/**
 * The number is kept as `remind`, in days. A 0 would not mean the last day, since `files.expiry`
 * then takes its own default.
 */
export function ReminderSelect({ value, choices, onChange }: ChoiceProps) {
  return (
    <Field label={t("Erinnern")} cls="c6">
      <Select
        value={value}
        choices={choices.map((n) => [n, t("{n} Tage vorher", { n })] as const)}
        onChange={onChange}
      />
    </Field>
  );
}
