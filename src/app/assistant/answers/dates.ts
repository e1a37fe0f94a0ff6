// Appointments.

import { has } from "../../../core/assistant/questions/concepts.ts";
import { extremeIn } from "../../../core/assistant/questions/extreme.ts";
import { isNobody } from "../../../core/assistant/questions/intent/intents.ts";
import { type PartOfDay, partOfDay } from "../../../core/assistant/questions/partOfDay.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { isAsked } from "../../../core/assistant/questions/spelling.ts";
import { norm, words } from "../../../core/assistant/words/text.ts";
import { addDays, fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { type CalendarEvent, EVENT_KINDS, isWholeDay, lastDay } from "../../../core/sites/event.ts";
import { label as tradeName } from "../../../core/sites/trades.ts";
import { hm } from "../../../core/staff/attendance/times.ts";
import { empName } from "../../../core/staff/employee.ts";
import { type TextKey, t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  customerOf,
  listed,
  plabel,
  seenIn,
  siteName,
  sitesLink,
  sitesMeant,
  whose,
} from "./common.ts";
import { deadlineCalled, dueIn, tell } from "./deadlines.ts";
import { subIn } from "./records.ts";
import { site, sitesActive } from "./sites.ts";

const SHOWN = 10;
const A_YEAR = 365;
const A_WEEK = 7;

export const calendar = seenIn(["calendar"], (asked) => {
  const { today, text, found } = asked;
  const { meant, isCalled } = eventsMeant(asked);
  // "Wann haben wir die Turnhalle gemacht?" asks for no single day of it.
  const isWork = has(text, "when") && has(text, "made") && !isCalled;
  if (found.site && isWork && canView("sites")) return site(asked);
  // "Wann muss der Lohnnachweis an die BG?"
  const isOther = !isCalled && isNobody(found);
  const due = isOther && !has(text, "calendar") ? deadlineCalled(asked) : null;
  if (due) return due;
  const isNamed =
    asked.dropped !== undefined ||
    meant.length < firm().events.length ||
    has(text, "when") ||
    NEXT.test(text);
  // "Wann waren wir zuletzt dort?"
  const isLast = has(text, "calendar") && extremeIn(text) === "newest";
  const isPast = !asked.period && ((isNamed && has(text, "past")) || isLast);
  const past: Period = { key: "days", from: addDays(today, -A_YEAR), to: today };
  const period = isPast ? past : left(asked);
  // Who asks when something is means the next time.
  const span = period ?? { from: today, to: isNamed ? "9999" : today };
  const half = halfIn(text);
  const isMeeting = found.cust && !asked.dropped && has(text, "when") && MEETING.test(text);
  const events = meant
    .filter((event) => event.date <= span.to && lastDay(event) >= span.from)
    .filter(({ kind }) => !isMeeting || kind !== "einsatz")
    .filter((event) => !half || isWholeDay(event) || isIn(half, event))
    .sort((a, b) => compare(a.date + a.from, b.date + b.from));
  if (isPast) events.reverse();
  const p =
    (period ? plabel(period) : isNamed ? t("ab heute") : t("heute")) +
    (half ? ` (${t(HALVES[half])})` : "") +
    (isWithCustomer(asked) ? ` (${tWord(EVENT_KINDS.kunde.label)})` : "") +
    (isOfVisits(asked) ? ` (${tWord(EVENT_KINDS.besichtigung.label)})` : "");
  const more = { label: t("Termine"), href: "#/termine" };
  if (events.length === 0) {
    const say = t("Keine Termine {p}.", { p });
    if (!isNamed && !half) return { say };
    return workedThere(asked, isPast) ?? { say: say + whose(found), more };
  }
  const next = isPast || asked.dropped ? undefined : nextOf(events, asked);
  return {
    say: next
      ? `${withColon(t("Nächster Termin") + whose(found))} ${joined(", ", next.title, timeOf(next))}`
      : tn(events.length, "{n} Termin {p}:", "{n} Termine {p}:", { p: p + whose(found) }),
    ...listed(next ? [next] : events, SHOWN, (event) => eventRow(event, asked, isNamed)),
    more,
    also: tasksOf(asked),
  };
});

/** Those of whom and what the question names, as far as there are any. */
function eventsMeant(asked: Asked) {
  const named = firm().events.filter((event) => isMeant(event, asked));
  const called = firm().events.filter((event) => isCalled(event, asked));
  const own = called.filter((event) => named.includes(event));
  const titled = own.length > 0 ? own : called;
  return { meant: titled.length > 0 ? titled : named, isCalled: called.length > 0 };
}

/** Where no appointment stands, it was worked there all the same. */
function workedThere(asked: Asked, isPast: boolean): Answer | null {
  const [first, ...others] = sitesMeant(asked.found);
  const at = asked.found.cust || others.length > 0 ? asked.found.site : first?.id;
  const isDone = byId(firm().sites, at)?.status === "fertig" && !asked.period;
  const isVisit = (isPast || isDone) && !has(asked.text, "calendar") && canView("sites");
  if (!isVisit || !first) return null;
  return at ? site({ ...asked, found: { ...asked.found, site: at } }) : sitesActive(asked);
}

/** The daily work on sites would hide the others. */
const apartFromWork = (events: readonly CalendarEvent[]) =>
  events.filter(({ kind }) => kind !== "einsatz");

/** "Wann ist der nächste Termin?", but one of today may be over. */
function nextOf(events: readonly CalendarEvent[], { text, today }: Asked) {
  if (!NEXT.test(text)) return undefined;
  const isAhead = (event: CalendarEvent) =>
    event.date > today || isWholeDay(event) || event.from >= hm(Date.now());
  return apartFromWork(events).find(isAhead) ?? events.find(isAhead);
}

/** Who asks for some of them sees with whom they are. */
function eventRow(event: CalendarEvent, asked: Asked, isNamed: boolean): AnswerRow {
  const { title, customerId, siteId, place, empIds, date } = event;
  // Whom the question names stands there already, and a site tells whose it is.
  const isNew = isNamed && !asked.found.cust && (isWithCustomer(asked) || !siteId);
  return {
    t: title || t("Termin"),
    v: timeOf(event),
    sub: joined(
      " · ",
      isNew ? custName(customerOf(customerId)) : "",
      siteId ? siteName(byId(firm().sites, siteId)) : place,
      asked.withPeople ? empIds.map((id) => empName(byId(firm().employees, id))).join(", ") : "",
    ),
    href: `#/termine?d=${date}`,
  };
}

/** "Wann haben wir den Termin mit Faller?" asks for no day of work at his place. */
const MEETING = pattern`
  (?<!\p{L})(?:
    termin(?:in|i)?|besprechung|treffen|verabredung|rendez-vous|rdv|réunion|takim(?:in|i)?
  ) (?:mit|avec|me)(?!\p{L})`;

const NEXT = anyWord`
  nächste[rn]? (?:\p{L}+)?termin, prochain (?:rendez|rdv),
  (?:takimi\p{L}?|termini\p{L}?) (?:tjet[eë]r|i ardhsh[eë]m|i radh[eë]s)`;
const APPOINTMENT = pattern`
  termin|rendez|rdv|takim|besichtig|besprech|visite|réunion|einsatz|einsätze|[kc]alend|agenda
  |(?<!\p{L})(?:wann|quand|kur|uhr)(?!\p{L})`;

/** "Was steht heute an?" asks for more than appointments. */
function tasksOf(asked: Asked): Answer | undefined {
  const { text, found, period, today, dropped } = asked;
  const isOfAll =
    isNobody(found) && !dropped && !APPOINTMENT.test(text) && !has(text, "free") && !halfIn(text);
  const isNear = period && period.to >= today && period.to <= addDays(period.from, A_WEEK);
  if (!isOfAll || !isNear || !canView("deadlines")) return undefined;
  const due = dueIn(asked, 0);
  return due.length > 0 ? tell(due, plabel(period)) : undefined;
}

/** "Wann kommt der Elektriker?" is told by the plans of the sites. */
export function subcontractor({ text, found }: Asked): Answer | null {
  const sub = found.emp || found.cust || !canView("sites") ? undefined : subIn(text);
  const phases = firm()
    .sites.filter(({ id }) => !found.site || id === found.site)
    .flatMap((place) => place.plan.map((phase) => ({ place, phase })))
    .filter(({ phase }) => phase.by === sub?.id)
    .sort((a, b) => compare(b.phase.from, a.phase.from));
  if (!sub || phases.length === 0) return null;
  return {
    say: joined(" · ", sub.name, tWord(tradeName(sub.trade))),
    rows: phases.map(({ place, phase: { from, to } }) => ({
      ...{ t: siteName(place), v: joined(" – ", fmtDate(from), fmtDate(to)) },
      href: `#/baustellen/${place.id}`,
    })),
    more: sitesLink(),
  };
}

/** "Habe ich morgen Vormittag Termine?" */
const halfIn = (text: string) => partOfDay(text)?.part ?? null;
const HALVES = {
  am: "bis 12 Uhr",
  pm: "ab 12 Uhr",
  eve: "ab 17 Uhr",
} as const satisfies Record<PartOfDay, TextKey>;
const isIn = (half: PartOfDay, { from, to }: CalendarEvent) =>
  half === "am" ? from < "12:00" : (to || from) > (half === "pm" ? "12:00" : "17:00");

/** "Was steht diese Woche noch an?" */
const left = ({ period, today, text }: Asked): Period | null =>
  period && period.from < today && today <= period.to && has(text, "still")
    ? { key: "days", from: today, to: period.to }
    : period;

/** "Welche Kundentermine haben wir?" asks for no work on a site. */
const isWithCustomer = (asked: Asked) =>
  !asked.found.cust &&
  !asked.found.site &&
  !asked.dropped?.state &&
  (has(asked.text, "customer") || WITH_WHOM.test(asked.text));

/** "Besichtigungen diese Woche" */
const isOfVisits = ({ text, dropped }: Asked) => !dropped?.state && VISIT.test(text);
const VISIT = anyWord`besichtigung(?:en|stermine?)?, visites?(?! médicale)`;

/** "Mit wem habe ich am Mittwoch den Termin?" */
const WITH_WHOM = anyWord`(?:mit|bei) wem, (?:avec|chez) qui, me k[eë](?:nd)?`;

/** With whom or where, when the question names it. */
function isMeant(event: CalendarEvent, asked: Asked): boolean {
  const { customerId, siteId, empIds, kind } = event;
  const { cust, site, emp, town } = asked.found;
  if (isWithCustomer(asked) && (!customerId || kind === "einsatz")) return false;
  if (isOfVisits(asked) && kind !== "besichtigung") return false;
  if (site) return siteId === site || (!siteId && Boolean(cust) && customerId === cust);
  if (cust) return customerId === cust;
  if (town && !isInTown(event, town)) return false;
  return !emp || empIds.includes(emp);
}

/** Without a site it is where it says itself, or at the customer's. */
function isInTown({ siteId, place, customerId }: CalendarEvent, town: string): boolean {
  const city = byId(firm().sites, siteId)?.city ?? (place || customerOf(customerId)?.city);
  return ` ${norm(city)} `.includes(` ${norm(town)} `);
}

/** "Wann ist das Aufmaß?" The names of sites stand in titles too. */
function isCalled({ title, siteId }: CalendarEvent, { text }: Asked): boolean {
  const said = words(text).filter((word) => word.length > 4 && !isAsked(word));
  const place = words(byId(firm().sites, siteId)?.name);
  return words(title).some((word) => said.includes(word) && !place.includes(word));
}

function timeOf(event: CalendarEvent): string {
  const [from, to] = isWholeDay(event) ? ["", ""] : [event.from, event.to];
  const [first, last] = [event.date, lastDay(event)].map(fmtDate);
  return first === last
    ? joined(" ", first, joined("–", from, to))
    : joined(" – ", joined(" ", first, from), joined(" ", last, to));
}
