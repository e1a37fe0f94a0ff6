// People say one thing in many ways, and the word lists know one of them.

import { mayPause } from "./pieces.ts";
import { quick } from "./quick.ts";
import { remembered } from "./remembered.ts";

export type Rewording = readonly (readonly [said: RegExp, meant: string])[];

/** What is meant may also be decided by what was found, but by nothing else of the letter. */
type Rule = readonly [said: RegExp, meant: string | ((said: string, ...found: string[]) => string)];
export type Rules = readonly Rule[];

type Step = (text: string) => string;

/** The letter after all these rules, one after another. A list of rules is prepared once: it is to be a constant. */
export function reworded(letter: string, rules: Rules): string {
  const steps = prepared.get(rules) ?? stepsOf(rules);
  prepared.set(rules, steps);
  return steps.reduce((text, step) => step(text), letter);
}
const prepared = new WeakMap<Rules, readonly Step[]>();

const made = new WeakMap<Rule, Rule>();
function ready(rule: Rule): Rule {
  const known = made.get(rule) ?? [quick(rule[0]), rule[1]];
  made.set(rule, known);
  return known;
}

/** Most rules see one line at a time: when a letter is edited, they are asked again only for the line that changed. */
function stepsOf(rules: Rules): Step[] {
  const steps: Step[] = [];
  for (let from = 0, to = 0; from < rules.length; from = to) {
    const isLocal = staysInLine(rules[from]);
    while (to < rules.length && staysInLine(rules[to]) === isLocal) to++;
    const alike = rules.slice(from, to).map(ready);
    const step: Step = (text) => alike.reduce(replaced, text);
    // Each line keeps the break before it, for rules that look for that.
    steps.push(isLocal ? lineByLine(step, /(?=\n)/) : step);
  }
  return steps;
}

function replaced(text: string, rule: Rule): string {
  const [said, meant] = rule;
  const after = typeof meant === "string" ? text.replace(said, meant) : text.replace(said, meant);
  if (!used.has(rule)) {
    used.add(rule);
    mayPause();
  }
  return after;
}
const used = new WeakSet<Rule>();

/** The same step, taken again only for lines that have changed: it must see no further than to the end of one. */
export function lineByLine(step: Step, ends = /(?<=\n)/): Step {
  const known = remembered(step);
  const inLines = (text: string) => text.split(ends).map(known);
  return (text) => (text.includes("\n") ? inLines(text).join("") : step(text));
}

/** Whether a rule finds the same in a line, whatever stands in the others. */
function staysInLine(rule: Rule | undefined): boolean {
  if (!rule) return false;
  const [{ source, global, multiline, dotAll }] = rule;
  const rest = source
    // "[^.\n]"
    .replace(/\[\^[^\]]*\\[ns][^\]]*\]/g, "")
    // "(?<=^|[.!?\n] ?)": where a line begins
    .replace(/\(\?<=(?:\(\?:)?\^\|\[[^\]]*\\n\]\)?(?:\\s\*)?/g, "")
    .replace(multiline ? LINE_END : END, "");
  const further = multiline ? /\\[nsDPW]|\[\^/ : /\\[nsDPW]|\[\^|\$/;
  return global && !dotAll && !further.test(rest);
}
/** "(?=\s*(?:[.!?\n]|$))": where a line ends, also without the "\n" when "$" stands for it */
const END = /\(\?=\\s\*\(\?:(?:\$\|\[[^\]]*\\n[^\]]*\]|\[[^\]]*\\n[^\]]*\]\|\$)/g;
const LINE_END = /\(\?=\\s\*(?:\(\?:(?:\[[^\]]*\]\|)?)?\$/g;
