// Patterns for what people type, whatever their capitals: lists of words and phrases, each written as in a pattern.

import { oneOf } from "../words/text.ts";

type List = Parameters<typeof String.raw>;

const begun = (list: List) => `(?<!\\p{L})${oneOf(String.raw(...list))}`;
const whole = (list: List) => `${begun(list)}(?!\\p{L})`;

/** anyWord`büro, zyr[eë]` finds one of them. */
export const anyWord = (...list: List) => new RegExp(whole(list), "iu");

/** The same, to find or replace all of them in a text. */
export const everyWord = (...list: List) => new RegExp(whole(list), "giu");

/** anyStem`büro` also finds "Büroetage". */
export const anyStem = (...list: List) => new RegExp(begun(list), "iu");
