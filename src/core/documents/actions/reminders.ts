// Payment reminders: three levels, each with its own fee and letter.

import { addDays, type ISODate } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { langOf } from "../../data/index.ts";
import type { Doc, Reminder } from "../doc.ts";
import { texts } from "../doclang/index.ts";

export type Level = Reminder["level"];

export const LEVELS = {
  1: { name: "Zahlungserinnerung", file: "Zahlungserinnerung" },
  2: { name: "1. Mahnung", file: "1_Mahnung" },
  3: { name: "Letzte Mahnung", file: "Letzte_Mahnung" },
} as const satisfies Record<Level, { name: string; file: string }>;

export function nextLevel({ reminders }: Pick<Doc, "reminders">): Level {
  return Math.min(reminders.length + 1, 3) as Level;
}

/** The fee is in currency units. */
export function defaultsOf(data: FirmData, invoice: Doc, level: Level) {
  const { settings } = data;
  const fee = Number(settings.reminders[`fee${level}`]) || 0;
  const wording = texts(settings, langOf(data, invoice));
  return { fee, text: wording[`reminder${level}`] };
}

const DAYS = 7;

export function defaultDeadline({ settings }: FirmData, today: ISODate): ISODate {
  return addDays(today, Number(settings.reminders.days) || DAYS);
}
