// The sums below the items table: rows from the net to the VAT, and the bar with the grand total.

import { fmtDate } from "../../base/dates.ts";
import { type Cents, cents, fmtAmount, fmtMoney, fmtNum } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { Deduction, Doc as Document, Totals, VatGroup } from "../doc.ts";
import { COL, XR } from "./geometry.ts";
import type { Doc } from "./page.ts";
import { figure, printed, trW } from "./words.ts";

/**
 * One printed line of the sums. The row builders below only fill in labels, amounts and flags;
 * rowH turns the flags into a height and totalsBlock into fonts, colours and steps down the page.
 */
interface TotalsRow {
  label: string;
  amount: Cents | null;
  isBold?: boolean;
  /** A rule above the row. */
  hasLine?: boolean;
  /** A small grey line without amount. */
  isSub?: boolean;
}

/**
 * Has to agree with the steps by which totalsBlock moves doc.y: 11 for a sub row, 14.5 for any
 * other, and 2 more for a rule. The ruled "Gesamtleistung" row thus takes 16.5. A change on one
 * side only makes the reserved room differ from the drawn one.
 */
function rowH({ isSub, hasLine }: TotalsRow): number {
  return (isSub ? 11 : 14.5) + (hasLine ? 2 : 0);
}

function rowsHeight(rows: readonly TotalsRow[]): number {
  return rows.reduce((sum, row) => sum + rowH(row), 0);
}

/** The room below the items table that keeps the last position and the totals together. */
export function totalsHeight(document: Document, tot: Totals): number {
  // Starts from the same rows plus 30 + 10 that totalsBlock asks for, with another 10 on top.
  return rowsHeight(totalsRows(document, tot)) + 30 + 10 + 10;
}

const vatPercent = (rate: number) => fmtNum(rate, 1);

function vatRows(groups: readonly VatGroup[]): TotalsRow[] {
  // Without any group the VAT still gets its row: zero, at the region's default rate.
  if (groups.length === 0) {
    const rate = vatPercent(region.get().defVat);
    return [{ label: `zzgl. ${rate} % USt.`, amount: cents(0) }];
  }
  return groups.map(({ rate, base, vat }) => {
    // The base is named only where several rates have to be told apart; with a single group it
    // would repeat the net sum above.
    const part = groups.length > 1 ? ` auf ${printed(fmtAmount(base))}` : "";
    return { label: `zzgl. ${vatPercent(rate)} % USt.${part}`, amount: vat };
  });
}

/** The rows above the grand total. */
function totalsRows(document: Document, tot: Totals): TotalsRow[] {
  return [
    ...discountRows(document, tot),
    ...(tot.full ? finalRows(document, tot) : netRows(document, tot)),
  ];
}

function discountRows({ discount }: Document, tot: Totals): TotalsRow[] {
  if (!tot.disc) return [];
  // The percentage is for the label only. The amount in the row is the discount already computed
  // in tot.disc.
  const percent = discount.type === "percent" ? ` ${fmtNum(discount.value, 2)} %` : "";
  return [
    { label: "Zwischensumme", amount: tot.sub },
    { label: `abzgl. Rabatt${percent}`, amount: cents(-tot.disc) },
  ];
}

const reverseRow: TotalsRow = { label: "USt. (Steuerschuld Leistungsempfänger)", amount: cents(0) };

function netRows({ taxMode = "standard" }: Document, tot: Totals): TotalsRow[] {
  switch (taxMode) {
    case "standard":
      return [{ label: "Summe netto", amount: tot.net }, ...vatRows(tot.groups)];
    case "reverse":
      return [{ label: "Summe netto", amount: tot.net }, reverseRow];
    case "kleinunternehmer":
      // Without a discount the grand total says it all.
      return tot.disc ? [{ label: "Summe", amount: tot.net }] : [];
  }
}

