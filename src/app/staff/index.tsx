// Employees: their hours, wages and papers.

import { isMonth } from "../../core/staff/month.ts";
import { t } from "../base/i18n.ts";
import { registerView, screen, type View } from "../frame/router.tsx";
import { Dossier, isPart, shownPart } from "./dossier.tsx";
import { StaffPage } from "./page.tsx";
import { isTab, shown } from "./state.ts";

export { edit } from "./dialog.tsx";
export { type DossierCard, type Joins, join } from "./joins.ts";
export { cats, spec } from "./papers.tsx";

const page = screen(StaffPage);

export const mount: View["mount"] = (area, params, keep) => {
  const { tab, m } = params;
  // Only a recognised value overwrites what is remembered, so an address without a tab or month
  // leaves the last choice in place.
  if (isTab(tab)) shown.tab = tab;
  if (isMonth(m)) shown.month = m;
  // The page remembers both from here on; the address would bring them back at the next redraw.
  if (tab || m) history.replaceState(null, "", "#/mitarbeiter");
  page.mount(area, params, keep);
};

export const title = () => t("Mitarbeiter");

registerView("staff", { mount, title });

/**
 * The id tells one dossier from another; a missing id counts as the empty string.
 */
const dossierPage = screen(Dossier, { same: ({ id = "" }) => id });

export const dossier: View = {
  title: () => t("Mitarbeiterdossier"),
  mount(area, params, keep) {
    // The tab goes into the shared state before the address loses it. An unknown one vanishes from
    // the address too, but changes nothing in what is shown.
    if (isPart(params.tab)) shownPart.tab = params.tab;
    if (params.tab) history.replaceState(null, "", `#/mitarbeiter/${params.id}`);
    dossierPage.mount(area, params, keep);
  },
};

registerView("dossier", dossier);
