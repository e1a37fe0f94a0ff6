// Construction sites, appointments, work reports and site protocols.

import type { ISODate } from "../base/dates.ts";
import type { StoredFile } from "./files.ts";

export interface Site {
  id: string;
  number: string;
  name: string;
  customerId: string | null;
  street: string;
  zip: string;
  city: string;
  status: "geplant" | "aktiv" | "fertig";
  start: ISODate;
  end: ISODate;
  notes: string;
  costs: Record<string, unknown>[];
  plan: Record<string, unknown>[];
  photos: Record<string, unknown>[];
  coverPhoto: string;
  refConsent: boolean;
  refText: string;
  createdAt: number;
  updatedAt?: number;
  bkp?: string;
  docs?: StoredFile[];
  [field: string]: unknown;
}

export interface CalendarEvent {
  id: string;
  uid: string;
  title: string;
  kind: "einsatz" | "besichtigung" | "kunde" | "intern";
  date: ISODate;
  endDate: ISODate;
  allDay: boolean;
  from: string;
  to: string;
  siteId: string;
  customerId: string;
  empIds: string[];
  place: string;
  notes: string;
  createdAt: number;
}

export interface ReportLine {
  id: string;
  kind: "arbeit" | "material";
  empId?: string;
  name: string;
  desc: string;
  qty: number;
  unit: string;
  /** Net, in currency units. */
  price: number;
  /** Only on lines taken from the catalog. */
  vat?: number;
}

export interface Signature {
  name: string;
  at: number;
  /** Points on a pad of 600 × 200. */
  strokes: [x: number, y: number][][];
  /** Of the report as it was signed. */
  hash: string;
}

export interface WorkReport {
  id: string;
  number: string;
  siteId: string;
  customerId: string;
  date: ISODate;
  from: string;
  to: string;
  /** Minutes. */
  pause: number;
  work: string;
  lines: ReportLine[];
  notes: string;
  prices: boolean;
  signature: Signature | null;
  weather?: string;
  /** The weather line was filled in by itself and not edited since. */
  weatherAuto?: boolean;
  createdAt: number;
  updatedAt?: number;
  [field: string]: unknown;
}

/** One entry of a day in the time grid. */
export interface TimeEntry {
  site?: string;
  from?: string;
  to?: string;
  pause?: number;
  note?: string;
  /** Hours of an entry without times. */
  h?: number;
  /** Made from attendance stamps. */
  src?: "stempel";
}

/** Hours, an absence code or a list of entries. */
export type TimeCell = number | string | TimeEntry[];

/** Month "YYYY-MM" → employee → day. */
export type TimeGrid = Record<string, Record<string, Record<string, TimeCell>>>;
