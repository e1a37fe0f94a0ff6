// Construction sites: which are at work, and how one of them stands.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { countIn, extremeIn, rankIn } from "../../../core/assistant/questions/extreme.ts";
import {
  areAllBilled,
  asksForProgress,
  hasNoInvoice,
  isBilled,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { findParts } from "../../../core/assistant/questions/names.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import { isAsked } from "../../../core/assistant/questions/spelling.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { result, results } from "../../../core/sites/result.ts";
import { address, SITE_STATUS, type Site } from "../../../core/sites/site.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView, isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  customerOf,
  leading,
  listed,
  plabel,
  seenIn,
  siteName,
  sitesLink,
  whose,
  within,
} from "./common.ts";
import { asksForNoted, noted, noteRows, notNoted } from "./notes.ts";
import {
  boughtFor,
  budgets,
  costsIn,
  DONE_SHOWN,
  hours,
  laborOf,
  ofPlan,
  overPlan,
  sitesText,
} from "./siteCosts.ts";

/** "Welche Baustelle ist fast fertig?" */
const ALMOST = anyWord`fast, bald, beinahe, demnächst, presque, bientôt, gati, gadi, s[eë] shpejti`;

/** Beside "keine Rechnung" the "not" may be that of the invoice. */
const NOT_DONE = anyWord`
  nicht (?:fertig|abgeschlossen), pas (?:encore )?(?:fini|terminé)e?s?,
  (?:nuk |s['’]?)(?:jan[eë]?|ka(?:n[eë]?)?) (?:t[eë] )?(?:gati|mbaru|p[eë]rfundu)\p{L}*`;

/**
 * Taken from what scopeOf returns, so a new field there is at once open to each of the answers
 * below.
 */
type Scope = ReturnType<typeof scopeOf>;

/** The sites that a question may mean: of its customer or town, and with no invoice where it says so. */
function scopeOf(asked: Asked) {
  const { text, period, found } = asked;
  const { cust } = found;
  const said = words(text);
  const own = firm().sites.filter(({ customerId }) => !cust || customerId === cust);
  // One shared word is enough, so a town of two words is also found by either of them. If no town
  // matches, the customer's sites, or all of them, remain.
  const near = own.filter(({ city }) => words(city).some((word) => said.includes(word)));
  const sites = near.length > 0 ? near : own;
  const cities = [...new Set(near.map(({ city }) => city))].join(", ");
  // "Welche Baustellen haben wir im Dezember abgeschlossen?"
  const isUnbilled = has(text, "unbilled") || areAllBilled(text);
  // Serves as wording and as a flag: an empty string means that the question says nothing of
  // missing invoices.
  const unbilled = isUnbilled
    ? t("noch nicht abgerechnet")
    : hasNoInvoice(text)
      ? t("ohne Rechnung")
      : "";
  // "Ist die Baustelle von Faller fertig?" asks for each of his.
  const isOfAll = cust && !period && !unbilled && !has(text, "which") && !has(text, "count");
  return {
    ...{ asked, text, period, cust, own, sites, unbilled, isNear: near.length > 0 },
    // "Welche sind noch nicht fertig?" asks for the others.
    isDone: has(text, "done") && !(unbilled ? NOT_DONE.test(text) : has(text, "not")) && !isOfAll,
    // Hands out a new array on each call, so a caller such as longest may sort it in place without
    // touching the firm's own list.
    of: (wanted: Site["status"]) => sites.filter(({ status }) => status === wanted),
    // Adds the customer and the towns to the sentence, so callers pass their text without them.
    // unseen is the number of sites left out of the rows.
    answer: (say: string, shown: readonly Site[], unseen = 0, rowOf = siteRow): Answer => ({
      say: say + whose({ cust }) + (cities && ` (${cities})`),
      rows: shown.map(rowOf),
      unseen,
      more: sitesLink(),
    }),
  };
}

/** The first that knows answers. */
export const sitesActive = seenIn(["sites"], (asked) => {
  // Worked out once and shared by the whole chain. Each answer returns null when the question
  // isn't its own, so the order decides between those that overlap: endingSoon must come before
  // done, as "bald fertig" would otherwise list finished sites. atWork never returns null and has
  // to stay last.
  const scope = scopeOf(asked);
  return (
    besidePlan(scope) ??
    lastBegun(scope) ??
    longest(scope) ??
    begunIn(scope) ??
    billed(scope) ??
    notBilled(scope) ??
    endingSoon(scope) ??
    done(scope) ??
    planned(scope) ??
    during(scope) ??
    atWork(scope)
  );
});

