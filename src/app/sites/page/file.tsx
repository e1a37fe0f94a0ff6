// The documents of the site by category.

import { folderOf, type Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { DocBox, type DocCategory } from "../../files/dossier/index.tsx";
import { joins } from "../joins.ts";

/**
 * The categories that FileCard hands to DocBox. Labels and descriptions stand here in German and
 * are not put through t, which would tie them to the language in use when the module loads. The
 * flags differ by category: contracts are restricted, ask for a code and keep versions, while
 * safety papers can expire.
 */
export const SITE_DOCS: readonly DocCategory[] = [
  {
    id: "vertrag",
    label: "Verträge und Nachträge",
    desc: "Werkvertrag, Auftragsbestätigung, Nachträge, Regie – nur für berechtigte Personen, mit Passwort.",
    restricted: "contracts",
    code: true,
    versions: true,
  },
  {
    id: "sicherheit",
    label: "Sicherheit und Baustellenzugang",
    desc: "Sicherheitskonzept, Zutrittsregeln, Notfallnummern, Bewilligungen.",
    expiry: true,
  },
  {
    id: "fortschritt",
    label: "Baufortschritt",
    desc: "Protokolle, Bautagesberichte, Mängellisten.",
  },
  {
    id: "abnahme",
    label: "Abnahme und Abschluss",
    desc: "Abnahmeprotokoll, Garantien, Schlussdokumentation.",
  },
];

/**
 * Files go into a subfolder of the site's own folder. The hint about plans depends on joins.plans,
 * just as the plans on the site page do, so it does not point to something that is not there.
 */
export function FileCard({ site }: { site: Site }) {
  const spec = { key: "sdocs", folder: `${folderOf(site)}/Dokumente`, cats: SITE_DOCS };
  return (
    <DocBox
      id="site-docs"
      owner={site}
      spec={spec}
      head={
        <div class="card-head">
          <h2>{t("Baustellenakte")}</h2>
          {joins.plans && (
            <div class="end">
              <span class="hint">{t("Pläne stehen oben unter „Pläne“.")}</span>
            </div>
          )}
        </div>
      }
    />
  );
}
