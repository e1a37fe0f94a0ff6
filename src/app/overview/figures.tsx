// Four key figures in a row. Each leads to the documents behind it.

import type { ComponentChildren } from "preact";
import { fmtMoney } from "../../core/base/money.ts";
import { monthlySums, SPARK, sparkLine } from "../../core/overview/chart.ts";
import { type Figures, figures } from "../../core/overview/figures.ts";
import { type Survey, sumOf } from "../../core/overview/survey.ts";
import { t, tn } from "../base/i18n.ts";
import { Icon, type IconName, Money } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Puts revenue, open invoices, overdue invoices and open offers side by side, each as one link to
 * the matching list. Lists come straight from the survey and are added up with sumOf, while
 * revenue, its change, this month's payments and the acceptance rate come from figures(survey).
 * Figure draws the common frame; Change and Spark fill the revenue tile with the comparison and a
 * small line of the months.
 */
export function FiguresRow({ survey }: CardProps) {
  const { year, open, overdue, openOffers } = survey;
  const found = figures(survey);
  // Undefined leaves the rate out of the last tile; a rate of 0 is still a result and is shown as
  // 0 %.
  const rate = found.accepted;
  return (
    <section class="card figures overview-figures">
      <Figure
        href="#/rechnungen"
        icon="trend"
        label={t("Umsatz {y} (netto)", { y: year })}
        value={found.revenue}
        aside={<Spark survey={survey} />}
      >
        <Change {...found} />
      </Figure>
      <Figure
        href="#/rechnungen?f=offen"
        icon="invoice"
        label={t("Offene Rechnungen")}
        value={sumOf(open, "open")}
      >
        {tn(
          open.length,
          "{n} Rechnung · {p} diesen Monat bezahlt",
          "{n} Rechnungen · {p} diesen Monat bezahlt",
          { p: fmtMoney(found.paidThisMonth) },
        )}
      </Figure>
      <Figure
        href="#/rechnungen?f=ueberfaellig"
        icon="clock"
        label={t("Überfällig")}
        value={sumOf(overdue, "open")}
        isAlarm={overdue.length > 0}
      >
        {overdue.length > 0
          ? tn(overdue.length, "{n} Rechnung überfällig", "{n} Rechnungen überfällig")
          : t("Alles im grünen Bereich")}
      </Figure>
      <Figure
        href="#/angebote?f=offen"
        icon="quote"
        label={t("Offene Angebote (netto)")}
        value={sumOf(openOffers, "net")}
      >
        {t("{n} offen", { n: openOffers.length })}
        {rate !== undefined && ` · ${whole(t("Annahmequote {r} %", { r: rate }))}`}
      </Figure>
    </section>
  );
}

interface FigureProps {
  href: string;
  icon: IconName;
  label: string;
  /**
   * Taken from the props of Money itself, so a tile accepts whatever Money accepts and follows
   * when that type changes.
   */
  value: Parameters<typeof Money>[0]["value"];
  isAlarm?: boolean;
  aside?: ComponentChildren;
  children: ComponentChildren;
}

/**
 * The whole tile is a link, so children and aside must not hold links of their own: HTML does not
 * allow one inside another.
 */
function Figure({ href, icon, label, value, isAlarm, aside, children }: FigureProps) {
  return (
    <a href={href} class={isAlarm ? "attention" : ""}>
      <span class="figure-label">
        <Icon name={icon} />
        {label}
      </span>
      <Money cls="figure" value={value} />
      <span class="line">
        <span>{children}</span>
        {aside}
      </span>
    </a>
  );
}

/** A number and its percent sign stay on one line. */
const whole = (text: string) => text.replace(" %", "\u00a0%");

/**
 * The arrow carries the sign, hence the absolute number: -12 becomes ▼ 12 %, and 0 counts as up.
 * Undefined means there is nothing to compare with, and a plain caption takes its place.
 */
function Change({ change }: Figures) {
  if (change === undefined) return <>{t("Rechnungen dieses Jahres")}</>;
  return (
    <>
      <b class={change >= 0 ? "up" : "down"}>
        {whole(`${change >= 0 ? "▲" : "▼"} ${Math.abs(change)} %`)}
      </b>{" "}
      {t("ggü. Vorjahr")}
    </>
  );
}

function Spark({ survey }: { survey: Survey }) {
  const { width, height } = SPARK;
  // The month is cut from the ISO date and counts from 1 here: 2025-03-14 gives 3.
  const points = sparkLine(monthlySums(survey, survey.year), Number(survey.today.slice(5, 7)));
  // Without points the path below would have an L with no coordinates after it, so nothing is
  // drawn.
  if (points.length === 0) return null;
  return (
    <svg class="spark" viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
      <path d={`M0,${height}L${points.join("L")}L${width},${height}z`} />
      <polyline points={points.join(" ")} />
    </svg>
  );
}
