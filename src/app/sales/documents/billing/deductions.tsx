/*
 * Draws the down payments that an invoice deducts as one section of the editor, and changes that
 * list. What is deducted comes from the document passed in; what could still be deducted, and
 * whether drafts exist, is worked out from the firm's documents on each drawing. The button that
 * adds and the cross in a row both replace the whole list through edit(), so no state is kept here
 * and the sums follow from the document. A locked document shows the same figures without these
 * two controls.
 */
import { fmtDate } from "../../../../core/base/dates.ts";
import { type Cents, fmtMoney } from "../../../../core/base/money.ts";
import {
  isIssued,
  missingDeductions,
  partialsOf,
} from "../../../../core/documents/actions/billing.ts";
import type { Deduction, Doc } from "../../../../core/documents/doc.ts";
import { totalsOf } from "../../../../core/documents/totals.ts";
import { t, tn, tWord } from "../../../base/i18n.ts";
import { firm } from "../../../base/state.ts";
import { Button, IconButton, Money } from "../../../ui/index.tsx";
import { Section } from "../../editor/section.tsx";
import { asIssued, edit, work } from "../../editor/work.ts";

interface DedCardProps {
  doc: Doc;
  isLocked: boolean;
}

/** The down payments that a final invoice takes off, below its positions. */
export function DedCard({ doc, isLocked }: DedCardProps) {
  // The list may be absent, as remove() leaves it after the last row; the default lets the code
  // below treat that as empty.
  const { deductions = [], sourceId } = doc;
  const { docs } = firm();
  const missing = missingDeductions(docs, doc);
  // Worked out apart from the missing ones: the hint about drafts can stand below a table with
  // rows, and the hint that there are no down payments stays away while a draft exists.
  const hasDrafts = partialsOf(docs, sourceId).some((each) => !isIssued(each));
  const add = () => edit({ deductions: [...deductions, ...missing] });
  return (
    <Section
      title="Abzug der Anzahlungen"
      end={
        !isLocked &&
        missing.length > 0 && (
          <Button cls="btn-secondary btn-sm" icon="plus" onClick={add}>
            {tn(
              missing.length,
              "{n} weitere Anzahlung abziehen",
              "{n} weitere Anzahlungen abziehen",
            )}
          </Button>
        )
      }
    >
      {deductions.length > 0 && (
        <>
          <DeductionTable deductions={deductions} isLocked={isLocked} />
          <Sum doc={doc} />
        </>
      )}
      {deductions.length === 0 && missing.length > 0 && (
        <p class="hint">{t("Die Anzahlungen zu diesem Angebot sind nicht abgezogen.")}</p>
      )}
      {hasDrafts && (
        <p class="hint">
          {t(
            "Anzahlungen können abgezogen werden, sobald ihre Rechnung als „versendet“ markiert ist.",
          )}
        </p>
      )}
      {deductions.length + missing.length === 0 && !hasDrafts && (
        <p class="hint">{t("Keine Anzahlungsrechnungen zu diesem Angebot.")}</p>
      )}
    </Section>
  );
}

function remove(id: string | undefined): void {
  // Takes the document as it is at the click, not the one the row was drawn from. filter() builds
  // a new list and leaves the current one untouched.
  const left = work().doc.deductions?.filter((deduction) => deduction.id !== id);
  // Taking out the last deduction stores undefined instead of an empty list.
  edit({ deductions: left?.length ? left : undefined });
}

function Sum({ doc }: { doc: Doc }) {
  const { full, ded, gross } = totalsOf(doc);
  // The line explains a subtraction, so it needs both figures; without one of them nothing is
  // drawn.
  if (!full || !ded) return null;
  return asIssued(() => (
    <p class="hint">
      {t(
        "Gesamtleistung {a} − Anzahlungen {b} = noch zu zahlen {c}. Die USt. der Anzahlungen wird je Steuersatz abgezogen.",
        { a: fmtMoney(full.gross), b: fmtMoney(ded.gross), c: fmtMoney(gross) },
      )}
    </p>
  ));
}

interface TableProps {
  deductions: readonly Deduction[];
  isLocked: boolean;
}

function DeductionTable({ deductions, isLocked }: TableProps) {
  return (
    <table class="table small-table fitted">
      <thead>
        <tr>
          <th>{t("Rechnung")}</th>
          <th class="wide-only">{t("Datum")}</th>
          <th class="num">{t("Netto")}</th>
          <th class="num">{t("USt.")}</th>
          <th class="num">{t("Brutto")}</th>
          {!isLocked && <th />}
        </tr>
      </thead>
      <tbody>
        {deductions.map(({ id, number, date, label, groups }) => {
          // A deduction stores no totals, just its groups. Bases of 10000 and 5000 cents with
          // taxes of 1900 and 350 give 15000 net, 2250 tax and 17250 gross.
          const net = groups.reduce((sum, { base }) => sum + base, 0);
          const vat = groups.reduce((sum, group) => sum + group.vat, 0);
          return (
            <tr key={id}>
              <td class="words">
                <a href={`#/dokument/${id}`}>{number}</a>
                <span class="sub">{tWord(label)}</span>
                <span class="sub narrow">{fmtDate(date)}</span>
              </td>
              <td class="wide-only">{fmtDate(date)}</td>
              {[net, vat, net + vat].map((amount, i) => (
                <td key={i} class="num">
                  <Money value={amount as Cents} land={work().doc.land} />
                </td>
              ))}
              {!isLocked && (
                <td>
                  <IconButton
                    icon="x"
                    label={t("Nicht abziehen")}
                    cls="btn-ghost btn-sm"
                    onClick={() => remove(id)}
                  />
                </td>
              )}
            </tr>
          );
        })}
      </tbody>
    </table>
  );
}