function besidePlan({ asked, text, period, cust, own, sites, of, answer }: Scope): Answer | null {
  const isOfHours = has(text, "hours") && has(text, "planned");
  const beside = isOfHours
    ? overPlan(sites, period)
    : has(text, "late")
      ? late(of("aktiv"), asked)
      : null;
  // answer is called here for its sentence alone, to get the customer and the towns appended; the
  // rows stay those of the comparison with the plan.
  if (beside) return { ...beside, say: answer(beside.say, []).say, more: sitesLink() };
  const asksForDays = hasAny(text, "began", "begins", "done", "made", "past");
  // Lists the customer's sites from the unfiltered own, so a town in the question doesn't narrow
  // them. The last in the list comes first.
  return cust && has(text, "when") && asksForDays
    ? { ...answer(t("Baustellen"), []), rows: own.toReversed().map(spanRow) }
    : null;
}

/** "Die letzte Baustelle für Kiefer", "Quel chantier a démarré en dernier ?" */
function lastBegun({ text, period, sites, isDone, answer }: Scope): Answer | null {
  // Set for "die letzten drei", where exactly that many are listed. A plain "die letzte" goes on
  // to name the newest and show the others beneath it.
  const several = rankIn(text) === "newest" ? countIn(text) : undefined;
  // Planned sites are left out even if they have a start, because they haven't begun, and so are
  // those without a start, which can't be put in order.
  const begun = sites.filter(({ status, start }) => status !== "geplant" && start);
  const isLast = (extremeIn(text) === "newest" || several) && !period && !isDone;
  if (!isLast || has(text, "ends") || begun.length === 0) return null;
  const byStart = begun.toSorted((a, b) => compare(b.start ?? "", a.start ?? ""));
  // "Die letzten drei Baustellen"
  if (several) return answer(t("Baustellen"), byStart.slice(0, several), 0, spanRow);
  const shown = byStart.slice(0, DONE_SHOWN);
  return answer(since(byStart), shown, byStart.length - shown.length, spanRow);
}

/** "Welche Baustelle läuft schon am längsten?" */
function longest({ text, of, answer }: Scope): Answer | null {
  // A site without a start counts as "9999" and goes to the end; an empty string would sort before
  // every date and pass for the oldest.
  const byStart = of("aktiv").sort((a, b) => compare(a.start || "9999", b.start || "9999"));
  if (!has(text, "oldest") || byStart.length === 0) return null;
  return answer(since(byStart), byStart, 0, spanRow);
}

/** Since when those are at work that stand first. */
function since(byStart: readonly Site[]): string {
  // Needs a sorted list that isn't empty, which both callers make sure of. Sites that share the
  // first start are named together, so one date serves for all of them.
  const first = leading(byStart, ({ start }) => start);
  return `${withColon(first.map(siteName).join(", "))} ${t("Beginn")} ${fmtDate(first[0]?.start)}`;
}

function begunIn({ text, period, sites, answer }: Scope): Answer | null {
  if (!period || !has(text, "began")) return null;
  // The status isn't looked at: a planned site whose start lies in the period counts as well.
  const own = sites.filter(({ start }) => within(period, start));
  const p = `${withColon(t("Beginn"))} ${plabel(period)}`;
  return answer(`${sitesText(own.length)} (${p})`, own, 0, spanRow);
}

/**
 * The result of a site rests on its offer until something is billed, so this tells whether the
 * invoice is still to come.
 */
const isOpen = (site: Site) => result(site, firm()).basisIsOffer;

function billed({ text, period, of, answer }: Scope): Answer | null {
  // Gives way when the question is negated or asks whether all are billed; notBilled and done take
  // those up through unbilled.
  if (!isBilled(text) || has(text, "not") || areAllBilled(text)) return null;
  const own = of("fertig").filter((site) => (!period || within(period, site.end)) && !isOpen(site));
  const p = joined(", ", t("abgerechnet"), period ? plabel(period) : "");
  // The last eight in the order of the firm's list. Of 11 sites, 3 are passed on as unseen, while
  // the sentence still says 11.
  const shown = own.slice(-DONE_SHOWN);
  return answer(`${sitesText(own.length)} (${p})`, shown, own.length - shown.length, spanRow);
}

