// New records with their defaults. The caller adds them to the database and saves.

import { addDays, todayISO } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { uid } from "../base/records.ts";
import * as region from "../base/region.ts";
import { texts } from "../documents/doclang/index.ts";
import type { Customer } from "../model/customers.ts";
import type { CatalogItem, Doc, DocType, Item, ItemKind } from "../model/documents.ts";
import type { FirmData } from "../model/firm.ts";
import type { DocLang } from "../model/settings.ts";
import type { CalendarEvent, Site, WorkReport } from "../model/sites.ts";
import type { Employee } from "../model/staff.ts";
import { BRANCHES, branchOf } from "./tables.ts";

/**
 * Returns a draft without a number and does not add it to `data`. The language is settled first,
 * because it picks the opening and closing texts. An "angebot" gets a date until which it is
 * valid; any other type gets a payment term and a service date.
 */
export function newDoc(
  data: FirmData,
  type: DocType,
  { customerId, lang: chosen }: { customerId?: string | null; lang?: DocLang } = {},
): Doc {
  const { settings } = data;
  // An id that matches nobody leaves the customer undefined: the language then comes from the
  // firm, but the id is still stored in the document.
  const customer = data.customers.find(({ id }) => id === customerId);
  // `||` rather than `??`, because a customer without a choice has an empty string here, see
  // `newCustomer`.
  const lang = chosen || customer?.lang || settings.docLang || "de";
  const wording = texts(settings, lang);
  const now = Date.now();
  const today = todayISO();
  const doc: Doc = {
    id: uid(),
    createdAt: now,
    updatedAt: now,
    type,
    number: "",
    status: "entwurf",
    customerId: customerId || null,
    cust: null,
    date: today,
    subject: "",
    reference: "",
    notes: "",
    items: [],
    discount: { type: "percent", value: 0 },
    taxMode: settings.tax.mode || "standard",
    payments: [],
    reminders: [],
    history: [],
    addrSide: settings.design.addrSide === "right" ? "right" : "left",
    lang,
    intro: "",
    outro: "",
  };
  // A term of 0, or one that is no number, becomes 30 days. With 14 days, 2026-03-20 gives
  // 2026-04-03.
  if (type === "angebot") {
    return {
      ...doc,
      validUntil: addDays(today, Number(settings.defaults.validDays) || 30),
      intro: wording.quoteIntro,
      outro: wording.quoteOutro,
    };
  }
  // Worked out once, so that the stored term and the due date agree. 0 becomes 14 here too.
  const payDays = Number(settings.defaults.payDays) || 14;
  return {
    ...doc,
    payDays,
    dueDate: addDays(today, payDays),
    serviceMode: "date",
    serviceDate: today,
    serviceFrom: "",
    serviceTo: "",
    intro: wording.invoiceIntro,
    outro: wording.invoiceOutro,
  };
}

/** A position, as a copy of a service or of another position when one is given. */
export function newItem(
  data: FirmData,
  kind: ItemKind = "item",
  source?: Partial<CatalogItem | Item> | null,
): Item {
  const { defaults, tax } = data.settings;
  // A source's price and rate pass through `??`, so 0 survives, while an empty unit or type gives
  // way to the default. Quantity, discount and the optional mark are not copied, even from another
  // position. The new id keeps the copy apart from its source, and `bkp` appears only when the
  // source has one.
  return {
    id: uid(),
    kind,
    name: source?.name ?? "",
    desc: source?.desc ?? "",
    qty: source || kind === "item" ? 1 : 0,
    unit: source?.unit || defaults.unit || "Std",
    price: source?.price ?? 0,
    vat: source ? (source.vat ?? tax.defaultVat) : Number(tax.defaultVat) || 19,
    type: source?.type || "arbeit",
    discount: 0,
    optional: false,
    ...(source?.bkp && { bkp: source.bkp }),
  };
}

/**
 * The country is the name of the region in force, so the region has to be set before. The empty
 * `lang` leaves the language of new documents to the firm.
 */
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

/**
 * Starts today with an open end. The lists are made anew on each call, so no two sites share one.
 */
export function newSite(): Site {
  return {
    id: uid(),
    number: "",
    name: "",
    customerId: null,
    street: "",
    zip: "",
    city: "",
    status: "geplant",
    start: todayISO(),
    end: "",
    notes: "",
    costs: [],
    plan: [],
    photos: [],
    coverPhoto: "",
    refConsent: false,
    refText: "",
    createdAt: Date.now(),
  };
}

/**
 * No site and no customer are empty strings here, whereas `newSite` and `newDoc` use null for a
 * missing customer. A test for one form only would miss the other.
 */
export function newEvent(): CalendarEvent {
  return {
    id: uid(),
    uid: "",
    title: "",
    kind: "einsatz",
    date: todayISO(),
    endDate: "",
    allDay: false,
    from: "07:00",
    to: "16:00",
    siteId: "",
    customerId: "",
    empIds: [],
    place: "",
    notes: "",
    createdAt: Date.now(),
  };
}

/**
 * Times start empty, unlike those of a new event, while the pause is a number from the start. An
 * unsigned report has null as its signature.
 */
export function newReport(): WorkReport {
  return {
    id: uid(),
    number: "",
    siteId: "",
    customerId: "",
    date: todayISO(),
    from: "",
    to: "",
    pause: 0,
    work: "",
    lines: [],
    notes: "",
    prices: false,
    signature: null,
    createdAt: Date.now(),
  };
}

/**
 * Holds a function and not the data, so that a later change of firm is seen without telling this
 * module again. Until `setOpenFirm` is called it answers null.
 */
let openFirm: () => FirmData | null = () => null;

/** Tells where the database lies that is open at the moment. */
export function setOpenFirm(read: () => FirmData | null): void {
  // There is one reader for the whole program: a new one replaces the one before.
  openFirm = read;
}

/**
 * The default is worked out at each call, and only when the argument is left out or undefined. An
 * explicit null goes to `branchOf` as it is, without a look at the open firm.
 */
export function newEmployee(data: FirmData | null = openFirm()): Employee {
  return {
    id: uid(),
    number: "",
    active: true,
    firstName: "",
    lastName: "",
    birthDate: "",
    street: "",
    zip: "",
    city: "",
    phone: "",
    email: "",
    // Kept in the user's language: it is a text of the record from now on, which he may change.
    job: translate(BRANCHES[branchOf(data)].job),
    startDate: todayISO(),
    endDate: "",
    kind: "regular",
    payType: "hourly",
    hourlyRate: 15,
    monthlySalary: 0,
    dailyHours: 8,
    vacationDays: 24,
    taxClass: 1,
    childAllowance: 0,
    children: 0,
    church: false,
    healthInsurer: "",
    kvZusatz: "",
    rvExempt: false,
    taxId: "",
    svNumber: "",
    iban: "",
    notes: "",
    createdAt: Date.now(),
  };
}
