// The firm's customers: what a list finds, what each has brought in, and how a typed name becomes a customer.

import { carryOver } from "../base/changes.ts";
import { type ISODate, todayISO } from "../base/dates.ts";
import { german } from "../base/german.ts";
import { isAddress } from "../base/mail.ts";
import type { Cents } from "../base/money.ts";
import { byId, clone, trimmed } from "../base/records.ts";
import * as region from "../base/region.ts";
import { compare, norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { releaseNumber, takeNumber } from "../data/numbers.ts";
import { isRevenue } from "../data/status.ts";
import { isOwed } from "../documents/actions/payments.ts";
import type { Doc } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";
import { ADDR_KEYS, hasAddr } from "./address.ts";
import { type Customer, custName } from "./customer.ts";

// ---- The list ----

export interface CustomerRow {
  customer: Customer;
  name: string;
  /** What a search looks through. */
  text: string;
}

/** By name. */
export function customerRows(customers: readonly Customer[]): CustomerRow[] {
  return customers
    .map((customer) => {
      const name = custName(customer);
      return { customer, name, text: norm(wordsOf(customer, name).join(" ")) };
    })
    .sort((a, b) => german.compare(a.name, b.name));
}

function wordsOf(customer: Customer, name: string): (string | undefined)[] {
  const { number, firstName, lastName, company, street, city, zip, email, phone, mobile } =
    customer;
  return [number, name, firstName, lastName, company, street, city, zip, email, phone, mobile];
}

export type CustomerType = "alle" | Customer["type"];

export function findCustomers(
  rows: readonly CustomerRow[],
  type: CustomerType,
  query: string,
): CustomerRow[] {
  const sought = norm(query.trim());
  return rows.filter(
    ({ customer, text }) =>
      (type === "alle" || customer.type === type) && (!sought || text.includes(sought)),
  );
}

// ---- Figures ----

export interface CustomerFigures {
  /** Net revenue, of all years and of this one. */
  total: Cents;
  yearSum: Cents;
  open: Cents;
  quotes: number;
  invoices: number;
}

/** Of one customer's documents. */
export function stats(docs: readonly Doc[], today: ISODate = todayISO()): CustomerFigures {
  const year = today.slice(0, 4);
  let total = 0;
  let yearSum = 0;
  let open = 0;
  for (const doc of docs) {
    if (!isRevenue(doc) || !region.hasSameMoney(doc)) continue;
    const sums = totalsOf(doc);
    total += sums.net;
    if (doc.date.startsWith(year)) yearSum += sums.net;
    if (isOwed(doc, today)) open += sums.open;
  }
  const quotes = docs.filter(({ type }) => type === "angebot").length;
  return {
    total: total as Cents,
    yearSum: yearSum as Cents,
    open: open as Cents,
    quotes,
    invoices: docs.length - quotes,
  };
}

/** Answers a customer's figures by his id. Each is worked out when first asked for: a long list shows few rows. */
export function figuresOf(docs: readonly Doc[]): (customerId: string) => CustomerFigures {
  const docsByCustomer = Map.groupBy(docs, ({ customerId }) => customerId);
  const known = new Map<string, CustomerFigures>();
  return (customerId) => {
    const figures = known.get(customerId) ?? stats(docsByCustomer.get(customerId) ?? []);
    known.set(customerId, figures);
    return figures;
  };
}

/** Newest first. */
export function newestFirst(docs: readonly Doc[]): Doc[] {
  return docs.toSorted((a, b) => compare(b.date, a.date) || compare(b.number, a.number));
}

// ---- Changing them ----

/** What the dialog holds, as it is stored: without blanks around it, and with a billing address only if it is one. */
export function tidy(customer: Customer): Customer {
  const tidied = trimmed(customer);
  const bill = trimmed(customer.bill ?? {});
  delete tidied.bill;
  if (hasAddr(bill)) {
    const filled = ADDR_KEYS.filter((name) => bill[name]);
    tidied.bill = Object.fromEntries(filled.map((name) => [name, bill[name]]));
  }
  return tidied;
}

/** A lone last name that turns out to be a firm's becomes its name. */
export function setType(customer: Customer, type: Customer["type"]): void {
  customer.type = type;
  const { company, firstName, lastName } = customer;
  if (type !== "firma" || company.trim() || firstName.trim() || !lastName.trim()) return;
  customer.company = lastName;
  customer.lastName = "";
}

export interface Problem {
  field: "company" | "lastName" | "email" | "bill";
  text:
    | "Bitte den Firmennamen angeben."
    | "Bitte mindestens den Nachnamen angeben."
    | "Die E-Mail-Adresse ist ungültig.";
}

/** What keeps a tidied customer from being stored. */
export function problemOf(customer: Customer): Problem | undefined {
  const { type, company, firstName, lastName, email, bill } = customer;
  if (bill?.email && !isAddress(bill.email)) {
    return { field: "bill", text: "Die E-Mail-Adresse ist ungültig." };
  }
  if (type === "firma" && !company) {
    return { field: "company", text: "Bitte den Firmennamen angeben." };
  }
  if (type === "privat" && !firstName && !lastName) {
    return { field: "lastName", text: "Bitte mindestens den Nachnamen angeben." };
  }
  if (email && !isAddress(email)) {
    return { field: "email", text: "Die E-Mail-Adresse ist ungültig." };
  }
  return undefined;
}

export function addCustomer(data: FirmData, customer: Customer): Customer {
  customer.number = takeNumber(data, "kunde");
  data.customers.push(customer);
  return customer;
}

/** Nothing when somebody deleted the customer meanwhile. Documents that are still drafts follow him. */
export function changeCustomer(
  data: FirmData,
  opened: Customer,
  edited: Customer,
): Customer | undefined {
  const customer = byId(data.customers, opened.id);
  if (!customer) return undefined;
  carryOver(opened, edited, customer);
  for (const doc of draftsOf(data, customer.id)) doc.cust = clone(customer);
  return customer;
}

export function draftsOf({ docs }: Pick<FirmData, "docs">, customerId: string): Doc[] {
  return docs.filter((doc) => doc.customerId === customerId && doc.status === "entwurf");
}

/** A customer with an offer or invoice stays: his documents name him. */
export function hasDocs({ docs }: Pick<FirmData, "docs">, customerId: string): boolean {
  return docs.some((doc) => doc.customerId === customerId);
}

export function removeCustomer(data: FirmData, { id, number }: Customer): void {
  data.customers = data.customers.filter((customer) => customer.id !== id);
  releaseNumber(data, "kunde", number);
}

// ---- A name that was typed elsewhere ----

const FIRM_WORDS = /\b(?:gmbh|ag|kg|gbr|ug|ohg|mbh|verwaltung|stadt|gemeinde|firma|bau|e\.? ?v)\b/i;

export function nameFields(typed: string): Partial<Customer> {
  const text = typed.trim();
  if (FIRM_WORDS.test(text)) return { type: "firma", company: text, salutation: "" };
  const words = text.split(/\s+/);
  return { lastName: words.pop() ?? "", firstName: words.join(" ") };
}
