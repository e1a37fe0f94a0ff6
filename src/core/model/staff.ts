// Employees.

import type { ISODate } from "../base/dates.ts";
import type { StoredFile } from "./files.ts";

/**
 * `crew` reads an empty `startDate` or `endDate` as no limit. `kvZusatz` may be an empty string,
 * so test it before adding: `"" + 1` gives the text "1". The index signature lets a misspelled
 * field compile as `unknown`, so the compiler won't report the typo.
 */
export interface Employee {
  id: string;
  number: string;
  active: boolean;
  firstName: string;
  lastName: string;
  birthDate: ISODate;
  street: string;
  zip: string;
  city: string;
  phone: string;
  email: string;
  job: string;
  startDate: ISODate;
  endDate: ISODate;
  kind: "regular" | "minijob";
  payType: "hourly" | "salary";
  /** Currency units. */
  hourlyRate: number;
  monthlySalary: number;
  dailyHours: number;
  vacationDays: number;
  taxClass: number;
  childAllowance: number;
  children: number;
  church: boolean;
  healthInsurer: string;
  kvZusatz: number | "";
  rvExempt: boolean;
  taxId: string;
  svNumber: string;
  iban: string;
  notes: string;
  createdAt: number;
  /** Level of employment in percent; Swiss firms. */
  grade?: number;
  docs?: StoredFile[];
  [field: string]: unknown;
}
