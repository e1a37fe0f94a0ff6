// The sites of the demo firm with everything that belongs to them: hours, costs, plans, tasks, protocols and reports.

import { addDays, type ISODate } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import { newSite, takeNumber } from "../data/index.ts";
import type { Doc } from "../documents/doc.ts";
import { assemble } from "../documents/editing/assemble.ts";
import type { Customer } from "../sales/customer.ts";
import { cellOf, setCell } from "../sites/cells.ts";
import { newEvent } from "../sites/event.ts";
import { lookup } from "../sites/geo.ts";
import { create, point } from "../sites/meeting.ts";
import type { Position } from "../sites/position.ts";
import type { ProtocolStatus } from "../sites/protocol.ts";
import { hash, type Signature, type WorkReport } from "../sites/report.ts";
import { createReport } from "../sites/reporting.ts";
import { address, type Site } from "../sites/site.ts";
import { newTask, type SiteContact, setDone } from "../sites/task.ts";
import { siteEntries, type TimeEntry } from "../sites/time.ts";
import { byText, suggest } from "../sites/trades.ts";
import {
  ago,
  ahead,
  at,
  type Book,
  nextWorkdays,
  price,
  say,
  type Word,
  workdaysAgo,
} from "./book.ts";
import { nameOf } from "./documents.ts";
import { JOBS, type Job, type JobKey, type SiteJob } from "./jobs.ts";
import { FRENCH_PLACES } from "./world.ts";

/**
 * Fills the book with sites and all that hangs on them, changing its data in place. The map
 * returned by openSites holds the same objects as the book, and the later steps find their site in
 * it by key. Order matters: hireSubs comes before openSites, which looks up the scaffolder; run
 * then adds contacts and protocols. After that plannedFor turns booked hours into past
 * appointments and adds coming ones. Last, reportWork needs the contacts from run for a signature
 * and an appointment from plannedFor for its crew.
 */
export type Sites = ReadonlyMap<JobKey, Site>;

/** Two houses of a town don't lie on one spot. */
export function positionOf(
  { land, owner, now }: Book,
  zip: string,
  n: number,
): Position | undefined {
  // The French table is asked first, whatever the land of the book. A zip unknown to both gives no
  // position, and the site is then made without geo.
  const place = FRENCH_PLACES[zip] ?? lookup(zip, land);
  if (!place) return undefined;
  // Shifts by up to 0.010 degrees here and 0.008 below: n = 1 gives 0.006 and 0.004. As 11 and 9
  // share no factor, the pair of shifts repeats only after 99 sites.
  const lat = place.lat + ((n * 17) % 11) / 1000;
  const lon = place.lon + ((n * 13) % 9) / 1000;
  return { lat, lon, src: "osm", at: now, by: owner };
}

export function openSites(book: Book, offers: ReadonlyMap<JobKey, Doc>): Sites {
  const sites = new Map<JobKey, Site>();
  // The largest from lies furthest back, so the oldest site is opened first and takes its number
  // first. The map keeps this order, and fillHours relies on it.
  const jobs = (Object.entries(JOBS) as [JobKey, Job][]).sort(
    ([, a], [, b]) => (b.site?.from ?? 0) - (a.site?.from ?? 0),
  );
  for (const [key, job] of jobs) {
    if (!job.site) continue;
    const site = open(book, job, job.site, sites.size);
    sites.set(key, site);
    const offer = offers.get(key);
    for (const doc of book.data.docs) {
      // Links the offer itself and the documents made from it, which name it in sourceId.
      if (doc.id === offer?.id || (offer && doc.sourceId === offer.id)) doc.siteId = site.id;
    }
    plan(book, site);
  }
  // Has to wait until the map is complete, because the newest site gets the first pick of the
  // crew.
  fillHours(book, sites);
  return sites;
}

