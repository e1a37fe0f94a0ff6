// Names of the firm's records in a question.

import { norm, readings } from "./text.ts";

export interface Named {
  id: string;
  names: readonly (string | undefined)[];
}

/** Albanian puts an ending behind a name: "fatura e Velanit" is Velani's. */
const ENDING = /^(?:it|in|i|s|t|e|se|es|ve|n)?(?: |$)/;

/** Who bears the longest name that stands in the text. */
export function findName(text: string, candidates: readonly Named[]): string | null {
  const read = readings(text);
  let longest = 0;
  let found: string | null = null;
  for (const { id, names } of candidates) {
    for (const given of names) {
      const name = norm(given);
      if (name.length <= Math.max(longest, 2) || /^[\d ]+$/.test(name)) continue;
      if (!read.some((reading) => stands(name, reading))) continue;
      longest = name.length;
      found = id;
    }
  }
  return found;
}

function stands(name: string, text: string): boolean {
  for (let at = text.indexOf(` ${name}`); at >= 0; at = text.indexOf(` ${name}`, at + 1)) {
    if (ENDING.test(text.slice(at + 1 + name.length))) return true;
  }
  return false;
}
