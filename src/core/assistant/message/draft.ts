// A customer's message becomes a draft offer or invoice: it is read, the user corrects what was read, and the
// document is written. Nothing here is sent.

import { fmtDate, todayISO } from "../../base/dates.ts";
import { type Lang, translate } from "../../base/i18n.ts";
import { byId, clone } from "../../base/records.ts";
import { joined, letters } from "../../base/text.ts";
import type { FirmData } from "../../data/firm.ts";
import { inLang, langOf } from "../../data/language.ts";
import type { DocLang } from "../../data/settings.ts";
import { addHistory } from "../../data/status.ts";
import {
  asPrinted,
  type Doc,
  type DocType,
  type Item,
  newDoc,
  newItem,
} from "../../documents/doc.ts";
import { type Customer, newCustomer } from "../../sales/customer.ts";
import { addCustomer } from "../../sales/customers.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { type LibraryEntry, serviceNamed } from "../library/index.ts";
import { figuresIn } from "../words/quantities.ts";
import { words } from "../words/text.ts";
import { standardUnit } from "../words/units.ts";
import { ownLetter } from "./letter.ts";
import { extract } from "./message.ts";
import { addressee, withoutOrder } from "./order.ts";
import { COUNTED } from "./position/figure.ts";
import type { Choice } from "./position/learned.ts";
import type { Piece } from "./position/position.ts";
import { withoutCustomer } from "./sender/called.ts";
import type { Contact } from "./sender/contact.ts";
import { withoutName } from "./sender/introduced.ts";
import { senderOf } from "./sender/sender.ts";
import { termsIn } from "./terms.ts";

/** A position as the message proposes it and the user corrects it. */
export interface Position {
  /** Whether it goes into the draft. */
  on: boolean;
  qty: number;
  /** The message gave none that is sure. Whoever types one answers the question. */
  noQty: boolean;
  unit: string;
  /** The service may be another one than the customer meant. Whoever chooses one answers the question. */
  isUnsure: boolean;
  /** What the customer wrote beside it and no position has; `unsaid` tells what is to be asked about. */
  also: string;
  /** "70 m²": what a lump sum is paid for. His own words have it too. */
  size?: string;
  /** The unit stood in the message, so that no other service changes it. */
  unitGiven: boolean;
  /** What the customer wrote. */
  text: string;
  /** What the document will say. */
  name: string;
  /** The chosen service of the catalog. */
  c: CatalogItem | null;
  /** The service of the library; it is the chosen one when `useLib` is set. */
  lib: LibraryEntry | null;
  useLib: boolean;
  /** Other services to choose from. */
  cands: CatalogItem[];
  libs: LibraryEntry[];
  /** Net, in currency units. */
  price: number | null;
  /** The price stood in the message or was typed: no other service changes it. */
  own: boolean;
  /** Under which the user's choice is remembered; may be empty. */
  key: string;
  /** What was read, whatever the user made of it. */
  asRead?: Read;
}

export interface Reading {
  /** As it was read. */
  message: string;
  /** The id of the customer who wrote, or nothing. */
  cust: string;
  contact: Contact;
  items: Position[];
  lang: Lang | null;
}

// ---- Reading ----

export function read(data: FirmData, message: string): Reading {
  const found = (text: string) => extract(text, data.catalog, data.settings.ruvoLearn);
  const letter = ownLetter(message);
  const whole = found(letter);
  const { contact, lang } = whole;
  const cust =
    senderOf(data.customers, letter, contact) || senderOf(data.customers, addressee(letter), {});
  const customer = byId(data.customers, cust);
  const order = withoutOrder(letter, customer);
  // "30 m² Laminat bitte. Thomas Kiefer" asks for no pine: only the firm's customers tell that it is a name.
  const isOnlyKnownHere = customer && senderName({ ...contact, email: "" }) === "";
  const besides = isOnlyKnownHere ? withoutPerson(order, customer) : order;
  const work = customer ? withoutCustomer(besides, customer, contact) : besides;
  const { items } = work === letter ? whole : found(work);
  const docLang = langOf(data, { customerId: cust });
  return {
    message,
    cust,
    contact,
    lang,
    items: items.map((piece) => {
      const position = propose(piece, docLang, lang, data.settings.defaults.unit);
      return { ...position, asRead: position };
    }),
  };
}