function notBilled({ sites, unbilled, isDone, answer }: Scope): Answer | null {
  // Where finished sites are asked for, done applies the missing invoice itself. This one covers
  // sites at work and finished ones together, leaving out the planned.
  if (!unbilled || isDone) return null;
  const own = sites.filter((site) => site.status !== "geplant" && isOpen(site));
  return answer(`${sitesText(own.length)} (${unbilled})`, own, 0, spanRow);
}

function endingSoon({ asked, text, period, sites, unbilled, answer }: Scope): Answer | null {
  // "Gati" is almost or ready: what has no invoice yet is ready.
  if (unbilled) return null;
  // "Fertig" alone may mean what is already finished. One of these signs, a word like "bald" or a
  // period that begins after today, turns it towards the future.
  const isAhead =
    ALMOST.test(text) ||
    has(text, "willBe") ||
    (has(text, "first") && !has(text, "past")) ||
    (period !== null && period.from > asked.today);
  const isMeant = has(text, "ends") || (has(text, "done") && isAhead);
  // The say and rows of ending replace the empty ones; what stays of answer is the link and
  // unseen. ending appends customer and period itself.
  return isMeant ? { ...answer("", []), ...ending(sites, asked) } : null;
}

function done({ period, of, unbilled, isDone, answer }: Scope): Answer | null {
  if (!isDone) return null;
  // A finished site belongs to a period by its end date, and the test for a missing invoice
  // applies just where the question speaks of one.
  const own = of("fertig").filter(
    (site) => (!period || within(period, site.end)) && (!unbilled || isOpen(site)),
  );
  if (unbilled && own.length === 0 && !period)
    return answer(t("Alle abgeschlossenen Baustellen sind abgerechnet."), []);
  const p = joined(", ", unbilled, period ? plabel(period) : "");
  // Reversed before the cut, so the last of the list are kept and stand on top. Of 10 sites 8 are
  // shown and 2 go to unseen.
  const last = own.toReversed().slice(0, DONE_SHOWN);
  return answer(sayDone(own.length) + (p && ` (${p})`), last, own.length - last.length);
}

function planned({ text, period, of, answer }: Scope): Answer | null {
  const asksForStart = hasAny(text, "planned", "begins");
  // "Nächste Woche" is no "nächste Baustelle".
  if (!asksForStart && (period || !hasAny(text, "when", "next"))) return null;
  const own = of("geplant").filter(({ start }) => !period || within(period, start));
  const say = tn(own.length, "{n} Baustelle geplant.", "{n} Baustellen geplant.");
  // Without a period, sites that have no start stay in and sort before the dated ones, as an empty
  // string is less than any date.
  const byDay = own.toSorted((a, b) => compare(a.start ?? "", b.start ?? ""));
  return answer(say + (period ? ` (${plabel(period)})` : ""), byDay, 0, plannedRow);
}

/** "Welche Baustellen laufen nächste Woche?": those whose days lie in it, whatever their state is now. */
function during({ asked, text, period, sites, answer }: Scope): Answer | null {
  const { today } = asked;
  // A question about today alone is left to atWork, which goes by status and not by dates.
  const isNow = period?.from === today && period.to === today;
  if (!period || isNow || asksForProgress(text)) return null;
  const own = sites.filter((site) => {
    const end = endOf(site) || today;
    // One that is late goes on.
    const isOn = site.status === "aktiv" && end <= today;
    // Two spans overlap when each begins before the other ends. Say today is the 3rd and the
    // period runs from the 10th to the 16th: an active site due on the 1st counts as still going
    // and is listed, while a finished one that ended on the 1st is not. An active site without an
    // end takes today as its end and so goes on too.
    return site.start && site.start <= period.to && (isOn || end >= period.from);
  });
  const last = own.slice(-DONE_SHOWN);
  const say = `${sitesText(own.length)} (${plabel(period)})`;
  return answer(say, last, own.length - last.length, spanRow);
}

/** "Alle Baustellen in Lahr" */
const ALL = anyWord`alle, sämtliche, tous, t[eë] gjith\p{L}*, krejt`;

