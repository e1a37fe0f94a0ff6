// Complete, valid records for tests: each function takes the fields that matter and fills in the rest.

import { type CountryCode, toCents } from "../base/money.ts";
import { type Bill, blank, fromGross } from "../bills/bill.ts";
import { applyCountry, emptyData } from "../data/index.ts";
import type { Settings } from "../data/settings.ts";
import { newVehicle, type Vehicle } from "../fleet/vehicle.ts";
import type { Customer } from "../sales/customer.ts";
import { newSite, type Site } from "../sites/site.ts";
import { type Employee, newEmployee } from "../staff/employee.ts";
import type { Deduction, Doc, Item, Payment, VatGroup } from "./doc.ts";

/**
 * One counter serves all kinds and is never reset: an item and then a customer get item-1 and
 * customer-2. Which number a record gets depends on what was built before it, so tests should
 * compare ids, not spell them out.
 */
let ids = 0;
const nextId = (kind: string) => `${kind}-${++ids}`;

/**
 * The given fields are spread last and win over the defaults, the id included. A field passed as
 * undefined also replaces its default.
 */
export function item(fields: Partial<Item> = {}): Item {
  return {
    id: nextId("item"),
    kind: "item",
    name: "Hecke schneiden",
    desc: "Beidseitig, Schnittgut zusammengekehrt",
    qty: 1,
    unit: "Std",
    price: 48,
    vat: 19,
    type: "arbeit",
    discount: 0,
    optional: false,
    ...fields,
  };
}

/** One hour, or whatever the unit is, at this price. */
export function work(price: number, fields: Partial<Item> = {}): Item {
  // A price within fields would win over the first argument, because it is spread after it.
  return item({ price, ...fields });
}

/**
 * Quantity, unit and VAT rate keep the defaults of a normal position; the kind is what sets a
 * title apart.
 */
export function title(name: string): Item {
  return item({ kind: "title", name, desc: "", price: 0 });
}

/** A payment in currency units. */
export function paid(amount: number, fields: Partial<Payment> = {}): Payment {
  // Only the first argument goes through toCents. An amount within fields replaces the result as
  // it is, so it must already be in the unit of the record.
  return {
    id: nextId("payment"),
    date: "2026-04-02",
    amount: toCents(amount),
    method: "Überweisung",
    ...fields,
  };
}

/** An issued down-payment invoice as the final invoice deducts it. */
export function deduction(groups: VatGroup[], fields: Partial<Deduction> = {}): Deduction {
  // The groups have no default and are kept as the array that was passed, not as a copy.
  return {
    id: nextId("deduction"),
    number: "RE-2026-0031",
    date: "2026-02-20",
    label: "Abschlagsrechnung",
    groups,
    ...fields,
  };
}

export function customer(fields: Partial<Customer> = {}): Customer {
  // The creation time is given in UTC, so it is the same moment in every time zone.
  return {
    id: nextId("customer"),
    number: "K-1001",
    type: "privat",
    salutation: "Frau",
    title: "",
    firstName: "Miriam",
    lastName: "Baum",
    company: "",
    street: "Lindenweg 4",
    addressExtra: "",
    zip: "79098",
    city: "Freiburg",
    country: "Deutschland",
    email: "miriam.baum@example.com",
    phone: "0761 555 0142",
    mobile: "",
    vatId: "",
    leitwegId: "",
    notes: "",
    lang: "",
    createdAt: Date.UTC(2026, 0, 5, 9),
    ...fields,
  };
}

export function site(fields: Partial<Site> = {}): Site {
  // The blank site comes first, so that the values below replace its own and a field added to
  // newSite later needs no change here.
  return {
    ...newSite(),
    id: nextId("site"),
    number: "BS-1001",
    name: "Garten Baum",
    street: "Lindenweg 4",
    zip: "79098",
    city: "Freiburg",
    status: "aktiv",
    ...fields,
  };
}

export function employee(fields: Partial<Employee> = {}): Employee {
  return {
    ...newEmployee(null),
    id: nextId("employee"),
    number: "M-1001",
    firstName: "Nils",
    lastName: "Ohm",
    ...fields,
  };
}

export function vehicle(fields: Partial<Vehicle> = {}): Vehicle {
  return { ...newVehicle(), id: nextId("vehicle"), name: "Transporter 1", ...fields };
}

/**
 * Through letter the status is “offen”, so this is an issued invoice unless a draft is asked for.
 * The due date is 14 March plus 14 days, but written out: whoever passes another date or payDays
 * has to pass dueDate as well.
 */
