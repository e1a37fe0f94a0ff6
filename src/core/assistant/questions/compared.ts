// Periods that a question holds against each other: "Umsatz August im Vergleich zum Juli".

import { addDays, daysBetween, type ISODate } from "../../base/dates.ts";
import { matchesAny, oneOf, readings } from "../words/text.ts";
import { has } from "./concepts.ts";
import { anyStem, anyWord, lines } from "./patterns.ts";
import { monthOf, type Period, read, yearOf } from "./period/asked.ts";
import { period, yearsIn } from "./period/period.ts";
import { MONTHS, PERIODS } from "./period/tables.ts";

const COMPARED = oneOf(`
  im vergleich (?:zum?r?|mit)(?: de[mnr])?, verglichen mit(?: de[mnr])?, gegenüber, versus, vs\\.?, par rapport (?:à|aux?),
  compar[eé]+e?s? (?:à|aux?|avec), en comparaison (?:de|du|avec), n[eë] krahasim me, krahasu\\p{L}* me`);
/** "Mehr als im Juli", but not "Est-ce que" */
const THAN = lines`
  (?<=
    (?<!\p{L})(?:
      mehr|weniger|besser\p{L}*|höher|schlechter|plus|moins|mieux|meilleur\p{L}*|ma|më|me
    ) .*
  )(?:(?:als|que|se)(?!\p{L})|qu['’])`;
const BETWEEN = new RegExp(`(?<!\\p{L})(?:${COMPARED}(?!\\p{L})|${THAN})`, "iu");

/** "Vergleich Umsatz August und September", "September 2025 gegen September 2026" */
const WITH = "(?:und|mit|gegen|et|avec|contre|e?dhe|me|vs\\.?|versus)(?!\\p{L})";
/** "Q3 2025, Q3 2026", but not "Q3 2025 bis Q3 2026" */
const NEXT = `(?<=20\\d\\d),?\\s(?=(?!${WITH}|bis|deri|au|à)(?:\\S+\\s){1,2}20\\d\\d)`;
const AND = new RegExp(`(?<!\\p{L})${WITH}|(?<=\\s)/(?=\\s)|${NEXT}`, "giu");
/** One sum is asked for. */
const TOGETHER = anyWord`
  zusammen, insgesamt, zwischen, ensemble, au total, entre, gjithsej, bashk[eë], mes, midis,
  nd[eë]rmjet`;
const ASKS = /vergleich|unterschied|compar|différence|krahas|dallim/i;

/** "Zum Monat davor", "als letzten" */
const BEFORE = anyWord`
  davor, vorher\p{L}*, vormonat\p{L}*, vorwoche, letzte[mnrs]?, vorige[mnrs]?, précédente?,
  precedente?, dernière?, derniere?, d['’]avant, para(?:prak\p{L}*)?, (?:e|i|t[eë]) kaluar`;

/** "Als im Monat davor", "que le mois précédent": it is told from the first one, not from today. */
const PRECEDING = anyWord`
  davor, zuvor, vorher\p{L}*, vormonat\p{L}*, vorwoche, vorjahr\p{L}*, précédente?, precedente?,
  d['’]avant, para(?:prak\p{L}*| (?:tij|saj|atij|asaj|k[eë]tij|k[eë]saj))`;
const OF_YEAR = anyStem`vorjahr, jahr, an(?:née)?(?!\p{L}), vit`;

/** "Wie viel im August und wie viel im September?" */
const EACH = /(?<!\p{L})(?:und|et|dhe|edhe)\s+(?:wie ?viele?|was|combien|sa|[cçq]ka)(?=\s)/iu;

export const OR = oneOf("oder, ou, apo, ose");
/** "Hatten wir im Juni oder im Juli mehr Umsatz?" */
const EITHER = anyWord`${OR}`;
/** "Mehr als letztes Jahr zur gleichen Zeit?": until the same day. */
const SAME_TIME = anyWord`
  (?:gleiche|selbe)[nrm]? (?:zeitraum|zeitpunkt|zeit|stand), (?:um|zu) die(?:se)?r? zeit,
  (?:même|cette|pareille) (?:période|date|moment|époque),
  (?:nj[eë]jt[eë]n?|k[eë]t[eë]) (?:periudh|koh)\p{L}*`;

/** In the order of the text. Fewer than two where it compares none. */
export function comparedIn(text: string, today: ISODate): readonly Period[] {
  const either = EITHER.exec(text);
  const halves = either ? [text.slice(0, either.index), text.slice(either.index)] : [];
  const each = halves.flatMap((half) => period(half, today) ?? []);
  if (each.length > 1 && each[0]?.from !== each[1]?.from) return each;
  const periods = inOrder(text, today);
  const areYears = periods.length > 1 && periods.every(({ key }) => key === "yearOf");
  return areYears && SAME_TIME.test(text) ? untilToday(periods, today) : periods;
}

const untilToday = (years: readonly Period[], today: ISODate): readonly Period[] =>
  years.map(({ from }) => ({ key: "days", from, to: from.slice(0, 4) + today.slice(4) }));

function inOrder(text: string, today: ISODate): readonly Period[] {
  const isCompared = has(text, "compared");
  const between = isCompared ? BETWEEN.exec(text) : null;
  const each = between ? null : EACH.exec(text);
  const said = between ?? each;
  const isMeant = said || (isCompared && ASKS.test(text));
  for (const found of said ? [said] : text.matchAll(AND)) {
    const one = text.slice(0, found.index);
    const other = text.slice(found.index + found[0].length);
    const periods = isMeant ? beside(one, other, today) : bothOf(one, other, today);
    // "2024, 2025 und 2026" are three.
    const years = !isMeant && periods.every(isOfYears) ? yearsIn(text, today) : [];
    if (periods.length > 1) return years.length > 1 ? years : periods;
  }
  return otherwise(text, today);
}

