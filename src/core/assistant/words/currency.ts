// Amounts without a currency: "5 Std à 58 und 20 m² Laminat, Preis 45". What tells that they are money stands beside them.

import { form } from "./lexicon.ts";
import { FOR_A, LIMIT, LINK } from "./prices.ts";
import { NUMBER, numberOf, UNIT, WHOLE } from "./quantities.ts";
import { lineByLine } from "./reworded.ts";
import { folded } from "./text.ts";

/** What tells that a small number is a price: "Lavendel, 5 pro m²" are plants. */
const PRICED =
  "(?:(?:preis|prix|tarif|cmim|kost|cout)\\p{L}*[^.!?\\d]*|(?<!(?:pflanz|plant|staud|bodendeck|mbjell).*)\\d ?(?:m[2²]|qm)[^.!?\\d]*)";
const START = `(?<![\\p{L}\\d.,'’/-])`;
const END = "(?=\\s*(?:[,.;)!?\\n](?!\\d)|$))";
/** "45", "1'200", "38.50": one digit may be anything. */
const SUM = `(?!\\d(?![\\d.,'’]*\\d| \\d{3}(?!\\d)))${WHOLE}(?:[.,]\\d{1,2}(?!\\d))?`;
/** A hundred or more, but no year: "für 900" */
const LARGE = `(?!(?:19|20)\\d\\d(?!\\d))(?=[1-9][.'’ ]?\\d\\d)${SUM}`;
const MEASURE = "(?:m[2²]|qm|lfm|m|stk|stuck)";
/** "20 m me 5" and "20 m x 5" are areas. */
const AT = "(?:zu je|zu|je|a|nga|(?<!\\d ?m(?:etra)? )(?:me|(?<!(?<!\\p{L})\\d+ )[x×]))";
/** Behind a price begins another work, but "à 18 und 20 m²" are two sizes, "à 25 und 3 Säcke à 40 kg" too. */
const NEXT = `(?:${END}|(?= ${form("joint", "each", "quality", "deducted", "taxed")})(?! ${form("and")} (?:\\d+ \\p{L}+ ${AT} )?\\d[\\d.,]* ?(?:[cm]m|[/x] ?\\d+|${UNIT})${END}))`;
const BETWEEN = "(?: (?:[^.,;:!?\\n\\d]|\\d+ ?[x×] ?\\d+){1,40})?,? \\(?";
/** What is money, also where nobody says so */
const MONEY = [
  // "Preis wie letztes Mal 45 pro m²", but "le 15 du mois" is a day.
  `${START}(?:\\d[\\d.,'’]*\\d|(?<=${PRICED})\\d)(?=\\s*${FOR_A}\\s*(?!mois|monat|muaj)${UNIT})`,
  // "3 Türen zu je 320", "5 Std Regie à 58 und 20 m² Laminat", but "3 Zimmer à 20" are square metres.
  `(?<=(?<![\\p{L}\\d.,])\\d+\\s?(?:${UNIT}|(?:de |d['’])?(?!${form("rooms", "wall", "ceiling")})\\p{L}{2,})${BETWEEN}${AT} )${SUM}${NEXT}`,
  // "Treppenhaus 150 pro Monat", "24 Stück, 6 pro Stück", "8 le mètre"
  `${START}(?:${SUM}(?= ?(?:/|pro|par|im|ne) ?(?:monat|mois|muaj))|\\d(?= (?:(?:pro|je|par|das|la) (?:stuck|stk|piece|cope)|(?:le|der|den) met(?:re|er))))`,
  // "40 m² Wände à 9 und 20 m² Decke"
  `(?<=\\d\\s?${MEASURE}\\.?${BETWEEN}${AT} )\\d${NEXT}`,
  // "Laminat, Preis 45 und 24 m² Fliesen", "Anfahrt 45", "Preis/m² 42.50", "je m² 12,90"
  `(?<=(?:${form("priced")}(?: (?:von|de|prej))?|(?:/|(?<!\\p{L})(?:pro|je|par|per) )${UNIT}):? )${SUM}(?:${NEXT}|(?= (?:fur|pour|per) ))`,
  // "Lavabo 650 HT", "3 velux, 850 pièce", but "prises 12 pièce" are twelve.
  `${START}${SUM}(?= (?:${form("taxed")}|l['’]unite${END}))`,
  `${START}(?:${LARGE}|(?<=(?<![\\p{L}\\d.,])\\d[^,\\n]*,? )${SUM})(?= piece${END})`,
  // "Tonte, 60 la tonte"
  `${START}${SUM}(?= (?:la|das|die) (\\p{L}{4,})${END}(?<=\\1.*\\1))`,
  // "95 pro Tür", but "10 pro Zimmer" are sockets.
  `${START}${SUM}(?= (?:pro|par) (?!${form("place", "rooms", "time")})\\p{L}{3,}${END})`,
  // "Max. 2500", "mehr als 900 möchte ich nicht zahlen"
  `(?<=(?<!\\p{L})${LIMIT}${LINK} )${LARGE}(?:${END}|(?= (?:m[oö]cht|will|woll|darf|soll|kann)))`,
  // "3 Türen für 900 und 20 m² Laminat", but not "für 2027"
  `(?<=(?<!\\p{L})(?:fur|pour|per) )${LARGE}${NEXT}`,
  // "Laminat 20 m² 45", "3 Türen = 840", but "20 m² Höhe 2,50" is no price.
  `(?<=\\d\\s?(?:(?!m )${MEASURE}\\.?|(?:${MEASURE}|(?!${form("rooms")})\\p{L}{4,})[^.,;:!?\\n\\d+]{0,30} [-–=]) )(?<![+x×*] ?\\d[^\\n]*)(?!0)${SUM}${END}`,
  // "Changer 2 portes 500", but "2 Türen RAL 9010", and "1 Badewanne 170" is a size.
  `(?<=(?<![\\p{L}\\d.,])(?:[2-9]|\\d\\d) (?!${form("rooms")})\\p{L}{3,}(?: \\p{L}+){0,3} )(?<!${form("labelled", "vessel", "numbered")}\\p{L}* )${LARGE}${NEXT}`,
  // "Umzug 3 Zimmer für 900 machen?"
  `${START}(?<=(?:fur|um) )\\d{2,}(?= (?:machen|erledigen|hinbekommen)\\s*\\?)`,
  // "Preis pro Fenster wie besprochen 480"
  `(?<=(?<!\\p{L})(?:preis|prix|cmimi?) (?:pro|par|per) \\p{L}+[^.!?\\d]* )\\d{2,}${END}`,
].map((form) => new RegExp(form, "gu"));

