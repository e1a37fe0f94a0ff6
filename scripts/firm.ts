// A firm of real size, the same on every run: for benchmarks and for tests that need much data.

import { addDays, type ISODate, pad, parseISO } from "../src/core/base/dates.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import { newCustomer, newEmployee, newSite } from "../src/core/data/index.ts";
import { totals } from "../src/core/documents/calc.ts";
import type { Doc, Item, ItemType } from "../src/core/documents/doc.ts";
import { sealAll } from "../src/core/documents/gobd.ts";
import type { Customer } from "../src/core/sales/customer.ts";
import type { Site } from "../src/core/sites/site.ts";
import type { TimeGrid } from "../src/core/sites/time.ts";
import type { Employee } from "../src/core/staff/employee.ts";

export interface FirmSize {
  docs: number;
  items: number;
  customers: number;
  sites: number;
  employees: number;
  /** Months of hours, up to the last one. */
  months: number;
}

export const REAL_SIZE: FirmSize = {
  docs: 5000,
  items: 15,
  customers: 3000,
  sites: 300,
  employees: 25,
  months: 36,
};

/**
 * Both days are included: 36 months back from June 2026 end in July 2023, so a change to one day
 * needs the other and REAL_SIZE.months to follow.
 */
const LAST_DAY = "2026-06-30";
const FIRST_DAY = "2023-07-01";

const FIRST_NAMES =
  "Anna Bernd Claudia Dieter Elif Frank Gülcan Heinz Ilse Jörg Käthe Luan Marie Nils Olga";
const LAST_NAMES =
  "Schäfer Krüger Müller Weiß Berisha Öztürk Schön Lefèvre Baumann Groß Jäger Hoxha Böhm";
const STREETS =
  "Lindenstraße Gartenweg Am Mühlbach Schulgasse Bahnhofstraße Höhenweg Rosenallee".split(" ");
const CITIES: readonly (readonly [zip: string, city: string])[] = [
  ["50667", "Köln"],
  ["79098", "Freiburg im Breisgau"],
  ["80331", "München"],
  ["04109", "Leipzig"],
  ["24103", "Kiel"],
];
const WORKS: readonly (readonly [name: string, unit: string, price: number, type: ItemType])[] = [
  ["Rasen mähen und Kanten stechen", "m²", 0.85, "arbeit"],
  ["Hecke schneiden, beidseitig", "lfm", 6.4, "arbeit"],
  ["Betonpflaster verlegen, 20 × 10 × 8 cm", "m²", 48.5, "arbeit"],
  ["Minibagger 2,5 t mit Fahrer", "Std", 92, "maschine"],
  ["Schotter 0/32, geliefert", "t", 31.9, "material"],
  ["Grünschnitt abfahren und entsorgen", "m³", 38, "sonstiges"],
  ["Mutterboden andecken, 20 cm", "m²", 9.75, "arbeit"],
  ["Rollrasen, Spielrasen", "m²", 7.2, "material"],
];
const DETAILS = [
  "",
  "Einschließlich Anfahrt und Abtransport des Schnittguts.",
  "Nach Aufmaß auf der Baustelle; Material bauseits gelagert.",
  "Fläche vorher abziehen und verdichten. Fugen mit Brechsand 0/2 einkehren und einschlämmen.",
];

/** Fills an empty firm. The same size and seed always give the same data. */
export function fillFirm(data: FirmData, size: FirmSize = REAL_SIZE, seed = 1): FirmData {
  // One generator serves all records, and its state moves on with each draw. The order of the
  // calls below is therefore part of the result: one more draw in customer() changes the sites,
  // documents and hours that follow.
  const any = random(seed);
  const employees = list(size.employees, (i) => employee(any, i));
  const customers = list(size.customers, (i) => customer(any, i));
  // Sites and documents need at least one customer: from an empty list pick() gives undefined, and
  // reading the owner's fields then throws.
  const sites = list(size.sites, (i) => site(any, i, any.pick(customers)));
  const docs = list(size.docs, (i) => {
    // Days never go back as i grows, so numbers and dates rise together. Of 5000 documents, number
    // 2500 lies 547 days after the first day, and the last one 1094 days, on 2026-06-29.
    const day = addDays(FIRST_DAY, Math.floor((i / size.docs) * 1095));
    const doc = document(any, i, day, any.pick(customers), size.items);
    // Every fourth belongs to a site.
    const site = i % 4 === 0 && sites[(i / 4) % sites.length];
    // With 300 sites, document 4 gets site 1, and document 1200 starts again at site 0. Without
    // sites the index is NaN, the lookup gives undefined and the document stays without a siteId.
    return site ? { ...doc, siteId: site.id } : doc;
  });
  data.employees = employees;
  data.customers = customers;
  data.sites = sites;
  data.docs = docs;
  data.time = hours(any, size.months, employees, sites);
  // Comes last because it is handed nothing but the firm, whose lists must be in place by then.
  sealAll(data);
  return data;
}

