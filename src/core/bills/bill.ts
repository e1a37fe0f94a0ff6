// Supplier bills: invoices and credit notes that a firm receives and that belong to no site.

import { type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, rounded } from "../base/money.ts";
import { complete, uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { Label } from "../data/tables.ts";
import type { HistoryEntry } from "../documents/doc.ts";
import type { StoredFile } from "../dossiers/file.ts";

export interface Bill {
  id: string;
  kind: "rechnung" | "gutschrift";
  /** The bill that a credit note lowers. */
  ref: string;
  supplier: string;
  number: string;
  date: ISODate | "";
  received: ISODate | "";
  due: ISODate | "";
  /** One of `CATS`, or a word of the user's own. */
  cat: string;
  subject: string;
  /** Percent. */
  rate: number;
  net: Cents;
  vat: Cents;
  gross: Cents;
  /** ISO code. */
  cur: string;
  notes: string;
  /** Oldest first. */
  payments: BillPayment[];
  docs: StoredFile[];
  /** Nobody has checked yet what the program has read. */
  review: boolean;
  /** What the program has read as amounts could not be proven by the others on the paper. */
  unsure?: boolean;
  book: Booking;
  /** Where the money goes, as the invoice tells it. */
  pay?: PayTo;
  history: HistoryEntry[];
  createdAt: number;
  updatedAt: number;
}

export interface BillPayment {
  id: string;
  date: ISODate;
  amount: Cents;
  /** A person or an account. */
  by: string;
  note: string;
  /** Its receipt among the bill's files. */
  doc: string;
}

/** Date and person stand there while the bill is booked. */
export interface Booking {
  st: BookState;
  date: ISODate | "";
  by: string;
  at: number;
}

export type ReferenceType = "QRR" | "SCOR" | "NON";

export interface PayTo {
  iban: string;
  refType: ReferenceType | "";
  ref: string;
  /** The supplier's Swiss company number. */
  uid: string;
}

export const CATS = [
  "Versicherung",
  "Fahrzeug",
  "Telefon & Internet",
  "Software",
  "Büromaterial",
  "Ausrüstung & Werkzeug",
  "Miete",
  "Energie",
  "Treuhand & Beratung",
  "Sonstiges",
] as const;

export const BOOK = {
  entwurf: { label: "Entwurf", tone: "gray" },
  pruefen: { label: "Zu prüfen", tone: "amber" },
  verbuchen: { label: "Zu verbuchen", tone: "blue" },
  verbucht: { label: "Verbucht", tone: "green" },
} as const satisfies Record<string, Label>;

export type BookState = keyof typeof BOOK;

export const PAY = {
  pruefung: { label: "Prüfung ausstehend", tone: "violet" },
  offen: { label: "Unbezahlt", tone: "blue" },
  teilbezahlt: { label: "Teilbezahlt", tone: "amber" },
  bezahlt: { label: "Bezahlt", tone: "green" },
  ueberfaellig: { label: "Überfällig", tone: "red" },
  gutschrift: { label: "Gutschrift", tone: "violet" },
} as const satisfies Record<string, Label>;

export type PayState = keyof typeof PAY;

export function list(data: Pick<FirmData, "bills">): Bill[] {
  data.bills ??= [];
  return data.bills;
}

export interface NewBill {
  kind?: Bill["kind"];
  rate?: number;
  cur?: string;
  review?: boolean;
  /** Who makes it. */
  by?: string;
  today?: ISODate;
}

export function blank({
  kind = "rechnung",
  rate = 0,
  cur = "EUR",
  review = false,
  by = "",
  today = todayISO(),
}: NewBill = {}): Bill {
  const now = Date.now();
  return {
    ...emptyFields(),
    id: uid(),
    kind,
    date: today,
    received: today,
    rate,
    cur,
    review,
    history: [{ at: now, by, ev: "created", info: "" }],
    createdAt: now,
    updatedAt: now,
  };
}

/** Adds what older bills lack. */
export function completeBill(bill: Bill): void {
  complete(bill, emptyFields());
}

function emptyFields() {
  const none = 0 as Cents;
  return {
    kind: "rechnung" as const,
    ref: "",
    supplier: "",
    number: "",
    date: "",
    received: "",
    due: "",
    cat: "",
    subject: "",
    rate: 0,
    net: none,
    vat: none,
    gross: none,
    cur: "EUR",
    notes: "",
    payments: [],
    docs: [],
    review: false,
    book: { st: "entwurf" as const, date: "", by: "", at: 0 },
    history: [],
    createdAt: 0,
    updatedAt: 0,
  };
}

// ---- Amounts ----

export type Amounts = Pick<Bill, "net" | "vat" | "gross">;

/** Half a cent goes up, also below zero. */
function whole(amount: number): Cents {
  return Math.floor(rounded(amount, 6) + 0.5) as Cents;
}

export function fromNet(net: number, rate = 0): Amounts {
  const base = whole(net);
  const vat = whole((base * rate) / 100);
  return { net: base, vat, gross: (base + vat) as Cents };
}

export function fromGross(gross: number, rate = 0): Amounts {
  const sum = whole(gross);
  const net = whole((sum * 100) / (100 + rate));
  return { net, vat: (sum - net) as Cents, gross: sum };
}
