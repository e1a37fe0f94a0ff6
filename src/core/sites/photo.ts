// Photos of a site: before, during and after the work.

import type { ISODate } from "../base/dates.ts";

export interface Photo {
  id: string;
  phase: "vorher" | "waehrend" | "nachher";
  title: string;
  date: ISODate;
  w: number;
  h: number;
  /** Path in the firm folder; absent in the browser. */
  rel?: string;
  /** Who sent it from his phone. */
  by?: string;
}
