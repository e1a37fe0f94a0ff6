// One site: what is to be done, whether it pays, and what happened last. Everything else is there to look things up.

import { useMemo } from "preact/hooks";
import { isUnbilled, result } from "../../../core/sites/result.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView, isAdmin } from "../../data/session.ts";
import { Gone } from "../../frame/back.tsx";
import type { ScreenProps } from "../../frame/router.tsx";
import { Button, Note } from "../../ui/index.tsx";
import { joins } from "../joins.ts";
import { mayChange, siteOf } from "../records.ts";
import { CostsCard } from "./costs.tsx";
import { billFinished, DocumentsPart } from "./documents.tsx";
import { Figures, SumsPart } from "./figures.tsx";
import { FileCard } from "./file.tsx";
import { Head } from "./head.tsx";
import { HoursCard } from "./hours.tsx";
import { PlacePart } from "./place.tsx";
import { Quick } from "./quick.tsx";
import { TasksPart } from "./tasks.tsx";
import "./page.css";

/**
 * Finds the site named in the address, works out its result and hands both to the parts of the
 * page. The hooks stand above the early return because they must run in the same order on each
 * draw, also when the site has just been deleted. In that case sum is undefined and Gone is shown.
 */
export function SitePage({ params }: ScreenProps) {
  const changes = useChanges();
  const site = siteOf(params.id);
  // Sites are altered in place, so the same object can hold new costs or a new status. Depending
  // on site alone would keep an old result on the screen; changes makes it count again.
  const sum = useMemo(() => site && result(site, firm()), [changes, site]);
  if (!site || !sum) {
    return (
      <Gone
        icon="helmet"
        title={t("Baustelle nicht gefunden")}
        text={t("Sie wurde vielleicht gelöscht.")}
        to="#/baustellen"
      />
    );
  }
  // Parts from other areas that may be missing, which is why each is checked before it is drawn.
  // They get capital letters because JSX takes a lower-case name for an HTML element.
  const { notices: Notices, fleet: Fleet, trades: Trades, plans: Plans, photos: Photos } = joins;
  const { reports: Reports, protocols: Protocols, events: Events } = joins;
  const part = { site, sum };
  // Decides on the reminder to bill a finished site as well as on the list of documents, since
  // both deal with offers and invoices. The sum goes by isAdmin instead. The paperwork card has
  // its own check over all its parts, so that it does not stand there empty.
  const seesDocuments = canView("editor");
  return (
    <div class="page site-page">
      <Head {...part} />
      <Quick site={site} />
      {Notices && <Notices site={site} />}
      {seesDocuments && site.status === "fertig" && isUnbilled(sum) && (
        <Note kind="warn" cls="unbilled">
          <p>{t("Die Baustelle ist abgeschlossen, aber noch nicht berechnet.")}</p>
          {mayChange() && (
            <Button cls="btn-secondary btn-sm" icon="invoice" onClick={() => billFinished(part)}>
              {t("Rechnung erstellen")}
            </Button>
          )}
        </Note>
      )}
      <div class="site">
        <Figures sum={sum} />
        <div class="card rail site-now">
          <TasksPart site={site} />
          <PlacePart {...part} />
          {Fleet && <Fleet {...part} />}
        </div>
        <div class="site-work">
          <HoursCard sum={sum} />
          {Trades && <Trades {...part} />}
          {Plans && <Plans {...part} />}
          <FileCard site={site} />
          {Photos && <Photos {...part} />}
          <CostsCard site={site} />
          {site.notes && (
            <section class="card">
              <div class="card-head">
                <h2>{t("Notizen")}</h2>
              </div>
              <div class="card-body plain-text">{site.notes}</div>
            </section>
          )}
        </div>
        {(seesDocuments || Reports || Protocols || Events || isAdmin()) && (
          <div class="card rail paperwork">
            {seesDocuments && <DocumentsPart {...part} />}
            {Reports && <Reports {...part} />}
            {Protocols && <Protocols {...part} />}
            {Events && <Events {...part} />}
            {isAdmin() && <SumsPart sum={sum} />}
          </div>
        )}
      </div>
    </div>
  );
}
