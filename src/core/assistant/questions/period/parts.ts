// Parts of a year: quarters, seasons, holidays and numbered weeks.

import { addDays, mondayOf } from "../../../base/dates.ts";
import { holidays } from "../../../staff/payroll.ts";
import { matchesAny, stems } from "../../words/text.ts";
import { pattern } from "../patterns.ts";
import { type Asked, days, type Period, span, yearFor } from "./asked.ts";

/**
 * Turns quarters, halves, seasons, holidays and numbered weeks into their first and last days.
 * Each finder takes the parsed question and gives null where nothing fits; `partOf` instead
 * narrows a period already found, or returns it as it is. They share this table, in which the
 * index is the ordinal less one, so the order of its rows counts. Where no year is told, `isAhead`
 * and today help to choose it.
 */
const NTH = [
  /^(?:1[a-z]{0,3}|erste\w?|premiere?|pare)$/,
  /^(?:2[a-z]{0,4}|zweite\w?|deuxieme|seconde?|dyte)$/,
  /^(?:3[a-z]{0,4}|dritte\w?|troisieme|trete)$/,
  /^(?:4[a-z]{0,4}|vierte\w?|quatrieme|katert)$/,
];

const SEVERAL =
  / (\S+) (?:und|bis|et|au?|dhe|edhe|deri)(?: (?:zum|im|le|du|ne|me))* (\S+) (?:(quartal|trimestre)|halbjahr|semestre)/;
/**
 * In Albanian the noun comes before both ordinals. The lookahead captures "tremujor" only to tell
 * quarters from halves.
 */
const SEVERAL_SQ =
  / (?:(?=(tremujor))|gjashtemujor)\w+ [ie] (\S+) (?:dhe|edhe|deri)(?: (?:[ie]|ne|te))* (\S+)/;

/** "Erstes und zweites Quartal 2025" */
export function parts(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const [, first = "", last = "", german] = SEVERAL.exec(text) ?? [];
  const [, albanian, start = first, end = last] = SEVERAL_SQ.exec(text) ?? [];
  const length = german || albanian ? 3 : 6;
  const [from, to] = [start, end].map((word) => NTH.findIndex((name) => name.test(word)));
  // A missing or unknown ordinal ends up as -1. "Erstes und zweites Quartal" gives 0 and 1, so
  // months 1 to 6; "erstes und drittes" takes in the second as well, and a falling order is
  // refused.
  if (from === undefined || to === undefined || from < 0 || to <= from) return null;
  const y = yearFor(from * length + 1, asked);
  return days(span(y, from * length + 1).from, span(y, (to + 1) * length).to);
}

const LAST_BUT_ONE =
  / (?:vorletzt\w*|l?avant derniere?) (?:quartal|halbjahr|trimestre|semestre)| (?:tremujor|gjashtemujor)\w* [es]e? para(?:kaluar|fundit)/;

const NEXT =
  / nachst\w* (?:quartal|halbjahr)| (?:trimestre|semestre) prochain| (?:tremujor|gjashtemujor)\w* (?:tjeter|[ei] ardhsh|[st]e ardhsh)/;

/** "Umsatz pro Quartal" */
const EACH =
  / (?:pro|je|nach|jedes|par|chaque|sipas|cdo) (?:quartal|halbjahr|trimestre|semestre|tremujor|gjashtemujor)/;

/** "H1", but "S2" are shoes unless it names a time: "du S2", "S2 2025". */
const HALF = / (?:h|(?<= (?:du|au|le|ca|affaires) )s|s(?=[12] 20\d\d))([12])(?= |$)/;

/** A quarter or a half, with the words beside it: "zweites Halbjahr", "tremujori i parë", "Quartal 3" */
const PART = pattern` (?:(\S+) )?(?:
    (quartal|trimestre|tremujor)|halbjahr|jahreshalfte|hj(?= |$)|semestre|gjashtemujor
    |(?:halfte|moitie)(?= (?:des jahres|(?:von |vom jahr |de )?20\d\d|de l ?annee))
    |gjysm(?=\w* [es]e? (?:pare|dyte))
  )\w*(?: (?:[ie]|te|se) (\S+)| ([1-4])(?= |$))?`;

