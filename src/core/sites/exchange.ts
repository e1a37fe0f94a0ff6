// Appointments on their way to other calendar programs and back.

import { fr, sq, translate } from "../base/i18n.ts";
import { byId } from "../base/records.ts";
import { joined } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { custName } from "../sales/customer.ts";
import { empName } from "../staff/employee.ts";
import { type CalendarEvent, EVENT_KINDS, newEvent } from "./event.ts";
import type { IcsEntry, Occurrence } from "./ics/index.ts";

const DOMAIN = "@pelmor";

/** The reader gives a number to what has no name of its own; the next file uses the same numbers for others. */
const isNameless = (uid: string) => /^import-\d+(#|$)/.test(uid);

const ownUid = ({ id }: Pick<CalendarEvent, "id">) => id + DOMAIN;

/** A later import of the same file brings it up to date. */
export function isFromFile({ uid }: Pick<CalendarEvent, "uid">): boolean {
  return Boolean(uid) && !uid.endsWith(DOMAIN);
}

type Books = Pick<FirmData, "sites" | "customers" | "employees">;

// ---- Out ----

export function toIcs(event: CalendarEvent, data: Books): IcsEntry {
  const { uid, title, date, endDate, allDay, from, to, place, notes, kind } = event;
  const facts = factsOf(event, data).map(([word, fact]) => `${translate(word)}: ${fact}`);
  return {
    uid: uid && !isNameless(uid) ? uid : ownUid(event),
    title,
    date,
    endDate,
    from: allDay ? "" : from,
    to: allDay ? "" : to,
    allDay: allDay || !from,
    location: place,
    description: joined("\n", ...facts, notes),
    categories: translate(EVENT_KINDS[kind]?.label ?? EVENT_KINDS.intern.label),
    updatedAt: event.updatedAt ?? event.createdAt,
  };
}

/** What another program has no field for stands above the notes. */
function factsOf(event: CalendarEvent, data: Books): [word: string, fact: string][] {
  const site = byId(data.sites, event.siteId);
  const customer = byId(data.customers, event.customerId);
  const names = event.empIds.flatMap((id) => byId(data.employees, id) ?? []).map(empName);
  const facts: [string, string][] = [
    ["Baustelle", site ? joined(" ", site.number, site.name) : ""],
    ["Kunde", customer ? joined(", ", custName(customer), customer.phone || customer.mobile) : ""],
    ["Mitarbeiter", names.join(", ")],
  ];
  return facts.filter(([, fact]) => fact);
}

// ---- In ----

/** Finds the appointment that came in before, or that this firm wrote itself. */
export function matcher(events: readonly CalendarEvent[]): Matcher {
  const known = new Map<string, CalendarEvent>();
  const add = (event: CalendarEvent) => {
    for (const key of [event.uid && keyOf(event.uid, event), ownUid(event)]) {
      if (key && !known.has(key)) known.set(key, event);
    }
  };
  events.forEach(add);
  return { add, find: (item) => known.get(keyOf(item.uid, item)) };
}

interface Matcher {
  add(event: CalendarEvent): void;
  find(item: Occurrence): CalendarEvent | undefined;
}

function keyOf(uid: string, { date, title }: Pick<CalendarEvent, "date" | "title">): string {
  return isNameless(uid) ? [uid, date, title].join("\n") : uid;
}

export interface Assignment {
  kind: CalendarEvent["kind"];
  siteId: string;
  empId: string;
}

/** Whether the file was written by this program. */
export function isOwnFile(text: string): boolean {
  return /^PRODID:-\/\/Pelmor\/\//m.test(text);
}

export function takeIn(
  items: readonly Occurrence[],
  { kind, siteId, empId }: Assignment,
  data: Books & Pick<FirmData, "events">,
  isOwn = false,
): { added: number; updated: number } {
  const { add, find } = matcher(data.events);
  const customerId = byId(data.sites, siteId)?.customerId ?? "";
  let updated = 0;
  for (const item of items) {
    const { title, date, endDate, from, to, allDay, location: place, notes } = item;
    const fields = { title, date, endDate, from, to, allDay, place, updatedAt: Date.now() };
    const event = find(item);
    if (event) {
      const isOurs = isOwn || item.uid === ownUid(event);
      Object.assign(event, fields, { notes: withoutFacts(notes, event, data, isOurs) });
      if (empId && !event.empIds.includes(empId)) event.empIds.push(empId);
      if (siteId) event.siteId = siteId;
      updated++;
    } else {
      const empIds = empId ? [empId] : [];
      const own = { uid: item.uid, notes, kind, siteId, customerId, empIds };
      const made: CalendarEvent = { ...newEvent(), ...fields, ...own };
      data.events.push(made);
      add(made);
    }
  }
  return { added: items.length - updated, updated };
}

/**
 * The lines that went out above the notes would otherwise grow with every journey. In the file of another program they
 * count only as they were written here: it may have lines of its own that begin alike.
 */
function withoutFacts(notes: string, event: CalendarEvent, data: Books, isOurs: boolean): string {
  const lines = notes.split("\n");
  const facts = new Map(factsOf(event, data));
  // Who or what was named may have been deleted since.
  const named = [
    ["Baustelle", event.siteId],
    ["Kunde", event.customerId],
    ["Mitarbeiter", event.empIds.length],
  ] as const;
  for (const [word] of named.filter(([, isNamed]) => isNamed)) {
    // However it begins, this is what somebody typed.
    if (lines.join("\n") === event.notes) break;
    const isFact = [word, sq.get(word) ?? word, fr.get(word) ?? word].some((word) =>
      isOurs ? lines[0]?.startsWith(`${word}: `) : lines[0] === `${word}: ${facts.get(word)}`,
    );
    if (isFact) lines.shift();
  }
  return lines.join("\n");
}
