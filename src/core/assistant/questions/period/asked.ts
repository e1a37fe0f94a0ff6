// A text that may name a period, and the periods as they are made.

import { addDays, type ISODate, toISO } from "../../../base/dates.ts";
import { langOf } from "../../words/language.ts";
import { withoutAre } from "../../words/months.ts";
import { matchesAny, norm, readings, unbound } from "../../words/text.ts";
import { WEEKDAYS } from "../days.ts";
import { MONTHS, YEARS } from "./tables.ts";

/** Both days count. */
export type Period = { from: ISODate; to: ISODate } & (
  | { key: "today" | "yesterday" | "tomorrow" | "week" | "lastWeek" | "nextWeek" | "month" }
  | { key: "monthOf"; m: number; y: number }
  | { key: "yearOf"; y: number }
  /** One day or several, named by their dates. */
  | { key: "days" }
  /** One day and all behind it, as far as anything is planned. */
  | { key: "onward" }
);

/** Both what is written and the day on which it is. */
export interface Asked {
  text: string;
  read: readonly string[];
  today: ISODate;
  y: number;
  m: number;
  /** The year that stands in the text. */
  written: number | undefined;
  isAhead: boolean;
  /** Its day or month is called the last one. */
  isOver: boolean;
}

/** "Guten Morgen", "Frau Freitag", "les sept factures", "sa vjet" */
const NO_TIME =
  / guten morgen|(?<= (?:les|des|nos|mes|ces|aux|dernier\w*|prochain\w*)) sept(?= [a-z])| sa vjet(?= |$)| (?:herrn?|frau|familie|madame|monsieur|famille|zoti|zonja) [a-z]+/g;
/** "Julian", "Müller junior" and "Marzahn" only begin like a month. Names may have an Albanian ending. */
const NO_MONTH =
  / (?:(?:juli(?:an?|an[ae]|enn?e?|ett?e?|e|nda|ta)|august[ae])(?:[ens]|it|in|i|es|se|ve)?(?= |$)|(?:julius|junior|junik|augustin|augustus|marzahn)\w*|(?:mars|shkurt)(?!(?:i|it|in)?(?: |$))\w+)/g;
/** The German one is a place. */
const HERE = / hier(?= |$)/g;
const GERMAN = / (?:wer|wo|was|ich|ist|sind|arbeitet|arbeiten|gerade|alle) /;

/** "Le 1/9", "1/9-15/9" and "1/9/2026", but not "1/2 Tag" */
const SLASHED = new RegExp(
  `(?<![\\d.,/])(\\d{1,2})/(\\d)(?:${[
    "(?=/(?:20)?\\d\\d(?!\\d))",
    "(?=\\s?[-–]\\s?\\d{1,2}/\\d)",
    "(?<=(?<!\\p{L})(?:le|du|au|am|vom|zum|bis|seit|ab|m[eë]|prej|nga|deri) \\d{1,2}/\\d|/\\d{1,2}\\s?[-–]\\s?\\d{1,2}/\\d)(?![\\d/])",
  ].join("|")})`,
  "giu",
);

export function read(typed: string, today: ISODate, isAhead: boolean, year?: number): Asked {
  const text = withoutAre(typed).replace(SLASHED, "$1/0$2");
  const lang = langOf(text);
  const isGerman = lang ? lang === "de" : GERMAN.test(` ${norm(text)} `);
  // "D'octobre" names its month in the first one.
  const plain = unbound(text);
  const read = plain === text ? readings(text) : [...readings(plain), ...readings(text)];
  const all = read.map((reading) =>
    reading
      .replace(NO_TIME, "")
      .replace(NO_MONTH, "")
      .replace(isGerman ? HERE : "", ""),
  );
  const [y = 0, m = 0] = today.split("-").map(Number);
  const isOver = isLast(all);
  const figure = Number(/ (20\d\d)(?= |$)/.exec(all[0] ?? "")?.[1]) || undefined;
  const away = YEARS.find(([names]) => matchesAny(all, names))?.[1];
  const written = figure ?? (away === undefined ? year : y + away);
  return { text, read: all, today, y, m, written, isAhead: isAhead && !isOver, isOver };
}

/** "Letzten Freitag", "lundi dernier", "gushtin e kaluar", but not "die letzte Dezemberwoche" or "der letzte Freitag im Mai" */
const LAST =
  / (?:letzt|vorig|vergangen)\w* (?=(\w+)\b(?<!woche)(?! (?:im|des|vom) ))| (te \w+|\w+) (?:dernier|passe|precedent|(?:e|te|se) (?:kaluar|shkuar))/g;
const NAMED = [...WEEKDAYS, ...MONTHS].flat();
const isLast = (read: readonly string[]) =>
  read.some((text) =>
    [...text.matchAll(LAST)].some(([, next, before]) => matchesAny([` ${next ?? before}`], NAMED)),
  );

export const days = (from: ISODate, to = from): Period => ({ key: "days", from, to });
const A_YEAR = 365;
export const onward = (from: ISODate): Period => ({
  key: "onward",
  from,
  to: addDays(from, A_YEAR),
});
export const span = (y: number, m: number, count = 1) => ({
  from: toISO(new Date(y, m - 1, 1)),
  to: toISO(new Date(y, m - 1 + count, 0)),
});
export const yearOf = (y: number): Period => ({ key: "yearOf", y, ...span(y, 1, 12) });

/** `m` may lie outside of the year. */
export function monthOf(year: number, month: number): Period {
  const { from, to } = span(year, month);
  const [y = 0, m = 0] = from.split("-").map(Number);
  return { key: "monthOf", m, y, from, to };
}

/** For a month that was written without one. */
export function yearFor(m: number, { written, isAhead, ...now }: Asked): number {
  if (written) return written;
  if (isAhead) return m < now.m ? now.y + 1 : now.y;
  return m > now.m ? now.y - 1 : now.y;
}
