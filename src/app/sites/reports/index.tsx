// Work reports: a day's hours and material, signed by the customer on the screen and billed afterwards.

import { t } from "../../base/i18n.ts";
import { setBeginning } from "../../frame/newMenu.tsx";
import { type Params, registerView, type ScreenProps, screen } from "../../frame/router.tsx";
import { join } from "../joins.ts";
import { ReportList } from "./list.tsx";
import { ReportPage } from "./page.tsx";
import { ReportsPart } from "./part.tsx";
import { create, reportOf } from "./records.ts";
import "./reports.css";

export { bill, create } from "./records.ts";

/**
 * The id in the address decides: with one the single report is shown, without one the list.
 */
function Reports({ params }: ScreenProps) {
  return params.id ? <ReportPage params={params} /> : <ReportList />;
}

export const { mount } = screen(Reports);

export function title({ id }: Params): string {
  // An id that finds no report gives an empty number, and the trim below then leaves just
  // "Arbeitsbericht".
  const number = reportOf(id)?.number ?? "";
  return id ? `${t("Arbeitsbericht")} ${number}`.trim() : t("Arbeitsberichte");
}

// These three calls run on import, so loading this module once is enough to hook up the view, the
// entry for a new report and the part for reports.
registerView("reports", { mount, title });
setBeginning("Neuer Arbeitsbericht", () => void create());
join({ reports: ReportsPart });
