// The sums below the positions, and the discount on all of them.

import { type Cents, cur, fmtAmount, fmtMoney, fmtNum, rounded } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { t, tColon } from "../../base/i18n.ts";
import { Field, NumberInput, Select } from "../../ui/index.tsx";
import { asIssued, customer, edit, locked, work } from "./work.ts";

/**
 * `drawTotals` is called as a plain function, not used as a component, because Preact would draw a
 * component only after `asIssued` has returned, and so outside the region of the document.
 */
export function Totals() {
  return asIssued(drawTotals);
}

function drawTotals() {
  const { doc } = work();
  // `disc` and `opt` are amounts compared with 0, whereas `ded` may be missing altogether and is
  // tested for presence.
  const { sub, disc, ded, net, groups, opt, labor } = totalsOf(doc);
  // The tax mode decides the rows: "standard" gets one row for each VAT rate, "reverse" a single
  // row of zero, and "kleinunternehmer" neither VAT nor a net row.
  const isTaxed = doc.taxMode === "standard";
  // The subtotal appears only if a discount or deductions follow it. With a `disc` of 5000 cents
  // the column shows the subtotal, then -5000, then the net sum. The labour share needs a region
  // that has it and an amount other than 0; a document without a customer passes as well, since
  // only the type "firma" rules it out.
  return (
    <div class="totals">
      <div>
        {!locked() && <Discount doc={doc} />}
        {region.has("s35a", doc.land) && labor.gross !== 0 && customer()?.type !== "firma" && (
          <p class="small muted">
            {tColon("§ 35a-Anteil (Arbeit, Maschinen, Fahrt)")}{" "}
            <span class="nowrap">
              {fmtMoney(labor.gross)} {isTaxed && t("inkl. USt.")}
            </span>
          </p>
        )}
        {opt !== 0 && (
          <p class="small muted">
            {tColon("Optionale Positionen (nicht enthalten)")}{" "}
            <span class="nowrap">{fmtMoney(opt)}</span>
          </p>
        )}
      </div>
      <dl class="sums">
        {(disc !== 0 || ded) && <Sum label={t("Zwischensumme")} value={sub} />}
        {disc !== 0 && <Sum label={t("Rabatt")} value={-disc as Cents} />}
        {ded && <Sum label={t("Anzahlungen")} value={-ded.net as Cents} />}
        {doc.taxMode !== "kleinunternehmer" && <Sum label={t("Summe netto")} value={net} />}
        {isTaxed &&
          groups.map(({ rate, vat }) => (
            <Sum key={rate} label={t("zzgl. {r} % USt.", { r: fmtNum(rate, 1) })} value={vat} />
          ))}
        {doc.taxMode === "reverse" && (
          <Sum
            label={region.code() === "FR" ? t("TVA (autoliquidation)") : t("USt. (§ 13b)")}
            value={0 as Cents}
          />
        )}
      </dl>
    </div>
  );
}

/** The sum that the customer reads. It stays in view while the positions above it grow. */
export function GrandTotal() {
  // Reckons from the same working document as `Totals`, so the two agree without sharing a result.
  const { doc } = work();
  return (
    <div class="grand">
      <div>
        <span>{t(totalLabel(doc))}</span>
        <span class="final" id="doc-total">
          <Amount value={totalsOf(doc).gross} />
        </span>
      </div>
    </div>
  );
}

/**
 * Returns the German key for `t`, not text to show. Offers are settled first, so `isStorno` counts
 * only for the other type.
 */
function totalLabel({ type, isStorno }: Doc) {
  if (type === "angebot") return "Angebotssumme";
  return isStorno ? "Stornobetrag" : "Rechnungsbetrag";
}

function Sum({ label, value }: { label: string; value: Cents }) {
  return (
    <>
      <dt>{label}</dt>
      <dd>
        <Amount value={value} />
      </dd>
    </>
  );
}

/** A sign behind the figure hangs out, so that the decimals of a column stay in line. */
function Amount({ value }: { value: Cents }) {
  // Enters the document's region by itself: this component is drawn after the caller's `asIssued`
  // has ended, and `GrandTotal` uses it without one.
  return asIssued(() =>
    region.code() === "CH" ? (
      fmtMoney(value)
    ) : (
      <>
        {fmtAmount(value)}
        <span class="hang"> {cur()}</span>
      </>
    ),
  );
}

function Discount({ doc: { discount } }: { doc: Doc }) {
  return (
    <Field label={t("Rabatt auf Gesamtbetrag")}>
      <span class="discount-of">
        <NumberInput
          id="doc-discount"
          most={2}
          placeholder="0"
          value={discount.value}
          blank={0}
          onChange={(value) => {
            // Reads the discount from the open document at the moment of the change and replaces
            // only its value, so the chosen type survives. An input of 3.14159 is stored as 3.14.
            edit({ discount: { ...work().doc.discount, value: rounded(value, 2) } });
          }}
        />
        <Select
          aria-label={t("Art des Rabatts")}
          value={discount.type}
          choices={[
            ["percent", "%"],
            ["amount", cur()],
          ]}
          onChange={(type) => edit({ discount: { ...work().doc.discount, type } })}
        />
      </span>
    </Field>
  );
}
