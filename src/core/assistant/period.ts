// The period that a question asks for: "gestern", "muajin e kaluar", "mars 2024", "am 5.1.".

import { addDays, type ISODate, mondayOf, pad, parseISO, todayISO, toISO } from "../base/dates.ts";
import { compare } from "../base/text.ts";
import { holidays } from "../staff/payroll.ts";
import { numberedDay, WEEKDAYS } from "./days.ts";
import { langOf } from "./letter.ts";
import { matches, matchesAny, norm, readings, stems } from "./text.ts";

/** Both days count. */
export type Period = { from: ISODate; to: ISODate } & (
  | { key: "today" | "yesterday" | "tomorrow" | "week" | "lastWeek" | "nextWeek" | "month" }
  | { key: "monthOf"; m: number; y: number }
  | { key: "yearOf"; y: number }
  /** One day or several, named by their dates. */
  | { key: "days" }
);

/** Also as the program shortens them. "Jan", "mar" and "tet" are Albanian words: they need company. */
export const MONTHS = [
  "janar, januar, =im jan, =umsatz jan, =stunden jan, =rechnungen jan, =ca jan, =ende jan, =anfang jan, jan 202, janv, =janner, =jaenner",
  "shkurt, shk 202, =oret shk, februar, =feb, =fev, fevr",
  "mars, marz, maerz, =im mar, =umsatz mar, =stunden mar, =rechnungen mar, =ende mar, =anfang mar, =bis mar, mar 202",
  "prill, pri 202, april, =apr, =avr, avril",
  "=maj, majin, majit, =mai",
  "qershor, qer 202, juni, =jun, juin",
  "korrik, kor 202, juli, =jul, =juil, juillet",
  "gusht, gus 202, august, =aug, aout",
  "shtator, sht 202, september, =sep, =sept, septembre",
  "tetor, tet 202, oktober, =okt, =oct, octobre",
  "nentor, nen 202, november, =nov, novembre",
  "dhjetor, dhj 202, dezember, =dez, =dec, decembre",
].map(stems);

/** In this order: "letzte Woche" holds "Woche" too. */
export const PERIODS = {
  lastWeek: stems(`
    javen e kaluar, javes se kaluar, jave e kaluar, java e kaluar, javen qe kaloi, letzte woche, letzten woche,
    letzter woche, vorige woche, vorigen woche, vergangene woche, vergangenen woche, vorwoche,
    javen e shkuar, javes se shkuar, javen e fundit, semaine derniere, semaine passee, semaine precedente`),
  nextWeek: stems(`
    javen tjeter, javen e ardhshme, javes tjeter, java tjeter, nachste woche, nachsten woche, nachster woche,
    kommende woche, kommenden woche, semaine prochaine`),
  week: stems(`
    kete jave, kesaj jave, kjo jave, diese woche, dieser woche, laufende woche, laufenden woche, cette semaine,
    semaine en cours, =javen, =javes, =woche, =semaine`),
  lastMonth: stems(`
    muajin e kaluar, muajit te kaluar, muaji i kaluar, muajin qe kaloi, letzten monat, letzter monat,
    letztem monat, vorigen monat, vergangenen monat, vormonat, muajin e shkuar, muajit te shkuar, muajin e fundit, mois dernier, mois passe,
    mois precedent`),
  nextMonth: stems(`
    muajin tjeter, muajin e ardhshem, muajit tjeter, nachsten monat, nachster monat, kommenden monat,
    mois prochain`),
  month: stems(`
    kete muaj, ketij muaji, ky muaj, =muajin, diesen monat, dieser monat, diesem monat, dieses monats, laufenden monat, mois en cours, des monats, monatsende, im monat, fin du mois, fund te muajit, fund muajit,
    =ce mois`),
  lastYear: stems(`
    vitin e kaluar, vitit te kaluar, viti i kaluar, =vjet, letztes jahr, letzten jahr, letzten jahres, voriges jahr,
    vorigen jahr, vergangenes jahr, vergangenen jahr, vorjahr, vitin e shkuar, vitit te shkuar, vitin e fundit, annee precedente, annee derniere, annee passee, lannee derniere, lannee passee, lan dernier, lan passe,
    an dernier, an passe`),
  year: stems(`
    kete vit, ketij viti, ky vit, =vitin, =sivjet, dieses jahr, diesem jahr, dieses jahres, laufendes jahr, laufenden jahr, heuer, im jahr,
    jahresbeginn, jahresanfang, fillimit te vitit, fillimi i vitit,
    cette annee, =cet an, de lannee, annee en cours`),
  dayAfterTomorrow: stems("pasneser, ubermorgen, apres demain"),
  dayBeforeYesterday: stems("pardje, vorgestern, avant hier"),
  today: stems(`
    =sot, =sod, =sotem, sotm, heute, heutig, =heut, aujourdhui, aujourd, jetzt, =tani, =tash, maintenant`),
  yesterday: stems("=dje, djesh, gestern, =hier"),
  tomorrow: stems("=neser, neserm, =morgen, morgig, demain"),
};

