// Whoever goes to another window in the middle of a figure goes on typing when he comes back: his field has not been left.

let waiting: EventTarget | null = null;

/** No browser tells a field that it was left while the window was away, as by the lock screen. */
function tellLeft(): void {
  const left = waiting;
  if (!left || left === document.activeElement) return;
  waiting = null;
  left.dispatchEvent(new FocusEvent("blur"));
}

function ignoreAway(event: FocusEvent): void {
  const { type, target } = event;
  const isAway = type === "blur" && target === document.activeElement;
  const isBack = type === "focus" && target === waiting;
  if (isAway || isBack) event.stopImmediatePropagation();
  if (!isBack) tellLeft();
  waiting = isAway ? target : null;
}

document.addEventListener("blur", ignoreAway, true);
document.addEventListener("focus", ignoreAway, true);
addEventListener("focus", tellLeft);
