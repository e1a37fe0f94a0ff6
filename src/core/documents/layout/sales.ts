// The letters of a sale: offer, order confirmation, the kinds of invoice, and reminders.

import { fmtDate, fmtDateTime, type ISODate, todayISO } from "../../base/dates.ts";
import { type Cents, cents, fmtAmount, fmtMoney } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import { fill } from "../../base/text.ts";
import { hasSlip } from "../../settings/missing.ts";
import * as calc from "../calc.ts";
import type { Doc as Document, Reminder, Totals } from "../doc.ts";
import { TEXTS_CH, TEXTS_FR } from "../doclang/index.ts";
import type { Page } from "../page.ts";
import { termsHash } from "../terms.ts";
import { BOTTOM, COL, CONT_TOP, CW, LONG, ML, XR } from "./geometry.ts";
import { itemsTable } from "./items.ts";
import {
  addrSide,
  bkpOf,
  closing,
  type InfoRow,
  letterhead,
  salutation,
  serviceDate,
  title,
  vars,
} from "./letter.ts";
import { downPaymentNotes, laborNote, optionalNote, taxNotes, validityNote } from "./notes.ts";
import { type Ctx, Doc, paraHeight } from "./page.ts";
import { swissVatId } from "./particulars.ts";
import { besideCode, endAboveSlip, notesBlock, paymentText, qrBill, qrFor } from "./payment.ts";
import { drawStrokes, headerBand, signatureLine } from "./pieces.ts";
import { amountBar, totalsBlock, totalsHeight } from "./totals.ts";
import { figure, labelled, own, said, type Words, wrap } from "./words.ts";

/** A letter that misses its single page by little is written tighter. */
function onOnePage(ctx: Ctx, write: (ctx: Ctx) => Page[]): Page[] {
  // Tries the spacing in `ctx` first. `write` may run three times for one letter, so it has to
  // build its `Doc` anew on each call and change nothing in the document.
  const pages = write(ctx);
  // One page is already the goal, and three or more are too far from it; only a letter of exactly
  // two pages is tried again.
  if (pages.length !== 2) return pages;
  // The milder squeeze comes first: if 0.75 gives one page, 0.5 is not tried. If neither does, the
  // letter goes out with its first, wider spacing.
  for (const white of [0.75, 0.5]) {
    const tight = write({ ...ctx, white });
    if (tight.length === 1) return tight;
  }
  return pages;
}

// ---- Offer and order confirmation ----

export function quote(offer: Document, ctx: Ctx): Page[] {
  // The inner `ctx` hides the outer one; with the outer one the tighter `white` would be lost.
  return onOnePage(ctx, (ctx) => writeQuote(offer, ctx));
}

/**
 * Writes both letters from the same offer; `variant` "ab" makes it the order confirmation, with
 * its own texts, date and sum label, and without validity note and acceptance box.
 */
function writeQuote(offer: Document, ctx: Ctx): Page[] {
  const isOrder = ctx.variant === "ab";
  const { number } = offer;
  const tot = ctx.tot ?? calc.totals(offer);
  const texts = ctx.s.texts;
  const text = (template: string | undefined) => own(fill(template ?? "", vars(offer, ctx, tot)));

  const label = isOrder ? "Auftragsbestätigung" : "Angebot";
  const doc = new Doc({ ...ctx, taxMode: offer.taxMode, docLabel: `${label} ${number}`.trim() });
  letterhead(doc, isOrder ? orderInfo(offer, ctx) : offerInfo(offer, ctx), addrSide(offer, ctx));
  const heading = isOrder && number ? `${label} zu Angebot ${number}` : `${label} ${number}`.trim();
  title(doc, heading, own(offer.subject));
  opening(doc, ctx, text(isOrder ? texts.abIntro : offer.intro));

  const notes = [
    optionalNote(offer, tot.opt),
    ...taxNotes(offer, ctx, tot, "quote"),
    laborNote(offer, ctx, tot, "Im Betrag"),
    isOrder ? "" : validityNote(offer),
  ];
  const outro = text(isOrder ? texts.abOutro : offer.outro);
  // On unless switched off: a missing option counts as yes.
  const isSigned = !isOrder && ctx.s.options.acceptBlock !== false;
  // The same gap and height that `acceptance` uses, told to `closing` before the box is drawn.
  const below = isSigned ? doc.gap(12) + ACCEPTANCE_HEIGHT : 0;
  body(doc, offer, tot, () => {
    totalsBlock(doc, offer, tot, isOrder ? "Auftragssumme" : "Angebotssumme");
    notesBlock(doc, notes);
    closing(doc, outro, { below });
    if (isSigned) acceptance(doc, offer);
  });
  return doc.finish();
}

