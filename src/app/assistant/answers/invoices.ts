// Invoices: those that are open or overdue, and those of a period, a customer or a work.

import { DUE } from "../../../core/assistant/questions/ahead.ts";
import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  countIn,
  extremeIn,
  isYesOrNo,
  rankIn,
} from "../../../core/assistant/questions/extreme.ts";
import { isNobody } from "../../../core/assistant/questions/intent/intents.ts";
import {
  asksForPace,
  isInPart,
  isOfLargestInvoice,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { cents, fmtMoney } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { isBilledWhole } from "../../../core/documents/actions/billing.ts";
import { type Doc, STATUS } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { type Surveyed, survey } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { result } from "../../../core/sites/result.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import { siteIn } from "../found/sites.ts";
import { bills } from "./bills.ts";
import {
  type Asked,
  customerOf,
  docLabel,
  grossOf,
  invoicesLink,
  limited,
  listed,
  netOf,
  nothing,
  ofCustomer,
  plabel,
  seenIn,
  siteName,
  sumText,
  whose,
  within,
  workIn,
  writtenIn,
} from "./common.ts";
import { pace } from "./pace.ts";
import {
  asksForOthers,
  asksForReminders,
  owed,
  owedIn,
  paymentRows,
  payments,
  paymentsOf,
  reminders,
} from "./payments.ts";
import { countsInvoices, revenue, topCustomers } from "./revenue.ts";

const SHOWN = 8;
const PAID_SHOWN = 3;

/** "Welche Abschlagsrechnungen sind offen?", "Schlussrechnung Seger" */
function partsIn({ text, dropped }: Asked) {
  const isPart = has(text, "deposit") && !dropped?.state;
  const isLast = has(text, "settled") && !dropped?.state;
  const isMeant = ({ partial, deductions }: Doc) =>
    (!isPart || Boolean(partial)) && (!isLast || Boolean(deductions?.length));
  return { w: isPart ? t("Abschlagsrechnung") : isLast ? t("Schlussrechnung") : "", isMeant };
}

const asksForDay = (text: string) => has(text, "when") && has(text, "deadline");

/** "Ist die letzte Rechnung von Faller bezahlt?" and "Wann ist sie fällig?" ask for that one, open or not. */
const asksForLast = ({ text, dropped }: Asked) =>
  !dropped &&
  (isYesOrNo(text) || asksForDay(text)) &&
  has(text, "invoice") &&
  extremeIn(text) === "newest";

export const openInvoices = seenIn(["list"], (asked) => {
  if (asksForLast(asked)) return invoices(asked);
  const { found, period, text } = asked;
  const { cust } = found;
  const asksForDue = has(text, "deadline") || isComing(asked) || isLeft(asked);
  const span = asksForDue ? period : writtenIn(asked);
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
  // What somebody never got isn't paid either.
  const isBilledThen = ({ doc }: Surveyed) => span !== null && within(span, doc.date);
  const hasNone =
    asksForDue ||
    (cust && !ofCustomer(survey(firm(), asked.today).revenue, asked).some(isBilledThen));
  if (open.length === 0 && span && hasNone) {
    const p = work.w ? `(${joined(", ", work.w, days)})` : days;
    return { say: t("Keine Rechnungen {p}.", { p }) + whose({ cust }), more: invoicesLink() };
  }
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
  // What is named by its work may be paid, and was so before a time to come.
  const { dropped } = asked;
  if (open.length === 0 && work.w)
    return invoices(dropped ? { ...asked, dropped: { ...dropped, period: null } } : asked);
  if (open.length === 0) {
    const c = custName(customerOf(cust));
    const say = cust
      ? t("{c} hat keine offenen Rechnungen.", { c })
      : t("Keine offenen Rechnungen.");
    // Who asks whether somebody has paid sees what he has paid. Beside a time there may be open ones.
    const isWhether = (cust || found.site) && has(text, "paid") && !p;
    const rows = isWhether ? paymentRows(paymentsOf(asked), PAID_SHOWN).rows : [];
    const paid = rows.map((row) => ({ ...row, sub: joined(" ", t("Bezahlt"), row.sub) }));
    if (paid.length > 0) return { say, rows: paid, more: invoicesLink() };
    return nothing(say, p, invoicesLink());
  }
  const s = sumText(open, "open");
  const one = "{n} offene Rechnung, zusammen {s}.";
  const many = "{n} offene Rechnungen, zusammen {s}.";
  const say =
    tn(open.length, one, many, { s }) + whose({ cust: asked.found.cust }) + (p && ` (${p})`);
  return owed(say, open, asked);
});

/** "Älter als zwei Monate" is told from the day of the invoice, not from when it was due. */
const AGE = anyWord`älter als, plus (?:vieu|vieil|ancien)\p{L}*, m[aeë] t[eë] vjet\p{L}*`;

/** "Was ist überfällig?" asks for the firm's own bills, too. */
const asksForAll = ({ text, found }: Asked) =>
  isNobody(found) &&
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
  const span = writtenIn(asked);
  const late = survey(firm(), asked.today).overdue;
  const sumFor = owedIn(late, asked);
  const invoices = ofCustomer(late, asked).filter(
    (one) =>
      limit.isMeant(sumFor(one), one.doc.dueDate) &&
      !(isForOthers && one.doc.reminders.length > 0) &&
      (!span || within(span, one.doc.date)),
  );
  const w = joined(", ", limit.w, isForOthers ? t("ohne Mahnung") : "", span ? plabel(span) : "");
  if (invoices.length === 0) return nothing(t("Keine überfälligen Rechnungen."), w, invoicesLink());
  const s = sumText(invoices, "open");
  const one = "{n} Rechnung ist überfällig, zusammen {s}.";
  const many = "{n} Rechnungen sind überfällig, zusammen {s}.";
  return owed(
    tn(invoices.length, one, many, { s }) + whose({ cust: asked.found.cust }) + (w && ` (${w})`),
    invoices,
    asked,
  );
});

