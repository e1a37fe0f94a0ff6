// The money that an invoice is in.

import { amount } from "./amounts.ts";
import { anyOf, SUM, TOTAL } from "./words.ts";

/** Those that bills can have, with their signs in plain text. Of as many signs the first counts. */
const BILLED: readonly [currency: string, signs: readonly string[]][] = [
  ["CHF", ["CHF", "[Ss]?Frs?[.]?", "(?:Schweizer ?)?Franken", "[Ff]rancs?(?: suisses?)?"]],
  ["EUR", ["EUR", "€", "E[Uu][Rr][Oo]s?", "euros?"]],
  // On scans "§ 13" is "$ 13".
  ["USD", ["USD", "US[$]", "[$](?= ?\\d[\\d,.]*[.]\\d\\d)", "(?<=[.]\\d\\d ?)[$]"]],
  ["GBP", ["GBP", "£"]],
];

/** Whose crowns they are doesn't matter: no bill can have them. */
const OTHERS = `
  PLN zł zl, CZK Kc, HUF Ft, RON lei, TRY TL ₺, JPY ¥, UAH ₴, RUB ₽, ALL Lek Leke lek leke, MKD den, DKK kr
  AED, AUD, BAM, BGN, BRL, CAD, CNY, EGP, GEL, HKD, HRK, ILS, INR, ISK, KRW, MAD, MDL, MXN, NOK, NZD, RSD, SAR
  SEK, SGD, THB, TND, TWD, ZAR`
  .trim()
  .split(/,\s|\n/)
  .map((entry) => entry.trim().split(" "));
const OTHER = new Map(
  OTHERS.flatMap(([currency = "", ...signs]) =>
    [currency, ...signs].map((sign) => [sign, currency] as const),
  ),
);

/** Signs that are no part of a word; only "EP€" has no blank. */
const wordOf = (signs: Iterable<string>) =>
  String.raw`(?:(?<![\p{L}-])|(?=€))(?:${[...signs].join("|")})(?![\p{L}-])`;
const BILLED_SIGNS = BILLED.flatMap(([, signs]) => signs);
const BILLED_SIGN = new RegExp(wordOf(BILLED_SIGNS), "gu");
const SIGN = wordOf([...BILLED_SIGNS, ...OTHER.keys()]);
const NUMBER = String.raw`\d[\d '.,]{0,18}(?:(?<=[.,])[-–—]{1,2})?`;
/** "PLN 1 230,00", "1 230,00 zł"; "den" and "lei" are words too, but not behind an amount. */
const MONEY = new RegExp(
  String.raw`(?!den|lei)(${SIGN})[ \t]?-?(${NUMBER})|(${NUMBER})[ \t]?(${SIGN})`,
  "gu",
);

const FORMS = BILLED.map(
  ([currency, signs]) => [currency, new RegExp(`^(?:${signs.join("|")})$`)] as const,
);
const billed = (sign: string) =>
  sign === "$" ? "USD" : (FORMS.find(([, form]) => form.test(sign))?.[0] ?? "");
const currencyOf = (sign: string) => OTHER.get(sign) ?? billed(sign);

const IN_CURRENCY = anyOf`[ :/([]*(?:(?:[a-z]+ ){0,3}(?:in|en) |(?:(?:ttc|ht|[ie][nx][ck]l[a-z]*|mwst|ust|tva)\.?[ (]+)+)?(?!all)((?:schweizer )?[a-z]{2,7}|€|£)[). ]*$`;
/** "Amount (PLN)", "Wert EUR", "Total TTC €", "Montants exprimés en euros" at the end of a cell; "TOTAL ALL" may be one of all items. */
const STATED = anyOf`
  (?:totale?|gesamt[a-z]{0,12}|\b[eg]p|betrage?|summe|preise?(?:/[a-z]+)?|wert|gebuhr|netto|brutto|wahrung)${IN_CURRENCY}
  (?:montants?|prix|devise|payer|importo|amounts?|prices?|currency)${IN_CURRENCY}`;

