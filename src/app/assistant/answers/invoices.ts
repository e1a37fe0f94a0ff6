// Invoices, revenue and payments.

import { has } from "../../../core/assistant/concepts.ts";
import { countIn, extremeIn, isYesOrNo, rankIn } from "../../../core/assistant/extreme.ts";
import {
  asksForEachCustomer,
  asksForMonth,
  isInPart,
  isOfLargestInvoice,
  isOfProfit,
} from "../../../core/assistant/intent.ts";
import { limitIn } from "../../../core/assistant/limit.ts";
import { monthOf, type Period } from "../../../core/assistant/period.ts";
import { words } from "../../../core/assistant/text.ts";
import { daysBetween, fmtDate } from "../../../core/base/dates.ts";
import { type Cents, cents, fmtMoney, fmtNum } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { LEVELS } from "../../../core/documents/actions/reminders.ts";
import { type Doc, STATUS } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { largest } from "../../../core/overview/customers.ts";
import { type Surveyed, sumOf, survey } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { result } from "../../../core/sites/result.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import { bills } from "./bills.ts";
import {
  type Asked,
  customerOf,
  docLabel,
  grossOf,
  isPast,
  lastYear,
  limited,
  listed,
  nameOn,
  netOf,
  plabel,
  seenIn,
  siteName,
  thisMonth,
  thisYear,
  whose,
  within,
  workIn,
} from "./common.ts";

const SHOWN = 8;
const PAID_SHOWN = 3;

const ALL = () => ({ label: t("Alle Rechnungen"), href: "#/rechnungen" });

const OPEN = () => ({ label: t("Offene Rechnungen"), href: "#/rechnungen?f=offen" });

/** Those of the customer whom the question names. */
function ofCustomer(
  list: readonly Surveyed[],
  { found: { cust }, isTheirs }: Asked,
): readonly Surveyed[] {
  if (isTheirs) return list.filter(({ doc }) => isTheirs(doc.customerId ?? ""));
  return cust ? list.filter(({ doc }) => doc.customerId === cust) : list;
}

/** "Welche Abschlagsrechnungen sind offen?", "Schlussrechnung Seger" */
function partsIn({ text, dropped }: Asked) {
  const isPart = has(text, "deposit") && !dropped?.state;
  const isLast = has(text, "settled") && !dropped?.state;
  const isMeant = ({ partial, deductions }: Doc) =>
    (!isPart || Boolean(partial)) && (!isLast || Boolean(deductions?.length));
  return { w: isPart ? t("Abschlagsrechnung") : isLast ? t("Schlussrechnung") : "", isMeant };
}

/** "Ist die letzte Rechnung von Faller bezahlt?" asks for that one, open or not. */
const asksForLast = ({ text, dropped }: Asked) =>
  !dropped && isYesOrNo(text) && has(text, "invoice") && extremeIn(text) === "newest";

export const openInvoices = seenIn(["list"], (asked) => {
  if (asksForLast(asked)) return invoices(asked);
  const { found, period, text } = asked;
  const { cust } = found;
  const asksForDue = has(text, "deadline") || isComing(asked) || isLeft(asked);
  const span = asksForDue || asked.isDated || isPast(asked) ? period : null;
  const work = workIn(asked, "rechnung");
  const limit = limited(asked);
  const parts = partsIn(asked);
  const isUndue = has(text, "undue");
  const isPartly = !cust && isInPart(text) && !asked.dropped?.state;
  const all = survey(firm(), asked.today).open;
  const sumFor = owedIn(all, asked);
  const isOfAge = AGE.test(text);
  const open = ofCustomer(all, asked).filter(
    (one) =>
      !(isUndue && one.status === "ueberfaellig") &&
      !(isPartly && one.doc.payments.length === 0) &&
      work.isMeant(one.doc) &&
      parts.isMeant(one.doc) &&
      limit.isMeant(sumFor(one), isOfAge ? one.doc.date : one.doc.dueDate) &&
      (!span || within(span, asksForDue ? one.doc.dueDate : one.doc.date)),
  );
  const days = span ? plabel(span) : "";
  if (open.length === 0 && asksForDue && span)
    return { say: t("Keine Rechnungen {p}.", { p: days }) + whose({ cust }), more: ALL() };
  const due = asksForDue && days ? t("fällig {p}", { p: days }) : days;
  const p = joined(
    ", ",
    parts.w,
    work.w,
    limit.w,
    due,
    isUndue ? t("noch nicht überfällig") : "",
    isPartly ? t("teilweise bezahlt") : "",
  );
  // What is named by its work may be paid.
  if (open.length === 0 && work.w) return invoices(asked);
  if (open.length === 0) {
    const c = custName(customerOf(cust));
    const none = cust
      ? t("{c} hat keine offenen Rechnungen.", { c })
      : t("Keine offenen Rechnungen.");
    // Who asks whether somebody has paid sees what he has paid.
    const rows = cust ? paymentRows(paymentsOf(asked), PAID_SHOWN).rows : [];
    const paid = rows.map((row) => ({ ...row, sub: joined(" ", t("Bezahlt"), row.sub) }));
    return { say: none + (p && ` (${p})`), rows: paid, more: ALL() };
  }
  const s = fmtMoney(sumOf(open, "open"));
  const one = "{n} offene Rechnung, zusammen {s}.";
  const many = "{n} offene Rechnungen, zusammen {s}.";
  const say =
    tn(open.length, one, many, { s }) + whose({ cust: asked.found.cust }) + (p && ` (${p})`);
  return owed(say, open, asked);
});

