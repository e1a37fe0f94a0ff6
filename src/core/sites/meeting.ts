// How site protocols follow one another: what is still open goes on, with the number that it got first.

import { addDays, fmtDate, type ISODate, mondayOf, todayISO } from "../base/dates.ts";
import { fr } from "../base/i18n.ts";
import { byId, clone, uid } from "../base/records.ts";
import { compare, joined } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { DocLang } from "../data/settings.ts";
import { tr } from "../documents/doclang/index.ts";
import type { Phase } from "./phase.ts";
import {
  type Attendee,
  isUsual,
  open,
  type PlanningRow,
  type Protocol,
  type ProtocolPoint,
  type ProtocolStatus,
  REMARK,
  ROLES,
  week,
} from "./protocol.ts";
import type { Site } from "./site.ts";
import { T, label as tradeLabel } from "./trades.ts";

export const POINT_ST: readonly ProtocolStatus[] = [
  "offen",
  "arbeit",
  "pruefen",
  "dringend",
  "stopp",
  "info",
  "erledigt",
];

export const PLAN_ST: readonly ProtocolStatus[] = ["geplant", "arbeit", "erledigt", "stopp"];

/** What people write in place of a date. */
export const DUE = ["sofort", "laufend", "bis auf Weiteres"] as const;

// ---- Order and numbers ----

const numberOf = ({ no }: Protocol) => Number(no) || 0;

/** The newest first. */
export function sorted({ pvs = [] }: Pick<Site, "pvs">): Protocol[] {
  return [...pvs].sort((a, b) => numberOf(b) - numberOf(a));
}

export function latest(site: Pick<Site, "pvs">): Protocol | null {
  return sorted(site)[0] ?? null;
}

/** Numbers are texts: 1.9 is followed by 1.10. */
export function nextRef({ no, points }: Pick<Protocol, "no" | "points">): string {
  const own = `${no}.`;
  const taken = points
    .filter(({ ref }) => ref?.startsWith(own))
    .map(({ ref }) => Number.parseInt(ref.slice(own.length), 10) || 0);
  return own + (Math.max(0, ...taken) + 1);
}

export function point(protocol: Protocol, fields: Partial<ProtocolPoint> = {}): ProtocolPoint {
  return {
    id: uid(),
    ref: nextRef(protocol),
    group: "",
    text: "",
    resp: "",
    status: "offen",
    due: "",
    from: protocol.no,
    made: { at: Date.now() },
    ...fields,
  };
}

// ---- Schedule ----

/** The year that a week belongs to is that of its Thursday. */
function weekYear(day: ISODate): string {
  return addDays(mondayOf(day), 3).slice(2, 4);
}

export function weeks(start: ISODate, end: ISODate = ""): string {
  if (!start) return "";
  const last = end || start;
  const [a, b] = [week(start), week(last)];
  const [from, to] = [weekYear(start), weekYear(last)];
  if (from !== to) return `KW ${a}/${from} – KW ${b}/${to}`;
  return a === b ? `KW ${a}` : `KW ${a} – KW ${b}`;
}

function tradeName(trade: string, lang: DocLang): string {
  const name = tradeLabel(trade);
  return (lang === "fr" && fr.get(name)) || name;
}

export function planFromSite(
  { plan }: Pick<Site, "plan">,
  { subs }: Pick<FirmData, "subs">,
  date: ISODate,
  lang: DocLang,
): PlanningRow[] {
  return plan
    .filter(({ from }) => from)
    .sort((a, b) => compare(a.from, b.from))
    .map((phase) => {
      const sub = byId(subs, phase.by);
      const work = joined(" ", tradeName(phase.trade, lang), sub && `(${sub.name})`);
      return {
        id: uid(),
        text: joined(" – ", work, phase.note),
        status: stateOn(date, phase),
        due: weeks(phase.from, phase.to),
      };
    });
}

function stateOn(date: ISODate, { from, to }: Phase): ProtocolStatus {
  if (date < from) return "geplant";
  return to && date > to ? "erledigt" : "arbeit";
}

// ---- People ----

