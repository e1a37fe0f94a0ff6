// Which "Montag" or "Februar" a question means: the coming one of plans, the last one of what was.

import { addDays, daysBetween, type ISODate } from "../../base/dates.ts";
import { type Concept, has, hasAny } from "./concepts.ts";
import { aims, type Intent } from "./intent/intents.ts";
import { limitsIn } from "./limit.ts";
import { anyWord, everyWord, pattern } from "./patterns.ts";
import type { Period } from "./period/asked.ts";
import { period } from "./period/period.ts";

const PLANNED = aims(
  "calendar",
  "crew",
  // "Was macht Sven am 13.?"
  "employee",
  "absent",
  "deadlines",
  "vehicle",
);

/** They look ahead when they ask for what has to be paid, or answered, by a day. */
const OWED = aims("inv.open", "invoices", "offer.open", "payments", "bills");
export const DUE = [
  "deadline",
  "obliged",
  "must",
  "willPay",
  "coming",
] as const satisfies Concept[];

/** Nobody plans to be ill, and nothing falls due later than this. */
const A_MONTH = 31;
const A_QUARTER = 92;

/** "Mungesat e Luanit në shtator" are looked up afterwards. */
const ABSENCES = anyWord`abwesenheiten, fehl(?:zeiten|tagen?), absences?, munges\p{L}*`;

/** "Seit zwei Wochen offen" tells their age. */
const AGED = aims("inv.open", "inv.overdue", "offer.open", "offer.waiting");

/** "Wie viel hat er bis jetzt gezahlt?" names no day. */
const SO_FAR = everyWord`
  bis (?:jetzt|heute), jusqu['’]à (?:maintenant|présent|aujourd['’]hui), deri (?:tash|tani|sot)`;

/** What waits does so now: "Was kann ich jetzt abrechnen?" names no day either. */
const WAITING = aims("inv.open", "inv.overdue", "offer.open", "offer.waiting", "reports", "bills");
const NOW = everyWord`
  jetzt, heute noch, noch heute, maintenant, encore aujourd['’]hui, tani, tash, sot ende, ende sot`;

/** "Welche Baustellen werden im November fertig?" */
const isPlanned = (text: string, aim: Intent | null) =>
  PLANNED.has(aim) ||
  (aim === "sites.active" &&
    !has(text, "began") &&
    hasAny(text, "ends", "begins", "willBe", "active"));

const ARE_DONE = pattern`
  (?<!\p{L})(?:sind|ist|sont|est|jan[eë]|jon|[eë]sht[eë]|osht)(?!\p{L}).*(?<!\p{L})(?:
    fertig(?! geworden)|finie?s?|terminée?s?|gati|t[eë] kryera
  )(?!\p{L})`;

/** "Was kostet uns die Miete pro Jahr?" is told by the bills of this one. */
const EACH_YEAR = everyWord`pro jahr, jährlich, par an, n[eë] vit`;

export const isOfEachYear = (question: string) => question.search(EACH_YEAR) >= 0;

export function periodOf(typed: string, aim: Intent | null, today: ISODate): Period | null {
  const said = aim === "bills" ? typed.replace(EACH_YEAR, today.slice(0, 4)) : typed;
  const text = WAITING.has(aim) ? said.replace(NOW, " ") : said;
  // "Welche Baustellen sind im Dezember fertig?" means the nearer one.
  if (aim === "sites.active" && ARE_DONE.test(text) && !has(text, "past")) {
    const [last, next] = [period(text, today), period(text, today, true)];
    const isNear = next && next.from > today && next.from <= addDays(today, A_QUARTER);
    if (isNear && last && last.to < addDays(today, -A_QUARTER)) return next;
  }
  // "Wie viele Mahnungen haben wir seit zwei Wochen verschickt?" tells when they were sent.
  if (AGED.has(aim) && !has(text, "sent") && limitsIn(text).some(({ isDays }) => isDays))
    return null;
  const looksAhead = isPlanned(text, aim);
  const then = looksAhead ? null : period(text.replace(SO_FAR, " "), today);
  // "Umsatz von Januar bis heute"
  const last = looksAhead || (then && then.to < today) ? period(text, today) : then;
  // "João war krank, kommt er Montag wieder?"
  const soon = looksAhead && has(text, "back") && period(text, today, true);
  if (soon && soon.from <= addDays(today, A_MONTH)) return soon;
  const runsOff = has(text, "runs") && has(text, "off");
  const isOwed = OWED.has(aim) && (runsOff || hasAny(text, ...DUE));
  // Nobody plans what he fuels, or earns.
  const isSpent =
    (aim === "vehicle" && has(text, "fuel")) || (aim === "employee" && has(text, "wage"));
  // "A ka ardhë Marek të premten?"
  const hasCome = aim !== "deadlines" && has(text, "came");
  const wasSo = has(text, "past") || hasCome || isSpent;
  if (wasSo || !(isOwed || looksAhead)) return last;
  const next = period(text, today, true);
  if (!next || !last || next.from <= addDays(today, A_MONTH)) return next;
  if (has(text, "ill") || ABSENCES.test(text)) return last;
  if (isOwed) return next.from > addDays(today, A_QUARTER) ? last : next;
  // Asked in October, "abwesend im September" means the month that is over, but what runs off in June is still to come.
  const farthest = aim === "deadlines" ? A_QUARTER : daysBetween(today, next.from);
  return aim !== "calendar" && daysBetween(last.to, today) < farthest ? last : next;
}