/** "Keller" may be called by his last name alone, but "Hans Keller: Laminat, Flur, Keller" keeps the cellar. */
function withoutPerson(letter: string, customer: Customer): string {
  const { firstName, lastName } = customer;
  const isWhole = letter.includes(`${firstName} ${lastName}`);
  return withoutName(letter, isWhole ? customer : { ...customer, firstName: "" });
}

/**
 * Whether a letter is the earlier one with changes, and no other: half of what stands side by side still does, and
 * nobody else writes it. Who is named only now wrote it before, too.
 */
export function isSameLetter(data: FirmData, before: Reading, now: Reading): boolean {
  const [old, own] = [pairsIn(before.message), pairsIn(now.message)];
  const same = [...old].filter((pair) => own.has(pair));
  const isEdited = same.length >= Math.min(old.size, own.size) / 2;
  return isEdited && !isOtherSender(writerOf(data, before), writerOf(data, now));
}

/** With what the firm knows of him: his address alone tells no name. */
const writerOf = ({ customers }: FirmData, { cust, contact }: Reading): Contact => ({
  ...byId(customers, cust),
  ...contact,
});

/** Whoever corrects a name, an address or a telephone leaves the others as they are. */
function isOtherSender(before: Contact, now: Contact): boolean {
  const compared = MARKS_OF_SENDER.flatMap((fields) => {
    const told = fields.filter((field) => before[field] && now[field]);
    return told.length > 0
      ? told.every((field) => letters(before[field]) === letters(now[field]))
      : [];
  });
  return compared.length > 0 && !compared.includes(true);
}
const MARKS_OF_SENDER = [["company", "firstName", "lastName"], ["email"], ["phone"]] as const;

function pairsIn(letter: string): ReadonlySet<string> {
  const said = words(letter);
  return new Set(said.slice(1).map((word, at) => `${said[at]} ${word}`));
}

/** What the user corrects together, and what the customer wrote of it: where that is another now, it counts. */
const CORRECTED: readonly (readonly [
  fields: readonly (keyof Read)[],
  written: (position: Read) => unknown,
])[] = [
  [["on"], () => null],
  [["qty", "noQty"], ({ qty }) => qty],
  [["unit"], ({ unitGiven, unit }) => unitGiven && unit],
  [["price", "own"], ({ own, price }) => own && price],
  // A choice is remembered at once, so another reading has another service without another letter.
  [["c", "lib", "useLib", "name", "isUnsure"], () => null],
];

/**
 * Where the words of a position are the same as before, what the user corrected stays, unless the message itself says
 * something else now. Answers with the corrected ones that the message doesn't have any more.
 */
export function keepCorrections(before: readonly Position[], now: readonly Position[]): Position[] {
  const open = [...now];
  const take = (isIt: (position: Position) => boolean) => {
    const at = open.findIndex(isIt);
    return at < 0 ? undefined : open.splice(at, 1)[0];
  };
  // Of several with the same words each is known by its quantity.
  const alike = before.map((old) =>
    take(({ text, qty }) => text === old.text && qty === old.asRead?.qty),
  );
  return before.filter((old, i) => {
    const { asRead } = old;
    const position = alike[i] ?? take(({ text }) => text === old.text);
    const corrected = CORRECTED.filter(([fields]) => asRead && !isAlike(fields, old, asRead));
    if (!position) return corrected.length > 0;
    for (const [fields, written] of corrected) {
      if (!asRead || written(position) !== written(asRead)) continue;
      for (const field of fields) Object.assign(position, { [field]: old[field] });
    }
    return false;
  });
}

