// Days and periods around today: "gestern", "am Montag", "letzte Woche".

import { addDays, mondayOf } from "../../../base/dates.ts";
import { matchesAny, stems } from "../../words/text.ts";
import { numberedDay, WEEKDAYS } from "../days.ts";
import { type Asked, days, monthOf, type Period, span, yearOf } from "./asked.ts";
import { partOf } from "./parts.ts";
import { PERIODS } from "./tables.ts";

/**
 * Finds days and periods told by their distance from today: a bare day number, a weekend, a
 * weekday, or words such as "gestern" and "letzten Monat". Each finder takes the same parsed
 * question and gives null where its words are missing, so that they can be tried in turn.
 * `weekday` has to come before `table`: it asks `table` for a neighbouring week itself, where
 * `table` alone would answer "Montag letzte Woche" with all seven days.
 */
export function dayInMonth({ text, today, isAhead }: Asked): Period | null {
  const day = numberedDay(text, today, isAhead);
  return day ? days(day) : null;
}

/** The one that is next, or was last. */
export function weekend({ read, today, isAhead }: Asked): Period | null {
  if (!matchesAny(read, stems("wochenende, week end, weekend, fundjav, vikend"))) return null;
  const saturday = addDays(mondayOf(today), 5);
  const isNext = read.some((text) => /nachst|kommend|prochain|tjeter|ardhsh/.test(text));
  const isLast = read.some((text) => /letzt|vergang|dernier|passe|kaluar/.test(text));
  // Counted from the Saturday of this week. On a Sunday, "nächstes Wochenende" is the one six days
  // off, but on a Wednesday the one that comes first. Without such a word, a question that looks
  // back takes the running weekend, or on Monday to Friday the one before.
  const weeks =
    isNext && saturday <= today ? 1 : isLast || (!isAhead && !isNext && saturday > today) ? -1 : 0;
  const first = addDays(saturday, 7 * weeks);
  return days(first, addDays(first, 1));
}

export const isWeekday = ({ read }: Asked) => matchesAny(read, WEEKDAYS.flat());

export function weekday(asked: Asked): Period | null {
  const { read, today, isAhead, isOver } = asked;
  const at = WEEKDAYS.findIndex((names) => matchesAny(read, names));
  if (at < 0) return null;
  const week = table(asked);
  // `at` counts from Monday as 0, so it can be added to the Monday that `table` found.
  if (week?.key === "lastWeek" || week?.key === "nextWeek") return days(addDays(week.from, at));
  const day = addDays(mondayOf(today), at);
  if (isAhead) {
    // Asked on a Wednesday, "nächsten Mittwoch" is not today.
    const isNext = read.some((text) =>
      / (?:nachst|kommend)\w* \w+tag| (?:nachst|kommend)\w* mittwoch| prochain| tjeter/.test(text),
    );
    return days(day < today || (isNext && day === today) ? addDays(day, 7) : day);
  }
  // Asked on a Wednesday, "Freitag" is five days ago, and "Mittwoch" is today unless `isOver`
  // rules that out.
  return days(day > today || (isOver && day === today) ? addDays(day, -7) : day);
}

/** "Letzten Monats", "muajit të kaluar", "2025" */
const WHOLE =
  / (?:(?:dies|letzt|vorig|vergangen|nachst|kommend|laufend)\w* )?(?:monat|mois|muaj|jahr|(?:l )?annee|viti|20\d\d)/;

export function table({ read, today, y, m, written }: Asked): Period | null {
  const keys = Object.keys(PERIODS) as (keyof typeof PERIODS)[];
  const key = keys.find((each) => matchesAny(read, PERIODS[each]));
  // "Im Jahr 2024" is not this year.
  const isYear = !key || key === "year" || key === "lastYear" || key === "yearly";
  const [text = ""] = read;
  // Without a match `search` gives -1, and `partOf` then hands the period back whole.
  const inPart = (whole: Period) => partOf(whole, text, text.search(WHOLE));
  if (written && isYear) return inPart(yearOf(written));
  const monday = mondayOf(today);
  switch (key) {
    case undefined:
      return null;
    case "today":
      return { key, from: today, to: today };
    case "yesterday":
      return { key, from: addDays(today, -1), to: addDays(today, -1) };
    case "tomorrow":
      return { key, from: addDays(today, 1), to: addDays(today, 1) };
    case "dayBeforeYesterday":
      return days(addDays(today, -2));
    case "dayAfterTomorrow":
      return days(addDays(today, 2));
    case "week":
      return { key, from: monday, to: addDays(monday, 6) };
    case "lastWeek":
      return { key, from: addDays(monday, -7), to: addDays(monday, -1) };
    case "nextWeek":
      return { key, from: addDays(monday, 7), to: addDays(monday, 13) };
    case "month":
      // "Diesen Monat 2024", asked in March of another year, is March 2024.
      return inPart(written && written !== y ? monthOf(written, m) : { key, ...span(y, m) });
    case "lastMonth":
      return inPart(monthOf(y, m - 1));
    case "nextMonth":
      return inPart(monthOf(y, m + 1));
    case "year":
    case "yearly":
      return inPart(yearOf(y));
    case "lastYear":
      return inPart(yearOf(y - 1));
  }
}
