// "3 Wohnungen, je Wohnung 60 m² Laminat": what is told of one place is wanted in all of them.

import { isFacade } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, type Figure, figuresIn, numberOf, unitNamed } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { folded, words } from "../../words/text.ts";
import { BULLET, INTRO, MARKS } from "../marks.ts";
import { hasVerb, isThing, namesPlace } from "../roles.ts";
import { isAside } from "./aside.ts";
import { SHORT } from "./sentences.ts";

// All patterns are for texts without accents.

/** What a building has several of */
const PLACE =
  "(?:(?:\\p{L}*(?:zimmer|raum|wohnung|geschoss|buro|stock(?:werk)?)|bad|etage|haus|gebaude|balkon|chambre|piece|salle|appart\\p{L}*|logement|studio|bureau|niveau|maison|batiment|balcon)(?:e?n|[sx])?|raumen?|badern?|hausern?|(?:dhom|banes|zyr)[ae]t?|banj[ao]t?|kat(?:et?)?|shtepi(?:te)?|ballkon)(?!\\p{L})";
/** "Je", "par", "in jedem der 3" */
const EACH = `(?<!\\p{L})(?:je|pro|par|(?:jede[mnrs]?|chaque|cdo|chacune?|secil[aei]n?)(?: (?:der|des|von|d|nga|prej))?(?: (?:${COUNT})\\d*)?) `;
const OF_ONE = new RegExp(
  `(?:(?<!\\p{L})(?:in|auf|dans|pour|sur|fur|ne|per|nder) )?${EACH}(\\p{L}{3,})(?: de bains?)?`,
  "gu",
);
const OF_PLACE = new RegExp(EACH + PLACE, "u");
const IS_PLACE = new RegExp(`^${PLACE}$`, "u");

/** "150 € pro Wohnung", "pro Etage kostet das 300 €", "Preis pro Zimmer" */
const PAID = new RegExp(
  [
    `\\d € ${EACH}\\p{L}+`,
    `${EACH}\\p{L}+[^,;:\\d]{0,25}[\\d.,'’]*\\d €`,
    `(?<!\\p{L})(?:preise?|kosten|tarif|prix|couts?|cmimi?n?) ${EACH}\\p{L}+`,
  ].join("|"),
  "gu",
);

/** Whether a sentence tells what there is in one of several places. */
export const tellsOfOne = remembered((sentence) => OF_PLACE.test(sentence.replace(PAID, "")));

const SENTENCES = new RegExp(`(?<=[;\\n]|(?<!(?<!\\p{L})(?:${SHORT}))[.!?]+\\s)`, "u");

/** "Je Raum: Laminat 20 m²; Wände 45 m²; 2 Türen", also line by line */
const IN_SENTENCE = `(?:[^.!?\\n]|[.!?](?!\\s|$)|(?<=(?<!\\p{L})(?:${SHORT.toLowerCase()}))(?<!\\d ?[mh])\\.)*`;
const LIST = new RegExp(
  `${EACH}(\\p{L}{3,}) ?:(?:${IN_SENTENCE};${IN_SENTENCE}|[\\s${INTRO}]*(?:\\n\\s*${BULLET}[^\\n]+)+)`,
  "gu",
);
/** What is listed for one of several places */
export const listsOfOne = (text: string): string[] =>
  (text.match(LIST) ?? []).map((list) => list.replace(MARKS, " "));

/** The letter with what there is in all places, where somebody tells how many there are. */
export const withAll = (letter: string) =>
  folded(letter).search(OF_ONE) < 0
    ? letter
    : withLists(letter)
        .split(SENTENCES)
        .map((sentence) => inAll(sentence, letter))
        .join("");

function withLists(letter: string): string {
  const text = folded(letter);
  let told = "";
  let from = 0;
  for (const { 0: list, 1: noun = "", index } of text.matchAll(LIST)) {
    const count = countOf(noun, letter);
    const start = index + list.indexOf(":") + 1;
    const end = index + list.length;
    const all =
      count === 1 || list.search(PAID) >= 0 ? null : timesEach(letter.slice(start, end), count);
    if (all === null) continue;
    told += letter.slice(from, index) + all;
    from = end;
  }
  return told + letter.slice(from);
}

const LINES = new RegExp(`([;\\n${BULLET}])`, "u");

/** Every line of a list, where each has one figure */
function timesEach(list: string, count: number): string | null {
  let told = "";
  for (const line of list.split(LINES)) {
    const [figure, other] = figuresIn(line);
    if (other || figure?.kind === "range" || says("together", line)) return null;
    told += figure ? times(line, figure, count) : line;
  }
  return told;
}

