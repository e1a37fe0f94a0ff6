// Offers: what is open, who has not answered, how many are accepted.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  countIn,
  type Extreme,
  extremeIn,
  isYesOrNo,
  rankIn,
} from "../../../core/assistant/questions/extreme.ts";
import { hasNoInvoice } from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import { addDays, fmtDate, type ISODate, toISO } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { status } from "../../../core/data/index.ts";
import { wholeInvoiceOf } from "../../../core/documents/actions/billing.ts";
import {
  type Doc,
  type DocStatus,
  type HistoryEntry,
  STATUS,
} from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { followUps } from "../../../core/overview/followUps.ts";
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
  grossOf,
  isOfTime,
  limited,
  listed,
  nameOn,
  netOf,
  nothing,
  opening,
  plabel,
  seenIn,
  sumText,
  thisYear,
  whose,
  within,
  workIn,
  writtenIn,
} from "./common.ts";

/**
 * The limit handed to listed for rows. Counts and sums in the answers are taken from the whole
 * filtered array, so they don't shrink with it.
 */
const SHOWN = 8;

/**
 * A function and not a constant, so that t runs anew for each answer and not once when the module
 * loads.
 */
const ALL = () => ({ label: t("Alle Angebote"), href: "#/angebote" });

/**
 * A test given in isTheirs takes the place of the one for the customer; the two are not combined.
 * With neither of them each document passes, so callers filter by type and status themselves.
 */
const isMeant = (doc: Doc, { found: { cust }, isTheirs }: Asked) =>
  isTheirs ? isTheirs(doc) : !cust || doc.customerId === cust;

/** What became of those that are asked for. */
const STATES = [
  ["draft", "entwurf"],
  ["expired", "abgelaufen"],
  ["refused", "abgelehnt"],
  ["accepted", "angenommen"],
] as const satisfies [Concept, DocStatus][];

/**
 * The order of STATES decides where a text holds several of these words: with both "draft" and
 * "accepted" it gives "entwurf". With none of them it is undefined, which callers read as no wish
 * for a state.
 */
const stateIn = (text: string) => STATES.find(([concept]) => has(text, concept))?.[1];

/** When the customer said yes or no; older offers have no more than their own date. */
function decidedOn({ history, status, date }: Doc): ISODate {
  // An entry for a status change counts only if it led to the status the offer has now, so a
  // change that was later undone by another doesn't set the day.
  const isAnswer = ({ ev, info }: HistoryEntry) =>
    /^online-(?:accept|decline)$/.test(ev) || (ev === "status" && info === status);
  // The last match is taken: an offer that was refused and then accepted gets the day of the later
  // entry, as long as history runs from old to new.
  const answer = history.findLast(isAnswer);
  return answer ? toISO(new Date(answer.at)) : date;
}

/** Those that were written in a period or for a customer, whatever became of them. */
function offersOf(asked: Asked, wanted?: DocStatus, isAny = asked.dropped !== undefined): Answer {
  // A caller that leaves out isAny gets drafts as soon as asked.dropped is set, even to an empty
  // object. Passing true or false overrides that default.
  const withDrafts = isAny || wanted === "entwurf";
  const { period, found, today } = asked;
  const customer = custName(customerOf(found.cust));
  const limit = limited(asked);
  // For these two states the period is held against the day of the decision. An offer dated 28
  // March and accepted on 3 April is found under "angenommen" for April, not for March. With no
  // wanted state its own date counts, even if it was decided.
  const isDecided = wanted === "angenommen" || wanted === "abgelehnt";
  // The state is worked out by status for today and not read from doc.status. The cut by countIn
  // has to come last: written has already sorted, so the first three that pass are the three asked
  // for. Without a number in the text, slice gets undefined as its end and keeps all.
  const offers = written(asked, withDrafts)
    .filter(
      ({ doc, sums }) =>
        (!period || within(period, isDecided ? decidedOn(doc) : doc.date)) &&
        limit.isMeant(sums.net, doc.date) &&
        (!wanted || status(doc, today, sums) === wanted),
    )
    // "Die letzten drei Angebote"
    .slice(0, countIn(asked.text));
  const s = sumText(offers, "net");
  const { w } = workIn(asked, "angebot");
  const state = wanted ? tWord(STATUS[wanted].label) : "";
  const p = joined(" · ", state, period ? opening(plabel(period)) : "", customer, w, limit.w);
  const one = "{p}: {n} Angebot über {s} netto.";
  const many = "{p}: {n} Angebote über {s} netto.";
  return {
    // Of all there is nothing to say before the colon.
    say: tn(offers.length, one, many, { p, s }).replace(/^\s*:\s*/, ""),
    ...fates(offers, asked),
    more: ALL(),
  };
}

