// What a report says in a few words, on its page and for whoever signs it.

import { fmtDate } from "../../../core/base/dates.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { totals, type WorkReport } from "../../../core/sites/report.ts";
import { t } from "../../base/i18n.ts";

export function dayText({ date, from, to }: WorkReport): string {
  return from && to ? `${fmtDate(date)} · ${from}–${to}` : fmtDate(date);
}

export function hoursText(report: WorkReport, unit = t("Std.")): string {
  return `${fmtNum(totals(report).hours, 4)} ${unit}`;
}

export function Facts({ rows }: { rows: readonly (readonly [label: string, value: string])[] }) {
  return (
    <dl class="read-facts">
      {rows.map(([label, value]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
