// Which invoice the message of a payment names.

import { letters, norm } from "../base/text.ts";
import type { BankBooking } from "./camt.ts";
import { anyOf, BEFORE_NUMBER, CURRENCY, MONTH } from "./words.ts";

const D = /(?:0?[1-9]|[12]\d|3[01])/;
const M = /(?:0?[1-9]|1[0-2])/;
const Y = /(?:20)?[23]\d/;
const SUM = /\d+(?:[.'’]\d{3})*/;
/** What else has digits: days, times and amounts; then periods, as a year may stand right before a day. */
const FIGURES = [
  anyOf`
    (?:\bv(?:om|\.)? ?|\bdu )?(?:${D}[./-] ?${M}[./-] ?${Y}, ${D}\.${M}\.?), 20\d\d-\d\d-\d\d, \d\d?:\d\d
    (?:${D}[. ]*)?${MONTH}(?:[. ]*${Y})?, \d\d?(?:\.(?= ?[a-z-])|e(?:r|me)?\b)
    (?:${CURRENCY} ?)?${SUM}[.,](?:\d\d|[–—-]+)(?: ?${CURRENCY})?, ${CURRENCY} ?${SUM}, ${SUM} ?(?:%|${CURRENCY}(?! ?\d))`,
  anyOf`
    (?:${M}[./]${Y} ?- ?)?(?:${M}[./+-])*${M}(?:[./-]20|/)[23]\d(?![./-]\d), 20[23]\d/(?:${M}|${Y})
    20[23]\d(?![./_ -]?\d), \b(?:[qth][1-4]|kw ?\d\d?)\b`,
].map(({ source }) => new RegExp(`(?<!\\d)(?:${source})(?!\\d)`, "g"));

interface Found {
  digits: string;
  spellings: readonly string[];
  /** Letters right before it, as in "RE-2026-17". */
  series: string;
  isInvoice: boolean;
  /** The message says nothing else. */
  isAll: boolean;
  /** Perhaps it goes on where the bank has cut the message. */
  isCut: boolean;
}

const NUMBER = /(?<!\d)\d+(?:(?!\d)[^a-z\d\s,;+]?[a-z]?[^a-z\d\s,;+]?\d+)*(?:[a-z](?![a-z]))?/g;
const CUT_AT = [27, 35, 140, 200];

/** The numbers in a message: in all of it, without days and amounts, and without periods too. */
function numbersIn({ msg, amount }: BankBooking): Found[][] {
  // French amounts have blanks: "Facture 17 1 250,00".
  const units = `${Math.trunc(amount / 100)}`;
  const spaced = units.replace(/\B(?=(?:\d{3})+$)/g, " ");
  const texts = [norm(msg).replace(/\s+/g, " ").replace(spaced, units)];
  for (const figures of FIGURES) texts.push((texts.at(-1) ?? "").replace(figures, "  "));
  // Banks break a number where a line ends: "RE-2026-08 15".
  const joined = (text: string) => text.replace(/(?<=\d) (?=\d)/g, "");
  return texts.map((text) =>
    [...new Set([text, joined(text)])].flatMap((line) =>
      [...line.matchAll(NUMBER)].map(({ 0: digits, index }) => ({
        digits,
        spellings: [digits, digits.replace(/\/.*/, "")].flatMap(spellings),
        series: letters(/[a-z]+[^a-z\d\s]?$/.exec(line.slice(0, index)) ?? ""),
        isInvoice: BEFORE_NUMBER.test(line.slice(0, index)),
        isAll: letters(line) === letters(digits),
        isCut: CUT_AT.includes(msg.length) && line.endsWith(digits),
      })),
    ),
  );
}

/** Each booking is held against many invoices. */
const read = new WeakMap<BankBooking, Found[][]>();

/** Tells whether the message of a booking names the invoice with this number, or another one. */
export function namedBy(invoice: string): (booking: BankBooking) => "own" | "other" | undefined {
  const [, prefix = "", number = ""] = /^(\D*)(.*)$/.exec(norm(invoice).trim()) ?? [];
  if (!number) return () => undefined;
  // "12/2026" is only found where periods still stand.
  const place = FIGURES.findIndex((figures) => !number.replace(figures, ""));
  const own = letters(prefix);
  // Flats and postcodes are numbers, too.
  const isCommon = place >= 0 || letters(number).length <= (own ? 5 : 3);
  const spelled = (text: string) => {
    const known = spellings(text);
    return (found: Found) => found.spellings.some((each) => known.includes(each));
  };
  const isSame = spelled(number);
  const isWithoutYear = spelled(number.replace(/^20\d\d\D|\D(?:20)?[23]\d$/, ""));
  const isPart = (found: Found) =>
    isWithoutYear(found) || (found.isCut && letters(number).startsWith(letters(found.digits)));
  const form = (digits: string) => digits.replace(/\d/g, "9");
  const isAlike = (found: Found) =>
    !isSame(found) && form(found.digits) === form(number) && (found.isAll || /\D/.test(number));
  return (booking) => {
    const numbers = read.get(booking) ?? numbersIn(booking);
    read.set(booking, numbers);
    const all = numbers.at(place) ?? [];
    const named = all.filter(({ isInvoice, series }) => isInvoice || (own && series === own));
    const isOwn = (found: Found) =>
      isSame(found) && (named.includes(found) || found.isAll || !(isCommon || found.series));
    if (all.some(isOwn)) return "own";
    if (named.some(isPart)) return undefined;
    return named.length > 0 || all.some(isAlike) ? "other" : undefined;
  };
}

/** With all zeros and without those in front; signs count only where 15-2 would be 152. */
function spellings(number: string): string[] {
  return [number, number.replace(/(?<!\d)0+(?=\d)/g, "")].map((text) =>
    text.replace(/\s|(?<=\b20\d\d)[^a-z\d]|[^a-z\d](?!\d\d?(?!\d))/g, ""),
  );
}
