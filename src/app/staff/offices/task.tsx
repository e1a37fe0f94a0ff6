// The dialog of one task at an office.

import { storeIn } from "../../../core/base/changes.ts";
import { Failure } from "../../../core/failures.ts";
import {
  type InsuranceOffice,
  type InsuranceTask,
  newTask,
  officeName,
  REMINDERS,
  TASK_REMIND,
  USUAL_TASKS,
} from "../../../core/staff/offices.ts";
import { t, tn } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { DateInput, Field, GrowArea, Select } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { people } from "../people.ts";
import { STATUS_CHOICES } from "./marks.tsx";
import { change, mayChange, officeOf, staffChoices } from "./records.ts";

/** Without a task a new one is made. */
export function editTask(office: InsuranceOffice, task?: InsuranceTask): void {
  // Without the right to change offices the call ends here, and no dialog opens.
  if (!mayChange()) return;
  // An office kind with no entry of its own gets an empty list; without this test the lookup would
  // give undefined and map would throw. The titles are translated here, so a suggestion that is
  // picked goes into the task as plain text in the user's language.
  const usual = Object.hasOwn(USUAL_TASKS, office.kind)
    ? USUAL_TASKS[office.kind as keyof typeof USUAL_TASKS].map((title) => t(title))
    : [];
  recordDialog<InsuranceTask>({
    icon: "clipboard",
    title: `${task?.title ?? t("Aufgabe")} · ${officeName(office)}`,
    record: task,
    draft: task ? { ...task, remind: task.remind || TASK_REMIND } : newTask(office),
    Form: (props) => <Form {...props} usual={usual} />,
    tidy: (draft) => ({
      ...draft,
      title: draft.title.trim(),
      resp: draft.resp.trim(),
      note: draft.note.trim(),
    }),
    check: ({ title }) => ({ title: title ? "" : t("Bitte die Aufgabe benennen.") }),
    store(entered, opened) {
      // The office handed to editTask may have been replaced since the dialog opened, so the task
      // goes into the one now in the data. If that is gone, nothing is written.
      const now = officeOf(office.id);
      if (!now) return undefined;
      // The list has to hang on the office before storeIn gets it, or a first task would land in
      // an array nobody keeps.
      now.tasks ??= [];
      const stored = storeIn(now.tasks, entered, opened);
      if (stored) now.updatedAt = Date.now();
      return stored;
    },
    remove:
      task &&
      ((close) => {
        change(office.id, (office) => {
          // An office without a task list counts like one whose task is gone: both give -1 and
          // throw, before change can stamp or save anything. The inner office is the current one,
          // not the one the dialog was opened with.
          const at = office.tasks?.findIndex(({ id }) => id === task.id) ?? -1;
          if (at < 0) throw new Failure("record:gone");
          office.tasks?.splice(at, 1);
        });
        // Not reached when change throws, so a failed removal does not close the dialog from here.
        close();
      }),
  });
}

function Form({ bind, faults, usual }: FormProps<InsuranceTask> & { usual: readonly string[] }) {
  return (
    <div class="grid">
      <Field cls="c12" label={t("Aufgabe")} error={faults.title}>
        <SuggestInput {...bind("title")} words={usual} />
      </Field>
      <Field cls="c6" label={t("Frist")}>
        <DateInput {...bind("due")} />
      </Field>
      <Field cls="c6" label={t("Erinnern")}>
        <Select
          {...bind("remind")}
          choices={REMINDERS.map((n) => [n, tn(n, "{n} Tag vorher", "{n} Tage vorher")])}
        />
      </Field>
      <Field cls="c6" label={t("Verantwortlich")}>
        <SuggestInput {...bind("resp")} words={people()} />
      </Field>
      <Field cls="c6" label={t("Status")}>
        <Select {...bind("status")} choices={STATUS_CHOICES()} />
      </Field>
      <Field cls="c12" label={t("Mitarbeiter")} hint={t("optional")}>
        <Select {...bind("empId")} choices={[["", "—"], ...staffChoices()]} />
      </Field>
      <Field cls="c12" label={t("Notiz")}>
        <GrowArea rows={2} {...bind("note")} />
      </Field>
    </div>
  );
}