/** "3. Quartal 2025", "Quartal 3", "Q1", "letztes Quartal", "erstes Halbjahr", "H1". */
export function part(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const quarter = / [qt]([1-4])(?= |$)/.exec(text)?.[1];
  const short = quarter ?? HALF.exec(text)?.[1];
  const found = PART.exec(text);
  if ((!short && !found) || EACH.test(text)) return null;
  const length = quarter || (!short && found?.[2]) ? 3 : 6;
  const said = [found?.[1], found?.[3] ?? found?.[4]];
  // `Number(undefined)` is NaN and falsy, so without "Q3" or "H1" the ordinal beside the noun
  // decides, and 0 means that there is none.
  const nth =
    Number(short) || NTH.findIndex((name) => said.some((word = "") => name.test(word))) + 1;
  if (nth > 0) {
    const first = (nth - 1) * length + 1;
    // Looking ahead, the last month picks the year: in August, the third quarter is judged by
    // September and not by July, which has gone.
    const y = yearFor(asked.isAhead ? first + length - 1 : first, asked);
    const { from, to } = span(y, first, length);
    return days(from, to);
  }
  const isLast =
    / (?:trimestre|semestre) (?:dernier|passe)/.test(text) ||
    said.some((word = "") => /^(?:letzt|vorig|vergangen|kaluar|dernier|fundit)/.test(word));
  // How many quarters or halves to go back: 2, 1, 0 for the current one, or -1 for the next.
  const ago = LAST_BUT_ONE.test(text) ? 2 : Number(isLast) - Number(NEXT.test(text));
  // Beside a year, "letztes Quartal" is the last of that year: 13 - 3 is October. "Vorletztes"
  // starts at 13 - 6, in July.
  if (ago > 0 && asked.written) {
    const { from, to } = span(asked.written, 13 - ago * length, length);
    return days(from, to);
  }
  // "Umsatz Quartal 2025" names a year only.
  if (asked.written && asked.written !== asked.y) return null;
  // Back to the start of the running part, then `ago` parts further. In May, "letztes Quartal"
  // gives 5 - 1 - 3 = 1, January; in February it gives -2, which `span` has to carry into the year
  // before as October.
  const first = asked.m - ((asked.m - 1) % length) - ago * length;
  const { from, to } = span(asked.y, first, length);
  return days(from, to);
}

const OF = "(?: (?:vo[nm]|im|des|de|du|d|mois|muajit|te|e|i|se))*$";
const EDGE = new RegExp(
  ` (?:(anfang|beginn|debut|fillim\\w*)|(mitte|mi|milieu|ne mes\\w*)|ende|fin|fund\\w*)${OF}`,
);
const HALF_OF = new RegExp(` (?:(\\S+) (?:halfte|moitie|quinzaine)|gjysm\\w* [es]e? (\\S+))${OF}`);

/**
 * "Anfang September", "erste Septemberhälfte", "Ende 2025": a part of the month or year that stands there in the text.
 * It has three: ten days of a month; of a year a quarter, two, and a quarter.
 */
export function partOf(whole: Period, text: string, at: number): Period {
  // Only what stands before the period counts, and `OF` ties the edge word to its end, so that an
  // "Ende" elsewhere in the question changes nothing.
  const before = text.slice(0, Math.max(at, 0));
  const { from, to } = whole;
  const [edge, isFirst, isMiddle] = EDGE.exec(before) ?? [];
  if (whole.key === "yearOf") {
    const part = span(whole.y, isFirst ? 1 : isMiddle ? 4 : 10, isMiddle ? 6 : 3);
    return edge ? days(part.from, part.to) : whole;
  }
  if (edge) {
    // The 1st to 10th, the 11th to 20th, and from the 21st to the month's end, however long it is.
    const start = addDays(from, isFirst ? 0 : isMiddle ? 10 : 20);
    return days(start, isFirst || isMiddle ? addDays(start, 9) : to);
  }
  // In "erste Septemberhälfte" the ordinal stands right before the month; in "erste Hälfte
  // September" `HALF_OF` has to find it.
  const [, german, albanian] =
    / (\S+)$/.exec(/^ \w+halfte/.test(text.slice(at)) ? before : "") ?? HALF_OF.exec(before) ?? [];
  const nth = NTH.findIndex((name) => name.test(german ?? albanian ?? ""));
  // The 15th, the last day of the first half. Ordinals other than the first two leave the month
  // whole.
  const middle = addDays(from, 14);
  return nth === 0 ? days(from, middle) : nth === 1 ? days(addDays(middle, 1), to) : whole;
}

