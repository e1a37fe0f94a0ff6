// Customers.

import { uid } from "../base/records.ts";
import * as region from "../base/region.ts";
import { joined } from "../base/text.ts";
import type { DocLang } from "../data/settings.ts";
import type { Address } from "./address.ts";
export interface Customer {
  id: string;
  number: string;
  type: "privat" | "firma";
  salutation: string;
  title: string;
  firstName: string;
  lastName: string;
  company: string;
  street: string;
  addressExtra: string;
  zip: string;
  city: string;
  country: string;
  email: string;
  phone: string;
  mobile: string;
  vatId: string;
  /** Routing id or buyer reference for e-invoices to public bodies. */
  leitwegId: string;
  notes: string;
  lang: DocLang | "";
  createdAt: number;
  siren?: string;
  /** Where invoices go; holds only the parts that are not empty. */
  bill?: Partial<Address>;
  /** Set on the copy that `billTo` makes for a document. */
  billed?: "bill" | "other";
}

export function newCustomer(): Customer {
  return {
    id: uid(),
    number: "",
    type: "privat",
    salutation: "Herr",
    title: "",
    firstName: "",
    lastName: "",
    company: "",
    street: "",
    addressExtra: "",
    zip: "",
    city: "",
    country: region.get().name,
    email: "",
    phone: "",
    mobile: "",
    vatId: "",
    leitwegId: "",
    notes: "",
    lang: "",
    createdAt: Date.now(),
  };
}

export function custName(customer: Customer | null | undefined): string {
  if (!customer) return "";
  const { type, salutation, firstName, lastName, company } = customer;
  const person = joined(" ", firstName, lastName);
  if (type === "firma") return company || person;
  if (salutation === "Familie" && !firstName && lastName) {
    return `${region.code() === "FR" ? "Famille" : "Familie"} ${lastName}`;
  }
  return person || company || "";
}

/** The second line of a customer in lists: contact person and address. */
export function custSub(customer: Customer | null | undefined): string {
  if (!customer) return "";
  const { type, firstName, lastName, street, zip, city } = customer;
  const contact = type === "firma" ? joined(" ", firstName, lastName) : "";
  return joined(" · ", contact, joined(", ", street, joined(" ", zip, city)));
}
