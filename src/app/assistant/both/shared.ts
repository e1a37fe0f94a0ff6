// What all ways of asking two things at once share.

import { conceptsIn, isTopic } from "../../../core/assistant/questions/concepts.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { oneOf } from "../../../core/assistant/words/text.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import type { Answer } from "../answer.ts";
import { withParts } from "../found/parts.ts";
import { foundIn } from "../found/records.ts";

/** What one of two questions takes from the other. */
export interface Context {
  found: Found;
  period: Period | null;
  /** It asks for some of the records that the other one speaks of. */
  isDated?: boolean;
  /** It asks the same of another time. */
  isInstead?: boolean;
  /** The documents of the customers of whom the other one tells. */
  isTheirs?: (doc: Doc) => boolean;
  withPeople?: boolean;
  /** Nothing is opened. */
  isTrial?: boolean;
}

export const NOTHING: Context = { found: {}, period: null };

export type Ask = (typed: string, given?: Context) => Answer;

/** What only one of them didn't heed stands before its answer. */
function isSame({ say: one, ...first }: Answer, { say: other, ...second }: Answer): boolean {
  const says = one === other || one.endsWith(` ${other}`) || other.endsWith(` ${one}`);
  return says && JSON.stringify(first) === JSON.stringify(second);
}

export function both(first: Answer, second: Answer): Answer | null {
  if (isSame(first, second)) return null;
  // "Wer ist krank, wer hat Urlaub und wer ist frei?": who is away is told once.
  const { also, ...next } = second;
  if (also && isSame(first, next)) return second;
  return { ...behind(first, second), chips: second.chips ?? first.chips };
}

/** What the first one tells besides comes last, once. */
export function behind({ also, ...first }: Answer, second: Answer): Answer {
  const isTold = !also || JSON.stringify(second).includes(JSON.stringify(also));
  return { ...first, also: isTold ? second : behind(second, also) };
}

export const AND = oneOf("und, et, dhe");

/** "Edhe" is "noch", too: it parts two questions only where the second one asks anew. */
export const ALSO = oneOf("und, et, dhe, edhe");

export const SMALL = oneOf(
  "mit, für, bei, frau, herrn?, familie, von, vom, der, die, das, den, dem, à, aux?, avec, chez, pour, madame, monsieur, mme, m\\.?, de, du, des, la, les, zonja, zoti, i, e, me, p[eë]r, te, të",
);

/** "Faller", "Meier-Huber" or K-1004 */
export const NAME = "(\\p{L}[\\p{L}-]+\\d*)";

/** Two records of one kind. */
export const isPair = (first: Found, second: Found) =>
  (["cust", "emp", "site"] as const).some(
    (kind) => first[kind] && second[kind] && first[kind] !== second[kind],
  );

export const named = (name: string) => withParts(name, foundIn(name));

export const hasTopic = (half: string) => [...conceptsIn(half)].some(isTopic);
