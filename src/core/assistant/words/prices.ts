// Prices of a letter that has all its amounts as "45 €": see `money.ts`.

import type { Unit } from "../../data/tables.ts";
import { form, says } from "./lexicon.ts";
import { type Figure, numberOf, UNIT, unitNamed, WHOLE } from "./quantities.ts";
import { remembered } from "./remembered.ts";
import { folded } from "./text.ts";

interface Price {
  /** For one unit, in currency units; nothing when it is the sum for all. */
  price: number | null;
  /** "45 €/m²" */
  per?: Unit | undefined;
  /** What may be the sum for all. */
  open?: Open;
  rest: string;
  /** "45 € pro Mal", as it stands there */
  told?: string;
}

/** An amount beside a quantity: nobody says whether it is for one or for all. */
export interface Open {
  amount: number;
  /** "Für 480 €", "480 € insgesamt" */
  isForAll: boolean;
  /** "Höchstens 900 €" */
  isLimit: boolean;
  /** As it stands there */
  told: string;
}

const AMOUNT = `(${WHOLE}(?:[.,]\\d{1,2}(?!\\d))?)`;
const EACH = String.raw`(?<![\p{L}\d])(?:(?:zum preis von|au prix de|me cmimin?)\s+)?(?:(a|zu je|zu|je|nga|pro|par)\s+)?`;
/** "/", "pro", "le": what stands between an amount and what costs it */
export const FOR_A =
  "(?:/|(?:pro|je|par|per|le|la|du|(?:fur )?(?:der|die|das|den)|pour (?:le|la)|in der)\\s|(?:[ai]m|ne)\\s(?=monat|tag|muaj|dite)|(?:de )?l['’])";
/** "/m²", "pro Stunde", "le mètre" */
const PER_UNIT = `\\s*(?:${FOR_A}|(?=metri|m[2²]|qm|copa|or[ae]|stuck|piece))\\s*(?<per>${UNIT})`;
const VISIT =
  "(?<visit>einsatz|besuch|mal|durchgang|woche|jahr|passage|intervention|visite|fois|semaine|an|annee|here|vizite|jave|vit)(?!\\p{L})";
/** "45 € pro Mal", "80 € pro Woche" */
const PER_VISIT = `\\s*(?:/|pro|je|par|per|im|in der|ne)\\s*${VISIT}`;
/** "120 € pro Tür", "40 € la porte", "450 € chacune" */
const PER_THING =
  "\\s*(?:(?:pro|je(?! nach)|par)\\s+|/\\s*|(?:la|das|die|der)\\s+(?=\\p{L}+\\s*(?:[),.;]|$))|(?=(?:jeweils|chacune?|secil(?:a|i|en|in))(?!\\p{L})))(?<thing>\\p{L}{3,})";
const PER = `(?:${PER_UNIT}|${PER_VISIT}|${PER_THING})?`;
/** "40 bis 45 € pro m²": nobody knows which */
const FROM = `(${WHOLE}(?:[-–]| (?:bis|deri) )|(?:zwischen|entre|mes) ${WHOLE} (?:und|et|e?dhe) )?`;
const PRICE = new RegExp(`${EACH}${FROM}${AMOUNT}\\s*€${PER}`, "u");
/** "à 38.50", "x 38.50", "20 m² à 45" */
const BARE =
  /(?<![\p{L}\d])(?:a|zu|je|x)\s+(\d+[.,]\d\d|(?<=\d\s?(?:m²|m2|qm|lfm|std\.?|stk\.?)(?:\s\p{L}+)?\s+a\s+)\d+(?=\s*(?:[,;)=]|\.?$)))(?!\d|[.,]\d|\s*\p{L})/u;

