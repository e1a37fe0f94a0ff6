// What may be a work of its own, so that the user is asked about it: water that comes in, an old carpet.

import { meant } from "../../../library/meant.ts";
import { hasFigure, isThing, namesPlace, namesSurface, naming } from "../../roles.ts";
import { anyOf } from "../patterns.ts";
import type { Reading, Told } from "./reading.ts";

/** "Es ist Wasser von oben gekommen": why something is to be done, or a leak. The user is asked about it. */
export function takeWater({ works }: Reading, { text }: Told): boolean {
  const isElsewhere = (word: string) => isThing(word) || namesPlace(word) || namesSurface(word);
  // But "das Wasser läuft nicht ab" tells what is broken.
  if (
    !WATER.test(text) ||
    /defekt/.test(meant(text)) ||
    hasFigure(text) ||
    naming(text).some(isElsewhere)
  )
    return false;
  works.push({ text, isAsked: false, isBeside: true });
  return true;
}
const COMES =
  "(?:komm|gekomm|l[äa]uf|gelauf|tropf|getropf|flie(?:ss|ß)|geflossen|coul|entr|infiltr|rrjedh|piko|hyn|hyri)\\p{L}*";
const WATER = new RegExp(
  `(?<!\\p{L})(?:(?:wasser|eau|uji) .*${COMES}|${COMES} (?:.* )?(?:wasser|eau|uji?)(?!\\p{L}))`,
  "iu",
);
/** "Der alte Teppich liegt noch drin": nobody says who takes it out. The user is asked about it. */
export function takeStill({ works }: Reading, { text }: Told): boolean {
  if (!STILL.test(text) || hasFigure(text) || !naming(text).some(isThing)) return false;
  works.push({ text, isAsked: false, isBeside: true });
  return true;
}
const STILL = anyOf(
  "(?<!\\p{L})noch (?:\\p{L}+ ){0,2}(?:drin|drauf|dran|drunter|drunten|verklebt)[\\s.]*$",
  "(?<!\\p{L})(?:y a|reste) encore (?:de la|du|des|l['’]|une?|les?|la) ?(?:\\p{L}+ )?\\p{L}+[\\s.]*$",
  "(?<!\\p{L})(?:ende|hala) (?:brenda|aty|aty brenda|posht[ëe]|nd[ëe]n)[\\s.]*$",
);
