// Expected failures of mail, updates and calendar links: answers with a code that the page has words for.

import type { Refusal } from "../src/core/channels.ts";

export class Refused extends Error {
  readonly code: string;

  constructor(code: string, message: string) {
    super(message);
    this.code = code;
  }
}

/** `otherwise` is the code of a failure that has none of its own. */
export function refusal(failure: unknown, otherwise: string): Refusal {
  const error = failure instanceof Error ? failure : new Error(String(failure));
  if (error.name === "TimeoutError") return { error: "Zeitüberschreitung", code: "timeout" };
  const { code } = error as NodeJS.ErrnoException;
  return {
    error: reason(error) || String(code ?? otherwise),
    code: typeof code === "string" ? code : otherwise,
  };
}

/** A failed request hides its reason in the cause, a failed connection in the list of what it tried. */
function reason(error: Error): string {
  if (error instanceof AggregateError && !error.message) return reason(error.errors[0]);
  // One with a code of its own tells enough.
  const isHidden = error.cause instanceof Error && !("code" in error);
  return isHidden ? reason(error.cause as Error) : error.message;
}
