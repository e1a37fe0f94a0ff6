// Locks the window when nobody has touched it for the minutes that the firm has chosen.

import { S } from "../base/state.ts";

const CHECK_EVERY = 15_000;
const MINUTE = 60_000;

let lastTouch = Date.now();
let lock = () => {};

export function whenIdle(run: () => void): void {
  lock = run;
}

export function touch(): void {
  lastTouch = Date.now();
}

function check(): void {
  if (!S.user || !S.data || S.locked) return;
  const minutes = Number(S.data.settings.security?.autoLock) || 0;
  if (minutes > 0 && Date.now() - lastTouch > minutes * MINUTE) lock();
}

// A laptop that wakes up tells the movement of its mouse before any timer: test first, then count it.
function move(): void {
  check();
  touch();
}

for (const event of ["pointermove", "pointerdown", "keydown", "wheel", "touchstart"]) {
  addEventListener(event, move, { passive: true, capture: true });
}
setInterval(check, CHECK_EVERY);
