// What the goods of a work cost: "Fliesen verlegen (Fliese 35 €/m²)" is no price for laying them.

import { isMaking, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { cutPrice } from "../../words/prices.ts";
import { words } from "../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isOfTalk,
  isThing,
  namesDoing,
  namesPlace,
  namesSide,
  naming,
} from "../roles.ts";

/** Whether a price beside a work that says what is done names only what it is done with. */
export function isPriceOfGoods(text: string, work = ""): boolean {
  const { price, rest } = cutPrice(text);
  if (price === null || hasFigure(rest) || PER_METRE_OF.test(text)) return false;
  // "Für Fliesen hattest du 35 €/m² gesagt", "Arbeitslohn 15 €/m²": that of the work
  if (says("agreed", text) || words(rest).some((word) => says("labour", word))) return false;
  const done = words(work);
  const isLaid = done.some((word) => isMaking(word) || says("covers", word));
  // "Peinture des murs 40 m², peinture 12 €/m²" is the price of that work.
  const isPaint = (word: string) => says("paint", word) && hasVerb(work) && !done.includes(word);
  const isInCan = words(rest).some(isPaint);
  // "Bodenplatten verlegen, Platten 45 €/m²"
  const isIts = (word: string) => done.some((own) => own.endsWith(word));
  const isGoods = (word: string) =>
    isPaint(word) ||
    // "Peinture Dulux 7 €/m²"
    (isInCan && !isThing(word) && !isVerb(word) && isStrange(word)) ||
    (isLaid &&
      !isVerb(word) &&
      !namesSide(word) &&
      [isThing, isMaterial, isIts, isStrange].some((is) => is(word)));
  const named = words(rest).filter((word) => says("paint", word) || naming(word).length > 0);
  const said = named
    .map(besidesPrice)
    .filter((word) => !says("gets", word) && !says("priced", word));
  return said.length > 0 && said.every(isGoods);
}

/** "Laminat Eiche 18 €/m², 40 m² verlegen": the price stands with the thing, and the work elsewhere. */
export function isPricedBefore(text: string): boolean {
  const [thing = "", ...behind] = text.split(CLAUSES);
  return !words(thing).some(isVerb) && isPriceOfGoods(thing, behind.join(" "));
}
export const CLAUSES = /,(?!\d)|[;()]/;

/** "Fliesenpreis", but not "Festpreis" */
function besidesPrice(word: string): string {
  const thing = word.replace(/preis$/, "");
  return isThing(thing) ? thing : word;
}

const isMaterial = (word: string) => says("material", word);

/** "Türblatt", "cuvette", "Geberit": no word list has what is put in. */
const isStrange = (word: string) => ![namesDoing, namesPlace, isOfTalk].some((is) => is(word));

/** "60 € pro Meter Zaun", "60 € par mètre de clôture" */
const PER_METRE_OF = /€ (?:pro|je|par|p[ëe]r) \p{L}+ (?:de |d['’])?\p{L}{3}/iu;
