// The hand-over to a German firm's tax advisor: its issued invoices as a batch of bookings, its customers as debtors.

import { isoCountry } from "../base/countries.ts";
import type { ISODate } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import { byId } from "../base/records.ts";
import * as region from "../base/region.ts";
import type { FirmData } from "../data/firm.ts";
import type { Settings } from "../data/settings.ts";
import type { Doc } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";
import { type Customer, custName } from "../sales/customer.ts";
import { debitor } from "./accounts.ts";
import {
  amountField,
  batchTitle,
  bookingLine,
  COLS,
  DEB_COLS,
  debtorLine,
  documentField,
  header,
  joinFields,
  joinLines,
  textField,
  wjBegin,
} from "./extf.ts";

type Datev = Settings["datev"];
/**
 * The three parts of the firm's data that a build reads; it writes to none of them.
 */
type Data = Pick<FirmData, "docs" | "customers" | "settings">;

export interface ExportOptions {
  /** Both days count. */
  from: ISODate;
  to: ISODate;
  /** Also what customers have paid. */
  payments?: boolean;
  /**
   * Goes only into the creation stamp of the file heads, which take the current time without it. A
   * fixed value makes the output repeatable.
   */
  now?: number;
}

/**
 * One booking before it becomes text. Invoices and payments share this shape, and the side in `sh`
 * always refers to `konto`, never to `gegen`.
 */
export interface BookingRow {
  /** Never below zero. */
  amount: Cents;
  /** "S": `konto` is debited. */
  sh: "S" | "H";
  /**
   * The debtor for an invoice, the bank for a payment.
   */
  konto: string;
  /**
   * The revenue account for an invoice, the debtor for a payment.
   */
  gegen: string;
  date: ISODate;
  beleg1: string;
  /**
   * For a cancellation the number of the invoice that it refers to, otherwise empty.
   */
  beleg2: string;
  text: string;
  /** When the work was done. */
  leistung: ISODate | "";
}

export interface DatevExport {
  csv: string;
  /** None without accounts of single customers. */
  debCsv: string | undefined;
  rows: BookingRow[];
  invoices: Doc[];
  /**
   * By account, so two customers with the same account leave one entry here: that of the later
   * invoice.
   */
  debtors: Map<string, Customer>;
  warn: string[];
  errors: string[];
  /**
   * Sums over all rows in cents, payments included, so neither this nor `haben` is the turnover.
   */
  soll: Cents;
  haben: Cents;
}

/** Builds what it can: what is wrong with the settings stands in `errors`. */
export function build(data: Data, options: ExportOptions): DatevExport {
  const { from, to, payments, now } = options;
  const { datev } = data.settings;
  // A set, so that the same message appears once however often it is raised.
  const warnings = new Set<string>();
  const isInside = (day: ISODate) => day >= from && day <= to;
  const issued = data.docs.filter(
    ({ type, status, number }) => type === "rechnung" && status !== "entwurf" && number,
  );
  // The batch is in euros: a firm that has moved would book its francs as such.
  const inEuros = issued.filter((doc) => currencyOf(doc) === "EUR");
  // An invoice in another currency is named only if it, or with `payments` one of its payments,
  // falls into the period. Otherwise nothing is left out of this batch.
  for (const doc of issued) {
    const days = [doc, ...(payments ? doc.payments : [])].map(({ date }) => date);
    if (currencyOf(doc) === "EUR" || !days.some(isInside)) continue;
    warnings.add(`Rechnung ${doc.number}: in ${currencyOf(doc)} ausgestellt – nicht enthalten.`);
  }
  // The filter has already made a new array, so sorting leaves the firm's own list as it is.
  // Numbers are compared as text: on the same day "10" comes before "9".
  const invoices = inEuros
    .filter(({ date }) => isInside(date))
    .sort((a, b) => compare(a.date, b.date) || compare(String(a.number), String(b.number)));
  const debtors = new Map<string, Customer>();
  const rows = invoices.flatMap((doc) => {
    const customer = customerOf(data, doc);
    if (customer) addDebtor(debtors, customer, doc, datev, warnings);
    return bookingsOf(doc, customer, datev, warnings);
  });
  if (payments) {
    // Taken from every invoice in euros, not just those of the period: an invoice of March may be
    // paid in April. The day of the payment then decides.
    const paid = inEuros.flatMap((doc) => paymentsOf(doc, customerOf(data, doc), datev));
    rows.push(...paid.filter(({ date }) => isInside(date)));
    // The sort is stable: on the same day invoices stay ahead of payments and keep their order by
    // number.
    rows.sort((a, b) => compare(a.date, b.date));
  }
  const customers = inEuros.flatMap((doc) => customerOf(data, doc) ?? []);
  checkShared(debtors, customers, datev, warnings);
  checkLengths(rows, datev, warnings);
  // Has to run after the payments are added, or they would be missing from the totals.
  const sumOf = (side: BookingRow["sh"]) =>
    rows.reduce((sum, { sh, amount }) => sum + (sh === side ? amount : 0), 0) as Cents;
  const title = batchTitle(from, to);
  return {
    csv: joinLines([
      header(21, "Buchungsstapel", 13, datev, { from, to, title, now }),
      joinFields(COLS),
      ...rows.map(lineOf),
    ]),
    debCsv: debtors.size > 0 ? debtorFile(debtors, datev, { from, now }) : undefined,
    rows,
    invoices,
    debtors,
    warn: [...warnings],
    errors: check(datev, from, to),
    soll: sumOf("S"),
    haben: sumOf("H"),
  };
}

