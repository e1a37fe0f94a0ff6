// Below the totals: notes, the payment text beside the GiroCode, and the Swiss payment slip.

import { ibanValid } from "../../base/iban.ts";
import type { Cents } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { Customer } from "../../sales/customer.ts";
import { accountHolder } from "../../settings/legalForm.ts";
import { hasSlip } from "../../settings/missing.ts";
import type { Color, QrMatrix } from "../page.ts";
import * as qr from "../qr.ts";
import * as qrbill from "../qrbill.ts";
import { BOTTOM, COL, CONT_TOP, CW, H, ML, MM, XR } from "./geometry.ts";
import { closingCompany } from "./letter.ts";
import type { Ctx, Doc } from "./page.ts";
import { said, type Words, wrap } from "./words.ts";

/** What both payment standards can name. */
const MOST_CENTS = 99_999_999_999;

/** `company` is the height of what the last note doesn't leave alone on the next page. */
export function notesBlock(doc: Doc, notes: readonly Words[], company = 0): void {
  const present = notes.filter(Boolean);
  for (const [index, note] of present.entries()) {
    const keeping = company && index === present.length - 1 ? 5 + 6 + company : 0;
    doc.para(note, { size: 8.5, color: COL.muted, lineHeight: 12, isWhole: true, keeping });
    doc.y += 5;
  }
  if (present.length > 0) doc.y += 6;
}

// ---- Payment text and GiroCode ----

const CODE = 70;
const QUIET = 8;
const BOX_WIDTH = CODE + 2 * QUIET;
const BOX_HEIGHT = CODE + 32;

interface Line {
  text: string;
  size: number;
  height: number;
  color: Color;
  /** White space above. */
  gap: number;
}

/** Where a text may go on at the left of the code. */
export interface Beside {
  y: number;
  width: number;
}

/**
 * A short closing of the letter would look lost on the next page, so the payment text goes there with it. Gives the
 * place beside the code that is left.
 */
export function paymentBlock(
  doc: Doc,
  words: Words,
  code: QrMatrix | null,
  { notes = [], closing = "" }: { notes?: readonly Words[]; closing?: Words } = {},
): Beside | null {
  const width = code ? CW - BOX_WIDTH - 16 : CW;
  const lines: Line[] = wrap(words, "R", 9.5, width).map((text) => {
    return { text, size: 9.5, height: 13.5, color: COL.text, gap: 0 };
  });
  notes.filter(Boolean).forEach((note, index) => {
    const gap = index === 0 && lines.length > 0 ? 8 : 4;
    wrap(note, "R", 8.5, width).forEach((text, row) => {
      lines.push({ text, size: 8.5, height: 12, color: COL.muted, gap: row === 0 ? gap : 0 });
    });
  });
  if (lines.length === 0 && !code) return null;

  const textHeight = lines.reduce((sum, line) => sum + line.gap + line.height, 0);
  const height = Math.max(textHeight, code ? BOX_HEIGHT : 0);
  const pageBody = BOTTOM - CONT_TOP - 20;
  const company = closingCompany(closing, width);
  const whole = Math.max(height + 6, company && textHeight + 10 + company);
  if (whole <= pageBody) doc.need(whole);
  else doc.need(height <= pageBody ? height + 6 : Math.max(code ? BOX_HEIGHT : 0, 60));

  const { page, y: top } = doc;
  if (code) giroCode(doc, code);
  for (const line of lines) {
    doc.y += line.gap;
    doc.need(line.height);
    doc.text(ML, doc.y + line.size, said(line.text), { size: line.size, color: line.color });
    doc.y += line.height;
  }
  const y = doc.y + 10;
  const isBeside = code && doc.page === page;
  doc.y = isBeside ? Math.max(y, top + BOX_HEIGHT + 10) : y;
  return isBeside ? { y, width } : null;
}

function giroCode(doc: Doc, code: QrMatrix): void {
  const { y } = doc;
  const left = XR - BOX_WIDTH;
  const middle = left + BOX_WIDTH / 2;
  doc.rect(left, y, BOX_WIDTH, BOX_HEIGHT, { stroke: COL.line, lw: 0.7, r: 4 });
  doc.qr(code, left + QUIET, y + QUIET, CODE);
  doc.text(middle, y + 88, "GiroCode", { size: 7.5, font: "B", align: "c" });
  const hint = { size: 6, color: COL.muted, align: "c" } as const;
  doc.text(middle, y + 96.5, "mit Banking-App scannen", hint);
}

/** The code that German banking apps read; none where it can't be paid with. */
export function qrFor({ s }: Ctx, amount: Cents, text: string): QrMatrix | null {
  const { bank, options } = s;
  const isOffered = region.code() === "DE" && options?.giroCode !== false;
  if (!isOffered || !ibanValid(bank.iban) || amount < 1 || amount > MOST_CENTS) return null;
  const name = accountHolder(s);
  const { iban, bic } = bank;
  return qr.encode(qr.epc({ name, iban, bic, amountCents: amount, text }), "M");
}

// ---- Swiss payment slip ----

const SLIP_TOP = H - 105 * MM;

/** Puts the payment slip at the foot of the last page, or on one of its own; tells whether there is one. */
export function qrBill(
  doc: Doc,
  ctx: Ctx,
  amount: Cents,
  reference: string,
  message: string,
): boolean {
  const { bank, company } = ctx.s;
  if (!hasSlip(ctx.s) || amount < 0 || amount > MOST_CENTS) return false;
  if (doc.y > SLIP_TOP - 8) doc.addBlankPage();
  doc.page.slip = true;
  const { street, zip, city } = company;
  const payment = {
    iban: bank.iban,
    creditor: {
      name: accountHolder(ctx.s),
      street,
      zip,
      city,
      country: company.country || "CH",
    },
    debtor: ctx.cust ? debtor(ctx.cust) : null,
    amountCents: amount,
    currency: "CHF",
    reference,
    message,
  } as const;
  qrbill.draw(doc, payment, ctx.lang, H);
  return true;
}

function debtor({ type, company, firstName, lastName, street, zip, city, country }: Customer) {
  const person = [firstName, lastName].filter(Boolean).join(" ");
  const name = type === "firma" ? company || person : person || company;
  return { name, street, zip, city, country };
}
