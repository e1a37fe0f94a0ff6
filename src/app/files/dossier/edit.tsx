// Changes what is written about a stored document. Its content stays as it is.

import { storeIn } from "../../../core/base/changes.ts";
import {
  reminderChoices,
  USUAL_REMINDER,
  yearChoices,
  yearOf,
} from "../../../core/dossiers/box.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { t } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { DateInput, Field, TextInput } from "../../ui/index.tsx";
import { MonthSelect, ReminderSelect, YearSelect } from "./fields.tsx";
import { change, mayChange, type Place } from "./records.ts";

/**
 * Without the right to change this place nothing opens, and the caller isn't told.
 */
export function editFile(place: Place, file: StoredFile): void {
  if (!mayChange(place)) return;
  const { years, months } = place.category;
  // A missing or zero reminder becomes the usual one, in the draft as well as among the choices,
  // so the field starts with a value that can be chosen.
  const remind = file.remind || USUAL_REMINDER;

  // The year choices come from `file`, not from the draft, so the stored year stays on offer after
  // another was picked. Month 0 stands for no month.
  const Form = ({ bind, draft }: FormProps<StoredFile>) => (
    <div class="grid">
      <Field label={t("Titel")} cls="c12">
        <TextInput {...bind("title")} />
      </Field>
      {years && (
        <YearSelect
          {...bind("year")}
          value={yearOf(draft)}
          choices={yearChoices(new Date().getFullYear(), yearOf(file))}
        />
      )}
      {years && months && <MonthSelect {...bind("month")} value={draft.month ?? 0} />}
      <Field label={t("Gültig bis")} hint={t("optional")} cls="c6">
        <DateInput {...bind("expires")} />
      </Field>
      <ReminderSelect {...bind("remind")} choices={reminderChoices(remind)} />
      <Field label={t("Notiz")} hint={t("optional")} cls="c12">
        <TextInput {...bind("note")} />
      </Field>
    </div>
  );

  recordDialog<StoredFile>({
    size: "sm",
    icon: "edit",
    title: t("Dokument"),
    record: file,
    draft: { ...file, remind },
    Form,
    // A title of blanks falls back to the one the document had, so it can't lose its title here.
    // Month 0 turns into undefined again.
    tidy: (draft) => ({
      ...draft,
      title: draft.title.trim() || file.title,
      month: draft.month || undefined,
      note: draft.note.trim(),
    }),
    // `storeIn` works on the list that `change` passes in, and gets the record as opened beside
    // the one entered.
    store: (entered, opened) => change(place, (docs) => storeIn(docs, entered, opened)),
  });
}
