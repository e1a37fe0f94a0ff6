// Days and months that are named by their dates: "5.1.", "09/2026", "1. bis 15. September".

import { addDays, type ISODate, mondayOf, pad, toISO } from "../../../base/dates.ts";
import { matches } from "../../words/text.ts";
import { type Asked, days, monthOf, type Period, read, yearFor } from "./asked.ts";
import { MONTHS } from "./tables.ts";

const WEEK_OF =
  / (?:(letzte|erste)\w? (?:\w{3,}woche(?= |$)|woche (?:im|des|vom) )|(derniere|premiere) semaine de |jav\w* [es]e? (fundit|pare) )/;

/** "Die letzte Februarwoche" */
export function weekOf(asked: Asked): Period | null {
  const [found] = monthsIn(asked);
  const said = WEEK_OF.exec(asked.read[0] ?? "")
    ?.slice(1)
    .find(Boolean);
  if (!found || !said) return null;
  const { from, to } = monthOf(yearFor(found.m, asked), found.m);
  const isLast = ["letzte", "derniere", "fundit"].includes(said);
  return isLast ? days(mondayOf(to), to) : days(from, addDays(mondayOf(from), 6));
}

const DATE =
  /(?<![\d.,/])(\d{1,2})(?:\.\s?(\d{1,2})\.|\/(\d\d)(?:\/|(?!\d)))(?:\s?(20\d\d)|(\d\d))?(?!\d)/g;

/** "5.1.", "05.01.2027", "05/01". */
function datesIn(asked: Asked): Period[] {
  return [...asked.text.matchAll(DATE)].flatMap(([, day, m, month, year, short]) => {
    const written = Number(year ?? (short && `20${short}`)) || asked.written;
    return dayOf(Number(day), Number(m ?? month), { ...asked, written }) ?? [];
  });
}

export function dates(asked: Asked): Period | null {
  const [first, last] = datesIn(asked);
  if (!first || !last) return null;
  // Asked on 5 January, "28.12. bis 8.1." has begun.
  if (asked.isAhead && last.to < first.from && last.to >= asked.today && !asked.written) {
    return days(`${Number(first.from.slice(0, 4)) - 1}${first.from.slice(4)}`, last.to);
  }
  // "1.12.2025 bis 15.1." ends in the next year.
  const y = Number(last.to.slice(0, 4)) + (last.to < first.from ? 1 : 0);
  return days(first.from, `${y}${last.to.slice(4)}`);
}

/** "09/2026" is a month. */
export function date(asked: Asked): Period | null {
  const [, m, y] = /(?<![\d.,/]|kw ?|\b[qths])(\d{1,2})[./](20\d\d)(?!\d)/i.exec(asked.text) ?? [];
  return m && Number(m) <= 12 ? monthOf(Number(y), Number(m)) : (datesIn(asked)[0] ?? null);
}

const LEAP_YEAR = 2024;

/** "31.11.2026", "31 novembre": a day that its month doesn't have, as dates are written. */
export function noSuchDay(text: string, today: ISODate): string | null {
  const asked = read(text, today, false);
  const written = [...asked.text.matchAll(DATE)].map(([, day, m, month, year, short]) => ({
    ...{ day: Number(day), m: Number(m ?? month) },
    y: Number(year ?? (short && `20${short}`)) || undefined,
  }));
  const named = monthsIn(asked).map(({ m, stem }) => {
    const day = new RegExp(` (\\d{1,2})(?:er)? ${stem}`).exec(asked.read[0] ?? "")?.[1];
    return { day: Number(day), m, y: undefined };
  });
  const lastOf = (y: number, m: number) => Number(monthOf(y, m).to.slice(-2));
  for (const { day, m, y = asked.written } of [...written, ...named]) {
    const year = y ?? yearFor(m, asked);
    if (!(m >= 1 && m <= 12 && day <= 31 && day > lastOf(year, m))) continue;
    // Only 29 February depends on the year.
    return `${pad(day)}.${pad(m)}.${day > lastOf(LEAP_YEAR, m) ? (y ?? "") : year}`;
  }
  return null;
}

function dayOf(day: number, m: number, asked: Asked): Period | null {
  const y = yearFor(m, asked);
  const iso = `${y}-${pad(m)}-${pad(day)}`;
  return toISO(new Date(y, m - 1, day)) === iso ? days(iso) : null;
}

/** Those that are named, in the order of the text. */
export function monthsIn({ read }: Asked) {
  const [text = ""] = read;
  return MONTHS.flatMap((names, i) => {
    const stem = names.find((name) => matches(read, name))?.replace("=", "");
    return stem ? { m: i + 1, stem, at: text.indexOf(` ${stem}`) } : [];
  }).sort((a, b) => a.at - b.at);
}

/** All from the first to the last. Only "November bis Januar" goes over the new year. */
export function months(asked: Asked): Period | null {
  const all = monthsIn(asked);
  const [text = ""] = asked.read;
  const isOverNewYear = all.length === 2 && all[0]?.m === 12 && all[1]?.m === 1;
  // "Luan a fait en septembre et en août" names no span.
  const between = text.slice(all[0]?.at, all.at(-1)?.at);
  const isSpan = isOverNewYear || / (?:bis|a|au|jusqu\w*|deri)(?= |$)/.test(between);
  const inOrder = isSpan ? all : all.toSorted((a, b) => a.m - b.m);
  const [first, last] = [inOrder[0], inOrder.at(-1)];
  if (!first || !last || first === last) return null;
  const yearAt = ({ stem }: typeof last) =>
    Number(new RegExp(` ${stem}\\w* (20\\d\\d)(?= |$)`).exec(text)?.[1]);
  const over = Number(first.m > last.m);
  const year = yearAt(last) || yearAt(first) + over || yearFor(last.m, asked);
  // "5. Februar bis 9. März"
  const ofMonth = ({ m, stem }: typeof last, written: number) => {
    const day = new RegExp(` (\\d{1,2})(?:er)? ${stem}`).exec(text)?.[1];
    return (day && dayOf(Number(day), m, { ...asked, written })) || monthOf(written, m);
  };
  return days(ofMonth(first, yearAt(first) || year - over).from, ofMonth(last, year).to);
}

/** "1. bis 15. September" */
export function daysOfMonth(asked: Asked): Period | null {
  const [first, ...others] = monthsIn(asked);
  if (!first || others.length > 0) return null;
  const { m, stem } = first;
  const [, from, to] =
    new RegExp(
      ` (\\d{1,2})(?:er)? (?:bis|au|deri|und|et)(?: zum| me| ne| le)? (\\d{1,2})(?:er)? ${stem}`,
    ).exec(asked.read[0] ?? "") ?? [];
  const [start, end] = [from, to].map((day) => day && dayOf(Number(day), m, asked));
  return start && end ? days(start.from, end.to) : null;
}

/** A month, or a day of it. */
export function month(asked: Asked): Period | null {
  const [first] = monthsIn(asked);
  if (!first) return null;
  const { m, stem } = first;
  const day = new RegExp(` (\\d{1,2})(?:er)? ${stem}`).exec(asked.read[0] ?? "")?.[1];
  return (day && dayOf(Number(day), m, asked)) || monthOf(yearFor(m, asked), m);
}
