// A question with what was found in it, and what several kinds of questions are told apart by.

import { addDays, todayISO } from "../../../base/dates.ts";
import type { Concept } from "../concepts.ts";
import { period } from "../period/period.ts";
import type { Found, Intent, patterns } from "./intents.ts";

export interface Asked extends Found {
  question: string;
  said: ReadonlySet<Concept>;
  saysAny(...concepts: Concept[]): boolean;
  saysAll(...concepts: Concept[]): boolean;
  /** The longest pattern whose concepts all occur. */
  best: (typeof patterns)[number] | undefined;
}

/** Nothing when no answer has it, and undefined when the next kind may know. */
export type Aim = Intent | null | undefined;

export const isRankedBy = (said: ReadonlySet<Concept>) =>
  (["best", "most"] as const).some((concept) => said.has(concept));

export const isOfMost = (said: ReadonlySet<Concept>) => isRankedBy(said) || said.has("least");

/** "Was wird noch fertig?" */
export const isEnding = (said: ReadonlySet<Concept>) => said.has("done") && said.has("willBe");

/** It has been, or is today. */
export function isOneDay(question: string): boolean {
  const day = period(question);
  return day !== null && day.from === day.to && day.from <= todayISO();
}

/** What is left is told for a year. */
export function isWholeYear(question: string): boolean {
  const days = period(question, todayISO(), true);
  return days === null || days.key === "yearOf";
}

/** A day or a week that isn't over, or all from a day on. */
export function isThisWeek(question: string): boolean {
  const days = period(question, todayISO(), true);
  if (!days || days.to < todayISO()) return false;
  return days.key === "onward" || days.to < addDays(days.from, A_WEEK);
}
const A_WEEK = 7;
