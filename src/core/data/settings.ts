// The settings of a new firm. Loaded firms are completed from here, so every key that the program
// reads has its value.

import type { LearnedChoices } from "../assistant/message/position/learned.ts";
import { type ISODate, todayISO } from "../base/dates.ts";
import type { CountryCode } from "../base/money.ts";
import { TEXTS_DE, TEXTS_FR } from "../documents/doclang/index.ts";
import type { Position } from "../sites/position.ts";
import type { AttendanceSettings } from "../staff/attendance/rules.ts";

/**
 * Each call builds a new object, and the texts of both languages are spread into copies, so a firm
 * that changes its wording leaves the shared templates as they are. The texts are plain strings,
 * which makes a shallow copy enough.
 */
export function defaultSettings(): Settings {
  return {
    company: {
      name: "",
      owner: "",
      slogan: "",
      street: "",
      zip: "",
      city: "",
      country: "Deutschland",
      phone: "",
      phone2: "",
      email: "",
      web: "",
      branch: "allgemein",
      branches: [],
      land: "DE",
    },
    bank: { name: "", iban: "", bic: "", holder: "" },
    tax: { taxNo: "", vatId: "", office: "", mode: "standard", defaultVat: 19 },
    numbers: numberRanges(Number(todayISO().slice(0, 4))),
    defaults: { payDays: 14, validDays: 30, unit: "Std" },
    texts: { ...TEXTS_DE },
    reminders: { fee1: 0, fee2: 5, fee3: 10, days: 7 },
    options: {
      show35a: true,
      retentionNote: true,
      giroCode: true,
      foldMarks: true,
      acceptBlock: true,
      lockInvoices: true,
    },
    einvoice: { format: "zugferd" },
    fr: {
      siret: "",
      legalForm: "",
      capital: "",
      rcs: "",
      decennale: { insurer: "", address: "", policy: "", zone: "" },
      penalties:
        "En cas de retard de paiement, des pénalités au taux de trois fois le taux d’intérêt légal sont exigibles.",
      discount: "Pas d’escompte pour paiement anticipé.",
      reducedNote: true,
    },
    design: {
      color: "#0a5a4c",
      logoSize: 32,
      logoPos: "right",
      addrSide: "left",
      showLogo: true,
    },
    security: { autoLock: 15 },
    backup: { remindDays: 7 },
    payroll: {
      year: 2026,
      minWage: 13.9,
      minijobLimit: 603,
      midijobLimit: 2000,
      rv: 18.6,
      av: 2.6,
      kv: 14.6,
      kvZusatzAvg: 2.9,
      pv: 3.6,
      pvChildless: 0.6,
      pvReduction: 0.25,
      bbgRv: 8450,
      bbgKv: 5812.5,
      churchRate: 9,
      u1: 2.4,
      u2: 0.6,
      u3: 0.15,
      accident: 1.5,
      miniKv: 13,
      miniRv: 15,
      miniTax: 2,
      miniU1: 0.8,
      miniU2: 0.22,
      miniRvAn: 3.6,
    },
    weather: { on: true },
    mail: {
      on: false,
      provider: "gmail",
      host: "smtp.gmail.com",
      port: 465,
      secure: "ssl",
      user: "",
      pass: "",
      name: "",
      bcc: true,
    },
    docLang: "de",
    textsFr: { ...TEXTS_FR },
    datev: {
      berater: "",
      mandant: "",
      skr: "03",
      wjStart: 1,
      kontenlaenge: 4,
      debMode: "einzeln",
      debStart: 10000,
      sammel: 10000,
      accounts: { bank: "1200", r19: "8400", r7: "8300", r0: "8200", rc: "8337", klein: "8195" },
      payments: false,
      pdfs: true,
      advisor: "",
      last: null,
    },
    costs: {
      fuelPrice: 1.65,
      roadFactor: 1.3,
      speed: 50,
      laborRate: 30,
      crew: 2,
      billingRate: 45,
      materialPct: 70,
      dayHours: 8,
      vehicles: [
        { id: "v1", name: "Transporter", consumption: 10, wear: 0.15 },
        { id: "v2", name: "Pritschenwagen mit Anhänger", consumption: 13, wear: 0.22 },
        { id: "v3", name: "PKW", consumption: 7, wear: 0.1 },
      ],
    },
  };
}

/**
 * The year is cut from today's ISO date: "2026-03-15" gives 2026. Quotes, invoices and reports
 * count by year and have {JJJJ} in their pattern, since a count that starts again would otherwise
 * give the same number twice. The other three run on through the years and do without it;
 * customers begin at 1001.
 */
function numberRanges(year: number): Record<NumberKind, NumberRange> {
  return {
    angebot: { pattern: "AN-{JJJJ}-{NR}", digits: 4, next: 1, yearly: true, year },
    rechnung: { pattern: "RE-{JJJJ}-{NR}", digits: 4, next: 1, yearly: true, year },
    kunde: { pattern: "K-{NR}", digits: 4, next: 1001, yearly: false, year },
    mitarbeiter: { pattern: "MA-{NR}", digits: 3, next: 1, yearly: false, year },
    baustelle: { pattern: "BS-{NR}", digits: 4, next: 1, yearly: false, year },
    bericht: { pattern: "AB-{JJJJ}-{NR}", digits: 4, next: 1, yearly: true, year },
  };
}

export type DocLang = "de" | "fr";

export type TaxMode = "standard" | "kleinunternehmer" | "reverse";

