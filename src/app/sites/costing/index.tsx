// Job costing: what an offer or invoice costs the firm.

import { t } from "../../base/i18n.ts";
import { registerView, type ScreenProps, screen } from "../../frame/router.tsx";
import { CostingList } from "./list.tsx";
import { CostingPage } from "./page.tsx";

function Costing({ params }: ScreenProps) {
  return params.id ? <CostingPage params={params} /> : <CostingList />;
}

export const { mount } = screen(Costing);
export const title = () => t("Kosten");

registerView("costs", { mount, title });
