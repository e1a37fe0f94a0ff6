// The parts that every business letter has: letterhead, address, information block, title, greeting and closing.

import { isoCountry } from "../../base/countries.ts";
import { fmtDate } from "../../base/dates.ts";
import { type Cents, fmtMoney } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { DocLang, Side } from "../../data/settings.ts";
import { type Customer, custName } from "../../sales/customer.ts";
import type { Doc as Document } from "../doc.ts";
import * as doclang from "../doclang/index.ts";
import { COL, CW, ML, MM, XR } from "./geometry.ts";
import { drawLogo } from "./heads.ts";
import type { Ctx, Doc } from "./page.ts";
import { ownerWords } from "./particulars.ts";
import {
  countryWords,
  join,
  labelled,
  own,
  said,
  say,
  sizeToFit,
  trW,
  type Words,
  wrap,
  wrapWhole,
  zipCity,
} from "./words.ts";

/** A row of the information block; one without a value is left out. */
export type InfoRow = [label: string, value: Words | null | undefined, bold?: boolean];

const LOGO_TOP = 10 * MM;
const SENDER_TOP = 17 * MM;
const RETURN_LINE = 49 * MM;
const RECIPIENT_TOP = 57 * MM;
const RECIPIENT_STEP = 12.6;
const RECIPIENT_LINES = 7;
const INFO_TOP = 52 * MM;
const INFO_STEP = 12.5;
const INFO_WRAP_STEP = 10.5;
const BODY_TOP = 92 * MM;

/** A window envelope shows the address on one side; the information block stands on the other. */
const PLACES = {
  left: { address: [ML, ML + 80 * MM], info: [125 * MM, XR] },
  right: { address: [118 * MM, XR], info: [ML, ML + 65 * MM] },
} as const satisfies Record<Side, Record<string, readonly [from: number, to: number]>>;

export function letterhead(doc: Doc, rows: readonly InfoRow[], side: Side): void {
  const { logoSize, logoPos } = doc.ctx.s.design;
  const room = drawLogo(doc, {
    top: LOGO_TOP,
    width: (Number(logoSize) || 32) * MM,
    // Above the address window.
    maxHeight: RETURN_LINE - 3 * MM - LOGO_TOP,
    isLeft: logoPos === "left",
  });
  senderBlock(doc, room);
  const { address, info } = PLACES[side];
  const addressEnd = addressField(doc, ...address);
  const infoEnd = infoBlock(doc, rows, ...info);
  doc.y = Math.max(BODY_TOP, addressEnd + 18, infoEnd + 14);
}

function senderBlock(doc: Doc, room: number): void {
  const { company, design } = doc.ctx.s;
  const isRight = design.logoPos === "left";
  const x = isRight ? XR : ML;
  const place = { align: isRight ? "r" : "l", room } as const;
  let y = SENDER_TOP;
  doc.text(x, y, own(company.name), { size: 14, font: "B", color: doc.brand, ...place });
  y += 14;

  const row = (words: Words, isKept = false) => {
    doc.text(x, y, words, { size: 8.5, color: COL.muted, ...place });
    if (words || isKept) y += 11;
  };
  row(join(" · ", ownerWords(doc.ctx.s), own(company.slogan)));
  row(join(" · ", own(company.street), zipCity(company)), true);
  row(join(" · ", labelled("Tel. ", company.phone), labelled("Mobil ", company.phone2)));
  row(own(company.email));
}

function addressField(doc: Doc, x: number, end: number): number {
  const { company } = doc.ctx.s;
  const width = end - x;
  const place = join(" · ", own(company.street), zipCity(company));
  const sender = join(" · ", own(company.name), place);
  // The name of a "GmbH & Co. KG" has a line of its own before it gets too small to be read.
  const isLong = sizeToFit(sender, "R", 6.5, width) < 5.5;
  const small = { size: 6.5, color: COL.muted, room: width };
  if (isLong) doc.text(x, RETURN_LINE - 7, own(company.name), small);
  doc.text(x, RETURN_LINE, isLong ? place : sender, small);
  const ruleEnd = x + Math.min(width, trW(sender, "R", 6.5));
  doc.line(x, RETURN_LINE + 1.6, ruleEnd, RETURN_LINE + 1.6, 0.4, COL.light);

  const lines = addressLines(doc.ctx.cust).slice(0, RECIPIENT_LINES);
  // Long names go on in the next line while the window has one left, else they are set smaller.
  let spare = RECIPIENT_LINES - lines.length;
  const shown = lines.flatMap((line) => {
    const parts = wrap(line, "R", 10, width);
    if (parts.length - 1 > spare) return [line];
    spare -= parts.length - 1;
    return parts.map(said);
  });
  shown.forEach((line, row) => {
    doc.text(x, RECIPIENT_TOP + row * RECIPIENT_STEP, line, { size: 10, room: width });
  });
  return RECIPIENT_TOP + (shown.length - 1) * RECIPIENT_STEP;
}

function infoBlock(doc: Doc, rows: readonly InfoRow[], x: number, end: number): number {
  let y = INFO_TOP;
  let last = y;
  for (const [label, value, isBold] of rows) {
    if (!value || !say(value)) continue;
    const font = isBold ? "B" : "R";
    doc.text(x, y, label, { size: 8, color: COL.muted });
    const room = end - x - trW(label, "R", 8) - 8;
    const { lines, size } = wrapWhole(value, font, 8.5, room);
    lines.forEach((line, row) => {
      last = y + row * INFO_WRAP_STEP;
      doc.text(end, last, said(line), { size, font, align: "r" });
    });
    y = last + INFO_STEP;
  }
  return last;
}

