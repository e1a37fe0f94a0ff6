import type { ComponentChildren } from "preact";
import { T } from "../../base/i18n.ts";

interface SectionProps {
  title: Parameters<typeof T>[0]["k"];
  /** A short remark behind the title. */
  hint?: ComponentChildren;
  /** Buttons at the right edge. */
  end?: ComponentChildren;
  id?: string;
  cls?: string;
  children: ComponentChildren;
}

/** One part of the form. Parts are separated by lines, not by boxes. */
export function Section({ title, hint, end, id, cls = "", children }: SectionProps) {
  return (
    <section class={`sec ${cls}`} id={id}>
      <div class="sec-head">
        <h2>
          <T k={title} />
        </h2>
        {hint && <span class="hint">{hint}</span>}
        {end && <div class="actions end">{end}</div>}
      </div>
      {children}
    </section>
  );
}