function open(
  book: Book,
  job: Job,
  { at: place, status, from, to, costs }: SiteJob,
  n: number,
): Site {
  const { data, world, today } = book;
  const customer = data.customers[job.who];
  // A from of 0 means that work has not begun. There are no days then, and the start falls on the
  // last of the next eight working days.
  const days = from > 0 ? workdaysAgo(book, from, to) : [];
  const start = days[0] ?? nextWorkdays(book, 8).at(-1) ?? today;
  // Without a place of its own the job is at the customer's address. The defaults turn absent
  // parts into empty text.
  const [street = "", zip = "", city = ""] = place
    ? world.sites[place]
    : [customer?.street, customer?.zip, customer?.city];
  const geo = positionOf(book, zip, n);
  // The fields after newSite override its defaults. An end is set just for finished sites. Costs
  // are spread over the days worked, the first on the first day and so on; when there are more
  // costs than days, the rest fall on the last day, or on today if work has not begun.
  const site: Site = {
    ...newSite(),
    number: takeNumber(data, "baustelle", start),
    name: nameOf(book, job),
    customerId: customer?.id ?? null,
    street,
    zip,
    city,
    status,
    start,
    end: status === "fertig" ? (days.at(-1) ?? "") : "",
    createdAt: at(days[0] ?? today, "08:00"),
    ...(geo && { geo }),
    costs: costs.map(([kind, text, amount], i) => ({
      id: uid(),
      date: days[i] ?? days.at(-1) ?? today,
      kind,
      text: say(book, text),
      amount: price(book, amount),
    })),
  };
  data.sites.push(site);
  return site;
}

/** Who is called to a new site leaves the one before for those days. */
function fillHours(book: Book, sites: Sites): void {
  // Goes from the newest site to the oldest, and work leaves taken days alone, so the newer site
  // wins. If someone belongs to a site from day 20 to 5 back and to a newer one from 8 to 3, the
  // days 8 to 5 count for the newer one.
  for (const [key, site] of [...sites].reverse()) {
    const { from = 0, to = 0, crew = [], status } = JOBS[key].site ?? {};
    if (from === 0) continue;
    for (const day of workdaysAgo(book, from, to)) {
      // open took site.end from the same range of working days, so a finished site meets this on
      // exactly one day.
      const isLast = status === "fertig" && day === site.end;
      for (const i of crew) work(book, site, i, day, isLast);
    }
  }
}

/** Whoever is off, or somewhere else already, stays there. */
function work(book: Book, site: Site, i: number, day: ISODate, isLast: boolean): void {
  const { data } = book;
  const id = data.employees[i]?.id ?? "";
  // Anything in the cell counts, an absence as well as hours, so absences must be in data.time
  // before the sites are opened.
  if (cellOf(data.time, id, day) !== undefined) return;
  // The last day ends at 13:00 without a break, after the signature that reportArchive sets at
  // 12:45. Other days have nine hours less a pause of 60 minutes.
  const entry: TimeEntry = isLast
    ? { to: "13:00", pause: 0, note: say(book, "Abnahme mit dem Kunden") }
    : { to: "16:00", pause: 60, note: "" };
  setCell(data.time, id, day, [{ site: site.id, from: "07:00", ...entry }]);
}

function plan(book: Book, site: Site): void {
  const { data, today } = book;
  // Taken by position: hireSubs gives the first subcontractor the trade geruest. Without one, the
  // phase keeps an empty by.
  const [scaffolder] = data.subs;
  site.plan = suggest(site, data, today);
  for (const phase of site.plan) if (phase.trade === "geruest") phase.by = scaffolder?.id ?? "";
  for (const cost of site.costs) {
    // The text of the cost decides first, then the first phase of the plan, which is why the plan
    // has to be there already. If neither gives a trade, none is set.
    const trade = byText(cost.text) ?? site.plan[0]?.trade;
    if (trade) cost.trade = trade;
  }
}

// ---- What is going on there ----

/** `due` in working days. */
type Todo = readonly [title: Word, due: number, isDone?: boolean];

/**
 * The negative dues belong to tasks that are already done, so no open task starts out overdue. A
 * job without an entry gets an empty list.
 */
const TASKS: Partial<Record<JobKey, readonly Todo[]>> = {
  buero: [
    ["Farbton der Decke mit dem Bauherrn klären", 1],
    ["Zweite Lieferung Gipskarton abrufen", 2],
    ["Leitungen vor dem Beplanken fotografieren", 5],
    ["Aufzug für Material reservieren", -2, true],
  ],
  badC: [
    ["Fugenfarbe für das Dachgeschoss bestätigen lassen", 0],
    ["Duschrinnen nachbestellen", 3],
    ["Schlüssel vom Hauswart holen", -6, true],
  ],
  wohnung7: [["Steckdosen vor dem Tapezieren abnehmen lassen", 1]],
  haeuser: [["Aufmaß der drei Treppenhäuser", 3]],
};

const ACCESS: Partial<Record<JobKey, Word>> = {
  buero: "Eingang über den Hof, Code beim Empfang. Lastenaufzug bis 7:30 Uhr frei.",
  badC: "Schlüssel im Tresor neben der Haustür. Parken nur im Innenhof.",
  wohnung7: "Schlüssel im Büro. Ruhezeit zwischen 12 und 13 Uhr.",
};

