// The cases of all employees, as the page of the social insurances lists them.

import { fmtDate } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { byDate, caseInfo, doneCount, type EmployeeCase } from "../../../core/staff/cases.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type Column, Empty, Table } from "../../ui/index.tsx";
import { Share, StatusBadge } from "../offices/marks.tsx";
import { caseDialog } from "./dialog.tsx";

/**
 * Gathers the cases of all employees into one table, sorted by byDate. CaseList pairs each case
 * with its employee, since a case alone does not tell whose it is and caseDialog needs both.
 * columns describes the cells, and Checked draws the progress of one checklist.
 */
interface Row {
  employee: Employee;
  entry: EmployeeCase;
}

export function CaseList() {
  // Employees without cases add no row. flatMap builds a new list, so sorting it in place leaves
  // the records untouched.
  const rows = firm()
    .employees.flatMap((employee) => (employee.cases ?? []).map((entry) => ({ employee, entry })))
    .sort((a, b) => byDate(a.entry, b.entry));
  return (
    <div class="card">
      {rows.length > 0 ? (
        <Table
          label={t("Vorgänge der Mitarbeitenden")}
          rows={rows}
          columns={columns()}
          keyOf={({ entry }) => entry.id}
          onOpen={({ employee, entry }) => caseDialog(employee, entry)}
        />
      ) : (
        <Empty
          icon="clipboard"
          title={t("Noch keine Vorgänge")}
          text={t(
            "Eintritt, Änderung, Austritt, Unfall oder Krankheit erfassen Sie im Mitarbeiterdossier unter „Vorgänge“.",
          )}
        />
      )}
    </div>
  );
}

/**
 * The name appears in a column of its own on wide screens. That column is marked wide-only, so the
 * first column repeats the name in a line for narrow ones.
 */
function columns(): Column<Row>[] {
  const nameOf = ({ employee }: Row) => empName(employee);
  return [
    {
      id: "case",
      head: t("Vorgang"),
      cell: (row) => {
        const { kind, ref } = row.entry;
        // An empty ref makes claim empty as well, so no label appears without a number.
        const claim = ref && t("Schaden-Nr. {r}", { r: ref });
        return (
          <>
            <b>{t(caseInfo(kind).label)}</b>
            <span class="sub wide-only">{claim}</span>
            <span class="sub narrow">{joined(" · ", nameOf(row), claim)}</span>
          </>
        );
      },
      // Gives the plain label, because the cell itself is made of several elements.
      title: ({ entry }) => t(caseInfo(entry.kind).label),
    },
    {
      id: "who",
      head: t("Mitarbeiter"),
      width: "22%",
      cls: "wide-only",
      cell: nameOf,
      title: nameOf,
    },
    { id: "date", head: t("Datum"), cell: ({ entry }) => fmtDate(entry.date) },
    { id: "check", head: t("Checkliste"), width: 148, cell: ({ entry }) => <Checked {...entry} /> },
    {
      id: "state",
      head: t("Status"),
      width: 212,
      cell: ({ entry: { status } }) => <StatusBadge status={status} />,
    },
  ];
}

/**
 * Shows the progress as a mark and in figures: 2 done points of 5 read 2/5. A case with an empty
 * checklist reads 0/0 and passes 0 as the total to Share.
 */
function Checked(entry: EmployeeCase) {
  const done = doneCount(entry);
  const all = entry.checklist.length;
  return (
    <span class="checked">
      <Share done={done} of={all} />
      {done}/{all}
    </span>
  );
}
