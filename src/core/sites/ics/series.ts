// The dates of a repeated appointment, from its rule (RRULE of RFC 5545).

import type { ISODate } from "../../base/dates.ts";
import { parseTime } from "../time.ts";
import { addDays, isoOf, numberOf, weekdayOf } from "./days.ts";
import { type When, when } from "./values.ts";

export interface Window {
  from: ISODate;
  /** Included. */
  until: ISODate;
}

interface Rule {
  freq: string;
  interval: number;
  /** 0 for no limit. */
  count: number;
  until: When | undefined;
  /** `nth` counts within the month or year, from its end when negative; 0 means every one. */
  days: { nth: number; weekday: number }[];
  monthDays: number[];
  months: number[];
  positions: number[];
  weekStart: number;
  /** Asks for something that is not worked out here. */
  isBeyond: boolean;
}

const WEEKDAYS = ["SU", "MO", "TU", "WE", "TH", "FR", "SA"];

function read(text: string): Rule {
  const parts = new Map(
    text.split(";").map((part) => {
      const [name = "", value = ""] = part.split("=");
      return [name.trim().toUpperCase(), value.trim().toUpperCase()];
    }),
  );
  const list = (name: string) => parts.get(name)?.split(",") ?? [];
  const numbers = (name: string) => list(name).map(Number).filter(Boolean);
  return {
    freq: parts.get("FREQ") ?? "",
    interval: Math.max(1, Math.floor(Number(parts.get("INTERVAL")) || 1)),
    count: Math.max(0, Number(parts.get("COUNT")) || 0),
    until: when(parts.get("UNTIL") ?? ""),
    days: list("BYDAY").flatMap((item) => {
      const [, nth, code = ""] = /^([+-]?\d+)?([A-Z]{2})$/.exec(item) ?? [];
      const weekday = WEEKDAYS.indexOf(code);
      return weekday < 0 ? [] : [{ nth: Number(nth ?? 0), weekday }];
    }),
    monthDays: numbers("BYMONTHDAY"),
    months: numbers("BYMONTH"),
    positions: numbers("BYSETPOS"),
    weekStart: Math.max(0, WEEKDAYS.indexOf(parts.get("WKST") ?? "MO")),
    isBeyond: parts.has("BYWEEKNO") || parts.has("BYYEARDAY"),
  };
}

/** However odd a rule is, it comes to an end. */
const MOST_PERIODS = 50_000;

export function expand(
  start: ISODate,
  text: string,
  { from, until }: Window,
  excluded: ReadonlySet<ISODate> = new Set(),
  time = "",
): ISODate[] {
  const rule = read(text);
  const isShown = (day: ISODate) => day >= from && day <= until && !excluded.has(day);
  const periodOf = rule.isBeyond ? undefined : periods(numberOf(start), rule);
  if (!periodOf) return [start].filter(isShown);

  const end = rule.until && lastDayOf(rule.until, time);
  const last = end && end < until ? end : until;
  const found: ISODate[] = [];
  let made = 0;
  // Without a count nobody has to know how many came before the window.
  const first = rule.count > 0 ? 0 : skipped(start, from, rule);
  for (let k = first; k < first + MOST_PERIODS; k++) {
    const [begin, end] = periodOf(k);
    if (isoOf(begin) > last) break;
    for (const number of daysIn(begin, end, rule)) {
      const day = isoOf(number);
      if (day < start) continue;
      if (day > last) return found;
      if (isShown(day)) found.push(day);
      if (++made === rule.count) return found;
    }
  }
  return found;
}

const NIGHT = "03:00";

/**
 * Many programs end a series at midnight in Greenwich: by our clocks that is in the night of the next day. Others end it
 * one second before the date that is no longer part of it.
 */
function lastDayOf({ date, time }: When, start: string): ISODate {
  const isNext = time && start > time && (time < NIGHT || parseTime(start) === minuteAfter(time));
  return isNext ? addDays(date, -1) : date;
}

const minuteAfter = (time: string) => (parseTime(time) ?? 0) + 1;

/** First and last day of the k-th day, week, month or year of the series; nothing for hours and less. */
function periods(start: number, rule: Rule): ((k: number) => [number, number]) | undefined {
  const { freq, interval, weekStart } = rule;
  const [year = 0, month = 0, day = 0] = isoOf(start).split("-").map(Number);
  const isPlain = rule.days.length === 0 && rule.monthDays.length === 0;
  switch (freq) {
    case "DAILY":
      return (k) => [start + k * interval, start + k * interval];
    case "WEEKLY": {
      if (rule.days.length === 0) rule.days = [{ nth: 0, weekday: weekdayOf(start) }];
      const monday = start - ((weekdayOf(start) - weekStart + 7) % 7);
      return (k) => [monday + 7 * k * interval, monday + 7 * k * interval + 6];
    }
    case "MONTHLY":
      if (isPlain) rule.monthDays = [day];
      return (k) => {
        const months = month - 1 + k * interval;
        return [monthStart(year, months), monthStart(year, months + 1) - 1];
      };
    case "YEARLY":
      if (isPlain) {
        rule.monthDays = [day];
        if (rule.months.length === 0) rule.months = [month];
      }
      return (k) => [
        monthStart(year + k * interval, 0),
        monthStart(year + k * interval + 1, 0) - 1,
      ];
    default:
      return undefined;
  }
}

function monthStart(year: number, months: number): number {
  const full = String(Math.min(9999, year + Math.floor(months / 12))).padStart(4, "0");
  return numberOf(`${full}-${String((months % 12) + 1).padStart(2, "0")}-01`);
}

const LONGEST: Readonly<Record<string, number>> = { DAILY: 1, WEEKLY: 7, MONTHLY: 31, YEARLY: 366 };

function skipped(start: ISODate, from: ISODate, { freq, interval }: Rule): number {
  const length = (LONGEST[freq] ?? 1) * interval;
  return Math.max(0, Math.floor((numberOf(from) - numberOf(start)) / length) - 1);
}

/** What the rule takes out of one period. */
function daysIn(begin: number, end: number, rule: Rule): number[] {
  const { days, monthDays, months, positions, freq } = rule;
  const found: number[] = [];
  for (let number = begin; number <= end; number++) {
    const [year = 0, month = 0, day = 0] = isoOf(number).split("-").map(Number);
    if (months.length > 0 && !months.includes(month)) continue;
    const monthBegin = number - day + 1;
    const monthEnd = monthStart(year, month) - 1;
    const isMonthDay = monthDays.some((n) => (n > 0 ? n === day : monthEnd + n + 1 === number));
    if (monthDays.length > 0 && !isMonthDay) continue;
    // "The first Monday" is one of the year only where no month is named.
    const isOfMonth = freq === "MONTHLY" || months.length > 0;
    const span: [number, number] = isOfMonth ? [monthBegin, monthEnd] : [begin, end];
    const hasNth = freq === "MONTHLY" || freq === "YEARLY";
    const isWeekday = days.some(
      ({ nth, weekday }) =>
        weekday === weekdayOf(number) && (nth === 0 || !hasNth || nth === nthOf(number, span, nth)),
    );
    if (days.length > 0 && !isWeekday) continue;
    found.push(number);
  }
  if (positions.length === 0) return found;
  return found.filter((_, i) => positions.includes(i + 1) || positions.includes(i - found.length));
}

/** Which one of its weekday a day is, counted from the end when `nth` is. */
function nthOf(number: number, [begin, end]: [number, number], nth: number): number {
  return nth > 0 ? Math.floor((number - begin) / 7) + 1 : -Math.floor((end - number) / 7) - 1;
}
