// Tells the screens that the firm's data changed, so that they draw themselves anew.

import { useLayoutEffect, useState } from "preact/hooks";

const listeners = new Set<() => void>();

/** Several changes in one go lead to one redraw. */
let announced = false;

export function changed(): void {
  if (announced) return;
  announced = true;
  queueMicrotask(() => {
    announced = false;
    for (const listener of [...listeners]) listener();
  });
}

export function onChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** A component that calls this is drawn again after every change of the firm's data. */
export function useChanges(): number {
  const [count, setCount] = useState(0);
  // At once: data that another computer has sent may arrive before the first picture.
  useLayoutEffect(() => onChange(() => setCount((n) => n + 1)), []);
  return count;
}