/**
 * Stored in the firm's settings and used as the key of `SEEDS` and `BRANCHES`. Both are typed as
 * full records, so a new branch compiles only once it has sample services, a label, a job and
 * categories.
 */
export type Branch = "garten" | "bau" | "reinigung" | "allgemein";

export type Side = "left" | "right";

/**
 * `Settings.numbers` holds a range for each of these, so a new kind needs an entry in
 * `numberRanges` as well.
 */
export type NumberKind = "angebot" | "rechnung" | "kunde" | "mitarbeiter" | "baustelle" | "bericht";

/**
 * The state of one sequence of numbers. `next` belongs to `year` alone; the counts of years gone
 * by are kept in `earlier`, so that a late document can still go on from its own year's count.
 */
export interface NumberRange {
  pattern: string;
  digits: number;
  /**
   * The number still to be given, not the last one given: a new firm has 1 here before its first
   * invoice.
   */
  next: number;
  yearly: boolean;
  year: number;
  /** The next numbers of the years before: an invoice of December may still be written in January. */
  earlier?: Record<number, number>;
  /** The next number that somebody has set by hand, and when. */
  typed?: { next: number; year: number; at: number };
}

/** The firm's own wording on documents and in mails, once for each document language. */
export interface DocTexts {
  quoteIntro: string;
  quoteOutro: string;
  invoiceIntro: string;
  invoiceOutro: string;
  payment: string;
  abIntro: string;
  abOutro: string;
  greeting: string;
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
   * The main branch, which `branchOf` reads. It has a value from the start, while `branches`
   * begins as an empty list, so code that goes through that list can't count on finding this one
   * in it.
   */
  branch: Branch;
  branches: Branch[];
  /**
   * The code beside the name in `country`, and a separate value: the defaults set "DE" and
   * "Deutschland" one by one. With "FR", sample services are added at 20 percent VAT instead of
   * 19.
   */
  land: CountryCode;
  geo?: Position;
}

/**
 * Both figures are needed for a distance. The default "Transporter" burns 10 litres per 100 km,
 * which at 1.65 a litre is 0.165 per km; with 0.15 of wear, a km comes to 0.315.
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
  /**
   * Goes together with `port`: "ssl" encrypts from the first byte, as is usual on 465, while
   * "starttls" begins in plain text and then switches, as is usual on 587. Changing one without
   * the other commonly makes the connection fail.
   */
  secure: "ssl" | "starttls";
  user: string;
  pass: string;
  name: string;
  bcc: boolean;
}

/**
 * `defaultSettings` must return all required keys, so a new one compiles only with a default
 * there. The optional ones are left out by it, also those inside `company` and `design`, and their
 * readers have to cope with undefined.
 */
export interface Settings {
  company: Company;
  bank: { name: string; iban: string; bic: string; holder: string };
  tax: { taxNo: string; vatId: string; office: string; mode: TaxMode; defaultVat: number };
  numbers: Record<NumberKind, NumberRange>;
  /**
   * `unit` is any string here, so the compiler doesn't hold it to the list in `UNITS`; the default
   * "Std" is one of them.
   */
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
  einvoice: { format: "zugferd" | "pdf" };
  /**
   * Every firm has this block, German ones too: the defaults leave the firm's particulars empty
   * but already hold the French sentences on late payment and discount.
   */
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
    /**
     * The default `accounts` are numbers of chart 03. Chart 04 numbers bank and revenue accounts
     * differently, so a switch here has to change them too.
     */
    skr: "03" | "04";
    wjStart: number;
    /**
     * Counts the digits of general accounts such as "8400". Customer accounts have one more in
     * DATEV, which is why `debStart` is 10000.
     */
    kontenlaenge: number;
    debMode: "einzeln" | "sammel";
    debStart: number;
    sammel: number;
    accounts: { bank: string; r19: string; r7: string; r0: string; rc: string; klein: string };
    payments: boolean;
    pdfs: boolean;
    advisor: string;
    /**
     * Null in a new firm, not absent, so a reader has to test it before asking for the dates.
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
    /**
     * The default ids "v1" to "v3" are written out and thus the same in all new firms: they tell
     * vehicles apart within one firm only.
     */
    vehicles: CostVehicle[];
  };
  /** How the staff may stamp; absent until the firm changes something. */
  att?: AttendanceSettings;
  /** The word that the last partial invoice was called by. */
  partialLabel?: "anzahlung" | "abschlag";
  /** What the firm chose for the words of customers' messages. */
  ruvoLearn?: LearnedChoices;
}

/**
 * Rates are in percent, not fractions: a `churchRate` of 9 on a tax of 200 makes 18. Limits and
 * the minimum wage are amounts of money.
 */
export interface PayrollSettings {
  /**
   * The defaults write out 2026 beside the figures that apply to it, while the number ranges take
   * their year from the calendar. Year and figures have to be changed together.
   */
  year: number;
  minWage: number;
  minijobLimit: number;
  /**
   * Pay above `minijobLimit` and up to this amount falls in the transitional range, by default
   * from 603 to 2000, so it must stay the larger of the two.
   */
  midijobLimit: number;
  rv: number;
  av: number;
  kv: number;
  kvZusatzAvg: number;
  pv: number;
  pvChildless: number;
  pvReduction: number;
  /**
   * A monthly ceiling, like `bbgKv`: of a pay of 9000, 8450 count towards the contributions under
   * this one and 5812.50 under the other.
   */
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
