// Reads iCalendar text (RFC 5545) as a flat list of dated appointments: series are taken apart, changed dates stand in
// their place, and cancelled ones are left out. What can't be read is passed over.

import { type ISODate, todayISO } from "../../base/dates.ts";
import { compare } from "../../base/text.ts";
import { fmtTime, parseTime } from "../time.ts";
import { addDays, numberOf } from "./days.ts";
import { expand, type Window } from "./series.ts";
import { duration, unesc, type When, when } from "./values.ts";

export interface Occurrence {
  /** For a date of a series with "#" and the date behind it. */
  uid: string;
  title: string;
  location: string;
  notes: string;
  date: ISODate;
  /** The last day of several, else empty. */
  endDate: ISODate | "";
  /**
   * Empty for a whole day, as is `to`; `to` is also empty when the text gives neither an end nor a
   * duration.
   */
  from: string;
  to: string;
  allDay: boolean;
  series: boolean;
}

/** As it stands in the text. */
interface Component {
  uid: string;
  /**
   * False while `uid` is only the made-up "import-" name, which must not tie a changed date to a
   * series.
   */
  hasUid: boolean;
  title: string;
  location: string;
  notes: string;
  /**
   * Stays undefined when the text has no readable start; such a component yields no appointment.
   */
  start?: When;
  end?: When;
  /**
   * Length from DURATION, used only when there is no `end`.
   */
  minutes: number;
  rule: string;
  /** The date of the series that this one replaces. */
  replaces?: ISODate;
  excluded: Set<ISODate>;
  isCancelled: boolean;
}

/**
 * Days from today that are read when the caller names no end; a series without an end needs some
 * limit.
 */
const AHEAD = 400;

/**
 * Replaced dates have to be excluded before the series are expanded, or a moved appointment would
 * show up on its old day as well. Both ends of the window are included. The result is sorted by
 * day, then by start, so whole days with their empty `from` come first.
 */
export function parse(text: string, window: Partial<Window> = {}): Occurrence[] {
  const { from = "0000-01-01", until = addDays(todayISO(), AHEAD) } = window;
  const components = read(text);
  excludeReplaced(components);
  return components
    .flatMap((component) => occurrences(component, { from, until }))
    .sort((a, b) => compare(a.date, b.date) || compare(a.from, b.from));
}

// ---- Lines and components ----

interface Line {
  name: string;
  params: Map<string, string>;
  value: string;
}

/**
 * Long lines are joined before the text is split, and only the one space or tab that marks the
 * continuation goes. Empty lines are dropped.
 */
function linesOf(text: string): string[] {
  return text
    .replace(/^\uFEFF/, "")
    .replace(/\r?\n[ \t]/g, "")
    .split(/\r?\n/)
    .filter(Boolean);
}

/** A colon or semicolon in quotes belongs to its parameter. */
function lineOf(text: string): Line {
  // Only the first colon outside quotes separates, so a value may hold more of them.
  const [head = "", ...rest] = splitOutside(text, ":", 2);
  const [name = "", ...params] = splitOutside(head, ";");
  return {
    name: name.trim().toUpperCase(),
    params: new Map(
      params.flatMap((param): [string, string][] => {
        const at = param.indexOf("=");
        if (at < 0) return [];
        return [[param.slice(0, at).toUpperCase(), param.slice(at + 1).replaceAll('"', "")]];
      }),
    ),
    value: rest.join(""),
  };
}

/**
 * Yields at most `most` parts; the last one keeps any further separators. The quotes themselves
 * stay in the parts.
 */
function splitOutside(text: string, separator: string, most = Number.POSITIVE_INFINITY): string[] {
  const parts: string[] = [];
  let begin = 0;
  let isQuoted = false;
  for (let i = 0; i < text.length && parts.length < most - 1; i++) {
    if (text[i] === '"') isQuoted = !isQuoted;
    if (text[i] !== separator || isQuoted) continue;
    parts.push(text.slice(begin, i));
    begin = i + 1;
  }
  return [...parts, text.slice(begin)];
}

/**
 * Collects the events in the order of the text. Lines outside an event, or within a component
 * nested in it, are ignored.
 */
function read(text: string): Component[] {
  const components: Component[] = [];
  let open: Component | undefined;
  /** Components inside the appointment, an alarm for example. */
  let depth = 0;
  for (const raw of linesOf(text)) {
    const line = lineOf(raw);
    const isEvent = line.value.trim().toUpperCase() === "VEVENT";
    if (line.name === "BEGIN" && isEvent) {
      open = newComponent(components.length);
      components.push(open);
      // BEGIN:VCALENDAR has raised the depth to 1 already; without the reset no line of the event
      // would be taken.
      depth = 0;
    } else if (line.name === "END" && isEvent) {
      open = undefined;
    } else if (line.name === "BEGIN") {
      depth++;
    } else if (line.name === "END") {
      // An END without its BEGIN must not push the depth below 0, or the lines after it would be
      // passed over.
      depth = Math.max(0, depth - 1);
    } else if (open && depth === 0) {
      take(open, line);
    }
  }
  return components;
}