export function run(book: Book, sites: Sites): void {
  const { data, owner, today } = book;
  for (const [key, site] of sites) {
    const customer = data.customers.find(({ id }) => id === site.customerId);
    // Replaces the whole list of the site, and makes the owner responsible for each task.
    site.tasks = (TASKS[key] ?? []).map(([title, due, isDone]) => {
      const task = { ...newTask(say(book, title), ahead(book, due), owner), resp: owner };
      if (isDone) setDone(task, true, owner);
      return task;
    });
    const access = ACCESS[key];
    if (access) site.access = say(book, access);
    site.contacts = contactsOf(book, key, customer);
    const { praise } = JOBS[key].site ?? {};
    // The quote and the consent to use it are set together, so a site never gets the text from
    // here without the consent.
    if (praise) Object.assign(site, { refConsent: true, refText: say(book, praise) });
  }
  const office = sites.get("buero");
  if (!office) return;
  const [, electrician] = data.subs;
  // Added to the plan that openSites stored; making that plan again later would drop this phase.
  // Its dates are calendar days from today, unlike the dues of the tasks, which count working
  // days.
  office.plan.push({
    id: uid(),
    trade: "elektro",
    from: addDays(today, 3),
    to: addDays(today, 7),
    budget: price(book, 2800),
    by: electrician?.id ?? "",
    note: say(book, "Leitungen in den Ständerwänden, vor dem Beplanken"),
  });
  // Comes after the loop, because meet takes the name of the client from the contacts set there.
  meet(book, office);
}

/** Only where somebody may have to call them. */
function contactsOf({ world }: Book, key: JobKey, customer?: Customer): SiteContact[] {
  const { architect, caretaker } = world.onSite;
  // For keys other than buero this is the caretaker, but just badC makes use of it.
  const [who, phone] = key === "buero" ? architect : caretaker;
  switch (key) {
    // The client has to stay first: meet and reportWork take the first contact as the one who
    // answers for tasks and signs.
    case "buero": {
      const { firstName = "", lastName = "", phone: own = "", email = "" } = customer ?? {};
      return [
        { role: "Bauherr", name: `${firstName} ${lastName}`, phone: own, email },
        { role: "Architekt", name: who, phone, email: "" },
      ];
    }
    case "badC":
      return [{ role: "Hauswart", name: who, phone, email: "" }];
    default:
      return [];
  }
}

// ---- Protocols ----

type Minute = readonly [
  text: Word,
  resp: "firm" | "client" | "electrician",
  status: ProtocolStatus,
  due: number,
];

/**
 * The last value counts working days from today, not from the day of the meeting; 0 means that the
 * point has no due date.
 */
const FIRST: readonly Minute[] = [
  ["Achsen und Wandhöhen sind angezeichnet und freigegeben.", "firm", "erledigt", 0],
  ["Der Aufzug steht werktags bis 7:30 Uhr für Material bereit.", "client", "info", 0],
  ["Lage der Steckdosen im Besprechungsraum festlegen.", "client", "offen", 2],
  ["Leitungen vor dem Beplanken prüfen und fotografieren.", "electrician", "arbeit", 5],
];

const SECOND: readonly Minute[] = [
  ["Brandabschottung der Durchführung zum Treppenhaus: Zulassung vorlegen.", "firm", "dringend", 3],
  [
    "Die Decke im Flur wird 5 cm tiefer abgehängt, damit die Lüftung Platz hat.",
    "firm",
    "offen",
    6,
  ],
];

function meet(book: Book, site: Site): void {
  const { data, owner, lang, now } = book;
  const client = site.contacts?.[0]?.name ?? "";
  // Turns the role named in a minute into the name of a person, or into empty text when there is
  // no such contact.
  const people = { firm: owner, client, electrician: data.subs[1]?.contact ?? "" };
  const write = (days: number, minutes: readonly Minute[], time: string) => {
    const protocol = create(site, data, { by: owner, lang });
    Object.assign(protocol, {
      date: ago(book, days),
      time,
      place: say(book, "Baustellenbüro, 3. OG"),
      title: site.name,
      lead: owner,
      createdAt: at(ago(book, days), time),
    });
    for (const [text, resp, status, due] of minutes) {
      // Turns year-month-day round into day.month.year, the form in which a point keeps its due
      // date as text.
      const [year = "", month = "", day = ""] = ahead(book, due).split("-");
      protocol.points.push(
        point(protocol, {
          text: say(book, text),
          resp: people[resp],
          status,
          due: due ? `${day}.${month}.${year}` : "",
        }),
      );
    }
    return protocol;
  };
  const first = write(4, FIRST, "08:00");
  // Closed at 11:30 on the day of the meeting, but not later than now, so the demo has no closing
  // time in the future. The second protocol gets no final and stays open.
  first.final = { at: Math.min(now, at(first.date, "11:30")), by: owner };
  write(1, SECOND, "08:30");
}

