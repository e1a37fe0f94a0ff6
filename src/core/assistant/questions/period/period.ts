// The period that a question asks for: "gestern", "muajin e kaluar", "mars 2024", "am 5.1.".

import { addDays, type ISODate, todayISO } from "../../../base/dates.ts";
import { compare } from "../../../base/text.ts";
import { inFull } from "../../words/months.ts";
import { matchesAny, norm, oneOf, readings } from "../../words/text.ts";
import { inFigures } from "../numerals.ts";
import { everyPattern, lines, pattern } from "../patterns.ts";
import { type Asked, days, onward, type Period, read, yearOf } from "./asked.ts";
import { ago, ahead, count } from "./counted.ts";
import { date, dates, daysOfMonth, month, months, monthsIn, weekOf } from "./dates.ts";
import { dayInMonth, isWeekday, table, weekday, weekend } from "./near.ts";
import { christmas, easter, part, parts, season, week } from "./parts.ts";
import { MONTHS, YEARS } from "./tables.ts";

/** "1.-15. Februar", "du 4 au 8", "prej 4 deri 8" */
const SPAN = /(?<=\d\.)\s?[-–]\s?(?=\d)|(?<=\b(?:du|prej|nga) \d{1,2}(?:er)?) (?:au|deri) (?=\d)/gi;