/** Newest first, or the largest where it is asked for. */
function written(asked: Asked, withDrafts = false) {
  // Work and customer are tested here, so the functions that start from written add only period,
  // sum and state.
  const work = workIn(asked, "angebot");
  // filter makes a new array, which matters because sort works in place: the order of the firm's
  // own docs stays as it is.
  return firm()
    .docs.filter(
      (doc) =>
        doc.type === "angebot" &&
        (withDrafts || doc.status !== "entwurf") &&
        isMeant(doc, asked) &&
        work.isMeant(doc),
    )
    .map((doc) => ({ doc, sums: totalsOf(doc) }))
    .sort(order(asked));
}

type Look = Pick<Surveyed, "doc" | "sums">;
/**
 * Date and number are joined to one text. ISO dates have the same length, so the day decides first
 * and the number only between offers of one day. Sums are compared net, as they are shown.
 */
const ORDER: Readonly<Record<Extreme, (a: Look, b: Look) => number>> = {
  newest: (a, b) => compare(b.doc.date + b.doc.number, a.doc.date + a.doc.number),
  oldest: (a, b) => compare(a.doc.date + a.doc.number, b.doc.date + b.doc.number),
  largest: (a, b) => b.sums.net - a.sums.net,
  smallest: (a, b) => a.sums.net - b.sums.net,
};
/**
 * A rank found by rankIn comes before single words, and "oldest" before "best", which stands for
 * the largest sum. Without any such word the newest come first.
 */
const order = ({ text }: Asked) =>
  // "Welches ist am längsten offen?"
  ORDER[
    rankIn(text) ?? (has(text, "oldest") ? "oldest" : has(text, "best") ? "largest" : "newest")
  ];
/**
 * An offer without an end is treated as "9999", which sorts behind any real date such as
 * "2025-06-30", so it comes last and not first as an empty text would.
 */
const byEnd = (a: Look, b: Look) => compare(a.doc.validUntil || "9999", b.doc.validUntil || "9999");

/** What became of them. */
const fates = (offers: ReturnType<typeof written>, { today, text }: Asked) =>
  listed(offers, SHOWN, ({ doc, sums }) => ({
    t: docLabel(doc),
    v: netOf(doc, sums),
    sub: joined(
      " · ",
      tWord(STATUS[status(doc, today, sums)].label),
      // "Bis wann gilt das Angebot für Kiefer?"
      doc.validUntil && (asksForEnd(text) || has(text, "valid"))
        ? t("gültig bis {d}", { d: fmtDate(doc.validUntil) })
        : fmtDate(doc.date),
      grossOf(doc, sums),
    ),
    href: `#/dokument/${doc.id}`,
  }));

/**
 * "runs" and "off" must both be there, since either word alone may mean something else.
 */
const asksForEnd = (text: string) =>
  has(text, "deadline") || (has(text, "runs") && has(text, "off"));

/** "Welche Angebote haben wir Faller geschickt?" asks for all of them, whatever became of them. */
function asksForGiven({ text, period }: Asked): boolean {
  // A rank beside a period is not enough to count as asking for what was sent; then one of the
  // words in the next line is needed.
  const isLast = rankIn(text) !== null && !period;
  const isGiven = isLast || hasAny(text, "sent", "made", "offered", "best");
  // Any of these words turns the question back to offers still running, even if it also says
  // "sent".
  const isOther = hasAny(text, "open", "not", "waiting", "still");
  return isGiven && !isOther && !asksForEnd(text);
}

/**
 * These are keys for t. The satisfies clause makes the build fail if an Extreme has no heading or
 * a heading is no known key.
 */
const ONE = {
  newest: "Neuestes Angebot",
  oldest: "Ältestes Angebot",
  largest: "Größtes Angebot",
  smallest: "Kleinstes Angebot",
} as const satisfies Record<Extreme, TextKey>;

/**
 * Matches "last" right beside the word for an offer. oneOf needs it to tell a question for the end
 * of one offer from one for the offer that ends last.
 */