/**
 * Plain comparison by character codes, independent of the locale. For ISO dates this is also the
 * order in time.
 */
const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

/**
 * The country stored in the document comes first; only a document without one follows the region
 * set now.
 */
const currencyOf = ({ land }: Doc) => region.R[land ?? region.code()].currency;

/**
 * The current record wins over the copy in the document, which serves when no record is found for
 * the id.
 */
function customerOf({ customers }: Data, { customerId, cust }: Doc): Customer | null {
  return byId(customers, customerId) ?? cust;
}

const nameOf = (customer: Customer | null) => custName(customer) || "Kunde";

// ---- Bookings ----

function bookingsOf(
  doc: Doc,
  customer: Customer | null,
  datev: Datev,
  warnings: Set<string>,
): BookingRow[] {
  const { number, date, isStorno, refNumber, serviceMode, serviceFrom, serviceTo, serviceDate } =
    doc;
  // For a period its last day counts, or the first where the last is missing. Without any day the
  // text is empty, and so are both columns made from it.
  const isPeriod = serviceMode === "period";
  return partsOf(doc, datev, warnings)
    .filter(({ amount }) => amount !== 0)
    .map(({ amount, account }) => ({
      ...sided(amount),
      konto: debitor(customer, datev),
      gegen: account,
      date,
      beleg1: number,
      beleg2: (isStorno && refNumber) || "",
      text: `${isStorno ? "Storno " : ""}${nameOf(customer)}`,
      leistung: (isPeriod ? serviceTo || serviceFrom : serviceDate) || "",
    }));
}

/**
 * Turns the sign into a side: 11900 becomes 11900 on "S", -11900 becomes 11900 on "H". So
 * cancellations and refunds need no case of their own. Zero would land on "H", but both callers
 * filter it out before.
 */
function sided(amount: number): Pick<BookingRow, "amount" | "sh"> {
  return { amount: Math.abs(amount) as Cents, sh: amount > 0 ? "S" : "H" };
}

/** Gross, on accounts that take the tax out by themselves. */
function partsOf(
  doc: Doc,
  { accounts }: Datev,
  warnings: Set<string>,
): { amount: number; account: string }[] {
  const { gross, groups } = totalsOf(doc);
  if (doc.taxMode === "kleinunternehmer") return [{ amount: gross, account: accounts.klein }];
  if (doc.taxMode === "reverse") return [{ amount: gross, account: accounts.rc }];
  // Any rate missing here, such as 5, is still booked, on the account for 19 %, and raises a
  // warning, so the totals stay complete.
  const byRate = new Map([
    [19, accounts.r19],
    [7, accounts.r7],
    [0, accounts.r0],
  ]);
  // One booking for each rate: a base of 10000 with a tax of 1900 gives 11900 on the account for
  // 19 %.
  return groups.map(({ rate, base, vat }) => {
    const account = byRate.get(rate);
    if (account === undefined) {
      warnings.add(
        `Rechnung ${doc.number}: Steuersatz ${rate} % – bitte Konto mit dem Steuerberater klären (gebucht auf ${accounts.r19}).`,
      );
    }
    return { amount: base + vat, account: account ?? accounts.r19 };
  });
}

