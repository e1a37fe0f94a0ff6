// Employees.

import { type ISODate, todayISO } from "../base/dates.ts";
import { fr, sq, translate } from "../base/i18n.ts";
import { uid } from "../base/records.ts";
import { joined } from "../base/text.ts";
import type { Consent, PhoneAccess, PhoneRole } from "../cloud/phones/access.ts";
import type { FirmData } from "../data/firm.ts";
import { BRANCHES, branchOf } from "../data/tables.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { EmployeeCase } from "./cases.ts";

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
  updatedAt?: number;

  // The dossier
  /** A picture as data URL. */
  photo?: string;
  docs?: StoredFile[];
  permitType?: string;
  licence?: { cats: string; ch: string };
  /** Number of the Swiss health insurer. */
  kvg?: string;
  kvgNo?: string;
  bankName?: string;
  bankHolder?: string;
  sizes?: { clothes: string; shoes: string };
  cases?: EmployeeCase[];

  /** The zone that he stamps in; absent means the firm's. */
  attRule?: { mode: "inherit" | "radius" | "free"; radius?: number };
  /** His phone, once it has access. */
  mobile?: PhoneAccess;
  /** The role it will get. */
  mobileRole?: PhoneRole;
  gpsConsent?: Consent;
}

let readFirm: () => FirmData | null = () => null;

/** Tells where the database lies that is open at the moment. */
export function setOpenFirm(read: () => FirmData | null): void {
  readFirm = read;
}

export function openFirm(): FirmData | null {
  return readFirm();
}

export function newEmployee(data: FirmData | null = openFirm()): Employee {
  return {
    id: uid(),
    number: "",
    active: true,
    firstName: "",
    lastName: "",
    birthDate: "",
    street: "",
    zip: "",
    city: "",
    phone: "",
    email: "",
    // Kept in the user's language: it is a text of the record from now on, which he may change.
    job: translate(BRANCHES[branchOf(data)].job),
    startDate: todayISO(),
    endDate: "",
    kind: "regular",
    payType: "hourly",
    hourlyRate: 15,
    monthlySalary: 0,
    dailyHours: 8,
    vacationDays: 24,
    taxClass: 1,
    childAllowance: 0,
    children: 0,
    church: false,
    healthInsurer: "",
    kvZusatz: "",
    rvExempt: false,
    taxId: "",
    svNumber: "",
    iban: "",
    notes: "",
    createdAt: Date.now(),
  };
}

export function empName(
  employee: Pick<Employee, "firstName" | "lastName"> | null | undefined,
): string {
  return employee ? joined(" ", employee.firstName, employee.lastName) : "";
}

/** The program's own word for a job, which was stored in the language of whoever entered it. */
export function usualJob(job: string): string | undefined {
  const words = Object.values(BRANCHES).map(({ job }) => job);
  return words.find((word) => [word, sq.get(word), fr.get(word)].includes(job));
}

/** What somebody does, for a paper. */
export function jobOn(lang: string, job: string): string {
  const own = usualJob(job);
  return own ? (lang === "fr" && fr.get(own)) || own : job;
}
