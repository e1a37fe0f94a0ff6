// The start page: how the firm stands and what waits to be done. Everything on it follows from the firm's data.

import { useMemo } from "preact/hooks";
import { survey } from "../../core/overview/survey.ts";
import { useChanges } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { registerView, screen } from "../frame/router.tsx";
import { type CardProps, cardAt, type Place } from "./cards.ts";
import { CashflowCard } from "./cashflow.tsx";
import { useNow } from "./clock.ts";
import { FiguresRow } from "./figures.tsx";
import { FollowUpsCard } from "./followUps.tsx";
import { Hero } from "./hero.tsx";
import { RevenueCard } from "./revenue.tsx";
import { StepsCard } from "./steps.tsx";
import "./dashboard.css";

export { followUps } from "../../core/overview/followUps.ts";
export { setCard } from "./cards.ts";
export { followMail } from "./followUps.tsx";

function Overview() {
  const changes = useChanges();
  const { today, greeting } = useNow();
  const found = useMemo(() => survey(firm(), today), [changes, today]);
  const at = (place: Place) => <Guest place={place} survey={found} />;
  return (
    <div class="page overview">
      <Hero today={today} greeting={greeting} />
      <StepsCard />
      <FiguresRow survey={found} />
      <div class="overview-cols">
        <div>
          {at("deadlines")}
          <CashflowCard survey={found} />
          <RevenueCard survey={found} />
          {at("crew")}
          {at("appointments")}
          {at("latest")}
        </div>
        <div>
          {at("weather")}
          {at("overdue")}
          {at("reports")}
          <FollowUpsCard survey={found} />
          {at("sites")}
          {at("customers")}
        </div>
      </div>
    </div>
  );
}

function Guest({ place, survey }: CardProps & { place: Place }) {
  const Card = cardAt(place);
  return Card ? <Card survey={survey} /> : null;
}

export const title = () => t("Übersicht");
export const { mount } = screen(Overview);

registerView("dashboard", { mount, title });
