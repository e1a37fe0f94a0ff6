// What the firm has to pay itself, and what it has paid.

import { isOfEachYear } from "../../../core/assistant/questions/ahead.ts";
import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { extremeIn } from "../../../core/assistant/questions/extreme.ts";
import { areReceived, asksFromWhom } from "../../../core/assistant/questions/intent/phrases.ts";
import { essence } from "../../../core/assistant/questions/names.ts";
import { isPaidByUs } from "../../../core/assistant/questions/ours.ts";
import { anyStem, anyWord } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { cents } from "../../../core/base/money.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { type Bill, BOOK, CATS, PAY } from "../../../core/bills/bill.ts";
import { sums } from "../../../core/bills/list.ts";
import { bookState, totalsIn } from "../../../core/bills/state.ts";
import { amountOf } from "../../../core/deadlines/deadline.ts";
import { t, tn, tWord, tWordOf, withColon } from "../../base/i18n.ts";
import { canView, isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer } from "../answer.ts";
import { suppliersFor } from "../found/billers.ts";
import { otherPaper } from "../found/papers.ts";
import { HOW_MUCH } from "../found/suppliers.ts";
import {
  type Asked,
  isPast,
  limited,
  listed,
  plabel,
  seenIn,
  thisMonth,
  thisYear,
  within,
} from "./common.ts";
import { boughtForAll } from "./siteCosts.ts";

/**
 * Caps the rows of a list, not its figures: the counts and sums in the spoken text are taken from
 * the full set before it is cut.
 */
const SHOWN = 10;
/** Of a supplier to whom nothing is owed. */
const PAID_SHOWN = 3;

/**
 * Passes the question to answerTo, once for each supplier if several are named and once as it came
 * otherwise, then hangs the link to the bills on the result. Each copy made for a supplier has a
 * found that holds just that supplier, so the steps below treat it like a question about him
 * alone.
 */
export const bills = seenIn(["bills"], (asked) => {
  const { found, text } = asked;
  const isOther = hasAny(text, ...NOT_OF_SITES);
  // A question about material leaves for boughtForAll only if no supplier is named, no word of
  // NOT_OF_SITES occurs and the user may view sites and is an admin. With one of these missing it
  // is answered from the bills like the rest.
  if (has(text, "material") && !found.supplier && !isOther && canView("sites") && isAdmin())
    return boughtForAll(asked);
  // Names are looked up here only while none is found yet and the text doesn't speak of suppliers
  // in general, which largest and others answer. It takes at least two names to split the
  // question.
  const several = found.supplier || has(text, "supplier") ? [] : suppliersFor(text);
  const all =
    several.length > 1 ? several.map((supplier) => ({ ...asked, found: { supplier } })) : [asked];
  const more = { label: t("Eingangsrechnungen"), href: "#/eingang" };
  // Folds from the right, so that the first supplier's answer is on the outside: A, B and C become
  // A with also B, which has also C. The link is stripped from all but the last, so it stands
  // once. The list holds at least one entry, so reduceRight needs no start value, and a single
  // answer keeps its link.
  return all
    .map((one): Answer => ({ ...answerTo(one), more }))
    .reduceRight((also, { more: _, ...first }) => ({ ...first, also }));
});

/** What was bought for sites stands with them; bills tell nothing of what is material. */
const NOT_OF_SITES = [
  ...["invoice", "supplier", "open", "owes", "not", "must", "obliged", "credit", "best", "most"],
] as Concept[];

/**
 * The first test that fits gives the answer, so their order counts: a bill named outright comes
 * first, then the special questions, and only what is left is split into paid, open and nothing
 * owed. Moving a test up takes questions away from those below it.
 */