/** "Wie viel Geld kommt diese Woche noch?" asks for what is due in it. */
const isLeft = ({ dropped, period, today, text }: Asked) =>
  ((dropped?.period ?? period)?.to ?? "") > today &&
  (has(text, "payin") || has(text, "money") || has(text, "paid")) &&
  hasAny(text, "still", "obliged", "coming");

/** Nothing is billed yet in a time to come: its invoices fall due. */
const isComing = ({ dropped, period, today }: Asked) =>
  ((dropped?.period ?? period)?.from ?? "") > today;

const SMALLEST = anyWord`kleinste\p{L}*, petite, vog[eë]l`;

/** Which of them come first, and how many are meant: "die letzten drei", "die größte". */
function choiceOf({ text, period, dropped }: Asked) {
  const extreme = extremeIn(text);
  const isNewest = has(text, "newest") || rankIn(text) === "newest";
  const isOne = isNewest && (has(text, "newest") || extreme !== null);
  // "Die erste Rechnung dieses Jahr", but "die älteste" is one that is still open.
  const isFirst = extreme === "oldest" && (period !== null || !has(text, "oldest"));
  const isLargest = isOfLargestInvoice(text) && !dropped;
  const isSeveral = isLargest && !extreme;
  const ofSeveral = (isNewest && !period) || isSeveral ? (countIn(text) ?? SHOWN) : undefined;
  const isSmallest = has(text, "least") || SMALLEST.test(text);
  const byDay = (a: Surveyed, b: Surveyed) =>
    compare(a.doc.date + a.doc.number, b.doc.date + b.doc.number);
  return {
    isRanked: isNewest || isFirst || isLargest,
    isOneOfAll: isOne || isFirst || isLargest,
    most: isOne || isFirst || (isLargest && !isSeveral) ? 1 : ofSeveral,
    inOrder: (a: Surveyed, b: Surveyed) => {
      if (isLargest) return (isSmallest ? -1 : 1) * (b.sums.gross - a.sums.gross);
      return isFirst ? byDay(a, b) : byDay(b, a);
    },
  };
}

