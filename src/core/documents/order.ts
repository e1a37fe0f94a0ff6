import type { Doc } from "./doc.ts";

const order = ({ date, number }: Doc) => date + (number || "");

/** For sorting: the oldest first, those of one day by their numbers. */
export function byDate(a: Doc, b: Doc): number {
  const [first, second] = [order(a), order(b)];
  return first < second ? -1 : first > second ? 1 : 0;
}
