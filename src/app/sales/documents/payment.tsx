/*
 * Takes a payment for an invoice in a small form and stores it on the document. `paymentDialog`
 * gives `recordDialog` the draft and the steps that tidy, check and store it, while `Payment`
 * draws the form beside the invoice's totals. Both know the invoice by its id and look it up again
 * when they need it, so neither works on an old copy. Amounts are in currency units while they are
 * typed and become cents for checking and storing.
 */
import { type ISODate, todayISO } from "../../../core/base/dates.ts";
import { type Cents, type CountryCode, toCents } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { status } from "../../../core/data/index.ts";
import { METHODS } from "../../../core/documents/actions/payments.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { DateInput, Field, Money, NumberInput, Select, TextInput } from "../../ui/index.tsx";
import "./docs.css";
import { addPayment, faultOf, find, type Ref, type Then } from "./store.ts";

interface Entered {
  date: ISODate;
  /** In currency units. Until somebody types it is what is open, also when a bank file brings a payment meanwhile. */
  amount?: number;
  method: string;
  note: string;
}

export function paymentDialog({ id }: Ref, then?: Then): void {
  const invoice = find(id);
  if (!invoice) return;
  recordDialog<Entered, Doc>({
    size: "sm",
    title: `${t("Zahlung erfassen")} · ${invoice.number}`,
    draft: { date: todayISO(), method: METHODS[0], note: "" },
    Form: (props) => <Payment {...props} id={id} />,
    // An untouched amount becomes what is open at this moment. A typed 0 stays 0, because `??`
    // replaces only a missing value.
    tidy: ({ amount, note, ...rest }) => ({
      ...rest,
      amount: amount ?? openOf(id),
      note: note.trim(),
    }),
    // An empty text means no fault. The amount is tested in cents, so whatever comes to zero cents
    // is refused like a missing one.
    check: ({ date, amount }) => ({
      date: date ? "" : t("Bitte ein Datum eingeben."),
      amount: !toCents(amount) ? t("Bitte einen Betrag eingeben.") : "",
    }),
    store({ amount, ...payment }) {
      // The invoice may have been deleted or cancelled since the dialog opened. `addPayment`
      // doesn't look at the status, so a cancelled one has to be stopped here.
      const fault = faultOf(id);
      if (fault) throw fault;
      return addPayment(id, { ...payment, amount: toCents(amount) });
    },
    saved: (doc) =>
      status(doc) === "bezahlt" ? t("Rechnung vollständig bezahlt. 🎉") : t("Zahlung gespeichert."),
    after: then,
    ok: t("Zahlung speichern"),
  });
}

/**
 * From cents to currency units: 12345 open gives 123.45. An overpaid invoice with -500 open gives
 * 0, and so does one that is gone.
 */
function openOf(id: string): number {
  const doc = find(id);
  return doc ? Math.max(0, totalsOf(doc).open) / 100 : 0;
}

/**
 * Takes the place of the totals when the invoice is gone, so that a form still on the screen can
 * be drawn.
 */
const NOTHING = { gross: 0, paid: 0, open: 0 };

/**
 * In the amount field, `value` stands after `bind("amount")` and overrides what that gives. It
 * shows the open sum while the draft itself has no amount, which lets the sum follow later
 * payments.
 */
function Payment({ id, draft, bind, faults }: FormProps<Entered> & { id: string }) {
  useChanges();
  const invoice = find(id);
  const land = invoice?.land;
  const { gross, paid, open } = invoice ? totalsOf(invoice) : NOTHING;
  return (
    <div class="grid payment">
      <dl class="c12 sums">
        <Sum label={t("Rechnungsbetrag")} land={land} value={gross} />
        <Sum label={t("Bereits bezahlt")} land={land} value={paid} />
        <Sum cls="strong" label={t("Offen")} land={land} value={Math.max(0, open)} />
      </dl>
      <Field label={t("Datum")} cls="c6" error={faults.date}>
        <DateInput {...bind("date")} />
      </Field>
      <Field label={region.within(land, () => t("Betrag (€)"))} cls="c6" error={faults.amount}>
        <NumberInput {...bind("amount")} value={draft.amount ?? openOf(id)} least={2} most={2} />
      </Field>
      <Field label={t("Zahlungsart")} cls="c6">
        <Select
          {...bind("method")}
          choices={METHODS.map((method) => [method, t(method)] as const)}
        />
      </Field>
      <Field label={t("Notiz")} hint={t("optional")} cls="c6">
        <TextInput {...bind("note")} />
      </Field>
    </div>
  );
}

interface SumProps {
  label: string;
  value: number;
  land: CountryCode | undefined;
  cls?: string;
}

function Sum({ label, value, land, cls }: SumProps) {
  return (
    <div class={cls}>
      <dt>{label}</dt>
      <dd>
        <Money value={value as Cents} land={land} />
      </dd>
    </div>
  );
}
