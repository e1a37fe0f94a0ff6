// What the firm chose for the words of earlier messages.

import type { FirmData } from "../../../data/firm.ts";
import { isRemoval, isVerb, namesService } from "../../library/index.ts";
import { content } from "../../words/content.ts";
import { words } from "../../words/text.ts";

/** A service of the catalog by its id, one of the library by its German name, or the customer's own words. */
export type Choice = { c: string } | { lib: string } | { free: 1 };

/** `at` is when it was chosen. */
export type Learned = Choice & { at: number };

/** By the key of the words. */
export type LearnedChoices = Record<string, Learned>;

const MOST_WORDS = 4;

/** The words that name a work, or all that say something when none does; empty when nothing does. */
export function learnKey(text: string): string {
  const said = [...telling(text)];
  const naming = said.filter((word) => namesService(word) || isRemoval(word));
  // "Montieren" alone would stand for everything that is mounted, "streichen" for all that is painted.
  const key = naming.every(isVerb) ? said : naming;
  return key.every(isVerb) ? "" : key.sort().slice(0, MOST_WORDS).join(" ");
}

/** Also short names such as "WC". */
function telling(text: string): ReadonlySet<string> {
  const long = new Set(content(text));
  return new Set(words(text).filter((word) => long.has(word) || isShortName(word)));
}

const isShortName = (word: string) => word.length === 2 && namesService(word);

/** The choice whose words all stand in the text; the one with the most of them. */
export function learnedFor(text: string, learned: LearnedChoices | undefined): Learned | null {
  const said = telling(text);
  const removes = [...said].some(isRemoval);
  let best: Learned | null = null;
  let most = 0;
  for (const [key, choice] of Object.entries(learned ?? {})) {
    const sought = key.split(" ");
    if (!sought[0] || sought.length <= most || !sought.every((word) => said.has(word))) continue;
    // Who knocks tiles off wants none laid.
    if (removes !== sought.some(isRemoval)) continue;
    best = choice;
    most = sought.length;
  }
  return best;
}

const MOST_CHOICES = 400;

/** The oldest choices make room. The list is a new one then: by that a reading knows that it has changed. */
export function remember({ settings }: FirmData, key: string, choice: Choice, now = Date.now()) {
  if (!key) return;
  const learned = { ...settings.ruvoLearn, [key]: { ...choice, at: now } };
  const byAge = Object.keys(learned).sort((a, b) => ageOf(learned[b]) - ageOf(learned[a]));
  for (const old of byAge.slice(MOST_CHOICES)) delete learned[old];
  settings.ruvoLearn = learned;
}

const ageOf = (choice: Learned | undefined) => choice?.at ?? 0;
