// Construction sites: their list, a page for each, and the dialogs for hours that other screens open too.

import type { Site } from "../../core/sites/site.ts";
import { t } from "../base/i18n.ts";
import { setBeginning } from "../frame/newMenu.tsx";
import { type Params, registerView, type ScreenProps, screen } from "../frame/router.tsx";
import { join } from "../sales/editor/joins.ts";
import { join as joinStaff } from "../staff/joins.ts";
import { edit } from "./dialog.tsx";
import { logHours } from "./hours/crew.tsx";
import { editDay } from "./hours/day.tsx";
import { joins } from "./joins.ts";
import { open, SiteList } from "./list.tsx";
import { SitePage } from "./page/index.tsx";
import { siteOf } from "./records.ts";
import { forPlz } from "./weather.ts";

export { label } from "../../core/sites/site.ts";
export { edit } from "./dialog.tsx";
export { siteOptions } from "./fields.tsx";
export { ABS } from "./hours/absences.ts";
export { SITE_DOCS } from "./page/file.tsx";
export { remove } from "./remove.ts";
/**
 * Ties the screens for sites into the program as soon as it is loaded: it registers the view with
 * its title, offers a new site in the menu, and hands the dialogs for sites and hours to the sales
 * and staff parts through their join functions.
 */
export { editDay, logHours };

function Sites({ params }: ScreenProps) {
  const { id, pv } = params;
  // Read on each drawing, so a protocol page joined later is still found. Without one, or without
  // a site id, the address leads to the site or the list.
  const { protocol: Protocol } = joins;
  if (id && pv && Protocol) return <Protocol siteId={id} id={pv} />;
  return id ? <SitePage params={params} /> : <SiteList />;
}

export const { mount } = screen(Sites);

export function title({ id, pv }: Params): string {
  if (pv) return t("Baustellenprotokoll");
  // A site that isn't found, or has no name, gets the general word.
  return id ? siteOf(id)?.name || t("Baustelle") : t("Baustellen");
}

registerView("sites", { mount, title });
setBeginning("Neue Baustelle", () => edit(null, open));
join({ newSite: (preset, then) => edit(null, (site: Site) => then(site), preset) });
joinStaff({ editDay, logHours, weather: forPlz });
