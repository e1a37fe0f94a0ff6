// How long customers take from an invoice to its money.

import { hasPaidLate } from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import { daysBetween, fmtDate } from "../../../core/base/dates.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { type Surveyed, survey } from "../../../core/overview/survey.ts";
import { t, tn, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import {
  type Asked,
  buyerOf,
  customerOf,
  docLabel,
  invoicesLink,
  leading,
  listed,
  nameOn,
  ofCustomer,
  plabel,
  seenIn,
  whose,
  within,
} from "./common.ts";
import { daysText } from "./crew.ts";

/**
 * Caps the rows handed to listed. Averages, names and counts are still taken from the full lists.
 */
const SHOWN = 8;

const FASTEST = anyWord`am schnellsten, le plus (?:vite|rapidement), m[aeë] shpejt`;
const SLOWEST = anyWord`
  am (?:langsamsten|längsten), le plus (?:lentement|longtemps|de temps), m[aeë] (?:ngadal|gjat)[eë]?`;

/** "Wer zahlt immer zu spät?" */
const LATE = anyWord`spät, (?:en re)?tard, von\p{L}*`;
/**
 * An invoice without a due date is never late, and one paid on the due date itself is still in
 * time.
 */
const isLate = ({ doc, paidOn }: Surveyed) => Boolean(doc.dueDate) && paidOn > (doc.dueDate ?? "");
/**
 * More than half must be late: two of three are enough, two of four are not.
 */
const isUsuallyLate = ({ own }: { own: readonly Surveyed[] }) =>
  own.filter(isLate).length > own.length / 2;

/**
 * The callback uses daysOf and meanOf, constants declared further down, so it must not run while
 * the module is still loading.
 */
export const pace = seenIn(["list"], (asked: Asked) => {
  const { text, period, today, found } = asked;
  // Only invoices with a payment day and nothing left open count, and the period is checked
  // against that day, not the invoice date. A part payment therefore doesn't shorten any average.
  const paid = ofCustomer(survey(firm(), today).revenue, asked)
    .filter(({ paidOn, sums }) => paidOn && sums.open <= 0 && (!period || within(period, paidOn)))
    .sort((a, b) => compare(b.paidOn, a.paidOn));
  const p = period ? ` (${plabel(period)})` : "";
  const who = whose({ cust: found.cust });
  const more = invoicesLink();
  // This comes before the check for an empty list, because nobody having paid late is an answer of
  // its own ("niemand").
  if (hasPaidLate(text)) {
    const late = paid.filter(isLate);
    // The Set names a customer with several late invoices once, in the order of the latest
    // payment.
    const names = [...new Set(late.map(({ doc }) => nameOn(doc)))].join(", ") || t("niemand");
    const them = found.cust ? tn(late.length, "{n} Rechnung", "{n} Rechnungen") : names;
    return {
      say: `${withColon(t("Zu spät bezahlt") + who + p)} ${them}`,
      ...listed(late, SHOWN, ({ doc, paidOn }) => ({
        t: docLabel(doc),
        v: daysText(daysBetween(doc.dueDate ?? paidOn, paidOn)),
        sub: joined(
          " · ",
          t("fällig am {d}", { d: fmtDate(doc.dueDate) }),
          `${t("Bezahlt")} ${fmtDate(paidOn)}`,
        ),
        href: `#/dokument/${doc.id}`,
      })),
      more,
    };
  }
  if (paid.length === 0) {
    const none = t("Keine Zahlungen {p}.", { p: period ? plabel(period) : "" });
    // Without a period, {p} is filled with nothing and leaves a space before the full stop, which
    // is removed here.
    return { say: none.replace(" .", ".") + who, more };
  }
  // The list can't be empty from here on, so meanOf never divides by zero.
  const mean = t("Von der Rechnung bis zur Zahlung im Schnitt: {d}", { d: daysText(meanOf(paid)) });
  if (found.cust)
    return {
      say: mean + who + p,
      ...listed(paid, SHOWN, (one) => ({
        t: docLabel(one.doc),
        v: daysText(daysOf(one)),
        sub: joined(" ", t("Bezahlt"), fmtDate(one.paidOn)),
        href: `#/dokument/${one.doc.id}`,
      })),
      more,
    };
  // Slowest first unless the fastest are asked for.
  const sign = FASTEST.test(text) ? 1 : -1;
  const all = [...Map.groupBy(paid, ({ doc }) => buyerOf(doc))]
    .map(([id, own]) => ({ id, own, days: meanOf(own) }))
    .sort((a, b) => sign * (a.days - b.days));
  // When nobody is usually late, the list stays empty and all customers are shown instead.
  const late = LATE.test(text) ? all.filter(isUsuallyLate) : [];
  const shown = late.length > 0 ? late : all;
  const names = leading(shown, ({ days }) => days).map(({ own: [one] }) =>
    one ? nameOn(one.doc) : "",
  );
  const rank = FASTEST.test(text)
    ? t("Am schnellsten")
    : SLOWEST.test(text) || late.length > 0
      ? t("Am langsamsten")
      : "";
  // An empty rank drops this sentence, so a general question gets only the average.
  const first =
    rank && `${withColon(rank)} ${names.join(", ")} (${daysText(shown[0]?.days ?? 0)}). `;
  return {
    say: first + mean + p,
    ...listed(shown, SHOWN, ({ id, own, days }) => ({
      t: own[0] ? nameOn(own[0].doc) : "",
      v: daysText(days),
      sub: tn(own.length, "{n} Rechnung", "{n} Rechnungen"),
      href: customerOf(id) ? `#/kunden/${id}` : "#/rechnungen",
    })),
    more,
  };
});

/**
 * An invoice paid before its own date counts as 0 days, so it can't pull the average below zero.
 */
const daysOf = ({ doc, paidOn }: Surveyed) => Math.max(0, daysBetween(doc.date, paidOn));

/**
 * Needs at least one invoice, otherwise the result is NaN. Invoices paid after 3, 10 and 12 days
 * give 25 / 3, rounded to 8.
 */
const meanOf = (paid: readonly Surveyed[]) =>
  Math.round(paid.reduce((sum, one) => sum + daysOf(one), 0) / paid.length);
