// What the lists of offers and invoices show: filtered, found, sorted and summed up.

import { type ISODate, todayISO } from "../../base/dates.ts";
import type { Cents } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import { norm } from "../../base/text.ts";
import type { FirmData } from "../../data/firm.ts";
import { custName, status } from "../../data/index.ts";
import type { Customer } from "../../sales/customer.ts";
import type { Doc, DocStatus, DocType } from "../doc.ts";
import { totalsOf } from "../totals.ts";
import { OWED } from "./payments.ts";

export interface DocRow {
  doc: Doc;
  customer: Customer | null;
  name: string;
  status: DocStatus;
  gross: Cents;
  /** What is still owed; nothing where nobody waits for money. */
  owed: Cents | null;
}

export function docRows(
  { docs, customers }: Pick<FirmData, "docs" | "customers">,
  type: DocType,
  today: ISODate = todayISO(),
): DocRow[] {
  const byId = new Map(customers.map((customer) => [customer.id, customer]));
  return docs
    .filter((doc) => doc.type === type)
    .map((doc) => {
      const customer = doc.cust ?? byId.get(doc.customerId ?? "") ?? null;
      const state = status(doc, today);
      const { gross, open } = totalsOf(doc);
      const owed = type === "rechnung" && OWED.has(state) ? open : null;
      return { doc, customer, name: custName(customer), status: state, gross, owed };
    });
}

// ---- Filters ----

export const FILTERS = {
  angebot: ["alle", "entwurf", "offen", "angenommen", "abgelehnt", "abgelaufen"],
  rechnung: [
    "alle",
    "entwurf",
    "offen",
    "ueberfaellig",
    "teilbezahlt",
    "bezahlt",
    "storniert",
    "storno",
  ],
} as const satisfies Record<DocType, readonly ("alle" | DocStatus)[]>;

export interface Filter {
  /** A status or "alle". */
  f: string;
  /** A year or "alle". */
  y: string;
  q: string;
  /** An offer category, "-" for offers without one. */
  cat: string;
}

/** `isCategory` tells whether a category still exists. */
export function findDocs(
  rows: readonly DocRow[],
  { f, y, q, cat }: Filter,
  isCategory: (id: string | undefined) => boolean = () => false,
): DocRow[] {
  const sought = norm(q.trim());
  return rows.filter((row) => {
    const { doc } = row;
    if (f !== "alle" && row.status !== f && !(f === "offen" && row.owed !== null)) return false;
    if (y !== "alle" && !doc.date.startsWith(y)) return false;
    if (cat && (cat === "-" ? isCategory(doc.cat) : doc.cat !== cat)) return false;
    return !sought || textOf(row).includes(sought);
  });
}

const texts = new WeakMap<DocRow, string>();

/** What a search looks through, made when somebody searches first. */
function textOf(row: DocRow): string {
  let text = texts.get(row);
  if (text === undefined) {
    const { doc, customer, name } = row;
    text = norm([doc.number, name, doc.subject, customer?.city, customer?.number].join(" "));
    texts.set(row, text);
  }
  return text;
}

/** How many documents have a status; "alle" counts them all. */
export function countStatuses(rows: readonly DocRow[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>([["alle", rows.length]]);
  for (const { status } of rows) counts.set(status, (counts.get(status) ?? 0) + 1);
  return counts;
}

/** Newest first. */
export function yearsOf(rows: readonly DocRow[]): string[] {
  return [...new Set(rows.map(({ doc }) => doc.date.slice(0, 4)))].sort().reverse();
}

// ---- Order ----

const SORT_VALUES = {
  number: ({ doc }) => doc.number || "",
  cust: ({ name }) => name.toLowerCase(),
  date: ({ doc }) => doc.date + (doc.number || ""),
  due: ({ doc }) => (doc.type === "angebot" ? doc.validUntil : doc.dueDate) || "",
  amount: ({ gross }) => gross,
  open: ({ doc }) => totalsOf(doc).open,
  status: ({ status }) => status,
} satisfies Record<string, (row: DocRow) => string | number>;

export type SortKey = keyof typeof SORT_VALUES;

export function isSortKey(key: string): key is SortKey {
  return Object.hasOwn(SORT_VALUES, key);
}

/** Newest and largest first; names and numbers from the beginning. */
export function startsDown(key: SortKey): boolean {
  return key === "date" || key === "due" || key === "amount" || key === "open";
}

/** Equal ones keep their order. */
export function sortDocs(rows: readonly DocRow[], by: SortKey, isDown: boolean): DocRow[] {
  const sortValue: (row: DocRow) => string | number = SORT_VALUES[by];
  const direction = isDown ? -1 : 1;
  return rows
    .map((row) => ({ row, value: sortValue(row) }))
    .sort((a, b) => (a.value < b.value ? -direction : a.value > b.value ? direction : 0))
    .map(({ row }) => row);
}

// ---- Sums ----

/** Amounts from before the firm changed its country may be in other money, which doesn't add up with this one. */
export function byMoney(rows: readonly DocRow[]): DocRow[][] {
  const moneyOf = ({ doc }: DocRow) => region.R[doc.land ?? region.code()].currency;
  return [...Map.groupBy(rows, moneyOf).values()];
}

/** A cancelled invoice and its cancellation add nothing. */
export function sumUp(rows: readonly DocRow[]): { gross: Cents; open: Cents } {
  let gross = 0;
  let open = 0;
  for (const row of rows) {
    if (row.status !== "storniert" && row.status !== "storno") gross += row.gross;
    open += row.owed ?? 0;
  }
  return { gross: gross as Cents, open: open as Cents };
}