type Read = Omit<Position, "asRead">;

const isAlike = (fields: readonly (keyof Read)[], a: Read, b: Read) =>
  // The name follows the service, and the customer's language.
  fields.every((field) => field === "name" || idOf(a[field]) === idOf(b[field]));

/** Services are read anew each time. */
const idOf = (value: Read[keyof Read]) =>
  value && typeof value === "object" ? ("id" in value ? value.id : JSON.stringify(value)) : value;

function propose(piece: Piece, docLang: DocLang, lang: Lang | null, usualUnit: string): Position {
  const { text, qty, noQty, unitGiven, lib, libs, cands, key, learned, also } = piece;
  const c = piece.match;
  const unit = piece.unit || c?.unit || usualUnit || "Std";
  // Who wrote in the language of the document finds his own words in it.
  const useLib = !c && lib !== null && (learned === "lib" || lang !== docLang);
  const isService = c !== null || useLib;
  // That it is paid as a lump sum, only a service says that may be another one.
  const isGuess = piece.isUnsure && !isService && unit === LUMP && !unitGiven;
  return {
    on: true,
    qty,
    noQty: noQty || isGuess,
    // His own words leave nothing out.
    isUnsure: piece.isUnsure && isService,
    also,
    unit,
    ...(piece.size && { size: piece.size }),
    unitGiven,
    text,
    name: c?.name ?? (useLib ? libraryName(lib, docLang) : text),
    c,
    lib,
    useLib,
    cands,
    libs,
    price: piece.price ?? priceOf(c, unit),
    own: piece.price !== null,
    key,
  };
}

/**
 * What he wrote and the position doesn't say: the name of a service doesn't tell how often it is done, nor how many
 * shrubs are cut by the hour.
 */
export function unsaid({ also, text, c, useLib, noQty }: Position): string {
  if (!(c || useLib)) return also;
  const told = [termsIn(text), noQty ? countIn(text) : ""];
  return joined(", ", also, ...told.filter((said) => !also.includes(said)));
}

/** "5 Sträucher" */
function countIn(text: string): string {
  const count = figuresIn(text).find(({ kind }) => kind === "count");
  return (count && /^\S+\s+\p{L}+/u.exec(text.slice(count.from))?.[0]) ?? "";
}

/** What a ton of gravel costs says nothing about a cubic metre. */
const priceOf = (c: Pick<CatalogItem, "unit" | "price"> | null, unit: string) =>
  c && standardUnit(c.unit || unit) === standardUnit(unit) ? c.price || 0 : null;

export const libraryName = ({ de, fr }: LibraryEntry, lang: DocLang) => (lang === "fr" ? fr : de);

// ---- Correcting ----

const LUMP = "pauschal";
const isCount = (unit: string) => COUNTED.has(standardUnit(unit));

/** Gives a position another service. What the customer wrote or the user typed stays. */
export function choose(data: FirmData, position: Position, choice: Choice, lang: DocLang): void {
  const c = ("c" in choice && byId(data.catalog, choice.c)) || null;
  const lib = "lib" in choice ? serviceNamed(choice.lib) : null;
  const name = c?.name ?? (lib ? libraryName(lib, lang) : position.text);
  Object.assign(position, { c, lib, useLib: lib !== null, name, isUnsure: false });
  const unit = c?.unit || lib?.unit || position.unit;
  if (!position.unitGiven) {
    // Neither one lump sum nor three doors say anything about square metres.
    if (position.qty === 1 && [position.unit, unit].includes(LUMP)) position.noQty = unit !== LUMP;
    else if (isCount(position.unit) && !isCount(unit)) position.noQty = true;
    position.unit = unit;
  }
  if (!position.own) position.price = priceOf(c, position.unit);
}