/**
 * Money received debits the bank and credits the debtor, which offsets the debit from the invoice.
 * A negative amount, money paid back, swaps the sides.
 */
function paymentsOf(doc: Doc, customer: Customer | null, datev: Datev): BookingRow[] {
  return doc.payments
    .filter(({ amount }) => amount !== 0)
    .map(({ amount, date }) => ({
      ...sided(amount),
      konto: datev.accounts.bank,
      gegen: debitor(customer, datev),
      date,
      beleg1: doc.number,
      beleg2: "",
      text: `Zahlung ${nameOf(customer)}`,
      leistung: "",
    }));
}

function lineOf({
  amount,
  sh,
  konto,
  gegen,
  date,
  beleg1,
  beleg2,
  text,
  leistung,
}: BookingRow): string {
  // "2026-03-05" becomes "05032026". An empty text splits into one empty part, and the defaults
  // keep the result empty instead of "undefined".
  const [year = "", month = "", day = ""] = leistung.split("-");
  const worked = day + month + year;
  // The keys are column numbers counted from 1; columns not named here are filled in by
  // `bookingLine`. Column 10 holds day and month alone, "0503", so the year has to come from the
  // period in the head.
  return bookingLine({
    1: amountField(amount),
    2: textField(sh),
    3: textField("EUR"),
    7: konto,
    8: gegen,
    10: date.slice(8) + date.slice(5, 7),
    11: documentField(beleg1),
    12: documentField(beleg2),
    14: textField(text, 60),
    // Left empty, it would fix the batch.
    114: "0",
    115: worked,
    // DATEV refuses the one day without the other.
    116: worked,
  });
}

// ---- Debtors ----

function addDebtor(
  debtors: Map<string, Customer>,
  customer: Customer,
  { number }: Doc,
  datev: Datev,
  warnings: Set<string>,
): void {
  // With one collective account the map stays empty, so no file of debtors is made and the check
  // for shared accounts finds nothing to do.
  if (datev.debMode === "sammel") return;
  const account = debitor(customer, datev);
  // `debitor` without a customer gives the collective account. Getting the same one for a real
  // customer means that he has no account of his own, so he must not enter the map.
  if (account === debitor(null, datev)) {
    warnings.add(
      `Rechnung ${number}: Kunde ohne gültige Kundennummer – gebucht auf den Sammeldebitor ${account}.`,
    );
    return;
  }
  debtors.set(account, customer);
}

/** Also with customers of other periods: the tax advisor's books know them all. */
function checkShared(
  debtors: ReadonlyMap<string, Customer>,
  all: readonly Customer[],
  datev: Datev,
  warnings: Set<string>,
): void {
  // The list repeats a customer for each of his invoices, so having several entries proves
  // nothing. Only a different id under the same account counts.
  const owners = Map.groupBy(all, (customer) => debitor(customer, datev));
  for (const [account, customer] of debtors) {
    const other = owners.get(account)?.find(({ id }) => id !== customer.id);
    if (!other) continue;
    // Sorted, so that the message doesn't depend on which of the two came last.
    const [one, two] = [nameOf(other), nameOf(customer)].sort(compare);
    warnings.add(
      `Debitor ${account}: Die Kunden „${one}“ und „${two}“ haben dasselbe Konto – bitte ihre Kundennummern prüfen.`,
    );
  }
}

function debtorFile(
  debtors: ReadonlyMap<string, Customer>,
  datev: Datev,
  options: { from: ISODate; now?: number },
): string {
  // Ordered as text, which matches the order by number as long as the accounts are equally long.
  const sorted = [...debtors].sort(([a], [b]) => compare(a, b));
  return joinLines([
    header(16, "Debitoren/Kreditoren", 5, datev, options),
    joinFields(DEB_COLS),
    ...sorted.map(([account, customer]) => debtorFields(account, customer)),
  ]);
}