function offerInfo(offer: Document, ctx: Ctx): InfoRow[] {
  return [
    ["Angebots-Nr.", numberOf(offer), true],
    ["Angebotsdatum", fmtDate(offer.date)],
    ["Gültig bis", fmtDate(offer.validUntil)],
    ...references(offer, ctx),
    ...contact(ctx),
  ];
}

/**
 * Without `abDate` the confirmation bears the day it is written, so writing it again later changes
 * its date.
 */
function orderInfo(offer: Document, ctx: Ctx): InfoRow[] {
  return [
    ["Zu Angebot Nr.", numberOf(offer), true],
    ["Datum", fmtDate(ctx.abDate || todayISO())],
    ...references(offer, ctx),
    ...contact(ctx),
  ];
}

function numberOf({ number }: Document): Words {
  return own(number) || "Entwurf";
}

function references(document: Document, { cust }: Ctx): InfoRow[] {
  return [
    ["Kunden-Nr.", own(cust?.number)],
    ["Ihr Zeichen", own(document.reference)],
    ["BKP", bkpOf(document)],
  ];
}

function contact({ s }: Ctx): InfoRow[] {
  return [
    ["Ansprechpartner", own(s.company.owner)],
    ["Telefon", own(s.company.phone)],
  ];
}

function opening(doc: Doc, { cust }: Ctx, intro: Words): void {
  doc.para(own(salutation(cust)));
  doc.y += doc.gap(6);
  // A blank intro draws nothing, and the gap after it falls away too.
  if (doc.para(intro) > 0) doc.y += doc.gap(9);
}

/** The positions, and what `end` draws below them: the sum and all that is said about it stay on one page. */
function body(doc: Doc, document: Document, tot: Totals, end: () => void): void {
  // `end` runs once to be measured and again to be drawn, so it must not change anything besides
  // the `doc`.
  const height = doc.heightOf(end);
  // Below a table that ends with a page break, a little of the page is gone already.
  const isWhole = height <= BOTTOM - CONT_TOP - 10;
  // Tells the table how much has to follow its last rows. An ending that fits on a continuation
  // page is kept undivided; a taller one can't be, so only the totals are held to the table.
  itemsTable(doc, document, tot, isWhole ? height : totalsHeight(document, tot));
  // Only for an ending that fits: no page break could make room for a taller one.
  if (isWhole) doc.need(height);
  endAboveSlip(doc, height, end);
}

const ACCEPTANCE_HEIGHT = 70;
const SIGNATURE_LINE = 52;
/** The signature pad is 600 units wide; the box on paper holds 90 points of it. */
const STROKE_SCALE = 0.15;

/** The box in which the customer signs his order. */
function acceptance(doc: Doc, offer: Document): void {
  doc.y += doc.gap(12);
  doc.need(ACCEPTANCE_HEIGHT);
  const { y } = doc;
  const line = y + SIGNATURE_LINE;
  // The signature line is 200 wide and ends 12 before the margin, the same indent as the text on
  // the left.
  const right = XR - 212;
  const answer = offer.online?.answer;
  // Whoever changes the offer afterwards has no signature for it.
  const accepted = answer?.kind === "accept" && answer.hash === termsHash(offer) ? answer : null;

  doc.rect(ML, y, CW, ACCEPTANCE_HEIGHT, { stroke: COL.line, lw: 0.7, r: 4 });
  const heading = region.code() === "FR" ? own("Bon pour accord") : "Auftragserteilung";
  doc.text(ML + 12, y + 16, heading, { size: 9.5, font: "B", color: doc.brand });
  const number = labelled(" Nr. ", offer.number);
  const order = `Hiermit erteile ich den Auftrag gemäß Angebot${number} vom ${fmtDate(offer.date)}.`;
  // A signature of the customer reaches up beside the sentence.
  const room = (accepted ? right - 8 : XR - 12) - (ML + 12);
  // The first line stands at y + 28, while the strokes are placed from 52 − 31 = 21 below the top,
  // so across the full width the two would overlap. Further lines follow 10 apart.
  wrap(order, "R", 8.5, room).forEach((text, row) => {
    doc.text(ML + 12, y + 28 + row * 10, said(text), { size: 8.5, color: COL.muted });
  });
  const signer = accepted ? `: ${accepted.name}` : "";
  signatureLine(doc, ML + 12, line, 150, "Ort, Datum");
  signatureLine(doc, right, line, 200, `Unterschrift Auftraggeber${signer}`);
  // Fills the line for place and date, which the customer would otherwise complete by hand.
  if (accepted) {
    doc.text(ML + 12, line - 3, `online, ${fmtDateTime(accepted.at)}`, { size: 8.5 });
    const place = { x: right, y: line - 31, scale: STROKE_SCALE, pen: 0.9 };
    drawStrokes(doc, accepted.strokes, place);
  }
  doc.y += ACCEPTANCE_HEIGHT;
}

