import { useState } from "preact/hooks";

let count = 0;

/** Page and dialogs are drawn apart, and those that Preact counts are the same in each. */
export function useOwnId(): string {
  return useState(() => `own-${++count}`)[0];
}
