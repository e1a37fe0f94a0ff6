// "Kaputt sind 3 Steckdosen und die Lampe im Flur": what is wrong with all of them is read best behind the last one.

import { form } from "../../words/lexicon.ts";

/**
 * Captures the whole list as one group, two to ten things long; a single thing doesn't match, so
 * its sentence stays.
 */
const listOf = (thing: string, and: string) => `(${thing}(?:(?:,|,? ${and}) ${thing}){1,9})`;

const GERMAN = listOf(
  "(?:\\d+|eine?|der|die|das|unsere?|meine?) [\\p{L}-]{3,}(?: (?:im|am|vom|in der|an der|auf dem) [\\p{L}-]+)?",
  "und",
);
const FRENCH = listOf(
  "(?:(?:\\d+|une?|les?|la|notre|nos|m[ao]n|mes) |l['’])\\p{L}{3,}(?: (?:du |de la |des |de l['’]|d['’]|dans la |dans le |de )\\p{L}+)?",
  "et",
);
const ALBANIAN = listOf(
  "(?:\\d+ \\p{L}{4,}|(?!e?dhe )\\p{L}{3,}(?:a|i|u|at|et|it))(?: (?:[ei]|n[ëe]) \\p{L}{3,})?",
  "(?:e?dhe|e)",
);
const END = "(?=\\s*(?:[.;!?\\n]|$)| e?dhe me )";

/**
 * As a lookbehind it consumes nothing, so "leider" stays in front of the turned sentence.
 */
const BEGINS = "(?<=(?:^|[.!?\\n])\\s*(?:leider |malheureusement )?)";
/**
 * Group 1 must be the fault and group 2 the list, as withFaultLast reads them by position. Negated
 * verbs need no "sind" or "sont", hence the empty strings.
 */
const RULES: readonly (readonly [said: RegExp, are: string])[] = [
  [
    new RegExp(`${BEGINS}(${form("fault")}\\p{L}*) (?:ist|sind):? ${GERMAN}${END}`, "gimu"),
    "sind ",
  ],
  [new RegExp(`${BEGINS}(en panne) ?: ?${FRENCH}${END}`, "gimu"), "sont "],
  [new RegExp(`${BEGINS}((?:ne |n['’])\\p{L}+ (?:plus|pas)) ?:? ?${FRENCH}${END}`, "gimu"), ""],
  [
    new RegExp(
      `(?<!\\p{L})((?:nuk|s['’]?)(?: ?po)? ?(?:pun|mbyll|hap|ndez|ngroh|nxe)\\p{L}+):? ${ALBANIAN}${END}`,
      "giu",
    ),
    "",
  ],
];

/**
 * "En panne : la lampe et le four" becomes "la lampe et le four sont en panne".
 */
export const withFaultLast = (letter: string) =>
  RULES.reduce(
    (text, [said, are]) =>
      text.replace(
        said,
        (_, fault: string, things: string) => `${things} ${are}${fault.toLowerCase()}`,
      ),
    letter,
  );
