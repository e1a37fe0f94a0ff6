// Payment reminders: the dialog that writes one, and its way out as a letter.

import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { type CountryCode, toCents } from "../../../core/base/money.ts";
import { stableJSON, uid } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { custName, status } from "../../../core/data/index.ts";
import {
  defaultDeadline,
  defaultsOf,
  isLate,
  LEVELS,
  type Level,
  nextLevel,
} from "../../../core/documents/actions/reminders.ts";
import type { Doc, Reminder } from "../../../core/documents/doc.ts";
import { tr } from "../../../core/documents/doclang/index.ts";
import { salutation } from "../../../core/documents/layout/index.ts";
import { host } from "../../base/host.ts";
import { t, tFailure, tLegend } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { readOnly } from "../../data/session.ts";
import { compose, ready } from "../../mail/index.ts";
import {
  type Action,
  bindTo,
  confirm,
  DateInput,
  download,
  Err,
  Field,
  GrowArea,
  modal,
  NumberInput,
  Select,
} from "../../ui/index.tsx";
import * as native from "../native.ts";
import {
  custOf,
  langOf,
  mailText,
  pdfBytes,
  prepareLogo,
  printPages,
  reminderPages,
} from "../output/index.ts";
import { failed } from "./output.ts";
import { faultOf, find, note, patch, type Ref, type Then } from "./store.ts";

export type ReminderMode = "print" | "mail" | "pdf";

/**
 * One object for the whole life of the dialog, changed in place: the form writes to it and the
 * buttons read from it.
 */
interface Typed {
  level: Level;
  date: ISODate;
  deadline: ISODate;
  /** In currency units. */
  fee: number;
  /**
   * Placeholders such as {offen} stay in it unfilled, and it is stored like that with the
   * reminder.
   */
  text: string;
}

export async function reminderDialog({ id }: Ref, then?: Then): Promise<void> {
  const invoice = find(id);
  if (!invoice || readOnly()) return;
  const today = todayISO();
  // Only an invoice that isn't late yet raises the question. A refusal ends here, before any
  // dialog is drawn.
  if (!isLate(invoice, today) && !(await remindsEarly(invoice))) return;
  const typed: Typed = {
    date: today,
    deadline: defaultDeadline(firm(), invoice, today),
    ...wording(invoice, nextLevel(invoice)),
  };
  // Set by a click on one of the output buttons and read by `body` at the next drawing, so each
  // change needs `dialog.update()` to be seen.
  let fault = "";

  const action = (label: string, mode: ReminderMode, more: Partial<Action> = {}): Action => ({
    label,
    cls: "btn-secondary",
    ...more,
    // The order matters: the reminder is stored first, then the dialog closes, then the letter
    // goes out. A failed print or mail therefore leaves the reminder on the invoice, where it can
    // be sent again. `then` runs in that case too, since `reminderOut` reports its failures itself
    // instead of throwing.
    async onClick(close) {
      const reminder: Reminder = {
        id: uid(),
        level: typed.level,
        date: typed.date,
        deadline: typed.deadline,
        fee: toCents(typed.fee),
        text: typed.text,
      };
      // The first fault found is the one shown: invoice gone or cancelled, already paid, a date
      // missing, deadline too early.
      const failure = faultOf(id);
      fault = failure
        ? tFailure(failure)
        : paidFault(id) || dateFault(typed) || deadlineFault(invoice, typed.deadline);
      // Also needed without a fault, to clear the message of an earlier try in case the dialog
      // stays open.
      dialog.update();
      const doc = fault ? undefined : addReminder(id, reminder);
      if (!doc) return;
      close();
      await reminderOut(doc, reminder, mode);
      then?.();
    },
  });

  // A text and not the object, because `typed` itself changes. Somebody who types something and
  // takes it back has no changes.
  const begun = stableJSON(typed);
  const dialog = modal({
    hasChanges: () => stableJSON(typed) !== begun,
    title: `${t("Zahlungserinnerung / Mahnung")} · ${invoice.number}`,
    body: () => (
      <Letter
        typed={typed}
        land={invoice.land}
        fault={fault}
        onLevel={(level) => {
          // Another level replaces fee and text, including what was typed there, but leaves date
          // and deadline alone. If the invoice is gone by now, the one from the opening still
          // supplies the defaults.
          Object.assign(typed, wording(find(id) ?? invoice, level));
          dialog.update();
        }}
      />
    ),
    actions: [
      { label: t("Abbrechen") },
      action(t("Drucken"), "print", { icon: "printer" }),
      ...(ready() ? [action(t("Per E-Mail senden"), "mail", { icon: "mail" })] : []),
      action(t("PDF erstellen"), "pdf", { cls: "btn-primary" }),
    ],
  });
}