function atWork({ asked, text, cust, isNear, of, answer }: Scope): Answer {
  const [active, ahead, past] = [of("aktiv"), of("geplant"), of("fertig")];
  const now = joined(
    " ",
    active.length
      ? tn(active.length, "{n} Baustelle in Arbeit.", "{n} Baustellen in Arbeit.")
      : t("Keine Baustelle in Arbeit."),
    ahead.length > 0 ? tn(ahead.length, "{n} ist geplant.", "{n} sind geplant.") : "",
  );
  // Takes a town and a word for "all". Words for active or open sites keep the answer to those at
  // work.
  const isOfAll = isNear && ALL.test(text) && !hasAny(text, "active", "open");
  if (!cust && !isNear && active.length === 0) return { say: now };
  if (!cust && !isOfAll)
    return answer(now, active, 0, asksForProgress(text) ? standRow(asked) : siteRow);
  // "Was haben wir für ihn gemacht?" asks for all of them, and "Wie weit sind sie?" how each stands.
  const last = past.toReversed().slice(0, DONE_SHOWN);
  const say = joined(" ", now, past.length > 0 ? sayDone(past.length) : "");
  // At work first, then planned, then the latest finished. Just the finished are cut, so unseen
  // counts what is missing of them.
  return answer(say, [...active, ...ahead, ...last], past.length - last.length, standRow(asked));
}

/** "Die Adresse der Schule", where two sites are called so: both are told. */
export function sitesCalled({ text, found }: Asked): Answer | null {
  if (found.site || found.cust || !has(text, "contact") || !canView("sites")) return null;
  // Question words are taken out so that findParts compares what is left with the names and
  // streets.
  const said = words(text).filter((word) => !isAsked(word));
  const all = firm().sites.map((site) => ({ id: site.id, names: [site.name, site.street], site }));
  const called = findParts(said.join(" "), all);
  // With a single match there is nothing to tell apart, and null leaves the question to other
  // answers.
  if (called.length < 2) return null;
  return {
    say: sitesText(called.length),
    ...listed(called, DONE_SHOWN, ({ site }) => siteRow(site)),
    more: sitesLink(),
  };
}

export const siteRow = (site: Site): AnswerRow => ({
  t: siteName(site),
  v: custName(customerOf(site.customerId)),
  sub: address(site),
  href: `#/baustellen/${site.id}`,
});

/** With the days for which it is planned. */
function plannedRow(site: Site): AnswerRow {
  // The days take the place of the customer on the right, and the customer moves down beside the
  // address.
  const { v, sub, ...row } = siteRow(site);
  return { ...row, v: daysOf(site), sub: joined(" · ", v, sub) };
}

const sayDone = (n: number) =>
  tn(n, "{n} Baustelle abgeschlossen.", "{n} Baustellen abgeschlossen.");

/** "Welche Baustellen werden diesen Monat fertig?" Some may be so already. */
function ending(sites: readonly Site[], { period, text, found: { cust } }: Asked): Answer {
  const meant = sites.filter((site) => endOf(site) && (!period || within(period, endOf(site))));
  // Some sites in a period may be finished already. With a period they stay in the rows and are
  // counted in a second sentence; without one they are dropped, as otherwise every past site would
  // turn up.
  const ahead = meant.filter(({ status }) => status !== "fertig");
  const n = period ? meant.length - ahead.length : 0;
  const rows = ends(period ? meant : ahead);
  const one = "{n} Baustelle wird fertig.";
  const many = "{n} Baustellen werden fertig.";
  const say = joined(" ", tn(ahead.length, one, many), n > 0 ? sayDone(n) : "");
  return {
    say: say + whose({ cust }) + (period ? ` (${plabel(period)})` : ""),
    // "Welche Baustelle endet als letzte?"
    rows: rankIn(text) === "newest" ? rows.toReversed() : rows,
  };
}

const daysOf = (site: Site) => joined(" – ", fmtDate(site.start), fmtDate(endOf(site)));

const spanRow = (site: Site): AnswerRow => ({
  t: siteName(site),
  v: daysOf(site),
  sub: tWord(SITE_STATUS[site.status].label),
  href: `#/baustellen/${site.id}`,
});