/** "Älter als zwei Monate" is told from the day of the invoice, not from when it was due. */
const AGE =
  /(?<!\p{L})(?:älter als|plus (?:vieu|vieil|ancien)\p{L}*|m[aeë] t[eë] vjet\p{L}*)(?!\p{L})/iu;

const isReminded = (text: string) =>
  has(text, "reminded") || (has(text, "reminder") && has(text, "sent"));

/** "Welche Rechnungen haben wir gemahnt?", but who hasn't paid in spite of it is late. */
const asksForReminders = (text: string) =>
  (isReminded(text) || (has(text, "reminder") && rankIn(text) === "newest")) &&
  !has(text, "not") &&
  !has(text, "obliged");

/** "Wem haben wir noch keine Mahnung geschickt?" */
const asksForOthers = (text: string) =>
  isReminded(text) && has(text, "not") && !has(text, "paid") && !has(text, "open");

/** The last one comes first. */
function reminders(asked: Asked): Answer {
  const { period, found } = asked;
  const sent = ofCustomer(survey(firm(), asked.today).revenue, asked)
    .flatMap(({ doc, sums }) => doc.reminders.map((reminder) => ({ doc, sums, ...reminder })))
    .filter(({ date }) => !period || within(period, date))
    .sort((a, b) => compare(b.date, a.date));
  const p = period ? ` (${plabel(period)})` : "";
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
    more: ALL(),
  };
}

/** "Was ist überfällig?" asks for the firm's own bills, too. */
const asksForAll = ({ text, found }: Asked) =>
  !Object.values(found).some(Boolean) &&
  has(text, "what") &&
  (["invoice", "customer", "paid", "payin", "owes"] as const).every((one) => !has(text, one));

export const overdueInvoices = (asked: Asked): Answer => {
  const answer = overdueOf(asked);
  const ours = asksForAll(asked) ? bills(asked) : null;
  if (!ours?.rows?.length) return answer;
  return { ...answer, also: { ...ours, say: `${withColon(t("Eingangsrechnungen"))} ${ours.say}` } };
};

const overdueOf = seenIn(["list"], (asked) => {
  if (asksForReminders(asked.text)) return reminders(asked);
  if (asked.dropped?.state) return openInvoices(asked);
  const limit = limited(asked);
  const isForOthers = asksForOthers(asked.text);
  const span = asked.isDated || isPast(asked) ? asked.period : null;
  const late = survey(firm(), asked.today).overdue;
  const sumFor = owedIn(late, asked);
  const invoices = ofCustomer(late, asked).filter(
    (one) =>
      limit.isMeant(sumFor(one), one.doc.dueDate) &&
      !(isForOthers && one.doc.reminders.length > 0) &&
      (!span || within(span, one.doc.date)),
  );
  const w = joined(", ", limit.w, isForOthers ? t("ohne Mahnung") : "", span ? plabel(span) : "");
  const p = w && ` (${w})`;
  if (invoices.length === 0) {
    // Who has the customer on the phone sees what he will owe.
    const open = asked.found.cust ? ofCustomer(survey(firm(), asked.today).open, asked) : [];
    const none = t("Keine überfälligen Rechnungen.") + whose({ cust: asked.found.cust }) + p;
    return owed(none, open, asked);
  }
  const s = fmtMoney(sumOf(invoices, "open"));
  const one = "{n} Rechnung ist überfällig, zusammen {s}.";
  const many = "{n} Rechnungen sind überfällig, zusammen {s}.";
  return owed(
    tn(invoices.length, one, many, { s }) + whose({ cust: asked.found.cust }) + p,
    invoices,
    asked,
  );
});

/** "Welcher Kunde schuldet uns am meisten?", but neither "die größte offene Rechnung" nor "seit wann am längsten". */
const asksForDebtor = ({ text, found: { cust } }: Asked) =>
  !cust &&
  ((["best", "most", "least"] as const).some((one) => has(text, one)) ||
    Boolean(limitIn(text)) ||
    COUNTS_CUSTOMERS.test(text)) &&
  (has(text, "customer") || has(text, "person") || has(text, "owes")) &&
  !has(text, "oldest") &&
  !limitIn(text)?.isDays &&
  !isOfLargestInvoice(text);