function remindsEarly({ number, dueDate }: Doc): Promise<boolean> {
  return confirm({
    title: t("Noch nicht fällig"),
    text: t("Die Rechnung {n} ist erst am {d} fällig.", { n: number, d: fmtDate(dueDate) }),
    ok: t("Trotzdem erinnern"),
  });
}

function dateFault({ date, deadline }: Typed): string {
  return date && deadline ? "" : t("Bitte ein Datum eingeben.");
}

/**
 * ISO dates can be compared as text: "2024-05-03" comes before "2024-05-10". A deadline on the due
 * date itself passes, and without a due date every deadline does, as nothing sorts before an empty
 * text. `dateFault` has to come first, since an empty deadline would count as too early here.
 */
function deadlineFault({ dueDate = "" }: Doc, deadline: ISODate): string {
  return deadline < dueDate
    ? t("Die Frist liegt vor der Fälligkeit der Rechnung am {d}.", { d: fmtDate(dueDate) })
    : "";
}

/** A bank file may have brought the money while the letter was being written. */
function paidFault(id: string): string {
  const doc = find(id);
  return doc && status(doc) === "bezahlt" ? t("Diese Rechnung ist inzwischen bezahlt.") : "";
}

/**
 * The defaults are worked out for today, not for the date typed in the dialog.
 */
function wording(invoice: Doc, level: Level) {
  const { fee, text } = defaultsOf(firm(), invoice, level, todayISO());
  return { level, fee, text };
}

/**
 * Answers nothing when the invoice is gone or the user only reads. The dialog then stays open and
 * no letter goes out.
 */
function addReminder(id: string, reminder: Reminder): Doc | undefined {
  return patch(id, (doc) => {
    doc.reminders.push(reminder);
    note(doc, "reminder", LEVELS[reminder.level].name);
  });
}

interface LetterProps {
  /** Changed as the user types. */
  typed: Typed;
  land: CountryCode | undefined;
  fault: string;
  onLevel(level: Level): void;
}

function Letter({ typed, land, fault, onLevel }: LetterProps) {
  // The fields are bound to the very object that the buttons read, so nothing has to be handed
  // back on a click.
  const bind = bindTo(typed);
  return (
    <div class="grid">
      <Field label={t("Stufe")} cls="c6">
        <Select
          value={typed.level}
          choices={([1, 2, 3] as const).map((level) => [level, t(LEVELS[level].name)] as const)}
          onChange={onLevel}
        />
      </Field>
      <Field label={t("Datum")} cls="c6">
        <DateInput {...bind("date")} />
      </Field>
      <Field label={t("Neue Zahlungsfrist")} cls="c6">
        <DateInput {...bind("deadline")} />
      </Field>
      <Field label={region.within(land, () => t("Mahngebühr (€)"))} cls="c6">
        <NumberInput {...bind("fee")} least={2} most={2} />
      </Field>
      <Field
        label={t("Text")}
        hint={tLegend("Platzhalter: {offen}, {gesamt}, {frist}, {faellig}")}
        cls="c12"
      >
        <GrowArea {...bind("text")} rows={5} />
      </Field>
      <p class="c12 small dim">
        {t(
          "Das Dokument wird in der Sprache des Kunden erstellt. Die Mahnung wird bei der Rechnung gespeichert.",
        )}
      </p>
      <Err text={fault} />
    </div>
  );
}

