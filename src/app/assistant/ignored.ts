// Words that choose some of a list: where it would be the same without them, the answer hasn't heeded them.

import { CONCEPTS, type Concept } from "../../core/assistant/questions/concepts.ts";
import { countIn } from "../../core/assistant/questions/extreme.ts";
import { hasNoInvoice } from "../../core/assistant/questions/intent/phrases.ts";
import { spelled } from "../../core/assistant/questions/spelling.ts";
import { matchesAny, readings, stems } from "../../core/assistant/words/text.ts";
import { joined } from "../../core/base/text.ts";
import type { Answer } from "./answer.ts";
import { isName } from "./found/records.ts";
import { tellings, without } from "./heeded.ts";

/** One of those that stand together tells of the others, too: what is refused wasn't accepted. */
const STATES: readonly (readonly Concept[])[] = [
  ["accepted", "refused", "expired", "draft"],
  ["done", "late"],
  ["unbilled"],
  ["unsigned"],
  ["undue"],
  ["lost"],
  ["least"],
  ["average"],
  ["monthly"],
  ["share"],
  ["settled"],
  ["credit"],
  ["overtime"],
  ["ill"],
  ["military"],
  ["reminded"],
  ["insured"],
  ["leased"],
  ["tyres"],
  ["inspection"],
  ["damaged"],
];

const WITHOUT = stems("=ohne, =sans, =pa");
/** What may be said of anything */
const KINDS = [
  `stornier, annule, annulee, anulu, abgesagt`,
  `=neu, =neue, =neuen, nouveaux, nouvelles, =rinj, te reja, e reja`,
  `=alt, =alte, =alten, anciens, anciennes, te vjet, e vjet`,
  `=gross, =grosse, =grossen, =grands, =grandes, te medha`,
  `=klein, =kleine, =kleinen, =petits, =petites, te vogl`,
  `=abgerechnet, =abgerechnete, =abgerechneten, =facturee, =facturees, faturuara`,
  `=nie, =niemals, =jamais, =kurre`,
  `=allein, =alleine, =seul, =seule, =vetem`,
].map(stems);

const IMPORTANT = stems("wichtig, important, rendesish");

/** Each with the words by which an answer tells that it heeded it. */
const CHOOSES = [
  ...STATES.flatMap((alike) =>
    alike.map((concept) => ({
      said: CONCEPTS[concept],
      told: alike.flatMap((one) => CONCEPTS[one]),
    })),
  ),
  ...[WITHOUT, ...KINDS].map((said) => ({ said, told: said })),
  { said: IMPORTANT, told: [...IMPORTANT, ...CONCEPTS.best] },
  // What is late or waits for an answer has done so for long.
  { said: CONCEPTS.aged, told: [...CONCEPTS.overdue, ...CONCEPTS.waiting] },
];

type Word = RegExpExecArray;

function cut(question: string, words: readonly Word[]): string {
  const rest = words.reduceRight(
    (text, { 0: word, index }) => text.slice(0, index) + text.slice(index + word.length),
    question,
  );
  return rest.replace(/\s+/g, " ").trim();
}

const speaksOf = (text: string, stems: readonly string[]) => matchesAny(readings(text), stems);

/** It is written almost like "große". */
const SIZE = /^gr(?:ö|oe)(?:ß|ss)e$/i;

/** "Nicht" and "abgerechnet": without any of them the question doesn't speak of it. */
const wordsOf = (question: string, said: readonly string[]): readonly Word[] =>
  speaksOf(question, said)
    ? [...question.matchAll(/[\p{L}\d][\p{L}\d'’-]*/gu)].filter(
        (word) => !SIZE.test(word[0]) && !speaksOf(cut(question, [word]), said),
      )
    : [];

/** Who needs new clothes has none yet, and prices are found by all that is said. */
const LISTS = /^#\/(?!ausruestung|leistungen)/;

/** Of a longer text each word would take its time. */
const LONGEST = 300;

/** What is over stands among the appointments, and what ends among the deadlines. */
const ENDING = /^#\/(?:termine|fristen)/;
const answerLink = ({ more }: Answer) => (more && "href" in more ? more.href : "");

/** But neither a part of "RE-2026-0015" nor of a link */
const NUMBER = /(?<![\p{L}\d-])\d+(?![\p{L}\d-])/gu;

const YEAR = /^20\d\d$/;

/** `reply` answers without opening anything. */
export function tellingIgnored(
  question: string,
  answer: Answer,
  reply: (question: string) => Answer,
): Answer {
  const { rows = [] } = answer;
  const isList = rows.some(({ href = "" }) => LISTS.test(href));
  if (!isList || question.length > LONGEST) return answer;
  const whole = JSON.stringify(answer);
  const all = tellings(answer);
  const isIgnored = (words: readonly Word[]) => {
    const [[only = ""] = []] = words;
    // "Februar" may mean that of 2027, too, but no other year's.
    const rest = YEAR.test(only)
      ? question.replace(only, `${Number(only) - 1}`)
      : cut(question, words);
    return words.length > 0 && rest !== "" && JSON.stringify(reply(rest)) === whole;
  };
  // "Welche Baustellen sind noch nicht fertig?" asks for the usual ones, and yesterday's appointments are over.
  const { not, done, draft } = CONCEPTS;
  const isDenied = speaksOf(spelled(question, isName), not);
  const isUsual = speaksOf(question, done) && (isDenied || ENDING.test(answerLink(answer)));
  // "Ohne Antwort" are those that wait for one, and "ohne Rechnung" those that aren't billed.
  const isUnbilled = hasNoInvoice(question) && all.every((one) => speaksOf(one, CONCEPTS.unbilled));
  const isUnpaid = speaksOf(question, CONCEPTS.open);
  const tellsWithout = speaksOf(question, CONCEPTS.waiting) || isUnpaid || isUnbilled;
  const numbers = [...question.matchAll(NUMBER)]
    // "Top 5 Kunden", also where there are fewer
    .filter(([number]) => !(countIn(question) === Number(number) && rows.length <= Number(number)))
    .filter(([number]) => !all.every((one) => one.match(NUMBER)?.includes(number)))
    .map((number) => [number]);
  const ignored = CHOOSES.filter(
    ({ said }) =>
      !(isUsual && (said === done || said === draft)) && !(tellsWithout && said === WITHOUT),
  )
    .filter(({ told }) => !all.every((one) => speaksOf(one, told)))
    .map(({ said }) => wordsOf(question, said))
    .concat(numbers)
    .filter(isIgnored)
    .map((words) => words.map(([word]) => word).join(" "));
  return ignored.length > 0 ? without(joined(", ", ...new Set(ignored)), answer) : answer;
}
