// The work reports of a site, on its page.

import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import { billedBy, STATUS, status, totals } from "../../../core/sites/report.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView } from "../../data/session.ts";
import { Badge, Button } from "../../ui/index.tsx";
import type { PartProps } from "../joins.ts";
import { Part } from "../page/card.tsx";
import { create } from "./records.ts";

/**
 * Lists the latest work reports of one site and lets whoever may view reports start another. The
 * reports are picked from the firm's whole list by site, and one map of billed reports serves the
 * status of each row. A new report is given this site, its customer and today's date, and create
 * opens it at once. The limit counts rows: with eight reports, the two oldest are not listed here.
 */
const SHOWN = 6;

export function ReportsPart({ site: { id, customerId } }: PartProps) {
  const { reports, docs } = firm();
  const invoices = billedBy(docs);
  // The filter returns a new array, so sorting it leaves the order of the firm's own list alone.
  // Comparing b with a puts the latest date first.
  const own = reports.filter(({ siteId }) => siteId === id).sort((a, b) => compare(b.date, a.date));
  return (
    <Part
      title={t("Arbeitsberichte")}
      end={
        canView("reports") && (
          <Button
            cls="btn-ghost btn-sm"
            icon="plus"
            onClick={() =>
              void create({ siteId: id, customerId: customerId ?? "", date: todayISO() })
            }
          >
            {t("Neuer Bericht")}
          </Button>
        )
      }
    >
      {own.length === 0 ? (
        <p class="none">{t("Noch keine Arbeitsberichte.")}</p>
      ) : (
        <ul class="records">
          {own.slice(0, SHOWN).map((report) => {
            const { label, tone } = STATUS[status(report, invoices)];
            return (
              <li key={report.id}>
                <a href={`#/berichte/${report.id}`}>
                  <span>
                    <span class="t">{report.number}</span>
                    <small>
                      {fmtDate(report.date)} · {fmtNum(totals(report).hours, 2, 2)} {t("Std.")}
                    </small>
                  </span>
                  <Badge tone={tone}>{t(label)}</Badge>
                </a>
              </li>
            );
          })}
        </ul>
      )}
    </Part>
  );
}
