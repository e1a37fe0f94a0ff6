// What later subjects bring to the staff's screens.

import type { ISODate } from "../../core/base/dates.ts";

export interface HoursDialogs {
  /** One employee's day, entry by entry. */
  editDay(employeeId: string, day: ISODate): unknown;
  /** The same work for several employees. */
  logHours(): unknown;
}

let dialogs: HoursDialogs | undefined;

export function setHoursDialogs(given: HoursDialogs): void {
  dialogs = given;
}

export function hoursDialogs(): HoursDialogs | undefined {
  return dialogs;
}
