// Which answer each kind of question gets from the firm's data.

import { comparedIn } from "../../core/assistant/questions/compared.ts";
import { has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { aims, type Intent } from "../../core/assistant/questions/intent/intents.ts";
import { areThere } from "../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../core/assistant/questions/patterns.ts";
import { shortNames } from "../../core/assistant/questions/shortNames.ts";
import { canView } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import type { Answer } from "./answer.ts";
import { absent, vacationLeft } from "./answers/absences.ts";
import { bills } from "./answers/bills.ts";
import { buy, price } from "./answers/catalog.ts";
import { clothes } from "./answers/clothes.ts";
import type { Asked } from "./answers/common.ts";
import { crew } from "./answers/crew.ts";
import { calendar } from "./answers/dates.ts";
import { deadlineCalled, deadlines } from "./answers/deadlines.ts";
import { isFuelled, vehicle } from "./answers/fleet.ts";
import { hours, hoursMissing } from "./answers/hours.ts";
import {
  invoices,
  openInvoices,
  overdueInvoices,
  paymentsOrInvoices,
  revenueOrInvoices,
} from "./answers/invoices.ts";
import { asksForNoted } from "./answers/notes.ts";
import { offerRate, offersOpen, offersWaiting } from "./answers/offers.ts";
import { employee, licence } from "./answers/people.ts";
import { customer, doc } from "./answers/records.ts";
import { reports } from "./answers/reports.ts";
import { taxes, topCustomers } from "./answers/revenue.ts";
import { site, sitesActive } from "./answers/sites.ts";
import { both } from "./both/shared.ts";
import { draft } from "./draft.ts";
import { inSuppliers } from "./found/suppliers.ts";
import { heeded, whoOf } from "./heeded.ts";
import { unknown } from "./unanswered.ts";
import { orWider } from "./wider.ts";

const HANDLERS: Readonly<Record<Intent, (asked: Asked) => Answer>> = {
  "inv.open": openInvoices,
  "inv.overdue": overdueInvoices,
  invoices,
  revenue: revenueOrInvoices,
  taxes,
  payments: paymentsOrInvoices,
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
  clothes,
  bills,
  calendar,
  reports,
  contact: customer,
  customer,
  employee,
  licence,
  doc,
  price,
  buy,
  "offer.draft": ({ typed }) => draft(typed),
};

export function answerTo(aim: Intent, asked: Asked): Answer {
  // "Mehr Umsatz 2026 als 2025?"
  const periods = COMPARED.has(aim) ? comparedIn(asked.text, asked.today) : [];
  if (periods.length === 0) return inPeriod(aim, asked);
  // Where the figures stand, and how they are counted, is the same for all.
  return periods
    .map((period) => inPeriod(aim, { ...asked, period, isCompared: true }))
    .reduceRight((also, { note, more, ...first }) => both(first, also) ?? also);
}

const COMPARED = aims(
  "revenue",
  "taxes",
  "invoices",
  "payments",
  "hours",
  "top.customers",
  "offer.open",
  "offer.rate",
  "bills",
);

function inPeriod(aim: Intent, asked: Asked): Answer {
  const answer = HANDLERS[aim](asked);
  const said = heeded(answer, aim, asked);
  // It may have become one that nobody is called so.
  if (said?.say.endsWith(answer.say)) return orWider(said, aim, asked, HANDLERS[aim]);
  return said ?? deadlineCalled(asked) ?? whoOf(spoken(asked.typed), aim, asked) ?? unknown();
}

/** Where there is no answer, any word may be the name of somebody. */
export const spoken = (question: string) => [
  ...(question.match(/\p{L}{4,}/gu) ?? []),
  ...shortNames(question),
];

export function aimOf(aim: Intent, { text, found, period, today }: Asked): Intent {
  // "Was haben wir für Kiefer gemacht?" is told by his invoices where he has no site.
  const hasSite = firm().sites.some(({ customerId }) => customerId === found.cust);
  if (aim === "sites.active" && found.cust && !hasSite && !has(text, "site")) return "invoices";
  // "Wird morgen in der Wohnung 7 gearbeitet?" is told by the plan: no hours are written yet.
  const isOfSite = found.site && (aim === "site" || aim === "site.hours");
  const isAhead = period && period.from > today && !hasAny(text, "ends", "done", "long");
  if (isOfSite && isAhead && has(text, "hours")) return "hours";
  if (isOfSite && isAhead && (hasAny(text, "work", "runs") || areThere(text))) return "crew";
  // "Was haben wir im September für Diesel ausgegeben?": the bill that was paid then is that of August.
  const isFuel = aim === "bills" && has(text, "fuel") && !hasAny(text, "paid", "invoice");
  const isNamed = () => inSuppliers(text, () => true).length > 0;
  if (isFuel && period && isFuelled(period) && !isNamed()) return "vehicle";
  // "Wann ist der Lastenaufzug bei der Büroetage frei?"
  if (found.site && !found.emp && asksForNoted(text)) return "site";
  if (found.town && aim === "site.hours") return "hours";
  if (found.town && aim === "site") return has(text, "when") ? "calendar" : "crew";
  // "Quels sont les horaires de Luan demain ?", but hours are what was worked.
  if (aim === "hours" && period && period.from > today && TIMETABLE.test(text)) return "crew";
  // "Was macht Sven am 13. Januar?"
  if (aim === "employee" && found.emp && period && !hasAny(text, "personal", "wage")) return "crew";
  // Who worked in a month, or anywhere at all, is told by the hours, but not where.
  const isOver = found.emp && period && period.to < today;
  const isPlanned = period ? period.from === period.to : !found.cust && !found.site;
  // "João war krank, kommt er Montag wieder?"
  const isPast = has(text, "past") && !has(text, "back");
  const isDone = isPast || isOver || (!period && hasAny(text, "did") && !hasAny(text, "free"));
  const isCount = hasAny(text, "people") && hasAny(text, "count") && !WORKED.test(text);
  const isPlace = period && has(text, "where");
  if (aim !== "crew" || !isDone || isPlanned || isCount || isPlace) return aim;
  return found.site && !canView("staff") ? "site.hours" : "hours";
}

const TIMETABLE = anyWord`arbeitszeit(?:en)?, horaires?`;

const WORKED = anyWord`(?:ge)?arbeite\p{L}*, travaill\p{L}*, puno[nj]\p{L}*, punua?r?`;
