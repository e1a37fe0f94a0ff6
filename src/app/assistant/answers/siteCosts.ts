// What sites cost and bring, and whether they keep to their plan.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { countIn, rankIn } from "../../../core/assistant/questions/extreme.ts";
import { isDearest } from "../../../core/assistant/questions/intent/phrases.ts";
import { limitIn } from "../../../core/assistant/questions/limit.ts";
import { anyStem } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { isAsked } from "../../../core/assistant/questions/spelling.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { type Cents, cents, fmtMoney, toCents } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { costKinds } from "../../../core/sites/cost.ts";
import { hourCost, results } from "../../../core/sites/result.ts";
import { SITE_STATUS, type Site } from "../../../core/sites/site.ts";
import { siteEntries } from "../../../core/sites/time.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import { HOW_MUCH } from "../found/suppliers.ts";
import {
  type Asked,
  hoursText,
  leading,
  listed,
  plabel,
  siteName,
  sitesLink,
  thisMonth,
  thisYear,
  within,
} from "./common.ts";

/** Those that were finished last. */
export const DONE_SHOWN = 8;

export const sitesText = (n: number) => tn(n, "{n} Baustelle", "{n} Baustellen");

export const hours = (minutes: number) => hoursText(minutes / 60);

/** "96 h / 190,9 h geplant" */
export const ofPlan = (min: number, planMin: number) =>
  joined(" / ", hours(min), planMin ? t("{h} geplant", { h: hours(planMin) }) : "");

/** "Welche Baustelle liegt über dem Budget?", "Wo haben wir Verlust gemacht?" */
export function budgets(asked: Asked): Answer {
  const { text, period } = asked;
  if (hasAny(text, "material", "subs") && isAdmin()) return boughtForAll(asked);
  const says = (...concepts: Concept[]) => hasAny(text, ...concepts);
  const limit = limitIn(text);
  // "Mehr als geplant" is told by what is left.
  const isOfPrice =
    !says("planned") && (says("spent", "price") || (COST.test(text) && !BUDGET.test(text)));
  const isOfCosts =
    isDearest(text) || ((says("best", "most", "least") || limit !== null) && isOfPrice);
  const isOfSize =
    !isOfPrice &&
    !says("budget", "brings", "earned") &&
    /^(?:larg|small)est$/.test(rankIn(text) ?? "");
  // Where most is lost there may be no loss at all.
  const isRanked = isOfCosts || (says("best", "most", "least") && !says("lost"));
  // What a site has brought is known when it is done.
  const isDone = says("past", "done", "hasLost") || (isRanked && !says("left"));
  // Any may be at a loss, but only those at work are still to keep to their budget.
  const isOfLoss = says("lost") && !isDone && !says("active") && !BUDGET.test(text);
  const isOfAll = isOfCosts || isOfLoss || isOfSize;
  const wanted = isOfAll ? ["aktiv", "fertig"] : [isDone ? "fertig" : "aktiv"];
  // "Gewinn der fertigen Baustellen dieses Jahr": each of them is told whole.
  const isFinished = says("done") && !isRanked && !says("not");
  // What a site cost in a part of it stands nowhere.
  const isWhole = !period || isFinished || (isRanked && period.key === "yearOf");
  const isThen = (site: Site) =>
    !period || (isFinished ? within(period, site.end) : isOfTime(site, period));
  const sites = firm().sites.filter((site) => wanted.includes(site.status) && isThen(site));
  // "Quel est le budget ?" asks for that of one.
  const asksWhich = says("which") && !HOW_MUCH.test(text);
  const isForAll = isRanked || asksWhich || says("sites", "lost", "dearest");
  if (sites.length === 0 || !isAdmin() || !isWhole || !isForAll)
    return { say: t("Welche Baustelle meinen Sie? Schreiben Sie den Namen oder die Nummer.") };
  const sign = isRanked && !says("least") ? -1 : 1;
  const told = isOfCosts || (isOfPrice && !says("lost")) ? "costs" : isOfSize ? "size" : "rest";
  const rows = balances(sites, told)
    .filter(({ n }) => !limit || (limit.isLeast ? n > toCents(limit.n) : n < toCents(limit.n)))
    .sort((a, b) => sign * (a.n - b.n))
    // "Die drei größten Baustellen"
    .slice(0, isRanked ? countIn(text) : undefined)
    .map(({ row }) => row);
  const shown = (say: string, most = DONE_SHOWN): Answer => ({
    ...{ say, ...listed(rows, most, (row) => row), more: sitesLink() },
  });
  const [first] = rows;
  if (limit) {
    const bound = `${limit.isLeast ? ">" : "<"} ${fmtMoney(toCents(limit.n))}`;
    return shown(`${sitesText(rows.length)} (${bound})`);
  }
  if (isRanked && first) {
    const p = joined(", ", first.sub, period ? plabel(period) : "");
    const names = leading(rows, ({ v }) => v).map((row) => row.t);
    return shown(`${withColon(names.join(", "))} ${first.v} (${p})`);
  }
  const lost = rows.filter(({ bad }) => bad).length;
  const minus = lost
    ? tn(lost, "{n} Baustelle ist im Minus.", "{n} Baustellen sind im Minus.")
    : t("Keine Baustelle ist im Minus.");
  const say = joined(
    " ",
    says("lost") ? minus : "",
    sayStates(sites),
    isFinished && !says("lost") ? `${withColon(t("Ergebnis"))} ${fmtMoney(broughtBy(sites))}` : "",
    period ? `(${plabel(period)})` : "",
  );
  return shown(say, Math.max(lost, DONE_SHOWN));
}

