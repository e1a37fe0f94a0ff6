// What an employee may drive and operate, in his dossier.

import { joined } from "../../core/base/text.ts";
import { KIND, type Vehicle } from "../../core/fleet/vehicle.ts";
import { PAPERS, type Permission } from "../../core/fleet/warnings.ts";
import type { Employee } from "../../core/staff/employee.ts";
import { t } from "../base/i18n.ts";
import { Expiry } from "../files/dossier/index.tsx";
import { Picture } from "./marks.tsx";
import { vehicles } from "./records.ts";

interface Props {
  employee: Employee;
}

/**
 * Both lists are the same component with another column of the permissions. It only shows them;
 * granting happens in the vehicle's dossier.
 */
export function PermissionsCard({ employee }: Props) {
  return (
    <section class="card permissions">
      <Allowed
        employee={employee}
        column="drive"
        title={t("Fahrberechtigung")}
        none={t("Keine Fahrzeuge zugeordnet.")}
      />
      <Allowed
        employee={employee}
        column="operate"
        title={t("Bedienberechtigung")}
        none={t("Keine Geräte zugeordnet.")}
      />
      <Papers employee={employee} />
    </section>
  );
}

interface AllowedProps extends Props {
  /**
   * Picks the list of employee ids in a vehicle's perms, "drive" or "operate".
   */
  column: Permission;
  title: string;
  none: string;
}

function Allowed({ employee, column, title, none }: AllowedProps) {
  // Permissions are stored at the vehicle and not at the employee, so all vehicles are searched
  // for his id. A vehicle without a list for this column counts as allowed to nobody. An employee
  // in both lists of one vehicle sees it in both sections.
  const allowed = vehicles().filter(({ perms }) => perms[column]?.includes(employee.id));
  return (
    <div>
      <div class="card-head">
        <h2>{title}</h2>
      </div>
      {allowed.length > 0 ? (
        <ul class="records vehicles">
          {allowed.map((vehicle) => (
            <Row key={vehicle.id} vehicle={vehicle} />
          ))}
        </ul>
      ) : (
        <p class="nothing">{none}</p>
      )}
    </div>
  );
}

/**
 * Opens the vehicle without naming a tab, so the dossier keeps the one that was last shown.
 */
function Row({ vehicle }: { vehicle: Vehicle }) {
  const { id, name, kind, plate } = vehicle;
  return (
    <li>
      <a href={`#/fuhrpark/${id}`}>
        <Picture vehicle={vehicle} />
        <span>
          <b>{name || "—"}</b>
          <small>{joined(" · ", t(KIND[kind]), plate)}</small>
        </span>
      </a>
    </li>
  );
}

/**
 * An employee without any documents has no docs field; the default makes him look like one with an
 * empty list, and the hint appears.
 */
function Papers({ employee: { docs = [] } }: Props) {
  // Widened to plain strings, so that includes accepts whatever category a document has.
  const wanted: readonly string[] = Object.values(PAPERS);
  // Only replaced papers, marked old, drop out. The expiry date plays no part here: of three
  // matching papers, one old and one expired, two are listed, and Expiry is given the file of
  // each.
  const papers = docs.filter(({ cat, old }) => !old && wanted.includes(cat));
  return (
    <div>
      <div class="card-head">
        <h2>{t("Ausweise und Nachweise")}</h2>
      </div>
      {papers.length > 0 ? (
        <ul class="records papers">
          {papers.map((file) => (
            <li key={file.id}>
              {file.title}
              <Expiry file={file} />
            </li>
          ))}
        </ul>
      ) : (
        <p class="nothing">
          {t("Führerausweis und Ausweise für Maschinen im Reiter „Dokumente“ ablegen.")}
        </p>
      )}
      <p class="hint foot">
        {t("Berechtigungen vergeben Sie im Dossier des Fahrzeugs unter „Berechtigungen“.")}
      </p>
    </div>
  );
}
