// The first reading of a message takes seconds: thousands of patterns are made ready by it. That is done ahead, from when
// the user opens what leads to a message, and in pieces, between which the window goes on.

import { read } from "../../../core/assistant/message/draft.ts";
import { inPiece } from "../../../core/assistant/words/pieces.ts";
import { nextTask } from "../../base/nextTask.ts";
import { firm } from "../../base/state.ts";
import { mayDraft } from "./work.ts";

/** Milliseconds after which whoever does something has paused */
const PAUSE = 400;
/** Until a typed letter is shown, and until the next one may come: between them there is time for a few steps. */
const SHOWN = 30;
const NEXT = 80;
const SLICE = 15;
/** For who waits for it */
const LONG_SLICE = 40;

let isBegun = false;
let waiting = 0;

/** Answers at once when all is ready for it, else later: the window goes on meanwhile. The work must change nothing. */
export function soon<T>(work: () => T): T | Promise<T> {
  const done = pieceOf(work, LONG_SLICE);
  return done ? done.result : inPieces(work);
}

async function inPieces<T>(work: () => T): Promise<T> {
  waiting++;
  try {
    for (;;) {
      await nextTask();
      const done = pieceOf(work, LONG_SLICE);
      if (done) return done.result;
    }
  } finally {
    waiting--;
  }
}

function pieceOf<T>(work: () => T, time: number): { result: T } | undefined {
  const begin = performance.now();
  let end = 0;
  return inPiece(work, () => {
    const now = performance.now();
    // Until here it was gone through again. That may take no more than half of the time, or a long letter never ends.
    end ||= now + Math.max(time, now - begin);
    return now > end;
  });
}

/** Once a session, in small steps. Whoever does something goes first. */
export function prepare(): void {
  if (isBegun || !mayDraft()) return;
  isBegun = true;
  const letters = [...SAMPLES];
  let typedAt = -PAUSE;
  let timer = 0;
  const plan = (wait: number) => {
    clearTimeout(timer);
    timer = window.setTimeout(next, wait);
  };
  const next = () => {
    const since = performance.now() - typedAt;
    if (since >= NEXT && since < PAUSE) return plan(PAUSE - since);
    if (waiting > 0) return plan(PAUSE);
    const [letter] = letters;
    try {
      if (letter === undefined || pieceOf(() => read(firm(), letter), SLICE)) letters.shift();
    } catch {
      // It fails again when a message is read, and is told then.
      letters.shift();
    }
    if (letters.length > 0) return plan(0);
    removeEventListener("keydown", type, true);
    removeEventListener("pointerdown", click, true);
  };
  const type = () => {
    typedAt = performance.now();
    plan(SHOWN);
  };
  // What a click opens takes longer to be shown.
  const click = () => {
    typedAt = performance.now() - NEXT;
    plan(PAUSE);
  };
  addEventListener("keydown", type, true);
  addEventListener("pointerdown", click, true);
  requestAnimationFrame(() => plan(0));
}

/** Patterns take their time the first two times they are asked, and again for a letter with a "€" or a "–". */
const SAMPLES = [
  "Fliesen",
  "Guten Tag, 2 Türen und 3 m² Fliesen. Gruß, Anna Huber, 77652 Lahr",
  "Bonjour, 3 portes à peindre. Merci, Léa Perrin",
  "3 m² Fliesen – 20 €",
];
