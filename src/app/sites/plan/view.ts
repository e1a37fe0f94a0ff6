// What the screen shows of the sites. It stays while other screens are open.

import type { Site } from "../../../core/sites/site.ts";

export const kept = {
  view: "zeit" as "zeit" | "diagramm",
  weeks: 13 as 13 | 26 | 52,
  /** In steps of four weeks. */
  shift: 0,
  zoom: 1,
  fit: true,
  show: ["geplant", "aktiv"] as readonly Site["status"][],
  /** The trade that the others step back for. */
  focus: "",
};

export type View = Readonly<typeof kept>;
export type Change = (change: Partial<typeof kept>) => void;
