// What the shown sites may cost, by trade.

import { type Cents, cents } from "../../../core/base/money.ts";
import type { Site } from "../../../core/sites/site.ts";
import type { Budget } from "../../../core/sites/trades.ts";
import { t } from "../../base/i18n.ts";
import { Money, useVisible } from "../../ui/index.tsx";
import { Shares, StackBar } from "./stack.tsx";

/**
 * The caller decides which sites are shown; `budgetOf` is asked once for each of them on every
 * render. `focus` and `onChoose` are only handed on to the bars and shares.
 */
interface Props {
  sites: readonly Site[];
  budgetOf(site: Site): Budget;
  focus: string;
  onChoose(trade: string): void;
}

const ROW = 32;

export function BudgetCard({ sites, budgetOf, focus, onChoose }: Props) {
  // Sites with a total of exactly zero drop out. A negative total stays in the list and in the
  // sums, which is why the length of a bar is held at zero or above further down.
  const rows = sites
    .map((site) => ({ site, ...budgetOf(site) }))
    .filter(({ total }) => total !== 0);
  // The longest bar belongs to this total: beside a site of 40 000, one of 10 000 gets the length
  // 0.25. Without rows this is -Infinity, but only a row divides by it.
  const largest = Math.max(...rows.map(({ total }) => total));
  const all = new Map<string, Cents>();
  // Adds up each trade across the sites: 500 at one and 300 at another make 800. A trade seen for
  // the first time starts from 0.
  for (const { by } of rows) {
    for (const [trade, amount] of by) all.set(trade, cents((all.get(trade) ?? 0) + amount));
  }
  const total = cents(rows.reduce((sum, row) => sum + row.total, 0));
  // Only the rows from `from` to `to` are rendered, and the padding above and below takes the
  // place of the others. The sums are built from all rows, so scrolling doesn't alter them.
  const { ref, from, to, above, below } = useVisible<HTMLUListElement>(rows.length, ROW);
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Budget nach Gewerk")}</h2>
        <span class="n">{t("aus den Angeboten, netto")}</span>
      </div>
      <div class="card-body">
        <ul class="budget-rows" ref={ref} style={{ paddingTop: above, paddingBottom: below }}>
          {rows.slice(from, to).map(({ site, by, total }) => (
            <li key={site.id}>
              <a href={`#/baustellen/${site.id}`}>
                <span class="cut" title={site.name}>
                  {site.name}
                </span>
                <StackBar
                  by={by}
                  total={total}
                  length={Math.max(0, total / largest)}
                  hasShares
                  focus={focus}
                />
                <Money value={total} />
              </a>
            </li>
          ))}
        </ul>
        <div class="budget-all">
          <div class="pair">
            <b>{t("Alle gezeigten Baustellen")}</b>
            <b>
              <Money value={total} />
            </b>
          </div>
          <StackBar by={all} total={total} hasShares focus={focus} />
          <Shares by={all} total={total} focus={focus} onChoose={onChoose} />
        </div>
      </div>
    </section>
  );
}
