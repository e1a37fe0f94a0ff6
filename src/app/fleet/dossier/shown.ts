import { keep } from "../../base/kept.ts";

export type TabId =
  "info" | "einsaetze" | "fristen" | "kosten" | "schaeden" | "perm" | "docs" | "verlauf";

/** The tab that is open. It stays when another vehicle is opened. */
export const shownTab = keep({ tab: "info" as TabId });
