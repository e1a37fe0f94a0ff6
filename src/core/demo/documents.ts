// The offers and invoices of the demo firm, written one after the other as they were.

import { addDays } from "../base/dates.ts";
import { cents, toCents } from "../base/money.ts";
import { byId, clone, uid } from "../base/records.ts";
import { inLang, newDoc, newItem, takeNumber } from "../data/index.ts";
import { downPayment, finalInvoice } from "../documents/actions/billing.ts";
import { defaultDeadline, defaultsOf, LEVELS, type Level } from "../documents/actions/reminders.ts";
import type { Doc } from "../documents/doc.ts";
import { assemble } from "../documents/editing/assemble.ts";
import { totalsOf } from "../documents/totals.ts";
import { defaults, laborRate } from "../sites/costing.ts";
import { ago, at, type Book, say } from "./book.ts";
import { JOBS, type Job, type JobKey, PAST, type Work, workOf } from "./jobs.ts";
import { FRENCH_PLACES } from "./world.ts";

/** Something that happened so many days ago. */
type Act = readonly [days: number, run: () => void];

/**
 * Jobs that are named after a place get the customer's street behind the translated name;
 * customers are found by their position in the list, not by id.
 */
export function nameOf(
  book: Book,
  { name, hasStreet, who }: Pick<Job, "name" | "hasStreet" | "who">,
) {
  const text = say(book, name);
  return hasStreet ? `${text} ${book.data.customers[who]?.street}` : text;
}

/** Answers the offers that were made for the jobs. */
export function writeDocuments(book: Book): Map<JobKey, Doc> {
  const offers = new Map<JobKey, Doc>();
  // Nothing is written yet: each past invoice becomes an act that waits for its turn. With days at
  // 30, payingTime gives 7 + 150 % 14 = 17, so the payment dates from 13 days ago.
  const acts: Act[] = PAST.map(([days, who, name, kind, size]) => [
    days,
    () => {
      const invoice = draft(book, "rechnung", who, say(book, name), workOf(kind, size));
      issue(book, invoice, days);
      pay(book, invoice, days - payingTime(days));
    },
  ]);
  for (const [key, job] of Object.entries(JOBS) as [JobKey, Job][]) {
    acts.push(...actsOf(book, job, offers, key));
  }
  // The most days ago come first, so documents take their numbers in the order of their dates, and
  // an offer exists before the invoices that build on it. Acts of the same day keep the order in
  // which they were added: offer, down payment, final invoice.
  acts.sort(([a], [b]) => b - a);
  for (const [, run] of acts) run();
  return offers;
}

/** Between one and three weeks. */
const payingTime = (days: number) => 7 + ((days * 5) % 14);

function actsOf(book: Book, job: Job, offers: Map<JobKey, Doc>, key: JobKey): Act[] {
  const { who, work, offer: offered, down, bill } = job;
  const acts: Act[] = [];
  // Looks for the offer when the act runs, not when it is planned, as the map is still empty then.
  // A job without an offer gets a plain invoice with the same work.
  const fromOffer = (turn: typeof finalInvoice): Doc => {
    const offer = offers.get(key);
    if (!offer) return draft(book, "rechnung", who, nameOf(book, job), work);
    return assemble(
      book.data,
      "rechnung",
      { von: offer.id },
      { bill: (...from) => turn(book.data, ...from) },
    ).doc;
  };
  // Compared with undefined, because 0 is a valid day and means today.
  if (offered !== undefined) {
    acts.push([
      offered,
      () => {
        const offer = draft(book, "angebot", who, nameOf(book, job), work);
        offer.status = job.status ?? "offen";
        issue(book, offer, offered);
        offers.set(key, offer);
      },
    ]);
  }
  if (down) {
    const { days, percent, paid } = down;
    acts.push([
      days,
      () => {
        const plan = { kind: "abschlag", mode: "pct", value: percent, note: "" } as const;
        const invoice = fromOffer((data, doc, offer) => downPayment(data, doc, offer, plan));
        issue(book, invoice, days);
        // Here paid counts days after the invoice, so it is taken off: an invoice from 40 days ago
        // with paid at 10 is settled 30 days ago.
        pay(book, invoice, days - paid);
      },
    ]);
  }
  if (bill) {
    acts.push([
      bill.days,
      () => {
        const invoice = fromOffer(finalInvoice);
        issue(book, invoice, bill.days);
        const offer = offers.get(key);
        if (offer) offer.invoiceId = invoice.id;
        if (bill.paid) pay(book, invoice, bill.days - bill.paid, bill.isHalf ? 0.5 : 1);
        // The reminders, unlike the payment, are given in days before today. Their position sets
        // the level: the first is level 1, the second level 2.
        for (const [i, days] of (bill.reminded ?? []).entries()) {
          remind(book, invoice, days, (i + 1) as Level);
        }
      },
    ]);
  }
  return acts;
}

