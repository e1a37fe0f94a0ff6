// What is filed in the demo firm's dossiers: contracts, certificates, policies and the bills of its suppliers.

import { addDays, fmtDate, type ISODate } from "../base/dates.ts";
import { fmtMoney, fmtNum, toCents } from "../base/money.ts";
import { empName } from "../staff/employee.ts";
import { at, type Book, say, type Word } from "./book.ts";

/**
 * Derives the papers from records already in the book: employees give contracts and certificates,
 * vehicles give policies, supplier bills give their originals. Each builder turns its records into
 * the same shape and papersOf joins the results. Labels and titles go through say for the book's
 * wording, while names, jobs and subjects are taken as they stand. Due dates count from the book's
 * today, not from the clock.
 */
export interface Paper {
  /** The record that it belongs to. */
  ownerId: string;
  /**
   * One of contract, certs, police or original, depending on the builder.
   */
  cat: string;
  title: string;
  /** When it came into the dossier. */
  filedAt: number;
  expires?: ISODate;
  /** Whose letterhead it has; the firm's own when absent. */
  from?: string;
  facts: readonly (readonly [label: string, value: string])[];
}

/** Employee, what he may do, and for how many days yet. */
const CERTIFICATES: readonly (readonly [employee: number, title: Word, days: number])[] = [
  [0, "Ersthelfer", 214],
  [1, "Bedienung von Hubarbeitsbühnen", 24],
  [2, "Staplerschein", 388],
];

export function papersOf(book: Book): Paper[] {
  // The papers stay grouped by builder and are not sorted by filedAt.
  return [...contracts(book), ...certificates(book), ...policies(book), ...bills(book)];
}

function contracts(book: Book): Paper[] {
  return book.data.employees.map((employee): Paper => {
    const { id, job, startDate, payType, hourlyRate, monthlySalary, dailyHours } = employee;
    // The test on payType here must match the one that picks the wage label below, or an hourly
    // rate would be shown as a monthly wage.
    const wage = toCents(payType === "salary" ? monthlySalary : hourlyRate);
    return {
      ownerId: id,
      cat: "contract",
      title: say(book, "Arbeitsvertrag"),
      filedAt: at(startDate, "08:30"),
      facts: [
        [say(book, "Name"), empName(employee)],
        [say(book, "Tätigkeit"), job],
        [say(book, "Beginn"), fmtDate(startDate)],
        [say(book, payType === "salary" ? "Monatslohn" : "Stundenlohn"), fmtMoney(wage)],
        [say(book, "Wochenstunden"), fmtNum(dailyHours * 5)],
        [say(book, "Urlaubstage"), fmtNum(employee.vacationDays)],
      ],
    };
  });
}

function certificates(book: Book): Paper[] {
  const { data, today } = book;
  // The first value is a position in data.employees. With fewer employees the entry yields an
  // empty list, which flatMap drops.
  return CERTIFICATES.flatMap(([i, title, days]): Paper[] => {
    const employee = data.employees[i];
    if (!employee) return [];
    // Counted from today, so the 24 days of the second entry are still 24 whenever the demo is set
    // up.
    const expires = addDays(today, days);
    const facts = [
      [say(book, "Name"), empName(employee)],
      [say(book, "Gültig bis"), fmtDate(expires)],
    ] as const;
    // Ten minutes after the contract of the same employee, which is filed at 08:30.
    const filedAt = at(employee.startDate, "08:40");
    return [
      { ownerId: employee.id, cat: "certs", title: say(book, title), filedAt, expires, facts },
    ];
  });
}

function policies(book: Book): Paper[] {
  const { data, world, today } = book;
  // The policy runs out in 58 days and is filed 365 days before that, so it came in 307 days ago.
  const expires = addDays(today, 58);
  return (data.vehicles ?? []).map(
    ({ id, name, plate }): Paper => ({
      ownerId: id,
      cat: "police",
      title: say(book, "Versicherungspolice"),
      filedAt: at(addDays(expires, -365), "10:00"),
      expires,
      from: world.suppliers.insurer.name,
      facts: [
        [say(book, "Fahrzeug"), `${name} · ${plate}`],
        [say(book, "Gültig bis"), fmtDate(expires)],
      ],
    }),
  );
}

function bills(book: Book): Paper[] {
  // Amounts go to fmtMoney as they are, without the toCents that wages need. A book without bills
  // gives no papers.
  return (book.data.bills ?? []).map((bill): Paper => {
    const { id, supplier, createdAt, number, date, due, subject, net, vat, gross, rate } = bill;
    // Any kind other than gutschrift is titled as an invoice.
    const word = say(book, bill.kind === "gutschrift" ? "Gutschrift" : "Rechnung");
    return {
      ownerId: id,
      cat: "original",
      title: `${word} ${number}`.trim(),
      filedAt: createdAt,
      from: supplier,
      facts: [
        [say(book, "Datum"), fmtDate(date)],
        [say(book, "Leistung"), subject],
        [say(book, "Netto"), fmtMoney(net)],
        [`${fmtNum(rate)} %`, fmtMoney(vat)],
        [say(book, "Gesamt"), fmtMoney(gross)],
        [say(book, "Zahlbar bis"), fmtDate(due)],
      ],
    };
  });
}
