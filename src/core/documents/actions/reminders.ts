// Payment reminders: three levels, each with its own fee and letter.

import { addDays, type ISODate } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { langOf } from "../../data/index.ts";
import type { Doc, Reminder } from "../doc.ts";
import { texts } from "../doclang/index.ts";
import { totalsOf } from "../totals.ts";

export type Level = Reminder["level"];

/**
 * A further level would also need its fee and its reminder text, whose keys are built from the
 * level, and a higher cap in nextLevel.
 */
export const LEVELS = {
  1: { name: "Zahlungserinnerung", file: "Zahlungserinnerung" },
  2: { name: "1. Mahnung", file: "1_Mahnung" },
  3: { name: "Letzte Mahnung", file: "Letzte_Mahnung" },
} as const satisfies Record<Level, { name: string; file: string }>;

/**
 * Goes by how many reminders there are, not by their levels: none gives 1, two give 3, and any
 * further one stays at 3.
 */
export function nextLevel({ reminders }: Pick<Doc, "reminders">): Level {
  return Math.min(reminders.length + 1, 3) as Level;
}

/** What the texts of the program say of an invoice that is not paid at all, and late. */
const PARTLY_PAID: readonly (readonly [nothing: string, part: string])[] = [
  ["noch nicht beglichen", "noch nicht ganz beglichen"],
  [
    "konnten wir bis heute keinen Zahlungseingang zu der oben genannten Rechnung feststellen",
    "ist zu der oben genannten Rechnung bis heute erst ein Teil des Betrags bei uns eingegangen",
  ],
  ["n’a pas encore été réglée", "n’a pas encore été entièrement réglée"],
  ["nous n’avons toujours pas reçu le", "nous n’avons reçu qu’une partie du"],
];
/**
 * Entries must match the wording letter by letter; a text that the firm has rewritten stays as it
 * is. The placeholder {faellig} is kept for whoever fills it in.
 */
const NOT_YET_DUE: typeof PARTLY_PAID = [
  [
    "sicherlich ist es Ihrer Aufmerksamkeit entgangen, dass die oben genannte Rechnung noch nicht beglichen wurde.",
    "wir möchten Sie an die oben genannte Rechnung erinnern.",
  ],
  [
    "Sauf erreur de notre part, la facture mentionnée ci-dessus n’a pas encore été réglée.",
    "Nous nous permettons de vous rappeler la facture mentionnée ci-dessus.",
  ],
  ["war am {faellig} fällig", "ist am {faellig} fällig"],
  ["était échu le {faellig}", "sera échu le {faellig}"],
  ["était exigible le {faellig}", "sera exigible le {faellig}"],
];

/**
 * ISO dates compare correctly as text. The due date itself is not late yet, while an invoice
 * without one counts as late.
 */
export function isLate({ dueDate }: Pick<Doc, "dueDate">, today: ISODate): boolean {
  return !dueDate || dueDate < today;
}

/** The fee is in currency units. */
export function defaultsOf(data: FirmData, invoice: Doc, level: Level, today: ISODate) {
  const { settings } = data;
  const fee = Number(settings.reminders[`fee${level}`]) || 0;
  const wording = texts(settings, langOf(data, invoice));
  // NOT_YET_DUE has to come first: it looks for whole sentences, which it would no longer find
  // once PARTLY_PAID had changed "noch nicht beglichen" inside them. An unpaid, late invoice needs
  // no changes.
  const changes = [
    ...(isLate(invoice, today) ? [] : NOT_YET_DUE),
    ...(totalsOf(invoice).paid > 0 ? PARTLY_PAID : []),
  ];
  const text = changes.reduce(
    (text, [usual, changed]) => text.replace(usual, changed),
    wording[`reminder${level}`],
  );
  return { fee, text };
}

const DAYS = 7;

/** Never before the day that the invoice itself names. */
export function defaultDeadline(
  { settings }: FirmData,
  { dueDate = "" }: Pick<Doc, "dueDate">,
  today: ISODate,
): ISODate {
  // A setting that is empty, zero or not a number falls back to DAYS.
  const deadline = addDays(today, Number(settings.reminders.days) || DAYS);
  return deadline > dueDate ? deadline : dueDate;
}
