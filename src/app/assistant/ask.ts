// From a question to its answer: off the firm's work, a page to open, the program's help, or the firm's own data.

import {
  asksHow,
  type Concept,
  conceptsIn,
  isTopic,
  wants,
} from "../../core/assistant/concepts.ts";
import { domain } from "../../core/assistant/domain.ts";
import { implied } from "../../core/assistant/implied.ts";
import { type Intent, intent } from "../../core/assistant/intent.ts";
import { type Period, period } from "../../core/assistant/period.ts";
import { spelled } from "../../core/assistant/spelling.ts";
import { words } from "../../core/assistant/text.ts";
import { addDays, todayISO } from "../../core/base/dates.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { canView, readOnly } from "../base/roles.ts";
import type { Answer } from "./answer.ts";
import { bills } from "./answers/bills.ts";
import { buy, price } from "./answers/catalog.ts";
import { type Asked, deny } from "./answers/common.ts";
import { crew } from "./answers/crew.ts";
import { calendar, reports } from "./answers/dates.ts";
import { deadlineCalled, deadlines } from "./answers/deadlines.ts";
import { vehicle } from "./answers/fleet.ts";
import {
  invoices,
  openInvoices,
  overdueInvoices,
  payments,
  revenue,
  topCustomers,
} from "./answers/invoices.ts";
import { offerRate, offersOpen, offersWaiting } from "./answers/offers.ts";
import { customer, doc, inBook } from "./answers/records.ts";
import { site, sitesActive } from "./answers/sites.ts";
import { absent, employee, hours, hoursMissing, vacationLeft } from "./answers/staff.ts";
import { ents, isName, stranger, unknownSupplier, withParts } from "./found.ts";
import { heeded, notFound } from "./heeded.ts";
import { CHOSEN, FROM_MESSAGE, FROM_OFFER, helpAnswer, ONE } from "./help.ts";
import { OPENED, open } from "./open.ts";

export const EXAMPLES = [
  "Welche Rechnungen sind offen?",
  "Wer arbeitet heute wo?",
  "Umsatz letzten Monat",
  "Welche Fristen laufen bald ab?",
  "Angebote ohne Antwort",
  "Wie storniere ich eine Rechnung?",
] as const satisfies TextKey[];

const HANDLERS: Readonly<Record<Intent, (asked: Asked) => Answer>> = {
  "inv.open": openInvoices,
  "inv.overdue": overdueInvoices,
  invoices,
  revenue,
  payments,
  "top.customers": topCustomers,
  "offer.open": offersOpen,
  "offer.waiting": offersWaiting,
  "offer.rate": offerRate,
  crew,
  absent,
  "hours.missing": hoursMissing,
  hours,
  "site.hours": site,
  "vacation.left": vacationLeft,
  "sites.active": sitesActive,
  "site.budget": site,
  site,
  deadlines,
  vehicle,
  bills,
  calendar,
  reports,
  contact: customer,
  customer,
  employee,
  doc,
  price,
  buy,
  "offer.draft": draft,
};

const MOST_CHARACTERS = 2000;
const A_MONTH = 31;

/** Nothing for an empty question. */
export function ask(question: string): Answer | null {
  const typed = question.trim().slice(0, MOST_CHARACTERS);
  return typed ? (askBoth(typed) ?? askOne(typed)) : null;
}

/** "Wer ist krank und wer fehlt auf der Baustelle?", but not "Was schuldet er uns und seit wann?" */
const AND =
  /[,.?!]?\s+(?:und|et|dhe)\s+(?=(?:wer|was|wie|wo|wann|welche|qui|que|quel|combien|comment|quand|où|kush|sa|si|qysh|kur|ku|cil|çka|çfarë)(?!\p{L}))|\?\s+(?=\S)/iu;

function askBoth(typed: string): Answer | null {
  const [first = "", second = "", ...more] = typed.split(AND);
  const aims = [first, second].map((part) => intent(part));
  const isWhole = [first, second].every((part) => [...conceptsIn(part)].some(isTopic));
  if (!isWhole || more.length > 0 || aims.includes(null) || aims[0] === aims[1]) return null;
  // The second one may speak of the first one's customer.
  if (Object.values(withParts(typed, ents(typed))).some(Boolean)) return null;
  // "Wie viele gingen letzte Woche raus und wie viele wurden bezahlt?"
  const isSum = aims[1] === "payments" || aims[1] === "revenue" || aims[1] === "hours";
  const shared = isSum && !period(second) ? period(first) : null;
  const [answer, other] = [askOne(first), askOne(second, shared)];
  return { ...answer, also: other, chips: other.chips ?? answer.chips };
}

