// The revenue of each month, this year beside the last one.

import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { MONTHS_SHORT } from "../../core/base/dates.ts";
import { fmtMoney } from "../../core/base/money.ts";
import { type Bar, chart, HEIGHT, monthlySums } from "../../core/overview/chart.ts";
import type { Survey } from "../../core/overview/survey.ts";
import { t, withColon } from "../base/i18n.ts";
import { Empty } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Compares the revenue of each month with that of the year before in a bar chart, or says that
 * there is none yet when the survey holds no revenue. Chart asks monthlySums for both years and
 * lets chart turn them into lines, bars and month positions for a given width. It measures that
 * width itself and draws anew whenever its place grows or shrinks.
 */
export function RevenueCard({ survey }: CardProps) {
  const { year, revenue } = survey;
  const isEmpty = revenue.length === 0;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Umsatz je Monat")}</h2>
        {!isEmpty && <span class="n">{t("netto")}</span>}
        {!isEmpty && (
          <span class="legend">
            <i />
            {year - 1}
            <i class="now" />
            {year}
          </span>
        )}
      </div>
      {isEmpty ? (
        <Empty
          icon="trend"
          title={t("Noch keine Umsätze")}
          text={t("Sobald Sie Rechnungen schreiben, sehen Sie hier Ihre Entwicklung.")}
        />
      ) : (
        <div class="card-body">
          <Chart survey={survey} />
        </div>
      )}
    </section>
  );
}

/** Drawn as wide as its place: stretched, its writing would change size with the window. */
function Chart({ survey }: { survey: Survey }) {
  const { year, today } = survey;
  const svg = useRef<SVGSVGElement>(null);
  // Only serves the first pass, until the element exists and can be measured.
  const [width, setWidth] = useState(720);
  // A layout effect runs before the browser paints, so the chart does not visibly jump from 720 to
  // its real width. The empty list of dependencies means one observer for the life of the chart.
  useLayoutEffect(() => {
    const element = svg.current;
    if (!element) return;
    // The viewBox takes the same width, so one unit is one pixel and the writing keeps its size.
    // Below 320 the drawing is no longer made narrower but scaled down: a place of 280 still gets
    // 320 units.
    const measure = () => setWidth(Math.max(320, Math.round(element.clientWidth)));
    measure();
    const sizes = new ResizeObserver(measure);
    sizes.observe(element);
    // Ends the observation when the chart leaves the page; otherwise it would go on setting the
    // state of a component that is gone.
    return () => sizes.disconnect();
  }, []);
  const drawn = chart(monthlySums(survey, year), monthlySums(survey, year - 1), width);
  // Counts from 0 to match the months of the bars: 2025-03-14 gives 2. Spark in figures.tsx counts
  // the same month from 1.
  const thisMonth = Number(today.slice(5, 7)) - 1;
  // Last year's bars get no class. This year's are marked as now, and the running month in
  // addition as current.
  const clsOf = ({ isThisYear, month }: Bar) =>
    isThisYear ? (month === thisMonth ? "now current" : "now") : "";
  return (
    <svg
      ref={svg}
      class="chart"
      viewBox={`0 0 ${width} ${HEIGHT}`}
      height={HEIGHT}
      role="img"
      aria-label={t("Umsatz je Monat")}
    >
      {drawn.lines.map(({ y, label }) => (
        <g key={y}>
          <line x1={drawn.left} x2={drawn.right} y1={y} y2={y} />
          <text class="amount" x={drawn.left - 8} y={y + 4}>
            {label}
          </text>
        </g>
      ))}
      {drawn.bars.map((bar) => (
        <rect
          key={`${bar.isThisYear} ${bar.month}`}
          class={clsOf(bar)}
          x={bar.x}
          y={bar.y}
          width={bar.width}
          height={bar.height}
          rx={Math.min(3, bar.height / 2)}
        >
          <title>
            {withColon(
              `${t(MONTHS_SHORT[bar.month] ?? "Jan")} ${bar.isThisYear ? year : year - 1}`,
            )}{" "}
            {fmtMoney(bar.value)}
          </title>
        </rect>
      ))}
      {drawn.centers.map((x, month) => (
        <text key={x} class={month === thisMonth ? "month current" : "month"} x={x} y={HEIGHT - 8}>
          {t(MONTHS_SHORT[month] ?? "Jan")}
        </text>
      ))}
    </svg>
  );
}
