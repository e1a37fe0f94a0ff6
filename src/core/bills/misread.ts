// Amounts on scans whose decimal sign looks like another one: "1:160:25 €", "77L87€", and "12:35" below "20,00".

import { anyOf, NET, SUM, TAX, TOTAL } from "./words.ts";

const UNITS = String.raw`(?<![\w.,:;/-]|\d ')(\d{1,3}(?:[ '.,:]\d{3})+|\d+)`;
const SIGN = String.raw`(?:€|\b(?:EUR|CHF)\b)`;
/** No time in front of an amount: "8:00 bis 12:35 EUR 45,00", "45,00 € 12:35 Uhr" */
const PRICED = [
  new RegExp(String.raw`${UNITS}[:;Ll](\d\d)(?= ?${SIGN}(?! ?-?\d))`, "g"),
  new RegExp(
    String.raw`(?<=(?<!\d ?)${SIGN} ?)${UNITS}[:;Ll](\d\d)(?![\w.,:;]| ?(?:Uhr|h\b|[-–]|bis\b))`,
    "g",
  ),
];
const LAST = new RegExp(String.raw`(?<=^|\s)${UNITS}:(\d\d)$`);

const AMOUNT = new RegExp(String.raw`(?:^|[\s-])\d[\d '.,]*[.,]\d\d(?: ?${SIGN})?$`);
const TIME = /(?<![\d:.,])(?:[01]?\d|2[0-3]):[0-5]\d$/;
const TIMED = anyOf`
  zeit\b, \buhr\b, stunden?\b, \bstd\b, beginn, \bende\b, dauer, \bvon\b, \bbis\b, dat(?:um|e|a)\b, kasse, \bbon\b
  heures?\b, duree, debut, \bticket\b, \d\d?[./]\d\d?[./]\d\d`;
const SUMMED = anyOf`${TOTAL}, ${SUM}, ${NET}, ${TAX}`;

/** `rows` are plain. */
export function withDecimals(rows: readonly string[]): string[] {
  return rows.map((row, i) => {
    if (!/\d[:;Ll]\d\d/.test(row)) return row;
    const priced = PRICED.reduce((text, form) => text.replace(form, mended), row);
    return isInColumn(rows, i) ? priced.replace(LAST, mended) : priced;
  });
}

function mended(_: string, units: string, cents: string): string {
  return `${units.replaceAll(":", ".")},${cents}`;
}

/** So many rows above and below it tell what kind of column it stands in. */
const AROUND = 2;

/** Does it stand among amounts? What may be a time of day needs more than one of them, or a word. */
function isInColumn(rows: readonly string[], i: number): boolean {
  const row = rows[i] ?? "";
  if (!LAST.test(row) || TIMED.test(row)) return false;
  const near = rows.slice(Math.max(0, i - AROUND), i + AROUND + 1);
  const amounts = near.filter((other) => AMOUNT.test(other)).length;
  return amounts > (TIME.test(row) && !SUMMED.test(row) ? 1 : 0);
}
