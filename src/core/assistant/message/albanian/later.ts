// "Ju lutem montoni priza dhe dritare. Prizat janë 6": what is told only afterwards of a thing stands behind it.

import { isVerb } from "../../library/index.ts";
import { COUNT, numberOf } from "../../words/quantities.ts";
import { folded, words } from "../../words/text.ts";
import { isSameThing, OFTEN } from "../roles.ts";
import { AMOUNT } from "./figures.ts";

const THING = "\\p{L}{3,}(?: (?:i|e|te|se|prej) \\p{L}+){0,2}";
const ENDS = "(?=\\s*(?:[!?;)\\n]|\\.(?!\\d)|$)| (?:e?dhe|pastaj) (?:me |\\p{L}+(?:im|j[ae])))";
/** "Muret janë 40 m²", "te muret bëhen 40 m²", "prizat janë gjashtë" */
const HAS_SIZE = new RegExp(
  `(?<!\\p{L})(?:tek? )?(?<thing>${THING}) (?:jane|eshte|ka(?:ne)?|behe[tn]|dalin|del) (?:(?<size>${AMOUNT})|(?<count>${COUNT}\\d*)(?: copa)?)(?: gjithsej)?${ENDS}`,
  "gu",
);
/** "Janë 6 priza gjithsej" */
const ARE_SO_MANY = new RegExp(
  `(?<!\\p{L})(?:jane|(?:i )?kemi|(?:i )?kam|behet fjale per) (?<count>${COUNT}\\d*) (?<thing>${THING})(?: gjithsej)?${ENDS}`,
  "gu",
);

const SENTENCE = /[.;:!?\n]/u;
const PART = /[.,;:!?\n(]|(?<!\p{L})(?:e?dhe|pastaj)(?!\p{L})/u;

/** What belongs to a thing: "e tarracës", "prej druri", "tapetat heqje", "një herë në muaj" */
const KIND = new RegExp(
  `^(?: (?:i|e|te|se|prej) \\p{L}+){0,2}(?: (?:[-–] )?\\p{L}+(?:im|[^aeiou]je)(?!\\p{L}))?(?: ${OFTEN})?`,
  "u",
);

/** "Pllakat e murit", but not "lyerjen e murit" */
const OF_ANOTHER = /\p{L}(?<!imin?|imi|j[ae]n?) (?:i|e|te|se) $/u;

/** Behind the thing, if it was named before as what is to be done, without a size. */
function placeOf(letter: string, thing: string): number | null {
  const [head = ""] = words(thing);
  const named = [...letter.matchAll(/\p{L}{3,}/gu)].findLast(({ 0: said, index }) => {
    const before = letter.slice(0, index);
    const [behind = ""] = letter.slice(index + said.length).split(PART);
    const isSized = /\d/.test((before.split(PART).at(-1) ?? "") + behind);
    const isDone = words(`${before.split(SENTENCE).at(-1)} ${behind}`).some(isVerb);
    // "Pastrimi i xhamave, janë 10 xhama"
    return (
      isSameThing(said.replace(/ve$/, ""), head) && isDone && !isSized && !OF_ANOTHER.test(before)
    );
  });
  if (!named) return null;
  const end = named.index + named[0].length;
  return end + (KIND.exec(letter.slice(end))?.[0].length ?? 0);
}

export function withSizesToldLater(letter: string): string {
  const plain = folded(letter);
  const told = [HAS_SIZE, ARE_SO_MANY].flatMap((form) => [...plain.matchAll(form)]);
  const changes = told.flatMap(({ 0: said, index: from, groups = {} }) => {
    const place = placeOf(plain.slice(0, from), groups.thing ?? "");
    const size = groups.size ?? `${numberOf(groups.count ?? "")} copë`;
    return place === null
      ? []
      : [
          { from: place, to: place, text: `, ${size}` },
          { from, to: from + said.length, text: "" },
        ];
  });
  return changes
    .toSorted((a, b) => b.from - a.from)
    .reduce((text, { from, to, text: own }) => text.slice(0, from) + own + text.slice(to), letter)
    .replace(/(?<=[.!?]) *[.!?](?=\s|$)/gu, "");
}
