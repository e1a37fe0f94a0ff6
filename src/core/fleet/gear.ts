// Work clothing and protective equipment: what the firm hands out, how much of it each person gets a year, and what was
// asked for.

import { type ISODate, todayISO } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { byId, uid } from "../base/records.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { Label } from "../data/tables.ts";
import { num } from "../documents/calc.ts";

const CLOTHES = ["XS", "S", "M", "L", "XL", "XXL", "XXXL"];
const SHOES = Array.from({ length: 14 }, (_, i) => String(36 + i));
const STANDARD = "Standard";

export const SIZES = { clothes: CLOTHES, shoes: SHOES, model: [STANDARD] } as const;

export const UNITS = ["Stk", "Paar", "Set"] as const;

export interface GearItem {
  id: string;
  /** A usual German name is translated wherever it is shown. */
  name: string;
  /** For each person; 0 where every request is decided on its own. */
  perYear: number;
  unit: (typeof UNITS)[number];
  size: keyof typeof SIZES;
  /** One that is not is offered no more; the requests that hold it keep it. */
  active?: boolean;
}

export interface Issue {
  date: ISODate;
  qty: number;
}

export interface GearLine {
  itemId: string;
  /** As the item was called when the line was written. */
  name: string;
  qty: number;
  size: string;
  issued: Issue[];
}

/** Only the first four are stored; what was handed out gives the others. */
export const STATUS = {
  gesendet: { label: "Gesendet", tone: "blue" },
  genehmigt: { label: "Genehmigt", tone: "brand" },
  abgelehnt: { label: "Abgelehnt", tone: "gray" },
  bestellt: { label: "Bestellt", tone: "amber" },
  teilweise: { label: "Teilweise ausgegeben", tone: "amber" },
  ausgegeben: { label: "Ausgegeben", tone: "green" },
} as const satisfies Record<string, Label>;

export type GearStatus = keyof typeof STATUS;
type StoredStatus = Exclude<GearStatus, "teilweise" | "ausgegeben">;

/** Still running. */
export const OPEN: readonly GearStatus[] = ["gesendet", "genehmigt", "bestellt", "teilweise"];

export interface GearEvent {
  at: number;
  by: string;
  ev: StoredStatus | "geändert" | "ausgabe";
}

export interface GearRequest {
  id: string;
  /** Given when it is stored first. */
  no: string;
  empId: string;
  date: ISODate;
  /** At most one for each item. */
  lines: GearLine[];
  comment: string;
  /** For something damaged: it doesn't count against what a person gets a year. */
  replace: boolean;
  reason: string;
  status: StoredStatus;
  /** When it was ordered from the supplier. */
  orderDate?: ISODate;
  approvedBy?: string;
  history: GearEvent[];
  /** Told by a phone. */
  via?: string;
}

export interface Gear {
  items: GearItem[];
  /** In which the year's allotment is handed out. */
  periods: 1 | 2;
  requests: GearRequest[];
  /** Year → the last number given in it. */
  seq: Record<string, number>;
}

type Data = Pick<FirmData, "gear">;

// ---- The first use ----

const USUAL: readonly Pick<GearItem, "name" | "perYear" | "unit" | "size">[] = [
  { name: "Sicherheitsschuhe", perYear: 2, unit: "Paar", size: "shoes" },
  { name: "Arbeitshosen", perYear: 2, unit: "Stk", size: "clothes" },
  { name: "Arbeitsjacken", perYear: 2, unit: "Stk", size: "clothes" },
  { name: "Jacke", perYear: 1, unit: "Stk", size: "clothes" },
  { name: "T-Shirts", perYear: 5, unit: "Stk", size: "clothes" },
  { name: "Handschuhe", perYear: 0, unit: "Paar", size: "model" },
  { name: "Schutzhelm", perYear: 0, unit: "Stk", size: "model" },
  { name: "Weiteres Material", perYear: 0, unit: "Stk", size: "model" },
];

export const USUAL_NAMES = USUAL.map(({ name }) => name);

/** The firm's clothing, made when it is first asked for: several computers may do so, and mean the same items. */
export function G(data: Data): Gear {
  data.gear ??= {
    items: USUAL.map((item, i) => ({ id: `usual-${i + 1}`, ...item, active: true })),
    periods: 2,
    requests: [],
    seq: {},
  };
  return data.gear;
}

// ---- Items ----

export function newItem(name: string): GearItem {
  return { id: uid(), name, perYear: 0, unit: "Stk", size: "model", active: true };
}

export function isOffered({ active }: Pick<GearItem, "active">): boolean {
  return active !== false;
}

export function sizesOf({ size }: Pick<GearItem, "size">): string[] {
  return size === "clothes" || size === "shoes" ? [...SIZES[size], STANDARD] : [STANDARD];
}

/** One that requests hold is only offered no more. Answers whether it is gone. */
export function removeItem(gear: Gear, id: string): boolean {
  const isUsed = gear.requests.some(({ lines }) => lines.some(({ itemId }) => itemId === id));
  if (!isUsed) {
    gear.items = gear.items.filter((item) => item.id !== id);
    return true;
  }
  const item = byId(gear.items, id);
  if (item) item.active = false;
  return false;
}

