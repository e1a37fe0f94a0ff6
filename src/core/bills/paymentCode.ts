// Payment codes on supplier bills, after their QR symbol was decoded: the Swiss QR-bill with the particulars that its
// issuer may add (Swico S1), and the code for SEPA transfers (EPC).

import { addDays, type ISODate, parseISO, toISO } from "../base/dates.ts";
import { ibanClean } from "../base/iban.ts";
import { type Cents, cents, toCents } from "../base/money.ts";
import { joined } from "../base/text.ts";
import { readNumber } from "../base/typed.ts";
import type { ReferenceType } from "./bill.ts";

export interface QrPayment {
  kind: "ch" | "epc";
  iban: string;
  bic?: string;
  supplier: string;
  address?: { street: string; zip: string; city: string; country: string };
  /** 0 when the payer is to fill it in. */
  amount: Cents;
  cur: string;
  refType: ReferenceType;
  ref: string;
  msg: string;
  bill?: Swico;
}

export interface Swico {
  number?: string;
  date?: ISODate;
  uid?: string;
  /** Percent. With several rates, that of the largest part. */
  rate?: number;
  net?: Cents;
  vat?: Cents;
  /** Days until the net amount is due. */
  days?: number;
}

/**
 * A Swiss code begins with SPC and a SEPA code with BCD, so a text fits one of them at most.
 * Without an account the payment is dropped.
 */
export function parse(text: string): QrPayment | undefined {
  // CRLF comes first in the pattern; otherwise it would count as two line ends and shift the
  // numbers of the lines below.
  const lines = text
    .replace(/^\ufeff/, "")
    .split(/\r\n|\n|\r/)
    .map((line) => line.trim());
  /** Counted from 1, as the standards do. */
  const line = (number: number) => lines[number - 1] ?? "";
  const payment = swissBill(line, lines) ?? sepaTransfer(line);
  return payment?.iban ? payment : undefined;
}

type Line = (number: number) => string;

function swissBill(line: Line, lines: readonly string[]): QrPayment | undefined {
  if (line(1) !== "SPC" || !/^0[12]\d\d$/.test(line(2)) || lines.length < 28) return undefined;
  const isCombined = line(5) === "K";
  const refType = line(28);
  const info = lines.slice(31).find((text) => text.startsWith("//S1/"));
  return {
    kind: "ch",
    iban: ibanClean(line(4)),
    supplier: line(6),
    address: {
      street: isCombined ? line(7) : joined(" ", line(7), line(8)),
      zip: isCombined ? "" : line(9),
      city: isCombined ? line(8) : line(10),
      country: line(11),
    },
    amount: amountOf(line(19)),
    cur: line(20) === "EUR" ? "EUR" : "CHF",
    refType: refType === "QRR" || refType === "SCOR" ? refType : "NON",
    ref: line(29).replace(/\s/g, ""),
    msg: line(30),
    bill: info === undefined ? undefined : swico(info),
  };
}

function sepaTransfer(line: Line): QrPayment | undefined {
  if (line(1) !== "BCD" || !/^00[12]$/.test(line(2)) || line(4) !== "SCT") return undefined;
  // "EUR12.50" gives EUR and 12.50. Any other shape leaves the defaults: EUR and no amount.
  const [, cur = "EUR", amount = ""] = /^([A-Z]{3})(\d+(?:[.,]\d{1,2})?)$/.exec(line(8)) ?? [];
  const ref = line(10).replace(/\s/g, "");
  return {
    kind: "epc",
    iban: ibanClean(line(7)),
    bic: line(5),
    supplier: line(6),
    amount: amountOf(amount),
    cur,
    refType: ref ? "SCOR" : "NON",
    ref,
    msg: line(11),
  };
}

/** Some programs write "12,50", "1,250" or "1'250.50" where the standard has 12.50, 1250 and 1250.50. */
function amountOf(text: string): Cents {
  // A comma goes when exactly three digits follow: "1,250" becomes 1250, while "12,50" keeps its
  // comma for readNumber().
  const number = text.replace(/(?<=\d),(?=\d{3}(?!\d))/g, "");
  return toCents(Math.max(0, readNumber(number, ".") ?? 0));
}