// ---- Appointments and reports ----

/** In the last days the appointments are those that the hours tell of. */
const PAST_DAYS = 10;

export function plannedFor(book: Book, sites: Sites): void {
  const { data } = book;
  const days = nextWorkdays(book, 8);
  const add = (
    day: number,
    title: string,
    fields: Partial<ReturnType<typeof newEvent>>,
    site?: Site,
  ) => {
    // The given fields come last and win over the values worked out here. Past appointments depend
    // on this: they pass 0 as the day, which would give today, and set their own date.
    data.events.push({
      ...newEvent(),
      title,
      date: days[day - 1] ?? book.today,
      siteId: site?.id ?? "",
      customerId: site?.customerId ?? "",
      place: site ? address(site) : "",
      createdAt: book.now,
      ...fields,
    });
  };
  // Turns positions into ids and drops those that have no employee.
  const crew = (...places: number[]) => places.flatMap((i) => data.employees[i]?.id ?? []);
  const send = (key: JobKey, from: number, to: number, empIds: string[], until: string) => {
    const site = sites.get(key);
    // Both ends are included. If the site isn't there, the loop doesn't run at all.
    for (let day = from; site && day <= to; day++) {
      const title = `${say(book, "Einsatz:")} ${site.name}`;
      add(day, title, { kind: "einsatz", from: "07:00", to: until, empIds }, site);
    }
  };
  for (const day of workdaysAgo(book, PAST_DAYS, 1)) {
    for (const site of sites.values()) {
      // One appointment per site and day, with everyone who has hours there; days without hours
      // get none. Its end is that of the first entry, so the last day of a finished site shows
      // 13:00.
      const staff = siteEntries(data, site.id).filter(({ iso }) => iso === day);
      if (staff.length === 0) continue;
      const title = `${say(book, "Einsatz:")} ${site.name}`;
      const empIds = staff.map(({ emp }) => emp);
      add(0, title, { date: day, to: staff[0]?.e.to ?? "", empIds }, site);
    }
  }
  // Day 1 is the first of the coming working days. Employee 1 is here until day 5 and at haeuser
  // on day 8, which leaves day 7 for the vehicle inspection below.
  send("buero", 1, 5, crew(2, 1), "16:00");
  send("badC", 1, 4, crew(0, 3), "16:00");
  send("wohnung7", 1, 3, crew(4), "16:00");
  send("haeuser", 8, 8, crew(1), "16:00");

  const client = data.customers[5];
  // Employee 0 works at badC until 16:00 on this day, so the visit can start at 16:15.
  add(
    3,
    say(book, "Aufmaß Treppenhäuser Haus A–C"),
    {
      kind: "besichtigung",
      from: "16:15",
      to: "17:15",
      empIds: crew(0),
      notes: say(book, "Die Hausverwaltung ist vor Ort. Schlüssel vorher im Büro holen."),
    },
    sites.get("haeuser"),
  );
  // No site is given here, so customer and place have to come from the fields.
  add(2, say(book, "Angebot Laminat besprechen"), {
    kind: "kunde",
    from: "17:00",
    to: "17:30",
    customerId: client?.id ?? "",
    place: client ? address(client) : "",
    notes: say(book, "Muster für Laminat mitnehmen"),
  });
  add(7, say(book, "Transporter zur Fahrzeugprüfung"), {
    kind: "intern",
    from: "08:00",
    to: "09:00",
    empIds: crew(1),
  });
}

/** The extra work of the archive was signed, and its invoice, written before, asks for just that. */
function reportArchive(book: Book, site: Site | undefined): void {
  const { data } = book;
  const subject = say(book, JOBS.nacharbeit.name);
  // Finds the invoice by its subject, so it must have been written with the same wording that say
  // gives here. Without a site, an invoice or a customer nothing is filed.
  const invoice = data.docs.find((doc) => doc.subject === subject);
  const customer = data.customers.find(({ id }) => id === site?.customerId);
  if (!site || !invoice || !customer) return;
  const report = createReport(data, {
    siteId: site.id,
    date: site.end,
    work: `${subject}.`,
    createdAt: at(site.end, "12:30"),
  });
  sign(report, `${customer.firstName} ${customer.lastName}`, at(site.end, "12:45"));
  // The report has to be in the data first, as assemble gets just its id. Items and report ids are
  // taken over, and the invoice keeps its other fields, such as its number.
  const { items, reportIds } = assemble(data, "rechnung", { berichte: report.id }).doc;
  Object.assign(invoice, { items, reportIds });
}

