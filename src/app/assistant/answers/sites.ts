// Construction sites: which are at work, and how one of them stands.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { countIn, extremeIn, rankIn } from "../../../core/assistant/questions/extreme.ts";
import {
  areAllBilled,
  asksForProgress,
  isBilled,
  isDearest,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { limitIn } from "../../../core/assistant/questions/limit.ts";
import { findParts } from "../../../core/assistant/questions/names.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { isAsked, isKnown } from "../../../core/assistant/questions/spelling.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { cents, fmtMoney, toCents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { hourCost, result, results } from "../../../core/sites/result.ts";
import { address, SITE_STATUS, type Site } from "../../../core/sites/site.ts";
import { siteEntries } from "../../../core/sites/time.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView, isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  customerOf,
  hoursText,
  leading,
  listed,
  plabel,
  seenIn,
  siteName,
  thisMonth,
  whose,
  within,
} from "./common.ts";

/** "Welche Baustelle ist fast fertig?" */
const ALMOST =
  /(?<!\p{L})(?:fast|bald|beinahe|demnächst|presque|bientôt|gati|gadi|s[eë] shpejti)(?!\p{L})/iu;

/** "Welche Baustellen haben noch keine Rechnung?" */
const NO_INVOICE =
  /(?<!\p{L})(?:(?:keine|ohne) rechnung|(?:pas (?:encore )?(?:de|eu de)|sans) facture|(?:pa|nuk k\p{L}+(?: ende)?) fatur\p{L}*)(?!\p{L})/iu;

/** Those that were finished last. */
const DONE_SHOWN = 8;

export const sitesActive = seenIn(["sites"], (asked) => {
  const { text, period, found } = asked;
  const { cust } = found;
  const said = words(text);
  const own = firm().sites.filter(({ customerId }) => !cust || customerId === cust);
  const near = own.filter(({ city }) => words(city).some((word) => said.includes(word)));
  const sites = near.length > 0 ? near : own;
  const cities = [...new Set(near.map(({ city }) => city))].join(", ");
  // "Welche Baustellen haben wir im Dezember abgeschlossen?"
  const isUnbilled = has(text, "unbilled") || areAllBilled(text);
  // "Ist die Baustelle von Faller fertig?" asks for each of his.
  const isOfAll = cust && !period && !isUnbilled && !has(text, "which") && !has(text, "count");
  // "Welche sind noch nicht fertig?" asks for the others.
  const isDone = has(text, "done") && (isUnbilled || !has(text, "not")) && !isOfAll;
  const isMeant = (site: Site) =>
    !isDone ||
    ((!period || within(period, site.end)) && (!isUnbilled || result(site, firm()).basisIsOffer));
  const of = (wanted: Site["status"]) => sites.filter(({ status }) => status === wanted);
  const [active, planned, done] = [of("aktiv"), of("geplant"), of("fertig").filter(isMeant)];
  const answer = (say: string, shown: readonly Site[], unseen = 0, rowOf = siteRow) => ({
    say: say + whose({ cust }) + (cities && ` (${cities})`),
    rows: shown.map(rowOf),
    unseen,
    more: { label: t("Baustellen"), href: "#/baustellen" },
  });
  if (has(text, "hours") && has(text, "planned"))
    return { ...answer("", []), ...overPlan(sites, period) };
  if (has(text, "late")) return { ...answer("", []), ...late(active, asked) };
  const asksForDays = hasAny(text, "began", "begins", "done", "made", "past");
  if (cust && has(text, "when") && asksForDays)
    return { ...answer(t("Baustellen"), []), rows: own.toReversed().map(spanRow) };
  const several = rankIn(text) === "newest" ? countIn(text) : undefined;
  // "Die letzte Baustelle für Kiefer", "Quel chantier a démarré en dernier ?"
  const begun = sites.filter(({ status, start }) => status !== "geplant" && start);
  if (
    (extremeIn(text) === "newest" || several) &&
    !period &&
    !isDone &&
    !has(text, "ends") &&
    begun.length > 0
  ) {
    const byStart = begun.toSorted((a, b) => compare(b.start ?? "", a.start ?? ""));
    const latest = leading(byStart, ({ start }) => start);
    const since = `${withColon(latest.map(siteName).join(", "))} ${t("Beginn")} ${fmtDate(latest[0]?.start)}`;
    // "Die letzten drei Baustellen"
    if (several) return answer(t("Baustellen"), byStart.slice(0, several), 0, spanRow);
    return answer(since, byStart.slice(0, DONE_SHOWN), byStart.length - DONE_SHOWN, spanRow);
  }
  // "Welche Baustelle läuft schon am längsten?"
  if (has(text, "oldest") && active.length > 0) {
    const byStart = active.toSorted((a, b) => compare(a.start || "9999", b.start || "9999"));
    const [first] = byStart;
    const names = leading(byStart, ({ start }) => start).map(siteName);
    const since = `${withColon(names.join(", "))} ${t("Beginn")} ${fmtDate(first?.start)}`;
    return answer(since, byStart, 0, spanRow);
  }
  if (period && has(text, "began")) {
    const own = sites.filter(({ start }) => within(period, start));
    const say = tn(own.length, "{n} Baustelle", "{n} Baustellen");
    return answer(`${say} (${withColon(t("Beginn"))} ${plabel(period)})`, own, 0, spanRow);
  }
  if (isBilled(text) && !has(text, "not") && !areAllBilled(text)) {
    const billed = of("fertig").filter(
      (site) => (!period || within(period, site.end)) && !result(site, firm()).basisIsOffer,
    );
    const say = tn(billed.length, "{n} Baustelle", "{n} Baustellen");
    const p = joined(", ", t("abgerechnet"), period ? plabel(period) : "");
    return answer(`${say} (${p})`, billed.slice(-DONE_SHOWN), billed.length - DONE_SHOWN, spanRow);
  }
  if (NO_INVOICE.test(text) || (isUnbilled && !isDone)) {
    const open = sites.filter(
      (site) => site.status !== "geplant" && result(site, firm()).basisIsOffer,
    );
    const say = tn(open.length, "{n} Baustelle", "{n} Baustellen");
    const w = isUnbilled ? t("noch nicht abgerechnet") : t("ohne Rechnung");
    return answer(`${say} (${w})`, open, 0, spanRow);
  }
  const isAhead =
    ALMOST.test(text) || has(text, "willBe") || (has(text, "first") && !has(text, "past"));
  if (has(text, "ends") || (has(text, "done") && isAhead))
    return { ...answer("", []), ...ending(sites, asked) };
  const finished = sayDone(done.length);
  const last = done.toReversed().slice(0, DONE_SHOWN);
  const earlier = done.length - last.length;
  if (isDone) {
    const p = joined(
      ", ",
      isUnbilled ? t("noch nicht abgerechnet") : "",
      period ? plabel(period) : "",
    );
    if (isUnbilled && last.length === 0 && !period)
      return answer(t("Alle abgeschlossenen Baustellen sind abgerechnet."), []);
    return answer(finished + (p && ` (${p})`), last, earlier);
  }
  if (has(text, "planned") || has(text, "begins") || has(text, "when")) {
    // "Welche fangen nächsten Monat an?"
    const span = has(text, "begins") || has(text, "planned") ? period : null;
    const own = planned.filter(({ start }) => !span || within(span, start));
    const say = tn(own.length, "{n} Baustelle geplant.", "{n} Baustellen geplant.");
    const byDay = own.toSorted((a, b) => compare(a.start ?? "", b.start ?? ""));
    return answer(say + (span ? ` (${plabel(span)})` : ""), byDay, 0, plannedRow);
  }
  const say = active.length
    ? tn(active.length, "{n} Baustelle in Arbeit.", "{n} Baustellen in Arbeit.")
    : t("Keine Baustelle in Arbeit.");
  const ahead = planned.length && tn(planned.length, "{n} ist geplant.", "{n} sind geplant.");
  const now = joined(" ", say, ahead || "");
  // "Was haben wir für ihn gemacht?" asks for all of them, and "Wie weit sind sie?" how each stands.
  if (cust) {
    const say = joined(" ", now, done.length > 0 ? finished : "");
    return answer(say, [...active, ...planned, ...last], earlier, standRow(asked));
  }
  return answer(now, active, 0, asksForProgress(text) ? standRow(asked) : siteRow);
});

/** "Die Adresse der Schule", where two sites are called so: both are told. */
export function sitesCalled({ text, found }: Asked): Answer | null {
  if (found.site || found.cust || !has(text, "contact") || !canView("sites")) return null;
  const said = words(text).filter((word) => !isKnown(word));
  const all = firm().sites.map((site) => ({ id: site.id, names: [site.name, site.street], site }));
  const called = findParts(said.join(" "), all);
  if (called.length < 2) return null;
  return {
    say: tn(called.length, "{n} Baustelle", "{n} Baustellen"),
    ...listed(called, DONE_SHOWN, ({ site }) => siteRow(site)),
    more: { label: t("Baustellen"), href: "#/baustellen" },
  };
}

const siteRow = (site: Site): AnswerRow => ({
  t: siteName(site),
  v: custName(customerOf(site.customerId)),
  sub: address(site),
  href: `#/baustellen/${site.id}`,
});

/** With the days for which it is planned. */
function plannedRow(site: Site): AnswerRow {
  const { v, sub, ...row } = siteRow(site);
  return { ...row, v: daysOf(site), sub: joined(" · ", v, sub) };
}

const sayDone = (n: number) =>
  tn(n, "{n} Baustelle abgeschlossen.", "{n} Baustellen abgeschlossen.");

/** "Welche Baustellen werden diesen Monat fertig?" Some may be so already. */
function ending(sites: readonly Site[], { period, text, found: { cust } }: Asked): Answer {
  const meant = sites.filter((site) => endOf(site) && (!period || within(period, endOf(site))));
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

const hours = (minutes: number) => hoursText(minutes / 60);

/** "96 h / 190,9 h geplant" */
const ofPlan = (min: number, planMin: number) =>
  joined(" / ", hours(min), planMin ? t("{h} geplant", { h: hours(planMin) }) : "");

const daysOf = (site: Site) => joined(" – ", fmtDate(site.start), fmtDate(endOf(site)));

const spanRow = (site: Site): AnswerRow => ({
  t: siteName(site),
  v: daysOf(site),
  sub: tWord(SITE_STATUS[site.status].label),
  href: `#/baustellen/${site.id}`,
});

/** How far it is: its hours while it is at work, else its days. Who asks for its address gets that first. */
function standRow({ text }: Asked): (site: Site) => AnswerRow {
  const resultOf = results(firm(), firm().sites);
  return (site) => {
    const row = spanRow(site);
    const days = joined(" · ", row.sub, row.v);
    if (has(text, "contact")) return { ...row, v: address(site), sub: days };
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
  const found = active.filter((site) => endOf(site) && (endOf(site) ?? "") < today);
  const one = "{n} Baustelle sollte schon fertig sein.";
  const many = "{n} Baustellen sollten schon fertig sein.";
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
const endOf = (site: Site) => site.end || lastDayOf(site);

/** The one that is named, else the customer's; one in work goes before one that is done. */
export function siteOf({ found }: Asked): Site | undefined {
  const { sites } = firm();
  if (found.site) return sites.find(({ id }) => id === found.site);
  const own = found.cust ? sites.filter(({ customerId }) => customerId === found.cust) : [];
  return own.find(({ status }) => status !== "fertig") ?? own[0];
}

/** "Welche Baustelle liegt über dem Budget?", "Wo haben wir Verlust gemacht?" */
function budgets(asked: Asked): Answer {
  const { text, period } = asked;
  if (has(text, "material") && isAdmin()) return materialOfAll(asked);
  const says = (...concepts: Concept[]) => hasAny(text, ...concepts);
  const limit = limitIn(text);
  const isOfCosts =
    isDearest(text) ||
    ((says("best", "most", "least") || limit !== null) && says("spent", "price"));
  // Where most is lost there may be no loss at all.
  const isRanked = isOfCosts || (says("best", "most", "least") && !says("lost"));
  const sign = says("least") ? 1 : -1;
  // What a site has brought is known when it is done.
  const isDone = says("past", "done", "hasLost") || (isRanked && !says("left"));
  const wanted = isOfCosts ? ["aktiv", "fertig"] : [isDone ? "fertig" : "aktiv"];
  // "Gewinn der fertigen Baustellen dieses Jahr": each of them is told whole.
  const isFinished = says("done") && !isRanked && !says("not");
  // What a site cost in a part of it stands nowhere.
  const isWhole = !period || isFinished || (isRanked && period.key === "yearOf");
  const isThen = (site: Site) =>
    !period || (isFinished ? within(period, site.end) : isOfTime(site, period));
  const sites = firm().sites.filter((site) => wanted.includes(site.status) && isThen(site));
  if (
    sites.length === 0 ||
    !isAdmin() ||
    !isWhole ||
    !(isRanked || says("which", "sites", "lost", "dearest"))
  )
    return { say: t("Welche Baustelle meinen Sie? Schreiben Sie den Namen oder die Nummer.") };
  const resultOf = results(firm(), sites);
  const rows = sites
    .map((site) => {
      const { basis, basisIsOffer, result: rest, total } = resultOf(site);
      const label = basisIsOffer ? t("Restbudget") : t("Ergebnis");
      const row: AnswerRow = {
        t: siteName(site),
        v: isOfCosts ? fmtMoney(total) : basis ? fmtMoney(rest) : "–",
        sub: isOfCosts ? t("Kosten bisher") : label,
        href: `#/baustellen/${site.id}`,
        bad: basis > 0 && rest < 0,
      };
      return { n: isOfCosts ? total : rest, row };
    })
    .filter(({ n }) => !limit || (limit.isLeast ? n > toCents(limit.n) : n < toCents(limit.n)))
    .sort((a, b) => (isRanked ? sign * (a.n - b.n) : a.n - b.n))
    .map(({ row }) => row);
  const more = { label: t("Baustellen"), href: "#/baustellen" };
  const [first] = rows;
  if (limit) {
    const bound = `${limit.isLeast ? ">" : "<"} ${fmtMoney(toCents(limit.n))}`;
    const say = `${tn(rows.length, "{n} Baustelle", "{n} Baustellen")} (${bound})`;
    return { say, ...listed(rows, DONE_SHOWN, (row) => row), more };
  }
  if (isRanked && first) {
    const p = joined(", ", first.sub, period ? plabel(period) : "");
    const names = leading(rows, ({ v }) => v).map((row) => row.t);
    const say = `${withColon(names.join(", "))} ${first.v} (${p})`;
    return { say, ...listed(rows, DONE_SHOWN, (row) => row), more };
  }
  const lost = rows.filter(({ bad }) => bad).length;
  const minus = lost
    ? tn(lost, "{n} Baustelle ist im Minus.", "{n} Baustellen sind im Minus.")
    : t("Keine Baustelle ist im Minus.");
  const all = isDone
    ? tn(sites.length, "{n} Baustelle abgeschlossen.", "{n} Baustellen abgeschlossen.")
    : tn(sites.length, "{n} Baustelle in Arbeit.", "{n} Baustellen in Arbeit.");
  const billed = sites.map(resultOf).filter(({ basisIsOffer }) => !basisIsOffer);
  const sum = cents(billed.reduce((total, { result: rest }) => total + rest, 0));
  const total = isFinished && !says("lost") ? `${withColon(t("Ergebnis"))} ${fmtMoney(sum)}` : "";
  const p = period ? `(${plabel(period)})` : "";
  return {
    say: joined(" ", says("lost") ? minus : "", all, total, p),
    ...listed(rows, Math.max(lost, DONE_SHOWN), (row) => row),
    more,
  };
}

/** Whether somebody worked there then, or something was bought for it. */
const isOfTime = ({ id, costs }: Site, period: Period) =>
  [...siteEntries(firm(), id).map(({ iso }) => iso), ...costs.map(({ date }) => date)].some((day) =>
    within(period, day),
  );

/** "Welche Baustelle hat mehr Stunden gebraucht als geplant?" */
function overPlan(sites: readonly Site[], period: Period | null): Answer {
  const meant = period ? sites.filter((site) => isOfTime(site, period)) : sites;
  const resultOf = results(firm(), meant);
  const all = meant
    .map((site) => ({ site, ...resultOf(site) }))
    .filter(({ planMin, min }) => planMin > 0 && min > 0)
    .sort((a, b) => b.min - b.planMin - (a.min - a.planMin));
  const over = all.filter(({ min, planMin }) => min > planMin);
  const one = "{n} Baustelle hat mehr Stunden als geplant.";
  const many = "{n} Baustellen haben mehr Stunden als geplant.";
  return {
    say: joined(
      " ",
      over.length ? tn(over.length, one, many) : t("Keine Baustelle hat mehr Stunden als geplant."),
      period ? `(${plabel(period)})` : "",
    ),
    ...listed(over.length > 0 ? over : all, DONE_SHOWN, ({ site, min, planMin }) => ({
      t: siteName(site),
      v: ofPlan(min, planMin),
      sub: tWord(SITE_STATUS[site.status].label),
      href: `#/baustellen/${site.id}`,
      bad: min > planMin,
    })),
  };
}

/** "Was hat der Container gekostet?" */
function costsIn({ name, costs }: Site, { text }: Asked): AnswerRow[] {
  const own = words(name);
  const said = words(text).filter(
    (word) => word.length > 3 && !isAsked(word) && !own.includes(word),
  );
  const isMeant = (what: string) =>
    words(what).some((word) => said.some((one) => word === one || word.startsWith(one)));
  return costs
    .filter((cost) => isMeant(cost.text))
    .map((cost) => ({ t: cost.text, v: fmtMoney(toCents(cost.amount)), sub: fmtDate(cost.date) }));
}

/** What was bought for it, in the period that is asked for. */
function materialOf({ costs }: Site, { period }: Asked): AnswerRow {
  const own = costs.filter(
    ({ kind, date }) => kind === "material" && (!period || within(period, date)),
  );
  const sum = cents(own.reduce((total, { amount }) => total + toCents(amount), 0));
  return { t: joined(" ", t("Material"), period ? plabel(period) : ""), v: fmtMoney(sum) };
}

/** "Was hat die Arbeit im September gekostet?" */
function laborOf(site: Site, { period }: Asked): AnswerRow {
  const { employees, settings } = firm();
  const sum = siteEntries(firm(), site.id)
    .filter(({ iso }) => !period || within(period, iso))
    .reduce(
      (total, { emp, min }) =>
        total + toCents((min / 60) * hourCost(byId(employees, emp), settings.payroll)),
      0,
    );
  return {
    t: joined(" ", t("Lohnkosten"), period ? plabel(period) : ""),
    v: fmtMoney(cents(sum)),
  };
}

/** "Was haben wir diesen Monat für Material ausgegeben?" stands with the sites, this month when none is named. */
export function materialOfAll(asked: Asked): Answer {
  const period = asked.period ?? thisMonth(asked.today);
  const bought = firm()
    .sites.map((site) => ({
      site,
      sum: site.costs
        .filter(({ kind, date }) => kind === "material" && within(period, date))
        .reduce((total, { amount }) => total + toCents(amount), 0),
    }))
    .filter(({ sum }) => sum !== 0)
    .sort((a, b) => b.sum - a.sum);
  const s = fmtMoney(cents(bought.reduce((total, { sum }) => total + sum, 0)));
  const { rows, unseen } = listed(bought, DONE_SHOWN, ({ site, sum }) => ({
    ...{ t: siteName(site), v: fmtMoney(cents(sum)), href: `#/baustellen/${site.id}` },
  }));
  return {
    say: `${withColon(`${t("Material")} ${plabel(period)}`)} ${s}`,
    rows: rows.length > 0 ? rows : [{ t: t("Material"), v: s }],
    unseen,
    more: { label: t("Baustellen"), href: "#/baustellen" },
  };
}

const PHOTOS = /(?<!\p{L})(?:fotos?|bild(?:er)?|photos?|fotot|fotografi\p{L}*)(?!\p{L})/iu;

export const site = seenIn(["sites"], (asked) => {
  const site = siteOf(asked);
  if (!site) return budgets(asked);
  const { min, planMin, basis, basisIsOffer, total, entries, result: rest } = result(site, firm());
  const rows: AnswerRow[] = [
    { t: t("Status"), v: tWord(SITE_STATUS[site.status]?.label ?? site.status) },
    {
      t: t("Stunden"),
      v: ofPlan(min, planMin),
    },
  ];
  if (site.access && has(asked.text, "access")) rows.unshift({ t: site.access });
  if (PHOTOS.test(asked.text)) rows.unshift({ t: t("Fotos"), v: String(site.photos.length) });
  // "Wann ist das Dachgeschoss fertig?"
  const asksForDays = hasAny(asked.text, "when", "long", "late", "ends", "done");
  if (asksForDays) rows.push({ t: t("Zeitraum"), v: daysOf(site) });
  if (asked.period) {
    const { period } = asked;
    const booked = entries.filter(({ iso }) => within(period, iso));
    const minutes = booked.reduce((sum, { min }) => sum + min, 0);
    rows.push({ t: t("Stunden {p}", { p: plabel(period) }), v: hours(minutes) });
  }
  if (isAdmin()) {
    if (has(asked.text, "material") || has(asked.text, "bought"))
      rows.push(materialOf(site, asked));
    if (has(asked.text, "labor")) rows.push(laborOf(site, asked));
    const label = basisIsOffer ? t("Angebot (netto)") : t("Abgerechnet (netto)");
    if (basis) rows.push({ t: label, v: fmtMoney(basis) });
    rows.push(...costsIn(site, asked), { t: t("Kosten bisher"), v: fmtMoney(total) });
    if (basis) {
      const label = basisIsOffer ? t("Restbudget") : t("Ergebnis");
      rows.push({ t: label, v: fmtMoney(rest), bad: rest < 0 });
    }
  }
  return {
    say: joined(" – ", siteName(site), address(site)),
    rows,
    note:
      isAdmin() && basisIsOffer
        ? t("Noch nicht abgerechnet: das Ergebnis ist das restliche Budget des Angebots.")
        : undefined,
    more: { label: t("Öffnen"), href: `#/baustellen/${site.id}` },
  };
});
