// The seven people whom the demo firm employs, what they stamp, and what is reported for them.

import { addDays, type ISODate } from "../base/dates.ts";
import { ibanValid } from "../base/iban.ts";
import { uid } from "../base/records.ts";
import { norm } from "../base/text.ts";
import { newAccess, type PhoneAccess } from "../cloud/phones/access.ts";
import { newEmployee, takeNumber } from "../data/index.ts";
import { cellOf, setCell } from "../sites/cells.ts";
import { isList } from "../sites/time.ts";
import { autoHours, setPlan } from "../staff/attendance/index.ts";
import { newStamp, type StampStatus } from "../staff/attendance/stamp.ts";
import { add } from "../staff/attendance/stamps.ts";
import { type CaseKind, newCase } from "../staff/cases.ts";
import { type Employee, empName } from "../staff/employee.ts";
import {
  newOffice,
  newTask,
  type OfficeKind,
  type TaskStatus,
  usualOffices,
} from "../staff/offices.ts";
import { ago, at, type Book, nextWorkdays, say, type Word, workdaysAgo } from "./book.ts";

/**
 * What is set here overrides the defaults of newEmployee. The two fields below go a way of their
 * own: hire takes them out and turns them into a translated job and a start date.
 */
interface Role extends Partial<Employee> {
  job: Word;
  /** In years. */
  since: number;
}

/** Days since the newest of them came: before the first hours that are kept. */
const JOINED = 68;

/** Who stamps has a phone. The cloud service knows none of them. */
const phoneOf = (i: number): PhoneAccess => ({
  ...newAccess({ role: "", id: `demo-${i + 1}`, key: "", invite: null }),
  gone: true,
});

/** In the order of their names in the world. */
const ROLES: readonly Role[] = [
  {
    job: "Fliesenleger",
    since: 6.2,
    birthDate: "1982-06-14",
    hourlyRate: 23.5,
    taxClass: 3,
    children: 2,
    childAllowance: 1,
    permitType: "C",
  },
  { job: "Trockenbauer", since: 3.4, birthDate: "1989-03-23", hourlyRate: 21, taxClass: 1 },
  {
    job: "Trockenbauer",
    since: 2.1,
    birthDate: "1991-11-08",
    hourlyRate: 19.5,
    taxClass: 4,
    children: 1,
    childAllowance: 0.5,
    permitType: "B",
  },
  {
    job: "Fliesenleger",
    since: 4.8,
    birthDate: "1978-09-17",
    hourlyRate: 20.5,
    taxClass: 3,
    children: 3,
    childAllowance: 1.5,
    permitType: "EU",
  },
  { job: "Malerin", since: 5.5, birthDate: "1994-05-05", hourlyRate: 20, taxClass: 1 },
  { job: "Maler", since: JOINED / 365, birthDate: "2001-10-29", hourlyRate: 17.8, taxClass: 1 },
  {
    job: "Bürokauffrau",
    since: 7.9,
    birthDate: "1976-01-12",
    payType: "salary",
    monthlySalary: 2480,
    dailyHours: 6,
    taxClass: 5,
    children: 2,
  },
];

/**
 * Must run before the absences, stamps and insurances, and on an empty employee list: the later
 * steps find people by position (3 is the one who was ill, 5 the newest, 6 the office), and a
 * second run would append all seven again.
 */
export function hire(book: Book): void {
  const { data, world, land, today } = book;
  ROLES.forEach(({ job, since, ...role }, i) => {
    const person = world.workers[i];
    // Each of the three worlds lists seven workers, so positions here and in data.employees stay
    // the same. A gap would move up everybody behind it.
    if (!person) return;
    const [street, zip, city] = person.at;
    const [firstName, lastName] = person.who;
    const { hourlyRate = 15, monthlySalary = 0 } = role;
    // Later entries win: defaults, then the role, then what depends on the country. With Swiss
    // wages of 1.85 an hourly 23.5 becomes 43.475 and is rounded to 43.5, a salary of 2480 becomes
    // 4588 and then 4590. Shoe sizes run from 38 to 45: for i = 3, 9 % 8 is 1, so 39.
    data.employees.push({
      ...newEmployee(data),
      ...role,
      permitType: permitIn(land, role.permitType),
      number: takeNumber(data, "mitarbeiter"),
      firstName,
      lastName,
      street,
      zip,
      city,
      phone: person.phone,
      email: `${mailName(`${firstName}.${lastName}`)}@post.example`,
      job: say(book, job),
      startDate: ago(book, Math.round(since * 365)),
      hourlyRate: Math.round(hourlyRate * world.wages * 10) / 10,
      monthlySalary: Math.round((monthlySalary * world.wages) / 10) * 10,
      vacationDays: 28,
      healthInsurer: land === "DE" ? (OFFICES.kk ?? "") : "",
      svNumber: person.social,
      iban: accountOf(land, i),
      sizes: {
        clothes: ["L", "M", "L", "XL", "S", "M", "M"][i] ?? "M",
        shoes: String(38 + ((i * 3) % 8)),
      },
      licence: { cats: i % 3 === 0 ? "B, BE" : "B", ch: "" },
      createdAt: at(today, "07:30"),
      ...(i < OFFICE && { mobile: phoneOf(i) }),
    });
  });
}

