// Which booking of a bank file pays which open invoice: money that goes out pays supplier bills, money that comes in
// the firm's own invoices. Nothing is booked here.

import { ibanClean } from "../base/iban.ts";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { isRevenue } from "../data/status.ts";
import type { Doc } from "../documents/doc.ts";
import type { BankBooking } from "./camt.ts";
import { totalsIn } from "./state.ts";

export type Reason = "ref" | "iban" | "name" | "amount";

export interface BankMatch {
  e: BankBooking;
  kind: "bill" | "doc";
  id: string;
  /** Else somebody has to look. */
  sure: boolean;
  why: Reason;
}

/** What is known of the firm's own invoices. */
export interface OwnInvoices {
  open(invoice: Doc): Cents;
  name(invoice: Doc): string;
  /** The references that its payment slip may carry. */
  refs(invoice: Doc): readonly string[];
}

export interface Matching {
  matches: BankMatch[];
  /** Without a match. */
  rest: BankBooking[];
  /** Taken over before. */
  known: BankBooking[];
}

type Data = Pick<FirmData, "docs" | "bills" | "bankSeen">;

export function match(
  data: Data,
  bookings: readonly BankBooking[],
  invoices: OwnInvoices,
): Matching {
  const seen = new Set(data.bankSeen);
  const items = {
    out: new OpenItems(openBills(data)),
    in: new OpenItems(openDocs(data, invoices)),
  };
  const result: Matching = { matches: [], rest: [], known: [] };
  for (const booking of bookings) {
    const found = seen.has(booking.key) ? undefined : items[booking.dir].take(booking);
    if (found) result.matches.push(found);
    else result[seen.has(booking.key) ? "known" : "rest"].push(booking);
  }
  return result;
}

interface OpenItem {
  kind: BankMatch["kind"];
  id: string;
  open: Cents;
  cur: string;
  refs: readonly string[];
  iban: string;
  /** Own invoices: the customer writes it into his payment. */
  number: string;
  name: string;
}

const plain = (reference: string) => reference.replace(/\s/g, "").toUpperCase();

function openBills(data: Data): OpenItem[] {
  const totalsOf = totalsIn(data);
  const bills = (data.bills ?? []).filter(({ kind }) => kind === "rechnung");
  return bills.map((bill) => ({
    kind: "bill",
    id: bill.id,
    open: totalsOf(bill).open,
    cur: bill.cur,
    refs: [plain(bill.pay?.ref ?? "")],
    iban: ibanClean(bill.pay?.iban),
    number: "",
    name: bill.supplier,
  }));
}

function openDocs({ docs }: Data, { open, name, refs }: OwnInvoices): OpenItem[] {
  return docs.filter(isRevenue).map((doc) => ({
    kind: "doc",
    id: doc.id,
    open: open(doc),
    cur: region.R[doc.land ?? region.code()].currency,
    refs: refs(doc).map(plain),
    iban: "",
    number: norm(doc.number),
    name: name(doc),
  }));
}

/** Each pays one booking of a file. The first in the firm's list comes first. */
class OpenItems {
  private readonly byRef = new Map<string, OpenItem[]>();
  private readonly byAmount: Map<number, OpenItem[]>;
  private readonly taken = new Set<OpenItem>();

  constructor(all: readonly OpenItem[]) {
    const items = all.filter(({ open }) => open > 0);
    this.byAmount = Map.groupBy(items, ({ open }) => open);
    for (const item of items) {
      for (const ref of item.refs.filter(Boolean)) {
        const same = this.byRef.get(ref);
        if (same) same.push(item);
        else this.byRef.set(ref, [item]);
      }
    }
  }

  take(booking: BankBooking): BankMatch | undefined {
    const { ref, iban, cur, name, msg, amount } = booking;
    const isFree = (item: OpenItem) => !this.taken.has(item) && (!cur || cur === item.cur);
    const named = ref ? this.byRef.get(ref)?.find(isFree) : undefined;
    const equal = (this.byAmount.get(amount) ?? []).filter(isFree);
    const message = norm(msg);
    const found: [item: OpenItem | undefined, why: Reason, sure: boolean][] = [
      [named, "ref", true],
      [equal.find((item) => iban && item.iban === iban), "iban", true],
      [equal.find((item) => holds(message, item.number)), "name", true],
      [equal.find((item) => sameName(item.name, name || msg)), "name", false],
      [equal.length === 1 ? equal[0] : undefined, "amount", false],
    ];
    for (const [item, why, sure] of found) {
      if (!item) continue;
      this.taken.add(item);
      return { e: booking, kind: item.kind, id: item.id, sure, why };
    }
    return undefined;
  }
}

/** RE-2026-1 does not stand in "RE-2026-12". */
function holds(message: string, number: string): boolean {
  if (!number) return false;
  for (let at = message.indexOf(number); at >= 0; at = message.indexOf(number, at + 1)) {
    const beside = message.slice(Math.max(0, at - 1), at) + message.charAt(at + number.length);
    if (!/[a-z\d]/.test(beside)) return true;
  }
  return false;
}

const FORMS = new Set(["gmbh", "sarl", "sagl"]);

/** One name within the other, or a word that both have. */
export function sameName(a: string, b: string): boolean {
  const letters = (name: string) => norm(name).replace(/[^a-z\d]/g, "");
  const [one, other] = [letters(a), letters(b)];
  if (!one || !other) return false;
  if (one.includes(other) || other.includes(one)) return true;
  const words = (name: string) =>
    norm(name)
      .split(/[^a-z\d]+/)
      .filter((word) => word.length >= 4 && !FORMS.has(word));
  const known = new Set(words(a));
  return words(b).some((word) => known.has(word));
}

const MOST_KEYS = 5000;

/** The bookings that were taken over are not offered again. */
export function remember(data: Pick<FirmData, "bankSeen">, keys: readonly string[]): void {
  data.bankSeen = [...new Set([...(data.bankSeen ?? []), ...keys])].slice(-MOST_KEYS);
}
