// Which invoice the message of a payment names.

import { letters, norm } from "../base/text.ts";
import type { BankBooking } from "./camt.ts";
import { anyOf, BEFORE_NR, BEFORE_NUMBER, CURRENCY, MONTH, OF_OTHER_PAPER } from "./words.ts";

const D = /(?:0?[1-9]|[12]\d|3[01])/;
const M = /(?:0?[1-9]|1[0-2])/;
const Y = /(?:20)?[23]\d/;
const DAY = anyOf`${D}[./-] ?${M}[./-] ?${Y}(?!\d)`;
const SUM = /\d+(?:[.'’]\d{3})*/;
const PERIOD = anyOf`
  (?:${M}[./]${Y} ?- ?)?(?:${M}[./+-])*${M}(?:[./-]20|/)[23]\d(?![./-]\d), 20[23]\d/(?:${M}|${Y})
  20[23]\d(?![./_ -]?\d), \b(?:[qth][1-4]|kw ?\d\d?)\b`;
/** What else has digits: days, times and amounts; then periods, as a year may stand right before a day. */
const FIGURES = [
  anyOf`
    (?:\bv(?:om|\.)? ?|\bd[ue] )?(?:${DAY}, ${D}\.${M}\.?, (?:${D}[. ]*)?${MONTH}(?:[. ]*${Y}(?!\d))?), 20\d\d-\d\d-\d\d, \d\d?:\d\d
     \d\d?(?:\.(?= ?[a-z-])|e(?:r|me)?\b)
    (?:${CURRENCY} ?)?${SUM}[.,](?:\d\d|[–—-]+)(?: ?${CURRENCY})?, ${CURRENCY} ?${SUM}, ${SUM} ?(?:%|${CURRENCY}(?! ?\d))`,
  PERIOD,
].map(({ source }) => new RegExp(`(?<!\\d)(?:${source})(?!\\d)`, "g"));

const NUMBER = /(?<!\d)\d+(?:[^a-z\d\s,;+]?\d+)*/g;
/** Where banks cut a message. */
const CUT_AT = [27, 35, 140, 200];

/** What banks write before the message itself. */
const TITLE = /^\/?(?:svwz|mitteilung(?:en)?|(?:verwendungs)?zweck|motif|rfb)[+:/] ?/;

interface Message {
  /** As it is written, and with numbers that are broken at the end of a line put together. */
  lines: readonly string[];
  digits: string;
  /** The numbers behind "Rechnung", "RE-" and the like. */
  told: readonly string[];
  isCut: boolean;
}

/** Each booking is held against many invoices. */
const read = new WeakMap<BankBooking, Message>();

function messageOf(booking: BankBooking): Message {
  const known = read.get(booking);
  if (known) return known;
  const { msg, amount } = booking;
  // French amounts have blanks: "Facture 17 1 250,00".
  const units = `${Math.trunc(amount / 100)}`;
  const spaced = units.replace(/\B(?=(?:\d{3})+$)/g, " ");
  const line = norm(msg)
    .replace(/\s+/g, " ")
    .replaceAll("º", "°")
    .replace(TITLE, "")
    .replace(spaced, units);
  const rest = FIGURES.reduce((text, figures) => text.replace(figures, "  "), line);
  const message = {
    lines: [line, line.replace(/(?<=\d) (?=\d)/g, "")],
    digits: line.replace(/\D/g, ""),
    told: [...rest.matchAll(NUMBER)].flatMap(({ 0: number, index }) =>
      isToldBy(rest.slice(0, index), number) ? number : [],
    ),
    isCut: CUT_AT.includes(msg.length) && /\d$/.test(msg),
  };
  read.set(booking, message);
  return message;
}

/** Without days, times and amounts. */
const bare = (text: string) => (FIGURES[0] ? text.replace(FIGURES[0], " ") : text);

/** "Rechnung 17", "Monatsrechnung 41002345"; but "Abschlagsrechnung 3" is the third one of a site. */
function isToldBy(before: string, number: string): boolean {
  const text = number.length > 3 ? before.replace(/[a-z]+(?=rechnung)/g, "") : before;
  return BEFORE_NUMBER.test(text) || (BEFORE_NR.test(text) && !OF_OTHER_PAPER.test(text));
}

/** Tells whether the message of a booking names the invoice with this number, or another one. */
export function namedBy(invoice: string): (booking: BankBooking) => "own" | "other" | undefined {
  const [, prefix = "", number = ""] = /^([a-z]*)[^a-z\d]*(.*)$/.exec(norm(invoice).trim()) ?? [];
  if (!/\d/.test(number)) return () => undefined;
  const isPeriod = WHOLE_PERIOD.test(number);
  // Flats and postcodes look the same.
  const isCommon = isPeriod || letters(number).length <= (prefix ? 5 : 3);
  const series = prefix && `${prefix}[^a-z\\d]{0,3}`;
  const own = new RegExp(`(${series})?${spelled(number)}`, "g");
  const alike = new RegExp(`(${series})?${spelled(number, true)}`, "g");
  const hasSigns = /\D/.test(number);
  const digits = number.replace(/^0+|\D/g, "").slice(-3);
  const short = spelled(number.replace(/^20\d\d\D|\D(?:20)?[23]\d$/, ""));
  const isPart = new RegExp(`^(?:20\\d\\d\\D)?${short}(?:\\D(?:20)?\\d\\d)?$`);

  const stands = (line: string, pattern: RegExp, mayBeBare: boolean, isTold = true) =>
    [...line.matchAll(pattern)].some(({ 0: found, 1: series, index }) => {
      const before = bare(line.slice(0, index));
      const after = line.slice(index + found.length);
      if (!series && /\d[^a-z\d\s,;]?$/.test(before)) return false;
      if (GOES_ON.test(after) && !(series && !isCommon && /^\/\d{3}/.test(after))) return false;
      if (!isPeriod && WHOLE_PERIOD.test(found)) return false;
      if (isTold && isToldBy(before, number)) return true;
      if (ALONE.test(before) && (isPeriod || ALONE.test(bare(after)))) return true;
      if (series) return !/[a-z]$/.test(before);
      return mayBeBare && !OF_SERIES.test(before) && !OF_OTHER_PAPER.test(before);
    });

  return (booking) => {
    const { lines, told, isCut, ...message } = messageOf(booking);
    if (!message.digits) return undefined;
    const isNear = message.digits.includes(digits);
    const mayBeBare = !isCommon && told.every((each) => isPart.test(each));
    if (isNear && lines.some((line) => stands(line, own, mayBeBare))) return "own";
    if (stands(lines[0] ?? "", alike, !isCommon && hasSigns, hasSigns)) return "other";
    const isOwnPart = (each: string) =>
      isPart.test(each) ||
      (isCut && lines[0]?.endsWith(each) && letters(number).startsWith(letters(each)));
    if (told.some(isOwnPart)) return undefined;
    return told.length > 0 ? "other" : undefined;
  };
}

/** Nothing else, at most "Nr." */
const ALONE = /^[^a-z\d]*(?:n(?:r|o|ro)\b)?[^a-z\d]*$/;

const WHOLE_PERIOD = new RegExp(`^(?:${PERIOD.source})$`);

/** "AN-2026-0042", "A4711"; but "Nr.4711", "SVWZ+4711" */
const OF_SERIES = /(?<![a-z])(?!n[ro]\b)[a-z]+[-_]?$/;

/** Part of a longer number, or an amount. A day may follow: "RE-2026-17/28.12.2026". */
const GOES_ON = anyOf`
  ^(?![^a-z\d]{1,2}(?:${DAY}|${D}\.${M}\.))(?:[^a-z\d\s,;+]?\d|,\d\d(?!\d)|[a-z](?![a-z]))
  ^ ?${CURRENCY}(?! ?\d)`;

/** However it is written: with or without signs and leading zeros, but 15-2 is not 152. */
function spelled(number: string, isForm = false): string {
  const parts = [...number.matchAll(/([^a-z\d]*)([a-z]+|\d+)/g)];
  return parts
    .map(([, sign = "", part = ""], i) => {
      const last = parts[i - 1]?.[2] ?? "";
      const hasLetters = /[a-z]/.test(last + part);
      const isLong = sign === " " || part.length > 2 || /^20\d\d$/.test(last);
      const digits = isForm ? formOf(part) : `0*${part.replace(/^0+(?=\d)/, "")}`;
      const isGlued = hasLetters || (isLong && !digits.includes(","));
      const between = isGlued ? "[^a-z\\d]{0,3}" : `[^a-z\\d${sign === " " ? "" : "\\s"}]`;
      return (i === 0 ? "" : between) + (/[a-z]/.test(part) ? part : digits);
    })
    .join("");
}

/** Those that are counted without zeros in front grow longer: 9/2026, 10/2026. */
function formOf(part: string): string {
  const { length } = part;
  if (/^20\d\d$/.test(part)) return "20\\d\\d";
  const isFixed = length > 3 || /^(?:0|[23]\d$)/.test(part);
  return isFixed ? `\\d{${length}}` : `\\d{${Math.max(1, length - 1)},${length + 1}}`;
}