// ---- Chance ----

interface Random {
  /**
   * From 0 up to, but not including, 1.
   */
  (): number;
  /**
   * A whole number from 0 to end - 1.
   */
  below(end: number): number;
  /**
   * An empty list gives undefined, though the type doesn't say so.
   */
  pick<T>(values: readonly T[]): T;
  id(): string;
}

/** The generator "mulberry32". */
function random(seed: number): Random {
  let state = seed;
  const next = () => {
    // The `| 0` wraps the sum to 32 bits; without it the state would grow past what a number holds
    // exactly.
    state = (state + 0x6d2b79f5) | 0;
    let bits = Math.imul(state ^ (state >>> 15), 1 | state);
    bits = (bits + Math.imul(bits ^ (bits >>> 7), 61 | bits)) ^ bits;
    // `>>> 0` takes the sign away before the division, or half of the results would be negative.
    return ((bits ^ (bits >>> 14)) >>> 0) / 2 ** 32;
  };
  const below = (end: number) => Math.floor(next() * end);
  // The helpers hang on the generator function itself, so `any()` and `any.pick()` draw from the
  // same state.
  return Object.assign(next, {
    below,
    pick: <T>(values: readonly T[]) => values[below(values.length)] as T,
    id() {
      // Four draws of 32 bits give 32 hex digits. Small values are padded, 255 to 000000ff, so
      // that the cuts below stay in place.
      const hex = list(4, () =>
        below(2 ** 32)
          .toString(16)
          .padStart(8, "0"),
      ).join("");
      // The shape of a random UUID: digits 12 and 16 give way to the fixed version 4 and variant
      // a.
      return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20)}`;
    },
  });
}

/**
 * Calls `make` in rising order of the index, which the repeatable draws rely on.
 */
function list<T>(length: number, make: (index: number) => T): T[] {
  return Array.from({ length }, (_, index) => make(index));
}

function at(day: ISODate): number {
  return parseISO(day).getTime() + 9 * 3_600_000;
}

// ---- Records ----

function person(any: Random) {
  // Zip and city are drawn as a pair, so they match. The draws run in the order in which the
  // fields stand.
  const [zip, city] = any.pick(CITIES);
  return {
    firstName: any.pick(FIRST_NAMES.split(" ")),
    lastName: any.pick(LAST_NAMES.split(" ")),
    street: `${any.pick(STREETS)} ${1 + any.below(120)}`,
    zip,
    city,
    phone: `0221 ${100_000 + any.below(900_000)}`,
  };
}

function customer(any: Random, index: number): Customer {
  // Drawn first because the company's name is made of the last name. In the result the defaults of
  // newCustomer() come first, so that the fields from the seed replace them.
  const self = person(any);
  const isFirm = any() < 0.3;
  return {
    ...newCustomer(),
    id: any.id(),
    number: `K-${1001 + index}`,
    type: isFirm ? "firma" : "privat",
    ...self,
    company: isFirm ? `${self.lastName} Hausverwaltung GmbH` : "",
    email: `kunde${index}@example.org`,
    notes: any() < 0.2 ? "Schlüssel beim Nachbarn; Hund im Garten." : "",
    createdAt: at(FIRST_DAY),
  };
}

/**
 * Birth years run from 1960 to 2004, hourly rates from 15 to 26, children from 0 to 2. Index 0
 * becomes MA-001.
 */
function employee(any: Random, index: number): Employee {
  return {
    ...newEmployee(),
    id: any.id(),
    number: `MA-${String(index + 1).padStart(3, "0")}`,
    ...person(any),
    birthDate: `${1960 + any.below(45)}-05-14`,
    job: "Gärtner",
    startDate: FIRST_DAY,
    hourlyRate: 15 + any.below(12),
    children: any.below(3),
    createdAt: at(FIRST_DAY),
  };
}

function site(any: Random, index: number, owner: Customer): Site {
  // At most 999 days in, 2026-03-26. With 20 to 79 days of work the latest end is 2026-06-13,
  // still before LAST_DAY.
  const start = addDays(FIRST_DAY, any.below(1000));
  return {
    ...newSite(),
    id: any.id(),
    number: `BS-${String(index + 1).padStart(4, "0")}`,
    name: `Außenanlage ${owner.lastName}`,
    customerId: owner.id,
    street: owner.street,
    zip: owner.zip,
    city: owner.city,
    status: any.pick(["geplant", "aktiv", "fertig"]),
    start,
    end: addDays(start, 20 + any.below(60)),
    createdAt: at(start),
  };
}

function item(any: Random): Item {
  // Name, unit, price and type come from one row and fit together. The quantity moves in quarters
  // from 1 to 100.75.
  const [name, unit, price, type] = any.pick(WORKS);
  return {
    id: any.id(),
    kind: "item",
    name,
    desc: any.pick(DETAILS),
    qty: 1 + any.below(400) / 4,
    unit,
    price,
    vat: 19,
    type,
    discount: 0,
    optional: false,
  };
}

function document(any: Random, index: number, day: ISODate, cust: Customer, items: number): Doc {
  // Of five documents in a row the first three are invoices and the other two are offers.
  const isInvoice = index % 5 < 3;
  const isDraft = any() < 0.02;
  // Both kinds share one count that doesn't restart with the year: index 0 gives RE-2023-0001,
  // index 3 gives AN-2023-0004. A draft leaves its number empty, and no other document gets it.
  const number = `${isInvoice ? "RE" : "AN"}-${day.slice(0, 4)}-${String(index + 1).padStart(4, "0")}`;
  // The customer is copied deeply, so a later change to the record doesn't reach the document.
  // `satisfies` checks the fields but keeps their exact types, which the spreads below need to
  // make a whole Doc.
  const shared = {
    id: any.id(),
    createdAt: at(day),
    updatedAt: at(day),
    number: isDraft ? "" : number,
    customerId: cust.id,
    cust: structuredClone(cust),
    date: day,
    subject: `Gartenarbeiten ${cust.city}, ${cust.street}`,
    reference: "",
    notes: "",
    items: list(items, () => item(any)),
    discount: { type: "percent", value: 0 },
    taxMode: "standard",
    reminders: [],
    history: [{ at: at(day), ev: "created", by: "Anna Schäfer", info: "" }],
    addrSide: "left",
    lang: "de",
    intro: "vielen Dank für Ihren Auftrag. Wir berechnen Ihnen die folgenden Leistungen:",
    outro: "Mit freundlichen Grüßen",
  } satisfies Partial<Doc>;
  if (!isInvoice) {
    const status = isDraft ? "entwurf" : any.pick(["offen", "angenommen", "abgelehnt"] as const);
    return { ...shared, type: "angebot", status, validUntil: addDays(day, 30), payments: [] };
  }
  const invoice: Doc = {
    ...shared,
    type: "rechnung",
    status: isDraft ? "entwurf" : "offen",
    payDays: 14,
    dueDate: addDays(day, 14),
    serviceMode: "date",
    serviceDate: day,
    serviceFrom: "",
    serviceTo: "",
    payments: [],
  };
  // For a draft the chance isn't even drawn. Of the other invoices about nine in ten are paid.
  if (!isDraft && any() < 0.9) {
    const payment = { id: any.id(), date: addDays(day, 9), method: "Überweisung" };
    // The total is taken while the list of payments is still empty, and the payment covers all of
    // it, five days before it is due.
    invoice.payments.push({ ...payment, amount: totals(invoice).gross });
  }
  return invoice;
}

function hours(any: Random, months: number, staff: Employee[], sites: Site[]): TimeGrid {
  const grid: TimeGrid = {};
  const last = parseISO(LAST_DAY);
  for (let back = 0; back < months; back++) {
    // Date carries months below zero into the year before: June is month 5, so six back is month
    // -1, December 2025.
    const first = new Date(last.getFullYear(), last.getMonth() - back, 1);
    const month = `${first.getFullYear()}-${pad(first.getMonth() + 1)}`;
    // Day 0 of the next month is the last day of this one, which gives 30 for June and minds leap
    // years.
    const days = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
    grid[month] = Object.fromEntries(
      staff.map(({ id }) => [id, workdays(any, first, days, sites)]),
    );
  }
  return grid;
}

function workdays(any: Random, first: Date, days: number, sites: Site[]): TimeGrid[string][string] {
  const cells: TimeGrid[string][string] = {};
  for (let day = 1; day <= days; day++) {
    // Counts on from the weekday of the first, 0 being Sunday. June 2026 starts on a Monday, 1, so
    // day 6 gives (1 + 6 - 1) % 7 = 6, a Saturday.
    const weekday = (first.getDay() + day - 1) % 7;
    // Weekends get no key at all and use up no draw.
    if (weekday === 0 || weekday === 6) continue;
    const absent = any() < 0.08;
    // A cell holds either a letter for the absence or a list of work entries. In a firm without
    // sites the entry's site is "".
    cells[day] = absent
      ? any.pick(["U", "K"])
      : [{ site: any.pick(sites)?.id ?? "", from: "07:00", to: "16:00", pause: 45, note: "" }];
  }
  return cells;
}
