// Quantities of all that was counted or measured, where less is wanted or more: a half, the rest, one side of it.

import { form } from "../../words/lexicon.ts";
import { COUNT, figuresIn, NUMBER_OR_WORD, numberOf, UNIT } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { folded, words } from "../../words/text.ts";
import type { Piece } from "../position/position.ts";
import { hasVerb, isThing, namesOne, naming } from "../roles.ts";
import { FROM_DAY } from "../works/days.ts";
import { allOf } from "../works/patterns.ts";
import { NEAR } from "./measured.ts";
import { isSame, isWorkedOut, numbersIn, productsIn } from "./worked.ts";

/** The sentence tells of more or less than the row has. */
export const isOfMore = (item: Piece, sentence: string, items: readonly Piece[]) =>
  isOfPart(item, sentence) ||
  isOfAll(item, sentence) ||
  isOfBoth(item, sentence, items) ||
  isOfOneSide(item, sentence) ||
  isOfDays(item, sentence) ||
  isHalfOfPairs(item, sentence, items) ||
  isMeasuredTogether(item, sentence);

/** "Die Hälfte der 20 Fensterläden", "parquet dans la plus grande": less than all that was counted or measured */
const isOfPart = ({ qty }: Piece, sentence: string) =>
  qty !== 1 &&
  ((tellsOfPart(sentence) && (numbersIn(sentence).includes(qty) || isWorkedOut(qty, sentence))) ||
    // "4 Zimmer, davon 2, je 16 m²"
    (tellsOfSome(sentence) && !numbersIn(sentence).includes(qty) && isWorkedOut(qty, sentence)));
const tellsOfPart = remembered((sentence) => PARTLY.test(sentence) || ONLY_SOME.test(sentence));
const tellsOfSome = remembered((sentence) => SOME_OF.test(sentence));
const SOME_OF = new RegExp(`${form("partOf")} (?:\\p{L}+ )?(?:${COUNT})`, "u");

const PARTLY =
  /(?<!\p{L})(?:halfte|moitie|gjysm[ae]n?|drittel|viertel|un tiers|(?:zum )?teil(?:weise)?|en partie|pjeserisht|i[nm] (?:der |dem )?(?:grosse|kleine)re?[nrs]?|(?:le|la) plus (?:grande?|petite?)|ma (?:te|e|i) (?:madhe?|vogel))(?!\p{L})/u;

/** "Drei Fenster sind kaputt, bitte zwei davon ersetzen", "davon sollen 5 m² verputzt werden" */
const ONLY_SOME = new RegExp(
  `(?<![\\p{L}\\d.,])(?:${COUNT})\\d* (?:davon|d['’]entre (?:eux|elles)|prej tyre)(?!\\p{L}|[,.;]| (?:mit|ohne|aus|im|in|am|an|auf|avec|sans|en|dans|aux?|pa|ne)(?!\\p{L})| me (?!(?:u|i|e) ))|(?<!\\p{L})davon (?:soll|muss|mocht|will|woll)\\p{L}* (?:\\p{L}+ )?(?:${COUNT})`,
  "u",
);

/** "20 m Zaun, davon 5 m erneuern", "gardhi 20 m, 5 m me ndrru, tjerat me i ly": the whole length in the row of a part */
function isOfAll({ qty }: Piece, sentence: string): boolean {
  if (!isDivided(sentence)) return false;
  const isMore = (before: string) => qty > 1 && numbersIn(before).includes(qty);
  const [, all = "", part = "", behind = ""] = SOME_DONE.exec(sentence) ?? [];
  if (isMore(all) && numberOf(part) < qty && hasVerb(behind)) return true;
  const [, before = "", rest = ""] = THE_REST.exec(sentence) ?? [];
  const [first, ...others] = numbersIn(before).filter((number) => number > 1);
  return isMore(before) && first === qty && others.some((it) => it < qty) && hasVerb(rest);
}

const isDivided = remembered((sentence) => SOME_DONE.test(sentence) || THE_REST.test(sentence));
const SOME_DONE = new RegExp(
  `^(.*)${form("partOf")} (?:${form("about")} )?(${NUMBER_OR_WORD})([^,;]*)`,
  "u",
);

