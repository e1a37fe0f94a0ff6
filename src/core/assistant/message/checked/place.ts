// Where in the letter something stands: its sentence and clause, and the position that is told beside it.

import type { Piece } from "../position/position.ts";
import { naming } from "../roles.ts";
import { isRefused, isSettled } from "../works/refused.ts";
import { SHORT } from "../works/sentences.ts";

export const SENTENCES = new RegExp(
  `\\n|;|(?=[.!?])(?<!(?<!\\p{L})(?:${SHORT}))[.!?]+(?:\\s|$)`,
  "iu",
);

/** "M. Dupont", but "20 m. Letztes Jahr …" */
export const AS_WRITTEN = new RegExp(SENTENCES, "u");

export function clauseAt(letter: string, at: number): string {
  CLAUSE.lastIndex = at;
  const [behind = "", before = ""] = CLAUSE.exec(letter) ?? [];
  return before + behind;
}
const CLAUSE = /(?<=([^,;.!?\n]*))(?:[^,;.!?\n]|[.,]\d)*/uy;

/** "Die 3 Obstbäume schneiden wir selbst" */
export function isUnwanted(text: string): boolean {
  const said = { text, joint: "", before: undefined, next: undefined };
  return isRefused(said) || isSettled(said);
}

/** The position whose words or quantity stand nearest to a place of the letter. */
export function nearest(items: readonly Piece[], letter: string, at: number): Piece | undefined {
  const distances = items.map(({ text, qty }) => {
    const said = [...naming(text), ...(qty > 1 ? [String(qty).replace(".", ",")] : [])];
    const places = said.flatMap((word) => [letter.lastIndexOf(word, at), letter.indexOf(word, at)]);
    return Math.min(...places.filter((place) => place >= 0).map((place) => Math.abs(place - at)));
  });
  return items[distances.indexOf(Math.min(...distances))];
}

/** Not sized, but counted one by one */
export const COUNTED: ReadonlySet<string> = new Set(["Stk", "Baum"]);
