// From the invoice to its data. The order of the elements is the standard's.

import type { ISODate } from "../../base/dates.ts";
import { ibanClean } from "../../base/iban.ts";
import { type Cents, cents, rounded } from "../../base/money.ts";
import type { Settings, TaxMode } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import { accountHolder } from "../../settings/legalForm.ts";
import { lineNet, num, positions, reversed, totals } from "../calc.ts";
import type { Doc, Item, Totals } from "../doc.ts";
import * as doclang from "../doclang/index.ts";
import { codedTerms } from "../frenchTerms.ts";
import { paymentRequest, say } from "../layout/index.ts";
import {
  exemptionReason,
  PROFILE,
  PROFILE_EN,
  type Profile,
  unitCode,
  vatCategory,
} from "./codes.ts";
import { buyer, isFrench, seller } from "./parties.ts";
import { block, element, leaf } from "./xml.ts";

/** What the elements are made of. */
interface Source {
  /**
   * The invoice as build prepared it: without payments, and turned round if it is a cancellation.
   */
  doc: Doc;
  settings: Settings;
  customer: Customer | null;
  /**
   * True unless the plain EN 16931 profile is asked for. It selects the guideline's id and makes a
   * buyer reference obligatory.
   */
  isStrict: boolean;
  taxMode: TaxMode;
  /** Why no VAT is charged; empty when it is. */
  exemption: string;
  /** The charged positions. */
  items: readonly Item[];
  /**
   * Amounts in cents. Tax groups, discounts, down payments and the final summation all draw on
   * this one result, so that they agree with each other.
   */
  tot: Totals;
  /** The sentence about the payment that the paper carries. */
  request: string;
}

/** The invoice as XML text. Whether its data suffice is for `check` to say. */
export function build(
  invoice: Doc,
  settings: Settings,
  customer: Customer | null,
  { profile = "xrechnung" }: { profile?: Profile } = {},
): string {
  // An invoice asks for the same sum every time it is written, whatever was paid since. A cancellation is stored with
  // negative quantities; its data say "credit note" and count upwards.
  const doc = { ...(invoice.isStorno ? reversed(invoice) : invoice), payments: [] };
  const taxMode = doc.taxMode || "standard";
  // The invoice's own language wins, then the customer's, then that of the settings. It is set
  // before the first sentence is formed, as the texts further down depend on it.
  const lang = invoice.lang || customer?.lang || settings.docLang;
  doclang.set(lang);
  const ctx = { s: { ...settings, texts: doclang.texts(settings, lang) }, cust: customer };
  const tot = totals(doc);
  const source: Source = {
    doc,
    settings,
    customer,
    isStrict: profile !== "en16931",
    taxMode,
    exemption: exemptionReason(taxMode, isFrench(settings)),
    items: doc.items.filter(({ kind, optional }) => kind === "item" && !optional),
    tot,
    request: say(paymentRequest(invoice, ctx, tot)),
  };
  const invoiceXml = block(
    `rsm:CrossIndustryInvoice ${NAMESPACES}`,
    context(source),
    header(source),
    block(
      "rsm:SupplyChainTradeTransaction",
      ...lines(source),
      agreement(source),
      delivery(source),
      settlement(source),
    ),
  );
  return `<?xml version="1.0" encoding="UTF-8"?>\n${invoiceXml}`;
}

/**
 * Gives one attribute for each prefix, joined by spaces. It stands below build, which reads it
 * only when called, after the module has loaded.
 */
const NAMESPACES = Object.entries({
  rsm: "CrossIndustryInvoice",
  ram: "ReusableAggregateBusinessInformationEntity",
  qdt: "QualifiedDataType",
  udt: "UnqualifiedDataType",
})
  .map(([prefix, name]) => `xmlns:${prefix}="urn:un:unece:uncefact:data:standard:${name}:100"`)
  .join(" ");

// ---- Document ----

function context({ settings, isStrict }: Source): string {
  // France names the kind of sale: goods and services together.
  const process = isFrench(settings) ? "M1" : "urn:fdc:peppol.eu:2017:poacc:billing:01:1.0";
  return block(
    "rsm:ExchangedDocumentContext",
    element("ram:BusinessProcessSpecifiedDocumentContextParameter", leaf("ram:ID", process)),
    element(
      "ram:GuidelineSpecifiedDocumentContextParameter",
      leaf("ram:ID", isStrict ? PROFILE : PROFILE_EN),
    ),
  );
}

