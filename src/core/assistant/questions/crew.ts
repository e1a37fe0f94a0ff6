// Who is where on a day, who is away, and what the hours of a period come to.

import { addDays, type ISODate } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { AWAY } from "../../overview/crew.ts";
import { cellOf } from "../../sites/cells.ts";
import { isList } from "../../sites/time.ts";
import { planOf } from "../../staff/attendance/plan.ts";
import type { Employee } from "../../staff/employee.ts";
import { byName, isActive } from "../../staff/month.ts";
import { isWorkday, over, parseCell } from "../../staff/payroll.ts";

export type Away = (typeof AWAY)[number];

type Data = Pick<FirmData, "employees" | "events" | "plan" | "time">;

export function staffOn({ employees }: Pick<Data, "employees">, day: ISODate): Employee[] {
  return employees
    .filter(
      (employee) =>
        isActive(employee) &&
        (employee.startDate || day) <= day &&
        (employee.endDate || day) >= day,
    )
    .sort(byName);
}

/** What the hours say goes before the plan. */
function awayOn(data: Data, { id }: Employee, day: ISODate): Away | undefined {
  const { code } = parseCell(cellOf(data.time, id, day));
  const away = AWAY.find((known) => known === code);
  if (away) return away;
  const planned = data.plan?.[day]?.[id]?.k;
  return planned === "urlaub" ? "U" : planned === "krank" ? "K" : undefined;
}

export interface DayPlan {
  /** Site → who is there, in the order of names. */
  places: ReadonlyMap<string, readonly Employee[]>;
  inFirm: readonly Employee[];
  absent: readonly { employee: Employee; code: Away }[];
  free: readonly Employee[];
}

export function dayPlan(data: Data, day: ISODate): DayPlan {
  const places = new Map<string, Employee[]>();
  const inFirm: Employee[] = [];
  const absent: { employee: Employee; code: Away }[] = [];
  const free: Employee[] = [];
  for (const employee of staffOn(data, day)) {
    const code = awayOn(data, employee, day);
    if (code) {
      absent.push({ employee, code });
      continue;
    }
    const plan = planOf(data, employee.id, day);
    const cell = cellOf(data.time, employee.id, day);
    const worked = isList(cell) ? cell.find(({ site }) => site)?.site : undefined;
    // Where a site has been deleted, people are still somewhere.
    const site = plan?.k === "site" ? plan.site : worked;
    if (site) places.set(site, [...(places.get(site) ?? []), employee]);
    else if (plan?.k === "firm") inFirm.push(employee);
    else free.push(employee);
  }
  return { places, inFirm, absent, free };
}

interface Span {
  from: ISODate;
  to: ISODate;
}

function* daysOf({ from, to }: Span): Generator<ISODate> {
  for (let day = from; day <= to; day = addDays(day, 1)) yield day;
}

export interface Absence {
  employee: Employee;
  code: Away;
  days: readonly ISODate[];
}

/** In the order of names. Whoever works in between is away twice. */
export function absences(data: Data, span: Span): Absence[] {
  const found: (Absence & { days: ISODate[] })[] = [];
  const running = new Map<string, (typeof found)[number]>();
  for (const day of daysOf(span)) {
    for (const employee of staffOn(data, day)) {
      const code = awayOn(data, employee, day);
      const last = running.get(employee.id);
      if (code && last?.code === code) {
        last.days.push(day);
      } else if (code) {
        const absence = { employee, code, days: [day] };
        running.set(employee.id, absence);
        found.push(absence);
      } else if (isWorkday(day)) {
        running.delete(employee.id);
      }
    }
  }
  return found.sort((a, b) => byName(a.employee, b.employee));
}

/** Where somebody is on days that follow each other: a site, the firm, or away. */
export interface Stay {
  employee: Employee;
  site?: string;
  code?: Away;
  inFirm?: boolean;
  days: readonly ISODate[];
}

/** In the order of names, then of days; without days off and without work. */
export function stays(data: Data, span: Span): Stay[] {
  const found: (Stay & { days: ISODate[] })[] = [];
  const add = (day: ISODate, stay: Omit<Stay, "days">) => {
    const last = found.findLast(({ employee }) => employee === stay.employee);
    const isSame = last && last.site === stay.site && last.code === stay.code;
    if (isSame) last.days.push(day);
    else found.push({ ...stay, days: [day] });
  };
  for (const day of daysOf(span)) {
    const { places, inFirm, absent } = dayPlan(data, day);
    for (const [site, people] of places)
      for (const employee of people) add(day, { employee, site });
    for (const { employee, code } of absent) add(day, { employee, code });
    for (const employee of inFirm) add(day, { employee, inFirm: true });
  }
  return found.sort((a, b) => byName(a.employee, b.employee));
}

/** Whoever has nothing entered on a day. */
export function withoutHours(data: Data, day: ISODate): Employee[] {
  return staffOn(data, day).filter(({ id }) => {
    const cell = cellOf(data.time, id, day);
    return cell === undefined || cell === "" || (isList(cell) && cell.length === 0);
  });
}

/** Hours above what a day should have. */
export const overtimeOf = ({ time }: Pick<Data, "time">, employee: Employee, span: Span) =>
  [...daysOf(span)].reduce(
    (sum, day) => sum + over(employee, parseCell(cellOf(time, employee.id, day)).h),
    0,
  );

/** Hours, and the days of each absence. */
export function sumOf({ time }: Pick<Data, "time">, { id }: Employee, span: Span) {
  const sums = { h: 0, U: 0, K: 0, A: 0, M: 0 };
  for (const day of daysOf(span)) {
    const { h, code } = parseCell(cellOf(time, id, day));
    const away = AWAY.find((known) => known === code);
    if (away) sums[away]++;
    else sums.h += h;
  }
  return sums;
}
