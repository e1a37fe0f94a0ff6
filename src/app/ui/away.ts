// Whoever goes to another window in the middle of a figure goes on typing when he comes back: his field has not been left.

let waiting: EventTarget | null = null;

function ignoreAway(event: FocusEvent): void {
  const { type, target } = event;
  const isAway = type === "blur" && target === document.activeElement;
  const isBack = type === "focus" && target === waiting;
  if (isAway || isBack) event.stopImmediatePropagation();
  waiting = isAway ? target : null;
}

document.addEventListener("blur", ignoreAway, true);
document.addEventListener("focus", ignoreAway, true);
