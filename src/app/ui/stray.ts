// Many people click everything twice and hold a key for too long. What the first press has brought up, a dialog or the
// next row of a list, is not meant by the rest of it.

let first: Element | null = null;
let firstRows = 0;
let firstAddress = "";
let firstMeaning = "";

const PRESSED = "a, button, label, summary, tr[aria-expanded], [role=option], .scrim";

function pressedAt({ target }: MouseEvent): Element | null {
  return target instanceof Element ? target.closest(PRESSED) : null;
}

/** When a row goes, the next one may take over its button. */
function rowsAround(pressed: Element | null): number {
  return pressed?.closest("li, tr")?.parentElement?.childElementCount ?? 0;
}

/**
 * One button may say the next step as soon as its first one is done: "Speichern", then "Zahlung erfassen". What opens by the
 * first press would close by the second.
 */
function meaningOf(pressed: Element | null): string {
  if (pressed?.matches("summary")) return String(pressed.parentElement?.matches("[open]"));
  const text = pressed instanceof HTMLButtonElement ? pressed.id + pressed.textContent : "";
  return `${text} ${pressed?.ariaExpanded}`;
}

function ignoreStray(event: MouseEvent): void {
  const pressed = pressedAt(event);
  if (event.detail < 2) {
    if (event.type !== "mousedown") return;
    first = pressed;
    firstRows = rowsAround(pressed);
    firstAddress = location.href;
    firstMeaning = meaningOf(pressed);
    return;
  }
  // A slow computer may still show the screen that the first press has left.
  const isLeft = location.href !== firstAddress;
  const isSame =
    pressed === first && rowsAround(pressed) === firstRows && meaningOf(pressed) === firstMeaning;
  if (isLeft || !isSame) {
    event.preventDefault();
    event.stopPropagation();
  }
}

/** Where a held key writes on. */
const WRITES: Readonly<Record<string, string>> = {
  Enter: "textarea",
  " ": "textarea, input:not([type=checkbox], [type=radio], [type=color])",
};

/** Where the key went down. */
let heldIn: EventTarget | null = null;

function ignoreHeld(event: KeyboardEvent): void {
  const { repeat, key, target, ctrlKey, metaKey } = event;
  if (!repeat) {
    heldIn = target;
    return;
  }
  const isShortcut = (ctrlKey || metaKey) && /^[kps]$/i.test(key);
  if (!isShortcut && !["Enter", " ", "Escape"].includes(key)) return;
  const writes = WRITES[key];
  if (writes && target === heldIn && (target as Element).matches(writes)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

document.addEventListener("keydown", ignoreHeld, true);
document.addEventListener("mousedown", ignoreStray, true);
document.addEventListener("click", ignoreStray, true);
