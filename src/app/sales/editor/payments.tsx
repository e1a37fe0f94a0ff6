// What was paid on an invoice, and how the customer was reminded. Always of the stored record.

import { fmtDate } from "../../../core/base/dates.ts";
import { type Cents, fmtMoney } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { status } from "../../../core/data/index.ts";
import { isOwed } from "../../../core/documents/actions/payments.ts";
import { LEVELS } from "../../../core/documents/actions/reminders.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { T, t, tWord } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { Button, confirm, IconButton, Money } from "../../ui/index.tsx";
import * as docs from "../documents/index.ts";
import { markAsSent } from "./saving.tsx";
import { Section } from "./section.tsx";
import { asIssued, find, work } from "./work.ts";

/**
 * The drawing function is handed over without being called, so asIssued decides how it runs.
 */
export function Payments() {
  return asIssued(drawPayments);
}

/**
 * A draft gets a short section with a hint; an invoice that is out gets the sums, the payments and
 * the reminders.
 */
function drawPayments() {
  const { doc } = work();
  // Sums and buttons go by the stored invoice, so amounts being edited do not change what is shown
  // as owed. The working copy steps in only while there is no record.
  const invoice = find(doc.id) ?? doc;
  const state = status(invoice);
  // Gates the buttons for marking as paid and for reminders. Both also need an amount that is
  // left.
  const mayAct = isOwed(invoice) && !readOnly();
  // What is open can fall below zero when too much was paid, and is then shown as 0: an open sum
  // of -20 gives 0. The amount paid is still shown in full.
  const { gross, paid, open } = totalsOf(invoice);
  // Nobody owes what was cancelled.
  const left = (state === "storniert" ? 0 : Math.max(0, open)) as Cents;
  /** The record in its state at the moment of the click. */
  const act = (run: (invoice: Doc) => unknown) => () => {
    // The invoice above belongs to the last drawing. Fetching the record again keeps a click from
    // writing on an outdated one, and if it is gone the click does nothing.
    const stored = find(doc.id);
    return stored && run(stored);
  };
  // Asks for the stored status and not the derived one. Payments cannot be added to a draft, but
  // those it already has are still listed, so none disappears from view.
  if (invoice.status === "entwurf") {
    return (
      <Section
        title="Zahlungen"
        id="doc-payments"
        end={
          !readOnly() && (
            <Button cls="btn-secondary btn-sm" icon="send" onClick={markAsSent}>
              {t("Als „versendet“ markieren")}
            </Button>
          )
        }
      >
        <p class="hint">
          {t("Zahlungen können erfasst werden, sobald die Rechnung als „versendet“ markiert ist.")}
        </p>
        {invoice.payments.length > 0 && <PaymentTable invoice={invoice} />}
      </Section>
    );
  }
  // The open amount is marked as late only if the invoice is overdue and something is left, so a
  // cancelled one is never marked. The tables appear only when they have rows.
  return (
    <section class="sec owed" id="doc-payments">
      <div>
        <div class="sec-head">
          <h2>
            <T k="Zahlungen" />
          </h2>
        </div>
        <div class="does">
          <dl class="paid">
            <div>
              <dt>{t("Rechnungsbetrag")}</dt>
              <dd>{fmtMoney(gross)}</dd>
            </div>
            <div>
              <dt>{t("Bezahlt")}</dt>
              <dd>{fmtMoney(paid)}</dd>
            </div>
            <div>
              <dt>{t("Offen")}</dt>
              <dd class={left > 0 && state === "ueberfaellig" ? "strong late" : "strong"}>
                {fmtMoney(left)}
              </dd>
            </div>
          </dl>
          {mayAct && left > 0 && (
            <Button cls="btn-secondary btn-sm" onClick={act(docs.markPaid)}>
              {t("Als bezahlt markieren")}
            </Button>
          )}
        </div>
      </div>
      <div class="dun">
        <div class="sec-head">
          <h3>{t("Mahnwesen")}</h3>
          {invoice.reminders.length === 0 && <span class="hint">{t("Noch keine Mahnungen.")}</span>}
        </div>
        {mayAct && left > 0 && (
          <div class="does">
            <Button cls="btn-secondary btn-sm" onClick={act(docs.reminderDialog)}>
              {t("Zahlungserinnerung / Mahnung")}
            </Button>
          </div>
        )}
      </div>
      {invoice.payments.length > 0 && <PaymentTable invoice={invoice} />}
      {invoice.reminders.length > 0 && <ReminderTable invoice={invoice} />}
    </section>
  );
}

