// All deadlines of the firm on one page, and their number in the sidebar.

import { t } from "../../base/i18n.ts";
import { addCounter } from "../../frame/index.tsx";
import { registerView, screen } from "../../frame/router.tsx";
import { due } from "./gather.ts";
import { DeadlinePage } from "./page.tsx";
import "./deadlines.css";

export { collect, due } from "./gather.ts";

export const { mount } = screen(DeadlinePage);
export const title = () => t("Fristen");

registerView("deadlines", { mount, title });
addCounter("fristen", () => ({
  n: due().length,
  alert: true,
  title: t("fällig oder überfällig"),
}));