function answerTo(asked: Asked): Answer {
  const { text, found } = asked;
  const named = otherPaper(asked.typed);
  const bill = (firm().bills ?? []).find(({ id }) => id === named?.id);
  // The period is cleared because the bill is already fixed by its number or name; whose would
  // otherwise put the period behind it.
  if (bill) return tellOne(bill, { ...asked, period: null });
  if (has(text, "check")) return unchecked();
  // With a supplier named, the question goes on to the steps below, which narrow the bills to him;
  // received lists those of all suppliers.
  if (areReceived(text) && !found.supplier) return received(asked);
  const isRanked = hasAny(text, "best", "most");
  // "Bei wem haben wir am meisten eingekauft?"
  if (isRanked && !found.supplier && asksFromWhom(text)) return largest(asked);
  const first = firstOrLast(asked);
  if (first) return first;
  if (has(text, "credit")) return credited(asked);
  const isOfAll = has(text, "supplier") && !found.supplier;
  const isOwed = hasAny(text, "bills", "owes", ...OPEN);
  // Speaking of suppliers without a name leads to the ranking, unless debts are meant. If invoice
  // or a word of PAID occurs as well, it takes best or most to stay here, so that "which suppliers
  // have we paid" reaches paidOf.
  if (isOfAll && !isOwed && (isRanked || !hasAny(text, "invoice", ...PAID))) return largest(asked);
  const own = billsOf(found);
  // "Was haben wir bei Rheinfunk ausgegeben?" asks for all that he has billed, paid or not.
  const isLong = !asked.period || asked.period.key === "yearOf";
  // The word expenses is enough by itself, while spent and price mean the billed total only
  // together with a period. Without one they are left to the checks further down.
  const isOfSum = has(text, "expenses") || (asked.period && hasAny(text, "spent", "price"));
  // The word paid rules out the billed total, since payments are meant then, but a question about
  // each year goes to bought even so. A period shorter than a year is left to paidOf and openOf.
  const isSpent =
    isLong && found.supplier && (isOfEachYear(text) || (isOfSum && !has(text, "paid")));
  if ((has(text, "bought") || isSpent) && !hasAny(text, ...OPEN)) return bought(own, asked);
  // The word last is too vague alone and counts only beside invoice; newest needs no such help.
  const isLast = has(text, "newest") || (has(text, "last") && has(text, "invoice"));
  const isOfPayment = hasAny(text, "paid", "spent", "expenses");
  if (isLast && !asked.period && !isOwed && !isOfPayment) return newest(own, asked);
  // "Wie hoch war die Telefonrechnung im September?"
  const then = isPast(asked) ? asked.period : null;
  // Without a past period then is null and nothing passes the filter, so one stays undefined. The
  // single bill is told only if it is the sole one of that supplier in the span; with two or more,
  // the answer is a sum instead.
  const [one, ...others] = own.filter(({ date }) => then && within(then, date));
  const isOfOne = found.supplier && one && others.length === 0 && !hasAny(text, ...PAID);
  if (isOfOne && asksForPrice(text)) return tellOne(one, asked);
  const open = openOf(own, asked);
  // paidOf returns null if the question isn't about payments or if the open bills answer it
  // better, and only then do the open ones speak. withUndated is reached with at least one open
  // bill in hand.
  return (
    paidOf(own, open, asked) ??
    (open.length > 0 ? withUndated(owed(open, asked), own, asked) : nothingOwed(own, asked))
  );
}

/**
 * Both names go through essence, so two spellings that it reduces to the same text count as one
 * supplier. Without a supplier the whole book is returned, as a new array that callers may sort.
 */
const billsOf = ({ supplier: his }: Asked["found"]) =>
  (firm().bills ?? []).filter(({ supplier }) => !his || essence(supplier) === essence(his));

/** "Die letzte Lieferantenrechnung", "Unsere höchste Eingangsrechnung" */
function firstOrLast(asked: Asked): Answer | null {
  const { text, found, today } = asked;
  const isOne = (has(text, "invoice") || found.supplier) && !has(text, "bought");
  // Words of payment or debt end the search here, because the extreme would then be one among
  // payments or open amounts, which paid and owed rank themselves.
  const extreme = isOne && !asked.dropped && !hasAny(text, ...OPEN, ...PAID) && extremeIn(text);
  if (!extreme) return null;
  const isOfSum = extreme === "largest" || extreme === "smallest";
  // The largest and smallest are sought in this year if no period is given, the newest and oldest
  // in all years. The span goes into tellOne, so the answer names the year that was assumed.
  const span = asked.period ?? (isOfSum ? thisYear(today) : null);
  // Credit notes are left out, so none can come up as the smallest or the latest bill.
  const all = billsOf(found)
    .filter((bill) => !isCredit(bill) && (!span || within(span, bill.date)))
    .filter(({ gross, due }) => limited(asked).isMeant(gross, due))
    .sort((a, b) => (isOfSum ? a.gross - b.gross : compare(a.date, b.date)));
  // The order is ascending, so the end holds the largest or newest and the start the others: of
  // 100, 250 and 900, largest takes 900 and smallest 100. An empty list gives undefined, and
  // answerTo goes on to its next test.
  const one = all.at(extreme === "largest" || extreme === "newest" ? -1 : 0);
  return one ? tellOne(one, { ...asked, period: span }) : null;
}