// ---- What the issuer of a Swiss bill adds ----

export function swico(text: string): Swico | undefined {
  const info = text.trim();
  if (!info.startsWith("//S1/")) return undefined;
  const parts = split(info.slice("//S1/".length));
  const values = new Map<string, string>();
  // Tags and values take turns: "10/A-7/11/260512" gives A-7 for 10 and 260512 for 11. A last tag
  // without value is dropped, and a repeated one keeps its later value.
  for (let i = 0; i + 1 < parts.length; i += 2) values.set(parts[i] ?? "", parts[i + 1] ?? "");
  const value = (tag: string) => values.get(tag) ?? "";
  return {
    ...(value("10") && { number: value("10").slice(0, 60) }),
    ...dated(value("11")),
    ...(/^\d{9}$/.test(value("30")) && { uid: fmtUid(value("30")) }),
    ...taxed(value("32")),
    ...payable(value("40")),
  };
}

/** A backslash takes the next sign as it is. */
function split(text: string): string[] {
  const end = "\0";
  // One pass handles both signs, so a slash behind a backslash stays in the value instead of
  // parting it.
  return text.replace(/\\(.)|\//gs, (_, sign?: string) => sign ?? end).split(end);
}

/** "CHE-123.456.789" */
export function fmtUid(digits: string): string {
  // `\B` keeps a point from the front, where nine digits would match too.
  return `CHE-${digits.replace(/\B(?=(\d{3})+$)/g, ".")}`;
}

export function isRealDay(day: ISODate): boolean {
  return toISO(parseISO(day)) === day;
}

function dated(digits: string): Pick<Swico, "date"> {
  // "260512" becomes 2026-05-12. A text of another shape comes back unchanged, which the next line
  // tests.
  const date = digits.replace(/^(\d\d)(\d\d)(\d\d)$/, "20$1-$2-$3");
  return date !== digits && isRealDay(date) ? { date } : {};
}

const entriesOf = (value: string) => value.split(";").map((entry) => entry.trim().split(":"));
/**
 * Number() makes 0 of blank text, so that has to be ruled out first.
 */
const isNumber = (text: string | undefined) =>
  Boolean(text?.trim()) && Number.isFinite(Number(text));

/** "8.1", or the nets of several rates: "8.1:1000;2.6:51.8". */
function taxed(details: string): Pick<Swico, "rate" | "net" | "vat"> {
  const entries = entriesOf(details).filter(([rate]) => isNumber(rate));
  const [first] = entries;
  if (!first) return {};
  if (entries.length === 1 && first.length === 1) return { rate: Number(first[0]) };
  // One entry without a readable net drops rate, net and tax together, as the sums would lack its
  // part.
  if (!entries.every((entry) => entry.length === 2 && isNumber(entry[1]))) return {};
  const groups = entries.map(([rate, net]) => ({ rate: Number(rate), net: toCents(net) }));
  // In the example above 1000 is the larger net, so the rate is 8.1, beside a net of 1051.80. Of
  // equal nets the first stays.
  const largest = groups.reduce((best, group) => (group.net > best.net ? group : best));
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0) as Cents;
  return {
    rate: largest.rate,
    net: sum(groups.map(({ net }) => net)),
    vat: sum(groups.map(({ rate, net }) => cents((net * rate) / 100))),
  };
}

/** "2:10;0:30" is 2 % off within 10 days, or the whole amount within 30. */
function payable(conditions: string): Pick<Swico, "days"> {
  const terms = entriesOf(conditions)
    .filter((entry) => entry.length === 2 && entry.every(isNumber))
    .map(([discount, days]) => ({ discount: Number(discount), days: Number(days) }));
  // The term without discount counts, 30 days in the example; failing that, the last one.
  const { days } = terms.find(({ discount }) => discount === 0) ?? terms.at(-1) ?? {};
  return days !== undefined && days >= 0 && days <= 365 ? { days } : {};
}

/**
 * 0 days are a real term, due on the bill's own date, hence the comparison with undefined.
 */
export function due({ bill }: Pick<QrPayment, "bill">): ISODate | "" {
  return bill?.date && bill.days !== undefined ? addDays(bill.date, bill.days) : "";
}
