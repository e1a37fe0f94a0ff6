// The money that an invoice is in.

import { amount } from "./amounts.ts";
import { anyOf, SUM, TOTAL } from "./words.ts";

/** Of as many signs the first counts. */
const SIGNS: readonly [currency: string, sign: RegExp][] = [
  ["CHF", /(?<![A-Z])CHF(?![A-Z])|\bFr\. ?\d/g],
  ["EUR", /(?<![A-Z])EUR(?![A-Z])|€|\beuros?\b/gi],
  // On scans "§ 13" is "$ 13".
  ["USD", /(?<![A-Z])USD(?![A-Z])|US\$|\$(?= ?\d[\d,.]*\.\d\d)|(?<=\.\d\d ?)\$/g],
  ["GBP", /(?<![A-Z])GBP(?![A-Z])|£/g],
];

/** The one that is named most. */
export function currencyOf(text: string): string | undefined {
  const counts = SIGNS.map(([currency, sign]) => ({ currency, n: text.match(sign)?.length ?? 0 }));
  const most = counts.reduce((best, each) => (each.n > best.n ? each : best));
  return most.n > 0 ? most.currency : undefined;
}

/** With their signs in plain text. Crowns may be those of several countries: "XXX" is no known currency. */
const OTHERS = `
  PLN zł zl, CZK Kc, HUF Ft, RON lei, TRY TL ₺, JPY ¥, UAH ₴, RUB ₽, ALL Lek Leke lek leke, MKD den, XXX kr
  AED, AUD, BAM, BGN, BRL, CAD, CNY, DKK, EGP, GEL, HKD, HRK, ILS, INR, ISK, KRW, MAD, MDL, MXN, NOK, NZD, RSD, SAR
  SEK, SGD, THB, TND, TWD, ZAR`
  .trim()
  .split(/,\s|\n/)
  .map((entry) => entry.trim().split(" "));
const OTHER = new Map(
  OTHERS.flatMap(([currency = "", ...signs]) =>
    [currency, ...signs].map((sign) => [sign, currency] as const),
  ),
);

/** Signs that are no part of a word. */
const wordOf = (signs: Iterable<string>) =>
  String.raw`(?<![\p{L}-])(?:${[...signs].join("|")})(?![\p{L}-])`;
const ANY_OTHER = new RegExp(wordOf(OTHER.keys()), "u");
const KNOWN = new Set([...SIGNS.map(([currency]) => currency), ...OTHER.keys()]);
const SIGN = wordOf([...KNOWN, "Fr[.]", "Euro?", "€", "(?:US)?[$]", "£"]);
const NUMBER = String.raw`\d[\d '.,]{0,18}`;
/** "PLN 1 230,00", "1 230,00 zł"; "den" and "lei" are words too, but not behind an amount. */
const MONEY = new RegExp(
  String.raw`(?!den|lei)(${SIGN})[ \t]?-?(${NUMBER})|(${NUMBER})[ \t]?(${SIGN})`,
  "gu",
);
/** "Amount (PLN)", "Currency: SEK", at the end of a cell; "TOTAL ALL" may be one of all items. */
const STATED = anyOf`
  (?:total|betrag|summe|preise?|wahrung|montant|prix|devise|importo|amount|prices?|currency)[ :([]*(?:(?:in|en) )?(?!all)([a-z]{3})[). ]*$`;

/**
 * Another currency than those that bills can have. Its name may stand in a footer or be part of a text: what counts is
 * the sign beside the total.
 */
export function otherCurrency(rows: readonly string[], total?: number): string | undefined {
  const text = rows.join("\n");
  if (!ANY_OTHER.test(text)) return undefined;
  const signsIn = (from: string, sum?: number) =>
    Array.from(from.matchAll(MONEY), ([, before, behind, first, after]) => {
      const isMeant = sum === undefined || amount(behind ?? first ?? "") === sum;
      return isMeant ? [before ?? after ?? ""] : [];
    }).flat();
  const cells = rows.flatMap((row) => row.split("\t"));
  const labelled = rows.filter((row) => TOTAL.test(row) || SUM.test(row)).join("\n");
  const places = [
    total === undefined ? [] : signsIn(text, total),
    signsIn(labelled),
    cells.map((cell) => STATED.exec(cell)?.[1] ?? "").filter((code) => KNOWN.has(code)),
  ];
  const signs = places.find(({ length }) => length > 0) ?? [];
  const others = signs.flatMap((sign) => OTHER.get(sign) ?? []);
  return others.length > signs.length / 2 ? others[0] : undefined;
}
