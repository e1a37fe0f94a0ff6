// Booking and paying a supplier bill. Whoever calls this saves.

import { type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, cents } from "../base/money.ts";
import { uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import { Failure } from "../failures.ts";
import { type Bill, type BillPayment, BOOK, type BookState, fromGross } from "./bill.ts";
import { bookState, type QuickState, totals } from "./state.ts";

export function log(bill: Bill, ev: string, info: string, by: string): void {
  bill.history.push({ at: Date.now(), by, ev, info });
}

/**
 * A state that is no own key of BOOK is ignored without an error. Choosing the same state again
 * still renews day, person and time, but leaves no second entry in the history.
 */
export function setBook(bill: Bill, state: BookState, by = "", date?: ISODate): void {
  if (!Object.hasOwn(BOOK, state)) return;
  // Has to be read before bill.book is replaced, or there would be no change to find.
  const before = bookState(bill);
  const isBooked = state === "verbucht";
  bill.book = {
    st: state,
    date: isBooked ? date || todayISO() : "",
    by: isBooked ? by : "",
    at: Date.now(),
  };
  if (state !== before) log(bill, "book", state, by);
}

/** Somebody has compared it with its paper. What was paid stays. */
export function setChecked(bill: Bill, by = ""): void {
  if (!bill.review) return;
  bill.review = false;
  log(bill, "checked", "Geprüft", by);
}

export type NewPayment = Partial<Omit<BillPayment, "id" | "amount">> & { amount: number };

/**
 * Leaves the history and the review mark to its caller. It throws before the bill is touched, so a
 * refused amount changes nothing.
 */
export function addPayment(bill: Bill, payment: NewPayment): BillPayment {
  const { date, by = "", note = "", doc = "" } = payment;
  const amount = cents(payment.amount);
  // Negated so that NaN is refused too, not only zero and less.
  if (!(amount > 0)) throw new Failure("bill:amount");
  const added: BillPayment = {
    id: uid(),
    date: date || todayISO(),
    amount,
    by: by.trim().slice(0, 80),
    note: note.slice(0, 200),
    doc,
  };
  bill.payments.push(added);
  // ISO days sort as text. Payments of the same day stay in the order they were added.
  bill.payments.sort((a, b) => a.date.localeCompare(b.date));
  return added;
}

export interface StatusOptions {
  /** Who clicks. */
  by?: string;
  date?: ISODate;
  payer?: string;
  /** What is open, when none is given. */
  amount?: Cents;
  note?: string;
  /** Of an unpaid bill these payments go; without them all. */
  removed?: readonly string[];
}

/** The state that somebody chose for an invoice; that of a credit note never changes. */
export function setStatus(
  data: Pick<FirmData, "bills">,
  bill: Bill,
  state: QuickState,
  options: StatusOptions = {},
): void {
  if (bill.kind === "gutschrift") return;
  const { by = "" } = options;
  if (state === "bezahlt") pay(data, bill, options);
  if (state === "pruefung" && !bill.review) {
    bill.review = true;
    log(bill, "status", state, by);
  }
  if (state === "offen") {
    // An empty list removes no payment, while a missing one removes all.
    const { removed = bill.payments.map(({ id }) => id) } = options;
    const left = bill.payments.filter(({ id }) => !removed.includes(id));
    const gone = bill.payments.length - left.length;
    bill.review = false;
    bill.payments = left;
    // With two payments gone the entry is "offen:2", with none just "offen".
    log(bill, "status", gone ? `offen:${gone}` : state, by);
  }
}

function pay(data: Pick<FirmData, "bills">, bill: Bill, options: StatusOptions): void {
  const { by = "", date, payer = "", note } = options;
  const { open } = totals(data, bill);
  const amount = cents(options.amount ?? open);
  const hasAmount = bill.gross > 0;
  // Zero passes only for a bill that has a gross and nothing open: it is then marked as paid
  // without a payment.
  if (!(amount > 0) && (open > 0 || !hasAmount)) throw new Failure("bill:amount");
  // A bill without a gross takes on what was paid as its gross, split by its own rate.
  if (!hasAmount) Object.assign(bill, fromGross(amount, bill.rate));
  bill.review = false;
  if (amount > 0) {
    const { by: paidBy } = addPayment(bill, { date, by: payer, amount, note });
    // 12050 cents paid by "Kasse" give "120.50 · Kasse"; without a payer only "120.50" is left.
    log(bill, "pay", (amount / 100).toFixed(2) + (paidBy && ` · ${paidBy}`), by);
  } else {
    log(bill, "status", "bezahlt", by);
  }
}
