// How often something is to be done: that stands beside the position it is told of.

import { joined } from "../../../base/text.ts";
import { isCleaning, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { NUMBER_OR_WORD } from "../../words/quantities.ts";
import { folded } from "../../words/text.ts";
import { TIMES } from "../position/figure.ts";
import type { Piece } from "../position/position.ts";
import { naming, OFTEN, REGULAR } from "../roles.ts";
import { SEVERAL_DAYS } from "../works/days.ts";
import { AS_WRITTEN, isUnwanted, nearest } from "./place.ts";

/** "Gereinigt werden soll 3x pro Woche abends": how often a work is done makes its price, whoever read it. */
export function checkOften(letter: string, items: readonly Piece[]): void {
  const isRepeated = ({ text, lib }: Piece) => REPEATED.test(lib?.de ?? "") || isCleaning(text);
  check(letter, items, items.filter(isRepeated), HOW_OFTEN);
  // "Bautrockner mieten. Wir brauchen ihn zwei Wochen."
  const isHired = ({ text, unit }: Piece) => says("hired", text) && !TIMES.has(unit);
  check(letter, items, items.filter(isHired), HOW_LONG);
}

function check(
  letter: string,
  items: readonly Piece[],
  repeated: readonly Piece[],
  terms: RegExp,
): void {
  if (repeated.length === 0) return;
  const inOne = (text: string) => folded(text).replace(/\s/g, "");
  for (const sentence of letter.split(AS_WRITTEN)) {
    for (const { 0: often, index } of sentence.matchAll(terms)) {
      const isTold = ({ text, also }: Piece) => inOne(text + also).includes(inOne(often));
      if (items.some(isTold) || isUnwanted(sentence)) continue;
      // "Dritaret një herë në muaj", "einmal im Monat die Fenster": what stands before it, or behind
      const things = [
        ...naming(sentence.slice(0, index)).toReversed(),
        ...naming(sentence.slice(index + often.length)),
      ].filter((word) => !isVerb(word));
      const isOf = (thing: string) => (item: Piece) =>
        naming(item.text).some((word) => word.slice(0, STEM) === thing.slice(0, STEM));
      const thing = things.find((word) => repeated.some(isOf(word)));
      const at = letter.indexOf(sentence) + index;
      const item = thing ? repeated.find(isOf(thing)) : nearest(repeated, folded(letter), at);
      if (item) item.also = joined(", ", item.also, often);
    }
  }
}

/** By so many letters a word is known in another form. */
const STEM = 5;
const HOW_OFTEN = new RegExp(
  `${OFTEN}|${REGULAR}|${SEVERAL_DAYS}|jeden (?:morgen|abend|mittag)(?!\\p{L})`,
  "giu",
);
/** But "in 2 Wochen" is when, and who is "3 Wochen im Urlaub" hires nothing for them. */
const HOW_LONG = new RegExp(
  `(?<!(?:${form("when")}|il y a) )(?<![\\p{L}\\d.,])${NUMBER_OR_WORD} (?:tage?|wochen?|monate?|jours?|semaines?|mois|dit[ëe]|jav[ëe]|muaj)(?!\\p{L}| (?:(?:im|in|en|n[ëe]) )?(?:urlaub|ferien|weg|vacances|pushim))`,
  "giu",
);

/** What is done again and again */
const REPEATED = /reinig|mähen|schnitt|pflege|winterdienst|laub|unkraut/i;
