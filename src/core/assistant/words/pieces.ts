// A letter is first read in seconds: thousands of patterns are made ready by it. Whoever can't wait has it read in pieces.
// What was found is remembered, so that each piece soon gets to where the last one ended.

let isOver: (() => boolean) | undefined;

const PAUSE = new Error("The time of a piece is over");

/** Nothing when the time was over before the work was done: it is to be begun anew then. It must change nothing. */
export function inPiece<T>(work: () => T, isTimeOver: () => boolean): { result: T } | undefined {
  isOver = isTimeOver;
  try {
    return { result: work() };
  } catch (error) {
    if (error !== PAUSE) throw error;
    return undefined;
  } finally {
    isOver = undefined;
  }
}

/** Called when something has been done that isn't done again */
export function mayPause(): void {
  if (isOver?.()) throw PAUSE;
}
