// What a supplier bill still asks for, and the states that follow from it. They are worked out whenever they are read.

import { type ISODate, todayISO } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import type { FirmData } from "../data/firm.ts";
import { num } from "../documents/calc.ts";
import { type Bill, type BillPayment, BOOK, type BookState, type PayState } from "./bill.ts";

type Bills = Pick<FirmData, "bills">;

export interface BillTotals {
  gross: Cents;
  /** What credit notes take off. */
  credit: Cents;
  paid: Cents;
  owed: Cents;
  open: Cents;
}

/** One in other money lowers nothing. */
export function credits({ bills = [] }: Bills, bill: Bill): Bill[] {
  return bills.filter(
    ({ kind, ref, cur }) => kind === "gutschrift" && ref === bill.id && cur === bill.cur,
  );
}

export function totals(data: Bills, bill: Bill): BillTotals {
  return sumsOf(bill, credits(data, bill));
}

/** The same for one bill after another: the credit notes of a long list are looked up once. */
export function totalsIn({ bills = [] }: Bills): (bill: Bill) => BillTotals {
  const notes = bills.filter(({ kind, ref }) => kind === "gutschrift" && ref);
  const notesByBill = Map.groupBy(notes, ({ ref }) => ref);
  return (bill) => sumsOf(bill, credits({ bills: notesByBill.get(bill.id) }, bill));
}

function sumsOf({ kind, gross, payments }: Bill, notes: readonly Bill[]): BillTotals {
  const none = 0 as Cents;
  const asked = num(gross) as Cents;
  if (kind === "gutschrift") {
    return { gross: asked, credit: none, paid: none, owed: none, open: none };
  }
  const credit = notes.reduce((sum, note) => sum + num(note.gross), 0) as Cents;
  const paid = payments.reduce((sum, { amount }) => sum + num(amount), 0) as Cents;
  const owed = Math.max(0, asked - credit) as Cents;
  return { gross: asked, credit, paid, owed, open: Math.max(0, owed - paid) as Cents };
}

/** Who has the bill's sums already hands them over. */
export function payState(
  data: Bills,
  bill: Bill,
  today: ISODate = todayISO(),
  { gross, open, paid } = totals(data, bill),
): PayState {
  if (bill.kind === "gutschrift") return "gutschrift";
  if (gross > 0 && open === 0) return "bezahlt";
  if (bill.due && bill.due < today && open > 0) return "ueberfaellig";
  if (bill.review) return "pruefung";
  return paid > 0 ? "teilbezahlt" : "offen";
}

export type QuickState = "pruefung" | "offen" | "bezahlt" | "gutschrift";

/** The state that a click changes. */
export function quick(data: Bills, bill: Bill, today?: ISODate, sums?: BillTotals): QuickState {
  const state = payState(data, bill, today, sums);
  if (state === "bezahlt" || state === "gutschrift") return state;
  return bill.review ? "pruefung" : "offen";
}

export function bookState({ book }: Pick<Bill, "book">): BookState {
  return Object.hasOwn(BOOK, book.st) ? book.st : "entwurf";
}

/** The particulars of a booked bill are fixed; its payments and files are not. */
export function locked(bill: Pick<Bill, "book">): boolean {
  return bookState(bill) === "verbucht";
}

export function lastPay({ payments }: Pick<Bill, "payments">): BillPayment | undefined {
  return payments.at(-1);
}
