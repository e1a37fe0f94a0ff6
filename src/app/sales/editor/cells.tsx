// A cell of a position.

import type { ComponentChildren } from "preact";

interface CellProps {
  /** What the field is, in full. */
  label: string;
  /** Stands in the cell, where no column names it. */
  name?: string;
  cls: string;
  children: ComponentChildren;
}

/** The whole cell belongs to its field. */
export function Cell({ label, name, cls, children }: CellProps) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the control is among the children
    <label class={cls} title={label}>
      {name && <span>{name}</span>}
      {children}
    </label>
  );
}