// ---- Invoices ----

interface InvoiceKind {
  label: string;
  total: string;
}

/**
 * The order decides: a cancelled down payment is a Stornorechnung, and a partial invoice stays one
 * whatever `tot.full` says. Only what is neither can become the Schlussrechnung.
 */
function kindOf({ isStorno, partial }: Document, tot: Totals): InvoiceKind {
  if (isStorno) return { label: "Stornorechnung", total: "Stornobetrag" };
  if (partial) {
    const label = partial.kind === "anzahlung" ? "Anzahlungsrechnung" : "Abschlagsrechnung";
    return { label, total: "Rechnungsbetrag" };
  }
  if (tot.full) return { label: "Schlussrechnung", total: "Zu zahlender Betrag" };
  return { label: "Rechnung", total: "Rechnungsbetrag" };
}

export function invoice(document: Document, ctx: Ctx): Page[] {
  return onOnePage(ctx, (ctx) => writeInvoice(document, ctx));
}

function writeInvoice(document: Document, ctx: Ctx): Page[] {
  const { number } = document;
  const tot = ctx.tot ?? calc.totals(document);
  const kind = kindOf(document, tot);
  const heading = `${kind.label} ${number}`.trim();
  const text = (template: string | undefined) =>
    own(fill(template ?? "", vars(document, ctx, tot)));

  const doc = new Doc({ ...ctx, taxMode: document.taxMode, docLabel: heading });
  letterhead(doc, invoiceInfo(document, ctx), addrSide(document, ctx));
  title(doc, heading, own(document.subject));
  opening(doc, ctx, text(document.intro));

  // A cancellation, or an invoice whose total is not above 0, gets neither code nor slip: both
  // would ask for money.
  const isPayable = !document.isStorno && tot.gross > 0;
  const request = paymentRequest(document, ctx, tot);
  const code = isPayable ? qrFor(ctx, tot.gross, reference(number, ctx)) : null;
  const outro = text(document.outro);
  const notes = invoiceNotes(document, ctx, tot);
  body(doc, document, tot, () => {
    totalsBlock(doc, document, tot, kind.total);
    notesBlock(doc, notes);
    // A long outro would run far down the narrower column beside the code, so it goes below in
    // full width. A short one stays beside it.
    const isLong = paraHeight(outro) > LONG;
    besideCode(doc, code, (width) => {
      paymentText(doc, request, { width });
      if (!isLong) closing(doc, outro, { width });
    });
    if (isLong) closing(doc, outro);
  });
  if (isPayable) slip(doc, ctx, tot.gross, number);
  return doc.finish();
}

/**
 * One list serves invoice and cancellation: labels switch, the cancelled invoice replaces the
 * offer, and the due date is emptied.
 */
function invoiceInfo(document: Document, ctx: Ctx): InfoRow[] {
  const { isStorno } = document;
  const isPeriod = document.serviceMode === "period";
  const isTaxed = document.taxMode !== "kleinunternehmer";
  // A down payment is asked for before the work is done; the day of the invoice is only a default there.
  const isDated = !document.partial || isPeriod || document.serviceDate !== document.date;
  // With `isDated` false the service row gets no value: that is a down payment whose service day
  // equals its own date. A period, or a different day, is printed.
  return [
    [isStorno ? "Storno-Nr." : "Rechnungs-Nr.", numberOf(document), true],
    [isStorno ? "Datum" : "Rechnungsdatum", fmtDate(document.date)],
    [isPeriod ? "Leistungszeitraum" : "Leistungsdatum", isDated ? serviceDate(document) : ""],
    ["Kunden-Nr.", own(ctx.cust?.number)],
    isStorno
      ? ["Zu Rechnung", own(document.refNumber)]
      : ["Zu Angebot", own(document.sourceNumber)],
    ["Ihr Zeichen", own(document.reference)],
    ["BKP", bkpOf(document)],
    ["Zahlbar bis", isStorno ? "" : fmtDate(document.dueDate)],
    // A payment slip takes the place of the footer, where the number would stand.
    ["MWST-Nr.", isTaxed && region.code() === "CH" ? swissVatId(ctx.s) : ""],
    ["Ansprechpartner", own(ctx.s.company.owner)],
  ];
}