/** "3 x 120 €" */
const TIMES = /(?<![\p{L}\d.,'’/])(\d+) ?[x×] ?(?=\d[\d.,'’]* €)/gu;

/** "85 m² x 7 €" */
const TIMES_PRICE =
  /(?<=\d ?(?:m[²³23]?|qm|lfm|ml|st(?:k|d)\.?|stunden|h|heures?|or[ëe])) ?[x×] ?(?=\d[\d.,'’]* €)/giu;

/** "200 m² 2,50 500,00": in a row of an offer, the sum proves what one costs. */
const ROW = new RegExp(
  `(?:(?<= )(?:EP|PU|[x×*@à]):? )?(?<![\\p{L}\\d.,'’]|(?<!\\p{L})\\d+ )(${WHOLE}(?:[.,]\\d{1,2})?)(?: €)?(?:[\\s|=]+|,? (?:GP|PT|Total|Gesamt):? )(${WHOLE}(?:[.,]\\d{1,2})?)(?: €)?(?=[ .]*$|, )`,
  "gmu",
);
const QUANTITY = new RegExp(`(?<![\\p{L}\\d.,])${NUMBER}(?=\\s?(?!x)\\p{L})`, "gu");

/** "240 m² à 28 € inkl. Gerüst, pauschal 6720 €": that is what all comes to. */
const ALL = new RegExp(
  `(?:,|(?<=(?:in[kc]l\\.?|inklusive|compris|avec|me) \\p{L}+)) (?:(?:pauschal|festpreis|forfait|prix)|${form("together")}):? (${WHOLE}(?:[.,]\\d{1,2})?) €`,
  "giu",
);
const PRICES = new RegExp(`(${WHOLE}(?:[.,]\\d{1,2})?) €`, "gu");

/** Whether one of its quantities, at one of these prices, comes to that sum */
const isSum = (line: string, prices: readonly string[], sum: string) =>
  [...line.matchAll(QUANTITY)].some(([qty]) =>
    prices.some((price) => Math.abs(numberOf(qty) * numberOf(price) - numberOf(sum)) < 0.005),
  );

const withoutSums = (line: string) =>
  line
    .replace(ROW, (said: string, price: string, sum: string, at: number) =>
      isSum(line.slice(0, at), [price], sum) ? `à ${price} €` : said,
    )
    .replace(ALL, (said: string, sum: string, at: number, text: string) => {
      const before = text.slice(0, at);
      const prices = [...before.matchAll(PRICES)].map(([, price = ""]) => price);
      return isSum(before, prices, sum) ? "" : said;
    });

export const withCurrency = lineByLine((line) =>
  MONEY.reduce(
    (written, form) =>
      [...folded(written).matchAll(form)].reduceRight((text, { 0: amount, index }) => {
        const to = index + amount.length;
        return `${text.slice(0, to)} €${text.slice(to)}`;
      }, written),
    withoutSums(line),
  )
    .replace(TIMES, "$1 Stk à ")
    .replace(TIMES_PRICE, " à "),
);
