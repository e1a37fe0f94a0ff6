// How customers and employees are called, and which address a document carries.

import type { Address, Customer } from "../model/customers.ts";
import type { Doc } from "../model/documents.ts";
import type { Employee } from "../model/staff.ts";

/**
 * Drops empty and undefined parts, so no separator is left over: a missing first name gives
 * "Baum", not " Baum".
 */
const join = (separator: string, ...parts: (string | undefined)[]) =>
  parts.filter(Boolean).join(separator);

/**
 * A missing employee gives an empty string, so callers can pass the result of a failed lookup.
 */
export function empName(
  employee: Pick<Employee, "firstName" | "lastName"> | null | undefined,
): string {
  return employee ? join(" ", employee.firstName, employee.lastName) : "";
}

export function custName(customer: Customer | null | undefined): string {
  if (!customer) return "";
  const { type, salutation, firstName, lastName, company } = customer;
  const person = join(" ", firstName, lastName);
  // A firm without a company name goes by its contact person; a private customer uses the company
  // only when no personal name is there.
  if (type === "firma") return company || person;
  // With a first name the person is named instead: "Miriam Baum", not "Familie Baum".
  if (salutation === "Familie" && !firstName && lastName) return `Familie ${lastName}`;
  return person || company || "";
}

/** The second line of a customer in lists: contact person and address. */
export function custSub(customer: Customer | null | undefined): string {
  if (!customer) return "";
  const { type, firstName, lastName, street, zip, city } = customer;
  // Only firms show the contact here, since a private customer's name is normally the first line
  // already.
  const contact = type === "firma" ? join(" ", firstName, lastName) : "";
  // The inner joins give an empty string when all their parts are empty, which the outer one
  // drops: without street and city, "79098" stands alone.
  return join(" · ", contact, join(", ", street, join(" ", zip, city)));
}

/**
 * The satisfies clause makes the compiler reject a key that Address does not have, while the
 * literal types are kept.
 */
export const ADDR_KEYS = [
  "company",
  "attn",
  "addressExtra",
  "street",
  "zip",
  "city",
  "country",
  "email",
] as const satisfies (keyof Address)[];

/**
 * Zip, country, email or attention line alone do not count as an address to write to.
 */
export function hasAddr(address: Partial<Address> | null | undefined): boolean {
  return Boolean(address && (address.street || address.city || address.company));
}

export type AddrMode = "main" | "bill" | "other";

/**
 * A choice stored in the document wins. Otherwise only an invoice goes to the billing address, and
 * only if that one is usable.
 */
export function addrMode(
  doc: Pick<Doc, "type" | "addrUse">,
  customer: Customer | null | undefined,
): AddrMode {
  if (doc.addrUse) return doc.addrUse;
  return doc.type === "rechnung" && hasAddr(customer?.bill) ? "bill" : "main";
}

/** The customer as a document addresses him: a copy where another address than his own applies. */
export function billTo<C extends Customer | null | undefined>(
  customer: C,
  doc: Pick<Doc, "type" | "addrUse" | "addr"> | null | undefined,
): C | Customer {
  if (!customer || !doc) return customer;
  const mode = addrMode(doc, customer);
  if (mode === "main") return customer;
  const address = mode === "bill" ? customer.bill : doc.addr;
  // An explicit "bill" or "other" can still point to an empty address, so this is checked again
  // here.
  if (!address || !hasAddr(address)) return customer;

  // Street, zip and city never fall back to the customer's, or two addresses would mix. Country
  // and email do.
  const addressee: Customer = {
    ...customer,
    addressExtra: address.addressExtra ?? "",
    street: address.street ?? "",
    zip: address.zip ?? "",
    city: address.city ?? "",
    country: address.country || customer.country || "",
    email: address.email || customer.email || "",
    billed: mode,
  };
  if (address.company || address.attn) {
    // The letter goes to somebody else than the customer's own contact.
    addressee.salutation = "";
    addressee.title = "";
    addressee.firstName = "";
    // The attention line becomes the last name, so custName and custSub show it as the person; a
    // company without one leaves the person empty.
    addressee.lastName = address.attn ?? "";
  }
  // With an attention line alone, the type and company copied from the customer stay.
  if (address.company) {
    addressee.type = "firma";
    addressee.company = address.company;
  }
  return addressee;
}
