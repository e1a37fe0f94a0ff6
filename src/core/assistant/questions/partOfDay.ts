// "Morgen früh", "cet après-midi", "nesër në mbrëmje": the part of a day that is asked for.

import { oneOf } from "../words/text.ts";

export type PartOfDay = "am" | "pm" | "eve";

const DAY = "(?:heute|gestern|vorgestern|morgen|übermorgen|\\p{L}+tag|mittwoch)";
const PARTS = Object.entries({
  am: `vormittags?, morgens, (?:am|jeden) morgen, (?<=${DAY} (?:ganz )?)früh, in der früh, matin(?:ée)?, paradite\\p{L}*, m[eë]ngjes\\p{L}*`,
  pm: "nachmittags?, après[- ]midi, pasdite\\p{L}*",
  eve: "abends?, soir(?:ée)?, sonte, mbr[eë]mj\\p{L}*, n[eë] dark[eë]",
}).map(
  ([part, said]) =>
    [part as PartOfDay, new RegExp(`(?<!\\p{L})${oneOf(said)}(?!\\p{L})`, "iu")] as const,
);

const GREETING = /(?<!\p{L})(?:gut(?:en|er)|schönen|bon(?:ne)?) (?:morgen|abend|soirée|matinée)/giu;

/** With the word that names it. */
export function partOfDay(typed: string): { part: PartOfDay; said: string } | null {
  const text = typed.replace(GREETING, " ");
  for (const [part, pattern] of PARTS) {
    const [said] = pattern.exec(text) ?? [];
    if (said) return { part, said };
  }
  return null;
}