/** The letters of permits are Swiss. */
const permitIn = (land: Book["land"], type = "") =>
  land === "CH" || type === "EU" ? type : type && "other";

/**
 * Keeps the dot between first and last name. Whatever norm leaves outside a to z is dropped, so
 * the address stays plain ASCII.
 */
const mailName = (name: string) => norm(name).replace(/[^a-z.]/g, "");

/**
 * The bank's part of the account number, the same as in the firm's own IBAN in each world.
 */
const ACCOUNTS = { DE: "66491234", CH: "08821", FR: "1882900041" } as const;
/**
 * Characters after the country code and the two check digits. For DE, 18 less the 8 of the bank
 * leaves 10 for the account: 0004100207 for the first person.
 */
const LENGTHS = { DE: 18, CH: 17, FR: 23 } as const;

/** With the check digits that make it valid. */
function accountOf(land: Book["land"], i: number): string {
  const account = String(4_100_207 + i * 13_841).padStart(
    LENGTHS[land] - ACCOUNTS[land].length,
    "0",
  );
  // Check digits under the mod 97 rule lie between 02 and 98, and just one pair fits, so trying
  // them out replaces the calculation.
  for (let check = 2; check < 99; check++) {
    const iban = `${land}${String(check).padStart(2, "0")}${ACCOUNTS[land]}${account}`;
    if (ibanValid(iban)) return iban;
  }
  return "";
}

// ---- Days off, and the office ----

/** Employee, and the first and last day of his absence. */
const ABSENT: readonly (readonly [employee: number, from: number, to: number, code: string])[] = [
  [5, 24, 18, "U"],
  [3, 17, 15, "K"],
  [1, 40, 36, "U"],
  [4, 52, 52, "K"],
  [6, 31, 28, "U"],
];

/**
 * Both the position of the office clerk and the number of people who stamp: those before her, 0 to
 * 5, get a phone and stamps. She has to stay last in ROLES.
 */
const OFFICE = 6;
const ON_HOLIDAY = 5;

/** Comes before the hours: nobody works on a day off. */
export function fillAbsences(book: Book, holidays: readonly ISODate[]): void {
  const { data, today } = book;
  const { employees, time } = data;
  const idOf = (i: number) => employees[i]?.id ?? "";
  for (const day of holidays) for (const { id } of employees) setCell(time, id, day, "F");
  // Days are counted back from today, so the larger number comes first.
  for (const [i, from, to, code] of ABSENT) {
    for (const day of workdaysAgo(book, from, to)) setCell(time, idOf(i), day, code);
  }
  for (const day of workdaysAgo(book, 66, 1)) {
    // Holidays and her days off are already in the cells and must stay, hence the check. The 6
    // matches the dailyHours of her role.
    if (!cellOf(time, idOf(OFFICE), day)) setCell(time, idOf(OFFICE), day, 6);
  }
  for (const day of nextWorkdays(book, 4)) {
    setPlan(data, idOf(ON_HOLIDAY), day, { k: "urlaub" });
    // Only today also goes into the time sheet; the days ahead are just planned. This filled cell
    // later keeps stamp from giving him a working day.
    if (day === today) setCell(time, idOf(ON_HOLIDAY), day, "U");
  }
  for (const day of nextWorkdays(book, 8)) setPlan(data, idOf(OFFICE), day, { k: "firm" });
}

// ---- Stamps ----

const STAMPED_DAYS = 13;
const MINUTE = 60_000;

/** The last days come from people's phones: the times are those of their stamps. */
export function stamp(book: Book, siteToday: (employeeId: string) => string): void {
  const { data, today, now } = book;
  const days = workdaysAgo(book, STAMPED_DAYS, 0);
  data.employees.slice(0, OFFICE).forEach((employee, i) => {
    for (const day of days) {
      const cell = cellOf(data.time, employee.id, day);
      const [entry] = isList(cell) ? cell : [];
      // Today has no hours yet, so an empty cell means work still to be stamped and siteToday
      // names the place. On earlier days an empty cell, or a code such as "U", leads to no stamps.
      const isToCome = day === today && !cell;
      const site = entry?.site || (isToCome ? siteToday(employee.id) : "");
      if (!site) continue;
      // Nobody taps on the minute. Who comes early goes early.
      const off = ((Number(day.slice(8)) * 7 + i * 5) % 9) - 4;
      const told: [StampStatus, time: string][] = [
        ["start", "07:00"],
        ["pause", "12:00"],
        ["resume", "13:00"],
        ["end", entry?.to ?? "16:00"],
      ];
      // Only an entry that states a pause of 0 drops the two pause stamps. Without an entry, as
      // today, they are kept.
      const isShort = entry?.pause === 0;
      for (const [n, [st, time]] of told.entries()) {
        if (isShort && (st === "pause" || st === "resume")) continue;
        // The shift is between -4 and 4 minutes and equal for all stamps of a day, so the hours
        // worked don't change. On the 14th, person 2 gets 108 % 9 - 4 = -4 and starts at 06:56.
        const moment = at(day, time) + off * MINUTE;
        // Today breaks off at the present: at 12:30 there is a start and a pause, but no end.
        if (moment > now) continue;
        add(data, {
          ...newStamp({
            emp: employee.id,
            at: moment,
            rx: moment + 4000,
            st,
            place: site,
            via: "handy",
            by: empName(employee),
            note: "",
          }),
          ...positionOf(book, site, i + n),
        });
      }
      // The entry was the source of the stamps and is now cleared, so that the hours can come from
      // them.
      if (entry) setCell(data.time, employee.id, day, undefined);
    }
  });
  // After the loop, when all stamps exist. Counting from 13 days ago up to today makes 14 days,
  // hence the + 1.
  autoHours(data, STAMPED_DAYS + 1, now);
}

