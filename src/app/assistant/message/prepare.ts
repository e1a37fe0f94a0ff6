// The first reading of a message takes seconds: thousands of rules are made ready by it. That is done ahead, from when
// the user opens what leads to a message.

import { read } from "../../../core/assistant/message/draft.ts";
import { stepsFor } from "../../../core/assistant/message/message.ts";
import { indexOf } from "../../../core/assistant/message/position/catalog.ts";
import { kindOf } from "../../../core/assistant/message/position/reading.ts";
import { firm } from "../../base/state.ts";
import { mayDraft } from "./work.ts";

/** Milliseconds without a key press or a click */
const PAUSE = 400;
const USES = ["keydown", "pointerdown"] as const;
const SLICE = 25;

let isBegun = false;

/** Once a session, in small steps. Whoever does something goes first. */
export function prepare(): void {
  if (isBegun || !mayDraft()) return;
  isBegun = true;
  const steps = stepsOf();
  let usedAt = -PAUSE;
  const hear = () => {
    usedAt = performance.now();
  };
  const next = () => {
    const rest = usedAt + PAUSE - performance.now();
    const end = performance.now() + SLICE;
    while (rest <= 0 && steps.length > 0 && performance.now() < end) {
      try {
        steps.shift()?.();
      } catch {
        // It fails again when a message is read, and is told then.
      }
    }
    if (steps.length > 0) setTimeout(next, rest);
    else for (const use of USES) removeEventListener(use, hear, true);
  };
  for (const use of USES) addEventListener(use, hear, true);
  requestAnimationFrame(() => setTimeout(next));
}

/**
 * Rules take their time the first two times they are asked, and again for a letter with a "€" or a "–". Most letters
 * have none: after half of the steps they are read at once.
 */
function stepsOf(): (() => unknown)[] {
  const { catalog } = firm();
  const reading = (text: string) => () => read(firm(), text);
  return [
    ...["a", "b"].flatMap(stepsFor),
    ...catalog.map((service) => () => kindOf(service)),
    () => indexOf(catalog),
    ...SAMPLES.map(reading),
    ...["a –", "b –"].flatMap(stepsFor),
    reading("3 m² Fliesen – 20 €"),
  ];
}

const SAMPLES = [
  "Fliesen",
  "2 Türen",
  "Gruß, Anna Huber, 77652 Lahr",
  "Guten Tag, 2 Türen und 3 m² Fliesen. Gruß, Anna Huber, 77652 Lahr",
  "Bonjour, 3 portes à peindre. Merci, Léa Perrin",
];
