// What the tabs of the staff page share: the month they show, and what it comes to for everybody.

import { MONTHS, todayISO } from "../../core/base/dates.ts";
import * as region from "../../core/base/region.ts";
import type { Employee } from "../../core/staff/employee.ts";
import { calc } from "../../core/staff/estimate.ts";
import { cellsOf, type PayRow, staffOf } from "../../core/staff/month.ts";
import { t } from "../base/i18n.ts";
import { keep } from "../base/kept.ts";
import { isAdmin } from "../base/roles.ts";
import { firm } from "../base/state.ts";

const TABS = ["zeiten", "lohn", "liste"] as const;
export type TabId = (typeof TABS)[number];

export function isTab(name: string | undefined): name is TabId {
  return (TABS as readonly (string | undefined)[]).includes(name);
}

/** Hours and wages are for the administrator; only Germany has the estimate. */
export function openTabs(): TabId[] {
  if (!isAdmin()) return ["liste"];
  return TABS.filter((tab) => tab !== "lohn" || region.has("payroll"));
}

/** As long as the window lives. */
export const shown = keep({ tab: "zeiten" as TabId, month: todayISO().slice(0, 7) });

export function monthLabel(month: string): string {
  const [year, number] = month.split("-");
  return `${t(MONTHS[Number(number) - 1] ?? "Januar")} ${year}`;
}

const known = new WeakMap<Employee, { inputs: string; row: PayRow }>();

/** The same row as before, as long as nothing has changed that it was worked out from. */
function payRow(employee: Employee, month: string): PayRow {
  const { photo, docs, ...read } = employee;
  const cells = cellsOf(firm(), employee.id, month);
  const rates = firm().settings.payroll;
  const inputs = JSON.stringify([month, cells, rates, read]);
  const before = known.get(employee);
  if (before?.inputs === inputs) return before.row;
  const row = { employee, cells, result: calc(employee, month, cells, rates) };
  known.set(employee, { inputs, row });
  return row;
}

/** Everybody who belongs to the month, by name. */
export function payRows(month: string): PayRow[] {
  return staffOf(firm(), month).map((employee) => payRow(employee, month));
}
