// Which booking of a bank file pays which open invoice: money that goes out pays supplier bills, money that comes in
// the firm's own invoices. Nothing is booked here.

import type { ISODate } from "../base/dates.ts";
import { ibanClean } from "../base/iban.ts";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { isRevenue } from "../data/status.ts";
import type { Doc } from "../documents/doc.ts";
import type { BankBooking } from "./camt.ts";
import { namedBy } from "./namedInvoice.ts";
import { sameName } from "./names.ts";
import { totalsIn } from "./state.ts";

export type Reason = "ref" | "iban" | "name" | "amount";
/** Booked before the invoice was written; it names another one; or other open invoices are the same to the booking. */
export type Doubt = "early" | "other" | "several";

export interface BankMatch {
  e: BankBooking;
  kind: "bill" | "doc";
  id: string;
  /** Else somebody has to look. */
  sure: boolean;
  why: Reason;
  /** Why a match that would be sure isn't. */
  doubt?: Doubt;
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

/**
 * One after the other, each for all bookings: a guess must not take the invoice that a later booking names, nor an
 * amount alone that of a similar name, nor an old payment that of one from after the invoice.
 */
const STEPS = [
  ["named", false],
  ["named", true],
  ["account", false],
  ["alike", false],
  ["account", true],
  ["alike", true],
  ["only", false],
  ["only", true],
] as const;

export function match(
  data: Data,
  bookings: readonly BankBooking[],
  invoices: OwnInvoices,
): Matching {
  const items = {
    out: new OpenItems(openBills(data)),
    in: new OpenItems(openDocs(data, invoices)),
  };
  const isKnown = takenOver(data);
  const fresh = bookings.filter((booking) => !isKnown(booking));
  // Whichever is paid first is the oldest, also in files with the newest first.
  const inTime = fresh.toSorted((a, b) => compare(a.date, b.date));
  const found = new Map<BankBooking, BankMatch>();
  for (const [step, isEarly] of STEPS) {
    for (const booking of inTime) {
      const match = found.has(booking) ? undefined : items[booking.dir][step](booking, isEarly);
      if (match) found.set(booking, match);
    }
  }
  return {
    matches: fresh.flatMap((booking) => found.get(booking) ?? []),
    rest: fresh.filter((booking) => !found.has(booking)),
    known: bookings.filter(isKnown),
  };
}

function takenOver({ bankSeen }: Pick<Data, "bankSeen">): (booking: BankBooking) => boolean {
  const seen = new Set(bankSeen);
  return ({ key, formerKey }) => seen.has(key) || (formerKey !== undefined && seen.has(formerKey));
}

/** What can still be booked: meanwhile others may have paid or changed the invoices, or read the same file. */
export function stillOpen(
  data: Data,
  matches: readonly BankMatch[],
  invoices: OwnInvoices,
): BankMatch[] {
  const isKnown = takenOver(data);
  const key = ({ kind, id }: Pick<OpenItem, "kind" | "id">) => `${kind} ${id}`;
  const items = new Map(
    [...openBills(data), ...openDocs(data, invoices)].map((item) => [key(item), item]),
  );
  return matches.filter((match) => {
    const { e, why } = match;
    const { open = 0, cur } = items.get(key(match)) ?? {};
    const isOwed = why === "ref" ? open > 0 : open === e.amount;
    return isOwed && (!e.cur || e.cur === cur) && !isKnown(e);
  });
}

interface OpenItem {
  kind: BankMatch["kind"];
  id: string;
  open: Cents;
  cur: string;
  refs: readonly string[];
  iban: string;
  date: ISODate | "";
  /** Whoever pays writes the number into the payment. */
  named: ReturnType<typeof namedBy>;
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
    date: bill.date,
    named: namedBy(bill.number),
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
    date: doc.date,
    named: namedBy(doc.number),
    name: name(doc),
  }));
}

/** Each pays one booking of a file. The oldest comes first. */
class OpenItems {
  private readonly byRef = new Map<string, OpenItem[]>();
  private readonly byAmount: Map<number, OpenItem[]>;
  private readonly taken = new Map<OpenItem, BankMatch>();

  constructor(all: readonly OpenItem[]) {
    const items = all
      .filter(({ open }) => open > 0)
      .toSorted((a, b) => compare(a.date || "9", b.date || "9"));
    this.byAmount = Map.groupBy(items, ({ open }) => open);
    for (const item of items) {
      for (const ref of item.refs.filter(Boolean)) {
        const same = this.byRef.get(ref);
        if (same) same.push(item);
        else this.byRef.set(ref, [item]);
      }
    }
  }

