// The start page: how the firm stands and what waits to be done. Everything on it follows from the firm's data.

import { useMemo } from "preact/hooks";
import { survey } from "../../core/overview/survey.ts";
import { useChanges } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { registerView, screen } from "../frame/router.tsx";
import { AgendaCard } from "./agenda.tsx";
import { CashflowCard } from "./cashflow.tsx";
import { useNow } from "./clock.ts";
import { CrewCard } from "./crew.tsx";
import { DeadlinesCard } from "./deadlines.tsx";
import { FiguresRow } from "./figures.tsx";
import { FollowUpsCard } from "./followUps.tsx";
import { Hero } from "./hero.tsx";
import { LatestCard } from "./latest.tsx";
import { OverdueCard } from "./overdue.tsx";
import { ReadyCard } from "./ready.tsx";
import { RevenueCard } from "./revenue.tsx";
import { SitesCard } from "./sites.tsx";
import { StepsCard } from "./steps.tsx";
import { TopCard } from "./top.tsx";
import { WeatherCard } from "./weather.tsx";
import "./dashboard.css";

export { followUps } from "../../core/overview/followUps.ts";
export { followMail } from "./followUps.tsx";

/**
 * Builds the start page around one survey of the firm's data, which is worked out here and handed
 * to the figures and most cards. Hero needs only the day and the greeting, while the cards for
 * steps, deadlines and finished reports read their data themselves. Several cards return nothing
 * when they have nothing to show, so the two columns vary in length.
 */
function Overview() {
  const changes = useChanges();
  const { today, greeting } = useNow();
  // The callback does not use changes, yet it has to be listed: the firm's data is altered in
  // place, and only this value tells that a new survey is due. A new day also calls for one, as
  // what is overdue depends on the date.
  const found = useMemo(() => survey(firm(), today), [changes, today]);
  return (
    <div class="page overview">
      <div class="today">
        <Hero today={today} greeting={greeting} />
        <FiguresRow survey={found} />
      </div>
      <StepsCard />
      <div class="overview-cols">
        <div>
          <DeadlinesCard />
          <CashflowCard survey={found} />
          <RevenueCard survey={found} />
          <CrewCard survey={found} />
          <AgendaCard survey={found} />
          <LatestCard survey={found} />
        </div>
        <div>
          <WeatherCard survey={found} />
          <OverdueCard survey={found} />
          <ReadyCard />
          <FollowUpsCard survey={found} />
          <SitesCard survey={found} />
          <TopCard survey={found} />
        </div>
      </div>
    </div>
  );
}

/**
 * A function rather than a text, so that t() is asked for the title at the time it is needed.
 */
export const title = () => t("Übersicht");
export const { mount } = screen(Overview);

// Runs on import: loading this module is what makes the view known to the router.
registerView("dashboard", { mount, title });