function header({ doc, settings, customer, exemption }: Source): string {
  // Only French sellers add these notes. Each pair is a subject code and its text, and whether the
  // customer is a company goes into the choice.
  const terms = isFrench(settings) ? codedTerms(doc, settings, customer?.type === "firma") : [];
  return block(
    "rsm:ExchangedDocument",
    leaf("ram:ID", doc.number),
    leaf("ram:TypeCode", doc.isStorno ? 381 : 380),
    dateTime("ram:IssueDateTime", doc.date),
    doc.subject && element("ram:IncludedNote", leaf("ram:Content", doc.subject)),
    exemption && element("ram:IncludedNote", leaf("ram:Content", exemption)),
    ...terms.map(([subject, text]) =>
      element("ram:IncludedNote", leaf("ram:Content", text), leaf("ram:SubjectCode", subject)),
    ),
  );
}

// ---- Lines ----

function lines({ doc, items, taxMode }: Source): string[] {
  // Numbered over the whole list, not only the charged items, then looked up by item id.
  const numbers = positions(doc.items);
  // A price of -50 with quantity 2 goes out as price 50.00 and quantity -2, so the product is
  // still -100.
  return items.map((item) => {
    // The standard knows no negative prices; taking back is a negative quantity.
    const sign = num(item.price) < 0 ? -1 : 1;
    // The item's text and its colour share one description, a line for each; with neither, the
    // element is left out.
    const description = [item.desc, item.color && say(`Farbton: ${item.color}`)];
    return block(
      "ram:IncludedSupplyChainTradeLineItem",
      element("ram:AssociatedDocumentLineDocument", leaf("ram:LineID", numbers[item.id])),
      element(
        "ram:SpecifiedTradeProduct",
        leaf("ram:Name", item.name || say("Position")),
        description.some(Boolean) &&
          leaf("ram:Description", description.filter(Boolean).join("\n")),
      ),
      element(
        "ram:SpecifiedLineTradeAgreement",
        element(
          "ram:NetPriceProductTradePrice",
          leaf("ram:ChargeAmount", unitPrice(num(item.price) * sign)),
        ),
      ),
      element(
        "ram:SpecifiedLineTradeDelivery",
        leaf(`ram:BilledQuantity unitCode="${unitCode(item.unit)}"`, decimal(num(item.qty) * sign)),
      ),
      block(
        "ram:SpecifiedLineTradeSettlement",
        tax("ram:ApplicableTradeTax", taxMode, item.vat),
        lineAllowance(item),
        element(
          "ram:SpecifiedTradeSettlementLineMonetarySummation",
          leaf("ram:LineTotalAmount", amount(lineNet(item))),
        ),
      ),
    );
  });
}

/**
 * The allowance is the difference between the line without and with its discount, not a percentage
 * worked out anew, so basis less allowance meets the line total to the cent. With 10 % off 100.00
 * it is 10.00, beside a line total of 90.00. No difference, no element.
 */
function lineAllowance(item: Item): string {
  const basis = lineNet({ ...item, discount: 0 });
  const allowance = basis - lineNet(item);
  if (!allowance) return "";
  return element(
    "ram:SpecifiedTradeAllowanceCharge",
    element("ram:ChargeIndicator", leaf("udt:Indicator", false)),
    leaf("ram:CalculationPercent", decimal(num(item.discount))),
    leaf("ram:BasisAmount", amount(basis)),
    leaf("ram:ActualAmount", amount(allowance)),
    leaf("ram:Reason", say("Rabatt")),
  );
}

// ---- Parties and delivery ----

function agreement({ doc, settings, customer, isStrict }: Source): string {
  const { leitwegId } = customer ?? {};
  // The routing id comes before the reference that the buyer gave.
  const reference = leitwegId || doc.reference;
  // The strict profile needs some value here, so it falls back to the customer's number and at
  // last to a dash. The other profile leaves the element out when there is no reference.
  const buyerReference = isStrict ? reference || customer?.number || "-" : reference;
  return block(
    "ram:ApplicableHeaderTradeAgreement",
    buyerReference && leaf("ram:BuyerReference", buyerReference),
    seller(settings),
    buyer(customer, settings),
    // The routing id takes the place of what the buyer calls the order.
    leitwegId &&
      doc.reference &&
      element("ram:BuyerOrderReferencedDocument", leaf("ram:IssuerAssignedID", doc.reference)),
    !doc.isStorno &&
      doc.sourceNumber &&
      element("ram:ContractReferencedDocument", leaf("ram:IssuerAssignedID", doc.sourceNumber)),
  );
}

