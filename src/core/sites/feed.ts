// Calendars of others that the firm looks at, by their secret links.

import { addDays, type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import { parse } from "./ics/index.ts";

export interface FeedEvent {
  id: string;
  uid: string;
  title: string;
  date: ISODate;
  endDate: ISODate;
  from: string;
  to: string;
  allDay: boolean;
  place: string;
  notes: string;
  kind: "extern";
  empIds: string[];
  siteId: "";
  customerId: "";
  /** The calendar that it comes from. */
  feed: string;
}

export interface CalendarFeed {
  id: string;
  name: string;
  /** Whoever has it sees the appointments: it is never shown again. */
  url: string;
  color: string;
  /** The last time that it was fetched; 0 for never. */
  at: number;
  /** Why that failed since. */
  error: string;
  events: FeedEvent[];
}

export const FEED_COLORS = [
  "#4285f4",
  "#0b8043",
  "#8e24aa",
  "#f4511e",
  "#d50000",
  "#616161",
] as const;

export function norm(link: string): string {
  return link.trim().replace(/^webcals?:\/\//i, "https://");
}

export function isLink(link: string): boolean {
  return /^https:\/\/\S+$/i.test(link);
}

/** The maker of a calendar, by its link; empty when nobody knows. */
export function makerOf(link: string): "Google" | "Outlook" | "" {
  const [, host = ""] = /^https:\/\/([^/:?#]+)/i.exec(link) ?? [];
  if (/(^|\.)google\.com$/i.test(host)) return "Google";
  return /outlook|(^|\.)(office365|office|live)\.com$/i.test(host) ? "Outlook" : "";
}

export function newFeed(name: string, url: string, feeds: readonly CalendarFeed[]): CalendarFeed {
  const used = new Set(feeds.map(({ color }) => color));
  const color = FEED_COLORS.find((color) => !used.has(color)) ?? FEED_COLORS[0];
  return { id: uid(), name, url, color, at: 0, error: "", events: [] };
}

const BACK = 90;
const AHEAD = 400;

export function toEvents(
  { id }: Pick<CalendarFeed, "id">,
  text: string,
  today: ISODate = todayISO(),
): FeedEvent[] {
  const window = { from: addDays(today, -BACK), until: addDays(today, AHEAD) };
  return parse(text, window).map(({ location, series: _, ...item }, i) => ({
    ...item,
    id: `cal:${id}:${i}`,
    from: item.allDay ? "" : item.from,
    to: item.allDay ? "" : item.to,
    place: location,
    kind: "extern",
    empIds: [],
    siteId: "",
    customerId: "",
    feed: id,
  }));
}

const FRESH = 29 * 60_000;

export function isDue({ at }: Pick<CalendarFeed, "at">, now: number): boolean {
  return now - at > FRESH;
}
