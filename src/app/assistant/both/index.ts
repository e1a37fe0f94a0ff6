// Two questions in one text: each has its own answer.

import { has } from "../../../core/assistant/questions/concepts.ts";
import { intent } from "../../../core/assistant/questions/intent/intent.ts";
import { pattern } from "../../../core/assistant/questions/patterns.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import type { Answer } from "../answer.ts";
import { IS_QUESTION, IS_STATE, inHalves } from "./halves.ts";
import { besideAnother, ofTwo } from "./pairs.ts";
import { type Ask, both, type Context, hasTopic, isPair, named } from "./shared.ts";
import { contextOf, isWhole } from "./taken.ts";

/**
 * Tries the readings in turn; the first that gives an answer ends the search, so the order decides
 * when a text fits several. A reading also gives null where both() finds its two answers to be the
 * same, and then the next one gets its turn. Null at the end means that no reading held.
 */
export function askBoth(typed: string, ask: Ask): Answer | null {
  return (
    inAndOut(typed, ask) ??
    ofTwoKinds(typed, ask) ??
    andFromWhom(typed, ask) ??
    inList(typed, ask) ??
    ofTwo(typed, ask) ??
    besideAnother(typed, ask) ??
    inHalves(typed, ask)
  );
}

/** "Haben wir mehr eingenommen als ausgegeben?" */
const IN_AND_OUT = pattern`
  (?<!\p{L})(?:
    eingenommen|verdient|reingekommen|encaissé|gagné|reçu|fitu\p{L}*|ark[eë]tu\p{L}*|marr[eë]?
  )(?!\p{L}).*(?<!\p{L})(?:als|que|qu['’]|se)(?!\p{L}|\s(?:im|letzte)).*(?:
    ausgegeben|bezahlt|dépensé|payé|shpenzu\p{L}*|harxhu\p{L}*
  )(?!\p{L})`;

function inAndOut(typed: string, ask: Ask): Answer | null {
  if (!IN_AND_OUT.test(typed)) return null;
  // Neither of the two fixed words below names a time, so the period is read from the whole text
  // and handed to both.
  const then: Context = { found: {}, period: period(typed), isInstead: true };
  return both(ask("Zahlungseingänge", then), ask("Ausgaben", then));
}

/** "Welche Führerscheine oder Bescheinigungen laufen ab?": what is said of both stands behind them. */
const TWO_KINDS = pattern`
  ^(
    \W*(?:welche|quel(?:le)?s|cil[aeë]t)
  )\s(\p{L}{4,})\s(?:und|oder|et|ou|dhe|edhe|apo|ose)\s(\p{L}{4,})\s(\S+\s.+)$`;

function ofTwoKinds(typed: string, ask: Ask): Answer | null {
  const [all, which, one = "", other = "", said] = TWO_KINDS.exec(typed) ?? [];
  const areTopics = [one, other].every((kind) => hasTopic(kind) || has(kind, "paper"));
  if (!all || !areTopics) return null;
  // Each kind is put between the question word and the shared rest: "Welche Führerscheine laufen
  // ab?" and "Welche Bescheinigungen laufen ab?"
  const [first, second] = [one, other].map((kind) => ask(`${which} ${kind} ${said}`));
  return first && second ? both(first, second) : null;
}

/** "Was haben wir im August eingekauft, und bei wem am meisten?" */
const AND_FROM_WHOM = pattern`
  ,?\s+(?:und|et|e?dhe)\s+(?:bei wem|wo|chez qui|où|te kush|ku)\s+(?:
    am meisten|le plus|m[aeë] (?:s[eë] )?shum\p{L}*
  )\W*$`;

function andFromWhom(typed: string, ask: Ask): Answer | null {
  // Without the tail, replace() returns the text unchanged, so equality below means no match.
  const first = typed.replace(AND_FROM_WHOM, "");
  if (first === typed || !has(first, "bought")) return null;
  // The second question is a fixed sentence without a time, while the first keeps its own words,
  // such as "im August".
  const then: Context = { found: {}, period: period(typed), isInstead: true };
  return both(ask(first), ask("Bei wem haben wir am meisten eingekauft?", then));
}

/** "Umsatz September, Ausgaben September": no sentence, but two things that are asked for. */
function inList(typed: string, ask: Ask): Answer | null {
  const [first = "", second = "", ...more] = typed.split(/,\s+/);
  const isListed = [first, second].every(
    (part) =>
      part.split(" ").length < MOST_LISTED &&
      !IS_QUESTION.test(part) &&
      !IS_STATE.test(part) &&
      !IT_IS.test(part) &&
      isWhole(part, false),
  );
  // Two parts with the same intent pass only if they name two different records of one kind.
  const isSame = intent(first) === intent(second) && !isPair(named(first), named(second));
  if (!isListed || more.length > 0 || isSame) return null;
  // contextOf() takes the other part first and the one being asked second.
  return both(ask(first, contextOf(second, first)), ask(second, contextOf(first, second)));
}

/**
 * The comparison is strict: a part of four words passes, one of five doesn't.
 */
const MOST_LISTED = 5;

/** "La facture de Faller, elle est payée ?" */
const IT_IS = /^(?:elles?|ils?|sie|er|es) (?:est|sont|a|ont|ist|sind|hat|haben)(?!\p{L})/iu;