/** Drafts follow the setting; an issued letter stays as it was printed. */
export function addrSide(document: Document, ctx: Ctx): Side {
  const side =
    document.addrSide || (document.status === "entwurf" ? ctx.s.design.addrSide : undefined);
  return side === "right" ? "right" : "left";
}

export function bkpOf(document: Document): Words {
  return document.bkpOff ? "" : own(document.bkp);
}

// ---- The recipient ----

type Translate = (word: string) => string;

/** The address as lines of text. Screens give their own translation for the words around the names. */
export function recipientLines(
  cust: Customer | null | undefined,
  t: Translate = (word) => word,
): string[] {
  return addressLines(cust, t).map((line) => (typeof line === "object" ? line.own : line));
}

function addressLines(cust: Customer | null | undefined, t: Translate = (word) => word): Words[] {
  if (!cust) return ["—"];
  const { type, title, lastName, company, country = "" } = cust;
  const person = names(title, cust.firstName, lastName);
  const isNamed = cust.salutation === "Herr" || cust.salutation === "Frau";
  const addressed = isNamed && person ? `${t(cust.salutation)} ${person}` : person;

  const lines: Words[] = [];
  if (type === "firma") {
    lines.push(own(company || person));
    if (company && person) lines.push(`${t("z. Hd.")} ${addressed}`);
  } else if (cust.salutation === "Familie" && lastName) {
    lines.push(`${t("Familie")} ${names(title, lastName)}`);
  } else {
    lines.push(isNamed && person ? addressed : own(person || company));
  }
  const isAtHome = isoCountry(country) === region.code();
  lines.push(
    own(cust.addressExtra),
    own(cust.street),
    own(names(cust.zip, cust.city)),
    isAtHome ? "" : countryWords(t(country.trim())),
  );
  return lines.filter(Boolean);
}

/** The customer's name; of "Familie Baum" only the first word is ours. */
export function custWords(cust: Customer | null | undefined): Words {
  const name = custName(cust);
  return cust?.salutation === "Familie" && name.startsWith("Familie ") ? name : own(name);
}

function names(...parts: (string | undefined)[]): string {
  return parts.filter(Boolean).join(" ");
}

/** The greeting line with its comma, in the language given or that of the document being drawn. */
export function salutation(
  cust: Customer | null | undefined,
  lang: DocLang = doclang.get(),
): string {
  const french = doclang.salutation(cust, lang);
  if (french) return french;
  const name = names(cust?.title, cust?.lastName);
  switch (cust?.lastName && cust.salutation) {
    case "Herr":
      return `Sehr geehrter Herr ${name},`;
    case "Frau":
      return `Sehr geehrte Frau ${name},`;
    case "Familie":
      return `Sehr geehrte Familie ${name},`;
    case "Divers":
      return `Guten Tag ${names(cust?.firstName, cust?.lastName)},`;
    default:
      return "Sehr geehrte Damen und Herren,";
  }
}

// ---- Title, closing and the values that texts name ----

export function title(doc: Doc, main: Words, subject: Words = ""): void {
  doc.text(ML, doc.y + 15, main, { size: 15, font: "B", color: doc.brand, room: CW });
  doc.y += 22;
  if (subject) {
    doc.y += 2;
    doc.para(subject, { size: 10.5, font: "B" });
  }
  doc.y += doc.gap(9);
}

/** The greeting with the name below it, and the space between the closing text and the greeting. */
const GREETING_HEIGHT = 34;
const GREETING_GAP = 10;

interface Closing {
  width?: number;
  /** The height of what follows the greeting and would look lost on a page of its own. */
  below?: number;
}

/** A short closing stays whole, and of a long one the last line takes the greeting along. */
export function closing(doc: Doc, words: Words, { width = CW, below = 0 }: Closing = {}): void {
  const gap = doc.gap(GREETING_GAP);
  if (say(words)) {
    doc.para(words, { width, keeping: gap + GREETING_HEIGHT + below, isWhole: true });
    doc.y += gap;
  }
  doc.need(GREETING_HEIGHT + below);
  const { texts, company } = doc.ctx.s;
  doc.text(ML, doc.y + 10, texts.greeting || "Mit freundlichen Grüßen", { size: 9.5 });
  doc.y += GREETING_HEIGHT;
  doc.text(ML, doc.y - 4, own(company.owner || company.name), { size: 9.5, font: "B" });
}

/** What the placeholders of the firm's texts stand for. */
export function vars(
  document: Document,
  ctx: Ctx,
  tot?: { gross: Cents } | null,
  extra: Readonly<Record<string, string>> = {},
): Record<string, string> {
  const { cust } = ctx;
  const { company } = ctx.s;
  return {
    nummer: document.number || "",
    datum: fmtDate(document.date),
    faellig: fmtDate(document.dueDate),
    gueltig: fmtDate(document.validUntil),
    betrag: fmtMoney(tot?.gross),
    kunde: (cust?.type === "firma" && cust.company) || names(cust?.firstName, cust?.lastName),
    anrede: salutation(cust),
    firma: company.name || "",
    inhaber: company.owner || "",
    leistungsdatum: serviceDate(document),
    ...extra,
  };
}

export function serviceDate(document: Document): string {
  const { serviceFrom: from, serviceTo: to } = document;
  if (document.serviceMode !== "period" || !from || !to) {
    return fmtDate(document.serviceDate || document.date);
  }
  // Firms in France write 15/04/2026; a date without its year could not be turned into that.
  const isShort = from.slice(0, 4) === to.slice(0, 4) && region.code() !== "FR";
  return `${isShort ? fmtDate(from).slice(0, -4) : fmtDate(from)}–${fmtDate(to)}`;
}