/** How far away a year is that is named. */
const YEARS: readonly (readonly [readonly string[], number])[] = [
  [stems("vorletztes jahr, vorletzten jahr, vorletztem jahr, avant derniere annee"), -2],
  [PERIODS.lastYear, -1],
  [
    stems(`
      nachstes jahr, nachsten jahr, nachstem jahr, kommendes jahr, kommenden jahr, vitin tjeter, vitin e ardhshem,
      viti tjeter, annee prochaine, lannee prochaine, an prochain`),
    1,
  ],
  [PERIODS.year, 0],
];

/** Both what is written and the day on which it is. */
interface Asked {
  /**
   * As it was given to `read`, with its dots and slashes: dates such as "5.1." are looked for
   * here, because the readings are matched by words.
   */
  text: string;
  read: readonly string[];
  /**
   * The day from which "gestern", "diese Woche" and a missing year are reckoned.
   */
  today: ISODate;
  y: number;
  /**
   * Counted from 1, like the months in `MONTHS` and in `span`, not from 0 as `Date` has them.
   */
  m: number;
  /** The year that stands in the text. */
  written: number | undefined;
  /**
   * Turns the choice of a missing year, and of the weekday or weekend: forward if true, back if
   * false.
   */
  isAhead: boolean;
}

/** "1.-15. Februar", "du 4 au 8", "prej 4 deri 8" */
const SPAN = /(?<=\d\.)\s?[-–]\s?(?=\d)|(?<=\b(?:du|prej|nga) \d{1,2}(?:er)?) (?:au|deri) (?=\d)/gi;

/** "Vor Freitag", but not "vor zwei Wochen" */
const BY_DAY = [
  [
    /(?<!\p{L})vor(?= (?:(?:dem|nächstem|nächsten|kommendem) )?(?:\p{L}+tag|mittwoch|\d{1,2}\.)(?!\p{L}))/giu,
    "bis",
  ],
  [
    /(?<!\p{L})para(?= (?:t[eë] (?:h[eë]n|mart|m[eë]rkur|enjt|premt|shtun|diel)\p{L}*|dat[eë]s))/giu,
    "deri",
  ],
] as const;

/** "Unter 2000 Euro" names no year. */
const SUM =
  /(?<!\p{L})(?:über|unter|mehr als|weniger als|plus de|moins de|mbi|nën|nen|se) 20\d\d(?!\d|\s*(?:und|et|dhe))|(?<!\d)20\d\d ?(?:€|euros?|eur|chf|franken|francs?|km|stunden|heures?)(?!\p{L})/giu;

/**
 * `isAhead`: for appointments and plans. "Februar" is then the coming one and "Montag" the next one, where a question
 * for revenue means those that were.
 */
export function period(text: string, today = todayISO(), isAhead = false): Period | null {
  // "Vor Freitag" becomes "bis Freitag", so that `until` finds it.
  const plain = BY_DAY.reduce((said, [by, until]) => said.replace(by, until), text);
  // Sums go first, or "unter 2000 Euro" would give the year 2000. Then a dash becomes a word:
  // "1.-15. Februar" is read as "1. bis zum 15. Februar", which `daysOfMonth` understands.
  const asked = read(plain.replace(SUM, " ").replace(SPAN, " bis zum "), today, isAhead);
  // The first reading that finds something wins, so spans come before single times. `named` stops
  // at the first date, and "5.1. bis 9.1." would be the 5th alone if it were asked before `dates`.
  return (
    dates(asked) ??
    daysOfMonth(asked) ??
    weekOf(asked) ??
    months(asked) ??
    years(asked) ??
    both(asked) ??
    until(asked) ??
    since(asked) ??
    named(asked)
  );
}

/** "Guten Morgen" and "Frau Freitag" */
const NO_TIME = / guten morgen| (?:herrn?|frau|familie|madame|monsieur|famille|zoti|zonja) [a-z]+/g;
/** The German one is a place. */
const HERE = / hier(?= |$)/g;
/**
 * Short questions may not tell their language, so common German words count as a sign, too.
 */
const GERMAN = / (?:wer|wo|was|ich|ist|sind|arbeitet|arbeiten|gerade|alle) /;

/**
 * Makes the text ready for all the readers below. `year` is what a piece of a sentence takes over
 * from the whole: `until` and `since` hand it on, so that "2024 bis März" ends in March 2024.
 */
function read(text: string, today: ISODate, isAhead: boolean, year?: number): Asked {
  // "Hier" is yesterday in French. In a German text it has to go, or "wer ist hier" would ask for
  // yesterday.
  const isGerman = langOf(text) === "de" || GERMAN.test(` ${norm(text)} `);
  const all = readings(text).map((reading) =>
    reading.replace(NO_TIME, "").replace(isGerman ? HERE : "", ""),
  );
  const [y = 0, m = 0] = today.split("-").map(Number);
  // Without a year in figures `Number` gives NaN, which becomes undefined here.
  const figure = Number(/ (20\d\d)(?= |$)/.exec(all[0] ?? "")?.[1]) || undefined;
  // The first match counts, so the order of `YEARS` matters: "vitin e kaluar" also holds "vitin",
  // which is this year.
  const away = YEARS.find(([names]) => matchesAny(all, names))?.[1];
  // Figures go before words, and words before the year that was handed down. Asked in 2025,
  // "letztes Jahr" gives 2024.
  const written = figure ?? (away === undefined ? year : y + away);
  return { text, read: all, today, y, m, written, isAhead };
}

