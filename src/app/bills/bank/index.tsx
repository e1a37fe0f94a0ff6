// Takes payments over from a bank file: those of supplier bills and of the firm's own invoices.

import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { fmtIban } from "../../../core/base/iban.ts";
import type { Cents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { type BankBooking, type BankFile, parse } from "../../../core/bills/camt.ts";
import { setStatus } from "../../../core/bills/change.ts";
import {
  type BankMatch,
  type Doubt,
  type Matching,
  match,
  type OwnInvoices,
  type Reason,
  remember,
  stillOpen,
} from "../../../core/bills/matching.ts";
import { xmlText } from "../../../core/bills/xml.ts";
import { custName } from "../../../core/data/index.ts";
import { qrr, scor } from "../../../core/documents/qrbill.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { codeOf } from "../../../core/failures.ts";
import { type TextKey, t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { flush, readOnly, save } from "../../data/session.ts";
import { addPayment, find } from "../../sales/documents/store.ts";
import {
  type Action,
  Badge,
  type Column,
  Icon,
  modal,
  pickFile,
  Table,
  tellFailure,
  toast,
} from "../../ui/index.tsx";
import { billOf, change, mayChange, money, userName } from "../records.ts";
import "./bank.css";

/**
 * Only narrows the file picker. A file handed in as `given` never passes it, so read() judges by
 * the content alone.
 */
const ACCEPTED = ".xml,text/xml,application/xml,.camt";

/**
 * A Reason without a label here stops the compiler, and `as const` keeps each text a literal that
 * can be checked as a TextKey.
 */
const WHY = {
  ref: "Referenz",
  iban: "IBAN und Betrag",
  name: "Betrag und Name",
  amount: "nur Betrag",
} as const satisfies Record<Reason, TextKey>;

/**
 * Shown instead of the reason when an unsure match carries a doubt, since the doubt is what has to
 * be looked at.
 */
const DOUBT = {
  early: "vor der Rechnung",
  other: "andere Nummer",
  several: "mehrere gleiche",
} as const satisfies Record<Doubt, TextKey>;

/** Asks for the file when none is given. `then` follows when payments were taken over. */
export async function start(given?: File | null, then?: (count: number) => unknown): Promise<void> {
  // Leaves before the picker opens. `then` isn't called here, nor when no file is picked or the
  // file can't be read.
  if (readOnly()) return;
  const picked = given ?? (await pickFile(ACCEPTED));
  if (!picked) return;
  const file = await read(picked);
  // The matching is worked out once, for the moment the dialog opens. Invoices may change while it
  // stands open, which is why take() asks stillOpen() again.
  if (file) ask(file, match(firm(), file.entries, INVOICES), then);
}

/** Tells why there is none. */
async function read(picked: File): Promise<BankFile | undefined> {
  // Two ways lead to the general message at the end: parse() finds nothing, or something throws an
  // error without a code.
  try {
    const file = parse(xmlText(new Uint8Array(await picked.arrayBuffer())));
    if (file) return file;
  } catch (error) {
    // A failure with a code has its own text, so the general message is skipped. `return void`
    // yields undefined, and start() stops there.
    if (codeOf(error)) return void tellFailure(error);
    console.error(error);
  }
  toast(t("Das ist keine Bankdatei (camt.053 oder camt.054 aus dem E-Banking)."), { kind: "err" });
  return undefined;
}

/**
 * What the matching needs to know about the firm's own invoices. match() and stillOpen() get the
 * same object, so both judge by the same open sum, name and references.
 */
const INVOICES: OwnInvoices = {
  // An open sum below zero counts as nothing open: −5000 becomes 0.
  open: (invoice) => Math.max(0, totalsOf(invoice).open) as Cents,
  // The customer kept in the invoice itself comes first; the customer list is asked only when
  // there is none.
  name: ({ cust, customerId }) => custName(cust ?? byId(firm().customers, customerId)),
  // A payer may quote either form of reference, so both are built from the number. Without a
  // number there is nothing to quote, and the list stays empty.
  refs: ({ number }) => (number ? [qrr(number), scor(number)] : []),
};

// ---- The dialog ----

function ask(
  file: BankFile,
  { matches, rest, known }: Matching,
  then: ((count: number) => unknown) | undefined,
): void {
  // Holds the match objects themselves, not their keys. That works because `matches` stays the
  // same array for as long as the dialog is open.
  const ticked = new Set(matches.filter(({ sure }) => sure));
  // Length in characters of the longest amount, handed to the styles as a width: with amounts of 9
  // and 12 characters it becomes "12ch". Without matches it is 0, and no table is drawn.
  const longest = matches.reduce((most, { e }) => Math.max(most, amountOf(e).length), 0);
  // Changes the set in place, which by itself redraws nothing; the update does that. `dialog` is
  // declared further down, so this may run only once the dialog exists.
  const tick = (match: BankMatch, isTicked: boolean) => {
    if (isTicked) ticked.add(match);
    else ticked.delete(match);
    dialog.update({ actions: actions() });
  };
  // The count and `disabled` are read when the list is built, so each tick has to build it anew.
  const actions = (): Action[] => [
    { label: t("Abbrechen") },
    {
      label: tn(ticked.size, "{n} Zahlung übernehmen", "{n} Zahlungen übernehmen"),
      cls: "btn-primary",
      disabled: ticked.size === 0,
      async onClick(close) {
        // Filters the matches instead of spreading the set, so payments are booked in the order of
        // the table and not in that of ticking.
        const chosen = matches.filter((match) => ticked.has(match));
        const count = take(chosen, file);
        close();
        // With five ticked and three booked, two are reported as missed. This comes before the
        // check for zero, so that somebody hears of it even when nothing was booked.
        if (count < chosen.length) tellMissed(chosen.length - count);
        if (count === 0) return;
        // Success is announced only when flush() confirms it. `then` follows either way, because
        // the payments are already in the open firm's data.
        if (await flush()) {
          toast(tn(count, "{n} Zahlung übernommen.", "{n} Zahlungen übernommen."));
        }
        then?.(count);
      },
    },
  ];
  const dialog = modal({
    title: t("Zahlungen aus der Bankdatei"),
    size: "xl",
    cls: "bank-file",
    body: () => (
      <>
        <p class="muted">{summary(file, known.length)}</p>
        {matches.length > 0 ? (
          <div style={{ "--amount": `${longest}ch` }}>
            <Table
              cls="matches"
              label={t("Zahlungen aus der Bankdatei")}
              rows={matches}
              columns={columns(ticked, tick)}
              keyOf={({ e }) => e.key}
              isChosen={(match) => ticked.has(match)}
            />
            <p class="hint below">
              {t(
                "Angehakt = sicher (QR-Referenz oder IBAN und Betrag). Treffer nur nach Betrag oder Name bitte prüfen und selbst anhaken.",
              )}
            </p>
          </div>
        ) : (
          <p>{t("Keine Buchung passt zu einer offenen Rechnung.")}</p>
        )}
        {rest.length > 0 && <Rest bookings={rest} />}
      </>
    ),
    actions: actions(),
  });
}

function tellMissed(count: number): void {
  const text = tn(
    count,
    "{n} Zahlung nicht übernommen: Die Rechnung wurde inzwischen bezahlt, geändert oder gelöscht.",
    "{n} Zahlungen nicht übernommen: Die Rechnungen wurden inzwischen bezahlt, geändert oder gelöscht.",
  );
  toast(text, { kind: "err" });
}

function summary({ kind, account, entries }: BankFile, known: number): string {
  // `{a}` brings its own separator. A file without an account therefore shows only its kind in the
  // brackets, with no stray dot.
  const read = tn(
    entries.length,
    "{n} Buchung gelesen ({k}{a}).",
    "{n} Buchungen gelesen ({k}{a}).",
    { k: kind, a: account && ` · ${fmtIban(account)}` },
  );
  if (known === 0) return read;
  const before = tn(known, "{n} war schon eingelesen.", "{n} waren schon eingelesen.");
  return `${read} ${before}`;
}

/**
 * The sign comes from the direction of the booking. ask() measures this very text for the column
 * width, so the table must show it unchanged.
 */
function amountOf({ dir, amount, cur }: BankBooking): string {
  return `${dir === "in" ? "+" : "−"}${money(amount, cur)}`;
}

function columns(
  ticked: ReadonlySet<BankMatch>,
  tick: (match: BankMatch, isTicked: boolean) => void,
): Column<BankMatch>[] {
  // The columns only read `ticked`. Every change goes through `tick`, which also renews the count
  // on the button.
  return [
    {
      id: "choice",
      cls: "choice",
      head: <span class="sr">{t("Auswählen")}</span>,
      // The box has no visible text of its own, so name and amount tell a screen reader which
      // payment it belongs to.
      cell: (match) => (
        <label class="check">
          <input
            type="checkbox"
            aria-label={joined(", ", match.e.name, amountOf(match.e))}
            checked={ticked.has(match)}
            onChange={({ currentTarget }) => tick(match, currentTarget.checked)}
          />
        </label>
      ),
    },
    { id: "date", head: t("Datum"), cell: ({ e }) => fmtDate(e.date) },
    {
      id: "amount",
      head: t("Betrag"),
      cls: "num",
      cell: ({ e }) => (
        <span class={e.dir === "in" ? "strong credit" : "strong"}>{amountOf(e)}</span>
      ),
    },
    {
      id: "who",
      head: t("Von / an"),
      cls: "after-num",
      title: ({ e }) => joined("\n", e.name, e.msg),
      cell: ({ e }) => (
        <>
          {e.name || "—"}
          <span class="sub message">{e.msg}</span>
        </>
      ),
    },
    {
      id: "invoice",
      head: t("Rechnung"),
      cls: "item",
      title: itemOf,
      // An empty item means that the invoice has gone since the matching; then the line with its
      // kind is left out too.
      cell: (match) =>
        itemOf(match) && (
          <>
            {whole(itemOf(match))}
            <span class="sub">{match.kind === "bill" ? t("Eingangsrechnung") : t("Rechnung")}</span>
          </>
        ),
    },
    {
      id: "why",
      head: t("Zugeordnet über"),
      // A sure match names what it was found by. In an unsure one the doubt goes before the
      // reason: found by amount but dated too early, it reads "Prüfen: vor der Rechnung".
      cell: ({ sure, why, doubt }) =>
        sure ? (
          <Badge tone="green">{t(WHY[why])}</Badge>
        ) : (
          <Badge tone="amber">
            {t("Prüfen: {w}", { w: within(t(doubt ? DOUBT[doubt] : WHY[why])) })}
          </Badge>
        ),
    },
  ];
}

/** Only German nouns keep their capital behind a colon. */
function within(text: string): string {
  // Outside German only the first letter is lowered, so "Reference" would become "reference"; the
  // rest of the text stays as it is.
  return getLang() === "de" ? text : text.charAt(0).toLowerCase() + text.slice(1);
}

/** A number that doesn't fit goes on the next line, whatever hyphens it has. */
function whole(item: string): ComponentChildren {
  // The brackets in the pattern make split() keep the separators: "Lieferant · RE-017" gives
  // "Lieferant", " · " and "RE-017". Each part with a digit gets the span, so a supplier's name
  // with a digit gets it as well.
  return item.split(/( · )/).map((part, i) =>
    /\d/.test(part) ? (
      <span key={i} class="number">
        {part}
      </span>
    ) : (
      part
    ),
  );
}

/** Empty when it is gone by now. */
function itemOf({ kind, id }: BankMatch): string {
  // Looks the record up at each call, so table and tooltip show it as it is now and not as it was
  // when matched.
  if (kind === "bill") {
    const bill = billOf(id);
    if (!bill) return "";
    // A bill with neither supplier nor number still needs a text, because an empty one would mean
    // that it is gone.
    return joined(" · ", bill.supplier, bill.number) || t("Eingangsrechnung");
  }
  const invoice = find(id);
  return invoice ? joined(" · ", invoice.number, INVOICES.name(invoice)) : "";
}

/** There may be thousands: they are drawn when somebody wants to see them. */
function Rest({ bookings }: { bookings: readonly BankBooking[] }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <details class="unmatched" onToggle={({ currentTarget }) => setOpen(currentTarget.open)}>
      <summary>
        <Icon name="chevronRight" />
        {tn(bookings.length, "{n} Buchung ohne Zuordnung", "{n} Buchungen ohne Zuordnung")}
      </summary>
      <ul class="small muted">
        {isOpen &&
          bookings.map((booking) => (
            <li key={booking.key}>
              {joined(
                " · ",
                fmtDate(booking.date),
                amountOf(booking),
                booking.name || booking.msg || "—",
              )}
            </li>
          ))}
      </ul>
    </details>
  );
}

// ---- Taking them over ----

/** Answers how many were booked. What isn't booked is offered again with the next file. */
function take(matches: readonly BankMatch[], { account }: BankFile): number {
  // Two sieves in a row: stillOpen() drops what can no longer be paid, then book() does the
  // booking and may still refuse. The filter has side effects, so it must run exactly once for
  // each match.
  const booked = stillOpen(firm(), matches, INVOICES).filter((match) => book(match, account));
  if (booked.length === 0) return 0;
  // Only the keys of booked payments are remembered. Together with the single save() below,
  // payments and keys are handed to saving in one go.
  remember(
    firm(),
    booked.map(({ e }) => e.key),
  );
  save();
  return booked.length;
}

function book({ e, kind, id }: BankMatch, account: string): boolean {
  // A booking without a date counts as paid today.
  const date: ISODate = e.date || todayISO();
  // The last eight characters are enough to find the booking again: "1234567890" leaves
  // "34567890". A shorter reference stays whole.
  const note = joined(" · ", t("Bankdatei"), e.ref.slice(-8));
  if (kind === "doc") {
    // addPayment() answers nothing when it books nothing; as a boolean that makes take() leave the
    // match out.
    return Boolean(addPayment(id, { date, amount: e.amount, method: "Überweisung", note }));
  }
  // This right concerns supplier bills only, so it is asked after the own invoices are dealt with.
  // A refused bill isn't remembered and counts as missed.
  if (!mayChange()) return false;
  // Names the account by its last four characters, for example "Bank ··2957".
  const payer = joined(" ··", t("Bank"), account.slice(-4));
  const options = { by: userName(), date, amount: e.amount, payer, note };
  change(id, (bill) => setStatus(firm(), bill, "bezahlt", options));
  return true;
}