// ---- The letter on its way out ----

/** A stored reminder can go out again at any time; the letter states what is owed by then. */
export async function reminderOut(
  { id }: Ref,
  reminder: Reminder,
  mode: ReminderMode,
): Promise<void> {
  // Callers give only the id, so the letter is made from the invoice as it is stored now, with
  // payments that came in since.
  const invoice = find(id);
  if (!invoice) return;
  try {
    await send(invoice, reminder, mode);
  } catch (error) {
    failed(error);
  }
}

/**
 * The logo is awaited before the pages are built. Mail and PDF then share the same bytes, while
 * printing works from the pages directly.
 */
async function send(invoice: Doc, reminder: Reminder, mode: ReminderMode): Promise<void> {
  const name = nameOf(invoice, reminder);
  await prepareLogo();
  const pages = reminderPages(invoice, reminder);
  // Printing ends here and leaves no file in the folder.
  if (mode === "print") return printPages(pages, name);

  const data = await pdfBytes(pages, name);
  const path = native.reminderRel(invoice, name);
  // Comes before the mail branch, so a mailed letter has its copy in the folder too, even if the
  // mail is given up afterwards.
  if (host()) await native.saveFile(path, data);
  if (mode === "mail") return mail(invoice, reminder, { name: `${name}.pdf`, data });
  if (host()) {
    native.saved(path);
    await native.open(path);
  } else {
    await download(data, `${name}.pdf`, "application/pdf");
  }
}

/** A second letter of the same level must not replace the first one in the folder. */
function nameOf({ number, cust, reminders }: Doc, { id, level }: Reminder): string {
  // The place among reminders of the same level decides: the first keeps the plain name, the
  // second ends in "_2", the third in "_3". Sending one again finds the same place and so the same
  // name. One that isn't in the list gives -1 and gets the plain name.
  const same = reminders.filter((reminder) => reminder.level === level);
  const at = same.findIndex((reminder) => reminder.id === id);
  const name = fileSafe([LEVELS[level].file, number, custName(cust)].join("_"));
  return at > 0 ? `${name}_${at + 1}` : name;
}

async function mail(
  invoice: Doc,
  { level }: Reminder,
  pdf: { name: string; data: Uint8Array<ArrayBuffer> },
): Promise<void> {
  const { number } = invoice;
  const { company } = firm().settings;
  const { name } = LEVELS[level];
  const lang = langOf(invoice);
  const customer = custOf(invoice);
  const title = tr(name, lang);
  // Every language but French gets the German sentence. Both begin in lower case because they
  // carry on from the salutation, and only the French title is lowered, as German nouns keep their
  // capital.
  const request =
    lang === "fr"
      ? `veuillez trouver ci-joint notre ${title.toLowerCase()} concernant la facture ${number}.`
      : `anbei erhalten Sie unsere ${title} zur Rechnung ${number}.`;
  const text = [
    salutation(customer, lang),
    "",
    request,
    "",
    tr("Mit freundlichen Grüßen", lang),
    company.owner,
    company.name,
  ].join("\n");
  const sent = await compose({
    title: `${t(name)} · ${number}`,
    to: customer?.email ?? "",
    subject: mailText(invoice, `${title} ${number} – ${company.name}`),
    text: mailText(invoice, text.replace(/\n{3,}/g, "\n\n")),
    attachments: [{ ...pdf, mime: "application/pdf" }],
  });
  // Only a mail that went out enters the history, with the address that `compose` reports and not
  // the one it was offered.
  if (sent) patch(invoice.id, (doc) => note(doc, "email", sent.to));
}