/** "Was haben wir im Dezember bezahlt?", but not "Was müssen wir diese Woche zahlen?" */
function paidOf(own: readonly Bill[], open: readonly Bill[], asked: Asked): Answer | null {
  const { text, found, today } = asked;
  const isOurs = isPaidByUs(text);
  const asksForPaid = (hasAny(text, ...PAID) || isOurs) && !hasAny(text, ...OPEN);
  if (!asksForPaid) return null;
  // Expenses without a supplier mean this month unless told otherwise. If asked.dropped is set,
  // this default doesn't apply and all payments up to today count.
  const usual = has(text, "expenses") && !found.supplier ? thisMonth(today) : null;
  const period = asked.period ?? (asked.dropped ? null : usual);
  // A sort without a comparator orders as text, which fits dates written year first. With no
  // payment at all, first is undefined and ever stays null, so there is no span to fall back on.
  const first = own.flatMap(({ payments }) => payments.map(({ date }) => date)).sort()[0];
  const ever: Period | null = first ? { key: "days", from: first, to: today } : null;
  const span = period ?? ever;
  // "Was haben wir Rheinfunk bezahlt?", but "Haben wir Rheinfunk bezahlt?" asks for what is open.
  const isSpent = isOurs || (period && has(text, "spent"));
  const asksForSum = found.supplier && isSpent && hasAny(text, "count", "what", "when");
  // A span that begins after today can hold no money spent yet, so it is passed over and the open
  // bills get their turn.
  if (asksForSum && span && span.from <= today) {
    // What he still gets was spent, too.
    const [done, due] = [paid(own, span, asked), open.length > 0 ? owed(open, asked) : null];
    // The two answers are joined into one, paid first and open after it. Each list was cut by
    // itself, so there can be up to twice SHOWN rows, and the counts of unseen ones are added.
    return due
      ? {
          say: `${done.say} ${due.say}`,
          rows: [...(done.rows ?? []), ...(due.rows ?? [])],
          unseen: (done.unseen ?? 0) + (due.unseen ?? 0),
        }
      : done;
  }
  const isList = !found.supplier && ARE_PAID.test(text);
  if (!period && (asked.dropped || isList) && ever) return paid(own, ever, asked);
  const isHisOpen = found.supplier && open.length > 0;
  // Null sends the question back to the open bills: for a period that starts later than today, and
  // for a supplier who still gets money. A month that has begun is told even if it isn't over.
  return period && period.from <= today && !isHisOpen ? paid(own, period, asked) : null;
}

/** Whoever pays the bills of this week may pay those, too, that say no day. */
function withUndated(answer: Answer, own: readonly Bill[], asked: Asked): Answer {
  // A past period goes by the bill date, and a question about what falls due needs a day, so bills
  // without one have no place in either.
  if (!asked.period || isPast(asked) || fallsDue(asked)) return answer;
  // With the period set, openOf had dropped each bill without a due date, so no bill is counted
  // twice when these are added.
  const undated = openOf(own, { ...asked, period: null }).filter(({ due }) => !due);
  if (undated.length === 0) return answer;
  const { say, rows = [], unseen = 0 } = owed(undated, { ...asked, period: null });
  return {
    say: `${answer.say} ${withColon(t("Ohne Fälligkeitsdatum"))} ${say}`,
    rows: [...(answer.rows ?? []), ...rows],
    unseen: (answer.unseen ?? 0) + unseen,
  };
}

/** "Welche Lieferantenrechnungen sind bezahlt?", but "Sind sie alle bezahlt?" asks for the others. */
const ARE_PAID = anyWord`
  bezahlte, (?:welche|quelles|cilat)(?!\p{L}).*(?:bezahlt|payées|pagu\p{L}*),
  (?:factures|fatur\p{L}*)(?: \p{L}+){0,2} (?:payées|(?:e|t[eë]) paguara)`;
