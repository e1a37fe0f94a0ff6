// What later subjects bring to the screens of the staff. Until a part is there, what it would do is not offered.

import type { ComponentType } from "preact";
import type { ISODate } from "../../core/base/dates.ts";
import type { WeatherDay } from "../../core/sites/weather.ts";
import type { Employee } from "../../core/staff/employee.ts";

/** A part of somebody's dossier; `count` stands behind the name of its tab. */
export interface DossierCard {
  Card: ComponentType<{ employee: Employee }>;
  count?(employee: Employee): number;
}

/** The phones of the staff, which the cloud carries messages to and from. */
export interface Phones {
  isConnected(): boolean;
  /** Takes what they have sent. */
  fetch(): Promise<unknown>;
  /** They learn soon what has changed for them. */
  kick(): void;
  /** What keeps messages from arriving, if anything does. */
  Trouble: ComponentType;
  /** The sites that somebody may stamp at. */
  sitesOf(employee: Employee): readonly string[];
}

export interface Joins {
  /** One employee's day, entry by entry. */
  editDay(employeeId: string, day: ISODate): unknown;
  /** The same work for several employees. */
  logHours(): unknown;
  gear: DossierCard;
  permissions: DossierCard;
  cases: DossierCard;
  phone: DossierCard;
  phones: Phones;
  /** The days of a postcode; nothing when there is no weather to be had. */
  weather(zip: string, from: ISODate, to: ISODate): Promise<WeatherDay[] | null>;
  /** Ends what an employee could still do from outside. He is deleted only after that has worked. */
  endAccess(employee: Employee): Promise<unknown>;
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}