/** "Où est le chantier Brandner ?", but not "Où en est …" */
const WHERE = anyWord`
  wo (?:ist|sind|liegt|liegen|befindet), où (?:est|sont|se trouve),
  ku (?:[eë]sht[eë]|[ao]sht[eë]?|jan[eë]|jon|gjendet|ndodhet|e k(?:emi|ena))`;

/** How far it is: its hours while it is at work, else its days. Who asks for its address gets that first. */
function standRow({ text }: Asked): (site: Site) => AnswerRow {
  // Made once for all sites and kept in the returned function, so that a list doesn't set it up
  // again for each row.
  const resultOf = results(firm(), firm().sites);
  return (site) => {
    const row = spanRow(site);
    const days = joined(" · ", row.sub, row.v);
    if (has(text, "contact") || WHERE.test(text)) return { ...row, v: address(site), sub: days };
    // Hours against plan are told while a site is at work; planned and finished ones keep their
    // days.
    if (site.status !== "aktiv") return row;
    const { min, planMin } = resultOf(site);
    return { ...row, v: ofPlan(min, planMin), sub: days };
  };
}

/** The first comes first. */
const ends = (sites: readonly Site[], today = ""): AnswerRow[] =>
  sites
    .toSorted((a, b) => compare(endOf(a) ?? "", endOf(b) ?? ""))
    .map((site) => ({
      t: siteName(site),
      v: fmtDate(endOf(site)),
      sub: joined(
        " · ",
        custName(customerOf(site.customerId)),
        tWord(SITE_STATUS[site.status].label),
      ),
      href: `#/baustellen/${site.id}`,
      bad: (endOf(site) ?? "") < today,
    }));

/** "Welche Baustellen sind im Verzug?" */
function late(active: readonly Site[], { today }: Asked): Answer {
  // A site that ends today isn't late yet, and one without an end can't be.
  const found = active.filter((site) => endOf(site) && (endOf(site) ?? "") < today);
  const one = "{n} Baustelle sollte schon fertig sein.";
  const many = "{n} Baustellen sollten schon fertig sein.";
  // If none is late, the active sites are listed with their ends. No day is passed on then, and as
  // no text is less than the empty default, no row is marked bad.
  return found.length > 0
    ? { say: tn(found.length, one, many), rows: ends(found, today) }
    : { say: t("Keine Baustelle ist später dran als geplant."), rows: ends(active) };
}

/** As its plan has it. */
const lastDayOf = ({ plan }: Site) =>
  plan
    .map(({ to }) => to)
    .sort()
    .at(-1);
/**
 * An end entered for the site goes before its plan. With neither the result is undefined, which
 * callers must allow for.
 */
const endOf = (site: Site) => site.end || lastDayOf(site);

/** The one that is named, else the customer's; one in work goes before one that is done. */
export function siteOf({ found }: Asked): Site | undefined {
  const { sites } = firm();
  // A named site is final: if its id isn't found, the customer's sites are not tried.
  if (found.site) return sites.find(({ id }) => id === found.site);
  const own = found.cust ? sites.filter(({ customerId }) => customerId === found.cust) : [];
  // A planned site counts as unfinished here too, so the first one in list order that isn't
  // "fertig" is taken, and a finished one when there is no other.
  return own.find(({ status }) => status !== "fertig") ?? own[0];
}

/** All of how one gets in, and what else is noted there or of the customer, where it names what is asked for. */
function notesOf({ name, access = "", notes, customerId }: Site, { text }: Asked): AnswerRow[] {
  // Without the right to see customers the record stays undefined, and with it the customer's
  // notes are missing from the rows.
  const customer = canView("customers") ? customerOf(customerId) : undefined;
  const own = joined(" ", name, custName(customer));
  // The access text is given whole as soon as the question asks for access or part of the text
  // matches it.
  const isOfAccess = has(text, "access") || noted(text, access, own).length > 0;
  return [
    ...(access && isOfAccess ? [{ t: access }] : []),
    ...noteRows(text, notes, own),
    ...noteRows(text, customer?.notes, own),
  ];
}

/** "Wo ist der Schlüssel?" asks for that of all sites at work. */
export function notedAnywhere({ text }: Asked): Answer | null {
  if (!canView("sites") || !asksForNoted(text)) return null;
  const rows = firm()
    .sites.filter(({ status }) => status !== "fertig")
    .flatMap((site): AnswerRow[] => {
      // Sites where neither access nor notes match give an empty text and drop out. If none is
      // left, the answer is null and others may try.
      const sub = [...noted(text, site.access), ...noted(text, site.notes)].join(" ");
      return sub ? [{ t: siteName(site), sub, href: `#/baustellen/${site.id}` }] : [];
    });
  const more = sitesLink();
  return rows.length > 0 ? { say: withColon(t("Zugangshinweise")), rows, more } : null;
}

