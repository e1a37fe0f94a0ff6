// The work report: a day's hours and material on a site, which the customer confirms by his signature.

import { fmtDate, fmtDateTime } from "../../base/dates.ts";
import { fmtAmount, fmtMoney, fmtNum, toCents } from "../../base/money.ts";
import {
  PAD,
  type ReportLine,
  type Signature,
  totals,
  type WorkReport,
} from "../../sites/report.ts";
import { address, type Site } from "../../sites/site.ts";
import type { Page } from "../page.ts";
import { COL, CW, LONG, ML, XR } from "./geometry.ts";
import { custWords } from "./letter.ts";
import { facts, modernDoc, modernHead, section, tiles } from "./modern.ts";
import { type Ctx, type Doc, paraHeight } from "./page.ts";
import { drawStrokes } from "./pieces.ts";
import { type Column, sectionTable, type TableRow } from "./tables.ts";
import { join, own, said, unitWords, type Words, wrap } from "./words.ts";

export interface ReportCtx extends Ctx {
  site?: Site | null;
  /** The customer sees prices. */
  prices?: boolean;
}

export function report(record: WorkReport, ctx: ReportCtx): Page[] {
  const { number, signature } = record;
  const name = `Arbeitsbericht ${number || "(Entwurf)"}`;
  const docLabel = `Arbeitsbericht ${number}`.trim();
  const doc = modernDoc({ ...ctx, docLabel }, name, record.date);
  const site = own([ctx.site?.number, ctx.site?.name].filter(Boolean).join(" "));
  modernHead(doc, {
    kicker: "Regiebericht",
    title: name,
    sub: site || "Nachweis der ausgeführten Arbeiten",
    chips: signature ? [{ text: "Unterschrieben", tone: "green" }] : [],
  });
  facts(doc, [
    ["Auftraggeber", custWords(ctx.cust)],
    ["Datum", day(record)],
    ["Baustelle", site],
    ["Einsatzort", own(ctx.site ? address(ctx.site) : "")],
    ["Wetter", own(record.weather), "wide"],
  ]);
  // Nobody signs a page without something of what he confirms.
  const { work, notes } = record;
  // The height of the confirmation goes to whichever block comes last before it. With work text
  // but no notes, `lines` gets 0 and the work text gets `tail`; with notes, those two get 0 and
  // the notes get it.
  const tail = confirmationHeight();
  lines(doc, record, Boolean(ctx.prices), work || notes ? 0 : tail);
  words(doc, "Ausgeführte Arbeiten", work, notes ? 0 : tail);
  words(doc, "Bemerkungen", notes, tail);
  confirmation(doc, signature);
  return doc.finish();
}

/**
 * Needs both times for the span; with one missing, only the date is printed. A pause of 0 leaves
 * out the bracket, 30 gives "(Pause 30 Min.)".
 */
function day({ date, from, to, pause }: WorkReport): string {
  if (!from || !to) return fmtDate(date);
  const rest = pause ? ` (Pause ${pause} Min.)` : "";
  return `${fmtDate(date)}, ${from}–${to} Uhr${rest}`;
}

const hoursText = (hours: number) => `${fmtNum(hours, 4, 2)} Std.`;

function lines(doc: Doc, record: WorkReport, hasPrices: boolean, tail: number): void {
  // Empty, unreadable, zero and negative quantities drop out here, before figures, position
  // numbers and sum are worked out, so all three speak of the same lines.
  const billed = record.lines.filter(({ qty }) => Number(qty) > 0);
  const work = billed.filter(({ kind }) => kind === "arbeit");
  // Whatever is not work lands here, so a line of an unfamiliar kind still shows up in the table.
  const material = billed.filter(({ kind }) => kind !== "arbeit");
  const { hours, net } = totals({ lines: billed });
  // Counts each employee once: ids 4, 4 and 7 give 2 people. Where no work line carries an id, the
  // number of work lines stands in below.
  const people = new Set(work.map(({ empId }) => empId).filter(Boolean));

  const figures: [string, Words][] = [
    ["Arbeitsstunden", hoursText(hours)],
    ["Personen", String(people.size || work.length)],
    ["Material und Geräte", `${material.length} Pos.`],
  ];
  if (hasPrices) figures.push(["Summe netto", fmtMoney(net)]);
  tiles(doc, figures);
  if (billed.length === 0) return;

  const columns: Column[] = [
    { label: "Pos.", w: 0.55, kind: "muted" },
    { label: "Leistung / Material", w: hasPrices ? 4 : 5.6 },
    { label: "Menge", w: 0.95, a: "r", kind: "bold" },
    { label: "Einheit", w: 0.85 },
  ];
  if (hasPrices) {
    columns.push({ label: "Einzelpreis", w: 1.25, a: "r" }, { label: "Gesamt", w: 1.25, a: "r" });
  }
  const row = (line: ReportLine, index: number): TableRow => {
    const { name, desc, qty, unit } = line;
    const cells = [
      String(index + 1),
      { t: own(name), sub: own(desc) },
      fmtNum(qty, 4, 2),
      unitWords(unit),
    ];
    return { cells: hasPrices ? [...cells, ...prices(line)] : cells };
  };
  const rows: TableRow[] = [];
  if (work.length > 0) rows.push({ group: "Arbeitszeit" });
  rows.push(...work.map(row));
  if (material.length > 0) rows.push({ group: "Material und Geräte" });
  // Numbering runs on across the groups: after two work lines the first material has index 2 and
  // prints as 3.
  rows.push(...material.map((line, index) => row(line, work.length + index)));

  // Has to equal what `doc.y` moves below: 20, and 15 more for the net sum.
  const sumHeight = hasPrices ? 35 : 20;
  sectionTable(doc, "Arbeitszeit und Material", columns, rows, { tail: 10 + sumHeight + tail });
  doc.need(sumHeight);
  const right = { font: "B", align: "r" } as const;
  doc.text(XR, doc.y + 4, `Arbeitsstunden gesamt: ${hoursText(hours)}`, { ...right, size: 9.5 });
  if (hasPrices) {
    const sum = { ...right, size: 10.5, color: doc.brand };
    doc.text(XR, doc.y + 19, `Summe netto ${fmtMoney(net)}`, sum);
    doc.y += 15;
  }
  doc.y += 20;
}

