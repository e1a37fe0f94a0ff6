// Tells whoever listens that something has changed.

import { useLayoutEffect, useState } from "preact/hooks";

export interface Signal {
  tell(): void;
  /** Answers how to stop listening. */
  on(listener: () => void): () => void;
}

export function signal(): Signal {
  const listeners = new Set<() => void>();
  return {
    tell() {
      for (const listener of [...listeners]) listener();
    },
    on(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** Draws a component again whenever one of these tells. */
export function useSignals(...sources: Signal["on"][]): void {
  const [, redraw] = useState(0);
  // At once: whoever draws the component may tell in the same go.
  useLayoutEffect(() => {
    const stops = sources.map((on) => on(() => redraw((n) => n + 1)));
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
