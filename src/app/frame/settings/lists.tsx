// Facts that the settings show and nobody changes.

import type { ComponentChildren } from "preact";
import { Icon } from "../../ui/index.tsx";

/**
 * Draws label-value pairs as a definition list and plain strings as a list with check marks, both
 * straight from the caller's arrays and without state.
 */
export type Fact = readonly [label: string, value: ComponentChildren];

export function Facts({ facts }: { facts: readonly Fact[] }) {
  return (
    <dl class="pairs">
      {facts.map(([label, value]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}

/**
 * A point's text is also its key, so the points of one list have to differ.
 */
export function Points({ points }: { points: readonly string[] }) {
  return (
    <ul class="points">
      {points.map((point) => (
        <li key={point}>
          <Icon name="check" />
          {point}
        </li>
      ))}
    </ul>
  );
}
