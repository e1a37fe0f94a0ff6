// A line above the positions, as in the head of a mail: it says what holds, and opens to change it.

import { type ComponentChildren, Fragment } from "preact";
import { useRef } from "preact/hooks";
import { T } from "../../base/i18n.ts";
import { $, Icon } from "../../ui/index.tsx";

interface FoldProps {
  title: Parameters<typeof T>[0]["k"];
  /** What the closed line says. A part with "data-field" leads to the field that it names. */
  says: ComponentChildren;
  /** The same in full, for a line that is too narrow. */
  text: string;
  cls?: string;
  /** Whether it begins open. */
  open?: boolean;
  children: ComponentChildren;
}

export function Fold({ title, says, text, cls = "", open, children }: FoldProps) {
  const wanted = useRef("");
  return (
    <details
      class={`fold ${cls}`}
      open={open}
      onToggle={({ currentTarget }) => {
        if (currentTarget.open && wanted.current) $(wanted.current, currentTarget)?.focus();
        wanted.current = "";
      }}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: a summary is a button */}
      <summary
        onClick={({ target }) => {
          const fact = (target as Element).closest<HTMLElement>("[data-field]");
          wanted.current = fact?.dataset.field ?? "";
        }}
      >
        <h2>
          <T k={title} />
        </h2>
        <span class="says" title={text}>
          {says}
        </span>
        <Icon name="chevronDown" />
      </summary>
      <div class="fold-body">{children}</div>
    </details>
  );
}

export interface Fact {
  text: string;
  /** Finds the field that changes it. */
  field: string;
}

export function Facts({ of: facts }: { of: readonly Fact[] }) {
  return facts.map(({ text, field }, i) => (
    <Fragment key={field}>
      {i > 0 && <i>·</i>}
      <span data-field={field}>{text}</span>
    </Fragment>
  ));
}
