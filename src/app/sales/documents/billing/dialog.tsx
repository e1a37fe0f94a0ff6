// How an offer is billed: a part of it now, or all of it with its down payments deducted.

import { cur, fmtMoney, fmtNum, toCents } from "../../../../core/base/money.ts";
import { stableJSON } from "../../../../core/base/records.ts";
import * as region from "../../../../core/base/region.ts";
import {
  billedGross,
  downPayment,
  finalInvoice,
  fullGross,
  isIssued,
  nextShare,
  partialsOf,
  wholeInvoiceOf,
} from "../../../../core/documents/actions/billing.ts";
import type { Share } from "../../../../core/documents/calc.ts";
import type { Doc, DownPayment } from "../../../../core/documents/doc.ts";
import { useChanges } from "../../../base/changes.ts";
import { t, tn } from "../../../base/i18n.ts";
import { firm } from "../../../base/state.ts";
import { readOnly, save } from "../../../data/session.ts";
import { go } from "../../../frame/router.tsx";
import {
  $,
  type Close,
  confirm,
  Err,
  Field,
  modal,
  Note,
  NumberInput,
  Select,
  TextInput,
  Tiles,
  toast,
} from "../../../ui/index.tsx";
import { planBilling } from "../../editor/work.ts";
import { find, type Ref } from "../store.ts";

/**
 * The answers given in the dialog so far. One object lives as long as the dialog and is changed in
 * place, so the body and create() see the same values, and switching between a part and the whole
 * loses nothing that was typed.
 */
interface Typed {
  isFinal: boolean;
  kind: DownPayment["kind"];
  mode: DownPayment["mode"];
  /** Percent, or currency units. */
  amount: number;
  /**
   * Kept as typed; create() trims it when it builds the plan.
   */
  note: string;
}

/** Bills a stored offer whole, or asks when a part of it is billed already. */
export function convert({ id }: Ref): void {
  const { docs } = firm();
  const offer = find(id);
  // Either down payments or one invoice for the whole offer count as billed. An offer that is no
  // longer found has no whole invoice to look for, hence the guard.
  const isBilled = partialsOf(docs, id).length > 0 || (offer && wholeInvoiceOf(docs, offer));
  if (isBilled) billDialog(id, true);
  else go(`/neu/rechnung?von=${id}`);
}

/** Asks how a stored offer is billed, and opens the invoice. */
export function billDialog(offerId: string, isFinal = false): void {
  const offer = find(offerId);
  if (!offer || readOnly()) return;
  // The kind chosen last time is the preset; any value other than "anzahlung" falls back to
  // "abschlag".
  const { partialLabel } = firm().settings;
  const typed: Typed = {
    isFinal,
    kind: partialLabel === "anzahlung" ? "anzahlung" : "abschlag",
    mode: "pct",
    amount: 0,
    note: "",
  };
  // Since the object is changed in place, nothing would be redrawn without the explicit update.
  // `dialog` is assigned further down, which works because the first change can come only once the
  // dialog is open.
  const change = (changes: Partial<Typed>) => {
    Object.assign(typed, changes);
    dialog.update();
  };

  // Checks first, then plans the invoice, then closes and goes to the editor. Each early return
  // comes before close(), so the dialog stays open with what was typed.
  const create = async (close: Close) => {
    // Looked up again, as the offer may have changed or gone since the dialog opened.
    const stored = find(offerId);
    // The dialog tells that it is gone.
    if (!stored) return;
    if (typed.isFinal) {
      // A draft of a down payment may have been sent all the same: its money would be asked for twice.
      const hasDrafts = partialsOf(firm().docs, offerId).some((each) => !isIssued(each));
      if (hasDrafts && !(await confirmTooMuch())) return;
      // Hands over a function, not a finished invoice: the firm's data is read when that function
      // runs. It has to be planned before go() leads to the new invoice.
      planBilling(offerId, (invoice, offer) => finalInvoice(firm(), invoice, offer));
    } else {
      // Reckoned anew from the stored offer rather than taken from the summary on screen.
      const part = partOf(stored, typed);
      // An empty field counts as 0 and ends here, as does a negative amount; the cursor goes back
      // to the field.
      if (part.gross <= 0) {
        toast(t("Bitte einen Betrag eingeben."), { kind: "err" });
        $(".bill-amount", dialog.el)?.focus();
        return;
      }
      // Asks just when the limit is passed, and declining returns to the dialog. The whole invoice
      // above asks on account of drafts instead.
      if (isTooMuch(stored, part) && !(await confirmTooMuch())) return;
      const { kind, mode } = typed;
      const plan = { kind, mode, value: typedValue(typed), note: typed.note.trim() };
      planBilling(offerId, (invoice, offer) => downPayment(firm(), invoice, offer, plan));
      // Remembers the kind as the preset for the next dialog, which is why the settings are saved
      // although the invoice itself is still to be written.
      firm().settings.partialLabel = kind;
      save();
    }
    close();
    go(`/neu/rechnung?von=${offerId}`);
  };

  // A string, because `typed` is changed in place and a second reference to it would show no
  // difference. An amount that goes from 0 to 30 and back to 0 counts as unchanged.
  const begun = stableJSON(typed);
  const dialog = modal({
    hasChanges: () => stableJSON(typed) !== begun,
    title: t("Angebot abrechnen"),
    body: () => <Billing offerId={offerId} typed={typed} onChange={change} />,
    actions: [
      { label: t("Abbrechen") },
      { label: t("Rechnung erstellen"), cls: "btn-primary", onClick: create },
    ],
  });
}