const PAID = ["paid", "spent", "expenses"] as const satisfies Concept[];
/**
 * Words that point to what is still to be paid. Since "not" is among them, "not paid" contains a
 * word of both lists; paidOf therefore gives way as soon as one of these occurs.
 */
const OPEN = ["open", "not", "obliged", "must", "deadline", "overdue"] as const satisfies Concept[];

/** "Die letzte Rechnung von Rheinfunk" */
function newest(own: readonly Bill[], asked: Asked): Answer {
  // If credit notes are all there is, no bill is left to tell and nothingOwed answers.
  const all = own.filter((bill) => !isCredit(bill));
  const last = all.toSorted((a, b) => compare(b.date, a.date))[0];
  return last ? tellOne(last, asked) : nothingOwed(own, asked);
}

function tellOne(bill: Bill, asked: Asked): Answer {
  // The same text serves as singular and plural because the count is fixed at 1.
  const one = "{n} Rechnung über {s}, davon offen: {o}.";
  const { open } = totalsIn(firm())(bill);
  // While something is open the row leaves out the day of payment, as a part payment would
  // otherwise read like a settled bill. The open rest stands in the spoken text.
  const isOpen = open > 0;
  return {
    say: tn(1, one, one, { s: amountOf(bill, bill.gross), o: amountOf(bill, open) }) + whose(asked),
    rows: [bill].map((bill) => ({
      ...{ t: nameOf(bill, asked), v: amountOf(bill, bill.gross), href: linkTo(bill) },
      sub: joined(" · ", kindOf(bill), fmtDate(bill.date), isOpen ? "" : paidOn(bill)),
    })),
  };
}

/**
 * The day is that of the last entry as stored, so the order of payments matters here.
 */
const paidOn = ({ payments }: Bill) =>
  payments.length > 0 ? joined(" ", t("Bezahlt"), fmtDate(payments.at(-1)?.date)) : "";

/** By what they have billed, less their credit notes. */
function largest(asked: Asked): Answer {
  const period = asked.period ?? thisYear(asked.today);
  const billed = (firm().bills ?? []).filter(({ date }) => within(period, date));
  // The currency is part of the key, so a supplier who bills in two currencies gets two rows and
  // amounts of different currencies are never added up.
  const all = [...Map.groupBy(billed, ({ supplier, cur }) => `${essence(supplier)} ${cur}`)];
  // The name and kind come from the first bill of each group, whatever the later ones say. The sum
  // is carried along for sorting and dropped by the last map.
  const rows = all
    .flatMap(([, own]) => {
      const [bill] = own;
      const sum = sums(firm(), own).get(bill?.cur ?? "")?.gross ?? cents(0);
      return bill ? [{ sum, t: bill.supplier, v: amountOf(bill, sum), sub: kindOf(bill) }] : [];
    })
    .sort((a, b) => b.sum - a.sum)
    .slice(0, SHOWN)
    .map(({ t, v, sub }) => ({ t, v, sub }));
  const p = plabel(period);
  if (rows.length === 0) return { say: t("Keine Rechnungen {p}.", { p }) };
  // The number is told only if asked for, and it counts all groups, not just those shown.
  const n = has(asked.text, "count") ? `${withColon(t("Lieferanten"))} ${all.length}. ` : "";
  return { say: n + t("Ihre größten Lieferanten {p} (brutto):", { p }), rows };
}

/** "Welche Rechnungen haben wir diese Woche bekommen?" */
function received({ period, today }: Asked): Answer {
  // Goes by the date of the bill, not by when it is due, and takes this month if no period is
  // given.
  const span = period ?? thisMonth(today);
  const own = (firm().bills ?? [])
    .filter(({ date }) => within(span, date))
    .sort((a, b) => compare(b.date, a.date));
  return {
    say: `${withColon(`${t("Eingangsrechnungen")} ${plabel(span)}`)} ${own.length}`,
    ...listed(own, SHOWN, (bill) => ({
      t: joined(" ", bill.supplier, bill.number),
      v: amountOf(bill, bill.gross),
      sub: joined(
        " · ",
        bill.kind === "gutschrift" ? t("Gutschrift") : "",
        kindOf(bill),
        fmtDate(bill.date),
      ),
      href: linkTo(bill),
    })),
  };
}

const isCredit = ({ kind }: Bill) => kind === "gutschrift";