/** The day on which the work was finished. */
function delivery({ doc }: Source): string {
  // The end of the service period comes first, then the single service day, then the invoice's
  // date, so an incomplete period still leads to a day.
  return element(
    "ram:ApplicableHeaderTradeDelivery",
    element(
      "ram:ActualDeliverySupplyChainEvent",
      dateTime("ram:OccurrenceDateTime", periodOf(doc)?.to || doc.serviceDate || doc.date),
    ),
  );
}

/**
 * A period counts only in period mode and with both ends set. Otherwise settlement writes no
 * billing period and delivery turns to the single day.
 */
function periodOf({ serviceMode, serviceFrom: from, serviceTo: to }: Doc) {
  return serviceMode === "period" && from && to ? { from, to } : undefined;
}

// ---- Money ----

function settlement(source: Source): string {
  const { doc, settings, taxMode, exemption, tot } = source;
  // Undefined for a single day or half a period; the billing period below is then skipped.
  const period = periodOf(doc);
  return block(
    "ram:ApplicableHeaderTradeSettlement",
    leaf("ram:PaymentReference", doc.number),
    leaf("ram:InvoiceCurrencyCode", "EUR"),
    paymentMeans(settings),
    ...tot.groups.map(({ rate, base, vat }) =>
      element(
        "ram:ApplicableTradeTax",
        leaf("ram:CalculatedAmount", amount(vat)),
        leaf("ram:TypeCode", "VAT"),
        exemption && leaf("ram:ExemptionReason", exemption),
        leaf("ram:BasisAmount", amount(base)),
        leaf("ram:CategoryCode", vatCategory(taxMode, rate)),
        leaf("ram:RateApplicablePercent", decimal(rate)),
      ),
    ),
    period &&
      element(
        "ram:BillingSpecifiedPeriod",
        dateTime("ram:StartDateTime", period.from),
        dateTime("ram:EndDateTime", period.to),
      ),
    ...discounts(source),
    ...downPayments(source),
    paymentTerms(source),
    summation(tot),
    doc.isStorno && doc.refNumber && cancelledInvoice(doc.refNumber, doc.refDate),
  );
}

function paymentMeans(settings: Settings): string {
  const { bank } = settings;
  // Without an IBAN there is no account to name, so only a type code goes out.
  if (!bank.iban) {
    return element("ram:SpecifiedTradeSettlementPaymentMeans", leaf("ram:TypeCode", 1));
  }
  return block(
    "ram:SpecifiedTradeSettlementPaymentMeans",
    leaf("ram:TypeCode", 58),
    element(
      "ram:PayeePartyCreditorFinancialAccount",
      leaf("ram:IBANID", ibanClean(bank.iban)),
      leaf("ram:AccountName", accountHolder(settings)),
    ),
    bank.bic &&
      element(
        "ram:PayeeSpecifiedCreditorFinancialInstitution",
        leaf("ram:BICID", bank.bic.replace(/\s+/g, "").toUpperCase()),
      ),
  );
}

/** The discount of the document, as much of each rate as the sums took from it. */
function discounts({ items, taxMode, tot }: Source): string[] {
  // Without a document discount there is nothing to spread over the rates.
  if (!tot.disc) return [];
  // Line nets by rate, after the discounts of the lines but before that of the document. What a
  // group's base falls short of this is its share: lines of 100.00 at 19 % and 50.00 at 7 % with
  // bases of 90.00 and 45.00 give 10.00 and 5.00.
  const nets = new Map<number, number>();
  for (const item of items) {
    // Must be the charged rate, not the item's own: outside the standard mode lines of 19 % and 7
    // % both count under 0.
    const rate = chargedRate(taxMode, item.vat);
    nets.set(rate, (nets.get(rate) ?? 0) + lineNet(item));
  }
  // The groups of full come first where the sums have them. Down payments are listed by
  // downPayments and must not show up here as discount as well.
  const work = tot.full ?? tot;
  return work.groups.map(({ rate, base }) =>
    allowance(cents((nets.get(rate) ?? 0) - base), say("Rabatt"), taxMode, rate),
  );
}

function downPayments({ doc, taxMode, tot }: Source): string[] {
  // Only deductions with tax groups are named. A missing label falls back to the general word for
  // a part invoice, and trim covers a missing label's or number's blanks.
  const names = (doc.deductions ?? [])
    .filter(({ groups }) => groups?.length)
    .map(({ label, number }) => say(`${label || "Abschlagsrechnung"} ${number}`.trim()));
  // All names stand in each reason, since the amounts are merged by rate and no longer belong to a
  // single down payment. The text is cut at 300 characters.
  const reason = `${say("Abzug")} ${names.join(", ")}`.slice(0, 300);
  // Rates from which nothing is deducted are left out.
  return (tot.ded?.groups ?? [])
    .filter(({ base }) => base)
    .map(({ rate, base }) => allowance(base, reason, taxMode, rate));
}