/** Percent, or cents. */
function typedValue({ mode, amount }: Typed): number {
  // 30 in mode "pct" stays 30; 250.5 in mode "gross" or "net" becomes 25050 cents.
  return mode === "pct" ? amount : toCents(amount);
}

/**
 * Serves both the summary on screen and create(), so both reckon by the same rule. The down
 * payments so far go in as well, drafts included.
 */
function partOf(offer: Doc, typed: Typed): Share {
  const plan = { mode: typed.mode, value: typedValue(typed) };
  return nextShare(offer, plan, partialsOf(firm().docs, offer.id));
}

/** One cent may come from rounding. */
function isTooMuch(offer: Doc, { gross }: Share): boolean {
  // With an offer of 100000 cents and 70000 billed, a part of 30001 still passes and one of 30002
  // makes create() ask.
  const billed = billedGross(partialsOf(firm().docs, offer.id));
  return billed + gross > fullGross(offer) + 1;
}

/**
 * Used for a part that is too large and for a whole invoice beside drafts. An answer of false
 * makes create() stop without closing the dialog.
 */
function confirmTooMuch(): Promise<boolean> {
  return confirm({
    title: t("Mehr als die Auftragssumme?"),
    text: t(
      "Zusammen mit den bisherigen Anzahlungen wird mehr als die Auftragssumme abgerechnet. Trotzdem erstellen?",
    ),
    ok: t("Rechnung erstellen"),
  });
}

interface BillingProps {
  offerId: string;
  typed: Typed;
  onChange(changes: Partial<Typed>): void;
}

function Billing({ offerId, typed, onChange }: BillingProps) {
  useChanges();
  // Looked up on each drawing, so an offer deleted meanwhile gives the message below instead of
  // old figures.
  const offer = find(offerId);
  if (!offer) return <Err text={t("Dieser Eintrag wurde inzwischen gelöscht.")} />;
  const downPayments = partialsOf(firm().docs, offerId);
  const billed = billedGross(downPayments);
  // Such an invoice brings a warning but does not block another one.
  const whole = wholeInvoiceOf(firm().docs, offer);
  // Drafts are billed, but not deducted.
  const n = downPayments.filter(isIssued).length;
  // Amounts are written in the manner of the offer's country. The second fact is false when there
  // are no down payments, and the filter below drops it before joining.
  const facts = region.within(offer.land, () => [
    t("Angebot {n}: {g}", { n: offer.number, g: fmtMoney(fullGross(offer)) }),
    downPayments.length > 0 && t("bereits abgerechnet: {a}", { a: fmtMoney(billed) }),
  ]);
  return (
    <div class="grid">
      <p class="c12 muted">{facts.filter(Boolean).join(" · ")}</p>
      {whole && (
        <Note kind="warn" cls="c12">
          {t("Dieses Angebot ist schon mit der Rechnung {n} abgerechnet.", { n: whole.number })}
        </Note>
      )}
      <Tiles
        label={t("Angebot abrechnen")}
        cls="c12"
        value={typed.isFinal}
        choices={[
          {
            value: false,
            label: t("Anzahlungs- / Abschlagsrechnung"),
            more: t("Ein Teil des Angebots, als Prozentsatz oder fester Betrag"),
          },
          n > 0
            ? {
                value: true,
                label: t("Schlussrechnung"),
                more: tn(
                  n,
                  "Alle Positionen, die {n} Anzahlung wird mit USt. abgezogen",
                  "Alle Positionen, die {n} Anzahlungen werden mit USt. abgezogen",
                ),
              }
            : {
                value: true,
                label: t("Vollständige Rechnung"),
                more: t("Alle Positionen des Angebots"),
              },
        ]}
        onChange={(isFinal) => onChange({ isFinal })}
      />
      {typed.isFinal && n < downPayments.length && (
        <p class="c12 hint">
          {t(
            "Anzahlungen können abgezogen werden, sobald ihre Rechnung als „versendet“ markiert ist.",
          )}
        </p>
      )}
      {!typed.isFinal && (
        <Part
          offer={offer}
          billedPct={Math.round((billed * 100) / (fullGross(offer) || 1))}
          typed={typed}
          onChange={onChange}
        />
      )}
    </div>
  );
}

