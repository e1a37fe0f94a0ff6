// Days and months that are named by their dates: "5.1.", "09/2026", "1. bis 15. September".

import { addDays, type ISODate, mondayOf, pad, parseISO, toISO } from "../../../base/dates.ts";
import { matches } from "../../words/text.ts";
import { type Asked, days, monthOf, type Period, read, yearFor } from "./asked.ts";
import { partOf } from "./parts.ts";
import { MONTHS } from "./tables.ts";

const WEEK_OF =
  / (?:(letzte|erste)\w? (?:\w{3,}woche(?= |$)|woche (?:im|des|vom) )|(derniere|premiere) semaine de |jav\w* [es]e? (fundit|pare) )/;

/** "Die letzte Februarwoche" */
export function weekOf(asked: Asked): Period | null {
  const [found] = monthsIn(asked);
  // Each wording has its own group and only one of them is filled, so the first that isn't empty
  // is the word for "first" or "last".
  const said = WEEK_OF.exec(asked.read[0] ?? "")
    ?.slice(1)
    .find(Boolean);
  if (!found || !said) return null;
  const { from, to } = monthOf(yearFor(found.m, asked), found.m);
  const isLast = ["letzte", "derniere", "fundit"].includes(said);
  // The week is cut at the edge of the month: the last one of February 2026 runs from Monday 23 to
  // Saturday 28, not on to Sunday 1 March.
  return isLast ? days(mondayOf(to), to) : days(from, addDays(mondayOf(from), 6));
}

/**
 * A date with dots needs the second dot, which keeps "09.2026" out. One with a slash needs two
 * digits for the month, which is why `read` turns "1/9" into "1/09" beforehand.
 */
const DATE =
  /(?<![\d.,/])(\d{1,2})(?:\.\s?(\d{1,2})\.|\/(\d\d)(?:\/|(?!\d)))(?:\s?(20\d\d)|(\d\d))?(?!\d)/g;

/** "5.1.", "05.01.2027", "05/01". */
function datesIn(asked: Asked): Period[] {
  return [...asked.text.matchAll(DATE)].flatMap(([, day, m, month, year, short]) => {
    // "27" is read as 2027. With no year beside the date, NaN gives way to the year found
    // elsewhere in the text, if there is one.
    const written = Number(year ?? (short && `20${short}`)) || asked.written;
    return dayOf(Number(day), Number(m ?? month), { ...asked, written }) ?? [];
  });
}

export function dates(asked: Asked): Period | null {
  const [first, last] = datesIn(asked);
  // From here on dates are compared as strings, which works because ISO dates sort by time. A
  // third date is ignored.
  if (!first) return null;
  if (!last) return untilDate(first, asked);
  // Asked on 5 January, "28.12. bis 8.1." has begun.
  if (asked.isAhead && last.to < first.from && last.to >= asked.today && !asked.written) {
    // Both dates were given the current year, so it is the start that moves back by one.
    return days(`${Number(first.from.slice(0, 4)) - 1}${first.from.slice(4)}`, last.to);
  }
  // "1.12.2025 bis 15.1." ends in the next year.
  const y = Number(last.to.slice(0, 4)) + (last.to < first.from ? 1 : 0);
  return days(first.from, `${y}${last.to.slice(4)}`);
}

/** "5. bis 9.10.", "28. bis 3.10." */
function untilDate({ to }: Period, asked: Asked): Period | null {
  const day = Number(DAY_UNTIL.exec(asked.text)?.[1]);
  // "28. bis 3.10." has a start above its end, so it lies in the month before: 28 September. In
  // January that is month 0, which `monthOf` takes as December of the year before.
  const [y = 0, m = 0, last = 0] = to.split("-").map(Number);
  if (!day) return null;
  const { from } = monthOf(y, day > last ? m - 1 : m);
  const start = `${from.slice(0, -2)}${pad(day)}`;
  // A start that its month doesn't have, as in "31. bis 3.10.", doesn't come back the same and
  // gives no period.
  return toISO(parseISO(start)) === start ? days(start, to) : null;
}
const DAY_UNTIL =
  /(?<![\d.,/])(\d{1,2})(?:\.|er)? (?:bis|au|deri|und|et|dhe|edhe)(?: (?:zum|dem|den|m[eë]|n[eë]|le))* \d{1,2}[./]\d/iu;

/** "09/2026" is a month. */
export function date(asked: Asked): Period | null {
  // The lookbehind keeps out numbers that belong to something else, such as the week in "KW
  // 12/2026".
  const [, m, y] = /(?<![\d.,/]|kw ?|\b[qths])(\d{1,2})[./](20\d\d)(?!\d)/i.exec(asked.text) ?? [];
  return m && Number(m) <= 12 ? monthOf(Number(y), Number(m)) : (datesIn(asked)[0] ?? null);
}

/**
 * It has a 29 February, so a day that is too high even here is missing in every year.
 */
const LEAP_YEAR = 2024;

/** "31.11.2026", "31 novembre": a day that its month doesn't have, as dates are written. */
export function noSuchDay(text: string, today: ISODate): string | null {
  const asked = read(text, today, false);
  const written = [...asked.text.matchAll(DATE)].map(([, day, m, month, year, short]) => ({
    ...{ day: Number(day), m: Number(m ?? month) },
    y: Number(year ?? (short && `20${short}`)) || undefined,
  }));
  // These leave the year open, so the loop below puts in the one written in the text.
  const named = monthsIn(asked).map(({ m, day }) => ({ day, m, y: undefined }));
  const lastOf = (y: number, m: number) => Number(monthOf(y, m).to.slice(-2));
  for (const { day, m, y = asked.written } of [...written, ...named]) {
    const year = y ?? yearFor(m, asked);
    // Day 32 or month 13 is taken for no date at all rather than a wrong one. A month named
    // without a day has NaN here and fails the comparison too.
    if (!(m >= 1 && m <= 12 && day <= 31 && day > lastOf(year, m))) continue;
    // Only 29 February depends on the year.
    return `${pad(day)}.${pad(m)}.${day > lastOf(LEAP_YEAR, m) ? (y ?? "") : year}`;
  }
  return null;
}