/**
 * The amount is passed as a positive number of cents; the false indicator marks it as taken off
 * rather than charged on top. Its tax block tells which rate's basis it lowers.
 */
function allowance(taken: Cents, reason: string, taxMode: TaxMode, rate: number): string {
  return element(
    "ram:SpecifiedTradeAllowanceCharge",
    element("ram:ChargeIndicator", leaf("udt:Indicator", false)),
    leaf("ram:ActualAmount", amount(taken)),
    leaf("ram:Reason", reason),
    tax("ram:CategoryTradeTax", taxMode, rate),
  );
}

/** The standard asks for terms or a due date wherever something is to be paid, also back. */
function paymentTerms({ doc, request }: Source): string {
  // A cancellation carries no due date. If there is no payment sentence either, the fallback about
  // paying at once fills the terms, so the element never lacks both.
  const dueDate = doc.isStorno ? "" : doc.dueDate;
  // A line that begins like this is read as a discount in a notation of its own.
  const terms =
    request.replace(/^\s*#+/gm, "") || (dueDate ? "" : say("Zahlbar sofort ohne Abzug"));
  return element(
    "ram:SpecifiedTradePaymentTerms",
    terms && leaf("ram:Description", terms),
    dueDate && dateTime("ram:DueDateDateTime", dueDate),
  );
}

/**
 * The figures have to follow from one another: line total less allowances is the tax basis. With
 * lines of 1000.00, a discount of 100.00 and down payments of 300.00 net, the allowance total is
 * 400.00 and the basis 600.00.
 */
function summation({ sub, disc, ded, net, vat, gross, paid, open }: Totals): string {
  return block(
    "ram:SpecifiedTradeSettlementHeaderMonetarySummation",
    leaf("ram:LineTotalAmount", amount(sub)),
    leaf("ram:ChargeTotalAmount", "0.00"),
    leaf("ram:AllowanceTotalAmount", amount(disc + (ded?.net ?? 0))),
    leaf("ram:TaxBasisTotalAmount", amount(net)),
    leaf('ram:TaxTotalAmount currencyID="EUR"', amount(vat)),
    leaf("ram:GrandTotalAmount", amount(gross)),
    leaf("ram:TotalPrepaidAmount", amount(paid)),
    leaf("ram:DuePayableAmount", amount(open)),
  );
}

/**
 * Points a cancellation to the invoice it takes back. The number is required; the date is added
 * only when it is known.
 */
function cancelledInvoice(number: string, date: ISODate | undefined): string {
  return element(
    "ram:InvoiceReferencedDocument",
    leaf("ram:IssuerAssignedID", number),
    date &&
      element(
        "ram:FormattedIssueDateTime",
        leaf('qdt:DateTimeString format="102"', date.replaceAll("-", "")),
      ),
  );
}

// ---- Values ----

function tax(name: string, taxMode: TaxMode, vat: number): string {
  // Category and percentage both rest on the charged rate, so they cannot contradict each other
  // when no VAT applies.
  const rate = chargedRate(taxMode, vat);
  return element(
    name,
    leaf("ram:TypeCode", "VAT"),
    leaf("ram:CategoryCode", vatCategory(taxMode, rate)),
    leaf("ram:RateApplicablePercent", decimal(rate)),
  );
}

/**
 * Items keep the rate they were entered with, but it counts only in the standard mode: 19 under
 * reverse charge becomes 0.
 */
function chargedRate(taxMode: TaxMode, vat: number): number {
  return taxMode === "standard" ? num(vat) : 0;
}

/**
 * Format 102 is year, month and day without separators, so 2026-03-09 becomes 20260309.
 */
function dateTime(name: string, day: ISODate | undefined): string {
  return element(name, leaf('udt:DateTimeString format="102"', day?.replaceAll("-", "")));
}

/**
 * Takes cents and gives euros with two decimals: 123450 becomes 1234.50.
 */
function amount(sum: number): string {
  return (sum / 100).toFixed(2);
}

/** As it was entered: at least two decimals, at most four. */
function unitPrice(price: number): string {
  // Four decimals are written and at most two closing zeros removed: 12.5 gives 12.50, 0.125 gives
  // 0.125, and 12.3456 stays whole.
  return price.toFixed(4).replace(/0{1,2}$/, "");
}

/**
 * For quantities and percentages: rounded to four places and written without filling zeros, so 19
 * stays 19 and 7.50 becomes 7.5.
 */
function decimal(value: number): string {
  return String(rounded(value, 4));
}
