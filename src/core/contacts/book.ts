// The address book: the firm's own contacts together with the people who are known at its insurance offices and sites.

import { german } from "../base/german.ts";
import { digitsOf, numberMatcher } from "../base/phone.ts";
import { joined, norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { officeName } from "../staff/offices.ts";
import type { Contact, ContactCat } from "./contact.ts";

export interface BookRow
  extends Pick<Contact, "company" | "name" | "role" | "phone" | "mobile" | "email" | "note"> {
  src: "own" | "ins" | "site";
  /** Of the contact, the office or the site. */
  id: string;
  /** The contact itself: changes go there. */
  c?: Contact;
  /** Place among the people of the site. */
  idx?: number;
  cat: ContactCat | "baustelle";
  /** Where somebody is known from who is no own contact. */
  where: string;
}

type Data = Pick<FirmData, "contacts" | "insurances" | "sites">;

interface Person {
  name?: string;
  phone?: string;
  email?: string;
}

const isThere = ({ name, phone, email }: Person) => Boolean(name || phone || email);

/** What somebody has who is no own contact. */
function known(person: Person) {
  const { name = "", phone = "", email = "" } = person;
  return { name, phone, email, mobile: "", note: "" };
}

export function all(
  { contacts = [], insurances = [], sites = [] }: Partial<Data>,
  options: { insurance?: boolean; sites?: boolean } = {},
): BookRow[] {
  const rows = contacts.map((c): BookRow => {
    const { id, cat, company, name, role, phone, mobile, email, note } = c;
    return { src: "own", id, c, cat, company, name, role, phone, mobile, email, note, where: "" };
  });
  if (options.insurance !== false) {
    for (const office of insurances) {
      const { id, contact = {} } = office;
      if (!isThere(contact)) continue;
      const name = officeName(office);
      rows.push({
        src: "ins",
        id,
        cat: "versicherung",
        company: name,
        role: "Ansprechperson",
        where: name,
        ...known(contact),
      });
    }
  }
  if (options.sites !== false) {
    for (const { id, number, name, contacts: people = [] } of sites) {
      const where = joined(" ", number, name);
      for (const [idx, person] of people.entries()) {
        if (!isThere(person)) continue;
        const { role = "" } = person;
        rows.push({
          src: "site",
          id,
          idx,
          cat: "baustelle",
          company: "",
          role,
          where,
          ...known(person),
        });
      }
    }
  }
  return rows;
}

// ---- Search ----

const texts = new WeakMap<BookRow, { text: string; digits: string }>();

function textOf(row: BookRow) {
  const made = texts.get(row);
  if (made) return made;
  const { company, name, role, phone, mobile, email, note, where } = row;
  const text = norm([company, name, role, phone, mobile, email, note, where].join(" "));
  const found = { text, digits: digitsOf(text) };
  texts.set(row, found);
  return found;
}

/** "031/555" or "079", in whatever groups the number is stored. */
const NUMBER = /^\+?\d[\d/-]+$/;

/** Every word has to be there, in any field. */
export function match(row: BookRow, query: string): boolean {
  return matcher(query)(row);
}

/** The same for many rows. */
export function matcher(query: string): (row: BookRow) => boolean {
  const words = norm(query)
    .split(/\s+/)
    .filter(Boolean)
    .map((word) => ({
      word,
      digits: NUMBER.test(word) ? word.replace(/\D/g, "").replace(/^0+/, "") : undefined,
    }));
  const isSought = numberMatcher(query);
  return (row) => {
    const { text, digits } = textOf(row);
    return (
      words.every(
        (part) =>
          text.includes(part.word) || (part.digits !== undefined && digits.includes(part.digits)),
      ) ||
      isSought(row.phone) ||
      isSought(row.mobile)
    );
  };
}

// ---- Order ----

type Named = Pick<BookRow, "company" | "name">;

/** In place. Case and accents of the first name that a row shows don't matter. */
export function sort<Row extends Named>(rows: Row[]): Row[] {
  // Collators compare plain letters many times faster, and each row is compared a dozen times.
  const keys = new Map(rows.map((row) => [row, norm(row.company || row.name)]));
  const keyOf = (row: Row) => keys.get(row) ?? "";
  return rows.sort((a, b) => german.compare(keyOf(a), keyOf(b)) || german.compare(a.name, b.name));
}

/** Whom to call about a vehicle. */
export function forVehicle({ contacts = [] }: Pick<FirmData, "contacts">, id: string) {
  return sort(contacts.filter(({ vehicles }) => vehicles.includes(id)).map((c) => ({ ...c, c })));
}