/** "De mercredi à vendredi", but not "le devis de mercredi à Müller" */
const FROM_TO =
  /(?<=(?<!\p{L})(?:d[eu] |d['’]|depuis |dès )(.+) )(?<!\d(?:er)? )(?:à|au)(?= (\d{1,2}(?:er)? \p{L}+|\p{L}{3,}))/giu;
const spanned = (text: string, today: ISODate) =>
  text.replace(FROM_TO, (to, one: string, other: string) =>
    [one, other].every((said) => named(read(said, today, false))) ? "jusqu'à" : to,
  );

/** "Vor Freitag" and "vor Ende Monat", but not "vor zwei Wochen" */
const BY_DAY = [
  [
    /(?<!\p{L})vor(?= (?:(?:dem|nächstem|nächsten|kommendem) )?(?:\p{L}+tag|mittwoch|(?:monats|jahres)?ende|\d{1,2}\.)(?!\p{L}))/giu,
    "bis",
  ],
  [/(?<!\p{L})avant(?= (?:la )?fin )/giu, "jusqu'à"],
  [
    everyPattern`
      (?<!\p{L})para(?= (?:t[eë] (?:h[eë]n|mart|m[eë]rkur|enjt|premt|shtun|diel)\p{L}*|dat[eë]s|fund))`,
    "deri",
  ],
] as const;

const TOTALS = oneOf(`
  umsatz, gewinn, einnahmen, ausgaben, kosten, affaires, ca, ventes, recettes, dépenses, qarkullimi, xhiroja, shitjet,
  shpenzimet`);
/** "Unter 2000 Euro" names no year, but "Umsatz 2025 Euro" does. Nor do the customer K-2026 and the vehicle OG-HI 2026. */
const SUM = everyPattern`
  (?<!\p{L})(?:
    über|unter|mehr als|weniger als|plus de|moins de|mbi|nën|nen|se
  ) 20\d\d(?!\d|\s*(?:und|et|dhe))
  |(?<!\d|(?<!\p{L})${TOTALS}(?: \p{L}+)? )20\d\d ?(?:€|euros?|eur|chf|franken|francs?|km|stunden|heures?)(?!\p{L})
  |(?<!\p{L})\p{L}{1,2}-(?:\p{L}{1,2} ?)?20\d\d(?![\d-])`;

/** "Une veste d'hiver", "un jardin d'hiver" and "goma dimri" name no time. */
const SEASONAL = everyPattern`
  (?<=(?<!\p{L})(?:
    vestes?|pantalons?|gants|chaussures|vêtements|pneus?|jardins?|services?|(?:xhaket|jakn|rrob|k[eë]puc|dorez|gom)\p{L}*
  ) )(?:d['’](?:hiver|été)|(?:t[eë] |e )?(?:dimri|dimrit|dim[eë]rore|ver[eë]s|verore))(?!\p{L})`;

/** "März 24", "3/24" */
const SHORT_YEAR = pattern`
  (?<=
    (?<![\d.,/]|[qths])(?:0?[1-9]|1[0-2])\/|(?<!\p{L})(\p{L}{3,})\.?\s['’]?
  )([2-4]\d)(?=[\s?!.]*$)`;
const withCentury = (text: string) =>
  text.replace(SHORT_YEAR, (year, month?: string) =>
    !month || MONTHS.some((names) => matchesAny(readings(month), names)) ? `20${year}` : year,
  );

/**
 * `isAhead`: for appointments and plans. "Februar" is then the coming one and "Montag" the next one, where a question
 * for revenue means those that were.
 */
export function period(text: string, today = todayISO(), isAhead = false): Period | null {
  const plain = BY_DAY.reduce(
    (said, [by, until]) => said.replace(by, until),
    spanned(withCentury(inFull(inFigures(text))), today),
  );
  const asked = read(
    plain.replace(SEASONAL, " ").replace(SUM, " ").replace(SPAN, " bis zum "),
    today,
    isAhead,
  );
  return (
    dates(asked) ??
    daysOfMonth(asked) ??
    weekOf(asked) ??
    months(asked) ??
    years(asked) ??
    parts(asked) ??
    both(asked) ??
    before(asked) ??
    after(asked) ??
    until(asked) ??
    since(asked) ??
    named(asked)
  );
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

/** "Ende August", "le 2e trimestre", "vitit të kaluar" */
const NAMED = lines`
  (
    (?:
      (?:
        zum|dem|den|der|des|anfang|beginn|mitte|ende|(?:vor)?letzte[mnr]
        |(?:nächste|kommende|diese)[mnrs]?|cette|en|au|à|la|le|du|de|début|fin|ne|në|me|më|fund
        |fundit?
      )\s+
      |l['’]\s*
    )*(?:
      \d{1,2}(?:er|e|\.)?\s|(?:t[eë]|e)\s|(?:erste|zweite|dritte|vierte)\p{L}?\s
      |(?:premi|deuxi|troisi|quatri)\p{L}+\s
    )?\S+(?:
      \s(?:
        20\d\d|derni[eè]re?|passée?|précédente?|prochaine?|tjet[eë]r
        |(?:e|t[eë]|s[eë]) (?:kaluar|shkuar|ardhsh[eë]m\p{L}*|par[eë]|dyt[eë]|tret[eë]|kat[eë]rt)
      )
    )*
  )`;
const said = (before: string) => new RegExp(`(?:^|\\s)(?:${before})\\s+${NAMED}`, "iu");
const UNTIL = said("bis|avant|jusqu\\S*|d['’]ici|deri|à(?= (?:aujourd|ce jour))");
const SINCE = said("seit|depuis|q[eë] (?:nga|prej)");
/** Of what was it means the same, but plans begin with it. */
const FROM = said("ab|dès|à partir(?: d[eu])?|prej|nga");
// "Sa para në janar" asks for money, and "kemi pas në janar" tells what was.
const BEFORE = said("vor|avant|para(?! n[eë] )");
const AFTER = said("nach|après|(?<!(?:ka|kam|ke|kemi|kena|keni|kan[eë]|me) )pas(?! n[eë] )");

/** "Prej Velanit sivjet" tells from whom, and "nach Kunden 2025" in what order, not since when. */
function isTime(text: string, { today, isAhead }: Asked): boolean {
  const plain = text.replace(/(?<=\p{L}) 20\d\d/u, "");
  return (
    / (?:anfang|beginn|mitte|ende|debut|milieu|mi |fillim|fund|fin)/.test(` ${norm(plain)}`) ||
    [plain, `vom ${plain}`].some((said) => named(read(said, today, isAhead)) !== null)
  );
}

/** "Jan" alone is no month. */
function readTime(text: string, ...rest: [today: ISODate, isAhead: boolean, written?: number]) {
  const alone = read(text, ...rest);
  return named(alone) || /\d/.test(text) ? alone : read(`vom ${text}`, ...rest);
}

const namedBy = (pattern: RegExp, asked: Asked) => {
  const { text, today, isAhead, written } = asked;
  const said = pattern.exec(text)?.[1];
  return said && isTime(said, asked) ? named(readTime(said, today, isAhead, written)) : null;
};

/** "Ostern", "Sommer", "Juli", but not "diese Woche" */
const isSpan = ({ key, from, to }: Period) => key === "monthOf" || (key === "days" && from < to);

/** "Vor Juli" ends with June, and "vor Ostern" before Good Friday. A day is told with "bis", and may be that one still. */
function before(asked: Asked): Period | null {
  const next = namedBy(BEFORE, asked);
  if (!next || !(isSpan(next) || next.key === "yearOf")) return null;
  const end = addDays(next.from, -1);
  const start = asked.isAhead ? asked.today : `${end.slice(0, 4)}-01-01`;
  return start <= end ? days(start, end) : null;
}

/** "Nach Juni" begins with July. */
function after(asked: Asked): Period | null {
  const over = namedBy(AFTER, asked);
  if (!over) return null;
  const start = addDays(over.to, 1);
  if (!asked.isAhead) return start <= asked.today ? days(start, asked.today) : null;
  // "Après demain" is one day.
  const isDated = /\d/.test(AFTER.exec(asked.text)?.[1] ?? "") || isSpan(over);
  return isDated ? onward(start) : null;
}

/** "Bis Ende August" begins with the year, or today when it looks ahead. */
function until(asked: Asked): Period | null {
  const { text, today, isAhead, written } = asked;
  const [said = "", last = ""] = UNTIL.exec(text) ?? [];
  const to = last && isTime(last, asked) ? readTime(last, today, isAhead, written) : null;
  let end = to && named(to);
  if (!to || !end) return null;
  // Asked on a Friday, "bis Freitag" is a week.
  if (isAhead && end.to === today && isWeekday(to)) end = days(addDays(today, 7));
  const rest = text.replace(said, "");
  // Asked on the 5th, "vom 4. bis 8." has begun.
  const starts = [isAhead, false].flatMap((ahead) => named(read(rest, today, ahead)) ?? []);
  if (starts.length === 0) {
    return days(isAhead ? today : `${end.to.slice(0, 4)}-01-01`, end.to);
  }
  const start = starts.find(({ from }) => from <= end.to);
  return start ? days(start.from, end.to) : end;
}

/** "Umsatz 2025 2026" */
function years(asked: Asked): Period | null {
  const all = [...(asked.read[0] ?? "").matchAll(/ (20\d\d)(?= |$)/g)].map(([, year]) =>
    Number(year),
  );
  const [first, last] = [Math.min(...all), Math.max(...all)];
  if (all.length < 2 || first === last) return null;
  // "Ende 2025 bis Mitte 2026"
  const isSpan = / (?:bis|jusqu\w*|deri) /.test(asked.read[0] ?? "");
  return (isSpan && until(asked)) || days(yearOf(first).from, yearOf(last).to);
}

const ADJECTIVE = /(?:letzte|vorige|diese|nächste|kommende)[mnrs]?$/iu;

/** "Heute und morgen" are two days. */
function both({ text, today, isAhead, written }: Asked): Period | null {
  const [, one = "", other = ""] =
    /(\S+(?:\s\S+)?)\s(?:und|et|dhe|edhe|oder|ou|apo|ose)\s(\S+(?:\s\S+)?)/iu.exec(text) ?? [];
  // "Letztes und vorletztes Jahr"
  const unit = ADJECTIVE.test(one) ? other.split(/\s/).at(-1) : "";
  const spans = [`${one} ${unit}`, other].flatMap((part) => {
    const isTime = named(read(part, today, isAhead)) !== null;
    return (isTime && named(read(part, today, isAhead, written))) || [];
  });
  const [day, next] = spans;
  // Asked on a Tuesday, "Montag und Dienstag" are those of next week.
  if (isAhead && day && next && next.to === addDays(day.from, -6))
    return days(day.from, addDays(day.from, 1));
  const [first, last] = spans.sort((a, b) => compare(a.from, b.from));
  return first && last ? days(first.from, last.to) : null;
}

/** "Termine ab Montag" are all from then on, "krank seit Montag" ends today. */
function since(asked: Asked): Period | null {
  const { today, isAhead } = asked;
  const past = namedBy(SINCE, { ...asked, isAhead: false });
  const start = past ?? namedBy(FROM, asked);
  if (start && !past && isAhead) return onward(start.from);
  return start && start.from < today ? days(start.from, today) : null;
}

/** "Im Jahr 2025", "de l'année 2025" and "në vitin 2025" name one year. */
const YEAR_CALLED =
  / (?:(?:im|vom|des) jahre?s?|jahres\w+|(?:de )?l ?annee|(?:ne )?viti[nt]?)(?= 20\d\d )/g;

/** Years that stand beside each other, in their order: "2026 im Vergleich zu 2025", but not "von 2025 bis 2026" or "zwischen 2025 und 2026". */
export function yearsIn(typed: string, today: ISODate): Period[] {
  const text = typed.replace(SUM, " ");
  const all = period(text, today);
  const isWhole = all?.from.endsWith("-01-01") && all.to.endsWith("-12-31");
  const [plain = ""] = readings(text);
  const isSpan =
    / (?:bis|au|jusqu\w*|deri) (?:\w+ )?20\d\d| (?:zwischen|entre|mes|midis|ndermjet) | (?:zusammen|insgesamt|ensemble|au total|gjithsej|bashke) /.test(
      `${plain} `,
    );
  if (!isWhole || isSpan || monthsIn(read(text, today, false)).length > 0) return [];
  const y = Number(today.slice(0, 4));
  // "Vitin e kaluar" holds "vitin", too: what is found is written as its year.
  const inFigures = YEARS.flatMap(([names, away]) => names.map((name) => ({ name, away })))
    .sort((a, b) => b.name.length - a.name.length)
    .reduce(
      (said, { name, away }) => said.replace(` ${name.replace("=", "")} `, ` ${y + away} `),
      `${plain} `.replace(YEAR_CALLED, " "),
    );
  const years = new Set((inFigures.match(/(?<= )20\d\d(?= )/g) ?? []).map(Number));
  return years.size > 1 ? [...years].map(yearOf) : [];
}