/** What was bought, and what was sent back of it. */
function bought(all: readonly Bill[], asked: Asked): Answer {
  const { found, period, text, today, dropped } = asked;
  // "Der letzte Einkauf", "Unsere größten Einkäufe"
  const isLast = !period && (has(text, "last") || has(text, "newest"));
  const isRanked = has(text, "best") || has(text, "most");
  // A supplier, a dropped period or a wish for the last purchase opens the search to all dates.
  // Otherwise this month is assumed.
  const span = period ?? (found.supplier || dropped || isLast ? null : thisMonth(today));
  const inTime = all
    .filter(({ date }) => !span || within(span, date))
    .sort((a, b) => (isRanked ? b.gross - a.gross : compare(b.date, a.date)));
  // For the last purchase credit notes are skipped before the cut to one, or something sent back
  // could be told as bought.
  const own = isLast ? inTime.filter((bill) => !isCredit(bill)).slice(0, 1) : inTime;
  const p = span ? plabel(span) : "";
  const of = found.supplier ? ` (${found.supplier})` : "";
  // Without a span p is empty and the sentence would end in "Rechnungen ."; the replace takes out
  // that blank.
  if (own.length === 0) return { say: t("Keine Rechnungen {p}.", { p }).replace(" .", ".") + of };
  // Gives one sentence per currency, each with its own gross and open amount.
  const totals = [...sums(firm(), own)].map(([cur, { gross, open }]) =>
    t("{s} brutto, davon offen: {o}.", { s: amountOf({ cur }, gross), o: amountOf({ cur }, open) }),
  );
  return {
    say: `${withColon(joined(" ", t("Eingangsrechnungen"), p))} ${totals.join(" ")}${of}`,
    ...listed(own, SHOWN, (bill) => {
      // A credit note stands in the list with its gross negated: one of 80 shows as -80.
      const isBack = isCredit(bill);
      const name = found.supplier ? "" : bill.supplier;
      return {
        t: bill.subject || joined(" ", t(isBack ? "Gutschrift" : "Rechnung"), bill.number),
        v: amountOf(bill, cents(isBack ? -bill.gross : bill.gross)),
        sub: joined(" · ", name, isBack ? t("Gutschrift") : kindOf(bill), fmtDate(bill.date)),
        href: linkTo(bill),
      };
    }),
  };
}

/** "Haben wir eine Gutschrift bekommen?" */
function credited(asked: Asked): Answer {
  const { found, period } = asked;
  // No month is assumed here: without a period the credit notes of all years count.
  const own = (firm().bills ?? [])
    .filter((bill) => isCredit(bill) && (!period || within(period, bill.date)))
    .filter(({ gross, due }) => limited(asked).isMeant(gross, due))
    .filter(({ supplier }) => !found.supplier || essence(supplier) === essence(found.supplier))
    .sort((a, b) => compare(b.date, a.date));
  return {
    say: `${withColon(t("Gutschriften von Lieferanten"))} ${own.length}${whose(asked)}`,
    ...listed(own, SHOWN, (bill) => ({
      t: joined(" ", bill.supplier, bill.number),
      v: t("{s} brutto", { s: amountOf(bill, bill.gross) }),
      sub: joined(" · ", bill.subject, fmtDate(bill.date)),
      href: linkTo(bill),
    })),
  };
}

/**
 * Takes no question, so a supplier or a period in the text doesn't narrow the list.
 */
function unchecked(): Answer {
  const waits = (bill: Bill) => bill.review || ["pruefen", "verbuchen"].includes(bookState(bill));
  const bills = (firm().bills ?? []).filter(waits);
  if (bills.length === 0)
    return { say: t("Keine Eingangsrechnung ist zu prüfen oder zu verbuchen.") };
  const one = "{n} Eingangsrechnung zu prüfen oder zu verbuchen";
  const many = "{n} Eingangsrechnungen zu prüfen oder zu verbuchen";
  // The review label goes before the book state, so a bill to which both apply shows the former.
  return {
    say: withColon(tn(bills.length, one, many)),
    ...listed(bills, SHOWN, (bill) => ({
      t: joined(" ", bill.supplier, bill.number),
      v: amountOf(bill, bill.gross),
      sub: tWord(bill.review ? PAY.pruefung.label : BOOK[bookState(bill)].label),
      href: linkTo(bill),
    })),
  };
}