function newComponent(place: number): Component {
  return {
    uid: `import-${place}`,
    hasUid: false,
    title: "",
    location: "",
    notes: "",
    minutes: 0,
    rule: "",
    excluded: new Set(),
    isCancelled: false,
  };
}

/**
 * Properties may come in any order, since nothing is worked out until all are read. `day` is tried
 * on every value, but only the cases for dates use it.
 */
function take(component: Component, { name, params, value }: Line): void {
  const isDate = params.get("VALUE")?.toUpperCase() === "DATE";
  const day = when(value, isDate);
  switch (name) {
    case "DTSTART":
      // An unreadable date leaves the field as it was.
      if (day) component.start = day;
      break;
    case "DTEND":
      if (day) component.end = day;
      break;
    case "DURATION":
      component.minutes = duration(value);
      break;
    case "SUMMARY":
      component.title = unesc(value);
      break;
    case "LOCATION":
      component.location = unesc(value);
      break;
    case "DESCRIPTION":
      component.notes = unesc(value);
      break;
    case "UID": {
      const uid = unesc(value).trim();
      if (uid) Object.assign(component, { uid, hasUid: true });
      break;
    }
    case "RRULE":
      component.rule = value;
      break;
    case "STATUS":
      component.isCancelled = /cancelled/i.test(value);
      break;
    case "RECURRENCE-ID":
      if (day) component.replaces = day.date;
      break;
    case "EXDATE":
      // One line may list several dates, and the lines add up.
      for (const one of value.split(",")) {
        const excluded = when(one, isDate);
        if (excluded) component.excluded.add(excluded.date);
      }
      break;
  }
}

// ---- Occurrences ----

const isMaster = ({ rule, replaces }: Component) => Boolean(rule) && !replaces;

/**
 * Works in two passes because a changed date may stand before its series in the text. Cancelled
 * ones count too: they yield nothing themselves, but their day in the series has to stay free.
 */
function excludeReplaced(components: readonly Component[]): void {
  const masters = new Map<string, Component>();
  for (const component of components)
    if (isMaster(component)) masters.set(component.uid, component);
  for (const { uid, hasUid, replaces } of components) {
    if (hasUid && replaces) masters.get(uid)?.excluded.add(replaces);
  }
}

/**
 * A series gives one appointment for each date in the window, all of the same length; anything
 * else gives one or none.
 */
function occurrences(component: Component, window: Window): Occurrence[] {
  const { uid, title, location, notes, start, rule, replaces, excluded } = component;
  if (!start || component.isCancelled) return [];
  const { days, to } = lengthOf(component, start);
  const on = (date: ISODate, of = ""): Occurrence => ({
    uid: of ? `${uid}#${of}` : uid,
    title,
    location,
    notes,
    date,
    endDate: days > 0 ? addDays(date, days) : "",
    from: start.time,
    to,
    allDay: !start.time,
    series: Boolean(rule),
  });
  const { from, until } = window;
  if (isMaster(component)) {
    // The start time is needed to judge an UNTIL that falls in the night or just before a start.
    return expand(start.date, rule, window, excluded, start.time).map((date) => on(date, date));
  }
  const only = on(start.date, replaces);
  // A single appointment that began before the window is kept while its last day reaches into it.
  // A changed date is judged by its first day alone, like the dates of a series.
  const last = replaces ? only.date : only.endDate || only.date;
  return last >= from && only.date <= until ? [only] : [];
}

const DAY = 1440;

/** How many days follow the first one, and when the last one ends. */
function lengthOf({ end, minutes }: Component, start: When): { days: number; to: string } {
  if (end) {
    // The end of whole days is the day after the last one: 3 March to 4 March is a single day, so
    // 1 is taken off.
    const days = Math.max(0, numberOf(end.date) - numberOf(start.date) - (start.time ? 0 : 1));
    // Whoever works past midnight does so on the day on which he began.
    const isOverNight = Boolean(start.time) && days === 1 && end.time <= start.time;
    // An end at 00:00 belongs to the day before: from the 5th at 08:00 to the 7th at 00:00 leaves
    // one following day.
    const isUntilMidnight = Boolean(start.time) && days > 0 && end.time === "00:00";
    return { days: isOverNight || isUntilMidnight ? days - 1 : days, to: start.time && end.time };
  }
  if (minutes === 0) return { days: 0, to: "" };
  // A duration counts the first day too: 3 days are 4320 minutes, so 2 follow.
  if (!start.time) return { days: Math.max(0, Math.round(minutes / DAY) - 1), to: "" };
  // Minutes since midnight of the first day. The 1 taken off below keeps an end exactly at
  // midnight on the day before: 23:00 and 60 minutes make 1440, which is 0 further days and
  // "00:00".
  const until = (parseTime(start.time) ?? 0) + minutes;
  return {
    days: Math.max(0, Math.floor((until - 1) / DAY)),
    to: fmtTime(((until % DAY) + DAY) % DAY),
  };
}
