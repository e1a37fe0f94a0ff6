// What a screen looked like when it was left: it opens again with the same search and filter.

import { useState } from "preact/hooks";

/** Each state, and how it began. */
const states = new Map<object, object>();

/** For a state that is also changed elsewhere than on its screen, by a link for example. */
export function keep<State extends object>(state: State): State {
  if (!states.has(state)) states.set(state, { ...state });
  return state;
}

/** `kept` lives as long as the window, or until another state of the firm is loaded. */
export function useKept<State extends object>(
  kept: State,
): [state: Readonly<State>, change: (change: Partial<State>) => void] {
  const [, redraw] = useState(0);
  return [
    keep(kept),
    (change) => {
      Object.assign(kept, change);
      redraw((n) => n + 1);
    },
  ];
}

/** What was found, picked or checked in other data tells nothing about these. */
export function forgetKept(): void {
  for (const [state, first] of states) {
    for (const name of Object.keys(state)) Reflect.deleteProperty(state, name);
    Object.assign(state, first);
  }
}
