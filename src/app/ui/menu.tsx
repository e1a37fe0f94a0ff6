// The menu at a button, and every other small layer that hangs on an element. At most one is open.

import { type ComponentChildren, render } from "preact";
import type { IconName } from "./icons.ts";
import { Icon } from "./marks.tsx";
import { attempt } from "./toast.tsx";

export type MenuItem =
  | {
      label: string;
      icon?: IconName;
      /** A shortcut, shown as a key cap. */
      hint?: string;
      danger?: boolean;
      disabled?: boolean;
      onClick?(): unknown;
    }
  | { divider: true }
  | { header: string };

interface PopoverOptions {
  /** Left edges in line, instead of right ones. */
  alignLeft?: boolean;
  cls?: string;
  role?: "menu" | "dialog" | "listbox";
  label?: string;
  onClose?(): void;
}

interface Popover {
  el: HTMLElement;
  /** False until the first frame: a scroll from before the opening is still told in it. */
  isShown: boolean;
  close(): void;
}

const EDGE = 8;
const GAP = 6;

/**
 * Set by popover and cleared by the layer's own close, which the listeners at the end reach
 * through closeMenu.
 */
let open: Popover | null = null;

/** Answers whether one was open. */
export function closeMenu(): boolean {
  if (!open) return false;
  open.close();
  return true;
}

export function popover(
  anchor: HTMLElement,
  content: ComponentChildren,
  options: PopoverOptions = {},
): Popover {
  // Must come before the new layer marks its anchor: with the same anchor, a later close would
  // take aria-expanded away again.
  closeMenu();
  const el = document.createElement("div");
  el.className = `popover ${options.cls ?? "menu"}`;
  el.tabIndex = -1;
  el.role = options.role ?? "menu";
  if (options.label) el.ariaLabel = options.label;
  const self: Popover = {
    el,
    isShown: false,
    close() {
      // A layer that is already closed or replaced does nothing here, so onClose runs at most once
      // per opening.
      if (open !== self) return;
      open = null;
      anchor.removeAttribute("aria-expanded");
      // Asked before the layer is removed, because removal would drop the focus. If the focus has
      // moved elsewhere, it stays there.
      if (el.contains(document.activeElement)) anchor.focus({ preventScroll: true });
      render(null, el);
      el.remove();
      options.onClose?.();
    },
  };
  render(content, el);
  document.body.append(el);
  // Needs the layer drawn and in the document, or its width and height would be zero.
  place(el, anchor.getBoundingClientRect(), options.alignLeft ?? false);
  anchor.ariaExpanded = "true";
  open = self;
  requestAnimationFrame(() => {
    self.isShown = true;
    el.classList.add("open");
  });
  return self;
}

function place(el: HTMLElement, anchor: DOMRect, alignLeft: boolean): void {
  const { offsetWidth: width, offsetHeight: height } = el;
  const left = alignLeft ? anchor.left : anchor.right - width;
  const below = anchor.bottom + GAP;
  // In a window 800 high, an anchor from 740 to 770 and a layer of 200 give 776 + 200 > 792, so it
  // goes above, at 740 - 200 - 6 = 534.
  const top =
    below + height > innerHeight - EDGE ? Math.max(EDGE, anchor.top - height - GAP) : below;
  el.style.left = `${Math.max(EDGE, Math.min(left, innerWidth - width - EDGE))}px`;
  el.style.top = `${top}px`;
}

export function menu(
  anchor: HTMLElement,
  items: readonly (MenuItem | false | null | undefined | "" | 0)[],
  options: Pick<PopoverOptions, "alignLeft"> = {},
): void {
  // The menu closes first, so the focus is back at the anchor before the action runs and may open
  // a layer of its own.
  const pick = (run: (() => unknown) | undefined) => (event: Event) => {
    event.stopPropagation();
    closeMenu();
    if (run) void attempt(run);
  };
  const { el } = popover(
    anchor,
    items.map((item, i) => {
      // Falsy entries draw nothing, so a caller can write a condition in front of an item.
      if (!item) return null;
      if ("divider" in item) return <hr key={i} />;
      if ("header" in item) return <h3 key={i}>{item.header}</h3>;
      const { label, icon, hint, danger, disabled, onClick } = item;
      return (
        <button
          key={i}
          type="button"
          role="menuitem"
          tabIndex={-1}
          class={danger ? "danger" : ""}
          disabled={disabled}
          onClick={pick(onClick)}
        >
          {icon ? <Icon name={icon} /> : <span class="ic" />}
          <span>{label}</span>
          {hint && <span class="key">{hint}</span>}
        </button>
      );
    }),
    options,
  );
  el.addEventListener("keydown", (event) => moveInMenu(event, el));
  // Opened by a key, the menu starts at its first entry; a mouse points for itself.
  const byKey = anchor.matches(":focus-visible");
  const first = el.querySelector<HTMLElement>("button:not(:disabled)");
  // Without an entry to start at, the layer itself takes the focus, so that the arrow keys still
  // reach its listener.
  (byKey && first ? first : el).focus({ preventScroll: true });
}

function moveInMenu(event: KeyboardEvent, el: HTMLElement): void {
  const buttons = [...el.querySelectorAll<HTMLElement>("button:not(:disabled)")];
  // This is -1 while the layer itself has the focus: down then leads to entry 0 and up to the
  // last. Of three entries, down from the last gives (2 + 1) % 3 = 0.
  const at = buttons.indexOf(document.activeElement as HTMLElement);
  const targets: Record<string, HTMLElement | undefined> = {
    ArrowDown: buttons[(at + 1) % buttons.length],
    ArrowUp: buttons.at(at < 0 ? -1 : at - 1),
    Home: buttons[0],
    End: buttons.at(-1),
  };
  if (event.key === "Tab") {
    // The default is not prevented: the focus returns to the anchor, and Tab moves on from there.
    closeMenu();
  } else if (Object.hasOwn(targets, event.key)) {
    event.preventDefault();
    targets[event.key]?.focus();
  }
}

document.addEventListener("mousedown", ({ target }) => {
  if (open && !open.el.contains(target as Node)) closeMenu();
});
addEventListener("resize", () => closeMenu());
// Scroll events of inner elements don't bubble, so only the capture phase sees them here.
// Scrolling inside the layer leaves it open.
document.addEventListener(
  "scroll",
  ({ target }) => {
    if (open?.isShown && !open.el.contains(target as Node)) closeMenu();
  },
  true,
);
