// What was billed: revenue, its taxes, and the customers it comes from.

import { has } from "../../../core/assistant/questions/concepts.ts";
import { countIn } from "../../../core/assistant/questions/extreme.ts";
import {
  asksForEachCustomer,
  asksForMonth,
  isOfProfit,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import {
  days,
  monthOf,
  type Period,
  yearOf,
} from "../../../core/assistant/questions/period/asked.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { type Cents, cents, fmtMoney, fmtNum } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { largest } from "../../../core/overview/customers.ts";
import { type Surveyed, sumOf, survey } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { t, tn, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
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
  ofCustomer,
  plabel,
  seenIn,
  sumText,
  thisMonth,
  thisYear,
  whose,
  within,
} from "./common.ts";

/**
 * Row limit that taxesOf and byInvoices hand to listed; byCustomer uses its own, larger one.
 */
const SHOWN = 8;

/** Of a time before the firm changed its currency. */
const inItsMoney =
  (reply: (asked: Asked) => Answer) =>
  (asked: Asked): Answer => {
    const span = asked.period ?? thisYear(asked.today);
    const issued = ofCustomer(survey(firm(), asked.today).revenue, asked);
    // Nothing is dropped by currency here, unlike in billed: inTheirMoney has to see the invoices
    // as they were issued. The usual answer goes in as a callback, so it isn't worked out before
    // inTheirMoney asks for it.
    const then = issued.filter(({ doc }) => within(span, doc.date));
    return inTheirMoney(then, () => reply(asked));
  };

/** Of a period, this year when none is named. */
function billed(asked: Asked, ofAll = false) {
  const span = asked.period ?? thisYear(asked.today);
  const all = survey(firm(), asked.today).revenue;
  // With ofAll the customer is ignored, which gives share its denominator. Invoices in other money
  // are left out in both cases, because sumOf adds plain amounts and can't mix currencies.
  const own = (ofAll ? all : ofCustomer(all, asked)).filter(
    ({ doc }) => within(span, doc.date) && region.hasSameMoney(doc),
  );
  return { span, own, sum: sumOf(own, "net"), p: plabel(span) };
}

/** "Wie viel Prozent vom Umsatz macht Faller aus?" */
function share(asked: Asked): Answer {
  const { sum, p } = billed(asked);
  // The second call has the same period but no customer, so part and whole come from the same span
  // and the same currency filter.
  const all = billed(asked, true).sum;
  // Without the test an empty period would divide by zero. Both sums are in cents, which cancels
  // out: 250000 of 1000000 gives 25.
  const r = all > 0 ? fmtNum((sum / all) * 100, 1) : "0";
  const c = custName(customerOf(asked.found.cust));
  const say = t("{c}: {r} % des Umsatzes {p} ({s} von {a} netto).", {
    ...{ c, r, p, s: fmtMoney(sum), a: fmtMoney(all) },
  });
  return { say, more: invoicesLink() };
}

function average(asked: Asked): Answer {
  const { own, sum, p } = billed(asked);
  const who = whose({ cust: asked.found.cust });
  if (own.length === 0)
    return { say: t("Keine Rechnungen {p}.", { p }) + who, more: invoicesLink() };
  // The empty case has returned above, so the divisor is at least 1. The quotient may be a
  // fraction, as with 10000 / 3, and goes through cents before it is formatted.
  const s = fmtMoney(cents(sum / own.length));
  const n = tn(own.length, "{n} Rechnung", "{n} Rechnungen");
  const say = t("Durchschnitt je Rechnung {p}: {s} netto.", { p, s });
  return { say: `${say} (${n})${who}`, more: invoicesLink() };
}

interface Month {
  p: string;
  n: string;
  sum: Cents;
}

/** "Umsatz pro Quartal", "CA par an" */
const QUARTERS = /quartal|trimestr|tremujor/iu;
const YEARS = anyWord`(?:pro|je|nach) jahr(?:en)?, par (?:an|année), (?:sipas|[cç]do) vit\p{L}*`;
/**
 * Months that one row covers. The year is tested first, so a text that names both gets 12. Each
 * length must divide 12, since monthsOf counts on its steps ending exactly with December.
 */
const lengthIn = (text: string) => (YEARS.test(text) ? 12 : QUARTERS.test(text) ? 3 : 1);

/** Months, quarters or years of the period that have begun. */
function monthsOf(asked: Asked, length = 1): Month[] {
  const { own, span } = billed(asked);
  // Dates are strings that begin with the year, so a plain sort puts the earlier one first. Months
  // after today get no row, even if the period runs on.
  const last = [span.to, asked.today].sort()[0] ?? span.to;
  const months: Month[] = [];
  // Counting starts in January of the period's first year, not at its first day, so that quarters
  // fall on January, April, July and October. For a period from mid-May with length 3, January to
  // March is passed over below and April to June becomes the first row.
  for (let m = 1, y = Number(span.from.slice(0, 4)); monthOf(y, m).from <= last; m += length) {
    const [start, end] = [monthOf(y, m), monthOf(y, m + length - 1)];
    // A month and a year keep their own kind of period, from which plabel makes the row's title; a
    // quarter is put together from the first day of its first month and the last day of its third.
    const part: Period =
      length === 1 ? start : length === 12 ? yearOf(y) : days(start.from, end.to);
    if (part.to >= span.from) {
      // The invoices in own are already cut to the period. A part that reaches over its edge
      // therefore counts just those inside.
      const invoices = own.filter(({ doc }) => within(part, doc.date));
      const n = tn(invoices.length, "{n} Rechnung", "{n} Rechnungen");
      months.push({ p: plabel(part), n, sum: sumOf(invoices, "net") });
    }
    // The loop still adds length after this, so m is set that much below 1. For quarters, October
    // gives 10 + 3 > 12, m becomes -2 in the next year, and the step brings it to 1; for whole
    // years it goes from -11 to 1.
    if (m + length > 12) [m, y] = [1 - length, y + 1];
  }
  return months;
}

/** Since the first invoice. */
function everSince(asked: Asked): Period | null {
  const issued = ofCustomer(survey(firm(), asked.today).revenue, asked);
  const first = issued.map(({ doc }) => doc.date).sort()[0];
  // Null when nothing was issued. In monthly the period then stays empty, and billed falls back to
  // this year.
  return first ? days(first, asked.today) : null;
}

const rowOfMonth = ({ p, n, sum }: Month): AnswerRow => ({ t: p, v: fmtMoney(sum), sub: n });

/**
 * Both forms must end in a full stop, translations included: revenueOf replaces it to append the
 * gross sum.
 */
function revenueText(n: number, p: string, s: string): string {
  const one = "Umsatz {p}: {s} netto aus {n} Rechnung.";
  return tn(n, one, "Umsatz {p}: {s} netto aus {n} Rechnungen.", { p, s });
}

/** "Umsatz nach Monaten" */
function monthly(given: Asked): Answer {
  const length = lengthIn(given.text);
  // Yearly rows with no period named would come down to this year alone, so the span is stretched
  // back to the first invoice. Months and quarters keep the default of this year.
  const asked = length === 12 && !given.period ? { ...given, period: everSince(given) } : given;
  const { own, sum, p } = billed(asked);
  const rows = monthsOf(asked, length).map(rowOfMonth);
  // The divisor is the number of rows, so months without an invoice lower the mean: 12000 over 5
  // months begun gives 2400. A period that lies ahead has no rows, and the 1 keeps the division
  // defined. The sentence is used for single months alone, as "je Monat" would not fit longer
  // rows.
  const mean = t("Durchschnitt je Monat: {s} netto.", {
    s: fmtMoney(cents(sum / Math.max(1, rows.length))),
  });
  const say = revenueText(own.length, p, fmtMoney(sum)) + whose({ cust: asked.found.cust });
  return {
    say: joined(" ", say, has(asked.text, "average") && length === 1 ? mean : ""),
    rows,
    more: invoicesLink(),
  };
}

/** "In welchem Monat hatten wir am meisten Umsatz?" names no month, but perhaps a year. */
function bestMonth(asked: Asked): Answer {
  // A year is kept, whereas a period of another kind, such as a single month, is dropped, since it
  // may leave nothing to compare. With null, monthsOf takes this year.
  const period = asked.period?.key === "yearOf" ? asked.period : null;
  // The sign turns the sort round: with -1, sums of 300 and 500 put 500 first, with 1 they put 300
  // first. The first entry is then the answer in both cases.
  const sign = has(asked.text, "least") ? 1 : -1;
  const months = monthsOf({ ...asked, period }).sort((a, b) => sign * (a.sum - b.sum));
  const sum = months[0]?.sum ?? cents(0);
  // Several months can share the top sum, so their names are joined. leading needs the list
  // already sorted.
  const p = leading(months, (month) => month.sum)
    .map((month) => month.p)
    .join(", ");
  const s = t("{s} netto", { s: fmtMoney(sum) });
  return {
    say: `${withColon(t("Umsatz {p}", { p }))} ${s}${whose({ cust: asked.found.cust })}`,
    rows: months.map(rowOfMonth),
    more: invoicesLink(),
  };
}

const revenueOf = (asked: Asked): Answer => {
  const { today } = asked;
  const issued = ofCustomer(survey(firm(), today).revenue, asked);
  // The order of these tests matters. A share needs a customer to be the share of, and monthly
  // comes before average because it adds the mean itself; the other way round, a question for both
  // would lose its rows.
  if (asked.found.cust && has(asked.text, "share")) return share(asked);
  if (has(asked.text, "monthly")) return monthly(asked);
  if (asksForMonth(asked.text)) return bestMonth(asked);
  // "Umsatz im Schnitt im Monat" names no month.
  const isMean = has(asked.text, "average") && asked.period?.key === "month";
  // The month is dropped so that monthly spreads over this year and has several months to average.
  // The letter checks on both sides keep longer words such as "im Monatsbericht" from matching.
  if (isMean && /(?<!\p{L})im monat(?!\p{L})/iu.test(asked.text))
    return monthly({ ...asked, period: null });
  if (has(asked.text, "average")) return average(asked);
  // Called for the period in question and, where none was named, again for the whole year. Both
  // calls filter the same issued list, so the customer applies to each.
  const sumsOf = (period: Period) => {
    const invoices = issued.filter(({ doc }) => within(period, doc.date));
    return {
      ...{ n: invoices.length, p: plabel(period), s: sumText(invoices, "net") },
      /** Where it is asked for. */
      g: has(asked.text, "gross") ? t("{s} brutto", { s: sumText(invoices, "gross") }) : "",
    };
  };
  // "Umsatz mit Steinbrenner insgesamt"
  const ever = has(asked.text, "ever") && asked.found.cust ? everSince(asked) : null;
  // Nobody bills a customer each month.
  const usual = asked.found.cust || asked.isTheirs ? thisYear(today) : null;
  // What the question names wins, then the customer's whole history, then this year for a
  // customer. If all are null, the current month is told and the year is added as a row further
  // down.
  const named = asked.period ?? ever ?? usual;
  const { n, p, s, g } = sumsOf(named ?? thisMonth(today));
  // The closing full stop makes way for the gross sum: "… aus 3 Rechnungen." becomes "… aus 3
  // Rechnungen, 1.428 € brutto." The customer is appended after that, since the pattern matches at
  // the end of the text.
  const sum =
    revenueText(n, p, s).replace(/\.$/, g ? `, ${g}.` : ".") + whose({ cust: asked.found.cust });
  const asksForProfit = isOfProfit(asked.text) && !asked.found.cust;
  // The sentence on profit appears once: ahead of the sum as a rule, or in the note when the
  // question compares.
  const answer: Answer = {
    say: asksForProfit && !asked.isCompared ? `${noProfit()} ${sum}` : sum,
    note: joined(
      " ",
      asksForProfit && asked.isCompared ? noProfit() : "",
      t("Gezählt werden ausgestellte Rechnungen nach Rechnungsdatum, ohne Entwürfe und Stornos."),
    ),
    more: { label: t("Übersicht"), href: "#/" },
  };
  // The extra row for the year goes with the default month alone; a period that was named or
  // derived stands by itself.
  if (named) return answer;
  const year = sumsOf(thisYear(today));
  const sub = tn(year.n, "{n} Rechnung", "{n} Rechnungen");
  const ofYear = { t: t("Umsatz {p}", { p: year.p }), v: year.s, sub: joined(" · ", sub, year.g) };
  return { ...answer, rows: [ofYear] };
};
/**
 * taxesOf calls this wrapped form and not revenueOf, so the handling by seenIn and inItsMoney
 * applies there as well.
 */
export const revenue = seenIn(["list"], inItsMoney(revenueOf));

/** Wages, taxes and other costs of the firm don't all stand in the data. */
export const noProfit = () => t("Den Gewinn der Firma kenne ich nicht, nur den Umsatz.");

/** "Summe der Rechnungen mit Mehrwertsteuer" */
const SUM = anyWord`summe, gesamtsumme, netto, total, somme, shuma, neto`;

/** "TVA à payer ce trimestre" asks for what is left of it. */
const isToPay = ({ text, found }: Asked) =>
  !found.cust && canView("bills") && (has(text, "must") || has(text, "obliged"));

/** What the suppliers' bills of a time hold, in the firm's own money. */
function deductible(period: Period): Cents {
  const own = (firm().bills ?? []).filter(
    ({ date, cur }) => within(period, date) && cur === region.get().currency,
  );
  // A credit note takes its tax back: bills with 190 and 38 and a "gutschrift" with 19 give 209.
  return cents(own.reduce((sum, { kind, vat }) => sum + (kind === "gutschrift" ? -vat : vat), 0));
}

/** What the firm's own invoices charged. */
const taxesOf = (asked: Asked): Answer => {
  const period = asked.period ?? thisMonth(asked.today);
  // Newest first, so that the rows within the limit of listed are the latest. The sums are taken
  // over the full list, not over the rows shown.
  const charged = ofCustomer(survey(firm(), asked.today).revenue, asked)
    .filter(({ doc }) => within(period, doc.date) && region.hasSameMoney(doc))
    .sort((a, b) => compare(b.doc.date, a.doc.date));
  const p = plabel(period);
  const s = fmtMoney(sumOf(charged, "vat"));
  const one = "USt. {p}: {s} aus {n} Rechnung.";
  const many = "USt. {p}: {s} aus {n} Rechnungen.";
  const say = tn(charged.length, one, many, { p, s }) + whose({ cust: asked.found.cust });
  // "Umsatz September mit Mehrwertsteuer"
  const deducted = isToPay(asked) ? deductible(period) : null;
  // Null means that the deduction wasn't asked for, while 0 means there was none and still gets
  // its sentence. The remainder goes negative when suppliers charged more: 100 less 150 leaves
  // -50.
  const r = fmtMoney(cents(sumOf(charged, "vat") - (deducted ?? 0)));
  const rest =
    deducted === null
      ? ""
      : t("In den Eingangsrechnungen stehen {v}, es bleiben {r}.", { v: fmtMoney(deducted), r });
  // "Umsatzsteuer" begins with the word for revenue and is taken out first, so that a question
  // about the tax alone isn't read as one about both.
  const isBoth = has(asked.text.replace(/umsatzsteuer/gi, ""), "revenue") || SUM.test(asked.text);
  // For both, revenue gets the period already settled here. Left empty, it could choose another
  // default, such as this year for a customer, and the two sentences would speak of different
  // times.
  return {
    say: isBoth
      ? `${revenue({ ...asked, period }).say} ${say} ${t("{s} brutto", { s: fmtMoney(sumOf(charged, "gross")) })}.`
      : joined(" ", say, rest),
    ...listed(charged, SHOWN, ({ doc, sums }) => ({
      t: docLabel(doc),
      v: fmtMoney(sums.vat, doc.land),
      sub: joined(" · ", fmtDate(doc.date), t("{s} netto", { s: fmtMoney(sums.net, doc.land) })),
      href: `#/dokument/${doc.id}`,
    })),
    note: rest
      ? undefined
      : t("Die Steuer in den Rechnungen Ihrer Lieferanten ist nicht abgezogen."),
    more: invoicesLink(),
  };
};

export const taxes = seenIn(["list"], inItsMoney(taxesOf));

/** "Welcher Kunde hat die meisten Rechnungen bekommen?" */
export const countsInvoices = (text: string) =>
  has(text, "customer") &&
  anyWord`
    (?:meisten|wenigsten) rechnungen, (?:plus|moins) de factures, m[aeë] (?:shum[eë]?|pak) fatura`.test(
    text,
  );

function byCustomer(billed: readonly Surveyed[], p: string): Answer {
  // One entry per buyer, highest net sum first. The name comes from the buyer's first invoice, and
  // where customerOf finds no record the row links to the list of invoices instead.
  const sums = [...Map.groupBy(billed, ({ doc }) => buyerOf(doc))]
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
/**
 * May stand below its use because byCustomer runs when a question is answered, after the module
 * has loaded.
 */
const MOST_CUSTOMERS = 20;

function byInvoices(billed: readonly Surveyed[], p: string, isLeast: boolean): Answer {
  // The direction of the sort decides what the first row means, and both the sentence and leading
  // build on that row.
  const all = [...Map.groupBy(billed, ({ doc }) => buyerOf(doc))].toSorted(([, a], [, b]) =>
    isLeast ? a.length - b.length : b.length - a.length,
  );
  const { rows, unseen } = listed(all, SHOWN, ([id, own]) => ({
    t: own[0] ? nameOn(own[0].doc) : "",
    v: tn(own.length, "{n} Rechnung", "{n} Rechnungen"),
    sub: t("{s} netto", { s: fmtMoney(sumOf(own, "net")) }),
    href: customerOf(id) ? `#/kunden/${id}` : "#/rechnungen",
  }));
  const [first] = rows;
  const most = leading(all, ([, own]) => own.length);
  const names = most.map(([, own]) => (own[0] ? nameOn(own[0].doc) : "")).join(", ");
  return {
    say: first ? `${withColon(names)} ${first.v} (${p})` : t("Keine Rechnungen {p}.", { p }),
    rows,
    unseen,
  };
}

const largestOf = (asked: Asked): Answer => {
  const { today, period, text } = asked;
  // The customer is taken out of what was found, as a ranking needs the invoices of the others
  // too.
  const revenue = ofCustomer(survey(firm(), today).revenue, { ...asked, found: {} });
  const span = period ?? thisYear(today);
  const p = plabel(span);
  const isLeast = has(text, "least");
  const billed = revenue.filter(({ doc }) => within(span, doc.date));
  // The number of invoices is tested before the sum per customer, so a text that fits both
  // patterns is ranked by count.
  if (countsInvoices(text)) return byInvoices(billed, p, isLeast);
  if (asksForEachCustomer(text)) return byCustomer(billed, p);
  const best = largest(firm(), billed, isLeast);
  if (best.length === 0) return { say: t("Keine Rechnungen {p}.", { p }) };
  return {
    say: isLeast
      ? t("Ihre kleinsten Kunden {p} (Umsatz netto):", { p })
      : t("Ihre größten Kunden {p} (Umsatz netto):", { p }),
    rows: best.slice(0, countIn(text)).map(({ customer, sum }) => ({
      t: custName(customer),
      v: fmtMoney(sum),
      href: `#/kunden/${customer.id}`,
    })),
  };
};
export const topCustomers = seenIn(["list"], inItsMoney(largestOf));
