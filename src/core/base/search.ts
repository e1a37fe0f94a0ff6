// Searching texts that hold amounts: people leave out the sign between the thousands, or type another one than is shown.

import { norm } from "./text.ts";

const AMOUNT = /(?<!\d)\d{1,3}(?:[ '.]\d{3})+[.,]\d\d(?!\d)/g;
const THOUSANDS = /(?<=\d)[ '.](?=\d{3}(?!\d))/g;

/** Hard blanks are no others than soft ones, and each apostrophe is the same. */
function plain(text: string): string {
  return norm(text)
    .replace(/\s+/g, " ")
    .replace(/[’‘ʼ´\u0060]/g, "'");
}

/** Also holds each amount without its thousands signs. */
export function searchable(text: string): string {
  const shown = plain(text);
  const amounts = shown.match(AMOUNT) ?? [];
  return [shown, ...amounts.map((amount) => amount.replace(THOUSANDS, ""))].join(" ");
}

/** Tells which of the texts made by `searchable` hold what was typed. */
export function finder(query: string): (text: string) => boolean {
  const sought = plain(query.trim());
  const ungrouped = sought.replace(THOUSANDS, "");
  return (text) => text.includes(sought) || text.includes(ungrouped);
}
