// Vehicles, trailers and machines: their list, and a dossier for each.

import { t } from "../base/i18n.ts";
import {
  type Params,
  registerView,
  type ScreenProps,
  screen,
  type View,
} from "../frame/router.tsx";
import { join as joinSites } from "../sites/joins.ts";
import { join as joinStaff } from "../staff/joins.ts";
import { Dossier, isTab } from "./dossier/index.tsx";
import { shownTab } from "./dossier/shown.ts";
import { FleetList } from "./list.tsx";
import { vehicleOf } from "./records.ts";
import { SiteVehicles } from "./site.tsx";
import { PermissionsCard } from "./staff.tsx";
import "./fleet.css";

export { current, overdue } from "../../core/fleet/booking.ts";
export { deadlines, dueState } from "../../core/fleet/deadline.ts";
export { KIND, noVignette } from "../../core/fleet/vehicle.ts";
export { exportCsv } from "./dossier/expenses.tsx";

function Fleet({ params }: ScreenProps) {
  return params.id ? <Dossier params={params} /> : <FleetList />;
}

/**
 * Only the id counts here, not the tab. The list has no id and yields an empty string.
 */
const page = screen(Fleet, { same: ({ id = "" }) => id });

/**
 * An address such as #/fuhrpark/7?tab=einsaetze sets the tab and is then shortened to
 * #/fuhrpark/7, without a new entry in the browser's history.
 */
export const mount: View["mount"] = (area, params, keep) => {
  const { id, tab } = params;
  // An unknown tab turns into "info"; an address without a tab leaves the last one standing. It is
  // set before the page mounts.
  if (tab) shownTab.tab = isTab(tab) ? tab : "info";
  // The page remembers it from here on; the address would bring it back at the next redraw.
  if (id && tab) history.replaceState(null, "", `#/fuhrpark/${id}`);
  page.mount(area, params, keep);
};

/**
 * The general title serves the list, a vehicle that is gone and one without a name.
 */
export const title = ({ id }: Params) => vehicleOf(id)?.name || t("Fahrzeugpark");

// These registrations run when the module is imported; without that import neither the view nor
// its cards exist.
registerView("fleet", { mount, title });
joinSites({ fleet: SiteVehicles });
joinStaff({ permissions: { Card: PermissionsCard } });
