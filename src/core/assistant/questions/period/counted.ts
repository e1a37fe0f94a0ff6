// Periods that are counted from today: "die letzten 30 Tage", "vor 2 Monaten", "in zwei Wochen".

import { addDays, type ISODate, mondayOf, parseISO, toISO } from "../../../base/dates.ts";
import { type Asked, days, monthOf, type Period, yearOf } from "./asked.ts";

/**
 * Only the first reading is used. Half a year becomes six months here, since the patterns below
 * read just a number and a unit.
 */
const counted = ([text = ""]: readonly string[]) => text.replace(" halben jahr", " 6 monate");

/**
 * Days in one unit. Months (0) and years (-1) have no fixed length and go by the calendar, so 0 is
 * a real answer and must not be taken for "not found".
 */
const COUNTED = [
  [/^(?:tag|dite|jour)/, 1],
  [/^(?:woche|jave|semaine)/, 7],
  [/^(?:monat|muaj|mois)/, 0],
  [/^(?:jahr|vit|vjet|ans?$|annee)/, -1],
] as const;

/** "Die letzten 30 Tage", "14 ditet e ardhshme". */
export function count({ read, today }: Asked): Period | null {
  const text = counted(read);
  const found = / (\d{1,3}) (?:(?:letzt|vergang|nachst|kommend|dernier|prochain)\w* )?(\w+)/.exec(
    text,
  );
  const unit = COUNTED.find(([name]) => name.test(found?.[2] ?? ""));
  if (!found || !unit) return null;
  const isPast = / (?:letzt|vergang|dernier|fundit|e kaluar|(?:seit|depuis|prej|qe) \d)/.test(text);
  const isAhead = / (?:nachst|kommend|prochain|e ardhsh)/.test(text);
  // With neither direction, or with both, it is unclear which way to count.
  if (isPast === isAhead) return null;
  const n = Number(found[1]) * (isPast ? -1 : 1);
  // Today counts as one of the past days: on 10 March "die letzten 7 Tage" goes back to 3 March,
  // and the day added below makes it 4 to 10 March. Ahead, the 7 days come on top of today, up to
  // 17 March.
  const end =
    unit[1] > 0 ? addDays(today, n * unit[1]) : monthsLater(today, unit[1] < 0 ? 12 * n : n);
  return isPast ? days(addDays(end, 1), today) : days(today, end);
}

const AGO =
  / (?:(?:vor|d?il y a|para) (\d{1,2}|eine[mr]|une?|nje)|vorletzt\w*|l?avant derniere?) (\w+)/;
/** "Muajin e parakaluar" */
const LAST_BUT_ONE = / (\w+) (?:[ei]|te|se) para(?:kaluar|fundit)/;

/** "Vor 2 Monaten", "vor einem Jahr", "vorletzte Woche". */
export function ago({ read, today, y, m }: Asked): Period | null {
  const text = counted(read);
  const [, number, name = LAST_BUT_ONE.exec(text)?.[1] ?? ""] = AGO.exec(text) ?? [];
  // "Einem" and "une" are no figures and give NaN, hence 1. Without any number it was "vorletzt"
  // or its like, which is 2 back.
  const n = number ? Number(number) || 1 : 2;
  const unit = COUNTED.find(([unit]) => unit.test(name))?.[1];
  if (unit === undefined) return null;
  if (unit < 0) return yearOf(y - n);
  // `m - n` may be zero or less: two months before January is November of the year before, which
  // `monthOf` works out.
  if (unit === 0) return monthOf(y, m - n);
  if (unit === 1) return days(addDays(today, -n));
  // Weeks are whole ones from Monday to Sunday, whatever weekday today is, while days above give a
  // single date.
  const monday = addDays(mondayOf(today), -7 * n);
  return days(monday, addDays(monday, 6));
}

/** "In zwei Wochen", "übernächste Woche". */
export function ahead({ read, today, y, m }: Asked): Period | null {
  const [, number, name = ""] =
    / (?:(?:in|dans|pas|per) (\d{1,2}|eine[mr]|une?|nje)|ubernachst\w*) (\w+)/.exec(
      counted(read),
    ) ?? [];
  const n = number ? Number(number) || 1 : 2;
  const unit = COUNTED.find(([unit]) => unit.test(name))?.[1];
  if (unit === 0) return monthOf(y, m + n);
  if (unit === 1) return days(addDays(today, n));
  // Years end here too: none are counted ahead.
  if (unit !== 7) return null;
  const monday = addDays(mondayOf(today), 7 * n);
  return days(monday, addDays(monday, 6));
}

function monthsLater(day: ISODate, count: number): ISODate {
  const date = parseISO(day);
  // The Date constructor carries months over the year's end in both directions, so `count` may be
  // negative or above 12.
  return toISO(new Date(date.getFullYear(), date.getMonth() + count, date.getDate()));
}