interface PartProps extends Pick<BillingProps, "typed" | "onChange"> {
  offer: Doc;
  /**
   * Whole percent of the offer's gross: 33350 of 100000 cents gives 33. An offer with a total of 0
   * is divided by 1 instead, which avoids a division by zero.
   */
  billedPct: number;
}

function Part(props: PartProps) {
  // drawPart() is called as a plain function so that its currency signs and amounts are made
  // inside the callback. As a component of its own it would run later, outside of it.
  return region.within(props.offer.land, () => drawPart(props));
}

function drawPart({ offer, billedPct, typed, onChange }: PartProps) {
  const isTaxed = offer.taxMode === "standard";
  const modes: [DownPayment["mode"], string][] = [
    ["pct", t("% der Auftragssumme")],
    ["gross", isTaxed ? `${cur()} ${t("brutto (inkl. USt.)")}` : cur()],
  ];
  // Net is a choice for standard taxation alone; otherwise the currency stands without a word
  // about tax.
  if (isTaxed) modes.push(["net", `${cur()} ${t("netto (zzgl. USt.)")}`]);
  // Suggests 30, 50 and what is left. With 70 billed the rest is 30 again and the Set keeps one
  // button. With nothing billed the rest is 100 and is dropped, as is a rest of 0 or less.
  const offered = new Set([30, 50, 100 - billedPct].filter((pct) => pct > 0 && pct < 100));
  return (
    <>
      <Field label={t("Bezeichnung")} cls="c12">
        <Select
          value={typed.kind}
          choices={[
            ["abschlag", t("Abschlagsrechnung")],
            ["anzahlung", t("Anzahlungsrechnung")],
          ]}
          onChange={(kind) => onChange({ kind })}
        />
      </Field>
      <Field label={t("Betrag")} cls="c3">
        <NumberInput
          autofocus
          cls="input bill-amount"
          placeholder={t("z. B. {e}", { e: 30 })}
          blank={0}
          value={typed.amount}
          onChange={(amount) => onChange({ amount })}
        />
      </Field>
      <Field label={t("Art")} cls="c5">
        <Select value={typed.mode} choices={modes} onChange={(mode) => onChange({ mode })} />
      </Field>
      <div class="c4 actions shares">
        {[...offered].map((pct) => (
          <button
            key={pct}
            type="button"
            class="btn btn-secondary btn-sm"
            onClick={() => onChange({ mode: "pct", amount: pct })}
          >
            {pct} %
          </button>
        ))}
      </div>
      <Field
        label={t("Zusatz")}
        hint={t("optional, z. B. bei Auftragserteilung, bei Lieferung")}
        cls="c12"
      >
        <TextInput maxLength={80} value={typed.note} onChange={(note) => onChange({ note })} />
      </Field>
      {summary(partOf(offer, typed), isTaxed)}
    </>
  );
}

function summary(part: Share, isTaxed: boolean) {
  // No summary until the amount yields something to bill, the same limit that create() sets.
  if (part.gross <= 0) return null;
  return (
    <dl class="c12 sums">
      <div>
        <dt>{t("Netto")}</dt>
        <dd>{fmtMoney(part.net)}</dd>
      </div>
      {isTaxed &&
        part.groups.map(({ rate, vat }) => (
          <div key={rate}>
            <dt>{t("zzgl. {r} % USt.", { r: fmtNum(rate, 1) })}</dt>
            <dd>{fmtMoney(vat)}</dd>
          </div>
        ))}
      <div class="strong">
        <dt>{t("Rechnungsbetrag")}</dt>
        <dd>{fmtMoney(part.gross)}</dd>
      </div>
      <div class="small dim">
        <dt>{t("{p} % der Auftragssumme", { p: fmtNum(part.pct, 1) })}</dt>
      </div>
    </dl>
  );
}