const COUNTS_CUSTOMERS =
  /(?<!\p{L})(?:wie ?viele kunden|combien de clients|sa klient[eë]?)(?!\p{L})/iu;

/** "Welcher Kunde hat die meisten Rechnungen bekommen?" */
const countsInvoices = (text: string) =>
  has(text, "customer") &&
  /(?<!\p{L})(?:(?:meisten|wenigsten) rechnungen|(?:plus|moins) de factures|m[aeë] (?:shum[eë]?|pak) fatura)(?!\p{L})/iu.test(
    text,
  );
const SMALLEST = /(?<!\p{L})(?:kleinste\p{L}*|petite|vog[eë]l)(?!\p{L})/iu;

/** "Wer schuldet uns mehr als 10.000 Euro?" speaks of all that somebody owes, not of single invoices. */
function owedIn(all: readonly Surveyed[], asked: Asked): (one: Surveyed) => Cents {
  if (!asksForDebtor(asked)) return ({ sums }) => sums.open;
  const debts = Map.groupBy(all, ({ doc }) => debtorOf(doc));
  return ({ doc }) => sumOf(debts.get(debtorOf(doc)) ?? [], "open");
}

const debtorOf = (doc: Doc) => doc.customerId || nameOn(doc);

/** What each customer owes in all, whoever owes most first. */
function debtors(say: string, invoices: readonly Surveyed[], { text }: Asked): Answer {
  const sign = has(text, "least") ? 1 : -1;
  const isByCount = has(text, "invoice") && !has(text, "money");
  const all = [...Map.groupBy(invoices, ({ doc }) => debtorOf(doc))]
    .map(([id, own]) => ({ id, own, sum: sumOf(own, "open") }))
    .sort((a, b) => sign * ((isByCount ? a.own.length - b.own.length : 0) || a.sum - b.sum));
  const { rows, unseen } = listed(all, SHOWN, ({ id, own, sum }) => ({
    t: own[0] ? nameOn(own[0].doc) : "",
    v: fmtMoney(sum),
    sub: tn(own.length, "{n} offene Rechnung", "{n} offene Rechnungen"),
    href: customerOf(id) ? `#/kunden/${id}` : "#/rechnungen?f=offen",
    bad: own.some(({ status }) => status === "ueberfaellig"),
  }));
  const [first] = rows;
  const most = COUNTS_CUSTOMERS.test(text)
    ? `${tn(all.length, "{n} Kunde", "{n} Kunden")}.`
    : `${withColon(first?.t ?? "")} ${first?.v} (${first?.sub}).`;
  return { say: `${most} ${t("Insgesamt: {a}", { a: say })}`, rows, unseen, more: OPEN() };
}

/** The largest first, or the oldest when these are asked for. */
function owed(say: string, invoices: readonly Surveyed[], asked: Asked): Answer {
  const { today, text } = asked;
  if (invoices.length > 0 && asksForDebtor(asked)) return debtors(say, invoices, asked);
  const isByAge = has(text, "oldest");
  // The one that is late for longest needn't be the oldest.
  const ageOf = ({ date, dueDate }: Doc) => (has(text, "overdue") && dueDate) || date;
  // "Welche Rechnung ist als nächste fällig?" asks for none that is late.
  const isNext = has(text, "first");
  const dueOf = ({ dueDate = "9999" }: Doc) => (dueDate < today ? `~${dueDate}` : dueDate);
  return {
    say,
    ...listed(
      invoices.toSorted((a, b) =>
        isNext
          ? compare(dueOf(a.doc), dueOf(b.doc))
          : isByAge
            ? compare(ageOf(a.doc), ageOf(b.doc))
            : b.sums.open - a.sums.open,
      ),
      SHOWN,
      ({ doc, sums, status }) => {
        const late = status === "ueberfaellig";
        const days = daysBetween(doc.dueDate ?? today, today);
        return {
          t: docLabel(doc),
          v: fmtMoney(sums.open, doc.land),
          sub: joined(
            " · ",
            late
              ? tn(days, "seit {n} Tag überfällig", "seit {n} Tagen überfällig")
              : t("fällig am {d}", { d: fmtDate(doc.dueDate) }),
            has(text, "since") && !(late && has(text, "overdue"))
              ? t("offen seit {d}", { d: fmtDate(doc.date) })
              : "",
            paidOf(doc, sums.open),
            reminderOf(doc),
          ),
          href: `#/dokument/${doc.id}`,
          bad: late,
        };
      },
    ),
    more: OPEN(),
  };
}

