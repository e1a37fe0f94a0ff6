// The name of the site, its state, and what can be done with all of it.

import { byId } from "../../../core/base/records.ts";
import { custName } from "../../../core/data/index.ts";
import { setStatus } from "../../../core/sites/actions.ts";
import { address, period, SITE_STATUS, type Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Back } from "../../frame/back.tsx";
import { go } from "../../frame/router.tsx";
import { Button, type MenuItem, MoreButton, toast } from "../../ui/index.tsx";
import { edit } from "../dialog.tsx";
import { SiteBadge } from "../figures.tsx";
import { logHours } from "../hours/crew.tsx";
import { joins } from "../joins.ts";
import { change, mayChange } from "../records.ts";
import { remove } from "../remove.ts";
import { jumpTo } from "./quick.tsx";

/**
 * Names the site with customer, address and period, and offers what can be done with it to those
 * who may change it. Facts that are empty drop out before joining, so no stray dots remain. Hours
 * can be logged once the firm has an employee. The rarer actions sit in a menu that actions puts
 * together.
 */
export function Head({ site }: { site: Site }) {
  const { id, name, number } = site;
  const facts = [custName(byId(firm().customers, site.customerId)), address(site), period(site)];
  return (
    <div class="page-head">
      <Back to="#/baustellen" />
      <div class="title">
        <h1>
          <span>{name}</span> {number && <span class="tag">{number}</span>}{" "}
          <SiteBadge site={site} />
        </h1>
        <p class="sub">{facts.filter(Boolean).join(" · ")}</p>
      </div>
      {mayChange() && (
        <div class="actions">
          <Button icon="edit" onClick={() => edit(site)}>
            {t("Bearbeiten")}
          </Button>
          {firm().employees.length > 0 && (
            <Button cls="btn-primary" icon="clock" onClick={() => logHours({ siteId: id })}>
              {t("Stunden erfassen")}
            </Button>
          )}
          <MoreButton label={t("Mehr")} items={() => actions(site)} />
        </div>
      )}
    </div>
  );
}

/**
 * One entry for each known status, with a check at the current one, and deletion set apart at the
 * end. The entries pass on the id, so become works on the site that change finds at the click.
 */
function actions(site: Site): MenuItem[] {
  const states = Object.keys(SITE_STATUS) as Site["status"][];
  return [
    { header: t("Status") },
    ...states.map(
      (status): MenuItem => ({
        label: t(SITE_STATUS[status].label),
        ...(status === site.status && { icon: "check" }),
        onClick: () => become(site.id, status),
      }),
    ),
    { divider: true },
    { label: t("Baustelle löschen"), icon: "trash", danger: true, onClick: () => remove(site) },
  ];
}

/**
 * The timeout of the notice in become, which holds a whole sentence and a button to reach before
 * it disappears.
 */
const READING_TIME = 9000;

function become(id: string, status: Site["status"]): void {
  change(id, (site) => {
    setStatus(firm(), site, status);
    // A photo of the finished work already counts as the result, and then nobody is asked for
    // more. The request also needs the photos part to be present. It goes by the status chosen, so
    // picking "fertig" once more on a finished site without such photos brings the notice back.
    const hasResult = site.photos.some(({ phase }) => phase === "nachher");
    if (status !== "fertig" || hasResult || !joins.photos) return;
    toast(t("Fertig! Fügen Sie jetzt Fotos der Arbeit hinzu – für Ihre Referenzen."), {
      kind: "info",
      timeout: READING_TIME,
      action: { label: t("Fotos hinzufügen"), fn: () => showPhotos(id) },
    });
  });
}

/** The notice outlives the page: the photos of another site may be on the screen by now. */
function showPhotos(id: string): void {
  // The hash carries a leading # that go does not want: site 7 is compared as "#/baustellen/7" and
  // opened as "/baustellen/7". From elsewhere the page is just opened, without a jump to the
  // photos. The local name hides the imported address function in here.
  const address = `/baustellen/${id}`;
  if (location.hash === `#${address}`) jumpTo("photos");
  else go(address);
}
