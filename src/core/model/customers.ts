// Customers and the addresses that documents are sent to.

import type { DocLang } from "./settings.ts";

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