/**
 * The total is rounded to cents once, after multiplying: 3 × 0.1234 gives 0.37, where a unit price
 * rounded first would give 0.36. A missing or unreadable price counts as 0.
 */
function prices({ qty, price }: ReportLine): string[] {
  const unitPrice = Number(price) || 0;
  // Only lends its format: `fmtMoney` places the currency around the rounded amount, and the
  // digits are then swapped for those of the unrounded price.
  const rounded = toCents(unitPrice);
  // As many decimals as the total was calculated with.
  const exact = fmtMoney(rounded).replace(fmtAmount(rounded), fmtNum(unitPrice, 4, 2));
  return [exact, fmtMoney(toCents((Number(qty) || 0) * unitPrice))];
}

function words(doc: Doc, title: string, text: string, tail: number): void {
  if (!text) return;
  const height = paraHeight(own(text));
  const keeping = tail && 10 + tail;
  // A short last text stays whole with its title and the confirmation. For a long one the title
  // asks for 26 only, and `keeping` looks after the end of the paragraph.
  section(doc, title, tail && height < LONG ? height + keeping : 26);
  doc.para(own(text), { keeping });
  doc.y += 10;
}

const BOX_HEIGHT = 76;
const BOX_WIDTH = (CW - 14) / 2;
const INSIDE = 11;

const SENTENCE =
  "Die oben aufgeführten Arbeiten, Arbeitszeiten und Materialien wurden ausgeführt und werden vom Auftraggeber bestätigt.";

/**
 * Repeats the measures of `confirmation`: font size 8.8, line height 12.5, a gap of 8 and the box.
 * Two lines of text make 25 + 8 + 76 = 109. Change both together, or the room kept no longer fits
 * what is drawn.
 */
function confirmationHeight(): number {
  return wrap(SENTENCE, "R", 8.8, CW).length * 12.5 + 8 + BOX_HEIGHT;
}

function confirmation(doc: Doc, signature: Signature | null): void {
  doc.need(confirmationHeight());
  doc.para(SENTENCE, { size: 8.8, color: COL.muted, lineHeight: 12.5 });
  doc.y += 8;

  const left = ML;
  const right = XR - BOX_WIDTH;
  const firm = `Für den Auftragnehmer: ${doc.ctx.s.company.name}`;
  signatureBox(doc, left, firm, "Ort, Datum");
  if (signature) {
    const signer = join(" · ", own(signature.name) || "Auftraggeber", fmtDateTime(signature.at));
    signatureBox(doc, right, "Auftraggeber", signer);
    // The smaller ratio wins, so the whole pad fits the box in both directions and the writing
    // keeps its proportions.
    const scale = Math.min((BOX_WIDTH - 24) / PAD.w, (BOX_HEIGHT - 36) / PAD.h);
    drawStrokes(doc, signature.strokes, { x: right + 12, y: doc.y + 20, scale, pen: 1.1 });
    const hint = { size: 6.5, color: COL.light, align: "r" } as const;
    doc.text(XR - INSIDE, doc.y + 14, "elektronisch unterschrieben in Pelmor", hint);
  } else {
    signatureBox(doc, right, "Auftraggeber", "Datum, Unterschrift Auftraggeber");
  }
  // `signatureBox` leaves `doc.y` alone so that both boxes start at the same height; the step down
  // happens once, here.
  doc.y += BOX_HEIGHT + 10;
}

function signatureBox(doc: Doc, x: number, title: Words, below: Words): void {
  const bottom = doc.y + BOX_HEIGHT;
  const room = BOX_WIDTH - 2 * INSIDE;
  doc.rect(x, doc.y, BOX_WIDTH, BOX_HEIGHT, { fill: "#f4f7f5", r: 7 });
  wrap(title, "B", 7.5, room).forEach((line, row) => {
    const y = doc.y + 14 + row * 9.5;
    doc.text(x + INSIDE, y, said(line), { size: 7.5, font: "B", color: COL.muted });
  });
  doc.line(x + INSIDE, bottom - 17, x + BOX_WIDTH - INSIDE, bottom - 17, 0.5, COL.light);
  doc.text(x + INSIDE, bottom - 7, below, { size: 7, color: COL.muted, room });
}
