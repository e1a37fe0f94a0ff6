// Telephone numbers as people write them.

import type { CountryCode } from "./money.ts";

/**
 * In "+49 (0)40 555" and "+49 040 555" the zero is only for those who call from within the country. Behind most other
 * codes, such as the Italian one, it belongs to the number.
 */
const INNER_ZERO = /\(\s*0\s*\)|(?<=^\s*(?:\+|00)\s*(?:49|41|33|43|355|383)[\s/.-]*)0/g;

/** What is dialled, as a link. */
export function callLink(number: string): string {
  const isInternational = /^\s*(\+|00)/.test(number);
  const dialled = isInternational ? number.replace(INNER_ZERO, "") : number;
  return `tel:${dialled.replace(/[^\d+]/g, "")}`;
}

const CALLING_CODES: Readonly<Record<CountryCode, string>> = { DE: "49", CH: "41", FR: "33" };

/** The digits that reach a number from anywhere. Without a country's code it is one of the firm's country. */
export function dialledAbroad(number: string, country: CountryCode): string {
  const digits = digitsOf(number.replace(/^\s*\(\s*0\s*\)/, "0"));
  if (digits.startsWith("00")) return digits.slice(2);
  return digits.startsWith("0") ? CALLING_CODES[country] + digits.slice(1) : digits;
}

/** To compare: "+49 (0)40 555" ends like "040 555" without its zero. */
export function digitsOf(text: string): string {
  return text.replace(INNER_ZERO, "").replace(/\D/g, "");
}

/** Without the zeros of the trunk or of another country. */
const withoutZeros = (number: string) => digitsOf(number).replace(/^0+/, "");

/** Digits that a number has at least; shorter ones are extensions. */
const WHOLE_NUMBER = 7;

/** "+41 31 555 12 34" and "031 555 12 34" reach the same telephone. */
export function isSameNumber(a: string, b: string): boolean {
  const [short = "", long = ""] = [withoutZeros(a), withoutZeros(b)].sort(
    (a, b) => a.length - b.length,
  );
  return short.length >= WHOLE_NUMBER && long.endsWith(short);
}

/** Digits behind which a country's code stands, which may be another one by now: "+377" was Kosovo's before "+383". */
const WITHOUT_CODE = 8;

export function endsAlike(a: string, b: string): boolean {
  const [one, other] = [a, b].map((number) => withoutZeros(number).slice(-WITHOUT_CODE));
  return one === other && one?.length === WITHOUT_CODE;
}

/** So many digits are no postcode and no year. */
const LEAST_TYPED = 6;

/** Finds the numbers that somebody types or copies from a call, also part of one. */
export function numberMatcher(typed: string): (number: string) => boolean {
  const sought = /^[\d\s+()/.-]+$/.test(typed) ? withoutZeros(typed) : "";
  if (sought.length < LEAST_TYPED) return () => false;
  return (number) => withoutZeros(number).includes(sought) || isSameNumber(number, typed);
}
