// How often and how long: "alle 2 Wochen von April bis Oktober", "14 Schnitte", "pendant 4 semaines". The name of a service doesn't say it.

import { says } from "../words/lexicon.ts";
import { COUNT } from "../words/quantities.ts";
import { folded, words } from "../words/text.ts";

const NUMBER = new RegExp(`^(?:\\d+x?|${COUNT})$`, "u");
const SMALL = ["often", "when", "where", "link", "article", "one", "and"] as const;
const TIMES = ["time", "season", "regular", "visits"] as const;

const isTime = (word: string) => TIMES.some((list) => says(list, word));
/** "Par an", but not "an der Wand" */
const isOfTime = (said: string, before = "") =>
  words(said).some((word) =>
    word === "an" ? /par$/iu.test(before) || said !== word : isTime(word),
  );
const isBetween = (said: string) =>
  words(said).every((word) => NUMBER.test(folded(word)) || SMALL.some((list) => says(list, word)));

export function termsIn(text: string): string {
  const found: string[] = [];
  let run: string[] = [];
  const end = () => {
    const last = run.findLastIndex((said, at) => isOfTime(said, run[at - 1]));
    // "Une semaine sur deux"
    const term = run.slice(0, last + (last >= 0 && run[last + 1] === "sur" ? 3 : 1));
    if (term.length > 1 || says("regular", term.join(""))) found.push(term.join(" "));
    run = [];
  };
  for (const said of text.match(/[^\s,;()]+|[,;()]/gu) ?? []) {
    if (words(said).length > 0 && (isOfTime(said, run.at(-1)) || isBetween(said))) run.push(said);
    else end();
  }
  end();
  return found.join(", ");
}
