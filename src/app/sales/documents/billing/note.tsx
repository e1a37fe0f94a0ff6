/*
 * Tells about the link between an offer and its invoices in two notes: one for the offer, with
 * what is billed so far, and one for an invoice whose deductions no longer hold. Both work
 * everything out from the firm's documents on each drawing, draw nothing when there is nothing to
 * tell, and write amounts in the manner of the document's country.
 */
import { fmtMoney, fmtNum } from "../../../../core/base/money.ts";
import * as region from "../../../../core/base/region.ts";
import {
  billedGross,
  fullGross,
  lostDeductions,
  partialsOf,
} from "../../../../core/documents/actions/billing.ts";
import { grossOf } from "../../../../core/documents/calc.ts";
import type { Doc } from "../../../../core/documents/doc.ts";
import { typeLabel } from "../../../../core/documents/label.ts";
import { totalsOf } from "../../../../core/documents/totals.ts";
import { t } from "../../../base/i18n.ts";
import { firm } from "../../../base/state.ts";
import { Note } from "../../../ui/index.tsx";

/** How much of an offer is billed, with the invoices that did it. */
export function PartialAlert({ offer }: { offer: Doc }) {
  const downPayments = partialsOf(firm().docs, offer.id);
  if (downPayments.length === 0) return null;
  // Drafts count here too; the list below shows them with a word in place of the number.
  const billed = billedGross(downPayments);
  const gross = fullGross(offer);
  // 35700 of 119000 cents gives 30. An offer with a total of 0 shows 0 percent instead of dividing
  // by it.
  const pct = gross ? (billed * 100) / gross : 0;
  return region.within(offer.land, () => (
    <Note>
      {t("Bereits abgerechnet: {a} von {b} ({p} %)", {
        a: fmtMoney(billed),
        b: fmtMoney(gross),
        p: fmtNum(pct, 1),
      })}
      <br />
      {downPayments.map((doc, i) => (
        <span key={doc.id}>
          {i > 0 && " · "}
          <a href={`#/dokument/${doc.id}`}>
            {t(typeLabel(doc))} <span class="nowrap">{doc.number || t("Entwurf")}</span>
          </a>{" "}
          {fmtMoney(totalsOf(doc).gross)}
        </span>
      ))}
    </Note>
  ));
}

/** A final invoice goes on deducting a down payment that was cancelled later. */
export function LostDeductions({ invoice, isLocked }: { invoice: Doc; isLocked: boolean }) {
  // The lock changes just the advice: an open invoice can drop the deduction in its table, a
  // locked one has to be cancelled and billed anew.
  const lost = lostDeductions(firm().docs, invoice);
  if (lost.length === 0) return null;
  return region.within(invoice.land, () => (
    <Note kind="warn">
      {lost.map(({ number, groups }) =>
        t(
          "Die abgezogene Rechnung {n} ist storniert. Diese Schlussrechnung verlangt deshalb {a} zu wenig.",
          { n: number, a: fmtMoney(grossOf(groups)) },
        ),
      )}{" "}
      {isLocked
        ? t("Bitte stornieren Sie sie und rechnen Sie das Angebot neu ab.")
        : t("Bitte nehmen Sie den Abzug unten heraus.")}
    </Note>
  ));
}
