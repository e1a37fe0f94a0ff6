// Where the phones of the staff find the site.

import type { Site } from "../../../core/sites/site.ts";
import { cfg, geoOf, osmUrl } from "../../../core/staff/attendance/index.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { editGeo } from "../../staff/attendance/index.tsx";
import { Badge } from "../../ui/index.tsx";
import { mayChange } from "../records.ts";

/**
 * Renders the position section of a site page, or nothing while the attendance setting of the firm
 * is off. The position is read once, and that one value decides the badge, the map link, the
 * wording of the button and the hint, so they agree. The button passes the site's id to the editor
 * and needs the right to change.
 */
export function SitePosition({ site }: { site: Site }) {
  if (!cfg(firm()).on) return null;
  const geo = geoOf(site);
  return (
    <>
      <h3>{t("Standort für Pelmor Team")}</h3>
      <div class="position">
        <Badge tone={geo ? "green" : "red"}>{geo ? t("festgelegt") : t("fehlt")}</Badge>
        {geo && (
          <a href={osmUrl(geo)} target="_blank" rel="noopener">
            {t("Auf der Karte prüfen")}
          </a>
        )}
        {mayChange() && (
          <button type="button" class="link" onClick={() => editGeo(site.id)}>
            {geo ? t("Ändern") : t("Festlegen")}
          </button>
        )}
      </div>
      {!geo && (
        <p class="hint">{t("„Auf der Baustelle“ wird abgelehnt, bis er festgelegt ist.")}</p>
      )}
    </>
  );
}