// ---- Requests ----

export function newRequest(empId = ""): GearRequest {
  return {
    id: uid(),
    no: "",
    empId,
    date: todayISO(),
    lines: [],
    comment: "",
    replace: false,
    reason: "",
    status: "gesendet",
    history: [],
  };
}

/**
 * Counts within the year of the request, whenever it is stored. No number is given twice, also where another computer
 * has counted further.
 */
export function nextNo(data: Data, date: ISODate): string {
  const { seq, requests } = G(data);
  const year = date.slice(0, 4);
  const given = new Set(requests.map(({ no }) => no));
  let no: string;
  do {
    const count = (seq[year] ?? 0) + 1;
    seq[year] = count;
    no = `VE-${year}-${String(count).padStart(3, "0")}`;
  } while (given.has(no));
  return no;
}

export function log({ history }: GearRequest, by: string, ev: GearEvent["ev"]): void {
  history.push({ at: Date.now(), by, ev });
}

export function issuedOf({ issued }: Pick<GearLine, "issued">): number {
  return issued.reduce((sum, { qty }) => sum + num(qty), 0);
}

export function openOf(line: Pick<GearLine, "issued" | "qty">): number {
  return Math.max(0, line.qty - issuedOf(line));
}

export function statusOf({ status, lines }: Pick<GearRequest, "status" | "lines">): GearStatus {
  if (!lines.some((line) => issuedOf(line) > 0)) return status;
  return lines.every((line) => openOf(line) === 0) ? "ausgegeben" : "teilweise";
}

/** What was handed out now, by item; never more than is still open. Answers whether that was anything. */
export function issue(
  { lines }: GearRequest,
  quantities: Readonly<Record<string, number>>,
  date: ISODate,
): boolean {
  let isAny = false;
  for (const line of lines) {
    const qty = Math.min(wholeQty(quantities[line.itemId]), openOf(line));
    if (qty === 0) continue;
    line.issued.push({ date, qty });
    isAny = true;
  }
  return isAny;
}

/** Nobody gets half a shoe. */
export function wholeQty(typed: number | undefined): number {
  return Math.max(0, Math.round(num(typed)));
}

export function waiting({ gear }: Data): number {
  return gear?.requests.filter((request) => statusOf(request) === "gesendet").length ?? 0;
}

/** "2× Arbeitshosen L, 1× Jacke" */
export function linesText({ lines }: Pick<GearRequest, "lines">): string {
  return lines
    .map(({ qty, name, size }) => `${qty}× ${translate(name)}${size && ` ${size}`}`)
    .join(", ");
}

// ---- What a person gets and has got ----

export interface AccountRow {
  item: GearItem;
  /** What the person gets a year; 0 without a fixed number. */
  per: number;
  /** Handed out in the year. */
  out: number;
  /** Asked for in the year and not handed out yet. */
  open: number;
  /** None without a fixed number. */
  rest: number | undefined;
}

/** `except` leaves a request out: the one that is being changed. */
export function account(data: Data, empId: string, year: number, except = ""): AccountRow[] {
  const { items, requests } = G(data);
  const isIn = (day: ISODate) => day.startsWith(`${year}-`);
  const lines = requests
    .filter(
      ({ id, replace, ...request }) =>
        request.empId === empId && !replace && request.status !== "abgelehnt" && id !== except,
    )
    .flatMap((request) => {
      const isRunning = isIn(request.date) && OPEN.includes(statusOf(request));
      return request.lines.map((line) => ({ ...line, isRunning }));
    });
  return items.filter(isOffered).map((item) => {
    const own = lines.filter(({ itemId }) => itemId === item.id);
    const issues = own.flatMap(({ issued }) => issued).filter(({ date }) => isIn(date));
    const out = issuedOf({ issued: issues });
    const open = own.reduce((sum, line) => sum + (line.isRunning ? openOf(line) : 0), 0);
    const per = item.perYear;
    return { item, per, out, open, rest: per > 0 ? Math.max(0, per - out - open) : undefined };
  });
}

// ---- The list ----

/** By the state of the request; one that was refused stands only among all of them. */
export const FILTERS = {
  offen: "Offen",
  gesendet: STATUS.gesendet.label,
  genehmigt: STATUS.genehmigt.label,
  bestellt: STATUS.bestellt.label,
  teilweise: STATUS.teilweise.label,
  ausgegeben: STATUS.ausgegeben.label,
  alle: "Alle",
} as const;

export type Filter = keyof typeof FILTERS;

export function passes(status: GearStatus, filter: Filter): boolean {
  if (filter === "alle") return true;
  return filter === "offen" ? OPEN.includes(status) : status === filter;
}

/** The newest first. */
export function byDate(a: GearRequest, b: GearRequest): number {
  return compare(b.date, a.date) || compare(b.no, a.no);
}