/** One day, week, month or year, or as many of them as are counted. */
const named = (asked: Asked) =>
  date(asked) ??
  month(asked) ??
  part(asked) ??
  season(asked) ??
  christmas(asked) ??
  easter(asked) ??
  week(asked) ??
  count(asked) ??
  ago(asked) ??
  ahead(asked) ??
  dayInMonth(asked) ??
  weekend(asked) ??
  weekday(asked) ??
  table(asked);

/**
 * With one argument it is a single day.
 */
const days = (from: ISODate, to = from): Period => ({ key: "days", from, to });
/**
 * `m` counts from 1. Day 0 is the last day of the month before, so `span(2024, 2)` ends on 29
 * February. `Date` carries a month below 1 or above 12 into another year, on which `part`,
 * `season` and `monthOf` rely.
 */
const span = (y: number, m: number, count = 1) => ({
  from: toISO(new Date(y, m - 1, 1)),
  to: toISO(new Date(y, m - 1 + count, 0)),
});
export const yearOf = (y: number): Period => ({ key: "yearOf", y, ...span(y, 1, 12) });

/** `m` may lie outside of the year. */
export function monthOf(year: number, month: number): Period {
  // Year and month are read back from the first day, so that they fit a month outside of the year:
  // `monthOf(2025, 0)` has `m` 12 and `y` 2024.
  const { from, to } = span(year, month);
  const [y = 0, m = 0] = from.split("-").map(Number);
  return { key: "monthOf", m, y, from, to };
}

/** For a month that was written without one. */
function yearFor(m: number, { written, isAhead, ...now }: Asked): number {
  // A written year settles it. Otherwise the current month belongs to this year either way. Asked
  // in March 2025, "April" is that of 2024 when looking back, and "Februar" is that of 2026 when
  // looking ahead.
  if (written) return written;
  if (isAhead) return m < now.m ? now.y + 1 : now.y;
  return m > now.m ? now.y - 1 : now.y;
}

// ---- From one day to another ----

const UNTIL =
  /(?:^|\s)(?:bis|avant|jusqu\S*|deri)\s+((?:(?:zum|dem|den|ende|en|au|à|la|le|fin|ne|në|me|më|fund|fundi)\s+)*(?:\d{1,2}(?:er|\.)?\s|t[eë]\s)?\S+(?:\s20\d\d)?)/iu;
/**
 * What it catches is the time itself, with words such as "Anfang" before it and a year behind it:
 * "seit Anfang März 2024" gives "Anfang März 2024".
 */
const SINCE =
  /(?:^|\s)(?:seit|ab|depuis|dès|prej|nga)\s+((?:(?:dem|der|anfang|letzte[mnr]|le|la|début)\s+)*(?:\d{1,2}(?:er|\.)?\s|t[eë]\s)?\S+(?:\s20\d\d)?)/iu;

/** "Prej Velanit sivjet" tells from whom, not since when. */
const isTime = (text: string, { today, isAhead }: Asked) =>
  / (?:anfang|beginn|debut|fillim|fund|fin)/.test(` ${norm(text)}`) ||
  named(read(text, today, isAhead)) !== null;

/** "Bis Ende August" begins with the year, or today when it looks ahead. */
function until(asked: Asked): Period | null {
  const { text, today, isAhead, written } = asked;
  // `said` is the whole phrase with its "bis", `last` only the time in it. The phrase is cut out
  // below, and what remains is searched for a beginning.
  const [said = "", last = ""] = UNTIL.exec(text) ?? [];
  const to = last && isTime(last, asked) ? read(last, today, isAhead, written) : null;
  let end = to && named(to);
  // `isTime` also accepts words such as "Anfang" or "Ende" without a date, so `named` may still
  // find nothing.
  if (!to || !end) return null;
  // Asked on a Friday, "bis Freitag" is a week.
  if (isAhead && end.to === today && isWeekday(to)) end = days(addDays(today, 7));
  const rest = text.replace(said, "");
  // Asked on the 5th, "vom 4. bis 8." has begun.
  const starts = [isAhead, false].flatMap((ahead) => named(read(rest, today, ahead)) ?? []);
  // No beginning is named. Asked in 2025 about the past, "bis Ende August" runs from 2025-01-01 to
  // 2025-08-31.
  if (starts.length === 0) {
    return days(isAhead ? today : `${end.to.slice(0, 4)}-01-01`, end.to);
  }
  // The forward reading stands first in the list and is passed over if it begins after the end;
  // then the backward one is tried. If neither fits, the end stands alone as its own period.
  const start = starts.find(({ from }) => from <= end.to);
  return start ? days(start.from, end.to) : end;
}

/**
 * Each of the three languages has its own group, and a match fills just one of them.
 */
const WEEK_OF =
  / (?:(letzte|erste)\w? (?:\w{3,}woche(?= |$)|woche (?:im|des|vom) )|(derniere|premiere) semaine de |jav\w* [es]e? (fundit|pare) )/;

