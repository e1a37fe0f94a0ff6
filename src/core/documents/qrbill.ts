// The Swiss QR-bill after the Swiss Payment Standards: references, the content of its code, and the payment
// part with its receipt at the foot of a page.

import { isoCountry } from "../base/countries.ts";
import { fmtIban, ibanClean, ibanValid } from "../base/iban.ts";
import type { DocLang } from "../data/settings.ts";
import { clean as drawable, width as textWidth } from "./fonts.ts";
import { type Align, type FontStyle, H, MM, type Page, type PageItem, W } from "./page.ts";
import { encode } from "./qr.ts";

export interface BillAddress {
  name?: string;
  /** Street and house number in one text. */
  street?: string;
  zip?: string;
  city?: string;
  /** A code or the name of the country. */
  country?: string;
}

export interface BillPayment {
  iban: string;
  creditor: BillAddress;
  /** 0 leaves the amount open. */
  amountCents: number;
  currency?: "CHF" | "EUR";
  debtor?: BillAddress | null;
  /** What the reference is made from: usually the document's number. */
  reference: string;
  message?: string;
}

export type ReferenceType = "QRR" | "SCOR";

export interface Payload {
  text: string;
  type: ReferenceType;
  ref: string;
  lines: string[];
}

/** The signs that the standard allows; of two it has only the plain form. */
const PLAIN: Readonly<Record<string, string>> = { "’": "'", "‘": "'", "–": "-", "—": "-" };
const FOREIGN = /[^\s -~\u00a0-\u017fȘșȚț€]/gu;

function clean(value: unknown): string {
  return String(value ?? "")
    .normalize("NFC")
    .replace(FOREIGN, (sign) => PLAIN[sign] ?? "")
    .replace(/\s+/g, " ")
    .trim();
}

function cut(value: unknown, length: number): string {
  return Array.from(clean(value)).slice(0, length).join("");
}

// ---- Accounts and references ----

export function ibanOk(iban: unknown): boolean {
  return /^(CH|LI)\d{7}[A-Z0-9]{12}$/.test(ibanClean(iban)) && ibanValid(iban);
}

/** Accounts for payments with a QR reference have institution numbers of their own. */
export function isQrIban(iban: unknown): boolean {
  const institution = Number(ibanClean(iban).slice(4, 9));
  return institution >= 30000 && institution <= 31999;
}

const CARRIES = [0, 9, 4, 6, 8, 2, 7, 1, 3, 5];

/** The check digit of QR references (modulo 10, recursive). */
export function mod10(digits: string): number {
  let carry = 0;
  for (const digit of digits) carry = CARRIES[(carry + Number(digit)) % 10] ?? 0;
  return (10 - carry) % 10;
}

/** The QR reference of a document number. Bank files are matched by it, so it must never change. */
export function qrr(base: string): string {
  const digits = base.replace(/\D/g, "").slice(-26).padStart(26, "0");
  return digits + mod10(digits);
}

/** The creditor reference (ISO 11649) of a document number; as lasting as the one above. */
export function scor(base: string): string {
  const signs = base.toUpperCase().replace(/[^A-Z0-9]/g, "");
  const body = signs.slice(-21) || "0";
  return `RF${String(98 - mod97(`${body}RF00`)).padStart(2, "0")}${body}`;
}

/** Letters count as two digits: A is 10, Z is 35. */
function mod97(text: string): number {
  const digits = text.replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));
  let remainder = 0;
  for (const digit of digits) remainder = (remainder * 10 + Number(digit)) % 97;
  return remainder;
}

export function refValid(type: string, ref: string): boolean {
  if (type === "QRR") return /^\d{27}$/.test(ref) && Number(ref[26]) === mod10(ref.slice(0, 26));
  if (type === "SCOR") {
    return /^RF\d\d[A-Z0-9]{1,21}$/.test(ref) && mod97(ref.slice(4) + ref.slice(0, 4)) === 1;
  }
  return ref === "";
}

// ---- Addresses ----

/** An address without country is in Switzerland. */
export function countryCode(country: unknown): string | undefined {
  return clean(country) ? isoCountry(country) : "CH";
}

/** Whoever is named needs a whole address; else the payer writes it into the empty frame. */
function isComplete(address: BillAddress | null | undefined): address is BillAddress {
  const { name, zip, city, country } = address ?? {};
  return Boolean(clean(name) && clean(zip) && clean(city) && countryCode(country));
}

export function splitStreet(text: unknown): { street: string; house: string } {
  const street = clean(text);
  const parts = /^(.*?[^\d ]) (\d+ ?[a-z]?(?: ?[-/] ?\d+ ?[a-z]?)?)$/i.exec(street);
  if (!parts) return { street, house: "" };
  const [, name = "", house = ""] = parts;
  return { street: name, house: house.replaceAll(" ", "") };
}

function addressLines(address: BillAddress | null | undefined): string[] {
  if (!isComplete(address)) return ["", "", "", "", "", "", ""];
  const { street, house } = splitStreet(address.street);
  return [
    "S",
    cut(address.name, 70),
    cut(street, 70),
    cut(house, 16),
    cut(address.zip, 16),
    cut(address.city, 35),
    countryCode(address.country) ?? "",
  ];
}

