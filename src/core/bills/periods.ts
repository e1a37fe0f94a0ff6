// The periods that a tax advisor asks for.

import { addDays, type ISODate, parseISO, toISO } from "../base/dates.ts";
import { wjBegin } from "./extf.ts";

export interface Period {
  key: string;
  label: string;
  from: ISODate;
  to: ISODate;
}

/** `wjStart` is the month in which the firm's fiscal year begins. */
export function periods(today: ISODate, wjStart: number) {
  const now = parseISO(today);
  /** The first day of a month, counted from this one. */
  const month = (offset: number) => toISO(new Date(now.getFullYear(), now.getMonth() + offset, 1));
  const span = (from: number, count: number) => ({
    from: month(from),
    to: addDays(month(from + count), -1),
  });
  const intoQuarter = now.getMonth() % 3;
  const year = wjBegin(today, wjStart);
  const years = (offset: number): ISODate =>
    `${String(Number(year.slice(0, 4)) + offset).padStart(4, "0")}${year.slice(4)}`;
  return [
    { key: "lastMonth", label: "Letzter Monat", ...span(-1, 1) },
    { key: "thisMonth", label: "Dieser Monat", ...span(0, 1) },
    { key: "lastQuarter", label: "Letztes Quartal", ...span(-intoQuarter - 3, 3) },
    { key: "thisQuarter", label: "Dieses Quartal", ...span(-intoQuarter, 3) },
    {
      key: "thisYear",
      label: "Dieses Wirtschaftsjahr",
      from: year,
      to: addDays(years(1), -1),
    },
    {
      key: "lastYear",
      label: "Letztes Wirtschaftsjahr",
      from: years(-1),
      to: addDays(year, -1),
    },
  ] as const satisfies readonly Period[];
}