/** "Die letzte Februarwoche" */
function weekOf(asked: Asked): Period | null {
  // Only the month that stands first in the text is heeded.
  const [found] = monthsIn(asked);
  const said = WEEK_OF.exec(asked.read[0] ?? "")
    ?.slice(1)
    .find(Boolean);
  if (!found || !said) return null;
  const { from, to } = monthOf(yearFor(found.m, asked), found.m);
  const isLast = ["letzte", "derniere", "fundit"].includes(said);
  // The week is cut off where the month ends or begins. In February 2025 the last one is Monday 24
  // to Friday 28, and the first one is Saturday 1 and Sunday 2.
  return isLast ? days(mondayOf(to), to) : days(from, addDays(mondayOf(from), 6));
}

/** "Umsatz 2025 2026" */
function years({ read }: Asked): Period | null {
  // Without any year `Math.min` gives Infinity, but the check of the length below catches that.
  // The order in the text does not matter, and the same year twice is no span.
  const all = [...(read[0] ?? "").matchAll(/ (20\d\d)(?= |$)/g)].map(([, year]) => Number(year));
  const [first, last] = [Math.min(...all), Math.max(...all)];
  return all.length > 1 && first < last ? days(yearOf(first).from, yearOf(last).to) : null;
}

/** "Heute und morgen" are two days. */
function both({ text, today, isAhead }: Asked): Period | null {
  // Takes up to two words on either side of the "und". Both sides must be times, so "Fenster und
  // Türen" gives null.
  const [, ...parts] =
    /(\S+(?:\s\S+)?)\s(?:und|et|dhe|edhe|oder|ou|apo|ose)\s(\S+(?:\s\S+)?)/iu.exec(text) ?? [];
  const spans = parts.flatMap((part) => named(read(part, today, isAhead)) ?? []);
  // Put in order by their first days. The result is one unbroken period: "Montag und Freitag"
  // takes in the days between them, too.
  const [first, last] = spans.sort((a, b) => compare(a.from, b.from));
  return first && last ? days(first.from, last.to) : null;
}

/**
 * From a named time until today, only when looking back. A beginning that is not before today
 * gives null, so "seit heute" is left to `named`, which finds today.
 */
function since(asked: Asked): Period | null {
  const { text, today, isAhead, written } = asked;
  const first = SINCE.exec(text)?.[1];
  const start =
    first && !isAhead && isTime(first, asked) && named(read(first, today, isAhead, written));
  return start && start.from < today ? days(start.from, today) : null;
}

/** Years that stand beside each other, in their order: "2026 im Vergleich zu 2025", but not "von 2025 bis 2026". */
export function yearsIn(typed: string, today: ISODate): Period[] {
  const text = typed.replace(SUM, " ");
  const all = period(text, today);
  // Only a period of whole years can be split into years.
  const isWhole = all?.from.endsWith("-01-01") && all.to.endsWith("-12-31");
  const [plain = ""] = readings(text);
  const isSpan = / (?:bis|au|jusqu\w*|deri) (?:\w+ )?20\d\d/.test(plain);
  // Months may fill whole years as well: "Januar 2025 und Dezember 2026" runs from the first to
  // the last day of two years, but compares no years.
  if (!isWhole || isSpan || monthsIn(read(text, today, false)).length > 0) return [];
  const y = Number(today.slice(0, 4));
  // "Vitin e kaluar" holds "vitin", too: what is found is written as its year.
  const inFigures = YEARS.flatMap(([names, away]) => names.map((name) => ({ name, away })))
    .sort((a, b) => b.name.length - a.name.length)
    .reduce(
      (said, { name, away }) => said.replace(` ${name.replace("=", "")} `, ` ${y + away} `),
      `${plain} `,
    );
  // A set keeps the order of the text and drops what is said twice. Asked in 2026, "2026 im
  // Vergleich zum Vorjahr" gives 2026 and 2025. A single year gives an empty list.
  const years = new Set((inFigures.match(/(?<= )20\d\d(?= )/g) ?? []).map(Number));
  return years.size > 1 ? [...years].map(yearOf) : [];
}

/**
 * With dots the one behind the month is needed, so "5.1" is a number and no date. With a slash the
 * month needs two digits. What stands before must not be a digit, dot, comma or slash, or the tail
 * of a longer figure would be read as a date.
 */
const DATE =
  /(?<![\d.,/])(\d{1,2})(?:\.\s?(\d{1,2})\.|\/(\d\d)(?:\/|(?!\d)))(?:\s?(20\d\d)|(\d\d))?(?!\d)/g;

/** "5.1.", "05.01.2027", "05/01". */
function datesIn(asked: Asked): Period[] {
  return [...asked.text.matchAll(DATE)].flatMap(([, day, m, month, year, short]) => {
    // A year of its own goes first, then one of two digits, "27" as 2027, then the one that holds
    // for the whole text.
    const written = Number(year ?? (short && `20${short}`)) || asked.written;
    // Dates that do not exist drop out here.
    return dayOf(Number(day), Number(m ?? month), { ...asked, written }) ?? [];
  });
}

