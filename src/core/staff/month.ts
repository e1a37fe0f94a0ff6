// One month of the whole staff: who belongs to it, what fills many days at once, and what payroll offices get of it.

import { csv, csvAmount } from "../base/csv.ts";
import { type ISODate, pad, toISO } from "../base/dates.ts";
import { german } from "../base/german.ts";
import { type Cents, cents, fmtNum } from "../base/money.ts";
import type { FirmData } from "../data/firm.ts";
import { cellOf, setCell } from "../sites/cells.ts";
import type { TimeCell, TimeGrid } from "../sites/time.ts";
import { type Employee, empName } from "./employee.ts";
import type { PayrollResult } from "./estimate.ts";
import { type DayInfo, dayInfo, daysIn, type MonthCells, sollOf } from "./payroll.ts";

/** Months are written "YYYY-MM". */
export function shiftMonth(month: string, count: number): string {
  const [year = 0, number = 1] = month.split("-").map(Number);
  const months = year * 12 + number - 1 + count;
  return `${Math.floor(months / 12)}-${pad((months % 12) + 1)}`;
}

export function isMonth(text: string | undefined): text is string {
  return /^\d{4}-(0[1-9]|1[0-2])$/.test(text ?? "");
}

export function byName(a: Employee, b: Employee): number {
  return german.compare(empName(a), empName(b));
}

export function isActive({ active }: Pick<Employee, "active">): boolean {
  return active !== false;
}

export function cellsOf({ time }: Pick<FirmData, "time">, id: string, month: string): MonthCells {
  return time[month]?.[id] ?? {};
}

/** Whoever has left still belongs to the months that hold something of him. */
export function staffOf(data: Pick<FirmData, "employees" | "time">, month: string): Employee[] {
  return data.employees
    .filter(
      (employee) => isActive(employee) || Object.keys(cellsOf(data, employee.id, month)).length > 0,
    )
    .sort(byName);
}

// ---- Many days at once ----

/** Every working day that is still empty gets the daily target. */
export function fillWeekdays(time: TimeGrid, employee: Employee, month: string): void {
  const hours = sollOf(employee);
  fill(time, employee, month, hours, ({ weekend, holiday }) => !weekend && !holiday);
}

/** Answers how many days became paid holidays. */
export function fillHolidays(time: TimeGrid, staff: readonly Employee[], month: string): number {
  const isPaid = ({ weekend, holiday }: DayInfo) => !weekend && holiday !== "";
  return staff.reduce((sum, employee) => sum + fill(time, employee, month, "F", isPaid), 0);
}

function fill(
  time: TimeGrid,
  employee: Employee,
  month: string,
  cell: TimeCell,
  isMeant: (day: DayInfo) => boolean,
): number {
  const days = Array.from({ length: daysIn(month) }, (_, i) => dayInfo(month, i + 1));
  const { id } = employee;
  const empty = days.filter(
    (day) =>
      isMeant(day) && isEmployed(employee, day.iso) && cellOf(time, id, day.iso) === undefined,
  );
  for (const { iso } of empty) setCell(time, id, iso, cell);
  return empty.length;
}

/**
 * The day on which somebody was entered is what the dialog proposes as his first one. Most of a firm's people began long
 * before that, so it keeps nobody from being paid.
 */
export function isEmployed({ startDate, endDate, createdAt }: Employee, day: ISODate): boolean {
  const hasBegun = day >= startDate || startDate === toISO(new Date(createdAt));
  return hasBegun && (!endDate || day <= endDate);
}

// ---- Payroll ----

export interface PayRow {
  employee: Employee;
  cells: MonthCells;
  result: PayrollResult;
}

/** Translated on screens, German in files. */
export const KIND = {
  regular: "Vollzeit/Teilzeit",
  midijob: "Midijob (Übergangsbereich)",
  minijob: "Minijob",
} as const satisfies Record<PayrollResult["kind"], string>;

export const TAX_CLASSES = ["I", "II", "III", "IV", "V", "VI"] as const;

export function taxClassOf({ taxClass }: Pick<Employee, "taxClass">): string {
  return TAX_CLASSES[(Number(taxClass) || 1) - 1] ?? "I";
}

export function sumOf(rows: readonly PayRow[], amount: (result: PayrollResult) => number): number {
  return rows.reduce((sum, { result }) => sum + amount(result), 0);
}

const COLUMNS: readonly [head: string, cell: (row: PayRow) => string | number][] = [
  ["Personal-Nr.", ({ employee }) => employee.number],
  ["Name", ({ employee }) => empName(employee)],
  ["Art", ({ result }) => KIND[result.kind]],
  ["Steuerklasse", ({ employee }) => taxClassOf(employee)],
  ["Stunden gearbeitet", ({ result }) => fmtNum(result.worked, 2)],
  ["Urlaub (Tage)", ({ result }) => result.U],
  ["Krank (Tage)", ({ result }) => result.K],
  ["Feiertag (Tage)", ({ result }) => result.F],
  ["Bezahlte Stunden", ({ result }) => fmtNum(result.paidHours, 2)],
  ["Brutto", amount(({ gross }) => gross)],
  ["Lohnsteuer", amount(({ lst }) => lst)],
  ["Soli", amount(({ soli }) => soli)],
  ["Kirchensteuer", amount(({ kist }) => kist)],
  ["RV AN", amount(({ an }) => an.rv)],
  ["AV AN", amount(({ an }) => an.av)],
  ["KV AN", amount(({ an }) => an.kv)],
  ["PV AN", amount(({ an }) => an.pv)],
  ["Netto", amount(({ net }) => net)],
  ["AG-Anteile", amount(({ agTotal }) => agTotal)],
  ["Kosten gesamt", amount(({ cost }) => cost)],
];

function amount(read: (result: PayrollResult) => Cents | undefined) {
  return ({ result }: PayRow) => csvAmount(read(result) ?? cents(0));
}

/** The month for the payroll office. Its program expects the German names. */
export function payrollCsv(month: string, rows: readonly PayRow[]): string {
  return csv(
    ["Monat", ...COLUMNS.map(([head]) => head)],
    rows.map((row) => [month, ...COLUMNS.map(([, cell]) => cell(row))]),
  );
}
