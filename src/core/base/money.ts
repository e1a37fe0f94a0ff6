// Money and numbers: cents, rounding, and how each country writes and people type them.

import { pad } from "./dates.ts";
import { readNumber } from "./typed.ts";

/** A whole count of cents. Only `cents` and `toCents` make one, so a price in euros never passes for it. */
export type Cents = number & { readonly unit: "cents" };

export type CountryCode = "DE" | "CH" | "FR";

interface NumberStyle {
  thousands: string;
  decimal: string;
  currency: string;
  currencyFirst: boolean;
}

const NBSP = "\u00a0";

const STYLES: Record<CountryCode, NumberStyle> = {
  DE: { thousands: ".", decimal: ",", currency: "€", currencyFirst: false },
  CH: { thousands: "'", decimal: ".", currency: "CHF", currencyFirst: true },
  FR: { thousands: NBSP, decimal: ",", currency: "€", currencyFirst: false },
};

let style = STYLES.DE;

export function setLocale(country: string): void {
  style = isCountry(country) ? STYLES[country] : STYLES.DE;
}

export function isCountry(code: unknown): code is CountryCode {
  return code === "DE" || code === "CH" || code === "FR";
}

/** What a few multiplications leave behind: 0.285 * 100 = 28.499999999999996. */
const DUST = 2 ** -47;

/** Commercial rounding: half away from zero, also where dust keeps a half from being one. */
export function rnd(value: number): number {
  const exact = Math.abs(value);
  const absolute = Math.round(exact + exact * DUST);
  return value < 0 && absolute !== 0 ? -absolute : absolute;
}

/** A number with no more decimals than these. */
export function rounded(value: number, decimals: number): number {
  const unit = 10 ** decimals;
  return rnd(value * unit) / unit;
}

/** An already computed amount of cents, rounded to a whole one. */
export function cents(value: number): Cents {
  return rnd(value) as Cents;
}

/** Currency units to cents. Typed text goes through `parseNum` first. */
export function toCents(units: unknown): Cents {
  const value = Number(units ?? 0);
  return (Number.isFinite(value) ? rnd(value * 100) : 0) as Cents;
}

export function cur(): string {
  return style.currency;
}

/** The sign between whole and decimals that the firm's country writes. */
export function decimalMark(): string {
  return style.decimal;
}

/** The sign between the thousands. */
export function thousandsMark(): string {
  return style.thousands;
}

function grouped(digits: string, thousands = style.thousands): string {
  return digits.replace(/\B(?=(\d{3})+$)/g, thousands);
}

/** Other money is written as at home there, the firm's own always in the same way. */
function styleIn(country: CountryCode | undefined): NumberStyle {
  const there = country ? STYLES[country] : style;
  return there.currency === style.currency ? style : there;
}

export function fmtAmount(amount: Cents | null | undefined, country?: CountryCode): string {
  const { thousands, decimal } = styleIn(country);
  const value = Math.round(Number(amount ?? 0)) || 0;
  const absolute = Math.abs(value);
  const whole = grouped(String(Math.floor(absolute / 100)), thousands);
  return `${value < 0 ? "-" : ""}${whole}${decimal}${pad(absolute % 100)}`;
}

/** In the money of the firm's country, or of the one in which a document was issued. */
export function fmtMoney(amount: Cents | null | undefined, country?: CountryCode): string {
  const { currency, currencyFirst } = styleIn(country);
  const text = fmtAmount(amount, country);
  return currencyFirst ? `${currency}${NBSP}${text}` : `${text}${NBSP}${currency}`;
}

export function fmtNum(value: unknown, maxDec = 3, minDec = 0): string {
  if (value === "" || value === null || value === undefined) return "";
  const number = Number(value);
  if (Number.isNaN(number)) return "";
  const [whole = "0", fixed = ""] = Math.abs(number).toFixed(maxDec).split(".");
  const decimals = fixed.replace(/0+$/, "").padEnd(minDec, "0");
  const isZero = /^0*$/.test(whole + decimals);
  const sign = number < 0 && !isZero ? "-" : "";
  return `${sign}${grouped(whole)}${decimals ? style.decimal + decimals : ""}`;
}

/** For data from elsewhere: 0 when there is nothing to read. */
export function parseNum(input: unknown): number {
  if (typeof input === "number") return Number.isFinite(input) ? input : 0;
  return readNum(String(input ?? "")) ?? 0;
}

/** What somebody typed or pasted. Nothing when it is no number. */
export function readNum(typed: string): number | undefined {
  return readNumber(typed, style.decimal);
}

/** The same for what is counted: a whole number from 0 on. */
export function readCount(typed: string): number | undefined {
  const value = readNum(typed);
  return value === undefined || value < 0 ? undefined : Math.round(value);
}
