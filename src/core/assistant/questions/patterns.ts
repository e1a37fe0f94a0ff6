// Patterns for what people type, whatever their capitals: lists of words and phrases, each written as in a pattern.

type List = Parameters<typeof String.raw>;

/** "{0,2}" has no blank behind its comma. */
const oneOf = (list: string) => `(?:${list.trim().split(/,\s+/).join("|")})`;
const begun = (list: List) => `(?<!\\p{L})${oneOf(String.raw(...list))}`;
const whole = (list: List) => `${begun(list)}(?!\\p{L})`;

/** anyWord`büro, zyr[eë]` finds one of them. */
export const anyWord = (...list: List) => new RegExp(whole(list), "iu");

/** The same, to find or replace all of them in a text. */
export const everyWord = (...list: List) => new RegExp(whole(list), "giu");

/** Whether a text has one of them. */
export function says(...list: List): (text: string) => boolean {
  const pattern = anyWord(...list);
  return (text) => pattern.test(text);
}

/** anyStem`büro` also finds "Büroetage". */
export const anyStem = (...list: List) => new RegExp(begun(list), "iu");

/** What is too long for one line: breaks, and the blanks before a line, are no part of it. */
export const lines = (...parts: List) => String.raw(...parts).replace(/\n\s*/g, "");
export const pattern = (...parts: List) => new RegExp(lines(...parts), "iu");
export const everyPattern = (...parts: List) => new RegExp(lines(...parts), "giu");