// ---- The content of the code ----

export function payload(payment: BillPayment): Payload {
  const { iban, creditor, amountCents, currency = "CHF", debtor, reference, message } = payment;
  const type = isQrIban(iban) ? "QRR" : "SCOR";
  const ref = type === "QRR" ? qrr(reference) : scor(reference);
  const lines = [
    ...["SPC", "0200", "1", ibanClean(iban)],
    ...addressLines(creditor),
    // The ultimate creditor: reserved, and to be left empty.
    ...addressLines(null),
    amountCents > 0 ? (amountCents / 100).toFixed(2) : "",
    currency,
    ...addressLines(debtor),
    type,
    ref,
    cut(message, 140),
    "EPD",
  ];
  return { text: lines.join("\r\n"), type, ref, lines };
}

// ---- The payment part ----

export const LABELS = {
  de: {
    receipt: "Empfangsschein",
    part: "Zahlteil",
    account: "Konto / Zahlbar an",
    ref: "Referenz",
    info: "Zusätzliche Informationen",
    by: "Zahlbar durch",
    byBlank: "Zahlbar durch (Name/Adresse)",
    currency: "Währung",
    amount: "Betrag",
    point: "Annahmestelle",
    cut: "Vor der Einzahlung abzutrennen",
  },
  fr: {
    receipt: "Récépissé",
    part: "Section paiement",
    account: "Compte / Payable à",
    ref: "Référence",
    info: "Informations supplémentaires",
    by: "Payable par",
    byBlank: "Payable par (nom/adresse)",
    currency: "Monnaie",
    amount: "Montant",
    point: "Point de dépôt",
    cut: "A détacher avant le versement",
  },
} as const;

const BLACK = "#000000";
const WHITE = "#ffffff";
const HEIGHT = 105 * MM;
/** Where the receipt ends and the payment part begins. */
const RECEIPT = 62 * MM;
const EDGE = 5 * MM;
const PART = RECEIPT + EDGE;
/** Where the sections with currency and amount begin, on both sides. */
const AMOUNT = 68 * MM;
/** How high capitals stand above their baseline, as a share of the size. */
const CAPITAL = 0.73;

/**
 * Versions 7 to 13 have an alignment pattern in the middle. With the cross on it some readers give up,
 * so the code begins with the next one.
 */
const CLEAR_MIDDLE = 14;

/** A heading with its lines, or with an empty frame to write into. */
interface Block {
  heading: string;
  lines: readonly string[];
  frame?: { width: number; height: number; gap: number };
}

interface Column {
  x: number;
  /** The first heading. */
  y: number;
  width: number;
  /** Where the text must end. */
  end: number;
  heading: number;
  value: number;
  step: number;
  gap: number;
}

const RECEIPT_COLUMN: Column = {
  x: EDGE,
  y: EDGE + 11 + 7 * MM,
  width: RECEIPT - 2 * EDGE,
  end: AMOUNT - 3,
  heading: 6,
  value: 8,
  step: 9,
  gap: 6,
};

const PART_COLUMN: Column = {
  x: 118 * MM,
  y: EDGE + 8,
  width: W - EDGE - 118 * MM,
  end: HEIGHT - EDGE,
  heading: 8,
  value: 10,
  step: 11,
  gap: 8,
};

/** Draws payment part and receipt at the foot of the current page. */
export function draw(
  doc: { readonly page: Page },
  payment: BillPayment,
  lang: DocLang = "de",
  pageHeight = H,
): Payload {
  const content = payload(payment);
  const labels = LABELS[lang === "fr" ? "fr" : "de"];
  const slip = new Slip(doc.page.items, pageHeight - HEIGHT);
  const { creditor, debtor, currency = "CHF", amountCents } = payment;
  const money = amountCents > 0 ? fmtAmount(amountCents) : "";
  const message = cut(payment.message, 140);

  const account = { heading: labels.account, lines: [fmtIban(payment.iban), ...shown(creditor)] };
  const reference = { heading: labels.ref, lines: [fmtReference(content)] };
  const payer = (width: number, height: number, gap: number): Block =>
    isComplete(debtor)
      ? { heading: labels.by, lines: shown(debtor) }
      : {
          heading: labels.byBlank,
          lines: [],
          frame: { width: width * MM, height: height * MM, gap },
        };

  slip.line(0, 0, W, 0);
  slip.line(RECEIPT, 0, RECEIPT, HEIGHT);
  slip.text(105 * MM, -3, labels.cut, 7, "R", "c");

  slip.text(EDGE, EDGE + 11, labels.receipt, 11, "B");
  slip.column(RECEIPT_COLUMN, [account, reference, payer(52, 20, 3)]);
  const receiptAmount = AMOUNT + 6 * CAPITAL;
  slip.text(EDGE, receiptAmount, labels.currency, 6, "B");
  slip.text(17 * MM, receiptAmount, labels.amount, 6, "B");
  slip.text(EDGE, receiptAmount + 11, currency, 8);
  slip.text(17 * MM, receiptAmount + 11, money, 8);
  slip.text(57 * MM, 85 * MM, labels.point, 6, "B", "r");

  slip.text(PART, EDGE + 11, labels.part, 11, "B");
  slip.code(PART, 17 * MM, content.text);
  const partAmount = AMOUNT + 8 * CAPITAL;
  slip.text(PART, partAmount, labels.currency, 8, "B");
  slip.text(81 * MM, partAmount, labels.amount, 8, "B");
  slip.text(PART, partAmount + 13, currency, 10);
  slip.text(81 * MM, partAmount + 13, money, 10);
  const info = message ? [{ heading: labels.info, lines: [message] }] : [];
  slip.column(PART_COLUMN, [account, reference, ...info, payer(65, 25, 4)]);
  return content;
}