/** "Alle Angaben in Euro, Preise netto." */
const PRICES = anyOf`\b(?:betrage?|preise?|angaben|montants?|prix|importi|prezzi|amounts|prices)\b`;
const EXPRESSED = new RegExp(`(?<=\\b(?:in|en) )${wordOf(BILLED_SIGNS)}`, "u");

const TIME = String.raw`\d\d?[.:]\d\d ?(?:[-–] ?\d\d?\b|bis\b|[Uu]hr|h\b)|\d\d? ?(?:[-–] ?\d\d? ?)?(?:[Uu]hr|h\b)`;
/** Neither "Mo.-Fr. 8.00-17.00 Uhr", "Fr. 30.01.2026" and "Fr. 7.30 bis 12.00" nor "Fr. Meier" and "Glas Franken GmbH". */
const NO_FRANCS = new RegExp(
  String.raw`(?<=\b(?:Mo|Di|Mi|Do)\b\.? ?(?:[-–+&/,]|bis|und) ?)Fr\b\.?` +
    String.raw`|\bFr\b\.?,?(?= ?(?:den )?(?:${TIME}|\d\d?\. ?(?:\d\d?\.|[A-Z][a-z]{2})))` +
    String.raw`|\bFr\b\.?(?= [A-Z][a-z])|\bFranken(?= [A-Z])`,
  "g",
);
/** "1 EUR = 0.95 CHF", "Kurs 0.95" */
const EXCHANGE = /\d ?(?:[A-Z]{3}|€) ?=|= ?(?:[A-Z]{3}|€) ?\d|kurs\b|\btaux de change/i;

export interface Money {
  cur?: string;
  /** Nothing says for sure that the total is in it. */
  unsure?: boolean;
}

/**
 * The sign beside the total counts, then that of a column, then the one beside most amounts: footers name the currencies
 * of accounts. It may be one that bills can't have.
 */
export function moneyOf(lines: readonly string[], total?: number): Money {
  const rows = lines.map((row) => row.replace(NO_FRANCS, ""));
  const labelled = rows.filter((row) => TOTAL.test(row) || SUM.test(row));
  const priced = rows.filter((row) => !EXCHANGE.test(row));
  const beside = (from: readonly string[], isMeant = (_sum?: number) => true) =>
    Array.from(from.join("\n").matchAll(MONEY), ([, before, behind, first, after]) =>
      isMeant(amount(behind ?? first ?? "")) ? (before ?? after ?? "") : "",
    );
  const named = (from: readonly string[]) => from.join("\n").match(BILLED_SIGN) ?? [];
  const stated = (cell: string) =>
    (PRICES.test(cell) && EXPRESSED.exec(cell)?.[0]) || STATED.exec(cell)?.slice(1).find(Boolean);
  const isTotal = (sum?: number) => sum !== undefined && sum === total;
  const places = [
    () => beside(labelled, isTotal).map(currencyOf),
    () => beside(rows, isTotal).map(currencyOf),
    () => named(labelled.filter((row) => isTotal(amount(row)))).map(billed),
    // On scans a stroke may be a "£".
    () =>
      rows
        .flatMap((row) => row.split("\t"))
        .map((cell) => currencyOf(stated(cell) ?? "") || (/^[£$]$/.test(cell) ? "" : billed(cell))),
    () => beside(labelled).map(currencyOf),
  ];
  for (const place of places) {
    const [first, second] = ranked(place());
    if (first) return { cur: first.currency, ...(first.n === second?.n && { unsure: true }) };
  }
  const [most, other] = ranked(beside(priced, (sum) => sum !== undefined).map(billed));
  if (most) return { cur: most.currency, ...(other && { unsure: true }) };
  const [any] = ranked(named(rows).map(billed));
  return any ? { cur: any.currency, unsure: true } : {};
}

/** The most frequent first. */
function ranked(found: readonly string[]): { currency: string; n: number }[] {
  const currencies = new Set([...BILLED.map(([currency]) => currency), ...found.filter(Boolean)]);
  return Array.from(currencies, (currency) => ({
    currency,
    n: found.filter((each) => each === currency).length,
  }))
    .filter(({ n }) => n > 0)
    .sort((a, b) => b.n - a.n);
}
