// Files new documents: one dialog for all chosen files, then one after the other into the firm folder or the store.

import { todayISO } from "../../../core/base/dates.ts";
import {
  type Category,
  likelyPeriod,
  reminderChoices,
  USUAL_REMINDER,
  yearChoices,
} from "../../../core/dossiers/box.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { Failure } from "../../../core/failures.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { addBeforeEnd } from "../../data/saving/index.ts";
import {
  bindTo,
  Check,
  DateInput,
  Field,
  Icon,
  modal,
  pickFiles,
  TextInput,
  tellFailure,
  toast,
} from "../../ui/index.tsx";
import * as files from "../index.ts";
import { MonthSelect, ReminderSelect, YearSelect } from "./fields.tsx";
import { change, findOwner, mayChange, type Place } from "./records.ts";

/**
 * One object for the whole dialog: the form writes into it and `storeAll` reads it. Several files
 * share all of it.
 */
interface Entered {
  title: string;
  /**
   * 0 leaves the year out of the record.
   */
  year: number;
  /** 0 for none. */
  month: number;
  expires: string;
  remind: number;
  /**
   * Marks what the category already holds as earlier versions; nothing is deleted.
   */
  replaces: boolean;
  note: string;
}

export interface Target extends Place {
  /** In the firm folder, with German names. */
  folder: string;
  /** The year whose documents the box shows from now on. */
  onYear(year: number): void;
}

/**
 * Rights are looked at before the picker opens, and again by `change` when the records are
 * written, because they may differ by then.
 */
export async function fileDocuments(target: Target): Promise<void> {
  if (!mayChange(target)) return;
  const picked = await pickFiles();
  if (picked.length > 0) ask(target, picked);
}

function ask(target: Target, picked: readonly File[]): void {
  const { category } = target;
  // With several files the title stays blank, and `files.add` then names each document after its
  // own file.
  const isSingle = picked.length === 1;
  const period = likelyPeriod(category, todayISO(), isSingle);
  // Only the last extension is cut off: "plan.v2.pdf" gives "plan.v2". The reminder is
  // USUAL_REMINDER if the category has no expiry or names no days of its own.
  const entered: Entered = {
    title: isSingle ? (picked[0]?.name.replace(/\.[^.]*$/, "") ?? "") : "",
    ...period,
    expires: "",
    remind: (category.expiry && category.remind) || USUAL_REMINDER,
    replaces: Boolean(category.versions),
    note: "",
  };
  modal({
    title: (
      <>
        <Icon name="upload" />
        {tWord(category.label)}
      </>
    ),
    size: "sm",
    body: (
      <Form category={category} picked={picked} entered={entered} hasMonth={period.month > 0} />
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Ablegen"),
        cls: "btn-primary",
        icon: "check",
        // The dialog goes first and storing runs on behind it. `untilStored` makes the closing
        // window wait for it.
        onClick(close) {
          close();
          return untilStored(storeAll(target, picked, entered));
        },
      },
    ],
  });
}

interface FormProps {
  category: Category;
  picked: readonly File[];
  /** Changed as the user types. */
  entered: Entered;
  /**
   * Settled when the dialog opens. Read from `entered.month` instead, the select would vanish as
   * soon as the user chose the dash, which is 0.
   */
  hasMonth: boolean;
}

function Form({ category, picked, entered, hasMonth }: FormProps) {
  const bind = bindTo(entered);
  return (
    <div class="grid">
      {picked.length === 1 ? (
        <Field label={t("Titel")} cls="c12">
          <TextInput {...bind("title")} />
        </Field>
      ) : (
        <p class="c12 docbox-names">
          <b>{withColon(tn(picked.length, "{n} Datei", "{n} Dateien"))}</b>{" "}
          {picked.map(({ name }) => name).join(", ")}
        </p>
      )}
      {category.years && (
        <YearSelect {...bind("year")} choices={yearChoices(new Date().getFullYear())} />
      )}
      {hasMonth && <MonthSelect {...bind("month")} />}
      {category.expiry && (
        <>
          <Field label={t("Gültig bis")} hint={t("optional")} cls="c6">
            <DateInput {...bind("expires")} />
          </Field>
          <ReminderSelect {...bind("remind")} choices={reminderChoices(entered.remind)} />
        </>
      )}
      {category.versions && (
        <div class="c12">
          <Check checked={entered.replaces} onChange={bind("replaces").onChange}>
            {t("Bisherige Dokumente dieser Kategorie als frühere Version behalten")}
          </Check>
        </div>
      )}
      <Field label={t("Notiz")} hint={t("optional")} cls="c12">
        <TextInput {...bind("note")} />
      </Field>
    </div>
  );
}

// ---- On their way ----

const underway = new Set<Promise<unknown>>();

// The window closes when they have arrived.
addBeforeEnd(() => Promise.all(underway));

/**
 * Passes on the result or the error of `storing` unchanged. Either way the promise leaves the set,
 * so a failed one doesn't come up again when the window closes.
 */
export async function untilStored<T>(storing: Promise<T>): Promise<T> {
  underway.add(storing);
  try {
    return await storing;
  } finally {
    underway.delete(storing);
  }
}

/**
 * Writes the bytes of all files first and enters the records in one change afterwards, so the list
 * never names a document whose bytes failed to be written.
 */
async function storeAll(target: Target, picked: readonly File[], entered: Entered): Promise<void> {
  const { folder, category } = target;
  const { year, month, expires, remind } = entered;
  const options = {
    cat: category.id,
    title: entered.title.trim(),
    note: entered.note.trim(),
    expires,
    remind,
  };
  const stored: StoredFile[] = [];
  // A file that fails is reported by its name and the others still go on.
  for (const file of picked) {
    try {
      const record = await files.add(folder, file, options);
      // Spreading 0 adds nothing: year 2024 with month 0 gives a record with `year` and no `month`
      // at all.
      stored.push({ ...record, ...(year && { year }), ...(month && { month }) });
    } catch (error) {
      tellFailure(error, file.name);
    }
  }
  // Must come before the change: otherwise the earlier documents would be marked as old with
  // nothing new to follow them.
  if (stored.length === 0) return;
  // The owner may have been removed while the bytes were written. No list would then hold these
  // records, so their bytes are taken away again before the failure is thrown.
  if (!findOwner(target.ownerId)) {
    await Promise.all(stored.map(files.remove));
    throw new Failure("record:gone");
  }
  change(target, (docs) => {
    // Marking comes before the push. The new documents have the same category and would otherwise
    // be marked as old themselves.
    if (entered.replaces) {
      for (const file of docs) if (file.cat === category.id) file.old = true;
    }
    docs.push(...stored);
  });
  // Turns the box to the year just filed, so that the new documents are in view. Without a year
  // the user's choice stays.
  if (year) target.onYear(year);
  toast(tn(stored.length, "{n} Dokument abgelegt.", "{n} Dokumente abgelegt."));
}
