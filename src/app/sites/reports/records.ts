// Work reports as the screens change them. Each one is looked for by its id whenever something is written: sync may have
// replaced it since it was drawn.

import { byId } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import type { WorkReport } from "../../../core/sites/report.ts";
import {
  type BillingFault,
  billingFault,
  createReport,
  type Preset,
} from "../../../core/sites/reporting.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { keep } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { toast } from "../../ui/index.tsx";

export function reportOf(id: string | null | undefined): WorkReport | undefined {
  return byId(firm().reports, id);
}

export function change(id: string, run: (report: WorkReport) => unknown): void {
  const report = reportOf(id);
  if (!report) throw new Failure("record:gone");
  run(report);
  report.updatedAt = Date.now();
  save();
}

/** What the customer has signed stays as it is, also when he did so at another computer a moment ago. */
export function edit(id: string, run: (report: WorkReport) => unknown): void {
  if (!reportOf(id)?.signature) change(id, run);
}

/** Opens a new report, with the hours that were booked or planned. */
export function create(preset: Preset = {}): WorkReport {
  const report = createReport(firm(), preset);
  save();
  go(`/berichte/${report.id}`);
  return report;
}

// ---- Billing ----

export type Filter = "alle" | "offen" | "unterschrieben" | "abgerechnet";

/** The list as it was left, with the reports that are chosen for an invoice. */
export const kept = keep({ filter: "alle" as Filter, q: "", chosen: [] as readonly string[] });

const FAULTS = {
  unsigned: "Nur unterschriebene Berichte können abgerechnet werden.",
  billed: "Ein Bericht ist schon in einer Rechnung.",
  noCustomer: "Bitte im Bericht einen Kunden angeben.",
  customers: "Bitte nur Berichte desselben Kunden zusammen abrechnen.",
} as const satisfies Record<BillingFault, TextKey>;

/** Opens an invoice with the hours and material of these reports. */
export function bill(ids: readonly string[]): void {
  const reports = ids.flatMap((id) => reportOf(id) ?? []);
  if (reports.length === 0) return;
  const fault = billingFault(firm(), reports);
  if (fault) {
    toast(t(FAULTS[fault]), { kind: "err" });
    return;
  }
  kept.chosen = [];
  go(`/neu/rechnung?berichte=${reports.map(({ id }) => id).join(",")}`);
}
