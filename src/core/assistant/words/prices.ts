// Prices as customers write them.

import type { Unit } from "../../data/tables.ts";
import { form } from "./lexicon.ts";
import { type Figure, numberOf, UNIT, unitNamed, WHOLE } from "./quantities.ts";
import { folded } from "./text.ts";

interface Price {
  /** For one unit, in currency units; nothing when it is the sum for all. */
  price: number | null;
  /** "45 €/m²" */
  per?: Unit | undefined;
  /** What seems to be the sum for all. */
  sum?: number;
  rest: string;
  /** "45 € pro Mal", as it stands there */
  told?: string;
}

const AMOUNT = `(${WHOLE}(?:[.,]\\d{1,2}(?!\\d))?)`;
const EACH = String.raw`(?<![\p{L}\d])(?:(?:zum preis von|au prix de|me cmimin?)\s+)?(?:(a|zu je|zu|je|per|nga|pro|par)\s+)?`;
const BEFORE = String.raw`(?<![\p{L}\d])(?:€|(?:eur|euro|chf|s?fr)(?!\p{L})\.?)\s*`;
const CURRENCY = String.raw`(?:€|(?:eur|euros?|chf|s?frs?|franken|francs?|franga)(?!\p{L})\.?)`;
const BEHIND = String.raw`\s*(?:${CURRENCY}|[.,][-–—]{1,2}(?:\s*${CURRENCY})?)`;
/** "/m²", "pro Stunde", "le mètre" */
const PER_UNIT = `\\s*(?:/|pro|je|par|per|le|la|l['’]|(?:fur )?(?:der|die|das|den)|pour (?:le|la)|in der|(?=metri|m[2²]|qm|copa|stuck|piece))\\s*(?<per>${UNIT})`;
const VISIT =
  "(?<visit>einsatz|besuch|mal|durchgang|woche|jahr|passage|intervention|visite|fois|semaine|an|annee|here|vizite|jave|vit)(?!\\p{L})";
/** "45 € pro Mal", "80 € pro Woche" */
const PER_VISIT = `\\s*(?:/|pro|je|par|per|im|in der)\\s*${VISIT}`;
/** "120 € pro Tür", "40 € la porte" */
const PER_THING =
  "\\s*(?:(?:pro|par)\\s+|/\\s*|la\\s+(?=\\p{L}+\\s*(?:[),.;]|$)))(?<thing>\\p{L}{3,})";
const PER = `(?:${PER_UNIT}|${PER_VISIT}|${PER_THING})?`;
const PRICE = new RegExp(
  `${EACH}(?:${BEFORE}${AMOUNT}(?:[.,][-–—]{1,2})?|${AMOUNT}${BEHIND})${PER}`,
  "u",
);
/** "à 38.50", "x 38.50", "38.50 pro Meter" */
const BARE = new RegExp(
  `(?<![\\p{L}\\d])(?:(?:a|zu|je|x)\\s+(\\d+[.,]\\d\\d)(?![\\d.,]|\\s*\\p{L})|(\\d+[.,]\\d\\d)\\s*(?:(?:pro|per|par|je)\\s+|/\\s*)${UNIT})`,
  "u",
);

/** What may be spent in all is no price. */
const BUDGET = new RegExp(
  `${form("budget")}\\s*(?:von|de|ca\\.?|:|ist|est|eshte|bei|zu|ne)?\\s*$`,
  "u",
);
const HOURLY =
  /(?:stundensatz|stundenlohn|tarif horaire|taux horaire|sipas ores|nach stunden|a l['’]heure|im stundenlohn)\s*(?:von|de|zu|a|me|:)?\s*$/u;

/** "Pro Durchgang 120 CHF" */
const AHEAD = new RegExp(
  `(?<!\\p{L})(?:pro|je|par|per)\\s+(?:(?<per>${UNIT})|${VISIT})\\s*:?\\s*$`,
  "u",
);

const PRICE_NEXT = new RegExp(`^\\s*${PRICE.source}`, "u");

/** Where the price ends that stands right behind a figure: "Wände 60 m² à 9 € Türen 3 Stk" */
export const behindPrice = (text: string, at: number) =>
  at + (PRICE_NEXT.exec(folded(text.slice(at)))?.[0].length ?? 0);

/**
 * What one costs at least: "60 m² streichen, 9 €" is the price of one, "14 m² streichen, 900 €" that of all. Who writes
 * "3 Stk" has a table of single prices.
 */
const leastFor = ({ unit }: Figure) =>
  unit === "m²" || unit === "lfm" ? 5 : unit === "Stk" ? 50 : 25;

/** The first price of a text, of which that figure tells how much is wanted. What is the sum for all stays in the text. */
export function cutPrice(text: string, figure?: Figure): Price {
  const read = folded(text);
  const match = /\d/.test(text) ? (PRICE.exec(read) ?? BARE.exec(read)) : null;
  if (!match) return { price: null, rest: text };
  const { 0: all, index, groups } = match;
  const rest = `${text.slice(0, index)} ${text.slice(index + all.length)}`;
  if (!groups) return { price: numberOf(match[1] ?? match[2] ?? ""), rest };
  const [, each, behind, before] = match;
  const ahead = read.slice(0, index);
  const said = AHEAD.exec(ahead);
  const { visit, thing } = said?.groups ?? groups;
  const per = HOURLY.test(ahead)
    ? "Std"
    : (unitNamed((said?.groups ?? groups).per) ?? (visit ? "Einsatz" : thing ? "Stk" : undefined));
  const price = numberOf(behind ?? before ?? "");
  // "3 x 450.-"
  const isForAll =
    !per &&
    !/\d\s*[x×]\s*$/.test(ahead) &&
    figure !== undefined &&
    figure.qty !== 1 &&
    price >= figure.qty * leastFor(figure);
  if (!each && !per && BUDGET.test(ahead)) return { price: null, rest: text };
  if (!each && isForAll) return { price: null, sum: price, rest: text };
  return {
    price,
    per,
    told: text.slice(said?.index ?? index, index + all.length).trim(),
    rest: said ? rest.slice(0, said.index) + rest.slice(index) : rest,
  };
}