/** What may be spent in all is no price. */
const BUDGET = new RegExp(
  `${form("budget")}\\s*(?:von|de|ca\\.?|:|ist|est|eshte|bei|zu|ne)?\\s*$`,
  "u",
);
const HOURLY =
  /(?:stundensatz|stundenlohn|tarif horaire|taux horaire|sipas ores|nach stunden|a l['’]heure|im stundenlohn)\s*(?:von|de|zu|a|me|:)?\s*$/u;

/** "Quadratmeterpreis 25 €", "prix unitaire : 400 €", but not "20 m², Preis 400 €" */
const OF_ONE =
  /(?<!\p{L}|(?<!m)\d\s?)(?:(?:(?<per>quadratmeter|qm|m[²2]|laufmeter|meter|kubikmeter|stuck|stunden|tag)(?:es)?|einzel|einheits)[- ]?preis|prix (?:unitaire|a l['’]unite|a la piece)|cmimi(?: [ei])?(?: per)?(?: nje)? njesi\p{L}*)\s*(?:von|de|ist|ca\.?|:|prej|eshte)?\s*$/u;

/** "Pro Durchgang 120 CHF", "je Raum 250 €", "Preis/m² 42.50" */
const AHEAD = new RegExp(
  `(?<!\\p{L})(?:(?:preis|prix|cmimi) ?/ ?|(?:pro|je|par|per)\\s+)(?:(?<per>${UNIT})|${VISIT}|(?<thing>\\p{L}{4,}))\\s*:?\\s*$`,
  "u",
);

const PRICE_NEXT = new RegExp(`^\\s*${PRICE.source}`, "u");

/** Where the price ends that stands right behind a figure: "Wände 60 m² à 9 € Türen 3 Stk" */
export const behindPrice = (text: string, at: number) =>
  at + (PRICE_NEXT.exec(folded(text.slice(at)))?.[0].length ?? 0);

const EVERY = new RegExp(PRICE, "gu");
/** All amounts of money, and where they stand */
export const amountsIn = (text: string) =>
  [...folded(text).matchAll(EVERY)].map(({ 0: said, 3: amount = "", index }) => ({
    amount: numberOf(amount),
    at: index,
    told: text.slice(index, index + said.length).trim(),
  }));

const FOR_ALL = `(?:${form("together")}|fur(?: alles)?|pour(?: le tout)?|per(?: krejt)?|(?:zum )?(?:fest|gesamt|pauschal)?(?:preis|summe|betrag)|(?:(?:au|pour un) )?prix(?: total| fixe)?|(?:me )?cmimin?)`;
export const LIMIT =
  "(?:budget|buxheti|(?:ich |wir )?dachten?(?: so)? an|(?:je |on |nous )?pens(?:e|ais|ait|ions) a|max\\.?|maximal|maximum|maksimum|maksimal|hochstens|bis(?: zu)?|unter|(?:nicht )?(?:mehr|teurer) als|nicht uber|pas (?:au-dessus de|depasser)|jo mbi|mos te kaloj[eo]|jusqu['’]a|pas plus de|moins de|me shume se|deri(?: ne)?|nen)";
export const LINK = "(?:\\s*:|\\s+(?:von|de|ist|est|eshte|ca\\.?|zu|bei))?";
/** What belongs to an amount: "zusammen für 480 €", "480 € en tout" */
const ALL_BEFORE = new RegExp(`(?:(?<![\\p{L}\\d])(?:${FOR_ALL}|${LIMIT})${LINK}\\s+){1,5}$`, "u");
const ALL_BEHIND = new RegExp(
  `^\\s*(?:${form("together")}|pauschal|forfait|maximum|maximal|maksimum|maksimal|hochstens|max|maxi|fur alles|pour le tout|per krejt)(?!\\p{L}|\\s*:?\\s*\\d)`,
  "u",
);
const BOTH_BEHIND = new RegExp(`^\\s*${form("together")}(?!\\p{L}|\\s*:?\\s*\\d)`, "u");
/** "À 300 € maximum" */
const MOST_BEHIND = /^\s*(?:max|maxi|maximum|maximal|maksimum|maksimal|hochstens)(?!\p{L})/u;
const WHOLE_BEHIND =
  /^\s*(?:komplett|pauschal|fur alles|alles inkl\p{L}*|pour (?:le )?tout|tout compris|forfait|per krejt)(?!\p{L})/u;
const SAYS_LIMIT = new RegExp(`(?<!\\p{L})(?:${LIMIT}|maxi)(?!\\p{L})`, "u");

/** What may be spent at most */
export const isLimit = (text: string) => SAYS_LIMIT.test(folded(text));

function openIn(read: string, text: string, from: number, to: number, amount: number): Price {
  const [before = ""] = ALL_BEFORE.exec(read.slice(0, from)) ?? [];
  const [behind = ""] = ALL_BEHIND.exec(read.slice(to)) ?? [];
  const [start, end] = [from - before.length, to + behind.length];
  const told = text.slice(start, end).trim();
  return {
    price: null,
    open: { amount, isForAll: before + behind !== "", isLimit: isLimit(before + behind), told },
    rest: `${text.slice(0, start)} ${text.slice(end)}`,
  };
}

export const hasPrice = remembered((text) => cutPrice(text).price !== null);

/** The first price of a text, of which that figure tells how much is wanted; null where nobody says. */
export function cutPrice(text: string, figure?: Figure | null): Price {
  const read = folded(text);
  const match = /\d/.test(text) ? (PRICE.exec(read) ?? BARE.exec(read)) : null;
  if (!match) return { price: null, rest: text };
  const { 0: all, index, groups } = match;
  const rest = `${text.slice(0, index)} ${text.slice(index + all.length)}`;
  if (!groups) return { price: numberOf(match[1] ?? ""), rest };
  const [, each, from, amount = ""] = match;
  if (from) return { price: null, rest };
  const ahead = read.slice(0, index);
  const said = AHEAD.exec(ahead) ?? OF_ONE.exec(ahead);
  const { visit, thing } = said?.groups ?? groups;
  const per = HOURLY.test(ahead)
    ? "Std"
    : (unitNamed(said?.groups?.per ?? groups.per) ??
      (visit ? "Einsatz" : thing ? "Stk" : undefined));
  const price = numberOf(amount);
  // "25 m² zu 1.200 € gesamt", but "3 Türen à 450 € komplett" are that much each.
  const end = read.slice(index + all.length);
  const isForAll =
    MOST_BEHIND.test(end) ||
    (figure?.qty !== 1 &&
      (BOTH_BEHIND.test(end) || (figure?.unit === "m²" && WHOLE_BEHIND.test(end))));
  // "3 x 450.-"
  if (
    (!each || isForAll) &&
    !said &&
    !per &&
    figure !== undefined &&
    !/\d\s*[x×]\s*$/.test(ahead)
  ) {
    const found = openIn(read, text, index, index + all.length, price);
    // "1 WC und 1 Dusche, zusammen 2400 €"
    if (figure?.qty !== 1 || says("together", found.open?.told ?? "")) return found;
  }
  if (!each && !per && BUDGET.test(ahead)) return { price: null, rest: text };
  return {
    price,
    per,
    told: text.slice(said?.index ?? index, index + all.length).trim(),
    rest: said ? rest.slice(0, said.index) + rest.slice(index) : rest,
  };
}

/** "Der Meter", as people also say of a square one, but not "pro lfm" */
export const isAnyMetre = (paid = "") => !/lfm|lfd|lauf|lin/i.test(paid);

/** "45 €/m² Material", "fourniture 45 €/m²": what the goods cost, and not the work with them */
export function isOfGoods(text: string): boolean {
  const [price] = amountsIn(text);
  if (!price) return false;
  const read = folded(text);
  const isBehind = GOODS_BEHIND.test(read.slice(price.at).replace(PRICE, ""));
  return isBehind || GOODS_BEFORE.test(read.slice(0, price.at));
}
const GOODS =
  "(?:material(?:preis|kosten|i)?|materiel|materiaux|fournitures?|(?:putz|reinigungs)mittel|produits?(?: d['’]entretien| de nettoyage)?)(?!\\p{L})";
/** But "45 €/m² Material inklusive" is that of all, and "45 €/m² (Material vorhanden)" that of the work. */
const GOODS_BEHIND = new RegExp(
  `^[\\s(]*(?:(?:nur|seulement|vetem|fur|furs|pour|per|das|le|la|de) )*${GOODS}(?=\\s*(?:[,.;!?)]|$)|\\s+${form("and")}\\s+\\d)`,
  "u",
);
const GOODS_BEFORE = new RegExp(
  `(?<!(?:[+&/]|${form("joint", "with", "included")}|ohne|sans|hors|pa)\\s*)(?<!\\p{L})${GOODS}(?:\\s+${form("priced")})?${LINK}\\s*$`,
  "u",
);

/** "Inkl. MwSt.", "TTC": offers are written without taxes. */
export const WITH_TAX =
  "(?<!\\p{L})(?:(?:in[kc]l(?:\\.|usive)?|einschl(?:\\.|ie(?:ss|ß)lich)|mit|avec|y compris|me|(?<=(?:in[kc]l|compris)[^!?\\n€]*)(?:und|et))(?: (?:der|la|\\d[\\d.,]* ?%))* (?:mwst|ust|mehrwertsteuer|tva|tvsh)|brutto|ttc|toutes taxes comprises)(?!\\p{L})";

/** "Laut meinem Nachbarn", "d'après internet", "ein Kollege meint": where he has a price from, but not "… verlangen Sie 40 €" */
const SOURCE = `(?:(?:dem|einem|einer|meine[mr]|unsere[mr]|une?|m[ao]n|notre|l['’]|nj[ëe]) ?)?(?:${form("kin")}\\p{L}*|internet\\p{L}*|google|chat ?gpt|forum\\p{L}*|komshi\\p{L}*)(?: tim| ton[ëe]?)?`;
export const HEARSAY = `(?<!\\p{L})(?:(?:laut|gem[äa](?:ss|ß)|d['’]apr[èe]s|selon|sipas) ${SOURCE}|${SOURCE} (?:meinte?|sagte?|steht|dit|disait|pense|tha|thot|thoshte))(?!\\p{L}|,? (?:(?:dass|que|se) |qu['’])?(?:\\p{L}+en )?(?:sie|ihr|vous|ju)(?!\\p{L}))`;
