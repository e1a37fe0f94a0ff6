// The period that a question asks for: "gestern", "muajin e kaluar", "mars 2024", "am 5.1.".

import { addDays, type ISODate, mondayOf, pad, parseISO, todayISO, toISO } from "../base/dates.ts";
import { matches, matchesAny, readings, stems } from "./text.ts";

/** Both days count. */
export type Period = { from: ISODate; to: ISODate } & (
  | { key: "today" | "yesterday" | "tomorrow" | "week" | "lastWeek" | "nextWeek" | "month" }
  | { key: "monthOf"; m: number; y: number }
  | { key: "yearOf"; y: number }
  /** One day or several, named by their dates. */
  | { key: "days" }
);

export const MONTHS = [
  "janar, januar, im jan, ende jan, anfang jan, jan 20, janvier, =janner, =jaenner",
  "shkurt, februar, =feb, fevrier",
  "mars, marz, maerz",
  "prill, april, =apr, avril",
  "=maj, majin, majit, =mai",
  "qershor, juni, =jun, juin",
  "korrik, juli, =jul, juillet",
  "gusht, august, =aug, aout",
  "shtator, september, =sep, =sept, septembre",
  "tetor, oktober, =okt, octobre",
  "nentor, november, =nov, novembre",
  "dhjetor, dezember, =dez, decembre",
].map(stems);

/** From Monday on. */
export const WEEKDAYS = [
  "montag, te hene, e hene, lundi",
  "dienstag, te marte, e marte, mardi",
  "mittwoch, te merkure, e merkure, mercredi",
  "donnerstag, te enjte, e enjte, jeudi",
  "freitag, te premte, e premte, vendredi",
  "samstag, sonnabend, te shtune, e shtune, samedi",
  "sonntag, te diel, e diel, dimanche",
].map(stems);

/** In this order: "letzte Woche" holds "Woche" too. */
export const PERIODS = {
  lastWeek: stems(`
    javen e kaluar, javes se kaluar, jave e kaluar, java e kaluar, javen qe kaloi, letzte woche, letzten woche,
    letzter woche, vorige woche, vergangene woche, vorwoche, semaine derniere, semaine passee`),
  nextWeek: stems(`
    javen tjeter, javen e ardhshme, javes tjeter, java tjeter, nachste woche, nachsten woche, nachster woche,
    kommende woche, kommenden woche, semaine prochaine`),
  week: stems(`
    kete jave, kesaj jave, kjo jave, diese woche, dieser woche, cette semaine, =javen, =javes, =woche, =semaine`),
  lastMonth: stems(`
    muajin e kaluar, muajit te kaluar, muaji i kaluar, muajin qe kaloi, letzten monat, letzter monat,
    letztem monat, vorigen monat, vergangenen monat, vormonat, mois dernier, mois passe`),
  nextMonth: stems(`
    muajin tjeter, muajin e ardhshem, muajit tjeter, nachsten monat, nachster monat, kommenden monat,
    mois prochain`),
  month: stems(`
    kete muaj, ketij muaji, ky muaj, =muajin, diesen monat, dieser monat, diesem monat, dieses monats, im monat,
    =ce mois`),
  lastYear: stems(`
    vitin e kaluar, vitit te kaluar, viti i kaluar, =vjet, letztes jahr, letzten jahr, letzten jahres, voriges jahr,
    vergangenes jahr, vorjahr, annee derniere, annee passee, lannee derniere, lannee passee, lan dernier, lan passe,
    an dernier, an passe`),
  year: stems(`
    kete vit, ketij viti, ky vit, =vitin, =sivjet, dieses jahr, diesem jahr, dieses jahres, heuer, im jahr,
    cette annee, =cet an, de lannee`),
  dayAfterTomorrow: stems("pasneser, ubermorgen, apres demain"),
  dayBeforeYesterday: stems("pardje, vorgestern, avant hier"),
  today: stems(`
    =sot, =sod, heute, =heut, aujourdhui, aujourd, jetzt, =tani, =tash, maintenant`),
  yesterday: stems("=dje, gestern, =hier"),
  tomorrow: stems("=neser, =morgen, demain"),
};

/** Both what is written and the day on which it is. */
interface Asked {
  text: string;
  read: readonly string[];
  today: ISODate;
  y: number;
  m: number;
  /** The year that stands in the text. */
  written: number | undefined;
  isAhead: boolean;
}

/**
 * `isAhead`: for appointments and plans. "Februar" is then the coming one and "Montag" the next one, where a question
 * for revenue means those that were.
 */
export function period(text: string, today = todayISO(), isAhead = false): Period | null {
  const read = readings(text).map((reading) => reading.replace(" guten morgen", ""));
  const [y = 0, m = 0] = today.split("-").map(Number);
  const written = Number(/ (20\d\d)(?= |$)/.exec(read[0] ?? "")?.[1]) || undefined;
  const asked = { text, read, today, y, m, written, isAhead };
  return (
    date(asked) ?? months(asked) ?? quarter(asked) ?? count(asked) ?? weekday(asked) ?? table(asked)
  );
}

const days = (from: ISODate, to = from): Period => ({ key: "days", from, to });
const span = (y: number, m: number, count = 1) => ({
  from: toISO(new Date(y, m - 1, 1)),
  to: toISO(new Date(y, m - 1 + count, 0)),
});
const monthOf = (y: number, m: number): Period => ({ key: "monthOf", m, y, ...span(y, m) });
const yearOf = (y: number): Period => ({ key: "yearOf", y, ...span(y, 1, 12) });