/** "Welche Lieferantenrechnungen sind schon lange offen?" */
const asksForLate = (text: string) => hasAny(text, "overdue", "aged");

/** The first that is due comes first. */
function openOf(own: readonly Bill[], asked: Asked): Bill[] {
  const { period, today, text } = asked;
  const totalsOf = totalsIn(firm());
  // Say today is the 12th and the week runs from the 10th to the 16th. A bill due on the 3rd is
  // among those we must pay this week, but not among those that fall due in it. One due on the
  // 14th is in both.
  const isDue = fallsDue(asked);
  // "Die Miete vom Dezember", but "Was ist diese Woche zu zahlen?": what is late, too.
  const isMeant = ({ date, due }: Bill) =>
    !period ||
    (isPast(asked) && !isDue
      ? within(period, date)
      : due && ((!isDue && due < today) || within(period, due)));
  // A limit on the amount is held against the open rest, not the gross. Bills without a due date
  // can't be late, so a question about late ones drops them; otherwise "9999" sorts them behind
  // all dated ones.
  return own
    .filter((bill) => totalsOf(bill).open > 0 && isMeant(bill))
    .filter((bill) => limited(asked).isMeant(totalsOf(bill).open, bill.due))
    .filter(({ due }) => !asksForLate(text) || (due && due < today))
    .sort((a, b) => compare(a.due || "9999", b.due || "9999"));
}

/** "Was müssen wir diese Woche zahlen?" asks for what is late, too, "Was wird diese Woche fällig?" doesn't. */
const fallsDue = ({ text, period }: Asked) =>
  period !== null && FALLS_DUE.test(text) && !asksForLate(text) && !has(text, "must");
const FALLS_DUE = anyStem`
  fällig, faellig, échéance, echeance, échoi, échu, echoi, à échoir, skado, afat`;

function owed(open: readonly Bill[], asked: Asked): Answer {
  const totalsOf = totalsIn(firm());
  // "Wem schulden wir am meisten?"
  const isRanked = has(asked.text, "best") || has(asked.text, "most");
  // Sorts a copy, so the caller's list keeps its order by due date.
  const sorted = isRanked ? open.toSorted((a, b) => totalsOf(b).open - totalsOf(a).open) : open;
  // Each currency keeps its own amount, joined by a plus sign, because there is no common sum.
  const s = joined(
    " + ",
    ...[...sums(firm(), open)].map(([cur, { open }]) => amountOf({ cur }, open)),
  );
  const say = asksForLate(asked.text)
    ? tn(
        open.length,
        "{n} Rechnung ist überfällig, zusammen {s}.",
        "{n} Rechnungen sind überfällig, zusammen {s}.",
        { s },
      )
    : tn(
        open.length,
        "{n} offene Rechnung, zusammen {s}.",
        "{n} offene Rechnungen, zusammen {s}.",
        { s },
      );
  // An empty due date would compare as earlier than today, so bad asks first whether there is one.
  // The gross is added only where the rest is smaller, after a part payment for instance.
  return {
    say: say + whose(asked),
    ...listed(sorted, SHOWN, (bill) => ({
      t: nameOf(bill, asked),
      v: amountOf(bill, totalsOf(bill).open),
      sub: joined(
        " · ",
        kindOf(bill),
        bill.due && t("fällig am {d}", { d: fmtDate(bill.due) }),
        // "Was kostet uns das Telefon?" asks for no rest.
        totalsOf(bill).open < bill.gross ? t("{s} brutto", { s: amountOf(bill, bill.gross) }) : "",
        totalsOf(bill).credit > 0
          ? joined(" ", t("Gutschrift"), amountOf(bill, totalsOf(bill).credit))
          : "",
      ),
      href: linkTo(bill),
      bad: Boolean(bill.due) && bill.due < asked.today,
    })),
  };
}

/**
 * A word of OPEN turns "how much" into a question about debts, so it is no longer one about the
 * price.
 */
const asksForPrice = (text: string) =>
  (hasAny(text, "count", "what", "price") || HOW_MUCH.test(text)) && !hasAny(text, ...OPEN);

