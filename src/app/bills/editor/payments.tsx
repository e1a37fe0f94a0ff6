// What was paid, with its receipts, and the line that enters the next payment.

import { useState } from "preact/hooks";
import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { type Cents, fmtAmount, toCents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import type { Bill, BillPayment } from "../../../core/bills/bill.ts";
import { addPayment, log } from "../../../core/bills/change.ts";
import { credits, payState, totals } from "../../../core/bills/state.ts";
import { Failure } from "../../../core/failures.ts";
import { t, tColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { untilStored } from "../../files/dossier/filing.tsx";
import * as files from "../../files/index.ts";
import {
  Button,
  confirm,
  DateInput,
  Field,
  focusUnread,
  IconButton,
  NumberInput,
  pickFile,
  TextInput,
} from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { change, folderOf, mayChange, money, userName } from "../records.ts";
import { openOf, payerWords } from "./payment.tsx";

interface Props {
  bill: Bill;
}

export function Payments({ bill }: Props) {
  // These figures are worked out on each drawing and not kept in state, so they follow a payment
  // entered or deleted below.
  const { gross, credit, paid, open } = totals(firm(), bill);
  const isLate = payState(firm(), bill) === "ueberfaellig";
  // Credit notes are bills with ids of their own, which is why each links to its own page. Their
  // sum stands above as a deduction, shown just when it is over zero.
  const notes = credits(firm(), bill);
  const sum = (amount: Cents) => money(amount, bill.cur);
  return (
    <section class="sec" id="bill-payments">
      <div class="sec-head">
        <h2>{t("Zahlungen")}</h2>
      </div>
      <dl class="paid">
        <div>
          <dt>{t("Bruttobetrag")}</dt>
          <dd>{sum(gross)}</dd>
        </div>
        {credit > 0 && (
          <div>
            <dt>{t("Gutschriften")}</dt>
            <dd>− {sum(credit)}</dd>
          </div>
        )}
        <div>
          <dt>{t("Bezahlt")}</dt>
          <dd>{sum(paid)}</dd>
        </div>
        <div>
          <dt>{t("Offen")}</dt>
          <dd class={isLate ? "strong late" : "strong"}>{sum(open)}</dd>
        </div>
      </dl>
      {notes.length > 0 && (
        <p class="small muted">
          {tColon("Gutschriften")}{" "}
          {notes.map(({ id, number, gross }, i) => (
            <span key={id}>
              {i > 0 && ", "}
              <a href={`#/eingang/${id}`}>{`${number || t("ohne Nummer")} · ${sum(gross)}`}</a>
            </span>
          ))}
        </p>
      )}
      {bill.payments.length > 0 ? (
        <PaymentTable bill={bill} />
      ) : (
        <p class="hint">{t("Noch keine Zahlung erfasst.")}</p>
      )}
      {mayChange() && <NewPayment bill={bill} />}
    </section>
  );
}

/**
 * Head and rows ask mayChange alike, so both have six columns for those who may delete and five
 * for the others. Changing one condition without the other would shift the cells.
 */
function PaymentTable({ bill }: Props) {
  return (
    <table class="table small-table fitted payments">
      <thead>
        <tr>
          <th>{t("Datum")}</th>
          <th class="num">{t("Betrag")}</th>
          <th class="after-num">{t("Bezahlt von")}</th>
          <th>{t("Notiz")}</th>
          <th>{receiptWord()}</th>
          {mayChange() && <th class="row-end" />}
        </tr>
      </thead>
      <tbody>
        {bill.payments.map((payment) => (
          <tr key={payment.id}>
            <td>{fmtDate(payment.date)}</td>
            <td class="num">{money(payment.amount, bill.cur)}</td>
            <td class="after-num words">{payment.by}</td>
            <td class="words">{payment.note}</td>
            <td>
              <Receipt bill={bill} payment={payment} />
            </td>
            {mayChange() && (
              <td>
                <IconButton
                  icon="trash"
                  label={t("Löschen")}
                  cls="btn-ghost btn-sm"
                  onClick={() => remove(bill.id, payment.id)}
                />
              </td>
            )}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

/** Its receipt stays among the documents of the bill. */
async function remove(billId: string, id: string): Promise<void> {
  // Nothing is touched before the answer. As the bill may change while the question is open, only
  // ids are carried over, and change supplies the bill to work on. If the payment has gone
  // meanwhile, the filter simply keeps all the others.
  const isSure = await confirm({
    title: t("Zahlung löschen?"),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  change(billId, (bill) => {
    bill.payments = bill.payments.filter((payment) => payment.id !== id);
  });
}

// ---- Receipts ----

/** Albanian has a word of its own for what proves a payment; what proves a purchase is a "faturë". */
function receiptWord(): string {
  return getLang() === "sq" ? t("Zahlungsbeleg") : t("Beleg");
}

/**
 * Shows one of three things: a button that opens the receipt, nothing for those who may not change
 * bills, or a button that uploads one. The file is looked up among the documents of the bill, so a
 * payment whose doc is no longer found there offers the upload again.
 */
function Receipt({ bill, payment }: Props & { payment: BillPayment }) {
  const file = byId(bill.docs, payment.doc);
  if (file) {
    return (
      <Button cls="btn-ghost btn-sm" icon="eye" onClick={() => files.open(file)}>
        {t("Öffnen")}
      </Button>
    );
  }
  if (!mayChange()) return null;
  return (
    <Button cls="btn-ghost btn-sm" icon="upload" onClick={() => attach(bill, payment)}>
      {receiptWord()}
    </Button>
  );
}

async function attach(bill: Bill, payment: BillPayment): Promise<void> {
  // Without a picked file nothing is stored and the payment stays as it is.
  const picked = await pickFile();
  if (picked) await untilStored(store(bill, payment, picked));
}

/**
 * The file is stored first because the payment needs its id. Only then are document and payment
 * linked, in a single change. Date and amount in the title are those of the payment as it was
 * drawn, and later changes don't reach the title.
 */
async function store(bill: Bill, { id, date, amount }: BillPayment, picked: File): Promise<void> {
  const title = `${t("Zahlung")} ${fmtDate(date)} · ${money(amount, bill.cur)}`;
  const file = await files.add(folderOf(bill), picked, { cat: "payment", title });
  try {
    change(bill.id, ({ payments, docs }) => {
      // Looked up again by id, since the payment may have been deleted while the file was being
      // stored. The failure comes before the push, so the bill doesn't get a document for a
      // payment that no longer exists.
      const payment = byId(payments, id);
      if (!payment) throw new Failure("record:gone");
      docs.push(file);
      payment.doc = file.id;
    });
  } catch (error) {
    // When linking fails, the stored file is taken away again, or it would stay behind without a
    // bill that names it. The error goes on to the caller, so the upload doesn't pass for a
    // success.
    await files.remove(file);
    throw error;
  }
}

// ---- The next payment ----

interface Entered {
  date: ISODate;
  /** In currency units; what is open until somebody types. */
  amount?: number;
  by: string;
  note: string;
}

function NewPayment({ bill: { id } }: Props) {
  // Given as a function, so the first entry is built once and not on each drawing. The payer
  // starts empty here, while the dialog suggests whoever paid last.
  const [entered, setEntered] = useState<Entered>(() => ({ date: todayISO(), by: "", note: "" }));
  const bind = <Name extends keyof Entered>(name: Name) => ({
    name,
    value: entered[name],
    // Builds on the old state handed in and not on the entered of this drawing, so two fields
    // changed before the next drawing don't undo each other.
    onChange: (value: Entered[Name]) => setEntered((old) => ({ ...old, [name]: value })),
  });
  return (
    <div class="pay-row">
      <Field label={t("Zahlungsdatum")}>
        <DateInput {...bind("date")} />
      </Field>
      <Field label={t("Betrag")}>
        <NumberInput
          {...bind("amount")}
          value={entered.amount ?? openOf(id)}
          blank={0}
          least={2}
          most={2}
          placeholder={fmtAmount(0 as Cents)}
        />
      </Field>
      <Field label={t("Bezahlt von")}>
        <SuggestInput
          {...bind("by")}
          words={payerWords()}
          maxLength={80}
          placeholder={t("z. B. Firmenkonto, Kreditkarte oder Name")}
        />
      </Field>
      <Field label={t("Notiz")}>
        <TextInput {...bind("note")} maxLength={200} />
      </Field>
      <Button
        cls="btn-primary"
        adds
        onClick={({ currentTarget }) => {
          const row = currentTarget.closest(".pay-row");
          // When focusUnread reports a field, nothing is entered and the row keeps what was typed.
          if (row && focusUnread(row)) return false;
          // Enter first, then empty the row. The new entry has no amount, so the field falls back
          // to openOf: with 500.00 open and 200.00 entered, it offers 300.00 next.
          enter(id, entered);
          setEntered({ date: todayISO(), by: "", note: "" });
          return true;
        }}
      >
        {t("Zahlung erfassen")}
      </Button>
    </div>
  );
}

/**
 * An amount nobody typed is undefined, which makes the default take what is open at the moment of
 * the click. A typed 0 is kept as 0.
 */
function enter(id: string, { amount = openOf(id), ...more }: Entered): void {
  change(id, (bill) => {
    // The log takes amount and payer from the payment that addPayment returns, so it tells what
    // was recorded and not what was typed. Entering a payment also ends the review of the bill.
    const { amount: paid, by } = addPayment(bill, { ...more, amount: toCents(amount) });
    bill.review = false;
    log(bill, "pay", joined(" · ", money(paid, bill.cur), by), userName());
  });
}
