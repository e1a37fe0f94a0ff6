// Work reports: those that wait for their invoice, unless others are asked for.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { extremeIn } from "../../../core/assistant/questions/extreme.ts";
import { hasNoInvoice } from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { billedBy, type ReportStatus, STATUS, status, totals } from "../../../core/sites/report.ts";
import { t, tn, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { otherPaper } from "../found/papers.ts";
import {
  type Asked,
  hoursText,
  listed,
  plabel,
  seenIn,
  siteName,
  sitesMeant,
  whose,
  within,
} from "./common.ts";

/**
 * Lists work reports and counts them in a sentence that fits their state. The wording of the
 * question first decides which state is wanted, by default the signed ones without an invoice;
 * then site, customer, town and period narrow the list. The state isn't read off the report alone
 * but worked out with the invoices that bill it. Count and hours cover all reports that fit, while
 * the rows go through a limit.
 */
const SHOWN = 8;

const all = (n: number) =>
  n > 0 ? tn(n, "{n} Arbeitsbericht.", "{n} Arbeitsberichte.") : t("Keine Arbeitsberichte.");

/**
 * Two states have sentences for none at all that are good news; billed reports and all reports
 * share the plain count.
 */
const SAYS: Readonly<Record<ReportStatus | "alle", (n: number) => string>> = {
  offen: (n) =>
    n > 0
      ? tn(
          n,
          "{n} Arbeitsbericht ist noch nicht unterschrieben.",
          "{n} Arbeitsberichte sind noch nicht unterschrieben.",
        )
      : t("Alle Arbeitsberichte sind unterschrieben."),
  unterschrieben: (n) =>
    n > 0
      ? tn(
          n,
          "{n} unterschriebener Arbeitsbericht ist noch nicht abgerechnet.",
          "{n} unterschriebene Arbeitsberichte sind noch nicht abgerechnet.",
        )
      : t("Kein unterschriebener Arbeitsbericht wartet auf die Rechnung."),
  abgerechnet: all,
  alle: all,
};

/** "Welche gibt es?", "Wie viele gibt es für die Büroetage?" */
function wantedIn(asked: Asked): ReportStatus | "alle" {
  // A report named by its number, or a state dropped from the question, must not be filtered by
  // state.
  if (asked.dropped?.state || otherPaper(asked.typed)) return "alle";
  const { text, found, period } = asked;
  if (has(text, "unsigned")) return "offen";
  // "Open" means waiting for the invoice here, not for the signature, which is why "unsigned" is
  // tested before it.
  if (hasAny(text, "unbilled", "open") || hasNoInvoice(text)) return "unterschrieben";
  if (extremeIn(text) === "newest") return "alle";
  const isChosen = hasAny(text, "which", "count");
  const isPart = found.site || found.cust || found.town || period || isChosen;
  // Something that narrows the question, together with the word for reports, asks for all of them:
  // "Wie viele gibt es für die Büroetage?" counts billed ones, too.
  return isPart && has(text, "reports") ? "alle" : "unterschrieben";
}

/** "Welche vom Oktober sind schon unterschrieben?" */
const SIGNED = anyWord`unterschrieben\p{L}*, signée?s?, n[eë]nshkru\p{L}*`;

export const reports = seenIn(["reports"], (asked) => {
  const { found, today } = asked;
  const { cust, site, town } = found;
  const there = sitesMeant({ town }).map(({ id }) => id);
  const wanted = wantedIn(asked);
  // "Was ist heute abzurechnen?"
  const isNow = wanted !== "alle" && asked.period?.to === today && asked.period.from === today;
  const invoices = billedBy(firm().docs);
  const isSigned =
    wanted === "alle" && !asked.dropped && SIGNED.test(asked.text) && !has(asked.text, "all");
  const named = otherPaper(asked.typed)?.id;
  // Asking what is to be billed today means all that wait today, not just the reports written
  // today, so the period is dropped.
  const period = isNow ? null : asked.period;
  // A question for signed reports drops only the open ones, so billed ones stay. Those waiting for
  // an invoice keep their stored order; others come newest first, by date and then by number,
  // which lets the slice take the last report.
  const meant = firm()
    .reports.filter(
      (report) =>
        (!named || report.id === named) &&
        !(isSigned && status(report, invoices) === "offen") &&
        (wanted === "alle" || status(report, invoices) === wanted) &&
        (!cust || report.customerId === cust) &&
        (!site || report.siteId === site) &&
        (!town || there.includes(report.siteId)) &&
        (!period || within(period, report.date)),
    )
    .sort((a, b) =>
      wanted === "unterschrieben" ? 0 : compare(b.date + b.number, a.date + a.number),
    )
    // "Der letzte Regiebericht"
    .slice(0, extremeIn(asked.text) === "newest" && !asked.dropped ? 1 : undefined);
  const p = joined(
    ", ",
    isSigned ? t(STATUS.unterschrieben.label) : "",
    period ? plabel(period) : "",
  );
  const w = whose({ cust, site, town }) + (p && ` (${p})`);
  // "Wie viele Regiestunden haben wir?"
  const h = meant.reduce((sum, report) => sum + totals(report).hours, 0);
  const hours = has(asked.text, "hours") ? `${withColon(t("Stunden"))} ${hoursText(h)}` : "";
  const say = joined(" ", SAYS[wanted](meant.length) + w, hours);
  // With nothing waiting and nothing that narrowed the question the sentence is enough, without
  // rows or link.
  if (meant.length === 0 && wanted === "unterschrieben" && !w) return { say };
  return {
    say,
    ...listed(meant, SHOWN, (report) => ({
      t: joined(" · ", report.number, fmtDate(report.date)),
      v: report.siteId ? siteName(byId(firm().sites, report.siteId)) : "",
      sub: wanted === "alle" ? t(STATUS[status(report, invoices)].label) : undefined,
      href: `#/berichte/${report.id}`,
    })),
    more: { label: t("Arbeitsberichte"), href: "#/berichte" },
  };
});
