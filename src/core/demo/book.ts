// What every part of the demo firm writes into, and how it counts its days: all of them from the day of its making.

import { addDays, type ISODate, parseISO } from "../base/dates.ts";
import { bound } from "../base/i18n.ts";
import type { CountryCode } from "../base/money.ts";
import type { FirmData } from "../data/firm.ts";
import type { DocLang } from "../data/settings.ts";
import { isWorkday } from "../staff/payroll.ts";
import { FRENCH } from "./french.ts";
import type { World } from "./world.ts";

/** German; French firms read its translation. */
export type Word = keyof typeof FRENCH;

export interface Book {
  data: FirmData;
  world: World;
  land: CountryCode;
  lang: DocLang;
  today: ISODate;
  now: number;
  /** Who runs the firm. */
  owner: string;
}

export function say({ lang, land }: Pick<Book, "lang" | "land">, word: Word): string {
  if (lang === "fr") return bound(FRENCH[word]);
  return land === "CH" ? word.replaceAll("ß", "ss") : word;
}

/** So many days ago; nobody writes invoices on a Sunday. */
export function ago({ today }: Pick<Book, "today">, days: number): ISODate {
  let day = addDays(today, -days);
  while (!isWorkday(day)) day = addDays(day, -1);
  return day;
}

/** The working days between these two, each so many days ago. */
export function workdaysAgo(
  { today }: Pick<Book, "today">,
  first: number,
  last: number,
): ISODate[] {
  const days = Array.from({ length: first - last + 1 }, (_, i) => addDays(today, i - first));
  return days.filter(isWorkday);
}

/** The next working days, today included. */
export function nextWorkdays({ today }: Pick<Book, "today">, count: number): ISODate[] {
  const days: ISODate[] = [];
  for (let day = today; days.length < count; day = addDays(day, 1))
    if (isWorkday(day)) days.push(day);
  return days;
}

/** So many working days from today on; 0 is today, or the next of them. */
export function ahead(book: Pick<Book, "today">, days: number): ISODate {
  return days < 0 ? ago(book, -days) : (nextWorkdays(book, days + 1).at(-1) ?? book.today);
}

/** The moment of a local time. */
export function at(day: ISODate, time: string): number {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return parseISO(day).setHours(hours, minutes);
}

/** What costs so much in Germany, as a price that somebody would ask here. */
export function price({ world }: Pick<Book, "world">, german: number): number {
  const here = german * world.prices;
  return here >= 100 ? Math.round(here) : Math.round(here * 20) / 20;
}
