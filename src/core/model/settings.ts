// The firm's settings. Their defaults stand in `src/core/data/settings.ts`.

import type { ISODate } from "../base/dates.ts";
import type { CountryCode } from "../base/money.ts";

/**
 * The sheets and documents take one of these as their language. A customer may also have an empty
 * one, see `Customer`.
 */
export type DocLang = "de" | "fr";
export type TaxMode = "standard" | "kleinunternehmer" | "reverse";
export type Branch = "garten" | "bau" | "reinigung" | "allgemein";
export type Side = "left" | "right";

/**
 * `Settings.numbers` is a record over these kinds, so a kind added here needs a range in the
 * defaults as well, and stored settings from before will lack it.
 */
export type NumberKind = "angebot" | "rechnung" | "kunde" | "mitarbeiter" | "baustelle" | "bericht";

export interface NumberRange {
  pattern: string;
  digits: number;
  next: number;
  yearly: boolean;
  year: number;
}

/** The firm's own wording on documents and in mails, once for each document language. */
export interface DocTexts {
  /**
   * All fields are required, and both `texts` and `textsFr` are built on this type: a new text has
   * to be supplied for both languages.
   */
  quoteIntro: string;
  quoteOutro: string;
  invoiceIntro: string;
  invoiceOutro: string;
  payment: string;
  abIntro: string;
  abOutro: string;
  greeting: string;
  /**
   * The three reminder texts are matched by three fees in `Settings.reminders`. A further stage
   * would need a field in both places.
   */
  reminder1: string;
  reminder2: string;
  reminder3: string;
  emailQuote: string;
  emailFollowUp: string;
  emailInvoice: string;
}

export interface Company {
  name: string;
  owner: string;
  slogan: string;
  street: string;
  zip: string;
  city: string;
  country: string;
  phone: string;
  phone2: string;
  email: string;
  web: string;
  /**
   * `branch` is a single choice and `branches` a list of the same values. The types do not tie
   * them together, so code that changes one has to mind the other.
   */
  branch: Branch;
  branches: Branch[];
  land: CountryCode;
}

/**
 * Stands apart from the `Vehicle` of the fleet: it has its own id and name and holds no reference
 * to a fleet record, so a change there does not reach it.
 */
export interface CostVehicle {
  id: string;
  name: string;
  /** Litres per 100 km. */
  consumption: number;
  /** Currency units per km. */
  wear: number;
}

export interface MailSettings {
  on: boolean;
  provider: string;
  host: string;
  port: number;
  secure: "ssl" | "starttls";
  user: string;
  pass: string;
  name: string;
  bcc: boolean;
}

/**
 * Nearly every group is required, so code may read a nested field without checking for it. That
 * holds only if the defaults fill whatever older stored settings lack.
 */
export interface Settings {
  company: Company;
  bank: { name: string; iban: string; bic: string; holder: string };
  tax: { taxNo: string; vatId: string; office: string; mode: TaxMode; defaultVat: number };
  numbers: Record<NumberKind, NumberRange>;
  defaults: { payDays: number; validDays: number; unit: string };
  texts: DocTexts;
  /** Fees in currency units. */
  reminders: { fee1: number; fee2: number; fee3: number; days: number };
  options: {
    show35a: boolean;
    retentionNote: boolean;
    giroCode: boolean;
    foldMarks: boolean;
    acceptBlock: boolean;
    lockInvoices: boolean;
  };
  /**
   * Just one format at a time; there is no value for none.
   */
  einvoice: { format: "zugferd" | "pdf" };
  fr: {
    siret: string;
    legalForm: string;
    capital: string;
    rcs: string;
    decennale: { insurer: string; address: string; policy: string; zone: string };
    penalties: string;
    discount: string;
    reducedNote: boolean;
  };
  design: {
    color: string;
    logoSize: number;
    /**
     * Logo and address are placed independently, and the type allows both on the same side.
     */
    logoPos: Side;
    addrSide: Side;
    showLogo: boolean;
    banner?: string;
    bannerImg?: string;
  };
  security: { autoLock: number };
  backup: { remindDays: number };
  payroll: PayrollSettings;
  weather: { on: boolean };
  mail: MailSettings;
  docLang: DocLang;
  /** `paymentQr` is the payment line of a Swiss invoice, which carries a payment slip. */
  textsFr: DocTexts & { paymentQr: string };
  datev: {
    berater: string;
    mandant: string;
    skr: "03" | "04";
    wjStart: number;
    kontenlaenge: number;
    debMode: "einzeln" | "sammel";
    debStart: number;
    sammel: number;
    accounts: { bank: string; r19: string; r7: string; r0: string; rc: string; klein: string };
    payments: boolean;
    pdfs: boolean;
    advisor: string;
    /**
     * Null rather than absent while there is none, so the field is part of the defaults.
     */
    last: { at: number; from: ISODate; to: ISODate; invoices: number } | null;
  };
  costs: {
    fuelPrice: number;
    roadFactor: number;
    speed: number;
    laborRate: number;
    crew: number;
    billingRate: number;
    materialPct: number;
    dayHours: number;
    vehicles: CostVehicle[];
  };
  /** The word that the last partial invoice was called by. */
  partialLabel?: "anzahlung" | "abschlag";
}

/**
 * One flat set of figures for a single `year`. Figures of other years are not kept beside it, so
 * replacing them also changes what a later calculation for an earlier year would read from here.
 */
export interface PayrollSettings {
  year: number;
  minWage: number;
  minijobLimit: number;
  midijobLimit: number;
  rv: number;
  av: number;
  kv: number;
  kvZusatzAvg: number;
  pv: number;
  pvChildless: number;
  pvReduction: number;
  bbgRv: number;
  bbgKv: number;
  churchRate: number;
  u1: number;
  u2: number;
  u3: number;
  accident: number;
  miniKv: number;
  miniRv: number;
  miniTax: number;
  miniU1: number;
  miniU2: number;
  miniRvAn: number;
}
