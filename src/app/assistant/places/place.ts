// A place of the program, and the answer that leads there.

import { matchesAny } from "../../../core/assistant/words/text.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import type { Answer } from "../answer.ts";

export interface Place {
  /** From the menu on. */
  way: readonly TextKey[];
  href: string;
  note?: TextKey | undefined;
}

export interface NamedPlace extends Place {
  words: readonly string[];
}

/** The first one that a text names. */
export const namedIn = <One extends NamedPlace>(read: readonly string[], places: readonly One[]) =>
  places.find(({ words }) => matchesAny(read, words));

export function placeAt({ way, href, note }: Place): Answer {
  const p = way.map((step) => t(step as never)).join(" → ");
  return {
    say: t("Das finden Sie unter „{p}“.", { p }),
    note: note && t(note as never),
    more: { label: t("Öffnen"), href },
  };
}