/** Whoever has paid a part must not hear that he has paid nothing. */
function paidOf({ payments, land }: Doc, open: Cents): string {
  const paid = cents(payments.reduce((sum, { amount }) => sum + amount, 0));
  const [p, s] = [fmtMoney(paid, land), fmtMoney(cents(paid + open), land)];
  return paid > 0 ? t("{p} von {s} bezahlt", { p, s }) : "";
}

/** The last one that was sent. */
function reminderOf({ reminders }: Doc): string {
  const last = reminders.toSorted((a, b) => compare(a.date, b.date)).at(-1);
  return last ? joined(" ", t(LEVELS[last.level].name), fmtDate(last.date)) : "";
}

/** Of a period, this year when none is named. */
function billed(asked: Asked, ofAll = false) {
  const span = asked.period ?? thisYear(asked.today);
  const all = survey(firm(), asked.today).revenue;
  const own = (ofAll ? all : ofCustomer(all, asked)).filter(
    ({ doc }) => within(span, doc.date) && region.hasSameMoney(doc),
  );
  return { span, own, sum: sumOf(own, "net"), p: plabel(span) };
}

/** "Wie viel Prozent vom Umsatz macht Faller aus?" */
function share(asked: Asked): Answer {
  const { sum, p } = billed(asked);
  const all = billed(asked, true).sum;
  const r = all > 0 ? fmtNum((sum / all) * 100, 1) : "0";
  const c = custName(customerOf(asked.found.cust));
  const say = t("{c}: {r} % des Umsatzes {p} ({s} von {a} netto).", {
    ...{ c, r, p, s: fmtMoney(sum), a: fmtMoney(all) },
  });
  return { say, more: ALL() };
}

function average(asked: Asked): Answer {
  const { own, sum, p } = billed(asked);
  if (own.length === 0) return { say: t("Keine Rechnungen {p}.", { p }), more: ALL() };
  const s = fmtMoney(cents(sum / own.length));
  const n = tn(own.length, "{n} Rechnung", "{n} Rechnungen");
  const say = t("Durchschnitt je Rechnung {p}: {s} netto.", { p, s });
  return { say: `${say} (${n})${whose({ cust: asked.found.cust })}`, more: ALL() };
}

interface Month {
  p: string;
  n: string;
  sum: Cents;
}

/** Those of the period that have begun. */
function monthsOf(asked: Asked): Month[] {
  const { own, span } = billed(asked);
  const last = [span.to, asked.today].sort()[0] ?? span.to;
  const months: Month[] = [];
  for (let m = 1, y = Number(span.from.slice(0, 4)); monthOf(y, m).from <= last; m++) {
    const month = monthOf(y, m);
    if (month.to >= span.from) {
      const invoices = own.filter(({ doc }) => within(month, doc.date));
      const n = tn(invoices.length, "{n} Rechnung", "{n} Rechnungen");
      months.push({ p: plabel(month), n, sum: sumOf(invoices, "net") });
    }
    if (m === 12) [m, y] = [0, y + 1];
  }
  return months;
}

const rowOfMonth = ({ p, n, sum }: Month): AnswerRow => ({ t: p, v: fmtMoney(sum), sub: n });

/** "Umsatz nach Monaten" */
function monthly(asked: Asked): Answer {
  const { own, sum, p } = billed(asked);
  const rows = monthsOf(asked).map(rowOfMonth);
  const one = "Umsatz {p}: {s} netto aus {n} Rechnung.";
  const many = "Umsatz {p}: {s} netto aus {n} Rechnungen.";
  const mean = t("Durchschnitt je Monat: {s} netto.", {
    s: fmtMoney(cents(sum / Math.max(1, rows.length))),
  });
  const say =
    tn(own.length, one, many, { p, s: fmtMoney(sum) }) + whose({ cust: asked.found.cust });
  return { say: joined(" ", say, has(asked.text, "average") ? mean : ""), rows, more: ALL() };
}

/** "In welchem Monat hatten wir am meisten Umsatz?" names no month, but perhaps a year. */
function bestMonth(asked: Asked): Answer {
  const period = asked.period?.key === "yearOf" ? asked.period : null;
  const sign = has(asked.text, "least") ? 1 : -1;
  const months = monthsOf({ ...asked, period }).sort((a, b) => sign * (a.sum - b.sum));
  const [{ p, sum } = { p: "", sum: cents(0) }] = months;
  const s = t("{s} netto", { s: fmtMoney(sum) });
  return {
    say: `${withColon(t("Umsatz {p}", { p }))} ${s}${whose({ cust: asked.found.cust })}`,
    rows: months.map(rowOfMonth),
    more: ALL(),
  };
}