/** For a customer whose documents are in another language. */
export function nameIn(lang: DocLang, positions: readonly Position[]): void {
  for (const position of positions) {
    if (position.useLib && position.lib) position.name = libraryName(position.lib, lang);
  }
}

// ---- The document ----

/** The sender as a new customer would be called; nothing when the message tells neither name nor address. */
export function senderName(contact: Contact): string {
  const { company, salutation, firstName, lastName, email } = contact;
  return company || joined(" ", salutation, firstName, lastName) || email || "";
}

export function addSender(data: FirmData, contact: Contact): Customer {
  const { company = "", firstName = "", email = "" } = contact;
  const lastName = contact.lastName ?? (company || firstName ? "" : (email.split("@")[0] ?? ""));
  const type = company ? "firma" : "privat";
  // Half of those who sign without a title are no "Herr".
  const salutation = contact.salutation ?? (firstName ? "" : "Herr");
  return addCustomer(data, { ...newCustomer(), ...contact, type, salutation, lastName });
}

interface Order {
  type: DocType;
  customer: Customer;
  /** What is off or has no quantity is left out. */
  items: readonly Position[];
  message: string;
  /** The name of the user. */
  by: string;
}

export const isTaken = ({ on, qty }: Position) => on && qty !== 0;

/** Writes the draft into the firm's documents. */
export function draft(data: FirmData, { type, customer, items, message, by }: Order): Doc {
  const taken = items.filter(isTaken);
  const doc = newDoc(data, type, { customerId: customer.id });
  doc.items = taken.map((position) => itemOf(data, position, doc.lang));
  // The questions call them what the document does.
  const named = taken.map((position, at) => ({ ...position, name: doc.items[at]?.name ?? "" }));
  doc.notes = notesOf(named, message);
  doc.cust = clone(customer);
  addHistory(doc, "created", by, "Ruvo");
  data.docs.push(doc);
  return doc;
}

const NAME_LENGTH = 200;

function itemOf(data: FirmData, position: Position, lang: DocLang): Item {
  const { c, lib, useLib, unit, qty, price, size } = position;
  // The service may have been changed while the dialog was open.
  const service = c && inLang(byId(data.catalog, c.id) ?? c, lang);
  const item = newItem(data, "item", service);
  if (!service) {
    item.name = (useLib && lib ? libraryName(lib, lang) : position.name).slice(0, NAME_LENGTH);
  }
  if (size && unit === LUMP && (service || useLib)) item.name = joined(", ", item.name, size);
  return asPrinted({
    ...item,
    unit: unit || item.unit,
    // A minus sign would take the work off the sum.
    qty: qty > 0 ? qty : 1,
    // Who left it empty in the dialog sees the same in the offer.
    price: price ?? 0,
  });
}

const MESSAGE_LENGTH = 4000;

function notesOf(positions: readonly Position[], message: string): string {
  const ask = (
    question: string,
    of: (position: Position) => boolean,
    said = ({ name }: Position) => name,
  ) => positions.filter(of).map((position) => `- ${translate(question, { x: said(position) })}`);
  const questions = [
    ...ask(
      "Leistung für „{x}“?",
      ({ isUnsure }) => isUnsure,
      ({ text }) => text,
    ),
    ...ask("Auch gewünscht: „{x}“?", (position) => unsaid(position) !== "", unsaid),
    ...ask("Menge für „{x}“?", ({ noQty }) => noQty),
    ...ask("Preis für „{x}“?", ({ price }) => !price),
  ];
  const opening = "Entwurf von Ruvo aus einer Nachricht ({d}). Bitte prüfen.";
  return [
    translate(opening, { d: fmtDate(todayISO()) }),
    ...(questions.length > 0 ? [translate("Zu klären:"), ...questions] : []),
    "---",
    ...(message.trim() ? [message.slice(0, MESSAGE_LENGTH)] : []),
  ].join("\n");
}
