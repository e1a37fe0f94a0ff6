// The kit that every screen is made of. Texts that go into it are shown as they are.

import "./tokens.css";
import "./kit.css";
import "./page.css";
import "./fields.css";
import "./table.css";
import "./layers.css";
import "./away.ts";
import "./stray.ts";

export * from "./buttons.tsx";
export { Calendar, WEEKDAYS } from "./calendar.tsx";
export * from "./dialog.tsx";
export * from "./fields.tsx";
export * from "./files.ts";
export type { IconName } from "./icons.ts";
export { useOwnId } from "./ids.ts";
export { cover } from "./layers.ts";
export * from "./marks.tsx";
export * from "./menu.tsx";
export { printSheet } from "./print.tsx";
export * from "./table.tsx";
export { TimeInput } from "./time.tsx";
export * from "./toast.tsx";
export {
  canTextBeLost,
  DateInput,
  focusUnread,
  giveTextUp,
  NumberInput,
  settleField,
  WhenReleased,
} from "./typed.tsx";

/**
 * Searches the whole document unless a root is given, and answers null when nothing matches. The
 * element type is only asserted: an SVG element that matches comes back as an HTMLElement too.
 */
export function $(selector: string, root: ParentNode = document): HTMLElement | null {
  return root.querySelector<HTMLElement>(selector);
}

/**
 * The matches are copied into a real array in document order, so array methods work and later
 * changes to the page don't alter it. No match gives an empty array.
 */
export function $$(selector: string, root: ParentNode = document): HTMLElement[] {
  return [...root.querySelectorAll<HTMLElement>(selector)];
}