export const revenue = seenIn(["list"], (asked) => {
  const { today } = asked;
  // "Was haben wir Kiefer berechnet?"
  const isOfWork = asked.found.cust || workIn(asked, "rechnung").w;
  if (!asked.period && isOfWork && has(asked.text, "billed")) return invoices(asked);
  const issued = ofCustomer(survey(firm(), today).revenue, asked);
  if (asked.found.cust && has(asked.text, "share")) return share(asked);
  if (has(asked.text, "monthly")) return monthly(asked);
  if (asksForMonth(asked.text)) return bestMonth(asked);
  // "Umsatz im Schnitt im Monat" names no month.
  const isMean = has(asked.text, "average") && asked.period?.key === "month";
  if (isMean && /(?<!\p{L})im monat(?!\p{L})/iu.test(asked.text))
    return monthly({ ...asked, period: null });
  if (has(asked.text, "average")) return average(asked);
  const sumsOf = (period: Period) => {
    const invoices = issued.filter(
      ({ doc }) => within(period, doc.date) && region.hasSameMoney(doc),
    );
    const gross = cents(invoices.reduce((sum, { sums }) => sum + sums.gross, 0));
    return {
      ...{ n: invoices.length, p: plabel(period), s: fmtMoney(sumOf(invoices, "net")) },
      /** Where it is asked for. */
      g: has(asked.text, "gross") ? t("{s} brutto", { s: fmtMoney(gross) }) : "",
    };
  };
  // "Umsatz mit Steinbrenner insgesamt"
  const first = issued.map(({ doc }) => doc.date).sort()[0];
  const isEver = has(asked.text, "ever") && asked.found.cust && first;
  const ever: Period | null = isEver ? { key: "days", from: first, to: today } : null;
  // Nobody bills a customer each month.
  const usual = asked.found.cust ? thisYear(today) : null;
  const named = asked.period ?? ever ?? usual;
  const { n, p, s, g } = sumsOf(named ?? thisMonth(today));
  const one = "Umsatz {p}: {s} netto aus {n} Rechnung.";
  const many = "Umsatz {p}: {s} netto aus {n} Rechnungen.";
  const sum =
    tn(n, one, many, { p, s }).replace(/\.$/, g ? `, ${g}.` : ".") +
    whose({ cust: asked.found.cust });
  const asksForProfit = isOfProfit(asked.text) && !asked.found.cust;
  const answer: Answer = {
    say: asksForProfit && !asked.isCompared ? `${noProfit()} ${sum}` : sum,
    note: joined(
      " ",
      asksForProfit && asked.isCompared ? noProfit() : "",
      t("Gezählt werden ausgestellte Rechnungen nach Rechnungsdatum, ohne Entwürfe und Stornos."),
    ),
    // The overview shows this year's.
    more: named ? ALL() : { label: t("Übersicht"), href: "#/" },
  };
  if (named) return answer;
  const year = sumsOf(thisYear(today));
  const sub = tn(year.n, "{n} Rechnung", "{n} Rechnungen");
  const ofYear = { t: t("Umsatz {p}", { p: year.p }), v: year.s, sub: joined(" · ", sub, year.g) };
  return { ...answer, rows: [ofYear] };
});

/** Wages, taxes and other costs of the firm don't all stand in the data. */
export const noProfit = () => t("Den Gewinn der Firma kenne ich nicht, nur den Umsatz.");

/** "Summe der Rechnungen mit Mehrwertsteuer" */
const SUM = /(?<!\p{L})(?:summe|gesamtsumme|netto|total|somme|shuma|neto)(?!\p{L})/iu;

/** What the firm's own invoices charged. */
export const taxes = seenIn(["list"], (asked) => {
  const period = asked.period ?? thisMonth(asked.today);
  const charged = ofCustomer(survey(firm(), asked.today).revenue, asked)
    .filter(({ doc }) => within(period, doc.date) && region.hasSameMoney(doc))
    .sort((a, b) => compare(b.doc.date, a.doc.date));
  const p = plabel(period);
  const s = fmtMoney(cents(charged.reduce((sum, { sums }) => sum + sums.vat, 0)));
  const one = "USt. {p}: {s} aus {n} Rechnung.";
  const many = "USt. {p}: {s} aus {n} Rechnungen.";
  const say = tn(charged.length, one, many, { p, s }) + whose({ cust: asked.found.cust });
  // "Umsatz September mit Mehrwertsteuer"
  const isBoth = has(asked.text.replace(/umsatzsteuer/gi, ""), "revenue") || SUM.test(asked.text);
  const gross = cents(charged.reduce((sum, { sums }) => sum + sums.gross, 0));
  return {
    say: isBoth
      ? `${revenue({ ...asked, period }).say} ${say} ${t("{s} brutto", { s: fmtMoney(gross) })}.`
      : say,
    ...listed(charged, SHOWN, ({ doc, sums }) => ({
      t: docLabel(doc),
      v: fmtMoney(sums.vat, doc.land),
      sub: joined(" · ", fmtDate(doc.date), t("{s} netto", { s: fmtMoney(sums.net, doc.land) })),
      href: `#/dokument/${doc.id}`,
    })),
    note: t("Die Steuer in den Rechnungen Ihrer Lieferanten ist nicht abgezogen."),
    more: ALL(),
  };
});

