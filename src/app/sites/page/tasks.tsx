// What is still to do on the site.

import { useState } from "preact/hooks";
import { storeIn } from "../../../core/base/changes.ts";
import { fmtDate, toISO } from "../../../core/base/dates.ts";
import { Failure } from "../../../core/failures.ts";
import type { Site } from "../../../core/sites/site.ts";
import {
  doneTasks,
  dueOf,
  newTask,
  openTasks,
  REMINDERS,
  setDone,
  TASK_REMIND,
  type Task,
} from "../../../core/sites/task.ts";
import { t, tn } from "../../base/i18n.ts";
import { S } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { people } from "../../staff/people.ts";
import {
  attempt,
  bindTo,
  DateInput,
  Field,
  focusUnread,
  GrowArea,
  Icon,
  IconButton,
  Select,
  settleField,
  TextInput,
} from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { change, changeTask, mayChange, siteOf } from "../records.ts";
import { Part } from "./card.tsx";

/**
 * Draws the open tasks of a site, a form for a new one and a folded list of the done ones, and
 * opens a dialog to edit a task. Rows are drawn from the site that is passed in, while changes go
 * back by the ids of site and task. The form keeps a draft of its own between redraws; the dialog
 * works on a copy of the task. This limit cuts the folded list alone: with 45 done, its heading
 * says 45 and 30 rows are drawn.
 */
const MOST_DONE = 30;

/**
 * The name put on new and finished tasks; empty when there is no user.
 */
const me = () => S.user?.name ?? "";

export function TasksPart({ site: { id, tasks } }: { site: Site }) {
  const open = openTasks(tasks);
  const done = doneTasks(tasks);
  // A single late task is enough to mark the whole card.
  const isLate = open.some((task) => dueOf(task) === "late");
  const rowOf = (task: Task) => <Row key={task.id} siteId={id} task={task} />;
  return (
    <Part
      id="site-tasks"
      title={t("Zu bearbeiten")}
      count={open.length}
      cls={isLate ? "attention" : ""}
    >
      {open.length > 0 ? (
        <ul class="tasks">{open.map(rowOf)}</ul>
      ) : (
        <p class="none">{t("Keine offenen Aufgaben.")}</p>
      )}
      {mayChange() && <NewTask siteId={id} />}
      {done.length > 0 && (
        <details class="folded">
          <summary>
            <Icon name="chevronRight" />
            {tn(done.length, "{n} erledigt", "{n} erledigt")}
          </summary>
          <ul class="tasks">{done.slice(0, MOST_DONE).map(rowOf)}</ul>
        </details>
      )}
    </Part>
  );
}

function Row({ siteId, task }: { siteId: string; task: Task }) {
  const isDone = task.status === "erledigt";
  // Empty parts are dropped before joining, so no separator is left dangling: "Polier" with an
  // empty note gives "Polier", with the note "Tor 2" it gives "Polier · Tor 2".
  const facts = [task.resp, task.note].filter(Boolean).join(" · ");
  return (
    <li class={isDone ? "done" : ""}>
      <label class="check">
        <input
          type="checkbox"
          aria-label={t("Erledigt")}
          checked={isDone}
          disabled={!mayChange()}
          onChange={({ currentTarget: { checked } }) =>
            changeTask(siteId, task.id, (task) => setDone(task, checked, me()))
          }
        />
      </label>
      <button
        type="button"
        class="what"
        disabled={!mayChange()}
        onClick={() => editTask(siteId, task)}
      >
        <b>{task.title}</b>
      </button>
      <p>
        {!isDone && <DueChip task={task} />}
        {facts && <small>{facts}</small>}
      </p>
    </li>
  );
}

/**
 * The keys are the states of dueOf that get a chip; a new state there needs a tone here. The
 * constant type lets the compiler check that.
 */
const TONES = { late: "red", today: "amber", soon: "amber", later: "green" } as const;

export function DueChip({ task }: { task: Pick<Task, "due" | "remind"> }) {
  const due = dueOf(task);
  // No state, no chip; the row then shows its facts alone.
  if (!due) return null;
  const d = fmtDate(task.due);
  // Late tasks name the date inside a phrase, today's get a word in its place, and others show the
  // bare date.
  const text = due === "late" ? t("überfällig seit {d}", { d }) : due === "today" ? t("heute") : d;
  return <span class={`badge ${TONES[due]} due`}>{text}</span>;
}

