// Drawings of the sites.

import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { addCounter } from "../../frame/index.tsx";
import { join } from "../joins.ts";
import { PlansCard } from "./card.tsx";
import { Notices, ownNotices } from "./notices.tsx";

export { bytes, snapshot } from "./store.ts";

// Plugs the card and the notices of the drawings into the site pages, and gives the entry
// "baustellen" its counter.
join({ plans: PlansCard, notices: Notices });

addCounter("baustellen", () => {
  // Unseen drawings come first and raise an alert; without them the counter shows the active
  // sites.
  const n = ownNotices().length;
  if (n > 0) return { n, alert: true, title: tn(n, "{n} neuer Plan", "{n} neue Pläne") };
  return {
    n: firm().sites.filter(({ status }) => status === "aktiv").length,
    title: t("in Arbeit"),
  };
});