/** "Wie viel Geld kommt diese Woche noch?" asks for what is due in it. */
const isLeft = ({ dropped, period, today, text }: Asked) =>
  ((dropped?.period ?? period)?.to ?? "") > today &&
  (has(text, "payin") || has(text, "money") || has(text, "paid")) &&
  (["still", "obliged", "coming"] as const).some((one) => has(text, one));

/** Nothing is billed yet in a time to come: its invoices fall due. */
const isComing = ({ dropped, period, today }: Asked) =>
  ((dropped?.period ?? period)?.from ?? "") > today;

/** Those of a period are what was billed in it. A customer's are told whether they are open or not. */
export const invoices = seenIn(["list"], (asked) => {
  const { period, today, text, found } = asked;
  const work = workIn(asked, "rechnung");
  const limit = limited(asked);
  const parts = partsIn(asked);
  const w = joined(", ", parts.w, work.w, limit.w);
  const sign = has(text, "least") || SMALLEST.test(text) ? -1 : 1;
  const isDraft = has(text, "draft") && !asked.dropped?.state;
  const isNewest = has(text, "newest") || rankIn(text) === "newest";
  // "Die letzten drei Rechnungen"
  const isOne = isNewest && (has(text, "newest") || extremeIn(text) !== null);
  // "Die erste Rechnung dieses Jahr", but "die älteste" is one that is still open.
  const isFirst = extremeIn(text) === "oldest" && (period !== null || !has(text, "oldest"));
  const isLargest = isOfLargestInvoice(text) && !asked.dropped;
  const isRanked = isNewest || isFirst || isLargest;
  const isSeveral = isLargest && !extremeIn(text);
  const ofSeveral = (isNewest && !period) || isSeveral ? (countIn(text) ?? SHOWN) : undefined;
  const most = isOne || isFirst || (isLargest && !isSeveral) ? 1 : ofSeveral;
  // "Welche über 5000 Euro ist die älteste?" asks for one that is still open.
  const isOfSum =
    limit.isOfSum && !(["open", "still", "oldest"] as const).some((one) => has(text, one));
  const isPart = period || found.cust || parts.w || work.w || isDraft || isRanked || isOfSum;
  if (!period && !found.cust && countsInvoices(text)) return topCustomers(asked);
  if (!asksForLast(asked) && (isComing(asked) || !isPart)) return openInvoices(asked);
  const all = isDraft ? drafts(asked) : ofCustomer(survey(firm(), today).revenue, asked);
  const meant = all
    .filter(({ doc }) => work.isMeant(doc) && parts.isMeant(doc))
    .filter(({ doc }) => !period || within(period, doc.date))
    .filter(({ doc, sums }) => limit.isMeant(sums.gross, doc.dueDate))
    .sort((a, b) =>
      isLargest
        ? sign * (b.sums.gross - a.sums.gross)
        : (isFirst ? -1 : 1) * compare(b.doc.date + b.doc.number, a.doc.date + a.doc.number),
    )
    .slice(0, most);
  // Revenue is told without taxes.
  const isRevenue = period && !w && !isDraft && !isLargest && !isOne && !isFirst;
  const { rows, unseen } = listed(meant, SHOWN, ({ doc, sums, status }) => ({
    t: docLabel(doc),
    v: isRevenue ? netOf(doc, sums) : fmtMoney(sums.gross, doc.land),
    sub: joined(
      " · ",
      fmtDate(doc.date),
      doc.subject,
      tWord(STATUS[status].label),
      isRevenue ? grossOf(doc, sums) : "",
    ),
    href: `#/dokument/${doc.id}`,
    bad: status === "ueberfaellig",
  }));
  if (isRevenue) return { ...revenue(asked), rows, unseen, more: ALL() };
  const own = meant.filter(({ doc }) => region.hasSameMoney(doc));
  const s = fmtMoney(cents(own.reduce((sum, { sums }) => sum + sums.gross, 0)));
  const o = fmtMoney(isDraft ? cents(0) : sumOf(meant, "open"));
  const p = joined(
    ", ",
    isDraft ? tWord(STATUS.entwurf.label) : "",
    w,
    period ? plabel(period) : "",
  );
  if (meant.length === 0)
    return {
      say: t("Keine Rechnungen {p}.", { p: `(${p})` }) + whose({ cust: found.cust }),
      more: ALL(),
    };
  // "Ist die Rechnung für die Büroetage schon geschrieben?"
  const waiting = has(text, "already") && work.w && !period ? unbilled(work.w) : [];
  const one = "{n} Rechnung über {s}, davon offen: {o}.";
  const many = "{n} Rechnungen über {s}, davon offen: {o}.";
  const say = tn(meant.length, one, many, { s, o }) + whose({ cust: found.cust });
  return { say: say + (p && ` (${p})`), rows: [...waiting, ...rows], unseen, more: ALL() };
});

