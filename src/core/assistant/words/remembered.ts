// Reading a message again at each key asks the same of the same texts.

import { mayPause } from "./pieces.ts";

/** Letters of all texts together */
const MOST = 1_000_000;
/** What an answer takes beside them */
const ANSWER = 200;

/**
 * The same text, stored by itself. What is cut out of a message keeps all of that in the memory; and where the message
 * has a "€" or a "’", it takes two bytes a letter, and patterns run half as fast over that.
 */
export const apart = (text: string) => [...text].join("");

/** The function, with what it found for the latest texts. */
export function remembered<T>(find: (text: string) => T): (text: string) => T {
  const known = new Map<string, T>();
  let size = 0;
  return (text) => {
    let found = known.get(text);
    if (found === undefined) {
      const own = apart(text);
      found = find(own);
      if (size > MOST) {
        known.clear();
        size = 0;
      }
      size += text.length + ANSWER;
      known.set(own, found);
      if (found !== undefined) mayPause();
    }
    return found;
  };
}
