// Everything that is to be done for the social insurances: tasks of the offices, and cases of employees that are not
// settled.

import { type CaseKind, caseInfo, doneCount, openCases } from "../../../core/staff/cases.ts";
import { empName } from "../../../core/staff/employee.ts";
import {
  type InsuranceTask,
  isOpen,
  type OfficeKind,
  officeName,
  TASK,
} from "../../../core/staff/offices.ts";
import { type TextKey, tColon, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { offices } from "./records.ts";

export interface TaskRow extends Omit<InsuranceTask, "remind" | "note"> {
  /** The office and its name; a case has none. */
  place?: string;
  placeName?: string;
  kind: OfficeKind | "case";
  /** A case has no reminder of its own. */
  remind?: number;
  /** What is left of a case's checklist. */
  sub?: string;
  ref: { ins: string; task: string } | { emp: string; case: string };
}

const CASE_OF: Partial<Record<CaseKind, OfficeKind>> = { unfall: "uvg", krankheit: "ktg" };

export function allTasks(): TaskRow[] {
  const ofOffices = offices().flatMap((office) =>
    (office.tasks ?? []).map(
      (task): TaskRow => ({
        ...task,
        place: office.id,
        placeName: officeName(office),
        kind: office.kind,
        ref: { ins: office.id, task: task.id },
      }),
    ),
  );
  const ofEmployees = firm().employees.flatMap((employee) =>
    openCases(employee).map((entry): TaskRow => {
      const { id, kind, due, status, resp, checklist } = entry;
      return {
        id,
        title: `${tColon(caseInfo(kind).label)} ${empName(employee)}`,
        due,
        status,
        resp,
        empId: employee.id,
        kind: CASE_OF[kind] ?? "case",
        sub: tn(checklist.length - doneCount(entry), "{n} Punkt offen", "{n} Punkte offen"),
        ref: { emp: employee.id, case: id },
      };
    }),
  );
  return [...ofOffices, ...ofEmployees];
}

/** By state; "suva" is all that has to do with accidents, whatever its state. */
export const FILTERS = {
  offen: TASK.offen.label,
  uebermittelt: TASK.uebermittelt.label,
  bestaetigung: TASK.bestaetigung.label,
  erledigt: TASK.erledigt.label,
  suva: "Suva",
  alle: "Alle",
} as const satisfies Record<string, TextKey>;

export type Filter = keyof typeof FILTERS;

export function passes({ status, kind }: TaskRow, filter: Filter): boolean {
  switch (filter) {
    case "offen":
      return isOpen({ status });
    case "suva":
      return kind === "uvg";
    case "alle":
      return true;
    default:
      return status === filter;
  }
}