/** For a month that was written without one. */
function yearFor(m: number, { written, isAhead, ...now }: Asked): number {
  if (written) return written;
  if (isAhead) return m < now.m ? now.y + 1 : now.y;
  return m > now.m ? now.y - 1 : now.y;
}

/** "5.1.", "05.01.2027", "05/01". */
function date(asked: Asked): Period | null {
  const found =
    /(?<![\d.,/])(\d{1,2})(?:\.\s?(\d{1,2})\.|\/(\d\d)(?:\/|(?!\d)))\s?(?:20\d\d)?(?!\d)/.exec(
      asked.text,
    );
  return found ? dayOf(Number(found[1]), Number(found[2] ?? found[3]), asked) : null;
}

function dayOf(day: number, m: number, asked: Asked): Period | null {
  const y = yearFor(m, asked);
  const iso = `${y}-${pad(m)}-${pad(day)}`;
  return toISO(new Date(y, m - 1, day)) === iso ? days(iso) : null;
}

/** One month, a day of it, or all from the first to the last that is named. */
function months(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const named = MONTHS.flatMap((names, i) => {
    const stem = names.find((name) => matches(asked.read, name))?.replace("=", "");
    return stem ? { m: i + 1, stem, at: text.indexOf(` ${stem}`) } : [];
  }).sort((a, b) => a.at - b.at);
  const [first] = named;
  const last = named.at(-1);
  if (!first || !last) return null;
  if (first !== last) {
    const to = monthOf(yearFor(last.m, asked), last.m);
    const y = Number(to.to.slice(0, 4)) - (first.m > last.m ? 1 : 0);
    return days(monthOf(y, first.m).from, to.to);
  }
  const day = new RegExp(` (\\d{1,2})(?:er)? ${first.stem}`).exec(text)?.[1];
  return (day && dayOf(Number(day), first.m, asked)) || monthOf(yearFor(first.m, asked), first.m);
}

/** "3. Quartal 2025", "Q1", "letztes Quartal". */
function quarter(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const name = "(?:quartal|trimestre|tremujor)";
  const found = new RegExp(` (?:[qt]([1-4])(?= |$)|([1-4])\\w{0,3} ${name}|.*${name})`).exec(text);
  if (!found) return null;
  const number = Number(found[1] ?? found[2]);
  const isLast =
    / (?:letzt|vorig|vergangen)\w* quartal| trimestre (?:dernier|passe)| (?:e|i|te) kaluar/.test(
      text,
    );
  const first = number ? number * 3 - 2 : asked.m - ((asked.m - 1) % 3) - (isLast ? 3 : 0);
  const { from, to } = span(number ? yearFor(first, asked) : asked.y, first, 3);
  return days(from, to);
}

const COUNTED = [
  [/^(?:tag|dite|jour)/, 1],
  [/^(?:woche|jave|semaine)/, 7],
  [/^(?:monat|muaj|mois)/, 0],
] as const;

/** "Die letzten 30 Tage", "14 ditet e ardhshme". */
function count({ read: [text = ""], today }: Asked): Period | null {
  const found = / (\d{1,3}) (?:(?:letzt|vergang|nachst|kommend|dernier|prochain)\w* )?(\w+)/.exec(
    text,
  );
  const unit = COUNTED.find(([name]) => name.test(found?.[2] ?? ""));
  if (!found || !unit) return null;
  const isPast = / (?:letzt|vergang|dernier|fundit|e kaluar)/.test(text);
  const isAhead = / (?:nachst|kommend|prochain|e ardhsh)/.test(text);
  if (isPast === isAhead) return null;
  const n = Number(found[1]) * (isPast ? -1 : 1);
  const end = unit[1] ? addDays(today, n * unit[1]) : monthsLater(today, n);
  return isPast ? days(addDays(end, 1), today) : days(today, end);
}

function monthsLater(day: ISODate, count: number): ISODate {
  const date = parseISO(day);
  return toISO(new Date(date.getFullYear(), date.getMonth() + count, date.getDate()));
}

function weekday(asked: Asked): Period | null {
  const { read, today, isAhead } = asked;
  const at = WEEKDAYS.findIndex((names) => matchesAny(read, names));
  if (at < 0) return null;
  const week = table(asked);
  if (week?.key === "lastWeek" || week?.key === "nextWeek") return days(addDays(week.from, at));
  const day = addDays(mondayOf(today), at);
  if (isAhead) return days(day < today ? addDays(day, 7) : day);
  return days(day > today ? addDays(day, -7) : day);
}

function table({ read, today, y, m, written }: Asked): Period | null {
  const keys = Object.keys(PERIODS) as (keyof typeof PERIODS)[];
  const key = keys.find((each) => matchesAny(read, PERIODS[each]));
  // "Im Jahr 2024" is not this year.
  if (written && (!key || key === "year" || key === "lastYear")) return yearOf(written);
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
      return { key, ...span(y, m) };
    case "lastMonth":
      return m === 1 ? monthOf(y - 1, 12) : monthOf(y, m - 1);
    case "nextMonth":
      return m === 12 ? monthOf(y + 1, 1) : monthOf(y, m + 1);
    case "year":
      return yearOf(y);
    case "lastYear":
      return yearOf(y - 1);
  }
}
