// Offers and invoices with everything that hangs on them.

import { addDays, type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, type CountryCode, rounded } from "../base/money.ts";
import { byId, complete, uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { DocLang, Settings, Side, TaxMode } from "../data/settings.ts";
import type { Label } from "../data/tables.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { Address } from "../sales/address.ts";
import type { Customer } from "../sales/customer.ts";
import type { CatalogItem } from "../sales/service.ts";
import { texts } from "./doclang/index.ts";

export type DocType = "angebot" | "rechnung";

export type ItemKind = "item" | "title" | "text" | "break";

export type ItemType = "arbeit" | "maschine" | "material" | "sonstiges";

export type StoredStatus = "entwurf" | "offen" | "angenommen" | "abgelehnt" | "storniert";

export type DocStatus =
  StoredStatus | "abgelaufen" | "teilbezahlt" | "bezahlt" | "ueberfaellig" | "storno";

export interface StoredImage {
  id: string;
  /** Path in the firm folder; absent in the browser. */
  rel?: string;
  ext: string;
  mime: string;
  size: number;
  w: number;
  h: number;
}

export interface ItemImage extends StoredImage {
  sz?: "S" | "M" | "L";
  mode?: "orig" | "cut";
  /** The copy without its background, and the strength it was made with. */
  cut?: StoredImage & { tol?: number };
}

export interface Item {
  id: string;
  kind: ItemKind;
  name: string;
  desc: string;
  qty: number;
  unit: string;
  /** Net, in currency units. */
  price: number;
  vat: number;
  type: ItemType;
  /** Percent. */
  discount: number;
  optional: boolean;
  bkp?: string;
  color?: string;
  img?: ItemImage;
}

export interface Payment {
  id: string;
  date: ISODate;
  amount: Cents;
  method: string;
  note?: string;
}

export interface Reminder {
  id: string;
  level: 1 | 2 | 3;
  date: ISODate;
  deadline: ISODate;
  fee: Cents;
  text: string;
}

export interface HistoryEntry {
  at: number;
  ev: string;
  by: string;
  info: string;
}

export interface VatGroup {
  rate: number;
  base: Cents;
  vat: Cents;
}

/** A down-payment invoice as the final invoice deducts it. */
export interface Deduction {
  id?: string;
  number: string;
  date: ISODate;
  label: string;
  groups: VatGroup[];
}

/** What a down-payment invoice asks for. The gross sums are those of the offer and of its earlier down payments. */
export interface DownPayment {
  kind: "anzahlung" | "abschlag";
  n: number;
  mode: "pct" | "gross" | "net";
  /** Percent, or cents in the other two modes. */
  value: number;
  offerGross: Cents;
  before: Cents;
}

/** The newest seal of an issued invoice; the chain keeps them all. */
export interface Seal {
  n: number;
  ver: number;
  at: number;
  hash: string;
  link: string;
}

export interface OnlineAnswer {
  kind: "accept" | "decline";
  at: number;
  name: string;
  note?: string;
  strokes: [x: number, y: number][][] | null;
  /** Of the terms that the customer saw; empty when his page sent none. */
  hash?: string;
  ua?: string;
}

/** The link under which a customer can accept an offer. */
export interface OnlineOffer {
  id: string;
  key: string;
  sentAt: number;
  expiresAt: number;
  hash: string;
  viewedAt: number | null;
  views: number;
  answer: OnlineAnswer | null;
}

/** A file that hangs on a document; `pdf` tells that it is printed as pages of its own. */
export interface Annex extends StoredFile {
  pdf?: boolean;
}

export interface Doc {
  id: string;
  createdAt: number;
  updatedAt: number;
  type: DocType;
  number: string;
  status: StoredStatus;
  customerId: string | null;
  /** The customer as this document knew him. */
  cust: Customer | null;
  date: ISODate;
  subject: string;
  reference: string;
  notes: string;
  items: Item[];
  discount: { type: "percent" | "amount"; value: number };
  taxMode: TaxMode;
  payments: Payment[];
  reminders: Reminder[];
  history: HistoryEntry[];
  addrSide: Side;
  lang: DocLang;
  /** Where the firm was when it issued this; absent as long as it is still there. */
  land?: CountryCode;
  intro: string;
  outro: string;
  addrUse?: "main" | "bill" | "other";
  addr?: Partial<Address>;

  // Offers
  validUntil?: ISODate;
  online?: OnlineOffer | null;
  /** Offer category. */
  cat?: string;
  /** The invoice made from this offer. */
  invoiceId?: string;

  // Invoices
  payDays?: number;
  dueDate?: ISODate;
  serviceMode?: "date" | "period";
  serviceDate?: ISODate;
  serviceFrom?: ISODate;
  serviceTo?: ISODate;
  payText?: string;
  /** What a French firm's terms said when it sent the invoice. */
  terms?: Pick<Settings["fr"], "discount" | "penalties">;
  isStorno?: boolean;
  refId?: string;
  refNumber?: string;
  refDate?: ISODate;
  cancelledBy?: string;
  sourceId?: string;
  sourceNumber?: string;
  /** The signed work reports that this invoice bills. */
  reportIds?: string[];
  /** Set on a down-payment invoice. */
  partial?: DownPayment;
  /** What the customer was promised to pay, where no net amount comes to it: 400.00 at 19 % is one. */
  agreed?: Cents;
  /** Set on a final invoice. */
  deductions?: Deduction[];
  /** A final invoice of an earlier version, which taxed its rest anew: it keeps the sum that it was sent with. */
  isRestTaxed?: boolean;
  seal?: Seal;

  bkp?: string;
  bkpOff?: boolean;
  siteId?: string;
  docs?: Annex[];
}

/** The result of the document arithmetic; every money figure of the program comes from here. */
export interface Totals {
  lines: Record<string, Cents>;
  sections: Record<string, Cents>;
  sub: Cents;
  opt: Cents;
  disc: Cents;
  net: Cents;
  groups: VatGroup[];
  vat: Cents;
  gross: Cents;
  labor: { net: Cents; vat: Cents; gross: Cents };
  paid: Cents;
  open: Cents;
  /** In a final invoice the whole work before deductions. */
  full: { net: Cents; vat: Cents; gross: Cents; groups: VatGroup[] } | null;
  /** What its down payments charged. */
  ded: { net: Cents; vat: Cents; gross: Cents; groups: VatGroup[] } | null;
}

export const TYPE_LABEL = {
  arbeit: "Arbeit",
  maschine: "Maschine/Fahrt",
  material: "Material",
  sonstiges: "Sonstiges",
} as const satisfies Record<ItemType, string>;

/** A firm may have stored kinds that the program doesn't know. */
export function itemTypeLabel(type: string): (typeof TYPE_LABEL)[ItemType] {
  return TYPE_LABEL[Object.hasOwn(TYPE_LABEL, type) ? (type as ItemType) : "sonstiges"];
}

export const TYPES = Object.keys(TYPE_LABEL) as ItemType[];

export const STATUS = {
  entwurf: { label: "Entwurf", tone: "gray" },
  offen: { label: "Offen", tone: "blue" },
  angenommen: { label: "Angenommen", tone: "green" },
  abgelehnt: { label: "Abgelehnt", tone: "red" },
  abgelaufen: { label: "Abgelaufen", tone: "amber" },
  teilbezahlt: { label: "Teilbezahlt", tone: "amber" },
  bezahlt: { label: "Bezahlt", tone: "green" },
  ueberfaellig: { label: "Überfällig", tone: "red" },
  storniert: { label: "Storniert", tone: "gray" },
  storno: { label: "Storno", tone: "violet" },
} as const satisfies Record<DocStatus, Label>;

/** Adds what older documents lack. */
export function completeDoc(doc: Doc): void {
  complete(doc, { payments: [], reminders: [], history: [], items: [] });
}

export function newDoc(
  data: FirmData,
  type: DocType,
  { customerId, lang: chosen }: { customerId?: string | null; lang?: DocLang } = {},
): Doc {
  const { settings } = data;
  const customer = byId(data.customers, customerId);
  const lang = chosen || customer?.lang || settings.docLang || "de";
  const wording = texts(settings, lang);
  const now = Date.now();
  const today = todayISO();
  const doc: Doc = {
    id: uid(),
    createdAt: now,
    updatedAt: now,
    type,
    number: "",
    status: "entwurf",
    customerId: customerId || null,
    cust: null,
    date: today,
    subject: "",
    reference: "",
    notes: "",
    items: [],
    discount: { type: "percent", value: 0 },
    taxMode: settings.tax.mode || "standard",
    payments: [],
    reminders: [],
    history: [],
    addrSide: settings.design.addrSide === "right" ? "right" : "left",
    lang,
    intro: "",
    outro: "",
  };
  if (type === "angebot") {
    return {
      ...doc,
      validUntil: addDays(today, Number(settings.defaults.validDays) || 30),
      intro: wording.quoteIntro,
      outro: wording.quoteOutro,
    };
  }
  const payDays = Number(settings.defaults.payDays) || 14;
  return {
    ...doc,
    payDays,
    dueDate: addDays(today, payDays),
    serviceMode: "date",
    serviceDate: today,
    serviceFrom: "",
    serviceTo: "",
    intro: wording.invoiceIntro,
    outro: wording.invoiceOutro,
  };
}

/** As the paper prints them. Whoever multiplies there comes to the same sum. */
const DECIMALS = { qty: 4, price: 4, discount: 2 } as const;

export function asPrinted<Fields extends Partial<Item>>(fields: Fields): Fields {
  const printed = { ...fields };
  for (const [name, decimals] of Object.entries(DECIMALS) as [keyof typeof DECIMALS, number][]) {
    const value = fields[name];
    if (value !== undefined) printed[name] = rounded(Number(value) || 0, decimals);
  }
  return printed;
}

/** A position, as a copy of a service or of another position when one is given. */
export function newItem(
  data: FirmData,
  kind: ItemKind = "item",
  source?: Partial<CatalogItem | Item> | null,
): Item {
  const { defaults, tax } = data.settings;
  return asPrinted({
    id: uid(),
    kind,
    name: source?.name ?? "",
    desc: source?.desc ?? "",
    qty: source || kind === "item" ? 1 : 0,
    unit: source?.unit || defaults.unit || "Std",
    price: source?.price ?? 0,
    vat: source ? (source.vat ?? tax.defaultVat) : Number(tax.defaultVat) || 19,
    type: source?.type || "arbeit",
    discount: 0,
    optional: false,
    ...(source?.bkp && { bkp: source.bkp }),
  });
}
