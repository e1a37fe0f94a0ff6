// From a question to its answer: off the firm's work, a page to open, the program's help, or the firm's own data.

import { asksHow, wants } from "../../core/assistant/concepts.ts";
import { domain } from "../../core/assistant/domain.ts";
import { type Found, type Intent, intent } from "../../core/assistant/intent.ts";
import { period } from "../../core/assistant/period.ts";
import { spelled } from "../../core/assistant/spelling.ts";
import { matchesAny, readings, stems, words } from "../../core/assistant/text.ts";
import { addDays, todayISO } from "../../core/base/dates.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { canView, readOnly, type ViewName } from "../base/roles.ts";
import { go } from "../frame/router.tsx";
import type { Answer } from "./answer.ts";
import { buy, price } from "./answers/catalog.ts";
import { type Asked, deny } from "./answers/common.ts";
import { calendar, reports } from "./answers/dates.ts";
import { bills, deadlines } from "./answers/deadlines.ts";
import {
  invoices,
  openInvoices,
  overdueInvoices,
  payments,
  revenue,
  topCustomers,
} from "./answers/invoices.ts";
import { offerRate, offersOpen, offersWaiting } from "./answers/offers.ts";
import { customer, doc } from "./answers/records.ts";
import { site, sitesActive } from "./answers/sites.ts";
import { absent, crew, employee, hours, hoursMissing, vacationLeft } from "./answers/staff.ts";
import { ents, isName, stranger, unknownSupplier, withParts } from "./found.ts";
import { CHOSEN, helpAnswer } from "./help.ts";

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
  if (!typed) return null;
  const text = spelled(typed, isName);
  const found = withParts(text, ents(typed));
  const topic = domain(text, found);
  if (topic === "off") return refuse();
  const aim = intent(text, found);
  const who = stranger(typed, aim, found);
  const creditor = unknownSupplier(typed, aim, found);
  const today = todayISO();
  const isPast = wants(text, "past");
  const meant = period(text, today, aim !== null && AHEAD.has(aim) && !isPast);
  // "Krank September", asked in October
  const wasIll = wants(text, "ill") && meant && meant.from > addDays(today, A_MONTH);
  const asked = { typed, text, found, today, period: wasIll ? period(text, today) : meant };
  return (
    helpAnswer(typed, CHOSEN) ||
    (wants(text, "nav") && (!aim || OPENED.has(aim)) && open(text, found)) ||
    (asksHow(text) &&
      aim !== "buy" &&
      helpAnswer(text, wants(text, "create") || wants(text, "explain") ? 1 : 2)) ||
    (asksHow(text) && wants(text, "change") && (helpAnswer(withoutVerbs(text), 1) ?? unknown())) ||
    (who && {
      say: t("„{n}“ finde ich nicht unter Ihren Kunden, Mitarbeitern und Baustellen.", { n: who }),
    }) ||
    (creditor && { say: t("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: creditor }) }) ||
    (!aim && wants(text, "you") && helpAnswer("Ruvo", 1)) ||
    (aim && HANDLERS[isPast && aim === "crew" ? worked(asked) : aim](asked)) ||
    (!wants(text, "pay") && !wants(text, "weather") && helpAnswer(text, 1)) ||
    (topic === "work" ? unknown() : refuse())
  );
}

const CHANGES = /^(?:fug|hinzu|losch|ander|ajout|supprim|modif|shto|ndrysh|fshi)/;

/** "Füge … hinzu" and "lösche" say nothing of what it is about. */
const withoutVerbs = (text: string) =>
  words(text)
    .filter((word) => !CHANGES.test(word))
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

// ---- Opening a page ----

/** What a question may be about that asks to be shown something. */
const OPENED: ReadonlySet<Intent> = new Set<Intent>([
  "invoices",
  "offer.open",
  "sites.active",
  "site",
  "customer",
  "employee",
  "doc",
  "calendar",
  "deadlines",
  "reports",
  "price",
]);

/** The first one that is named and that the user may open. */
const PAGES: readonly (readonly [stems: readonly string[], route: string, view: ViewName])[] = [
  [stems("fatur, rechnung, facture"), "/rechnungen", "list"],
  [stems("ofert, angebot, offre, devis"), "/angebote", "list"],
  [stems("kantier, baustell, chantier"), "/baustellen", "sites"],
  [stems("klient, kunde, kunden, client"), "/kunden", "customers"],
  [stems("termin, kalend, calendrier, agenda"), "/termine", "calendar"],
  [stems("punetor, punonjes, mitarbeiter, employe"), "/mitarbeiter", "staff"],
  [stems("fuhrpark, automjet, fahrzeug, vehicul"), "/fuhrpark", "fleet"],
  [stems("afat, frist, delai"), "/fristen", "deadlines"],
  [stems("cilesim, einstellung, parametre"), "/einstellungen", "settings"],
  [stems("katalog, leistung, prestation"), "/leistungen", "catalog"],
  [stems("anwesenheit, prezenc, presence, stempel"), "/anwesenheit", "att"],
  [stems("raport, bericht, rapport"), "/berichte", "reports"],
  [stems("ndihm, hilfe, aide"), "/hilfe", "help"],
];

function open(text: string, { doc, site, cust, emp }: Found): Answer | null {
  const path = recordPath() ?? pageOf(text);
  if (!path) return null;
  go(path);
  return { say: t("Geöffnet."), more: { label: t("Öffnen"), href: `#${path}` } };

  function recordPath(): string | undefined {
    if (doc) return `/dokument/${doc}`;
    if (site) return `/baustellen/${site}`;
    if (cust && canView("customer")) return `/kunden/${cust}`;
    return emp && canView("dossier") ? `/mitarbeiter/${emp}` : undefined;
  }
}

function pageOf(text: string): string | undefined {
  const read = readings(text);
  return PAGES.find(([names, , view]) => canView(view) && matchesAny(read, names))?.[1];
}
