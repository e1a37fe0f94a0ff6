// What the calendar shows. It stays while other screens are open.

import { type ISODate, todayISO } from "../../../core/base/dates.ts";
import { type CalendarView, VIEWS } from "../../../core/sites/agenda.ts";
import { keep } from "../../base/kept.ts";
import type { Params } from "../../frame/router.tsx";

export const kept = keep({
  v: "woche" as CalendarView,
  /** Empty for today, also when that is another day by then. */
  d: "" as ISODate,
  /** Only this employee's. */
  emp: "",
  /** Only this site's. */
  site: "",
});

export type View = Readonly<typeof kept>;
export type Change = (change: Partial<typeof kept>) => void;

export const dayOf = ({ d }: Pick<View, "d">): ISODate => d || todayISO();

const isView = (name: string): name is CalendarView => (VIEWS as readonly string[]).includes(name);

/** What an address asks for; anything else leaves the view as it was. */
export function follow({ d = "", v = "", ma }: Params): void {
  if (/^\d{4}-\d\d-\d\d$/.test(d)) kept.d = d;
  if (isView(v)) kept.v = v;
  if (ma !== undefined) kept.emp = ma;
}
