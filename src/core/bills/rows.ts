// Supplier bills as their list shows them: sorted, filtered, searched.

import { fmtDate, type ISODate, todayISO } from "../base/dates.ts";
import { fmtAmount } from "../base/money.ts";
import { finder, searchable } from "../base/search.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { Bill, BookState, PayState } from "./bill.ts";
import { type BillTotals, bookState, payState, type QuickState, quick, totalsIn } from "./state.ts";

export interface BillRow {
  bill: Bill;
  totals: BillTotals;
  state: PayState;
  quick: QuickState;
  book: BookState;
  /** Its category, as it is shown. */
  cat: string;
  /** What a search finds. */
  words: string;
}

/** Newest first, those without a date last. */
export function billRows(
  data: Pick<FirmData, "bills">,
  translate: (german: string) => string,
  today: ISODate = todayISO(),
): BillRow[] {
  const totalsOf = totalsIn(data);
  const bills = (data.bills ?? []).toSorted(
    (a, b) => compare(b.date, a.date) || b.createdAt - a.createdAt,
  );
  return bills.map((bill) => {
    const totals = totalsOf(bill);
    return {
      bill,
      totals,
      state: payState(data, bill, today, totals),
      quick: quick(data, bill, today, totals),
      book: bookState(bill),
      cat: translate(bill.cat),
      words: wordsOf(bill, translate),
    };
  });
}

/** It tells a bill apart of which nothing else is known. */
export function fileName({ supplier, number, docs }: Pick<Bill, "supplier" | "number" | "docs">) {
  const original = docs.find(({ cat, old }) => cat === "original" && !old);
  return (!supplier && !number && original?.name) || "";
}

function wordsOf(bill: Bill, translate: (german: string) => string): string {
  const { supplier, number, subject, cat, notes, date, gross, payments } = bill;
  const payers = payments.map(({ by }) => by);
  const told = [supplier, number, subject, translate(cat), notes, fmtDate(date), fmtAmount(gross)];
  return searchable([...told, ...payers, fileName(bill)].join(" "));
}

/** By payment, in the order in which they are offered. */
export const FILTERS = {
  pruefung: { label: "Prüfung ausstehend", passes: ({ quick }) => quick === "pruefung" },
  offen: {
    label: "Unbezahlt",
    passes: ({ state }) => state !== "bezahlt" && state !== "gutschrift",
  },
  ueberfaellig: { label: "Überfällig", passes: ({ state }) => state === "ueberfaellig" },
  bezahlt: {
    label: "Bezahlt",
    passes: ({ state }) => state === "bezahlt" || state === "gutschrift",
  },
  alle: { label: "Alle", passes: () => true },
} as const satisfies Record<string, { label: string; passes(row: BillRow): boolean }>;

export type PayFilter = keyof typeof FILTERS;

/** Empty parts let everything pass. */
export interface BillFilter {
  f: PayFilter;
  book: BookState | "";
  /** As it is shown. */
  cat: string;
  /** A year or a month. */
  y: string;
  q: string;
}

export function findBills(rows: readonly BillRow[], filter: BillFilter): BillRow[] {
  const { f, book, cat, y, q } = filter;
  const isSought = finder(q);
  const passes: (row: BillRow) => boolean = FILTERS[f].passes;
  return rows.filter(
    (row) =>
      passes(row) &&
      (!book || row.book === book) &&
      (!cat || row.cat === cat) &&
      row.bill.date.startsWith(y) &&
      isSought(row.words),
  );
}

/** Bills that ask for somebody: what the sidebar counts. */
export function needsWork({ state, quick, book }: BillRow): boolean {
  return state === "ueberfaellig" || quick === "pruefung" || isToBook({ book });
}

export function isToBook({ book }: Pick<BillRow, "book">): boolean {
  return book === "pruefen" || book === "verbuchen";
}
