// The flags beside the names of the interface languages.

import type { Lang } from "../../core/base/i18n.ts";

const STRIPES: Readonly<Record<"de" | "fr", readonly string[]>> = {
  de: ["M0 0h24v5.4H0z", "M0 5.3h24v5.4H0z", "M0 10.6h24V16H0z"],
  fr: ["M0 0h8v16H0z", "M8 0h8v16H8z", "M16 0h8v16h-8z"],
};
const COLOURS = {
  de: ["#1a1a1a", "#d2232a", "#f6c10e"],
  fr: ["#21468b", "#ffffff", "#d52b36"],
} as const;

/** One half of the two-headed eagle; the other is its mirror image. */
const EAGLE =
  "M12 13.9l-1-1.6-1.3.5.3-1.4-1.6.4.7-1.3-1.9.1 1-1.1-2.2-.3 1.4-.8-1.9-.9 1.7-.3-1.4-1.5 2.3.7-.6-1.5 2 1.5.3-.9-1.3-.4-.9.2.5-.8 1.3-.4 1.4.3 1.2 1.1z";

export function Flag({ of }: { of: Lang }) {
  return (
    <svg class="flag" viewBox="0 0 24 16" aria-hidden="true">
      {of === "sq" ? (
        <>
          <path fill="#d8222b" d="M0 0h24v16H0z" />
          <path id="eagle" d={EAGLE} />
          <path d={EAGLE} transform="matrix(-1 0 0 1 24 0)" />
        </>
      ) : (
        STRIPES[of].map((stripe, i) => <path key={stripe} fill={COLOURS[of][i]} d={stripe} />)
      )}
    </svg>
  );
}