/**
 * Moves the stamp north only, where a degree is about 111,000 m, so that lat and dist agree. For n
 * = 2 that is 18 + 58 = 76 m. Without coordinates of the site the stamp gets no position at all.
 */
function positionOf({ data }: Book, siteId: string, n: number) {
  const geo = data.sites.find(({ id }) => id === siteId)?.geo;
  if (!geo) return {};
  const dist = 18 + ((n * 29) % 140);
  return { lat: geo.lat + dist / 111_000, lon: geo.lon, acc: 8 + (n % 5) * 4, dist };
}

// ---- Insurances ----

type Due = readonly [title: Word, days: number, status?: TaskStatus];

/**
 * Days count from today; a negative number is a date gone by. Without a status the task is
 * "offen". The three French offices are all of the kind "other" and so share its one task.
 */
const TASKS: Partial<Record<OfficeKind, readonly Due[]>> = {
  kk: [["Beitragsnachweis übermitteln", 12]],
  bg: [["Lohnnachweis für das Jahr", 44]],
  soka: [
    ["Monatsmeldung", 9],
    ["Urlaubsansprüche abgleichen", -6, "erledigt"],
  ],
  ahv: [
    ["Akontozahlung", 12],
    ["Jährliche Lohndeklaration", 29],
  ],
  uvg: [["Lohndeklaration", 44]],
  bvg: [["Eintritt melden", 4, "uebermittelt"]],
  ktg: [["Taggeldabrechnung prüfen", 7]],
  gav: [["Beiträge melden", 16]],
  other: [["Monatsmeldung", 9]],
};

/** The others are with the firm's insurer. */
const OFFICES: Partial<Record<OfficeKind, string>> = {
  kk: "Ortenauer Betriebskrankenkasse",
  ahv: "Ausgleichskasse Seeland",
  fak: "Familienausgleichskasse Seeland",
  bvg: "Pensionskasse des Baugewerbes",
  gav: "Paritätische Berufskommission",
};

/** France has others than the program knows by itself. */
const FRENCH_OFFICES = ["Urssaf", "Congés Intempéries BTP", "Service de santé au travail"];

export function insure(book: Book): void {
  const { data, today, land, owner, world } = book;
  const { insurer } = world.suppliers;
  const resp = empName(data.employees[OFFICE]) || owner;
  const offices =
    land === "FR" ? FRENCH_OFFICES.map((name) => newOffice("other", name)) : usualOffices();
  // A name of its own comes first, then the one in OFFICES, then the firm's insurer. Numbers are
  // built from the position: 48-204518, then 55-208289.
  data.insurances = offices.map((office, i) => ({
    ...office,
    name: office.name || OFFICES[office.kind] || insurer.name,
    number: `${48 + i * 7}-${204_518 + i * 3771}`,
    validFrom: `${Number(today.slice(0, 4)) - 3}-01-01`,
    resp,
    applicable: office.applicable && "ja",
    tasks: (TASKS[office.kind] ?? []).map(([title, days, status = "offen"]) => ({
      ...newTask({ resp }),
      title: say(book, title),
      due: addDays(today, days),
      status,
    })),
  }));
  // JOINED is also his start date in ROLES, so case and employment begin on the same day.
  report(book, 5, "eintritt", JOINED, 3, resp);
  // The 17 is the first day of his sick leave in ABSENT. Change both together.
  report(book, 3, "krankheit", 17, 1, resp);
}

/** So many points of its checklist are done. */
function report(
  book: Book,
  i: number,
  kind: CaseKind,
  days: number,
  done: number,
  resp: string,
): void {
  const employee = book.data.employees[i];
  if (!employee) return;
  const found = newCase(kind);
  const date = ago(book, days);
  // Here "at" is the position in the list and hides the imported function of that name; the
  // property "at" is the day after the case began.
  found.checklist.forEach((point, at) => {
    if (at < done) Object.assign(point, { done: true, at: addDays(date, 1) });
  });
  employee.cases = [{ ...found, id: uid(), date, resp, due: addDays(book.today, 5) }];
}