const LAST_ONE = anyWord`
  letzte[sn]? (?:angebot|offerte), derni[eè]re? (?:devis|offre), ofert[eë]?[an]? e fundit`;

/** "Wie hoch war das letzte Angebot für Kiefer?": that one, whatever became of it. */
function oneOf(asked: Asked): Answer | null {
  // Null means that no single offer is asked for or found, and the caller goes on to its lists.
  const { text, today, period } = asked;
  // "Welches läuft zuletzt ab?", but "Wann läuft das letzte ab?"
  const isOfEnd = asksForEnd(text) && !LAST_ONE.test(text);
  // After words were dropped, in a comparison, or where offers are to be ordered by their end, a
  // superlative doesn't pick a single offer.
  const extreme = asked.dropped || asked.isCompared || isOfEnd ? null : extremeIn(text);
  if (!extreme) return null;
  // In a yes-or-no question the state is what is to be found out, not a filter. "Is the last offer
  // accepted?" must take the last offer and tell its state; filtering by "accepted" would pass
  // over a newer one that was refused.
  const state = isYesOrNo(text)
    ? undefined
    : (stateIn(text) ?? (has(text, "open") ? "offen" : undefined));
  const limit = limited(asked);
  // Drafts are let in here and sorted out below. The second sort is needed because written orders
  // by rankIn and single words, which may differ from what extremeIn found.
  const all = written(asked, true)
    .filter(
      ({ doc, sums }) =>
        (!period || within(period, doc.date)) &&
        limit.isMeant(sums.net, doc.date) &&
        (!state || status(doc, today, sums) === state),
    )
    .sort(ORDER[extreme]);
  const isDraft = ({ doc }: Look) => doc.status === "entwurf";
  // The first that is no draft is taken, unless drafts are asked for; if there are only drafts,
  // the first of them. Sorted newest first as draft B, draft A, offer 5, this gives offer 5, and
  // the slice before it holds B and A. All that find passed over are drafts, so nothing else can
  // get into that slice.
  const first = all.find((one) => state === "entwurf" || !isDraft(one)) ?? all[0];
  if (!first) return null;
  // One that is being written is no offer yet, but newer.
  const drafts = extreme === "newest" ? all.slice(0, all.indexOf(first)) : [];
  const { w } = workIn(asked, "angebot");
  const p = joined(", ", w, limit.w, period ? plabel(period) : "");
  // The offer itself is told first although the drafts are newer. Customer and filters are named
  // only with it, so they aren't repeated for each draft.
  const told = [first, ...drafts].map((one) => {
    const { doc, sums } = one;
    const who = one === first ? whose({ cust: asked.found.cust }) + (p && ` (${p})`) : "";
    const state = tWord(STATUS[status(doc, today, sums)].label);
    // A draft goes by its state instead of the heading, and so its state is left blank in the list
    // of details below.
    const name = isDraft(one) ? state : t(ONE[extreme]);
    const asksForDay = asksForEnd(text) || has(text, "valid");
    const end =
      asksForDay && doc.validUntil ? t("gültig bis {d}", { d: fmtDate(doc.validUntil) }) : "";
    const what = [netOf(doc, sums), fmtDate(doc.date), isDraft(one) ? "" : state, end];
    return `${withColon(name + who)} ${joined(", ", ...what)}`;
  });
  return { say: told.join(" · "), ...fates([first, ...drafts], asked), more: ALL() };
}

/** "Welcher Kunde hat die meisten Angebote bekommen?" */
const ranksCustomers = ({ text, found }: Asked) =>
  !found.cust &&
  (has(text, "customer") || has(text, "whom") || has(text, "person")) &&
  hasAny(text, "best", "most", "least");

/**
 * Only customers with at least one offer in the span form a group, so "least" names those with the
 * fewest and never one with none.
 */
