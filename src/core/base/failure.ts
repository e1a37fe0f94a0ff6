/** What a failure says, whatever was thrown; some of the browser's have a name only. */
export function messageOf(failure: unknown): string {
  return failure instanceof Error ? failure.message || failure.name : String(failure);
}
