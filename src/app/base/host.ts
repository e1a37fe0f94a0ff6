// The desktop host as the page sees it. In the browser there is none, and every caller tests for it.

import type { KxNative } from "../../core/channels.ts";

declare global {
  interface Window {
    kxNative?: KxNative;
  }
}

export function host(): KxNative | undefined {
  return window.kxNative;
}