/** The firm, the contacts of the site, and the subcontractors that work there. */
export function people(
  { contacts = [], plan }: Pick<Site, "contacts" | "plan">,
  { settings: { company }, subs }: Pick<FirmData, "settings" | "subs">,
  lang: DocLang,
): Attendee[] {
  const person = (fields: Partial<Attendee>): Attendee => ({
    id: uid(),
    role: "",
    firm: "",
    name: "",
    phone: "",
    at: "ja",
    ...fields,
  });
  const hired = new Map(plan.map(({ by, trade }) => [by, trade] as const).reverse());
  const order = [...new Set(plan.map(({ by }) => by))];
  return [
    person({
      role: "Unternehmer",
      firm: company.name,
      name: company.owner,
      phone: company.phone || company.phone2,
    }),
    ...contacts
      .filter(({ name, role }) => name || role)
      .map(({ role, name, phone }) => person({ role, name, phone })),
    ...order.flatMap((id) => {
      const sub = byId(subs, id);
      if (!sub) return [];
      const role = tradeName(sub.trade || hired.get(id) || "", lang);
      const { name: firm, contact: name, phone } = sub;
      return person({ role, firm, name, phone, at: "verteiler" });
    }),
  ];
}

// ---- Language ----

/** Usual functions stay German in the list of people, and papers translate them. Elsewhere they were chosen as text. */
const CHOSEN = [...DUE, ...ROLES];

/** The protocol in another language: what people typed themselves stays. */
export function inLang(protocol: Protocol, lang: DocLang): Protocol {
  const trades = Object.values(T).map(({ label }) => [label, fr.get(label) ?? label] as const);
  const words = new Map(
    [...trades, ...CHOSEN.map((word) => [word, tr(word, "fr")] as const)].map(([german, french]) =>
      lang === "fr" ? [german, french] : [french, german],
    ),
  );
  /** Behind the program's word may stand a name in brackets or a remark. */
  const say = (text: string) => {
    const [word = ""] = /^.+?(?= – | \(|$)/s.exec(text) ?? [];
    return (words.get(word) ?? word) + text.slice(word.length);
  };
  return {
    ...protocol,
    lang,
    // Whoever has written in the field has stored what it showed.
    remarks: protocol.remarks === tr(REMARK, "fr") ? REMARK : protocol.remarks,
    attendees: protocol.attendees.map((person) =>
      isUsual(person.role) ? person : { ...person, role: say(person.role) },
    ),
    planning: protocol.planning.map((row) => ({ ...row, text: say(row.text), due: say(row.due) })),
    points: protocol.points.map((point) => ({
      ...point,
      ...{ group: say(point.group), resp: say(point.resp), due: say(point.due) },
    })),
  };
}

// ---- A new protocol ----

/** Adds the next protocol to the site. */
export function create(
  site: Site,
  data: Pick<FirmData, "settings" | "subs">,
  { by = "", lang: asked = "de" }: { by?: string; lang?: DocLang } = {},
): Protocol {
  const last = latest(site);
  const today = todayISO();
  const lang = last?.lang || asked;
  const again = <Row extends { id: string }>(rows: readonly Row[]) =>
    rows.map((row) => ({ ...clone(row), id: uid() }));
  const protocol: Protocol = {
    id: uid(),
    no: (last ? numberOf(last) : 0) + 1,
    date: today,
    time: "",
    place: last?.place ?? "",
    title: last?.title ?? "",
    subject: last?.subject ?? "",
    phase: last?.phase ?? "",
    lead: last?.lead ?? "",
    author: by || last?.author || "",
    dist: last?.dist ?? "",
    lang,
    attendees: last ? again(last.attendees) : people(site, data, lang),
    photos: [],
    planning: last?.planning.length ? again(last.planning) : planFromSite(site, data, today, lang),
    points: last
      ? again(open(last)).map((carried) => ({ ...carried, from: carried.from || last.no }))
      : [],
    next: "",
    sources: "",
    remarks: last ? last.remarks : REMARK,
    annex: [],
    final: null,
    createdAt: Date.now(),
    by,
  };
  site.pvs = [...(site.pvs ?? []), protocol];
  return protocol;
}

/** Makes points of the site's open tasks, each once. Answers the new ones. */
export function fromTasks(
  protocol: Protocol,
  { tasks = [] }: Pick<Site, "tasks">,
): ProtocolPoint[] {
  const known = new Set(protocol.points.map(({ task }) => task));
  const wanted = tasks.filter(({ id, status }) => status !== "erledigt" && !known.has(id));
  return wanted.map(({ id, title, note, resp, due }) => {
    const text = joined("\n", title, note);
    const added = point(protocol, { text, resp, due: fmtDate(due), task: id });
    protocol.points.push(added);
    return added;
  });
}

/** Whom a point may concern. */
export function groups({ attendees, points }: Pick<Protocol, "attendees" | "points">): string[] {
  const names = attendees.map(({ role, firm, name }) => joined(" – ", role, firm || name));
  return [...new Set([...names, ...points.map(({ group }) => group)])].filter(Boolean);
}
