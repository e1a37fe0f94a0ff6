// Who of the crew works where today, who is away, and whose hours are missing.

import { addDays, type ISODate } from "../base/dates.ts";
import { byId } from "../base/records.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { cellOf } from "../sites/cells.ts";
import { type CalendarEvent, eventsOn, isWholeDay } from "../sites/event.ts";
import type { Site } from "../sites/site.ts";
import { isList } from "../sites/time.ts";
import type { Employee } from "../staff/employee.ts";
import { byName, isActive } from "../staff/month.ts";
import { type AbsenceCode, isWorkday } from "../staff/payroll.ts";

/** The codes of people who are not at work; a paid holiday is none. */
export const AWAY = ["U", "K", "A", "M"] as const satisfies AbsenceCode[];

export interface Place {
  site?: Site | undefined;
  /** The appointment that brought the first of them here. */
  event?: CalendarEvent | undefined;
  employees: Employee[];
}

export interface Crew {
  places: readonly Place[];
  absent: readonly { employee: Employee; code: (typeof AWAY)[number] }[];
  /** Without work today; nobody on a day off. */
  free: readonly Employee[];
  /** Without any entry on the last working day. */
  missing: readonly Employee[];
  last: ISODate;
}

type Data = Pick<FirmData, "employees" | "events" | "sites" | "time">;

/** Nothing for a firm without employees. */
export function crew(data: Data, today: ISODate): Crew | undefined {
  const { employees, sites, time } = data;
  const staff = employees
    .filter(
      (employee) =>
        isActive(employee) &&
        (employee.startDate || today) <= today &&
        (employee.endDate || today) >= today,
    )
    .sort(byName);
  if (staff.length === 0) return undefined;

  // Who is somewhere for the whole day begins there.
  const startOf = (event: CalendarEvent) => (isWholeDay(event) ? "" : event.from);
  const events = eventsOn(data.events, today)
    .filter(({ empIds }) => empIds.length > 0)
    .sort((a, b) => compare(startOf(a), startOf(b)));
  const places = new Map<string, Place>();
  const absent: Crew["absent"][number][] = [];
  const free: Employee[] = [];
  for (const employee of staff) {
    const cell = cellOf(time, employee.id, today);
    const code = AWAY.find((code) => typeof cell === "string" && cell.toUpperCase() === code);
    if (code) {
      absent.push({ employee, code });
      continue;
    }
    const event = events.find(({ empIds }) => empIds.includes(employee.id));
    const entry = isList(cell) ? cell.find(({ site }) => site) : undefined;
    // A site that is gone is no place to be.
    const site = byId(sites, event ? event.siteId : entry?.site);
    const key = site?.id ?? (event && `ev:${event.id}`);
    if (!key) {
      if (isWorkday(today)) free.push(employee);
      continue;
    }
    const place = places.get(key) ?? { site, event, employees: [] };
    place.employees.push(employee);
    places.set(key, place);
  }
  const last = lastWorkday(today);
  return {
    places: [...places.values()],
    absent,
    free,
    missing: missingOn(data, staff, last, today),
    last,
  };
}

const MOST_DAYS_OFF = 10;

export function lastWorkday(today: ISODate): ISODate {
  let day = addDays(today, -1);
  for (let i = 0; i < MOST_DAYS_OFF && !isWorkday(day); i++) day = addDays(day, -1);
  return day;
}

/** Nobody is missed in a firm that writes no hours. */
function missingOn(
  { time }: Data,
  staff: readonly Employee[],
  day: ISODate,
  today: ISODate,
): Employee[] {
  const isFilled = (cell: unknown) => cell !== "" && !(Array.isArray(cell) && cell.length === 0);
  const months = [today, day].flatMap((day) => Object.values(time[day.slice(0, 7)] ?? {}));
  if (!months.some((row) => Object.values(row).some(isFilled))) return [];
  return staff.filter(({ id, startDate }) => {
    const cell = cellOf(time, id, day);
    return (startDate || day) <= day && (cell === undefined || !isFilled(cell));
  });
}
