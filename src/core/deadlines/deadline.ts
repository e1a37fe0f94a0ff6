// Every date that the firm must not miss, gathered from the records that hold it. Nothing of it is stored.

import type { ISODate } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { type Cents, fmtAmount, fmtMoney } from "../base/money.ts";
import { byId } from "../base/records.ts";
import * as region from "../base/region.ts";
import { finder, searchable } from "../base/search.ts";
import { compare, joined } from "../base/text.ts";
import type { Bill } from "../bills/bill.ts";
import { deadlines as billDeadlines } from "../bills/list.ts";
import type { FirmData } from "../data/firm.ts";
import type { StoredFile } from "../dossiers/file.ts";
import { overdue } from "../fleet/booking.ts";
import { type DueState, dueState, deadlines as vehicleDeadlines } from "../fleet/deadline.ts";
import { waiting } from "../fleet/gear.ts";
import { label } from "../sites/site.ts";
import { TASK_REMIND as SITE_TASK_REMIND } from "../sites/task.ts";
import { empName } from "../staff/employee.ts";
import { isActive } from "../staff/month.ts";
import { isOpen, officeName, TASK_REMIND, type TaskStatus } from "../staff/offices.ts";

/**
 * Every source names one of these keys as its area, and the type Area follows from them, so a new
 * area is added here before a source can use it.
 */
export const AREA = {
  personal: { label: "Personal", icon: "idcard" },
  fahrzeug: { label: "Fahrzeuge", icon: "truck" },
  versicherung: { label: "Sozialversicherungen", icon: "shield" },
  baustelle: { label: "Baustellen", icon: "helmet" },
  kleidung: { label: "Kleidung", icon: "package" },
  eingang: { label: "Eingangsrechnungen", icon: "receipt" },
} as const;

export type Area = keyof typeof AREA;

/**
 * What a source hands back for one date. It carries neither area nor state: collect adds both, so
 * a source cannot disagree with the rest on what counts as due.
 */
interface Dated {
  date: ISODate;
  /** Days before the date from which on it is due. */
  remind: number;
  title: string;
  /** Whose it is. */
  sub: string;
  /** Opens the record that it comes from. */
  href: string;
}

export interface Deadline extends Dated {
  area: Area;
  state: DueState;
}

/** What is to be done for the social insurances, at an office or for an employee. */
export interface InsuranceMatter {
  status: TaskStatus;
  /**
   * An empty string means that no date is set; such a matter stays out of the list.
   */
  due: ISODate | "";
  remind?: number;
  title: string;
  placeName?: string;
  resp: string;
  /**
   * Exactly one kind of key is expected, and its name alone decides whether the link opens the
   * insurance office or the employee.
   */
  ref: { ins: string } | { emp: string };
}

export interface Reader {
  today: ISODate;
  /** The screens that the user may open: nobody reads here what he may not read there. */
  canView(view: Source["view"]): boolean;
  /** Whether requests for clothing wait for him. */
  approves: boolean;
  /**
   * A function rather than a list, because it is called inside the insurance source and so never
   * runs for a user who may not open that screen.
   */
  matters(): readonly InsuranceMatter[];
}

/**
 * One kind of record that holds dates. The view is checked before read is called, so read itself
 * need not ask for that permission.
 */
interface Source {
  view: "staff" | "fleet" | "insurance" | "sites" | "gear" | "bills";
  area: Area;
  read(data: FirmData, reader: Reader): Dated[];
}

const USUAL = 30;
/** Contracts are ended in good time. */
const CONTRACT = 60;
const BILL = 7;

const dotted = (...parts: (string | undefined)[]) => joined(" · ", ...parts);

/**
 * Turns stored papers into dates, leaving out those marked old and those that never expire. A
 * remind of 0 counts as not set and falls back to the usual span: with 30 days, a paper that
 * expires on 2026-06-29 is still "ok" on 2026-05-29, as 31 days are left.
 */
function papers(
  docs: readonly StoredFile[] = [],
  sub: string,
  href: string,
  usual = USUAL,
): Dated[] {
  return docs.flatMap(({ old, expires, remind, title, name }) =>
    old || !expires
      ? []
      : { date: expires, remind: remind || usual, title: title || name, sub, href },
  );
}

