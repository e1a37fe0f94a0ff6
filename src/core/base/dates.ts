// Calendar days and times, without time zones.

/** A calendar day as "YYYY-MM-DD", without time zone or time of day. */
export type ISODate = string;

export function pad(value: number): string {
  return String(value).padStart(2, "0");
}

export const MONTHS = [
  "Januar",
  "Februar",
  "März",
  "April",
  "Mai",
  "Juni",
  "Juli",
  "August",
  "September",
  "Oktober",
  "November",
  "Dezember",
] as const;

export const MONTHS_SHORT = [
  "Jan",
  "Feb",
  "Mär",
  "Apr",
  "Mai",
  "Jun",
  "Jul",
  "Aug",
  "Sep",
  "Okt",
  "Nov",
  "Dez",
] as const;

export function toISO(date: Date): ISODate {
  const year = String(date.getFullYear()).padStart(4, "0");
  return `${year}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

export function parseISO(day: ISODate): Date {
  const [year = 0, month = 1, date = 1] = String(day).split("-").map(Number);
  return new Date(year, (month || 1) - 1, date || 1);
}

export function todayISO(): ISODate {
  return toISO(new Date());
}

export function addDays(day: ISODate, count: unknown): ISODate {
  const date = parseISO(day);
  date.setDate(date.getDate() + (Number(count) || 0));
  return toISO(date);
}

/** Weeks start on Monday. */
export function mondayOf(day: ISODate): ISODate {
  return addDays(day, -((parseISO(day).getDay() + 6) % 7));
}

export function fmtDate(day: ISODate | null | undefined): string {
  return day ? day.split("-").reverse().join(".") : "";
}

/** Whole calendar days from a to b; rounding absorbs the hour that a clock change adds or takes. */
export function daysBetween(a: ISODate, b: ISODate): number {
  return Math.round((parseISO(b).getTime() - parseISO(a).getTime()) / 86_400_000);
}

export function fmtDateTime(ms: number): string {
  const date = new Date(ms);
  return `${fmtDate(toISO(date))} ${pad(date.getHours())}:${pad(date.getMinutes())}`;
}

/** The local time for file names: "2026-03-14_0907". */
export function stamp(): string {
  const now = new Date();
  return `${toISO(now)}_${pad(now.getHours())}${pad(now.getMinutes())}`;
}