/**
 * The span between the first two dates. A single one is left to `date`.
 */
function dates(asked: Asked): Period | null {
  const [first, last] = datesIn(asked);
  if (!first || !last) return null;
  // Asked on 5 January, "28.12. bis 8.1." has begun.
  if (asked.isAhead && last.to < first.from && last.to >= asked.today && !asked.written) {
    // Asked on 5 January 2026, both dates are first put into 2026, where 28 December would lie
    // behind 8 January. So the first one moves back to 2025.
    return days(`${Number(first.from.slice(0, 4)) - 1}${first.from.slice(4)}`, last.to);
  }
  // "1.12.2025 bis 15.1." ends in the next year.
  const y = Number(last.to.slice(0, 4)) + (last.to < first.from ? 1 : 0);
  return days(first.from, `${y}${last.to.slice(4)}`);
}

/** "09/2026" is a month. */
function date(asked: Asked): Period | null {
  // Neither "KW 9/2026" nor "Q3/2026" is a month, and the end of "5.09.2026" is not one either:
  // that is left to `datesIn`.
  const [, m, y] = /(?<![\d.,/]|kw ?|\b[qt])(\d{1,2})[./](20\d\d)(?!\d)/i.exec(asked.text) ?? [];
  return m && Number(m) <= 12 ? monthOf(Number(y), Number(m)) : (datesIn(asked)[0] ?? null);
}

/**
 * A single day, or null if there is none such. `Date` would turn 31 February 2025 into 3 March, so
 * the result is compared with what was asked for.
 */
function dayOf(day: number, m: number, asked: Asked): Period | null {
  const y = yearFor(m, asked);
  const iso = `${y}-${pad(m)}-${pad(day)}`;
  return toISO(new Date(y, m - 1, day)) === iso ? days(iso) : null;
}

/** Those that are named, in the order of the text. */
function monthsIn({ read }: Asked) {
  const [text = ""] = read;
  return MONTHS.flatMap((names, i) => {
    // The names of one month are tried in turn and the first that fits is kept, so each month
    // comes up at most once. The "=" is only a mark in the lists and does not stand in the text.
    const stem = names.find((name) => matches(read, name))?.replace("=", "");
    return stem ? { m: i + 1, stem, at: text.indexOf(` ${stem}`) } : [];
  }).sort((a, b) => a.at - b.at);
}

/** All from the first to the last. Only "November bis Januar" goes over the new year. */
function months(asked: Asked): Period | null {
  const all = monthsIn(asked);
  const [text = ""] = asked.read;
  // December and January belong together even without a "bis".
  const isOverNewYear = all.length === 2 && all[0]?.m === 12 && all[1]?.m === 1;
  // "Luan a fait en septembre et en août" names no span.
  const between = text.slice(all[0]?.at, all.at(-1)?.at);
  const isSpan = isOverNewYear || / (?:bis|a|au|jusqu\w*|deri)(?= |$)/.test(between);
  // Without a word for a span the calendar gives the order: "im September und im August" runs from
  // August to September.
  const inOrder = isSpan ? all : all.toSorted((a, b) => a.m - b.m);
  const [first, last] = [inOrder[0], inOrder.at(-1)];
  // A single month is left to `daysOfMonth` or `month`, and so is none.
  if (!first || !last || first === last) return null;
  const yearAt = ({ stem }: typeof last) =>
    Number(new RegExp(` ${stem}\\w* (20\\d\\d)(?= |$)`).exec(text)?.[1]);
  // 1 if the span crosses the new year, so that its beginning lies one year before its end.
  const over = Number(first.m > last.m);
  // The year belongs to the last month. "November 2024 bis Februar" has none there, so it is 2024
  // + 1. Asked in March 2026, "November bis Januar" ends in January 2026 and begins in November
  // 2025.
  const year = yearAt(last) || yearAt(first) + over || yearFor(last.m, asked);
  // "5. Februar bis 9. März"
  const ofMonth = ({ m, stem }: typeof last, written: number) => {
    // Without a day, or with one that the month does not have, the whole month counts.
    const day = new RegExp(` (\\d{1,2})(?:er)? ${stem}`).exec(text)?.[1];
    return (day && dayOf(Number(day), m, { ...asked, written })) || monthOf(written, m);
  };
  return days(ofMonth(first, yearAt(first) || year - over).from, ofMonth(last, year).to);
}

/** "1. bis 15. September" */
function daysOfMonth(asked: Asked): Period | null {
  const [first, ...others] = monthsIn(asked);
  // Two months or more are the business of `months`.
  if (!first || others.length > 0) return null;
  const { m, stem } = first;
  // The "zum" is also what `period` puts in place of a dash. "4. und 8. März" is taken as a span
  // as well.
  const [, from, to] =
    new RegExp(
      ` (\\d{1,2})(?:er)? (?:bis|au|deri|und|et)(?: zum| me| ne| le)? (\\d{1,2})(?:er)? ${stem}`,
    ).exec(asked.read[0] ?? "") ?? [];
  const [start, end] = [from, to].map((day) => day && dayOf(Number(day), m, asked));
  return start && end ? days(start.from, end.to) : null;
}

