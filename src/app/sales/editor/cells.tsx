// A cell of a position.

import type { ComponentChildren } from "preact";

interface CellProps {
  label: string;
  title?: string;
  cls: string;
  children: ComponentChildren;
}

/** One cell of the strip of figures; the whole cell belongs to its field. */
export function Cell({ label, title, cls, children }: CellProps) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the control is among the children
    <label class={cls} title={title ?? label}>
      <span>{label}</span>
      {children}
    </label>
  );
}
