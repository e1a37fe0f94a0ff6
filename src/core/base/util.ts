// Values and formats that every part of the program shares: money, numbers, dates, ids, texts, hashes.

/** A whole count of cents. Only `cents` and `toCents` make one, so a price in euros never passes for it. */
export type Cents = number & { readonly unit: "cents" };

/** A calendar day as "YYYY-MM-DD", without time zone or time of day. */
export type ISODate = string;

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

// ---- Money and numbers ----

/**
 * Commercial rounding: half away from zero. Rounding to four decimals first keeps
 * floating-point dust (0.285 * 100 = 28.499999999999996) from tipping a half.
 */
export function rnd(value: number): number {
  const absolute = Math.round(Math.round(Math.abs(value) * 10_000) / 10_000);
  return value < 0 && absolute !== 0 ? -absolute : absolute;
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

function grouped(digits: string): string {
  return digits.replace(/\B(?=(\d{3})+$)/g, style.thousands);
}

export function fmtAmount(amount: Cents | null | undefined): string {
  const value = Math.round(Number(amount ?? 0)) || 0;
  const absolute = Math.abs(value);
  const whole = grouped(String(Math.floor(absolute / 100)));
  return `${value < 0 ? "-" : ""}${whole}${style.decimal}${pad(absolute % 100)}`;
}

export function fmtMoney(amount: Cents | null | undefined): string {
  const text = fmtAmount(amount);
  return style.currencyFirst
    ? `${style.currency}${NBSP}${text}`
    : `${text}${NBSP}${style.currency}`;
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

/** Reads what people type or paste: "1.234,50 €", "CHF 1'234.50", "19 %". Gives 0 when there is nothing to read. */
export function parseNum(input: unknown): number {
  if (typeof input === "number") return Number.isFinite(input) ? input : 0;
  let text = String(input ?? "").replace(/CHF|[\s\u00a0€%'’]/g, "");
  const comma = text.lastIndexOf(",");
  const point = text.lastIndexOf(".");
  if (comma >= 0 && point >= 0) {
    text = comma > point ? text.replaceAll(".", "").replace(",", ".") : text.replaceAll(",", "");
  } else if (comma >= 0) {
    text = text.replaceAll(",", ".");
  } else if (style.decimal === "," && /^-?(?!0\.)\d{1,3}(\.\d{3})+$/.test(text)) {
    // "0.500" is half a unit: nobody writes a thousands group that begins with a lone 0.
    text = text.replaceAll(".", "");
  }
  const value = Number.parseFloat(text);
  return Number.isFinite(value) ? value : 0;
}

// ---- Dates ----

export function pad(value: number): string {
  return String(value).padStart(2, "0");
}

export const MONTHS = [
  "Januar",
  "Februar",
  "März",
  "April",
  "Mai",
  "Juni",
  "Juli",
  "August",
  "September",
  "Oktober",
  "November",
  "Dezember",
] as const;

export function toISO(date: Date): ISODate {
  const year = String(date.getFullYear()).padStart(4, "0");
  return `${year}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

export function parseISO(day: ISODate): Date {
  const [year = 0, month = 1, date = 1] = String(day).split("-").map(Number);
  return new Date(year, (month || 1) - 1, date || 1);
}

export function todayISO(): ISODate {
  return toISO(new Date());
}

export function addDays(day: ISODate, count: unknown): ISODate {
  const date = parseISO(day);
  date.setDate(date.getDate() + (Number(count) || 0));
  return toISO(date);
}

export function fmtDate(day: ISODate | null | undefined): string {
  return day ? day.split("-").reverse().join(".") : "";
}

/** Whole calendar days from a to b; rounding absorbs the hour that a clock change adds or takes. */
export function daysBetween(a: ISODate, b: ISODate): number {
  return Math.round((parseISO(b).getTime() - parseISO(a).getTime()) / 86_400_000);
}

export function fmtDateTime(ms: number): string {
  const date = new Date(ms);
  return `${fmtDate(toISO(date))} ${pad(date.getHours())}:${pad(date.getMinutes())}`;
}

/** The local time for file names: "2026-03-14_0907". */
export function stamp(): string {
  const now = new Date();
  return `${toISO(now)}_${pad(now.getHours())}${pad(now.getMinutes())}`;
}

// ---- Texts ----

const ESCAPES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

/** For markup that is written as text (XML, print windows). Screens escape by themselves. */
export function esc(value: unknown): string {
  return String(value ?? "").replace(/[&<>"']/g, (sign) => ESCAPES[sign] ?? sign);
}

export function norm(value: unknown): string {
  return String(value ?? "")
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replaceAll("ß", "ss");
}

/** Fills "{name}" placeholders; one without a value stays as it is. */
export function fill(template: string, values: Readonly<Record<string, unknown>>): string {
  return template.replace(/\{(\w+)\}/g, (placeholder, name: string) => {
    const value = ownValue(values, name) ?? ownValue(values, name.toLowerCase());
    return value === undefined ? placeholder : String(value);
  });
}

function ownValue(values: Readonly<Record<string, unknown>>, name: string): unknown {
  return Object.hasOwn(values, name) ? (values[name] ?? undefined) : undefined;
}

export function fileSafe(value: unknown): string {
  return String(value ?? "")
    .replace(FORBIDDEN_IN_NAMES, "")
    .replace(/\s+/g, "_")
    .replace(/_+/g, "_")
    .slice(0, 80);
}

// biome-ignore lint/suspicious/noControlCharactersInRegex: these are what file names must not hold
export const FORBIDDEN_IN_NAMES = /[<>:"/\\|?*\u0000-\u001f]/g;

// ---- IBAN ----

export function ibanClean(value: unknown): string {
  return String(value ?? "")
    .replace(/\s+/g, "")
    .toUpperCase();
}

export function ibanValid(value: unknown): boolean {
  const iban = ibanClean(value);
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{10,30}$/.test(iban)) return false;
  if (iban.startsWith("DE") && iban.length !== 22) return false;
  let remainder = 0;
  for (const sign of iban.slice(4) + iban.slice(0, 4)) {
    for (const digit of String(Number.parseInt(sign, 36))) {
      remainder = (remainder * 10 + Number(digit)) % 97;
    }
  }
  return remainder === 1;
}

export function fmtIban(value: unknown): string {
  return ibanClean(value).replace(/(.{4})(?=.)/g, "$1 ");
}

// ---- Data ----

export function uid(): string {
  if (crypto.randomUUID) return crypto.randomUUID();
  return toHex(crypto.getRandomValues(new Uint8Array(16)));
}

export function toHex(bytes: Uint8Array): string {
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
}

export function clone<T>(data: T): T {
  return structuredClone(data);
}

/** What a failure says, whatever was thrown; some of the browser's have a name only. */
export function messageOf(failure: unknown): string {
  return failure instanceof Error ? failure.message || failure.name : String(failure);
}

/** An object that came from outside: anything but null, lists and plain values. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

// Divisible by 3, so the pieces join without padding in between.
const B64_CHUNK = 3 * 8192;

export function bytesToB64(bytes: Uint8Array): string {
  if (bytes.toBase64) return bytes.toBase64();
  const parts: string[] = [];
  for (let at = 0; at < bytes.length; at += B64_CHUNK) {
    parts.push(btoa(String.fromCharCode(...bytes.subarray(at, at + B64_CHUNK))));
  }
  return parts.join("");
}

export function b64ToBytes(text: string): Uint8Array<ArrayBuffer> {
  if (Uint8Array.fromBase64) return Uint8Array.fromBase64(text);
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < binary.length; at++) bytes[at] = binary.charCodeAt(at);
  return bytes;
}

declare global {
  // Newer than the language version that the compiler knows; older browsers take the loop above.
  interface Uint8Array {
    toBase64?(): string;
  }
  interface Uint8ArrayConstructor {
    fromBase64?(text: string): Uint8Array<ArrayBuffer>;
  }
}

/** The same data always gives the same text, byte for byte: stored hashes rest on it. */
export function stableJSON(value: unknown): string {
  if (Array.isArray(value)) return `[${Array.from(value, stableJSON).join(",")}]`;
  if (isRecord(value)) {
    const members = Object.keys(value)
      .filter((name) => value[name] !== undefined)
      .sort()
      .map((name) => `${JSON.stringify(name)}:${stableJSON(value[name])}`);
    return `{${members.join(",")}}`;
  }
  return JSON.stringify(value) ?? "null";
}

export interface Debounced<A extends unknown[]> {
  (...args: A): void;
  /** Runs at once with these arguments, whether or not a run was pending. */
  flush(...args: A): void;
  cancel(): void;
}

export function debounce<A extends unknown[]>(run: (...args: A) => void, ms: number): Debounced<A> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const call = (...args: A) => {
    cancel();
    timer = setTimeout(() => run(...args), ms);
  };
  return Object.assign(call, {
    cancel,
    flush(...args: A) {
      cancel();
      run(...args);
    },
  });
}

// ---- SHA-256 ----

const PRIMES = firstPrimes(64);
const K = Uint32Array.from(PRIMES, (prime) => fractionBits(Math.cbrt(prime)));
const H = Uint32Array.from(PRIMES.slice(0, 8), (prime) => fractionBits(Math.sqrt(prime)));

function firstPrimes(count: number): number[] {
  const primes: number[] = [];
  for (let n = 2; primes.length < count; n++) {
    if (primes.every((prime) => n % prime !== 0)) primes.push(n);
  }
  return primes;
}

function fractionBits(root: number): number {
  return Math.floor((root % 1) * 2 ** 32);
}

/** The platform's own hash answers later; sealing happens in code that may not wait. */
export function sha256(input: string | Uint8Array): string {
  const message = typeof input === "string" ? new TextEncoder().encode(input) : input;
  const padded = new Uint8Array((((message.length + 8) >> 6) + 1) * 64);
  padded.set(message);
  padded[message.length] = 0x80;
  const view = new DataView(padded.buffer);
  view.setUint32(padded.length - 8, Math.floor(message.length / 2 ** 29));
  view.setUint32(padded.length - 4, (message.length << 3) >>> 0);

  const hash = Uint32Array.from(H);
  const words = new Uint32Array(64);
  for (let block = 0; block < padded.length; block += 64) {
    for (let i = 0; i < 16; i++) words[i] = view.getUint32(block + i * 4);
    compress(hash, words);
  }
  return Array.from(hash, (word) => word.toString(16).padStart(8, "0")).join("");
}

function compress(hash: Uint32Array, w: Uint32Array): void {
  const at = (list: Uint32Array, index: number) => list[index] as number;
  for (let i = 16; i < 64; i++) {
    const a = at(w, i - 15);
    const b = at(w, i - 2);
    const s0 = ((a >>> 7) | (a << 25)) ^ ((a >>> 18) | (a << 14)) ^ (a >>> 3);
    const s1 = ((b >>> 17) | (b << 15)) ^ ((b >>> 19) | (b << 13)) ^ (b >>> 10);
    w[i] = (at(w, i - 16) + s0 + at(w, i - 7) + s1) | 0;
  }
  let a = at(hash, 0);
  let b = at(hash, 1);
  let c = at(hash, 2);
  let d = at(hash, 3);
  let e = at(hash, 4);
  let f = at(hash, 5);
  let g = at(hash, 6);
  let h = at(hash, 7);
  for (let i = 0; i < 64; i++) {
    const s1 = ((e >>> 6) | (e << 26)) ^ ((e >>> 11) | (e << 21)) ^ ((e >>> 25) | (e << 7));
    const t1 = (h + s1 + ((e & f) ^ (~e & g)) + at(K, i) + at(w, i)) | 0;
    const s0 = ((a >>> 2) | (a << 30)) ^ ((a >>> 13) | (a << 19)) ^ ((a >>> 22) | (a << 10));
    const t2 = (s0 + ((a & b) ^ (a & c) ^ (b & c))) | 0;
    h = g;
    g = f;
    f = e;
    e = (d + t1) | 0;
    d = c;
    c = b;
    b = a;
    a = (t1 + t2) | 0;
  }
  [a, b, c, d, e, f, g, h].forEach((value, i) => {
    hash[i] = at(hash, i) + value;
  });
}
