// Questions for the best, the dearest or the oldest of a list, and for sums that only some lists have.

import { leftOut } from "../leftOut.ts";
import { limitIn } from "../limit.ts";
import { anyWord } from "../patterns.ts";
import { period } from "../period/period.ts";
import { type Aim, type Asked, isOfMost, isRankedBy } from "./asked.ts";
import { aims } from "./intents.ts";
import {
  asksForEachCustomer,
  asksForSize,
  asksWhoPays,
  isDearest,
  isEnoughPeople,
  isLeaving,
} from "./phrases.ts";

const PAYLESS = aims("hours", "revenue", "deadlines", "payments", "contact", "calendar", "crew");

/** "Wann ist der letzte Arbeitstag von Luan?" */
const LAST_DAY = anyWord`
  letzter? arbeitstag, dernier jour (?:de travail|chez nous), dita e fundit e pun[eë]s`;

export function byRank({ question, said, saysAny, best, cust, emp, site }: Asked): Aim {
  // "Welche Baustelle hat am meisten gebracht?" would need a ranking that no list has.
  const isRanked = saysAny("best", "least") && !said.has("count");
  if (site && said.has("dearest")) return "site.budget";
  if (isEnoughPeople(question)) return "crew";
  // "Welche Größe hat Sven?"
  if (asksForSize(question) && (emp || said.has("people")) && !site && !cust) return "clothes";
  // "Welche Baustelle hat die meisten Leute?"
  if (said.has("site") && !site && said.has("people") && isRankedBy(said) && !said.has("hours"))
    return "crew";
  // "Wie viel Umsatz hat jeder Kunde gebracht?"
  if (asksForEachCustomer(question) && saysAny("revenue", "brings", "billed"))
    return "top.customers";
  // "Mit wem haben wir am meisten verdient?"
  if (asksWhoPays(question) && !site && !emp) return "top.customers";
  // "Welche Baustelle kostet mehr als 10.000 Euro?"
  const isOfCosts = said.has("site") && !site && !emp && saysAny("price", "spent");
  if (isOfCosts && limitIn(question)?.isDays === false) return "site.budget";
  // "Quel chantier coûte le plus cher ?", "Welche Baustelle bringt uns am meisten ein?"
  const isOfResult =
    saysAny("price", "spent", "earned", "brings") && (isRankedBy(said) || saysAny("least", "lost"));
  if (
    said.has("site") &&
    !site &&
    !saysAny("hours", "people") &&
    (isOfResult || isDearest(question))
  )
    return "site.budget";
  // "Auf welcher Baustelle haben wir letzte Woche am meisten gearbeitet?"
  const isOfWork = saysAny("work", "long") && !saysAny("person", "people", "budget");
  if (said.has("site") && !site && !emp && isRankedBy(said) && isOfWork) return "hours";
  // "Cilat kantiere kanë më shumë orë se të planifikuara?"
  const isOverPlan = said.has("hours") && said.has("planned");
  // "Größte Baustelle", but not "… mit den größten Mängeln"
  const isOfAll = best?.id === "sites.active" && !site && leftOut(question, "").length === 0;
  if (isRanked && best?.id === "sites.active" && !isOverPlan) return isOfAll ? "site.budget" : null;
  // "Was haben wir bei Seger verdient?"
  if (said.has("earned") && !said.has("offer") && !emp && (site || cust)) return "site.budget";
  // "Wer ist der jüngste Mitarbeiter?"
  const isOfAge = saysAny("eldest", "youngest") && saysAny("person", "people");
  const isOfThings = saysAny("customer", "invoice", "offer", "vehicle", "site", "paid", "payin");
  if (isOfAge && !isOfThings && !emp && !saysAny("owes", "absent", "overdue")) return "employee";
  // "Wer hat am meisten auf der Büroetage gearbeitet?"
  const isOfSite = site && !emp && said.has("person") && saysAny("hours", "work", "past");
  if (isOfSite && isRankedBy(said) && !saysAny("absent", "vacation", "ill")) return "hours";
  // "Welcher Kunde hat die meisten Angebote bekommen?"
  const isOfOffers = said.has("offer") && said.has("customer") && !cust;
  if (isOfOffers && isOfMost(said) && !saysAny("rate", "waiting", "invoice", "revenue"))
    return "offer.open";
  // "Wer hat gestern am längsten gearbeitet?"
  const isLongest = said.has("oldest") && said.has("person") && said.has("work");
  if (isLongest && !cust && !saysAny("withUs", "absent", "since", "vacation")) return "hours";
  // When somebody leaves stands with his contract.
  if (emp && (LAST_DAY.test(question) || (isLeaving(question) && !period(question))))
    return "deadlines";
  // "Wer hat diesen Monat Geburtstag?"
  if (said.has("birthday") && !emp) return "employee";
  // Which hours of a site were overtime, stands nowhere.
  const isOfSites = site || cust || (said.has("site") && !emp && !said.has("person"));
  if (said.has("overtime") && !saysAny("wage", "price", "spent")) return isOfSites ? null : "hours";
  // "Was verdient Luan?"
  if (emp && said.has("wage") && !site && !cust) return "employee";
  // What the invoices of a time charged is known, what the firm has to pay of it isn't.
  const isCharged =
    said.has("tax") && !saysAny("fuel", "supplier") && !/imp[oô]t|tatim/i.test(question);
  const isToPay = saysAny("obliged", "must") && !said.has("when");
  const isOfSums = period(question)
    ? isToPay || !saysAny("obliged", "willPay", "paid", "valid")
    : isToPay && saysAny("count", "paid");
  if (isCharged && isOfSums) return "taxes";
  // Neither other taxes nor the wages of all stand in the data, whatever else is said of them. Nor does the weather.
  if (said.has("pay") && (best ? PAYLESS.has(best.id) : !site || said.has("tax"))) return null;
  if (said.has("weather") && (!best || best.id === "sites.active")) return null;
  return undefined;
}
