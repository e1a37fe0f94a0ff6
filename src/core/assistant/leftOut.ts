// What a question speaks of and its answer doesn't: all payments say nothing of "Ist die Miete bezahlt?"

import { CONCEPTS, conceptsIn, isTopic } from "./concepts.ts";
import { FILLERS } from "./fillers.ts";
import { type Intent, tells } from "./intent.ts";
import { langOf } from "./letter.ts";
import { PERIODS, period } from "./period.ts";
import { isAsked, isNear } from "./spelling.ts";
import { inParts, matchesAny, norm, stems, unbound, words } from "./text.ts";
import { unitOf } from "./units.ts";
import { strength } from "./words.ts";

/** "Chiffre" and "affaires", which only count together, are understood too. */
const PHRASED = new Set(
  [CONCEPTS, PERIODS].flatMap((table) => Object.values(table).flat().join(" ").split(/[ =]+/)),
);

/** What is spoken of stands behind these. */
const BEFORE = new Set(
  stems(`
    der, die, das, den, dem, des, ein, eine, einen, einem, einer, kein, keine, keinen, unser, unsere, unserer,
    unserem, unseren, mein, meine, meinem, meinen, meiner, fur, von, vom, zum, zur, mit, ohne, bei, beim, in,
    im, am, an, auf, aus, nach, uber, wegen, pro, le, la, les, l, un, une, des, du, de, d, au, aux, mon, ma,
    mes, son, ses, leur, leurs, nos, notre, ce, cet, ces, pour, sur, en, par, sans, avec, chez, plus, a, comme, quel, quelle, viel,
    welche, welches, e, i, te, se, sa, cfare, nje, per, nga, prej, ne, me, pa`),
);

/** "Über 10000 Euro", but not "2026". */
const AMOUNT = /^(?!20\d\d$|0)[\d.'’ ]{4,}$/;
/** Albanian ones stand where nouns do: "i ndërrojmë". */
const VERB = /(?:jme|jne|oj)$/;
const LEAST = 4;
const ENDING_LENGTH = 3;

const isPlain = (word: string) =>
  PHRASED.has(word) || isAsked(word) || matchesAny([` ${word}`], FILLERS);

/** Whether a word is one of those that questions are made of, and tells nothing more. */
export const isUsual = (word: string) => partsOf(word).every(isPlain);

const STEMS = [...new Set(Object.values(CONCEPTS).flat())].flatMap((stem) => {
  const plain = stem.replace("=", "").trim();
  return plain.length >= LEAST && !plain.includes(" ") ? plain : [];
});
/** "Zahlungseingänge", "facturables" */
const ENDING = /^(?:.{0,4}|ungen|lich.*|[aei]ments?|[ai]ble[sr]?|ations?|antes?|issent)$/;
const LINK = /^(?:en|es|er|s|n|e)(?=.{4})/;

/** "Arbeitskleidung" speaks of work and of something else, "Telefonrechnung" of a telephone, too. */
function partsOf(word: string): readonly string[] {
  const known = STEMS.filter((stem) => word.startsWith(stem));
  if (known.some((stem) => ENDING.test(word.slice(stem.length)))) return [word];
  const [, parted = ""] = inParts(` ${word}`);
  const parts = parted.trim().split(" ");
  if (parts.length > 1) return parts;
  const ends = known.flatMap((stem) => {
    const end = word.slice(stem.length);
    return [[stem, end] as const, [stem, end.replace(LINK, "")] as const];
  });
  return ends.find(([, end]) => isPlain(end)) ?? ends[0] ?? [word];
}

/** Where somebody waits for the answer. */
const ASIDE = /(?<!\p{L})(?:am telefon|au téléphone|n[eë] telefon)(?!\p{L})/giu;

/** A container is ordered, too, and asked for. */
function isMeasure(word: string): boolean {
  const unit = unitOf(word);
  return unit !== null && unit !== "Container" && unit !== "Sack";
}

/** So few words are all that is spoken of. */
const FEW = 3;

/** `told` is the answer to `aim`, with all names of those whom it is about. */
export function leftOut(question: string, told: string, aim?: Intent): string[] {
  const said =
    unbound(question.replace(ASIDE, " ")).match(/\d{1,3}(?:[.'’ ]\d{3})+(?!\d)|[\p{L}\d]+/gu) ?? [];
  const answered = words(told);
  const figures = told.replace(/(?<=\d)[.'’\s](?=\d)/g, "");
  // Albanian nouns stand without an article, and not everybody types capitals.
  const isPlainText = langOf(question) === "sq" || !/\p{Lu}/u.test(question.slice(1));
  const isNoun = (word: string, i: number) =>
    isPlainText || said.length <= FEW || /^\p{Lu}/u.test(word) || BEFORE.has(norm(said[i - 1]));
  const isHeeded = (word: string) =>
    isMeasure(word) || answered.some((other) => isTold(word, other));
  const missed = said.filter((word, i) => {
    const plain = norm(word);
    if (/\d/.test(plain)) return AMOUNT.test(word) && !figures.includes(word.replace(/\D/g, ""));
    if (plain.length < LEAST || VERB.test(plain) || isHeeded(plain)) return false;
    const [first = plain] = partsOf(plain);
    return isUsual(plain) ? aim && isElsewhere(first, aim) && !isHeeded(first) : isNoun(word, i);
  });
  return [...new Set(missed)];
}

/** "Dach" is told by "Dachgeschoss", and "Treppenhäusern" by "Treppenhaus", but not "Hausmeister" by "Haus". */
const isTold = (word: string, other: string) =>
  word.length > other.length + ENDING_LENGTH
    ? false
    : strength(word, other) > 0 || (other.length > 5 && isNear(word, other));

/** Whether a word is known, but as a subject of other answers. */
function isElsewhere(word: string, aim: Intent): boolean {
  const subjects = [...conceptsIn(word)];
  return (
    subjects.length > 0 &&
    subjects.every((subject) => isTopic(subject) && !tells(aim, subject)) &&
    period(word) === null
  );
}