function byCustomer(asked: Asked): Answer {
  const span = asked.period ?? thisYear(asked.today);
  const sign = has(asked.text, "least") ? 1 : -1;
  const sent = written(asked).filter(({ doc }) => within(span, doc.date));
  // Sorted by number of offers, and by net sum where the numbers are equal. With sign -1,
  // customers with 3 and 1 offers give -1 * (3 - 1) = -2, so the one with 3 comes first; with sign
  // 1 the order is reversed, for the sums as well.
  const all = [...Map.groupBy(sent, ({ doc }) => buyerOf(doc))]
    .map(([id, own]) => ({ id, own, sum: sumOf(own, "net") }))
    .sort((a, b) => sign * (a.own.length - b.own.length || a.sum - b.sum));
  const count = (n: number) => tn(n, "{n} Angebot", "{n} Angebote");
  const [first] = all;
  // All that share the first place are named: with 3, 3 and 1 offers, two names. Without any group
  // first is undefined, the names stay empty and the sentence shows a dash.
  const most = all.filter(({ own }) => own.length === first?.own.length);
  const names = most.map(({ own }) => (own[0] ? nameOn(own[0].doc) : "")).join(", ");
  return {
    say: `${withColon(opening(plabel(span)))} ${first ? `${names} (${count(first.own.length)})` : "–"}`,
    ...listed(all, SHOWN, ({ id, own }) => ({
      t: own[0] ? nameOn(own[0].doc) : "",
      v: count(own.length),
      sub: t("{s} netto", { s: sumText(own, "net") }),
      href: customerOf(id) ? `#/kunden/${id}` : "#/angebote",
    })),
    more: ALL(),
  };
}

/** "Welche Aufträge haben wir noch nicht abgerechnet?": what was accepted and has no invoice, or only for a part. */
function unbilled(asked: Asked): Answer {
  const { period } = asked;
  const limit = limited(asked);
  // An offer with invoices for parts stays in the list until wholeInvoiceOf finds one for the
  // whole. The period is held against the date of the offer here, not the day it was accepted as
  // in offersOf.
  const offers = written(asked).filter(
    ({ doc, sums }) =>
      doc.status === "angenommen" &&
      !wholeInvoiceOf(firm().docs, doc) &&
      (!period || within(period, doc.date)) &&
      limit.isMeant(sums.net, doc.date),
  );
  const s = sumText(offers, "net");
  const state = `${tWord(STATUS.angenommen.label)}, ${t("noch nicht abgerechnet")}`;
  const customer = custName(customerOf(asked.found.cust));
  const p = joined(" · ", state, period ? plabel(period) : "", customer, limit.w);
  const one = "{p}: {n} Angebot über {s} netto.";
  const many = "{p}: {n} Angebote über {s} netto.";
  return { say: tn(offers.length, one, many, { p, s }), ...fates(offers, asked), more: ALL() };
}

/**
 * The branches run from the special to the general, and the first that fits answers: not billed, a
 * single offer, a ranking of customers, all that were sent, those of a state or time, and last the
 * open ones. Moving one changes which questions reach those behind it.
 */
