// Questions for contracts, months, licences and vehicles.

import { todayISO } from "../../../base/dates.ts";
import { comparedIn } from "../compared.ts";
import type { Concept } from "../concepts.ts";
import { limitIn } from "../limit.ts";
import { anyStem, anyWord } from "../patterns.ts";
import { period } from "../period/period.ts";
import { type Aim, type Asked, isEnding, isOfMost } from "./asked.ts";
import { aims } from "./intents.ts";
import {
  areAllBilled,
  asksForMonth,
  asksForPace,
  asksForServices,
  FAR,
  hasNoInvoice,
  isBilled,
  isBooked,
} from "./phrases.ts";

const SUMS = aims("hours", "revenue", "payments", "top.customers");

/** What is asked of a vehicle: where it is, or what it needs. */
const SOUGHT = ["which", "person", "where", "free", "back"] as const satisfies Concept[];
const DUE = [
  ...["deadline", "term", "garage", "inspection", "tyres", "insured", "leased", "contact"],
  ...["calendar", "bills", "not"],
] as Concept[];

/** "Wie viele Stunden sind noch zu machen?" */
const NO_TASKS = [
  ...["count", "when", "who", "person", "day", "calendar", "hours", "money", "price", "spent"],
  ...["invoice", "offer", "reports"],
] as Concept[];

/** "Umsatz 2026 im Vergleich zu 2025" has a sum for each. */
const hasBoth = (question: string) => comparedIn(question, todayISO()).length > 1;

/** "Darf Luan den Anhänger fahren?" */
const MAY_DRIVE = anyStem`
  darf .*fahren, (?:peut|a le droit de) (?:\p{L}+ )?(?:conduire|tracter|tirer),
  a (?:mund|muj)\p{L}* .*(?:vozi|ngas|nget|t[eë]rhek), kann .*ziehen`;

/** How fast somebody pays stands in no list. */
const FASTEST = anyWord`am schnellsten, le plus (?:vite|rapidement), m[aeë] shpejt`;

/** "Mit welchem Auto ist Sven unterwegs?" */
const WHICH = anyWord`welche[mnrs]?, quel(?:le)?, cil\p{L}+`;

/** "Kosten Pritschenwagen" */
const COSTS = anyWord`kosten, co[uû]ts?, kosto(?:ja|t|n)?`;

const STORED = anyWord`
  (?:auf|im|am) lager, vorrätig, en stock, au dépôt, n[eë] (?:depo|magazin|stok)\p{L}*`;

export function byThing({ question, said, saysAny, best, cust, emp, site, doc }: Asked): Aim {
  // "Welche Verträge laufen aus?", but a customer's is an offer.
  if (said.has("contract") && !cust && !site && !saysAny("offer", "invoice", "create"))
    return "deadlines";
  // "Was bleibt auf der Büroetage noch zu tun?"
  const isToDo = said.has("todo") && saysAny("left", "what") && !saysAny(...NO_TASKS);
  if (site && !emp && isToDo) return "deadlines";
  // "Wartet ein Arbeitsbericht auf die Rechnung?" asks for no invoice.
  if (said.has("reports") && hasNoInvoice(question) && !said.has("create")) return "reports";
  // "Was wird noch fertig?" asks for no drafts.
  if (isEnding(said) && said.has("draft") && !saysAny("offer", "invoice", "obliged"))
    return site ? "site" : "sites.active";
  // "Welcher Monat war der beste?"
  const isOfOtherSums = saysAny(
    "hours",
    "work",
    "site",
    "absent",
    "bills",
    "expenses",
    "offer",
    "payin",
  );
  if (asksForMonth(question) && isOfMost(said)) return isOfOtherSums ? null : "revenue";
  if (asksForPace(question) && !doc && !saysAny("offer", "bills", "supplier", "vehicle"))
    return "payments";
  if (FAR.test(question) || (said.has("paid") && FASTEST.test(question))) return null;
  // "Welche Baustellen vom September sind abgerechnet?"
  const isAnySite = said.has("site") && !site && !cust && !saysAny("unbilled", "money", "count");
  if (isAnySite && said.has("which") && isBilled(question)) return "sites.active";
  if (said.has("site") && !site && !cust && areAllBilled(question)) return "sites.active";
  // "Welche Leistungen kosten mehr als 50 Euro?"
  if (!cust && !site && !emp && asksForServices(question) && limitIn(question)) return "price";
  // When a vehicle was in the garage stands in no list.
  // "Wann muss der TÜV gemacht werden?" looks ahead.
  const isOver = saysAny("past", "last") && !saysAny("obliged", "willBe");
  if (said.has("vehicle") && saysAny("garage", "inspection") && isOver && said.has("when"))
    return null;
  // "Welche angenommenen Angebote sind noch nicht abgerechnet?"
  const isUnbilled = said.has("unbilled") || hasNoInvoice(question);
  if (said.has("offer") && isUnbilled && !said.has("create")) return "offer.open";
  // What is still to be bought stands in no list, nor what lies in the store.
  if (STORED.test(question)) return null;
  if (said.has("material") && said.has("missing")) return null;
  // "Wer hat einen Anhängerführerschein?", but not "Wann läuft er ab?"
  const runsOff = saysAny("when", "deadline", "off", "valid", "paper");
  const isOther = /permis de (?:construire|démolir|travail|séjour)/i.test(question);
  const mayDrive = emp && said.has("vehicle") && MAY_DRIVE.test(question);
  const isLicence = said.has("licence") && (emp || saysAny("person", "which")) && !isOther;
  if ((isLicence || mayDrive) && !runsOff) return "licence";
  // "Wer hat den Transporter?", but not "Wann muss er zum TÜV?"
  const isDue = [...DUE].some((concept) => said.has(concept));
  const isSought = [...SOUGHT].some((concept) => said.has(concept)) || isBooked(question);
  // "Ist der Transporter repariert?", but not "Ist die Tankrechnung bezahlt?"
  const isTold = saysAny("condition", "fuel") && !saysAny("invoice", "insured", "inspection");
  // "Was hat uns der Transporter gekostet?", but not "Was hat der TÜV gekostet?"
  const asksForCost =
    saysAny("spent", "expenses") ||
    (said.has("price") && period(question)) ||
    (COSTS.test(question) && !said.has("price"));
  const isCost = asksForCost && !isDue && !saysAny("insured", "leased") && !site;
  const isOldest = saysAny("oldest", "recent") && !said.has("invoice");
  // "Hat Sven ein Auto?"
  const isHis =
    emp && !saysAny("absent", "hours", "damaged") && (WHICH.test(question) || !said.has("work"));
  if (said.has("vehicle") && (isCost || isTold || isOldest || ((isSought || isHis) && !isDue)))
    return "vehicle";
  // "Mehr Umsatz als im Juli?"
  const isOfBilled = !emp && (said.has("revenue") || best?.id === "invoices");
  const isDivided = saysAny("monthly", "average") || (said.has("share") && cust);
  if (said.has("average") && said.has("offer")) return null;
  if (isOfBilled && isDivided && !saysAny("offer", "open", "bills", "paid")) return "revenue";
  if (said.has("compared") && best && SUMS.has(best.id) && !hasBoth(question)) return null;
  return undefined;
}