const CALCULATED = 90;

/** What the jobs of the last months cost the firm, as somebody has looked at them. */
export function calculate({ data, today, land }: Book): void {
  const { docs, customers, settings, calcs } = data;
  const since = addDays(today, -CALCULATED);
  for (const doc of docs) {
    const customer = byId(customers, doc.customerId);
    // Dates in ISO form compare as text in the order of time. Drafts are left out, and so are
    // documents whose customer is no longer found.
    if (doc.date < since || doc.status === "entwurf" || !customer) continue;
    // The parts of an order don't tell what its work costs.
    if (doc.partial || doc.deductions) continue;
    const job = defaults(doc, settings, customer, laborRate(data));
    // A distance of 0 counts as unknown and is looked up by postcode among the French places; if
    // that fails too, it stays 0.
    const km = job.km || (FRENCH_PLACES[customer.zip]?.km ?? 0);
    calcs[doc.id] = { ...job, km, kmAuto: land !== "FR", updatedAt: doc.updatedAt };
  }
}

function draft(book: Book, type: Doc["type"], who: number, subject: string, work: Work): Doc {
  const { data } = book;
  const doc = newDoc(data, type, { customerId: data.customers[who]?.id ?? null });
  doc.subject = subject;
  // Services are found by the exact name in the catalog, and their texts are then taken in the
  // language of the document. The quantity comes last so that it replaces the one of the new item.
  doc.items = work.map(([name, qty]) => {
    const service = data.catalog.find((service) => service.name === name);
    return { ...newItem(data, "item", service && inLang(service, doc.lang)), qty };
  });
  return doc;
}

/** Puts a document into the books, as of that day. */
function issue(book: Book, doc: Doc, days: number): void {
  // The date may lie earlier than asked for, since ago steps back to a working day. Due date,
  // validity, number and history all start from this moved date, so they agree with each other.
  const { data, owner } = book;
  const date = ago(book, days);
  const moment = at(date, "09:00");
  if (doc.type === "rechnung") {
    if (doc.status === "entwurf") doc.status = "offen";
    doc.dueDate = addDays(date, doc.payDays);
    doc.serviceDate = ago(book, days + 2);
  } else {
    doc.validUntil = addDays(date, 30);
  }
  // A draft goes into the books without number and without a copy of the customer. The others keep
  // a clone, so later changes to the customer do not reach a document that has been issued.
  if (doc.status !== "entwurf") {
    doc.number = takeNumber(data, doc.type, date);
    doc.cust = clone(data.customers.find(({ id }) => id === doc.customerId) ?? null);
  }
  Object.assign(doc, { date, createdAt: moment, updatedAt: moment });
  doc.history = [{ at: moment, ev: "created", by: owner, info: "" }];
  data.docs.push(doc);
}

/**
 * Adds a payment of the whole gross amount or of a part of it, 0.5 being half. The status of the
 * invoice is left as it is.
 */
function pay(book: Book, invoice: Doc, days: number, part = 1): void {
  const { gross } = totalsOf(invoice);
  invoice.payments.push({
    id: uid(),
    date: ago(book, days),
    amount: cents(gross * part),
    method: "Überweisung",
    note: "",
  });
}

/**
 * Fee, text and deadline are worked out as of the day of the reminder, not of today. The reminder
 * is also noted in the history, which issue has to have created before.
 */
function remind(book: Book, invoice: Doc, days: number, level: Level): void {
  const date = ago(book, days);
  const { fee, text } = defaultsOf(book.data, invoice, level, date);
  const deadline = defaultDeadline(book.data, invoice, date);
  invoice.reminders.push({ id: uid(), level, date, deadline, fee: toCents(fee), text });
  invoice.history.push({
    at: at(date, "10:30"),
    ev: "reminder",
    by: book.owner,
    info: LEVELS[level].name,
  });
}
