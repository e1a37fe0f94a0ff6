// Reads the two kinds of e-invoices: CII, which also lies inside of PDF files (ZUGFeRD, Factur-X), and UBL.

import type { ISODate } from "../base/dates.ts";
import { ibanClean } from "../base/iban.ts";
import { type Cents, toCents } from "../base/money.ts";
import { readDates } from "./dates.ts";
import type { ReadInvoice } from "./fill.ts";
import { plain, rowsOf } from "./lines.ts";
import { isRealDay } from "./paymentCode.ts";
import { rateOf } from "./taxes.ts";
import { type Element, find, findAll, readXml, textAt } from "./xml.ts";

export interface EInvoice extends ReadInvoice {
  kind: "cii" | "ubl";
  vat?: Cents;
  /** What is left to pay. */
  open?: Cents;
  /** In advance. */
  paid?: Cents;
  vatId: string;
}

/** Nothing for any other text, and for an invoice without number and total. */
export function einv(xml: string): EInvoice | undefined {
  const root = readXml(xml);
  const read = root && (cii(root) ?? ubl(root, xml));
  if (!read || !(read.number || read.total !== undefined)) return undefined;
  const { total = 0, vat = total - (read.net ?? total), open = total, paid = 0 } = read;
  const { net = total - vat } = read;
  // What was paid before isn't to be paid again.
  const isPaidInPart = Boolean(paid) || Math.abs(total) - Math.abs(open) >= 5;
  const rate = read.rate ?? rateOf(Math.abs(net), Math.abs(vat));
  const checked = { ...read, rate, unsure: net + vat !== total || isPaidInPart };
  return total < 0 ? creditNote(checked) : checked;
}

/** Some programs correct an invoice with another one whose amounts are below zero. */
function creditNote(read: EInvoice): EInvoice {
  const positive = (amount?: Cents) => amount && (-amount as Cents);
  const { total, net, vat, open } = read;
  return {
    ...{ ...read, credit: true, total: positive(total), net: positive(net) },
    ...{ vat: positive(vat), open: positive(open) },
  };
}

/** The types that EN 16931 lets a credit note have. */
const CREDIT_NOTE = /^(?:81|83|261|262|296|308|381|396|420|458|532)$/;

/** Networks send invoices in an envelope. */
const invoiceIn = (message: Element, name: string) =>
  message.name === name ? message : find(message, name);

function cii(message: Element): EInvoice | undefined {
  const root = invoiceIn(message, "CrossIndustryInvoice");
  if (!root) return undefined;
  const head = find(root, "ExchangedDocument");
  const seller = find(root, "SellerTradeParty");
  const settlement = find(root, "ApplicableHeaderTradeSettlement");
  const sums = find(settlement, "SpecifiedTradeSettlementHeaderMonetarySummation");
  const cur = textAt(settlement, "InvoiceCurrencyCode");
  const taxes = sums ? findAll(sums, "TaxTotalAmount") : [];
  const date = dateOf(textAt(head, "IssueDateTime", "DateTimeString"));
  // Whoever pays early has an earlier day, and so has the first of several parts.
  const terms = textsAt(settlement, "SpecifiedTradePaymentTerms", "DueDateDateTime");
  const days = terms.map(dateOf).filter(Boolean).sort();
  const isInParts = find(settlement, "PartialPaymentAmount") !== undefined;
  return {
    kind: "cii",
    number: textAt(head, "ID"),
    date,
    due:
      days.at(isInParts ? 0 : -1) ??
      dueAfter(date, textsAt(settlement, "SpecifiedTradePaymentTerms", "Description")),
    supplier: textAt(seller, "Name"),
    total: amountAt(sums, "GrandTotalAmount"),
    net: amountAt(sums, "TaxBasisTotalAmount"),
    vat: amountAt(taxIn(cur, taxes)),
    open: amountAt(sums, "DuePayableAmount"),
    paid: amountAt(sums, "TotalPrepaidAmount"),
    rate: mainRate(settlement, "ApplicableTradeTax", "CalculatedAmount", "RateApplicablePercent"),
    cur,
    iban: ibanClean(textAt(settlement, "PayeePartyCreditorFinancialAccount", "IBANID")),
    ref: textAt(settlement, "PaymentReference"),
    vatId: textAt(seller, "SpecifiedTaxRegistration", "ID"),
    credit: CREDIT_NOTE.test(textAt(head, "TypeCode")),
  };
}

