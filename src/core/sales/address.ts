// Where a document goes: the customer's own address, his billing address, or one of its own.

import type { Doc } from "../documents/doc.ts";
import type { Customer } from "./customer.ts";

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

export function hasAddr(address: Partial<Address> | null | undefined): boolean {
  return Boolean(address && (address.street || address.city || address.company));
}

export type AddrMode = "main" | "bill" | "other";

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
  if (!address || !hasAddr(address)) return customer;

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
    addressee.lastName = address.attn ?? "";
  }
  if (address.company) {
    addressee.type = "firma";
    addressee.company = address.company;
  }
  return addressee;
}

export interface Address {
  company: string;
  /** The attention line: a person or department. */
  attn: string;
  addressExtra: string;
  street: string;
  zip: string;
  city: string;
  country: string;
  email: string;
}