/** Sites in work that are called so and have no invoice yet. */
const unbilled = (work: string): AnswerRow[] =>
  firm()
    .sites.filter(({ name, status }) => {
      const own = words(name);
      return status !== "fertig" && words(work).every((word) => own.includes(word));
    })
    .filter((site) => result(site, firm()).basisIsOffer)
    .map((site) => ({
      ...{ t: siteName(site), v: t("noch nicht abgerechnet"), href: `#/baustellen/${site.id}` },
    }));

const drafts = ({ found: { cust } }: Asked): Surveyed[] =>
  firm()
    .docs.filter(
      ({ type, status, customerId }) =>
        type === "rechnung" && status === "entwurf" && (!cust || customerId === cust),
    )
    .map((doc) => ({ doc, sums: totalsOf(doc), status: "entwurf", paidOn: "" }));

export const payments = seenIn(["list"], (asked) => {
  const { today, text } = asked;
  if (isComing(asked) || isLeft(asked) || asksForLast(asked)) return openInvoices(asked);
  // "Ist die Rechnung vom Dachgeschoss bezahlt?"
  if (has(text, "invoice") && !has(text, "when") && workIn(asked, "rechnung").w)
    return openInvoices(asked);
  if (asked.isDated && asked.period && has(text, "invoice"))
    return paidInvoices(asked, asked.period);
  const received = paymentsOf(asked);
  // "Angezahlt" may also be a part of an ordinary invoice that is still open.
  const inParts = received.filter(({ doc }) => doc.partial);
  const ofOpen = received.filter(({ open }) => open > 0);
  const parts = [inParts, ofOpen].find(({ length }) => length > 0) ?? received;
  const all = has(text, "deposit") ? parts : received;
  const { cust } = asked.found;
  const usual = (cust ? thisYear : thisMonth)(today);
  // "Wann hat er zuletzt bezahlt?", asked in January, and "Wie viel hat er schon bezahlt?"
  const isSum = has(text, "count") || has(text, "ever");
  const from = cust && all.at(isSum ? -1 : 0)?.payment.date;
  const isEarlier = from && from < usual.from;
  const first = asked.dropped && all.at(-1)?.payment.date;
  // "Les derniers paiements"
  const isNewest = rankIn(text) === "newest" && !cust;
  const recent = isNewest && all.at(Math.min(countIn(text) ?? SHOWN, all.length) - 1)?.payment.date;
  const start = first || recent || (isEarlier && from);
  // "Wann war die letzte Zahlung?", "Die größte Zahlung dieses Jahr"
  const single = asked.dropped || (cust && !has(text, "payin")) ? null : oneOf(all, asked);
  if (single) return single;
  const period = asked.period ?? (start ? { key: "days", from: start, to: today } : usual);
  const p = plabel(period);
  const paid = all.filter(({ payment }) => within(period, payment.date));
  if (paid.length === 0)
    return { say: t("Keine Zahlungen {p}.", { p }) + whose({ cust }), rows: [], more: ALL() };
  const own = paid.filter(({ doc }) => region.hasSameMoney(doc));
  const s = fmtMoney(cents(own.reduce((sum, { payment }) => sum + payment.amount, 0)));
  const one = "Zahlungseingang {p}: {n} Zahlung, zusammen {s}.";
  const many = "Zahlungseingang {p}: {n} Zahlungen, zusammen {s}.";
  return {
    say: tn(paid.length, one, many, { p, s }) + whose({ cust: asked.found.cust }),
    ...paymentRows(paid, SHOWN),
    more: ALL(),
  };
});

function oneOf(all: ReturnType<typeof paymentsOf>, asked: Asked): Answer | null {
  const { text, period, today, found } = asked;
  const extreme = extremeIn(text);
  if (!extreme) return null;
  const isOfSum = extreme === "largest" || extreme === "smallest";
  const span = period ?? (isOfSum ? thisYear(today) : null);
  const own = all
    .filter(({ payment }) => !span || within(span, payment.date))
    .sort((a, b) =>
      isOfSum ? a.payment.amount - b.payment.amount : compare(a.payment.date, b.payment.date),
    );
  const last = own.at(extreme === "largest" || extreme === "newest" ? -1 : 0);
  if (!last) return null;
  const { date, amount } = last.payment;
  const [p, s] = [t("am {d}", { d: fmtDate(date) }), fmtMoney(amount, last.doc.land)];
  const say = tn(
    1,
    "Zahlungseingang {p}: {n} Zahlung, zusammen {s}.",
    "Zahlungseingang {p}: {n} Zahlungen, zusammen {s}.",
    { p, s },
  );
  return {
    say: say + whose({ cust: found.cust }) + (isOfSum && span ? ` (${plabel(span)})` : ""),
    ...paymentRows([last], 1),
    more: ALL(),
  };
}

