import { todayISO } from "../../../core/base/dates.ts";
import { type Cents, fmtNum, parseNum, toCents } from "../../../core/base/money.ts";
import { status } from "../../../core/data/index.ts";
import { METHODS } from "../../../core/documents/actions/payments.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { flush, readOnly } from "../../data/session.ts";
import {
  $,
  bindTo,
  type Close,
  DateInput,
  Err,
  Field,
  Money,
  modal,
  Select,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import "./docs.css";
import { addPayment, faultOf, find, type Ref, type Then } from "./store.ts";

interface Typed {
  date: string;
  /** Until somebody types it is what is open, also when a bank file brings a payment meanwhile. */
  amount: string | null;
  method: (typeof METHODS)[number];
  note: string;
}

export function paymentDialog({ id }: Ref, then?: Then): void {
  const invoice = find(id);
  if (!invoice || readOnly()) return;
  const typed: Typed = { date: todayISO(), amount: null, method: METHODS[0], note: "" };
  const faults = { record: "", amount: "" };

  const store = async (close: Close) => {
    const amount = toCents(parseNum(typed.amount ?? openAmount(id)));
    faults.record = faultOf(id);
    faults.amount = amount === 0 ? t("Bitte einen Betrag eingeben.") : "";
    dialog.update();
    if (faults.amount) $(".payment-amount", dialog.el)?.focus();
    if (faults.record || faults.amount) return;
    const date = typed.date || todayISO();
    const payment = { date, amount, method: typed.method, note: typed.note.trim() };
    const doc = addPayment(id, payment);
    if (!doc) return;
    close();
    then?.();
    const isPaid = status(doc) === "bezahlt";
    const text = isPaid ? t("Rechnung vollständig bezahlt. 🎉") : t("Zahlung gespeichert.");
    if (await flush()) toast(text);
  };

  const dialog = modal({
    size: "sm",
    title: `${t("Zahlung erfassen")} · ${invoice.number}`,
    body: () => <Payment id={id} typed={typed} faults={faults} />,
    actions: [
      { label: t("Abbrechen") },
      { label: t("Zahlung speichern"), cls: "btn-primary", onClick: store },
    ],
  });
}

function openAmount(id: string): string {
  const doc = find(id);
  return fmtNum(doc ? Math.max(0, totalsOf(doc).open) / 100 : 0, 2, 2);
}

const NOTHING = { gross: 0, paid: 0, open: 0 };

interface PaymentProps {
  id: string;
  /** Changed as the user types. */
  typed: Typed;
  faults: Readonly<Record<"record" | "amount", string>>;
}

function Payment({ id, typed, faults }: PaymentProps) {
  useChanges();
  const invoice = find(id);
  const { gross, paid, open } = invoice ? totalsOf(invoice) : NOTHING;
  const bind = bindTo(typed);
  return (
    <div class="grid payment">
      <dl class="c12 sums">
        <Sum label={t("Rechnungsbetrag")} value={gross} />
        <Sum label={t("Bereits bezahlt")} value={paid} />
        <Sum cls="strong" label={t("Offen")} value={Math.max(0, open)} />
      </dl>
      <Field label={t("Datum")} cls="c6">
        <DateInput {...bind("date")} />
      </Field>
      <Field label={t("Betrag (€)")} cls="c6" error={faults.amount}>
        <TextInput
          inputMode="decimal"
          cls="num payment-amount"
          {...bind("amount")}
          value={typed.amount ?? openAmount(id)}
        />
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
      <Err text={faults.record} />
    </div>
  );
}

function Sum({ label, value, cls }: { label: string; value: number; cls?: string }) {
  return (
    <div class={cls}>
      <dt>{label}</dt>
      <dd>
        <Money value={value as Cents} />
      </dd>
    </div>
  );
}
