// Typing errors in a question: "Rechnugen", "überfälig", "chantie".

import { STOP } from "../words/content.ts";
import { remembered } from "../words/remembered.ts";
import { isSigned } from "../words/signed.ts";
import { standard } from "../words/spoken.ts";
import { inParts, matchesAny, norm, stems } from "../words/text.ts";
import { CONCEPTS, TOPICS } from "./concepts.ts";
import { WEEKDAYS } from "./days.ts";
import { OFF, TRADE } from "./domain.ts";
import { everyWord } from "./patterns.ts";
import { MONTHS, PERIODS } from "./period/tables.ts";

const ASKED = [
  ...Object.values(CONCEPTS),
  ...MONTHS,
  ...WEEKDAYS,
  ...Object.values(PERIODS),
].flat();

/** Whether a word is one that questions are made of, and so nobody's name. */
export const isKnown = remembered(
  (word) => isAsked(word) || matchesAny([` ${word}`], [...TRADE, ...OFF]),
);

/** Whether a word only says what is asked, not about what. */
export const isAsked = remembered(
  (word) => STOP.has(word) || matchesAny(inParts(` ${word}`), ASKED),
);

const WHOLE = new Set([...ASKED, ...TRADE, ...OFF].map((stem) => stem.replace("=", "")));

/** Whether the tables have just this word, and not only its beginning: "Preis", but not "Preisig". */
export const isWord = (word: string) =>
  STOP.has(word) || WHOLE.has(word) || WHOLE.has(word.replace(/(?<=.{3})e?n?$/, ""));

/** Near to a word of the tables, and right as they are: "vergangene Woche", "Rasen mähen", "die Schule". */
const OTHERS = new Set([
  ...Object.values(PERIODS).flatMap((list) => list.flatMap((stem) => stem.split(" "))),
  ...stems(`
    montage, montagen, schule, schulen, mahen, weiter, weitere, weiterer, weiteres, konten, geholt, gewahlt, verlauf,
    contrat, contrats, numer, numeri, kujdes, kujdeset, kujdesi, courrier, courriers, facteur, render, rendent,
    rregulloj, rregullojme, kamin, kamine, kamins, remarque, remarques, objet, objets, gewahlte, gewahlten, absender,
    zeilen, verlangert, weiteren, anhange, anhangen, contraire, patienter, propos, habituel, retabli, numerimi, rende,
    dorezo`),
]);

/** Shorter words with one letter changed are other words. */
const LEAST = 6;
const isRight = (word: string) =>
  OTHERS.has(word) ||
  isAsked(word) ||
  [TRADE, OFF].some((list) =>
    list.some((stem) => stem.length >= LEAST - 1 && word.startsWith(stem)),
  );
const MENDED = [...new Set([...Object.values(TOPICS).flat(), "stornier"])].filter(
  (stem) => /^\w+$/.test(stem) && stem.length >= LEAST,
);

/** "Dinstag", "Montg": whole words, for "Montagne" is none of them. */
const DAYS = WEEKDAYS.flat()
  .map((stem) => stem.replace("=", ""))
  .filter((stem) => /^\w+(?:tag|woch|di|che)$/.test(stem) && stem.length >= LEAST);

/** At most one letter is missing, added, changed or has changed places with its neighbour. */
export function isNear(a: string, b: string): boolean {
  if (Math.abs(a.length - b.length) > 1) return false;
  let at = 0;
  while (at < a.length && a[at] === b[at]) at++;
  const isSwapped = a[at] === b[at + 1] && a[at + 1] === b[at];
  if (isSwapped && a.slice(at + 2) === b.slice(at + 2)) return true;
  const restA = a.slice(a.length >= b.length ? at + 1 : at);
  const restB = b.slice(b.length >= a.length ? at + 1 : at);
  return restA === restB;
}

/** Behind a stem stands an ending, not another word: "Ständerwand" is no "Stunde". */
const ENDING_LENGTH = 2;

const begins = (word: string, stem: string) =>
  word.slice(0, 2) === stem.slice(0, 2) &&
  [-1, 0, 1].some((more) => {
    const rest = word.length - stem.length - more;
    return rest >= 0 && rest <= ENDING_LENGTH && isNear(word.slice(0, stem.length + more), stem);
  });

/** "Gröste Rechnung" */
const LARGEST = /(?<!\p{L})gr(?:ö|oe|o)s(?=te[nrsm]?(?!\p{L}))/giu;

/** Short words are mended only where everybody knows what is meant. */
const OFTEN: readonly (readonly [RegExp, string])[] = [
  [/(?<!\p{L})t(?:ü|ue|y)(?:ff?|v)(?:in|it|i)?(?!\p{L})/giu, "TÜV"],
  [/(?<!\p{L})hu(?: ?(?:und|[/+&]) ?au)?(?!\p{L})/giu, "TÜV"],
  [everyWord`morn, morge`, "morgen"],
  [/(?<!\p{L})wie?\s?vie?l(?=(?:e[nr]?)?(?!\p{L}))/giu, "wie viel"],
  [/(?<!\p{L})(nächst|letzt|dies)e? woche?(?!\p{L})/giu, "$1e Woche"],
  [/(?<!\p{L})woch(?!\p{L})/giu, "Woche"],
  [/(?<!\p{L})werkstat(?!\p{L})/giu, "Werkstatt"],
  [/(?<!\p{L})offne(?=[rn]? \p{L}*(?:rechn|angeb|post))/gu, "offene"],
  [/(?<!\p{L})ki(?= (?:est|es|a|travail|bosse))/giu, "qui"],
  [/(?<!\p{L})d(?:e|ei|ai)min(?!\p{L})/giu, "demain"],
  [/(?<!\p{L})dheure/giu, "d'heure"],
  [/(?<!\p{L})(?:ch?iff?re) d['’]?aff?aires?/giu, "chiffre d'affaires"],
  [/(?<!\p{L})nes[eë]?r(?!\p{L})/giu, "nesër"],
  [/(?<!\p{L})s[eë]?mut(?!\p{L})/giu, "sëmurë"],
  [/(?<!\p{L})borgj/giu, "borxh"],
  [/(?<!\p{L})hapme(?!\p{L})/giu, "hapura"],
];

/** The text with the words that were meant. Names stay as they are. */
export function spelled(text: string, isName: (word: string) => boolean): string {
  let mended = standard(
    OFTEN.reduce((read, [said, meant]) => read.replace(said, meant), text.replace(LARGEST, "größ")),
    isName,
  );
  for (const word of mended.match(/[\p{L}'’]+/gu) ?? []) {
    const plain = norm(word);
    if (isSigned(word)) continue;
    // In Kosovo many write "qmim" for "çmim".
    const withC = plain.replace(/^q(?=[^u].{2})/, "c");
    if (withC !== plain && !isAsked(plain) && isAsked(withC)) mended = mended.replace(word, withC);
    if (plain.length < LEAST - 1 || isRight(plain)) continue;
    const meant =
      MENDED.find((stem) => begins(plain, stem)) ?? DAYS.find((day) => isNear(plain, day));
    if (meant && !isName(plain)) mended = mended.replace(word, meant);
  }
  return mended;
}
