// Social insurances: the offices that the firm is registered with, and what has to be done for them.

import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { registerView, type ScreenProps, screen } from "../../frame/router.tsx";
import { OfficeList } from "./list.tsx";
import { OfficePage } from "./page.tsx";
import { officeOf } from "./records.ts";
import "./offices.css";

export { allTasks } from "./tasks.ts";

function Insurance({ params }: ScreenProps) {
  useChanges();
  const office = officeOf(params.id);
  return office ? <OfficePage key={office.id} office={office} /> : <OfficeList />;
}

export const { mount } = screen(Insurance);
export const title = () => t("Sozialversicherungen");

registerView("insurance", { mount, title });