/** A month, or a day of it. */
function month(asked: Asked): Period | null {
  const [first] = monthsIn(asked);
  if (!first) return null;
  const { m, stem } = first;
  const day = new RegExp(` (\\d{1,2})(?:er)? ${stem}`).exec(asked.read[0] ?? "")?.[1];
  // "5. März" is one day. "31. Februar" does not exist and falls back to all of February.
  return (day && dayOf(Number(day), m, asked)) || monthOf(yearFor(m, asked), m);
}

// ---- Parts of a year, and what is counted ----

const NTH = [
  /^(?:1[a-z]{0,3}|erste\w?|premiere?|pare)$/,
  /^(?:2[a-z]{0,4}|zweite\w?|deuxieme|second|dyte)$/,
  /^(?:3[a-z]{0,4}|dritte\w?|troisieme|trete)$/,
  /^(?:4[a-z]{0,4}|vierte\w?|quatrieme|katert)$/,
];

/** "3. Quartal 2025", "Q1", "letztes Quartal", "erstes Halbjahr". */
function part(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const short = / [qt]([1-4])(?= |$)/.exec(text)?.[1];
  const found =
    / (?:(\S+) )?(?:(quartal|trimestre|tremujor)|halbjahr|semestre|gjashtemujor|gjysm(?=\w* [es]e? (?:pare|dyte)))\w*(?: (?:[ie]|te|se) (\S+))?/.exec(
      text,
    );
  if (!short && !found) return null;
  // Months in the part: three for a quarter, six for half a year.
  const length = short || found?.[2] ? 3 : 6;
  const said = [found?.[1], found?.[3]];
  // The number may stand before or behind the name. If neither word is one, `findIndex` gives -1
  // and `nth` is 0.
  const nth =
    Number(short) || NTH.findIndex((name) => said.some((word = "") => name.test(word))) + 1;
  if (nth > 0) {
    // The third quarter begins with month 2 * 3 + 1 = 7.
    const first = (nth - 1) * length + 1;
    // Looking ahead, the last month decides on the year. Asked in August, the third quarter still
    // runs, though its first month, July, is over.
    const y = yearFor(asked.isAhead ? first + length - 1 : first, asked);
    const { from, to } = span(y, first, length);
    return days(from, to);
  }
  const isLast = said.some((word = "") =>
    /^(?:letzt|vorig|vergangen|kaluar|dernier|fundit)/.test(word),
  );
  const isPast = isLast || / (?:trimestre|semestre) (?:dernier|passe)/.test(text);
  if (isPast && asked.written) {
    // The last part of a year that is named: for a quarter 13 - 3 = 10, so October to December.
    const { from, to } = span(asked.written, 13 - length, length);
    return days(from, to);
  }
  // Goes back to the first month of the current part: in August 8 - 7 % 3 = 7. For the last
  // quarter three more are taken off, which gives April. In February that is -2, and `span` makes
  // October of the year before out of it.
  const first = asked.m - ((asked.m - 1) % length) - (isPast ? length : 0);
  const { from, to } = span(asked.y, first, length);
  return days(from, to);
}

/** With their first months. "Sommer" alone is somebody's name. */
const SEASONS: readonly (readonly [readonly string[], number])[] = [
  [stems("im fruhling, im fruhjahr, letzten fruhling, letztes fruhjahr, printemps, pranver"), 3],
  [
    stems(
      "im sommer, vom sommer, letzten sommer, =en ete, =cet ete, a lete, de lete, lete dernier, =ne vere, =veren, =te veres",
    ),
    6,
  ],
  [stems("im herbst, letzten herbst, automne, vjesht"), 9],
  [stems("im winter, letzten winter, hiver, ne dimer, dimrin"), 12],
];

/**
 * Three whole months from the first one. Winter begins in December and ends in February of the
 * next year. Asked in January about the past, it is the one that still runs, since December is put
 * into the year before.
 */
function season(asked: Asked): Period | null {
  const first = SEASONS.find(([names]) => matchesAny(asked.read, names))?.[1];
  if (!first) return null;
  const { from, to } = span(yearFor(first, asked), first, 3);
  return days(from, to);
}

const CHRISTMAS = stems(
  "weihnacht, a noel, pour noel, pendant noel, vacances de noel, krishtlindj",
);
const BEFORE_IT = / (?:vor|avant|para) (?:noel|weihnacht|krishtlindj)/;
/**
 * The days from 27 to 31 December.
 */
const BEHIND_IT =
  / (?:zwischen den jahren|(?:zwischen weihnacht\w* und|entre noel et|(?:mes|midis) krishtlindj\w* (?:dhe|e)) )/;

/** From the Friday before to the Monday, as the public holidays have them. */
function easter(asked: Asked): Period | null {
  if (!matchesAny(asked.read, stems("ostern, paques, pashke"))) return null;
  // Easter counts as April when its year is chosen. Asked in March 2025 about the past, it is that
  // of 2024.
  const all = holidays(yearFor(4, asked));
  // Found by its name in the list of holidays, so the name must stay the same there. Without it
  // the answer is null.
  const [monday] = [...all].find(([, name]) => name === "Ostermontag") ?? [];
  return monday ? days(addDays(monday, -3), monday) : null;
}

