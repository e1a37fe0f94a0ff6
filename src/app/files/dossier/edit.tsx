// Changes what is written about a stored document. Its content stays as it is.

import { carryOver } from "../../../core/base/changes.ts";
import { messageOf } from "../../../core/base/failure.ts";
import { clone } from "../../../core/base/records.ts";
import {
  reminderChoices,
  USUAL_REMINDER,
  yearChoices,
  yearOf,
} from "../../../core/dossiers/box.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { t } from "../../base/i18n.ts";
import { bindTo, DateInput, Err, Field, Icon, modal, TextInput } from "../../ui/index.tsx";
import { MonthSelect, ReminderSelect, YearSelect } from "./fields.tsx";
import { changeFile, mayChange, type Place } from "./records.ts";

export function editFile(place: Place, file: StoredFile): void {
  if (!mayChange(place)) return;
  const { years, months } = place.category;
  const opened = clone(file);
  const draft = {
    title: opened.title,
    year: yearOf(opened),
    month: opened.month ?? 0,
    expires: opened.expires,
    remind: opened.remind || USUAL_REMINDER,
    note: opened.note,
  };
  let error = "";

  const entered = (): StoredFile => ({
    ...opened,
    title: draft.title.trim() || opened.title,
    expires: draft.expires,
    remind: draft.remind,
    note: draft.note.trim(),
    ...(years && { year: draft.year }),
    ...(years && months && { month: draft.month || undefined }),
  });
  const bind = bindTo(draft);

  const dialog = modal({
    title: (
      <>
        <Icon name="edit" />
        {t("Dokument")}
      </>
    ),
    size: "sm",
    body: () => (
      <div class="grid">
        <Field label={t("Titel")} cls="c12">
          <TextInput {...bind("title")} />
        </Field>
        {years && (
          <YearSelect
            {...bind("year")}
            choices={yearChoices(new Date().getFullYear(), yearOf(opened))}
          />
        )}
        {years && months && <MonthSelect {...bind("month")} />}
        <Field label={t("Gültig bis")} hint={t("optional")} cls="c6">
          <DateInput {...bind("expires")} />
        </Field>
        <ReminderSelect
          {...bind("remind")}
          choices={reminderChoices(opened.remind || USUAL_REMINDER)}
        />
        <Field label={t("Notiz")} hint={t("optional")} cls="c12">
          <TextInput {...bind("note")} />
        </Field>
        <Err text={error} />
      </div>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Speichern"),
        cls: "btn-primary",
        onClick(close) {
          try {
            changeFile(place, file.id, (stored) => carryOver(opened, entered(), stored));
          } catch (failure) {
            error = messageOf(failure);
            dialog.update();
            return;
          }
          close();
        },
      },
    ],
  });
}