/** Writes page items measured from the top of the slip. Their words are final and not translated again. */
class Slip {
  private readonly items: PageItem[];
  private readonly top: number;

  constructor(items: PageItem[], top: number) {
    this.items = items;
    this.top = top;
  }

  text(x: number, y: number, v: string, s: number, f: FontStyle = "R", a: Align = "l"): void {
    if (v) this.items.push({ t: "text", x, y: this.top + y, v, s, f, c: BLACK, a });
  }

  line(x1: number, y1: number, x2: number, y2: number): void {
    this.items.push({ t: "line", x1, y1: this.top + y1, x2, y2: this.top + y2, w: 0.5, c: BLACK });
  }

  /** The code with the Swiss cross in its middle: readers restore what lies beneath. */
  code(x: number, y: number, text: string): void {
    const size = 46 * MM;
    const cross = 7 * MM;
    const m = encode(text, "M", CLEAR_MIDDLE);
    this.items.push({ t: "qr", m, x, y: this.top + y, size, c: BLACK });
    const centred = (w: number, h: number, fill: string) =>
      this.items.push({
        t: "rect",
        x: x + (size - w) / 2,
        y: this.top + y + (size - h) / 2,
        w,
        h,
        fill,
      });
    centred(cross + MM, cross + MM, WHITE);
    centred(cross, cross, BLACK);
    centred(0.167 * cross, 0.556 * cross, WHITE);
    centred(0.556 * cross, 0.167 * cross, WHITE);
  }

  column(column: Column, blocks: readonly Block[]): void {
    const { x, heading, gap } = column;
    const { value, step, texts } = arrange(column, blocks);
    let { y } = column;
    blocks.forEach((block, i) => {
      this.text(x, y, block.heading, heading, "B");
      if (block.frame) {
        const { width: w, height: h, gap } = block.frame;
        const top = this.top + y + gap;
        this.items.push({ t: "rect", x, y: top, w, h, stroke: BLACK, lw: 0.5 });
      }
      y += column.step;
      for (const line of texts[i] ?? []) {
        this.text(x, y, line, value);
        y += step;
      }
      y += gap;
    });
  }
}

/** The smallest print that the standard allows. */
const SMALLEST = 6;

/** Long names go on in a second line, and the print shrinks when the column would overflow. */
function arrange(column: Column, blocks: readonly Block[]) {
  for (let value = column.value; ; value--) {
    const step = column.step - (column.value - value);
    const texts = blocks.map(({ lines }) => {
      return lines.flatMap((line) => wrap(line, value, column.width));
    });
    const isNarrow = texts.flat().every((line) => textWidth(line, "R", value) <= column.width);
    const isShort = lowest(column, blocks, texts, step) <= column.end;
    if ((isNarrow && isShort) || value === SMALLEST) return { value, step, texts };
  }
}

/** How far down the last line or frame reaches. */
function lowest(
  column: Column,
  blocks: readonly Block[],
  texts: readonly string[][],
  step: number,
): number {
  let { y } = column;
  let end = y;
  blocks.forEach(({ frame }, i) => {
    const below = column.step + (texts[i]?.length ?? 0) * step;
    end = y + (frame ? frame.gap + frame.height : below - step);
    y += below + column.gap;
  });
  return end;
}

function wrap(text: string, size: number, width: number): string[] {
  const lines: string[] = [];
  for (const word of drawable(text).split(" ")) {
    const longer = lines.length > 0 ? `${lines.at(-1)} ${word}` : word;
    if (lines.length > 0 && textWidth(longer, "R", size) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** The address as it is printed. */
function shown(address: BillAddress | null | undefined): string[] {
  const town = `${clean(address?.zip)} ${clean(address?.city)}`;
  return [clean(address?.name), clean(address?.street), town.trim()].filter(Boolean);
}

function fmtReference({ type, ref }: Payload): string {
  if (type === "SCOR") return fmtIban(ref);
  return `${ref.slice(0, 2)} ${ref.slice(2).replace(/(.{5})(?=.)/g, "$1 ")}`;
}

function fmtAmount(cents: number): string {
  return (cents / 100).toFixed(2).replace(/\B(?=(\d{3})+\.)/g, " ");
}
