// What AI assistants on this computer may ask of the program, and its answers out of the firm's data. They come from
// outside: every argument may be missing or of any kind.

import { readNum } from "../base/money.ts";
import { byId, clone, isRecord } from "../base/records.ts";
import { norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { inLang, langOf } from "../data/language.ts";
import type { DocLang } from "../data/settings.ts";
import { addHistory, status } from "../data/status.ts";
import { asPrinted, type Doc, type Item, newDoc, newItem } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";
import { type Customer, custName } from "../sales/customer.ts";
import type { CatalogItem } from "../sales/service.ts";
import { standardUnit } from "./words/units.ts";

export const METHODS = [
  "status",
  "customers.search",
  "catalog.search",
  "documents.list",
  "invoices.open",
  "offers.createDraft",
] as const;

export type Method = (typeof METHODS)[number];

export type Params = Readonly<Record<string, unknown>>;

/** An assistant reads the message; `code` is the status of the answer over HTTP, 400 when absent. */
export class Refusal extends Error {
  readonly code?: number;

  constructor(message: string, code?: number) {
    super(message);
    this.code = code;
  }
}

// ---- Looking up ----

export function findCustomers({ customers }: FirmData, { query, limit }: Params) {
  const textOf = (customer: Customer) => {
    const { number, company, firstName, lastName, city, email } = customer;
    return [number, custName(customer), company, firstName, lastName, city, email];
  };
  // Whoever asks for none gets none; in the other lists 0 stands for their usual length.
  const count = limit === 0 ? 0 : most(limit, 10);
  return search(customers, query, textOf)
    .slice(0, count)
    .map((customer) => ({
      id: customer.id,
      number: customer.number,
      name: custName(customer),
      type: customer.type,
      city: customer.city,
      email: customer.email || "",
    }));
}

export function findServices(data: FirmData, { query, limit }: Params) {
  const textOf = ({ name, desc, cat }: CatalogItem) => [name, desc, cat];
  return services(data, query, textOf)
    .slice(0, most(limit, 15))
    .map((service) => inLang(service, langOf(data, {})))
    .map(({ id, name, desc, unit, price, vat, cat }) => ({
      id,
      name,
      description: desc,
      unit,
      price,
      vat,
      category: cat,
    }));
}

export function listDocs(data: FirmData, { type, status: wanted, limit }: Params) {
  return data.docs
    .filter((doc) => (!type || doc.type === type) && (!wanted || status(doc) === wanted))
    .sort((a, b) => compareText(b.date || "", a.date || ""))
    .slice(0, Math.min(most(limit, 20), 100))
    .map((doc) => outline(data, doc));
}

const OPEN = new Set(["offen", "teilbezahlt", "ueberfaellig"]);

export function openInvoices(data: FirmData) {
  return data.docs
    .filter((doc) => doc.type === "rechnung" && OPEN.has(status(doc)))
    .map((doc) => outline(data, doc));
}

/** A document as assistants see it. */
export function outline({ customers }: FirmData, doc: Doc) {
  const { net, gross, open } = totalsOf(doc);
  const amount = (cents: number) => (cents / 100).toFixed(2);
  return {
    id: doc.id,
    type: doc.type,
    number: doc.number || null,
    status: status(doc),
    date: doc.date,
    customer: custName(doc.cust ?? byId(customers, doc.customerId)),
    subject: doc.subject,
    net: amount(net),
    gross: amount(gross),
    open: amount(Math.max(0, open)),
    dueDate: doc.dueDate || null,
  };
}

/** By their German texts; firms that write French mostly know the French ones only. */
function services(
  data: FirmData,
  query: unknown,
  textOf: (service: CatalogItem) => readonly (string | undefined)[],
): CatalogItem[] {
  const found = (lang: DocLang) =>
    search(data.catalog, query, (service) => textOf(inLang(service, lang)));
  const french = langOf(data, {}) === "fr" ? found("fr") : [];
  return french.length > 0 ? french : found("de");
}

/** Every word must occur; records that begin with the whole query come first. */
function search<R>(
  records: readonly R[],
  query: unknown,
  textOf: (record: R) => readonly (string | undefined)[],
): R[] {
  const sought = norm(query).trim();
  if (!sought) return [...records];
  const words = sought.split(/\s+/);
  const first: R[] = [];
  const others: R[] = [];
  for (const record of records) {
    const text = norm(textOf(record).join(" "));
    if (!words.every((word) => text.includes(word))) continue;
    (text.startsWith(sought) ? first : others).push(record);
  }
  return [...first, ...others];
}

function most(limit: unknown, usual: number): number {
  const count = Number(limit);
  return count >= 1 ? count : usual;
}

const compareText = (a: string, b: string) => (a < b ? -1 : Number(a > b));

// ---- Writing an offer ----

/** Who has written an offer, as its history keeps it. */
export const AGENT = "KI-Assistent";
const MOST_ITEMS = 100;

/** A new offer with the firm's own texts. It is not in the data yet. */
export function draftOffer(data: FirmData, params: Params): Doc {
  const customer =
    data.customers.find(({ id }) => id === params.customerId) ??
    best(data.customers, params.customer, (customer) => [
      customer.number,
      custName(customer),
      customer.company,
      customer.lastName,
    ]);
  if (!customer) {
    throw new Refusal(
      "Kunde nicht gefunden. Bitte zuerst mit customers.search suchen oder den Kunden in Pelmor anlegen.",
    );
  }
  const items = Array.isArray(params.items) ? params.items.slice(0, MOST_ITEMS) : [];
  if (items.length === 0) throw new Refusal("Mindestens eine Position angeben.");

  const doc = newDoc(data, "angebot", { customerId: customer.id });
  doc.subject = line(params.subject, 200);
  doc.notes = text(params.notes, 2000);
  doc.items = items.map((item) => draftItem(data, doc, isRecord(item) ? item : {}));
  doc.cust = clone(customer);
  addHistory(doc, "agent", AGENT);
  return doc;
}

function draftItem(data: FirmData, { lang }: Doc, params: Params): Item {
  const service = params.catalogId
    ? data.catalog.find(({ id }) => id === params.catalogId)
    : serviceNamed(data, params);
  const item = newItem(data, "item", service && inLang(service, lang));
  if (!service) {
    item.name = line(params.name, 200) || "Position";
    item.unit = line(params.unit, 200) || item.unit;
  }
  item.desc = text(params.description, 500) || item.desc;
  item.qty = number(params.quantity) || number(params.qty) || 1;
  item.price = number(params.price) ?? item.price;
  return asPrinted(item);
}

/** Three hours are not three square metres: what is sold by another unit than the given one isn't meant. */
function serviceNamed(data: FirmData, { name, unit }: Params) {
  if (!norm(name).trim()) return;
  const given = line(unit, 200);
  const catalog = data.catalog.filter((own) => !given || measure(own.unit) === measure(given));
  return services({ ...data, catalog }, name, (own) => [own.name])[0];
}

/** One container, trip or lump sum is one piece. */
const measure = (unit: string | null | undefined) => {
  const own = standardUnit(unit);
  return PIECES.has(own) ? "" : norm(own);
};
const PIECES = new Set(["Stk", "pauschal", "Einsatz", "Fahrt", "Sack", "Baum", "Container"]);

/** Nobody is found without a word. */
function best<R>(
  records: readonly R[],
  query: unknown,
  textOf: (record: R) => readonly string[],
): R | undefined {
  return norm(query).trim() ? search(records, query, textOf)[0] : undefined;
}

/** Without characters that no field and no e-invoice takes */
function text(value: unknown, longest: number): string {
  if (typeof value !== "string") return "";
  return value
    .replace(/[^\P{Cc}\n]+/gu, " ")
    .trim()
    .slice(0, longest);
}

/** For fields of one line */
const line = (value: unknown, longest: number) =>
  text(typeof value === "string" && value.replace(/\s+/g, " "), longest);

/** Assistants also write "2.375", "12,5" and "1.200,50". Nothing unless it is a figure. */
function number(value: unknown): number | undefined {
  if (typeof value === "string" && !PROGRAMS.test(value)) return readNum(value);
  const figure = typeof value === "string" ? Number(value) : value;
  return typeof figure === "number" && Math.abs(figure) < MOST ? figure : undefined;
}
/** No sum of such figures can be reckoned to the cent. */
const MOST = 1e9;
const PROGRAMS = /^\s*-?\d+(?:\.\d+)?\s*$/;
