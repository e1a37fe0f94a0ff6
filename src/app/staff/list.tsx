// All employees, with the way into their dossiers.

import { byId } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { type Employee, empName } from "../../core/staff/employee.ts";
import { listed, removeEmployee } from "../../core/staff/employees.ts";
import { isActive, KIND, taxClassOf } from "../../core/staff/month.ts";
import { permitOf } from "../../core/staff/papers.ts";
import { t } from "../base/i18n.ts";
import { canView, isAdmin } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { save } from "../data/session.ts";
import { go } from "../frame/router.tsx";
import {
  Badge,
  type Column,
  confirm,
  Icon,
  type MenuItem,
  Table,
  tellFailure,
} from "../ui/index.tsx";
import { edit, mayChange } from "./dialog.tsx";
import { Face } from "./face.tsx";
import { joins } from "./joins.ts";
import { currentOf, expiringOf } from "./papers.tsx";
import { payOf } from "./pay.ts";

export function StaffList() {
  const employees = listed(firm().employees);
  // The pay column is as wide as its longest text, in characters, and never under 18. Texts of 12
  // and 23 characters give 23ch. The leading 18 also keeps Math.max from returning -Infinity when
  // there are no employees.
  const longestPay = Math.max(18, ...employees.map((employee) => payOf(employee).length));
  // Without the pay there is room for it in narrow windows too.
  const beside = isAdmin() ? "after-num wide-only" : "";
  // A column that the role rules out stands here as false and is filtered out before the table
  // gets the list. Kind and pay are for admins only. The region decides whether the permit or the
  // tax class takes the place after them.
  const columns: (Column<Employee> | false)[] = [
    {
      id: "number",
      head: t("Nr."),
      cls: hasTaxBelow() ? "with-tax" : "",
      cell: numberCell,
    },
    { id: "name", head: t("Name"), cell: nameCell, title: empName },
    {
      id: "job",
      head: t("Tätigkeit"),
      width: 120,
      cls: "roomy-only",
      cell: ({ job }) => <span class="two">{job}</span>,
      title: ({ job }) => job,
    },
    isAdmin() && {
      id: "kind",
      head: t("Art"),
      width: 122,
      cls: "wide-only",
      cell: (employee) => <span class="two">{kindName(employee)}</span>,
    },
    isAdmin() && {
      id: "pay",
      head: t("Lohn"),
      width: `${longestPay}ch`,
      cls: "num",
      cell: payCell,
    },
    region.code() === "CH"
      ? {
          id: "permit",
          head: t("Bewilligung"),
          width: 132,
          cls: beside,
          cell: permitCell,
          title: permitName,
        }
      : {
          id: "tax",
          head: t("Steuerklasse"),
          width: 120,
          cls: beside,
          cell: taxClassOf,
        },
    { id: "phone", head: t("Telefon"), width: 128, cls: "roomy-only", cell: ({ phone }) => phone },
    { id: "docs", head: t("Dokumente"), width: 96, cell: documentsCell },
    { id: "state", head: t("Status"), width: 100, cell: statusCell },
  ];
  return (
    <div class="card">
      <Table
        label={t("Mitarbeiterliste")}
        rows={employees}
        columns={columns.filter((column) => column !== false)}
        keyOf={({ id }) => id}
        onOpen={open}
        menuOf={actions}
        rowCls={(employee) => (isActive(employee) ? "" : "off")}
      />
    </div>
  );
}

/**
 * Whoever may not see dossiers gets the dialog with the master data instead, so opening a row
 * leads somewhere for every role.
 */
function open(employee: Employee): void {
  if (canView("dossier")) go(`/mitarbeiter/${employee.id}`);
  else edit(employee);
}

/** In narrow windows the tax class has no column beside the pay. */
function hasTaxBelow(): boolean {
  // Both the class of the number column and the extra line in its cells ask this, so they cannot
  // disagree. Switzerland is left out because its list has no tax class at all.
  return isAdmin() && region.code() !== "CH";
}

function numberCell(employee: Employee) {
  return (
    <>
      {employee.number}
      {hasTaxBelow() && (
        <span class="sub narrow">
          {t("StKl")} {taxClassOf(employee)}
        </span>
      )}
    </>
  );
}

/**
 * The line below the name leaves out whichever of phone and job is empty, so no separator stands
 * alone: with only a job it reads just the job.
 */