/** Something that waits today; nothing when it is none. */
function count(n: number, one: string, many: string, today: ISODate, href: string): Dated[] {
  // Without this, a firm with nothing waiting would get an entry "0 …" dated today.
  if (n === 0) return [];
  return [{ date: today, remind: 0, title: translate(n === 1 ? one : many, { n }), sub: "", href }];
}

const SOURCES: readonly Source[] = [
  {
    view: "staff",
    area: "personal",
    read: ({ employees }) =>
      employees
        .filter(isActive)
        .flatMap((employee) =>
          papers(employee.docs, empName(employee), `#/mitarbeiter/${employee.id}`),
        ),
  },
  {
    view: "fleet",
    area: "fahrzeug",
    // A vehicle gives two kinds of entries: its own deadlines, and bookings whose return is late.
    // They open different tabs of the same record.
    read: ({ vehicles = [], employees }, { today }) =>
      vehicles.flatMap((vehicle) => {
        const { id, name, plate, bookings } = vehicle;
        const dates = vehicleDeadlines(vehicle, today).map(({ date, remind, label, resp }) => ({
          date,
          remind,
          title: label,
          sub: dotted(name, plate, resp),
          href: `#/fuhrpark/${id}?tab=fristen`,
        }));
        const late = bookings.filter((booking) => overdue(booking, today));
        // The date is the day on which the vehicle should have come back, so a late return sorts
        // among the past dates. The holder may be an employee or an outside borrower; both names
        // are offered to dotted, and the one that is missing leaves no gap.
        const returns = late.map(({ to, empId, borrower }) => ({
          date: to,
          remind: 0,
          title: translate("Rückgabe überfällig"),
          sub: dotted(name, empName(byId(employees, empId)), borrower?.name),
          href: `#/fuhrpark/${id}?tab=einsaetze`,
        }));
        return [...dates, ...returns];
      }),
  },
  {
    view: "insurance",
    area: "versicherung",
    // Matters that are closed or have no date drop out. The contract dates and papers of the
    // offices follow as entries of their own, whether or not an office has any matter open.
    read: ({ insurances = [] }, { matters }) => [
      ...matters().flatMap(({ status, due, remind, title, placeName, resp, ref }) =>
        !isOpen({ status }) || !due
          ? []
          : {
              date: due,
              remind: remind || TASK_REMIND,
              title,
              sub: dotted(placeName, resp),
              href:
                "ins" in ref ? `#/versicherungen/${ref.ins}` : `#/mitarbeiter/${ref.emp}?tab=cases`,
            },
      ),
      ...insurances.flatMap((office) => {
        const { id, resp, notice, validTo, docs } = office;
        const n = officeName(office);
        const href = `#/versicherungen/${id}`;
        // Gives a list of one or none, so that an office without a notice date or an end simply
        // spreads to nothing. With 60 days, a notice date of 2026-07-28 is in reach on 2026-05-29,
        // while an end on 2026-07-29 is one day too far.
        const end = (date: ISODate, key: string) =>
          date ? [{ date, remind: CONTRACT, title: translate(key, { n }), sub: resp, href }] : [];
        return [
          ...end(notice, "Kündigungsfrist: {n}"),
          ...end(validTo, "Vertragsende: {n}"),
          ...papers(docs, n, href, CONTRACT),
        ];
      }),
    ],
  },
  {
    view: "sites",
    area: "baustelle",
    read: ({ sites }) =>
      sites.flatMap((site) => {
        const href = `#/baustellen/${site.id}`;
        // Tasks on sites have a reminder span of their own, other than that of the office tasks; a
        // remind of 0 selects it here too.
        const tasks = (site.tasks ?? []).flatMap(({ status, due, remind, title, resp }) =>
          status === "erledigt" || !due
            ? []
            : {
                date: due,
                remind: remind || SITE_TASK_REMIND,
                title,
                sub: dotted(label(site), resp),
                href,
              },
        );
        return [...tasks, ...papers(site.docs, label(site), href)];
      }),
  },
  {
    view: "gear",
    area: "kleidung",
    // The view alone is not enough here: somebody who may open the screen but does not approve
    // requests gets a count of 0, and with it no entry.
    read: (data, { today, approves }) =>
      count(
        approves ? waiting(data) : 0,
        "{n} Antrag für Kleidung wartet auf Genehmigung",
        "{n} Anträge für Kleidung warten auf Genehmigung",
        today,
        "#/ausruestung",
      ),
  },
  {
    view: "bills",
    area: "eingang",
    // Unpaid bills come one by one with their own due date. Those still to be booked or reviewed
    // have no date to miss, so they are summed up in one line for each kind, dated today.
    read(data, { today }) {
      const { due, toBook, review } = billDeadlines(data, today);
      return [
        ...due.map(({ b, date, open }) => ({
          date,
          remind: BILL,
          title: joined(" ", b.supplier, b.number) || translate("Eingangsrechnung"),
          sub: translate("offen: {a}", { a: amountOf(b, open) }),
          href: `#/eingang/${b.id}`,
        })),
        ...count(
          toBook,
          "{n} Eingangsrechnung zu prüfen oder zu verbuchen",
          "{n} Eingangsrechnungen zu prüfen oder zu verbuchen",
          today,
          "#/eingang",
        ),
        ...count(
          review,
          "{n} Eingangsrechnung: Prüfung ausstehend",
          "{n} Eingangsrechnungen: Prüfung ausstehend",
          today,
          "#/eingang",
        ),
      ];
    },
  },
];

