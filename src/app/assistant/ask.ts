// From a question to its answer.

import type { TextKey } from "../base/i18n.ts";
import type { Answer } from "./answer.ts";

export const EXAMPLES = [] as readonly TextKey[];

/** Nothing for an empty question. */
export function ask(question: string): Answer | null {
  return question.trim() ? { say: "" } : null;
}
