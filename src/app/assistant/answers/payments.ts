// What customers have paid, what they still owe, and who was reminded of it.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  countIn,
  type Extreme,
  extremeIn,
  rankIn,
} from "../../../core/assistant/questions/extreme.ts";
import { isInPart, isOfLargestInvoice } from "../../../core/assistant/questions/intent/phrases.ts";
import { limitIn } from "../../../core/assistant/questions/limit.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { daysBetween, fmtDate } from "../../../core/base/dates.ts";
import { type Cents, cents, fmtMoney } from "../../../core/base/money.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { LEVELS } from "../../../core/documents/actions/reminders.ts";
import { type Doc, STATUS } from "../../../core/documents/doc.ts";
import { type Surveyed, sumOf, survey } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { type TextKey, t, tn, tWord, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import type { Answer } from "../answer.ts";
import {
  type Asked,
  buyerOf,
  customerOf,
  docLabel,
  inTheirMoney,
  invoicesLink,
  leading,
  listed,
  nameOn,
  nothing,
  ofCustomer,
  plabel,
  seenIn,
  sumText,
  thisMonth,
  thisYear,
  whose,
  within,
  workIn,
} from "./common.ts";

const SHOWN = 8;

export const payments = seenIn(["list"], (asked) => {
  const { today, text } = asked;
  // A dated question that mentions invoices takes the period as the invoices' own, so it goes to
  // paidInvoices. Everything below checks the period against the day of payment.
  if (asked.isDated && asked.period && has(text, "invoice"))
    return paidInvoices(asked, asked.period);
  const { cust } = asked.found;
  // "Was hat Seger für das Dachgeschoss bezahlt?"
  const work = workIn(asked, "rechnung");
  // paymentsOf sorts the latest first and the filters keep that order. The code below relies on
  // it: index 0 is the newest payment, -1 the oldest.
  const received = paymentsOf(asked).filter(({ doc }) => work.isMeant(doc));
  // "Angezahlt" may also be a part of an ordinary invoice that is still open.
  const inParts = received.filter(({ doc }) => doc.partial);
  const ofOpen = received.filter(({ open }) => open > 0);
  // Payments on partial invoices come first, then those on invoices still open. If there are
  // neither, this is the received array itself, and the comparisons by identity below depend on
  // that.
  const parts = [inParts, ofOpen].find(({ length }) => length > 0) ?? received;
  const all = has(text, "deposit") ? parts : received;
  // filter makes a new array each time, so all is received only if no deposit was asked for or
  // none was found. The second check leaves just the latter case, and the answer then says so
  // before listing the ordinary payments.
  const noDeposit = all === received && has(text, "deposit") ? `${t("Keine Anzahlungen.")} ` : "";
  const isOfSome = Boolean(cust || work.w);
  // One customer or one piece of work has few payments, so the default span is the year instead of
  // the month.
  const usual = (isOfSome || asked.isTheirs ? thisYear : thisMonth)(today);
  // "Wann hat er zuletzt bezahlt?", asked in January, and "Wie viel hat er schon bezahlt?"
  const isSum = has(text, "count") || has(text, "ever");
  // A question for a sum reaches back to the oldest payment, any other to the latest one. Without
  // a customer or work this is false, and without payments undefined.
  const from = isOfSome && all.at(isSum ? -1 : 0)?.payment.date;
  // The usual span is only ever widened. If it starts on 1 January and the last payment came on 20
  // November, the answer starts in November; a payment in March changes nothing.
  const isEarlier = from && from < usual.from;
  const first = asked.dropped && all.at(-1)?.payment.date;
  // "Les derniers paiements"
  const isNewest = rankIn(text) === "newest" && !cust;
  // Finds the date of the last payment wanted: for "the last three" out of ten that is index 2.
  // The filter below goes by date, so other payments of that same day are listed too. With no
  // payments the index is -1 and the result undefined.
  const recent = isNewest && all.at(Math.min(countIn(text) ?? SHOWN, all.length) - 1)?.payment.date;
  const start = first || recent || (isEarlier && from);
  // "Wann war die letzte Zahlung?", "Die größte Zahlung dieses Jahr"
  const single = asked.dropped || (cust && !has(text, "payin")) ? null : oneOf(all, asked, work.w);
  if (single) return single;
  // A period in the question wins over every start worked out above.
  const period = asked.period ?? (start ? { key: "days", from: start, to: today } : usual);
  const p = plabel(period);
  const paid = all.filter(({ payment }) => within(period, payment.date));
  if (paid.length === 0) {
    const w = joined(", ", custName(customerOf(cust)), work.w);
    return { ...nothing(t("Keine Zahlungen {p}.", { p }), w, invoicesLink()), rows: [] };
  }
  // sumText expects a document with its sums, so each payment is passed in place of the sums and
  // added up by its amount.
  const s = sumText(
    paid.map(({ doc, payment }) => ({ doc, sums: payment })),
    "amount",
  );
  // He may have paid other invoices, too.
  const kind = has(text, "deposit") && parts === inParts ? t("Anzahlungen") : "";
  const w = joined(", ", custName(customerOf(cust)), work.w, kind);
  return {
    say: noDeposit + receivedText(paid.length, p, s) + (w && ` (${w})`),
    ...paymentRows(paid, SHOWN),
  };
});

/**
 * Serves both a period with its total and a single payment, where p is the day it came in.
 */
const receivedText = (n: number, p: string, s: string) =>
  tn(
    n,
    "Zahlungseingang {p}: {n} Zahlung, zusammen {s}.",
    "Zahlungseingang {p}: {n} Zahlungen, zusammen {s}.",
    { p, s },
  );

/**
 * Returns null if the text asks for no extreme or no payment falls in the span, and the caller
 * then goes on with its list.
 */
function oneOf(all: ReturnType<typeof paymentsOf>, asked: Asked, work: string): Answer | null {
  const { text, period, today, found } = asked;
  const extreme = extremeIn(text);
  if (!extreme) return null;
  const isOfSum = extreme === "largest" || extreme === "smallest";
  // The largest or smallest is sought in this year unless a period is given, while the newest or
  // oldest may come from any time.
  const span = period ?? (isOfSum ? thisYear(today) : null);
  // Sorted upwards by amount or by day, so the end to pick from depends on the extreme. Of 200,
  // 500 and 900 the largest is at -1, the smallest at 0.
  const own = all
    .filter(({ payment }) => !span || within(span, payment.date))
    .sort((a, b) =>
      isOfSum ? a.payment.amount - b.payment.amount : compare(a.payment.date, b.payment.date),
    );
  const last = own.at(extreme === "largest" || extreme === "newest" ? -1 : 0);
  if (!last) return null;
  const { date, amount } = last.payment;
  const [p, s] = [t("am {d}", { d: fmtDate(date) }), fmtMoney(amount, last.doc.land)];
  const w = joined(", ", work, span ? plabel(span) : "");
  return {
    say: receivedText(1, p, s) + whose({ cust: found.cust }) + (w && ` (${w})`),
    ...paymentRows([last], 1),
  };
}

/** "Welche Rechnungen vom September sind bezahlt?" Where none is, all of them tell how they stand. */
function paidInvoices(asked: Asked, period: Period): Answer {
  // Here the period is that of the invoice date, whenever the money came in.
  const all = ofCustomer(survey(firm(), asked.today).revenue, asked)
    .filter(({ doc }) => within(period, doc.date))
    .sort((a, b) => compare(b.doc.date, a.doc.date));
  // Overpaid invoices have less than zero open and count as paid as well.
  const paid = all.filter(({ sums }) => sums.open <= 0);
  const s = sumText(paid, "gross");
  const [n, m] = [paid.length, all.length];
  return {
    say: `${t("Bezahlt: {n} von {m} Rechnungen, zusammen {s}.", { n, m, s })}${whose({ cust: asked.found.cust })} (${plabel(period)})`,
    ...listed(n > 0 ? paid : all, SHOWN, ({ doc, sums, status }) => ({
      t: docLabel(doc),
      v: fmtMoney(sums.gross, doc.land),
      sub: joined(" · ", fmtDate(doc.date), doc.subject, tWord(STATUS[status].label)),
      href: `#/dokument/${doc.id}`,
      bad: status === "ueberfaellig",
    })),
    more: invoicesLink(),
  };
}

/** What has come in, the latest first. */
export const paymentsOf = (asked: Asked) =>
  ofCustomer(survey(firm(), asked.today).revenue, asked)
    .flatMap(({ doc, sums: { open } }) => doc.payments.map((payment) => ({ doc, open, payment })))
    .sort((a, b) => compare(b.payment.date, a.payment.date));

/**
 * One row for each payment, so an invoice paid in two parts can appear twice with different
 * amounts.
 */
export const paymentRows = (paid: ReturnType<typeof paymentsOf>, most: number) =>
  listed(paid, most, ({ doc, payment }) => ({
    t: docLabel(doc),
    v: fmtMoney(payment.amount, doc.land),
    sub: fmtDate(payment.date),
    href: `#/dokument/${doc.id}`,
  }));

/** "Welcher Kunde schuldet uns am meisten?", but neither "die größte offene Rechnung" nor "seit wann am längsten". */
const asksForDebtor = ({ text, found: { cust } }: Asked) =>
  !cust &&
  (hasAny(text, "best", "most", "least") ||
    Boolean(limitIn(text)) ||
    COUNTS_CUSTOMERS.test(text)) &&
  (has(text, "customer") || has(text, "person") || has(text, "owes")) &&
  !has(text, "oldest") &&
  !limitIn(text)?.isDays &&
  !isOfLargestInvoice(text);

/**
 * Such a question is answered with the number of customers instead of a name, see debtors.
 */
const COUNTS_CUSTOMERS = anyWord`wie ?viele kunden, combien de clients, sa klient[eë]?`;

/** "Wer schuldet uns mehr als 10.000 Euro?" speaks of all that somebody owes, not of single invoices. */
export function owedIn(all: readonly Surveyed[], asked: Asked): (one: Surveyed) => Cents {
  // Unless the question is about debtors, each invoice is measured by its own open amount.
  if (!asksForDebtor(asked)) return ({ sums }) => sums.open;
  const debts = Map.groupBy(all, ({ doc }) => buyerOf(doc));
  // Every invoice gets the whole debt of its buyer. With 6,000 and 5,000 open, both invoices
  // return 11,000 and pass a limit of 10,000 that neither reaches alone.
  return ({ doc }) => sumOf(debts.get(buyerOf(doc)) ?? [], "open");
}

/** What each customer owes in all, whoever owes most first. */
function debtors(say: string, invoices: readonly Surveyed[], { text }: Asked): Answer {
  const sign = has(text, "least") ? 1 : -1;
  // "Most invoices" is a matter of number, but as soon as money is mentioned the amount decides.
  const isByCount = has(text, "invoice") && !has(text, "money");
  // Customers with the same number of invoices are ordered by what they owe: with three each, 900
  // comes before 500, or after it if the least is asked for.
  const all = [...Map.groupBy(invoices, ({ doc }) => buyerOf(doc))]
    .map(([id, own]) => ({ id, own, sum: sumOf(own, "open") }))
    .sort((a, b) => sign * ((isByCount ? a.own.length - b.own.length : 0) || a.sum - b.sum));
  const { rows, unseen } = listed(all, SHOWN, ({ id, own }) => ({
    t: own[0] ? nameOn(own[0].doc) : "",
    v: sumText(own, "open"),
    sub: tn(own.length, "{n} offene Rechnung", "{n} offene Rechnungen"),
    href: customerOf(id) ? `#/kunden/${id}` : "#/rechnungen",
    bad: own.some(({ status }) => status === "ueberfaellig"),
  }));
  const [first] = rows;
  // Must use the same measure as the sorting above, or the names wouldn't fit the first row.
  const level = leading(all, ({ own, sum }) => (isByCount ? own.length : sum));
  const names = level.map(({ own }) => (own[0] ? nameOn(own[0].doc) : "")).join(", ");
  // Several customers level by number may owe different amounts, so only the number they share is
  // told. Otherwise the amount of the first row stands with its number of invoices in brackets.
  const most = COUNTS_CUSTOMERS.test(text)
    ? `${tn(all.length, "{n} Kunde", "{n} Kunden")}.`
    : `${withColon(names)} ${joined(" ", ...(level.length > 1 && isByCount ? [first?.sub] : [first?.v, `(${first?.sub})`]))}.`;
  return { say: `${most} ${t("Insgesamt: {a}", { a: say })}`, rows, unseen, more: invoicesLink() };
}

/**
 * Picks the comparison for owed. The order of the checks matters: the next one due comes before
 * the oldest, and the amount decides only when no date was asked for.
 */
function orderOf(rank: ReturnType<typeof rankIn>, { text, today }: Asked) {
  const by = (dayOf: (doc: Doc) => string) => (a: Surveyed, b: Surveyed) =>
    compare(dayOf(a.doc), dayOf(b.doc));
  // "Welche Rechnung ist als nächste fällig?" asks for none that is late.
  if (has(text, "first"))
    return by(({ dueDate = "9999" }) => (dueDate < today ? `~${dueDate}` : dueDate));
  // The one that is late for longest needn't be the oldest.
  if (has(text, "oldest") || rank === "oldest")
    return by(({ date, dueDate }) => (has(text, "overdue") && dueDate) || date);
  // The number is appended to the date as text, so it decides between invoices of the same day.
  const newest = by(({ date, number }) => date + number);
  if (rank === "newest") return (a: Surveyed, b: Surveyed) => newest(b, a);
  const sign = rank === "smallest" ? -1 : 1;
  // Largest first unless the smallest is asked for; sign turns the order round.
  return (a: Surveyed, b: Surveyed) => sign * (b.sums.open - a.sums.open);
}

/** The largest first, or the oldest when these are asked for. */
export function owed(say: string, invoices: readonly Surveyed[], asked: Asked): Answer {
  const { today, text } = asked;
  // The empty list is kept out because debtors takes its names and amounts from the first
  // customer.
  if (invoices.length > 0 && asksForDebtor(asked))
    return inTheirMoney(invoices, () => debtors(say, invoices, asked));
  // Whoever has paid a part must not hear that he has paid nothing.
  const showsPaid = isInPart(text) || (asked.found.cust && hasAny(text, "paid", "payin"));
  // No rank when the period was dropped or the next one due is asked for, so "first" isn't also
  // read as an extreme.
  const rank = asked.dropped || has(text, "first") ? null : rankIn(text);
  // toSorted leaves the caller's array as it was.
  const sorted = invoices.toSorted(orderOf(rank, asked));
  // "Was ist die kleinste offene Rechnung?" asks for that one, "die drei größten" for as many.
  const extreme = rank && !has(text, "overdue") ? extremeIn(text) : null;
  const [first] = sorted;
  // A single invoice isn't singled out, since it would only repeat the total.
  const one =
    extreme && first && sorted.length > 1
      ? `${withColon(t(ONE_OPEN[extreme]))} ${docLabel(first.doc)}, ${fmtMoney(first.sums.open, first.doc.land)}.`
      : "";
  return {
    say: one ? `${one} ${t("Insgesamt: {a}", { a: say })}` : say,
    ...listed(sorted, (rank && countIn(text)) || SHOWN, ({ doc, sums, status }) => {
      const late = status === "ueberfaellig";
      // Without a due date this is 0; it is shown only for late invoices.
      const days = daysBetween(doc.dueDate ?? today, today);
      return {
        t: docLabel(doc),
        v: fmtMoney(sums.open, doc.land),
        sub: joined(
          " · ",
          late
            ? tn(days, "seit {n} Tag überfällig", "seit {n} Tagen überfällig")
            : doc.dueDate && t("fällig am {d}", { d: fmtDate(doc.dueDate) }),
          has(text, "since") && !(late && has(text, "overdue"))
            ? t("offen seit {d}", { d: fmtDate(doc.date) })
            : "",
          showsPaid ? paidOf(doc, sums.open) : "",
          hasAny(text, "reminder", "reminded") ? reminderOf(doc) : "",
        ),
        href: `#/dokument/${doc.id}`,
        bad: late,
      };
    }),
    more: invoicesLink(),
  };
}

/**
 * satisfies makes the compiler demand a label for each Extreme, and as const keeps the labels
 * usable as text keys.
 */
const ONE_OPEN = {
  newest: "Neueste offene Rechnung",
  oldest: "Älteste offene Rechnung",
  largest: "Größte offene Rechnung",
  smallest: "Kleinste offene Rechnung",
} as const satisfies Record<Extreme, TextKey>;

/**
 * The whole is what was paid plus what is open, not the gross amount: 300 paid and 700 open give
 * "300 von 1.000". Without any payment the text is empty, and joined gets nothing to show.
 */
function paidOf({ payments, land }: Doc, open: Cents): string {
  const paid = cents(payments.reduce((sum, { amount }) => sum + amount, 0));
  const [p, s] = [fmtMoney(paid, land), fmtMoney(cents(paid + open), land)];
  return paid > 0 ? t("{p} von {s} bezahlt", { p, s }) : "";
}

/** All that were sent: in French the second one is called the first. */
export const reminderOf = ({ reminders }: Doc): string =>
  reminders
    .toSorted((a, b) => compare(a.date, b.date))
    .map(({ level, date }) => joined(" ", t(LEVELS[level].name), fmtDate(date)))
    .join(" · ");

/**
 * The word for a reminder isn't enough by itself; it must also be said that it was sent.
 */
const isReminded = (text: string) =>
  has(text, "reminded") || (has(text, "reminder") && has(text, "sent"));

/** "Kujt me i dërgu kujtesë?", "Wer bekommt noch eine Mahnung?" */
const TO_SEND =
  /(?<!\p{L})(?:(?:me|t[eë]) (?:(?:i|ia|ja|ua) )?d[eë]rg(?:u|oj)|(?:bekomm|krieg)(?:t|en) (?:noch|jetzt|heute|als nächste\p{L}*) )/iu;

/** "Welche Rechnungen haben wir gemahnt?", but who hasn't paid in spite of it is late. */
export const asksForReminders = (text: string) =>
  (isReminded(text) || (has(text, "reminder") && rankIn(text) === "newest")) &&
  !TO_SEND.test(text) &&
  !has(text, "not") &&
  !has(text, "obliged");

/** "Wem haben wir noch keine Mahnung geschickt?" */
export const asksForOthers = (text: string) =>
  NONE_SENT.test(text) ||
  (isReminded(text) && has(text, "not") && !has(text, "paid") && !has(text, "open"));
/**
 * These phrases deny a reminder by themselves, so asksForOthers accepts them without looking for
 * "not" or "sent".
 */
const NONE_SENT = anyWord`
  (?:ohne|keine) (?:zahlungs)?(?:mahnung|erinnerung), sans (?:rappel|relance),
  (?:pa|nuk ka(?:n[eë])?) (?:v[eë]rejtje|kujtes[eë])`;

/** The last one comes first. */
export function reminders(asked: Asked): Answer {
  const { period, found } = asked;
  // One entry for each reminder, so an invoice reminded twice counts twice. What is open isn't
  // checked here, so paid invoices can appear too. The spread comes last and lifts level and date
  // to the top; a field of the reminder named doc or sums would replace the one set before it.
  const sent = ofCustomer(survey(firm(), asked.today).revenue, asked)
    .flatMap(({ doc, sums }) => doc.reminders.map((reminder) => ({ doc, sums, ...reminder })))
    .filter(({ date }) => !period || within(period, date))
    .sort((a, b) => compare(b.date, a.date));
  const p = period ? ` (${plabel(period)})` : "";
  // The number told is that of all reminders found, even if fewer rows are shown. The rows give
  // the gross amount, not what is still open.
  return {
    say:
      t("Mahnungen und Zahlungserinnerungen: {n}", { n: sent.length }) +
      whose({ cust: found.cust }) +
      p,
    ...listed(sent, SHOWN, ({ doc, sums, level, date }) => ({
      t: docLabel(doc),
      v: fmtMoney(sums.gross, doc.land),
      sub: joined(" ", t(LEVELS[level].name), fmtDate(date)),
      href: `#/dokument/${doc.id}`,
    })),
    more: invoicesLink(),
  };
}
