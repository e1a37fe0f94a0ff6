// How a letter calls a customer whom the firm knows: "Ärztehaus" is "Ärztehaus am Stadtgarten GbR".

import { literal } from "../../../base/text.ts";
import type { Customer } from "../../../sales/customer.ts";
import { findOwner } from "../../questions/names.ts";
import { STOP } from "../../words/content.ts";
import { norm, oneOf, words } from "../../words/text.ts";
import { isPlace, scoreOf, THING } from "../roles.ts";
import type { Contact } from "./contact.ts";
import { FOR_WHOM, SALUTATION, THE } from "./introduced.ts";
import { isKnownTown } from "./towns.ts";

/** Alone, neither a town nor a thing tells whose it is. */
const tells = (word: string) =>
  word.length > 3 &&
  !STOP.has(norm(word)) &&
  !isKnownTown(word) &&
  !isPlace(word) &&
  scoreOf(word) < THING;

const AND = "(?: ?[&+] ?| (?:und|et|e?dhe) | )";

/** "Kinzigwerke", "Steinbrenner und Voss", as it stands there */
export function companySaid(letter: string, company: string): string[] {
  const own = company.match(/[\p{L}\d]+/gu) ?? [];
  if (own.length === 0) return [];
  const word = `(?:${own.join("|")})(?![\\p{L}\\d])`;
  const said = letter.match(new RegExp(`(?<![\\p{L}\\d])${word}(?:${AND}${word})*`, "giu")) ?? [];
  const isBeginning = (name: string) =>
    name.includes(" ") &&
    words(company)
      .slice(0, 2)
      .every((word, at) => words(name)[at] === word);
  return [...new Set(said)].filter((name) => isBeginning(name) || name.split(" ").some(tells));
}

/** "Rechnung an die Kinzigwerke über …" */
const NAMED = new RegExp(
  `(?<!\\p{L})${oneOf("[Ff]ür, an, [Bb]ei, [Pp]our, chez, à, [Pp][ëe]r, tek?")} ${THE}(\\p{L}[\\p{L}'’&-]*(?: [\\p{L}'’&-]+){0,4}?)(?=\\s*(?:[,.:;!?\\n\\d]|$)| über )`,
  "gu",
);

/** The only company in whose name stands all that the letter says of it */
export function byCompany(customers: readonly Customer[], letter: string, contact: Contact) {
  const { company, firstName, lastName } = contact;
  const isSigned = company ?? firstName ?? lastName;
  const named = isSigned ? [company] : [...letter.matchAll(NAMED)].map(([, name]) => name);
  const said = named.filter((name) => name?.split(" ").some(tells));
  if (said.length === 0) return null;
  const companies = customers.map(({ id, company }) => ({ id, names: [company] }));
  return said.map((name = "") => findOwner(name, companies)).find(Boolean) ?? null;
}

/** Neither "… für Faller Hausverwaltung" nor "Seger, …" is a work. What the contact has is left out already. */
export function withoutCustomer(letter: string, customer: Customer, contact: Contact): string {
  const { company, firstName, lastName } = customer;
  const isSigned = contact.firstName ?? contact.lastName;
  const whole = contact.company ? [] : companySaid(letter, company);
  if (!isSigned && firstName && lastName) whole.push(`${firstName} ${lastName}`);
  // Whoever is known by his telephone may have a "Keller, 40 m²".
  const isCalled = !isSigned && !contact.phone && !contact.email;
  const all = isCalled ? [...whole, lastName] : whole;
  const forWhom = `(?<!\\p{L})${FOR_WHOM} (?:${THE}${SALUTATION} |${THE})${oneOfNames(whole)}(?!\\p{L})`;
  const atEnd = `[ ,]*\\(?(?<!\\p{L})${oneOfNames(whole)}\\)?(?=\\s*(?:[,.:;!?\\n]|$))`;
  const before = `^${oneOfNames(all)} ?[,:] ?(?=\\S)`;
  return [before, forWhom, atEnd].reduce(
    (text, place) => text.replace(new RegExp(place, "gimu"), ""),
    letter,
  );
}

/** The longest first; where there is none, nothing fits. */
const oneOfNames = (names: readonly string[]) => {
  const all = names.filter(Boolean).toSorted((a, b) => b.length - a.length);
  return all.length > 0 ? `(?:${all.map(literal).join("|")})` : "(?!)";
};