export const offersOpen = seenIn(["list"], (asked) => {
  const isUnbilled = has(asked.text, "unbilled") || hasNoInvoice(asked.text);
  if (isUnbilled && !asked.dropped) return unbilled(asked);
  const single = oneOf(asked);
  if (single) return single;
  if (ranksCustomers(asked)) return byCustomer(asked);
  // Here isAny takes its default, which is true because dropped is set, so drafts are listed too.
  if (asked.dropped?.state) return offersOf(asked);
  const state = stateIn(asked.text);
  // Only without a word for a state: "Which of the offers sent were refused?" must not end up as a
  // list of all that were sent.
  if (!state && !asked.dropped && asksForGiven(asked)) {
    const isNamed = asked.found.cust || workIn(asked, "angebot").w;
    // With a customer or a work the offers of all times are told, as they are few enough to be
    // meant together; without either, the list is held to this year.
    const period = asked.period ?? (isNamed ? null : thisYear(asked.today));
    // "Haben wir ihm das Angebot schon geschickt?" is answered by a draft, too.
    const isSent = hasAny(asked.text, "which", "what", "count", "when", "best");
    const isDraft = Boolean(isNamed) && !isSent && !rankIn(asked.text);
    return offersOf({ ...asked, period }, undefined, isDraft);
  }
  // Drafts and expired offers are not looked for among the open ones below, so these two states
  // lead to offersOf even without a period.
  const isListed = state === "entwurf" || state === "abgelaufen";
  const isRunning = hasAny(asked.text, "waiting", "still", "valid");
  // A limit on the sum alone asks for offers whatever became of them, but beside "waiting",
  // "still" or "valid" only the running ones are meant.
  const isOfSum = limited(asked).isOfSum && !isRunning;
  const isWritten = asked.period || asked.dropped || isOfSum;
  // "Welche von diesem Monat sind noch nicht angenommen?"
  const isUndecided = !asked.dropped && has(asked.text, "rate") && has(asked.text, "not");
  const isOpen = isUndecided || has(asked.text, "open") || has(asked.text, "waiting");
  // A period alone, as in "offers in May", gives all that were written in it. Once the question
  // says open, waiting or not accepted, or asks for the end, it goes on to the open offers.
  if (isListed || (isWritten && !isOpen && !asksForEnd(asked.text)))
    return offersOf(asked, isListed ? state : undefined);
  const { today, found, text } = asked;
  const runsOff = asksForEnd(text);
  // For an end or a missing decision the period is taken as it was asked; otherwise sentIn decides
  // whether it is about the day of writing.
  const period = runsOff || isUndecided ? asked.period : sentIn(asked);
  const work = workIn(asked, "angebot");
  const limit = limited(asked);
  // "Which run out in June?" holds June against validUntil, all other questions against the date
  // of the offer.
  const offers = survey(firm(), today).openOffers.filter(
    ({ doc, sums }) =>
      limit.isMeant(sums.net, doc.date) &&
      isMeant(doc, asked) &&
      work.isMeant(doc) &&
      (!period || within(period, runsOff ? doc.validUntil : doc.date)),
  );
  const p = joined(", ", work.w, limit.w, period ? plabel(period) : "");
  if (offers.length === 0) {
    const isNamed = found.cust || found.site || work.w;
    // "Le devis de Mme Seger est à combien ?" asks for it, whatever became of it.
    const isOfOpen = hasAny(text, "open", "waiting");
    // The check for a written offer keeps this from answering with a count of zero: if there is
    // none at all, the plain "no open offers" is told. A period or the word "open" also rules out
    // this way, since then the lack of open ones is the answer.
    const isTold = isNamed && !isOfOpen && !period && written(asked, true).length > 0;
    if (isTold) return offersOf(asked, undefined, true);
    return nothing(t("Keine offenen Angebote."), p, ALL());
  }
  const s = sumText(offers, "net");
  const one = "{n} offenes Angebot über {s} netto.";
  const many = "{n} offene Angebote über {s} netto.";
  return {
    say: tn(offers.length, one, many, { s }) + (p && ` (${p})`),
    ...listed(offers.toSorted(runsOff ? byEnd : order(asked)), SHOWN, ({ doc, sums }) => ({
      t: docLabel(doc),
      v: fmtMoney(sums.net, doc.land),
      sub: joined(
        " · ",
        doc.validUntil && t("gültig bis {d}", { d: fmtDate(doc.validUntil) }),
        has(text, "since") || limit.w ? t("offen seit {d}", { d: fmtDate(doc.date) }) : "",
      ),
      href: `#/dokument/${doc.id}`,
    })),
    more: ALL(),
  };
});

/** "Welche haben wir diesen Monat verschickt und noch keine Antwort?", "Welche warten seit September?" */
function sentIn(asked: Asked) {
  // A period with the key "days" is treated as if the question had said "sent".
  const isSent = hasAny(asked.text, "sent", "offered") || asked.period?.key === "days";
  return isSent && isOfTime(asked) ? asked.period : writtenIn(asked);
}

