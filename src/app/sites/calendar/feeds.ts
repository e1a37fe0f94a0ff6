// The calendars of others that this computer looks at: read every half hour, never written to.

import { byId } from "../../../core/base/records.ts";
import { codeOf, Failure, messageOf } from "../../../core/failures.ts";
import {
  type CalendarFeed,
  FEED_COLORS,
  type FeedEvent,
  isDue,
  toEvents,
} from "../../../core/sites/feed.ts";
import { host } from "../../base/host.ts";
import { t, tColon, tFailure } from "../../base/i18n.ts";
import { canView, readOnly } from "../../base/roles.ts";
import { firm, S } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { addWork } from "../../data/work.ts";

export { norm, toEvents } from "../../../core/sites/feed.ts";

/**
 * Creates the list in the firm's data when it is absent, so that whoever pushes to the result
 * changes the stored data and not a loose array.
 */
export function feeds(): CalendarFeed[] {
  const data = firm();
  data.calFeeds ??= [];
  return data.calFeeds;
}

/**
 * Only reads: a missing list counts as empty and is not created here.
 */
export function events(): FeedEvent[] {
  return (firm().calFeeds ?? []).flatMap(({ events }) => events);
}

/**
 * Gives undefined when the calendar has been disconnected, so callers need a fallback, as colorOf
 * has with the first colour.
 */
export function feedOf({ feed }: Pick<FeedEvent, "feed">): CalendarFeed | undefined {
  return byId(firm().calFeeds, feed);
}

export function colorOf(event: Pick<FeedEvent, "feed">): string {
  return feedOf(event)?.color ?? FEED_COLORS[0];
}

// ---- Reading them ----

const PATIENCE = 20_000;

/** Without the host the other side usually refuses. */
async function load(url: string): Promise<string> {
  // The bridge of the host goes first. The limit of 20 seconds and the status checks below apply
  // only to the browser's own fetch.
  const bridge = host();
  if (bridge) return bridge.fetchIcs(url);
  const response = await fetch(url, { signal: AbortSignal.timeout(PATIENCE) });
  // A code of its own, because explained answers it with advice to copy the link again; other bad
  // statuses carry their number along.
  if (response.status === 404) throw new Failure("net:notfound");
  if (!response.ok) throw new Failure("net:http", String(response.status));
  return response.text();
}

/** Reads a calendar anew. What it showed stays when that fails. */
export async function read(feed: CalendarFeed): Promise<FeedEvent[]> {
  const text = await load(feed.url);
  return toEvents(feed, text);
}

/** In words; the link is a secret and stands in none of them. */
export function explained(error: unknown): string {
  const code = codeOf(error);
  // Cuts from the scheme up to the next space, in upper or lower case, before the message can be
  // shown or stored.
  const message = tFailure(error).replace(/\b(https?|webcals?):\/\/\S+/gi, "…");
  if (code === "net:notfound") {
    return t("Link nicht gefunden – bitte den Link im Kalender neu kopieren.");
  }
  if (code === "net:format") return t("Unter diesem Link liegt kein Kalender (iCal).");
  // A browser reports a blocked request in general words only, so the text is matched. With a host
  // present the same words fall through to the general message.
  if (!host() && /Failed to fetch|NetworkError|CORS/i.test(messageOf(error))) {
    return t("Im Browser nicht möglich – bitte im Windows-Programm verbinden.");
  }
  return `${tColon("Kalender nicht erreichbar")} ${message}`;
}

/**
 * Turns both outcomes into fields to write. Success sets events, time and an empty error; failure
 * sets the error alone, so the earlier events and their time remain.
 */
export async function refresh(id: string): Promise<void> {
  const asked = byId(feeds(), id);
  if (!asked) return;
  const result = await read(asked).then(
    (events) => ({ events, at: Date.now(), error: "" }),
    (error: unknown) => ({ error: explained(error) }),
  );
  // Meanwhile somebody may have signed out or removed the calendar.
  const feed = byId(S.data?.calFeeds, id);
  // The feed is looked up anew by id, since the one asked for may no longer belong to the loaded
  // data. S.data may be absent here, hence the optional access.
  if (!feed) return;
  Object.assign(feed, result);
  save();
}

let isRunning = false;

export async function sync(isForced = false): Promise<void> {
  if (isRunning || !S.data || readOnly() || !canView("calendar")) return;
  // Chosen once, before the first wait. A calendar removed during the round does no harm, as
  // refresh returns for an unknown id.
  const due = (S.data.calFeeds ?? []).filter((feed) => isForced || isDue(feed, Date.now()));
  if (due.length === 0) return;
  isRunning = true;
  try {
    // One after another, so there is a single request at a time and each result is saved before
    // the next begins.
    for (const { id } of due) await refresh(id);
  } finally {
    // Released even if a round throws; otherwise the flag would block all later rounds.
    isRunning = false;
  }
}

// ---- When ----

const SOON = 4000;
const HALF_HOUR = 30 * 60_000;

let first: ReturnType<typeof setTimeout> | undefined;
let every: ReturnType<typeof setInterval> | undefined;

/**
 * Can be called repeatedly: the old timers are cleared first, so there is at most one pending
 * first round and one interval. Without calendars it only clears.
 */
export function start(): void {
  clearTimeout(first);
  clearInterval(every);
  if (!S.data?.calFeeds?.length) return;
  first = setTimeout(() => void sync(), SOON);
  every = setInterval(() => void sync(), HALF_HOUR);
}

addWork(start);
