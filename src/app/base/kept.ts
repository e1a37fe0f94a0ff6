// What a screen looked like when it was left: it opens again with the same search and filter.

import { useState } from "preact/hooks";

/** `kept` lives as long as the window. */
export function useKept<State extends object>(
  kept: State,
): [state: Readonly<State>, change: (change: Partial<State>) => void] {
  const [, redraw] = useState(0);
  return [
    kept,
    (change) => {
      Object.assign(kept, change);
      redraw((n) => n + 1);
    },
  ];
}
