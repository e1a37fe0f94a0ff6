// The letter with marks where lists begin, and in the words and order that the readers of works know. The files beside
// this one hold the rules; each of them sees what those before it have written.

import { reworded } from "../../words/reworded.ts";
import { inPlainFrench } from "../french/french.ts";
import { withHeights } from "../lengths.ts";
import { ALBANIAN } from "./albanian.ts";
import { withFaultLast } from "./faultFirst.ts";
import { GERMAN } from "./german.ts";
import { LISTS } from "./lists.ts";
import { OF_EACH } from "./ofEach.ts";
import { PRICES } from "./prices.ts";
import { SIZES } from "./sizes.ts";
import { SPOKEN_OF } from "./spokenOf.ts";
import { TOLD } from "./told.ts";

const RULES = [
  ...PRICES,
  ...LISTS,
  ...TOLD,
  ...GERMAN,
  ...ALBANIAN,
  ...SPOKEN_OF,
  ...SIZES,
  ...OF_EACH,
];

export const tidied = (letter: string) =>
  reworded(inPlainFrench(withFaultLast(withHeights(letter))), RULES).replace(
    TOLD_FIRST,
    (_, wish: string) => `. ${wish.slice(0, 1).toUpperCase()}${wish.slice(1)}`,
  );

/** "Je loue un appartement et je voudrais faire : chambre 1 …": what he tells of himself is no part of the first work. */
const TOLD_FIRST =
  /(?<=(?<!\p{L})(?:ich|wir|je|on|nous|kam|kemi) [^.!?:\n\d]*\p{L}\d?) (?:und|et|e?dhe) ((?:[^.,!?:\n\d]{0,40} )?(?:m[öo]chten?|wollen|will|(?:je|on|nous) (?:voudr|aimer|souhait)\p{L}+|dua|duam|dojm[ëe])(?: [^.!?:\n\d]{0,40})?:)/giu;