function invoiceNotes(document: Document, ctx: Ctx, tot: Totals): Words[] {
  const { isStorno, partial } = document;
  const isGerman = region.code() === "DE";
  // Without period, service day or down payment, a sentence has to say that the service day is the
  // invoice date.
  const isDated = partial || document.serviceMode === "period" || document.serviceDate;
  // The retention note is for Germany only. A customer of unknown type gets it too, since just
  // "firma" rules it out.
  const isKept = isGerman && !isStorno && ctx.s.options.retentionNote !== false;
  return [
    ...taxNotes(document, ctx, tot, "invoice"),
    isStorno
      ? ""
      : laborNote(document, ctx, tot, tot.full ? "In der Gesamtleistung" : "Im Rechnungsbetrag"),
    ...(isStorno ? [] : downPaymentNotes(document)),
    isDated ? "" : "Das Leistungsdatum entspricht dem Rechnungsdatum.",
    isKept && ctx.cust?.type !== "firma"
      ? "Hinweis: Als Privatperson sind Sie verpflichtet, diese Rechnung zwei Jahre lang aufzubewahren (§ 14b Abs. 1 Satz 5 UStG)."
      : "",
  ];
}

/** The sentence that asks for the money, or tells what happens to it. */
export function paymentRequest(document: Document, ctx: Ctx, tot: Totals): Words {
  // Comes first, so a text stored in `payText` can't end up on a cancellation.
  if (document.isStorno) return cancellation(document);
  const { payText } = document;
  // A stored text that names the slip is dropped when the firm has none, and the usual one steps
  // in. Texts worded otherwise are kept, as the set knows just these two.
  const isLost = NAMING_SLIP.has(payText) && !hasSlip(ctx.s);
  const usual = tot.gross > 0 ? ctx.s.texts.payment : "";
  // An empty `payText` stays empty; only a missing one falls back to the usual text, which itself
  // is empty when nothing is to be paid.
  return own(fill(isLost ? usual : (payText ?? usual), vars(document, ctx, tot)));
}

/** Sent while the firm had a Swiss account, and written again without one. */
const NAMING_SLIP = new Set<string | undefined>([TEXTS_CH.payment, TEXTS_FR.paymentQr]);

function cancellation({ refNumber = "", refDate }: Document): string {
  return `Hiermit wird die Rechnung Nr. ${refNumber} vom ${fmtDate(refDate)} vollständig storniert. Bereits gezahlte Beträge werden erstattet oder verrechnet.`;
}

/** What the customer's bank writes beside the payment. */
function reference(number: string, { cust }: Ctx): string {
  // Number 12 and customer 40 give "12 / 40"; with one missing, the other stands alone without the
  // slash.
  return [number, cust?.number].filter(Boolean).join(" / ");
}

function slip(doc: Doc, ctx: Ctx, amount: Cents, number: string): void {
  const word = ctx.lang === "fr" ? "Facture" : "Rechnung";
  qrBill(doc, ctx, amount, number, `${word} ${number}`.trim());
}

// ---- Reminders ----

const REMINDERS = new Map<number, string>([
  [2, "1. Mahnung"],
  [3, "Letzte Mahnung"],
]);

export function reminder(document: Document, rem: Reminder, ctx: Ctx): Page[] {
  return onOnePage(ctx, (ctx) => writeReminder(document, rem, ctx));
}