/**
 * Serves drafts and issued invoices alike. The column with the bin is left out of head and rows
 * together for those who may only read, which keeps the columns in line. Amounts are shown for the
 * invoice's country.
 */
function PaymentTable({ invoice }: { invoice: Doc }) {
  const remove = async (id: string) => {
    const question = { title: t("Zahlung entfernen?"), ok: t("Entfernen"), danger: true };
    // Nothing is touched before the question is answered with yes.
    if (!(await confirm(question))) return;
    // The record is fetched after the answer and not before, since it may have changed while the
    // question stood open. If the invoice is gone by then, nothing is removed.
    const stored = find(invoice.id);
    // The payment is named by its id and not by its row, so a list that has shifted meanwhile does
    // not lead to the wrong one.
    if (stored) docs.removePayment(stored, id);
  };
  return (
    <table class="table small-table fitted">
      <thead>
        <tr>
          <th>{t("Datum")}</th>
          <th>{t("Zahlungsart")}</th>
          <th>{t("Notiz")}</th>
          <th class="num">{t("Betrag")}</th>
          {!readOnly() && <th class="row-end" />}
        </tr>
      </thead>
      <tbody>
        {invoice.payments.map(({ id, date, method, note, amount }) => (
          <tr key={id}>
            <td>{fmtDate(date)}</td>
            <td>{tWord(method)}</td>
            <td class="words">{note}</td>
            <td class="num">
              <Money value={amount} land={invoice.land} />
            </td>
            {!readOnly() && (
              <td>
                <IconButton
                  icon="trash"
                  label={t("Entfernen")}
                  cls="btn-ghost btn-sm"
                  onClick={() => remove(id)}
                />
              </td>
            )}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

/**
 * Unlike the bin at the payments, the buttons here are drawn for those who may only read too, in
 * keeping with PDF and print elsewhere in the editor.
 */
function ReminderTable({ invoice }: { invoice: Doc }) {
  // Returns the handler for one row and one kind of output; nothing runs while the table is drawn.
  const send = (id: string, mode: "pdf" | "print") => () => {
    const stored = find(invoice.id);
    // The reminder is looked up inside the fresh record, so both belong to the same state. The
    // question mark covers an invoice that no longer exists.
    const reminder = byId(stored?.reminders, id);
    // Goes out only if both invoice and reminder are still there; otherwise the click has no
    // effect.
    return stored && reminder && docs.reminderOut(stored, reminder, mode);
  };
  return (
    <table class="table small-table fitted">
      <thead>
        <tr>
          <th>{t("Datum")}</th>
          <th>{t("Stufe")}</th>
          <th>{t("Frist")}</th>
          <th class="num">{t("Gebühr")}</th>
          <th />
        </tr>
      </thead>
      <tbody>
        {invoice.reminders.map(({ id, date, level, deadline, fee }) => (
          <tr key={id}>
            <td>{fmtDate(date)}</td>
            <td class="words">{t(LEVELS[level].name)}</td>
            <td>{fmtDate(deadline)}</td>
            <td class="num">
              <Money value={fee} land={invoice.land} />
            </td>
            <td class="num">
              <Button cls="btn-ghost btn-sm" onClick={send(id, "pdf")}>
                PDF
              </Button>
              <Button cls="btn-ghost btn-sm" onClick={send(id, "print")}>
                {t("Drucken")}
              </Button>
            </td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}
