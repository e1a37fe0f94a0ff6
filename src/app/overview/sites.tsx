// The sites that are worked on: how much of the offered time is used up, and what is left of the money.

import { useMemo } from "preact/hooks";
import { fmtMoney, fmtNum } from "../../core/base/money.ts";
import { joined } from "../../core/base/text.ts";
import { results, type SiteResult } from "../../core/sites/result.ts";
import type { Site } from "../../core/sites/site.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { canView, isAdmin } from "../data/session.ts";
import type { CardProps } from "./card.ts";

/**
 * Shows up to four active sites with the hours spent, the share of the planned time and, for
 * admins, the money. SitesCard picks the sites and has results evaluate them together; Row turns
 * one evaluation into text and a progress bar. Without active sites or the right to view them
 * there is no card.
 */
const SHOWN = 4;

export function SitesCard({ survey }: CardProps) {
  // The survey is the signal for new figures: the page makes a new one after each change of the
  // data or the day, and until then the results are kept.
  const shown = useMemo(() => {
    const running = firm()
      .sites.filter(({ status }) => status === "aktiv")
      .slice(0, SHOWN);
    if (running.length === 0 || !canView("sites")) return [];
    // The firm's documents are replaced by those the survey has set aside for sites. results is
    // called once and gives back a function that is then asked for each site.
    const resultOf = results({ ...firm(), docs: survey.ofSites }, running);
    return running.map((site) => ({ site, sum: resultOf(site) }));
  }, [survey]);
  if (shown.length === 0) return null;
  return (
    <section class="card sites-now">
      <div class="card-head">
        <h2>{t("Baustellen in Arbeit")}</h2>
        <a class="more" href="#/baustellen">
          {t("Alle")}
        </a>
      </div>
      <ul class="records">
        {shown.map((row) => (
          <Row key={row.site.id} {...row} />
        ))}
      </ul>
    </section>
  );
}

/**
 * Times are kept in minutes and shown in hours with one decimal: 90 becomes one and a half.
 */
const hours = (minutes: number) => fmtNum(minutes / 60, 1);

function Row({ site, sum }: { site: Site; sum: SiteResult }) {
  const { min, planMin, progress, basis, basisIsOffer, result } = sum;
  // Without planned time only the hours spent are shown; 720 of 2400 minutes read as 12 and 40
  // hours with a slash between.
  const spent = `${joined(" / ", hours(min), planMin > 0 ? hours(planMin) : "")} ${t("Std.")}`;
  const word = basisIsOffer ? t("Restbudget") : t("Ergebnis");
  // Amounts are for admins only, and a basis of 0 leaves nothing to measure the result against.
  const money = isAdmin() && basis !== 0 ? `${word} ${fmtMoney(result)}` : "";
  // A progress of 1.25 is written as 125 %, while the bar stops at 100. The mark for too much time
  // looks at the unrounded value, so 1.004 is already marked though it reads 100 %.
  const share = Math.round(progress * 100);
  return (
    <li>
      <a href={`#/baustellen/${site.id}`}>
        <span>
          <b>{site.name}</b>
          <small>{joined(" · ", spent, money)}</small>
        </span>
        {planMin > 0 && (
          <>
            <span class={progress > 1 ? "r over" : "r"}>{share}&nbsp;%</span>
            <span class="progress" aria-hidden="true">
              <i style={{ width: `${Math.min(100, share)}%` }} />
            </span>
          </>
        )}
      </a>
    </li>
  );
}