function dayOf(day: number, m: number, asked: Asked): Period | null {
  const y = yearFor(m, asked);
  const iso = `${y}-${pad(m)}-${pad(day)}`;
  // Date turns 31 February into a day in March, so the text differs from `iso` and the day is
  // refused.
  return toISO(new Date(y, m - 1, day)) === iso ? days(iso) : null;
}

/**
 * A name marked with "=" must be a whole word, the others may be just its beginning. The blank
 * asked for behind it is the reason why `monthsIn` adds one to the end of the text.
 */
const NAMES = MONTHS.map(
  (names) =>
    new RegExp(` (${names.map((name) => name.replace(/^=(.*)/, "$1(?= )")).join("|")})`, "g"),
);

interface Named {
  m: number;
  /** As they stand beside it: "5. Februar", "Februar 2026". */
  day: number;
  /**
   * NaN where none stands there, as with `day`, so both can be tested as false.
   */
  year: number;
  /**
   * Where the blank before the name stands in the first reading, or -1 if only another reading has
   * the month.
   */
  at: number;
}

/** Those that are named, in the order of the text. */
export function monthsIn({ read }: Asked): readonly Named[] {
  const text = `${read[0] ?? ""} `;
  return MONTHS.flatMap((names, i) => {
    const found = [...text.matchAll(NAMES[i] as RegExp)].map(({ index }) => index);
    // A month missing from the first reading may still be in another. It then has no place, day or
    // year, and sorts before the rest.
    const isRead = found.length > 0 || names.some((name) => matches(read, name));
    return (isRead && found.length === 0 ? [-1] : found).map((at) => ({
      ...{ m: i + 1, at },
      day: Number(/ (\d{1,2})(?:er)?(?: te)?$/.exec(text.slice(0, Math.max(at, 0)))?.[1]),
      year: Number(/^ (?:im )?\S+ (20\d\d) /.exec(text.slice(at))?.[1]),
    }));
  }).sort((a, b) => a.at - b.at);
}

const BETWEEN = / (?:zwischen|entre|mes|midis|ndermjet) /;

/** All from the first to the last. Only "November bis Januar" goes over the new year. */
export function months(asked: Asked): Period | null {
  const all = monthsIn(asked);
  const [text = ""] = asked.read;
  const isOverNewYear = all.length === 2 && all[0]?.m === 12 && all[1]?.m === 1;
  // "Luan a fait en septembre et en août" names no span.
  const between = text.slice(all[0]?.at, all.at(-1)?.at);
  const isBetween = BETWEEN.test(text.slice(0, (all[0]?.at ?? 0) + 1));
  // Two months merely listed are no span unless they are December and January, in this order.
  const isSpan = isOverNewYear || isBetween || / (?:bis|a|au|jusqu\w*|deri)(?= |$)/.test(between);
  // Listed months are put in order of time, so "septembre et août" runs from August to September.
  // A span keeps the order of the text, since that tells whether it crosses the new year.
  const inOrder = isSpan ? all : all.toSorted((a, b) => a.year - b.year || a.m - b.m);
  const [first, last] = [inOrder[0], inOrder.at(-1)];
  if (!first || !last || first === last) return null;
  const over = Number(first.m > last.m);
  // Asked in March 2026 about the past, "November bis Januar" ends in January 2026, and `over`
  // puts its start in 2025. If only the first month has a year, the end is counted from that.
  const year = last.year || first.year + over || yearFor(last.m, asked);
  // "5. Februar bis 9. März"
  const ofMonth = ({ m, day, at }: Named, written: number) =>
    (day && dayOf(day, m, { ...asked, written })) ||
    partOf(monthOf(written, m), isBetween ? "" : text, at);
  const start = ofMonth(first, first.year || year - over);
  const end = ofMonth(last, year);
  // "Im September, also September" names one.
  return start.from === end.from ? null : days(start.from, end.to);
}

/** "1. bis 15. September" */
export function daysOfMonth(asked: Asked): Period | null {
  const [first, ...others] = monthsIn(asked);
  // Several months are left to `months`.
  if (!first || others.length > 0) return null;
  const from = FIRST_DAY.exec((asked.read[0] ?? "").slice(0, Math.max(first.at, 0)))?.[1];
  // For "1. bis 15. September" these are 1 and 15, the second read by `monthsIn` right before the
  // name. A missing number or a day that doesn't exist leaves one of them empty, and there is no
  // period.
  const [start, end] = [Number(from), first.day].map((day) => day && dayOf(day, first.m, asked));
  return start && end ? days(start.from, end.to) : null;
}
const FIRST_DAY =
  / (\d{1,2})(?:er)? (?:bis|au|deri|und|et|dhe|edhe)(?: (?:zum|dem|den|me|ne|le))* \d{1,2}(?:er)?(?: te)?$/;

/** A month, or a day of it. */
export function month(asked: Asked): Period | null {
  const [first] = monthsIn(asked);
  if (!first) return null;
  const { m, day, at } = first;
  const whole = monthOf(yearFor(m, asked), m);
  // A day that the month doesn't have is dropped here, and the answer is built from the whole
  // month. `noSuchDay` is what reports such a day.
  return (day && dayOf(day, m, asked)) || partOf(whole, asked.read[0] ?? "", at);
}
