// Many people click everything twice. When the first click has brought something else under the mouse, a dialog or the
// next row of a list, the second one is not meant for that.

let first: Element | null = null;

function pressedAt({ target }: MouseEvent): Element | null {
  return target instanceof Element ? target.closest("a, button, .scrim") : null;
}

function ignoreStray(event: MouseEvent): void {
  const pressed = pressedAt(event);
  if (event.detail < 2) {
    if (event.type === "mousedown") first = pressed;
  } else if (pressed && pressed !== first) {
    event.preventDefault();
    event.stopPropagation();
  }
}

document.addEventListener("mousedown", ignoreStray, true);
document.addEventListener("click", ignoreStray, true);
