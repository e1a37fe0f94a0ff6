// Questions whose concepts alone mean nothing: the names in them do.

import type { Concept } from "../concepts.ts";
import { rankIn } from "../extreme.ts";
import { anyStem, anyWord, pattern } from "../patterns.ts";
import { period } from "../period/period.ts";
import { type Asked, isOneDay, isRankedBy, isThisWeek } from "./asked.ts";
import type { Intent } from "./intents.ts";
import { asksForServices, isListOnly } from "./phrases.ts";

const CALLED = anyWord`angerufen, appelée?, téléphoné, thirr\p{L}*`;

const OF_SERVICE = anyStem`leistung, prestation, sh[eë]rbimi`;

/** "Wie viel haben wir von Brandner schon bekommen?" */
const HAS_GIVEN = anyWord`
  (?:bekommen|erhalten|gekriegt)(?!\p{L}.* noch)\W*$,
  (?:on a|avons|a-t-on|ai) (?:déjà )?(?:reçu|touché), ka(?:n[eë])? dh[eëa]n[eë]?, kemi marr[eë]?`;

const NEW_CUSTOMERS = anyWord`neue kunden, nouveaux clients, klient\p{L}* t[eë] rinj`;

const STAFF_ONLY: ReadonlySet<Concept> = new Set<Concept>([
  ...(["people", "person", "who", "which", "needs", "work", "withUs"] as const),
]);

/** "Wer ist bei Faller?" */
const WHO_IS_AT = pattern`
  ^\W*(?:wer|qui|kush) (?:
    ist|sind|est|[oea]sht[eë]?|[eë]sht[eë]
  ) (?:\p{L}+ )?(?:bei|beim|chez|te)(?!\p{L})`;

/** "Aus" is no more than where they are from. */
const OF_LIST: ReadonlySet<Concept> = new Set<Concept>([
  ...(["customer", "needs", "off", "who", "person", "nav"] as const),
]);

const OF_FLEET: ReadonlySet<Concept> = new Set<Concept>(["vehicle", "all", "list"]);

export function withoutPattern(asked: Asked): Intent | null {
  const { question, said, saysAny, cust, emp, site } = asked;
  const isNobody = !emp && !cust && !site;
  // "Unsere günstigste Leistung"
  const isOfService =
    asksForServices(question) ||
    (OF_SERVICE.test(question) && /^(?:larg|small)est$/.test(rankIn(question) ?? ""));
  if (isNobody && isOfService) return "price";
  if (cust && said.has("count") && !saysAny("offer", "invoice") && HAS_GIVEN.test(question))
    return "payments";
  // "Welche Mitarbeiter haben wir?"
  const isStaffOnly = [...said].every((concept) => STAFF_ONLY.has(concept));
  const isStaffList = said.has("which") || isListOnly(question);
  if (said.has("people") && isStaffList && isStaffOnly && isNobody) return "crew";
  // "Wie viele Tage haben wir dort gearbeitet?"
  const isWork = emp ? !said.has("personal") : said.has("past") && !site && !cust;
  if (isWork && said.has("work") && saysAny("count", "compared")) return "hours";
  // "Hat Sabine heute Geburtstag?"
  if (emp && said.has("personal")) return "employee";
  if (emp && saysAny("where", "work", "free", "day", "made")) return "crew";
  // "Anzahlung Dachgeschoss"
  if ((site || cust) && !emp && said.has("deposit")) return "invoices";
  if (site && said.has("customer")) return "contact";
  if (site) return saysAny("person", "people", "goes") && !said.has("access") ? "crew" : "site";
  if (cust) return ofCustomer(asked);
  return emp ? "employee" : ofNobody(asked);
}