function askOne(typed: string, given: Period | null = null): Answer {
  const text = spelled(typed, isName);
  const found = withParts(text, ents(typed));
  const topic = domain(text, found);
  if (topic === "off") return refuse();
  const aim = intent(text, found) ?? (topic === "work" ? null : implied(text));
  const who = stranger(typed, aim, found);
  const creditor = unknownSupplier(typed, aim, found);
  const today = todayISO();
  const isPast = wants(text, "past");
  const meant = period(text, today, aim !== null && AHEAD.has(aim) && !isPast) ?? given;
  // "Krank September", asked in October
  const wasIll = wants(text, "ill") && meant && meant.from > addDays(today, A_MONTH);
  const asked = { typed, text, found, today, period: wasIll ? period(text, today) : meant };
  // "Zeig mir die Rechnungen vom Februar", but "RE-2026-0015" is no year.
  const asksForPart = meant !== null && !found.doc;
  return (
    helpAnswer(typed, CHOSEN) ||
    (wants(text, "nav") && (!aim || (OPENED.has(aim) && !asksForPart)) && open(text, found)) ||
    howTo(text, aim) ||
    (who && notFound(who)) ||
    (creditor && { say: t("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: creditor }) }) ||
    (!aim && wants(text, "you") && helpAnswer("Ruvo", ONE)) ||
    (aim === "contact" && inBook(asked)) ||
    (aim && answerTo(isPast && aim === "crew" ? worked(asked) : aim, asked)) ||
    (!saysAny(text, "pay", "weather", "count") && helpAnswer(text, ONE)) ||
    (topic === "work" || asksHow(text) || meant ? unknown() : refuse())
  );
}

const answerTo = (aim: Intent, asked: Asked): Answer =>
  heeded(HANDLERS[aim](asked), aim, asked) ?? deadlineCalled(asked) ?? unknown();

const saysAny = (text: string, ...concepts: Concept[]) =>
  concepts.some((concept) => wants(text, concept));

/** What the program's help says, when it is asked how something is done. */
function howTo(text: string, aim: Intent | null): Answer | null {
  // "Was ist nächste Woche geplant?" only begins like "Was ist ein Storno?"
  const isDay =
    aim === "calendar" &&
    saysAny(text, "calendar") &&
    !saysAny(text, "explain") &&
    period(text) !== null;
  const isHow = asksHow(text) || (wants(text, "may") && wants(text, "change"));
  if (!isHow || aim === "buy" || isDay) return null;
  const article = helpAnswer(text, saysAny(text, "create", "fresh", "explain", "send") ? ONE : 2);
  if (article) return article;
  // No list tells how an entry is made.
  if (wants(text, "change")) return helpAnswer(withoutVerbs(text), ONE) ?? unknown();
  if (aim !== "offer.draft") return null;
  return helpAnswer(t(wants(text, "invoice") ? FROM_OFFER : FROM_MESSAGE), CHOSEN);
}

const CHANGES =
  /^(?:fug|hinzu|trag|erfass|geb|druck|imprim|print|seh|voir|shoh|chang|note|saisi|regjistr|shen|losch|ander|ajout|supprim|modif|shto|ndrysh|fshi)/;

/** "Füge … hinzu" and "lösche" say nothing of what it is about. Hours are a unit too, which the search drops. */
const withoutVerbs = (text: string) =>
  words(text)
    .filter((word) => !CHANGES.test(word))
    .concat(wants(text, "hours") ? "zeiterfassung" : [])
    .join(" ");

/** Who worked in a month is told by the hours: a plan is for a day. */
function worked({ found, period }: Asked): Intent {
  if (!period || period.from === period.to) return "crew";
  return found.site && !canView("staff") ? "site.hours" : "hours";
}

/** They look ahead: "Februar" is the coming one. */
const AHEAD: ReadonlySet<Intent> = new Set<Intent>(["calendar", "crew", "absent", "deadlines"]);

const examples = (count: number) => EXAMPLES.slice(0, count).map((example) => t(example));

function refuse(): Answer {
  return {
    say: t(
      "Ich helfe nur bei der Arbeit Ihrer Firma: Angebote, Rechnungen, Baustellen, Material, Mitarbeiter und Pelmor.",
    ),
    chips: examples(3),
  };
}

function unknown(): Answer {
  return {
    say: t(
      "Dazu habe ich keine Antwort in Ihren Daten. Ich kenne: Rechnungen, Angebote, Umsatz, Baustellen, Stunden, Urlaub, Fristen, Termine, Kunden und den Leistungskatalog.",
    ),
    chips: examples(4),
  };
}

function draft({ typed }: Asked): Answer {
  if (!canView("editor") || readOnly()) return deny();
  return {
    say: t(
      "Ich habe „Aus Nachricht“ geöffnet. Prüfen Sie die Positionen, dann entsteht ein Entwurf.",
    ),
    message: typed,
  };
}
