// The first reading of a message takes seconds: thousands of rules are made ready by it. That is done ahead, from when
// the user opens what leads to a message.

import { read } from "../../../core/assistant/message/draft.ts";
import { stepsFor } from "../../../core/assistant/message/message.ts";
import { indexOf } from "../../../core/assistant/message/position/catalog.ts";
import { kindOf, reading } from "../../../core/assistant/message/position/reading.ts";
import { firm } from "../../base/state.ts";
import { mayDraft } from "./work.ts";

/** Milliseconds after which whoever does something has paused */
const PAUSE = 400;
/** Until a typed letter is shown, and until the next one may come: between them there is time for a few steps. */
const SHOWN = 30;
const NEXT = 80;
const SLICE = 15;

let isBegun = false;

/** Once a session, in small steps. Whoever does something goes first. */
export function prepare(): void {
  if (isBegun || !mayDraft()) return;
  isBegun = true;
  const steps = stepsOf();
  let typedAt = -PAUSE;
  let timer = 0;
  const plan = (wait: number) => {
    clearTimeout(timer);
    timer = window.setTimeout(next, wait);
  };
  const next = () => {
    const since = performance.now() - typedAt;
    if (since >= NEXT && since < PAUSE) return plan(PAUSE - since);
    const end = performance.now() + SLICE;
    while (steps.length > 0 && performance.now() < end) {
      try {
        steps.shift()?.();
      } catch {
        // It fails again when a message is read, and is told then.
      }
    }
    if (steps.length > 0) return plan(0);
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

/**
 * Rules take their time the first two times they are asked, and again for a letter with a "€" or a "–". Most letters
 * have none: after half of the steps they are read at once.
 */
function stepsOf(): (() => unknown)[] {
  const { catalog } = firm();
  const letter = (text: string) => [...stepsFor(text), () => read(firm(), text)];
  return [
    ...["a", "b"].flatMap(stepsFor),
    ...catalog.flatMap((service) => [
      () => kindOf(service),
      () => reading(service.name),
      () => reading(service.nameFr ?? ""),
    ]),
    () => indexOf(catalog),
    ...SAMPLES.flatMap(letter),
    ...["a –", "b –"].flatMap(stepsFor),
    ...letter("3 m² Fliesen – 20 €"),
  ];
}

const SAMPLES = [
  "Fliesen",
  "2 Türen",
  "Gruß, Anna Huber, 77652 Lahr",
  "Guten Tag, 2 Türen und 3 m² Fliesen. Gruß, Anna Huber, 77652 Lahr",
  "Bonjour, 3 portes à peindre. Merci, Léa Perrin",
];
