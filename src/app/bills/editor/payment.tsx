// The dialog that marks a bill as paid, from its badge in the list and on its page.

import { type ISODate, todayISO } from "../../../core/base/dates.ts";
import { type Cents, fmtAmount, toCents } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import { type Bill, list } from "../../../core/bills/bill.ts";
import { setStatus } from "../../../core/bills/change.ts";
import { payers } from "../../../core/bills/list.ts";
import { totals } from "../../../core/bills/state.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { firm, S } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { DateInput, Field, NumberInput, TextInput } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { billOf, change, label, money, userName } from "../records.ts";

interface Entered {
  date: ISODate;
  /** In currency units. Until somebody types it is what is open, also when a bank file brings a payment meanwhile. */
  amount?: number;
  by: string;
  note: string;
}

/**
 * Takes the id and not the bill: the form, the check and the storing each look the bill up again
 * through billOf, so they work on what is recorded at that moment and not on what was there when
 * the dialog opened.
 */
export function payDialog(id: string): void {
  recordDialog<Entered, Bill>({
    size: "sm",
    title: t("Als bezahlt markieren"),
    draft: { date: todayISO(), by: lastPayer(), note: "" },
    Form: (props) => <Payment {...props} id={id} />,
    // The fallback is the one the field shows, so an untouched form passes as long as something is
    // open. Written as !(… > 0), the test stops NaN as well as 0 and negative amounts. A bill that
    // is gone raises no fault here; store ends quietly for it.
    check: ({ amount }) => ({
      amount:
        billOf(id) && !(toCents(amount ?? openOf(id)) > 0) ? t("Bitte einen Betrag eingeben.") : "",
    }),
    store({ date, amount, by: payer, note }) {
      const bill = billOf(id);
      if (!bill) return undefined;
      // The inner bill is the one change hands over. openOf is read while the arguments are built,
      // before setStatus runs, so it still gives what was open without this payment.
      change(id, (bill) =>
        setStatus(firm(), bill, "bezahlt", {
          by: userName(),
          date,
          amount: toCents(amount ?? openOf(id)),
          payer,
          note,
        }),
      );
      return bill;
    },
    ok: t("Bezahlt"),
  });
}

/** In currency units. */
export function openOf(id: string): number {
  // Cents become units: 12345 open gives 123.45, and callers turn it back with toCents. A missing
  // bill counts as nothing open.
  const bill = billOf(id);
  return bill ? totals(firm(), bill).open / 100 : 0;
}

/**
 * Looks through the payments of all bills, leaving out those without a payer. flatMap builds a new
 * array, so sorting it leaves the stored order alone. Without such a payment the field starts
 * empty.
 */
function lastPayer(): string {
  const payments = list(firm()).flatMap(({ payments }) => payments.filter(({ by }) => by));
  return payments.sort((a, b) => compare(a.date, b.date)).at(-1)?.by ?? "";
}

/** Who pays usually: whoever has paid before, then accounts and cash, then perhaps others. */
export function payerWords(...others: string[]): string[] {
  const usual = [t("Firmenkonto"), t("Kreditkarte"), t("Bar")];
  // A Set keeps the first place of a word, so a usual word that has already paid stays in front
  // and isn't offered twice. Empty names fall out.
  return [...new Set([...payers(firm()), ...usual, ...others])].filter(Boolean);
}

function Payment({ id, draft, bind, faults }: FormProps<Entered> & { id: string }) {
  useChanges();
  const bill = billOf(id);
  // Without a gross amount the head shows no sum, and the amount field is labelled as the gross
  // amount that was paid.
  const gross = bill?.gross ?? (0 as Cents);
  const users = (S.meta?.users ?? []).map(({ name }) => name);
  return (
    <div class="grid">
      {bill && (
        <p class="c12 muted">
          {label(bill)}
          {gross > 0 && ` · ${money(gross, bill.cur)}`}
        </p>
      )}
      <Field label={t("Zahlungsdatum")} cls="c6">
        <DateInput {...bind("date")} />
      </Field>
      <Field
        label={gross > 0 ? t("Betrag") : t("Bezahlter Betrag (brutto)")}
        cls="c6"
        error={faults.amount}
      >
        <NumberInput
          {...bind("amount")}
          value={draft.amount ?? openOf(id)}
          blank={0}
          least={2}
          most={2}
          placeholder={fmtAmount(0 as Cents)}
        />
      </Field>
      <Field label={t("Bezahlt von")} cls="c12">
        <SuggestInput
          {...bind("by")}
          words={payerWords(...users)}
          maxLength={80}
          placeholder={t("z. B. Firmenkonto, Kreditkarte oder Name")}
        />
      </Field>
      <Field label={t("Notiz")} hint={t("optional")} cls="c12">
        <TextInput {...bind("note")} maxLength={200} />
      </Field>
    </div>
  );
}