function ubl(message: Element, xml: string): EInvoice | undefined {
  const root = invoiceIn(message, "Invoice") ?? invoiceIn(message, "CreditNote");
  if (!root || !xml.includes("urn:oasis:names:specification:ubl")) return undefined;
  // Orders and earlier invoices that it refers to have numbers and dates too.
  const own = (name: string) => textAt(root.children.find((child) => child.name === name));
  const seller = find(root, "AccountingSupplierParty");
  const sums = find(root, "LegalMonetaryTotal");
  const cur = own("DocumentCurrencyCode");
  const taxes = root.children.filter(({ name }) => name === "TaxTotal");
  const tax = taxIn(cur, taxes);
  // A card that was offered too has no account.
  const allMeans = findAll(root, "PaymentMeans");
  const means = allMeans.find((each) => find(each, "PayeeFinancialAccount")) ?? allMeans[0];
  const date = dateOf(own("IssueDate"));
  return {
    kind: "ubl",
    number: own("ID"),
    date,
    due:
      dateOf(own("DueDate") || textAt(means, "PaymentDueDate")) ||
      dueAfter(date, textsAt(root, "PaymentTerms", "Note")),
    supplier: textAt(seller, "RegistrationName") || textAt(seller, "Name"),
    total: amountAt(sums, "TaxInclusiveAmount"),
    net: amountAt(sums, "TaxExclusiveAmount"),
    vat: amountAt(tax, "TaxAmount"),
    open: amountAt(sums, "PayableAmount"),
    paid: amountAt(sums, "PrepaidAmount"),
    rate: mainRate(tax, "TaxSubtotal", "TaxAmount", "Percent") ?? numberAt(tax, "Percent"),
    cur,
    iban: ibanClean(textAt(means, "PayeeFinancialAccount", "ID")),
    ref: textAt(means, "PaymentID"),
    vatId: textAt(seller, "PartyTaxScheme", "CompanyID"),
    credit: root.name === "CreditNote" || CREDIT_NOTE.test(own("InvoiceTypeCode")),
  };
}

/** The tax may be told in the currency of the supplier's country too. */
function taxIn(currency: string, taxes: readonly Element[]): Element | undefined {
  const isMeant = (tax: Element) =>
    /currencyID\s*=\s*["'](\w+)/.exec((find(tax, "TaxAmount") ?? tax).attributes)?.[1] === currency;
  return taxes.find(isMeant) ?? taxes[0];
}

function textsAt(from: Element | undefined, name: string, part: string): string[] {
  return from ? findAll(from, name).map((each) => textAt(each, part)) : [];
}

/** Of several rates that of the largest tax. */
function mainRate(
  from: Element | undefined,
  name: string,
  amount: string,
  rate: string,
): number | undefined {
  const taxOf = (tax: Element) => Math.abs(numberAt(tax, amount) ?? 0);
  const [main] = from ? findAll(from, name).sort((a, b) => taxOf(b) - taxOf(a)) : [];
  return numberAt(main, rate);
}

function numberAt(from: Element | undefined, ...path: string[]): number | undefined {
  const text = textAt(from, ...path);
  const value = Number(text);
  return text && Number.isFinite(value) ? value : undefined;
}

function amountAt(from: Element | undefined, ...path: string[]): Cents | undefined {
  const value = numberAt(from, ...path);
  return value === undefined ? undefined : toCents(value);
}

/** "20260902", or a text that begins with "2026-09-02". */
function dateOf(text: string): ISODate | "" {
  const date = text.replace(/^(\d{4})(\d\d)(\d\d)$/, "$1-$2-$3").slice(0, 10);
  return /^\d{4}-\d\d-\d\d$/.test(date) && isRealDay(date) ? date : "";
}

/** "#SKONTO#TAGE=14#PROZENT=2.00#": where there is no discount, the whole amount is due then. */
const CODED = /#(SKONTO|VERZUG)#(?:TAGE=(\d+)#)?(?:PROZENT=([\d.]+)#)?(?:BASISBETRAG=[\d.-]+#)?/g;

function coded(_: string, kind: string, days = "", percent = ""): string {
  return kind === "SKONTO" && days && Number(percent) === 0 ? `\n${days} Tage netto\n` : "\n";
}

/** Many name no due date but say "Zahlbar innerhalb von 30 Tagen". */
function dueAfter(date: ISODate | "", terms: readonly string[]): ISODate | "" {
  const rows = rowsOf(terms.join("\n").replace(CODED, coded)).map(
    (row) => `Zahlbar: ${plain(row)}`,
  );
  return readDates([`Rechnungsdatum ${date}`, ...rows]).due ?? "";
}
