// Dates that follow each other: a later payment term moves the due date, a later invoice the day of the service.

import { addDays, daysBetween, type ISODate } from "../../base/dates.ts";
import type { Doc } from "../doc.ts";

/** The payment terms that can be chosen by name. */
export const PAY_DAYS = [0, 7, 10, 14, 30] as const;

/**
 * `validDays`: how long an offer is valid; null once its last day was set by hand. An emptied date changes nothing,
 * because every document has one.
 */
export function setDate(doc: Doc, date: ISODate, validDays: number | null): Doc {
  if (!date || date === doc.date) return doc;
  const next = { ...doc, date };
  if (doc.type === "angebot") {
    if (doc.validUntil && validDays !== null) next.validUntil = addDays(date, validDays);
  } else if (!doc.isStorno) {
    if (isTerm(doc.payDays)) next.dueDate = addDays(date, doc.payDays);
    const follows = !doc.serviceDate || doc.serviceDate === doc.date;
    if (doc.serviceMode !== "period" && follows) next.serviceDate = date;
  }
  return next;
}

export function setDueDate(doc: Doc, dueDate: ISODate): Doc {
  return { ...doc, dueDate, payDays: dueDate ? daysBetween(doc.date, dueDate) : undefined };
}

export function setPayDays(doc: Doc, payDays: number): Doc {
  return { ...doc, payDays, dueDate: addDays(doc.date, payDays) };
}

export function setServiceMode(doc: Doc, serviceMode: "date" | "period"): Doc {
  const { date, serviceDate, serviceFrom, serviceTo } = doc;
  return serviceMode === "date"
    ? { ...doc, serviceMode, serviceDate: serviceDate || date }
    : {
        ...doc,
        serviceMode,
        serviceFrom: serviceFrom || serviceDate || date,
        serviceTo: serviceTo || date,
      };
}

/** Whether the work would have been finished before it began. */
export function endsEarly({
  serviceMode,
  serviceFrom,
  serviceTo,
}: Pick<Partial<Doc>, "serviceMode" | "serviceFrom" | "serviceTo">): boolean {
  const isWhole = serviceMode === "period" && serviceFrom && serviceTo;
  return Boolean(isWhole && serviceTo < serviceFrom);
}

/** A due date before the invoice's own no longer follows it. */
function isTerm(payDays: unknown): payDays is number {
  return typeof payDays === "number" && payDays >= 0;
}