const isOfYears = ({ from, to }: Period) => from.endsWith("-01-01") && to.endsWith("-12-31");

const YEAR_ALONE = /^\W*20\d\d\W*$/;
/** "Am 3. und 4. September" */
const DAY = /(?<!(?:[qths]|kw ?|woche |semaine |jav[ae] ))(?<!\d)\d{1,2}(?:\.|er?)?\s*$/i;
/** "Diesen und letzten Monat" */
const THIS = /(?<!\p{L})diese[mnrs]?\s*$/iu;
const UNIT = anyWord`woche, monat, quartal, halbjahr, jahr`;

/** "Umsatz Q3 2025 und Q3 2026", but "im ersten und zweiten Quartal" is one time. */
function bothOf(before: string, other: string, today: ISODate): readonly Period[] {
  const one = THIS.test(before) ? before + (UNIT.exec(other)?.[0] ?? "") : before;
  const said = period(other, today);
  const named = period(one, today);
  // "Juli, August und September"
  const isList = one.split(",").filter((part) => period(part, today)).length > 1;
  if (!said || !named || isList || DAY.test(one) || TOGETHER.test(`${one} ${other}`)) return [];
  // "September und Oktober 2025"
  const isOfYear =
    said.key !== "yearOf" &&
    (hasName(one) || named.key === "days") &&
    !read(one, today, false).written;
  const year = isOfYear ? read(other, today, false).written : undefined;
  const first = year ? (period(`${one} ${year}`, today) ?? named) : named;
  const second = YEAR_ALONE.test(other) ? likewise(first, said) : said;
  return first.from === second.from && first.to === second.to ? [] : [first, second];
}

/** "Umsatz 2026 2025", "Vergleich Umsatz September Vorjahr" */
function otherwise(text: string, today: ISODate): readonly Period[] {
  const years = yearsIn(text, today);
  const [plain = ""] = readings(text);
  const lastYear = PERIODS.lastYear
    .map((stem) => stem.replace("=", " ").trim())
    .sort((a, b) => b.length - a.length)
    .find((name) => plain.includes(` ${name}`));
  if (years.length > 0 || !lastYear || !has(text, "compared")) return years;
  const [y] = yearAndMonth(today);
  const first = period(plain.replace(lastYear, " "), today) ?? yearOf(y);
  return [first, likewise(first, yearOf(y - 1))];
}

function beside(one: string, other: string, today: ISODate): readonly Period[] {
  const said = period(other, today);
  const named = period(one, today);
  if (named && PRECEDING.test(other) && !hasName(other)) return [named, preceding(named, other)];
  const first = named ?? (said && now(said, today));
  if (!first) return [];
  const second = said ? likewise(first, said) : first;
  // "Mehr als letztes Jahr?": this one isn't over.
  if (!named && first.key === "yearOf") return untilToday([first, second], today);
  if (second.from !== first.from || second.to !== first.to) return [first, second];
  return BEFORE.test(other) ? [first, before(first)] : [];
}

/** "Als im Juni davor" */
const hasName = (text: string) => / 20\d\d/.test(text) || matchesAny(readings(text), MONTHS.flat());

/** September beside "Vorjahr" is beside September of the year before. */
const preceding = (first: Period, other: string) =>
  OF_YEAR.test(other) && first.key !== "yearOf"
    ? likewise(first, yearOf(yearAndMonth(first.from)[0] - 1))
    : before(first);

const yearAndMonth = (day: ISODate) => day.split("-").map(Number) as [number, number];

const isMonth = ({ key }: Period) => key === "monthOf" || key === "month";

/** "Mehr Umsatz als letztes Jahr?" asks for this one, "… als im September letztes Jahr?" for its September. */
function now(other: Period, today: ISODate): Period | null {
  const [y, m] = yearAndMonth(today);
  if (other.key === "yearOf") return yearOf(y);
  if (!isMonth(other)) return null;
  const [year, month] = yearAndMonth(other.from);
  return monthOf(y, year < y && month < m ? month : m);
}

/** September beside last year is beside September of last year. */
function likewise(first: Period, second: Period): Period {
  if (second.key !== "yearOf" || first.key === "yearOf") return second;
  const [y, m] = yearAndMonth(first.from);
  if (isMonth(first)) return monthOf(second.y, m);
  const inYear = (day: ISODate) => `${second.y + Number(day.slice(0, 4)) - y}${day.slice(4)}`;
  return { key: "days", from: inYear(first.from), to: inYear(first.to) };
}

/** The one of the same length that ends where it begins. */
function before(first: Period): Period {
  const [y, m] = yearAndMonth(first.from);
  const [lastYear, lastMonth] = yearAndMonth(first.to);
  const months = 12 * (lastYear - y) + lastMonth - m + 1;
  const isWhole = monthOf(y, m).from === first.from && monthOf(lastYear, lastMonth).to === first.to;
  if (first.key === "yearOf") return yearOf(y - 1);
  if (isMonth(first)) return monthOf(y, m - 1);
  const to = addDays(first.from, -1);
  // Quarters differ in length.
  if (isWhole) return { key: "days", from: monthOf(y, m - months).from, to };
  return { key: "days", from: addDays(to, -daysBetween(first.from, first.to)), to };
}