function inAll(sentence: string, letter: string): string {
  const [found, more] = folded(sentence).matchAll(OF_ONE);
  if (!found || more || folded(sentence).search(PAID) >= 0) return sentence;
  const [all, noun = ""] = found;
  const count = countOf(noun, letter);
  if (count === 1) return sentence;
  const before = sentence.slice(0, found.index);
  const behind = sentence.slice(found.index + all.length);
  // "Bitte pro Wohnung rechnen: 60 m² Laminat"
  const colon = sentence.indexOf(":", found.index);
  if (colon > 0 && isAside(sentence.slice(0, colon)))
    return timesBehind(sentence.slice(colon + 1), noun, count) ?? sentence;
  const [, rest = "", own = ""] = /^(.*[,:(]\s|)(.*)$/su.exec(before) ?? [];
  const isOpen = (figure: Figure) => isBesides(own, noun)(figure) && !isOfAll(own, figure, count);
  const [figure, other] = figuresIn(own).filter(isOpen);
  // "60 m² Laminat pro Wohnung", but "60 m² Laminat und 2 Türen pro Wohnung"?
  if (figure) return other ? sentence : rest + times(own, figure, count) + behind;
  const told = timesBehind(behind, noun, count);
  return told === null ? sentence : before + told;
}

/** "3 Wohnungen à 60 m²" are 180 m² already. */
function isOfAll(text: string, { kind, qty, from, to }: Figure, count: number): boolean {
  const [, each = ""] = /(\d+(?:[.,]\d+)?)\s*\p{L}+[²2]?$/u.exec(text.slice(from, to)) ?? [];
  const all = Number(each.replace(",", ".")) * count;
  return kind === "measure" && Math.abs(qty - all) < 0.01;
}

/** Whether a figure isn't that of "3 Wohnungen" itself. */
const isBesides =
  (text: string, noun: string) =>
  ({ kind, to }: Figure) =>
    kind !== "count" || !words(text.slice(to)).slice(0, 2).some(isForm(noun));

/** "Je Etage 45 m² Wand und 12 m² Decke", but not the staircase or the façade that is named behind it */
function timesBehind(text: string, noun: string, count: number): string | null {
  const parts = text.split(PARTS);
  const isClosed = (at: number) => parts.slice(at).some((part) => AND.test(part));
  let told = "";
  let first: Figure | undefined;
  for (const [at, part] of parts.entries()) {
    const [figure, other] = figuresIn(part).filter(isBesides(part, noun));
    // "Ein Angebot pro Wohnung: Laminat 60 m², 45 m² und 50 m²"
    if (!first && !figure && words(part).length > 0) return null;
    if (first && (words(part).some(isElsewhere) || says("together", part)))
      return told + parts.slice(at).join("");
    // "Je Wohnung 60 m² Laminat verlegen, 2 Türen lackieren": also in each?
    const isOpen = first && !AND.test(parts[at - 1] ?? "") && (hasVerb(part) || !isClosed(at));
    // "Je Wohnung 60 m², also 180 m²", "12 Stufen"
    const isOther = figure?.qty === (first?.qty ?? 0) * count || says("step", part);
    if (figure && (isOpen || isOther || other || figure.kind === "range")) return null;
    told += figure ? times(part, figure, count) : part;
    first ??= figure;
  }
  return first ? told.replace(/^[\s,:]+/u, "") : null;
}
const isElsewhere = (word: string) => namesPlace(word) || isFacade(word) || says("around", word);
const PARTS = new RegExp(`(,(?!\\d)\\s*|\\s${form("and")}\\s)`, "iu");
const AND = new RegExp(`^\\s${form("and")}\\s$`, "iu");

function times(text: string, figure: Figure, count: number): string {
  if (isOfAll(text, figure, count)) return text;
  const { from, to, qty, unit, kind } = figure;
  const all = String(Math.round(qty * count * 100) / 100).replace(".", ",");
  const measure = kind === "count" || !unit ? "" : ` ${unit === "lfm" ? "m" : unit}`;
  const behind = text.slice(to).trimStart();
  // "Pro Bad 6 m. Im Flur …": the full stop isn't only that of the unit.
  const end = behind === "" && text[to - 1] === "." ? "." : "";
  return `${text.slice(0, from)}${all}${measure}${end} ${behind}`;
}

/** How many there are of it, or 1 where that isn't plain: "das Haus hat 6 Wohnungen, in 2 Wohnungen …" */
function countOf(noun: string, letter: string): number {
  const text = folded(letter);
  if (unitNamed(noun) && !IS_PLACE.test(noun)) return 1;
  if (!(IS_PLACE.test(noun) || isThing(noun)) || PART_OF.test(text)) return 1;
  const counts = [...text.matchAll(COUNTED)]
    .filter(({ 2: counted }) => words(counted).some(isForm(noun)))
    .map(({ 1: number = "" }) => numberOf(number));
  const [count = 1] = counts;
  return counts.every((other) => other === count) ? count : 1;
}
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d.,'’/-]|(?<!\\p{L})(?:im|au|nr|ne|kati) )(${COUNT}\\d*)(?= (\\p{L}{3,}(?: \\p{L}{3,})?))`,
  "gu",
);
const PART_OF = new RegExp(`${form("partOf")} (?:${COUNT})`, "u");

/** "Etage", "Etagen"; "banese", "banesa" */
const isForm = (noun: string) => (word: string) =>
  word.includes(noun.length > 4 ? noun.slice(0, -1) : noun);
