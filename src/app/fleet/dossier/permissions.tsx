// Who may drive the vehicle and who may operate it. Without a tick in a column everybody may.

import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { PAPERS, type Permission } from "../../../core/fleet/warnings.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { Expiry } from "../../files/dossier/index.tsx";
import { staff } from "../../sites/fields.tsx";
import { Face } from "../../staff/face.tsx";
import { manage, mayManage } from "../records.ts";
import type { TabProps } from "./index.tsx";

/**
 * The kind decides which permissions exist at all; a trailer has none. There is no default case,
 * so that TypeScript reports a new kind that isn't handled here.
 */
function columnsOf({ kind }: Vehicle): Permission[] {
  switch (kind) {
    case "anhaenger":
      return [];
    case "fahrzeug":
      return ["drive"];
    case "lkw":
    case "maschine":
      return ["drive", "operate"];
  }
}

/**
 * Also used in the aria-label of each checkbox, so column head and spoken name agree.
 */
function headOf({ kind }: Vehicle, column: Permission): string {
  if (column === "drive") return t("Fahrberechtigung");
  return kind === "lkw" ? t("Bedienberechtigung (z. B. Fahrzeugkran)") : t("Bedienberechtigung");
}

/**
 * Without columns there is no table, just the hint. With columns but no staff, a short message
 * takes the table's place. Otherwise each employee has a row with one Cell per column.
 */
export function PermissionsTab({ vehicle }: TabProps) {
  const columns = columnsOf(vehicle);
  const people = staff();
  return (
    <div class="card">
      {columns.length > 0 &&
        (people.length > 0 ? (
          <table class="table allowed">
            <thead>
              <tr>
                <th scope="col">{t("Mitarbeiter")}</th>
                {columns.map((column) => (
                  <th key={column} scope="col">
                    {headOf(vehicle, column)}
                  </th>
                ))}
              </tr>
            </thead>
            <tbody>
              {people.map((employee) => (
                <tr key={employee.id}>
                  <th scope="row">
                    <Face employee={employee} />
                    {empName(employee)}
                  </th>
                  {columns.map((column) => (
                    <Cell key={column} vehicle={vehicle} employee={employee} column={column} />
                  ))}
                </tr>
              ))}
            </tbody>
          </table>
        ) : (
          <p class="nothing">{t("Noch keine Mitarbeiter.")}</p>
        ))}
      <p class="hint foot">
        {t(
          "Bei Reservation, Zuteilung und Ausleihe schlägt Pelmor die berechtigten Personen vor und warnt, wenn ihr Ausweis abgelaufen ist oder vor Einsatzende abläuft. Ausweise legen Sie im Mitarbeiterdossier ab.",
        )}
      </p>
    </div>
  );
}

interface CellProps {
  vehicle: Vehicle;
  employee: Employee;
  column: Permission;
}

/**
 * A tick means that the employee's id is in the vehicle's list for this column. A missing list
 * counts as no ticks.
 */
function Cell({ vehicle, employee, column }: CellProps) {
  const { id } = employee;
  return (
    <td>
      <label class="check">
        <input
          type="checkbox"
          aria-label={`${empName(employee)}: ${headOf(vehicle, column)}`}
          checked={vehicle.perms[column]?.includes(id) ?? false}
          disabled={!mayManage()}
          onChange={({ currentTarget: { checked } }) =>
            manage(vehicle.id, ({ perms }) => {
              // The id is taken out first in either case, so ticking can't enter it twice. With a
              // and b in the list, ticking b gives a, b again, and unticking it leaves a.
              // Unticking the last one leaves an empty list.
              const others = (perms[column] ?? []).filter((other) => other !== id);
              perms[column] = checked ? [...others, id] : others;
            })
          }
        />
        <Paper employee={employee} column={column} />
      </label>
    </td>
  );
}

/**
 * Shows the paper that goes with the permission, next to the tick. It only informs: a missing
 * paper neither removes the tick nor blocks it.
 */
function Paper({ employee: { docs = [] }, column }: Pick<CellProps, "employee" | "column">) {
  // PAPERS names the document category for each column. Documents marked old are passed over, and
  // the first match is shown if there are several.
  const paper = docs.find(({ cat, old }) => cat === PAPERS[column] && !old);
  if (!paper) {
    return (
      <span class="dim small">
        {column === "drive" ? t("kein Führerausweis abgelegt") : t("kein Nachweis abgelegt")}
      </span>
    );
  }
  // Without an expiry date there is nothing to count down to, so the title alone shows that a
  // paper exists.
  return paper.expires ? <Expiry file={paper} /> : <span class="tag">{paper.title}</span>;
}
