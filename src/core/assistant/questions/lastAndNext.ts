// "La semaine d'avant", "muajin që vjen", "im abgelaufenen Jahr": last and next times, in the words that the tables have.

import { todayISO } from "../../base/dates.ts";
import { oneOf } from "../words/text.ts";
import { everyPattern, pattern } from "./patterns.ts";
import { period } from "./period/period.ts";

const TIMES = oneOf(`
  woche, monat, jahr, quartal, halbjahr, wochenende, (?:mon|diens|donners|frei|sams|sonn)tag, mittwoch`);
const TIMES_IN_FRENCH = oneOf(`
  semaine, mois, année, an, trimestre, semestre, week-end, weekend, lundi, mardi, mercredi, jeudi, vendredi, samedi,
  dimanche`);
/**
 * Stems, unlike the German and French words: the patterns take the ending separately, as it
 * decides the article.
 */
const TIMES_IN_ALBANIAN = oneOf(`
  jav, muaj, vit, tremujor, gjasht[eë]mujor, fundjav, vikend, h[eë]n, mart, m[eë]rkur, enjt, premt, shtun, diel`);

/**
 * Also stems. Only they are replaced, so the ending stays: "abgelaufenen Jahr" becomes "letzten
 * Jahr".
 */
const OVER = oneOf("abgelaufen, vergangen, verflossen, verstrichen, vorig, zurückliegend");
const COMING = oneOf("anstehend, bevorstehend, darauffolgend, folgend, kommend");
const OVER_IN_FRENCH = oneOf(`
  écoulée?, qui précède, qui s['’]est (?:achevée?|écoulée?|terminée?), qui est (?:finie?|passée?),
  qui vient de (?:finir|passer|s['’]achever|s['’]écouler|se terminer)`);
/**
 * "Qui vient de finir" is over, hence the exception.
 */
const COMING_IN_FRENCH = oneOf("à venir, qui arrive, qui commence, qui suit, qui vient(?! de )");
const OVER_IN_ALBANIAN = oneOf(`
  q[eë] (?:sapo )?(?:iku|kaloi|kaluam|shkoi|mbaroi|p[eë]rfundoi|(?:e )?lam[eë] pas), paraprake?,
  (?:[ei]|[st][eë]) (?:m[eë]parsh[eë]?me?|shku[ae]?me?)`);
const COMING_IN_ALBANIAN = oneOf(`
  q[eë] (?:po |do (?:t[eë] )?)?(?:vjen|vij[eë]?|vijon|pason), pasuese?, vijuese?, (?:[ei]|[st][eë]) ardhme`);

/** "Javën e", "javës së", "muajit të", "viti i" */
const ARTICLES: Readonly<Record<string, string>> = { s: "së", t: "të", i: "i" };

/**
 * The function gets the whole match first, then the groups. A group that took no part is
 * undefined, which is how `isOver` tells before from after.
 */
type Rewording = readonly [RegExp, (...found: string[]) => string];

/**
 * Applied from top to bottom, each to the result of the one before. For Albanian the last letter
 * of the noun picks the article: "muajit që kaloi" becomes "muajit të kaluar", and other endings
 * get "e".
 */
const REWORDED: readonly Rewording[] = [
  [everyPattern`(?<!\p{L})${OVER}(?=e[mnrs]? ${TIMES})`, () => "letzt"],
  [everyPattern`(?<!\p{L})${COMING}(?=e[mnrs]? ${TIMES})`, () => "nächst"],
  // "La dernière semaine de septembre" is another one.
  [
    everyPattern`
      (?<![\p{L}-])(derni[eè]re?|prochaine?) (${TIMES_IN_FRENCH})(?![\p{L}-]| d(?:e |u |es |['’]))`,
    (_, which = "", time = "") => `${time} ${which}`,
  ],
  [everyPattern`(?<=(?<!\p{L})${TIMES_IN_FRENCH} )${OVER_IN_FRENCH}(?!\p{L})`, () => "dernière"],
  [everyPattern`(?<=(?<!\p{L})${TIMES_IN_FRENCH} )${COMING_IN_FRENCH}(?!\p{L})`, () => "prochaine"],
  [
    everyPattern`(?<=(?<!\p{L})${TIMES_IN_ALBANIAN}(\p{L}*) )${OVER_IN_ALBANIAN}(?!\p{L})`,
    (_, ending = "") => `${ARTICLES[ending.slice(-1)] ?? "e"} kaluar`,
  ],
  [
    everyPattern`(?<=(?<!\p{L})${TIMES_IN_ALBANIAN}\p{L}* )${COMING_IN_ALBANIAN}(?!\p{L})`,
    () => "tjetër",
  ],
];

/**
 * "Monat davor" becomes "letzten Monat", "Jahr danach" "nächstes Jahr".
 */
const ENDINGS: Readonly<Record<string, string>> = { woche: "e", monat: "en", jahr: "es" };

/** Beside another time than the current one they mean that before or behind it. */
const ALONE: readonly Rewording[] = [
  [
    pattern`(?<!\p{L})(woche|monat|jahr) (?:(davor|vorher|zuvor)|danach|darauf|drauf)(?!\p{L})`,
    (_, time = "", isOver) =>
      `${isOver ? "letzt" : "nächst"}${ENDINGS[time.toLowerCase()]} ${time}`,
  ],
  [
    pattern`
      (?<!\p{L})(${TIMES_IN_FRENCH}) (?:
        (d['’]avant|précédente?)|d['’]après|suivante?
      )(?!\p{L}| (?:les?|la|no[eë]l|pâques)(?!\p{L})| l['’])`,
    (_, time = "", isOver) => `${time} ${isOver ? "dernière" : "prochaine"}`,
  ],
];

function isOfNow(question: string): boolean {
  const today = todayISO();
  // Each part is checked alone. On 10 January "Dezember und Januar" taken as one span would
  // contain today, but December by itself doesn't.
  return question.split(/ (?:und|et) /).every((part) => {
    const other = period(part, today);
    // No time at all counts as now. ISO dates sort as text, so plain comparison is enough.
    return !other || (other.from <= today && today <= other.to);
  });
}

export function withLastAndNext(question: string): string {
  const text = REWORDED.reduce((read, [said, meant]) => read.replace(said, meant), question);
  // The phrase is cut out before the check, so that only the rest of the question decides. Beside
  // "Februar", asked in March, "Monat davor" is left alone, since "letzten Monat" would mean
  // February itself.
  return ALONE.reduce(
    (read, [said, meant]) => (isOfNow(read.replace(said, " ")) ? read.replace(said, meant) : read),
    text,
  );
}
