// Asks Ruvo about 5,000 documents, 3,000 customers and 25 people, and reads a message of 10 works in its dialog.

import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";

declare const KX: Kx & { ruvo: typeof import("../../src/app/assistant/index.ts") };
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const AT_ONCE = 150;
const ROUNDS = 5;
const QUESTIONS = [
  "Welche Rechnungen sind offen?",
  "Umsatz letztes Jahr",
  "Wer arbeitet heute wo?",
  "Welche Fristen laufen bald ab?",
  "Angebote ohne Antwort",
];
/**
 * The amounts go from 5 to 14 m2, one work per line.
 */
const MESSAGE = Array.from({ length: 10 }, (_, i) => `- ${i + 5} m2 Wandfliesen`).join("\n");

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm();
  // Everything goes over as one argument, because the function runs in the page and can't see the
  // constants of this module.
  const args = { questions: QUESTIONS, message: MESSAGE, rounds: ROUNDS };
  const times = await page.evaluate(measure, args);
  await page.context().browser()?.close();
  return [
    { name: "an answer of Ruvo, of 150 ms", ratio: times.answer / AT_ONCE, limit: 1 },
    { name: "opening a message as a draft, of 150 ms", ratio: times.reading / AT_ONCE, limit: 1 },
  ];
}

interface Asked {
  questions: string[];
  message: string;
  rounds: number;
}

/** Runs in the page. The quietest round counts: other programs on the machine only ever add to it. */
async function measure({ questions, message, rounds }: Asked) {
  // `after` and the pause lie outside the measured time: the first clears up what `run` left
  // behind, the second lets the page settle before the next round.
  const quietest = async (run: () => void, after: () => void = () => {}) => {
    let best = Number.POSITIVE_INFINITY;
    for (let round = 0; round < rounds; round++) {
      best = Math.min(best, await timeOf(run));
      after();
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
    return best;
  };
  // Opened once before the clock runs, so that no answer pays for it.
  KX.ruvo.toggle(true);
  const answers = [];
  for (const question of questions) {
    // Looked up anew at each use, so it doesn't matter if a redraw has replaced the field.
    const field = () => document.querySelector<HTMLTextAreaElement>(".ruvo textarea");
    const ask = () => {
      // With the old text selected, the insertion replaces it instead of adding to it.
      field()?.select();
      // Fires an input event as typing does, which setting the value would not.
      document.execCommand("insertText", false, question);
      // Unlike submit(), this fires the submit event that a handler in the page can answer.
      field()?.form?.requestSubmit();
    };
    answers.push(await quietest(ask));
  }
  // The dialog is closed after each round, or the next one would open on top of it.
  const reading = await quietest(
    () => KX.ruvo.fromMessage(message),
    () => KX.ui.topModal()?.close(),
  );
  // The slowest question counts, each in its quietest round.
  return { answer: Math.max(...answers), reading, answers };
}
