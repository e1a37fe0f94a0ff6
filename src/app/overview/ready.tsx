// Work reports that a customer has signed and nobody has billed yet.

import { fmtNum } from "../../core/base/money.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import { custName } from "../../core/data/index.ts";
import { readyToBill, totals, type WorkReport } from "../../core/sites/report.ts";
import { t, tn } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { canView, readOnly } from "../data/session.ts";
import { bill } from "../sites/reports/index.tsx";
import { Button, Money } from "../ui/index.tsx";

/**
 * Gathers the reports that are ready to be billed by customer and shows the first three customers,
 * so that one click puts all reports of a customer into an invoice. Row adds up hours and net
 * amount over the whole group and shortens the description of the work. The card is absent when
 * there is nothing to bill or the user may not view reports.
 */
const SHOWN = 3;

export function ReadyCard() {
  // Groups stand in the order in which their customers first appear. Reports without a customer
  // share the group with the empty key: reports for A, B, A and nobody make three groups.
  const groups = [...Map.groupBy(readyToBill(firm()), ({ customerId }) => customerId || "")];
  if (groups.length === 0 || !canView("reports")) return null;
  return (
    <section class="card attention ready">
      <div class="card-head">
        <h2>{t("Bereit zum Abrechnen")}</h2>
        <span class="n">{t("netto")}</span>
        {groups.length > SHOWN && (
          <a class="more" href="#/berichte">
            {t("Alle")}
          </a>
        )}
      </div>
      <ul class="overview-list">
        {groups.slice(0, SHOWN).map(([customerId, reports]) => (
          <Row key={customerId} customerId={customerId} reports={reports} />
        ))}
      </ul>
    </section>
  );
}

/** A day's work may be told at length. */
const MOST = 100;

/**
 * A text of exactly 100 characters stays whole. A longer one is cut after 100, loses any space at
 * the cut and gets the dots, so the result can reach 102.
 */
function start(text: string): string {
  return text.length > MOST ? `${text.slice(0, MOST).trimEnd()} …` : text;
}

interface RowProps {
  customerId: string;
  reports: readonly WorkReport[];
}

/**
 * The title leads to the first report of the group, while the button bills all of them. A group
 * without a customer has no button.
 */
function Row({ customerId, reports }: RowProps) {
  // The lines of all reports are passed to totals as if they were one report, which gives a single
  // sum for the customer.
  const { hours, net } = totals({ lines: reports.flatMap(({ lines }) => lines) });
  const numbers = reports.map(({ number }) => number).join(", ");
  const work = start(joined(" · ", ...reports.map(({ work }) => work)));
  return (
    <li class="follow-up">
      <a class="title" href={`#/berichte/${reports[0]?.id}`}>
        <b>{joined(" · ", numbers, custName(byId(firm().customers, customerId)))}</b>
        <small>
          {work || tn(reports.length, "{n} Bericht", "{n} Berichte")}
          {` · ${fmtNum(hours, 1)} ${t("Std.")}`}
        </small>
      </a>
      <Money value={net} />
      <div class="does">
        {customerId && !readOnly() && (
          <Button
            cls="btn-ghost btn-sm"
            icon="invoice"
            onClick={() => bill(reports.map(({ id }) => id))}
          >
            {t("In Rechnung übernehmen")}
          </Button>
        )}
      </div>
    </li>
  );
}
