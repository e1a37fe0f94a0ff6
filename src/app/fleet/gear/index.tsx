// Work clothing and protective equipment.

import { waiting } from "../../../core/fleet/gear.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { addCounter } from "../../frame/index.tsx";
import { registerView, screen } from "../../frame/router.tsx";
import { join } from "../../staff/joins.ts";
import { GearCard } from "./card.tsx";
import { GearPage } from "./page.tsx";
import { mayApprove } from "./records.ts";
import "./gear.css";

export const { mount } = screen(GearPage);
/**
 * A function and not a fixed text, so the translation is looked up when the title is asked for.
 */
export const title = () => t("Kleidung & Ausrüstung");

registerView("gear", { mount, title });
join({ gear: { Card: GearCard } });
// Whoever may not approve gets 0, since the waiting requests are not theirs to decide.
addCounter("ausruestung", () => ({
  n: mayApprove() ? waiting(firm()) : 0,
  alert: true,
  title: t("warten auf Genehmigung"),
}));
