// Deadlines, appointments, and the reports that wait for their invoice.

import { has } from "../../../core/assistant/concepts.ts";
import type { Period } from "../../../core/assistant/period.ts";
import { addDays, fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import type { Area } from "../../../core/deadlines/deadline.ts";
import { type CalendarEvent, isWholeDay, lastDay } from "../../../core/sites/event.ts";
import { readyToBill } from "../../../core/sites/report.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { collect } from "../../fleet/deadlines/gather.ts";
import type { Answer } from "../answer.ts";
import { type Asked, plabel, seenIn, siteName, within } from "./common.ts";

const SHOWN = 10;
const REPORTS_SHOWN = 8;
/** Days ahead, when the question names no period. */
const SOON = 14;
const A_YEAR = 365;

function dueOf({ text, period, today }: Asked, only?: Area): Answer {
  // Who asks for a vehicle's inspection wants its day, however far that is.
  const wanted = only ?? (has(text, "vehicle") ? "fahrzeug" : undefined);
  const span = period ?? { from: today, to: addDays(today, wanted ? A_YEAR : SOON) };
  const due = collect().filter(
    ({ date, area }) =>
      date && (date < today || within(span, date)) && (!wanted || area === wanted),
  );
  if (due.length === 0) return { say: t("Nichts läuft ab und nichts ist überfällig.") };
  const one = "{n} Frist ist fällig oder läuft bald ab:";
  const many = "{n} Fristen sind fällig oder laufen bald ab:";
  return {
    say: tn(due.length, one, many),
    rows: due.slice(0, SHOWN).map(({ title, sub, date, href }) => ({
      ...{ t: title, v: fmtDate(date), sub, href, bad: date < today },
    })),
    more: { label: t("Fristen"), href: "#/fristen" },
  };
}

export const deadlines = seenIn(["deadlines"], (asked) => dueOf(asked));

/** What the firm has to pay itself. */
export const bills = seenIn(["bills"], (asked) => ({
  ...dueOf(asked, "eingang"),
  more: { label: t("Eingangsrechnungen"), href: "#/eingang" },
}));

export const calendar = seenIn(["calendar"], (asked) => {
  const { today } = asked;
  // Who asks when something is means the next time.
  const meant = firm().events.filter((event) => isMeant(event, asked));
  const isNamed = meant.length < firm().events.length || has(asked.text, "when");
  // "Wann waren wir zuletzt dort?"
  const isPast = !asked.period && isNamed && has(asked.text, "past");
  const past: Period = { key: "days", from: addDays(today, -A_YEAR), to: today };
  const period = isPast ? past : asked.period;
  const span = period ?? { from: today, to: isNamed ? "9999" : today };
  const p = period ? plabel(period) : isNamed ? t("ab heute") : t("heute");
  const events = meant
    .filter((event) => event.date <= span.to && lastDay(event) >= span.from)
    .sort((a, b) => compare(a.date + a.from, b.date + b.from));
  if (isPast) events.reverse();
  if (events.length === 0) return { say: t("Keine Termine {p}.", { p }) };
  return {
    say: tn(events.length, "{n} Termin {p}:", "{n} Termine {p}:", { p }),
    rows: events.slice(0, SHOWN).map((event) => ({
      t: event.title || t("Termin"),
      v: timeOf(event),
      sub: event.siteId ? siteName(byId(firm().sites, event.siteId)) : event.place,
      href: `#/termine?d=${event.date}`,
    })),
    more: { label: t("Termine"), href: "#/termine" },
  };
});

/** With whom or where, when the question names it. */
function isMeant({ customerId, siteId, empIds }: CalendarEvent, { found }: Asked): boolean {
  const { cust, site, emp } = found;
  if (site) return siteId === site;
  if (cust) return customerId === cust;
  return !emp || empIds.includes(emp);
}

function timeOf(event: CalendarEvent): string {
  const { date, from, to } = event;
  return joined(" ", fmtDate(date), isWholeDay(event) ? "" : joined("–", from, to));
}

export const reports = seenIn(["reports"], () => {
  const signed = readyToBill(firm());
  if (signed.length === 0) {
    return { say: t("Kein unterschriebener Arbeitsbericht wartet auf die Rechnung.") };
  }
  const one = "{n} unterschriebener Arbeitsbericht ist noch nicht abgerechnet.";
  const many = "{n} unterschriebene Arbeitsberichte sind noch nicht abgerechnet.";
  return {
    say: tn(signed.length, one, many),
    rows: signed.slice(0, REPORTS_SHOWN).map(({ id, number, date, siteId }) => ({
      t: joined(" · ", number, fmtDate(date)),
      v: siteId ? siteName(byId(firm().sites, siteId)) : "",
      href: `#/berichte/${id}`,
    })),
    more: { label: t("Arbeitsberichte"), href: "#/berichte" },
  };
});