export function reportWork(book: Book, sites: Sites): void {
  const { data, today } = book;
  reportArchive(book, sites.get("archiv"));
  const site = sites.get("buero");
  if (!site) return;
  const times = { siteId: site.id, from: "07:00", to: "16:00", pause: 60 };
  // Takes a day before today with hours on this site, so that the report fits the time sheet, or
  // else the last working day.
  const day = siteEntries(data, site.id).find(({ iso }) => iso < today)?.iso ?? ago(book, 1);
  const signed = createReport(data, {
    ...times,
    date: day,
    work: say(
      book,
      "Zusätzlich beauftragt: zwei Revisionsöffnungen in der abgehängten Decke im Flur hergestellt, Ständerwand um 2,40 m verlängert und beplankt.",
    ),
    notes: say(book, "Mit der Bauleitung vor Ort abgenommen."),
    createdAt: at(day, "15:30"),
  });
  const material: readonly (readonly [name: Word, qty: number, amount: number])[] = [
    ["Revisionsklappe 30 × 30 cm", 2, 48],
    ["Gipskartonplatte 12,5 mm", 6, 9.5],
    ["CW-Profil 50 mm", 8, 6.8],
  ];
  // The material has to be in the report before it is signed, because sign computes the hash from
  // the report as it is then.
  for (const [name, qty, amount] of material) {
    signed.lines.push({
      id: uid(),
      kind: "material",
      name: say(book, name),
      desc: "",
      qty,
      unit: "Stk",
      price: price(book, amount),
    });
  }
  sign(signed, site.contacts?.[0]?.name ?? "", at(day, "15:50"));

  const [next = today] = nextWorkdays(book, 1);
  // Looks for the appointment that plannedFor made for that day and takes over its crew; without
  // one the list is empty. This report stays unsigned.
  const event = data.events.find((event) => event.siteId === site.id && event.date === next);
  createReport(data, {
    ...times,
    date: next,
    work: say(book, "Spachtelarbeiten Q3 Büroflur, Deckenfelder geschlossen."),
    empIds: event?.empIds ?? [],
    createdAt: book.now,
  });
}

function sign(report: WorkReport, name: string, moment: number): void {
  // Two wavy words, from x 60 to 267 and from 290 to 521, with a line beneath them.
  const strokes: Signature["strokes"] = [
    wave(60, 48, 4.4, 128, 46, 5.2),
    wave(290, 56, 4.2, 122, 30, 3.4),
    [
      [70, 160],
      [230, 152],
      [420, 150],
      [520, 142],
    ],
  ];
  // The hash is worked out before the signature is assigned, so the new signature is not yet part
  // of the report when it is hashed.
  report.signature = { name, at: moment, strokes, hash: hash(report) };
}

/** A row that looks like a word written by hand. */
function wave(
  x0: number,
  count: number,
  dx: number,
  y0: number,
  amp: number,
  f: number,
): [number, number][] {
  return Array.from({ length: count }, (_, i) => {
    // Two of every nine points sit 14 lower, which breaks up the even humps. The absolute sine
    // keeps the humps above the base line: with a base of 128 and a height of 46 they reach up to
    // about 82, and the first point, with its dip, is at 142.
    const dip = i % 9 < 2 ? 14 : 0;
    return [Math.round(x0 + i * dx), Math.round(y0 - amp * Math.abs(Math.sin(i / f))) + dip];
  });
}

export function hireSubs(book: Book): void {
  // Matched to world.subs by position. The first must be the scaffolder and the second the
  // electrician, since plan, run and meet pick them by that order too.
  const trades = ["geruest", "elektro"];
  book.data.subs = book.world.subs.map((sub, i) => ({
    id: uid(),
    ...sub,
    trade: trades[i] ?? "",
    notes: "",
    createdAt: book.now,
  }));
}

/** Who stamps today stamps where he is planned. */
export function siteToday({ data, today }: Book, employeeId: string): string {
  // The first match decides if there are several. Other kinds of appointment don't count, and
  // without a match the result is empty text.
  const event = data.events.find(
    ({ date, empIds, kind }) => date === today && kind === "einsatz" && empIds.includes(employeeId),
  );
  return event?.siteId ?? "";
}
