// What the tabs of attendance share: the day that they show, and whose.

import { type ISODate, parseISO, todayISO, toISO } from "../../../core/base/dates.ts";
import * as region from "../../../core/base/region.ts";
import * as att from "../../../core/staff/attendance/index.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { keep } from "../../base/kept.ts";
import { can, readOnly } from "../../base/roles.ts";
import { firm, S } from "../../base/state.ts";

export const TABS = ["tag", "woche", "plan", "antraege", "wetter", "regeln"] as const;
export type TabId = (typeof TABS)[number];

export function isTab(name: string | undefined): name is TabId {
  return (TABS as readonly (string | undefined)[]).includes(name);
}

export function isDay(text: string | undefined): text is ISODate {
  return /^\d{4}-\d\d-\d\d$/.test(text ?? "") && toISO(parseISO(text ?? "")) === text;
}

/** As long as the window lives. `open` holds the employees whose stamps are unfolded. */
export const shown = keep({
  tab: "tag" as TabId,
  /** Empty is today. */
  date: "" as ISODate,
  open: [] as readonly string[],
});

export type Shown = Readonly<typeof shown>;

/** Each tab is drawn with what is shown, and changes it for all of them. */
export interface TabProps {
  view: Shown;
  change(change: Partial<Shown>): void;
}

export const dayOf = ({ date }: Pick<typeof shown, "date">): ISODate => date || todayISO();

export function mayChange(): boolean {
  return can("hr") && !readOnly();
}

/** Stands beside every change and decision. */
export function userName(): string {
  return S.user?.name || t("Büro");
}

/** Whoever has stamped in these days, or could. */
export function people(from: ISODate, to: ISODate): Employee[] {
  return att.people(firm(), from, to);
}

/** Somebody's day as it stands at this moment. */
export function stampedDay({ id }: Pick<Employee, "id">, iso: ISODate, now = Date.now()): att.Day {
  return att.day(firm(), id, iso, now, region.code() === "CH");
}