/**
 * "Vor Weihnachten" and "zwischen Weihnachten und Neujahr" hold the name of the feast, too, so
 * they must be tried before the feast itself.
 */
function christmas(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const y = yearFor(12, asked);
  if (BEFORE_IT.test(text)) return days(asked.isAhead ? asked.today : `${y}-01-01`, `${y}-12-23`);
  if (BEHIND_IT.test(text)) return days(`${y}-12-27`, `${y}-12-31`);
  return matchesAny(asked.read, CHRISTMAS) ? days(`${y}-12-24`, `${y}-12-26`) : null;
}

/** "KW 41", but not "diese Woche 40 Stunden". */
function week({ read, today, y, written, isAhead }: Asked): Period | null {
  const found =
    / (?:(?:kw|kalenderwoche) ?(\d{1,2})(?= |$)|(?:woche|semaine|jav\w*) (\d{1,2})(?= 20\d\d|$))/.exec(
      read[0] ?? "",
    );
  const number = Number(found?.[1] ?? found?.[2]);
  // Written with a "not" around it because NaN, when no week was found, fails both comparisons and
  // must end here.
  if (!(number >= 1 && number <= 53)) return null;
  // The week of 4 January is the first one.
  const first = (year: number) => addDays(mondayOf(`${year}-01-04`), 7 * (number - 1));
  const now = first(y);
  // Without a written year the week moves by one year if it lies on the wrong side of today. Asked
  // on 10 March 2025 about the past, week 41 would begin on 6 October 2025, so the one from 7
  // October 2024 is meant.
  const other = isAhead ? Number(addDays(now, 6) < today) : -Number(now > today);
  const monday = first(written ?? y + other);
  return days(monday, addDays(monday, 6));
}

/**
 * The place in the list gives the number, beginning with 2. A new line belongs at the end.
 */
const NUMERALS = [
  "zwei|deux|dy",
  "drei|trois|tre",
  "vier|quatre|kater",
  "funf|cinq|pese",
  "sechs|six|gjashte",
];

/** Small numbers are written as words, too. */
const inFigures = ([text = ""]: readonly string[]) =>
  NUMERALS.reduce(
    (read, words, i) => read.replace(new RegExp(` (?:${words})(?= )`, "g"), ` ${i + 2}`),
    text.replace(" halben jahr", " 6 monate"),
  );

/**
 * How many days a unit has. Months and years differ in length, so 0 stands for a month and -1 for
 * a year, and both are reckoned by the calendar.
 */
const COUNTED = [
  [/^(?:tag|dite|jour)/, 1],
  [/^(?:woche|jave|semaine)/, 7],
  [/^(?:monat|muaj|mois)/, 0],
  [/^(?:jahr|vit|vjet|ans?$|annee)/, -1],
] as const;

/** "Die letzten 30 Tage", "14 ditet e ardhshme". */
function count({ read, today }: Asked): Period | null {
  const text = inFigures(read);
  const found = / (\d{1,3}) (?:(?:letzt|vergang|nachst|kommend|dernier|prochain)\w* )?(\w+)/.exec(
    text,
  );
  const unit = COUNTED.find(([name]) => name.test(found?.[2] ?? ""));
  if (!found || !unit) return null;
  const isPast = / (?:letzt|vergang|dernier|fundit|e kaluar|(?:seit|depuis|prej|qe) \d)/.test(text);
  const isAhead = / (?:nachst|kommend|prochain|e ardhsh)/.test(text);
  // Either no direction is named or both are. "40 Tage" alone does not tell which days are meant.
  if (isPast === isAhead) return null;
  const n = Number(found[1]) * (isPast ? -1 : 1);
  // A year is reckoned as twelve months.
  const end =
    unit[1] > 0 ? addDays(today, n * unit[1]) : monthsLater(today, unit[1] < 0 ? 12 * n : n);
  // Today is the last of the past days: "die letzten 30 Tage" begin 29 days ago. Looking ahead,
  // the period runs from today up to the nth day after it.
  return isPast ? days(addDays(end, 1), today) : days(today, end);
}

/** "Vor 2 Monaten", "vor einem Jahr", "vorletzte Woche". */
function ago({ read, today, y, m }: Asked): Period | null {
  const [, number, name = ""] =
    / (?:(?:vor|d?il y a|para) (\d{1,2}|eine[mr]|une?|nje)|vorletzt\w*) (\w+)/.exec(
      inFigures(read),
    ) ?? [];
  // "Vorletzte Woche" has no number and means 2. "Einem" or "une" is no figure, so NaN becomes 1.
  const n = number ? Number(number) || 1 : 2;
  if (/^(?:jahr|ans?$|viti?$|vjet)/.test(name)) return yearOf(y - n);
  const unit = COUNTED.find(([counted]) => counted.test(name))?.[1];
  if (unit === undefined) return null;
  // A whole month of the calendar. In January "vor 2 Monaten" asks for month -1, which `monthOf`
  // turns into November of the year before.
  if (unit === 0) return monthOf(y, m - n);
  if (unit === 1) return days(addDays(today, -n));
  // A whole week from Monday, not the day itself: asked on Wednesday 12 March 2025, "vor zwei
  // Wochen" is 24 February to 2 March.
  const monday = addDays(mondayOf(today), -7 * n);
  return days(monday, addDays(monday, 6));
}

