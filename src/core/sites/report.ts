// Work reports: a day's hours and material, which the customer signs on the site.

import { type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, cents, toCents } from "../base/money.ts";
import { complete, stableJSON, uid } from "../base/records.ts";
import { sha256 } from "../base/sha256.ts";
import type { FirmData } from "../data/firm.ts";
import type { DocLang } from "../data/settings.ts";
import type { Label } from "../data/tables.ts";
import type { Doc } from "../documents/doc.ts";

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
  /** In which the customer read it. Older ones don't tell. */
  lang?: DocLang;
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

/** Of what the customer reads and is billed: lines without a quantity stand neither on paper nor in the invoice. */
export function totals({ lines }: Pick<WorkReport, "lines">): ReportTotals {
  let hours = 0;
  let material = 0;
  let net = 0;
  for (const { kind, qty, price } of lines) {
    const quantity = Number(qty) || 0;
    if (quantity <= 0) continue;
    if (kind === "arbeit") hours += quantity;
    else material++;
    net += toCents(quantity * (Number(price) || 0));
  }
  return { hours, material, net: cents(net) };
}

// ---- The seal ----

/** What the customer confirms, in a form that stays the same for years. Prices may still change for the invoice. */
export function content(report: WorkReport): string {
  const { number, date, siteId, customerId, from, to, pause, work, notes, weather, lines } = report;
  return stableJSON({
    number,
    date,
    siteId: siteId || "",
    customerId: customerId || "",
    from: from || "",
    to: to || "",
    pause: Number(pause) || 0,
    work: work || "",
    notes: notes || "",
    weather: weather || undefined,
    lines: lines.map(({ kind, empId, name, desc, qty, unit }) => ({
      kind,
      empId: empId || "",
      name: name || "",
      desc: desc || "",
      qty: Number(qty) || 0,
      unit: unit || "",
    })),
  });
}

export function hash(report: WorkReport): string {
  return sha256(content(report));
}

/** Whether a signed report still says what was signed. */
export function intact(report: WorkReport): boolean {
  return report.signature?.hash === hash(report);
}

// ---- On the way to the invoice ----

export type ReportStatus = "offen" | "unterschrieben" | "abgerechnet";

export const STATUS = {
  offen: { label: "Nicht unterschrieben", tone: "amber" },
  unterschrieben: { label: "Unterschrieben", tone: "blue" },
  abgerechnet: { label: "Abgerechnet", tone: "green" },
} as const satisfies Record<ReportStatus, Label>;

/** The invoices that hold, drafts included, by the reports that they bill. */
export function billedBy(docs: readonly Doc[]): Map<string, Doc> {
  const invoices = new Map<string, Doc>();
  for (const doc of docs) {
    if (doc.type !== "rechnung" || doc.isStorno || doc.status === "storniert") continue;
    for (const id of doc.reportIds ?? []) if (!invoices.has(id)) invoices.set(id, doc);
  }
  return invoices;
}

export function status(
  { id, signature }: Pick<WorkReport, "id" | "signature">,
  invoices: ReadonlyMap<string, Doc>,
): ReportStatus {
  if (invoices.has(id)) return "abgerechnet";
  return signature ? "unterschrieben" : "offen";
}

export function readyToBill({ docs, reports }: Pick<FirmData, "docs" | "reports">): WorkReport[] {
  const signed = reports.filter(({ signature }) => signature);
  if (signed.length === 0) return [];
  const invoices = billedBy(docs);
  return signed.filter((report) => status(report, invoices) === "unterschrieben");
}