/** What is typed here stays while the page is drawn anew. */
function NewTask({ siteId }: { siteId: string }) {
  // One object for the life of the form, changed in place. Its setter is left out on purpose, so a
  // redraw has to be asked for through the counter below.
  const [draft] = useState({ title: "", due: "" });
  const [, redraw] = useState(0);
  const bind = bindTo(draft, () => redraw((n) => n + 1));
  const add = (form: HTMLFormElement) => {
    // The order counts: fields are settled first, then focusUnread may stop the adding, and the
    // draft is read last. When it stops, nothing is added and the draft stays as typed.
    settleField();
    if (focusUnread(form)) return;
    const title = draft.title.trim();
    // A title of blanks adds nothing and keeps the date that was chosen.
    if (title) {
      change(siteId, (site) => {
        site.tasks ??= [];
        site.tasks.push(newTask(title, draft.due, me()));
      });
      // Reached when the change went through; if it throws, the typed text stays for another try.
      // The same object is emptied, because bind holds on to it.
      Object.assign(draft, { title: "", due: "" });
      redraw((n) => n + 1);
    }
    // The first input is the title, so several tasks can be typed one after the other.
    form.querySelector("input")?.focus();
  };
  return (
    <form
      class="add-task"
      onSubmit={(event) => {
        // Otherwise the browser would submit the form itself and load the page anew.
        event.preventDefault();
        // The form is read inside the callback, so attempt has to call it while the event is still
        // being handled; afterwards currentTarget is null.
        void attempt(() => add(event.currentTarget));
      }}
    >
      <TextInput
        {...bind("title")}
        cls="input-sm"
        aria-label={t("Neue Aufgabe, z. B. Gerüst abnehmen lassen")}
        placeholder={t("Neue Aufgabe, z. B. Gerüst abnehmen lassen")}
      />
      <DateInput
        {...bind("due")}
        cls="input-sm"
        aria-label={t("Fällig am")}
        placeholder={t("Fällig am")}
      />
      <IconButton type="submit" icon="plus" cls="btn-secondary btn-sm" label={t("Hinzufügen")} />
    </form>
  );
}

// ---- The dialog ----

export function editTask(siteId: string, task: Task): void {
  // Checked here too, as this function is exported and may be called from elsewhere than a row.
  if (!mayChange()) return;
  recordDialog<Task>({
    title: t("Aufgabe"),
    record: task,
    draft: { ...task, remind: task.remind || TASK_REMIND },
    Form,
    // A title can't be emptied: blanks bring back the one the task had when the dialog opened. The
    // other texts may become empty.
    tidy: (draft) => ({
      ...draft,
      title: draft.title.trim() || task.title,
      resp: draft.resp.trim(),
      note: draft.note.trim(),
    }),
    // This doesn't go through change, so it sets the time of the site itself, and just when
    // storeIn reports something stored. A site that is gone leaves its list undefined.
    store(entered, opened) {
      const site = siteOf(siteId);
      const stored = storeIn(site?.tasks, entered, opened);
      if (site && stored) site.updatedAt = Date.now();
      return stored;
    },
    remove(close) {
      change(siteId, (site) => {
        const rest = site.tasks?.filter(({ id }) => id !== task.id);
        // Equal lengths mean that no task had this id: 3 before and 3 after is a failure, 3 and 2
        // a removal. A site without a list compares undefined with undefined and fails as well.
        if (rest?.length === site.tasks?.length) throw new Failure("record:gone");
        site.tasks = rest ?? [];
      });
      // A failure above skips this, so the dialog stays open.
      close();
    },
  });
}

function Form({ draft, bind }: FormProps<Task>) {
  // The line about the finish needs both the status and a time above 0; a done task without a time
  // shows none.
  const { doneAt, doneBy, status } = draft;
  return (
    <div class="grid">
      <Field cls="c12" label={t("Aufgabe")}>
        <TextInput {...bind("title")} />
      </Field>
      <Field cls="c6" label={t("Fällig am")}>
        <DateInput {...bind("due")} />
      </Field>
      <Field cls="c6" label={t("Erinnern")}>
        <Select
          {...bind("remind")}
          choices={REMINDERS.map((n) => [n, tn(n, "{n} Tag vorher", "{n} Tage vorher")])}
        />
      </Field>
      <Field cls="c12" label={t("Verantwortlich")}>
        <SuggestInput {...bind("resp")} words={people()} />
      </Field>
      <Field cls="c12" label={t("Notiz")} hint={t("optional")}>
        <GrowArea {...bind("note")} />
      </Field>
      {status === "erledigt" && doneAt > 0 && (
        <p class="c12 hint">
          {t("Erledigt am {d} von {n}", {
            d: fmtDate(toISO(new Date(doneAt))),
            n: doneBy || "—",
          })}
        </p>
      )}
    </div>
  );
}
