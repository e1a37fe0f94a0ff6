// All supplier bills of a firm: their sums, their deadlines, and the table for the accountant.

import { csvAmount, csvDate, csv as table } from "../base/csv.ts";
import { type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, fmtNum } from "../base/money.ts";
import * as region from "../base/region.ts";
import { norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { type Bill, BOOK, CATS, PAY } from "./bill.ts";
import { bookState, lastPay, payState, quick, totalsIn } from "./state.ts";

type Bills = Pick<FirmData, "bills">;

/**
 * Whatever norm leaves outside a-z and 0-9 falls away, so "17/4" and "17-4" both become "174" and
 * count as equal.
 */
const letters = (text: string) => norm(text).replace(/[^a-z0-9]/g, "");

/** Another bill that looks like the same invoice: a hint for whoever types it in. */
export function duplicate({ bills = [] }: Bills, bill: Bill): Bill | undefined {
  const number = letters(bill.number);
  const supplier = letters(bill.supplier);
  // Two empty texts would be equal: without this, bills that lack a number or a supplier would
  // pass for copies of each other. A number made of signs only, such as "-", is empty here too.
  if (!number || !supplier) return undefined;
  // The bill may be in the list already, so its own id is left out. A credit note with the number
  // of an invoice is no duplicate, as the kind has to be the same.
  return bills.find(
    (other) =>
      other.id !== bill.id &&
      other.kind === bill.kind &&
      letters(other.number) === number &&
      letters(other.supplier) === supplier,
  );
}

/** "2026-03", or nothing without a date. */
export function month({ date }: Pick<Bill, "date">): string {
  return date.slice(0, 7);
}

/** Newest first. */
export function months(bills: readonly Bill[]): string[] {
  // Year first and two digits for the month: sorted as text, they are in order of time. Bills
  // without a date give "" and drop out.
  return [...new Set(bills.map(month).filter(Boolean))].sort().reverse();
}

/** The usual ones first. Two that are shown by the same word, such as "Miete" and "Loyer" in French, are one. */
export function categories(
  bills: readonly Pick<Bill, "cat">[],
  translate: (german: string) => string,
): Map<string, string> {
  // From the word shown to the category as stored. A Map keeps the order of insertion, so CATS
  // lead, and the first category with a word keeps it.
  const byWord = new Map<string, string>();
  for (const cat of [...CATS, ...bills.map(({ cat }) => cat)]) {
    const word = translate(cat);
    if (word && !byWord.has(word)) byWord.set(word, cat);
  }
  return byWord;
}

/** Everybody who has paid a bill. */
export function payers({ bills = [] }: Bills): string[] {
  const names = bills.flatMap(({ payments }) => payments.map(({ by }) => by));
  return [...new Set(names.filter(Boolean))];
}

export interface BillSums {
  /**
   * Credit notes count as well.
   */
  n: number;
  /** Credit notes are taken off. */
  gross: Cents;
  /**
   * Added up as totalsOf gives it, also for credit notes: only gross changes its sign.
   */
  paid: Cents;
  open: Cents;
  /** The overdue part of what is open. */
  over: Cents;
}

/** By currency. */
export function sums(
  data: Bills,
  bills: readonly Bill[],
  today: ISODate = todayISO(),
  totalsOf = totalsIn(data),
): Map<string, BillSums> {
  // Amounts of different currencies are never added together. Without bills the map is empty, so a
  // currency may have no entry.
  const byCurrency = new Map<string, BillSums>();
  for (const bill of bills) {
    const none = 0 as Cents;
    const sum = byCurrency.get(bill.cur) ?? {
      n: 0,
      gross: none,
      paid: none,
      open: none,
      over: none,
    };
    const totals = totalsOf(bill);
    const { gross, paid, open } = totals;
    const isOverdue = payState(data, bill, today, totals) === "ueberfaellig";
    // An invoice of 100.00 and a credit note of 20.00 in the same currency give n 2 and gross
    // 80.00.
    byCurrency.set(bill.cur, {
      n: sum.n + 1,
      gross: (sum.gross + (bill.kind === "gutschrift" ? -gross : gross)) as Cents,
      paid: (sum.paid + paid) as Cents,
      open: (sum.open + open) as Cents,
      over: (sum.over + (isOverdue ? open : 0)) as Cents,
    });
  }
  return byCurrency;
}

export interface BillDeadlines {
  /** Unpaid bills with their day, oldest first. */
  due: { b: Bill; date: ISODate; open: Cents }[];
  toBook: number;
  review: number;
}

export function deadlines(data: Bills, today: ISODate = todayISO()): BillDeadlines {
  const { bills = [] } = data;
  const totalsOf = totalsIn(data);
  // Credit notes, bills without a due date and those with nothing left to pay are no deadlines.
  // ISO dates sort as text.
  const due = bills
    .filter(({ kind, due }) => kind === "rechnung" && due)
    .map((b) => ({ b, date: b.due, open: totalsOf(b).open }))
    .filter(({ open }) => open > 0)
    .sort((a, b) => a.date.localeCompare(b.date));
  // Both states count as still to book. Unlike the deadlines, this looks at bills of either kind,
  // paid or not.
  const waits = (bill: Bill) => ["pruefen", "verbuchen"].includes(bookState(bill));
  const isUnchecked = (bill: Bill) => quick(data, bill, today, totalsOf(bill)) === "pruefung";
  return {
    due,
    toBook: bills.filter(waits).length,
    review: bills.filter(isUnchecked).length,
  };
}

/** For the accountant. Credit notes stand there below zero, so that the columns add up. */
export function csv(
  data: Bills,
  bills: readonly Bill[],
  translate: (german: string) => string,
): string {
  const totalsOf = totalsIn(data);
  const rows = bills.map((bill) => {
    const { kind, book } = bill;
    const sums = totalsOf(bill);
    const isCredit = kind === "gutschrift";
    // For net, VAT and gross only: 119.00 on a credit note becomes -119.00. The credit, paid and
    // open amounts below keep the sign they have in sums.
    const signed = (amount: Cents) => csvAmount((isCredit ? -amount : amount) as Cents);
    // The cells must stand in the order of columns(), as nothing but the position ties a value to
    // its heading.
    return [
      translate(isCredit ? "Gutschrift" : "Rechnung"),
      bill.supplier,
      bill.number,
      csvDate(bill.date),
      csvDate(bill.due),
      translate(bill.cat),
      bill.subject,
      bill.cur,
      fmtNum(bill.rate),
      signed(bill.net),
      signed(bill.vat),
      signed(bill.gross),
      csvAmount(sums.credit),
      csvAmount(sums.paid),
      csvAmount(sums.open),
      translate(PAY[payState(data, bill, undefined, sums)].label),
      csvDate(lastPay(bill)?.date),
      lastPay(bill)?.by,
      translate(BOOK[bookState(bill)].label),
      csvDate(book.date),
      bill.notes,
    ];
  });
  return table(columns().map(translate), rows);
}

const isSwiss = () => region.code() === "CH";

/**
 * German texts that csv() hands to translate. As a function it asks for the region at each export,
 * so a changed region shows in the next table.
 */
const columns = () => [
  "Art",
  "Lieferant",
  "Rechnungsnr.",
  "Rechnungsdatum",
  "Fällig am",
  "Kategorie",
  "Betreff",
  "Währung",
  isSwiss() ? "MWST-Satz" : "USt-Satz",
  "Netto",
  isSwiss() ? "MWST" : "USt.",
  "Brutto",
  "Gutschriften",
  "Bezahlt",
  "Offen",
  "Zahlung",
  "Bezahlt am",
  "Bezahlt von",
  "Buchung",
  "Verbucht am",
  "Notizen",
];