/** "Welche Rechnungen vom September sind bezahlt?" Where none is, all of them tell how they stand. */
function paidInvoices(asked: Asked, period: Period): Answer {
  const all = ofCustomer(survey(firm(), asked.today).revenue, asked)
    .filter(({ doc }) => within(period, doc.date))
    .sort((a, b) => compare(b.doc.date, a.doc.date));
  const paid = all.filter(({ sums }) => sums.open <= 0);
  const own = paid.filter(({ doc }) => region.hasSameMoney(doc));
  const s = fmtMoney(cents(own.reduce((sum, { sums }) => sum + sums.gross, 0)));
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
    more: ALL(),
  };
}

/** What has come in, the latest first. */
const paymentsOf = (asked: Asked) =>
  ofCustomer(survey(firm(), asked.today).revenue, asked)
    .flatMap(({ doc, sums: { open } }) => doc.payments.map((payment) => ({ doc, open, payment })))
    .sort((a, b) => compare(b.payment.date, a.payment.date));

const paymentRows = (paid: ReturnType<typeof paymentsOf>, most: number) =>
  listed(paid, most, ({ doc, payment }) => ({
    t: docLabel(doc),
    v: fmtMoney(payment.amount, doc.land),
    sub: fmtDate(payment.date),
    href: `#/dokument/${doc.id}`,
  }));

function byCustomer(billed: readonly Surveyed[], p: string): Answer {
  const sums = [...Map.groupBy(billed, ({ doc }) => debtorOf(doc))]
    .map(([id, own]) => ({ id, own, sum: sumOf(own, "net") }))
    .sort((a, b) => b.sum - a.sum);
  return {
    say: `${withColon(t("Umsatz {p}", { p }))} ${t("{s} netto", { s: fmtMoney(sumOf(billed, "net")) })}`,
    ...listed(sums, MOST_CUSTOMERS, ({ id, own, sum }) => ({
      t: own[0] ? nameOn(own[0].doc) : "",
      v: fmtMoney(sum),
      href: customerOf(id) ? `#/kunden/${id}` : "#/rechnungen",
    })),
    more: { label: t("Kunden"), href: "#/kunden" },
  };
}
const MOST_CUSTOMERS = 20;

function byInvoices(billed: readonly Surveyed[], p: string, isLeast: boolean): Answer {
  const all = [...Map.groupBy(billed, ({ doc }) => debtorOf(doc))].toSorted(([, a], [, b]) =>
    isLeast ? a.length - b.length : b.length - a.length,
  );
  const { rows, unseen } = listed(all, SHOWN, ([id, own]) => ({
    t: own[0] ? nameOn(own[0].doc) : "",
    v: tn(own.length, "{n} Rechnung", "{n} Rechnungen"),
    sub: t("{s} netto", { s: fmtMoney(sumOf(own, "net")) }),
    href: customerOf(id) ? `#/kunden/${id}` : "#/rechnungen",
  }));
  const [first] = rows;
  return {
    say: first ? `${withColon(first.t)} ${first.v} (${p})` : t("Keine Rechnungen {p}.", { p }),
    rows,
    unseen,
  };
}

export const topCustomers = seenIn(["list"], ({ today, period, text }) => {
  const { revenue } = survey(firm(), today);
  // In January nothing may be billed yet.
  const now = thisYear(today);
  const usual = revenue.some(({ doc }) => within(now, doc.date)) ? now : lastYear(today);
  const span = period ?? usual;
  const p = plabel(span);
  const isLeast = has(text, "least");
  const billed = revenue.filter(({ doc }) => within(span, doc.date));
  if (countsInvoices(text)) return byInvoices(billed, p, isLeast);
  if (asksForEachCustomer(text)) return byCustomer(billed, p);
  const best = largest(firm(), billed, isLeast);
  if (best.length === 0) return { say: t("Keine Rechnungen {p}.", { p }) };
  return {
    say: isLeast
      ? t("Ihre kleinsten Kunden {p} (Umsatz netto):", { p })
      : t("Ihre größten Kunden {p} (Umsatz netto):", { p }),
    rows: best.map(({ customer, sum }) => ({
      t: custName(customer),
      v: fmtMoney(sum),
      href: `#/kunden/${customer.id}`,
    })),
  };
});