/** What each has cost, how much is ordered or billed, or what is left of it. */
function balances(sites: readonly Site[], told: "costs" | "size" | "rest") {
  const resultOf = results(firm(), sites);
  return sites.map((site) => {
    const { basis, basisIsOffer, result: rest, total } = resultOf(site);
    const [n, sub] = {
      costs: [total, t("Kosten bisher")] as const,
      size: [basis, basisIsOffer ? t("Angebot (netto)") : t("Abgerechnet (netto)")] as const,
      rest: [rest, basisIsOffer ? t("Restbudget") : t("Ergebnis")] as const,
    }[told];
    const row: AnswerRow = {
      ...{ t: siteName(site), v: basis || told === "costs" ? fmtMoney(n) : "–", sub },
      href: `#/baustellen/${site.id}`,
      bad: basis > 0 && rest < 0,
    };
    return { n, row };
  });
}

function sayStates(sites: readonly Site[]): string {
  const done = sites.filter(({ status }) => status === "fertig").length;
  const active = sites.length - done;
  return joined(
    " ",
    active > 0 ? tn(active, "{n} Baustelle in Arbeit.", "{n} Baustellen in Arbeit.") : "",
    done > 0 ? tn(done, "{n} Baustelle abgeschlossen.", "{n} Baustellen abgeschlossen.") : "",
  );
}

/** Those that are billed, together. */
function broughtBy(sites: readonly Site[]): Cents {
  const billed = sites.map(results(firm(), sites)).filter(({ basisIsOffer }) => !basisIsOffer);
  return cents(billed.reduce((total, { result: rest }) => total + rest, 0));
}

const BUDGET = /bud?get|buxhet/iu;
const COST = anyStem`kosten, gekostet, co[uû]t, kost[oë], kusht`;

/** Whether somebody worked there then, or something was bought for it. */
const isOfTime = ({ id, costs }: Site, period: Period) =>
  [...siteEntries(firm(), id).map(({ iso }) => iso), ...costs.map(({ date }) => date)].some((day) =>
    within(period, day),
  );

/** "Welche Baustelle hat mehr Stunden gebraucht als geplant?" */
export function overPlan(sites: readonly Site[], period: Period | null): Answer {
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
export function costsIn({ name, costs }: Site, { text }: Asked): AnswerRow[] {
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

/** "Was kosten uns die Subunternehmer?", else what was bought */
function kindIn(text: string) {
  const isOfOthers = has(text, "subs");
  const label = isOfOthers ? tWord(costKinds.fremd) : t("Material");
  return { kind: isOfOthers ? "fremd" : "material", label };
}

const sumOf = ({ costs }: Site, wanted: string, period: Period | null) =>
  cents(
    costs
      .filter(({ kind, date }) => kind === wanted && (!period || within(period, date)))
      .reduce((total, { amount }) => total + toCents(amount), 0),
  );

/** What was bought for it, in the period that is asked for. */
export function boughtFor(site: Site, { period, text }: Asked): AnswerRow {
  const { kind, label } = kindIn(text);
  const v = fmtMoney(sumOf(site, kind, period));
  return { t: joined(" ", label, period ? plabel(period) : ""), v };
}

/** "Was hat die Arbeit im September gekostet?" */
export function laborOf(site: Site, { period }: Asked): AnswerRow {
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
export function boughtForAll(asked: Asked): Answer {
  const { kind, label } = kindIn(asked.text);
  const usual = kind === "material" ? thisMonth : thisYear;
  const period = asked.period ?? usual(asked.today);
  const bought = firm()
    .sites.map((site) => ({ site, sum: sumOf(site, kind, period) }))
    .filter(({ sum }) => sum !== 0)
    .sort((a, b) => b.sum - a.sum);
  const s = fmtMoney(cents(bought.reduce((total, { sum }) => total + sum, 0)));
  const { rows, unseen } = listed(bought, DONE_SHOWN, ({ site, sum }) => ({
    ...{ t: siteName(site), v: fmtMoney(sum), href: `#/baustellen/${site.id}` },
  }));
  return {
    say: `${withColon(`${label} ${plabel(period)}`)} ${s}`,
    rows: rows.length > 0 ? rows : [{ t: label, v: s }],
    unseen,
    more: sitesLink(),
  };
}