function ofCustomer({ question, said, saysAny, emp }: Asked): Intent {
  // "Wo ist der Schlüssel bei Faller?"
  if (said.has("access")) return "site";
  // "Wie lange wartet er schon auf Antwort?"
  if (said.has("answered")) return "offer.waiting";
  // "Ich muss Frau Seger anrufen"
  if (said.has("waiting") && !said.has("open")) return "customer";
  const isWhoIsAt = WHO_IS_AT.test(question) && !said.has("responsible");
  // "Wer kommt am Montag zu Faller?"
  if (said.has("person") && (said.has("day") || isWhoIsAt)) return "crew";
  // "Kommt Herr Kiefer morgen?", "Sind wir diese Woche bei Faller?"
  const isOfTalk = saysAny("sent", "rate", "answered") || CALLED.test(question);
  if (!isOfTalk && isThisWeek(question)) return "calendar";
  // "Ist das Bad von Brandner fertig?"
  if (saysAny("done", "ends") && !saysAny("money", "open")) return "site";
  // "Hat uns Seger mehr gebracht als Faller?"
  if (!emp && said.has("brings") && saysAny("best", "most", "count", "compared", "made"))
    return "revenue";
  // "Hat er die Fassade angenommen?"
  if (said.has("rate")) return "offer.rate";
  // "La dernière fois qu'on était chez Faller ?"
  if (said.has("past") && rankIn(question) === "newest") return "calendar";
  // "Was haben wir für Seger gemacht?"
  if (!emp && saysAny("what", "which") && saysAny("made", "work") && !saysAny("count", "money"))
    return "sites.active";
  // "Was ist mit dem Geld von Faller?"
  return saysAny("open", "money", "obliged", "left") ? "inv.open" : "customer";
}

function ofNobody({ question, said, saysAny }: Asked): Intent | null {
  // "Anzahlungen 2026"
  if (said.has("deposit") && !said.has("create") && period(question)) return "payments";
  // "Wer hat noch nicht geantwortet?"
  if (said.has("answered") && said.has("not")) return "offer.waiting";
  // "Wer ist heute gekommen?"
  const isOfDay = said.has("day") || isOneDay(question);
  if (said.has("person") && said.has("came") && isOfDay && !said.has("not")) return "crew";
  // "Haben wir diese Woche schon Geld bekommen?"
  if (said.has("money") && said.has("sent")) return "payments";
  // "Was haben wir gestern gemacht?"
  if (said.has("made") && said.has("what") && !said.has("money") && period(question)) return "crew";
  if (said.has("made") && saysAny("count", "money") && !said.has("condition")) return "revenue";
  if (said.has("person") && said.has("not") && said.has("comes")) return "absent";
  // "Was haben wir im September getankt?"
  if (said.has("fuel") && !saysAny("price", "spent", "money") && period(question)) return "vehicle";
  // "Wie viele Fahrzeuge haben wir?", but "Wie viele Reifen?"
  if (said.has("vehicle") && saysAny("count", "list") && !saysAny("tyres", "leased", "insured"))
    return "vehicle";
  // "Unsere Fahrzeuge"
  if (said.has("vehicle") && [...said].every((concept) => OF_FLEET.has(concept))) return "vehicle";
  // "Was ist mit dem Transporter?", but "Können wir ihn am 13. haben?"
  if (said.has("vehicle") && !saysAny("who", "which", "count", "free", "explain", "access"))
    return said.has("needs") || period(question) ? "vehicle" : "deadlines";
  // "Ist das Rücklicht schon repariert?"
  if (said.has("damaged") && !said.has("create")) return "vehicle";
  // "Wie viele Kunden haben wir?"
  const isPlain = [...said].every((concept) => OF_LIST.has(concept));
  const isOfPlace = isPlain && /\s(?:in|aus|à|de|nga|n[eë])\s/i.test(question);
  if (isPlain && (NEW_CUSTOMERS.test(question) || (said.has("customer") && isListOnly(question))))
    return "customer";
  if (
    said.has("customer") &&
    (saysAny("count", "which", "list", "last", "recent") || isOfPlace || isListOnly(question)) &&
    !said.has("not")
  )
    return "customer";
  // "Wer hat uns am meisten Geld gebracht?"
  if (said.has("person") && said.has("brings") && isRankedBy(said)) return "top.customers";
  // "Arbeiten wir am Samstag?"
  if (said.has("work") && said.has("day")) return "crew";
  // "Ist das Team am Freitag komplett?"
  if (said.has("people") && said.has("day")) return "crew";
  // "Was ist noch offen?"
  if (!said.has("open") || !(saysAny("count", "what") || isListOnly(question))) return null;
  return said.has("aged") ? "inv.overdue" : "inv.open";
}
