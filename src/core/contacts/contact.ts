// The people whom the firm calls and who are no customers: at the insurance, the garage, the bank.

import { isAddress } from "../base/mail.ts";
import { isSameNumber } from "../base/phone.ts";
import { uid } from "../base/records.ts";
import { norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";

export const CATS = {
  versicherung: "Versicherung",
  garage: "Garage / Werkstatt",
  lieferant: "Lieferant",
  planer: "Architekt / Planer",
  behoerde: "Behörde / Amt",
  treuhand: "Treuhand / Buchhaltung",
  bank: "Bank",
  sonstiges: "Sonstiges",
} as const;

export type ContactCat = keyof typeof CATS;

/** One of them at least has a firm or a name. */
export interface Contact {
  id: string;
  cat: ContactCat;
  company: string;
  /** Given names first. */
  name: string;
  role: string;
  phone: string;
  mobile: string;
  email: string;
  note: string;
  /** The vehicles that the person looks after. */
  vehicles: string[];
  createdAt: number;
  updatedAt: number;
}

type Data = Pick<FirmData, "contacts">;

/** Made on first use. */
export function list(data: Data): Contact[] {
  data.contacts ??= [];
  return data.contacts;
}

export function isCat(name: unknown): name is ContactCat {
  return typeof name === "string" && Object.hasOwn(CATS, name);
}

export function blank({ cat, vehicles = [] }: Partial<Contact> = {}): Contact {
  const now = Date.now();
  return {
    id: uid(),
    cat: isCat(cat) ? cat : "sonstiges",
    company: "",
    name: "",
    role: "",
    phone: "",
    mobile: "",
    email: "",
    note: "",
    vehicles: [...vehicles],
    createdAt: now,
    updatedAt: now,
  };
}

/** The signs that a field holds at most. */
export const LONGEST = { name: 120, phone: 40, note: 1000 } as const;

/** Brings what was typed into its stored form, and answers what keeps it from being stored. */
export function clean(contact: Contact): "" | "empty" | "email" {
  const line = (text: string | undefined, most: number = LONGEST.name) =>
    (text ?? "").replace(/\s+/g, " ").trim().slice(0, most);
  Object.assign(contact, {
    company: line(contact.company),
    name: line(contact.name),
    role: line(contact.role),
    phone: line(contact.phone, LONGEST.phone),
    mobile: line(contact.mobile, LONGEST.phone),
    email: line(contact.email).toLowerCase(),
    note: (contact.note ?? "").trim().slice(0, LONGEST.note),
    cat: isCat(contact.cat) ? contact.cat : "sonstiges",
    vehicles: [...new Set(contact.vehicles)],
    updatedAt: Date.now(),
  });
  const { company, name, email } = contact;
  if (!company && !name) return "empty";
  return email && !isAddress(email) ? "email" : "";
}

// ---- Somebody who is there already ----

/** The first contact that looks like the same person. */
export function duplicate({ contacts = [] }: Data, entered: Contact): Contact | undefined {
  const isSame = (a: string, b: string) => norm(a) === norm(b);
  const numbersOf = ({ phone, mobile }: Contact) => [phone, mobile].filter(Boolean);
  return contacts.find(
    (other) =>
      other.id !== entered.id &&
      ((entered.email && isSame(other.email, entered.email)) ||
        numbersOf(entered).some((a) => numbersOf(other).some((b) => isSameNumber(a, b))) ||
        (entered.name &&
          isSame(other.name, entered.name) &&
          isSame(other.company, entered.company))),
  );
}
