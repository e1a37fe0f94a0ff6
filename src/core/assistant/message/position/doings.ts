// What is done, in whatever words: radiators that are "gestrichen" have the price of "Heizkörper lackieren".

import { isRemoval } from "../../library/index.ts";
import { remembered } from "../../words/remembered.ts";

/** A line for each work, with the verbs for it. They also end compounds: "Obstbaumschnitt" */
// biome-ignore format: a work is a line
const WORKS: readonly (readonly RegExp[])[] = [
  [/streich|gstrich|anstrich|^strich/, /lackier|^laqu/, /maler|^mal(?:en|t)$|^pein[td]/, /^(?:lye?r?|ngjy)/],
  [/reinig/, /saubern|saubert/, /(?<!ver)putz(?:en|t)$/, /nettoy/, /^lav(?:er|age)$/],
  [/schneid|schnitt(?:en)?$/, /^stutz(?:en|t)$/, /^trimm/, /^kurz(?:en|t)$/, /^taill/, /^coup/],
  [/mah(?:en|t)$/, /^tont?d?(?:e|re)$/],
  [/fall(?:en|t|ung)$/, /^abatt/],
  [/raum(?:en|t|ung)$/, /^deneig/],
  [/schleif|schliff/, /^ponc/, /^(?:shl(?:i|aj)f|[zs]meril)/],
  [/entsorg/, /^(?:weg|fort)(?:zu|ge)?(?:bring|brach|schaff|fahr)/, /^evacu/],
  [/^o(?:l|lt|len)$/, /^huil/],
  [/damm(?:en|t|ung)/, /isol/],
  [/ausbesser|^besser/, /flick/, /repar/, /^(?:ripar|ndreq|rregull)/],
  [/sanier/, /renov/, /^refection/],
];
const GONE = /entfernung|abbruch|demontage|ruckbau|rod(?:en|et|ung)$/;

/** "Zurückschneiden", "gestutzt", "repeindre": done to the same end */
const PREFIX = /^(?:(?:zuruck|ruck|nach|uber|ab|an|aus|ein|neu|ge|zu)(?!fall)|re(?=pein))+/;

interface Doing {
  work?: number;
  verb?: number;
  /** "Hecken" and "schnitt": what stands before the work, and the work */
  parts?: readonly [string, string];
  /** "Démolir" and "démolition", "semer" and "semis" */
  stem?: string | undefined;
}

const read = remembered((word): Doing => {
  const stem = FRENCH.exec(word)?.[1];
  if (isRemoval(word)) return { work: WORKS.length, verb: 0, parts: ["", word], stem };
  const bare = word.replace(PREFIX, "");
  for (const [work, verbs] of [...WORKS, [GONE]].entries()) {
    for (const [verb, forms] of verbs.entries()) {
      const at = bare.search(forms);
      if (at >= 0) return { work, verb, parts: [bare.slice(0, at), bare.slice(at)], stem };
    }
  }
  return { stem };
});
const FRENCH = /^(\p{L}{3,}?)(?:ie|is|age|ement|(?:(?:if)?ic)?ation|[iu]tion|iture|ifier|er|ir)$/u;

/** Whether one is the other as a verb or a noun. */
export function isSameInFrench(one: string, other: string): boolean {
  const { stem } = read(one);
  return stem !== undefined && stem === read(other).stem;
}

/** "Streichen" is the same verb as "gestrichen" and the same work as "lackieren". */
export function likeness(one: string, other: string): "verb" | "work" | null {
  const { work, verb, stem } = read(one);
  if (work === undefined && stem === undefined) return null;
  const like = read(other);
  if (stem !== undefined && stem === like.stem) return "verb";
  if (work === undefined || work !== like.work) return null;
  return verb === like.verb ? "verb" : "work";
}

/** Nothing else is in the word. */
export const isDoing = (word: string) => read(word).parts?.[0] === "";

/** "Heckenschnitt" is a hedge and its cut, "Formschnitt" a cut of a special kind. */
export function parted(word: string): readonly string[] {
  const { parts } = read(word);
  return parts && parts[0].length > 2 ? parts : [word];
}
