// Below the totals: notes, the payment text beside the GiroCode, and the Swiss payment slip.

import { ibanValid } from "../../base/iban.ts";
import type { Cents } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { Customer } from "../../sales/customer.ts";
import { accountHolder } from "../../settings/legalForm.ts";
import { hasSlip } from "../../settings/missing.ts";
import type { QrMatrix } from "../page.ts";
import * as qr from "../qr.ts";
import * as qrbill from "../qrbill.ts";
import { COL, CW, H, SLIP_TOP, XR } from "./geometry.ts";
import type { Ctx, Doc } from "./page.ts";
import { said, say, type Words } from "./words.ts";

/** What both payment standards can name. */
const MOST_CENTS = 99_999_999_999;

export function notesBlock(doc: Doc, notes: readonly Words[]): void {
  const present = notes.filter(Boolean);
  for (const note of present) {
    doc.para(note, { size: 8.5, color: COL.muted, lineHeight: 12, isWhole: true });
    doc.y += doc.gap(5);
  }
  if (present.length > 0) doc.y += doc.gap(6);
}

// ---- Payment text and GiroCode ----

const CODE = 70;
const QUIET = 8;
const BOX_WIDTH = CODE + 2 * QUIET;
const BOX_HEIGHT = CODE + 32;

/** Draws the code at the right edge, and at its left what there is to be written. */
export function besideCode(doc: Doc, code: QrMatrix | null, write: (width: number) => void): void {
  if (!code) {
    write(CW);
    return;
  }
  doc.need(BOX_HEIGHT);
  const { page, y } = doc;
  giroCode(doc, code);
  write(CW - BOX_WIDTH - 16);
  if (doc.page === page) doc.y = Math.max(doc.y, y + BOX_HEIGHT);
}

/** Where the texts of the program say that the slip is, when it is not below them. */
const APART = [
  ["QR-Einzahlungsschein unten", "QR-Einzahlungsschein auf der nächsten Seite"],
  ["section paiement QR ci-dessous", "section paiement QR à la page suivante"],
] as const;

export function paymentText(
  doc: Doc,
  words: Words,
  { width, notes = [] }: { width: number; notes?: readonly Words[] },
): void {
  const top = doc.y;
  let text = say(words);
  if (!doc.hasSlipRoom) for (const [below, next] of APART) text = text.replace(below, next);
  doc.para(said(text), { width, lineHeight: 13.5, isWhole: true });
  for (const note of notes) {
    doc.y += doc.gap(8);
    doc.para(note, { width, size: 8.5, color: COL.muted, lineHeight: 12, isWhole: true });
  }
  if (doc.y !== top) doc.y += doc.gap(10);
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

/** Draws the end of a letter, which names the place of the slip. */
export function endAboveSlip(doc: Doc, height: number, end: () => void): void {
  doc.hasSlipRoom = doc.y + height <= SLIP_TOP - 8;
  end();
}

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
