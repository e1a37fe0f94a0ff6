// What follows from the firm's country: currency, VAT rates, and which features apply.

import { type CountryCode, isCountry, setLocale } from "./money.ts";

export type Feature =
  "einvoice" | "xrechnung" | "datev" | "payroll" | "s35a" | "reverse" | "giro" | "qrbill";

export interface Country {
  code: CountryCode;
  name: "Deutschland" | "Schweiz" | "Frankreich";
  currency: "EUR" | "CHF";
  /** The rates that choice lists offer, in their order. */
  vat: readonly number[];
  defVat: number;
  tz: string;
  taxShort: string;
  vatIdLabel: "USt-IdNr." | "UID / MWST-Nr." | "N° TVA intracommunautaire";
  zip: RegExp;
  has: Readonly<Record<Feature, boolean>>;
}

export const R: Readonly<Record<CountryCode, Country>> = {
  DE: {
    code: "DE",
    name: "Deutschland",
    currency: "EUR",
    vat: [19, 7, 0],
    defVat: 19,
    tz: "Europe/Berlin",
    taxShort: "USt.",
    vatIdLabel: "USt-IdNr.",
    zip: /^\d{5}$/,
    has: {
      einvoice: true,
      xrechnung: true,
      datev: true,
      payroll: true,
      s35a: true,
      reverse: true,
      giro: true,
      qrbill: false,
    },
  },
  CH: {
    code: "CH",
    name: "Schweiz",
    currency: "CHF",
    vat: [8.1, 2.6, 3.8, 0],
    defVat: 8.1,
    tz: "Europe/Zurich",
    taxShort: "MWST",
    vatIdLabel: "UID / MWST-Nr.",
    zip: /^\d{4}$/,
    has: {
      einvoice: false,
      xrechnung: false,
      datev: false,
      payroll: false,
      s35a: false,
      reverse: false,
      giro: false,
      qrbill: true,
    },
  },
  FR: {
    code: "FR",
    name: "Frankreich",
    currency: "EUR",
    vat: [20, 10, 5.5, 0],
    defVat: 20,
    tz: "Europe/Paris",
    taxShort: "TVA",
    vatIdLabel: "N° TVA intracommunautaire",
    zip: /^\d{5}$/,
    has: {
      einvoice: true,
      xrechnung: false,
      datev: false,
      payroll: false,
      s35a: false,
      reverse: true,
      giro: false,
      qrbill: false,
    },
  },
};

export const LIST = [
  ["DE", "Deutschland"],
  ["CH", "Schweiz"],
  ["FR", "Frankreich"],
] as const;

/** The part of the settings that tells the country. */
export interface CountrySettings {
  company?: { land?: string; country?: string };
}

let current = R.DE;

/** Makes a country current, and its number style with it. */
export function set(country: string | CountrySettings): Country {
  const code = typeof country === "string" ? country : codeOf(country);
  current = isCountry(code) ? R[code] : R.DE;
  setLocale(current.code);
  return current;
}

/** Does something as in another country: what was issued there stays what it was when the firm has moved. */
export function within<Result>(country: CountryCode | undefined, run: () => Result): Result {
  const before = current.code;
  if (!country || country === before) return run();
  set(country);
  try {
    return run();
  } finally {
    set(before);
  }
}

export function get(): Country {
  return current;
}

export function code(): CountryCode {
  return current.code;
}

export function has(feature: string, country: CountryCode = current.code): boolean {
  const features = R[country].has;
  return Object.hasOwn(features, feature) && features[feature as Feature];
}

/** Amounts in other money don't add up with the firm's. */
export function hasSameMoney({ land }: { land?: CountryCode }): boolean {
  return !land || R[land].currency === current.currency;
}

/** Older firms have their country as text only. */
export function codeOf(settings: CountrySettings): CountryCode {
  const { land, country } = settings.company ?? {};
  if (isCountry(land)) return land;
  if (!country) return "DE";
  if (/schweiz|suisse|svizzera|switzerland/i.test(country)) return "CH";
  if (/^(frankreich|france)$/i.test(country.trim())) return "FR";
  return "DE";
}

type ZipLang = "de" | "fr" | "";

// The first matching range decides.
const ZIP_LANGS: readonly [from: number, to: number, lang: ZipLang][] = [
  [1712, 1719, "de"],
  [1734, 1738, "de"],
  [1000, 2499, "fr"],
  [2500, 2599, ""],
  [2600, 2999, "fr"],
  [3970, 3970, "de"],
  [3960, 3979, "fr"],
  [6500, 7999, ""],
  [0, 9999, "de"],
];

/** The document language that a Swiss postcode suggests; "" where the region speaks several or neither. */
export function zipLang(zip: unknown): ZipLang {
  const text = String(zip ?? "").trim();
  if (!/^\d{4}$/.test(text)) return "";
  const number = Number(text);
  return ZIP_LANGS.find(([from, to]) => number >= from && number <= to)?.[2] ?? "";
}
