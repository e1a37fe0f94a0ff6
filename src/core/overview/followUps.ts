// Offers that wait for an answer: two weeks after the last contact somebody should ask.

import { addDays, daysBetween, type ISODate, toISO } from "../base/dates.ts";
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
export function followUps(
  { docs }: { docs: readonly Doc[] },
  today: ISODate,
  least = FOLLOW_DAYS,
): FollowUp[] {
  const givenUp = addDays(today, -GIVEN_UP_AFTER);
  return docs
    .filter(({ type, number, validUntil }) => {
      return type === "angebot" && number && (!validUntil || validUntil >= givenUp);
    })
    .map((doc) => ({ doc, status: status(doc, today) }))
    .filter(({ status }) => status === "offen" || status === "abgelaufen")
    .map((offer) => ({ ...offer, days: daysBetween(lastContact(offer.doc), today) }))
    .filter(({ days }) => days >= least)
    .sort((a, b) => b.days - a.days);
}

function lastContact({ date, online, history }: Doc): ISODate {
  const contacts = history.filter(({ ev }) => ev === "email" || ev === "followup");
  const times = [...contacts.map(({ at }) => at), ...(online?.sentAt ? [online.sentAt] : [])];
  return times.reduce((last, time) => {
    const day = toISO(new Date(time));
    return day > last ? day : last;
  }, date);
}