const THE_REST =
  /^(.*)(?<!\p{L})(?:rest|le reste|tjerat|pjes[ae]n? tjeter)(?!\p{L}| (?:mach|bleib|ist|est|reste))([^,;]*)/u;

/** "Fenster und Türen lackieren, 12 Stück": how many of each? */
function isOfBoth(item: Piece, sentence: string, items: readonly Piece[]): boolean {
  const { qty, unit, lib } = item;
  // "Garage und Carport streichen, 60 m²"
  const isAlike = (other: Piece) =>
    other !== item && other.lib === lib && other.noQty && other.qty === 1;
  return bothIn(sentence).some(
    ([, one = "", other = "", number = ""]) =>
      numberOf(number) === qty &&
      (unit === "Stk" ? isThing(one) && isThing(other) : lib !== null && items.some(isAlike)),
  );
}

const bothIn = allOf(
  new RegExp(
    `(\\p{L}{4,}) ${form("and")} (?:${form("article")} )?(\\p{L}{4,})(?: \\p{L}+){0,2}, (?:${form("about")} )?(${NUMBER_OR_WORD}) ?${UNIT}`,
    "gu",
  ),
);

const isOfOneSide = ({ qty, lib, text }: Piece, sentence: string) =>
  ON_BOTH.test(text) &&
  ((ALONG.test(lib?.de ?? "") && !IN_ALL.test(sentence) && isOnce(qty, numbersIn(sentence))) ||
    (COATED.test(lib?.de ?? "") &&
      [sentence, folded(text)].flatMap(productsIn).some(({ area }) => isSame(area, qty))));

/** "8 m de gouttière des deux côtés": on each, or in all? */
const ON_BOTH =
  /(?<!\p{L})(?:beidseitig|beiden? seiten|des deux c[ôo]t[ée]s|n(?:[ëe]|ga) t[ëe] dy an[ëe]t)(?!\p{L})/iu;
const ALONG = /^(?:Dachrinne|Geländer|Randstein|Sockelleisten)/;

/** But "12 m sur 3 m, avec des bordures des deux côtés (24 m)" */
const isOnce = (qty: number, said: readonly number[]) =>
  said.includes(qty) && !said.includes(qty / 2);
const COATED = /streichen|lasieren|^Lackier|putz$|^Tapez|^Spachtel|fliesen/;

const IN_ALL = new RegExp(form("together"), "u");

/** "Mo-Fr je 8 Std": how many in all? */
const isOfDays = ({ unit, qty }: Piece, sentence: string) =>
  unit === "Std" && FROM_DAY.test(sentence) && numbersIn(sentence).includes(qty);

/** "Repeindre les volets (10 paires)": that are 20, unless the row tells that they are pairs. */
function isHalfOfPairs({ qty, unit }: Piece, sentence: string, items: readonly Piece[]): boolean {
  const isOfPairs = pairsIn(sentence).some(([, count]) => Number(count) === qty);
  const isTold = () => items.some((item) => item.qty === qty && PAIR.test(folded(item.text)));
  return isOfPairs && unit === "Stk" && !isTold();
}
const pairsIn = allOf(/(?<![\d.,])(\d+) (?:paires?|paare?|pale)(?!\p{L})/gu);
const PAIR = /(?<!\p{L})(?:paires?|paare?|pale)(?!\p{L})/u;

/** "Silikon? Dusche und Wanne, zusammen 7 Meter": something is done along them, nobody wants new ones. */
function isMeasuredTogether({ qty, unit, text }: Piece, sentence: string): boolean {
  if (unit !== "Stk" || qty !== 1) return false;
  const [figure, ...others] = figuresIn(sentence);
  const said = words(sentence);
  const things = naming(text);
  return (
    figure?.kind === "measure" &&
    figure.unit === "lfm" &&
    others.length === 0 &&
    // Not "hallo zusammen"
    IN_ALL.test(sentence.slice(Math.max(0, figure.from - NEAR), figure.from)) &&
    !namesOne(text) &&
    !hasVerb(text) &&
    things.length > 0 &&
    things.every((word) => said.includes(word))
  );
}
