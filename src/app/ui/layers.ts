// What lies above what: the screen, dialogs, menus, notices, and the lock screen over everything. Only the
// uppermost dialog reacts, and behind a lock screen nothing does.

const dialogs: HTMLElement[] = [];
let shield: HTMLElement | null = null;
let asksAbove = false;

export function slot(id: "app" | "modals" | "toasts" | "print-root"): HTMLElement {
  const found = document.getElementById(id);
  if (!found) throw new Error(`The page lacks its part "${id}".`);
  return found;
}

/** Where a new dialog goes. */
export function dialogRoot(): HTMLElement {
  return (asksAbove && shield) || slot("modals");
}

/** What the lock screen itself starts may ask its questions above it; all else waits behind. */
export async function aboveCover(run: () => Promise<unknown>): Promise<void> {
  asksAbove = true;
  try {
    await run();
  } finally {
    asksAbove = false;
  }
}

/** Notices stand at the bottom right; where they would cover the buttons of a dialog, at the top. */
export function placeNotices(): void {
  const notices = slot("toasts");
  notices.classList.remove("up");
  const foot = dialogs.at(-1)?.querySelector(".dialog-foot")?.getBoundingClientRect();
  const { left, top } = notices.getBoundingClientRect();
  const covers = foot !== undefined && foot.right > left && foot.bottom > top;
  notices.classList.toggle("up", covers);
}

/** A dialog may grow while it draws. Notices that have moved up stay there: nobody reads what jumps. */
const sizes = new ResizeObserver(() => {
  if (!slot("toasts").classList.contains("up")) placeNotices();
});

function settle(): void {
  for (const part of document.body.children) {
    if (!(part instanceof HTMLElement)) continue;
    part.inert = shield ? part !== shield : part.id === "app" && dialogs.length > 0;
  }
  for (const dialog of dialogs) dialog.inert = dialog !== dialogs.at(-1);
}

export function addDialog(layer: HTMLElement): void {
  dialogs.push(layer);
  settle();
  placeNotices();
  if (layer.firstElementChild) sizes.observe(layer.firstElementChild);
}

export function removeDialog(layer: HTMLElement): void {
  dialogs.splice(dialogs.indexOf(layer), 1);
  if (layer.firstElementChild) sizes.unobserve(layer.firstElementChild);
  layer.inert = true;
  settle();
}

/** Lays an element over the whole window until the returned function takes it away. */
export function cover(layer: HTMLElement): () => void {
  const focused = document.activeElement;
  const { title } = document;
  // It can name a customer, and stands in the taskbar.
  document.title = "Pelmor";
  layer.addEventListener("keydown", (event) => {
    const isAbove = dialogs.some((dialog) => dialog.contains(event.target as Node));
    if (!isAbove) event.stopPropagation();
  });
  shield?.remove();
  shield = layer;
  document.body.append(layer);
  document.documentElement.dataset.covered = "1";
  settle();
  return () => {
    if (shield !== layer) return;
    shield = null;
    layer.remove();
    delete document.documentElement.dataset.covered;
    document.title = title;
    settle();
    if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  };
}

/** Behind the lock screen nothing happens, not even by the key or press that has just brought it up. */
function guard(event: KeyboardEvent | MouseEvent): void {
  if (!shield) return;
  const isBehind = !shield.contains(event.target as Node);
  const key = "key" in event ? event.key.toLowerCase() : "";
  const isShortcut = (event.ctrlKey || event.metaKey) && ["k", "p", "s"].includes(key);
  if (isBehind) event.stopImmediatePropagation();
  // The Tab key leads back to the lock screen.
  if (isShortcut || (isBehind && key !== "tab")) event.preventDefault();
}

// The window's own listeners come first and lock it; those of any screen come later.
document.addEventListener("keydown", guard, true);
document.addEventListener("mousedown", guard, true);
