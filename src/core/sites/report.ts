// Work reports: a day's hours and material, which the customer signs on the site.

import { type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, cents, toCents } from "../base/money.ts";
import { complete, uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";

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
}

/** Adds what older reports lack. */
export function completeReport(report: WorkReport): void {
  complete(report, { lines: [] });
}

export function newReport(): WorkReport {
  return {
    id: uid(),
    number: "",
    siteId: "",
    customerId: "",
    date: todayISO(),
    from: "",
    to: "",
    pause: 0,
    work: "",
    lines: [],
    notes: "",
    prices: false,
    signature: null,
    createdAt: Date.now(),
  };
}

/** The signature pad; strokes are stored in its units. */
export const PAD = { w: 600, h: 200 } as const;

export interface ReportTotals {
  hours: number;
  /** Number of lines. */
  material: number;
  net: Cents;
}

export function totals({ lines }: Pick<WorkReport, "lines">): ReportTotals {
  let hours = 0;
  let material = 0;
  let net = 0;
  for (const { kind, qty, price } of lines) {
    const quantity = Number(qty) || 0;
    if (kind === "arbeit") hours += quantity;
    else material++;
    net += toCents(quantity * (Number(price) || 0));
  }
  return { hours, material, net: cents(net) };
}

/** Signed, and in no invoice that still holds. */
export function readyToBill({ docs, reports }: Pick<FirmData, "docs" | "reports">): WorkReport[] {
  const invoices = docs.filter((doc) => !doc.isStorno && doc.status !== "storniert");
  const billed = new Set(invoices.flatMap(({ reportIds }) => reportIds ?? []));
  return reports.filter(({ id, signature }) => signature && !billed.has(id));
}