/** A final invoice: the whole work, what was invoiced before, and what is left. */
function finalRows({ taxMode = "standard", deductions = [] }: Document, tot: Totals): TotalsRow[] {
  const { full } = tot;
  if (!full) return [];
  const isStandard = taxMode === "standard";
  const rows: TotalsRow[] = [];
  // Kleinunternehmer get neither net nor VAT rows, so their list holds just the whole gross and
  // the deductions.
  if (taxMode !== "kleinunternehmer")
    rows.push({ label: "Gesamtleistung netto", amount: full.net });
  if (isStandard) rows.push(...vatRows(full.groups));
  rows.push({ label: "Gesamtleistung", amount: full.gross, isBold: true, hasLine: true });
  for (const deduction of deductions) rows.push(...deductionRows(deduction, isStandard));
  if (taxMode !== "kleinunternehmer") {
    rows.push({ label: "Restbetrag netto", amount: tot.net, hasLine: true });
    rows.push(...(isStandard ? vatRows(tot.groups) : [reverseRow]));
  }
  return rows;
}

function deductionRows({ label, number, date, groups }: Deduction, hasVat: boolean): TotalsRow[] {
  // A deduction may hold several rates but is printed as one sum. Groups of 100000 + 19000 and
  // 50000 + 3500 cents give a base of 150000, a VAT of 22500 and a row of -172500.
  const base = cents(groups.reduce((sum, group) => sum + group.base, 0));
  const vat = cents(groups.reduce((sum, group) => sum + group.vat, 0));
  const day = date ? ` vom ${fmtDate(date)}` : "";
  const rows: TotalsRow[] = [
    {
      label: `abzgl. ${label || "Abschlagsrechnung"} ${number}${day}`,
      amount: cents(-(base + vat)),
    },
  ];
  if (hasVat) {
    const split = `netto ${printed(fmtAmount(base))} · USt. ${printed(fmtAmount(vat))}`;
    rows.push({ label: split, amount: null, isSub: true });
  }
  return rows;
}

export function totalsBlock(doc: Doc, document: Document, tot: Totals, label: string): void {
  const rows = totalsRows(document, tot);
  const width = tot.full ? 310 : 250;
  const left = XR - width;
  // All rows are measured before the first is drawn, so the room is asked for once, for the block
  // as a whole. This has to come before doc.y moves.
  doc.need(rowsHeight(rows) + 30 + 10);
  doc.y += 4;
  for (const row of rows) {
    if (row.hasLine) {
      doc.line(left + 8, doc.y + 1, XR - 5, doc.y + 1, 0.6);
      doc.y += 2;
    }
    if (row.isSub) {
      doc.text(left + 16, doc.y + 8, row.label, { size: 7.5, color: COL.light });
      doc.y += 11;
      continue;
    }
    const font = row.isBold ? "B" : "R";
    const color = row.isBold ? COL.text : COL.muted;
    const amount = figure(fmtMoney(row.amount));
    // What the label may take: the width less the insets of 8 and 5, the amount and a gap of 8. An
    // amount 50 wide in a block of 250 leaves 179.
    const room = width - 13 - trW(amount, font, 9) - 8;
    doc.text(left + 8, doc.y + 10, row.label, { font, color, room });
    doc.text(XR - 5, doc.y + 10, amount, { font, align: "r" });
    doc.y += 14.5;
  }
  doc.y += 3;
  amountBar(doc, left, width, 22, label, tot.gross);
  // amountBar leaves doc.y where it was, so its height of 22 is added here.
  doc.y += 22 + doc.gap(12);
}

/** The bar that carries the sum to pay. */
export function amountBar(
  doc: Doc,
  x: number,
  width: number,
  height: number,
  label: string,
  amount: Cents,
): void {
  const baseline = doc.y + height / 2 + 3.5;
  doc.rect(x, doc.y, width, height, { fill: doc.brand, r: 3 });
  doc.text(x + 8, baseline, label, { size: 10.5, font: "B", color: COL.white });
  const value = { size: 11, font: "B", color: COL.white, align: "r" } as const;
  doc.text(x + width - 6, baseline, figure(fmtMoney(amount)), value);
}
