// Offers that wait for an answer: two weeks after the last contact somebody should ask.

import { daysBetween, type ISODate, toISO } from "../base/dates.ts";
import type { FirmData } from "../data/firm.ts";
import { status } from "../data/index.ts";
import type { Doc, DocStatus } from "../documents/doc.ts";

const FOLLOW_DAYS = 14;
/** An offer that ran out longer ago is given up. */
const GIVEN_UP_AFTER = 60;

export interface FollowUp {
  doc: Doc;
  status: DocStatus;
  /** Since the last contact. */
  days: number;
}

/** The longest without contact first. */
export function followUps({ docs }: Pick<FirmData, "docs">, today: ISODate): FollowUp[] {
  return docs
    .filter(({ type, number }) => type === "angebot" && number)
    .map((doc) => ({ doc, status: status(doc, today) }))
    .filter(({ doc, status }) => isWaiting(doc, status, today))
    .map((offer) => ({ ...offer, days: daysBetween(lastContact(offer.doc), today) }))
    .filter(({ days }) => days >= FOLLOW_DAYS)
    .sort((a, b) => b.days - a.days);
}

function isWaiting({ validUntil }: Doc, status: DocStatus, today: ISODate): boolean {
  if (status !== "abgelaufen") return status === "offen";
  return daysBetween(validUntil ?? today, today) <= GIVEN_UP_AFTER;
}

function lastContact({ date, online, history }: Doc): ISODate {
  const contacts = history.filter(({ ev }) => ev === "email" || ev === "followup");
  const times = [...contacts.map(({ at }) => at), ...(online?.sentAt ? [online.sentAt] : [])];
  return times.reduce((last, time) => {
    const day = toISO(new Date(time));
    return day > last ? day : last;
  }, date);
}
