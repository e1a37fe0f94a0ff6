// The calendar of a month, the cells of the time grid, and the sums that time sheets print.

import { addDays, type ISODate, pad, parseISO } from "../base/dates.ts";
import { getLang } from "../base/i18n.ts";
import { type Cents, type CountryCode, readNum, rnd } from "../base/money.ts";
import * as region from "../base/region.ts";
import { cellMinutes, type TimeCell, type TimeEntry } from "../sites/time.ts";
import { type Employee, openFirm } from "./employee.ts";

// ---- Absences ----

export const CODES = ["U", "K", "F", "A", "M"] as const;
/** As stored, the same in every country and language. */
export type AbsenceCode = (typeof CODES)[number];

export const NAMES: Readonly<Record<AbsenceCode, string>> = {
  U: "Urlaub",
  K: "Krank",
  F: "Feiertag (bezahlt)",
  A: "Unfall",
  M: "Militär / Zivilschutz",
};

function isCode(text: string): text is AbsenceCode {
  return (CODES as readonly string[]).includes(text);
}

/** What people see and type for a stored code, by the firm's country and language. */
const SYMBOLS: Readonly<Record<"de" | "ch" | "fr", Partial<Record<AbsenceCode, string>>>> = {
  de: { U: "U", K: "K", F: "F" },
  ch: { U: "F", K: "K", F: "FT", A: "U", M: "M" },
  fr: { U: "V", K: "M", F: "JF", A: "A", M: "SM" },
};

export function scheme(): keyof typeof SYMBOLS {
  const isSwiss = region.code() === "CH";
  if (openFirm()?.settings.docLang === "fr" || (isSwiss && getLang() === "fr")) return "fr";
  return isSwiss ? "ch" : "de";
}

/** The codes that the firm uses. */
export function absCodes(): AbsenceCode[] {
  return CODES.filter((code) => SYMBOLS[scheme()][code]);
}

export function sym(code: AbsenceCode): string {
  return SYMBOLS[scheme()][code] ?? code;
}

// ---- The calendar ----

type Holiday = readonly [day: string | number, name: string];

/** Fixed days as month and day, movable ones counted from Easter Sunday. */
const HOLIDAYS: Readonly<Record<CountryCode, readonly Holiday[]>> = {
  DE: [
    ["01-01", "Neujahr"],
    [-2, "Karfreitag"],
    [1, "Ostermontag"],
    ["05-01", "Tag der Arbeit"],
    [39, "Christi Himmelfahrt"],
    [50, "Pfingstmontag"],
    ["10-03", "Tag der Deutschen Einheit"],
    ["10-31", "Reformationstag"],
    ["12-25", "1. Weihnachtstag"],
    ["12-26", "2. Weihnachtstag"],
  ],
  CH: [
    ["01-01", "Neujahr"],
    ["01-02", "Berchtoldstag"],
    [-2, "Karfreitag"],
    [1, "Ostermontag"],
    [39, "Auffahrt"],
    [50, "Pfingstmontag"],
    ["08-01", "Bundesfeiertag"],
    ["12-25", "Weihnachten"],
    ["12-26", "Stephanstag"],
  ],
  FR: [
    ["01-01", "Neujahr"],
    [1, "Ostermontag"],
    ["05-01", "Tag der Arbeit"],
    ["05-08", "Tag des Sieges 1945"],
    [39, "Christi Himmelfahrt"],
    [50, "Pfingstmontag"],
    ["07-14", "Nationalfeiertag"],
    ["08-15", "Mariä Himmelfahrt"],
    ["11-01", "Allerheiligen"],
    ["11-11", "Waffenstillstand 1918"],
    ["12-25", "Weihnachten"],
  ],
};

const lists = new Map<string, ReadonlyMap<ISODate, string>>();

/** The public holidays of the firm's country. */
export function holidays(year: number): ReadonlyMap<ISODate, string> {
  const country = region.code();
  const key = `${country}${year}`;
  const known = lists.get(key);
  if (known) return known;
  const sunday = easter(year);
  const list = new Map(
    HOLIDAYS[country].map(([day, name]) => [
      typeof day === "number" ? addDays(sunday, day) : `${year}-${day}`,
      name,
    ]),
  );
  lists.set(key, list);
  return list;
}