  /** The booking says which one it pays. */
  named(booking: BankBooking, isEarly: boolean): BankMatch | undefined {
    const slips = (this.byRef.get(booking.ref) ?? []).filter(this.fits(booking, isEarly));
    // The digits of RE-15-2 and RE-152 are the same.
    const whole = slips.filter(({ open }) => open === booking.amount);
    const byRef = this.settle(whole.length > 0 ? whole : slips, booking, "ref");
    if (byRef) return byRef;
    const equal = this.equal(booking, isEarly);
    return booking.dir === "in"
      ? this.settle(numbered(equal, booking), booking, "name")
      : this.settle(numbered(ofAccount(equal, booking), booking), booking, "iban");
  }

  account(booking: BankBooking, isEarly: boolean): BankMatch | undefined {
    return this.settle(ofAccount(this.equal(booking, isEarly), booking), booking, "iban");
  }

  alike(booking: BankBooking, isEarly: boolean): BankMatch | undefined {
    const payer = booking.name || booking.msg;
    const alike = this.equal(booking, isEarly).filter(
      (item) => !this.taken.has(item) && sameName(item.name, payer),
    );
    const item = numbered(alike, booking)[0] ?? alike[0];
    return item && this.take(item, { e: booking, why: "name", sure: false });
  }

  only(booking: BankBooking, isEarly: boolean): BankMatch | undefined {
    const equal = [...this.equal(booking, false), ...this.equal(booking, true)];
    const [only, ...others] = equal.filter((item) => !this.taken.has(item));
    if (!only || others.length > 0 || isBefore(booking, only) !== isEarly) return undefined;
    return this.take(only, { e: booking, why: "amount", sure: false });
  }

  /** Also those that may be paid by another booking: while that isn't sure, neither is this one. */
  private fits(booking: BankBooking, isEarly: boolean): (item: OpenItem) => boolean {
    const { cur } = booking;
    return (item) =>
      !this.taken.get(item)?.sure &&
      (!cur || cur === item.cur) &&
      isBefore(booking, item) === isEarly;
  }

  private equal(booking: BankBooking, isEarly: boolean): OpenItem[] {
    return (this.byAmount.get(booking.amount) ?? []).filter(this.fits(booking, isEarly));
  }

  private settle(
    candidates: readonly OpenItem[],
    e: BankBooking,
    why: Reason,
  ): BankMatch | undefined {
    const told = candidates.length > 1 ? numbered(candidates, e) : [];
    const rivals = told.length > 0 ? told : candidates;
    const item = rivals.find((each) => !this.taken.has(each));
    if (!item) return undefined;
    const doubt =
      (isBefore(e, item) && "early") ||
      (why === "iban" && isOfOther(e, item) && "other") ||
      (rivals.length > 1 && "several");
    return this.take(item, { e, why, sure: !doubt, ...(doubt && { doubt }) });
  }

  private take(item: OpenItem, found: Omit<BankMatch, "kind" | "id">): BankMatch {
    const match = { ...found, kind: item.kind, id: item.id };
    this.taken.set(item, match);
    return match;
  }
}

/** Perhaps paid in advance, more often the payment of an earlier invoice. */
function isBefore({ date }: BankBooking, item: OpenItem): boolean {
  return date !== "" && date < item.date;
}

/** A phone company's bills are all alike: the reference or the number in the message may be last month's. */
function isOfOther(booking: BankBooking, { refs, named }: OpenItem): boolean {
  const { ref } = booking;
  return (ref !== "" && refs.some((own) => own && own !== ref)) || named(booking) === "other";
}

function ofAccount(items: readonly OpenItem[], { iban }: BankBooking): OpenItem[] {
  return iban ? items.filter((item) => item.iban === iban) : [];
}

/** Those whose number the booking tells. */
function numbered(items: readonly OpenItem[], booking: BankBooking): OpenItem[] {
  return items.filter(({ named }) => named(booking) === "own");
}

const MOST_KEYS = 5000;

/** The bookings that were taken over are not offered again. */
export function remember(data: Pick<FirmData, "bankSeen">, keys: readonly string[]): void {
  data.bankSeen = [...new Set([...(data.bankSeen ?? []), ...keys])].slice(-MOST_KEYS);
}