/** "Sommer" alone is somebody's name, and the "Wintergarten" is no time. */
const german = (season: string) => [
  ...stems("umsatz, im, vom, dem, diesen, letzten").map((before) => `=${before} ${season}`),
  `${season} 202`,
];

/** With their first months. */
const SEASONS: readonly (readonly [readonly string[], number])[] = [
  [stems("=fruhling, =fruhlings, =fruhjahr, =fruhjahrs, =printemps, pranver"), 3],
  [
    [
      ...german("sommer"),
      ...stems("=lete, =en ete, =cet ete, =ete 202, =ne vere, =veren, =veres, vera 202"),
    ],
    6,
  ],
  [[...german("herbst"), ...stems("=automne, vjesht")], 9],
  [[...german("winter"), ...stems("=hiver, ne dimer, dimrin, =dimrit")], 12],
];

export function season(asked: Asked): Period | null {
  const first = SEASONS.find(([names]) => matchesAny(asked.read, names))?.[1];
  if (!first) return null;
  // Winter starts in month 12 and ends in February of the next year. That is why last year is
  // tried first below: in January, the winter still running began then.
  const { y, isAhead, written, today } = asked;
  // In October, "im Herbst" is the one that has begun.
  const begun =
    isAhead && !written ? [y - 1, y].find((year) => span(year, first, 3).to >= today) : undefined;
  const { from, to } = span(begun ?? yearFor(first, asked), first, 3);
  return days(from, to);
}

const CHRISTMAS = stems(
  "weihnacht, a noel, pour noel, pendant noel, vacances de noel, krishtlindj",
);
const BEFORE_IT = / (?:vor|avant|para) (?:noel|weihnacht|krishtlindj)/;
const BEHIND_IT =
  / (?:zwischen den jahren|(?:zwischen weihnacht\w* und|entre noel et|(?:mes|midis) krishtlindj\w* (?:dhe|e)) )/;

/** From the Friday before to the Monday, as the public holidays have them. */
export function easter(asked: Asked): Period | null {
  if (!matchesAny(asked.read, stems("ostern, paques, pashke"))) return null;
  const all = holidays(yearFor(4, asked));
  // Found by its name, so this text must match the one in `holidays`, or Easter is never
  // recognised. A Monday on 21 April gives the 18th to the 21st.
  const [monday] = [...all].find(([, name]) => name === "Ostermontag") ?? [];
  return monday ? days(addDays(monday, -3), monday) : null;
}

export function christmas(asked: Asked): Period | null {
  const [text = ""] = asked.read;
  const y = yearFor(12, asked);
  // Both narrower readings go before the plain one, since "vor Weihnachten" holds "weihnacht" too
  // and would become the 24th to 26th.
  if (BEFORE_IT.test(text)) return days(asked.isAhead ? asked.today : `${y}-01-01`, `${y}-12-23`);
  if (BEHIND_IT.test(text)) return days(`${y}-12-27`, `${y}-12-31`);
  return matchesAny(asked.read, CHRISTMAS) ? days(`${y}-12-24`, `${y}-12-26`) : null;
}

/** "KW 41", "41. Kalenderwoche", but not "diese Woche 40 Stunden". */
export function week({ read, today, y, written, isAhead }: Asked): Period | null {
  const found =
    / (?:(?:kw|kalenderwoche) ?(\d{1,2})(?= |$)|(\d{1,2}) (?:kw|kalenderwoche)(?= |$)|(?:woche|semaine|jav\w*) (\d{1,2})(?= 20\d\d|$))/.exec(
      read[0] ?? "",
    );
  const number = Number(found?.slice(1).find(Boolean));
  // Written as a negation so that NaN, from a text without a week number, is turned away as well.
  if (!(number >= 1 && number <= 53)) return null;
  // The week of 4 January is the first one.
  const first = (year: number) => addDays(mondayOf(`${year}-01-04`), 7 * (number - 1));
  const now = first(y);
  // Asked in week 10, "KW 41" is last year's when looking back, and "KW 5" is next year's when
  // looking ahead. The running week stays in this year either way, and a written year overrules
  // both.
  const other = isAhead ? Number(addDays(now, 6) < today) : -Number(now > today);
  const monday = first(written ?? y + other);
  return days(monday, addDays(monday, 6));
}
