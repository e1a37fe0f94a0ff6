// Fills a new supplier bill with what was read from the paper. What somebody typed stays.

import { type ISODate, todayISO } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import { letters } from "../base/text.ts";
import { amount } from "./amounts.ts";
import { type Bill, fromGross } from "./bill.ts";
import { sameName } from "./names.ts";
import { due, type QrPayment } from "./paymentCode.ts";
import { INVOICE } from "./words.ts";

/** What the text of an invoice or its e-invoice tells. Whatever was not found is absent or empty. */
export interface ReadInvoice {
  number?: string;
  date?: ISODate | "";
  due?: ISODate | "";
  supplier?: string;
  total?: Cents;
  net?: Cents;
  rate?: number;
  unsure?: boolean;
  cur?: string;
  iban?: string;
  ref?: string;
  uid?: string;
  /** It is a credit note. */
  credit?: boolean;
  /** All that stands on the paper. */
  lines?: readonly string[];
}

/** Swiss amounts are rounded to five centimes. */
const ROUNDING = 5;

export function applyQr(bill: Bill, payment: QrPayment, today: ISODate = todayISO()): Bill {
  const { number = "", date, rate, net = 0, vat = 0, uid = "" } = payment.bill ?? {};
  bill.supplier ||= payment.supplier.slice(0, 200);
  bill.number ||= number;
  if (date && isUndated(bill, today)) bill.date = date;
  bill.due ||= due(payment);
  bill.subject ||= payment.msg.slice(0, 200);
  if (isNumberOnly(bill)) bill.subject = "";
  const total = askedBy(payment);
  // What of the amount is tax is a guess then: nothing is told of it, or a part without tax is left out.
  const unsure = net ? Math.abs(total - net - vat) > ROUNDING : rate === undefined;
  if (!isTyped(bill)) setAmounts(bill, { cur: payment.cur, rate, total, net, unsure });
  const { iban, refType, ref } = payment;
  bill.pay = { iban, refType, ref, uid };
  return bill;
}

/** A payment code that has filled the bill before tells no more than its total: the text says what of it is tax. */
export function applyText(
  bill: Bill,
  read: ReadInvoice,
  today: ISODate = todayISO(),
  code?: QrPayment,
): Bill {
  if (code && isOfAnother(read, code)) {
    bill.unsure = true;
    return bill;
  }
  const { supplier = "", number = "", date, due = "" } = read;
  bill.supplier ||= supplier.slice(0, 200);
  bill.number ||= number.slice(0, 60);
  if (date && isUndated(bill, today)) bill.date = date;
  bill.due ||= due;
  if (!isTyped(bill)) setAmounts(bill, read);
  else if (code && bill.gross === askedBy(code)) compare(bill, read, code);
  if (read.credit && bill.payments.length === 0) bill.kind = "gutschrift";
  if (isNumberOnly(bill)) bill.subject = "";
  if (read.iban || read.ref || read.uid) {
    const { iban, refType = "", ref, uid } = bill.pay ?? {};
    bill.pay = {
      iban: iban || read.iban || "",
      refType,
      ref: ref || read.ref || "",
      uid: uid || read.uid || "",
    };
  }
  return bill;
}

/** A code without an amount may tell the net and the tax. */
function askedBy({ amount, bill }: QrPayment): number {
  return amount || (bill?.net ?? 0) + (bill?.vat ?? 0);
}

/** The text may know more of the tax than the code. Where they contradict each other, the amounts are marked. */
function compare(bill: Bill, read: ReadInvoice, code: QrPayment): void {
  const { total, net } = read;
  if (!total) return;
  const isOther = Math.abs(total - bill.gross) > (code.amount ? 0 : ROUNDING);
  const { rate, net: coded, vat = 0 } = code.bill ?? {};
  const tax = coded ? vat : fromGross(total, rate ?? 0).vat;
  const isOtherTax =
    rate !== undefined && net && !read.unsure && Math.abs(total - net - tax) > ROUNDING;
  if (!isOther && (!coded || bill.unsure)) setAmounts(bill, { ...read, cur: bill.cur });
  if (isOther || isOtherTax) bill.unsure = true;
}

/** Two bills were scanned as one: the text contradicts the code. Many let somebody else collect their money. */
export function isOfAnother(read: ReadInvoice, code: QrPayment): boolean {
  const { supplier = "", number = "", total = 0, unsure, iban, lines = [] } = read;
  const known = letters(number);
  const coded = letters(code.bill?.number ?? "");
  const told = coded || (NUMBER_ONLY.exec(letters(code.msg))?.[1] ?? "");
  const isOtherSupplier = supplier !== "" && !sameName(supplier, code.supplier);
  if (total > 0 && total === code.amount) {
    // The total may stand on a page of the code's own bill.
    const isNamed = [...lines, number].some((text) => letters(text).includes(told));
    return isOtherSupplier && (!isNamed || Boolean(unsure)) && !isPayeeOn(read, code);
  }
  if (!known || (told && known.includes(told))) return false;
  if (letters(code.msg + code.ref).includes(known)) return false;
  if (told && total > 0 && code.amount > 0 && (coded || isOtherSupplier)) return true;
  const isAmountOn = lines.some((row) =>
    row.split("\t").some((cell) => amount(cell) === code.amount),
  );
  const isTold = Boolean(coded || iban || (total > 0 && code.amount > 0));
  return isOtherSupplier && isTold && !isAmountOn && !isPayeeOn(read, code);
}

/** Somewhere on the paper stands who gets the money, or his account. */
function isPayeeOn({ iban, lines = [] }: ReadInvoice, code: QrPayment): boolean {
  const text = letters(lines.join(""));
  const payee = letters(code.supplier);
  return (
    iban === code.iban ||
    text.includes(letters(code.iban)) ||
    (payee.length > 3 && text.includes(payee))
  );
}

const LABEL = `(?:${INVOICE.source}|r[eg]?)?(?:s?n(?:ummer|umero|[ro])?)?`;
const BEFORE_NUMBER = new RegExp(`^${LABEL}$`);
/** "Rechnung Nr. 2026-17" */
const NUMBER_ONLY = new RegExp(String.raw`^${LABEL}([a-z]{0,3}\d+)$`);

/** The message of many payments is the bill's number, which has a field of its own. */
function isNumberOnly({ subject, number }: Bill): boolean {
  const [told, known] = [letters(subject), letters(number)];
  return known !== "" && told.endsWith(known) && BEFORE_NUMBER.test(told.slice(0, -known.length));
}

/** A new bill has today's date until somebody knows better. */
function isUndated({ date }: Bill, today: ISODate): boolean {
  return !date || date === today;
}

function isTyped({ gross }: Bill): boolean {
  return gross > 0;
}

const CURRENCIES = new Set(["CHF", "EUR", "USD", "GBP"]);

interface ReadAmounts {
  cur?: string;
  rate?: number;
  total?: number;
  net?: number;
  unsure?: boolean;
}

/** An amount in money that bills can't have would be a wrong one. */
function setAmounts(bill: Bill, read: ReadAmounts): void {
  const { cur, rate, total = 0, net = 0, unsure = false } = read;
  if (cur && !CURRENCIES.has(cur)) return;
  if (cur) bill.cur = cur;
  if (rate !== undefined && rate >= 0) bill.rate = rate;
  else if (total > 0 && net === total) bill.rate = 0;
  if (!(total > 0)) return;
  bill.unsure = unsure;
  const isSplit = net > 0 && net <= total;
  Object.assign(
    bill,
    isSplit ? { net, vat: total - net, gross: total } : fromGross(total, bill.rate),
  );
}