/** Those of a period are what was billed in it. A customer's are told whether they are open or not. */
export const invoices: (asked: Asked) => Answer = seenIn(["list"], (asked) => {
  const { period, today, text, found } = asked;
  const work = workIn(asked, "rechnung");
  // "Anzahlung für die Wohnung 7"
  if (found.site && !work.w && !asked.isTheirs && has(text, "deposit"))
    return ofSite(found.site, asked, invoices);
  const limit = limited(asked);
  const parts = partsIn(asked);
  const choice = choiceOf(asked);
  const w = joined(", ", parts.w, work.w, limit.w);
  const isCancelled = CANCELLED.test(text) && !asked.dropped?.state;
  const isDraft = (isCancelled || has(text, "draft")) && !asked.dropped?.state;
  const state = isCancelled ? "storniert" : "entwurf";
  // "Welche über 5000 Euro ist die älteste?" asks for one that is still open.
  const isOfSum = limit.isOfSum && !hasAny(text, "open", "still", "oldest");
  const isOfSome = found.cust || found.site;
  const isPart = period || isOfSome || parts.w || work.w || isDraft || choice.isRanked || isOfSum;
  if (!period && !isOfSome && countsInvoices(text)) return topCustomers(asked);
  if (!asksForLast(asked) && (isComing(asked) || !isPart)) return openInvoices(asked);
  const all = isDraft ? inState(state, asked) : ofCustomer(survey(firm(), today).revenue, asked);
  const meant = all
    .filter(({ doc }) => work.isMeant(doc) && parts.isMeant(doc))
    .filter(({ doc }) => !period || within(period, doc.date))
    .filter(({ doc, sums }) => limit.isMeant(sums.gross, doc.dueDate))
    .sort(choice.inOrder)
    .slice(0, choice.most);
  // Revenue is told without taxes.
  const isRevenue = Boolean(period) && !w && !isDraft && !choice.isOneOfAll;
  const { rows, unseen } = listed(meant, SHOWN, (one) => invoiceRow(one, text, isRevenue));
  const more = invoicesLink();
  if (isRevenue) return { ...revenue(asked), rows, unseen, more };
  const ofState = isDraft ? tWord(STATUS[state].label) : "";
  const p = joined(", ", ofState, w, period ? plabel(period) : "");
  const who = whose({ cust: found.cust });
  if (meant.length === 0 && has(text, "settled") && !asked.dropped && isBilled(asked)) {
    const all = invoices({ ...asked, dropped: { period, state: true } });
    const none = t("Keine Schlussrechnung: Was bestellt war, ist schon ganz abgerechnet.");
    return { ...all, say: `${none} ${all.say}` };
  }
  if (meant.length === 0) {
    const none = t("Keine Rechnungen {p}.", { p: p && `(${p})` }).replace(" .", ".");
    return { say: none + who, more };
  }
  // "Ist die Rechnung für die Büroetage schon geschrieben?"
  const isSeen = canView("sites") && !period;
  const waiting = has(text, "already") && work.w && isSeen ? unbilled(work.w) : [];
  const s = sumText(meant, "gross");
  const o = isDraft ? fmtMoney(cents(0)) : sumText(meant, "open");
  const one = "{n} Rechnung über {s}, davon offen: {o}.";
  const many = "{n} Rechnungen über {s}, davon offen: {o}.";
  const say = tn(meant.length, one, many, { s, o }) + who;
  return { say: say + (p && ` (${p})`), rows: [...waiting, ...rows], unseen, more };
});

const invoiceRow = (
  { doc, sums, status }: Surveyed,
  text: string,
  isRevenue: boolean,
): AnswerRow => ({
  t: docLabel(doc),
  v: isRevenue ? netOf(doc, sums) : fmtMoney(sums.gross, doc.land),
  sub: joined(
    " · ",
    fmtDate(doc.date),
    doc.subject,
    asksForDay(text) && doc.dueDate ? t("fällig am {d}", { d: fmtDate(doc.dueDate) }) : "",
    tWord(STATUS[status].label),
    isRevenue ? grossOf(doc, sums) : "",
  ),
  href: `#/dokument/${doc.id}`,
  bad: status === "ueberfaellig",
});

