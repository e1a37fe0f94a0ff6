// The program writes signs between the thousands of a figure. They go with the first key that edits it: else "1.500"
// without its last digit would be read as one and a half.

import { thousandsMark } from "../../core/base/money.ts";

const GROUPED = /^-?(?!0\.)\d{1,3}([.'\u00a0]\d{3})+([.,]|$)/;

/** Nobody has typed since the field took the focus. */
let isFresh = true;
let isGrouped = false;

document.addEventListener("focusin", () => {
  isFresh = true;
});

document.addEventListener("beforeinput", ({ target }) => {
  isGrouped =
    isFresh &&
    target instanceof HTMLInputElement &&
    target.inputMode === "decimal" &&
    target.value.includes(thousandsMark()) &&
    GROUPED.test(target.value);
});

// Before the field itself hears of it.
document.addEventListener("input", ungroup, { capture: true });

function ungroup(event: Event): void {
  isFresh = false;
  const { target: field } = event;
  if (!isGrouped || !(field instanceof HTMLInputElement) || bringsMarks(event)) return;
  const { value } = field;
  const caret = withoutMarks(value.slice(0, field.selectionStart ?? value.length)).length;
  field.value = withoutMarks(value);
  field.setSelectionRange(caret, caret);
}

/** What is typed or pasted with a sign of its own keeps it. */
function bringsMarks(event: Event): boolean {
  if (!(event instanceof InputEvent) || event.data?.includes(thousandsMark())) return true;
  return event.inputType !== "insertText" && !event.inputType.startsWith("delete");
}

function withoutMarks(text: string): string {
  return text.replaceAll(thousandsMark(), "");
}