function debtorFields(account: string, customer: Customer): string {
  const { type, company, firstName, lastName, salutation, title, street, zip, city, country } =
    customer;
  const name = nameOf(customer);
  const isFirm = type === "firma";
  // "DE 123 456 789" gives "DE" and "123456789". Without a known prefix both stay undefined, and
  // their columns are written as empty quotes.
  const [, land, vatId] = EU_VAT_ID.exec(String(customer.vatId ?? "").replace(/\s/g, "")) ?? [];
  return debtorLine({
    1: account,
    ...(isFirm
      ? { 2: textField(company || name, 50) }
      : { 4: textField(lastName || name, 30), 5: textField(firstName, 30) }),
    7: textField(isFirm ? "2" : "1"),
    8: textField(name, 15),
    9: textField(land),
    10: textField(vatId, 13),
    11: textField(isFirm || salutation === "Familie" ? "" : salutation, 30),
    12: textField(title, 25),
    15: textField("STR"),
    16: textField(street, 36),
    18: textField(zip, 10),
    19: textField(city, 30),
    20: textField(String(country ?? "").trim() ? isoCountry(country) : "DE"),
  });
}

/** Greece and Northern Ireland have prefixes of their own. */
const EU_VAT_ID =
  /^(AT|BE|BG|CY|CZ|DE|DK|EE|EL|ES|FI|FR|HR|HU|IE|IT|LT|LU|LV|MT|NL|PL|PT|RO|SE|SI|SK|XI)(.+)$/;

// ---- What is wrong ----

/** The ledger's accounts have the length that the file names, those of debtors one digit more. */
function checkLengths(rows: readonly BookingRow[], datev: Datev, warnings: Set<string>): void {
  // The same fallback as in the head of the file, so the check and the file agree on the length.
  const length = datev.kontenlaenge || 4;
  const ledger = new Set(Object.values(datev.accounts).map(String));
  const used = new Set(rows.flatMap(({ konto, gegen }) => [String(konto), String(gegen)]));
  // An empty one is an error of its own.
  used.delete("");
  // With a length of 4, "8400" fits as a ledger account and "10001" as a debtor; a debtor "100001"
  // is reported.
  const isWrong = (account: string) => account.length !== length + (ledger.has(account) ? 0 : 1);
  const wrong = [...used].filter(isWrong);
  for (const account of wrong.filter((each) => ledger.has(each))) {
    warnings.add(
      `Konto ${account} hat ${account.length} statt ${length} Stellen – bitte mit dem Steuerberater klären.`,
    );
  }
  // One example stands for all debtors, since a wrong length usually affects many of them at once;
  // ledger accounts are each named.
  const debtor = wrong.find((account) => !ledger.has(account));
  if (debtor) {
    warnings.add(
      `Debitorenkonten wie ${debtor} haben ${debtor.length} statt ${length + 1} Stellen – bitte mit dem Steuerberater klären.`,
    );
  }
}

/**
 * Needs only the settings and the two days, which may still be empty, so it can run without
 * building anything.
 */
export function check(datev: Datev, from: ISODate | "", to: ISODate | ""): string[] {
  const { berater, mandant, wjStart, accounts } = datev;
  const errors: string[] = [];
  // The pattern alone would let "1000" through; the lowest number accepted is 1001.
  if (!/^\d{4,7}$/.test(berater) || Number(berater) < 1001) {
    errors.push("Beraternummer fehlt oder ist ungültig (4 bis 7 Ziffern, vom Steuerberater).");
  }
  if (!/^\d{1,5}$/.test(mandant) || Number(mandant) < 1) {
    errors.push("Mandantennummer fehlt oder ist ungültig (1 bis 5 Ziffern, vom Steuerberater).");
  }
  // Missing days must be caught first, because `wjBegin` cuts the year and month out of them. With
  // a fiscal year from July, 2026-06-30 belongs to the one begun on 2025-07-01 and 2026-07-01 to
  // the next, so a period with both is refused.
  if (!from || !to || to < from) {
    errors.push("Bitte einen gültigen Zeitraum wählen.");
  } else if (wjBegin(from, wjStart) !== wjBegin(to, wjStart)) {
    errors.push(
      "Der Zeitraum muss in einem Wirtschaftsjahr liegen (DATEV verlangt eine Datei je Wirtschaftsjahr).",
    );
  }
  // Checks every account in the settings, including those that no booking of this batch uses.
  for (const [name, account] of Object.entries(accounts)) {
    if (!/^\d{4,8}$/.test(account)) errors.push(`Konto „${name}“ ist leer oder ungültig.`);
  }
  return errors;
}
