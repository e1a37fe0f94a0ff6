import { compare } from "../base/text.ts";
import type { Doc } from "./doc.ts";

const order = ({ date, number }: Doc) => date + (number || "");

/** For sorting: the oldest first, those of one day by their numbers. */
export function byDate(a: Doc, b: Doc): number {
  return compare(order(a), order(b));
}
