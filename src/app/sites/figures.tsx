// What several screens show of a site and what it costs.

import type { ComponentChildren } from "preact";
import { type Cents, fmtNum } from "../../core/base/money.ts";
import type { SiteResult } from "../../core/sites/result.ts";
import { SITE_STATUS, type Site } from "../../core/sites/site.ts";
import { color } from "../../core/sites/trades.ts";
import { t } from "../base/i18n.ts";
import { Badge, Money } from "../ui/index.tsx";

export function SiteBadge({ site: { status } }: { site: Pick<Site, "status"> }) {
  const { label, tone } = SITE_STATUS[Object.hasOwn(SITE_STATUS, status) ? status : "geplant"];
  return <Badge tone={tone}>{t(label)}</Badge>;
}

/** Stands before the name of a trade, never alone. */
export function TradeDot({ trade }: { trade: string }) {
  return <i class="trade-dot" style={{ "--trade": color(trade) }} />;
}

/** Minutes as hours. */
export function hrs(minutes: number, most = 1): string {
  return fmtNum(minutes / 60, most);
}

/** How far the hours of the offer are used up; nothing without such hours. */
export function Progress({ sum }: { sum: SiteResult }) {
  const { planMin, progress } = sum;
  if (planMin === 0) return null;
  const percent = Math.round(progress * 100);
  return (
    <span
      class={`progress ${progress > 1 ? "over" : ""}`}
      title={t("{p} % der geplanten Stunden", { p: percent })}
    >
      <i style={{ width: `${Math.min(100, percent)}%` }} />
    </span>
  );
}

interface RowProps {
  label: string;
  more?: string;
  cls?: string;
  value?: Cents;
  children?: ComponentChildren;
}

/** One line of a calculation. */
export function Row({ label, more, cls, value, children }: RowProps) {
  return (
    <div class={cls}>
      <dt>
        {label}
        {more && <small>{more}</small>}
      </dt>
      <dd>{value === undefined ? children : <Money value={value} />}</dd>
    </div>
  );
}