/**
 * Shows an amount in the region's own currency through fmtMoney, and a foreign one as the plain
 * figure followed by its code. A bill of 90 francs reads "90,00 CHF" in a German firm. The region
 * is asked on each call, so a change of it takes effect at once.
 */
export function amountOf({ cur }: Pick<Bill, "cur">, open: Cents): string {
  const own = region.code() === "CH" ? "CHF" : "EUR";
  return cur === own ? fmtMoney(open) : `${fmtAmount(open)} ${cur}`;
}

/** All that the user may see, the oldest first. */
export function collect(data: FirmData, reader: Reader): Deadline[] {
  const { today } = reader;
  // Sources that the user may not view are dropped before they are read, not filtered afterwards.
  // The sort works on the fresh array from flatMap, so the firm's data keeps its order, and
  // entries of the same day stay in the order of SOURCES because sorting is stable.
  return SOURCES.filter(({ view }) => reader.canView(view))
    .flatMap(({ area, read }) =>
      read(data, reader).map((entry) => ({
        ...entry,
        area,
        state: dueState(entry, today),
      })),
    )
    .sort((a, b) => compare(a.date, b.date));
}

// ---- The page ----

export const FILTERS = {
  faellig: "Fällig und bald fällig",
  ueberfaellig: "Überfällig",
  spaeter: "Später",
  alle: "Alle",
} as const;

export type Filter = keyof typeof FILTERS;

/**
 * The state "warn" passes "faellig" but not "ueberfaellig", while "bad" passes both; so "faellig"
 * and "spaeter" together make up the whole list. There is no default, so a new key in FILTERS
 * needs a case of its own.
 */
export function passes({ state }: Pick<Deadline, "state">, filter: Filter): boolean {
  switch (filter) {
    case "faellig":
      return state !== "ok";
    case "ueberfaellig":
      return state === "bad";
    case "spaeter":
      return state === "ok";
    case "alle":
      return true;
  }
}

/**
 * Narrows the collected entries by all three conditions at once and keeps their order. An empty
 * area lets every area pass. The words are sought in title and sub together, not in the link or
 * the area's label.
 */
export function find(
  entries: readonly Deadline[],
  { filter, area, q }: { filter: Filter; area: Area | ""; q: string },
): Deadline[] {
  // The search is prepared once for the whole list instead of anew for each entry.
  const isSought = finder(q);
  return entries.filter(
    (entry) =>
      passes(entry, filter) &&
      (!area || entry.area === area) &&
      isSought(searchable(`${entry.title} ${entry.sub}`)),
  );
}