/** Easter Sunday, by the anonymous Gregorian algorithm. */
function easter(year: number): ISODate {
  const a = year % 19;
  const b = Math.floor(year / 100);
  const c = year % 100;
  const d = b - Math.floor(b / 4) - Math.floor((b - Math.floor((b + 8) / 25) + 1) / 3);
  const h = (19 * a + d + 15) % 30;
  const l = (32 + 2 * (b % 4) + 2 * Math.floor(c / 4) - h - (c % 4)) % 7;
  const m = Math.floor((a + 11 * h + 22 * l) / 451);
  const day = h + l - 7 * m + 114;
  return `${year}-${pad(Math.floor(day / 31))}-${pad((day % 31) + 1)}`;
}

/** `month` is "YYYY-MM". */
export function daysIn(month: string): number {
  const [year = 0, number = 1] = month.split("-").map(Number);
  return new Date(year, number, 0).getDate();
}

export interface DayInfo {
  iso: ISODate;
  /** 0 is Sunday. */
  wd: number;
  weekend: boolean;
  /** The German name, or empty. */
  holiday: string;
}

export function dayInfo(month: string, day: number): DayInfo {
  const iso = `${month}-${pad(day)}`;
  const wd = parseISO(iso).getDay();
  const holiday = holidays(Number(month.slice(0, 4))).get(iso) ?? "";
  return { iso, wd, weekend: wd === 0 || wd === 6, holiday };
}

/** Neither a weekend nor a public holiday of the firm's country. */
export function isWorkday(day: ISODate): boolean {
  const { weekend, holiday } = dayInfo(day.slice(0, 7), Number(day.slice(8)));
  return !weekend && !holiday;
}

// ---- The time grid ----

export interface Cell {
  h: number;
  code: AbsenceCode | "";
  ok: boolean;
  list?: TimeEntry[];
}

export function parseCell(cell: TimeCell | null | undefined): Cell {
  if (cell === null || cell === undefined || cell === "") return { h: 0, code: "", ok: true };
  if (Array.isArray(cell)) return { h: cellMinutes(cell) / 60, code: "", ok: true, list: cell };
  if (typeof cell === "number") return { h: cell, code: "", ok: cell >= 0 && cell <= 24 };
  const text = cell.trim().toUpperCase();
  if (isCode(text)) return { h: 0, code: text, ok: true };
  const h = readNum(text);
  const ok = h !== undefined && /^[\d.,]+$/.test(text) && h <= 24;
  return { h: h ?? 0, code: "", ok };
}

/** Reads what somebody typed, with the symbols that the firm sees. */
export function parseInput(typed: string): Cell {
  const text = typed.trim().toUpperCase();
  const code = absCodes().find((known) => sym(known) === text);
  if (code) return { h: 0, code, ok: true };
  // A stored code may mean something else here.
  return /^[A-Z]+$/.test(text) ? { h: 0, code: "", ok: false } : parseCell(text);
}

// ---- An employee's month ----

/** The hours that he should work on a day, which an absence is paid with too. */
export function sollOf({ dailyHours }: Pick<Employee, "dailyHours">): number {
  return Number(dailyHours) || 8;
}

export function over(employee: Pick<Employee, "dailyHours">, hours: number): number {
  return Math.max(0, rnd((hours - sollOf(employee)) * 100) / 100);
}

/** Day → cell. */
export type MonthCells = Readonly<Record<string, TimeCell>>;

/** Absences are counted in days. */
export interface MonthSums extends Record<AbsenceCode, number> {
  worked: number;
  /** Days with hours. */
  days: number;
  /** Hours above the daily target. */
  over: number;
  absenceHours: number;
  paidHours: number;
}

export function sumMonth(
  employee: Pick<Employee, "dailyHours">,
  cells: MonthCells | undefined,
  month: string,
): MonthSums {
  const sums = { U: 0, K: 0, F: 0, A: 0, M: 0, worked: 0, days: 0, over: 0 };
  for (let day = 1; day <= daysIn(month); day++) {
    const { h, code } = parseCell(cells?.[day]);
    if (code) {
      sums[code]++;
    } else if (h > 0) {
      sums.worked += h;
      sums.days++;
      sums.over += over(employee, h);
    }
  }
  const { U, K, F, A, M, worked } = sums;
  const absenceHours = (U + K + F + A + M) * sollOf(employee);
  return { ...sums, absenceHours, paidHours: worked + absenceHours };
}

/** An employee's month as the time sheet prints it. */
export interface MonthResult extends Omit<MonthSums, "days" | "absenceHours"> {
  hourly: boolean;
  rate: number;
  gross: Cents;
}