function nothingOwed(own: readonly Bill[], asked: Asked): Answer {
  const { period, found } = asked;
  const { supplier } = found;
  const none = asksForLate(asked.text)
    ? t("Keine überfälligen Rechnungen.")
    : t("Keine offenen Rechnungen.");
  // Without a supplier the cut is at 0, so no rows are listed and latest below is undefined.
  const last = own
    .filter(({ date }) => !period || within(period, date))
    .sort((a, b) => compare(b.date, a.date))
    .slice(0, supplier ? PAID_SHOWN : 0);
  const rows = last.map((bill) => {
    const sub = joined(" · ", kindOf(bill), paidOn(bill));
    return { t: nameOf(bill, asked), v: amountOf(bill, bill.gross), sub, href: linkTo(bill) };
  });
  // "Was zahlen wir Miete?"
  const [latest] = last;
  // Asked for a price, the answer is the gross of the latest bill: if the last rent was 1200 and
  // is paid, it says 1200 rather than that nothing is open.
  if (latest && asksForPrice(asked.text) && !period) {
    const name = joined(" · ", latest.supplier, kindOf(latest), fmtDate(latest.date));
    return { say: `${withColon(name)} ${amountOf(latest, latest.gross)}`, rows };
  }
  return { say: none + whose(asked), rows };
}

function paid(own: readonly Bill[], period: Period, asked: Asked): Answer {
  // "Welche Ausgaben waren im September am höchsten?"
  const isRanked = has(asked.text, "best") || has(asked.text, "most");
  // Each payment becomes an entry of its own and goes by its own day: a bill of November paid in
  // two parts in December gives two entries for December and none for November.
  const payments = own
    .flatMap((bill) => bill.payments.map((payment) => ({ bill, ...payment })))
    .filter(({ date }) => within(period, date))
    .sort((a, b) => (isRanked ? b.amount - a.amount : compare(b.date, a.date)));
  const { supplier } = asked.found;
  const p = plabel(period);
  const of = supplier ? ` (${supplier})` : "";
  if (payments.length === 0) {
    // "Was kostet uns die Miete im Monat?"
    const isOver = period.to < asked.today;
    // If the period isn't over yet and nobody said paid, a missing payment says little about the
    // cost, so with nothing open either, the supplier's latest bills in that period are told
    // instead.
    const isOfCost = supplier && !isOver && !has(asked.text, "paid");
    return isOfCost && openOf(own, asked).length === 0
      ? nothingOwed(own, asked)
      : { say: t("Keine Zahlungen {p}.", { p }) + of };
  }
  // A payment is counted in the currency of its bill.
  const byCurrency = Map.groupBy(payments, ({ bill }) => bill.cur);
  const sumOf = (list: typeof payments) => cents(list.reduce((sum, { amount }) => sum + amount, 0));
  const s = joined(" + ", ...[...byCurrency].map(([cur, list]) => amountOf({ cur }, sumOf(list))));
  const one = "Bezahlt {p}: {n} Zahlung, zusammen {s}.";
  const many = "Bezahlt {p}: {n} Zahlungen, zusammen {s}.";
  // The number told is that of payments, which can exceed that of bills.
  return {
    say: tn(payments.length, one, many, { p, s }) + of,
    ...listed(payments, SHOWN, ({ bill, amount, date }) => ({
      t: nameOf(bill, asked),
      v: amountOf(bill, amount),
      sub: joined(" · ", kindOf(bill), fmtDate(date)),
      href: linkTo(bill),
    })),
  };
}

/** The supplier stands there already when he is asked for. */
const nameOf = ({ supplier, number }: Bill, { found }: Asked) =>
  joined(" ", found.supplier ? t("Rechnung") : supplier, number);

const linkTo = ({ id }: Bill) => `#/eingang/${id}`;

const kindOf = ({ cat }: Bill) => tWordOf(CATS, cat);

/**
 * Names in brackets what the figures were narrowed to, so that an assumed or understood limit is
 * visible. With no such limit it returns an empty string, without the leading blank, and can be
 * appended to a sentence as it is.
 */
function whose(asked: Asked): string {
  const { found, period } = asked;
  const days = period ? plabel(period) : "";
  // The word for due marks that the period was held against due dates rather than bill dates.
  const due = fallsDue(asked) ? t("fällig {p}", { p: days }) : days;
  const p = joined(", ", found.supplier ?? "", limited(asked).w, due);
  return p && ` (${p})`;
}
