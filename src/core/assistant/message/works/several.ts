// How many there are of a thing, and what is told of each of them: "2 Bäder, je 6 m²".

import { form } from "../../words/lexicon.ts";
import { COUNT, figuresIn } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { folded } from "../../words/text.ts";
import { unitOf } from "../../words/units.ts";

const EACH = form("each");
export const EACH_BEFORE = new RegExp(
  `(?<!(?<!\\p{L})(?:y|en|on|il|elle) |jusqu['’])${EACH}\\s*(?:(?:ca\\.?|ka|hat|fait|mit|avec|me)\\s*)?$`,
  "iu",
);
/** "35 m² de murs chacune". But "30 m à tailler" is no "à 30 m", and "je 22 €" a price. */
export const EACH_BEHIND = new RegExp(
  `^(\\s*(?:de \\p{L}+ )?)(?!à\\s)(?:${EACH}|(?:pro|par)(?!\\p{L}))(?!\\s*\\d[\\d.,'’]* €)`,
  "iu",
);

const IN_ROOMS = /(?<!\p{L})(?:in|dans|n[ëe]) ((?:(?:allen|den|les|t[ëe]) )?\S+ \p{L}+)/iu;

/** How many there are of what a text speaks of: "2 Bäder fliesen". */
export const countIn = remembered((text): number => {
  if (/(?<!\p{L})(?:beiden?|les deux)\s/iu.test(text)) return 2;
  for (const { 1: number = "", 2: thing = "" } of folded(text).matchAll(COUNTED)) {
    if (!unitOf(thing)) return figuresIn(`${number} Fenster`)[0]?.qty ?? 1;
  }
  return 1;
});
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d.,'’/x])(${COUNT}\\d?)\\s+(?!${form("time", "choice")}|€)(\\p{L}{3,})`,
  "gu",
);

/** "Je 6 m²" of two bathrooms are 12 m². */
export function multiplied(text: string, count: number, isEach: boolean): string {
  const [figure] = figuresIn(text);
  if (figure?.kind !== "measure" && figure?.kind !== "count") return text;
  const [before, behind] = [text.slice(0, figure.from), text.slice(figure.to)];
  // "3 Decken (je 20 m²)" are read as 60 m² already, "3 Zimmer mit je 4 Steckdosen" aren't.
  const own = countIn(before);
  const isOpen = figure.kind === "count" || figure.unit === "Stk" || EACH_BEHIND.test(behind);
  const said = Number.parseFloat(text.slice(figure.from, figure.to).replace(",", "."));
  // "3 étages à 25 m² chacun" too
  const isTaken = own > 1 && said * own === figure.qty;
  // "Je 2 Steckdosen in 4 Zimmern"
  const [, rooms = ""] = IN_ROOMS.exec(behind) ?? [];
  const there = EACH_BEFORE.test(before) ? Math.max(count, countIn(rooms)) : count;
  const each = own === 1 ? there : isOpen && !isTaken ? own : 1;
  if (each < 2 || !(isEach || EACH_BEFORE.test(before) || EACH_BEHIND.test(behind))) return text;
  const qty = String(Math.round(figure.qty * each * 100) / 100).replace(".", ",");
  return `${before.replace(EACH_BEFORE, "")} ${qty} ${figure.unit ?? ""} ${behind.replace(EACH_BEHIND, "$1")}`;
}