export function invoice(fields: Partial<Doc> = {}): Doc {
  return letter({
    type: "rechnung",
    number: "RE-2026-0042",
    date: "2026-03-14",
    intro: "vielen Dank für Ihren Auftrag. Für die ausgeführten Arbeiten berechnen wir Ihnen:",
    outro: "Wir bedanken uns für die gute Zusammenarbeit.",
    payDays: 14,
    dueDate: "2026-03-28",
    serviceMode: "date",
    serviceDate: "2026-03-12",
    serviceFrom: "",
    serviceTo: "",
    ...fields,
  });
}

/**
 * The offer is valid for 30 days, from 2 March to 1 April. The last day is a fixed text and
 * doesn't follow another date.
 */
export function offer(fields: Partial<Doc> = {}): Doc {
  return letter({
    type: "angebot",
    number: "AN-2026-0017",
    date: "2026-03-02",
    validUntil: "2026-04-01",
    intro: "vielen Dank für Ihre Anfrage. Gerne unterbreiten wir Ihnen folgendes Angebot:",
    outro: "Wir würden uns freuen, den Auftrag für Sie ausführen zu dürfen.",
    ...fields,
  });
}

/**
 * The required fields are those that letter has no default for; invoice and offer supply them.
 */
type Letter = Partial<Doc> & Pick<Doc, "type" | "number" | "date" | "intro" | "outro">;

function letter(fields: Letter): Doc {
  // Leaving the customer out gives a new one, while null stays null and makes a document without a
  // customer.
  const cust = fields.cust === undefined ? customer() : fields.cust;
  // customerId comes from the customer, so offer({ cust: anna }) refers to her id; an explicit
  // customerId replaces it in the spread. cust follows after the spread, since a passed undefined
  // would otherwise erase the customer just made.
  return {
    id: nextId("doc"),
    createdAt: Date.UTC(2026, 2, 14, 9),
    updatedAt: Date.UTC(2026, 2, 14, 9),
    status: "offen",
    customerId: cust?.id ?? null,
    subject: "Gartenpflege im Frühjahr",
    reference: "",
    notes: "",
    items: [work(500)],
    discount: { type: "percent", value: 0 },
    taxMode: "standard",
    payments: [],
    reminders: [],
    history: [],
    addrSide: "left",
    lang: "de",
    ...fields,
    cust,
  };
}

/** A supplier's bill of 119.00, or of the gross amount that is given. */
export function bill(fields: Partial<Bill> = {}): Bill {
  // Both values are read before the spread because the other amounts are derived from them. The
  // gross amount is in cents: 11900 at 19 % contains 1900 of VAT. Amounts given in fields still
  // win over the derived ones.
  const { gross = 11900, rate = 19 } = fields;
  return {
    ...blank({ today: "2026-03-10", rate }),
    id: nextId("bill"),
    supplier: "Holz Krämer GmbH",
    number: "R-2026-815",
    ...fromGross(gross, rate),
    ...fields,
  };
}

/** The settings of a complete firm; its country becomes the current one. */
export function firm(land: CountryCode = "DE"): Settings {
  const data = emptyData();
  // Runs before the firm's own data is assigned, so that the values below have the last word.
  applyCountry(data, land);
  const { settings } = data;
  // The bank and tax numbers are split off because they belong to other parts of the settings;
  // what remains in place goes to the company as a whole.
  const { iban, taxNo, vatId, ...place } = FIRMS[land];
  Object.assign(settings.company, {
    name: "Grünwerk Gartenbau",
    owner: "Jonas Weiß",
    email: "buero@example.com",
    web: "www.example.com",
    ...place,
  });
  Object.assign(settings.bank, { name: "Volksbank", iban, holder: "Jonas Weiß" });
  Object.assign(settings.tax, { taxNo, vatId });
  if (land === "FR") settings.fr.siret = "123 456 789 00012";
  return settings;
}

/**
 * satisfies demands an entry for each country code, yet keeps the exact keys that firm takes
 * apart. Each entry therefore needs the same keys, with an empty text where a number is missing.
 */
const FIRMS = {
  DE: {
    street: "Mühlenweg 12",
    zip: "79102",
    city: "Freiburg",
    phone: "0761 555 0100",
    iban: "DE89 3704 0044 0532 0130 00",
    taxNo: "06123/45678",
    vatId: "DE123456789",
  },
  CH: {
    street: "Mühleweg 12",
    zip: "3006",
    city: "Bern",
    phone: "031 555 01 00",
    iban: "CH93 0076 2011 6238 5295 7",
    taxNo: "",
    vatId: "CHE-123.456.789",
  },
  FR: {
    street: "12 rue du Moulin",
    zip: "68000",
    city: "Colmar",
    phone: "03 55 50 10 00",
    iban: "FR14 2004 1010 0505 0001 3M02 606",
    taxNo: "",
    vatId: "FR12123456789",
  },
} satisfies Record<CountryCode, object>;
