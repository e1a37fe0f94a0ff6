// Reads a supplier's invoice from its text, by the words that invoices use in German, French, Italian and English.
// Everything is a proposal: the bill waits to be checked.

import { ibanClean, ibanValid } from "../base/iban.ts";
import type { Cents } from "../base/money.ts";
import { amount, readSums } from "./amounts.ts";
import { dateIn, readDates } from "./dates.ts";
import type { ReadInvoice } from "./fill.ts";
import { below, plain, rowsOf } from "./lines.ts";
import { fmtUid } from "./paymentCode.ts";
import { type OwnFirm, supplierIn } from "./supplier.ts";
import { CREDIT_NUMBER, CREDIT_TITLE, HEAD, NUMBER, TITLE } from "./words.ts";

export { linesOf, pageLines, scanLines } from "./lines.ts";
export type { OwnFirm };
export { amount, dateIn };

export interface TextFields extends ReadInvoice {
  vat?: Cents;
  days?: number;
}

/** What is not found is not there. */
export function parse(text: string | readonly string[], own: OwnFirm = {}): TextFields {
  const rows = rowsOf(text);
  const plainRows = rows.map(plain);
  const whole = plainRows.join("\n");
  const credit = isCredit(plainRows);
  const number = (credit && numberIn(plainRows, CREDIT_NUMBER)) || numberIn(plainRows, NUMBER);
  const cur = currencyOf(whole);
  const iban = accountIn(whole, own);
  const uid = uidIn(plainRows, own);
  const supplier = supplierIn(rows, own);
  return {
    ...(number && { number }),
    ...readDates(plainRows, number),
    ...readSums(credit ? plainRows.map(unsigned) : plainRows, cur === "CHF"),
    ...(cur && { cur }),
    ...(iban && { iban }),
    ...(uid && { uid }),
    ...(supplier && { supplier }),
    ...(credit && { credit }),
  };
}

// ---- Kind and number ----

function isCredit(rows: readonly string[]): boolean {
  const isTitle = (cell: string) => CREDIT_TITLE.test(cell);
  return rows.some((row) => row.split("\t").some(isTitle) && amount(row) === undefined);
}

/** Some programs write the amounts of a credit note below zero. */
function unsigned(row: string): string {
  return row.replace(/(?<!\S)-(?=\d)/g, "");
}

/** "RE-2026-17", and with a blank inside "P 41.220.987-2026"; no amount, and no town behind "AN". */
const VALUE = /(?:\b(?!AN )[A-Z]{1,3} (?=\d))?[A-Za-z\d][\w/.-]{1,30}(?![\w/.-]|[,']\d)/g;
const IN_TITLE = new RegExp(`(?<=^|\\t)${TITLE.source} ?:?\\s`, "i");
const FIRST_VALUE = new RegExp(`^${VALUE.source}`);

function numberIn(rows: readonly string[], label: RegExp): string | undefined {
  const first = (behind: string) => FIRST_VALUE.exec(behind.replace(/^[\s.:#]+/, ""))?.[0] ?? "";
  for (const [i, row] of rows.entries()) {
    for (const { 0: words, index } of row.matchAll(new RegExp(label, "gi"))) {
      const behind = row.slice(index + words.length);
      const word = first(behind);
      if (isLabelled(word)) return trimmed(word);
      // A number of letters only: what a later label tells belongs to another invoice.
      if (/^[A-Z]{2,}$/.test(word) && !HEAD.test(word)) return undefined;
      const [cell = ""] = behind.split("\t");
      const isHead = cell.split(/[\s.:]+/).every((each) => !each || HEAD.test(each));
      const values = (isHead && below(rows, i, index).match(VALUE)) || [];
      const under = values.find(isNumber) ?? values.find(isLabelled);
      if (under) return trimmed(under);
    }
  }
  const titled = rows.flatMap((row) => row.split(IN_TITLE).slice(1).map(first));
  return titled.find(isNumber);
}

/** "2026-12-07": the seventh one of December. */
const isLabelled = (word: string) => isNumber(word) || /^20\d\d-\d\d-\d\d$/.test(word);

const trimmed = (word: string) => word.replace(/[.:]+$/, "");

/** A date is none, nor is "2/3" for the second part of three. */
function isNumber(word: string): boolean {
  const isDate = word.length <= "31.12.2026".length && dateIn(word);
  return /\d/.test(word) && !isDate && !/^\d\/\d$/.test(word);
}

// ---- Money and accounts ----

/** Of as many signs the first counts. */
const SIGNS: readonly [currency: string, sign: RegExp][] = [
  ["CHF", /\bCHF\b|\bFr\. ?\d/g],
  ["EUR", /\bEUR\b|€|\beuros?\b/gi],
  // On scans "§ 13" is "$ 13".
  ["USD", /\bUSD\b|US\$|\$(?= ?\d[\d,.]*\.\d\d)|(?<=\.\d\d ?)\$/g],
  ["GBP", /\bGBP\b|£/g],
];

function currencyOf(text: string): string | undefined {
  const counts = SIGNS.map(([currency, sign]) => ({ currency, n: text.match(sign)?.length ?? 0 }));
  const most = counts.reduce((best, each) => (each.n > best.n ? each : best));
  return most.n > 0 ? most.currency : undefined;
}

/** It may go on in the next line. On scans a zero may be an O. */
const ACCOUNT = /\b(?=([A-Z]{2}[\dO]{2}(?:\s?[A-Z\d]{4}){2,7}(?:\s?[A-Z\d]{1,4})?)\b)/g;

function accountIn(text: string, { ownIban }: OwnFirm): string | undefined {
  for (const [, found = ""] of text.matchAll(ACCOUNT)) {
    const groups = found.split(/\s/);
    // A word in capitals behind the account looks like its last group.
    for (; groups.length > 0; groups.pop()) {
      const written = groups.join("");
      const iban = [written, written.replaceAll("O", "0")].find(ibanValid);
      if (iban === ibanClean(ownIban)) break;
      if (iban) return iban;
    }
  }
  return undefined;
}

function uidIn(rows: readonly string[], { ownUid = "" }: OwnFirm): string | undefined {
  const own = ownUid.replace(/\D/g, "");
  const found = rows.map((row) => /CHE[-‐– ]?\d{3}[. ]?\d{3}[. ]?\d{3}/.exec(row)?.[0] ?? "");
  const digits = found.map((uid) => uid.replace(/\D/g, "")).find((uid) => uid && uid !== own);
  return digits && fmtUid(digits);
}