function writeReminder(document: Document, rem: Reminder, ctx: Ctx): Page[] {
  const { number } = document;
  const tot = ctx.tot ?? calc.totals(document);
  // In cents: 11900 invoiced, 1900 paid and a fee of 500 leave 10000 open and 10500 due. The table
  // shows `open`; bar, request, code and slip use `due`.
  const open = cents(tot.gross - tot.paid);
  const fee = cents(rem.fee || 0);
  const due = cents(open + fee);
  const deadline = fmtDate(rem.deadline);
  const label = REMINDERS.get(rem.level) ?? "Zahlungserinnerung";

  const doc = new Doc({ ...ctx, docLabel: `${label} · Rechnung ${number}` });
  const info: InfoRow[] = [
    ["Datum", fmtDate(rem.date), true],
    ["Rechnungs-Nr.", own(number)],
    ["Rechnungsdatum", fmtDate(document.date)],
    ["Kunden-Nr.", own(ctx.cust?.number)],
    ...contact(ctx),
  ];
  letterhead(doc, info, addrSide(document, ctx));
  title(doc, label, `Rechnung Nr. ${number} vom ${fmtDate(document.date)}`);

  const values = vars(document, ctx, tot, {
    offen: fmtMoney(open),
    gebuehr: fmtMoney(fee),
    gesamt: fmtMoney(due),
    frist: deadline,
  });
  doc.para(own(salutation(ctx.cust)));
  doc.y += doc.gap(6);
  doc.para(own(fill(rem.text ?? "", values)));
  doc.y += doc.gap(14);

  // Lateness is judged by the reminder's date and not by today, so a later reprint reads the same.
  statement(doc, document, tot, { open, day: rem.date });
  amountDue(doc, open, fee, due);

  const request = hasSlip(ctx.s)
    ? `Bitte bezahlen Sie den Betrag von ${fmtMoney(due)} bis spätestens ${deadline} mit dem QR-Einzahlungsschein unten.`
    : `Bitte überweisen Sie den Betrag von ${fmtMoney(due)} bis spätestens ${deadline} unter Angabe der Rechnungsnummer ${number} auf das unten genannte Konto.`;
  const notes = [
    "Sollten Sie die Zahlung inzwischen veranlasst haben, betrachten Sie dieses Schreiben bitte als gegenstandslos.",
  ];
  const code = qrFor(ctx, due, reference(number, ctx));
  const end = () =>
    besideCode(doc, code, (width) => {
      paymentText(doc, request, { width, notes });
      closing(doc, "", { width });
    });
  endAboveSlip(doc, doc.heightOf(end), end);
  if (due > 0) slip(doc, ctx, due, number);
  return doc.finish();
}

function statement(
  doc: Doc,
  document: Document,
  tot: Totals,
  { open, day }: { open: Cents; day: ISODate },
): void {
  // Room for this table and `amountDue` together: 19 + 22 + 4 = 45 here, then two rows of 15.5, 4,
  // the bar of 24 and a gap of 16, which makes 75.
  doc.need(120);
  const { y } = doc;
  const head = headerBand(doc, 19);
  const column = (x: number, label: string, value: Words, align: "l" | "r", isBold = false) => {
    doc.text(x, y + 12.5, label, { ...head, align });
    doc.text(x, y + 33, value, { align, font: isBold ? "B" : "R" });
  };
  column(ML + 5, "Rechnung", own(document.number), "l");
  column(ML + 120, "Datum", fmtDate(document.date), "l");
  // ISO dates compare correctly as strings. A bill due on the reminder's own day is not late yet;
  // one without a due date counts as late.
  const isLate = !document.dueDate || document.dueDate < day;
  column(ML + 190, isLate ? "Fällig seit" : "Fällig am", fmtDate(document.dueDate), "l");
  column(XR - 175, "Betrag €", figure(fmtAmount(tot.gross)), "r");
  column(XR - 95, "Bezahlt €", figure(fmtAmount(tot.paid)), "r");
  column(XR - 5, "Offen €", figure(fmtAmount(open)), "r", true);
  doc.y += 19 + 22;
  doc.line(ML, doc.y, XR, doc.y);
  doc.y += 4;
}

function amountDue(doc: Doc, open: Cents, fee: Cents, due: Cents): void {
  const width = 250;
  const left = XR - width;
  const row = (label: string, amount: Cents) => {
    doc.text(left + 8, doc.y + 12, label, { color: COL.muted });
    doc.text(XR - 5, doc.y + 12, figure(fmtMoney(amount)), { align: "r" });
    doc.y += 15.5;
  };
  // Without a fee, open and due are equal, so the bar alone says it.
  if (fee) {
    row("Offener Rechnungsbetrag", open);
    row("Mahngebühr", fee);
  }
  doc.y += 4;
  amountBar(doc, left, width, 24, "Zu zahlender Betrag", due);
  doc.y += 24 + doc.gap(16);
}