export const offersWaiting = seenIn(["list"], (asked) => {
  const limit = limited(asked);
  // offersOpen never calls back into offersWaiting, so handing over cannot loop.
  if (limit.isOfSum || sentIn(asked)) return offersOpen(asked);
  // The limit tests a day, so the days of waiting are counted back from today: 20 days on 31 March
  // give 11 March. With a limit of its own the question passes 0 to followUps, as the usual wait
  // would otherwise hide offers the limit allows.
  const work = workIn(asked, "angebot");
  // "Welche sind seit mehr als drei Wochen ohne Antwort?"
  const offers = followUps(firm(), asked.today, limit.w ? 0 : undefined).filter(
    ({ doc, days }) =>
      isMeant(doc, asked) &&
      work.isMeant(doc) &&
      limit.isMeant(totalsOf(doc).net, addDays(asked.today, -days)),
  );
  const w = joined(", ", work.w, limit.w);
  const who = whose({ cust: asked.found.cust });
  if (offers.length === 0) {
    // This looks at all open offers of the customer or work, however short they have been waiting.
    const isOpen = survey(firm(), asked.today).openOffers.some(
      ({ doc }) => isMeant(doc, asked) && work.isMeant(doc),
    );
    // Two days are no waiting, but he is asked about. "Hat Faller geantwortet?" is told by what he said.
    const isTold = asked.found.cust && (isOpen || isYesOrNo(asked.text));
    if (isTold || asked.dropped) return offersOpen(asked);
    // The sentence with 14 days would be untrue where the question set its own limit, so each case
    // has its own text. The same split is made below for offers that were found.
    const none = limit.w
      ? "Kein Angebot wartet auf Antwort."
      : "Kein Angebot wartet länger als 14 Tage auf Antwort.";
    return nothing(t(none) + who, w, ALL());
  }
  const say = limit.w
    ? tn(offers.length, "{n} Angebot wartet auf Antwort.", "{n} Angebote warten auf Antwort.")
    : tn(
        offers.length,
        "{n} Angebot wartet seit 14 Tagen oder länger auf Antwort.",
        "{n} Angebote warten seit 14 Tagen oder länger auf Antwort.",
      );
  return {
    say: say + who + (w && ` (${w})`),
    ...listed(offers, SHOWN, ({ doc, days }) => ({
      t: docLabel(doc),
      v: fmtMoney(totalsOf(doc).net, doc.land),
      sub: tn(days, "seit {n} Tag ohne Antwort", "seit {n} Tagen ohne Antwort"),
      href: `#/dokument/${doc.id}`,
    })),
    more: { label: t("Übersicht"), href: "#/" },
  };
});

export const offerRate = seenIn(["list"], (asked) => {
  // "Hat er das Angebot angenommen?" asks for no rate.
  const { today, text } = asked;
  // "share" asks for the rate even beside a superlative, so no single offer is looked for.
  const single = has(text, "share") ? null : oneOf(asked);
  if (single) return single;
  const isNamed = asked.found.cust || workIn(asked, "angebot").w;
  const state = stateIn(text);
  if (isNamed && !has(text, "share")) {
    // The state filters only where a list or count is wanted. "Did Faller accept?" shows his
    // offers with the state of each; filtered by "accepted", a refusal would give an empty list.
    const isState = hasAny(text, "sorted", "which", "count");
    return offersOf(asked, isState && !asked.dropped?.state ? state : undefined, true);
  }
  // The stored status is used, so offers still open, expired or in draft count on neither side of
  // the rate.
  const decided = firm().docs.filter(
    (doc) =>
      doc.type === "angebot" &&
      (doc.status === "angenommen" || doc.status === "abgelehnt") &&
      isMeant(doc, asked),
  );
  const period = asked.period ?? thisYear(today);
  const p = opening(plabel(period));
  const answered = decided.filter((doc) => within(period, doc.date));
  const w = answered.filter(({ status }) => status === "angenommen").length;
  const l = answered.filter(({ status }) => status === "abgelehnt").length;
  // "Wie viele wurden angenommen?" asks for no list.
  const isList = !has(text, "share") && hasAny(text, "which", "sorted", "person", "whom");
  // The two counts above go by the date of the offer, but with a state this list goes by the day
  // of the decision. They can therefore differ for the same period.
  const list = isList ? offersOf({ ...asked, period }, state) : null;
  const sum = state && list?.rows?.length ? list.say : "";
  const who = whose({ cust: asked.found.cust });
  // Without this way out the division below would be 0 / 0 and the rate NaN.
  if (w + l === 0) {
    // One that was written earlier may have been accepted in this time.
    if (list && sum) return list;
    const say = t("{p} wurde noch kein Angebot angenommen oder abgelehnt.", { p }) + who;
    return list ? { say, more: ALL() } : { say };
  }
  // The rate is that of the offers of this time, whenever their customers answered.
  const isOneCount = decided.every(
    (doc) => within(period, doc.date) === within(period, decidedOn(doc)),
  );
  // With 2 accepted and 1 refused this is 2 / 3 * 100 = 66.67, rounded to 67.
  const r = Math.round((w / (w + l)) * 100);
  const rate = t(
    "{p}: {r} % der entschiedenen Angebote angenommen ({w} angenommen, {l} abgelehnt).",
    { p, r, w, l },
  );
  // Beside the sentence of the list the rate is told only if both count the same offers. One
  // written on 28 December and accepted on 4 January falls into different years, which makes
  // isOneCount false, and the rate is left out so that two numbers don't contradict each other.
  return list
    ? { ...list, say: joined(" ", sum, sum && (asked.dropped || !isOneCount) ? "" : rate) }
    : { say: rate + who };
});
