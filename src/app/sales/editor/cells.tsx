// The fields inside a position.

import type { ComponentChildren, PartialInputHTMLAttributes } from "preact";
import { useState } from "preact/hooks";
import { fmtNum, parseNum } from "../../../core/base/money.ts";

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

interface NumberCellProps
  extends Omit<
    PartialInputHTMLAttributes<HTMLInputElement>,
    "value" | "onChange" | "class" | "type" | "role"
  > {
  value: number;
  onChange(value: number): void;
  /** Decimals that are shown. */
  least?: number;
  most: number;
  /** An empty field stands for 0. */
  isOptional?: boolean;
}

/** While somebody types, his own text stays; afterwards the field shows what was read. */
export function NumberCell(props: NumberCellProps) {
  const { value, onChange, least = 0, most, isOptional, ...rest } = props;
  const [typed, setTyped] = useState<string | null>(null);
  const shown = isOptional && !value ? "" : fmtNum(value, most, least);
  return (
    <input
      type="text"
      inputMode="decimal"
      autocomplete="off"
      {...rest}
      class="cell num"
      value={typed ?? shown}
      onInput={({ currentTarget }) => {
        setTyped(currentTarget.value);
        onChange(parseNum(currentTarget.value));
      }}
      // Like the Tab key, the first click takes the whole figure. The next one sets the caret.
      onMouseDown={(event) => {
        if (event.button !== 0 || document.activeElement === event.currentTarget) return;
        event.preventDefault();
        event.currentTarget.select();
      }}
      onBlur={() => setTyped(null)}
    />
  );
}
