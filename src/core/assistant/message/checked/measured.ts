// What a sentence counts and measures, whichever work that belongs to.

import { form, says } from "../../words/lexicon.ts";
import { NUMBER_OR_WORD, numberOf, UNIT, unitNamed } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { isHome, naming } from "../roles.ts";
import { HIGH } from "./worked.ts";

export interface Measured {
  number: number;
  /** Nothing where it is left out: "das andere 12". */
  unit: string | null;
  at: number;
  end: number;
}
const OF_WORKS: ReadonlySet<string> = new Set(["m²", "m³", "lfm", "Stk", "t", "kg", "Sack"]);

const MEASURED = new RegExp(
  `(?<![\\p{L}\\d.,/]|\\d )(?:${HIGH}:? )?(?<number>${NUMBER_OR_WORD})\\s*(?:(?<unit>${UNIT})|(?<thing>(?:[\\p{L}-]{4,}|wc)(?: \\p{L}{4,})?))(?: ${HIGH})?`,
  "gu",
);

/** But "à 38" is a price. */
const BARE = new RegExp(
  `(?!a )${form("each", "other")} (?:${form("about")} )?(${NUMBER_OR_WORD})(?=\\s*(?:$|,(?!\\d)|${form("and")}\\s))`,
  "gu",
);

/** "Im EG 3 neue", whatever was named before */
const NEW_ONES = new RegExp(
  `(?<![\\p{L}\\d.,])(${NUMBER_OR_WORD}) (?:neue|weitere|nouve(?:aux|lles)|supplementaires|te (?:reja|rinj))(?=\\s*(?:$|[,;)]))`,
  "gu",
);
const POSTCODE = 1000;

export const measuredIn = remembered((sentence): readonly Measured[] => {
  const bare = [...sentence.matchAll(BARE)].map(({ 0: said, 1: number = "", index: at }) => ({
    number: numberOf(number),
    unit: null,
    at,
    end: at + said.length,
  }));
  const counted = [...sentence.matchAll(NEW_ONES)].map(
    ({ 0: said, 1: number = "", index: at }) => ({
      number: numberOf(number),
      unit: "Stk",
      at,
      end: at + said.length,
    }),
  );
  const measured = [...sentence.matchAll(MEASURED)].flatMap(
    ({ 0: said, index: at, groups = {} }) => {
      const { number = "", unit, thing = "" } = groups;
      const isOfWork = unit
        ? OF_WORKS.has(unitNamed(unit) ?? "") && unit !== "x"
        : naming(thing).length > 0 && !says("uncounted", thing) && numberOf(number) < POSTCODE;
      const figure = { number: numberOf(number), unit: unitNamed(unit) ?? "Stk", at };
      const isOther = figure.number === 1 || isOfHome(sentence, at);
      return isOfWork && !isOther ? [{ ...figure, end: at + said.length }] : [];
    },
  );
  return [...bare, ...counted, ...measured];
});

/** "Die Wohnung hat 110 m²" */
const isOfHome = (sentence: string, at: number) =>
  isHome(sentence.slice(Math.max(0, at - NEAR), at + NEAR));
export const NEAR = 25;
