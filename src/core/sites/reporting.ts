// How a work report begins: with a number, and with the hours that the crew booked or planned for that day.

import { rounded } from "../base/money.ts";
import { byId, uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import { langOf } from "../data/language.ts";
import { takeNumber } from "../data/numbers.ts";
import { tr } from "../documents/doclang/index.ts";
import { rowsInLang } from "../documents/editing/wording.ts";
import { empName, jobOn } from "../staff/employee.ts";
import { billedBy, newReport, type ReportLine, type WorkReport } from "./report.ts";
import { type Booked, minutes, siteEntries, spanOf } from "./time.ts";
import { textIn as weatherIn } from "./weather.ts";

export interface Preset extends Partial<WorkReport> {
  /** Who was planned for the work, as long as nobody has booked hours. */
  empIds?: readonly string[];
}

/**
 * As its customer reads it: he may be another one than when the lines were written, or have changed his language. What
 * he has signed stays word for word.
 */
export function forCustomer(data: FirmData, report: WorkReport): WorkReport {
  if (report.signature) return report;
  const lang = langOf(data, { customerId: report.customerId });
  // Services bring no description into a report: he signs what was written there.
  const lines = rowsInLang(data, report.lines, lang).map((line, i) => ({
    ...line,
    desc: report.lines[i]?.desc ?? "",
  }));
  return { ...report, lines, weather: weatherIn(report.weather, lang) };
}

/** Adds a numbered report to the firm. */
export function createReport(data: FirmData, { empIds = [], ...preset }: Preset): WorkReport {
  const report: WorkReport = { ...newReport(), ...preset };
  report.customerId ||= byId(data.sites, report.siteId)?.customerId || "";
  report.number = takeNumber(data, "bericht", report.date);
  if (importHours(data, report) === 0 && empIds.length > 0 && spanOf(report)) {
    const planned = minutes(report);
    report.lines = empIds.map((id) => workLine(data, report, id, planned));
  }
  data.reports.push(report);
  return report;
}

export function billingRate({ settings }: Pick<FirmData, "settings">): number {
  return Number(settings.costs.billingRate) || 45;
}

type Customer = Pick<WorkReport, "customerId">;

/** As the customer will read it on the report and on the invoice. */
export function designation(data: FirmData, { customerId }: Customer, job = ""): string {
  const lang = langOf(data, { customerId });
  return `${tr("Arbeitszeit", lang)} ${jobOn(lang, job)}`.trim();
}

export function workLine(
  data: FirmData,
  customer: Customer,
  empId: string,
  min: number,
): ReportLine {
  const employee = byId(data.employees, empId);
  return {
    id: uid(),
    kind: "arbeit",
    empId: employee?.id ?? "",
    name: designation(data, customer, employee?.job),
    desc: employee ? empName(employee) : "",
    qty: rounded(min / 60, 2),
    unit: "Std",
    price: billingRate(data),
  };
}

/**
 * Takes over what was booked for the site on that day, in place of the hours that these people have in the report.
 * Answers how many people it were.
 */
export function importHours(data: FirmData, report: WorkReport): number {
  const { siteId, date } = report;
  const booked = siteId ? siteEntries(data, siteId).filter(({ iso }) => iso === date) : [];
  const worked = new Map<string, number>();
  for (const { emp, min } of booked) worked.set(emp, (worked.get(emp) ?? 0) + min);
  if (worked.size === 0) return 0;
  const taken = Array.from(worked, ([id, min]) => workLine(data, report, id, min));
  // Whoever has left the firm is known by his hours alone.
  const isTaken = ({ empId, name, desc, qty }: ReportLine) =>
    empId
      ? worked.has(empId)
      : !desc && taken.some((line) => !line.empId && line.name === name && line.qty === qty);
  const kept = report.lines.filter((line) => line.kind !== "arbeit" || !isTaken(line));
  report.lines = [...taken, ...kept];
  if (!report.from) Object.assign(report, dayOf(booked));
  return worked.size;
}

function dayOf(booked: readonly Booked[]): Partial<WorkReport> {
  const timed = booked.map(({ e }) => e).filter(spanOf);
  if (timed.length === 0) return {};
  return {
    from: timed.map(({ from = "" }) => from).sort()[0] ?? "",
    to:
      timed
        .map(({ to = "" }) => to)
        .sort()
        .at(-1) ?? "",
    pause: Math.max(...timed.map(({ pause }) => Number(pause) || 0)),
  };
}

/** What keeps reports from becoming one invoice. */
export type BillingFault = "unsigned" | "billed" | "noCustomer" | "customers";

export function billingFault(
  { docs }: Pick<FirmData, "docs">,
  reports: readonly WorkReport[],
): BillingFault | null {
  const invoices = billedBy(docs);
  const [first] = reports;
  if (reports.some(({ signature }) => !signature)) return "unsigned";
  if (reports.some(({ id }) => invoices.has(id))) return "billed";
  if (!first?.customerId) return "noCustomer";
  return reports.some(({ customerId }) => customerId !== first.customerId) ? "customers" : null;
}
