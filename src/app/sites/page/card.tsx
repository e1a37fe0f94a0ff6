// The two surfaces of the page: cards for the work, and parts of one sheet at the side.

import type { ComponentChildren } from "preact";

interface CardProps {
  /** Where the quick bar leads to. */
  id?: string;
  title: string;
  /** How many there are. */
  count?: number;
  /** Actions, at the right of the heading. */
  end?: ComponentChildren;
  cls?: string;
  children: ComponentChildren;
}

export function Card({ id, title, count, end, cls = "card", children }: CardProps) {
  return (
    <section class={cls} id={id}>
      <div class="card-head">
        <h2>{title}</h2>
        {Boolean(count) && <span class="n">{count}</span>}
        {end && <div class="end">{end}</div>}
      </div>
      {children}
    </section>
  );
}

export function Part({ cls = "", ...props }: CardProps) {
  return <Card {...props} cls={`rail-part ${cls}`} />;
}
