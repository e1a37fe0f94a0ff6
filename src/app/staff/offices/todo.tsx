// The tab of everything that is to be done, at the offices and for employees.

import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { joined } from "../../../core/base/text.ts";
import { empName } from "../../../core/staff/employee.ts";
import { byUrgency, officeName } from "../../../core/staff/offices.ts";
import { t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { Chips, type Column, Empty, Select, Table } from "../../ui/index.tsx";
import { caseDialog } from "../cases/dialog.tsx";
import { Due, StatusBadge } from "./marks.tsx";
import { officeOf, offices, staffChoices } from "./records.ts";
import { editTask } from "./task.tsx";
import { allTasks, FILTERS, type Filter, passes, type TaskRow } from "./tasks.ts";

/**
 * The starting choice: open tasks, with the empty string standing for no limit by office or
 * employee.
 */
const kept = { filter: "offen" as Filter, office: "", employee: "" };

export function TodoList() {
  const [state, change] = useKept(kept);
  // The accident filter is offered in the Swiss region alone. Since a kept "suva" may outlive a
  // change of region, the choice is tested against this list and falls back to "offen".
  const filters = (Object.keys(FILTERS) as Filter[]).filter(
    (filter) => filter !== "suva" || region.code() === "CH",
  );
  // What was chosen may be gone by now.
  const filter = filters.includes(state.filter) ? state.filter : "offen";
  // The id is taken from the record that was found, not from the kept state: an office that has
  // been deleted gives "", which lifts the limit instead of showing an empty list. The employee
  // below is treated the same way.
  const office = officeOf(state.office)?.id ?? "";
  const employee = byId(firm().employees, state.employee)?.id ?? "";
  // Limited by office and employee but not yet by state, because the chips count from this list.
  // With 3 open and 2 settled tasks at the chosen office they show 3 and 2, whichever chip is
  // active. Cases carry no place, so choosing an office drops them; choosing an employee keeps his
  // cases and the office tasks that name him.
  const chosen = allTasks().filter(
    ({ place, empId }) => (!office || place === office) && (!employee || empId === employee),
  );
  // filter makes a new array, so sorting in place leaves the order of chosen alone.
  const rows = chosen.filter((row) => passes(row, filter)).sort(byUrgency);
  return (
    <>
      <div class="tools">
        <Chips<Filter>
          label={t("Status")}
          value={filter}
          choices={filters.map((value) => ({
            value,
            label: t(FILTERS[value]),
            more: chosen.filter((row) => passes(row, value)).length,
          }))}
          onChange={(filter) => change({ filter })}
        />
        <div class="end">
          <Select<string>
            aria-label={t("Stelle")}
            value={office}
            choices={[
              ["", t("Alle Stellen")],
              ...offices().map((office) => [office.id, officeName(office)] as const),
            ]}
            onChange={(office) => change({ office })}
          />
          <Select<string>
            aria-label={t("Mitarbeiter")}
            value={employee}
            choices={[["", t("Alle Mitarbeitenden")], ...staffChoices()]}
            onChange={(employee) => change({ employee })}
          />
        </div>
      </div>
      <div class="card">
        {rows.length > 0 ? (
          <Table
            label={t("Zu bearbeiten")}
            rows={rows}
            columns={columns()}
            keyOf={({ id }) => id}
            onOpen={open}
          />
        ) : (
          <Empty
            icon="clipboard"
            title={t("Nichts zu bearbeiten")}
            text={t(
              "Aufgaben entstehen bei den Stellen (z. B. Lohndeklaration) und bei Vorgängen der Mitarbeitenden.",
            )}
          />
        )}
      </div>
    </>
  );
}

function columns(): Column<TaskRow>[] {
  // An office task is placed by its office, a case by its employee, since a case has no placeName.
  const whereOf = ({ placeName, empId }: TaskRow) =>
    placeName ?? empName(byId(firm().employees, empId));
  return [
    {
      id: "task",
      head: t("Aufgabe"),
      title: ({ title }) => title,
      // The second line exists twice, for wide and for narrow windows. The narrow one also takes
      // in place and responsible person, whose own columns are wide-only.
      cell: (row) => (
        <>
          <b>{row.title}</b>
          <span class="sub wide-only">{row.sub}</span>
          <span class="sub narrow">{joined(" · ", whereOf(row), row.sub, row.resp)}</span>
        </>
      ),
    },
    {
      id: "where",
      head: t("Stelle / Mitarbeiter"),
      cls: "wide-only",
      cell: whereOf,
      title: whereOf,
    },
    {
      id: "resp",
      head: t("Verantwortlich"),
      width: "18%",
      cls: "wide-only",
      cell: ({ resp }) => resp || <span class="dim">—</span>,
      title: ({ resp }) => resp,
    },
    {
      id: "due",
      head: t("Frist"),
      width: 128,
      cell: (row) => (row.due ? <Due {...row} /> : <span class="dim">—</span>),
    },
    {
      id: "state",
      head: t("Status"),
      width: 212,
      cell: ({ status }) => <StatusBadge status={status} />,
    },
  ];
}

/**
 * A row is a copy made by allTasks, so the dialogs must not get it: the ref leads back to the
 * stored record. Its "ins" key tells an office task from a case.
 */
function open({ ref }: TaskRow): void {
  if ("ins" in ref) {
    const office = officeOf(ref.ins);
    const task = byId(office?.tasks, ref.task);
    // If the office or the task has vanished since the list was drawn, the click does nothing. The
    // same holds for a case below.
    if (office && task) editTask(office, task);
  } else {
    const employee = byId(firm().employees, ref.emp);
    const entry = byId(employee?.cases, ref.case);
    if (employee && entry) caseDialog(employee, entry);
  }
}