const PHOTOS = anyWord`fotos?, bild(?:er)?, photos?, fotot, fotografi\p{L}*`;

export const site = seenIn(["sites"], (asked) => {
  const site = siteOf(asked);
  // No site was named or found through a customer, so the question is taken as one about the sites
  // in general.
  if (!site) return budgets(asked);
  const { min, planMin, basis, basisIsOffer, total, entries, result: rest } = result(site, firm());
  const rows: AnswerRow[] = [
    { t: t("Status"), v: tWord(SITE_STATUS[site.status]?.label ?? site.status) },
    {
      t: t("Stunden"),
      v: ofPlan(min, planMin),
    },
  ];
  const notes = notesOf(site, asked);
  // Notes go to the top because they are what was asked for. The photos are put in front later and
  // therefore end up above them.
  rows.unshift(...notes);
  const missing = notNoted(asked.text, notes.map(({ t, sub = "" }) => `${t} ${sub}`).join(" "));
  // When access is asked for, nothing is noted and notNoted names no gap either, the gap is named
  // here. That turns the sentence at the end from the address line into the one about a missing
  // entry.
  if (missing.length === 0 && notes.length === 0 && has(asked.text, "access"))
    missing.push(t("Zugangshinweise"));
  if (PHOTOS.test(asked.text)) rows.unshift({ t: t("Fotos"), v: String(site.photos.length) });
  // "Wann ist das Dachgeschoss fertig?"
  const asksForDays = hasAny(asked.text, "when", "long", "late", "ends", "done", "span");
  const { period } = asked;
  // Its budget is that of the whole site, and told for a time in which all of it lies.
  const isOfBudget = has(asked.text, "budget") && !hasAny(asked.text, "hours", "work");
  // Both start and end must lie in the period. Only then do the days appear beside the budget,
  // which covers the whole site and not a part of its time.
  const isAllThen = period && within(period, site.start) && within(period, endOf(site));
  if (asksForDays || (isOfBudget && isAllThen)) rows.push({ t: t("Zeitraum"), v: daysOf(site) });
  // Nobody has worked yet on days that lie ahead.
  if (period && period.from <= asked.today && !isOfBudget) {
    const booked = entries.filter(({ iso }) => within(period, iso));
    const minutes = booked.reduce((sum, { min }) => sum + min, 0);
    rows.push({ t: t("Stunden {p}", { p: plabel(period) }), v: hours(minutes) });
  }
  // Money is shown to admins alone; the rows above, with status, hours and days, are for others as
  // well.
  if (isAdmin()) {
    if (hasAny(asked.text, "material", "bought", "subs")) rows.push(boughtFor(site, asked));
    if (has(asked.text, "labor")) rows.push(laborOf(site, asked));
    const label = basisIsOffer ? t("Angebot (netto)") : t("Abgerechnet (netto)");
    // With nothing offered or billed there is no basis, so this row and the result below are left
    // out, while the costs so far are still told.
    if (basis) rows.push({ t: label, v: fmtMoney(basis) });
    rows.push(...costsIn(site, asked), { t: t("Kosten bisher"), v: fmtMoney(total) });
    if (basis) {
      const label = basisIsOffer ? t("Restbudget") : t("Ergebnis");
      // Marked bad when the remainder is below zero, whether it is what is left of the offer or
      // the result after billing.
      rows.push({ t: label, v: fmtMoney(rest), bad: rest < 0 });
    }
  }
  const place = joined(" – ", siteName(site), address(site));
  const none = t("{d}: kein Eintrag „{c}“.", { d: siteName(site), c: missing.join(", ") });
  return {
    say: missing.length > 0 ? joined(" ", none, address(site)) : place,
    rows,
    note:
      isAdmin() && basisIsOffer
        ? t("Noch nicht abgerechnet: das Ergebnis ist das restliche Budget des Angebots.")
        : undefined,
    more: { label: t("Öffnen"), href: `#/baustellen/${site.id}` },
  };
});
