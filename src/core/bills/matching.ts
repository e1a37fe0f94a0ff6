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
  const items = {
    out: new OpenItems(openBills(data)),
    in: new OpenItems(openDocs(data, invoices)),
  };
  const seen = new Set(data.bankSeen);
  const fresh = bookings.filter(({ key }) => !seen.has(key));
  // A guess must not take the invoice that a later booking names, nor an amount alone that of a similar name.
  const named = new Map(fresh.map((booking) => [booking, items[booking.dir].named(booking)]));
  const left = fresh.filter((booking) => !named.get(booking));
  const alike = new Map(left.map((booking) => [booking, items[booking.dir].alike(booking)]));
  const found = new Map(
    fresh.map((booking) => [
      booking,
      named.get(booking) ?? alike.get(booking) ?? items[booking.dir].only(booking),
    ]),
  );
  return {
    matches: fresh.flatMap((booking) => found.get(booking) ?? []),
    rest: fresh.filter((booking) => !found.get(booking)),
    known: bookings.filter(({ key }) => seen.has(key)),
  };
}

/** What can still be booked: meanwhile others may have paid or changed the invoices, or read the same file. */
export function stillOpen(
  data: Data,
  matches: readonly BankMatch[],
  invoices: OwnInvoices,
): BankMatch[] {
  const seen = new Set(data.bankSeen);
  const key = ({ kind, id }: Pick<OpenItem, "kind" | "id">) => `${kind} ${id}`;
  const items = new Map(
    [...openBills(data), ...openDocs(data, invoices)].map((item) => [key(item), item]),
  );
  return matches.filter((match) => {
    const { e, why } = match;
    const { open = 0, cur } = items.get(key(match)) ?? {};
    const isOwed = why === "ref" ? open > 0 : open === e.amount;
    return isOwed && (!e.cur || e.cur === cur) && !seen.has(e.key);
  });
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

  /** Sure: the booking says what it pays. */
  named(booking: BankBooking): BankMatch | undefined {
    // The digits of RE-15-2 and RE-152 are the same.
    const slips = this.byRef.get(booking.ref)?.filter(this.isFree(booking)) ?? [];
    const slip = slips.find(({ open }) => open === booking.amount) ?? slips[0];
    if (slip) return this.take(slip, booking, "ref", true);
    const equal = this.equal(booking);
    const account = equal.find(({ iban }) => iban && iban === booking.iban);
    if (account) return this.take(account, booking, "iban", true);
    const message = norm(booking.msg);
    const number = equal.find(({ number }) => holds(message, number));
    return number && this.take(number, booking, "name", true);
  }

  alike(booking: BankBooking): BankMatch | undefined {
    const payer = booking.name || booking.msg;
    const alike = this.equal(booking).find(({ name }) => sameName(name, payer));
    return alike && this.take(alike, booking, "name", false);
  }

  only(booking: BankBooking): BankMatch | undefined {
    const [only, ...others] = this.equal(booking);
    return only && others.length === 0 ? this.take(only, booking, "amount", false) : undefined;
  }

  private isFree({ cur }: BankBooking): (item: OpenItem) => boolean {
    return (item) => !this.taken.has(item) && (!cur || cur === item.cur);
  }

  private equal(booking: BankBooking): OpenItem[] {
    return (this.byAmount.get(booking.amount) ?? []).filter(this.isFree(booking));
  }

  private take(item: OpenItem, e: BankBooking, why: Reason, sure: boolean): BankMatch {
    this.taken.add(item);
    return { e, kind: item.kind, id: item.id, sure, why };
  }
}

/** RE-2026-1 stands neither in "RE-2026-12" nor in "RE-2026-1-2". */
function holds(message: string, number: string): boolean {
  if (!number) return false;
  for (let at = message.indexOf(number); at >= 0; at = message.indexOf(number, at + 1)) {
    const before = message.slice(Math.max(0, at - 1), at);
    const after = message.slice(at + number.length);
    if (!/[a-z\d]/.test(before) && !/^(-?\d|[a-z])/.test(after)) return true;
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
