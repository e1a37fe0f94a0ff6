// Patterns that are put together from several, and what they find.

import { quick } from "../../words/quick.ts";
import { remembered } from "../../words/remembered.ts";

/** What stands for any of these patterns, wherever it is in a text. */
export const anyOf = (...patterns: readonly string[]) =>
  quick(new RegExp(patterns.join("|"), "iu"));

/** All that a pattern finds. Each position asks the same sentences for it, and at each key most of them are as before. */
export const allOf = (pattern: RegExp) =>
  remembered((text): readonly RegExpExecArray[] => [...text.matchAll(pattern)]);

/** Whether a pattern finds anything, for whoever asks as often */
export const hasSome = (pattern: RegExp) => remembered((text) => pattern.test(text));