/** "Haben wir für das Dachgeschoss schon eine Schlussrechnung?" What was ordered may be billed without one. */
function isBilled(asked: Asked): boolean {
  const { docs } = firm();
  const { cust } = asked.found;
  const work = workIn(asked, "angebot");
  if (!work.w && !cust) return false;
  const orders = docs.filter(
    (doc) =>
      doc.type === "angebot" &&
      doc.status === "angenommen" &&
      (!cust || doc.customerId === cust) &&
      work.isMeant(doc),
  );
  return orders.length > 0 && orders.every((order) => isBilledWhole(docs, order));
}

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

/** "Welche Rechnungen haben wir storniert?" */
const CANCELLED = anyWord`stornierte?n?, annulée?s?, anulu\p{L}*`;

/** What counts for no revenue. */
const inState = (wanted: "entwurf" | "storniert", { found: { cust } }: Asked): Surveyed[] =>
  firm()
    .docs.filter(
      ({ type, status, customerId }) =>
        type === "rechnung" && status === wanted && (!cust || customerId === cust),
    )
    .map((doc) => ({ doc, sums: totalsOf(doc), status: wanted, paidOn: "" }));

/** "Was haben wir Kiefer berechnet?" asks for his invoices. */
export function revenueOrInvoices(asked: Asked): Answer {
  const { w } = workIn(asked, "rechnung");
  const isOfWork = !asked.period && (asked.found.cust || w) && has(asked.text, "billed");
  return isOfWork || (asked.found.cust && w) ? invoices(asked) : revenue(asked);
}

/** "La salle de bains est payée ?" */
const IS_PAID = anyWord`(?:est|sont|a été|ont été) (?:\p{L}+ )?(?:payée?s?|réglée?s?)`;

/** "A jane pagu banjat?": where no invoice is called so, those of the site are meant, or it has none yet. */
function ofSite(id: string, asked: Asked, reply: (asked: Asked) => Answer): Answer {
  const name = siteName(byId(firm().sites, id));
  const isTheirs = ({ siteId }: Doc) => siteId === id;
  if (survey(firm(), asked.today).revenue.some(({ doc }) => isTheirs(doc))) {
    const answer = reply({ ...asked, isTheirs });
    return { ...answer, say: `${answer.say} (${name})` };
  }
  return {
    say: t("Keine Rechnungen {p}.", { p: `(${name})` }),
    rows: [{ t: name, v: t("noch nicht abgerechnet"), href: `#/baustellen/${id}` }],
    more: invoicesLink(),
  };
}

/** "Ist die Rechnung vom Dachgeschoss bezahlt?" asks for that invoice, whoever expects money for those that are due. */
export function paymentsOrInvoices(asked: Asked): Answer {
  const { text, found, isTheirs, period } = asked;
  if (asksForPace(text)) return pace(asked);
  const { w } = workIn(asked, "rechnung");
  const isOfNone = !w && !isTheirs && !found.cust && !asked.dropped && canView("list");
  const place = isOfNone ? siteIn(text, "contact", []) : null;
  if (place) return ofSite(place, asked, paymentsOrInvoices);
  // "Ist die Turnhalle bezahlt?"
  const asksWhether = !has(text, "count") && (isYesOrNo(text) || IS_PAID.test(text));
  const asksForInvoice = has(text, "invoice") || (asksWhether && !has(text, "deposit"));
  const isOwed = isTheirs && survey(firm(), asked.today).open.some(({ doc }) => isTheirs(doc));
  const isOfWork = asksForInvoice && !has(text, "when") && Boolean(w || isOwed);
  const isExpected = isComing(asked) && (asked.dropped || hasAny(text, "when", ...DUE));
  const isOpen = isExpected || isLeft(asked) || asksForLast(asked) || isOfWork;
  if (isOpen) return openInvoices(asked);
  const answer = payments(asked);
  // "Zahlungen nächste Woche": nobody has paid yet, but invoices fall due.
  const due = isComing(asked) ? openInvoices(asked) : null;
  if (due?.rows?.length) return { ...answer, also: due };
  // Who asks for the payments of a work that nobody has paid yet sees what is open.
  return w && !period && !answer.rows?.length ? openInvoices(asked) : answer;
}