function nameCell(employee: Employee) {
  const { job, phone } = employee;
  return (
    <span class="who">
      <Face employee={employee} />
      <span class="cut">
        {empName(employee)}
        <span class="sub tight">{[phone, job].filter(Boolean).join(" · ")}</span>
      </span>
    </span>
  );
}

function payCell(employee: Employee) {
  // In Switzerland the permit stands below the pay, elsewhere the kind of employment, because
  // there the tax class already stands below the number.
  const below = region.code() === "CH" ? permitName(employee) : kindName(employee);
  return (
    <>
      {payOf(employee)}
      <span class="sub narrow" title={below}>
        {below}
      </span>
    </>
  );
}

function kindName({ kind }: Employee): string {
  // Whatever is not "minijob", a missing kind included, is shown as regular.
  return t(KIND[kind === "minijob" ? "minijob" : "regular"]);
}

/**
 * The permit's own value serves as the key of its text. Without a permit the result is the empty
 * string, which permitCell turns into a dash.
 */
function permitName(employee: Employee): string {
  const permit = permitOf(employee);
  return permit ? t(permit) : "";
}

function permitCell(employee: Employee) {
  return <span class="two">{permitName(employee) || <span class="dim">—</span>}</span>;
}

/**
 * A count of 0 is falsy and so shows as a dash. The alert compares with 0 explicitly, since a bare
 * 0 before && would be drawn as a digit.
 */
function documentsCell(employee: Employee) {
  const alerts = expiringOf(employee).length;
  return (
    <>
      {currentOf(employee).length || <span class="dim">—</span>}
      {alerts > 0 && (
        <span class="badge amber expiry" title={t("Dokumente laufen ab")}>
          <Icon name="clock" cls="xs" />
          {alerts}
        </span>
      )}
    </>
  );
}

function statusCell(employee: Employee) {
  return isActive(employee) ? (
    <Badge tone="green">{t("Aktiv")}</Badge>
  ) : (
    <Badge tone="gray">{t("Inaktiv")}</Badge>
  );
}

// ---- What can be done with one ----

function actions(employee: Employee): (MenuItem | false)[] {
  // Read once for the whole menu, so that label, icon and action agree: for an active employee all
  // three are about deactivating, and the click passes false.
  const isThere = isActive(employee);
  return [
    canView("dossier") && {
      label: t("Dossier öffnen"),
      icon: "folder",
      onClick: () => go(`/mitarbeiter/${employee.id}`),
    },
    mayChange() && {
      label: t("Stammdaten bearbeiten"),
      icon: "edit",
      onClick: () => edit(employee),
    },
    mayChange() && {
      label: isThere ? t("Deaktivieren (ausgeschieden)") : t("Aktivieren"),
      icon: isThere ? "ban" : "check",
      onClick: () => setActive(employee.id, !isThere),
    },
    mayChange() && { divider: true },
    mayChange() && {
      label: t("Löschen"),
      icon: "trash",
      danger: true,
      onClick: () => remove(employee),
    },
  ];
}

/**
 * Looks the employee up by id when the click comes, because the menu may be older than the data.
 * If he is gone, nothing is changed and nothing saved.
 */
function setActive(id: string, active: boolean): void {
  const employee = byId(firm().employees, id);
  if (!employee) return;
  employee.active = active;
  save();
}

/**
 * Three steps in a fixed order: ask, end the access from outside, then delete. Stopping at either
 * of the first two leaves the employee and his hours as they were.
 */
async function remove(employee: Employee): Promise<void> {
  const isSure = await confirm({
    title: t("Mitarbeiter löschen?"),
    text: t(
      "„{n}“ und alle erfassten Stunden werden gelöscht. Tipp: Ausgeschiedene Mitarbeiter besser deaktivieren.",
      { n: empName(employee) },
    ),
    ok: t("Löschen"),
    danger: true,
  });
  // The right is asked for again, since it may have changed while the question stood open.
  if (!isSure || !mayChange()) return;
  try {
    // If no part has joined with endAccess, the optional call gives undefined and the deletion
    // simply goes on. If the call rejects, the failure is told and the return below keeps the
    // employee.
    await joins.endAccess?.(employee);
  } catch (error) {
    // Whoever deletes an employee doesn't think of his phone.
    tellFailure(error, t("Handy-Zugang"));
    return;
  }
  // The firm is read afresh and the employee named by id, as both waits above leave time for the
  // data to change.
  removeEmployee(firm(), employee.id);
  save();
}