/** "In zwei Wochen", "übernächste Woche". */
function ahead({ read, today, y, m }: Asked): Period | null {
  const [, number, name = ""] =
    / (?:(?:in|dans|pas|per) (\d{1,2}|eine[mr]|une?|nje)|ubernachst\w*) (\w+)/.exec(
      inFigures(read),
    ) ?? [];
  // As in `ago`: "übernächste" has no number and means 2, "einer" means 1.
  const n = number ? Number(number) || 1 : 2;
  const unit = COUNTED.find(([counted]) => counted.test(name))?.[1];
  if (unit === 0) return monthOf(y, m + n);
  if (unit === 1) return days(addDays(today, n));
  // Only weeks go on from here. A year or an unknown word gives null.
  if (unit !== 7) return null;
  const monday = addDays(mondayOf(today), 7 * n);
  return days(monday, addDays(monday, 6));
}

/**
 * A day that is given by its number alone. It needs the text as written, not the readings.
 */
function dayInMonth({ text, today, isAhead }: Asked): Period | null {
  const day = numberedDay(text, today, isAhead);
  return day ? days(day) : null;
}

/**
 * The same day some months on, or back if `count` is negative. A day that the month lacks runs
 * over into the next one: 31 January 2025 and one month give 3 March.
 */
function monthsLater(day: ISODate, count: number): ISODate {
  const date = parseISO(day);
  return toISO(new Date(date.getFullYear(), date.getMonth() + count, date.getDate()));
}

/** The one that is next, or was last. */
function weekend({ read, today, isAhead }: Asked): Period | null {
  if (!matchesAny(read, stems("wochenende, week end, weekend, fundjav"))) return null;
  const saturday = addDays(mondayOf(today), 5);
  const isNext = read.some((text) => /nachst|kommend|prochain|tjeter|ardhsh/.test(text));
  const isLast = read.some((text) => /letzt|vergang|dernier|passe|kaluar/.test(text));
  // Asked on a Saturday, "nächstes Wochenende" is the one a week later. Asked on a Wednesday about
  // the past, a plain "Wochenende" is the one before, since this week's has not come yet.
  const weeks = isNext && saturday <= today ? 1 : isLast || (!isAhead && saturday > today) ? -1 : 0;
  const first = addDays(saturday, 7 * weeks);
  return days(first, addDays(first, 1));
}

/**
 * `until` needs this to tell "bis Freitag" from a date that happens to be today.
 */
const isWeekday = ({ read }: Asked) => matchesAny(read, WEEKDAYS.flat());

/**
 * A single day by its name. Today counts as that day in both directions, unless "nächsten" is said
 * when looking ahead.
 */
function weekday(asked: Asked): Period | null {
  const { read, today, isAhead } = asked;
  // The place in the list is also the number of days behind Monday, so the list must begin with
  // Monday. If several are named, the first one in the list wins, not the first in the text.
  const at = WEEKDAYS.findIndex((names) => matchesAny(read, names));
  if (at < 0) return null;
  // "Montag letzter Woche" names a week as well, and the day is then taken from that week.
  const week = table(asked);
  if (week?.key === "lastWeek" || week?.key === "nextWeek") return days(addDays(week.from, at));
  const day = addDays(mondayOf(today), at);
  if (isAhead) {
    // Asked on a Wednesday, "nächsten Mittwoch" is not today.
    const isNext = read.some((text) =>
      / (?:nachst|kommend)\w* \w+tag| (?:nachst|kommend)\w* mittwoch| prochain/.test(text),
    );
    return days(day < today || (isNext && day === today) ? addDays(day, 7) : day);
  }
  // Asked on Wednesday 12 March 2025, "Freitag" would be the 14th, so it is the 7th.
  return days(day > today ? addDays(day, -7) : day);
}

/**
 * The fixed phrases of `PERIODS`, tried last in `named`, so that more exact times such as a
 * weekday or a counted week go before them.
 */
function table({ read, today, y, m, written }: Asked): Period | null {
  // `Object.keys` gives these names in the order in which they are written, and the first match
  // counts.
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
      // Up to Sunday, even if the week still runs.
      return { key, from: monday, to: addDays(monday, 6) };
    case "lastWeek":
      return { key, from: addDays(monday, -7), to: addDays(monday, -1) };
    case "nextWeek":
      return { key, from: addDays(monday, 7), to: addDays(monday, 13) };
    case "month":
      // With another year it is the same month of that year: asked in March 2025, "im Monat" with
      // 2024 gives March 2024.
      return written && written !== y ? monthOf(written, m) : { key, ...span(y, m) };
    case "lastMonth":
      // In January this asks for month 0, which `monthOf` turns into December of the year before.
      return monthOf(y, m - 1);
    case "nextMonth":
      return monthOf(y, m + 1);
    case "year":
      return yearOf(y);
    case "lastYear":
      return yearOf(y - 1);
  }
}
